import { CourseSeriesId } from '@/core/constants/courses'
import { PianoSeries } from '@/core/constants/piano'
import { AppId } from '@/core/constants/subjects'
import { countryIsCn, countryIsOthers, countryIsTr, type TextKey } from '@/i18n'
import advancedCourse from '@/static/home-tab/advanced_course.svg'
import artCourse from '@/static/home-tab/art_course.svg'
import book from '@/static/home-tab/book.svg'
import comments from '@/static/home-tab/comments.svg'
import gallery from '@/static/home-tab/gallery.svg'
import majorCourse from '@/static/home-tab/major_course.svg'
import mathCourse from '@/static/home-tab/math_course.svg'
import mathCourseIntro from '@/static/home-tab/math_course_intro.svg'
import minorCourse from '@/static/home-tab/minor_course.svg'
import pianoBase from '@/static/home-tab/piano_base.svg'
import pianoOthers from '@/static/home-tab/piano_others.svg'
import pianoTest from '@/static/home-tab/piano_test.svg'
import reachCourse from '@/static/home-tab/reach_course.svg'
import reading from '@/static/home-tab/reading.svg'
import speculativeCourse from '@/static/home-tab/speculative_course.svg'
import speechCourse from '@/static/home-tab/speech_course.svg'
import starterCourse from '@/static/home-tab/starter_course.svg'
import textbookPicture from '@/static/home-tab/textbook.svg'
import type { RouteName } from '../../routes'

/** A section of a subject, as a button of its home. */
export type HomeTabItem = {
  icon: number
  name: TextKey
  url: RouteName
  /** Where it leads outside the Chinese regions. */
  urlOther?: RouteName
  /** The learner's level stands behind the name. */
  showCourseLevel?: boolean
  seriesId?: CourseSeriesId | PianoSeries
  pageParams?: { appId: AppId }
  noNeedLogin?: boolean
}

const starter: HomeTabItem = {
  icon: starterCourse,
  name: 'home:starterCourse',
  url: 'MajorCoursePage',
  showCourseLevel: true,
  seriesId: CourseSeriesId.Starter,
}
const major: HomeTabItem = {
  icon: majorCourse,
  name: 'home:majorCourse',
  url: 'MajorCoursePage',
  showCourseLevel: true,
  seriesId: CourseSeriesId.Base,
}
const readingCamp: HomeTabItem = { icon: reading, name: 'readingCamp:tabName', url: 'ReadingCampPage' }
const reach: HomeTabItem = {
  icon: reachCourse,
  name: 'home:reachCourse',
  url: 'ReachCoursePage',
  showCourseLevel: true,
  seriesId: CourseSeriesId.Reach,
}
const advanced: HomeTabItem = {
  icon: advancedCourse,
  name: 'home:advancedEnglish',
  url: 'ReachCoursePage',
  seriesId: CourseSeriesId.AdvancedEnglish,
}
const textbook: HomeTabItem = {
  icon: textbookPicture,
  name: 'textbook:title',
  url: 'TextbookSeriesPage',
  urlOther: 'ChildrenSongsPage',
}
const minor: HomeTabItem = { icon: minorCourse, name: 'home:minorCourse', url: 'MinorCoursePage' }
const pictureBooks: HomeTabItem = { icon: book, name: 'studyResource:imageGallery', url: 'PictureBookPage' }

const subjectTabs: Partial<Record<AppId, HomeTabItem[]>> = {
  [AppId.Art]: [
    {
      icon: artCourse,
      name: 'artHome:course',
      url: 'ArtCoursePage',
      showCourseLevel: true,
      seriesId: CourseSeriesId.Art,
    },
    { icon: gallery, name: 'artHome:gallery', url: 'GalleryPage' },
    { icon: comments, name: 'artHome:comments', url: 'CommentsPage' },
    { ...textbook, pageParams: { appId: AppId.Art } },
  ],
  [AppId.Speech]: [
    {
      icon: speechCourse,
      name: 'artHome:course',
      url: 'SpeechCoursePage',
      showCourseLevel: true,
      seriesId: CourseSeriesId.Speech,
    },
  ],
  [AppId.Piano]: [
    { icon: pianoBase, name: 'pianoHome:base', url: 'TeachingMaterialPage', seriesId: PianoSeries.Base },
    { icon: pianoTest, name: 'pianoHome:test', url: 'TeachingMaterialPage', seriesId: PianoSeries.Test },
    { icon: pianoOthers, name: 'pianoHome:others', url: 'TeachingMaterialPage', seriesId: PianoSeries.Others },
  ],
  [AppId.Math]: [
    {
      icon: mathCourse,
      name: 'artHome:course',
      url: 'MathCoursePage',
      showCourseLevel: true,
      seriesId: CourseSeriesId.MathK12,
    },
    { ...textbook, pageParams: { appId: AppId.Math } },
    { icon: mathCourseIntro, name: 'mathHome:courseIntro', url: 'MathCourseIntroPage' },
  ],
  [AppId.Speculative]: [
    {
      icon: speculativeCourse,
      name: 'speculativeHome:course',
      url: 'SpeculativeCoursePage',
      showCourseLevel: true,
      seriesId: CourseSeriesId.Speculative,
    },
  ],
}

const getEnglishTabs = (isLoggedIn: boolean) => {
  if (!isLoggedIn) return [major, textbook]
  if (countryIsCn()) return [starter, major, readingCamp, reach, advanced, textbook, minor, pictureBooks]
  return countryIsTr() || countryIsOthers() ? [major, minor, textbook, pictureBooks] : [major, minor, textbook]
}

export const getTabItems = (appId: AppId, isLoggedIn: boolean) =>
  appId === AppId.English ? getEnglishTabs(isLoggedIn) : (subjectTabs[appId] ?? [])
