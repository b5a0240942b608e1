/** How much light a channel of a colour gives. */
const toLight = (channel: number) => (channel <= 0.04 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4)

/** On such a ground, a colour like "#BCE2E5", white letters are hard to read: they would stand out less than 3 to 1. */
export const isPale = (color: string) => {
  const [red = 0, green = 0, blue = 0] = (color.match(/[\da-f]{2}/gi) ?? []).map((pair) =>
    toLight(Number.parseInt(pair, 16) / 255),
  )
  return 1.05 / (0.2126 * red + 0.7152 * green + 0.0722 * blue + 0.05) < 3
}
