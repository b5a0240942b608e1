import { omit } from 'es-toolkit'
import type { Person } from '../../pieces/figures'
import { type Learner, learners } from '../../pieces/figures/learners'
import { portrait } from '../../pieces/figures/portrait'
import { at } from '../../shapes'
import { type Picture, picture } from '../../svg'

// Who writes about the tutors. Vera's picture is the one that everybody has at first.

const grown = (person: Person, ground: string, features: Learner['features'] = {}): Learner => ({
  person: { age: 'grown', ...person },
  features,
  ground,
})
const others: Record<string, Learner> = {
  zhe: grown({ hairColor: 'black', glasses: true, top: ['#5FAE78', '#4E9468'] }, '#E2F3E6', { brows: 'straight' }),
  bo: grown({ hairColor: 'black', skin: 'tan', top: ['#E9805E', '#C8644A'] }, '#FCE6DD', { eyes: 'happy', mouth: 'open' }),
  leon: grown({ hairColor: 'fair', top: ['#6F83AE', '#586B95'] }, '#E3E9F5', { collar: 'jacket' }),
  jay: grown({ hairColor: 'black', skin: 'brown', top: ['#8FA6F5', '#6F8BF0'] }, '#E6EBFF', { mouth: 'open' }),
  yu: grown({ hairColor: 'brown', beard: true, glasses: true, top: ['#D9B36C', '#BF9850'] }, '#F8EFD9'),
  amy: grown({ hair: 'ponytail', hairColor: 'fair', top: ['#E59AB4', '#CC7C98'] }, '#FBE7EE', { eyes: 'happy' }),
  helen: grown({ hair: 'bob', hairColor: 'brown', glasses: true, top: ['#7FA08F', '#678876'] }, '#E8F0EC', { mouth: 'open' }),
  cheng: grown({ hair: 'bob', hairColor: 'black', skin: 'tan', top: ['#F2A83B', '#D48D25'] }, '#FFF0D2', { mouth: 'open' }),
  keke: grown({ hair: 'bun', hairColor: 'chestnut', top: ['#8A7FC8', '#6E63AC'] }, '#EAE7F8'),
  mumu: grown({ hair: 'long', hairColor: 'black', top: ['#4F9BC4', '#3A7FA5'] }, '#DDEFF8', { eyes: 'happy' }),
}

export const learnerPortraits: Record<string, Picture> = Object.fromEntries(
  Object.entries<Learner>({ ...omit(learners, ['vera']), ...others }).map(([name, { person, ground, features }]) => [
    name,
    picture(96, 96, at(48, 48, portrait(48, person, ground, features))),
  ]),
)
