import { getPurchaseUrl } from './offerTextbook'
import type { TextbookSeriesItem } from './textbookCourseListModel'

test.each([
  ['https://shop/1', 'https://shop/1?_c=app%26x&cid=7&token=a%2Bb'],
  ['https://shop/?book=1', 'https://shop/?book=1&_c=app%26x&cid=7&token=a%2Bb'],
])('the page %s is told who buys', (campaignUrl, address) => {
  expect(getPurchaseUrl({ campaignUrl, sChannel: 'app&x', sCid: '7' } as TextbookSeriesItem, 'a+b')).toBe(address)
})
