/*
 * Describes how the product list is asked for and read, and how the ticked ids are sent. Groups,
 * their names and their products may be missing, but a product itself must be complete. The
 * maximum is plain text here, and the state holder turns it into a number.
 */
import {
  flag,
  integer,
  list,
  maybe,
  mutation,
  query,
  record,
  text,
  textOrNull,
} from '../../api/operation'

/** The bank's products for which a customer may want the statements. */
export const getProductList = query(
  'getProductList',
  { productId: textOrNull },
  maybe(
    record({
      productListInfo: maybe(
        list(
          record({
            group: maybe(text),
            group_seq: integer,
            product: maybe(
              list(
                record({
                  id: text,
                  nameth: text,
                  nameen: text,
                  prod_seq: integer,
                  selected: flag,
                  disabled: flag,
                }),
              ),
            ),
          }),
        ),
      ),
      maxNoOfProductSelected: text,
    }),
  ),
)

/**
 * The list is the whole choice, including products the bank had ticked itself, and is empty when
 * nothing is ticked.
 */
export const submitProductSelectedList = mutation('submitProductSelectedList', {
  requestId: text,
  productSelectedList: list(text),
})
