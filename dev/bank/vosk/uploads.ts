/*
 * Answers for handing in documents, and stories in which only the papers of people are asked for.
 * usualUploads keeps the files, the appraisal flag and the time of submission in its closure;
 * posts and deletions change them, and the inquiries lay them over data read once from usualData.
 * Each call of it makes a bank with a memory of its own.
 */
import { bangkok } from '../../../src/text/today'
import type { Answers, Story } from '../story'
import { accepted } from './entry'
import { usualData } from './fromFiles'
import * as operations from './operations'

type Operations = typeof operations

interface Upload {
  code: string
  refNo: string
  documentId: string
  fileName: string
}

const needed = usualData(operations.inquiryUploadDocumentList)
const documents = usualData(operations.inquiryUploadDocument)

/** A bank that keeps the files that it gets, and the day of the appraisal. */
export const usualUploads = (wanted = documents): Answers<Operations> => {
  let files: Upload[] = []
  let isScheduleFlag = '0'
  let submittedDatetime: string | undefined
  return {
    inquiryUploadDocumentList: () => ({
      data: { ...needed, documentInfo: { ...needed.documentInfo, isScheduleFlag } },
    }),
    // Without a groupCode the left side is undefined and ?? lets every group through. A false from
    // includes isn't nullish, so it does leave a group out.
    inquiryUploadDocument: (_call, { groupCode }) => ({
      data: {
        ...wanted,
        isScheduleFlag,
        documents: wanted.documents
          .filter((group: { groupCode: string }) => groupCode?.includes(group.groupCode) ?? true)
          .map((group: { documentsList: { documentCode: string; refNo: string }[] }) => ({
            ...group,
            uploads: group.documentsList.map(({ documentCode, refNo }) => {
              // Code and refNo must both match, so one code under two refNo is counted apart. Two
              // matches give a totalUpload of '2', none gives '0' with an empty list.
              const uploadList = files.filter(
                (file) => file.code === documentCode && file.refNo === refNo,
              )
              return { documentCode, refNo, totalUpload: String(uploadList.length), uploadList }
            }),
          })),
      },
    }),
    postUploadDocument: (call, { documentCode, refNo, documentFile: { fileName } }) => {
      // Call 0 gives F1 and call 1 gives F2. Counting files instead could give out an id twice:
      // after F1 of two is deleted, the next would be F2 again.
      files.push({ code: documentCode, refNo, documentId: `F${call + 1}`, fileName })
      return {}
    },
    deleteUploadDocument: (_call, { documentId }) => {
      files = files.filter((file) => file.documentId !== documentId)
      return {}
    },
    postAppraisalSchedule: () => {
      isScheduleFlag = '1'
      return {}
    },
    postSubmitDocument: () => {
      // toISOString writes UTC, so the offset is added first to make it show the local clock. A
      // shifted time of 2027-01-15T09:30:12.000Z is cut to 16 characters and becomes '2027-01-15
      // 09:30'.
      submittedDatetime = new Date(Date.now() + bangkok)
        .toISOString()
        .slice(0, 16)
        .replace('T', ' ')
      return {}
    },
    // Until postSubmitDocument has run the time is undefined, and that also covers one from the
    // file.
    inquiryDocumentsSubmitted: () => ({
      data: { ...usualData(operations.inquiryDocumentsSubmitted), submittedDatetime },
    }),
  }
}

const isOfPeople = ({ groupCode }: { groupCode: string }) => groupCode !== 'DOCUMENT_APPRAISAL'

/** The same without the papers of the home. */
const neededOfPeople = {
  ...needed,
  uploadDocumentList: needed.uploadDocumentList.filter(isOfPeople),
}

export const uploadStories: Story<Operations>[] = [
  {
    name: 'home-loan-more-documents',
    deepLink: 'wkrvosk://loantracking/followup?leadsappId=L-2001',
    answers: {
      ...accepted,
      inquiryUploadDocumentList: () => ({
        data: {
          ...neededOfPeople,
          documentInfo: { ...needed.documentInfo, followupFlag: '1' },
        },
      }),
    },
  },
  {
    // The bank knows the home.
    name: 'home-loan-known-home',
    deepLink: 'wkrvosk://loantracking/followup?leadsappId=L-2001',
    // A function, so that files uploaded in one run aren't there in the next.
    answers: () => ({
      ...accepted,
      ...usualUploads({ ...documents, documents: documents.documents.filter(isOfPeople) }),
      // Must come after usualUploads, whose own answer would bring back the unfiltered list.
      inquiryUploadDocumentList: () => ({
        data: { ...neededOfPeople, documentInfo: { ...needed.documentInfo, mfFlag: '1' } },
      }),
    }),
  },
]
