import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ANIMATED_TEST_BOOK, ANIMATED_TEST_DOUBT, ANIMATED_TEST_KISS } from '@/static/animated'
import { AnimatedImage } from '../../components/animatedImage'
import { size } from '../../components/theme'

export enum PetType {
  Standby = 0,
  Correct = 1,
  Incorrect = 2,
}

const reactions = {
  [PetType.Standby]: ANIMATED_TEST_BOOK,
  [PetType.Correct]: ANIMATED_TEST_KISS,
  [PetType.Incorrect]: ANIMATED_TEST_DOUBT,
}

type PetProps = {
  petType?: PetType
  /** Without it a reaction is shown once. */
  isLoop?: boolean
  onCalm?(): void
  style?: StyleProp<ViewStyle>
}

/** Tuki sits beside the question, and is glad or puzzled with the learner. */
export const Pet = ({ petType = PetType.Standby, isLoop = true, onCalm, style }: PetProps) => (
  <AnimatedImage
    imageInfo={reactions[petType]}
    isLoop={isLoop}
    finishedEvent={onCalm}
    style={[styles.pet, petType === PetType.Incorrect && styles.raised, style]}
  />
)

const styles = StyleSheet.create({
  pet: { position: 'absolute', bottom: 0, left: size(30), width: size(180), height: size(180) },
  raised: { bottom: size(6) },
})
