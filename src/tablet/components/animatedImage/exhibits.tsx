import { useState } from 'react'
import loading1 from '@/static/states/loading_1.svg'
import loading2 from '@/static/states/loading_2.svg'
import loading3 from '@/static/states/loading_3.svg'
import loading4 from '@/static/states/loading_4.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { size } from '../theme'
import { AnimatedImage } from '.'

const imageList = [loading1, loading2, loading3, loading4]
const looping = { imageList, duration: 200, isLoop: true }
const resting = { imageList, duration: 200, spaceTime: 2000 }
const frame = { width: size(180), height: size(130) }

const Once = () => {
  const [imageInfo, setImageInfo] = useState<typeof looping>()
  const play = () => setImageInfo({ ...looping, imageList: [...imageList] })
  return imageInfo ? (
    <AnimatedImage imageInfo={imageInfo} isLoop={false} style={frame} finishedEvent={() => setImageInfo(undefined)} />
  ) : (
    <Button title="Play once" style={frame} backgroundColors={[]} onPress={play} />
  )
}

export const exhibits: Exhibit[] = [
  { name: 'AnimatedImage, looping', show: () => <AnimatedImage imageInfo={looping} style={frame} /> },
  { name: 'AnimatedImage, resting', show: () => <AnimatedImage imageInfo={resting} style={frame} /> },
  { name: 'AnimatedImage, once', show: () => <Once /> },
]
