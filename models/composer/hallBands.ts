/*
 * Defines six ready-made bands as plain data, each with a tempo, a set of named players, a form
 * and a room value. The musicians are built by the score helpers as this module loads, from step
 * patterns and mix options, and are then referred to by name. A form lists four sections, A, A, B,
 * A, and the words after each colon pick the players of that section by their key in the same
 * band. That is how an arrangement grows from one player to a full group without any musician
 * being defined twice.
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
 * The names in a form are ordinary text, so renaming a player means changing the form of its band
 * too: the compiler won't connect 'fifesToo' in a section with its key. In each band the first
 * section has a single player, the melody musician joins in the second, and the second voice
 * enters at "B loud". The last section leaves the melody out: parade ends with horns, offbeats,
 * tuba and drums, but no trumpets. Patterns may differ in length, as with an eight-step kick
 * beside a sixteen-step snare in parade. Since the keys are typed as string, a misspelt band name
 * still compiles.
 */
export const churchAndParadeBands: Record<string, Band> = table({
  sanctuary: {
    tempo: 92,
    players: {
      organ: createChordMusician('organ', 'x---x---', { volume: 0.6, isWide: true, room: 0.4 }),
      piano: createChordMusician('piano', 'x.xx.xx.', { volume: 0.7, pan: -0.25 }),
      choir: createSecondVoiceMusician('choir', { volume: 1, isWide: true, room: 0.5 }),
      lead: createMelodyMusician('organ', { octave: 0, volume: 0.7 }),
      bass: createBassMusician('electricBass', '1..1.3a.', { volume: 1.2 }),
      hands: beat(
        { clap: '..X...X.', tambourine: 'o.x.o.x.', softKick: 'X...X.x.' },
        { clap: '..X.X.XX', crash: 'X.......' },
      ),
    },
    form: [
      'A soft: organ',
      'A: organ piano bass lead',
      'B loud: organ piano choir bass hands',
      'A loud: piano choir bass hands',
    ],
    room: 1,
  },
  tentRevival: {
    tempo: 108,
    players: {
      piano: createChordMusician('piano', 'x.x.x.xx', { volume: 0.85, pan: -0.2 }),
      choir: createChordMusician('choir', 'x---x---', { volume: 0.8, isWide: true, room: 0.4 }),
      calls: createSecondVoiceMusician('choir', { octave: 1, volume: 0.8, pan: 0.3 }),
      lead: createMelodyMusician('saxophone', { octave: -1, volume: 0.7 }),
      bass: createBassMusician('uprightBass', '1-3-1-a-', { volume: 1.4 }),
      hands: beat({ clap: '..X...X.', boom: 'x...x...', tambourine: 'x.x.x.x.' }, { clap: 'X.X.X.XX' }),
    },
    form: [
      'A soft: piano',
      'A: piano bass hands lead',
      'B loud: piano choir calls bass hands',
      'A loud: piano choir bass hands',
    ],
    room: 0.8,
  },

  parade: {
    tempo: 116,
    players: {
      trumpets: createMelodyMusician('trumpet', { octave: 0, volume: 1, pan: 0.15 }),
      horns: createSecondVoiceMusician('horns', { octave: 0, volume: 0.8, pan: -0.3 }),
      offbeats: createChordMusician('horns', '..x...x.', { octave: 0, volume: 0.6, isWide: true }),
      tuba: createBassMusician('horns', '1...3...', { volume: 1.1 }),
      drums: beat(
        { kick: 'X...X...', snare: 'X.ooX.ooX.ooXooo' },
        { snare: 'ooooooooXoXoXXXX', crash: 'X.......' },
        { volume: 0.75 },
      ),
    },
    form: [
      'A: drums',
      'A: trumpets offbeats tuba drums',
      'B loud: trumpets horns offbeats tuba drums',
      'A: horns offbeats tuba drums',
    ],
    room: 0.6,
  },
  changingGuard: {
    tempo: 112,
    players: {
      fifes: createMelodyMusician('flute', { octave: 1, volume: 0.9, pan: 0.2 }),
      fifesToo: createSecondVoiceMusician('flute', { octave: 1, volume: 0.85, pan: -0.25 }),
      reeds: createChordMusician('clarinet', 'x-x-x-x-', { octave: 0, volume: 0.7, isWide: true }),
      low: createBassMusician('horns', '1...3...|1.1.3.a.', { volume: 1 }),
      drums: beat({ taiko: 'X...x...', snare: 'X..oX..oX.ooX.oo' }, { snare: 'ooooooooXXXXXXXX' }, { volume: 0.75 }),
    },
    form: [
      'A soft: drums',
      'A: fifes low drums',
      'B loud: fifes fifesToo reeds low drums',
      'A loud: fifesToo reeds low drums',
    ],
    room: 0.7,
  },

  terraces: {
    tempo: 118,
    players: {
      wall: createChordMusician('powerChord', '1---1-1-', { octave: -1, volume: 0.6, isWide: true, room: 0.2 }),
      crowd: createChordMusician('choir', 'x---x---', { volume: 0.9, isWide: true, room: 0.6 }),
      brass: createSecondVoiceMusician('trumpet', { octave: 0, volume: 0.8, pan: 0.3 }),
      lead: createMelodyMusician('trumpet', { volume: 0.9 }),
      bass: createBassMusician('electricBass', '11111111', { volume: 1.1 }),
      drums: beat({ kick: 'X.X.....', clap: '....X...', tom: 'x.x.....' }, { clap: 'X.X.XXXX', crash: 'X.......' }),
    },
    form: [
      'A: drums',
      'A: wall bass drums lead',
      'B loud: wall crowd brass bass drums',
      'A loud: crowd brass bass drums',
    ],
    room: 0.9,
  },
  supporters: {
    tempo: 112,
    players: {
      organ: createChordMusician('organ', 'x.x.x.x.', { volume: 0.5, pan: -0.3 }),
      strum: createChordMusician('guitar', 'x.xxx.xx', { volume: 0.6, pan: 0.35 }),
      crowd: createSecondVoiceMusician('choir', { volume: 1, isWide: true, room: 0.6 }),
      lead: createMelodyMusician('horns', { octave: 0, volume: 0.9 }),
      bass: createBassMusician('electricBass', '1.1.3.a.', { volume: 1.15 }),
      drums: beat({ boom: 'X...X...', clap: '..X.X.X.', snare: '..x...x.' }, { clap: 'X.X.XXXX' }),
    },
    form: [
      'A soft: organ',
      'A: organ strum bass drums lead',
      'B loud: organ strum crowd bass drums',
      'A loud: strum crowd bass drums',
    ],
    room: 0.8,
  },
});
