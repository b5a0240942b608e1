declare module '*.svg' {
  const picture: number
  export default picture
}
declare module '*.png' {
  const picture: number
  export default picture
}
declare module '*.woff2' {
  const font: number
  export default font
}
declare module '*.mp3' {
  const sound: number
  export default sound
}
declare module '*.ttf' {
  const font: number
  export default font
}
