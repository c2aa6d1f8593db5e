/*
 * Builds a lookup of written-out songs, each an object that pairs themes, which hold the notes,
 * with players, which perform them. The form strings join the two: the letter at the start picks a
 * theme and the words after the colon pick keys of players, so a renamed player must be renamed
 * there too. Chord, bass and beat players are handed their own patterns, while melody and
 * second-voice players get only an instrument and options and depend on the theme's tune and
 * second lines. The players are created once, when the module loads, and are shared by every
 * reader of the score.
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
 * Bars are split by | and each line of a theme here has as many bars as its chords. Spaces count
 * for nothing, and marks belong to their digit: #7,------- is one note and seven dashes, eight
 * steps. Digits count from the key, so 1 is D in theme A of lamps-going-out and F in B, which sets
 * its own key. Accidentals must follow the chords: in D minor a plain 7 is C, but V is A major and
 * needs C sharp, hence #7. In something-counts b5 is D, the root of #ivdim. Changing a chord can
 * therefore mean changing the notes over it.
 */
export const darkSongScores: Record<string, SongScore> = {
  'lamps-going-out': {
    tempo: 66,
    key: 'D minor',
    themes: {
      A: {
        chords: 'i | VI | iv | VII | III | VII | iv | V',
        tune: '5---4-3- | 3------- | 4---3-1- | 2---..2- | 5---6-7- | 7---5--- | 6-4-2-1- | #7,-------',
        second: '1--- ---- | 3,------- | 1---6,--- | 2------- | 3------- | 2---7,--- | 4,------- | 5,-------',
      },
      B: {
        key: 'F major',
        chords: 'I | V | vi | iii | IV | I | ii | V',
        tune: "3-5-1'--- | 7--5---- | 6-1'-3'--- | 2'-7-5--- | 6---4-6- | 5---3--- | 4-3-2-6,- | 2-------",
        second: '1------- | 2------- | 3------- | 7,------- | 1------- | 1------- | 2------- | 7,-------',
      },
    },
    players: {
      drops: createChordMusician('celesta', '1..3..5.|..4...3.', { octave: 1, volume: 0.6, room: 0.8 }),
      air: createChordMusician('glass', 'x-------', { volume: 0.55, isWide: true, room: 0.6 }),
      piano: createMelodyMusician('feltPiano', { volume: 1.2, room: 0.5 }),
      cello: createSecondVoiceMusician('cello', { octave: -1, volume: 0.75, room: 0.5 }),
      bass: createBassMusician('subBass', '1-------', { volume: 0.7 }),
    },
    form: ['A soft: drops air', 'A: air piano bass', 'B: air piano cello bass drops'],
    room: 1.6,
  },

  'nine-thousand-asleep': {
    tempo: 58,
    key: 'Db lydian',
    themes: {
      A: {
        chords: 'Imaj7 | II | Imaj7 | vii7 | vi7 | II | Imaj7 | Imaj7',
        tune: "....5--- | #1'-------  | 7---4--- | 3------- | 1'---5--- | 6---4--- | 5------- | ........",
      },
      B: {
        key: 'A lydian',
        chords: 'Imaj7 | II | vi7 | iii7 | Imaj7 | II',
        tune: "3'---2'-7- | 6------- | 5---3--- | 7------- | 1'-2'-3'--- | 4'-------",
      },
    },
    players: {
      hull: createBassMusician('subBass', '1-------|1---5---', { volume: 0.8 }),
      pad: createChordMusician('pad', 'x-------', { isWide: true, volume: 0.8, room: 0.5 }),
      lights: createChordMusician('kalimba', '1.5.3.4.2.6.', { octave: 1, volume: 0.32, room: 0.7 }),
      bowl: createMelodyMusician('bowl', { volume: 0.9, room: 0.7 }),
      far: createMelodyMusician('choir', { octave: -1, volume: 0.5, room: 0.9 }),
      pulse: beat({ heart: 'x.......' }, undefined, { volume: 0.5 }),
    },
    form: ['A soft: pad hull', 'B: pad lights hull bowl', 'A: pad lights hull bowl far pulse'],
    end: 'Imaj7',
    room: 1.7,
  },

  'something-counts': {
    tempo: 54,
    key: 'G# phrygian',
    themes: {
      A: {
        chords: 'i | i | II | i | i | vii | II | i',
        tune: '1...1... | 1...2--- | 2...2... | 1------- | 1...1...| 3...2--- | 4-..b5--- | 1-------',
        second: '5------- | 5---b5--- | 6------- | 5------- | 5------- | 7--- ---- | 6------- | b5-------',
      },
      B: {
        chords: 'i | #ivdim | i | #ivdim',
        tune: "1-3-b5-7- | 1'---..7- | b5-3-1-2- | 1-------",
        second: "1'------- | b5'------- | 1'------- | 7-------",
      },
    },
    players: {
      clock: beat({ woodblock: 'o...o...|o...o..o' }, undefined, { volume: 0.7 }),
      heart: beat({ heart: 'x.o.....' }, undefined, { volume: 0.8 }),
      box: createMelodyMusician('musicBox', { octave: 1, volume: 0.8, room: 0.8 }),
      bows: createSecondVoiceMusician('strings', { volume: 0.5, room: 0.8 }),
      fourth: createSecondVoiceMusician('theremin', { octave: 1, volume: 0.3, pan: 0.7, room: 1 }),
      floor: createBassMusician('cello', '1-------', { octave: -2, volume: 0.7, room: 0.4 }),
    },
    form: ['A soft: clock box', 'A: clock heart box floor bows', 'B: heart box bows fourth floor'],
    end: 'i',
    room: 1.7,
  },

  'cold-cloud-mountain': {
    tempo: 56,
    key: 'A minor',
    themes: {
      A: {
        chords: 'isus2 | isus2 | ivsus2 | isus2 | VII | ivsus2 | v | isus2',
        tune: "..1-3-4- | 5------- | 7-5-4--- | 3-1----- | ..4-5-7- | 1'--75--- | 5-4-2-7,- | 1-------",
      },
      B: {
        key: 'E minor',
        chords: 'i | VII | iv | i | VI | VII',
        tune: "1'---7-1'- | 2'--- ---- | 1'-7-5-4- | 5------- | 7-5-4-3- | 4-------",
      },
    },
    players: {
      koto: createChordMusician('koto', '1.2.4..3|1...5.4.', { volume: 0.75, room: 0.5 }),
      wind: createChordMusician('glass', 'x-------', { volume: 0.3, isWide: true, octave: -1, room: 0.6 }),
      pipe: createMelodyMusician('shakuhachi', { volume: 1, room: 0.6 }),
      drum: beat({ taiko: 'x.......|........|o.....o.|........', woodblock: '........|....o...' }, undefined, {
        volume: 0.7,
      }),
      bowl: createBassMusician('bowl', '1-------|.-------', { octave: -1, volume: 0.5, room: 0.6 }),
    },
    form: ['A soft: koto wind', 'A: koto wind pipe bowl drum', 'B: koto wind pipe drum'],
    end: 'isus2',
    room: 1.6,
  },
};
