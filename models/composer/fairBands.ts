/*
 * Describes complete bands as plain data: who plays which instrument in which rhythm, and which
 * players join in each passage. The genre table in genres.ts refers to these bands by their keys,
 * and findBandByName looks them up here after three other tables, so a key that one of those
 * already uses would hide the band. Each band has one melody player, one second voice, a bass,
 * drums and at least one player of chords. Composed songs get their tempo from the brief instead
 * of the value given here.
 */
import { table } from '../../kit/table';
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
} from '../../world/songs/score';
import type { Band } from './bands';

/**
 * A form line holds the theme, an optional loudness and, after the colon, keys of the same band's
 * players, so renaming a player means changing its form lines too. Keys have no meaning across
 * bands: squeeze plays the melody in sidewalk but chords in weddingDance. Patterns have eight
 * characters, and where two are joined by a bar sign, eight on each side. The bands grow from a
 * few players to a last passage with all of them. fitToLength inserts repeats before the last
 * passage, so that full ending stays at the end. A passage may lack the melody player, as the
 * first one of highNoon does.
 */
export const historicalAndCircusBands: Record<string, Band> = table({
  sidewalk: {
    tempo: 104,
    players: {
      strum: createChordMusician('nylonGuitar', '1.x.1.x.', { volume: 0.85, pan: -0.25 }),
      squeeze: createMelodyMusician('accordion', { octave: 0, volume: 0.85, pan: 0.2, room: 0.3 }),
      bow: createSecondVoiceMusician('violin', { volume: 0.55, pan: 0.35 }),
      bass: createBassMusician('uprightBass', '1---3---|1---a---', { volume: 1.1 }),
      brushes: beat({ brush: 'o.x.o.x.' }, undefined, { volume: 0.7 }),
    },
    form: [
      'A soft: squeeze strum',
      'A: strum squeeze bass',
      'B: strum squeeze bow bass brushes',
      'A: strum squeeze bow bass brushes',
    ],
    room: 0.5,
  },

  beerTent: {
    tempo: 122,
    players: {
      squeeze: createMelodyMusician('accordion', { octave: 0, volume: 0.9, pan: 0.15 }),
      reed: createSecondVoiceMusician('clarinet', { volume: 0.6, pan: 0.35 }),
      offbeats: createChordMusician('horns', '..x...x.', { volume: 0.6, pan: -0.3 }),
      tuba: createBassMusician('horns', '1...3...|1...3.a.', { volume: 1 }),
      drums: beat({ kick: 'X...X...', snare: '..x...x.' }, { snare: '..x.xxxx', crash: 'X.......' }),
    },
    form: [
      'A: squeeze offbeats tuba',
      'A: squeeze offbeats tuba drums',
      'B loud: squeeze reed offbeats tuba drums',
      'A loud: squeeze reed offbeats tuba drums',
    ],
    room: 0.5,
  },

  evergreen: {
    tempo: 116,
    players: {
      piano: createChordMusician('piano', 'x.x.x.x.', { volume: 0.75, pan: -0.2 }),
      strings: createSecondVoiceMusician('strings', { volume: 0.6, isWide: true }),
      sings: createMelodyMusician('accordion', { octave: 0, volume: 0.8, pan: 0.2 }),
      strum: createChordMusician('guitar', '..x...x.', { volume: 0.6, pan: 0.35 }),
      bass: createBassMusician('electricBass', '1...3...|1...a...', { volume: 1.1 }),
      drums: beat({ softKick: 'X...X...', clap: '..X...X.', tambourine: 'o.x.o.x.' }, { clap: '..X.X.XX' }),
    },
    form: [
      'A: piano sings',
      'A: piano strum bass drums sings',
      'B loud: piano strum strings bass drums sings',
      'A loud: piano strum strings bass drums sings',
    ],
    room: 0.6,
  },

  weddingDance: {
    tempo: 126,
    players: {
      reed: createMelodyMusician('clarinet', { volume: 0.95, pan: 0.15, room: 0.3 }),
      bow: createSecondVoiceMusician('violin', { volume: 0.7, pan: -0.3 }),
      squeeze: createChordMusician('accordion', '..x...x.', { volume: 0.6, pan: 0.35 }),
      bass: createBassMusician('uprightBass', '1...3...|1.3.a...', { volume: 1.2 }),
      drum: beat({ frameDrum: 'X..x..x.', tambourine: '..x...x.' }, { frameDrum: 'XxxXxxXX' }),
    },
    form: [
      'A soft: reed squeeze',
      'A: reed squeeze bass drum',
      'B: reed bow squeeze bass drum',
      'A loud: reed bow squeeze bass drum',
    ],
    room: 0.5,
  },

  carousel: {
    tempo: 138,
    players: {
      pipes: createMelodyMusician('organ', { octave: 0, volume: 0.8, pan: 0.1 }),
      bells: createSecondVoiceMusician('celesta', { volume: 0.7, pan: 0.35 }),
      pump: createChordMusician('accordion', '..x...x.', { volume: 0.55, pan: -0.3 }),
      bass: createBassMusician('horns', '1...3...', { volume: 0.8 }),
      drums: beat({ softKick: 'X...X...', snare: '..o...o.' }, { crash: 'X.......' }),
    },
    form: [
      'A soft: pipes',
      'A: pipes pump bass',
      'B: pipes bells pump bass drums',
      'A loud: pipes bells pump bass drums',
    ],
    room: 0.6,
  },

  highNoon: {
    tempo: 92,
    players: {
      picks: createChordMusician('guitar', '1.3.2.3.', { octave: -1, volume: 0.8, pan: -0.2, room: 0.4 }),
      lips: createMelodyMusician('whistle', { octave: 0, volume: 0.85, pan: 0.15, room: 0.7 }),
      twang: createSecondVoiceMusician('leadGuitar', { octave: -1, volume: 0.55, pan: 0.3, room: 0.6 }),
      bass: createBassMusician('uprightBass', '1-------', { volume: 0.9 }),
      hooves: beat({ woodblock: 'x.xxx.xx', frameDrum: 'X...X...' }, { frameDrum: 'X.X.XXXX' }),
    },
    form: ['A soft: picks', 'A: picks lips', 'B: picks lips bass hooves', 'A loud: picks lips twang bass hooves'],
    room: 0.9,
  },

  hauntedHouse: {
    tempo: 100,
    players: {
      box: createMelodyMusician('musicBox', { volume: 0.9, pan: 0.15, room: 0.7 }),
      plucks: createChordMusician('pizzicato', '1.3.2.3.', { volume: 0.8, pan: -0.3 }),
      bows: createSecondVoiceMusician('violin', { volume: 0.6, pan: 0.35, room: 0.6 }),
      pipes: createChordMusician('churchOrgan', 'x-------', { octave: -1, volume: 0.35, isWide: true }),
      bass: createBassMusician('cello', '1---3---', { volume: 0.9 }),
      bones: beat({ woodblock: 'x..x..x.', softKick: 'X...X...' }, { woodblock: 'xxxxxxxx' }, { volume: 0.7 }),
    },
    form: [
      'A soft: box',
      'A: box plucks',
      'B: box plucks bass pipes',
      'A: plucks bows bass bones',
      'B loud: box plucks bows pipes bass bones',
    ],
    room: 1,
  },
});
