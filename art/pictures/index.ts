import type { Picture } from '../svg'
import { app } from './app'
import { appointmentCards } from './appointmentCards'
import { avatars, genders, headFrames } from './avatars'
import { campaigns } from './campaigns'
import { camps } from './camps'
import { classEntry } from './classEntry'
import { classroom } from './classroom'
import { codes } from './codes'
import { coursePages } from './coursePages'
import { courseCards, levelTags } from './courses'
import { home } from './home'
import { icons } from './icons'
import { lessonPage } from './lessonPage'
import { lessons } from './lessons'
import { levelCards, levelGrounds } from './levelList'
import { localClass } from './localClass'
import { login } from './login'
import { posters } from './posters'
import { readAloud } from './readAloud'
import { results } from './results'
import { settings } from './settings'
import { minorCourse, themeCourse } from './shortCourses'
import { states } from './states'
import { stories } from './stories'
import { subjects } from './subjects'
import { adultTabs, homeTabs, sliders } from './tabs'
import { tasks } from './tasks'
import { testResults } from './testResults'
import { tests } from './tests'
import { unitCovers } from './unitCovers'
import { loginFields, userCenter } from './userCenter'
import { words } from './words'

/** Every picture of the app, by its folder in src/static and its file name. */
export const pictures: Record<string, Record<string, Picture>> = {
  icons,
  'app-icon': subjects,
  avatars,
  gender: genders,
  'head-frame': headFrames,
  'user-center': userCenter,
  settings,
  states: { ...states, ...results },
  home,
  'appointment-card': { ...appointmentCards, ...camps },
  activity: campaigns,
  code: codes,
  'class-entry': classEntry,
  classroom,
  login: { ...login, ...loginFields },
  lesson: lessons,
  'lesson-page': lessonPage,
  word: words,
  'story-page': stories,
  poster: posters,
  app,
  'home-tab': homeTabs,
  'adult-tab': adultTabs,
  tabs: sliders,
  task: tasks,
  levels: { ...levelTags, ...levelGrounds },
  'level-card': levelCards,
  course: coursePages,
  'course-card': courseCards,
  'unit-cover': unitCovers,
  test: tests,
  'read-aloud': readAloud,
  'test-result': testResults,
  'local-class': localClass,
  'minor-course': minorCourse,
  'theme-course': themeCourse,
}
