/*
 * Fetches one book by its id and shows its scores. The request is handed to the page frame as
 * load, and its answer goes into the state, from which both the title and the list of scores are
 * read.
 */
import { useState } from 'react'
import { PageColor } from '@/core/constants/pageColors'
import { useFetch } from '@/core/useFetch'
import { BasePage } from '../components/page'
import { PianoBookContent } from './PianoBookContent'
import { PianoGround } from './PianoGround'
import { type PianoBook, pianoScoreModel } from './pianoModels'

/** A book of scores. */
const PianoBookPage = ({ id }: { id: number }) => {
  // Undefined until the answer is in: the title is then missing too, and the content falls back to
  // its empty list.
  const [book, setBook] = useState<PianoBook>()
  const load = useFetch(
    () => pianoScoreModel.getScores(id),
    ({ response }) => setBook(response),
  )
  return (
    <BasePage
      backgroundProps={{ color: PageColor.PianoMinorPage }}
      renderBackgroundImage={PianoGround}
      navBarProps={{ title: book?.name }}
      load={load}
    >
      <PianoBookContent scores={book?.scores} />
    </BasePage>
  )
}

export default PianoBookPage
