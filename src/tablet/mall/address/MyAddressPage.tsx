import { useNavigation } from '@react-navigation/native'
import { sortBy } from 'es-toolkit'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useTexts } from '@/i18n'
import { Alert, AlertType } from '../../components/alert'
import { Button } from '../../components/button'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'
import type { Navigation, RouteParams } from '../../routes'
import { AddressDefaultStatus } from '../ids'
import { MallPage, MallPanel } from '../MallPage'
import { whileCovered } from '../whileCovered'
import { addressListModel, deleteAddress } from './addressModels'
import { AddAddressRow, AddressLines } from './parts'

/** Where gifts can go. A press on an address chooses it. */
const MyAddressPage = ({ changeAddressCallback }: RouteParams['MyAddressPage']) => {
  const t = useTexts()
  const { navigate, goBack, isFocused } = useNavigation<Navigation>()
  const addresses = sortBy(addressListModel.use(), [({ isDefault }) => -isDefault])

  const choose = (id: number) => {
    changeAddressCallback?.(id)
    if (isFocused()) goBack()
  }
  const askToDelete = (id: number) =>
    Alert.show({
      type: AlertType.Despair,
      content: t('mall:deleteAddressConfirm'),
      buttons: [
        { text: t('common:cancel') },
        { text: t('common:confirm'), onPress: () => void whileCovered(() => deleteAddress(id)) },
      ],
    })

  return (
    <MallPage title={t('mall:addressPageTitle')}>
      <MallPanel>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
          {addresses.map((address) => (
            <View key={address.id} style={styles.row}>
              <Touchable style={styles.address} onPress={() => choose(address.id)}>
                <AddressLines address={address} separator=" " />
              </Touchable>
              <Button
                title={t('mall:edit')}
                style={styles.button}
                titleStyle={styles.buttonText}
                onPress={() => navigate('NewAddressPage', { addressId: address.id })}
              />
              {address.isDefault !== AddressDefaultStatus.Yes && (
                <Button
                  title={t('mall:deleteAddress')}
                  style={styles.button}
                  titleStyle={styles.buttonText}
                  onPress={() => askToDelete(address.id)}
                />
              )}
            </View>
          ))}
          <AddAddressRow onPress={() => navigate('NewAddressPage')} />
        </ScrollView>
      </MallPanel>
    </MallPage>
  )
}

export default MyAddressPage

const styles = StyleSheet.create({
  list: { paddingHorizontal: size(80), paddingVertical: size(16) },
  row: {
    minHeight: size(120),
    flexDirection: 'row',
    alignItems: 'center',
    gap: size(12),
    borderBottomWidth: theme.border_width_sm / 2,
    borderBottomColor: theme.border_color,
  },
  address: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  button: {
    minWidth: size(80),
    height: size(40),
    paddingHorizontal: size(16),
    borderWidth: theme.border_width_sm,
    borderColor: theme.faint_color,
    borderRadius: size(20),
  },
  buttonText: { color: theme.text_color_normal, fontSize: theme.font_size_md },
})
