import { render, screen } from '@testing-library/react'
import { answerWith } from '@/testing/school'
import { bookModel } from '../bookModels'
import { PageView } from './PageView'

test('a page without a picture keeps nobody waiting, and a sentence without a place on it takes no other away', async () => {
  const config = { base: 2001, axisX: 0, axisY: 0, width: 900, degree: 0, fontSize: 100, lineHeight: 150 }
  const sentences = [
    { englishSentence: 'Lost', englishAudio: '/lost.mp3', timeBase: [{ name: 'Lost', begin: '0', end: '1' }], config: null },
    { englishSentence: 'Found', englishAudio: '/found.mp3', config },
  ]
  answerWith({ '/courses/bookstore/zarvo/books/7': { body: { id: 7, tabletPages: [{ logoUri: null, sentences }] } } })
  await bookModel.getBook(7)
  const [page] = bookModel.get()[7]!.tabletPages
  const onImageLoaded = jest.fn()
  render(<PageView page={page} isOpen onImageLoaded={onImageLoaded} />)
  expect(onImageLoaded).toHaveBeenCalledTimes(1)
  screen.getByText('Found')
  expect(screen.queryByText('Lost')).toBeNull()
  // It is heard all the same, and no word lights up with it.
  expect(page!.sentences[0]).toEqual({ englishSentence: '', englishAudio: '/lost.mp3' })
})
