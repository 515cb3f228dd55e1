import { signal } from '@preact/signals'
import type { DocumentFile } from '../../../../journey/files/DocumentFile'
import { dialogKeys, dialogTextKeys } from '../../../parts/dialogKeys'
import { galleryQuestion } from '../../../parts/saveToGallery'
import { isOfBusiness, type Request } from '../documents'
import { askForPermission } from '../intake/askForPermission'
import { IntakeHolder, type Outcome } from '../intake/IntakeHolder'
import { askLocation } from './askLocation'
import { adjust, hasLight, openCamera } from './openCamera'

export interface TakePhotoInput {
  request: Request
  done(outcome?: Outcome): void
}

const cameraKeys = dialogKeys('UploadDocTakePhotoKey.singleActionDialog')
const permissionKey = 'takePhoto.permissionDialog'

/** What the customer is asked who doesn't let the app use the camera, or know where the phone is. */
const permissionQuestion = {
  ...galleryQuestion,
  keys: { title: `${permissionKey}TitleText`, description: `${permissionKey}ContentText` },
  primary: { label: 'ไปที่หน้าตั้งค่า', key: `${permissionKey}SecondaryAction` },
  secondary: { label: 'ยกเลิก', key: `${permissionKey}PrimaryAction` },
}

/** Photographs one document, and sends it. */
export class VoskTakePhotoHolder extends IntakeHolder<TakePhotoInput> {
  protected readonly popupKeys = dialogTextKeys('takePhoto.errorDialog')
  /** An ID card has a frame, and its religion is covered. */
  readonly isIdCard = this.input.request.document.uploadMethodCamera === '2'
  /** Whether the photo goes with the phone's position. */
  private readonly placed = isOfBusiness(this.input.request.document)
  readonly camera = signal<MediaStream | undefined>(undefined)
  /** Whether the camera's picture is there to be taken. */
  readonly ready = signal(false)
  readonly photo = signal<DocumentFile | undefined>(undefined)
  readonly front = signal(false)
  readonly light = signal(false)
  /** What became of the photos so far. */
  private outcome?: Outcome
  /** Counts the wishes for a camera: one that comes late is let go at once. */
  private wish = 0
  private stopWatching?: () => void

  override async start() {
    if (this.placed && !(await this.mayKnowPlace())) return
    const { platform } = this.journey
    const permission = await this.heard(
      platform.permission('camera', true).catch(() => 'denied' as const),
    )
    if (permission !== 'granted') return this.leaveForSettings()
    // Nobody is filmed by an app that they don't see, nor while they look at their photo.
    this.stopWatching = platform.state.subscribe((state) => {
      if (state !== 'resumed') this.release()
      else if (!this.photo.value) void this.open()
    })
  }

  override end() {
    super.end()
    this.stopWatching?.()
    this.release()
  }

  private async mayKnowPlace() {
    const answer = await this.during(() => askLocation(this.journey, 'requestLocationPermission'))
    if (answer?.shouldGoToSetting === true || answer?.locationServicesEnabled === false) {
      await this.leaveForSettings('กรุณาอนุญาตให้เราเข้าถึงตำแหน่งที่ตั้ง')
      return false
    }
    if (answer?.isAccepted === true) return true
    if (!answer) await this.missPlace()
    this.back()
    return false
  }

  private async leaveForSettings(title = galleryQuestion.title) {
    await this.heard(askForPermission(this.journey, { ...permissionQuestion, title }))
    this.back()
  }

  private async open() {
    this.release()
    const wish = this.wish
    try {
      const camera = await openCamera(this.front.value)
      if (wish !== this.wish) return stop(camera)
      this.camera.value = camera
      // Each camera begins without its light.
      const lit = this.light.value
      this.light.value = false
      if (lit) await this.switchLight()
    } catch (error) {
      if (wish !== this.wish) return
      this.journey.log.error('initialize camera controller error: ', String(error))
      if (Object(error).name === 'NotAllowedError') return this.leaveForSettings()
      await this.fail({}, cameraKeys)
      this.back()
    }
  }

  private release() {
    this.wish++
    stop(this.camera.value)
    this.camera.value = undefined
    this.ready.value = false
  }

  turn() {
    this.front.value = !this.front.value
    this.light.value = false
    return this.open()
  }

  get hasLight() {
    return this.camera.value !== undefined && hasLight(this.camera.value)
  }

  async switchLight() {
    const { camera, light } = this
    if (!camera.value) return
    const wanted = !light.value
    await adjust(camera.value, { torch: wanted }).then(
      () => {
        light.value = wanted
      },
      () => undefined,
    )
  }

  /** Makes the picture sharp at a place. A camera that can't is left to itself. */
  async lookAt(place: { x: number; y: number }) {
    const { camera, light } = this
    if (!camera.value) return
    const torch = light.value && { torch: true }
    await adjust(camera.value, { ...torch, pointsOfInterest: [place] }).catch(() => undefined)
  }

  /** Keeps what `draw` makes of the camera's picture. Without it the customer goes on looking through the camera. */
  async take(draw: () => Promise<Uint8Array<ArrayBuffer>>) {
    const bytes = await this.during(() => draw().catch(() => undefined))
    if (!bytes) {
      return this.tell({ title: 'ถ่ายภาพไม่สำเร็จ', description: 'กรุณาลองใหม่อีกครั้ง' }, this.popupKeys)
    }
    this.photo.value = { name: `photo-${Date.now()}.jpg`, bytes }
    this.release()
  }

  retake() {
    this.photo.value = undefined
    return this.open()
  }

  async use() {
    const { photo, placed, input } = this
    if (!photo.value) return
    const answer = placed
      ? await this.during(() => askLocation(this.journey, 'getLocation'))
      : undefined
    if (placed && !answer) return this.missPlace()
    const { latitude, longitude } = answer ?? {}
    const position =
      latitude != null && longitude != null
        ? { latitude: String(latitude), longitude: String(longitude) }
        : undefined
    const outcome = await this.sendFitting(input.request, photo.value, position)
    this.outcome = outcome ?? this.outcome
    // Otherwise the customer still has the photo, and can send it again.
    if (outcome === 'sent') this.back()
  }

  back() {
    this.input.done(this.outcome)
  }

  private missPlace() {
    return this.tell(
      { title: 'ไม่พบตำแหน่งที่ตั้งของคุณ', description: 'กรุณาลองใหม่อีกครั้ง' },
      this.popupKeys,
    )
  }
}

function stop(camera?: MediaStream) {
  for (const track of camera?.getTracks() ?? []) track.stop()
}
