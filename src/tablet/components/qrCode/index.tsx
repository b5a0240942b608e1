import { lazy, Suspense } from 'react'
import { View } from 'react-native'
import { useTexts } from '@/i18n'

const Code = lazy(() => import('react-native-qrcode-svg'))

/** The QR code of a text. Nothing shows while there is no text, or one that is too long for a code. */
export const QRCode = ({ value, size }: { value?: string; size: number }) => {
  const t = useTexts()
  return (
    <View style={{ width: size, height: size }} role="img" aria-label={t('spoken:qrCode')}>
      {!!value && (
        <Suspense>
          <Code value={value} size={size} onError={() => {}} />
        </Suspense>
      )}
    </View>
  )
}
