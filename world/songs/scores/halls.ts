/*
 * Scores two pieces for orchestral instruments, built from themes that the form lines repeat with
 * changing sets of players, until the last line names them all. The first counts three beats, so
 * its bars have six steps, two to a beat, and the tune, accompaniment and percussion rows keep
 * that width. The second opens on a theme that has chords alone. The form lines that use it name
 * just bows, bass and drums, which bring their own patterns; a melody player added there would
 * have no tune to read.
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
 * Both themes of borrowed-winter run for sixteen bars, so chords, tune and second need sixteen
 * entries each; the last bar of tune A is six dots, which keeps the count while second holds 1. In
 * up-the-old-iron the flat seventh of theme B follows its chord: bVII in F major is E flat major,
 * and b7-2'-4'-2'- spells E flat, G, B flat, G. The closing chord is a capital I, so it is major
 * although the song is in D minor. The crash row of hits has three empty bars after its stroke,
 * making four bars against two for boom.
 */
export const concertHallSongScores: Record<string, SongScore> = {
  'borrowed-winter': {
    tempo: 148,
    beats: 3,
    key: 'E minor',
    themes: {
      A: {
        chords: 'i | i | iv | i | VI | iv | V7 | V7 | i | III | iv | VI | iv | V7 | i | i',
        tune: "5-----|3'--2'1'-|7--6--|5-----|1'-----|6--71'-|#7-----|2'-----|3'-----|5'--3'--|4'--3'2'-|1'-----|6--1'4'-|4'--2'#7-|1'-----|......",
        second:
          '1-- ---|5, -----|4-----|3-----|3-----|4-----|2-----|#7,-----|1-----|7,-----|6,-----|1-----|4-----|#7,-----|1--5,--|1-----',
      },
      B: {
        key: 'G major',
        chords: 'I | vi | ii | V7 | I | iii | IV | V | IV | #ivdim7 | I | vi | ii7 | V7 | I | V7',
        tune: "5-3'-2'-|1'-----|6-4'-2'-|2'-----|5'-3'-1'-|7-----|6-1'-2'-|7-----|4'--3'4'-|6'-----|5'--3'--|1'-----|2'--1'6-|5--7--|1'-----|7-----",
        second:
          '3-----|3-----|4-----|4-----|5-----|5-----|4-----|2-----|1-----|1-----|1-----|3-----|4-----|4-----|3-----|2-----',
      },
    },
    players: {
      waltz: createChordMusician('pizzicato', '..x.x.', { volume: 0.8 }),
      harp: createChordMusician('harp', '123456|654321', { volume: 0.35, octave: 0, pan: 0.6 }),
      violin: createMelodyMusician('violin', { volume: 0.95, pan: -0.25 }),
      horns: createSecondVoiceMusician('horns', { octave: -1, volume: 0.6, pan: 0.4 }),
      snow: createMelodyMusician('celesta', { octave: 1, volume: 0.4 }),
      bass: createBassMusician('uprightBass', '1-----|3-----', { volume: 1 }),
      bells: beat({ tambourine: '....o.' }, { crash: 'o.....' }, { volume: 0.5 }),
    },
    form: [
      'A soft: waltz harp bass snow',
      'B: waltz bass violin harp horns',
      'A: waltz bass violin horns harp snow bells',
    ],
    room: 1.4,
  },

  'up-the-old-iron': {
    tempo: 104,
    key: 'D minor',
    themes: {
      I: { chords: 'i | i | VI | VII' },
      A: {
        chords: 'i | VI | III | VII | iv | i | VI | V',
        tune: "1-----3- | 5-----6- | 7---5-3- | 4---2--- | 6---5-4- | 5--43--- | 1-3-6-1'- | #7-------",
        second: '5---3--- | 3---1--- | 5---3--- | 2---7,--- | 4---1--- | 3---1--- | 3------- | 2-------',
      },
      B: {
        key: 'F major',
        chords: 'I | V | vi | IV | I | V | bVII | V',
        tune: "5---1'-2'- | 3'-----2'- | 1'---6-1'- | 4'---3'-1'- | 5'-----3'- | 2'---5--- | b7-2'-4'-2'- | 2'-------",
        second: "3---5--- | 7---5--- | 6---3--- | 6---1'--- | 3'---1'--- | 7---2--- | 2'------- | 7-------",
      },
    },
    players: {
      bows: createChordMusician('spiccato', '11211131', { octave: -1, volume: 0.85, isWide: true }),
      horns: createMelodyMusician('horns', { octave: -1, volume: 1.2, room: 0.5 }),
      violins: createMelodyMusician('strings', { volume: 0.75, isWide: true }),
      choir: createSecondVoiceMusician('choir', { volume: 0.7, isWide: true, room: 0.7 }),
      trumpet: createMelodyMusician('trumpet', { volume: 0.5, pan: 0.3, room: 0.6 }),
      bass: createBassMusician('cello', '1---1---', { volume: 0.95, room: 0.3 }),
      drums: beat(
        { taiko: 'X..x..x.|X..x..xx', tom: '....o...|..o...o.' },
        { taiko: 'X.x.x.xx', snare: 'ooooxxxxXXXXXXXX', crash: '........' },
      ),
      hits: beat({ boom: 'X.......|........', crash: 'x.......|........|........|........' }, undefined, {
        volume: 0.8,
      }),
    },
    form: [
      'I soft: bows',
      'I: bows bass drums',
      'A: bows bass horns drums',
      'B loud: bows bass violins choir drums hits',
      'A+2 loud: bows bass horns violins choir trumpet drums hits',
    ],
    end: 'I',
    room: 1.4,
  },
};
