import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'
import { FIREBASE_SCREEN_GALLERY_MATERIAL } from '@/core/analytics'
import { useFetch } from '@/core/useFetch'
import { useTexts } from '@/i18n'
import { Loop } from '@/platform/loop'
import painter from '@/static/theatre/painter.svg'
import stage from '@/static/theatre/stage.svg'
import standLight from '@/static/theatre/stand_light.svg'
import standShadow from '@/static/theatre/stand_shadow.svg'
import { BasePage } from '../../components/page'
import { Picture } from '../../components/picture'
import { size } from '../../components/theme'
import { Toast } from '../../components/toast'
import { Touchable } from '../../components/touchable'
import { getCategorySource } from './categories'
import { DraggablePet } from './DraggablePet'
import { materialExhibitionModel, type ShownCategory } from './materialExhibitionModel'

type CategoryCellProps = {
  category: ShownCategory /** Every second one stands in the row behind. */
  isBehind: boolean
  onPress(): void
}

const CategoryCell = ({ category: { id, name, locked }, isBehind, onPress }: CategoryCellProps) => {
  const source = getCategorySource(id)
  return (
    <Touchable givesWay style={[styles.cell, isBehind && styles.behind]} onPress={onPress} accessibilityLabel={name}>
      <Loop duration={5188} at={[0, 0.5, 1]} y={[size(10), size(-10), size(10)]}>
        <Picture source={locked ? source.lock : source.body} style={styles.figure} />
      </Loop>
      <View style={styles.light}>{!locked && <Picture source={standLight} style={StyleSheet.absoluteFill} />}</View>
      <Picture source={source.basic} style={styles.stand} />
      <Picture source={standShadow} style={styles.shadow} />
    </Touchable>
  )
}

/** Who lives in the house of materials: a figure for each kind that the learner has met. */
export default function MaterialPage() {
  const t = useTexts()
  const navigation = useNavigation()
  const categories = materialExhibitionModel.use()
  const load = useFetch(() => materialExhibitionModel.getList())
  const open = ({ locked }: ShownCategory, listIndex: number) => {
    if (locked) return Toast.show(t('gallery:lockedTips'))
    Toast.hide()
    navigation.navigate('TheatrePage', { listIndex })
  }
  return (
    <BasePage
      backgroundProps={{ color: '#FFC29D' }}
      navBarProps={{ onlyLeftButton: true }}
      load={load}
      firebaseScreen={FIREBASE_SCREEN_GALLERY_MATERIAL}
    >
      <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false} contentContainerStyle={styles.stage}>
        <Picture source={stage} resizeMode="cover" style={StyleSheet.absoluteFill} />
        {categories.map((category, index) => (
          <CategoryCell key={category.id} category={category} isBehind={index % 2 === 0} onPress={() => open(category, index)} />
        ))}
      </ScrollView>
      <DraggablePet source={painter} width={size(200)} height={size(200)} left={size(50)} bottom={size(47)} />
    </BasePage>
  )
}

const styles = StyleSheet.create({
  stage: { minWidth: Math.max(size(1800)), height: '100%', alignItems: 'flex-end', paddingHorizontal: size(30) },
  cell: { width: size(250), height: size(468), marginHorizontal: size(20) },
  behind: { marginBottom: size(150) },
  figure: { width: size(250), height: size(250) },
  light: { height: size(52), marginTop: size(-22) },
  stand: { width: size(250), height: size(50) },
  shadow: { width: size(250), height: size(49), marginTop: size(-32), zIndex: -1 },
})
