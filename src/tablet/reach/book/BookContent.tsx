import { useRef, useState } from 'react'
import { Animated } from 'react-native'
import type { MaterialTypeId } from '@/core/constants/courseware'
import { ArrowButton } from '../../components/bookShell'
import { SnapScroll, type SnapScrollHandle } from '../../components/snapScroll'
import { screenHeight, screenWidth } from '../../components/theme'
import { BookPageView } from './BookPageView'
import type { PagePlugin } from './pages'

type BookContentProps = { pages: PagePlugin[][]; kind: MaterialTypeId; isOpen: boolean; onPicture(): void }

/** The pages of a book side by side. The last one tells when its picture is there. */
export const BookContent = ({ pages, kind, isOpen, onPicture }: BookContentProps) => {
  const [current, setCurrent] = useState(0)
  const [offset] = useState(() => new Animated.Value(0))
  const pager = useRef<SnapScrollHandle>(null)
  const last = pages.length - 1
  const turnTo = (page: number) => {
    setCurrent(page)
    pager.current?.goTo(page)
  }
  return (
    <>
      <SnapScroll
        ref={pager}
        horizontal
        step={screenWidth}
        count={pages.length}
        offset={offset}
        scrollEnabled={last > 0}
        onRest={setCurrent}
      >
        {pages.map((page, index) => (
          <BookPageView
            key={index}
            page={page}
            kind={kind}
            isCurrent={index === current}
            width={screenWidth}
            height={screenHeight}
            onPicture={index === last ? onPicture : undefined}
          />
        ))}
      </SnapScroll>
      {isOpen && current > 0 && <ArrowButton direction="left" onPress={() => turnTo(current - 1)} />}
      {isOpen && current < last && <ArrowButton direction="right" onPress={() => turnTo(current + 1)} />}
    </>
  )
}
