/*
 * Holds the fonts, colours and presets of chat text, and turns a stored background colour into
 * channels for `rgba()`. The list of colour keys is the source of the types, which in turn check
 * the defaults and the presets.
 */
import { palette } from './palette';

export const DEFAULT_MARKDOWN_FONT_SIZE = 18;
export const FONT_FAMILY_MONO = 'monospace';
export const MARK_HIGHLIGHT_BG = 'rgb(114,114,0)';
/**
 * With the default text size of 18, h4 is as large as body text, and h5 and h6 are smaller.
 */
export const HEADING_STYLES = {
  h1: { fontSize: 28, marginVertical: 12 },
  h2: { fontSize: 24, marginVertical: 10 },
  h3: { fontSize: 20, marginVertical: 8 },
  h4: { fontSize: 18, marginVertical: 6 },
  h5: { fontSize: 16, marginVertical: 4 },
  h6: { fontSize: 14, marginVertical: 4 },
} as const;

/**
 * A key added here also needs an entry in `CHAT_TEXT_COLOR_DEFAULTS`, even if it is undefined, or
 * the code doesn't compile. Presets may leave it out.
 */
export const CHAT_TEXT_COLOR_KEYS = ['narration', 'dialogue', 'thoughts', 'bold', 'tracker'] as const;
export type ChatTextColorKey = (typeof CHAT_TEXT_COLOR_KEYS)[number];
type ChatTextColors = Partial<Record<ChatTextColorKey, string>>;

/** Colours of chat text. Undefined means that the text has the colour of the text around it, as bold text does. */
export const CHAT_TEXT_COLOR_DEFAULTS: Readonly<Record<ChatTextColorKey, string | undefined>> = {
  narration: palette.white,
  dialogue: palette.orange[600],
  thoughts: palette.gray[175],
  bold: undefined,
  tracker: palette.whiteAlpha[60],
};

export type ChatTextColorPreset = Readonly<{
  key: string;
  labelKey: string;
  labelFallback: string;
  colors: Readonly<ChatTextColors>;
}>;

/**
 * Presets name only the colours they change: "classic" sets none, and none of them sets `tracker`.
 */
export const CHAT_TEXT_COLOR_PRESETS: readonly ChatTextColorPreset[] = [
  {
    key: 'classic',
    labelKey: 'chatSettings.ui.textColorPreset.classic',
    labelFallback: 'Classic',
    colors: {},
  },
  {
    key: 'ember',
    labelKey: 'chatSettings.ui.textColorPreset.ember',
    labelFallback: 'Ember',
    colors: { narration: '#F2E6D8', dialogue: '#FFB454', thoughts: '#C9A88C', bold: '#FFD9A0' },
  },
  {
    key: 'moonlight',
    labelKey: 'chatSettings.ui.textColorPreset.moonlight',
    labelFallback: 'Moonlight',
    colors: { narration: '#EBE4F5', dialogue: '#C19AF4', thoughts: '#AC9AC4', bold: '#DCC5F9' },
  },
  {
    key: 'mono',
    labelKey: 'chatSettings.ui.textColorPreset.mono',
    labelFallback: 'Monochrome',
    colors: { narration: '#FFFFFF', dialogue: '#FFFFFF', thoughts: '#ADADAD', bold: '#FFFFFF' },
  },
];

export const CHAT_TEXT_SWATCHES: readonly string[] = [
  '#FFFFFF',
  '#E6E1D6',
  '#C4C4C4',
  '#A19AB5',
  '#E18A24',
  '#F4C77B',
  '#FF9DB0',
  '#F394E0',
  '#B789F2',
  '#7BE3C0',
  '#FF8E8E',
  '#FFD3BA',
];

export const CHAT_BACKGROUND_DEFAULT = '#000000';
export const CHAT_BACKGROUND_SWATCHES: readonly string[] = [
  '#000000',
  '#0D0819',
  '#0E091B',
  '#110B22',
  '#0A1410',
  '#1A0F0F',
  '#100B20',
];

/**
 * Maximum lift of red, green and blue, reached on black. Blue gets slightly more than the others.
 */
const LIFT = [22, 22, 26] as const;

/**
 * Background colour as "26,15,15", for use in `rgba()`. With `lifted`, it is slightly lighter, for the player's own
 * messages.
 */
export function chatBackgroundRgb(colour?: string | null, lifted = false) {
  // Anything but six hexadecimal digits, with or without "#", counts as black, including short
  // forms such as "#abc", null and undefined.
  const digits = /^#?([0-9a-f]{6})$/i.exec(colour ?? '')?.[1] ?? '000000';
  const rgb = Number.parseInt(digits, 16);
  // The lift shrinks as a channel gets brighter, so the result can't exceed 255. For "#1A0F0F",
  // red is 26 + 22 * (1 - 26 / 255) = 45.8, rounded to 46, and the lifted colour is "46,36,39".
  // White stays white.
  return [rgb >> 16, (rgb >> 8) & 255, rgb & 255]
    .map((channel, i) => (lifted ? Math.round(channel + LIFT[i]! * (1 - channel / 255)) : channel))
    .join(',');
}
