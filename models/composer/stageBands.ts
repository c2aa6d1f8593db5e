/*
 * Holds arrangements as plain data, one per style: tempo and feel, a set of named players, and a
 * form that says who plays in which section. The names in a form entry are the keys of that band's
 * players, so a player that is renamed must be renamed in the form too. The patterns contain no
 * fixed pitches. They pick tones of whatever chord sounds at that moment, so the same band can
 * accompany different harmonies.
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
 * In a chord or bass pattern, `x` strikes the whole chord, a digit picks one chord tone, and `a`
 * is the semitone below the root of the chord that follows; `|` separates bars, which repeat in
 * turn. Over a triad, the bass of `bigBand` climbs in one bar (`1-2-3-4-`) to the root an octave
 * higher, and ends the other (`1-3-2-a-`) by leading into the next chord. Order matters: an
 * accompanist without `pan` gets its side from its position among the players, and a drummer's
 * first row is struck on the closing chord.
 */
export const musicalTheatreAndJazzBands: Record<string, Band> = table({
  overture: {
    tempo: 124,
    players: {
      piano: createChordMusician('piano', '1.x.3.x.', { volume: 0.85, pan: -0.2 }),
      plucks: createChordMusician('pizzicato', '..1...3.', { octave: 1, volume: 0.6, pan: 0.3 }),
      bows: createSecondVoiceMusician('strings', { octave: 1, volume: 0.7, isWide: true }),
      brass: createChordMusician('horns', '......xx', { octave: 0, volume: 0.5, isWide: true }),
      lead: createMelodyMusician('clarinet', { volume: 0.85 }),
      bass: createBassMusician('uprightBass', '1...3...|1.3.a...', { volume: 1.3 }),
      drums: beat(
        { softKick: 'X...X...', snare: '..x...x.', ride: 'x.x.x.x.' },
        { snare: '..xxxxXX', crash: 'X.......' },
      ),
    },
    form: [
      'A soft: piano',
      'A: piano plucks bass lead',
      'B loud: piano bows brass bass drums',
      'A: piano plucks bows bass drums',
    ],
    room: 0.7,
  },
  footlights: {
    tempo: 116,
    swing: 0.25,
    players: {
      piano: createChordMusician('piano', 'x.x.x.x.', { volume: 0.8, pan: -0.25 }),
      reeds: createSecondVoiceMusician('clarinet', { volume: 0.75, pan: 0.25 }),
      brass: createChordMusician('trumpet', '...x..x.', { octave: 0, volume: 0.45, isWide: true }),
      lead: createMelodyMusician('trumpet', { volume: 0.8 }),
      bass: createBassMusician('uprightBass', '1-3-1-a-', { volume: 1.35 }),
      drums: beat(
        { brush: 'x.xox.xo', softKick: 'X...X...', woodblock: '......x.' },
        { snare: 'xxxxXXXX', crash: 'X.......' },
      ),
    },
    form: [
      'A soft: piano',
      'A: piano bass drums lead',
      'B loud: piano reeds brass bass drums',
      'A: piano reeds bass drums',
    ],
    room: 0.6,
  },

  bigBand: {
    tempo: 152,
    swing: 0.33,
    players: {
      saxes: createChordMusician('saxophone', 'x--.x...|..x...x.', { octave: -1, volume: 0.5, isWide: true }),
      trumpets: createSecondVoiceMusician('trumpet', { octave: 0, volume: 0.85, pan: 0.3 }),
      bones: createChordMusician('horns', '...x..x.', { octave: -1, volume: 0.6, pan: -0.35 }),
      lead: createMelodyMusician('clarinet', { volume: 0.9 }),
      bass: createBassMusician('uprightBass', '1-2-3-4-|1-3-2-a-', { volume: 1.5 }),
      drums: beat(
        { ride: 'x.xxx.xx', softKick: 'x.x.x.x.', hat: '..x...x.' },
        { snare: 'x.xxx.XX', crash: 'X.......' },
      ),
    },
    form: [
      'A: bass drums lead',
      'A: saxes bass drums lead',
      'B loud: saxes trumpets bones bass drums',
      'A: saxes trumpets bass drums',
    ],
    room: 0.6,
  },
  rainySteps: {
    tempo: 76,
    swing: 0.3,
    players: {
      vibes: createChordMusician('vibraphone', 'x-------', { volume: 0.6, pan: 0.3, room: 0.6 }),
      keys: createChordMusician('piano', '..x..x..', { octave: 0, volume: 0.5, pan: -0.3, room: 0.5 }),
      horn: createSecondVoiceMusician('saxophone', { octave: -1, volume: 0.85, pan: 0.1, room: 0.7 }),
      lead: createMelodyMusician('trumpet', { octave: -1, volume: 0.75, room: 0.7 }),
      bass: createBassMusician('uprightBass', '1-2-3-2-|1-3-2-a-', { volume: 1.5 }),
      brushes: beat({ brush: 'oxoxoxox', softKick: 'o.......' }, undefined, { volume: 0.6 }),
    },
    form: [
      'A soft: bass brushes',
      'A: vibes bass brushes lead',
      'B: vibes keys horn bass brushes',
      'A: keys horn bass brushes',
    ],
    room: 1.1,
  },

  alibi: {
    tempo: 72,
    players: {
      twang: createChordMusician('guitar', '1---3---|1---4---', { octave: -1, volume: 0.85, pan: -0.25, room: 0.6 }),
      organ: createChordMusician('organ', 'x-------', { volume: 0.4, isWide: true, room: 0.5 }),
      reed: createSecondVoiceMusician('clarinet', { volume: 0.8, pan: 0.25, room: 0.6 }),
      lead: createMelodyMusician('clarinet', { volume: 0.85, room: 0.6 }),
      bass: createBassMusician('cello', '1---3-a-', { octave: -1, volume: 1 }),
      clock: beat({ rim: '..x...x.', softKick: 'x.......' }, undefined, { volume: 0.6 }),
    },
    form: ['A soft: twang', 'A: twang bass clock lead', 'B: twang organ reed bass clock', 'A: organ reed bass clock'],
    room: 1.2,
  },

  jukebox: {
    tempo: 164,
    swing: 0.15,
    players: {
      boogie: createChordMusician('piano', 'x.xxx.xx', { octave: 1, volume: 0.75, pan: -0.25 }),
      riff: createChordMusician('guitar', '1.1.3.1.4.1.3.1.', { octave: -1, volume: 0.75, pan: 0.3 }),
      sax: createSecondVoiceMusician('saxophone', { octave: -1, volume: 0.8, pan: 0.2 }),
      lead: createMelodyMusician('leadGuitar', { octave: 0, volume: 0.6 }),
      bass: createBassMusician('uprightBass', '1.2.3.4.|5.4.3.2.', { volume: 1.5 }),
      drums: beat({ kick: 'X...X...', snare: '..X...X.', ride: 'x.xxx.xx' }, { snare: '..X.XXXX', crash: 'X.......' }),
    },
    form: [
      'A: riff',
      'A: riff boogie bass drums lead',
      'B loud: riff boogie sax bass drums',
      'A: boogie sax bass drums',
    ],
    room: 0.4,
  },
  drugstore: {
    tempo: 132,
    players: {
      triplets: createChordMusician('piano', 'x.x.x.x.', { octave: 1, volume: 0.7, pan: -0.3 }),
      oohs: createChordMusician('choir', 'x-------', { volume: 0.7, isWide: true }),
      bops: createSecondVoiceMusician('choir', { octave: -1, volume: 0.8, pan: 0.25 }),
      lead: createMelodyMusician('saxophone', { octave: -1, volume: 0.85 }),
      bass: createBassMusician('uprightBass', '1.1.3.a.', { volume: 1.4 }),
      drums: beat({ softKick: 'X...X...', snare: '..x...x.', clap: '..o...o.' }, { snare: '..x.xxXX' }),
    },
    form: [
      'A soft: oohs',
      'A: triplets oohs bass drums lead',
      'B: triplets oohs bops bass drums',
      'A: triplets bops bass drums',
    ],
    room: 0.6,
  },

  backPorch: {
    tempo: 132,
    players: {
      banjo: createChordMusician('banjo', '1234132412341434', { volume: 0.75, pan: 0.3 }),
      strum: createChordMusician('guitar', '..x...x.', { volume: 0.65, pan: -0.3 }),
      fiddle: createSecondVoiceMusician('violin', { volume: 0.85, pan: 0.15 }),
      lead: createMelodyMusician('violin', { volume: 0.95 }),
      bass: createBassMusician('uprightBass', '1...3...|1...a...', { volume: 1.5 }),
    },
    form: [
      'A: banjo',
      'A: banjo strum bass lead',
      'B loud: banjo strum fiddle bass',
      'A loud: banjo fiddle strum bass',
    ],
    room: 0.4,
  },
  barnDance: {
    tempo: 124,
    players: {
      mandolin: createChordMusician('lute', '.x.x.x.x', { octave: 1, volume: 0.7, pan: 0.35 }),
      picks: createChordMusician('guitar', '1.3.2.3.|1.4.2.3.', { volume: 0.85, pan: -0.3 }),
      harp: createSecondVoiceMusician('harmonica', { octave: 0, volume: 0.7, pan: 0.2 }),
      lead: createMelodyMusician('violin', { volume: 0.9 }),
      bass: createBassMusician('uprightBass', '1...3...', { volume: 1.4 }),
      boots: beat({ softKick: 'X...X...', clap: '..X...X.' }, { softKick: 'X.X.X.XX' }),
    },
    form: [
      'A soft: picks',
      'A: picks mandolin bass boots lead',
      'B loud: picks mandolin harp bass boots',
      'A: mandolin harp bass boots',
    ],
    room: 0.4,
  },

  longShip: {
    tempo: 88,
    players: {
      lyre: createChordMusician('lute', '1---1-3-', { octave: -1, volume: 0.8, pan: -0.25, room: 0.4 }),
      men: createChordMusician('choir', 'x-------', { octave: -1, volume: 0.9, isWide: true, room: 0.6 }),
      horn: createSecondVoiceMusician('horns', { octave: -1, volume: 0.7, pan: 0.3, room: 0.6 }),
      lead: createMelodyMusician('violin', { octave: -1, volume: 0.8, room: 0.4 }),
      drone: createBassMusician('cello', '1-------', { octave: -2, volume: 0.9 }),
      drums: beat({ taiko: 'X...x.x.', frameDrum: 'X..x..x.' }, { taiko: 'X.X.XXXX' }),
    },
    form: ['A: drums', 'A: lyre drone drums lead', 'B loud: lyre men horn drone drums', 'A: men horn drone drums'],
    room: 1.2,
  },

  playroom: {
    tempo: 116,
    players: {
      uke: createChordMusician('ukulele', 'x.xx.xxx', { volume: 0.8, pan: -0.25 }),
      chimes: createSecondVoiceMusician('celesta', { octave: 0, volume: 0.8, pan: 0.3 }),
      lead: createMelodyMusician('whistle', { octave: 0, volume: 0.7 }),
      bass: createBassMusician('uprightBass', '1...3...', { volume: 1.2 }),
      hands: beat(
        { softKick: 'x...x...', clap: '..X...X.', woodblock: 'x..x..x.' },
        { clap: 'X.X.X.XX' },
        { volume: 0.55 },
      ),
    },
    form: ['A soft: uke', 'A: uke bass hands lead', 'B: uke chimes bass hands', 'A loud: uke chimes bass hands'],
    room: 0.4,
  },
  toyBox: {
    tempo: 108,
    players: {
      piano: createChordMusician('piano', '1.x.3.x.', { volume: 0.75, pan: -0.25 }),
      bars: createChordMusician('marimba', '1.3.2.3.', { octave: 1, volume: 0.6, pan: 0.35 }),
      reed: createSecondVoiceMusician('clarinet', { volume: 0.75, pan: 0.2 }),
      lead: createMelodyMusician('clarinet', { volume: 0.85 }),
      bass: createBassMusician('horns', '1...3...', { volume: 0.7 }),
      hands: beat({ tambourine: '..x...x.', softKick: 'x...x...', cowbell: '......o.' }, { woodblock: 'xxxxxxxx' }),
    },
    form: [
      'A soft: piano',
      'A: piano bass hands lead',
      'B: piano bars reed bass hands',
      'A loud: piano bars reed bass hands',
    ],
    room: 0.4,
  },

  sleighRide: {
    tempo: 112,
    players: {
      piano: createChordMusician('piano', 'x.x.x.x.', { volume: 0.7, pan: -0.25 }),
      bells: createSecondVoiceMusician('bells', { octave: 0, volume: 0.55, pan: 0.3, room: 0.5 }),
      bows: createChordMusician('strings', 'x---x---', { volume: 0.55, isWide: true }),
      lead: createMelodyMusician('celesta', { octave: 0, volume: 0.9 }),
      bass: createBassMusician('uprightBass', '1...3...', { volume: 1.2 }),
      sleigh: beat({ tambourine: 'x.x.x.x.', softKick: 'x...x...', woodblock: '..o...o.' }, { tambourine: 'xxxxxxxx' }),
    },
    form: [
      'A soft: bells piano',
      'A: piano bass sleigh lead',
      'B: piano bells bows bass sleigh',
      'A loud: piano bells bows bass sleigh',
    ],
    room: 0.8,
  },
  carollers: {
    tempo: 100,
    players: {
      organ: createChordMusician('organ', 'x---x---', { octave: 0, volume: 0.5, isWide: true }),
      choir: createChordMusician('choir', 'x---x---', { volume: 0.8, isWide: true, room: 0.6 }),
      brass: createSecondVoiceMusician('horns', { octave: 0, volume: 0.6, pan: 0.25, room: 0.5 }),
      lead: createMelodyMusician('trumpet', { octave: -1, volume: 0.75 }),
      bass: createBassMusician('cello', '1---3---', { octave: -1, volume: 0.8 }),
      sleigh: beat({ tambourine: '..x...x.' }, undefined, { volume: 0.7 }),
    },
    form: [
      'A soft: organ',
      'A: organ bass lead',
      'B: organ choir brass bass sleigh',
      'A loud: organ choir brass bass sleigh',
    ],
    room: 1.1,
  },

  taproom: {
    tempo: 118,
    players: {
      squeeze: createChordMusician('accordion', 'x.x.x.x.', { volume: 0.6, pan: -0.3 }),
      lute: createChordMusician('lute', '1.3.x.3.', { volume: 0.8, pan: 0.3 }),
      fiddle: createSecondVoiceMusician('violin', { volume: 0.8, pan: 0.2 }),
      lead: createMelodyMusician('violin', { volume: 0.95 }),
      table: createSecondVoiceMusician('choir', { octave: -1, volume: 0.6, isWide: true }),
      bass: createBassMusician('uprightBass', '1...3...', { volume: 1.2 }),
      mugs: beat(
        { boom: 'X...X...', clap: '..X...X.', tambourine: 'x.x.x.xx', woodblock: '......x.' },
        { clap: 'X.X.XXXX' },
        { volume: 0.65 },
      ),
    },
    form: [
      'A: mugs',
      'A: lute squeeze mugs lead',
      'B loud: lute squeeze fiddle table bass mugs',
      'A loud: lute fiddle squeeze bass mugs',
    ],
    room: 0.5,
  },

  breakwater: {
    tempo: 174,
    isMachine: true,
    pump: 0.25,
    players: {
      keys: createChordMusician('electricPiano', 'x-------|..x---x-', { volume: 0.7, isWide: true, room: 0.5 }),
      air: createSecondVoiceMusician('pad', { volume: 0.6, isWide: true }),
      lead: createMelodyMusician('glass', { volume: 0.8, room: 0.7 }),
      reese: createBassMusician('growl', '1-----1-..3-----', { volume: 0.8 }),
      sub: createBassMusician('subBass', '1-----1-..3-----', { volume: 1.1 }),
      drums: beat(
        { kick: 'X.........X.....', snare: '....X.......X...', hat: 'x.xxx.xxx.xxx.xx', ride: 'x...x...x...x...' },
        { snare: '....X..x.x.xXxXX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: keys air',
      'A: keys drums lead',
      'B loud: keys air reese sub drums lead',
      'A soft: keys lead',
      'B loud: air reese sub drums lead',
    ],
    room: 0.8,
  },

  porchLight: {
    tempo: 100,
    players: {
      strum: createChordMusician('guitar', 'x.xxx.xx', { volume: 0.75, pan: -0.3 }),
      piano: createChordMusician('piano', 'x---x-x-', { volume: 0.55, pan: 0.3 }),
      bow: createSecondVoiceMusician('cello', { octave: -1, volume: 0.6, pan: 0.2 }),
      sings: createMelodyMusician('voice', { volume: 1.05 }),
      bass: createBassMusician('electricBass', '1--1.1--|1--1.3a-', { volume: 1.15 }),
      drums: beat({ softKick: 'X...X.x.', snare: '..x...x.', shaker: 'xoxoxoxo' }, { snare: '..x.xxXX' }),
    },
    form: [
      'A soft: strum',
      'A: strum bass sings',
      'B: strum piano bow bass drums sings',
      'A loud: strum piano bow bass drums sings',
    ],
    room: 0.6,
  },
});
