/*
 * Describes six band songs as data, each pairing themes with a set of players and a form that says
 * who plays which theme in what order. Player keys belong to their own song and need not match the
 * instrument: harp in one-careful-owner is built on 'harmonica', and rim in ninth-root is both a
 * player and a drum line. A form string must therefore use the key, not the instrument name. One
 * theme can return with different players, as when lamp-oil-blues gives A first to bass and piano
 * and at the end to guitar, hum and drums as well.
 */
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
  type SongScore,
} from '../score';

export const stageSongScores: Record<string, SongScore> = {
  'extra-time': {
    tempo: 176,
    key: 'A major',
    themes: {
      I: { chords: 'I | I | IV | V' },
      A: {
        chords: 'I | V | vi | IV | I | V | IV | V',
        tune: "5-5-3-1- | 2--25--- | 6-6-5-3- | 4--46--- | 5-5-3-1- | 2--27--- | 1'-1'-6-4- | 5-------",
      },
      B: {
        chords: 'IV | I | V | vi | IV | I | V | V',
        tune: "1'-1'-1'-6- | 5---3--- | 2'-2'-2'-7- | 1'-----.. | 6-6-1'-6- | 5-3-5-1'- | 2'---3'-7- | 2'-------",
        second: '4-------|3-------|5-------|6-------|4-------|3-------|5-------|7-------',
      },
      C: {
        key: 'F# minor',
        chords: 'i | VI | III | VII | i | VI | VII | VII',
        tune: "1'---7-5- | 6------- | 5---4-3- | 4---2--- | 1'---7-5- | 6---1'-3'- | 2'------- | 2'-------",
      },
    },
    players: {
      mute: createChordMusician('palmMute', '11111111', { octave: -1, volume: 0.8 }),
      wall: createChordMusician('powerChord', '1--11--1|1--1.111', {
        octave: -1,
        volume: 0.6,
        isWide: true,
        room: 0.15,
      }),
      lead: createMelodyMusician('leadGuitar', { octave: 1, volume: 0.6, pan: 0.25 }),
      terrace: createSecondVoiceMusician('choir', { volume: 0.7, isWide: true }),
      crowd: createMelodyMusician('choir', { volume: 0.8, isWide: true }),
      bass: createBassMusician('electricBass', '11111111', { volume: 1.1 }),
      drums: beat(
        { kick: 'X..xX.x.', snare: '..X...X.', hat: 'xxxxxxxx' },
        { snare: '..X.xxXX', tom: '....xx..', crash: 'X.......' },
      ),
      half: beat({ kick: 'X.....x.', snare: '....X...', ride: 'x.x.x.x.' }, { snare: 'x.x.xxXX' }),
    },
    form: [
      'I soft: mute',
      'I: mute bass drums',
      'A: mute bass lead drums',
      'B: wall bass lead terrace drums',
      'A: mute bass lead drums',
      'B: wall bass lead terrace drums',
      'C soft: mute bass crowd half',
      'B loud: wall bass lead terrace drums',
    ],
    room: 0.6,
  },

  'one-careful-owner': {
    tempo: 104,
    swing: 0.15,
    key: 'G major',
    themes: {
      A: {
        chords: 'I | I | IV | I | I | vi | II7 | V7',
        tune: "..3-5-5- | 6-5-3--- | ..4-6-6- | 5-3-1--- | ..3-5-5- | 6-1'-6-3- | 2-2-3-#4- | 5-------",
      },
      B: {
        chords: 'IV | I | V | I | IV | I | V7 | I',
        tune: "6-6-1'-6- | 5-3-5--- | 4-4-2-4- | 3-2-1--- | 6-6-1'-6- | 5-3-5-1'- | 2'-1'-7-5- | 1'-------",
        second: '4---6--- | 3---1--- | 2---7,--- | 1---3--- | 4---6--- | 3------- | 4---2--- | 3-------',
      },
    },
    players: {
      banjo: createChordMusician('banjo', '1234132412341434', { octave: 0, volume: 0.55, pan: -0.4, room: 0.2 }),
      strum: createChordMusician('guitar', '..x...x.', { volume: 0.6, pan: 0.4 }),
      harp: createMelodyMusician('harmonica', { octave: 0, volume: 0.95 }),
      fiddle: createSecondVoiceMusician('violin', { octave: 1, volume: 0.55 }),
      bass: createBassMusician('uprightBass', '1---3---|1---3-a-', { volume: 1.15 }),
      drums: beat(
        { softKick: 'x...x...', brush: 'oxoxoxox', rim: '..x...x.' },
        { rim: '..x.xxx.', cowbell: '......o.' },
      ),
    },
    form: [
      'A soft: banjo',
      'A: banjo strum bass harp',
      'B: banjo strum bass harp fiddle drums',
      'A: strum bass harp drums',
      'B loud: banjo strum bass harp fiddle drums',
    ],
    end: 'I6',
    room: 0.7,
  },

  'ninth-root': {
    tempo: 168,
    key: 'E minor',
    themes: {
      I: { chords: 'i | VI | VII | i', tune: "1'-7-5-4- | 3-4-5-1'- | 2'-1'-7-4- | 5-------" },
      A: {
        chords: 'i | VII | VI | VII | i | VII | VI | V',
        tune: "1-1-2-3- | 4---2--- | 3-3-4-5- | 4---7,--- | 1-1-2-3- | 5-4-2-4- | 3---1'--- | #7---5---",
      },
      B: {
        chords: 'VI | VII | v | i | VI | VII | III | V',
        tune: "1'---7-6- | 7---5-4- | 5-7-2'-7- | 1'-----5- | 6-1'-3'-1'- | 4'---2'--- | 3'-2'-7-5- | 2'---#7---",
        second: "3------- | 4------- | 2------- | 3------- | 1'------- | 2'------- | 5------- | 5-------",
      },
      C: {
        key: 'G major',
        chords: 'IV | V | iii | vi | IV | V | I | III',
        tune: "1'---6--- | 2'---7-5- | 7-5-3--- | 6------- | 6-1'-3'--- | 2'---7--- | 5-3-5-1'- | 7-------",
      },
    },
    players: {
      riff: createChordMusician('palmMute', '11.11.11', { octave: -1, volume: 0.8 }),
      wall: createChordMusician('powerChord', '1-----1-', { octave: -1, volume: 0.55, isWide: true, room: 0.2 }),
      lead: createMelodyMusician('leadGuitar', { octave: 0, volume: 0.85, pan: -0.15 }),
      koto: createMelodyMusician('koto', { volume: 1, room: 0.5 }),
      strings: createSecondVoiceMusician('strings', { volume: 0.6, isWide: true }),
      piano: createChordMusician('piano', '1-3-4-3-', { volume: 0.6 }),
      bass: createBassMusician('electricBass', '11111111|11111131', { volume: 1.05 }),
      drums: beat(
        { kick: 'X.xX..x.', snare: '..X...X.', openHat: 'x.x.x.x.' },
        { snare: 'x.xxx.xxX.X.XXXX', crash: 'X.......' },
      ),
      rim: beat({ softKick: 'x.......', rim: '....x...', hat: 'x.x.x.x.' }, { highTom: 'x.xxx...', tom: '.....xxX' }),
    },
    form: [
      'I soft: koto',
      'I: koto riff bass drums',
      'A: riff bass lead drums',
      'B: wall bass lead strings drums',
      'C soft: piano koto rim bass',
      'A: riff bass lead drums',
      'B loud: wall bass lead strings drums',
      'I loud: wall bass lead drums',
    ],
    room: 0.8,
  },

  'lanterns-up-the-stairs': {
    tempo: 150,
    key: 'D major',
    themes: {
      I: { chords: 'IVmaj7 | V | iii7 | vi', tune: "6-5-6-1'- | 7---5--- | 5-3-5-7- | 6-------" },
      A: {
        chords: 'IVmaj7 | V | iii7 | vi | ii7 | V | I | I',
        tune: "6-5-6-1'- | 7---5--- | 5-3-5-7- | 6-----3- | 4-3-4-6- | 5---2--- | 3------- | ..1-2-3-",
      },
      B: {
        chords: 'IV | V | iii | vi | IV | V | I | I',
        tune: "1'-1'-7-1'- | 2'---7--- | 7-7-5-7- | 1'---6--- | 6-1'-3'-1'- | 2'-3'-2'-7- | 1'------- | ..5-1'-2'-",
        second: '4---6--- | 5------- | 3---5--- | 6---3--- | 6------- | 5------- | 3---5--- | 3-------',
      },
      C: {
        key: 'B minor',
        chords: 'i | v | VI | III | iv | i | VI | VII',
        tune: '5---3-1- | 2------- | 3---1-6,- | 5,--- 7,-1- | 4---3-1- | 3------- | 6-5-3-1- | 2---4---',
      },
    },
    players: {
      piano: createChordMusician('piano', '1-3-4-3-', { volume: 0.7 }),
      strum: createChordMusician('guitar', 'x.xxx.xx', { volume: 0.45, pan: 0.5 }),
      girl: createMelodyMusician('voice', { volume: 1, room: 0.35 }),
      bells: createMelodyMusician('celesta', { octave: 1, volume: 0.5 }),
      strings: createSecondVoiceMusician('strings', { octave: 0, volume: 0.65, isWide: true }),
      bass: createBassMusician('electricBass', '1--1.11-|1--1.1a-', { volume: 1 }),
      drums: beat(
        { kick: 'X..xX...', snare: '..X...X.', hat: 'xxxxxxxx' },
        { snare: '..X.x.xxX.xxX.X.', crash: 'X.......' },
      ),
    },
    form: [
      'I soft: bells piano',
      'A: piano girl bass',
      'A: piano girl strum bass drums',
      'B: piano girl strum strings bass drums',
      'C soft: piano girl bells',
      'B: piano girl strum strings bass drums',
      'B+1 loud: piano girl bells strum strings bass drums',
    ],
    end: 'Iadd9',
    room: 0.9,
  },

  'ink-still-wet': {
    tempo: 76,
    key: 'F major',
    themes: {
      A: {
        chords: 'I | IV | I | V | I | IV | V | I',
        tune: "5-3-5-6- | 1'-6-4--- | 5-3-2-1- | 2-----5- | 5-3-5-1'- | 6-4-6--- | 5-4-2-7,- | 1-------",
      },
      B: {
        chords: 'vi | IV | I | V | vi | IV | ii | V',
        tune: "..6-1'-3'- | 1'---6--- | ..5-1'-3'- | 2'------- | ..6-1'-3'- | 4'-3'-1'--- | 2'-1'-6-4- | 5-------",
        second: '1-------|1-------|3-------|2-------|1-------|1-------|4-------|2-------',
      },
    },
    players: {
      skank: createChordMusician('organ', '..x...x.', { volume: 0.6, pan: -0.3 }),
      chop: createChordMusician('guitar', '..x...x.', { octave: 1, volume: 0.45, pan: 0.4 }),
      pans: createMelodyMusician('steelDrum', { octave: 0, volume: 1 }),
      trade: createSecondVoiceMusician('trumpet', { octave: 0, volume: 0.5, room: 0.5 }),
      bass: createBassMusician('electricBass', '1--1.3.2|1-.13-2-', { volume: 1.3 }),
      drums: beat(
        { softKick: '....X...', rim: '....x..o', hat: 'x.xxx.xx', shaker: 'oooooooo' },
        { highTom: 'x..x....', tom: '....x.xx' },
      ),
    },
    form: [
      'A soft: skank bass',
      'A: skank bass pans drums',
      'B: skank chop bass pans trade drums',
      'A: skank chop bass pans drums',
    ],
    room: 0.9,
  },

  'lamp-oil-blues': {
    tempo: 108,
    swing: 0.33,
    key: 'E mixolydian',
    themes: {
      A: {
        chords: 'I7 | IV7 | I7 | I7 | IV7 | IV7 | I7 | I7 | V7 | IV7 | I7 | V7',
        tune: "..5-7-1'- | 6-4-b3-1- | ..5-7-1'- | 5------- | ..4-6-1'- | 6-4-b3-4- | 3---5-3- | 1------- | 2'-2'-1'-7- | 1'-6-4-b3- | 3-1-b3-3- | 1---5,---",
        second:
          '3------- | b3------- | 3------- | ..7,-1-2- | b3------- | 1------- | 3------- | ..5,-7,-1- | 2------- | 1------- | 5,------- | 2-------',
      },
      B: {
        chords: 'IV7 | IV7 | I7 | I7 | II7 | II7 | V7 | V7',
        tune: "1'...1'... | 6-4-6--- | 5...5... | 3-1-3--- | #4...#4... | 6-1'-2'--- | 2'-b7-5-4- | 2-------",
      },
    },
    players: {
      bass: createBassMusician('uprightBass', '1-2-3-2-|1-2-3-a-', { volume: 1.2 }),
      piano: createChordMusician('piano', 'x..x..x.|..x..x..', { volume: 0.55, pan: 0.4 }),
      harp: createMelodyMusician('harmonica', { octave: 0, volume: 1 }),
      guitar: createMelodyMusician('leadGuitar', { octave: 0, volume: 0.55, pan: -0.2 }),
      hum: createSecondVoiceMusician('saxophone', { octave: -1, volume: 0.55, room: 0.4 }),
      drums: beat({ softKick: 'x...x...', rim: '..x...x.', ride: 'x.xox.xo' }, { rim: '..x..xxx' }),
    },
    form: ['A soft: bass piano', 'A: bass piano harp drums', 'B: bass harp drums', 'A: bass piano guitar hum drums'],
    end: 'I9',
    room: 0.7,
  },
};
