import { useNavigation } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { AppId } from '@/core/constants/subjects'
import { membershipsModel } from '@/core/models/membershipsModel'
import { getStaticUrl } from '@/core/utils/url'
import lock from '@/static/lesson-page/lock.svg'
import finished from '@/static/picture-book/finished.svg'
import { CardView } from '../components/cardView'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { Picture } from '../components/picture'
import { size } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { Navigation } from '../routes'
import type { LessonItemProps } from './CampWeeks'
import { openLesson } from './enterCamp'
import { showPurchaseCode } from './readingPurchase'
import { useHasReadingRight } from './useReadingRight'

/** A picture book of the reading camp. Whoever may not read it is shown how to buy. */
export const ReadingBookItem = ({ lessonDetail, status, disabled, style, onPress }: LessonItemProps) => {
  const navigation = useNavigation<Navigation>()
  const hasRight = useHasReadingRight()
  const isFrozen = membershipsModel.use(() => membershipsModel.isVipFrozen(AppId.Reading))
  const isLocked = !hasRight && !isFrozen
  const { name, logoUri, books } = lessonDetail
  const press = () => {
    if (!books?.length) return
    if (isLocked) showPurchaseCode(navigation.isFocused)
    else if (onPress) onPress(lessonDetail)
    else openLesson('reading', lessonDetail, navigation)
  }
  return (
    <Touchable givesWay style={[styles.item, style]} disabled={disabled} onPress={press} accessibilityLabel={name}>
      <CardView border={size(10)} shadowRadius={size(10)} offsetY={size(6)} shadowOpacity={0.1}>
        <ImagePlaceholder source={{ uri: logoUri && getStaticUrl(logoUri) }} resizeMode="cover" style={styles.cover}>
          <LinearGradient
            colors={['rgba(0, 0, 0, 0.01)', 'rgba(0, 0, 0, 0.08)']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.spine}
          />
        </ImagePlaceholder>
        {status === 1 && <Picture source={finished} style={styles.finished} />}
        {isLocked && <Picture source={lock} style={styles.lock} />}
      </CardView>
    </Touchable>
  )
}

const styles = StyleSheet.create({
  item: { width: size(184), height: size(220), alignItems: 'center', justifyContent: 'center' },
  cover: { width: size(154), height: size(180), borderRadius: size(10) },
  spine: { position: 'absolute', top: 0, bottom: 0, left: 0, width: size(14) },
  finished: { position: 'absolute', right: size(-8), bottom: size(-8), width: size(44), height: size(44) },
  lock: { position: 'absolute', top: size(8), left: size(8), width: size(40), height: size(40) },
})
