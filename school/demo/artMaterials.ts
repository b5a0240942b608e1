import type { MaterialCategory } from '../../src/tablet/art/gallery/materialExhibitionModel'
import { galleries } from './artContent'

/** Two of them come to life. */
const films: Partial<Record<string, string>> = {
  蜡笔: '/ryv/art/material_crayons.mp4',
  彩色铅笔: '/ryv/art/material_pencils.mp4',
}

/** The kinds of materials and what belongs to each, numbered through: 22301 is the first of 223. */
export const materialCategories: MaterialCategory[] = galleries.map(({ id, name, children }) => ({
  id,
  name,
  children: children.map((child, index) => ({
    id: id * 100 + index + 1,
    name: child,
    attachments: {
      preview: [{ uri: `/media/material/${id}_${index + 1}.svg` }],
      ...(films[child] && { animation_video: [{ uri: films[child] }] }),
    },
  })),
}))
