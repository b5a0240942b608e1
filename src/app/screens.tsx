import type { RouteProp } from '@react-navigation/native'
import { CourseSeriesId } from '@/core/constants/courses'
import { HomePage } from '@/tablet/home/HomePage'
import type { RouteName, RouteParams } from '@/tablet/routes'
import { bySeries } from './bySeries'
import { guarded } from './guarded'
import { type Load, onDemand, type Screen } from './onDemand'

const { Art, Speech, MathK12, Speculative } = CourseSeriesId

/** What a screen can count on. */
type Properties<Name extends RouteName> = RouteParams[Name] extends undefined ? object : NonNullable<RouteParams[Name]>

/** Where each screen comes from. Only the home page is there from the start; the others come when they are opened. */
const loaders: { [Name in Exclude<RouteName, 'HomePage'>]: Load<Properties<Name>> } = {
  PlacementSurveyPage: () => import('@/tablet/placement/PlacementSurveyPage'),
  AppointmentPage: () => import('@/tablet/home/appointmentArea/AppointmentPage'),
  UserCenterPage: () => import('@/tablet/user-center/UserCenterPage'),
  UserInfoEditPage: () => import('@/tablet/user-center/UserInfoEditPage'),
  ContactInfoPage: () => import('@/tablet/user-center/ContactInfoPage'),
  UserCenterSubPage: () => import('@/tablet/user-center/UserCenterSubPage'),
  UserCenterChildPage: () => import('@/tablet/user-center/UserCenterSubPage'),
  UserCenterClassDressPage: () => import('@/tablet/user-center/UserCenterClassDressPage'),
  SystemPermissionPage: () => import('@/tablet/user-center/SystemPermissionPage'),
  LoginPage: () => import('@/tablet/authenticate/LoginPage'),
  ForgetPasswordPage: () => import('@/tablet/authenticate/ForgetPasswordPage'),
  EmailVerificationPage: () => import('@/tablet/authenticate/EmailVerificationPage'),
  WebPage: () => import('@/tablet/web/WebPage'),
  DeviceTestPage: () => import('@/tablet/deviceTest/DeviceTestPage'),
  DeviceTestProblemPage: () => import('@/tablet/deviceTest/DeviceTestProblemPage'),

  ExchangeMallPage: () => import('@/tablet/mall/home/ExchangeMallPage'),
  ExchangeResultPage: () => import('@/tablet/mall/exchange/ExchangeResultPage'),
  ExchangeRulesPage: () => import('@/tablet/mall/coins/ExchangeRulesPage'),
  ExpressInfoPage: () => import('@/tablet/mall/orders/ExpressInfoPage'),
  ExpressDetailPage: () => import('@/tablet/mall/orders/ExpressDetailPage'),
  GiftDetailPage: () => import('@/tablet/mall/gift/GiftDetailPage'),
  MyAddressPage: () => import('@/tablet/mall/address/MyAddressPage'),
  NewAddressPage: () => import('@/tablet/mall/address/NewAddressPage'),
  OrderDetailPage: () => import('@/tablet/mall/exchange/OrderDetailPage'),
  RewardDetailPage: () => import('@/tablet/mall/coins/RewardDetailPage'),

  MajorCoursePage: () => import('@/tablet/english/majorCourse/MajorCoursePage'),
  CourseIntroPage: () => import('@/tablet/english/courseIntro/CourseIntroPage'),
  MinorCoursePage: () => import('@/tablet/english/minorCourse/MinorCoursePage'),
  ActivityCoursePage: () => import('@/tablet/english/activityCourse/ActivityCoursePage'),
  StudyResourcePage: () => import('@/tablet/library/songs/StudyResourcePage'),
  ChildrenSongsPage: () => import('@/tablet/library/songs/ChildrenSongsPage'),
  ChildrenSongsDetailPage: () => import('@/tablet/library/songs/ChildrenSongsDetailPage'),
  PictureBookPage: () => import('@/tablet/library/PictureBookPage'),
  PictureBookCoverPage: () => import('@/tablet/library/PictureBookCoverPage'),
  PictureBookContentPage: () => import('@/tablet/library/reader/PictureBookContentPage'),
  PictureBookFinishedPage: () => import('@/tablet/library/PictureBookFinishedPage'),
  TestPage: () => import('@/tablet/exercises/home/TestPage'),
  FreeComboPage: () => import('@/tablet/exercises/runner/TestTemplatePage'),
  TestTemplatePage: () => import('@/tablet/exercises/runner/TestTemplatePage'),
  PlacementTestPage: () => import('@/tablet/placement/PlacementTestPage'),
  PlacementTestTestPage: () => import('@/tablet/placement/PlacementTestTestPage'),
  PlacementTestResultPage: () => import('@/tablet/placement/PlacementTestResultPage'),
  PlacementTestReadyPage: async () => ({ default: (await import('@/tablet/placement/interludes')).PlacementTestReadyPage }),
  UnitTestResultPage: () => import('@/tablet/english/testResult/UnitTestResultPage'),
  UpgradeTestResultPage: () => import('@/tablet/english/testResult/UpgradeTestResultPage'),
  GradeTestResultPage: () => import('@/tablet/english/testResult/GradeTestResultPage'),
  ClassPage: () => import('@/tablet/english/localClass/ClassPage'),
  ClassLessonPage: () => import('@/tablet/english/localClass/ClassLessonPage'),
  PromotionCoursePage: () => import('@/tablet/english/promotionCourse/PromotionCoursePage'),
  ReachCoursePage: () => import('@/tablet/reach/course/ReachCoursePage'),
  ReachLessonDetailPage: () => import('@/tablet/reach/lesson/ReachLessonDetailPage'),
  ReachUnitListPage: () => import('@/tablet/reach/units/ReachUnitListPage'),
  ReachDictionaryPage: () => import('@/tablet/reach/ReachDictionaryPage'),
  ReachBookPage: () => import('@/tablet/reach/book/ReachBookPage'),
  StarterCoursePage: () => import('@/tablet/starter/StarterCoursePage'),
  StarterLessonPage: () => import('@/tablet/starter/StarterLessonPage'),
  StarterTestPage: () => import('@/tablet/starter/test/StarterTestPage'),
  StarterTestTranslatePage: () => import('@/tablet/starter/test/StarterTestTranslatePage'),
  StarterTestContentPage: () => import('@/tablet/starter/test/StarterTestContentPage'),
  TextbookPage: () => import('@/tablet/textbooks/TextbookPage'),
  TextbookSeriesPage: () => import('@/tablet/textbooks/TextbookSeriesPage'),
  StarterVideoTestPage: () => import('@/tablet/starter/test/StarterVideoTestPage'),

  ArtCoursePage: () => import('@/tablet/art/course/ArtCoursePage'),
  GalleryPage: () => import('@/tablet/art/gallery/GalleryPage'),
  CommentsPage: () => import('@/tablet/art/comments/CommentsPage'),
  StepVideoPage: () => import('@/tablet/art/lesson/StepVideoPage'),
  PhotoEditorPage: () => import('@/tablet/art/photo/PhotoEditorPage'),
  CollectionPage: () => import('@/tablet/art/gallery/CollectionPage'),
  MapPage: () => import('@/tablet/art/gallery/MapPage'),
  MaterialPage: () => import('@/tablet/art/gallery/MaterialPage'),
  TheatrePage: () => import('@/tablet/art/gallery/TheatrePage'),

  SpeechCoursePage: () => import('@/tablet/speech/SpeechCoursePage'),

  TeachingMaterialPage: () => import('@/tablet/piano/TeachingMaterialPage'),
  PianoSearchPage: () => import('@/tablet/piano/PianoSearchPage'),
  PianoBookPage: () => import('@/tablet/piano/PianoBookPage'),

  MathCoursePage: () => import('@/tablet/math/MathCoursePage'),
  MathCourseIntroPage: () => import('@/tablet/math/MathCourseIntroPage'),

  SpeculativeCoursePage: () => import('@/tablet/thinking/SpeculativeCoursePage'),

  SpellingCampPage: () => import('@/tablet/camps/SpellingCampPage'),

  ReadingCampPage: () => import('@/tablet/camps/ReadingCampPage'),

  AdultEnglishCourseDetailPage: () => import('@/tablet/adultEnglish/course/AdultEnglishCourseDetailPage'),
  AdultEnglishLessonDetailPage: () => import('@/tablet/adultEnglish/lesson/AdultEnglishLessonDetailPage'),
  AdultEnglishCommentPage: () => import('@/tablet/adultEnglish/comment/AdultEnglishCommentPage'),
  AdultEnglishClassedReportPage: () => import('@/tablet/adultEnglish/report/AdultEnglishClassedReportPage'),
  AdultEnglishAdvancedClassedReportPage: () => import('@/tablet/adultEnglish/report/AdultEnglishAdvancedClassedReportPage'),
  AdultEnglishChooseTimePage: () => import('@/tablet/adultEnglish/booking/AdultEnglishChooseTimePage'),
  AdultEnglishChooseTutorWithTimePage: () => import('@/tablet/adultEnglish/booking/AdultEnglishChooseTutorWithTimePage'),
  AdultEnglishTimetablePage: () => import('@/tablet/adultEnglish/timetable/AdultEnglishTimetablePage'),
  AdultEnglishCreditPage: () => import('@/tablet/adultEnglish/credits/AdultEnglishCreditPage'),
  AdultEnglishPeriodDetailPage: () => import('@/tablet/adultEnglish/credits/AdultEnglishPeriodDetailPage'),
  AdultEnglishFollowingTeacherPage: () => import('@/tablet/adultEnglish/tutors/AdultEnglishFollowingTeacherPage'),
  AdultEnglishTeacherDetailPage: () => import('@/tablet/adultEnglish/tutors/AdultEnglishTeacherDetailPage'),

  LessonDetailPage: bySeries(() => import('@/tablet/english/lessonDetail/EnglishLessonDetailPage'), {
    [Speech]: () => import('@/tablet/speech/SpeechLessonDetailPage'),
    [MathK12]: () => import('@/tablet/math/MathLessonDetailPage'),
    [Speculative]: () => import('@/tablet/thinking/SpeculativeLessonDetailPage'),
    [Art]: () => import('@/tablet/art/lesson/ArtLessonDetailPage'),
  }),
  LevelListPage: bySeries(() => import('@/tablet/english/levelList/EnglishLevelListPage'), {
    [Art]: () => import('@/tablet/art/course/ArtLevelListPage'),
    [Speech]: () => import('@/tablet/speech/SpeechLevelListPage'),
  }),
  TestPageV2: () => import('@/tablet/homework/HomeworkPage'),
}

/** A screen receives its navigation parameters as properties. */
const withParams = (Screen: Screen) => {
  const Routed = ({ route }: { route: RouteProp<RouteParams> }) => <Screen {...route.params} />
  return Routed
}

export const screens: [RouteName, Screen][] = [
  ['HomePage', guarded(HomePage)],
  ...Object.entries(loaders).map(([name, load]): [RouteName, Screen] => [name as RouteName, withParams(guarded(onDemand(load)))]),
]
