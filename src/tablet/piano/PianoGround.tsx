import groundBottom from '@/static/piano/ground_bottom.svg'
import { PageBackgroundImage } from '../components/background'
import { size } from '../components/theme'

/** The keys along the lower edge of the piano's pages. */
export const PianoGround = () => <PageBackgroundImage bottomImage={groundBottom} bottomHeight={size(140)} resizeMode="cover" />
