import { type ReactNode, type Ref, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getViewPosition, SCALE_SIZE } from '@/core/utils/scenes'
import { size } from '../../../components/theme'
import type { Area, FilmHandle, StarterOption, StarterQuestion } from '../types'
import { photo, QuestionBackground } from './background'
import { DraggableImageOption, type Place } from './DraggableImageOption'
import { Film } from './Film'
import { type Flight, FlyToTarget } from './FlyToTarget'
import { centreIn, isInside, narrowScene, sceneHeight, toBox, wideScene } from './sceneGeometry'

type SceneBoardProps = {
  question: StarterQuestion
  /** The scene's own animation. */
  ref: Ref<FilmHandle>
  isWide?: boolean
  /** Of the pictures beside the scene, in its units. */
  optionSize: { width: number; height: number }
  columns: number
  isDisabled: boolean
  /** Otherwise the pictures can only be tapped. */
  isDraggable?: boolean
  onTouch?(): void
  /** Says whether it is the right one. What is tapped counts as put in its place. */
  judge(option: StarterOption, isInPlace: boolean, wasDragged: boolean): boolean
  /** Where it belongs in the scene. */
  getArea(option: StarterOption): Area | undefined
  /** How large it becomes there. */
  endScale: number
  onLand(): void
  /** So long it is still seen there, in milliseconds. */
  stay?: number
  children?: ReactNode
}

/** A scene, and beside it small pictures that fly to their places in it. */
export const SceneBoard = ({ question, ref, isWide = false, optionSize, columns, children, ...board }: SceneBoardProps) => {
  const { bgColor, bgLogoUri, logoUri, lottieUri, sourceAlign, options = [] } = question
  const page = useRef<View>(null)
  const scene = useRef<View>(null)
  const [flight, setFlight] = useState<Flight>()
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])

  const sceneWidth = isWide ? wideScene : narrowScene
  const [width, height] = [optionSize.width * SCALE_SIZE, optionSize.height * SCALE_SIZE]

  const judge = async (option: StarterOption, from: Place, wasDragged: boolean) => {
    // Only what stands between them counts: the page itself is one of many in a row that moves.
    const [corner, { pageX, pageY }] = await Promise.all([getViewPosition(page.current), getViewPosition(scene.current)])
    const area = toBox(board.getArea(option) ?? {}, sceneWidth)
    const centre = { x: from.pageX - pageX + from.width / 2, y: from.pageY - pageY + from.height / 2 }
    if (!board.judge(option, !wasDragged || isInside(area, centre), wasDragged)) return false
    clearTimeout(timer.current)
    const { x, y } = centreIn(area, width, height)
    setFlight({
      option,
      from: { ...from, pageX: from.pageX - corner.pageX, pageY: from.pageY - corner.pageY },
      to: { x: pageX - corner.pageX + x, y: pageY - corner.pageY + y },
    })
    return true
  }
  const land = () => {
    board.onLand()
    timer.current = setTimeout(() => setFlight(undefined), board.stay)
  }

  return (
    <QuestionBackground ref={page} source={bgLogoUri} backgroundColor={bgColor}>
      <View ref={scene} collapsable={false} style={photo}>
        <Film
          ref={ref}
          uri={lottieUri}
          imageSource={logoUri}
          sourceAlign={sourceAlign}
          style={{ width: sceneWidth * SCALE_SIZE, height: sceneHeight * SCALE_SIZE }}
        />
      </View>
      <View style={[styles.options, { width: columns * (width + 2 * gap) }]}>
        {options.map((option) => (
          <DraggableImageOption
            key={option.id}
            option={option}
            width={width}
            height={height}
            isDisabled={board.isDisabled}
            isDraggable={board.isDraggable}
            onTouch={board.onTouch}
            judge={(place, wasDragged) => judge(option, place, wasDragged)}
            style={styles.option}
          />
        ))}
      </View>
      {flight && <FlyToTarget {...flight} key={flight.option.id} endScale={board.endScale} onEnd={land} />}
      {children}
    </QuestionBackground>
  )
}

const gap = size(8)
const styles = StyleSheet.create({
  options: { zIndex: 2, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginLeft: size(36) },
  option: { margin: gap },
})
