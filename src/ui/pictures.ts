const kit = 'packages/qmt_ui/lib/assets'

/** An icon of the journey's own kit. */
export function icon(name: string) {
  return `${kit}/qmt_icons/global/ic_global_${name}.svg`
}

export function illustration(name: string) {
  return `${kit}/qmt_images/square/img_square_${name}.svg`
}
