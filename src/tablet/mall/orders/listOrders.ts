import { EventTypeId } from '../ids'
import { orderExpressModel } from './orderModels'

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

/** The next orders that are to be listed. They may lie pages behind, so it looks on until there are some, or no more pages. */
export const loadOrders = async (firstPage: number) => {
  for (let asked = firstPage; ; asked += 1) {
    const { result = [], page = asked } = (await orderExpressModel.getOrderExpress(asked, pageSize)).response
    const items = result.filter(({ eventTypeId = EventTypeId.Other }) => listedKinds.includes(eventTypeId))
    const isLast = result.length < pageSize
    if (items.length || isLast) return { items, isLast, page }
  }
}
