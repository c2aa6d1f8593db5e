/*
 * Holds two swung songs for small groups, as data looked up by song name. Each form starts softly
 * with part of the group on theme A, brings in more players, moves to B and then returns to A. The
 * clarinet of the first song needs a second line, which only theme B has there, so the form lists
 * it only under B. The other song writes that line in both themes, and its trumpet player, mute,
 * appears in both.
 */
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
  type SongScore,
} from '../score';

/**
 * A bar may hold two chords, as in iii7 vi7, and still counts as one bar against the tune. In
 * velvet-at-midnight the end of B prepares the return to A: III7 in Db major is F7, the dominant
 * of Bb minor, and the #5 in the tune is A natural, the third of that chord. Changing the chord or
 * the key of B means rewriting the note as well, and the join back to A with it.
 */
export const eveningSongScores: Record<string, SongScore> = {
  'rain-in-the-courtyard': {
    tempo: 76,
    swing: 0.3,
    key: 'F major',
    themes: {
      A: {
        chords: 'Imaj7 | iii7 | ii7 | V9 | Imaj7 | iii7 vi7 | ii7 V9 | Imaj7',
        tune: "..5-6-1'- | 7---5--- | ..4-5-6- | 2------- | ..5-6-1'- | 2'-7-1'-6- | 6-5-4-2- | 3-------",
      },
      B: {
        key: 'Ab major',
        chords: 'Imaj7 | iii7 | IVmaj7 | iv7 | Imaj7 | vi7 | ii7 | V7',
        tune: "3'--2'1'--- | 7--55--- | 6-5-4-3- | b6------- | 5-3-5-1'- | 1'--76--- | 4-6-1'-4'- | 2'-------",
        second: '1------- | 2---7,--- | 1------- | 1---b7,--- | 3--- 2--- | 1------- | 2--- 4--- | 4---2---',
      },
    },
    players: {
      keys: createChordMusician('electricPiano', 'x--x--x- | x---.x--', { volume: 0.8 }),
      piano: createMelodyMusician('feltPiano', { volume: 1.1 }),
      clarinet: createSecondVoiceMusician('clarinet', { volume: 0.5 }),
      bass: createBassMusician('uprightBass', '1--1--5- | 1--- 3-a-'),
      drums: beat(
        { softKick: 'x....x..|x..x.x..', rim: '..x...x.', hat: 'xoxoxoxo' },
        { rim: '..x...xx', openHat: '.......x' },
      ),
    },
    form: ['A soft: keys', 'A: keys bass drums piano', 'B: keys bass drums piano clarinet', 'A: keys bass drums piano'],
    room: 0.8,
  },

  'velvet-at-midnight': {
    tempo: 112,
    swing: 0.33,
    key: 'Bb minor',
    themes: {
      A: {
        chords: 'i7 | iv7 | i7 | V7 | VImaj7 | iihalf V7 | i7 | iihalf V7',
        tune: "..5-b5-4- | 3--1---- | .3-4-5-7 | #7------- | 1'--65--- | 6-4-2-#7,- | 1------- | ....5,-#7,-",
        second: '1------- | 4---3--- | 5------- | 4------- | 3------- | 2---4--- | 3------- | 1---2---',
      },
      B: {
        key: 'Db major',
        chords: 'ii7 | V7 | Imaj7 | vi7 | ii7 | V7 | Imaj7 | III7',
        tune: "4'-3'-1'-6- | 5--4---- | 3-5-7-2'- | 1'------- | 6-1'-4'-2'- | 4'-2'-7-5- | 3------- | 3---#5---",
        second: '1------- | 7,------- | 7,------- | 1------- | 1------- | 4------- | 2------- | 7,-------',
      },
    },
    players: {
      bass: createBassMusician('uprightBass', '1-2-3-a-|1-3-4-a-', { volume: 1.2 }),
      piano: createChordMusician('piano', '..x...x.|...x....', { volume: 0.6 }),
      sax: createMelodyMusician('saxophone', { octave: -1, volume: 1, room: 0.35 }),
      mute: createSecondVoiceMusician('trumpet', { volume: 0.4, pan: 0.4, room: 0.45 }),
      vibes: createMelodyMusician('vibraphone', { volume: 0.8 }),
      drums: beat({ ride: 'x.xox.xo', brush: '..x...x.', softKick: 'o...o...' }, { rim: '...x..x.' }),
    },
    form: [
      'A soft: bass drums',
      'A: bass drums piano sax',
      'B: bass drums piano vibes mute',
      'A: bass drums piano sax mute',
    ],
    end: 'i6',
    room: 0.8,
  },
};
