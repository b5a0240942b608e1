import { forgetDoubts } from '../exchange/doubts'
import { EventTypeId } from '../ids'
import { type MallOrder, orderExpressModel } from './orderModels'

const pageSize = 5
const { Mall, Order, Textbook, ZarvoActivity, artBook, WorkOrder, StudentProduct, ReadPaintingMaterials, thinkingBook } =
  EventTypeId
/** Whatever else the school sends, a family has not asked for. */
const listedKinds = [
  Mall,
  Order,
  Textbook,
  ZarvoActivity,
  artBook,
  WorkOrder,
  StudentProduct,
  ReadPaintingMaterials,
  thinkingBook,
]

const listed = new Set<number>()
/** Whether the learner has had it before their eyes. */
export const wasListed = ({ id }: MallOrder) => listed.has(id)

/** The next orders that are to be listed. They may lie pages behind, so it looks on until there are some, or no more pages. */
export const loadOrders = async (firstPage: number) => {
  for (let asked = firstPage; ; asked += 1) {
    const { result = [], page = asked } = (await orderExpressModel.getOrderExpress(asked, pageSize)).response
    const items = result.filter(({ eventTypeId = EventTypeId.Other }) => listedKinds.includes(eventTypeId))
    const isLast = result.length < pageSize
    for (const { id } of items) listed.add(id)
    forgetDoubts()
    if (items.length || isLast) return { items, isLast, page }
  }
}
