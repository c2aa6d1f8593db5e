/*
 * Holds the colours, gradients and icons by which cards, chips and badges show a category, gender
 * or payout status. The values are taken from the palette, apart from the help page's gradient.
 * Each table is read by a key from the data, and most have an entry or a separate constant for
 * keys they don't list.
 */
import { gradients as g, palette as p } from './palette';
import { table } from './table';

type Gradient = readonly string[];

export type ContentCategoryStyle = Readonly<{
  badgeBg: string;
  /** Translation key of the badge's text. */
  text: string;
  borderGradientColors: Gradient;
  badgeTextColor: string;
  badgeBorderColor: string;
}>;

/**
 * The record type accepts any string as a key, so the compiler doesn't warn about a category
 * without an entry. The added `default` property is what guarantees that a fallback exists.
 */
export const CATEGORY_STYLES: Readonly<Record<string, ContentCategoryStyle>> & {
  readonly default: ContentCategoryStyle;
} = table({
  character: {
    badgeBg: p.hotPinkAlpha[80],
    text: 'category.character',
    borderGradientColors: g.grayToRed,
    badgeTextColor: p.white,
    badgeBorderColor: p.hotPinkAlpha[80],
  },
  storyline: {
    badgeBg: p.ceruleanAlpha[80],
    text: 'category.storyline',
    borderGradientColors: g.grayToBlue,
    badgeTextColor: p.white,
    badgeBorderColor: p.ceruleanAlpha[80],
  },
  default: {
    badgeBg: p.whiteAlpha[60],
    text: 'item',
    borderGradientColors: g.grayToGray,
    badgeTextColor: p.gray[500],
    badgeBorderColor: p.gray[225],
  },
});

/** Target audience of a story. */
export const GENDER_CHIP_CONFIG = {
  male: {
    icon: 'male',
    fill: p.blue[425],
    fillColors: g.darkBlueToMidBlue,
    borderColors: g.midBlueToPaleBlue,
  },
  female: {
    icon: 'female',
    fill: p.pink[375],
    fillColors: g.roseToDeepPink,
    borderColors: g.blushToRose,
  },
  all: {
    icon: 'people',
    fill: p.indigo[250],
    fillColors: g.azureToPink,
    borderColors: g.periwinkleToSoftPink,
  },
} as const;
/**
 * Follows the keys of the chip table, so a new audience needs no change here. Voices use 'unknown'
 * where this has 'all', so the keys of the two tables are not interchangeable.
 */
export type AudienceGender = keyof typeof GENDER_CHIP_CONFIG;

/** The entry "unknown" is used for all values that aren't listed. */
export const VOICE_GENDER_CONFIG = {
  male: {
    bg: p.electricBlueAlpha[80],
    borderColor: p.blue[350],
    gradientColors: g.dimWhiteDim,
    borderGradientColors: g.blueToPaleBlue,
    providerGradientColors: g.darkIndigoToBrightBlue,
  },
  female: {
    bg: p.hotPinkAlpha[80],
    borderColor: p.pink[550],
    gradientColors: g.dimWhiteDim,
    borderGradientColors: g.hotPinkToPaleRose,
    providerGradientColors: g.darkIndigoToBrightBlue,
  },
  unknown: {
    bg: p.grayAlpha[80],
    borderColor: p.gray[300],
    gradientColors: g.midGrayFade,
    borderGradientColors: g.grayTriple,
    providerGradientColors: g.grayTripleDark,
  },
} as const;

type StatusLook = Readonly<{ color: string; icon: string }>;

export const PAYOUT_STATUS_CONFIG: Readonly<Record<string, StatusLook>> = table({
  approved: { color: p.green[550], icon: 'checkmark-circle' },
  pending: { color: p.orange[450], icon: 'time' },
  rejected: { color: p.red[325], icon: 'close-circle' },
});
/**
 * Kept outside the table, unlike the default of `CATEGORY_STYLES`, so looking up 'default' as a
 * payout status is no substitute for this constant.
 */
export const PAYOUT_STATUS_DEFAULT: StatusLook = { color: p.white, icon: 'information-circle' };

/**
 * Valid indexes run from 0 to 5. Code that derives an index from a number should use the array's
 * length, so that adding a colour is enough.
 */
export const AVATAR_COLORS: readonly string[] = [
  p.blue[450],
  p.pink[500],
  p.green[475],
  p.orange[450],
  p.indigo[475],
  p.cyan[600],
];

export const HELP_HERO_GRADIENT_COLORS = ['#CEB0F6', '#FFA8A8'] as const;
