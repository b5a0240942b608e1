import type { MaterialCategory } from '../../src/tablet/art/gallery/materialExhibitionModel'
import { galleries } from './artContent'

/** The kinds of materials and what belongs to each, numbered through: 22301 is the first of 223. */
export const materialCategories: MaterialCategory[] = galleries.map(({ id, name, children }) => ({
  id,
  name,
  children: children.map((child, index) => ({
    id: id * 100 + index + 1,
    name: child,
    attachments: { preview: [{ uri: `/media/material/${id}_${index + 1}.svg` }] },
  })),
}))
