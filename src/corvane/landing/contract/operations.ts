import { integer, list, maybe, query, record, text } from '../../../api/operation'

export const getContractDetails = query(
  'getContractDetails',
  { tilesVersion: text, productId: text },
  maybe(
    record({
      contractLoanInfo: maybe(record({ productId: text, productType: text })),
      contractTemplate: maybe(
        record({
          header: text,
          contractDetails: maybe(
            record({
              header: text,
              headerInform: maybe(text),
              productImagePath: maybe(text),
              interestRateDetails: maybe(
                list(record({ sortSequence: integer, label: text, value: text })),
              ),
              interestRateRemarks: maybe(list(record({ sortSequence: integer, remark: text }))),
            }),
          ),
          contractConsent: maybe(record({ title: text, description: text })),
          button: text,
        }),
      ),
    }),
  ),
)
