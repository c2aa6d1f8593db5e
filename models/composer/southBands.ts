/*
 * Describes bands as plain data: who plays, on which instrument, in which rhythm, and who joins in
 * which part of the song. The create functions and beat turn the settings into players when the
 * module loads, and each player is stored under a name of its own. The form then refers to these
 * names in its strings, so the two halves of a band belong together. Apart from the band's name,
 * nothing is shared between the entries, and one band can be changed without touching another.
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
 * Names after the colon in a form are keys of the same band's players, so renaming a player means
 * changing its form too. In monsoon, "A: sitar drone tabla pipe" brings in four of the five
 * players, and the strings wait for B. Each form has four parts in the order A, A, B, A, and B has
 * more players than the first A. Rhythms have 8 or 16 characters, counted separately on each side
 * of a "|", and all lines within one beat have the same length. A player has either a pan or
 * isWide, never both.
 */
export const latinAndMediterraneanBands: Record<string, Band> = table({
  tablao: {
    tempo: 116,
    players: {
      strum: createChordMusician('nylonGuitar', 'xxx.xxx.x.x.xxxx|xxx.xxx.x.x.x...', {
        volume: 0.95,
        pan: -0.2,
        room: 0.25,
      }),
      falseta: createSecondVoiceMusician('nylonGuitar', { octave: 0, volume: 0.9, pan: 0.3 }),
      cry: createMelodyMusician('violin', { volume: 0.8, room: 0.4 }),
      palms: beat(
        { clap: 'o.ooX.o.o.ooX.o.', softKick: 'X.....X...X.....' },
        { clap: 'o.ooX.ooXoXoX.X.' },
        { volume: 0.45 },
      ),
      heels: beat({ woodblock: '..x...xx..x.x.xx' }, { woodblock: 'xxxxxxxxXxXxXxXx' }, { volume: 0.3, pan: 0.2 }),
    },
    form: [
      'A soft: strum',
      'A: strum palms cry',
      'B: strum falseta palms heels cry',
      'A loud: strum falseta palms heels',
    ],
    room: 0.5,
  },
  patio: {
    tempo: 104,
    players: {
      picks: createChordMusician('nylonGuitar', '1.2.3.4.3.2.3.2.|1.3.4.3.2.3.4.3.', {
        volume: 0.95,
        pan: -0.25,
        room: 0.35,
      }),
      second: createChordMusician('nylonGuitar', '..x...x.', { octave: 1, volume: 0.5, pan: 0.35 }),
      pipe: createMelodyMusician('flute', { volume: 0.75, room: 0.5 }),
      reply: createSecondVoiceMusician('nylonGuitar', { octave: 1, volume: 0.7, pan: 0.2 }),
      bass: createBassMusician('uprightBass', '1--1..3-|1--1..a-', { volume: 1.1 }),
      hands: beat({ clap: '..x.x...', conga: 'x..o..x.' }, { clap: '..x.xxxx' }, { volume: 0.8 }),
    },
    form: [
      'A soft: picks',
      'A: picks bass pipe',
      'B: picks second reply bass hands pipe',
      'A: picks second reply bass hands',
    ],
    room: 0.8,
  },

  perreo: {
    tempo: 94,
    isMachine: true,
    pump: 0.2,
    players: {
      pluck: createChordMusician('synthPluck', '1..3..4.1..3..5.', { octave: 1, volume: 0.6, pan: 0.3, room: 0.3 }),
      stab: createChordMusician('synthBrass', 'x..x..x.........', { volume: 0.45, isWide: true }),
      hook: createSecondVoiceMusician('synthLead', { octave: 0, volume: 0.5, pan: -0.25 }),
      bass: createBassMusician('subBass', '1--1--1-1--1--3-', { volume: 1.4 }),
      drums: beat(
        { kick: 'X...X...X...X...', snare: '...x..X....x..X.', hat: 'x.x.x.x.x.x.x.xx' },
        { snare: '...x..X.x.xxXXXX' },
      ),
    },
    form: ['A soft: pluck', 'A: pluck bass drums', 'B loud: pluck stab hook bass drums', 'A: pluck hook bass drums'],
    room: 0.5,
  },
  balcony: {
    tempo: 92,
    players: {
      guitar: createChordMusician('nylonGuitar', '1.3.4.3.1.3.5.3.', { volume: 0.85, pan: -0.25 }),
      brass: createSecondVoiceMusician('trumpet', { octave: 0, volume: 0.55, pan: 0.3 }),
      keys: createChordMusician('piano', 'x..x..x.x..x..x.', { octave: 1, volume: 0.4, pan: 0.35 }),
      bass: createBassMusician('subBass', '1--1--1-1--1--a-', { volume: 1.35 }),
      drums: beat(
        {
          softKick: 'X...X...X...X...',
          rim: '...x..X....x..X.',
          shaker: 'xoxoxoxoxoxoxoxo',
          conga: '......o.....o.oo',
        },
        { rim: '...x..X.x.xxXXXX' },
      ),
    },
    form: [
      'A soft: guitar',
      'A: guitar bass drums',
      'B loud: guitar keys brass bass drums',
      'A: guitar brass bass drums',
    ],
    room: 0.5,
  },

  plaza: {
    tempo: 118,
    players: {
      strum: createChordMusician('nylonGuitar', '..xx..xx', { volume: 0.8, pan: -0.3 }),
      vihuela: createChordMusician('ukulele', '..x...x.', { volume: 0.55, pan: 0.35 }),
      trumpets: createSecondVoiceMusician('trumpet', { octave: 0, volume: 0.9, isWide: true }),
      bows: createChordMusician('violin', 'x---x---', { octave: 1, volume: 0.4, isWide: true }),
      lead: createMelodyMusician('trumpet', { volume: 0.9, pan: 0.15 }),
      bass: createBassMusician('uprightBass', '1...3...|1...a...', { volume: 1.5 }),
    },
    form: [
      'A: strum vihuela bass lead',
      'A: strum vihuela bass',
      'B loud: strum vihuela trumpets bows bass',
      'A: strum bows bass trumpets',
    ],
    room: 0.5,
  },
  cantina: {
    tempo: 126,
    players: {
      squeeze: createSecondVoiceMusician('accordion', { octave: 0, volume: 0.85, pan: 0.2 }),
      strum: createChordMusician('guitar', '..x...x.', { volume: 0.7, pan: -0.3 }),
      lead: createMelodyMusician('accordion', { octave: 0, volume: 0.9 }),
      tuba: createBassMusician('horns', '1...3...|1...3.a.', { volume: 0.9 }),
      drums: beat({ softKick: 'X...X...', snare: '..x...x.', cowbell: 'o.o.o.o.' }, { snare: '..xxxxXX' }),
    },
    form: [
      'A: squeeze strum tuba',
      'A: strum tuba drums lead',
      'B loud: strum squeeze tuba drums',
      'A: squeeze strum tuba drums',
    ],
    room: 0.4,
  },

  carnival: {
    tempo: 104,
    players: {
      guitar: createChordMusician('nylonGuitar', 'x.xx.x.xx.xx.x.x', { volume: 0.75, pan: -0.3 }),
      uke: createChordMusician('ukulele', '.x.xx.x..x.xx.xx', { volume: 0.5, pan: 0.35 }),
      pipe: createSecondVoiceMusician('whistle', { octave: 0, volume: 0.6, pan: 0.25 }),
      section: createChordMusician('horns', '......x.x.......', { octave: 0, volume: 0.5, isWide: true }),
      lead: createMelodyMusician('flute', { volume: 0.85 }),
      bass: createBassMusician('uprightBass', '1--1.3-3|1--1.3-a', { volume: 1.4 }),
      drums: beat(
        {
          lowConga: 'o...X...o...X...',
          tambourine: 'x.xxx.xxx.xxx.xx',
          shaker: 'xoxoxoxoxoxoxoxo',
          cowbell: 'x.x.xx.x.x.xx.x.',
        },
        { snare: 'x.xxx.xxxxxxXXXX' },
        { volume: 0.7 },
      ),
    },
    form: [
      'A soft: guitar drums',
      'A: guitar uke bass drums lead',
      'B loud: guitar uke pipe section bass drums',
      'A: guitar uke pipe bass drums',
    ],
    room: 0.5,
  },

  serenade: {
    tempo: 88,
    players: {
      picks: createChordMusician('nylonGuitar', '1.3.x.3.|1.4.x.3.', { volume: 0.9, pan: -0.25, room: 0.35 }),
      bows: createChordMusician('strings', 'x-------', { volume: 0.45, isWide: true, room: 0.5 }),
      horn: createSecondVoiceMusician('trumpet', { octave: -1, volume: 0.55, pan: 0.3, room: 0.5 }),
      lead: createMelodyMusician('violin', { volume: 0.85, room: 0.4 }),
      bass: createBassMusician('uprightBass', '1--1..3-|1--1..a-', { volume: 1.3 }),
      hands: beat(
        { conga: 'o.x.o.xx', shaker: 'xoxoxoxo', rim: '...x..x.' },
        { lowConga: 'o.x.xxXX' },
        { volume: 0.7 },
      ),
    },
    form: [
      'A soft: picks',
      'A soft: picks bass lead',
      'B: picks bows horn bass hands',
      'A: picks bows horn bass hands',
    ],
    room: 0.9,
  },
  nightBoat: {
    tempo: 84,
    players: {
      keys: createChordMusician('piano', 'x..x..x.', { volume: 0.7, pan: -0.25, room: 0.35 }),
      picks: createChordMusician('nylonGuitar', '1.3.2.3.', { volume: 0.6, pan: 0.3 }),
      reed: createSecondVoiceMusician('clarinet', { volume: 0.6, pan: 0.2, room: 0.5 }),
      lead: createMelodyMusician('trumpet', { octave: -1, volume: 0.75, room: 0.5 }),
      bass: createBassMusician('uprightBass', '1-----3-|1-----a-', { volume: 1.3 }),
      hands: beat({ conga: 'o..xo.x.', brush: 'o.x.o.x.' }, undefined, { volume: 0.6 }),
    },
    form: ['A soft: keys', 'A: keys picks bass lead', 'B: keys picks reed bass hands', 'A: keys reed bass hands'],
    room: 0.9,
  },

  alley: {
    tempo: 72,
    players: {
      silver: createChordMusician('lute', '1.3.4.3.2.3.4.3.', { octave: 1, volume: 0.75, pan: 0.3, room: 0.5 }),
      guitar: createChordMusician('nylonGuitar', '1---x-x-', { volume: 0.85, pan: -0.25, room: 0.35 }),
      tears: createSecondVoiceMusician('lute', { octave: 1, volume: 0.8, pan: 0.15, room: 0.6 }),
      lead: createMelodyMusician('cello', { octave: -1, volume: 0.8 }),
      bass: createBassMusician('uprightBass', '1---3---', { volume: 1.1 }),
    },
    form: [
      'A soft: guitar',
      'A soft: guitar silver lead',
      'B: guitar silver tears bass',
      'A: guitar tears bass silver',
    ],
    room: 1.1,
  },

  highlife: {
    tempo: 112,
    players: {
      first: createChordMusician('guitar', '1.3.5.3.4.3.2.3.', { octave: 1, volume: 0.55, pan: 0.4, room: 0.1 }),
      second: createChordMusician('guitar', '..x.x..x..x.x..x', { octave: 0, volume: 0.5, pan: -0.4 }),
      section: createSecondVoiceMusician('saxophone', { octave: -1, volume: 0.7, isWide: true }),
      lead: createMelodyMusician('saxophone', { octave: -1, volume: 0.85 }),
      bass: createBassMusician('electricBass', '1..1.3..1..a.1..', { volume: 1.35 }),
      drums: beat(
        { kick: 'X..X..X.X..X..X.', rim: '..x..x..x..x.x..', conga: 'o.xoo.xxo.xoo.xx', shaker: 'xoxoxoxoxoxoxoxo' },
        { lowConga: 'x.x.xxx.x.xxXXXX' },
      ),
    },
    form: [
      'A soft: first drums',
      'A: first second bass drums lead',
      'B loud: first second section bass drums',
      'A: first section bass drums',
    ],
    room: 0.4,
  },

  steelPans: {
    tempo: 114,
    players: {
      pans: createChordMusician('steelDrum', '1.3.x.3.', { octave: 0, volume: 0.8, pan: -0.2 }),
      high: createSecondVoiceMusician('steelDrum', { octave: 1, volume: 0.7, pan: 0.3 }),
      strum: createChordMusician('ukulele', '..x...x.', { volume: 0.55, pan: 0.35 }),
      lead: createMelodyMusician('steelDrum', { volume: 0.95 }),
      bass: createBassMusician('electricBass', '1..1..3.|1..1..a.', { volume: 1.3 }),
      drums: beat(
        { softKick: 'X..X..X.', conga: '..x...xx', cowbell: 'x.x.x.x.', shaker: 'xoxoxoxo' },
        { lowConga: 'x.xxxxXX' },
      ),
    },
    form: ['A soft: pans', 'A: pans bass drums lead', 'B loud: pans high strum bass drums', 'A: pans high bass drums'],
    room: 0.5,
  },
  palmBeach: {
    tempo: 100,
    players: {
      uke: createChordMusician('ukulele', 'x.xx.xxx', { volume: 0.85, pan: -0.2 }),
      slide: createSecondVoiceMusician('leadGuitar', { octave: 0, volume: 0.35, pan: 0.3, room: 0.6 }),
      drops: createChordMusician('marimba', '1...3...', { octave: 1, volume: 0.45, pan: 0.35 }),
      lead: createMelodyMusician('whistle', { octave: 0, volume: 0.7 }),
      bass: createBassMusician('uprightBass', '1...3...', { volume: 1.3 }),
      hands: beat({ softKick: 'x...x...', shaker: 'o.x.o.x.', clap: '..o...o.' }, undefined, { volume: 0.7 }),
    },
    form: ['A soft: uke', 'A: uke bass lead hands', 'B: uke slide drops bass hands', 'A: uke slide bass hands'],
    room: 0.7,
  },

  bazaar: {
    tempo: 106,
    players: {
      oud: createChordMusician('lute', '1.11.3.1.11.2.1.', { volume: 0.85, pan: -0.25 }),
      bows: createSecondVoiceMusician('violin', { volume: 0.7, pan: 0.3, room: 0.3 }),
      pipe: createMelodyMusician('flute', { octave: 0, volume: 0.85, room: 0.4 }),
      drone: createBassMusician('cello', '1-------', { octave: -1, volume: 0.6 }),
      drums: beat(
        { frameDrum: 'X.xx..X.x.......', tambourine: '..x...x...x.x.x.', conga: 'X..o..x.X..oo.x.' },
        { frameDrum: 'XxxXxxXxXxXxXXXX' },
      ),
    },
    form: ['A soft: oud', 'A: oud drums pipe', 'B loud: oud bows drone drums pipe', 'A: oud bows drone drums'],
    room: 0.7,
  },
  monsoon: {
    tempo: 112,
    players: {
      sitar: createChordMusician('koto', '1.3.2.3.1.3.4.3.', { volume: 0.7, pan: 0.3, room: 0.4 }),
      strings: createSecondVoiceMusician('strings', { octave: 1, volume: 0.75, isWide: true }),
      pipe: createMelodyMusician('flute', { volume: 0.85, room: 0.4 }),
      drone: createBassMusician('cello', '1-------', { octave: -1, volume: 0.7 }),
      tabla: beat(
        { conga: 'x.oxx.o.x.oxxxo.', lowConga: 'X.....X...X.....', clap: '....o.......o...' },
        { conga: 'xoxoxxoxXoXoXXXX' },
      ),
    },
    form: [
      'A soft: sitar',
      'A: sitar drone tabla pipe',
      'B loud: sitar strings drone tabla',
      'A: sitar strings drone tabla',
    ],
    room: 0.8,
  },
});
