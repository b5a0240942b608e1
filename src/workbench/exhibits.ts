import type { ReactElement } from 'react'

/** One widget in one state, for people to look at and for browser tests to use. */
export type Exhibit = { name: string; show(look: { isAdultStyle: boolean }): ReactElement }

/** Each widget's states stand in its own folder, in a file called `exhibits.tsx`. */
const collections: (() => Promise<{ exhibits: Exhibit[] }>)[] = [() => import('@/tablet/components/button/exhibits')]

export const loadExhibits = async () => (await Promise.all(collections.map((load) => load()))).flatMap(({ exhibits }) => exhibits)
