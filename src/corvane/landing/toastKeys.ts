/** The page keys of a toast that tells of a success. */
export const toastKeys = {
  toast: 'landing.toast.success_toast',
  text: 'landing.toast.text_success_toast',
}
