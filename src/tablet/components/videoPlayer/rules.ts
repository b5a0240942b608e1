import { getUrlSymbol } from '@/core/utils/url'

export const limit = (share: number) => Math.min(1, Math.max(0, share))

const twoDigits = (count: number) => String(count).padStart(2, '0')

/** Minutes and seconds; an hour goes on counting minutes. */
export const formatTime = (time: number) => {
  const seconds = Math.round(time)
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}

/** Where a card rests when its video is over: a picture from its beginning, past the titles of a long one. */
export const getRestingTime = (duration: number) => duration * (duration < 30 ? 0.02 : 0.18)

/** The same video once more, which no cache can answer. */
export const withTimeStamp = (url: string) => `${url}${getUrlSymbol(url)}timeStamp=${Date.now()}`

/** The rates on offer, from the top of the panel to its bottom. */
export const VIDEO_RATES = [
  { value: 2, title: '2.0X' },
  { value: 1.5, title: '1.5X' },
  { value: 1.25, title: '1.25X' },
  { value: 1, title: '1.0X' },
  { value: 0.75, title: '0.75X' },
  { value: 0.5, title: '0.5X' },
]
