import { color } from '../../palette'
import type { Person } from './index'
import { earrings, type Features, freckles, laughLines } from './portrait'

// Grown-ups who learn English. They meet in the lessons of the advanced course, and write about their tutors.

export type Learner = { person: Person; features?: Features; ground: string }
const trousers = { age: 'grown', below: 'trousers', bottom: ['#4B5B7C', '#3A4763'], shoes: ['#6B5148', '#4E3A34'] } as const

export const learners = {
  vera: {
    person: { ...trousers, hair: 'bob', hairColor: 'black', top: [color.accent, color.accentDeep] },
    ground: color.accentSoft,
  },
  tao: {
    person: { ...trousers, hairColor: 'black', top: ['#F2B84B', '#D99A2B'] },
    features: { mouth: 'open', brows: 'straight' },
    ground: '#FFF0D2',
  },
  joy: {
    person: { ...trousers, hair: 'long', hairColor: 'chestnut', top: ['#E08468', '#C26A50'] },
    features: { eyes: 'happy', mouth: 'open', extras: earrings('#F2B84B') },
    ground: '#FBE6DE',
  },
  zhou: {
    person: { ...trousers, hairColor: 'grey', glasses: true, top: ['#5D7F73', '#476559'] },
    features: { collar: 'jacket', brows: 'straight', extras: laughLines('#E0A587') },
    ground: '#E4EFEA',
  },
  ling: {
    person: { ...trousers, hair: 'ponytail', hairColor: 'black', skin: 'tan', top: ['#5D9F8C', '#468272'] },
    features: { collar: 'shirt' },
    ground: '#DDF0EA',
  },
  hugo: {
    person: { ...trousers, hair: 'curly', hairColor: 'black', skin: 'brown', beard: true, top: ['#8A7FC8', '#6E63AC'] },
    features: { brows: 'straight' },
    ground: '#EAE7F8',
  },
  nancy: {
    person: { ...trousers, hair: 'bob', hairColor: 'grey', glasses: true, top: ['#8FB3E8', '#6E95D0'] },
    features: { collar: 'scarf', extras: laughLines('#E0A587') },
    ground: '#E7F0FC',
  },
  kevin: {
    person: { ...trousers, hairColor: 'brown', glasses: true, skin: 'tan', top: ['#F5F7FB', '#D3DCE8'] },
    features: { collar: 'shirt', brows: 'straight' },
    ground: '#DCE4FF',
  },
  mia: {
    person: { ...trousers, hair: 'curly', hairColor: 'fair', top: ['#4F9BC4', '#3A7FA5'] },
    features: { mouth: 'open', extras: freckles('#D98E6A') },
    ground: '#DDEFF8',
  },
  liu: {
    person: { ...trousers, hairColor: 'black', beard: true, top: ['#C26A50', '#A5553E'] },
    features: { eyes: 'happy' },
    ground: '#F6E3DC',
  },
  rita: {
    person: { ...trousers, hair: 'bun', hairColor: 'black', skin: 'dark', top: ['#E59AB4', '#CC7C98'] },
    features: { extras: earrings('#FFE08A') },
    ground: '#FBE7EE',
  },
  jing: {
    person: { ...trousers, hair: 'long', hairColor: 'black', glasses: true, top: ['#D9C7F2', '#BCA6DE'] },
    features: { mouth: 'smile' },
    ground: '#F1EBFB',
  },
} as const satisfies Record<string, Learner>
export type LearnerName = keyof typeof learners
