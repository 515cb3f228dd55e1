/*
 * Two stories open the PDF viewer by deep link, one of them on a missing file, and bring no
 * answers.
 */
import type { Story } from '../story'
import type * as operations from './operations'

const pdf = (name: string, query: string): Story<typeof operations> => ({
  name,
  deepLink: `radezi://landing/pdfviewer?title=สรุปข้อมูลผลิตภัณฑ์&${query}`,
  answers: {},
})

export const documentStories = [
  pdf('pdf', 'url=/terms.pdf&isDownloadable=TRUE'),
  pdf('pdf-missing', 'url=/missing.pdf&isDownloadable=true'),
]
