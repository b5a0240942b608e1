import { StyleSheet, View } from 'react-native'
import ground from '@/static/home/user_center_ground.svg'
import { BasePage, type BasePageProps } from '../components/page'
import { size, theme } from '../components/theme'

/** The pages of the user centre: a white panel on a light ground. */
export const UserCenterFrame = ({ title, isAdultStyle, children, ...page }: { title: string } & BasePageProps) => (
  <BasePage
    isAdultStyle={isAdultStyle}
    backgroundProps={{ color: '#F3F5F9', image: isAdultStyle ? undefined : ground }}
    navBarProps={{ title, fixed: false }}
    spinType="system"
    showContent
    contentContainerStyle={styles.content}
    {...page}
  >
    <View style={[styles.panel, isAdultStyle ? styles.adult : styles.kid]}>{children}</View>
  </BasePage>
)

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  panel: {
    flexShrink: 1,
    width: size(760),
    marginBottom: size(24),
    backgroundColor: theme.fill_base,
    boxShadow: '0 8px 28px rgba(43, 58, 122, 0.06)',
  },
  kid: { paddingHorizontal: size(40), paddingVertical: size(32), borderRadius: size(36) },
  adult: { marginTop: size(24), paddingHorizontal: size(32), paddingVertical: size(28), borderRadius: size(12) },
})
