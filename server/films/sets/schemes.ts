import type { Hour, Weather } from './set';

/**
 * Few colours for a film: a dark one, a strong one and a light one, and an accent that is seen in a few places only. The sky goes
 * from the dark to the light, so that whoever stands before it is seen.
 */
export interface Scheme {
  /** From the top of the sky to the horizon. */
  sky: readonly [string, string, string];
  /** Dark, strong and light: all other colours are pulled towards these. */
  tones: readonly [string, string, string];
  /** Where the light comes from. */
  glow: string;
  accent: string;
  /** How far everything takes these colours, from 0 to 1. */
  pull: number;
  /** What people are multiplied with: their faces have to stay readable. */
  air: string;
  edges: number;
}

const scheme = (
  sky: string,
  tones: string,
  glow: string,
  accent: string,
  pull: number,
  air: string,
  edges: number,
): Scheme => ({
  sky: sky.split(' ') as unknown as Scheme['sky'],
  tones: tones.split(' ') as unknown as Scheme['tones'],
  glow,
  accent,
  pull,
  air,
  edges,
});

const tealAndCoral = scheme(
  '#0F8CA8 #4FC6C4 #FFF0B8',
  '#0A3350 #18909A #FFE9A8',
  '#FFF8D8',
  '#FF5A3C',
  0.36,
  '#FFFAEC',
  0.3,
);
const cobaltAndLemon = scheme(
  '#1668D8 #4FB2F0 #FFF2A0',
  '#0C2260 #2A74D8 #FFE97A',
  '#FFFBD0',
  '#FFC21E',
  0.34,
  '#FFFBF0',
  0.3,
);
const marigold = scheme(
  '#F08A1E #FFB83A #FFF0A8',
  '#4A1638 #D8602E #FFE28A',
  '#FFFBE0',
  '#C8281E',
  0.42,
  '#FFF2D8',
  0.32,
);
const mintAndRose = scheme(
  '#1EA88E #7ADCB4 #FFE6CC',
  '#0E3E4A #2EA088 #FFDCC0',
  '#FFF6E4',
  '#F2407A',
  0.36,
  '#FFF8F0',
  0.3,
);

const crimsonAndGold = scheme(
  '#4A0E52 #D82E58 #FFB240',
  '#220A34 #A82A56 #FFB84A',
  '#FFE48A',
  '#FF5A2E',
  0.5,
  '#FFD0B0',
  0.48,
);
const tealAndOrange = scheme(
  '#06405E #E8683E #FFCB5A',
  '#082438 #1E6478 #FFB45A',
  '#FFEBA0',
  '#FF4A2E',
  0.5,
  '#FFD8B2',
  0.48,
);
const emberAndViolet = scheme(
  '#3A1A7A #E84E6A #FFC060',
  '#1C1046 #6A3AA0 #FFAE5E',
  '#FFE6A0',
  '#FFD03A',
  0.5,
  '#FFD2B8',
  0.48,
);

const peachAndBlue = scheme(
  '#2E62B8 #F08AA0 #FFE2A0',
  '#1C2A66 #6A6AC0 #FFC8A8',
  '#FFF4CC',
  '#F2503E',
  0.44,
  '#FFE8DC',
  0.38,
);
const roseAndMint = scheme(
  '#3E8AAE #F7A4A8 #FFEEC0',
  '#1E3A5E #5A8AA8 #FFD0B4',
  '#FFF6D8',
  '#E83E5E',
  0.42,
  '#FFECE0',
  0.38,
);

const cobaltNight = scheme(
  '#050A34 #1432A0 #4A86F0',
  '#040824 #1A3AA8 #86B4FF',
  '#FFE27A',
  '#FFB41E',
  0.66,
  '#B0BCF8',
  0.56,
);
const violetNight = scheme(
  '#120738 #4A1E9E #B45AE0',
  '#0C0528 #4A22A0 #D49AFF',
  '#FFDA6E',
  '#FFC23A',
  0.66,
  '#C4B2F6',
  0.56,
);
const tealNight = scheme(
  '#021A2C #04566E #2EB4A8',
  '#02121E #0A5A70 #7AE0CC',
  '#FFDC78',
  '#FF7A3C',
  0.66,
  '#A8D4E4',
  0.56,
);

const poison = scheme('#03160E #0A5A3A #7AC84A', '#020E0A #0E5A3C #B8F06A', '#F0FF9A', '#D8F03A', 0.68, '#B6DCB8', 0.6);
const blood = scheme('#12040E #7A0E24 #F04A2E', '#0C0309 #7A1428 #FF8A5A', '#FFD07A', '#FFE9C0', 0.68, '#FFB8A0', 0.6);
const inferno = scheme(
  '#18040C #A8201E #FF9A2E',
  '#12040A #8A1E1E #FFB04A',
  '#FFE27A',
  '#FF7A1E',
  0.62,
  '#FFC0A0',
  0.56,
);
const love = scheme('#5A1E86 #F0508A #FFC48A', '#2A1050 #B83E8A #FFC09A', '#FFEEC0', '#FF3E6E', 0.48, '#FFD8D0', 0.44);
const noir = scheme('#0C0E1A #2E3450 #E8C878', '#07080F #343A5A #F2DCA0', '#FFE9A8', '#E83A2E', 0.74, '#D8D2CC', 0.62);
const neon = scheme('#0A0430 #5A12A0 #FF4AA8', '#07031E #3A1A98 #FF7AC8', '#6AF2FF', '#2EE8F0', 0.64, '#CDB6FA', 0.56);

const greenDawn = scheme(
  '#2A7E9E #F4A98C #FFE9AE',
  '#0C3A44 #3A8E7C #FFDCA4',
  '#FFF6D0',
  '#F2503E',
  0.34,
  '#FFEEDD',
  0.36,
);
const LEAVES =
  /\b(?:gardens?|parks?|forest|woods?|jungle|meadow|fields?|farm|orchard|lake|river|swamp|pond|village|playground)\b/i;

/** Several for each hour, so that two films don't look the same. */
export const HOURS: Readonly<Record<Hour, readonly Scheme[]>> = {
  dawn: [peachAndBlue, roseAndMint],
  day: [tealAndCoral, cobaltAndLemon, marigold, mintAndRose],
  dusk: [crimsonAndGold, tealAndOrange, emberAndViolet],
  night: [cobaltNight, violetNight, tealNight],
};

const snowByDay = [
  scheme('#2E7AD0 #8AC4F4 #FFF0DC', '#12306E #4A8ED8 #F6F8FF', '#FFF6E0', '#E82E3A', 0.4, '#F2F4FF', 0.32),
  scheme('#6A5AC0 #C4A8EC #FFECD0', '#2A2068 #7A70CC #F8F4FF', '#FFF4DC', '#F24A5A', 0.4, '#F4EEFF', 0.32),
];

/** What the weather makes of the light, by day and by night: never grey. */
export const WEATHERS: Readonly<Partial<Record<Weather, readonly [day: readonly Scheme[], night: readonly Scheme[]]>>> =
  {
    rain: [
      [
        scheme('#0E3A5E #3A7E9E #B4D4DA', '#08203A #2A6488 #CCE2E0', '#E8F6F4', '#FFB41E', 0.5, '#D4E6EE', 0.46),
        scheme('#243464 #5470B0 #C4CCE6', '#0E1A40 #3E5A9E #D4DAEE', '#F0F2FF', '#FF5A4A', 0.5, '#DCE0F4', 0.46),
      ],
      [cobaltNight, tealNight],
    ],
    storm: [
      [
        scheme('#0E0E30 #2E3470 #8A94C4', '#080820 #34387E #B8BEE4', '#F4F6FF', '#FF4A2E', 0.6, '#C8CCEC', 0.56),
        scheme('#041826 #1A4A5E #7AA8AC', '#03121C #1E5A6A #B4D4D4', '#EEFCFF', '#FF6A2E', 0.6, '#C0DCDC', 0.56),
      ],
      [scheme('#04041C #1E2274 #6A7AE8', '#030312 #24287A #A0B0FF', '#F4F0FF', '#FFD03A', 0.68, '#B2B8F0', 0.6)],
    ],
    snow: [
      snowByDay,
      [scheme('#081648 #1E50B4 #8AC0FF', '#06103A #2A5CC0 #D8E8FF', '#FFDE7A', '#F23E3A', 0.56, '#BCCCFA', 0.5)],
    ],
    fog: [
      [
        scheme('#1E6A7A #6AB8AE #FFE9B0', '#0A3444 #2E8A8A #FFE6B4', '#FFF6D0', '#F2502E', 0.56, '#E6F0E6', 0.4),
        scheme('#5A4A9A #B08ACC #FFD8B8', '#221A4E #6A58A8 #FFD4B8', '#FFF0D4', '#FF7A3A', 0.56, '#F0E6F0', 0.4),
      ],
      [tealNight, violetNight],
    ],
  };

const LOVE = /\b(?:kiss\w*|romantic|in love|lovers?|weddings?|proposes?)\b/i;
const AUTUMN = /\b(?:autumn\w*|october|november)\b/i;
/** These give way to the weather. */
export const MILD: ReadonlySet<RegExp> = new Set([LEAVES, LOVE, AUTUMN]);

/** What a film is about has its own colours, at the hours at which they fit. */
export const MOODS: readonly (readonly [words: RegExp, at: readonly Hour[], schemes: readonly Scheme[]])[] = [
  [/\b(?:burning|blazing|lava|volcan\w+|hell|inferno|on fire|demons?)\b/i, ['dusk', 'night', 'day'], [inferno]],
  [/\b(?:vampires?|blood\w*|murder\w*|killer|serial|slasher|massacre)\b/i, ['night', 'dusk'], [blood]],
  [
    /\b(?:haunted|spooky|creepy|eerie|horror|zombies?|witch\w*|cursed|toxic|swamps?|ghosts?)\b/i,
    ['night'],
    [poison, violetNight],
  ],
  [/\b(?:detectives?|noir|gangsters?|mafia|spy|spies|private eye)\b/i, ['night', 'dusk'], [noir]],
  [/\b(?:cyberpunk|neon|cyborgs?|futuristic|hackers?)\b/i, ['night', 'dusk'], [neon]],
  [
    /\b(?:snow\w*|ice|icy|iceberg|frozen|arctic|antarctica|glacier|polar|skat\w+|ski\w*|igloo)\b/i,
    ['day', 'dawn'],
    snowByDay,
  ],
  [LOVE, ['dusk', 'dawn'], [love]],
  [AUTUMN, ['day', 'dawn', 'dusk'], [marigold, tealAndOrange]],
  // Leaves turn brown in red light.
  [LEAVES, ['day'], [tealAndCoral, cobaltAndLemon, mintAndRose]],
  [LEAVES, ['dawn'], [greenDawn]],
  [LEAVES, ['dusk'], [tealAndOrange]],
];
