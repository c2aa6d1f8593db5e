import { table } from '../../kit/table';
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
} from '../../world/songs/score';
import type { Band } from './bands';

/** These bands are needed if all other bands of the genre have the same instruments. */
export const fallbackBandsForSecondVersion: Record<string, Band> = table({
  guardiaVieja: {
    tempo: 112,
    players: {
      strum: createChordMusician('nylonGuitar', 'x..xx.x.|x..xx.xx', { volume: 0.95, pan: -0.3, room: 0.2 }),
      squeeze: createChordMusician('accordion', 'x...x.x.', { octave: 0, volume: 0.4, pan: 0.35 }),
      pipe: createMelodyMusician('flute', { volume: 0.9, pan: 0.15, room: 0.3 }),
      reed: createSecondVoiceMusician('clarinet', { volume: 0.65, pan: 0.3 }),
      bass: createBassMusician('uprightBass', '1-.33-3-', { volume: 1.3 }),
    },
    form: ['A soft: strum', 'A: strum bass pipe', 'B loud: strum squeeze reed bass', 'A: strum squeeze pipe reed bass'],
    room: 0.5,
  },

  lateShift: {
    tempo: 108,
    isMachine: true,
    players: {
      keys: createChordMusician('electricPiano', 'x--x--x-|..x..x..', { volume: 0.8, pan: -0.2, room: 0.4 }),
      wall: createChordMusician('supersaw', 'x-------', { volume: 0.4, isWide: true }),
      sax: createMelodyMusician('saxophone', { volume: 0.95, room: 0.6 }),
      bells: createSecondVoiceMusician('celesta', { octave: 0, volume: 0.6, pan: 0.35 }),
      bass: createBassMusician('subBass', '1.1.1.1.|1.1.1.3.', { volume: 1.2 }),
      drums: beat({ kick: 'X...X...', snare: '..X...X.', hat: 'xxxxxxxx' }, { tom: 'x.x.xxXX', crash: 'X.......' }),
    },
    form: [
      'A soft: keys',
      'A: keys bass drums sax',
      'B loud: keys wall bells bass drums',
      'A: keys sax bells bass drums',
    ],
    room: 0.9,
  },

  backRoom: {
    tempo: 176,
    players: {
      wall: createChordMusician('powerChord', 'xxxxxxxx', { octave: -1, volume: 0.6, isWide: true, room: 0.15 }),
      chop: createChordMusician('organ', '.x.x.x.x', { volume: 0.5, pan: 0.4 }),
      sax: createMelodyMusician('saxophone', { octave: 0, volume: 0.95, pan: 0.1 }),
      shout: createSecondVoiceMusician('horns', { octave: -1, volume: 0.6, pan: -0.3 }),
      bass: createBassMusician('electricBass', '11111111|1111333a', { volume: 1.2 }),
      drums: beat({ kick: 'X.X.X.X.', snare: '.X.X.X.X', ride: 'xxxxxxxx' }, { snare: 'xxxxXXXX', crash: 'X.......' }),
    },
    form: [
      'A loud: wall drums',
      'A: wall bass drums sax',
      'B loud: wall chop shout bass drums',
      'A: wall chop sax bass drums',
    ],
    room: 0.4,
  },

  villageBrass: {
    tempo: 128,
    players: {
      offbeats: createChordMusician('horns', '.x.x.x.x', { octave: -1, volume: 0.7, pan: -0.35 }),
      keys: createChordMusician('piano', 'x.x.x.x.', { volume: 0.5, pan: 0.3 }),
      horn: createMelodyMusician('trumpet', { octave: 0, volume: 0.9, room: 0.3 }),
      reed: createSecondVoiceMusician('saxophone', { octave: 0, volume: 0.7, pan: 0.3 }),
      tuba: createBassMusician('uprightBass', '1-3-1-3-|1-2-3-a-', { volume: 1.3 }),
      drum: beat({ softKick: 'X..X..X.', snare: '..x...xx', tambourine: '.x.x.x.x' }, { snare: 'xxxxXXXX' }),
    },
    form: [
      'A soft: keys',
      'A: offbeats tuba drum horn',
      'B loud: offbeats keys reed tuba drum',
      'A: offbeats horn reed tuba drum',
    ],
    room: 0.5,
  },

  pianoBar: {
    tempo: 104,
    swing: 0.2,
    players: {
      piano: createChordMusician('piano', '1.x.3.x.', { volume: 0.85, pan: -0.2, room: 0.3 }),
      reed: createMelodyMusician('clarinet', { volume: 0.9, pan: 0.2 }),
      bow: createSecondVoiceMusician('cello', { octave: 0, volume: 0.65, pan: 0.3 }),
      bass: createBassMusician('uprightBass', '1---3---|1---3-a-', { volume: 1.2 }),
      brushes: beat({ brush: 'x.xox.xo' }, { rim: '...x..x.' }, { volume: 0.8 }),
    },
    form: [
      'A soft: piano',
      'A: piano bass brushes reed',
      'B: piano bow bass brushes',
      'A: piano reed bow bass brushes',
    ],
    room: 0.5,
  },

  session: {
    tempo: 116,
    players: {
      picks: createChordMusician('banjo', '1.3.2.3.|1.4.2.3.', { volume: 0.7, pan: -0.35 }),
      strum: createChordMusician('guitar', 'x..xx.xx', { volume: 0.6, pan: 0.35 }),
      pipe: createMelodyMusician('flute', { octave: 0, volume: 0.9, pan: 0.1, room: 0.3 }),
      squeeze: createSecondVoiceMusician('accordion', { octave: 0, volume: 0.6, pan: 0.25 }),
      bass: createBassMusician('uprightBass', '1---3---', { volume: 1.1 }),
      drum: beat({ frameDrum: 'X.xxX.xx' }, { frameDrum: 'XxxXxxXX' }),
    },
    form: [
      'A soft: strum',
      'A: strum picks bass drum pipe',
      'B loud: strum picks squeeze bass drum',
      'A: strum picks pipe squeeze bass drum',
    ],
    room: 0.6,
  },

  twoTone: {
    tempo: 144,
    players: {
      skank: createChordMusician('piano', '.x.x.x.x', { octave: 0, volume: 0.75, pan: -0.3, room: 0.1 }),
      chop: createChordMusician('guitar', '.x.x.x.x', { octave: 1, volume: 0.4, pan: 0.4, room: 0.1 }),
      bone: createMelodyMusician('horns', { octave: -1, volume: 0.95, room: 0.25 }),
      reed: createSecondVoiceMusician('harmonica', { octave: 0, volume: 0.65, pan: 0.25 }),
      bass: createBassMusician('electricBass', '1.3.2.3.|1.3.2.a.', { volume: 1.3 }),
      drums: beat({ kick: '..X...X.', rim: '..X...X.', hat: 'x.xxx.xx' }, { snare: '..X.XxXX', crash: 'X.......' }),
    },
    form: [
      'A: skank drums',
      'A: skank bass drums bone',
      'B loud: skank chop reed bass drums',
      'A: skank chop bone reed bass drums',
    ],
    room: 0.4,
  },

  honkyTonk: {
    tempo: 112,
    swing: 0.15,
    players: {
      keys: createChordMusician('piano', '.x.x.x.x|.x.xx.xx', { volume: 0.8, pan: -0.3, room: 0.2 }),
      steel: createMelodyMusician('leadGuitar', { octave: 0, volume: 0.6, pan: 0.25, room: 0.4 }),
      moan: createSecondVoiceMusician('strings', { octave: 0, volume: 0.45, isWide: true }),
      bass: createBassMusician('electricBass', '1---3---|1---3-a-', { volume: 1.2 }),
      drums: beat({ softKick: 'x...x...', brush: '..X...X.', hat: 'x.x.x.x.' }, { snare: '..x.xxXX' }),
    },
    form: ['A soft: keys', 'A: keys bass drums steel', 'B: keys moan bass drums', 'A: keys steel moan bass drums'],
    room: 0.5,
  },

  grooveYard: {
    tempo: 102,
    players: {
      clav: createChordMusician('harpsichord', 'x.xx.x.x.xx.x.xx', { octave: 0, volume: 0.6, pan: 0.35, room: 0.1 }),
      organ: createChordMusician('organ', 'x-------', { volume: 0.45, pan: -0.3 }),
      horns: createMelodyMusician('horns', { octave: 0, volume: 0.85, room: 0.25 }),
      flute: createSecondVoiceMusician('flute', { volume: 0.6, pan: 0.25 }),
      bass: createBassMusician('synthBass', '1..1..3.1.1..2.a', { volume: 1.25 }),
      drums: beat(
        { kick: 'X.....x.X.x.....', snare: '....X..o....X..o', hat: 'xxxxxxxxxxxxxxxx', conga: '..x..x....x..x.x' },
        { snare: '....X..x.xX.XxXX' },
      ),
    },
    form: [
      'A soft: clav drums',
      'A: clav bass drums horns',
      'B loud: clav organ flute bass drums',
      'A: clav organ horns flute bass drums',
    ],
    room: 0.4,
  },

  nightDesk: {
    tempo: 80,
    swing: 0.25,
    players: {
      keys: createChordMusician('vibraphone', 'x..x..x.|x...x...', { volume: 0.75, pan: -0.2, room: 0.4 }),
      pad: createChordMusician('pad', 'x-------', { volume: 0.4, isWide: true }),
      flute: createMelodyMusician('flute', { octave: -1, volume: 0.75, pan: 0.2, room: 0.5 }),
      harp: createSecondVoiceMusician('harp', { volume: 0.55, pan: 0.35 }),
      bass: createBassMusician('subBass', '1--1--3.', { volume: 1.1 }),
      drums: beat(
        { softKick: 'X..x..X.', rim: '..x...x.', shaker: 'xoxoxoxo', crackle: 'x.......' },
        { rim: '..x.x.x.' },
      ),
    },
    form: [
      'A soft: keys',
      'A: keys bass drums flute',
      'B: keys pad harp bass drums',
      'A: keys pad flute harp bass drums',
    ],
    room: 0.7,
  },

  fireside: {
    tempo: 68,
    players: {
      picks: createChordMusician('nylonGuitar', '1.3.4.3.|1.3.2.3.', { volume: 0.95, pan: -0.2, room: 0.3 }),
      pipe: createMelodyMusician('flute', { octave: -1, volume: 0.8, pan: 0.2, room: 0.5 }),
      low: createSecondVoiceMusician('cello', { octave: -1, volume: 0.7, pan: 0.3 }),
      bass: createBassMusician('uprightBass', '1-------', { volume: 1 }),
    },
    form: ['A soft: picks', 'A: picks bass pipe', 'B: picks low bass', 'A: picks pipe low bass'],
    room: 0.8,
  },
});
