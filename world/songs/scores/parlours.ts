/*
 * Defines seven songs as plain data, built once when the module first loads, so importers share
 * the same score and musician objects. A song keeps its chords, tunes and second lines in themes,
 * its instruments in players and its running order in form. A form entry such as 'B: odile widow
 * bass rails' joins them by name, with the theme letter before the colon and player keys after it.
 * Those names are only text inside strings, so the compiler can't catch a misspelt or renamed
 * player. The imported functions run while this module loads, so '../score' must be ready by then.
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
 * Bars are split by '|', and within a theme chords, tune and second have the same bar count, so a
 * bar added to one must be added to the others. A digit, '-' or '.' takes one step, while #, ' and
 * , belong to their digit: in four-hands, #7,-2-4-2- is eight steps. With beats: 3, missing-hour
 * uses six. In ten-to-nine, an edit to tune bar 6 (5--35---) must also go into second bar 7;
 * second bar 1 stays empty and tune bar 8 gets no echo. In pendulum, undefined holds the second
 * place so that volume stays in the third argument.
 */
export const parlourSongScores: Record<string, SongScore> = {
  'berth-seven': {
    tempo: 116,
    key: 'D minor',
    themes: {
      A: {
        chords: 'i | i | iv | V7 | V7 | V7 | i | i',
        tune: "5--45-1'- | 3'--2'1'--- | 6--56-1'- | 2'--1'#7--- | 4--34-#7- | 2'--1'#7-5- | 1'-5-3-2- | 1-------",
        second: '....3-5- | 1------- | ....4-6- | 5------- | ....2-4- | 5------- | 5,------- | 1---5,---',
      },
      B: {
        key: 'D major',
        chords: 'I | vi | ii7 | V7 | I | III7 | ii7 | V7',
        tune: "3'--2'3'--- | 1'--71'--- | 6--56-1'- | 7---5--- | 3'--2'3'-5'- | 2'--7#5--- | 4'-3'-2'-1'- | 7-2'-5---",
        second: '5------- | 3------- | 4------- | 2------- | 5------- | 3------- | 6------- | 4-------',
      },
    },
    players: {
      odile: createChordMusician('piano', 'x.x.x.xx|x.x.x.x.', { volume: 0.75, pan: 0.3 }),
      bandoneon: createMelodyMusician('accordion', { octave: 0, volume: 1 }),
      violin: createSecondVoiceMusician('violin', { octave: 1, volume: 0.65, pan: -0.4 }),
      widow: createMelodyMusician('violin', { octave: 0, volume: 0.95, pan: -0.3 }),
      bass: createBassMusician('uprightBass', '1-1-1-1-|1-1-3-a-', { volume: 1.8 }),
      rails: beat({ brush: 'o..oo..o', rim: '......o.' }, { snare: 'o.ooxxxx' }, { volume: 0.8 }),
    },
    form: [
      'A soft: odile',
      'A: odile bandoneon bass',
      'B: odile widow bass rails',
      'A: odile bandoneon violin bass rails',
      'B loud: odile bandoneon widow bass rails',
      'A loud: odile bandoneon violin bass rails',
    ],
    room: 0.7,
  },

  'four-hands': {
    tempo: 88,
    key: 'A minor',
    themes: {
      A: {
        chords: 'i | iv | VII | III | VI | iidim | V7 | i',
        tune: "5-1'-3'-2'- | 1'-6-4--- | 4-7-2'-1'- | 7-5-3--- | 3-6-1'-7- | 6-4-2--- | #7,-2-4-2- | 1-------",
        second: '1------- | ....6-1- | 2------- | ....5-7- | 1------- | ....4-6- | 5------- | ....3-5-',
      },
      B: {
        key: 'C major',
        chords: 'I | V | vi | iii | IV | I | ii | V',
        tune: "5'---3'--- | 2'---5'--- | 1'---3'--- | 7---3'--- | 6-1'-4'--- | 5'-3'-1'--- | 4'-3'-2'-1'- | 7-------",
        second: "1-3-5-3- | 7,-2-5-2- | 6,-1-3-1- | 5,-7,-3-7,- | 4-6-1'-6- | 3-5-1'-5- | 2-4-6-4- | 2-5-7-5-",
      },
    },
    players: {
      first: createMelodyMusician('violin', { octave: 0, volume: 1, pan: -0.35, room: 0.45 }),
      second: createSecondVoiceMusician('violin', { octave: 0, volume: 0.85, pan: 0.35, room: 0.45 }),
      desk: createChordMusician('pizzicato', '1-2-3-2-', { volume: 0.7 }),
      orchestra: createChordMusician('strings', 'x-------', { volume: 0.45, isWide: true, room: 0.6 }),
      cello: createBassMusician('cello', '1---3---', { octave: -1, volume: 0.7, room: 0.4 }),
    },
    form: ['A soft: first', 'A: first second desk', 'B: first second desk cello', 'A+2: first second cello orchestra'],
    room: 1.4,
  },

  'leave-a-light': {
    tempo: 72,
    key: 'G major',
    themes: {
      A: {
        chords: 'I | vi | ii7 | V7 | I | III7 | vi | V7',
        tune: "5---3'--- | 3'-2'-1'--- | 4'---2'-6- | 7------- | 5---3'--- | 2'---#5-7- | 1'---3'--- | 2'-------",
        second: '3------- | 3------- | 4------- | 2---4--- | 3------- | 7,------- | 1------- | 7,-------',
      },
      B: {
        key: 'E minor',
        chords: 'i | iv | V7 | i | VI | III | iidim | V7',
        tune: "3'---2'-1'- | 4'---1'--- | 4'-3'-2'-#7- | 1'------- | 3'---1'-6- | 5'---3'--- | 4'-2'-6--- | 2'---#7---",
        second: '5------- | 6------- | 5------- | 5------- | 6------- | 7------- | 4------- | 5-------',
      },
    },
    players: {
      harp: createChordMusician('harp', '1.2.3.4.3.2.1.2.', { volume: 0.6, pan: 0.4 }),
      vivian: createMelodyMusician('voice', { octave: 0, volume: 1.3, room: 0.5 }),
      gods: createSecondVoiceMusician('choir', { volume: 0.7, isWide: true, room: 0.7 }),
      strings: createChordMusician('strings', 'x-------', { volume: 0.55, isWide: true }),
      oboe: createMelodyMusician('clarinet', { octave: 0, volume: 0.7, pan: -0.4, room: 0.5 }),
      horns: createSecondVoiceMusician('horns', { octave: -1, volume: 0.55, pan: 0.4, room: 0.5 }),
      basses: createBassMusician('cello', '1-------', { octave: -2, volume: 0.8, room: 0.3 }),
      thunder: beat({ taiko: '......oo', crash: 'o.......' }, { taiko: 'ooooxxxXXXXXXXXX' }, { volume: 0.5 }),
    },
    form: [
      'A soft: oboe harp',
      'A: vivian harp strings basses',
      'B: vivian strings horns basses',
      'A loud: vivian harp strings gods horns basses thunder',
    ],
    room: 1.5,
  },

  'missing-hour': {
    tempo: 138,
    beats: 3,
    key: 'C major',
    themes: {
      A: {
        chords: 'I | I | V7 | V7 | V7 | V7 | I | I | vi | iii | IV | I | ii7 | V7 | I | I',
        tune: "3-5-1'- | 3'----- | 2-5-7- | 4'----- | 4'-3'-2'- | 7-5-4- | 3-5-1'- | 5----- | 1'-3'-1'- | 7-3'-7- | 6-1'-6- | 5-1'-5- | 4-6-2'- | 7-2'-4'- | 3'--2'1'- | 1'-----",
        second:
          '1----- | 5----- | 7,----- | 5----- | 2----- | 2----- | 1----- | 3----- | 3----- | 5----- | 4----- | 3----- | 2----- | 4----- | 3----- | 3-----',
      },
      B: {
        key: 'A minor',
        chords: 'i | i | iv | iv | V7 | V7 | i | i | iv | VI | V7 | V7',
        tune: "1'--71'- | 3'----- | 4'--3'1'- | 6----- | #7--6#7- | 2'----- | 1'--71'- | 5----- | 6--56- | 1'--76- | #7----- | 2'-----",
        second:
          "1'----- | 1'----- | 1'----- | 1'----- | 2'----- | 2'----- | 1'----- | 1'----- | 1'----- | 1'----- | 2'----- | ......",
      },
    },
    players: {
      pendulum: beat({ woodblock: 'o.....|..o...' }, undefined, { volume: 0.8 }),
      waltz: createChordMusician('pizzicato', '..x.x.', { volume: 0.75 }),
      emil: createMelodyMusician('musicBox', { octave: 0, volume: 1, room: 0.5 }),
      mathilda: createMelodyMusician('clarinet', { octave: 0, volume: 0.95, pan: -0.3 }),
      cello: createSecondVoiceMusician('cello', { octave: -1, volume: 0.7, pan: 0.3 }),
      tower: createSecondVoiceMusician('bells', { octave: 0, volume: 0.6, room: 0.9 }),
      celesta: createMelodyMusician('celesta', { octave: 1, volume: 0.45 }),
      bass: createBassMusician('uprightBass', '1-----|3-----', { volume: 1 }),
    },
    form: [
      'A soft: emil pendulum',
      'A: mathilda waltz bass pendulum cello',
      'B: mathilda waltz bass tower pendulum',
      'A: mathilda celesta waltz bass cello',
    ],
    room: 0.9,
  },

  'thorns-politely': {
    tempo: 116,
    beats: 2,
    key: 'D dorian',
    themes: {
      A: {
        chords: 'i | i | VII | VII | i | i | VII | i',
        tune: "1351'75 | 435315, | 7,24742 | 427,2-5, | 1351'75 | 1'2'3'1'75 | 4'2'7542 | 1--1--",
        second: '1----- | 5,----- | 2----- | 7,----- | 1----- | 3----- | 2----- | 1-----',
      },
      B: {
        chords: 'i | VII | III | VII | i | VII | III | i',
        tune: "1'3'5'5'3'1' | 72'4'4'2'7 | 5'3'73'75 | 42'74'2'7 | 1'3'5'5'3'1' | 72'4'5'4'2' | 3'5'3'753 | 1'--1'--",
        second: '5--3-- | 4--2-- | 5--3-- | 4----- | 5--3-- | 4--2-- | 3--5-- | 3-----',
      },
      C: {
        key: 'F major',
        chords: 'I | V | vi | IV | I | V | IV | V',
        tune: "5--3-- | 2--5-- | 3'--1'-- | 6----- | 5--3'-- | 2'--7-- | 6--1'-- | 2'-----",
      },
    },
    players: {
      harp: createChordMusician('harp', '123432', { volume: 0.6, pan: 0.4 }),
      whistle: createMelodyMusician('whistle', { octave: 0, volume: 0.85, pan: 0.15 }),
      fiddle: createMelodyMusician('violin', { octave: 0, volume: 0.75, pan: -0.3 }),
      low: createSecondVoiceMusician('cello', { octave: -1, volume: 0.55 }),
      drone: createBassMusician('bagpipe', '1-----', { octave: -1, volume: 0.25, room: 0.3 }),
      strum: createChordMusician('guitar', 'x.xx.x', { volume: 0.5, pan: 0.5 }),
      bass: createBassMusician('uprightBass', '1--3--', { volume: 0.95 }),
      skin: beat({ frameDrum: 'X.ox.o', shaker: 'o.oo.o' }, { frameDrum: 'XxxXxx' }),
    },
    form: [
      'A soft: harp',
      'A: whistle harp drone',
      'A: whistle fiddle strum bass skin',
      'B: whistle fiddle strum bass skin',
      'B: fiddle strum low bass skin',
      'C soft: whistle harp low',
      'A: fiddle harp bass skin drone',
      'B loud: whistle fiddle strum low bass skin drone',
    ],
    room: 0.9,
  },

  'ultima-luciernaga': {
    tempo: 92,
    key: 'A minor',
    themes: {
      A: {
        chords: 'i | i | V7 | V7 | V7 | V7 | i | i',
        tune: "..5-1'-3'- | 2'-1'-5--- | ..#7-2'-4'- | 3'-2'-#7--- | ..4'-3'-2'- | #7-5-4--- | ..3-5-1'- | 1'-------",
        second: '1------- | ....3-5- | 2------- | ....5-4- | 5,------- | ....2-4- | 3------- | ..5-3-1-',
      },
      B: {
        key: 'C major',
        chords: 'IV | I | V7 | I | IV | I | V7 | III7',
        tune: "6-1'-6--- | 5-3'-1'--- | 2'-4'-2'-7- | 1'------- | 6-1'-4'--- | 3'-5'-3'-1'- | 2'-2'-7-5- | 7---#5---",
        second: '4------- | 3------- | 4------- | 3---5--- | 4------- | 3------- | 4------- | 2-------',
      },
    },
    players: {
      guitar: createChordMusician('nylonGuitar', '1.x.3.x.', { volume: 0.75, pan: -0.3 }),
      amparo: createMelodyMusician('voice', { octave: 0, volume: 1.15 }),
      accordion: createMelodyMusician('accordion', { octave: 0, volume: 0.75, pan: 0.3 }),
      trumpet: createSecondVoiceMusician('trumpet', { octave: 0, volume: 0.5, pan: -0.4, room: 0.5 }),
      bass: createBassMusician('uprightBass', '1---3-2-|1---3-a-', { volume: 1.9 }),
      drums: beat(
        {
          shaker: 'x.xxx.xxx.xxx.xx',
          lowConga: 'x.......x.......',
          conga: '....x..x....x.xx',
          cowbell: 'o...o...o...o...',
        },
        { conga: 'x.xxx.xxx.xxXXXX' },
      ),
    },
    form: [
      'A soft: guitar accordion',
      'A: guitar amparo bass drums',
      'B: guitar amparo trumpet bass drums',
      'A: guitar accordion trumpet bass drums',
      'B: guitar amparo accordion trumpet bass drums',
    ],
    end: 'i6',
    room: 0.8,
  },

  'ten-to-nine': {
    tempo: 96,
    key: 'G minor',
    themes: {
      // The second melody repeats the tune one bar later, so each bar must harmonize with the previous one.
      A: {
        chords: 'i V | i V | i V | i V | i V | i V | i V | i V',
        tune: "3'---2'--- | 1'-3'-#7-2'- | 5'-3'-2'-5'- | 1'-5-#7-5- | 3'-1'-2'-#7- | 5--35--- | 1'-3-2-#7- | 1'---#7---",
        second:
          "........ | 3'---2'--- | 1'-3'-#7-2'- | 5'-3'-2'-5'- | 1'-5-#7-5- | 3'-1'-2'-#7- | 5--35--- | 1'-3-2-#7-",
      },
      B: {
        key: 'Bb major',
        chords: 'I | V | vi | iii | IV | I | IV | V',
        tune: "1'-3'-5'-3'- | 2'-7-5-7- | 1'-3'-6-1'- | 7-5-3-5- | 6-1'-4'-1'- | 5-1'-3'-1'- | 4'-3'-2'-1'- | 7-2'-5---",
        second: '3------- | 2------- | 3------- | 7,------- | 1------- | 3------- | 1------- | 2-------',
      },
    },
    players: {
      king: createMelodyMusician('harpsichord', { octave: 0, volume: 1, pan: -0.4 }),
      shadow: createSecondVoiceMusician('harpsichord', { octave: -1, volume: 0.85, pan: 0.4 }),
      council: createSecondVoiceMusician('strings', { octave: 0, volume: 0.55, isWide: true }),
      guard: createChordMusician('spiccato', '1.2.3.2.', { octave: 0, volume: 0.5, isWide: true }),
      bass: createBassMusician('cello', '1-1-1-1-', { octave: -1, volume: 0.6, room: 0.3 }),
      flute: createMelodyMusician('flute', { octave: 0, volume: 0.7, pan: 0.1 }),
    },
    form: [
      'A soft: king shadow',
      'A: king shadow bass',
      'B: king council guard bass',
      'B: flute king council guard bass',
      'A: king shadow bass guard',
    ],
    end: 'I',
    room: 0.9,
  },
};
