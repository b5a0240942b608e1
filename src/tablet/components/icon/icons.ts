import ic_arrow_down from '@/static/icons/arrow_down.svg'
import ic_arrow_right from '@/static/icons/arrow_right.svg'
import ic_audio_pause from '@/static/icons/audio_pause.svg'
import ic_audio_play from '@/static/icons/audio_play.svg'
import ic_brand_logo from '@/static/icons/brand_logo.svg'
import ic_coin from '@/static/icons/coin.svg'
import ic_gray_arrow_down from '@/static/icons/gray_arrow_down.svg'
import ic_page_back from '@/static/icons/page_back.svg'
import ic_page_back_sm from '@/static/icons/page_back_sm.svg'
import ic_page_close from '@/static/icons/page_close.svg'
import ic_page_close_sm from '@/static/icons/page_close_sm.svg'
import ic_star from '@/static/icons/star.svg'
import ic_star_shadow from '@/static/icons/star_shadow.svg'
import ic_video_pause from '@/static/icons/video_pause.svg'
import ic_video_pause_pl from '@/static/icons/video_pause_pl.svg'
import ic_video_play from '@/static/icons/video_play.svg'
import ic_video_play_pl from '@/static/icons/video_play_pl.svg'

/** The pictures that many screens share. */
export const icons = {
  ic_audio_pause,
  ic_audio_play,
  ic_page_back,
  ic_page_close,
  ic_page_back_sm,
  ic_page_close_sm,
  ic_video_play,
  ic_video_pause,
  ic_video_play_pl,
  ic_video_pause_pl,
  ic_arrow_right,
  ic_arrow_down,
  ic_gray_arrow_down,
  ic_coin,
  ic_brand_logo,
  ic_star,
  ic_star_shadow,
}
