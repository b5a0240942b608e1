import { useEffect, useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { deviceBus } from '@/core/events'
import { appIdModel } from '@/core/models/appIdModel'
import { getPrimaryColor } from '@/core/utils'
import { formatField, useTexts } from '@/i18n'
import { appPackage } from '@/platform/appPackage'
import { useNewest } from '@/platform/useNewest'
import { Button } from '../button'
import { backdrop, getDialogLook } from '../dialogLook'
import { type OverlayHandle, showOverlay } from '../overlay'
import { usePopIn } from '../popIn'
import { ProgressBar } from '../progressBar'
import { Text } from '../text'
import { size, theme } from '../theme'

type UpdateDialogOptions = {
  /** Where the package is. */
  url: string
  /** It cannot be put off any more. */
  force: boolean
  saveUpdateStorage(): void
  /** What is new, a line for each thing; without an English version everybody reads the Chinese one. */
  info?: string
  infoEn?: string
}

const ignore = () => {}
const getSecond = () => Math.floor(Date.now() / 1000)

/** A download that has been silent for so long has broken off, in milliseconds. */
const longestSilence = 30_000

/** How much of the package has come, at most one step a second; `onComplete` follows a second after the last piece. */
const useDownloadProgress = (download: number, onComplete: () => void, onBreakOff: () => void) => {
  const [progress, setProgress] = useState(0)
  const complete = useNewest(onComplete)
  const breakOff = useNewest(onBreakOff)
  useEffect(() => {
    if (!download) setProgress(0)
    if (!download || progress === 1) return
    const waiting = setTimeout(() => breakOff.current(), longestSilence)
    return () => clearTimeout(waiting)
  }, [download, progress])
  useEffect(() => {
    let lastSecond = getSecond()
    let installing: ReturnType<typeof setTimeout>
    const stop = deviceBus.on('EVENT_APP_DOWNLOAD_PROGRESS', ({ cur, total }) => {
      if (cur >= total) {
        clearTimeout(installing)
        installing = setTimeout(() => {
          setProgress(1)
          complete.current()
        }, 1000)
      } else if (getSecond() > lastSecond) {
        lastSecond = getSecond()
        setProgress(cur / total)
      }
    })
    return () => {
      stop()
      clearTimeout(installing)
    }
  }, [])
  return progress
}

type UpdateDialogProps = UpdateDialogOptions & { isAdultStyle: boolean; onHide(): void }

const UpdateDialog = ({ url, force, saveUpdateStorage, isAdultStyle, onHide, ...notes }: UpdateDialogProps) => {
  const t = useTexts()
  const [download, setDownload] = useState(0)
  const popIn = usePopIn(onHide, { delay: 200 })
  /** Whoever has to upgrade and hasn't is offered it again. */
  const offerAgain = () => setDownload(0)
  const install = () => appPackage.install().then(force ? offerAgain : close, offerAgain)
  const progress = useDownloadProgress(download, install, offerAgain)
  useEffect(() => {
    appPackage.discard().catch(ignore)
  }, [])

  const close = () => {
    if (force || !popIn.close(() => download && appPackage.cancel(download).catch(ignore))) return
    saveUpdateStorage()
  }
  const upgrade = () => appPackage.download(url).then(setDownload, ignore)

  const look = getDialogLook(isAdultStyle)
  const color = getPrimaryColor(!isAdultStyle)
  const info = notes[formatField('info', false)] || notes.info || t('appUpgrade:androidUpdateContent')
  return (
    <View style={backdrop}>
      <Animated.View
        ref={popIn.ref}
        style={[styles.box, look.card, popIn.style]}
        role="alertdialog"
        aria-modal
        aria-label={t(download ? 'appUpgrade:downloading' : 'appUpgrade:androidUpdateTitle')}
      >
        {download ? (
          <>
            <Text bold style={styles.title}>
              {t('appUpgrade:downloading')}
            </Text>
            <ProgressBar
              progress={progress}
              width={size(426)}
              height={size(11)}
              unfilledColor={theme.fill_quiet}
              color={color}
              progressColor={color}
              label={t('appUpgrade:downloading')}
            />
            <Text style={styles.line}>{`${Math.round(progress * 100)}%`}</Text>
            {!force && (
              <Button
                title={t('common:close')}
                titleStyle={[styles.buttonText, look.otherTitle]}
                style={[styles.wide, look.other]}
                onPress={close}
              />
            )}
          </>
        ) : (
          <>
            <Text bold style={styles.title}>
              {t('appUpgrade:androidUpdateTitle')}
            </Text>
            <View style={styles.info}>
              {info.split('\n').map((line, index) => (
                <Text key={index} style={styles.line}>
                  {line}
                </Text>
              ))}
            </View>
            <View style={[styles.buttons, force && styles.single]}>
              {!force && (
                <Button
                  title={t('codePush:updateLater')}
                  titleStyle={[styles.buttonText, look.otherTitle]}
                  style={[styles.half, look.other]}
                  onPress={close}
                />
              )}
              <Button
                title={t('appUpgrade:upgradeNow')}
                titleStyle={styles.buttonText}
                style={[styles.half, look.main]}
                onPress={upgrade}
              />
            </View>
          </>
        )}
      </Animated.View>
    </View>
  )
}

let shown: OverlayHandle | undefined

/** Offers a newer app, fetches it and hands it to the system's installer. */
export const UpdateDialogBox = {
  show: (options: UpdateDialogOptions) => {
    shown?.destroy()
    const dialog = showOverlay(
      <UpdateDialog {...options} isAdultStyle={!appIdModel.get().isMultiSubjectUser} onHide={() => dialog.destroy()} />,
      { isOfApp: true },
    )
    shown = dialog
  },
}

const styles = StyleSheet.create({
  box: { width: size(506), padding: size(40), alignItems: 'center' },
  title: { marginBottom: size(28), color: theme.text_color_strong, fontSize: theme.font_size_xxl, textAlign: 'center' },
  info: { minHeight: size(60), justifyContent: 'center' },
  line: {
    marginTop: size(8),
    color: theme.text_color_medium,
    fontSize: theme.font_size_xl,
    lineHeight: size(30),
    textAlign: 'center',
  },
  buttons: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between', marginTop: size(32) },
  single: { justifyContent: 'center' },
  buttonText: { fontSize: theme.font_size_xl },
  half: { width: size(200), height: size(64) },
  wide: { width: size(302), height: size(64), marginTop: size(28) },
})
