/*
 * Describes each subject the app knows: its look, its courseware product, its course series and
 * the ages for its placement steps. `findCocosProd` searches this list by subject id and falls
 * back to the last entry. The ids are exported again from here, so importers can take them
 * together with the list.
 */
import iconAdultEnglish from '@/static/app-icon/adult_english.svg'
import iconArt from '@/static/app-icon/art.svg'
import iconEnglish from '@/static/app-icon/english.svg'
import iconMath from '@/static/app-icon/math.svg'
import iconPiano from '@/static/app-icon/piano.svg'
import iconSpeculative from '@/static/app-icon/speculative.svg'
import iconSpeech from '@/static/app-icon/speech.svg'
import { CocosProd } from './classroom'
import { CourseSeriesId } from './courses'
import { AppId, BusinessType } from './subjectIds'

export * from './subjectIds'

/** The ages, in whole years, that a placement step is meant for. */
export type PlacementAgeLimits = { minAge: number; maxAge: number; startAge: number }

export type AppListEntry = {
  appId: AppId
  businessType: BusinessType
  name: `appList:${'math' | 'piano' | 'speech' | 'art' | 'english' | 'speculative' | 'reading' | 'adultEnglish'}`
  icon: number
  /**
   * Not unique to a subject: speech, English, reading and adult English share the English product,
   * so a product cannot be traced back to one subject.
   */
  cocosProd: CocosProd
  tabBarColor: string
  /** The first app shell that offers the subject. */
  openVersion: string
  /**
   * Left out where the subject has no such step. Piano has neither a survey nor a test, and only
   * English has both.
   */
  placementSurveyAge?: PlacementAgeLimits
  placementTestAge?: PlacementAgeLimits
  /**
   * Reading is false, but its entry stays in the list, so lookups by id still find it. Whoever
   * shows the list has to check this flag.
   */
  visible: boolean
  seriesId: CourseSeriesId
}

/**
 * Wide enough to let every real age through, from -1 to 200. The entries share this one object, so
 * give a subject its own limits rather than changing these.
 */
const everyAge: PlacementAgeLimits = { minAge: -1, maxAge: 200, startAge: -1 }

/**
 * The order matters at the end: the last entry decides the courseware for an id that is not
 * listed. That is adult English now, so an unknown id gets the English product. Append a new
 * subject before it, or the fallback changes with it. The list must not be empty either, as
 * `findCocosProd` counts on a last entry.
 */
export const APP_LIST: AppListEntry[] = [
  {
    appId: AppId.Math,
    businessType: BusinessType.Math,
    name: 'appList:math',
    icon: iconMath,
    cocosProd: CocosProd.math,
    tabBarColor: '#8783FF',
    openVersion: '4.0.0',
    placementSurveyAge: everyAge,
    visible: true,
    seriesId: CourseSeriesId.MathK12,
  },
  {
    appId: AppId.Piano,
    businessType: BusinessType.English,
    name: 'appList:piano',
    icon: iconPiano,
    cocosProd: CocosProd.piano,
    tabBarColor: '#967FFE',
    openVersion: '4.0.0',
    visible: true,
    seriesId: CourseSeriesId.Piano,
  },
  {
    appId: AppId.Speech,
    businessType: BusinessType.English,
    name: 'appList:speech',
    icon: iconSpeech,
    cocosProd: CocosProd.english,
    tabBarColor: '#F07160',
    openVersion: '1.0.0',
    placementSurveyAge: everyAge,
    visible: true,
    seriesId: CourseSeriesId.Speech,
  },
  {
    appId: AppId.Art,
    businessType: BusinessType.Art,
    name: 'appList:art',
    icon: iconArt,
    cocosProd: CocosProd.art,
    tabBarColor: '#03C2AE',
    openVersion: '4.0.0',
    placementSurveyAge: everyAge,
    visible: true,
    seriesId: CourseSeriesId.Art,
  },
  {
    appId: AppId.English,
    businessType: BusinessType.English,
    name: 'appList:english',
    icon: iconEnglish,
    cocosProd: CocosProd.english,
    tabBarColor: '#07ABFF',
    openVersion: '1.0.0',
    placementSurveyAge: everyAge,
    placementTestAge: everyAge,
    visible: true,
    seriesId: CourseSeriesId.Base,
  },
  {
    appId: AppId.Speculative,
    businessType: BusinessType.Speculative,
    name: 'appList:speculative',
    icon: iconSpeculative,
    cocosProd: CocosProd.speculative,
    tabBarColor: '#F07160',
    openVersion: '4.0.0',
    placementSurveyAge: everyAge,
    visible: true,
    seriesId: CourseSeriesId.Speculative,
  },
  {
    appId: AppId.Reading,
    businessType: BusinessType.English,
    name: 'appList:reading',
    icon: iconEnglish,
    cocosProd: CocosProd.english,
    tabBarColor: '#07ABFF',
    openVersion: '1.0.0',
    placementSurveyAge: everyAge,
    visible: false,
    seriesId: CourseSeriesId.Reading,
  },
  {
    appId: AppId.AdultEnglish,
    businessType: BusinessType.English,
    name: 'appList:adultEnglish',
    icon: iconAdultEnglish,
    cocosProd: CocosProd.english,
    tabBarColor: '#5C7DFE',
    openVersion: '1.0.0',
    placementSurveyAge: everyAge,
    visible: true,
    seriesId: CourseSeriesId.AdultEnglish,
  },
]

/** A subject without an entry of its own is taught with the courseware of the last one. */
export const findCocosProd = (appId: AppId) => (APP_LIST.find((app) => app.appId === appId) ?? APP_LIST.at(-1))!.cocosProd
