import type { Exhibit } from '@/workbench/exhibits'
import { TextInput } from '../text'
import { screenScale, theme } from '../theme'
import { KeyboardAvoidingView } from '.'

const field = {
  width: 320 * screenScale,
  marginTop: 600 * screenScale,
  padding: 16 * screenScale,
  borderRadius: theme.radius_md,
  backgroundColor: theme.fill_base,
}

export const exhibits: Exhibit[] = [
  {
    name: 'KeyboardAvoidingView',
    show: () => (
      <KeyboardAvoidingView offsetY={80 * screenScale}>
        <TextInput placeholder="Write here" style={field} />
      </KeyboardAvoidingView>
    ),
  },
]
