import { computed, signal } from '@preact/signals'
import type { DataOf } from '../../api/operation'
import { PageHolder } from '../../journey/PageHolder'
import { Choice } from '../../statement/Choice'
import type { QmtJourney } from '../QmtJourney'
import type { QmtRequest } from '../request'
import { QmtSelectAsPage } from '../selectAs/QmtSelectAsPage'
import { getProductList, submitProductSelectedList } from './operations'

type ProductList = NonNullable<DataOf<typeof getProductList.data>>
type Group = NonNullable<ProductList['productListInfo']>[number]
export type Product = NonNullable<Group['product']>[number]

const popupKey = 'qmt.btPopupPrimary'

export class QmtSelectProductStateHolder extends PageHolder<
  QmtJourney,
  QmtRequest & { done(): void }
> {
  override readonly screen = 'qmtcm_tessavo_product_select'
  /** Nothing until the bank has answered. */
  readonly groups = signal<Group[] | undefined>(undefined)
  readonly choice = new Choice<Product>(({ id }) => id)
  private readonly products = computed(
    () => this.groups.value?.flatMap(({ product }) => product ?? []) ?? [],
  )

  override async start() {
    this.journey.analytics.enter(this.screen)
    const reply = await this.ask(getProductList, { productId: this.input.chProdId })
    if (!reply.ok) {
      await this.fail(reply, popupKey)
      return this.input.done()
    }
    this.groups.value = reply.data?.productListInfo ?? []
    const products = this.products.value
    this.choice.offer(
      products,
      this.readMaximum(reply.data?.maxNoOfProductSelected ?? ''),
      products.filter(({ selected }) => selected),
    )
    this.journey.resume(`products ${this.input.requestId}`, this.choice)
    // What the bank has settled meanwhile is as it says, and of the others there are as many as still fit.
    const { items, maximum } = this.choice
    const settled = products.filter(({ disabled, selected }) => disabled && selected)
    const own = items.value.filter(({ disabled }) => !disabled)
    items.value = [...settled, ...own].slice(0, Math.max(settled.length, maximum.value))
  }

  /** Without a readable number the customer chooses freely, and the bank has the last word. */
  private readMaximum(text: string) {
    const all = this.products.value.length
    return /^\d+$/.test(text) ? Math.min(Number(text), all) : all
  }

  /** The customer goes on with the ticked products, which the bank gets in the order of its list. */
  async submit() {
    const { done: _close, ...request } = this.input
    const chosen = this.products.value
      .filter((product) => this.choice.has(product))
      .map(({ id }) => id)
    this.track('common_tessavo_select_pd_next_click', { product_id: chosen.join(',') })
    const reply = await this.ask(submitProductSelectedList, {
      requestId: request.requestId,
      productSelectedList: chosen,
    })
    if (!reply.ok) return this.fail(reply, popupKey)
    void this.journey.navigator.push(QmtSelectAsPage, request)
  }
}
