import {
  always,
  file,
  integer,
  list,
  maybe,
  mutation,
  number,
  once,
  query,
  record,
  text,
} from '../../../api/operation'

/** Who sends documents, and for which product. */
export const getDocUploadInfo = query(
  'getDocUploadInfo',
  { productId: text, customerName: text },
  record({ customerName: text, productId: text }),
)

/** What became of each kind of document, and the coins that it earns. */
export const UploadedDocumentsSummary = query(
  'UploadedDocumentsSummary',
  { productId: text },
  maybe(
    list(
      record({
        documentCategory: maybe(text),
        coinsToEarn: maybe(integer),
        pendingForApproval: maybe(integer),
        approved: maybe(integer),
      }),
    ),
  ),
  'silent',
)

/** Sends one file ahead of the document that it belongs to. */
export const TempUpload = mutation(
  'TempUpload',
  { productId: text, uploadRefId: text, documentFile: file },
  record({ documentId: text }),
  'silent',
)

/** Hands in a document: the files that were sent before, and what the customer says about them. */
export const UploadDocument = once(
  mutation(
    'UploadDocument',
    {
      productId: text,
      documentType: text,
      documentIds: list(text),
      metadata: record({
        documentName: always('document_upload.pdf'),
        reuseFlag: always('YES'),
        idNumber: text,
        issueDate: always('9999-01-01T00:00:00+07:00'),
        countryCode: always('TH'),
        documentCode: text,
        vehicleType: maybe(text),
        vehicleRegistrationNumber: maybe(text),
        vehicleBrand: maybe(text),
        vehicleProvince: maybe(text),
        vehicleRegistrationYear: maybe(integer),
        ownership: maybe(text),
        houseType: maybe(text),
        houseRegistrationYear: maybe(integer),
        houseRegistrationNumber: maybe(number),
        frequencyPayslip: maybe(text),
        annualSalary: maybe(number),
        dateSalaryOrCertificate: maybe(text),
      }),
    },
    undefined,
    'silent',
  ),
  // The bank tells only of each kind whether it has one.
  ({ metadata: { vehicleType, houseType } }) =>
    vehicleType ? 'vehicle' : houseType ? 'house' : 'salary',
  // Each attempt has a number of its own.
  ({ documentIds, metadata }) => [documentIds, { ...metadata, idNumber: '' }],
)
