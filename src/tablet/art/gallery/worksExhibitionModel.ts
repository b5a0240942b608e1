import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** A painting as it hangs in the learner's gallery. */
export type GalleryEntry = {
  id: number
  userPaintingsId: number
  /** Which of the frames is around it. */
  frame?: number
  /** A path on the resource server. */
  painting?: string
}
/** What the school knows of the painting itself. */
export type WorkRecord = { id: number; paintingIntro?: string; paintingName?: string }
export type PaintingRecord = GalleryEntry & { info: WorkRecord }

type GalleryPage = { result: GalleryEntry[]; page: number; pageSize: number; total: number }
type Exhibition = {
  pageSize: number
  page: number
  total: number
  /** All that have been loaded, and the same page by page. */
  result: PaintingRecord[]
  pageData: { data: PaintingRecord[] }[]
  /** From the question for a page until its last painting is known. */
  isLoading: boolean
}

export const paintingsPerPage = 9
const empty: Exhibition = { pageSize: paintingsPerPage, page: 1, total: 0, result: [], pageData: [], isLoading: false }

/** The learner's own exhibition, page after page. */
export const worksExhibitionModel = createModel('worksExhibition', empty)
  .requests({
    getPaintings: (page: number, pageSize: number) =>
      $api.get<GalleryPage>('/s/gallery/paintings', { query: { page, pageSize } }),
    fetchOne: (userPaintingsId: number) => $api.get<WorkRecord>(`/s/progress/workCollection/${userPaintingsId}`),
    updateFrame: (id: number, frame: number) => $api.put(`/s/gallery/paintings/${id}`, { body: { frame } }),
  })
  .actions({
    setLoading: (exhibition, isLoading: boolean) => ({ ...exhibition, isLoading }),
    addPage: (exhibition, { page, pageSize, total }: GalleryPage, data: PaintingRecord[], isFirst: boolean) => ({
      ...exhibition,
      page,
      pageSize,
      total,
      result: isFirst ? data : [...exhibition.result, ...data],
      pageData: isFirst ? [{ data }] : [...exhibition.pageData, { data }],
    }),
    setFrame: (exhibition, id: number, frame: number) => {
      const change = (painting: PaintingRecord) => (painting.id === id ? { ...painting, frame } : painting)
      return {
        ...exhibition,
        result: exhibition.result.map(change),
        pageData: exhibition.pageData.map(({ data }) => ({ data: data.map(change) })),
      }
    },
  })
  .methods(({ getPaintings, fetchOne, updateFrame, setLoading, addPage, setFrame }) => ({
    /** Loads a page whole, or nothing of it. */
    getPaintingList: async ({ page = 1, pageSize = paintingsPerPage } = {}) => {
      setLoading(true)
      try {
        const { response } = await getPaintings(page, pageSize)
        const works = await Promise.all(response.result.map(({ userPaintingsId }) => fetchOne(userPaintingsId)))
        const records = response.result.map((entry, index) => ({ info: works[index]!.response, ...entry }))
        addPage(response, records, page === 1)
      } finally {
        setLoading(false)
      }
    },
    resetFrame: async (id: number, frame: number) => {
      await updateFrame(id, frame)
      setFrame(id, frame)
    },
  }))
  .methods(({ get, getPaintingList }) => {
    let isBusy = false
    return {
      /** The next page, if there is one. A page that fails is asked for again at the next call. */
      loadMore: async () => {
        const { result, total, page } = get()
        if (isBusy || result.length >= total) return
        isBusy = true
        await getPaintingList({ page: page + 1 }).catch(() => {})
        isBusy = false
      },
    }
  })
  .clearOn(learnerLeft)
