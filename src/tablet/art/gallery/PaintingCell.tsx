import { memo, type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import lightBelow from '@/static/gallery/light_below.svg'
import lightLeft from '@/static/gallery/light_left.svg'
import lightRight from '@/static/gallery/light_right.svg'
import { DefaultImage } from '../../components/defaultImage'
import { Picture } from '../../components/picture'
import { ImagePreview } from '../../components/pictureViewer'
import { size } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { FloatCard } from '../FloatCard'
import { getFrame } from './pictures'
import type { PaintingRecord } from './worksExhibitionModel'

/** A painting, and the wall on both sides of it. */
export const cellSize = { before: size(30), frame: size(489), after: size(160) }
export const cellWidth = cellSize.before + cellSize.frame + cellSize.after

type PaintingCellProps = Partial<Omit<PaintingRecord, 'id'>> & {
  /** A frame to try: it is being held over the painting, or has just been left there. */
  triedFrame?: number
  isHeld?: boolean
  /** The frame as it stands on the screen. */
  frameRef?: Ref<View>
}

/** A painting on the wall, under its lamps, with a card on which its artist speaks. Without one, an empty frame. */
export const PaintingCell = memo(({ frame, painting, info, triedFrame, isHeld = false, frameRef }: PaintingCellProps) => {
  const t = useTexts()
  const uri = getStaticUrl(painting)
  return (
    <View style={styles.cell}>
      <View style={styles.lamps}>
        <Picture source={lightLeft} style={styles.lamp} />
        <Picture source={lightRight} style={styles.lamp} />
      </View>
      <View ref={frameRef} collapsable={false} style={[styles.frame, isHeld && styles.held]}>
        <Picture source={getFrame(triedFrame ?? frame)} style={StyleSheet.absoluteFill} />
        {!!uri && (
          <Touchable
            style={styles.painting}
            onPress={() => ImagePreview.show({ source: { uri } })}
            accessibilityLabel={info?.paintingName || t('spoken:viewPicture')}
          >
            <DefaultImage url={uri} resizeMode="contain" style={styles.picture} defaultViewStyle={styles.waiting} />
          </Touchable>
        )}
      </View>
      <Picture source={lightBelow} style={styles.below} />
      {!!info?.paintingIntro && <FloatCard audioUrl={getStaticUrl(info.paintingIntro)} style={styles.artist} />}
    </View>
  )
})

const styles = StyleSheet.create({
  cell: { width: cellSize.frame, marginLeft: cellSize.before, marginRight: cellSize.after, alignItems: 'center' },
  lamps: { width: '100%', flexDirection: 'row', justifyContent: 'space-between', marginBottom: size(-15) },
  lamp: { width: size(256), height: size(98), marginHorizontal: size(-6) },
  frame: { width: size(489), height: size(373), alignItems: 'center', justifyContent: 'center' },
  held: { transform: [{ scale: 1.1 }] },
  // There is more of the frame above it than below.
  painting: { width: size(387), height: size(293), marginTop: size(30) },
  picture: { width: '100%', height: '100%' },
  waiting: { backgroundColor: 'transparent' },
  below: { width: size(468), height: size(12) },
  artist: { right: size(-155), bottom: size(6) },
})
