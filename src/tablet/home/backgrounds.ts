import { AppId } from '@/core/constants/subjects'
import artBottom from '@/static/home/pic_art_bg_bottom.svg'
import artTop from '@/static/home/pic_art_bg_top.svg'
import englishBottom from '@/static/home/pic_english_bg_bottom.svg'
import englishTop from '@/static/home/pic_english_bg_top.svg'
import mathBottom from '@/static/home/pic_math_bg_bottom.svg'
import mathTop from '@/static/home/pic_math_bg_top.svg'
import pianoBottom from '@/static/home/pic_piano_bg_bottom.svg'
import pianoTop from '@/static/home/pic_piano_bg_top.svg'
import speculativeBottom from '@/static/home/pic_speculative_bg_bottom.svg'
import speculativeTop from '@/static/home/pic_speculative_bg_top.svg'
import speechBottom from '@/static/home/pic_speech_bg_bottom.svg'
import speechTop from '@/static/home/pic_speech_bg_top.svg'
import { screenWidth, size, theme } from '../components/theme'

const pictures: Partial<Record<AppId, { topImage: number; bottomImage: number }>> = {
  [AppId.English]: { topImage: englishTop, bottomImage: englishBottom },
  [AppId.Art]: { topImage: artTop, bottomImage: artBottom },
  [AppId.Speech]: { topImage: speechTop, bottomImage: speechBottom },
  [AppId.Piano]: { topImage: pianoTop, bottomImage: pianoBottom },
  [AppId.Math]: { topImage: mathTop, bottomImage: mathBottom },
  [AppId.Speculative]: { topImage: speculativeTop, bottomImage: speculativeBottom },
}

/** On a wide screen the band grows with the width, so that nothing that stands in it is cut. */
const bandHeight = Math.round(Math.max(size(156), (screenWidth * 156) / 1112))

/** What lies behind the home of a subject. */
export const getHomeBackground = (appId: AppId) =>
  appId === AppId.AdultEnglish
    ? { backgroundColor: theme.adult_page_color, bottomColor: theme.adultPrimary, bottomHeight: size(140) }
    : { backgroundColor: theme.home_color, bottomColor: '#06ABFF', bottomHeight: bandHeight, ...pictures[appId] }
