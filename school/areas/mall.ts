import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { type Context, Hono } from 'hono'
import { canExpressArea } from '../../src/core/utils/account'
import type { MallAddress } from '../../src/tablet/mall/address/addressModels'
import type { GiftSku } from '../../src/tablet/mall/giftModels'
import { AwardType, CoinType, EventTypeId, OrderStatus } from '../../src/tablet/mall/ids'
import { bookCoins } from '../core/coins'
import { type Body, done, readBody, refuse } from '../core/replies'
import type { Open, SignedIn } from '../core/school'
import { toAddressLine } from '../demo/mall'
import { findGiftDetail, type Gift, gifts } from '../demo/mall/gifts'

const pictureWidth = 924
const lineHeight = 84

/** A picture of a gift with its line below, as a shop would send it. */
export const giftDetails = new Hono<Open>().get('/media/gift-details/:id/:file{\\d\\.svg}', async (c) => {
  const detail = findGiftDetail(Number(c.req.param('id')), Number.parseInt(c.req.param('file'), 10))
  const [picture, line] = detail ?? refuse(404, 'file.not.found')
  const drawing = await readFile(join(__dirname, '../../src/static', `${picture}.svg`), 'utf8')
  const [, width, height] = drawing.match(/width="(\d+)" height="(\d+)"/)!.map(Number) as [number, number, number]
  const drawnHeight = Math.round((pictureWidth * height) / width)
  const text = `x="462" y="${drawnHeight + 52}" text-anchor="middle" font-size="28" fill="#4b4f57"`
  const size = `width="${pictureWidth}" height="${drawnHeight + lineHeight}"`
  return c.body(
    `<svg xmlns="http://www.w3.org/2000/svg" ${size} viewBox="0 0 ${pictureWidth} ${drawnHeight + lineHeight}">
      ${drawing.replace(/width="\d+" height="\d+"/, `width="${pictureWidth}" height="${drawnHeight}"`)}
      <text ${text} font-family="PingFang SC, Noto Sans CJK SC, sans-serif">${line}</text>
    </svg>`,
    200,
    { 'Content-Type': 'image/svg+xml' },
  )
})

const readPage = <T>(c: Context, list: T[]) => {
  const [page, pageSize] = [Number(c.req.query('page') ?? 1), Number(c.req.query('pageSize') ?? 10)]
  return { page, result: list.slice((page - 1) * pageSize, page * pageSize) }
}

const required = ['name', 'mobile', 'province', 'city', 'district', 'address'] as const

/** There is never more than one default. */
const keepAddress = (addresses: MallAddress[], id: number, body: Body) => {
  if (required.some((field) => !body[field] || typeof body[field] !== 'string')) refuse(400, 'invalid.request')
  if (!/^1\d{10}$/.test(String(body.mobile))) refuse(400, 'validation.phone')
  const [name, mobile, province, city, district, address] = required.map((field) => String(body[field])) as string[]
  const isDefault = body.isDefault ? 1 : 0
  if (isDefault) for (const other of addresses) other.isDefault = 0
  const kept = { id, name, mobile, province, city, district, address, isDefault } as MallAddress
  const at = addresses.findIndex((other) => other.id === id)
  addresses.splice(at < 0 ? addresses.length : at, at < 0 ? 0 : 1, kept)
}

/** One of the learner's own, and one that a courier reaches. */
const findAddress = (addresses: MallAddress[], id: unknown) => {
  const address = addresses.find((own) => own.id === id) ?? refuse(404, 'not.found')
  return canExpressArea(address.province) ? address : refuse(400, 'invalid.request')
}
/** Which one it is, as an order says it. */
const nameOptions = ({ attributes }: Gift, sku: GiftSku) =>
  attributes.flatMap(({ name, options }) =>
    options
      .filter(({ id }) => sku.attributes.some(({ optionId }) => optionId === id))
      .map(({ option }) => ({ property: name, value: option })),
  )
const toReceiver = (address: MallAddress) => ({
  name: address.name,
  mobile: address.mobile,
  address: toAddressLine(address),
})

export const mall = new Hono<SignedIn>()
  .get('/s/zcoins/gifts', (c) => c.json({ result: gifts.map(({ credit: _, attributes: __, ...gift }) => gift) }))
  .get('/s/zcoins/gifts/:id', (c) => {
    const { credit: _, ...gift } = gifts.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'not.found')
    return c.json(gift)
  })
  .get('/s/my/products/zmallItems', (c) => {
    const asked = (c.req.query('zmallItemIds') ?? '').split(',').map(Number)
    return c.json(Object.fromEntries(gifts.flatMap(({ id, credit }) => (asked.includes(id) ? [[id, credit]] : []))))
  })
  .post('/s/zcoins/exchange', async (c) => {
    const { addressId, giftId, skuId, amount } = await readBody(c)
    const { learner, school } = c.var
    const gift = gifts.find(({ id, credit }) => id === giftId && !credit.price) ?? refuse(404, 'not.found')
    const sku = gift.skuList.find(({ id }) => id === skuId) ?? refuse(404, 'not.found')
    const address = findAddress(learner.addresses, addressId)
    const count = Number.isInteger(amount) && Number(amount) > 0 ? Number(amount) : refuse(400, 'invalid.request')
    const price = sku.coin * count
    if (price > learner.coins) refuse(400, { code: 'coins.not.enough', message: '金币余额不足' })

    bookCoins(school, learner, {
      amount: price,
      type: CoinType.Consume,
      awardType: AwardType.Task,
      giftId: gift.id,
      giftName: gift.name,
    })
    learner.orders.unshift({
      ...toReceiver(address),
      id: school.newId(),
      status: OrderStatus.ToDeliver,
      eventTypeId: EventTypeId.Mall,
      createdAt: school.clock.now(),
      waitsSince: school.clock.now(),
      expressGifts: [
        { giftId: gift.id, name: gift.name, logoUri: sku.logoUri, amount: count, properties: nameOptions(gift, sku) },
      ],
    })
    return done(c)
  })
  .get('/s/zcoins/coins/detail', (c) => c.json(readPage(c, c.var.learner.coinHistory)))

  .get('/s/zmall/my/addresses', (c) => c.json(c.var.learner.addresses))
  .post('/s/zmall/my/addresses', async (c) => {
    keepAddress(c.var.learner.addresses, c.var.school.newId(), await readBody(c))
    return done(c)
  })
  .post('/s/zmall/my/addresses/:id', async (c) => {
    const { addresses } = c.var.learner
    const id = Number(c.req.param('id'))
    if (!addresses.some((own) => own.id === id)) refuse(404, 'not.found')
    keepAddress(addresses, id, await readBody(c))
    return done(c)
  })
  .delete('/s/zmall/my/addresses/delete/:id', (c) => {
    const { learner } = c.var
    learner.addresses = learner.addresses.filter(({ id, isDefault }) => id !== Number(c.req.param('id')) || isDefault)
    return done(c)
  })

  .get('/s/zmallExpress/my/express', (c) => c.json(readPage(c, c.var.learner.orders)))
  .get('/s/zmallExpress/my/express/:id', (c) =>
    c.json(c.var.learner.orders.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'not.found')),
  )
  .put('/s/zmallExpress/fill/:id', async (c) => {
    const { addressId, giftId, property, value, skuId } = await readBody(c)
    const { orders, addresses } = c.var.learner
    const order = orders.find(({ id }) => id === Number(c.req.param('id'))) ?? refuse(404, 'not.found')
    const receiver = toReceiver(findAddress(addresses, addressId))
    const [ordered] = order.expressGifts ?? []
    if (order.status !== OrderStatus.ToFill || !ordered || ordered.giftId !== giftId) refuse(400, 'invalid.request')
    const gift = gifts.find(({ id }) => id === giftId)
    if (gift?.attributes.length) {
      const sku = gift.skuList.find(({ id }) => id === skuId) ?? refuse(404, 'not.found')
      const properties = nameOptions(gift, sku)
      if (!properties.some((other) => other.property === property && other.value === value)) refuse(400, 'invalid.request')
      Object.assign(ordered, { properties, logoUri: sku.logoUri })
    }
    Object.assign(order, receiver, { status: OrderStatus.ToDeliver, waitsSince: c.var.school.clock.now() })
    return done(c)
  })
