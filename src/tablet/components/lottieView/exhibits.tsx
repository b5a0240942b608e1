/*
 * Shows the animation view in three ways: looping by itself, played through a ref by its owner,
 * and falling back to a picture. The first two share a small document written out here, so they
 * need no file. Its 60 frames at 60 a second make one round last a second.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import star from '@/static/icons/star.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { Text } from '../text'
import { size, theme } from '../theme'
import { type LottiePlayerHandle, LottieView } from '.'

/**
 * A property that does not move: `a` is 0 and `k` holds the value itself.
 */
const still = (k: unknown) => ({ a: 0, k })
/**
 * A keyframe: at frame `t` the value is `s`, and `i` and `o` are the curve handles that ease the
 * movement. The ball's height goes from 160 at frame 0 up to 40 at frame 30 and back to 160 at
 * frame 59, as y grows downwards.
 */
const key = (t: number, s: number[]) => ({ t, s, i: { x: [0.6], y: [1] }, o: { x: [0.4], y: [0] } })
/** A ball that jumps once in a second. */
const ball = {
  v: '5.6.5',
  fr: 60,
  ip: 0,
  op: 60,
  w: 200,
  h: 200,
  assets: [],
  layers: [
    {
      ty: 4,
      ind: 1,
      ip: 0,
      op: 60,
      st: 0,
      ks: {
        o: still(100),
        r: still(0),
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
        p: { a: 1, k: [key(0, [100, 160, 0]), key(30, [100, 40, 0]), { t: 59, s: [100, 160, 0] }] },
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            { ty: 'el', p: still([0, 0]), s: still([60, 60]) },
            { ty: 'fl', c: still([1, 0.44, 0.29, 1]), o: still(100), r: 1 },
            { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
          ],
        },
      ],
    },
  ],
}

const style = { width: size(200), height: size(200), backgroundColor: '#FFFFFF', borderRadius: size(24) }

/**
 * Nothing plays until the button calls play on the ref. The count rises when the animation reports
 * its finish, not at the press.
 */
const Once = () => {
  const player = useRef<LottiePlayerHandle>(null)
  const [plays, setPlays] = useState(0)
  return (
    <View>
      <LottieView
        lottieSource={ball}
        lottieProps={{ onAnimationFinish: () => setPlays((count) => count + 1) }}
        lottieViewRef={player}
        style={style}
      />
      <Text testID="plays">{`Played ${plays} times`}</Text>
      <Button
        title="Play"
        style={{ height: size(48), borderRadius: size(24), backgroundColor: theme.brandPrimary }}
        onPress={() => player.current?.play()}
      />
    </View>
  )
}

export const exhibits: Exhibit[] = [
  {
    name: 'LottieView in a loop',
    show: () => <LottieView lottieSource={ball} lottieProps={{ autoPlay: true, loop: true }} style={style} />,
  },
  { name: 'LottieView, played by its owner', show: Once },
  {
    name: 'LottieView without a document',
    // No document comes from this path, so the star stands in its place.
    show: () => <LottieView lottieSource="/files/none.json" imageSource={star} style={style} />,
  },
]
