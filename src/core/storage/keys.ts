// The keys of the key-value store. A comment tells what a key's id is, where it holds several records.

export const STORAGE_FIREBASE_UUID = 'storageFirebaseUuid'
/** In the device's credential store, not in this one. */
export const STORAGE_TOKEN = 'storageToken'
/** Notes of what lies in the device's credential store. */
export const STORAGE_SECRET = 'storageSecret' // its name there
export const STORAGE_LOGIN_ACCOUNT = 'StorageLoginAccount'
export const STORAGE_LOGIN_ACCOUNT_OTHERS = 'StorageLoginAccountOthers'
export const STORAGE_LOGIN_EMAIL_OR_MOBILE = 'storageLoginEmailOrMobile' // followed by "-" and the country key
export const STORAGE_EYE_SHIELD = 'eyeShield'
export const STORAGE_COUNTRY = 'countryStorage'
export const STORAGE_LANGUAGE = 'languageStorage'
export const STORAGE_MOBILE = 'mobile'
export const STORAGE_MOBILE_BY_COUNTRY = 'storageMobileByCountry' // country key
/** Prefix of the remembered passwords, which lie in the device's credential store. */
export const STORAGE_PASSWORD = 'password'
export const STORAGE_REMEMBER_PASSWORD = 'isKeepSecret'
export const STORAGE_TEST_ATTACHMENTS = 'attachments' // Base64 of the file URL
export const STORAGE_GIFT_VIDEO = 'giftVideoStorage' // test id
export const STORAGE_VOCABULARY_GUIDE = 'vocabularyVisited'
export const STORAGE_VOCABULARY_CHAPTER_WORD = 'vocabularyChapterWord' // chapter id
export const STORAGE_VOCABULARY_CHAPTER_LESSON = 'vocabularyChapterLesson' // chapter id
export const STORAGE_VOCABULARY_KEY_WORD_GUIDE = 'vocabularyKeyWordGuide'
export const STORAGE_SENTENCES_GUIDE = 'sentencesVisited'
export const STORAGE_CODE_PUSH_INSTALL_TIPS = 'codePushInstallTips'
export const STORAGE_CODE_PUSH_FIRST_TIPS = 'codePushInstallFirstTips'
export const STORAGE_AUDIO_LOCALIZATION = 'storageAudioLocalization' // Base64 of the audio URL
export const STORAGE_VOICE = 'storageVoice' // Base64 of the URL
export const STORAGE_UPGRADE_TIMESTAMP_LIMIT = 'appUpgradeLimit' // followed by "-" and the app shell's version
export const STORAGE_CLASSROOM_PLAYBACK_TIPS = 'storageClassroomPlaybackTips'
export const STORAGE_FILE_CACHE_SIZE = 'storageFileCacheSize'
export const STORAGE_PROTOCOL_AGREEMENT = 'storageProtocolAgreement'
export const STORAGE_PROTOCOL_AGREEMENT_INT = 'storageProtocolAgreementInternational'
export const STORAGE_RECOGNITION_GUIDE = 'storageRecognitionGuide'
export const STORAGE_PLAY2D = 'storagePlay2d'
export const STORAGE_TEST_AUTO_NEXT = 'storageTestAutoNext'
export const STORAGE_TEST_AUTO_RECORD = 'storageTestAutoRecord'
export const STORAGE_TEST_AUTO_GUIDE = 'storageTestAutoGuide'
export const STORAGE_BOOK_FILE_PATH = 'storageBookFilePath' // Base64 of the URL without its query
export const STORAGE_BOOK_NEXT_PAGE_REMIND = 'storageNextPageRemind'
export const STORAGE_BOOK_RECOGNITION_TIPS = 'storageBookRecognitionTips'
export const STORAGE_REACH_COURSE_DETAIL_GUIDE = 'storageReachCourseDetailGuide'
export const STORAGE_HOME_AGREEMENT_AND_POLICY = 'storageHomeAgreementAndPolicy'
export const STORAGE_USER_ID_WITH_ACCOUNT = 'storageUserIdWithAccount' // account
export const STORAGE_LAST_LOGIN_ACCOUNT = 'storageLastLoginAccount'
export const STORAGE_LAST_LOGIN_TYPE = 'storageLastLoginType'
export const STORAGE_USER_ID_WITH_MOBILE = 'storageUserIdWithMobile' // mobile number
export const STORAGE_HOME_LOOK = 'storageHomeLook'
export const STORAGE_APP_ID = 'storageAppId'
export const STORAGE_APP_LIST_GUIDE = 'storageAppListGuide'
export const STORAGE_GALLERY_DRAGGED_TIPS = 'storageGalleryDraggedTips'
export const STORAGE_PIANO_SEARCH_HISTORY = 'storagePianoSearchHistory'
export const STORAGE_READING_VIP_POPOVER = 'storageReadingVipPopover'
export const STORAGE_CONFIRM_ENTER_CLASSROOM = 'storageConfirmClassroom'
export const REPORT_WATCH_STORAGE = 'reportWatchStorage' // room id
export const COMMENT_WATCH_STORAGE = 'commentWatchStorage' // room id
