/** Who hears the back key first: what lies above all screens, a screen, the navigator that leaves it, the app itself. */
export enum BackLevel {
  app,
  navigator,
  screen,
  above,
}

type Listener = { press(): boolean; level: BackLevel }

let listeners: Listener[] = []

/** Listens to the back key, on its level before everyone who listened earlier. `true` from a listener keeps the press from the others. */
export const onBackKey = (press: () => boolean, level: BackLevel) => {
  const listener = { press, level }
  listeners = [listener, ...listeners].sort((a, b) => b.level - a.level)
  return () => {
    listeners = listeners.filter((other) => other !== listener)
  }
}

/** Tells whether somebody wanted the press. */
export const pressBackKey = () => listeners.some(({ press }) => press())
