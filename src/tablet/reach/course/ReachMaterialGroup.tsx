/*
 * Floats a button over the page for a lesson's extra materials. A single material opens from the
 * button itself, while several make it a toggle for a list that grows above it. isOpen drives the
 * animation, the back key and the layer that catches presses outside. Presses on the buttons pass
 * through unlessClosed, after which a video plays in VideoPage and other materials go to
 * ReachBookPage.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { MaterialTypeId } from '@/core/constants/courseware'
import { getWholeUrl } from '@/core/utils'
import { isCn, isKo, type TextKey, useTexts } from '@/i18n'
import article from '@/static/reach/article.svg'
import book from '@/static/reach/book.svg'
import all from '@/static/reach/detail.svg'
import music from '@/static/reach/music.svg'
import video from '@/static/reach/video.svg'
import { useBackKey } from '../../components/popIn'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Outside } from '../../components/touchable'
import { VideoPage } from '../../components/videoPage'
import { findVideo } from '../book/pages'
import type { LessonActivity } from '../lessonActivityModel'
import { PillButton } from './PillButton'

/**
 * Holds the key of a title, not its text, so that the button translates it while rendering.
 */
type Look = [title: TextKey, icon: number]
/**
 * The Record type makes the compiler ask for an entry here when MaterialTypeId gains a member.
 */
const looks: Record<MaterialTypeId, Look> = {
  [MaterialTypeId.Chant]: ['reach:song', music],
  [MaterialTypeId.Video]: ['reach:video', video],
  [MaterialTypeId.PictureBook]: ['reach:book', book],
  [MaterialTypeId.ErrorChecking]: ['reach:essay', article],
}
const wholeLook: Look = ['reach:material', all]

/**
 * The fixed width applies when neither isCn() nor isKo() holds; otherwise the style is false,
 * which React Native ignores.
 */
const ReachMaterialButton = ({ look: [title, icon], onPress }: { look: Look; onPress(): void }) => {
  const t = useTexts()
  return <PillButton title={t(title)} icon={icon} style={!isCn() && !isKo() && styles.wide} onPress={onPress} />
}

type ReachMaterialGroupProps = {
  materials: LessonActivity[]
  lessonId: number
  /** The learner has not had the lesson yet. */
  isClosed: boolean
}

/** What else there is to a lesson: one piece opens at once, several unfold. */
export const ReachMaterialGroup = ({ materials, lessonId, isClosed }: ReachMaterialGroupProps) => {
  const t = useTexts()
  const navigation = useNavigation()
  const [isOpen, setIsOpen] = useState(false)
  const unfolded = useRef(new Animated.Value(0)).current
  // Height is a layout property, which the native driver can't animate, so useNativeDriver has to
  // stay false. The value lives in a ref, so a change of isOpen halfway continues from where the
  // list stands.
  useEffect(() => {
    Animated.timing(unfolded, { toValue: Number(isOpen), duration: 200, useNativeDriver: false }).start()
  }, [unfolded, isOpen])
  const close = () => setIsOpen(false)
  useBackKey(close, { isActive: isOpen })

  // Turns an action into a press handler. The check sits inside the returned function, so the
  // toast appears on a press and not while rendering. The toggle uses it too, so the list of a
  // closed lesson does not unfold.
  const unlessClosed = (action: () => void) => () => (isClosed ? Toast.show(t('reach:materialTips')) : action())
  const open = (material: LessonActivity) =>
    unlessClosed(() => {
      if (material.template.id === MaterialTypeId.Video) {
        const uri = findVideo(material)
        // Leaves before close(), so an open list stays open when the material has no video.
        if (!uri) return
        VideoPage.show({ url: getWholeUrl(uri) })
      } else navigation.navigate('ReachBookPage', { lessonId, activityId: material.id })
      close()
    })

  // This return must stay below the hooks, since React needs the same hooks to run whether or not
  // there are materials.
  const [first] = materials
  if (!first) return null
  // Has to agree with the height of styles.line: three materials give size(156).
  const height = size(52 * materials.length)
  // The list stays mounted while folded so that closing can be animated too; aria-hidden and inert
  // keep it out of reach meanwhile. Its height is full at 0.9, while its opacity stays 0 up to
  // 0.8. At 0.45 it is half as high and still invisible, at 0.9 fully high and half opaque.
  return (
    <>
      {isOpen && <Outside style={styles.outside} onPress={close} />}
      <View style={styles.group}>
        {materials.length > 1 && (
          <Animated.View
            aria-hidden={!isOpen}
            {...{ inert: !isOpen }}
            style={[
              styles.list,
              {
                height: unfolded.interpolate({ inputRange: [0, 0.9, 1], outputRange: [0, height, height] }),
                opacity: unfolded.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0, 0, 1] }),
              },
            ]}
          >
            {materials.map((material) => (
              <View key={material.id} style={styles.line}>
                <ReachMaterialButton look={looks[material.template.id]} onPress={open(material)} />
              </View>
            ))}
          </Animated.View>
        )}
        {materials.length > 1 ? (
          <ReachMaterialButton look={wholeLook} onPress={unlessClosed(() => setIsOpen(!isOpen))} />
        ) : (
          <ReachMaterialButton look={looks[first.template.id]} onPress={open(first)} />
        )}
      </View>
    </>
  )
}

/**
 * The group lies one zIndex above the outside layer, so its buttons still take presses while the
 * list is open.
 */
const styles = StyleSheet.create({
  outside: { zIndex: 12 },
  group: {
    position: 'absolute',
    zIndex: 13,
    left: size(531),
    bottom: size(20),
    borderRadius: size(27),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  list: { overflow: 'hidden' },
  line: { height: size(52), borderBottomWidth: theme.border_width_md, borderColor: 'rgba(0, 0, 0, 0.3)' },
  wide: { width: size(180) },
})
