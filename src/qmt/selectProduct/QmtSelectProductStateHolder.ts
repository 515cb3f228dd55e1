import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { getProductList, submitProductSelectedList } from '../operations/selection'
import { Choice } from '../parts/Choice'
import type { QmtJourney } from '../QmtJourney'
import { QmtStateHolder } from '../QmtStateHolder'
import type { QmtRequest } from '../request'
import { QmtSelectAsPage } from '../selectAs/QmtSelectAsPage'

type ProductList = NonNullable<DataOf<typeof getProductList.data>>
type Group = NonNullable<ProductList['productListInfo']>[number]
export type Product = NonNullable<Group['product']>[number]

const screen = 'qmtcm_tessavo_product_select'
const popupKey = 'qmt.btPopupPrimary'

export class QmtSelectProductStateHolder extends QmtStateHolder {
  /** Nothing until the bank has answered. */
  readonly groups = signal<Group[] | undefined>(undefined)
  readonly choice = new Choice<Product>()
  private readonly products = computed(
    () => this.groups.value?.flatMap(({ product }) => product ?? []) ?? [],
  )

  constructor(
    journey: QmtJourney,
    private readonly request: QmtRequest,
    private readonly done: () => void,
  ) {
    super(journey)
  }

  override async start() {
    const { api, analytics } = this.journey
    analytics.enter(screen)
    const reply = await this.busy(() =>
      api.call(getProductList, { productId: this.request.chProdId }),
    )
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.done()
    }
    this.groups.value = reply.data?.productListInfo ?? []
    this.choice.items.value = this.products.value.filter(({ selected }) => selected)
    this.choice.maximum.value = this.readMaximum(reply.data?.maxNoOfProductSelected ?? '')
  }

  /** Without a readable number the customer chooses freely, and the bank has the last word. */
  private readMaximum(text: string) {
    const all = this.products.value.length
    return /^\d+$/.test(text) ? Math.min(Number(text), all) : all
  }

  /** The customer goes on with the ticked products, which the bank gets in the order of its list. */
  async submit() {
    const { api, analytics, navigator } = this.journey
    const { requestId } = this.request
    const chosen = this.products.value
      .filter((product) => this.choice.has(product))
      .map(({ id }) => id)
    analytics.track('common_tessavo_select_pd_next_click', screen, { product_id: chosen.join(',') })
    const reply = await this.busy(() =>
      api.call(submitProductSelectedList, { requestId, productSelectedList: chosen }),
    )
    if (!reply.ok) return this.fail(reply, popupKey)
    void navigator.push(QmtSelectAsPage, this.request)
  }
}
