/*
 * Maps a genre slug to the settings a song is composed with, and a band name to the band itself.
 * The table keeps one compact row for each genre, which findGenreSettings unpacks into named
 * fields. Its bands are only names at that point; findBandByName turns one into players and form
 * by searching the band collections. Both lookups read constant tables and keep no state, so they
 * can be called in any order.
 */
import { table } from '../../kit/table';
import { songScores } from '../../world/songs/scores';
import { type Band, bandsForRareGenres } from './bands';
import { historicalAndCircusBands } from './fairBands';
import { churchAndParadeBands } from './hallBands';
import type { HarmonyStyleName } from './harmony';
import { contrastingBandsForSecondVersion } from './otherBands';
import { fallbackBandsForSecondVersion } from './secondBands';
import { latinAndMediterraneanBands } from './southBands';
import { musicalTheatreAndJazzBands } from './stageBands';

/**
 * The unpacked form of a table row, as composeSong and the tests use it.
 */
interface Genre {
  /** Minimum, usual and maximum tempo, in beats per minute. */
  tempo: readonly [number, number, number];
  /**
   * composeSong passes this style together with the mode to chordProgressionsOf, which supplies
   * the progressions that the themes of a song choose from.
   */
  harmony: HarmonyStyleName;
  /**
   * 'either' is handed on as it is. composeSong doesn't read this field: it uses the mode of the
   * brief and, if that has none, draws major or minor from the seed, the same for both versions.
   */
  mode: 'major' | 'minor' | 'either';
  /**
   * Keys for findBandByName, between one and three for each genre in the table. Where there are
   * two, as for house, the first is not a default by itself; the choice is up to the caller.
   */
  bands: readonly string[];
  /**
   * Optional in the type, but findGenreSettings sets it to true or false for every genre.
   * composeSong passes it on to the composition of the melody.
   */
  isSpoken?: boolean;
}

/**
 * The position gives each value its meaning, and everything from the fourth place on is a band
 * name. [[130, 168, 190], 'rock', 'minor', 'ninth-root'] is a genre with a single band. The type
 * also accepts a row without bands, so the compiler won't notice if the name is forgotten.
 */
type Row = [tempo: Genre['tempo'], harmony: HarmonyStyleName, mode: Genre['mode'], ...bands: string[]];

/**
 * The three tempos must rise from left to right, because the tests take the first as the lower and
 * the third as the upper limit. The middle one is the usual tempo and need not be halfway: jazz
 * has 62, 116 and 220. Band names are plain strings that the compiler doesn't check, so a new one
 * must match a key in one of the collections searched by findBandByName. Bands may be shared, as
 * campfire is by indie, folk, acoustic, western and songwriter.
 */
const ROWS: Record<string, Row> = table({
  anime: [[120, 150, 180], 'pop', 'major', 'lanterns-up-the-stairs', 'ninth-root'],
  jpop: [[100, 124, 160], 'pop', 'major', 'keep-the-umbrella', 'lanterns-up-the-stairs'],
  jrock: [[130, 168, 190], 'rock', 'minor', 'ninth-root'],
  vocaloid: [[110, 140, 180], 'pop', 'either', 'keep-the-umbrella', 'sprinkles'],
  nightcore: [[150, 165, 180], 'dance', 'minor', 'mum-has-notes'],
  'city-pop': [[96, 110, 124], 'jazz', 'major', 'last-tram-home'],
  eurobeat: [[145, 155, 165], 'dance', 'minor', 'mum-has-notes'],
  pop: [[80, 112, 132], 'pop', 'major', 'bandstand', 'sequins'],
  kpop: [[100, 124, 140], 'pop', 'minor', 'idols', 'sprinkles'],
  rock: [[90, 126, 160], 'rock', 'either', 'garage', 'extra-time'],
  indie: [[80, 108, 140], 'pop', 'major', 'campfire', 'garage'],
  metal: [[100, 160, 200], 'metal', 'minor', 'anvil-weather', 'furnace'],
  punk: [[150, 176, 200], 'rock', 'major', 'extra-time', 'backRoom'],
  hiphop: [[78, 90, 104], 'soul', 'minor', 'crate', 'the-plan-is-fine'],
  trap: [[120, 140, 156], 'dark', 'minor', 'rooftops', 'eleven-rules'],
  rnb: [[60, 76, 100], 'soul', 'either', 'your-side-of-the-stairs', 'crate'],
  soul: [[64, 84, 116], 'soul', 'major', 'your-side-of-the-stairs', 'pocket'],
  funk: [[96, 106, 122], 'funk', 'minor', 'pocket', 'grooveYard'],
  disco: [[110, 120, 130], 'dance', 'minor', 'mirrorball', 'everyone-on-the-roof'],
  electronic: [[96, 116, 136], 'dance', 'minor', 'console', 'second-sunrise'],
  edm: [[122, 128, 150], 'dance', 'minor', 'second-sunrise', 'idols'],
  house: [[118, 124, 130], 'dance', 'minor', 'everyone-on-the-roof', 'console'],
  techno: [[124, 132, 145], 'dark', 'minor', 'untranslated', 'warehouse'],
  trance: [[128, 138, 145], 'dance', 'minor', 'four-kilometres-down'],
  dubstep: [[136, 140, 150], 'dark', 'minor', 'rooms-one-to-forty'],
  'drum-and-bass': [[165, 172, 180], 'dance', 'minor', 'nobody-said-run', 'breakwater'],
  'future-bass': [[130, 148, 160], 'pop', 'major', 'second-sunrise'],
  hyperpop: [[140, 160, 180], 'pop', 'major', 'sprinkles'],
  hardstyle: [[145, 150, 160], 'dance', 'minor', 'steel-toes'],
  synthwave: [[84, 110, 128], 'dance', 'minor', 'nine-minutes', 'lateShift'],
  phonk: [[120, 140, 160], 'dark', 'minor', 'eleven-rules'],
  lofi: [[66, 78, 90], 'jazz', 'major', 'bedroom', 'nightDesk'],
  ambient: [[50, 66, 84], 'still', 'either', 'drift', 'nine-thousand-asleep'],
  classical: [[56, 92, 144], 'classical', 'either', 'recital', 'quartet', 'four-hands'],
  orchestral: [[60, 92, 140], 'classical', 'either', 'borrowed-winter', 'projector'],
  opera: [[56, 76, 110], 'classical', 'either', 'leave-a-light'],
  epic: [[80, 104, 140], 'film', 'minor', 'up-the-old-iron', 'gatehouse'],
  soundtrack: [[56, 80, 130], 'film', 'either', 'projector', 'lamps-going-out'],
  videogame: [[100, 138, 170], 'pop', 'major', 'baps-at-five'],
  jazz: [[62, 116, 220], 'jazz', 'either', 'velvet-at-midnight', 'caravan'],
  blues: [[60, 96, 130], 'blues', 'major', 'lamp-oil-blues', 'porch'],
  'bossa-nova': [[110, 124, 140], 'jazz', 'major', 'sugar-no-sugar', 'veranda'],
  country: [[84, 108, 140], 'country', 'major', 'one-careful-owner', 'honkyTonk'],
  folk: [[70, 98, 130], 'folk', 'either', 'campfire', 'the-ferry'],
  medieval: [[80, 110, 130], 'folk', 'minor', 'tavern', 'saffron-road'],
  celtic: [[100, 116, 130], 'folk', 'minor', 'thorns-politely', 'session'],
  latin: [[88, 104, 130], 'latin', 'minor', 'ultima-luciernaga', 'berth-seven'],
  reggae: [[66, 78, 92], 'country', 'major', 'ink-still-wet', 'harbourDub'],
  acoustic: [[64, 90, 120], 'folk', 'major', 'tired-not-broken', 'campfire'],
  chiptune: [[110, 140, 170], 'pop', 'major', 'baps-at-five'],
  meditation: [[46, 56, 72], 'still', 'either', 'cold-cloud-mountain', 'drift'],
  horror: [[46, 58, 84], 'dark', 'minor', 'something-counts', 'lamps-going-out'],
  salsa: [[88, 98, 112], 'latin', 'major', 'montuno', 'ultima-luciernaga'],
  ballad: [[54, 68, 84], 'film', 'major', 'candle', 'fireside'],
  // Users can't select the following genres from a list, but many prompts ask for them.
  lullaby: [[56, 64, 80], 'folk', 'major', 'cradle', 'nursery'],
  ska: [[120, 144, 170], 'country', 'major', 'checkers', 'twoTone'],
  chanson: [[80, 104, 140], 'jazz', 'major', 'sidewalk', 'pianoBar'],
  schlager: [[104, 120, 140], 'country', 'major', 'evergreen', 'beerTent'],
  manouche: [[120, 176, 236], 'jazz', 'major', 'caravan', 'pianoBar'],
  klezmer: [[92, 126, 168], 'folk', 'minor', 'weddingDance', 'villageBrass'],
  fairground: [[96, 138, 180], 'classical', 'major', 'carousel', 'beerTent'],
  western: [[66, 92, 124], 'folk', 'minor', 'highNoon', 'campfire'],
  tango: [[88, 108, 128], 'latin', 'minor', 'berth-seven', 'guardiaVieja'],
  spooky: [[72, 104, 150], 'classical', 'minor', 'hauntedHouse', 'lamps-going-out'],
  shanty: [[84, 100, 126], 'folk', 'either', 'capstan', 'forecastle'],
  // Default for songs to a person, if the prompt doesn't describe the music.
  songwriter: [[76, 100, 120], 'pop', 'major', 'porchLight', 'campfire'],
  flamenco: [[92, 114, 160], 'latin', 'minor', 'tablao', 'patio'],
  reggaeton: [[86, 94, 104], 'dance', 'minor', 'perreo', 'balcony'],
  mariachi: [[92, 118, 150], 'latin', 'major', 'plaza', 'cantina'],
  samba: [[94, 104, 116], 'latin', 'major', 'carnival', 'veranda'],
  bolero: [[72, 88, 104], 'latin', 'minor', 'serenade', 'nightBoat'],
  fado: [[60, 72, 92], 'latin', 'minor', 'alley', 'serenade'],
  afrobeat: [[100, 112, 126], 'funk', 'major', 'highlife', 'steelPans'],
  calypso: [[96, 112, 128], 'country', 'major', 'steelPans', 'palmBeach'],
  island: [[84, 100, 118], 'country', 'major', 'palmBeach', 'steelPans'],
  oriental: [[84, 106, 130], 'latin', 'minor', 'bazaar', 'saffron-road'],
  bollywood: [[92, 112, 136], 'latin', 'minor', 'monsoon', 'bazaar'],
  gospel: [[68, 96, 132], 'soul', 'major', 'sanctuary', 'tentRevival'],
  march: [[104, 114, 126], 'classical', 'major', 'parade', 'changingGuard'],
  anthem: [[100, 116, 136], 'rock', 'major', 'terraces', 'supporters'],
  musical: [[88, 120, 150], 'jazz', 'major', 'overture', 'footlights'],
  swing: [[120, 150, 200], 'jazz', 'major', 'bigBand', 'footlights'],
  noir: [[62, 76, 96], 'jazz', 'minor', 'rainySteps', 'alibi'],
  rocknroll: [[132, 162, 190], 'blues', 'major', 'jukebox', 'drugstore'],
  bluegrass: [[112, 130, 160], 'country', 'major', 'backPorch', 'barnDance'],
  nordic: [[66, 88, 116], 'folk', 'minor', 'longShip', 'standingStones'],
  kids: [[96, 112, 132], 'folk', 'major', 'playroom', 'toyBox'],
  carol: [[80, 106, 126], 'classical', 'major', 'sleighRide', 'carollers'],
  tavern: [[96, 116, 136], 'folk', 'major', 'taproom', 'tavern'],
  hymn: [[60, 76, 96], 'classical', 'major', 'carollers', 'sanctuary'],
});

/**
 * These slugs must be spelled as in the table above. They are kept apart from the rows because a
 * row ends with an open list of band names, which leaves no place for an optional flag after it.
 */
const SPOKEN = ['hiphop', 'trap', 'phonk'];

/** Unknown genres are played as pop. */
export function findGenreSettings(slug = 'pop'): Genre {
  // A missing slug becomes 'pop' through the default parameter, for instance when a list of genres
  // is empty. A slug without a row falls back here, so both cases give the tempos 80, 112 and 132.
  const [tempo, harmony, mode, ...bands] = ROWS[slug] ?? ROWS.pop!;
  // The flag is looked up by the slug that was passed in, not by the row that was found, so an
  // unknown slug is not spoken. The result is a new object, but its tempo is the array from the
  // table itself, which callers must leave unchanged.
  return { tempo, harmony, mode, bands, isSpoken: SPOKEN.includes(slug) };
}

/**
 * The first collection that has the name wins, so a name used twice hides the later band.
 * songScores comes last, which lets finished songs serve as bands as well. The name must exist in
 * one of the eight collections: the exclamation mark only satisfies the compiler, and an unknown
 * name would give undefined and fail later, where the band is used.
 */
export const findBandByName = (name: string): Band =>
  bandsForRareGenres[name] ??
  contrastingBandsForSecondVersion[name] ??
  fallbackBandsForSecondVersion[name] ??
  historicalAndCircusBands[name] ??
  churchAndParadeBands[name] ??
  musicalTheatreAndJazzBands[name] ??
  latinAndMediterraneanBands[name] ??
  songScores[name]!;
