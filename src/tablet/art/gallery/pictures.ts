import frame0 from '@/static/gallery/frame_0.svg'
import frame1 from '@/static/gallery/frame_1.svg'
import frame2 from '@/static/gallery/frame_2.svg'
import frame3 from '@/static/gallery/frame_3.svg'
import frame4 from '@/static/gallery/frame_4.svg'
import frame5 from '@/static/gallery/frame_5.svg'
import frame6 from '@/static/gallery/frame_6.svg'
import frame7 from '@/static/gallery/frame_7.svg'

/** By the number under which the school keeps a painting's frame. */
export const BG_BORDER = [frame0, frame1, frame2, frame3, frame4, frame5, frame6, frame7]
export const getFrame = (frame = 0) => BG_BORDER[frame] ?? frame0
