import type { Answers, Story } from '../story'
import type * as operations from './operations'

type Operations = typeof operations
type Kind = NonNullable<
  ReturnType<NonNullable<Answers<Operations>['UploadedDocumentsSummary']>>['data']
>[number]

const kind = (documentCategory: string, coinsToEarn: number, state: Partial<Kind> = {}) => ({
  documentCategory,
  coinsToEarn,
  pendingForApproval: 0,
  approved: 0,
  ...state,
})

/** To which kind a document belongs. */
const categories: Record<string, string> = {
  payslip: 'Payslip / Payment Certificate',
  salaryCertificate: 'Payslip / Payment Certificate',
  houseRegistration: 'House Registration',
  carRegistration: 'Vehicle Registration',
  motorcycleRegistration: 'Vehicle Registration',
}

/** A bank that keeps what it gets, and takes a document only with files that it has. */
export const usualUploads = (approved: string[] = []): Answers<Operations> => {
  const files = new Set<string>()
  let kinds = [
    kind('tessavo', 100),
    kind('Vehicle Registration', 50),
    kind('House Registration', 30),
    kind('Payslip / Payment Certificate', 80),
  ].map((one) => ({ ...one, approved: Number(approved.includes(String(one.documentCategory))) }))
  return {
    getDocUploadInfo: (_call, { productId }) => ({
      data: { productId, customerName: 'Malee Jaidee' },
    }),
    UploadedDocumentsSummary: () => ({ data: kinds }),
    TempUpload: (call) => {
      const documentId = `F${call + 1}`
      files.add(documentId)
      return { data: { documentId } }
    },
    UploadDocument: (_call, { documentType, documentIds }) => {
      if (!documentIds.length || !documentIds.every((id) => files.delete(id))) return { code: 1899 }
      kinds = kinds.map((one) => {
        const handedIn = one.documentCategory === categories[documentType]
        return handedIn ? { ...one, pendingForApproval: 1 } : one
      })
      return {}
    },
  }
}

const link = 'radezi://loyalty/uploadDocumentLanding?source=home'

export const uploadStories: Story<Operations>[] = [
  { name: 'documents', deepLink: link, answers: {} },
  {
    name: 'documents-last',
    deepLink: link,
    answers: () => usualUploads(['tessavo', 'House Registration', 'Payslip / Payment Certificate']),
  },
  {
    name: 'documents-reviewed',
    deepLink: link,
    answers: {
      UploadedDocumentsSummary: () => ({
        data: [
          kind('Payslip / Payment Certificate', 80, { approved: 1 }),
          kind('House Registration', 30, { pendingForApproval: 1 }),
        ],
      }),
    },
  },
  {
    name: 'documents-complete',
    deepLink: link,
    answers: {
      UploadedDocumentsSummary: () => ({
        data: ['tessavo', ...new Set(Object.values(categories))].map((name) =>
          kind(name, 50, { approved: 1 }),
        ),
      }),
    },
  },
]
