import { useNavigation } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_PHOTO_EDIT } from '@/core/analytics'
import { useTexts } from '@/i18n'
import { cutPhoto } from '@/platform/photoCut'
import { useIsHere } from '@/platform/useIsHere'
import confirm from '@/static/art-course/photo_confirm.svg'
import turnPicture from '@/static/art-course/photo_turn.svg'
import { Icon } from '../../components/icon'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { Toast } from '../../components/toast'
import { requestSaveScreenshotPermission } from '../../permissions'
import { CropFrame } from './CropFrame'
import { type Box, dragBox, fitPhoto } from './cropBox'

const smallest = size(120)
const none = { width: 0, height: 0 }

type PhotoEditorPageProps = {
  uri?: string
  /** Receives the file of the cut. */
  onEditEnd?(uri: string): void
}

/** A photo is turned, and cut to what belongs to the painting. */
export default function PhotoEditorPage({ uri = '', onEditEnd }: PhotoEditorPageProps) {
  const t = useTexts()
  const navigation = useNavigation()
  const [area, setArea] = useState(none)
  const [photo, setPhoto] = useState(none)
  const [quarters, setQuarters] = useState(0)
  const [box, setBox] = useState<Box>()
  const [isBusy, setIsBusy] = useState(false)
  const cutting = useRef(false)
  const isHere = useIsHere()

  const isReady = photo.width > 0 && area.width > 0
  const upright = isReady ? fitPhoto(area, photo, 0) : { left: 0, top: 0, ...area }
  const turned = isReady ? fitPhoto(area, photo, quarters) : upright

  const turn = useRef(new Animated.Value(0)).current
  const scale = useRef(new Animated.Value(1)).current
  // biome-ignore lint/correctness/useExhaustiveDependencies: a photo turns only when it is told to, and is whole again after that
  useEffect(() => {
    if (!isReady) return
    setBox(undefined)
    // On its side, the photo is as high as it was wide.
    const fitting = (quarters % 2 ? turned.height : turned.width) / upright.width
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: quarters ? 280 : 0, useNativeDriver: true })
    const turning = Animated.parallel([move(turn, quarters), move(scale, fitting)])
    turning.start(({ finished }) => finished && setBox(turned))
    return () => turning.stop()
  }, [quarters, isReady, area.width, area.height])

  const cut = async () => {
    if (!box || cutting.current) return
    cutting.current = true
    setIsBusy(true)
    try {
      const part = {
        left: (box.left - turned.left) / turned.width,
        top: (box.top - turned.top) / turned.height,
        width: box.width / turned.width,
        height: box.height / turned.height,
      }
      const path = await cutPhoto(uri, quarters, part)
      if (!isHere.current) return
      onEditEnd?.(path)
      navigation.goBack()
    } catch (error) {
      console.log('photo not cut, error=', error)
      cutting.current = false
      Toast.show(t('course:photoNotCut'))
    } finally {
      setIsBusy(false)
    }
  }
  const rotate = turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '90deg'] })
  return (
    <BasePage
      backgroundProps={{ color: '#000000' }}
      navBarProps={{
        title: t('course:photoCut'),
        rightButton: (
          <Icon
            source={confirm}
            label={t('common:confirm')}
            style={[styles.confirm, !box && styles.resting]}
            imageStyle={styles.confirmMark}
            onPress={box && (() => requestSaveScreenshotPermission(cut))}
          />
        ),
      }}
      showContent
      showSpin={isBusy}
      spinType="system"
      firebaseScreen={FIREBASE_SCREEN_PHOTO_EDIT}
    >
      <View
        style={styles.area}
        onLayout={({ nativeEvent: { layout } }) => setArea({ width: layout.width, height: layout.height })}
      >
        <Animated.View style={[styles.photo, upright, { transform: [{ rotate }, { scale }] }]}>
          <Picture
            source={{ uri }}
            resizeMode="contain"
            style={StyleSheet.absoluteFill}
            onLoad={({ source: { width, height } }) => setPhoto({ width, height })}
            onError={() => Toast.show(t('course:photoNotCut'))}
          />
        </Animated.View>
        {box && <CropFrame box={box} onDrag={(from, by, corner) => setBox(dragBox(from, by, corner, turned, smallest))} />}
      </View>
      <Icon
        source={turnPicture}
        label={t('spoken:turn')}
        style={styles.turn}
        onPress={box && (() => setQuarters(quarters + 1))}
      />
    </BasePage>
  )
}

const styles = StyleSheet.create({
  area: { flex: 1, margin: size(100) },
  photo: { position: 'absolute', pointerEvents: 'none' },
  confirm: { width: size(90), height: size(58), borderRadius: size(29), backgroundColor: '#FFBF4F' },
  confirmMark: { width: size(28), height: size(28) },
  resting: { opacity: 0.6 },
  turn: { position: 'absolute', top: '50%', right: size(26), width: size(48), height: size(48), marginTop: size(-24) },
})
