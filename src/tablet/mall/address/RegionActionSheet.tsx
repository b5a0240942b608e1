import { useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { deviceBus } from '@/core/events'
import { useTexts } from '@/i18n'
import { Button } from '../../components/button'
import { Icon, icons } from '../../components/icon'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import { BottomSheet } from '../BottomSheet'
import { chooseRegion, listRegions, popularCities, type RegionChoice, startRegion } from './regions'

type Params = { provinceParams: string; cityParams: string; districtParams: string }

/** A region of China. Choosing its district says so to whoever listens, and that takes the sheet away. */
export const RegionActionSheet = ({ onClose, ...params }: Params & { onClose(): void }) => {
  const t = useTexts()
  return (
    <BottomSheet label={t('mall:areaSelectTitle')} duration={400} style={styles.sheet} onHide={onClose}>
      {() => <RegionSelector {...params} />}
    </BottomSheet>
  )
}

const stepTitles = ['mall:provinceTips', 'mall:cityTips', 'mall:districtTips'] as const

const RegionSelector = ({ provinceParams: province, cityParams: city, districtParams: district }: Params) => {
  const t = useTexts()
  const [choice, setChoice] = useState(() => startRegion({ province, city, district }))
  const { step } = choice
  const choose = (name: string) => {
    const { step: _, ...region } = chooseRegion(choice, name)
    setChoice(chooseRegion(choice, name))
    if (step === 2) deviceBus.emit('EVENT_SELECT_ADDRESS', region)
  }
  return (
    <>
      <View style={styles.bar}>
        <Text bold style={styles.title} accessibilityRole="header">
          {t('mall:areaSelectTitle')}
        </Text>
        {step > 0 && (
          <Icon
            source={icons.ic_page_back_sm}
            label={t('spoken:back')}
            style={styles.back}
            onPress={() => setChoice({ ...choice, step: step - 1 })}
          />
        )}
      </View>
      {choice.province ? (
        <RegionSteps choice={choice} onClickStep={(next) => setChoice({ ...choice, step: next })} />
      ) : (
        <PopularCities setHotCity={(city, province) => setChoice({ step: 2, province, city, district: '' })} />
      )}
      <Text style={styles.listTitle}>{t(stepTitles[step] ?? stepTitles[0])}</Text>
      <RegionList key={`${step}${choice.province}${choice.city}`} choice={choice} onClickItem={choose} />
    </>
  )
}

const PopularCities = ({ setHotCity }: { setHotCity(city: string, province: string): void }) => {
  const t = useTexts()
  return (
    <View style={styles.head}>
      <Text style={styles.listTitle}>{t('mall:popularCityTitle')}</Text>
      <View style={styles.cities}>
        {popularCities.map(({ city, province }) => (
          <Button
            key={city}
            title={city}
            style={styles.city}
            titleStyle={styles.cityText}
            onPress={() => setHotCity(city, province)}
          />
        ))}
      </View>
    </View>
  )
}

/** What has been chosen, from the province down, and what is asked for next. A press goes back to it. */
const RegionSteps = ({ choice, onClickStep }: { choice: RegionChoice; onClickStep(step: number): void }) => {
  const t = useTexts()
  const { province, city, district, step } = choice
  const steps = city ? [province, city, district || t('mall:districtRequiredMsg')] : [province, t('mall:cityRequiredMsg')]
  return (
    <View style={styles.head}>
      {steps.map((text, index) => {
        const isLast = index === steps.length - 1
        return (
          <Touchable key={index} style={styles.step} onPress={() => onClickStep(index)} aria-current={index === step && 'step'}>
            {!isLast && <View style={styles.link} />}
            <View style={[styles.dot, isLast && styles.hollow]} />
            <Text style={[styles.name, index === step && styles.highlight]}>{text}</Text>
          </Touchable>
        )
      })}
    </View>
  )
}

const RegionList = ({ choice, onClickItem }: { choice: RegionChoice; onClickItem(name: string): void }) => {
  const chosen = [choice.province, choice.city, choice.district][choice.step]
  return (
    <ScrollView style={styles.list} showsVerticalScrollIndicator={false}>
      {listRegions(choice).flatMap(({ letter, names }) =>
        names.map((name, index) => (
          <Touchable
            key={name}
            style={styles.row}
            onPress={() => onClickItem(name)}
            accessibilityLabel={name}
            aria-selected={name === chosen}
          >
            {!!letter && <Text style={styles.letter}>{index === 0 && letter}</Text>}
            <Text style={[styles.name, name === chosen && styles.highlight]}>{name}</Text>
          </Touchable>
        )),
      )}
    </ScrollView>
  )
}

const dot = size(10)
const styles = StyleSheet.create({
  sheet: { height: size(560), paddingHorizontal: size(48) },
  bar: { height: size(72), alignItems: 'center', justifyContent: 'center' },
  title: { color: theme.text_color_strong, fontSize: theme.font_size_xxl },
  back: { position: 'absolute', left: size(-24), width: size(48), height: size(48), padding: size(10) },
  head: { height: size(152) },
  cities: { flexDirection: 'row', flexWrap: 'wrap', gap: size(10) },
  city: { width: size(120), height: size(40), borderRadius: size(20), backgroundColor: theme.line_color },
  cityText: { color: theme.text_color_medium, fontSize: theme.font_size_lg },
  step: { height: size(44), flexDirection: 'row', alignItems: 'center', gap: size(16) },
  dot: { width: dot, height: dot, borderRadius: dot / 2, backgroundColor: theme.brandPrimary },
  hollow: { borderWidth: size(2), borderColor: theme.brandPrimary, backgroundColor: theme.fill_base },
  link: {
    position: 'absolute',
    top: size(22),
    left: dot / 2 - size(1),
    width: size(2),
    height: size(44),
    backgroundColor: theme.brandPrimary,
  },
  listTitle: { marginBottom: size(12), color: theme.text_color_normal, fontSize: theme.font_size_md },
  list: { height: size(270), flexGrow: 0 },
  row: { height: size(48), flexDirection: 'row', alignItems: 'center' },
  letter: { width: size(40), color: theme.text_color_normal, fontSize: theme.font_size_lg },
  name: { color: theme.text_color_medium, fontSize: theme.font_size_xl },
  highlight: { color: theme.brandPrimary },
})
