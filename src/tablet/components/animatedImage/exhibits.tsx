import { useState } from 'react'
import loading1 from '@/static/states/loading_1.svg'
import loading2 from '@/static/states/loading_2.svg'
import loading3 from '@/static/states/loading_3.svg'
import loading4 from '@/static/states/loading_4.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { screenScale } from '../theme'
import { AnimatedImage } from '.'

const imageList = [loading1, loading2, loading3, loading4]
const looping = { imageList, duration: 200, isLoop: true }
const resting = { imageList, duration: 200, spaceTime: 2000 }
const size = { width: 180 * screenScale, height: 130 * screenScale }

const Once = () => {
  const [imageInfo, setImageInfo] = useState<typeof looping>()
  const play = () => setImageInfo({ ...looping, imageList: [...imageList] })
  return imageInfo ? (
    <AnimatedImage imageInfo={imageInfo} isLoop={false} style={size} finishedEvent={() => setImageInfo(undefined)} />
  ) : (
    <Button title="Play once" style={size} backgroundColors={[]} onPress={play} />
  )
}

export const exhibits: Exhibit[] = [
  { name: 'AnimatedImage, looping', show: () => <AnimatedImage imageInfo={looping} style={size} /> },
  { name: 'AnimatedImage, resting', show: () => <AnimatedImage imageInfo={resting} style={size} /> },
  { name: 'AnimatedImage, once', show: () => <Once /> },
]
