import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { MaterialTypeId, PluginId } from '@/core/constants/courseware'
import { getReachFilePath } from '@/core/models/bookFiles'
import { getColor } from '@/core/utils'
import { useNewest } from '@/platform/useNewest'
import { Picture } from '../../components/picture'
import { ChantPlayer } from './ChantPlayer'
import { toTextStyle } from './fonts'
import {
  findChant,
  findHiddenIds,
  findPageSounds,
  findPictureSounds,
  getChildren,
  hasPicture,
  isForTeacher,
  type PagePlugin,
} from './pages'
import { SentenceAudioController } from './SentenceAudioController'
import { GroupedText, SentenceText } from './texts'

/** The editor's canvas, and where on it a page begins. */
const canvas = { width: 2060, height: 1166 }
const OFFSET_X = 282
/** The editor breaks lines a little later than a tablet does. */
const spareWidth = 80

/** What the elements of a page share. */
type Surroundings = {
  /** How long a unit of the canvas is here. */
  unit: number
  hiddenIds: (number | string)[]
  /** The one picture that speaks does so for every text. */
  soundUri?: string
  canHighlight: boolean
  /** A picture is there, or never will be. */
  onPicture(): void
}
type ElementProps = Surroundings & { element: PagePlugin; offset?: number }

const place = ({ x = 0, y = 0, z = 0, width = 0, height = 0 }: PagePlugin, offset: number, unit: number) => ({
  position: 'absolute' as const,
  left: unit * (x - width / 2 - offset),
  bottom: unit * (y - height / 2),
  width: unit * width,
  height: unit * height,
  zIndex: z,
})
const turn = (rotation = 0) => ({ rotate: `${rotation}deg` })

const BookImage = ({ element, offset = 0, unit, hiddenIds, onPicture }: ElementProps) => {
  const { id, logoUri, background, scale = 1, rotation } = element
  if (!logoUri || (id !== undefined && hiddenIds.includes(id))) return null
  return (
    <Picture
      source={{ uri: getReachFilePath(logoUri) ?? '' }}
      resizeMode={background ? 'stretch' : 'cover'}
      style={background ? styles.background : [place(element, offset, unit), { transform: [{ scale }, turn(rotation)] }]}
      // A page further on is to be there before anybody turns to it.
      loading="eager"
      onLoad={onPicture}
      onError={onPicture}
    />
  )
}

const BookText = ({ element, offset = 0, unit, soundUri, canHighlight }: ElementProps) => {
  const { id, words, groups, width = 0, rotation } = element
  const look = { textStyle: toTextStyle(element, unit), soundUri: soundUri ?? element.soundUri, canHighlight }
  return (
    <View
      style={[place(element, offset, unit), styles.text, { width: unit * (width + spareWidth), transform: [turn(rotation)] }]}
    >
      {groups && <GroupedText {...look} groups={groups} />}
      {words && <SentenceText {...look} id={id} words={words} />}
    </View>
  )
}

const BookContainer = ({ element, offset = 0, ...surroundings }: ElementProps) => {
  const { bg = {}, bgUri, scale = 1 } = element
  const { color, opacity = 1 } = bg
  const backgroundColor = color ? getColor(color) : undefined
  return (
    <View style={[place(element, offset, surroundings.unit), { backgroundColor, opacity, transform: [{ scale }] }]}>
      {!!bgUri && <BookImage {...surroundings} element={{ pluginId: PluginId.Image, logoUri: bgUri, background: true }} />}
      {getChildren(element).map(
        (child, index) => child.pluginId !== PluginId.Container && <BookElement key={index} {...surroundings} element={child} />,
      )}
    </View>
  )
}

const kinds: Partial<Record<PluginId, typeof BookImage>> = {
  [PluginId.Image]: BookImage,
  [PluginId.Text]: BookText,
  [PluginId.Container]: BookContainer,
}
const BookElement = (props: ElementProps) => {
  const Kind = kinds[props.element.pluginId as PluginId]
  return Kind && !isForTeacher(props.element) && <Kind {...props} />
}

type BookPageViewProps = {
  page: PagePlugin[]
  kind: MaterialTypeId
  isCurrent: boolean
  width: number
  height: number
  onPicture?(): void
}

/** A page of a book as the school's editor laid it out, with a voice that reads it. */
export const BookPageView = ({ page, kind, isCurrent, width, height, onPicture = () => {} }: BookPageViewProps) => {
  const pictureSounds = findPictureSounds(page)
  const isBook = kind === MaterialTypeId.PictureBook
  const chant = kind === MaterialTypeId.Chant ? findChant(page) : undefined
  const unit = Math.min(width / canvas.width, height / canvas.height)
  const surroundings = {
    unit,
    hiddenIds: findHiddenIds(page),
    soundUri: pictureSounds.length === 1 ? pictureSounds[0] : undefined,
    canHighlight: !isBook,
    onPicture,
  }
  const newest = useNewest(onPicture)
  const isBare = !hasPicture(page)
  useEffect(() => {
    if (isBare) newest.current()
  }, [isBare])

  return (
    <View style={[styles.frame, { width, height }]}>
      <View style={[styles.canvas, { width: unit * canvas.width, height: unit * canvas.height }]}>
        {page.map((element, index) => (
          <BookElement key={index} {...surroundings} element={element} offset={OFFSET_X} />
        ))}
      </View>
      {chant && <ChantPlayer chant={chant} />}
      {kind !== MaterialTypeId.Chant && isCurrent && <SentenceAudioController sounds={findPageSounds(page)} readsOn={isBook} />}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', backgroundColor: '#000000' },
  canvas: { overflow: 'hidden', backgroundColor: '#FFFDEE' },
  background: { ...StyleSheet.absoluteFill, zIndex: -1 },
  text: { flexDirection: 'row', flexWrap: 'wrap' },
})
