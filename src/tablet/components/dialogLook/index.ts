import { StyleSheet } from 'react-native'
import { size, theme } from '../theme'

const createLook = (cardRadius: number, buttonRadius: number, colors: Record<'main' | 'other' | 'otherTitle', string>) => {
  const borderRadius = size(buttonRadius)
  return StyleSheet.create({
    card: { borderRadius: size(cardRadius), backgroundColor: theme.fill_base },
    main: { borderRadius, backgroundColor: colors.main },
    other: { borderRadius, backgroundColor: colors.other },
    otherTitle: { color: colors.otherTitle },
  })
}
const kid = createLook(36, 32, { main: theme.brandPrimary, other: theme.subPrimary, otherTitle: '#27BFFA' })
const adult = createLook(12, 12, { main: theme.adultPrimary, other: theme.line_color, otherTitle: theme.text_color_medium })

/** Dialogs look alike: a card with a `main` button to go on, and an `other` one to step back. */
export const getDialogLook = (isAdultStyle: boolean) => (isAdultStyle ? adult : kid)

/** The dimmed screen behind a dialog, which stands in its middle. */
export const { backdrop } = StyleSheet.create({
  backdrop: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
    cursor: 'auto',
  },
})
