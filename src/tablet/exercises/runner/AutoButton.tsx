/*
 * Draws the settings button in the corner of a test, together with its guide bubble and, after a
 * press, the panel of switches. The settings come from the page and pass straight through to the
 * panel; the state kept here is whether that panel is open.
 */
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { eventEmitter } from '@/core/events'
import { useTexts } from '@/i18n'
import settingsIcon from '@/static/test/settings.svg'
import settingsIconAdult from '@/static/test/settings_adult.svg'
import { Icon } from '../../components/icon'
import { size } from '../../components/theme'
import { AutoGuide } from './AutoGuide'
import { AutoPanel } from './AutoPanel'
import type { AutoSettings } from './useAutoSettings'

type AutoButtonProps = { settings: AutoSettings; isAdultStyle: boolean }

/** Opens what can be set for all tests. */
export const AutoButton = ({ settings, isAdultStyle }: AutoButtonProps) => {
  const t = useTexts()
  const [isOpen, setIsOpen] = useState(false)
  // The guide keeps its own visibility, so an event tells it to go. The panel is mounted anew at
  // each opening, and no state inside it outlasts a closing.
  const open = () => {
    eventEmitter.emit('EVENT_TEST_HIDE_AUTO_GUIDE')
    setIsOpen(true)
  }
  return (
    <>
      <AutoGuide isAdultStyle={isAdultStyle} />
      <Icon
        source={isAdultStyle ? settingsIconAdult : settingsIcon}
        label={t('userCenter:settings')}
        style={styles.button}
        activeOpacity={0.85}
        onPress={open}
      />
      {isOpen && <AutoPanel settings={settings} isAdultStyle={isAdultStyle} onHide={() => setIsOpen(false)} />}
    </>
  )
}

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    zIndex: 10,
    top: size(18),
    right: size(24),
    width: size(52),
    height: size(52),
  },
})
