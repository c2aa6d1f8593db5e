import { table } from '../../kit/table';
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
} from '../../world/songs/score';
import type { Band } from './bands';

/** Bands for the second version of a song, which sound very different from the first. */
export const contrastingBandsForSecondVersion: Record<string, Band> = table({
  sequins: {
    tempo: 112,
    isMachine: true,
    pump: 0.25,
    players: {
      pluck: createChordMusician('synthPluck', '1.3.5.3.|4.3.5.3.', { octave: 1, volume: 0.55, pan: 0.3, room: 0.3 }),
      stabs: createChordMusician('electricPiano', 'x..x..x.|..x..x..', { volume: 0.75, isWide: true }),
      sings: createMelodyMusician('voice', { volume: 1.05, room: 0.3 }),
      chimes: createMelodyMusician('kalimba', { octave: 0, volume: 0.85, pan: -0.25, room: 0.4 }),
      air: createSecondVoiceMusician('pad', { volume: 0.5, isWide: true }),
      bass: createBassMusician('subBass', '1--1--1.|1--1--3.', { volume: 1.25 }),
      drums: beat(
        { kick: 'X...X...X...X...', clap: '....X.......X...', shaker: 'xoxoxoxoxoxoxoxo' },
        { clap: '....X..X..X.X.XX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: pluck',
      'A: pluck sings bass drums',
      'B: stabs pluck sings air bass drums',
      'A: stabs chimes bass drums',
      'B loud: stabs pluck sings chimes air bass drums',
    ],
    room: 0.7,
  },

  caravan: {
    tempo: 132,
    swing: 0.3,
    players: {
      pump: createChordMusician('nylonGuitar', 'x.x.x.x.', { volume: 0.85, pan: -0.3 }),
      bow: createMelodyMusician('violin', { volume: 0.95, pan: 0.15, room: 0.3 }),
      reed: createMelodyMusician('clarinet', { volume: 0.85, pan: 0.3 }),
      squeeze: createSecondVoiceMusician('accordion', { octave: 0, volume: 0.45, pan: 0.4 }),
      bass: createBassMusician('uprightBass', '1-3-1-3-|1-2-3-a-', { volume: 1.3 }),
      brushes: beat({ brush: 'x.xox.xo', softKick: 'o...o...' }, { rim: '...x..x.' }, { volume: 0.8 }),
    },
    form: [
      'A: pump',
      'A: pump bass bow brushes',
      'B: pump bass reed squeeze brushes',
      'A: pump bass bow squeeze brushes',
    ],
    room: 0.5,
  },

  porch: {
    tempo: 92,
    swing: 0.33,
    players: {
      boogie: createChordMusician('guitar', '1.3.5.3.', { octave: -1, volume: 0.95, pan: -0.15, room: 0.15 }),
      slide: createMelodyMusician('leadGuitar', { octave: 0, volume: 0.7, pan: 0.25, room: 0.3 }),
      harp: createSecondVoiceMusician('harmonica', { octave: 0, volume: 0.7, pan: 0.35 }),
      bass: createBassMusician('electricBass', '1-1-2-3-|1-1-2-a-', { volume: 1 }),
      feet: beat({ softKick: 'X...X...', clap: '..x...x.', tambourine: '..o...o.' }, { softKick: 'X.X.X.XX' }),
    },
    form: [
      'A soft: boogie',
      'A: boogie feet slide',
      'B: boogie bass feet slide harp',
      'A loud: boogie bass feet slide harp',
    ],
    room: 0.4,
  },

  mirrorball: {
    tempo: 118,
    players: {
      chop: createChordMusician('guitar', 'x.xxx.xxx.xxx.xx', { octave: 1, volume: 0.45, pan: 0.45, room: 0.1 }),
      keys: createChordMusician('electricPiano', '..x...x...x...x.', { volume: 0.7, pan: -0.3 }),
      sings: createMelodyMusician('voice', { volume: 1, room: 0.4 }),
      flute: createMelodyMusician('flute', { volume: 0.7, pan: 0.3 }),
      strings: createSecondVoiceMusician('strings', { octave: 1, volume: 0.7, isWide: true }),
      bass: createBassMusician('electricBass', "1.1'.1.1'.1.1'.3.a.", { volume: 1.3 }),
      drums: beat(
        { kick: 'X...X...X...X...', snare: '....X.......X...', openHat: '..x...x...x...x.' },
        { snare: '....X..xX.xxXXXX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: bass drums',
      'A: chop bass sings drums',
      'B: chop keys strings sings bass drums',
      'A: chop keys flute bass drums',
      'B loud: chop keys strings sings bass drums',
    ],
    room: 0.6,
  },

  harbourDub: {
    tempo: 74,
    players: {
      bubble: createChordMusician('organ', '.x.x.x.x', { volume: 0.5, pan: -0.35 }),
      chop: createChordMusician('piano', '..x...x.', { octave: 1, volume: 0.55, pan: 0.35, room: 0.4 }),
      reed: createMelodyMusician('harmonica', { octave: 0, volume: 0.85, room: 0.7 }),
      calls: createSecondVoiceMusician('horns', { octave: 0, volume: 0.5, room: 0.7 }),
      bass: createBassMusician('subBass', '1--.3.1.|..1.3-a-', { volume: 1.5 }),
      drums: beat({ softKick: '....X...', rim: '....X..o', hat: 'x.x.x.x.', conga: '..o..x.o' }, { rim: '..x.x.xx' }),
    },
    form: [
      'A soft: bass drums',
      'A: bubble chop bass drums reed',
      'B: bubble chop bass drums reed calls',
      'A: bubble bass drums calls',
    ],
    room: 1,
  },

  gatehouse: {
    tempo: 96,
    players: {
      organ: createChordMusician('churchOrgan', 'x-------', { octave: -1, volume: 0.4, isWide: true, room: 0.7 }),
      choir: createChordMusician('choir', 'x---x---', { volume: 0.8, isWide: true, room: 0.7 }),
      bows: createChordMusician('spiccato', '1131113111311131', { octave: 0, volume: 0.6, pan: 0.3 }),
      horn: createMelodyMusician('trumpet', { octave: -1, volume: 0.9, room: 0.6 }),
      cello: createSecondVoiceMusician('cello', { octave: -1, volume: 0.8, room: 0.5 }),
      bass: createBassMusician('subBass', '1---1-3-', { volume: 0.9 }),
      drums: beat({ taiko: 'X..X..X.|X..X.XXX', boom: 'x.......' }, { taiko: 'XxXxXXXX', crash: 'X.......' }),
    },
    form: [
      'A: drums',
      'A: bows bass drums horn',
      'B loud: choir bows cello bass drums horn',
      'A: organ bass drums cello',
      'B loud: organ choir bows horn cello bass drums',
    ],
    room: 1.6,
  },

  veranda: {
    tempo: 118,
    players: {
      keys: createChordMusician('electricPiano', '..x..x..|.x..x...', { volume: 0.75, pan: -0.3 }),
      strum: createChordMusician('nylonGuitar', 'x..x..x...x..x..', { volume: 0.6, pan: 0.35 }),
      reed: createMelodyMusician('saxophone', { octave: -1, volume: 0.85, room: 0.4 }),
      air: createSecondVoiceMusician('strings', { volume: 0.4, isWide: true }),
      bass: createBassMusician('uprightBass', '1--3.1-3|1--31--a', { volume: 1.35 }),
      drums: beat({ softKick: 'x..xx..x', rim: 'x..x..x...x..x..', shaker: 'xoxoxoxo' }),
    },
    form: [
      'A soft: keys drums',
      'A: keys strum bass drums reed',
      'B: keys strum air bass drums reed',
      'A: keys bass drums reed',
    ],
    room: 0.7,
  },

  nursery: {
    tempo: 62,
    players: {
      picks: createChordMusician('nylonGuitar', '1.3.2.3.|1.4.2.3.', { volume: 0.8, pan: -0.15, room: 0.4 }),
      flute: createMelodyMusician('flute', { volume: 0.7, pan: 0.2, room: 0.6 }),
      drops: createSecondVoiceMusician('kalimba', { octave: 0, volume: 0.6, pan: 0.3, room: 0.6 }),
      pad: createChordMusician('pad', 'x-------', { volume: 0.35, isWide: true, room: 0.6 }),
    },
    form: ['A soft: picks', 'A soft: picks flute', 'B: picks flute drops pad', 'A soft: picks drops'],
    room: 1,
  },

  forecastle: {
    tempo: 104,
    players: {
      crew: createChordMusician('choir', 'x---x---', { octave: -1, volume: 0.8, isWide: true }),
      pick: createChordMusician('banjo', '1.3.2.3.', { volume: 0.6, pan: -0.3 }),
      pipe: createMelodyMusician('whistle', { octave: 0, volume: 0.75, pan: 0.25 }),
      squeeze: createSecondVoiceMusician('accordion', { volume: 0.5, pan: 0.35 }),
      bass: createBassMusician('cello', '1---3---', { octave: -1, volume: 0.7 }),
      feet: beat({ boom: 'X...X...', clap: '..X...X.', frameDrum: 'x..x..x.' }, { boom: 'X.X.X.XX' }),
    },
    form: [
      'A: feet',
      'A: crew feet pipe',
      'B loud: crew pick squeeze bass feet pipe',
      'A: pick feet pipe bass',
      'B loud: crew pick squeeze bass feet pipe',
    ],
    room: 0.8,
  },

  checkers: {
    tempo: 148,
    players: {
      skank: createChordMusician('guitar', '.x.x.x.x', { octave: 1, volume: 0.65, pan: 0.4, room: 0.1 }),
      organ: createChordMusician('organ', '.x.x.x.x', { volume: 0.4, pan: -0.4 }),
      brass: createMelodyMusician('trumpet', { octave: 0, volume: 0.9, room: 0.25 }),
      sax: createSecondVoiceMusician('saxophone', { octave: -1, volume: 0.75, pan: 0.2 }),
      bass: createBassMusician('electricBass', '1-2-3-2-|1-2-3-a-', { volume: 1.3 }),
      drums: beat({ kick: 'X...X...', snare: '..X...X.', hat: '.x.x.x.x' }, { snare: '..X.XxXX', crash: 'X.......' }),
    },
    form: [
      'A: skank drums',
      'A: skank bass drums brass',
      'B loud: skank organ brass sax bass drums',
      'A: skank organ bass drums sax',
      'B loud: skank organ brass sax bass drums',
    ],
    room: 0.4,
  },

  standingStones: {
    tempo: 112,
    players: {
      harp: createChordMusician('harp', '1.2.3.4.3.2.1.2.', { volume: 0.75, pan: -0.3, room: 0.4 }),
      pipe: createMelodyMusician('whistle', { octave: 0, volume: 0.8, pan: 0.2, room: 0.4 }),
      reed: createMelodyMusician('bagpipe', { volume: 0.3, room: 0.5 }),
      bow: createSecondVoiceMusician('violin', { volume: 0.6, pan: 0.35 }),
      drone: createBassMusician('cello', '1-------', { octave: -1, volume: 0.6 }),
      drum: beat({ frameDrum: 'X.xxX.xx', tambourine: '..o...o.' }, { frameDrum: 'XxxXxxXX' }),
    },
    form: [
      'A soft: harp',
      'A: harp pipe drum',
      'B: harp pipe bow drone drum',
      'A: harp reed drone drum',
      'B loud: harp pipe reed bow drone drum',
    ],
    room: 1,
  },
});
