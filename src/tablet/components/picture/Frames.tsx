import { StyleSheet } from 'react-native'
import { Picture } from '.'

/** Pictures that take turns. All of them are there, so that none has to load while the last one still shows. */
export const Frames = ({ pictures, shown }: { pictures: number[]; shown: number }) =>
  pictures.map((picture, index) => (
    <Picture key={picture} source={picture} style={[StyleSheet.absoluteFill, index !== shown && styles.hidden]} />
  ))

const styles = StyleSheet.create({ hidden: { opacity: 0 } })
