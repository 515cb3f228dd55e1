import * as v from 'valibot'
import { file, integer, list, maybe, mutation, query, record, text } from '../../../api/operation'

/** A whole number that the bank writes as one or as a text. One that can't be read is as good as missing. */
const counter = v.pipe(
  v.union([v.number(), text]),
  v.transform((value) => (/^\s*\d+\s*$/.test(String(value)) ? Number(value) : undefined)),
)

const labels = maybe(list(record({ labelCode: maybe(text), label: maybe(text) })))

/** Every document that the application still needs. */
export const inquiryUploadDocumentList = query(
  'inquiryUploadDocumentList',
  { applicationId: text, uploadFlag: text, followupFlag: v.null() },
  record({
    labelList: labels,
    documentInfo: maybe(
      // A bank that tells `userSubmitDoc` does so unasked.
      v.looseObject({
        isScheduleFlag: maybe(text),
        mfFlag: maybe(text),
        maritalStatus: maybe(text),
        occupationGroup: maybe(text),
        leadsAppId: maybe(text),
        productType: maybe(text),
        isReferral: maybe(text),
        followupFlag: maybe(text),
        borrowerType: maybe(text),
        cid: maybe(text),
        mfTopFlag: maybe(text),
      }),
    ),
    uploadDocumentList: maybe(
      list(
        record({
          groupCode: maybe(text),
          groupDescription: maybe(text),
          documentName: maybe(text),
          sortSequence: maybe(counter),
          documentCode: maybe(text),
          documentReason: maybe(text),
          typeSequence: maybe(counter),
          type: maybe(text),
          refNo: maybe(text),
          ownerName: maybe(text),
        }),
      ),
    ),
  }),
)

/** The documents of one group, or of all, with what the bank has of each. */
export const inquiryUploadDocument = query(
  'inquiryUploadDocument',
  {
    applicationId: text,
    groupCode: v.nullable(list(text)),
    uploadFlag: v.nullable(text),
    followupFlag: v.nullable(text),
  },
  record({
    maxFileSize: maybe(text),
    isScheduleFlag: maybe(text),
    mfFlag: maybe(text),
    maritalFlag: maybe(text),
    occupationGroup: maybe(text),
    leadsAppId: maybe(text),
    productType: maybe(text),
    isReferral: maybe(text),
    borrowerType: maybe(text),
    mfTopFlag: maybe(text),
    documents: maybe(
      list(
        record({
          groupCode: maybe(text),
          documentsList: maybe(
            list(
              record({
                subGroupCode: maybe(text),
                groupDescription: maybe(text),
                documentCode: maybe(text),
                documentReason: maybe(text),
                sortSequence: maybe(counter),
                documentName: maybe(text),
                mandatoryFlag: maybe(text),
                remark: maybe(text),
                uploadMethodCameraCID: maybe(text),
                uploadMethodCamera: maybe(text),
                uploadMethodgallery: maybe(text),
                uploadMethodfileStorage: maybe(text),
                typeSequence: maybe(counter),
                type: maybe(text),
                refNo: maybe(text),
                ownerName: maybe(text),
              }),
            ),
          ),
          uploads: maybe(
            list(
              record({
                documentCode: maybe(text),
                totalUpload: maybe(counter),
                uploadList: maybe(list(record({ documentId: maybe(text), fileName: maybe(text) }))),
                typeSequence: maybe(counter),
                type: maybe(text),
                refNo: maybe(text),
              }),
            ),
          ),
        }),
      ),
    ),
  }),
)

export const postUploadDocument = mutation('postUploadDocument', {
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
})

export const deleteUploadDocument = mutation('deleteUploadDocument', {
  documentId: text,
  applicationId: text,
})

/** How the customer's place of business is photographed. */
export const inquiryBusinessDocument = query(
  'inquiryBusinessDocument',
  { productType: text },
  maybe(
    record({
      photoDescriptionList: maybe(
        list(
          record({
            groupName: maybe(text),
            keyName: maybe(text),
            keyValue: maybe(text),
            keyVersion: maybe(text),
            remark: maybe(text),
            textArea: maybe(text),
            displayFlag: maybe(text),
          }),
        ),
      ),
      businessPhotoAroundList: maybe(
        list(
          record({
            name: maybe(text),
            channel: maybe(text),
            productType: maybe(text),
            description: maybe(text),
            remark: maybe(text),
            remarkDetail: maybe(text),
            order: maybe(text),
            photoList: maybe(
              list(
                record({
                  type: maybe(text),
                  mimeType: maybe(text),
                  filename: maybe(text),
                  data: maybe(text),
                }),
              ),
            ),
            groupProductKey: maybe(text),
          }),
        ),
      ),
    }),
  ),
)

/** Hands in all that was uploaded. */
export const postSubmitDocument = mutation('postSubmitDocument', {
  leadsAppId: text,
  productType: text,
  fileType: text,
})

export const inquiryDocumentsSubmitted = query(
  'inquiryDocumentsSubmitted',
  { applicationId: text, leadsAppId: text },
  maybe(
    record({
      submittedDatetime: maybe(text),
      leadsAppId: maybe(text),
      documentsSubmittedInfo: maybe(
        list(
          record({
            groupName: maybe(text),
            keyName: maybe(text),
            keyValue: maybe(text),
            keyVersion: maybe(text),
            remark: maybe(text),
            textArea: maybe(text),
            displayFlag: maybe(text),
          }),
        ),
      ),
    }),
  ),
)
