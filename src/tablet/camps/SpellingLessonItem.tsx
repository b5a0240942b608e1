import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { getStaticUrl } from '@/core/utils/url'
import finished from '@/static/picture-book/finished.svg'
import { LessonName } from '../components/classCard'
import { ImagePlaceholder } from '../components/imagePlaceholder'
import { Picture } from '../components/picture'
import { size, theme } from '../components/theme'
import { Touchable } from '../components/touchable'
import type { Navigation } from '../routes'
import type { LessonItemProps } from './CampWeeks'
import { openLesson } from './enterCamp'

/** A day of the spelling camp. */
export const SpellingLessonItem = ({ lessonDetail, status, disabled, style, onPress }: LessonItemProps) => {
  const navigation = useNavigation<Navigation>()
  const { name, logoUri } = lessonDetail
  return (
    <Touchable
      givesWay
      style={[styles.item, style]}
      disabled={disabled}
      onPress={() => (onPress ? onPress(lessonDetail) : openLesson('spelling', lessonDetail, navigation))}
      accessibilityLabel={name}
    >
      <View>
        <ImagePlaceholder source={{ uri: logoUri && getStaticUrl(logoUri) }} resizeMode="cover" style={styles.picture} />
        {status === 1 && <Picture source={finished} style={styles.finished} />}
      </View>
      <LessonName name={name} style={styles.name} />
    </Touchable>
  )
}

const styles = StyleSheet.create({
  item: { width: size(184), height: size(220), alignItems: 'center' },
  picture: { width: size(150), height: size(175), borderRadius: size(12) },
  finished: { position: 'absolute', right: size(-6), bottom: size(-6), width: size(44), height: size(44) },
  name: { maxWidth: size(172), marginTop: size(10), fontSize: theme.font_size_lg },
})
