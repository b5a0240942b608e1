export type ToStretched = (picture: number | { uri: string }) => number | { uri: string }
