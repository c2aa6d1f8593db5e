/*
 * Holds the table of towns that can be painted, each with the words that name it and the look of
 * its skyline. The words are pieces of regular expression that another module compiles, and the
 * sights are drawing functions it calls later. Which optional fields an entry has decides which
 * painting steps run, so leaving one out is a choice and not a gap.
 */
import { buildings } from '../../creatures/kinds/buildings';
import { landmarks } from '../../creatures/kinds/landmarks';
import { worldFamousLandmarks } from '../../creatures/kinds/worldFamousLandmarks';

export interface TownDrawingDetails {
  /**
   * Alternatives separated by bars, matched without regard to case and only as whole words, so
   * they need no boundaries of their own.
   */
  said: string;
  sight: (colour?: string) => string;
  size: number;
  tone?: string;
  also?: (colour?: string) => string;
  alsoTone?: string;
  /**
   * When present, rows of pitched houses are painted; when absent, the generic city blocks are
   * used and walls has no effect.
   */
  roofs?: string;
  /**
   * Must not be empty. Houses step through it by 3, so a list of three would give the whole row
   * one colour; four gives neighbours different ones.
   */
  walls?: readonly string[];
  hasPeak?: boolean;
  /**
   * Switches to the desert painter, which has its own fixed pyramids and sphinx and ignores sight,
   * also and size.
   */
  isDesert?: boolean;
}

export const PALE_WALL_COLOURS = ['#E8DCC4', '#DCCBB0', '#EFE4D0', '#D4C4AC'];

const BRICK = ['#B87A5E', '#C89A78', '#A86A54', '#D0B090'];

const OCHRE = ['#E0A878', '#E8C08A', '#D89068', '#EBCFA2'];

/**
 * Order matters: a text that names two towns gets the one listed first here. Using satisfies
 * checks the entries yet keeps the exact keys, from which TownName is derived.
 */
export const TOWNS_WITH_LANDMARKS = {
  paris: {
    said: 'paris|parís|notre[- ]?dame|montmartre|louvre',
    sight: worldFamousLandmarks.irontower,
    size: 1.36,
    also: landmarks.cathedral,
    roofs: '#6E7E92',
    walls: PALE_WALL_COLOURS,
  },
  london: {
    said: 'london|londres|londra|westminster|ロンドン',
    sight: landmarks.clocktower,
    size: 1.24,
    also: worldFamousLandmarks.twintowers,
    roofs: '#7A5A50',
    walls: BRICK,
  },
  newyork: {
    said: 'new ?york|nueva york|manhattan|brooklyn|nyc|times square|ニューヨーク',
    sight: worldFamousLandmarks.stonespire,
    size: 1.24,
    also: worldFamousLandmarks.liberty,
  },
  tokyo: {
    said: 'tokyo|tokio|東京',
    sight: worldFamousLandmarks.irontower,
    size: 1.3,
    tone: '#E0583A',
    also: worldFamousLandmarks.pagoda,
    hasPeak: true,
  },
  rome: {
    said: 'rome|roma|rom|colosseum',
    sight: worldFamousLandmarks.colosseum,
    size: 1.02,
    also: landmarks.mosque,
    alsoTone: '#E8D4B4',
    roofs: '#B8684A',
    walls: OCHRE,
  },
  berlin: {
    said: 'berlin|berlín|ベルリン',
    sight: worldFamousLandmarks.columngate,
    size: 1.08,
    also: worldFamousLandmarks.needletower,
    roofs: '#A8604A',
    walls: PALE_WALL_COLOURS,
  },
  moscow: {
    said: 'moscow|moskau|moscou|moscú|kremlin|モスクワ',
    sight: worldFamousLandmarks.onionchurch,
    size: 1.26,
    roofs: '#5A7A6A',
    walls: PALE_WALL_COLOURS,
  },
  istanbul: {
    said: 'istanbul|estambul|constantinople|byzantium',
    sight: landmarks.mosque,
    size: 1.16,
    roofs: '#B8684A',
    walls: OCHRE,
  },
  sanfrancisco: { said: 'san ?francisco|golden gate', sight: buildings.bridge, size: 1.2 },
  agra: {
    said: 'taj mahal|agra|delhi',
    sight: worldFamousLandmarks.marbletomb,
    size: 1.16,
    roofs: '#C88A6A',
    walls: OCHRE,
  },
  athens: {
    said: 'athens|athen|atenas|athènes|acropolis|akropolis',
    sight: buildings.parthenon,
    size: 1.04,
    roofs: '#C87A54',
    walls: PALE_WALL_COLOURS,
  },
  giza: {
    said: 'egypt|ägypten|egipto|egypte|égypte|giza|gizeh|cairo|エジプト',
    sight: buildings.pyramid,
    size: 1.4,
    also: worldFamousLandmarks.sphinx,
    isDesert: true,
  },
} satisfies Record<string, TownDrawingDetails>;

export type TownName = keyof typeof TOWNS_WITH_LANDMARKS;
