import { useNavigation } from '@react-navigation/native'
import { memoize, throttle } from 'es-toolkit'
import { useEffect, useRef, useState } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_GALLERY_COLLECTION } from '@/core/analytics'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { useWindowSize } from '@/platform/screen'
import { useNewest } from '@/platform/useNewest'
import drawerPicture from '@/static/gallery/drawer_open.svg'
import mapPicture from '@/static/gallery/map.svg'
import wall from '@/static/gallery/wall.svg'
import wallTop from '@/static/gallery/wall_top.svg'
import { Icon } from '../../components/icon'
import { BasePage } from '../../components/page'
import { Tiles } from '../../components/picture/Tiles'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { DraggablePet } from './DraggablePet'
import { FrameDrawer, type HeldFrame, heldSize } from './FrameDrawer'
import { useDelayLoading, usePolymerizeLoading } from './loadingFlags'
import { cellSize, cellWidth, PaintingCell } from './PaintingCell'
import { usePetLead } from './usePetLead'
import { getCentredPainting, getWallOffset, overlaps } from './wall'
import { paintingsPerPage, worksExhibitionModel } from './worksExhibitionModel'

type Trial = { frame: number; isHeld: boolean }

/** Frames that are held over paintings, or have been left there and are being saved. */
const useFrameTrials = () => {
  const frames = useRef(new Map<number, View>()).current
  /** One for each painting, so that a cell is drawn again only when something about it has changed. */
  const keepFrame = useRef(
    memoize((id: number) => (view: View | null) => {
      if (view) frames.set(id, view)
      else frames.delete(id)
    }),
  ).current
  const [trials, setTrials] = useState<Record<number, Trial | undefined>>({})

  const findBelow = async ({ x, y }: HeldFrame) => {
    const held = { x, y, ...heldSize }
    const places = [...frames].map(
      ([id, view]) =>
        new Promise<number[]>((resolve) =>
          view.measureInWindow((x, y, width, height) => resolve(overlaps({ x, y, width, height }, held) ? [id] : [])),
        ),
    )
    return (await Promise.all(places)).flat()
  }
  /** Nothing is held any more; what is being saved stays. */
  const letGo = () => setTrials((last) => Object.fromEntries(Object.entries(last).filter(([, trial]) => !trial?.isHeld)))
  const isHolding = useRef(false)
  const hold = useRef(
    throttle(async (held: HeldFrame) => {
      const below = await findBelow(held)
      if (!isHolding.current) return
      letGo()
      setTrials((last) => ({
        ...last,
        ...Object.fromEntries(below.map((id) => [id, { frame: held.frame, isHeld: true }])),
      }))
    }, 200),
  ).current
  useEffect(() => hold.cancel, [hold])

  const save = async (id: number, frame: number) => {
    setTrials((last) => ({ ...last, [id]: { frame, isHeld: false } }))
    try {
      await worksExhibitionModel.resetFrame(id, frame)
      return true
    } catch {
      return false
    } finally {
      setTrials((last) => ({ ...last, [id]: undefined }))
    }
  }
  return {
    trials,
    keepFrame,
    move: (held: HeldFrame) => {
      isHolding.current = true
      hold(held)
    },
    /** Resolves with whether everything could be saved. */
    drop: async (held?: HeldFrame) => {
      isHolding.current = false
      hold.cancel()
      const below = held ? await findBelow(held) : []
      letGo()
      return (await Promise.all(below.map((id) => save(id, held!.frame)))).every(Boolean)
    },
  }
}

/** The learner's paintings, side by side on a wall. */
export default function CollectionPage() {
  const t = useTexts()
  const navigation = useNavigation()
  const { width } = useWindowSize()
  const { result, isLoading: isLoadingList } = worksExhibitionModel.use()
  const load = useFetch(() => worksExhibitionModel.getPaintingList())
  const isSaving = useDelayLoading(worksExhibitionModel.updateFrame.useLoading())
  const isCurtainClosed = usePolymerizeLoading([load.ready, load.loading, isLoadingList])
  const [isDrawerOpen, setIsDrawerOpen] = useState(false)
  const { trials, keepFrame, move, drop } = useFrameTrials()

  const list = useRef<FlatList>(null)
  const offset = useRef(0)
  const show = (index: number) => list.current?.scrollToOffset({ offset: getWallOffset(index, width), animated: true })
  const getIndex = () => getCentredPainting(offset.current, width, result.length)
  const followPet = usePetLead(show, getIndex, result.length)
  /** Chosen on the map. The wall can't be moved before it is in view again, which a browser tells by its width. */
  const wanted = useRef<number>(undefined)
  const wallWidth = useRef(0)
  const showWanted = () => {
    if (wanted.current === undefined || !wallWidth.current) return
    show(wanted.current)
    wanted.current = undefined
  }
  const latest = useNewest(showWanted)
  useEffect(() => navigation.addListener('focus', () => latest.current()), [navigation])

  const openMap = () => {
    const index = getIndex()
    navigation.navigate('MapPage', {
      listRef: {
        show: (painting: number) => {
          wanted.current = painting
        },
      },
      pageIndex: Math.floor(index / paintingsPerPage),
      shakeId: result[index]?.id,
    })
  }
  const endDrag = async (held?: HeldFrame) => {
    if (!(await drop(held))) Toast.show(t('trainingCamp:changeFail'))
  }
  const hasPaintings = result.length > 0
  return (
    <BasePage
      backgroundProps={{ color: theme.fill_base, image: wall }}
      renderBackgroundImage={() => <Tiles source={wallTop} side={size(96)} height={size(62)} style={styles.rail} />}
      navBarProps={{
        rightButton: load.ready && hasPaintings && !isCurtainClosed && (
          <Icon source={mapPicture} label={t('spoken:map')} style={styles.map} onPress={openMap} />
        ),
      }}
      showContent={load.ready && !isCurtainClosed}
      showSpin={load.loading || (!load.netError && (isCurtainClosed || isLoadingList || isSaving))}
      spinType={isCurtainClosed ? 'custom' : 'system'}
      load={load}
      firebaseScreen={FIREBASE_SCREEN_GALLERY_COLLECTION}
    >
      {hasPaintings ? (
        <FlatList
          ref={list}
          horizontal
          data={result}
          extraData={trials}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: { id, info, frame, painting } }) => (
            <PaintingCell
              info={info}
              frame={frame}
              painting={painting}
              triedFrame={trials[id]?.frame}
              isHeld={trials[id]?.isHeld}
              frameRef={keepFrame(id)}
            />
          )}
          getItemLayout={(_, index) => ({ length: cellWidth, offset: cellWidth * index, index })}
          windowSize={5}
          initialNumToRender={3}
          showsHorizontalScrollIndicator={false}
          onLayout={({ nativeEvent }) => {
            wallWidth.current = nativeEvent.layout.width
            showWanted()
          }}
          scrollEventThrottle={16}
          onScroll={({ nativeEvent }) => {
            offset.current = nativeEvent.contentOffset.x
          }}
          onEndReachedThreshold={0.1}
          onEndReached={worksExhibitionModel.loadMore}
          style={styles.wall}
        />
      ) : (
        <View style={styles.emptyWall}>
          <PaintingCell />
        </View>
      )}
      <DraggablePet onMove={followPet} />
      {hasPaintings && (
        <>
          <Icon
            source={drawerPicture}
            label={t('spoken:frames')}
            style={styles.drawer}
            onPress={() => setIsDrawerOpen((isOpen) => !isOpen)}
          />
          <FrameDrawer isOpen={isDrawerOpen} onClose={() => setIsDrawerOpen(false)} onMove={move} onEnd={endDrag} />
        </>
      )}
    </BasePage>
  )
}

const styles = StyleSheet.create({
  rail: { bottom: undefined, height: size(62) },
  map: { width: size(80), height: size(80) },
  wall: { flexGrow: 0, marginTop: size(72), height: size(530) },
  emptyWall: { marginTop: size(72), paddingLeft: cellSize.after - cellSize.before, alignItems: 'center' },
  drawer: { position: 'absolute', left: size(30), bottom: size(20), zIndex: 5, width: size(88), height: size(88) },
})
