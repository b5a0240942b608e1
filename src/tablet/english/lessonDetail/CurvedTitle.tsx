/*
 * Draws a lesson's title and subtitle as SVG text along two curves. React Native cannot tell how
 * wide SVG text will be, so CurvedTitle first lays out both texts in an invisible ruler, whose
 * onLayout stores their widths in state. A curve is drawn once its width is known, and CurvedLine
 * then compares that width with the room on its path and scales the lettering down if needed.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Svg, { G, Path, Text as SvgText, TextPath } from 'react-native-svg'
import { Text } from '../../components/text'
import { screenScale, size, TangYuanTianDongFont } from '../../components/theme'

/** Two edges of the board, and how letters stand on them. */
const lines = {
  title: {
    path: 'M0.855029494 41.1666954C47.2805368 23.1666954 93.8266238 14.1666954 140.49329 14.1666954C187.159957 14.1666954 233.947203 23.1666954 280.855029 41.1666954',
    length: 286,
    middle: 140,
    x: 110,
    fill: '#F8B62D',
    fontSize: 38,
    letterSpacing: -4,
    wordSpacing: 3,
  },
  subTitle: {
    path: 'M34 71C67.7910618 57 102.612216 50 138.463462 50C174.314709 50 211.160221 57 249 71',
    length: 220,
    middle: 110,
    x: 106,
    fill: '#8FC31F',
    fontSize: 32,
    letterSpacing: -3,
    wordSpacing: 4,
  },
}

/** A text that is too long for its line is drawn smaller, since letters beyond the line's ends would be lost. */
const CurvedLine = ({ name, text, width }: { name: keyof typeof lines; text: string; width: number }) => {
  // The Path carries the name as its id and has no fill, so it stays unseen and just guides the
  // TextPath. With textAnchor "middle", startOffset is the point on the path where the text is
  // centred.
  const { path, length, middle, x, fill, fontSize, letterSpacing, wordSpacing } = lines[name]
  // The ruler lays the text out without word spacing, so that has to be added here for each space.
  const spaces = text.split(' ').length - 1
  // A title 300 wide with two spaces needs 306 of the 286 there are: shrink is about 0.93, and the
  // font goes from 38 to about 35.5. Shorter texts stop at 1 and are not enlarged. Font size and
  // both spacings shrink by the same factor, which keeps the proportions.
  const shrink = Math.min(1, length / (width + spaces * wordSpacing))
  return (
    <>
      <Path id={name} d={path} fill="none" />
      <G x={x} y={40}>
        <SvgText
          {...TangYuanTianDongFont}
          fill={fill}
          fontSize={fontSize * shrink}
          letterSpacing={letterSpacing * shrink}
          wordSpacing={wordSpacing * shrink}
          textAnchor="middle"
        >
          <TextPath href={`#${name}`} startOffset={middle}>
            {text}
          </TextPath>
        </SvgText>
      </G>
    </>
  )
}

type CurvedTitleProps = { title: string; subTitle: string }

/** A lesson's level and name, bent like the edge of the board that they stand on. */
export const CurvedTitle = (texts: CurvedTitleProps) => {
  // Empty until the ruler has been laid out. The two texts report separately, so the updater form
  // merges each width into the last state; otherwise one could overwrite the other.
  const [widths, setWidths] = useState<Partial<Record<keyof CurvedTitleProps, number>>>({})
  const names = ['title', 'subTitle'] as const
  return (
    <View style={styles.title}>
      <View style={styles.ruler} aria-hidden>
        {names.map((name) => (
          <Text
            key={name}
            style={[
              TangYuanTianDongFont,
              { fontSize: size(lines[name].fontSize), letterSpacing: size(lines[name].letterSpacing) },
            ]}
            onLayout={({ nativeEvent }) => setWidths((last) => ({ ...last, [name]: nativeEvent.layout.width / screenScale }))}
          >
            {texts[name]}
          </Text>
        ))}
      </View>
      <Svg width={size(500)} height={size(180)} viewBox="0 0 500 180">
        {names.map((name) => {
          // Compared with undefined, since a measured width of 0 is a valid answer too.
          const width = widths[name]
          return width !== undefined && <CurvedLine key={name} name={name} text={texts[name]} width={width} />
        })}
      </Svg>
    </View>
  )
}

const styles = StyleSheet.create({
  title: { position: 'absolute', bottom: size(480), left: 0 },
  // Nobody sees it, but it knows how long the texts are.
  ruler: { position: 'absolute', width: size(3000), alignItems: 'flex-start', opacity: 0, pointerEvents: 'none' },
})
