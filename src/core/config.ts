// Where the school's servers are. A school on one machine has one address: the gateway's, by default the app's own.
const ownAddress = typeof location === 'undefined' ? '' : location.origin
const address = (setting: string | undefined, usual = API_ROOT) => (setting || usual).replace(/\/$/, '')

/** Development build: more debug output, no crash reports, catalogue requests skip the server's cache. */
export const IS_DEV = __DEV__

export const API_ROOT: string = address(process.env.EXPO_PUBLIC_API_ROOT, ownAddress)
export const RESOURCE_URL = address(process.env.EXPO_PUBLIC_RESOURCE_URL)
export const STATIC_URL = address(process.env.EXPO_PUBLIC_STATIC_URL)

/** The speech host listens on two ports: one scores recordings and knows phonemes, the other keeps the usage log. */
export const RECOGNIZE_URL = address(process.env.EXPO_PUBLIC_SPEECH_URL)
export const ZW_RECOGNIZE_URL = `${RECOGNIZE_URL}/asr/file_predict`
export const ZW_RECOGNIZE_LOG_URL = address(process.env.EXPO_PUBLIC_SPEECH_LOG_URL)

/** What follows a reader on the tablet itself. */
export const STREAM_MODEL_URL = process.env.EXPO_PUBLIC_SPEECH_MODEL || `${STATIC_URL}/app/mobile_stream_model_0.1.1_1.ptl`

/** Default expiry of the key-value store: 24 minutes. */
export const STORAGE_CACHE_TIME = 1_440_000

/** The school's public web site, which also holds the terms and the privacy policy. */
export const SITE_URL = address(process.env.EXPO_PUBLIC_SITE_URL)
const agreement = (document: string, language: 'cn' | 'en') => `${SITE_URL}/pages/${document}/zarvoSZ/${language}?hiddenTitle=1`
export const CONTRACT_PROTOCOL = agreement('contract', 'cn')
export const CONTRACT_PROTOCOL_EN = agreement('contract', 'en')
export const PRIVACY_PROTOCOL = agreement('privacy', 'cn')
export const PRIVACY_PROTOCOL_EN = agreement('privacy', 'en')
export const CHILDREN_PROTOCOL = agreement('childrenPrivacy', 'cn')
export const CHILDREN_PROTOCOL_EN = agreement('childrenPrivacy', 'en')

/** Without an address no crash report is sent. */
export const CRASH_REPORT_DSN = process.env.EXPO_PUBLIC_CRASH_REPORT_DSN ?? ''

/** Support addresses by market; a market without one of its own takes the general one. */
const generalEmail = process.env.EXPO_PUBLIC_SUPPORT_EMAIL ?? ''
export const SUPPORT_EMAIL = {
  general: generalEmail,
  greaterChina: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_CHINA || generalEmail,
  korea: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_KOREA || generalEmail,
  japan: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_JAPAN || generalEmail,
  northAmerica: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_AMERICA || generalEmail,
  otherMarkets: process.env.EXPO_PUBLIC_SUPPORT_EMAIL_OTHERS || generalEmail,
}
export const HOTLINE = process.env.EXPO_PUBLIC_HOTLINE ?? ''

/** Where a newer app is to be had. */
export const APP_STORE_URL = process.env.EXPO_PUBLIC_APP_STORE_URL ?? ''
export const ANDROID_DOWNLOAD_URL = process.env.EXPO_PUBLIC_ANDROID_DOWNLOAD_URL ?? ''

/** The web page of the campaign that has a button of its own on the home. */
export const CAMPAIGN_URL = process.env.EXPO_PUBLIC_CAMPAIGN_URL ?? ''

/** Films about the school and about how a class works. A language without one of its own takes the general one. */
export const BRAND_INTRODUCE_MP4 = `${STATIC_URL}/ryv/video/zarvo.mp4`
export const BRAND_INTRODUCE_MP4_OTHER = process.env.EXPO_PUBLIC_BRAND_VIDEO || BRAND_INTRODUCE_MP4
export const BRAND_INTRODUCE_MP4_TR = process.env.EXPO_PUBLIC_BRAND_VIDEO_TR || BRAND_INTRODUCE_MP4_OTHER
export const BRAND_INTRODUCE_MP4_JA = process.env.EXPO_PUBLIC_BRAND_VIDEO_JA || BRAND_INTRODUCE_MP4_OTHER
export const CLASS_GUIDE_MP4 = process.env.EXPO_PUBLIC_GUIDE_VIDEO || `${STATIC_URL}/ryv/video/class_guide.mp4`
export const CLASS_GUIDE_MP4_EN = process.env.EXPO_PUBLIC_GUIDE_VIDEO_EN || CLASS_GUIDE_MP4
export const CLASS_GUIDE_MP4_JA = process.env.EXPO_PUBLIC_GUIDE_VIDEO_JA || CLASS_GUIDE_MP4
export const CLASS_GUIDE_MP4_OTHER = process.env.EXPO_PUBLIC_GUIDE_VIDEO_OTHER || CLASS_GUIDE_MP4

const poster = (name: string) => `${STATIC_URL}/ryv/videoPoster/${name}`
export const POSTER_DEFAULT = poster('default.jpg')
export const POSTER_CLASS_GUIDE = poster('class_guide.png')
export const POSTER_ABOUT_ZARVO = poster('about_zarvo.jpg')
