import { StyleSheet, View } from 'react-native'
import type { TaskItem } from '@/core/models/studentTasks'
import { useTexts } from '@/i18n'
import { Picture } from '../../components/picture'
import { Text } from '../../components/text'
import { size, theme } from '../../components/theme'
import { Touchable } from '../../components/touchable'

type TaskStripRowProps = { item: TaskItem; hasDivider: boolean; onPress(): void }

/** A task as a banner, which can be touched anywhere. */
export const TaskStripRow = ({ item, hasDivider, onPress }: TaskStripRowProps) => {
  const t = useTexts()
  return (
    <>
      <Touchable style={styles.strip} onPress={onPress}>
        <Picture source={item.image} resizeMode="cover" contentPosition="right" style={StyleSheet.absoluteFill} />
        <Text bold style={styles.title}>
          {t(item.title)}
        </Text>
        <Text style={styles.subtitle}>{t(item.subtitle, item.subtitleParams)}</Text>
      </Touchable>
      {hasDivider && <View style={styles.divider} />}
    </>
  )
}

const styles = StyleSheet.create({
  strip: {
    height: size(96),
    justifyContent: 'center',
    gap: size(4),
    overflow: 'hidden',
    marginVertical: size(10),
    paddingHorizontal: size(24),
    borderRadius: size(20),
  },
  title: { color: theme.text_color_strong, fontSize: size(22) },
  subtitle: { color: theme.text_color_normal, fontSize: theme.font_size_md },
  divider: { height: 1, backgroundColor: theme.line_color, marginVertical: size(4) },
})
