import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { size } from '../components/theme'

/** The lines of a form, one below the other. */
export const Form = ({ children }: { children: ReactNode }) => <View style={styles.form}>{children}</View>

/** Two things on one line, at its ends. */
export const FormRow = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>

const styles = StyleSheet.create({
  form: { gap: size(20) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
})
