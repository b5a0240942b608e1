/** The levels of the library. */
export const BOOKSTORE_LEVEL_LIST = [
  { id: -1, title: 'Starter', color: '#9ED858' },
  { id: 1, title: 'Level 1', color: '#68D68A' },
  { id: 2, title: 'Level 2', color: '#59D8B3' },
  { id: 3, title: 'Level 3', color: '#57D8CE' },
  { id: 4, title: 'Level 4', color: '#1BD5C3' },
  { id: 5, title: 'Level 5', color: '#63D3FF' },
  { id: 6, title: 'Level 6', color: '#63D3FF' },
]

/** A learner's level, as far as the library has books for it. */
export const toStoreLevel = (level = 0) => (level ? Math.min(level, 6) : -1)
