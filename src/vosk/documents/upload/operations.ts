import * as v from 'valibot'
import {
  file,
  integer,
  list,
  maybe,
  mutation,
  once,
  query,
  record,
  text,
} from '../../../api/operation'
import { configuration, label, texts } from '../../parts/schemas'

/** A whole number that the bank writes as one or as a text. One that can't be read is as good as missing. */
const counter = v.pipe(
  v.union([v.number(), text]),
  v.transform((value) => (/^\s*\d+\s*$/.test(String(value)) ? Number(value) : undefined)),
)

/** Every document that the application still needs. */
export const inquiryUploadDocumentList = query(
  'inquiryUploadDocumentList',
  { applicationId: text, uploadFlag: text, followupFlag: v.null() },
  record({
    labelList: maybe(list(label)),
    documentInfo: maybe(
      // A bank that tells `userSubmitDoc` does so unasked.
      v.looseObject({
        ...texts('isScheduleFlag', 'mfFlag', 'maritalStatus', 'occupationGroup', 'leadsAppId'),
        ...texts('productType', 'isReferral', 'followupFlag', 'borrowerType', 'cid', 'mfTopFlag'),
      }),
    ),
    uploadDocumentList: maybe(
      list(
        record({
          ...texts('groupCode', 'groupDescription', 'documentName'),
          sortSequence: maybe(counter),
          ...texts('documentCode', 'documentReason'),
          typeSequence: maybe(counter),
          ...texts('type', 'refNo', 'ownerName'),
        }),
      ),
    ),
  }),
)

/** The documents of one group, or of all, with what the bank has of each; nothing where it needs none. */
export const inquiryUploadDocument = query(
  'inquiryUploadDocument',
  {
    applicationId: text,
    groupCode: v.nullable(list(text)),
    uploadFlag: v.nullable(text),
    followupFlag: v.nullable(text),
  },
  maybe(
    record({
      ...texts('maxFileSize', 'isScheduleFlag', 'mfFlag', 'maritalFlag', 'occupationGroup'),
      ...texts('leadsAppId', 'productType', 'isReferral', 'borrowerType', 'mfTopFlag'),
      documents: maybe(
        list(
          record({
            groupCode: maybe(text),
            documentsList: maybe(
              list(
                record({
                  ...texts('subGroupCode', 'groupDescription', 'documentCode', 'documentReason'),
                  sortSequence: maybe(counter),
                  ...texts('documentName', 'mandatoryFlag', 'remark', 'uploadMethodCameraCID'),
                  ...texts('uploadMethodCamera', 'uploadMethodgallery', 'uploadMethodfileStorage'),
                  typeSequence: maybe(counter),
                  ...texts('type', 'refNo', 'ownerName'),
                }),
              ),
            ),
            uploads: maybe(
              list(
                record({
                  documentCode: maybe(text),
                  totalUpload: maybe(counter),
                  uploadList: maybe(list(record(texts('documentId', 'fileName')))),
                  typeSequence: maybe(counter),
                  ...texts('type', 'refNo'),
                }),
              ),
            ),
          }),
        ),
      ),
    }),
  ),
)

export const postUploadDocument = once(
  mutation('postUploadDocument', {
    documentFile: file,
    applicationId: text,
    documentCode: text,
    filePassword: text,
    productType: text,
    groupCode: list(text),
    isReferral: text,
    latitude: text,
    longitude: text,
    typeSequence: integer,
    type: text,
    refNo: text,
  }),
  // Two pictures may have one name.
  ({ applicationId, documentCode, refNo, documentFile: { fileName, bytes } }) =>
    [applicationId, documentCode, refNo, fileName, bytes.length].join(),
  // What else is told of the same file changes nothing.
  ({ filePassword }) => filePassword,
)

export const deleteUploadDocument = once(
  mutation('deleteUploadDocument', { documentId: text, applicationId: text }),
  ({ documentId }) => documentId,
)

/** How the customer's place of business is photographed. */
export const inquiryBusinessDocument = query(
  'inquiryBusinessDocument',
  { productType: text },
  maybe(
    record({
      photoDescriptionList: maybe(list(configuration)),
      businessPhotoAroundList: maybe(
        list(
          record({
            ...texts('name', 'channel', 'productType', 'description', 'remark', 'remarkDetail'),
            ...texts('order'),
            photoList: maybe(list(record(texts('type', 'mimeType', 'filename', 'data')))),
            groupProductKey: maybe(text),
          }),
        ),
      ),
    }),
  ),
)

/** Hands in all that was uploaded. */
export const postSubmitDocument = once(
  mutation('postSubmitDocument', { leadsAppId: text, productType: text, fileType: text }),
  ({ leadsAppId, fileType }) => [leadsAppId, fileType].join(),
)

export const inquiryDocumentsSubmitted = query(
  'inquiryDocumentsSubmitted',
  { applicationId: text, leadsAppId: text },
  maybe(
    record({
      ...texts('submittedDatetime', 'leadsAppId'),
      documentsSubmittedInfo: maybe(list(configuration)),
    }),
  ),
)
