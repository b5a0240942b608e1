import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getStaticUrl } from '@/core/utils/url'
import { useTexts } from '@/i18n'
import { useWindowSize } from '@/platform/screen'
import resubmit from '@/static/art-course/resubmit.svg'
import warning from '@/static/art-course/warning.svg'
import { DefaultImage } from '../../components/defaultImage'
import { Picture } from '../../components/picture'
import { ImagePreview } from '../../components/pictureViewer'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { FloatCard } from '../FloatCard'
import type { VoiceNote } from './creationModels'
import { ReferencePictures } from './ReferencePictures'
import { fitPainting, readCoordinate } from './reviewRules'
import { VoicePill } from './VoicePill'

const room = { width: size(418), height: size(399) }

/** What the teacher says to one place of the painting. */
const AudioTag = ({ coordinate, reference, voice, width, height }: VoiceNote & { width: number; height: number }) => {
  const { x, y } = readCoordinate(coordinate)
  const showReference = () => {
    if (reference?.length) ReferencePictures.show(reference)
  }
  return (
    <View style={[styles.tag, { left: x * width, top: y * height }]}>
      <View style={styles.dot} />
      <VoicePill url={getStaticUrl(voice)} onPlay={showReference} style={styles.note} />
    </View>
  )
}

type PaintingReviewProps = {
  url?: string
  notes?: VoiceNote[]
  /** What the learner says about the painting. */
  introduction?: string
  /** It has to be sent again. */
  showWarning: boolean
  /** Absent where nothing can be changed any more. */
  onResubmit?(): void
  onLoad(): void
}

/** The learner's painting, marked up by the teacher. */
export const PaintingReview = ({ url = '', notes = [], introduction, showWarning, onResubmit, onLoad }: PaintingReviewProps) => {
  const t = useTexts()
  const window = useWindowSize()
  const [shown, setShown] = useState({ width: size(345), height: size(432) })
  const preview = () => {
    ReferencePictures.hide()
    ImagePreview.show({ source: { uri: getStaticUrl(url) } })
  }
  return (
    <View style={[styles.column, { minHeight: 0.7 * window.height }]}>
      <View style={[styles.painting, shown]}>
        <DefaultImage
          url={url}
          resizeMode="stretch"
          style={[styles.picture, shown]}
          onClick={preview}
          label={t('spoken:viewPicture')}
          onLoad={({ source }) => {
            setShown(fitPainting(source.width, source.height, room))
            onLoad()
          }}
        />
        {showWarning && (
          <View style={styles.warning}>
            <Picture source={warning} style={styles.warningMark} />
            <Text bold style={styles.warningText}>
              {t('course:creationWarning')}
            </Text>
          </View>
        )}
        {notes.map((note, index) => (
          <AudioTag key={index} {...note} {...shown} />
        ))}
        {!!introduction && (
          <FloatCard audioUrl={getStaticUrl(introduction)} style={styles.artist} onBeforePlay={ReferencePictures.hide} />
        )}
      </View>
      {!!onResubmit && (
        <Touchable style={styles.resubmit} onPress={onResubmit}>
          <Picture source={resubmit} style={styles.resubmitMark} />
          <Text bold style={styles.resubmitText}>
            {t('course:resubmit')}
          </Text>
        </Touchable>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', paddingVertical: size(55), pointerEvents: 'box-none' },
  painting: { boxShadow: `${size(12)}px ${size(12)}px ${size(1)}px rgba(0, 0, 0, 0.06)` },
  picture: { borderWidth: size(9), borderColor: '#FFFDF3', borderRadius: size(4) },
  warning: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: size(39),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(6),
    backgroundColor: '#FFE3DE',
    pointerEvents: 'none',
  },
  warningMark: { width: size(16), height: size(16) },
  warningText: { color: '#F9765F', fontSize: size(12) },
  tag: { position: 'absolute', flexDirection: 'row', alignItems: 'center', gap: size(8), pointerEvents: 'box-none' },
  dot: {
    width: size(16),
    height: size(16),
    borderRadius: size(8),
    borderWidth: size(3),
    borderColor: theme.fill_base,
    backgroundColor: theme.brandPrimary,
  },
  note: {
    width: size(150),
    borderWidth: size(3),
    borderColor: theme.fill_base,
    borderTopLeftRadius: size(55),
    borderTopRightRadius: size(55),
    borderBottomLeftRadius: size(55),
    borderBottomRightRadius: size(55),
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  artist: { right: size(-180) },
  resubmit: {
    width: size(200),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: size(8),
    marginTop: size(24),
    paddingVertical: size(8),
  },
  resubmitMark: { width: size(24), height: size(24) },
  resubmitText: { color: 'rgba(75, 79, 87, 0.6)', fontSize: size(22) },
})
