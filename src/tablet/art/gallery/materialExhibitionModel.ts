import { learnerLeft } from '@/core/account/tokenModel'
import { $api } from '@/core/http'
import { createModel } from '@/core/model/createModel'

/** The colour of each kind of material, by the school's ids. */
export enum CategoryType {
  YELLOW = 223,
  BLUE = 224,
  PURPLE = 225,
  PINK = 226,
  GREEN = 227,
  BROWN = 228,
}

type MaterialFile = { uri: string }
export type Material = {
  id: number
  name?: string
  attachments?: { preview?: MaterialFile[]; photo?: MaterialFile[]; animation_video?: MaterialFile[] }
}
export type MaterialCategory = { id: number; name?: string; children: Material[] }
/** A material that the learner has met, and its kind. */
export type MetMaterial = { categoryId: number; materialId: number; cIsNew?: boolean; mIsNew?: boolean }

export type ShownCategory = Omit<MaterialCategory, 'children'> & {
  locked: boolean
  children: (Material & { hidden: boolean })[]
}

/** All that there is, and which of it the learner has met. */
export const markMet = (categories: MaterialCategory[], met: MetMaterial[]): ShownCategory[] => {
  const categoryIds = new Set(met.map(({ categoryId }) => categoryId))
  const materialIds = new Set(met.map(({ materialId }) => materialId))
  return categories.map((category) => ({
    ...category,
    locked: !categoryIds.has(category.id),
    children: category.children.map((material) => ({ ...material, hidden: !materialIds.has(material.id) })),
  }))
}

export const materialExhibitionModel = createModel('materialExhibition', [] as ShownCategory[])
  .requests({
    fetchTotal: () => $api.get<MaterialCategory[]>('/courses/art/galleries'),
    fetchUser: () => $api.get<MetMaterial[]>('/s/gallery/materials'),
  })
  .actions({ show: (_, categories: ShownCategory[]) => categories })
  .methods(({ fetchTotal, fetchUser, show }) => ({
    getList: async () => {
      const { response: categories } = await fetchTotal()
      const { response: met } = await fetchUser()
      show(markMet(categories, met))
    },
  }))
  .clearOn(learnerLeft)
