import { StyleSheet, View } from 'react-native'
import Svg, { G, Path, Text, TextPath } from 'react-native-svg'
import { size, TangYuanTianDongFont } from '../../components/theme'

const titleLine =
  'M0.855029494 41.1666954C47.2805368 23.1666954 93.8266238 14.1666954 140.49329 14.1666954C187.159957 14.1666954 233.947203 23.1666954 280.855029 41.1666954'
const subTitleLine = 'M34 71C67.7910618 57 102.612216 50 138.463462 50C174.314709 50 211.160221 57 249 71'

type CurvedTitleProps = { title: string; subTitle: string }

/** A lesson's level and name, bent like the edge of the board that they stand on. */
export const CurvedTitle = ({ title, subTitle }: CurvedTitleProps) => (
  <View style={styles.title}>
    <Svg width={size(500)} height={size(180)} viewBox="0 0 500 180">
      <Path id="title" d={titleLine} fill="none" />
      <Path id="subTitle" d={subTitleLine} fill="none" />
      <G x={110} y={40}>
        <Text {...TangYuanTianDongFont} fill="#F8B62D" fontSize={38} textAnchor="middle">
          <TextPath href="#title" startOffset={140}>
            {title}
          </TextPath>
        </Text>
      </G>
      <G x={106} y={40}>
        <Text {...TangYuanTianDongFont} fill="#8FC31F" fontSize={32} textAnchor="middle">
          <TextPath href="#subTitle" startOffset={110}>
            {subTitle}
          </TextPath>
        </Text>
      </G>
    </Svg>
  </View>
)

const styles = StyleSheet.create({ title: { position: 'absolute', bottom: size(480), left: 0 } })
