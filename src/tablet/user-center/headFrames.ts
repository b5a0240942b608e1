import dayjs from 'dayjs'
import { UserFigurePartStatus, ValidityType } from '@/core/constants/figureParts'
import type { FigurePart, UserFigurePart } from '@/core/models/figurePartsModels'
import { getWholeUrl } from '@/core/utils'
import { i18n } from '@/i18n'
import headDefault from '@/static/activity/head_default.svg'
import headDefaultSample from '@/static/activity/head_default_sample.svg'
import type { CardSlickItem } from '../components/cardSlick'

/** What a card says of its frame, and what its button does. */
export enum HeadFrameStatus {
  Unreceived = 0,
  Useful = 1,
  Used = 2,
  Expired = 3,
  Locked = 4,
  Removed = 5,
}

export type HeadFrameCard = Omit<CardSlickItem, 'id'> & { id: number; userPartId?: number; status: HeadFrameStatus }

export const getHeadFrameStatus = (status?: UserFigurePartStatus, isPutOn = false, validityFinishAt?: number) => {
  // Without an end it stays for good.
  if (validityFinishAt && Date.now() / 1000 > validityFinishAt) return HeadFrameStatus.Removed
  if (isPutOn) return HeadFrameStatus.Used
  if (status === UserFigurePartStatus.Received) return HeadFrameStatus.Useful
  if (status === UserFigurePartStatus.Unreceived) return HeadFrameStatus.Unreceived
  return status === undefined ? HeadFrameStatus.Locked : HeadFrameStatus.Expired
}

const toDate = (seconds: number) => dayjs.unix(seconds).format('YYYY.MM.DD')
const toPeriod = ({ validityStartAt, validityFinishAt }: Pick<FigurePart, 'validityStartAt' | 'validityFinishAt'>) =>
  validityStartAt && validityFinishAt
    ? i18n.t('userCenter:validBetween', { from: toDate(validityStartAt), to: toDate(validityFinishAt) })
    : ''

/** The learner's own time comes before the campaign's. */
export const getValidity = (part: FigurePart, own?: UserFigurePart) => {
  const ownPeriod = own && toPeriod(own)
  if (ownPeriod) return ownPeriod
  if (part.validityType === ValidityType.NoLimit) return i18n.t('userCenter:validForGood')
  if (part.validityType === ValidityType.TimeLimit) return toPeriod(part)
  return part.validityDays ? i18n.t('userCenter:validDays', { days: part.validityDays }) : ''
}

const getSlides = ({ thumbnailUri, images }: FigurePart) =>
  thumbnailUri
    ? [[headDefault, getWholeUrl(thumbnailUri)], ...images.map(({ image }) => getWholeUrl(image))]
    : [headDefault, headDefaultSample]

/** A card for each frame, after the one for none. */
export const formatFigurePartList = (parts: FigurePart[], userParts: UserFigurePart[]): HeadFrameCard[] => {
  const cards = parts.map((part) => {
    const own = userParts.find(({ partId }) => partId === part.id)
    return {
      id: part.id,
      userPartId: own?.id,
      title: part.name,
      subtitle: getValidity(part, own),
      status: getHeadFrameStatus(own?.status, own?.isPutOn, part.validityFinishAt),
      image: getSlides(part),
    }
  })
  const isAnyUsed = cards.some(({ status }) => status === HeadFrameStatus.Used)
  const status = isAnyUsed ? HeadFrameStatus.Useful : HeadFrameStatus.Used
  const none = { id: 0, title: i18n.t('userCenter:noFrame'), subtitle: i18n.t('userCenter:noFrameValidity') }
  return [{ ...none, status, image: [headDefault, headDefaultSample] }, ...cards]
}
