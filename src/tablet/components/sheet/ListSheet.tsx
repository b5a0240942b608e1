import { StyleSheet } from 'react-native'
import tick from '@/static/icons/check_on.svg'
import tickAdult from '@/static/icons/check_on_adult.svg'
import { openOverlay } from '../overlay'
import { Picture, type PictureSource } from '../picture'
import { Text } from '../text'
import { size, theme } from '../theme'
import { Touchable } from '../touchable'
import { Sheet } from './Sheet'

type ListSheetOptions = {
  title: string
  /** Else a row closes it. */
  hasHeader?: boolean
  rows: { text: string; picture?: PictureSource; isChosen?: boolean; onPress?(): void }[]
  isAdultStyle?: boolean
  /** Choosing a row does not close the sheet. */
  staysOpen?: boolean
  closesOutside?: boolean
}

/** A few lines to choose from, above everything. */
export const ListSheet = {
  show: ({ title, hasHeader = true, rows, isAdultStyle, staysOpen, closesOutside }: ListSheetOptions) =>
    openOverlay((onHide) => (
      <Sheet {...{ title, hasHeader, isAdultStyle, closesOutside }} style={!hasHeader && styles.rowsAlone} onHide={onHide}>
        {(close) =>
          rows.map(({ text, picture, isChosen, onPress }, index) => {
            const choose = () => {
              if (staysOpen || close()) onPress?.()
            }
            return (
              <Touchable
                key={text}
                style={[styles.row, (hasHeader || index > 0) && styles.line]}
                onPress={choose}
                aria-selected={isChosen}
              >
                {!!picture && <Picture source={picture} style={styles.picture} />}
                <Text style={styles.text}>{text}</Text>
                {isChosen && <Picture source={isAdultStyle ? tickAdult : tick} style={styles.tick} />}
              </Touchable>
            )
          })
        }
      </Sheet>
    )),
}

const styles = StyleSheet.create({
  rowsAlone: { paddingTop: size(16), paddingBottom: size(16) },
  row: {
    minHeight: size(60),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  line: { borderTopWidth: size(1), borderTopColor: theme.line_color },
  picture: { width: size(48), height: size(48), marginRight: size(20) },
  text: { flex: 1, color: theme.text_color_medium, fontSize: theme.font_size_xl },
  tick: { width: size(26), height: size(26) },
})
