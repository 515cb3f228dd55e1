/** The page keys of a popup's words and of its button, which begin alike on most pages. */
export const dialogKeys = (start: string) => ({
  title: `${start}Title`,
  description: `${start}Content`,
  button: `${start}Action`,
})

/** The same where the words are called texts. */
export const dialogTextKeys = (start: string) => ({
  title: `${start}TitleText`,
  description: `${start}ContentText`,
  button: `${start}Action`,
})
