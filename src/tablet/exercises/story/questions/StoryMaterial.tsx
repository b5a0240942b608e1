import { uniq } from 'es-toolkit'
import { StyleSheet, View } from 'react-native'
import { TestComboType, TestInstruction } from '@/core/constants/tests'
import type { TestCombo } from '@/core/models/testModel'
import { useTexts } from '@/i18n'
import { size } from '../../../components/theme'
import { getInstructionTitle } from '../../instructions'
import { InstructionTitle } from '../../question/InstructionTitle'
import { AudioListSwitch } from '../AudioListSwitch'
import { StoryAudioBar } from '../StoryAudioBar'
import { PicturePlayer, PictureSwitch } from './PicturePlayer'
import { StoryTextSection } from './StoryTextSection'

const { StoryBookCombo, SoundStoryBookCombo, PictureCombo, AudioCombo, TextCombo } = TestComboType

/** What of the story stays at hand while its questions are answered. */
export const getMaterial = ({ type, storyCards = [], statement = '', logoUri, soundUri }: TestCombo) => {
  const pick = (field: 'logoUri' | 'soundUri') => uniq(storyCards.flatMap((card) => card[field] || []))
  const told = storyCards.map(({ text = '' }) => text.trim()).filter(Boolean)
  return {
    text: type === StoryBookCombo ? told.join('\n') : type === TextCombo ? statement : '',
    pictures: type === StoryBookCombo ? pick('logoUri') : type === PictureCombo && logoUri ? [logoUri] : [],
    sounds: type === SoundStoryBookCombo ? pick('soundUri') : [],
    recording: type === AudioCombo ? soundUri : undefined,
  }
}

type StoryMaterialProps = {
  combo: TestCombo
  /** Only the sounds can be heard again. */
  isShort?: boolean
}

/** The head of a card about a story: what is to be done, and the story itself. */
export const StoryMaterial = ({ combo, isShort = false }: StoryMaterialProps) => {
  const t = useTexts()
  const { text, pictures, sounds, recording } = getMaterial(combo)
  return (
    <>
      <InstructionTitle {...getInstructionTitle(TestInstruction.option, combo)} />
      {!isShort && !!text && <StoryTextSection sentence={text} />}
      {!isShort && !!recording && <StoryAudioBar soundUri={recording} />}
      {!isShort && pictures.length > 0 && (
        <View style={styles.corner}>
          <PictureSwitch title={t('test:showPicture')} onPress={() => PicturePlayer.show(pictures)} />
        </View>
      )}
      {sounds.length > 0 && <AudioListSwitch sounds={sounds} style={styles.corner} />}
    </>
  )
}

const styles = StyleSheet.create({ corner: { position: 'absolute', zIndex: 1, top: size(24), right: 0 } })
