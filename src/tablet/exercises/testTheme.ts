import { GothamFont, size, theme } from '../components/theme'

const whole = (design: number) => Math.floor(size(design))

/** The measures and colours that all questions share, beside the app's own theme. */
export const testTheme = {
  contentColor: theme.fill_base,
  active_opacity: 0.8,
  content_width: whole(1032),
  content_Height: whole(650),
  content_horizontal: whole(40),
  footer_button_width: size(300),
  footer_button_height: size(64),
  sound_button_opacity: 0.61,

  text_color_inverse: theme.text_color_inverse,
  text_color_strong: theme.text_color_strong,
  text_color_medium: theme.text_color_medium,
  text_color_normal: theme.text_color_normal,
  text_color_weak: theme.text_color_weak,
  text_color_disabled: theme.text_color_disabled,

  sentence_font_size: size(26),
  sentence_font_family: GothamFont.bold,
  sentence_letter_spacing: size(-1),
  option_text_font_size: size(24),
  option_text_font_family: GothamFont.normal,
  text_letter_spacing: size(-0.8),

  instruction_color: theme.text_color_strong,
  instruction_font_size: size(24),
  instruction_font_size_cn: size(22),
  instruction_letter_spacing_cn: size(-0.4),

  option_border_color: theme.faint_color,
  option_border_opacity: 0.3,
  option_text_opacity_color: theme.faint_color,

  spelling_word_bg_color_normal: 'rgba(50, 205, 255, 0.1)',
  spelling_word_bg_color_normal_adult: 'rgba(92, 125, 254, 0.08)',
  spelling_word_bg_color_correct: 'rgba(110, 201, 128, 0.12)',
  spelling_word_bg_color_incorrect: 'rgba(255, 111, 111, 0.12)',
  spelling_word_color_normal: theme.text_color_strong,
  spelling_word_color_correct: '#6EC980',
  spelling_word_color_incorrect: theme.errorColor,

  recognition_record_button_bg_size: size(122),
  recognition_record_button_size: size(100),
  dialogue_section_max_width: size(342),
  dialogue_section_max_width_full: size(600),
  dialogue_sentence_font_size: size(24),
  result_options_section_margin_bottom: size(20),
} as const
