/** The on-screen keyboard and the field it writes into, as distances from the window's upper edge. */
export type ShownKeyboard = { top: number; fieldTop: number; fieldBottom: number }

/** Tells when the on-screen keyboard comes, and when it has gone. Returns how to stop listening. */
export type OnKeyboard = (listener: (keyboard?: ShownKeyboard) => void) => () => void
