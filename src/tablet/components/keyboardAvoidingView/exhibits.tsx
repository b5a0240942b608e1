/*
 * Sets a text field far down with a large top margin, so that an on-screen keyboard can cover it
 * and the lift, with room kept below, can be seen.
 */
import type { Exhibit } from '@/workbench/exhibits'
import { TextInput } from '../text'
import { size, theme } from '../theme'
import { KeyboardAvoidingView } from '.'

const field = {
  width: size(320),
  marginTop: size(600),
  padding: size(16),
  borderRadius: theme.radius_md,
  backgroundColor: theme.fill_base,
}

export const exhibits: Exhibit[] = [
  {
    name: 'KeyboardAvoidingView',
    show: () => (
      <KeyboardAvoidingView offsetY={size(80)}>
        <TextInput placeholder="Write here" style={field} />
      </KeyboardAvoidingView>
    ),
  },
]
