/*
 * Makes the list of head frames with validity times counted from a given moment, and lists the
 * frames that one learner has. The two are tied by position: a frame's id is its place in the
 * table plus one, and `partId` refers to that id.
 */
import { FigurePartStatus, UserFigurePartStatus, ValidityType } from '../../src/core/constants/figureParts'
import type { FigurePart, UserFigurePart } from '../../src/core/models/figurePartsModels'
import { day } from '../core/clock'

/** The campaign's frames, of every validity. The last one has been withdrawn. */
export const planHeadFrames = (now: number): FigurePart[] => {
  const until = { validityFinishAt: now + 90 * day }
  // A new row anywhere but at the end renumbers the frames after it, and `momosFrames` would then
  // point to other pictures.
  const frames: [picture: string, name: string, facts: Partial<FigurePart>][] = [
    ['snow', '冬日雪花', { ...until, validityType: ValidityType.TimeLimit, validityStartAt: now - 10 * day }],
    ['stars', '闪亮星星', until],
    ['crown', '小小国王', until],
    ['ears', '毛茸茸', { ...until, validityType: ValidityType.DayLimit, validityDays: 30 }],
    ['leaves', '秋天的叶子', until],
    ['music', '快乐音符', { validityFinishAt: now - day }],
  ]
  // `facts` comes last so that a row can override the defaults: `ears` becomes `DayLimit`, while
  // `stars` keeps `NoLimit`. No row sets `status`, so `music` stays `Valid` and its end shows only
  // in `validityFinishAt`, a day before `now`.
  return frames.map(([picture, name, facts], index) => ({
    id: index + 1,
    name,
    thumbnailUri: `/media/head-frame/${picture}.svg`,
    images: [{ image: '/media/activity/head_default_sample.svg' }],
    status: FigurePartStatus.Valid,
    validityType: ValidityType.NoLimit,
    ...facts,
  }))
}

/** One granted, one received, one worn, one lapsed. The fifth frame is not hers. */
export const momosFrames: UserFigurePart[] = [
  { id: 31, partId: 1, status: UserFigurePartStatus.Unreceived, isPutOn: false },
  { id: 32, partId: 2, status: UserFigurePartStatus.Received, isPutOn: false },
  { id: 33, partId: 3, status: UserFigurePartStatus.Received, isPutOn: true },
  { id: 34, partId: 4, status: UserFigurePartStatus.Expired, isPutOn: false },
]
