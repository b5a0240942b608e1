/*
 * Gathers the exhibits of many widget folders into one flat list, which the workbench page filters
 * by name and draws. The collections are functions, so no exhibit module is imported until
 * `loadExhibits` runs. A new `exhibits.tsx` stays off the page until its loader is added here, and
 * its place in the array decides its place on the page. The page uses `name` both as React key and
 * as `testID`, so names must differ across all collections, not just within one.
 */
import type { ReactElement } from 'react'

/** One widget in one state, for people to look at and for browser tests to use. */
export type Exhibit = { name: string; show(look: { isAdultStyle: boolean }): ReactElement }

/** Each widget's states stand in its own folder, in a file called `exhibits.tsx`. */
const collections: (() => Promise<{ exhibits: Exhibit[] }>)[] = [
  () => import('@/tablet/components/button/exhibits'),
  () => import('@/tablet/components/progressBar/exhibits'),
  () => import('@/tablet/components/videoPlayer/exhibits'),
  () => import('./soundExhibits'),
  () => import('./tukiExhibits'),
  () => import('@/tablet/components/radarChart/exhibits'),
  () => import('@/tablet/components/picker/exhibits'),
  () => import('@/tablet/components/formSelect/exhibits'),
  () => import('@/tablet/components/keyboardAvoidingView/exhibits'),
  () => import('@/tablet/components/nicknameInput/exhibits'),
  () => import('@/tablet/components/genderSelect/exhibits'),
  () => import('@/tablet/components/switch/exhibits'),
  () => import('@/tablet/components/checkbox/exhibits'),
  () => import('@/tablet/components/dropdownSelect/exhibits'),
  () => import('@/tablet/components/parentVerify/exhibits'),
  () => import('@/tablet/components/urlImage/exhibits'),
  () => import('@/tablet/components/avatar/exhibits'),
  () => import('@/tablet/components/cardView/exhibits'),
  () => import('@/tablet/components/courseStatusTag/exhibits'),
  () => import('@/tablet/components/qrCode/exhibits'),
  () => import('@/tablet/components/tabBar/exhibits'),
  () => import('@/tablet/components/tabViews/exhibits'),
  () => import('@/tablet/components/scrollableTabView/exhibits'),
  () => import('@/tablet/components/alienSwitchSwiper/exhibits'),
  () => import('@/tablet/components/cardSlick/exhibits'),
  () => import('@/tablet/components/lottieView/exhibits'),
  () => import('@/tablet/components/writingLines/exhibits'),
  () => import('@/tablet/components/progressCircle/exhibits'),
  () => import('@/tablet/components/imagePlaceholder/exhibits'),
  () => import('@/tablet/components/lessonProgressStatusTag/exhibits'),
  () => import('@/tablet/components/animatedImage/exhibits'),
  () => import('@/tablet/components/coverSpin/exhibits'),
  () => import('@/tablet/components/coverCircleSpin/exhibits'),
  () => import('@/tablet/components/courseList/exhibits'),
  () => import('@/tablet/components/testResult/exhibits'),
  () => import('@/tablet/components/playbackButton/exhibits'),
  () => import('@/tablet/components/pictureViewer/exhibits'),
  () => import('@/tablet/home/timetableSection/exhibits'),
  () => import('@/tablet/exercises/choice/exhibits'),
  () => import('@/tablet/exercises/speech/exhibits'),
  () => import('@/tablet/exercises/story/exhibits'),
]

/**
 * The imports start together, yet `Promise.all` keeps the order of `collections`, whichever
 * finishes first. `flatMap` then removes one level: the sound collection's two exhibits become two
 * neighbouring entries. If one import fails, the whole promise rejects and no exhibits come back,
 * not even those that loaded.
 */
export const loadExhibits = async () => (await Promise.all(collections.map((load) => load()))).flatMap(({ exhibits }) => exhibits)
