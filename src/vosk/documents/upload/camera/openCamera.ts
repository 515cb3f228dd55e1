/** The phone's camera: the one that looks away from the customer, or the one that looks at them. */
export async function openCamera(front: boolean) {
  return navigator.mediaDevices.getUserMedia({
    video: {
      facingMode: front ? 'user' : 'environment',
      width: { ideal: 1920 },
      height: { ideal: 1080 },
    },
  })
}

/** Whether a camera has a light. The browser's own types don't know of it. */
export function hasLight(camera: MediaStream) {
  const [track] = camera.getVideoTracks()
  return 'torch' in (track?.getCapabilities?.() ?? {})
}

interface Adjustment {
  torch?: boolean
  /** Where the picture is to be sharp, and light enough. */
  pointsOfInterest?: { x: number; y: number }[]
}

/** Whatever isn't named is as it was at first. */
export async function adjust(camera: MediaStream, adjustment: Adjustment) {
  const [track] = camera.getVideoTracks()
  await track?.applyConstraints({ advanced: [adjustment as MediaTrackConstraintSet] })
}
