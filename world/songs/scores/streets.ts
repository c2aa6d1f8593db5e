import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
  type SongScore,
} from '../score';

/**
 * Accidentals follow the borrowed chords. In your-side-of-the-stairs, iv in Ab major is Db minor,
 * so the tune bar 4'--1'-b61'----- uses b6 for Fb; it also counts twelve steps, three to a beat in
 * four. In sugar-no-sugar, VI7 is D7, so its tune bar starts on #1' for F#. Themes B and C of
 * anvil-weather must keep their own key: degree 2 is F in E phrygian but F# in E minor, and the
 * run over V in C (5#72'...) needs that F# to spell B major. Song names with hyphens need quotes
 * as keys; sprinkles does not.
 */
export const streetSongScores: Record<string, SongScore> = {
  'last-tram-home': {
    tempo: 110,
    key: 'D major',
    themes: {
      A: {
        chords: 'IVmaj7 | III7 | vi7 | I7 | IVmaj7 | III7 | vi7 | V9',
        tune: "..6-1'-3'- | 2'--7#5--- | ..5-6-1'- | 3'--1'b7--- | ..6-1'-3'- | 2'-3'-2'-7- | 1'---6--- | ..5-6-7-",
        second: '6,------- | 2------- | 3------- | 3------- | 1------- | 2------- | 3------- | 4-------',
      },
      B: {
        chords: 'IVmaj7 | V | iii7 | vi7 | ii7 | V9 | Imaj7 | I7',
        tune: "3'-3'-1'-6- | 2'--5'---- | 2'-2'-7-5- | 1'--3'---- | 4'-3'-1'-6- | 7-6-7-2'- | 3'------- | ....5-b7-",
        second: '6------- | 7------- | 7------- | 6------- | 6------- | 5------- | 5------- | 5-------',
      },
    },
    players: {
      keys: createChordMusician('electricPiano', 'x..x..x.|..x..x..', { volume: 0.75, pan: -0.3 }),
      chop: createChordMusician('guitar', '..xx..x...xx..x.', { octave: 1, volume: 0.4, pan: 0.5 }),
      sings: createMelodyMusician('voice', { octave: 0, volume: 1.05, room: 0.4 }),
      sax: createMelodyMusician('saxophone', { octave: 0, volume: 0.95, room: 0.5 }),
      brass: createChordMusician('synthBrass', '........|......x.', { volume: 0.7, isWide: true }),
      strings: createSecondVoiceMusician('strings', { octave: 1, volume: 0.45, isWide: true }),
      bass: createBassMusician('electricBass', "1..1.1'.1..3.2.1'|1..1.1'.1.1'.2.a-", { volume: 1.3 }),
      drums: beat(
        { kick: 'X..x..x.X.x.....', snare: '....X.......X..o', hat: 'xoxoxoxoxoxoxoxo', openHat: '..............x.' },
        { highTom: '........x.x.....', tom: '............x.xx', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: keys',
      'A: keys bass sings drums',
      'B: keys chop bass sings strings brass drums',
      'A: keys chop bass sax drums',
      'B loud: keys chop bass sings strings brass drums',
    ],
    end: 'Imaj7',
    room: 0.9,
  },

  'your-side-of-the-stairs': {
    tempo: 68,
    key: 'Ab major',
    themes: {
      A: {
        chords: 'I | III7 | vi | I7 | IV | iv | I | V7',
        tune: "5--5-63'----- | 2'--2'-1'7----- | 1'--1'-76--5-- | b7-----5----- | 6--6-1'4'----- | 4'--1'-b61'----- | 3'--2'-1'5----- | 4--5-67-----",
        second:
          '3----------- | 7,----------- | 3----------- | 3----------- | 4----------- | 4----------- | 3----------- | 2-----------',
      },
      B: {
        chords: 'IV | V | iii | vi | ii | V | I | V7',
        tune: "1'-----4'--3'-- | 2'-----5--7-- | 2'--7--5----- | 1'--6--3'----- | 4'--3'-2'1'--6-- | 7--1'-2'5'----- | 3'----------- | 2'-----7-----",
        second:
          '6----------- | 7----------- | 7----------- | 6----------- | 6----------- | 5--------7-- | 5--------3-- | 5-----4-----',
      },
    },
    players: {
      piano: createChordMusician('piano', 'xxxxxxxxxxxx', { volume: 0.45, pan: -0.2 }),
      organ: createChordMusician('organ', 'x-----------', { volume: 0.4, isWide: true }),
      sings: createMelodyMusician('voice', { octave: 0, volume: 1.15, room: 0.35 }),
      horns: createSecondVoiceMusician('saxophone', { octave: 0, volume: 0.6, pan: 0.35 }),
      choir: createSecondVoiceMusician('choir', { octave: 0, volume: 0.5, isWide: true }),
      bass: createBassMusician('electricBass', '1-----1--3--|1-----3--a--', { volume: 1.3 }),
      drums: beat(
        { kick: 'X....xX.....', snare: '...X.....X..', hat: 'xoxxoxxoxxox' },
        { snare: '...X..x.xXXX', crash: 'X...........' },
      ),
    },
    form: [
      'A soft: piano bass',
      'A: piano bass sings drums',
      'B: piano organ bass sings horns drums',
      'A loud: piano organ bass sings horns choir drums',
    ],
    end: 'I6',
    room: 0.9,
  },

  'sugar-no-sugar': {
    tempo: 126,
    key: 'F major',
    themes: {
      A: {
        chords: 'Imaj7 | #Idim7 | ii7 | V7 | iii7 | VI7 | ii7 | V7',
        tune: "7--5--3- | b7--5--3- | 6--4--1'- | 7--5---- | 2'--7--5- | #1'--6--5- | 1'--6--4- | 5-------",
        second: '3------- | 3------- | 4------- | 4------- | 5------- | 5------- | 4------- | 2---4---',
      },
      B: {
        chords: 'IVmaj7 | bVII9 | iii7 | VI7 | II7 | II7 | ii7 | V7',
        tune: "6-1'-3'--- | 2'--1'b6--- | 7-2'-5'--- | 3'--#1'6--- | #4-6-1'-3'- | 2'------- | 1'-6-4-6- | 5-------",
        second: '1------- | 4------- | 5------- | 5------- | 6------- | #4------- | 4------- | 4-------',
      },
    },
    players: {
      guitar: createChordMusician('nylonGuitar', 'x..x..x...x..x..', { volume: 0.9, pan: -0.25 }),
      hums: createMelodyMusician('voice', { octave: 0, volume: 0.95, room: 0.3 }),
      flute: createMelodyMusician('flute', { octave: 0, volume: 0.85, pan: 0.3 }),
      vibes: createSecondVoiceMusician('vibraphone', { octave: 0, volume: 0.6, pan: 0.4 }),
      bass: createBassMusician('uprightBass', '1--31--3|1--31--a', { volume: 1.4 }),
      drums: beat(
        { softKick: 'x..xx..x', rim: 'x..x..x...x..x..', shaker: 'xoxoxoxoxoxoxoxo' },
        { rim: 'x..x..x...x.x.xx' },
      ),
    },
    form: [
      'A soft: guitar',
      'A: guitar hums bass drums',
      'B: guitar hums bass vibes drums',
      'A: guitar flute bass vibes drums',
      'B: guitar flute bass drums',
      'A: guitar hums bass vibes drums',
    ],
    end: 'Imaj7',
    room: 0.7,
  },

  'the-plan-is-fine': {
    tempo: 90,
    swing: 0.18,
    key: 'E minor',
    themes: {
      A: {
        chords: 'i7 | i7 | iv7 | V7 | i7 | i7 | iv7 | V7',
        tune: "5.55.5.75.5.3... | 5.55.5.71'.7.5... | 6.66.6.1'6.6.4... | 5.55.4.2.4.5.... | 5.55.5.75.5.3... | 3'.1'.7.5.3.5.7... | 6.66.6.1'4'.3'.1'... | 2'.#7.5.4.5-------",
        second: "....3'-1'- | ....7-5- | ....1'-4'- | ....2'-#7- | ....3'-1'- | ....7-5- | ....1'-4'- | ....2'-#7-",
      },
      B: {
        chords: 'VImaj7 | VII | i7 | i7 | VImaj7 | VII | i7 | V7',
        tune: "3'---1'-3'- | 4'-3'-2'--- | 1'---7-5- | 7------- | 3'---1'-3'- | 4'-5'-4'-2'- | 3'---1'--- | #7-------",
        second: '5------- | 4------- | 5------- | 3------- | 5------- | 7------- | 7------- | 5-------',
      },
    },
    players: {
      loop: createChordMusician('feltPiano', 'x..x..x.|x..x.x..', { volume: 0.85 }),
      talks: createMelodyMusician('voice', { octave: -1, volume: 1, room: 0.1 }),
      vibes: createSecondVoiceMusician('vibraphone', { octave: 0, volume: 0.65, pan: 0.4 }),
      horn: createMelodyMusician('trumpet', { octave: 0, volume: 0.7, pan: -0.2 }),
      sax: createSecondVoiceMusician('saxophone', { octave: 0, volume: 0.6, pan: 0.3 }),
      bass: createBassMusician('uprightBass', '1..1..3.|1..1.3a.', { volume: 1.7 }),
      drums: beat(
        { kick: 'X......x..X.....|X..x...x..X....x', snare: '....X.......X...', hat: 'x.x.x.x.x.x.x.xx' },
        { kick: 'X......x........', snare: '....X.....x.X.xx' },
      ),
    },
    form: [
      'A soft: loop vibes',
      'A: loop bass talks drums',
      'B: loop bass horn sax drums',
      'A: loop bass talks vibes drums',
      'B: loop bass horn sax drums',
    ],
    end: 'i9',
    room: 0.5,
  },

  sprinkles: {
    tempo: 160,
    key: 'C major',
    isMachine: true,
    pump: 0.4,
    themes: {
      A: {
        chords: 'vi | IV | I | V | vi | IV | I | V',
        tune: "6.6.1'.6.5-3-5--- | 6.6.1'.6.4-6-1'--- | 5.5.1'.5.3'-1'-5--- | 5.5.7.5.2'-7-5--- | 6.6.1'.3'.5'-3'-1'--- | 4'.4'.3'.1'.6-1'-4'--- | 3'.3'.1'.5.3'-5'-3'--- | 2'---7---5-------",
      },
      B: {
        chords: 'IV | V | vi | I | IV | V | I | I',
        tune: "1'-1'-6-1'- | 2'---5'--- | 3'-3'-1'-3'- | 5'------- | 1'-1'-6-1'- | 2'-5'-2'-7- | 1'------- | ......5-",
        second: '6------- | 7------- | 6------- | 3------- | 6------- | 7------- | 5------- | 3-------',
      },
    },
    players: {
      doll: createMelodyMusician('robot', { octave: 1, volume: 0.95, room: 0.2 }),
      toy: createMelodyMusician('musicBox', { octave: 1, volume: 0.7 }),
      blips: createChordMusician('pulse', '1.3.5.3.1.4.3.2.', { octave: 1, volume: 0.35, pan: 0.4 }),
      sugar: createChordMusician('supersaw', 'x.xx.xx.', { volume: 0.8, isWide: true }),
      choir: createSecondVoiceMusician('robot', { octave: 0, volume: 0.6, pan: -0.4 }),
      bass: createBassMusician('growl', '1.11.11.1.11.131', { octave: -2, volume: 0.75 }),
      drums: beat(
        { hardKick: 'X..X..X.X..X....', clap: '....X.......X...', hat: 'xxxxxxxxxxxxxxxx' },
        { snare: 'x.x.x.x.xxxxXXXX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: toy',
      'A: doll blips drums',
      'B: doll sugar choir bass drums',
      'A: doll blips bass drums',
      'B+2 loud: doll sugar choir bass drums',
      'A+2 soft: toy choir',
      'B+4 loud: doll toy sugar choir bass drums',
    ],
    room: 0.6,
  },

  'keep-the-umbrella': {
    tempo: 112,
    key: 'A major',
    themes: {
      A: {
        chords: 'I | V | vi | iii | IV | I | ii | V',
        tune: "3'-2'-1'-6- | 2'---5--- | 1'-6-5-3- | 5------- | 6-1'-2'-1'- | 3'---1'--- | 2'-1'-6-1'- | 2'-------",
        second: '5------- | 7------- | 3------- | 3------- | 4------- | 5------- | 4------- | 5-------',
      },
      B: {
        chords: 'IVmaj7 | V | iii7 | vi | IVmaj7 | V | I | I',
        tune: "1'-1'-2'-3'- | 5'---2'--- | 3'-2'-7-2'- | 1'---6--- | 6-1'-2'-3'- | 5'-6'-5'-2'- | 3'------- | 1'-------",
        second: '6------- | 7------- | 5------- | 3------- | 1------- | 7------- | 5------- | 5-------',
      },
      C: {
        key: 'F# minor',
        chords: 'i | VII | VI | v | i | VII | VI | VII',
        tune: "1'---5--- | 4---2--- | 3---1'--- | 7------- | 1'---3'--- | 2'---4'--- | 3'-1'-6-1'- | 2'-------",
      },
    },
    players: {
      drops: createChordMusician('celesta', '1.3..2.4', { octave: 1, volume: 0.45, pan: 0.4, room: 0.6 }),
      koto: createChordMusician('koto', '1.2.3.2.', { octave: 0, volume: 0.7, pan: -0.4 }),
      sings: createMelodyMusician('robot', { octave: 0, volume: 1, room: 0.35 }),
      piano: createMelodyMusician('feltPiano', { octave: 0, volume: 1 }),
      strings: createSecondVoiceMusician('strings', { octave: 0, volume: 0.55, isWide: true }),
      bass: createBassMusician('electricBass', '1--1.1--|1--1.3a-', { volume: 1.15 }),
      drums: beat(
        { kick: 'X...x.x.', snare: '..X...X.', hat: 'xxxxxxxx', shaker: 'oooooooo' },
        { snare: '..X..xXX', crash: 'X.......' },
      ),
    },
    form: [
      'A soft: piano drops',
      'A: sings koto drops bass',
      'B: sings koto strings bass drums',
      'C soft: piano drops',
      'A: sings koto drops bass drums',
      'B loud: sings koto strings drops bass drums',
    ],
    end: 'Iadd9',
    room: 0.9,
  },

  'tired-not-broken': {
    tempo: 86,
    key: 'G major',
    themes: {
      A: {
        chords: 'I | Iadd9 | IV | I | vi | IV | I | V',
        tune: '3-3-2-1- | 5------- | 4-4-3-1- | 3------- | 1-1-3-5- | 6---4--- | 5-3-2-1- | 2-------',
      },
      B: {
        chords: 'IV | V | I | vi | IV | V | I | I',
        tune: "6---5-4- | 5---2--- | 3-5-1'--- | 6------- | 6-1'-6-4- | 5-7-2'--- | 1'------- | ..5-3-1-",
        second: '4------- | 2------- | 5------- | 3------- | 4------- | 7------- | 5------- | 3-------',
      },
    },
    players: {
      guitar: createChordMusician('guitar', '1.3.2.3.|1.4.2.3.', { octave: 0, volume: 0.85, pan: -0.25 }),
      hums: createMelodyMusician('voice', { octave: 0, volume: 1.1, room: 0.25 }),
      second: createSecondVoiceMusician('voice', { octave: 0, volume: 0.6, pan: 0.4, room: 0.3 }),
      box: createMelodyMusician('musicBox', { octave: 1, volume: 0.6, room: 0.5 }),
      cello: createSecondVoiceMusician('cello', { octave: -1, volume: 0.55, pan: 0.3 }),
      bass: createBassMusician('uprightBass', '1-------|1---3---', { volume: 1.4 }),
      hands: beat({ softKick: 'x...x...', tambourine: '..o...o.', shaker: 'oooooooo' }, { tambourine: '..o.ooxx' }),
    },
    form: [
      'A soft: guitar box',
      'A: guitar hums bass',
      'B: guitar hums cello bass hands',
      'A: guitar hums box bass hands',
      'B: guitar hums second cello bass hands',
    ],
    end: 'Iadd9',
    room: 0.6,
  },

  'anvil-weather': {
    tempo: 164,
    key: 'E phrygian',
    themes: {
      I: { chords: 'i | i | II | i' },
      A: {
        chords: 'i | II | i | vii | i | II | III | II',
        tune: "1'---5--- | 6---2'--- | 1'-7-5-7- | 7---4--- | 1'---3'--- | 4'-2'-6--- | 5-7-3'--- | 2'-------",
      },
      B: {
        key: 'E minor',
        chords: 'i | VI | III | VII | i | VI | iv | V',
        tune: "5---1'--- | 3'---1'--- | 5'---3'--- | 4'---2'--- | 5'-3'-1'-3'- | 6'---3'--- | 4'-3'-1'-6- | #7---2'---",
        second: '3------- | 3------- | 5------- | 4------- | 3------- | 3------- | 4------- | 5-------',
      },
      C: {
        key: 'E minor',
        chords: 'i | VI | VII | V',
        tune: "1'3'5'3'1'3'5'3'6'5'3'1'5'3'1'5 | 63'1'3'63'1'3'5'3'1'63'1'63 | 72'4'2'72'4'2'5'4'2'74'2'74 | 5#72'#75#72'4'5'---#7---",
      },
    },
    players: {
      gallop: createChordMusician('palmMute', '1.111.111.111.11', { octave: -2, volume: 0.9, isWide: true }),
      wall: createChordMusician('powerChord', '1-----1-', { octave: -2, volume: 0.7, isWide: true, room: 0.15 }),
      lead: createMelodyMusician('leadGuitar', { octave: 0, volume: 0.9, room: 0.4 }),
      storm: createSecondVoiceMusician('choir', { octave: 0, volume: 0.8, isWide: true, room: 0.6 }),
      bells: createMelodyMusician('bells', { octave: 0, volume: 0.7, room: 0.9 }),
      bass: createBassMusician('electricBass', '1.111.111.111.11', { volume: 0.9 }),
      drums: beat(
        { kick: 'X.xxx.xxx.xxx.xx', snare: '....X.......X...', ride: 'x...x...x...x...' },
        { snare: 'x.xxx.xxXXXXXXXX', crash: 'X...............' },
      ),
      half: beat(
        { kick: 'X.....X...X.....', snare: '........X.......', crash: 'x.......x.......' },
        { tom: '........x.xxXXXX' },
      ),
    },
    form: [
      'B soft: bells',
      'I: gallop bass half',
      'A: gallop bass lead drums',
      'B: wall bass lead storm half',
      'A: gallop bass lead drums',
      'C: gallop bass lead drums',
      'C+3: gallop bass lead drums',
      'B loud: wall bass lead storm bells drums',
    ],
    room: 0.8,
  },
};
