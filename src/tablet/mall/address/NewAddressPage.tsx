import { useNavigation } from '@react-navigation/native'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { Keyboard, StyleSheet, type TextInputProps, View } from 'react-native'
import { validate } from '@/core/constants/validation'
import { deviceBus } from '@/core/events'
import { toPhone } from '@/core/utils'
import { useTexts } from '@/i18n'
import { Button } from '../../components/button'
import { Icon, icons } from '../../components/icon'
import { KeyboardAvoidingView } from '../../components/keyboardAvoidingView'
import { type OverlayHandle, showOverlay } from '../../components/overlay'
import { Switch } from '../../components/switch'
import { Text, TextInput } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { AddressDefaultStatus } from '../ids'
import { MallPage, MallPanel } from '../MallPage'
import { whileCovered } from '../whileCovered'
import { addressListModel, type MallAddress, saveAddress } from './addressModels'
import { RegionActionSheet } from './RegionActionSheet'

const emptyAddress: MallAddress = {
  id: 0,
  name: '',
  mobile: '',
  province: '',
  city: '',
  district: '',
  address: '',
  isDefault: AddressDefaultStatus.No,
}
const isWhole = ({ name, mobile, province, city, district, address }: MallAddress) =>
  [name, mobile, province, city, district, address].every((text) => text.trim())

const Row = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.row}>
    <Text style={styles.label}>{`${label}：`}</Text>
    {children}
  </View>
)
const Field = (props: TextInputProps) => (
  <TextInput
    {...props}
    placeholderTextColor={theme.text_color_disabled}
    accessibilityLabel={props.placeholder}
    returnKeyType="done"
    style={styles.input}
  />
)

/** The region's sheet goes with the page, and when a region has been chosen. */
const useRegionSheet = (onChoose: (region: Pick<MallAddress, 'province' | 'city' | 'district'>) => void) => {
  const sheet = useRef<OverlayHandle>(undefined)
  const choose = useRef(onChoose).current
  useEffect(() => {
    const close = () => sheet.current?.destroy()
    const stop = deviceBus.on('EVENT_SELECT_ADDRESS', (region) => {
      close()
      choose(region)
    })
    return () => {
      stop()
      close()
    }
  }, [choose])
  return ({ province, city, district }: MallAddress) => {
    Keyboard.dismiss()
    sheet.current?.destroy()
    const params = { provinceParams: province, cityParams: city, districtParams: district }
    sheet.current = showOverlay(<RegionActionSheet {...params} onClose={() => sheet.current?.destroy()} />)
  }
}

/** A new address, or one that has changed. */
const NewAddressPage = ({ addressId = emptyAddress.id }: { addressId?: number }) => {
  const t = useTexts()
  const { goBack } = useNavigation()
  const known = addressListModel.use((addresses) => addresses.find(({ id }) => id === addressId))
  // The list may come after the page, and again: it takes nothing away that was typed.
  const [typed, setTyped] = useState<Partial<MallAddress>>({})
  // An old address may lack something.
  const form = { ...emptyAddress, id: addressId, ...known, ...typed }
  const set = (change: Partial<MallAddress>) => setTyped((last) => ({ ...last, ...change }))
  const openRegions = useRegionSheet(set)

  const save = () => {
    const error = validate('mobile', form.mobile)
    if (error) return Toast.show(t(error))
    whileCovered(async () => {
      await saveAddress(form)
      addressListModel.getAddressList(false)
      goBack()
    })
  }

  const region = form.province && [form.province, form.city, form.district].join(' ')
  return (
    <MallPage title={t('mall:addressPageTitle')}>
      <MallPanel>
        <KeyboardAvoidingView offsetY={size(24)} style={styles.form}>
          <Row label={t('mall:receiver')}>
            <Field placeholder={t('mall:receiverPlaceholder')} value={form.name} onChangeText={(name) => set({ name })} />
          </Row>
          <Row label={t('mall:mobile')}>
            <Field
              placeholder={t('mall:mobilePlaceholder')}
              keyboardType="phone-pad"
              value={form.mobile}
              onChangeText={(text) => set({ mobile: toPhone(text, form.mobile, 86, 11) })}
            />
          </Row>
          <Row label={t('mall:area')}>
            <Touchable style={styles.region} onPress={() => openRegions(form)}>
              <Text numberOfLines={1} style={[styles.regionText, !region && styles.placeholder]}>
                {region || t('mall:areaPlaceholder')}
              </Text>
              <Icon source={icons.ic_arrow_right} style={styles.arrow} />
            </Touchable>
          </Row>
          <Row label={t('mall:addressDetail')}>
            <Field
              placeholder={t('mall:addressDetailPlaceholder')}
              value={form.address}
              onChangeText={(address) => set({ address })}
            />
          </Row>
          <Row label={t('mall:defaultSetting')}>
            <Switch
              label={t('mall:defaultSetting')}
              value={form.isDefault === AddressDefaultStatus.Yes}
              onValueChange={(isOn) => set({ isDefault: isOn ? AddressDefaultStatus.Yes : AddressDefaultStatus.No })}
              onTintColor={theme.brandPrimary}
              tintColor={theme.border_color}
            />
          </Row>
          <Button large title={t('mall:save')} disabled={!isWhole(form)} style={styles.save} onPress={save} />
        </KeyboardAvoidingView>
      </MallPanel>
    </MallPage>
  )
}

export default NewAddressPage

const styles = StyleSheet.create({
  form: { flex: 1, paddingHorizontal: size(80), paddingVertical: size(16) },
  row: {
    height: size(88),
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: theme.border_width_sm / 2,
    borderBottomColor: theme.border_color,
  },
  label: { width: size(160), color: theme.text_color_strong, fontSize: theme.font_size_xl },
  input: { flex: 1, minWidth: 0, height: '100%', color: theme.text_color_medium, fontSize: theme.font_size_xl },
  region: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center' },
  regionText: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl },
  placeholder: { color: theme.text_color_disabled },
  arrow: { width: size(24), height: size(24) },
  save: { alignSelf: 'center', marginTop: size(48) },
})
