/*
 * Checks how the bank's product list becomes a choice, how that choice is sent, and what remains
 * of it on a second visit. The helper open starts a holder with one list and one answer to the
 * submission, and lays the products of all groups in one row. The last tests cover a refused
 * submission and a list that never arrives, where the popup has to be answered first.
 */
import { expect, test, vi } from 'vitest'
import { testRequest as request, testQmt } from '../testQmt'
import { QmtSelectProductStateHolder } from './QmtSelectProductStateHolder'

/**
 * Fills in whatever a product leaves out, so a test names just the fields it is about.
 */
const group = (...product: { id: string; selected?: boolean; disabled?: boolean }[]) => ({
  group_seq: 1,
  product: product.map((one) => ({
    nameth: one.id,
    nameen: one.id,
    prod_seq: 1,
    selected: false,
    disabled: false,
    ...one,
  })),
})

/**
 * A is settled by the bank and takes one place from the start. The second group has no products at
 * all, which the holder must read as an empty group.
 */
const groups = [
  group({ id: 'A', selected: true, disabled: true }, { id: 'B' }),
  { group: 'Nothing in it', group_seq: 2 },
  group({ id: 'C' }, { id: 'D' }),
]

async function open(list: object | undefined, submitted = {}) {
  const host = testQmt({
    getProductList: [{ data: list }],
    submitProductSelectedList: [submitted],
  })
  const done = vi.fn()
  const holder = new QmtSelectProductStateHolder(host.journey, { ...request, done })
  await holder.start()
  const products = holder.groups.value?.flatMap(({ product = [] }) => product) ?? []
  return { ...host, holder, choice: holder.choice, products, done }
}

test('the ticked products go to the bank in the order of its list', async () => {
  const { holder, choice, products, documents, sent, page } = await open({
    productListInfo: groups,
    maxNoOfProductSelected: '3',
  })
  const [, b, c, d] = products
  // D is ticked before B on purpose: the submission must still follow the list, A, B, D.
  for (const product of [d, b]) if (product) choice.toggle(product)
  // A, D and B fill the 3 places, so C is refused, while products already ticked are not.
  expect(products.filter((product) => choice.refuses(product))).toEqual([c])
  await holder.submit()
  expect(documents()[0]).toContain('getProductList (productId: "P1")')
  expect(documents()[1]).toContain('(requestId: "R2", productSelectedList: ["A", "B", "D"])')
  expect(sent('firebaseEvent')).toMatchObject([
    { eventName: 'common_tessavo_select_pd_next_click', params: { product_id: 'A,B,D' } },
  ])
  expect(page()).toMatchObject({ name: 'QmtSelectAsPage', ...request })

  // Whoever turns back may choose others.
  for (const product of [d, c]) if (product) choice.toggle(product)
  // Unticking D first freed the place that C then took, so A, B, D became A, B, C.
  await holder.submit()
  expect(documents()[2]).toContain('productSelectedList: ["A", "B", "C"]')
})

// A readable number is capped at the 4 products there are, so 9 becomes 4, and 0 really means
// none. Text that is not all digits, the empty one included, leaves all 4 open.
test.each([
  ['3', 3],
  ['9', 4],
  ['0', 0],
  ['', 4],
  ['a few', 4],
])('with a maximum of "%s" the customer may tick %i of 4 products', async (told, maximum) => {
  const { choice } = await open({ productListInfo: groups, maxNoOfProductSelected: told })
  expect(choice.maximum.value).toBe(maximum)
})

test('a bank without products lets the customer go on', async () => {
  const { holder, documents, page } = await open(undefined)
  expect(holder.groups.value).toEqual([])
  await holder.submit()
  expect(documents()[1]).toContain('productSelectedList: []')
  expect(page().name).toBe('QmtSelectAsPage')
})

test('who comes back finds what the bank has settled meanwhile, and of their choice what still fits', async () => {
  // An id named in settled is locked for the customer, and its value says whether the bank has
  // ticked it.
  const list = (settled: Record<string, boolean>) => {
    const products = ['A', 'B', 'C', 'D', 'E'].map((id) => {
      return { id, disabled: id in settled, selected: settled[id] ?? false }
    })
    return { data: { productListInfo: [group(...products)], maxNoOfProductSelected: '3' } }
  }
  const { journey, documents } = testQmt({
    getProductList: [list({}), list({ A: true, B: false, E: true })],
  })
  const come = async () => {
    const holder = new QmtSelectProductStateHolder(journey, { ...request, done: vi.fn() })
    await holder.start()
    return holder
  }
  const { choice, groups } = await come()
  // Ticks B, C and D, which fills the maximum of 3.
  for (const product of groups.value?.[0]?.product?.slice(1, 4) ?? []) choice.toggle(product)
  // Now A and E are settled as ticked and B as unticked. B drops out, A and E come first, and of C
  // and D just C fits into the third place. Sent in the order of the list, that is A, C, E.
  await (await come()).submit()
  expect(documents().at(-1)).toContain('productSelectedList: ["A", "C", "E"]')
})

test('a refused choice is told, and stays as it was', async () => {
  const { holder, journey, choice, page, done, press } = await open(
    { productListInfo: groups, maxNoOfProductSelected: '3' },
    { code: 1, head: 'No', desc: 'Sorry' },
  )
  const submitted = holder.submit()
  await expect.poll(() => journey.overlay.popup.value?.title).toBe('No')
  await press()
  await submitted
  // The one item is A, which the bank had ticked itself.
  expect(choice.items.value).toHaveLength(1)
  expect(page().name).toBeUndefined()
  expect(done).not.toHaveBeenCalled()
})

test('without a list the page closes, once the customer has read why', async () => {
  const { journey, press } = testQmt({ getProductList: ['offline'] })
  const done = vi.fn()
  void new QmtSelectProductStateHolder(journey, { ...request, done }).start()
  await expect.poll(() => journey.overlay.popup.value).toBeDefined()
  expect(done).not.toHaveBeenCalled()
  await press()
  await expect.poll(() => done.mock.calls).toHaveLength(1)
})
