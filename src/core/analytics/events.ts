import { TukiAnimationCategory } from '../utils/petAnimation'

// What could be reported of a learner besides the screens. No screen of this app does: the names are there for the school's shell.

/** An event, and its properties by their own names. */
const describe = <E, P extends string>(event: E, ...properties: P[]) => {
  const names = Object.fromEntries(properties.map((name) => [name, name])) as { [Name in P]: Name }
  return { event, ...names }
}

export enum LoginMethod {
  Password = 'password',
  Sms = 'sms',
  QRCode = 'qr_code',
  Register = 'register',
  Email = 'email',
}
export enum EnterClassroomMethod {
  Appointment = 'my_booked',
  Task = 'to_do_list',
  AttendModel = 'dialogue',
  LessonDetail = 'lesson_detail',
}
export enum TestMethod {
  Task = 'to_do_list',
  LessonDetail = 'lesson_detail',
  Redo = 'redo',
  Result = 'result',
}
export enum EyeShieldStatus {
  Open = '开启',
  Close = '关闭',
}
export enum FullScreenStatus {
  Open = '开启',
  Close = '关闭',
}
export enum PlacementResult {
  Success = '成功',
  Fail = '失败',
}
export enum BookstoreEvent {
  Click = 'event_book_click',
  Start = 'event_book_start',
  Finished = 'event_book_finished',
}
export enum StopRecordEvent {
  Baidu = 'event_stop_record_baidu_adjust',
  Zarvo = 'event_stop_record_zhuowo_adjust',
}
export enum RecognitionStartEvent {
  Baidu = 'event_recognition_star_baidu',
  Zarvo = 'event_recognition_star_zhuowo',
}

export const FIREBASE_EVENT_LOGIN = describe('event_login', 'method', 'country')
export const FIREBASE_EVENT_ENTER_CLASS = describe('event_enter_class', 'method')
export const FIREBASE_EVENT_PREVIEW_TEST = describe('event_preview_test', 'method')
export const FIREBASE_EVENT_REVIEW_TEST = describe('event_review_test', 'method')
export const FIREBASE_EVENT_STUDY_RESOURCE = describe('event_study_resource', 'page_duration', 'song_count')
export const FIREBASE_EVENT_PLAY_SONG = describe('event_play_song', 'song_id', 'song_name')
export const FIREBASE_EVENT_EYE_SHIELD = describe('event_eye_shield', 'open')
export const FIREBASE_EVENT_PLACEMENT_SURVEY = describe('event_placement_survey', 'placement')
export const FIREBASE_EVENT_PLACEMENT_TEST = describe('event_placement_test', 'placement')
export const FIREBASE_EVENT_TEST_AUTO_NEXT = describe('event_test_auto_next', 'open')
export const FIREBASE_EVENT_TEST_AUTO_RECORD = describe('event_test_auto_record', 'open')
export const FIREBASE_EVENT_APP_INFO = describe('event_app_info', 'appVersion', 'appSubVersion', 'platform', 'hour')
export const FIREBASE_EVENT_BACKGROUND_OPEN = describe('event_background_open', 'platform', 'hour', 'duration')
export const FIREBASE_EVENT_BOOKSTORE = describe(BookstoreEvent, 'book_id', 'book_name', 'vip')
export const FIREBASE_EVENT_TUKI = { event: 'event_tuki_click', category: TukiAnimationCategory }
export const FIREBASE_EVENT_FULL_SCREEN = describe('event_full_screen', 'open')
export const FIREBASE_EVENT_PLAYBACK = describe('event_playback', 'category', 'method', 'series')
export const FIREBASE_EVENT_STOP_RECORD = describe(StopRecordEvent, 'lesson_id', 'star_count', 'record_has_voice', 'record_type')
export const FIREBASE_EVENT_RECOGNITION_STAR = describe(RecognitionStartEvent, 'recognition_count')
export const FIREBASE_EVENT_WIN_GIFT_CLICK = describe('event_win_gift_click', 'method')
