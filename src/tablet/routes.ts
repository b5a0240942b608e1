/*
 * Types the parameters of the app's screens in a single table, from which the route names and the
 * navigation type are derived. The small types at the top hold parameter sets that several routes
 * share, and the global declaration at the end gives the same table to React Navigation's own
 * hooks. All of it is types and leaves nothing at run time, so a wrong or missing parameter shows
 * up while compiling and not when a screen opens.
 */
import type { NavigationProp } from '@react-navigation/native'
import type { CourseSeriesId } from '@/core/constants/courses'
import type { AppId } from '@/core/constants/subjects'
import type { AppointmentHistoryRecord } from '@/core/models/appointmentHistoryModel'
import type { TestInfo } from '@/core/models/testModel'
import type { ClassedReportProps } from './adultEnglish/report/AdultEnglishClassedReportPage'
import type { CreationStatusData } from './art/lesson/creationModels'
import type { Film } from './art/lesson/lessonFilms'
import type { GiftSku } from './mall/giftModels'
import type { MallOrderGift } from './mall/orders/orderModels'
import type { PlacementQuestionSet } from './placement/placementModels'
import type { ReachCourseParams } from './reach/course/useReachCourse'
import type { StarterRun } from './starter/test/types'
import type { TextbookType } from './textbooks/textbookTypes'

// Every screen by its route name, with what it is opened with. A screen receives its parameters as properties. Tasks of the
// school name the route that they lead to, so names stay as they are.

type Course = { courseId?: number; seriesId?: CourseSeriesId }
/**
 * Both ids may be absent, so a screen typed with this has to cope without a course or a lesson.
 */
type Lesson = Course & { lessonId?: number }
/**
 * Here both ids are required. Intersected with `TestHome` in `TestRun` it makes the optional ids
 * there required too, because a field of an intersection is optional only if it is so in each
 * part.
 */
type LessonOfCourse = { courseId: number; lessonId: number; seriesId?: CourseSeriesId }
/**
 * Each field is optional, but the object is not: a route typed with this alone is opened with at
 * least `{}`.
 */
type TestHome = Lesson & {
  testType?: number
  pageColor?: string
  isAdultStyle?: boolean
  isReviewTest?: boolean
  isActiveCourse?: boolean
  appId?: AppId
}
/** A test that has been loaded, and the part of it to begin with. */
type TestRun = TestHome & LessonOfCourse & { testInfo?: TestInfo; comboId?: number }
/**
 * `levelSelectCallback` is a function, which cannot be serialized. A route holding one cannot be
 * fully restored from saved navigation state or opened complete from a link; the same goes for the
 * other callbacks in the table.
 */
type Level = { id?: number; seriesId?: CourseSeriesId; hideStarter?: boolean; levelSelectCallback?(courseId: number): void }
/**
 * Shared by the two screens for choosing a time and a tutor, so a field added here reaches both.
 */
type Booking = { courseId?: number; chapterId?: number; lessonId?: number }

/**
 * The form of an entry decides how a screen may be opened. Plain `undefined` means that it takes
 * no parameters, a union with `undefined` that they may be left out, and an object that they must
 * be passed. `ForgetPasswordPage` thus needs its `phone`, while `LoginPage` is opened by name
 * alone.
 */
export type RouteParams = {
  HomePage: undefined
  PlacementSurveyPage: { appId?: AppId; seriesId?: CourseSeriesId; isAdultStyle?: boolean; roomType?: number } | undefined
  AppointmentPage: undefined
  UserCenterPage: undefined
  UserInfoEditPage: undefined
  ContactInfoPage: undefined
  UserCenterSubPage: { pageType?: number }
  /** The same, above the first: who is sent to a page that is open stays on it. */
  UserCenterChildPage: { pageType?: number }
  UserCenterClassDressPage: undefined
  SystemPermissionPage: undefined
  LoginPage: undefined
  ForgetPasswordPage: { phone: string }
  EmailVerificationPage: { account: string; type: number }
  WebPage: { url: string; title: string }
  DeviceTestPage: undefined
  DeviceTestProblemPage: undefined

  ExchangeMallPage: undefined
  ExchangeResultPage: { showExpressBtn?: boolean } | undefined
  ExchangeRulesPage: undefined
  ExpressInfoPage: undefined
  ExpressDetailPage: { id: number }
  GiftDetailPage: { id: number }
  /**
   * The callback is handed the id of an address, not the address itself.
   */
  MyAddressPage: { changeAddressCallback?(addressId: number): void }
  NewAddressPage: { addressId?: number } | undefined
  /** A chosen variant of a gift, to be exchanged; or, with its `orderId`, an order that lacks details. */
  OrderDetailPage: { amount: number; name: string; attributeNames: string[] } & (
    | { productInfo: GiftSku; orderId?: undefined; eventTypeId?: undefined }
    | { productInfo: MallOrderGift; orderId: number; eventTypeId?: number }
  )
  RewardDetailPage: undefined

  MajorCoursePage: (Course & { fromPage?: string }) | undefined
  /** The level of a course that the page does not know. */
  CourseIntroPage: { courseId: number; level?: number; hideStarter?: boolean }
  MinorCoursePage: undefined
  ActivityCoursePage: { activityType?: number }
  StudyResourcePage: undefined
  ChildrenSongsPage: undefined
  ChildrenSongsDetailPage: { id: number }
  PictureBookPage: undefined
  /**
   * `testProps` is optional even when `isTest` is set; the type does not tie the two together.
   */
  PictureBookCoverPage: { id: number; isTest?: boolean; testProps?: StarterRun; courseId?: number; lessonId?: number }
  /**
   * The book's id is called `bookId` here and `id` on the cover and finished pages, so parameters
   * cannot be passed along unchanged.
   */
  PictureBookContentPage: { bookId: number; isTest?: boolean; testProps?: StarterRun }
  PictureBookFinishedPage: { id: number }
  TestPage: TestHome
  FreeComboPage: TestRun
  TestTemplatePage: TestRun
  PlacementTestPage: { seriesId?: CourseSeriesId }
  PlacementTestTestPage: { gradeTestData: PlacementQuestionSet; showWarmUpPage?: boolean; seriesId?: CourseSeriesId }
  PlacementTestResultPage: undefined
  PlacementTestReadyPage: { pageType: number; onHidePage?(): void; onRealStartEvent?(): void }
  UnitTestResultPage: LessonOfCourse & { isAdultStyle?: boolean }
  UpgradeTestResultPage: {
    courseId: number
    appId?: AppId
    isActiveCourse?: boolean
    justFinished?: boolean
    lastUserLevel?: number
  }
  GradeTestResultPage: { courseId: number }
  ClassPage: undefined
  ClassLessonPage: { lessonId: number }
  PromotionCoursePage: undefined
  /**
   * The parameters are declared beside the hook of the course page, so a change there changes this
   * route as well.
   */
  ReachCoursePage: ReachCourseParams
  ReachLessonDetailPage: { lessonId: number; tabIndex?: number }
  /**
   * `Required` takes the optional marks off both fields: the unit list needs a course to show
   * first and a series to fill its bar of levels.
   */
  ReachUnitListPage: Required<Course>
  ReachDictionaryPage: Course | undefined
  ReachBookPage: { lessonId: number; activityId: number }
  StarterCoursePage: Course | undefined
  StarterLessonPage: LessonOfCourse & { unit?: number }
  StarterTestPage: LessonOfCourse & { bookId?: number; testType?: number }
  /**
   * This page and the content page below take the same run, so one can hand its parameters to the
   * other as they are.
   */
  StarterTestTranslatePage: StarterRun
  StarterTestContentPage: StarterRun
  /**
   * Only `type` must be given; course and title may be missing.
   */
  TextbookPage: { courseId?: number; pageTitle?: string; type: TextbookType }
  TextbookSeriesPage: { appId?: AppId } | undefined
  StarterVideoTestPage: LessonOfCourse

  ArtCoursePage: Course | undefined
  GalleryPage: undefined
  CommentsPage: undefined
  /**
   * The films travel with the route as a whole list, and `playIndex` is optional beside it.
   */
  StepVideoPage: { playIndex?: number; songList: Film[]; lessonId?: number }
  PhotoEditorPage: { uri: string; onEditEnd?(uri: string): void }
  CollectionPage: undefined
  /**
   * `listRef` carries an object with a method, so the map can call back into the list through
   * `show`.
   */
  MapPage: { listRef?: { show(painting: number): void }; pageIndex?: number; shakeId?: number }
  MaterialPage: undefined
  TheatrePage: { listIndex: number }

  SpeechCoursePage: Course | undefined

  TeachingMaterialPage: { seriesId: number }
  PianoSearchPage: undefined
  PianoBookPage: { id: number }

  MathCoursePage: Course | undefined
  MathCourseIntroPage: undefined

  SpeculativeCoursePage: Course | undefined

  SpellingCampPage: undefined

  ReadingCampPage: undefined

  AdultEnglishCourseDetailPage: Course & { roomType?: number }
  AdultEnglishLessonDetailPage: { courseId?: number; lessonId: number }
  AdultEnglishCommentPage: { appointment?: Partial<AppointmentHistoryRecord> }
  AdultEnglishClassedReportPage: ClassedReportProps
  AdultEnglishAdvancedClassedReportPage: {
    lessonId: number
    courseName: string
    beginAt: number
    endAt: number
    roomId: number
  }
  AdultEnglishChooseTimePage: Booking
  AdultEnglishChooseTutorWithTimePage: Booking
  AdultEnglishTimetablePage: { hideLeftIcon?: boolean } | undefined
  AdultEnglishCreditPage: undefined
  AdultEnglishPeriodDetailPage: { id: number; useLimitVip?: boolean; status?: number }
  AdultEnglishFollowingTeacherPage: undefined
  AdultEnglishTeacherDetailPage: {
    teacherId: number
    courseId?: number
    hideBook?: boolean
    onBookPress?(): void
    refreshTeacherList?(): void
  }

  /**
   * Builds on the optional course and lesson ids, so even `lessonId` may be missing here, unlike
   * in `AdultEnglishLessonDetailPage`.
   */
  LessonDetailPage: Lesson & {
    unitIndex?: number
    /** A test that is not finished starts only in a course the learner has. */
    testLimit?: boolean
    isOneToOne?: boolean
    levelColor?: string
    defaultTabKey?: number
    roomId?: number
    creationStatusData?: CreationStatusData
    fromTask?: boolean
  }
  LevelListPage: Level
  /**
   * Takes the same parameters as `TestPage`; a field added to `TestHome` reaches both.
   */
  TestPageV2: TestHome
}

/**
 * Derived from the table, so a new entry there is a valid name here without further work.
 */
export type RouteName = keyof RouteParams
export type Navigation = NavigationProp<RouteParams>

/**
 * Merges the table into the global interface that React Navigation reads, so `useNavigation()`
 * without a type argument knows these routes. Such an augmentation works only in a module, which
 * the imports and exports make of this one.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList extends RouteParams {}
  }
}
