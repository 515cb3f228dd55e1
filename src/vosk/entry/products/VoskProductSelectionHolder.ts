/*
 * Loads the products on offer and takes the customer into the application of the one they choose.
 * start asks the bank and fills loaded, from which products and remark are read. choose readies
 * the journey, opens the next page and, once that has been heard, calls start again to refresh the
 * list.
 */
import { signal } from '@preact/signals'
import type { DataOf } from '../../../api/operation'
import { PageHolder } from '../../../journey/PageHolder'
import { openNextPage } from '../../openNextPage'
import { byOrder } from '../../parts/byOrder'
import { dialogTextKeys } from '../../parts/dialogKeys'
import { inquiryVOSKProductList } from '../../parts/operations'
import type { VoskJourney } from '../../VoskJourney'
import { VoskSalesheetIndexPage } from '../salesheet/VoskSalesheetIndexPage'

type Products = DataOf<typeof inquiryVOSKProductList.data>
export type Product = NonNullable<NonNullable<Products>['tiles']>[number]

/** What the bank offers this customer now. */
export class VoskProductSelectionHolder extends PageHolder<VoskJourney, { done(): void }> {
  readonly shown = signal(false)
  private readonly loaded = signal<Products>(undefined)

  override async start() {
    const reply = await this.ask(inquiryVOSKProductList, {})
    if (!reply.ok) {
      await this.fail(reply, dialogTextKeys('ProductSelection.errorDialog'))
      return this.input.done()
    }
    // The data goes in before shown turns true, so the first drawing already has its products.
    // shown isn't reset on a reload, so the old list stays up meanwhile.
    this.loaded.value = reply.data
    this.shown.value = true
  }

  get products() {
    return byOrder(this.loaded.value?.tiles, ({ sortSequence }) => sortSequence)
  }

  get remark() {
    return this.loaded.value?.remark
  }

  /** Turns to the product's application, new or begun, and shows afterwards how the products stand. */
  async choose(product: Product) {
    // The journey must hold this product before openNextPage gets it.
    this.journey.begin(product)
    this.track('VOSK_1_product_list')
    const { nextPageCode, name } = product
    await this.heard(openNextPage(this.journey, nextPageCode, 'VOSK_PRODUCT_SELECTION', name ?? ''))
    await this.start()
  }

  readSheets() {
    return this.journey.navigator.push(VoskSalesheetIndexPage, { products: this.products })
  }
}
