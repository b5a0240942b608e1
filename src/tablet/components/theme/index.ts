import { size } from '@/platform/screen'

export { screenHeight, screenScale, screenWidth, size } from '@/platform/screen'
export * from './fonts'
export { isPale } from './isPale'

const scaled = (design: number) => Math.round(size(design))

export const theme = {
  brandPrimary: '#32CDFF',
  brandPink: '#FFC338',
  brandYellow: '#FFC900',
  brandGreen: '#4DD99F',
  brandOrange: '#FF714B',
  subPrimary: '#D4F1FA',
  /** The adult look's one colour. */
  adultPrimary: '#5C7DFE',
  /** The grounds of the homes and pages, in the two looks. */
  home_color: '#D3ECFF',
  page_color: '#92D5FD',
  adult_page_color: '#E6EBFF',
  /** How much of something is done, on its ring. */
  progress_color: '#69D26E',
  progress_ground: '#F3F3F3',
  disabledColor: '#C4C8D0',
  errorColor: '#FF6F6F',
  /** Calls to what can be done now, from left to right. */
  golden: ['#FFB764', '#FBC720'] as string[],
  fill_base: '#FFFFFF',
  fill_normal: '#F8F8F8',
  fill_quiet: '#F8F9FA',
  fill_field: '#F7F7F7',
  fill_soft: '#F7F8FA',
  /** Cards with words, and what can be chosen, in a child's look. */
  fill_card: '#F7FDFF',
  fill_choice: '#F4FCFF',
  /** What is over. */
  fill_past: '#F5F6F6',
  opacity_active: 0.85,
  button_primary_color: '#32CDFF',
  button_secondary_color: '#D4F1FA',
  radius_xs: scaled(4),
  radius_sm: scaled(6),
  radius_md: scaled(16),
  radius_lg: scaled(26),
  radius_xl: scaled(36),
  font_size_header: scaled(36),
  font_size_xxl: scaled(24),
  font_size_xl: scaled(20),
  font_size_lg: scaled(18),
  font_size_md: scaled(16),
  font_size_sm: scaled(14),
  line_height_lg: scaled(32),
  line_height_md: scaled(28),
  line_height_sm: scaled(24),
  font_weight: 'bold',
  text_color_inverse: '#FFFFFF',
  text_color_strong: '#282b31',
  text_color_medium: '#4b4f57',
  text_color_normal: '#676b75',
  text_color_weak: '#999ea8',
  text_color_disabled: '#b9bdc3',
  spacing_xs: scaled(4),
  spacing_sm: scaled(8),
  spacing_md: scaled(16),
  spacing_lg: scaled(24),
  spacing_xl: scaled(32),
  spacing_h: scaled(20),
  border_width_sm: size(1),
  border_width_md: size(2),
  border_color: '#E7E8EA',
  line_color: '#F2F3F4',
  divider_color: '#EEEEF0',
  /** Of what cannot be chosen. */
  faint_color: '#D3D5D9',
  /** What a page holds, on its coloured ground. */
  panel: { borderRadius: scaled(36), backgroundColor: '#FFFFFF' },
  fine_line: { backgroundColor: '#F2F3F4', height: 0.6 },
} as const
