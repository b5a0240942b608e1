/*
 * Puts three sample cards into the workbench. The first has an array of pictures whose second
 * entry is itself a stack, so it goes through the carousel of `CardSlick`, while the other two
 * each draw a single picture.
 */
import { View } from 'react-native'
import boy from '@/static/avatars/default_boy.svg'
import girl from '@/static/avatars/default_girl.svg'
import star from '@/static/icons/star.svg'
import type { Exhibit } from '@/workbench/exhibits'
import { Button } from '../button'
import { screenHeight, screenWidth, size, theme } from '../theme'
import { CardSlick, type CardSlickItem } from '.'

const wear = (
  <Button
    title="Wear"
    style={{
      width: size(120),
      height: size(48),
      borderRadius: size(24),
      backgroundColor: theme.brandPrimary,
    }}
  />
)
/**
 * The ids are React keys for the cards and the dots alike, so each must differ.
 */
const list: CardSlickItem[] = [
  { id: 1, image: [girl, [girl, star]], title: '星星头像框', subtitle: '坚持上课就能得到', extraElement: wear },
  { id: 2, image: boy, title: '彩虹头像框', subtitle: '还差三节课' },
  { id: 3, image: star, title: '海浪头像框', subtitle: '还差五节课' },
]

export const exhibits: Exhibit[] = [
  {
    name: 'CardSlick',
    // Without `ready` the page would be told not to show its content.
    show: () => (
      <View
        style={{
          width: screenWidth,
          height: screenHeight - size(60),
          marginHorizontal: size(-24),
          backgroundColor: '#92D5FD',
        }}
      >
        <CardSlick list={list} ready />
      </View>
    ),
  },
]
