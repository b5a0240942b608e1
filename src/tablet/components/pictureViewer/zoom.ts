export type Size = { width: number; height: number }
export type Place = { scale: number; x: number; y: number }

/** How large a picture shows that has to fit into the window. */
export const fitInto = (window: Size, picture: Size, share = 1): Size => {
  const fit = Math.min(window.width / picture.width, window.height / picture.height) * share
  return { width: picture.width * fit, height: picture.height * fit }
}

const limit = (value: number, room: number) => {
  const reach = Math.max(room, 0)
  return reach && Math.min(Math.max(value, -reach), reach)
}

/** A picture can be moved as far as it is larger than the window. One unit of x and y is as long as the scale. */
export const keepInside = ({ scale, x, y }: Place, shown: Size, window: Size): Place => ({
  scale,
  x: limit(x, (shown.width * scale - window.width) / 2 / scale),
  y: limit(y, (shown.height * scale - window.height) / 2 / scale),
})
