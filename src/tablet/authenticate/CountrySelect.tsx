import { useEffect, useRef, useState } from 'react'
import { Animated, Keyboard, ScrollView, StyleSheet } from 'react-native'
import { tokenModel } from '@/core/account/tokenModel'
import { getCountry, getCountryList, getKeyFromCountry, getNativeCountry, setCountryByStorage, useTexts } from '@/i18n'
import foldArrow from '@/static/icons/arrow_fold.svg'
import globe from '@/static/icons/globe.svg'
import { Picture } from '../components/picture'
import { useBackKey } from '../components/popIn'
import { Text } from '../components/text'
import { size, theme } from '../components/theme'
import { Outside, Touchable } from '../components/touchable'

const rowHeight = size(44)
const shownRows = 9.5
const duration = 200

/** The country decides how a learner signs in. The choice holds for the visit, and for good once a login has succeeded. */
export const CountrySelect = ({ onChange }: { onChange(countryKey: string): void }) => {
  const t = useTexts()
  const [country, setCountry] = useState(getCountry)
  const [isOpen, setIsOpen] = useState(false)
  const progress = useRef(new Animated.Value(0)).current
  const list = useRef<ScrollView>(null)
  const countries = getCountryList(getNativeCountry())
  const place = countries.findIndex((row) => row.country === country.country)

  useEffect(() => {
    const before = getKeyFromCountry()
    return () => {
      if (!tokenModel.isLogin()) setCountryByStorage(before)
    }
  }, [])

  useEffect(() => {
    const moving = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration,
      delay: isOpen ? 0 : 100,
      useNativeDriver: false,
    })
    moving.start()
    const scrolling = setTimeout(() => {
      if (isOpen && place >= 9) list.current?.scrollTo({ y: 9 * rowHeight, animated: false })
    }, duration)
    return () => {
      moving.stop()
      clearTimeout(scrolling)
    }
  }, [progress, isOpen, place])

  useEffect(() => {
    const keyboard = Keyboard.addListener('keyboardDidShow', () => setIsOpen(false))
    return () => keyboard.remove()
  }, [])

  useBackKey(() => setIsOpen(false), { isActive: isOpen })

  const toggle = () => {
    Keyboard.dismiss()
    setIsOpen(!isOpen)
  }
  const choose = (key: string) => {
    setCountryByStorage(key)
    setCountry(getCountry())
    onChange(key)
    toggle()
  }

  const turn = progress.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  return (
    <>
      {isOpen && <Outside style={styles.outside} onPress={toggle} />}
      <Touchable style={styles.box} onPress={toggle} aria-expanded={isOpen} testID="country">
        <Picture source={globe} style={styles.globe} />
        <Text style={styles.name} numberOfLines={1}>
          {t(country.name)}
        </Text>
        <Animated.View style={{ transform: [{ rotate: turn }] }}>
          <Picture source={foldArrow} style={styles.arrow} />
        </Animated.View>
      </Touchable>
      <Animated.View
        style={[
          styles.list,
          {
            height: progress.interpolate({ inputRange: [0, 1], outputRange: [0, shownRows * rowHeight] }),
            opacity: progress.interpolate({ inputRange: [0, 0.8, 1], outputRange: [0, 0, 1] }),
            pointerEvents: isOpen ? 'auto' : 'none',
          },
        ]}
      >
        <ScrollView ref={list} tabIndex={-1} aria-hidden={!isOpen}>
          {countries.map(({ country: key, name }) => (
            <Touchable key={key} style={styles.row} onPress={() => choose(key)} disabled={!isOpen}>
              <Text style={[styles.rowText, key === country.country && styles.chosen]}>{t(name)}</Text>
            </Touchable>
          ))}
        </ScrollView>
      </Animated.View>
    </>
  )
}

const width = size(240)
const styles = StyleSheet.create({
  outside: { zIndex: 20 },
  box: {
    position: 'absolute',
    zIndex: 22,
    top: size(28),
    right: size(36),
    width,
    height: size(48),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: size(16),
    borderRadius: size(24),
    backgroundColor: theme.fill_base,
  },
  globe: { width: size(24), height: size(24) },
  name: { flex: 1, marginHorizontal: size(10), color: theme.text_color_medium, fontSize: theme.font_size_md },
  arrow: { width: size(20), height: size(20) },
  list: {
    position: 'absolute',
    zIndex: 21,
    top: size(84),
    right: size(36),
    width,
    overflow: 'hidden',
    borderRadius: size(12),
    backgroundColor: theme.fill_base,
    boxShadow: '0 8px 28px rgba(43, 58, 122, 0.16)',
  },
  row: { height: rowHeight, justifyContent: 'center', paddingHorizontal: size(20) },
  rowText: { color: theme.text_color_medium, fontSize: theme.font_size_md },
  chosen: { color: theme.adultPrimary },
})
