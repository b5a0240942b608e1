/** A part of a picture, in shares of its width and height. */
export type Part = { left: number; top: number; width: number; height: number }

/** Turns a picture by quarters to the right, then cuts a part out of what is seen. Resolves with the path of a new JPEG picture. */
export type CutPhoto = (uri: string, quarters: number, part: Part) => Promise<string>
