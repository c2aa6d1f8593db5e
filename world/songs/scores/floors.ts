/*
 * Defines fast songs whose arrangements work by layering: a form line names the players that sound
 * over a theme, so the same bars return with more or fewer parts. Each score sets isMachine and
 * its own pump value. Several songs split their percussion between two players so that a form line
 * can use one without the other: everyone-on-the-roof opens with four but not top, and
 * untranslated plays tops without kick in one pass of B. A suffix such as A+2 or B+1 reuses the
 * plain theme, so themes has no separate entry for it.
 */
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
  type SongScore,
} from '../score';

export const danceFloorSongScores: Record<string, SongScore> = {
  'everyone-on-the-roof': {
    tempo: 122,
    key: 'F minor',
    isMachine: true,
    pump: 0.35,
    themes: {
      A: {
        chords: 'i7 | iv7 | VImaj7 | v7 | i7 | iv7 | VImaj7 | v7',
        tune: "..5-7-1'- | 1'--6---- | ..5-3-5- | 4---2--- | ..5-7-1'- | 3'--1'---- | ..3'-1'-5- | 7-------",
      },
      B: {
        key: 'Ab major',
        chords: 'IVmaj7 | V | iii7 | vi7 | IVmaj7 | V | iii7 | vi7',
        tune: "3'-3'-1'-6- | 2'---5--- | 2'-2'-7-5- | 1'---6--- | 3'-4'-3'-1'- | 2'-5'-2'-7- | 5---7-2'- | 1'-------",
        second: '6------- | 7------- | 7------- | 5------- | 6------- | 7------- | 7------- | 5-------',
      },
    },
    players: {
      stabs: createChordMusician('organ', '..x..x..|..x..x.x', { volume: 0.65, pan: -0.2 }),
      piano: createChordMusician('piano', 'x..x..x.|.x..x.x.', { volume: 0.75, isWide: true }),
      sings: createMelodyMusician('voice', { volume: 1, room: 0.5 }),
      brass: createMelodyMusician('synthBrass', { volume: 0.55, pan: 0.3 }),
      air: createSecondVoiceMusician('strings', { octave: 1, volume: 0.5, isWide: true }),
      bass: createBassMusician('synthBass', '..1-..1-|..1-.13-', { volume: 1.1 }),
      four: beat({ kick: 'X...X...X...X...', shaker: 'oxoxoxoxoxoxoxox' }),
      top: beat(
        { clap: '....X.......X...', openHat: '..x...x...x...x.', conga: 'o..o..x...o.x..o' },
        { clap: '....X..X..X.X.XX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: stabs four',
      'A: stabs bass sings four top',
      'B soft: piano air sings',
      'B: piano bass brass air four top',
      'A: stabs bass sings four top',
      'B loud: piano bass sings brass air four top',
    ],
    end: 'i7',
    room: 0.8,
  },

  untranslated: {
    tempo: 132,
    key: 'C minor',
    isMachine: true,
    pump: 0.45,
    themes: {
      A: {
        chords: 'i | i | i | i | VI | VI | i | i',
        tune: '..1-..3- | ..1-..7,- | ..1-..3- | ..1-..5- | ..1-..3- | ..1-..6- | ..5-..3- | 1-------',
      },
      B: {
        chords: 'VI | VII | i | i | VI | VII | III | V',
        tune: '3------- | 4------- | 5---3--- | 1------- | 6------- | 7---4--- | 5------- | #7-------',
        second: "1'------- | 2'------- | 3'------- | 3'------- | 1'------- | 2'------- | 3'------- | 2'-------",
      },
    },
    players: {
      acid: createChordMusician('acid', '1.11.3.11.1.5.31|1.11.3.11.5.1.21', { octave: -1, volume: 1.1 }),
      words: createMelodyMusician('synthPluck', { octave: 1, volume: 1.1, room: 0.8, pan: 0.3 }),
      north: createMelodyMusician('choir', { volume: 1, isWide: true, room: 0.7 }),
      south: createSecondVoiceMusician('strings', { volume: 0.55, isWide: true }),
      bass: createBassMusician('subBass', '..1-..1-..1-..1-', { volume: 0.5 }),
      kick: beat({ hardKick: 'X...X...X...X...' }),
      tops: beat(
        { openHat: '..x...x...x...x.', rim: '...x..x....x..x.', clap: '....x.......x...' },
        { rim: 'x..x..x..x..x.xx', hardKick: 'X...X...X.......' },
      ),
    },
    form: [
      'A soft: kick acid',
      'A: kick acid bass tops',
      'A: kick acid bass words tops',
      'B soft: north words',
      'B: acid north south tops',
      'A loud: kick acid bass words tops',
      'B loud: kick acid bass north south tops',
    ],
    room: 1.1,
  },

  'four-kilometres-down': {
    tempo: 138,
    key: 'A minor',
    isMachine: true,
    pump: 0.5,
    themes: {
      I: { chords: 'i | i | VI | VII', tune: "1'---5--- | 3'---1'--- | 6---3'--- | 2'------- " },
      A: {
        chords: 'VI | VII | i | i | VI | VII | III | v',
        tune: "3'---1'-3'- | 2'---7-4'- | 3'-1'-5-1'- | 1'------- | 3'---1'-3'- | 4'---2'-4'- | 5'---3'-2'- | 2'---7---",
      },
      B: {
        chords: 'i | VI | III | VII | iv | VI | v | v',
        tune: "1'---5--- | 6---3--- | 5---7--- | 4---2--- | 6---4--- | 5-6-1'--- | 7------- | 2'-------",
        second: "....1'-5- | ....6-3- | ....5-3'- | ....4-7- | ....6-1'- | ....3'-1'- | ....7-5- | ....2'-7-",
      },
    },
    players: {
      ping: createMelodyMusician('glass', { octave: 1, volume: 0.7, room: 1 }),
      reply: createSecondVoiceMusician('robot', { octave: 0, volume: 0.7, room: 1, pan: 0.5 }),
      pad: createChordMusician('pad', 'x-------', { volume: 0.7, isWide: true, room: 0.5 }),
      arp: createChordMusician('synthPluck', '1.3.5.3.1.4.3.2.', { octave: 1, volume: 0.45, pan: 0.4, room: 0.6 }),
      lead: createMelodyMusician('supersaw', { octave: 0, volume: 0.9, isWide: true, room: 0.5 }),
      bass: createBassMusician('synthBass', '.111.111.111.111', { volume: 1 }),
      drums: beat(
        { kick: 'X...X...X...X...', clap: '....x.......x...', openHat: '..x...x...x...x.' },
        { snare: 'x...x...x.x.xxxx', crash: 'X...............' },
      ),
    },
    form: [
      'I soft: ping pad',
      'I: arp bass drums',
      'A: arp bass lead drums',
      'B soft: pad ping reply',
      'B: pad arp ping reply',
      'A loud: arp bass lead pad drums',
      'A+2 loud: arp bass lead pad drums',
      'I soft: ping pad',
    ],
    end: 'iadd9',
    room: 1.5,
  },

  'rooms-one-to-forty': {
    tempo: 140,
    key: 'F minor',
    isMachine: true,
    pump: 0.3,
    themes: {
      A: {
        chords: 'i | V | VI | III | i | iv | V | V',
        tune: "1'-5-3-5- | #7-5-2-5- | 6-3-1-3- | 7-5-3-5- | 1'-5-3-5- | 1'-6-4-6- | #7-5-2-5- | #7-------",
        second: '5------- | 5------- | 3------- | 3------- | 5------- | 4------- | 5------- | 2-------',
      },
      B: {
        chords: 'i | i | VI | VII | i | i | VI | V',
        tune: "1'--1'--3'- | 3'--1'--5- | 1'--6--3'- | 2'--7--4'- | 5'--5'--3'- | 1'--3'--5- | 6--1'--3'- | 2'--#7----",
      },
    },
    players: {
      box: createMelodyMusician('musicBox', { octave: 0, volume: 1, room: 0.8 }),
      nurse: createSecondVoiceMusician('voice', { octave: 0, volume: 0.6, room: 0.9, pan: -0.4 }),
      growl: createBassMusician('growl', '1---..1-1-1-....|1--1--1-....3-2-|1---..1-1-1-....|11.11.1-1---....', {
        octave: -1,
        volume: 1.1,
      }),
      sub: createBassMusician('subBass', '1-------|1---1---', { volume: 0.9 }),
      door: createMelodyMusician('synthLead', { octave: 0, volume: 0.65, room: 0.5 }),
      clock: beat({ woodblock: 'o...o...o...o...' }, undefined, { volume: 0.7 }),
      drums: beat(
        { hardKick: 'X.....X.........', snare: '........X.......', hat: 'x.x.x.xxx.x.x.x.' },
        { snare: '........X..x.xXX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: box clock',
      'A: box sub nurse clock',
      'B loud: growl sub drums',
      'B loud: growl sub door drums',
      'A soft: box nurse',
      'B loud: growl sub door box drums',
      'A soft: box clock',
    ],
    room: 1.1,
  },

  'nobody-said-run': {
    tempo: 172,
    key: 'G minor',
    isMachine: true,
    pump: 0.2,
    themes: {
      A: {
        chords: 'i7 | VImaj7 | iv7 | v7 | i7 | VImaj7 | iv7 | v7',
        tune: "5---7-1'- | 1'-----5- | 6---5-3- | 4---2--- | 5---7-1'- | 3'-----1'- | 3'---1'-6- | 7-------",
      },
      B: {
        key: 'Bb major',
        chords: 'IVmaj7 | V | iii7 | vi7 | ii7 | iii7 | IVmaj7 | V',
        tune: "3'-1'-6-1'- | 2'------- | 7-5-3-5- | 1'------- | 4'-2'-1'-6- | 5'-2'-7-5- | 6-1'-3'-5'- | 5'---2'---",
        second: '6------- | 5------- | 3------- | 3------- | 4------- | 7,------- | 1------- | 2-------',
      },
    },
    players: {
      keys: createChordMusician('electricPiano', 'x-----x-|--x---x-', { volume: 0.7, room: 0.4 }),
      sax: createMelodyMusician('saxophone', { octave: 0, volume: 0.95, room: 0.5 }),
      calls: createMelodyMusician('voice', { octave: 0, volume: 0.8, room: 0.6 }),
      far: createSecondVoiceMusician('strings', { volume: 0.5, isWide: true }),
      reese: createBassMusician('growl', '1-----1-|1---3---', { octave: -2, volume: 0.7 }),
      low: createBassMusician('subBass', '1-----1-|1-------', { volume: 1 }),
      breaks: beat(
        {
          kick: 'X.........X.....|X.........X..x..',
          snare: '....X..o.o..X..o|....X..o.o..X.o.',
          hat: 'x.x.x.x.x.x.x.x.',
          ride: '..o...o...o...o.',
        },
        { snare: '....X.xX.xX.XxXX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: keys',
      'A: keys low breaks',
      'A: keys low sax breaks',
      'B: keys reese calls far breaks',
      'B soft: keys calls far',
      'A: keys reese sax breaks',
      'B loud: keys reese low sax far breaks',
    ],
    end: 'i9',
    room: 1,
  },

  'steel-toes': {
    tempo: 150,
    key: 'D minor',
    isMachine: true,
    pump: 0.55,
    themes: {
      A: {
        chords: 'i | VI | III | VII | i | VI | III | VII',
        tune: "5-5-1'-3'- | 3'-1'-6-1'- | 7-7-3'-5'- | 4'---2'--- | 5-5-1'-3'- | 6'-5'-3'-1'- | 5'---3'-2'- | 4'-2'-7---",
      },
      B: {
        key: 'F major',
        chords: 'vi | IV | I | V | vi | IV | ii | V',
        tune: "3'---1'--- | 1'---6--- | 5---3'--- | 2'------- | 3'---1'--- | 4'---1'--- | 4'---2'--- | 7-------",
        second: '6------- | 4------- | 3------- | 5------- | 6------- | 6------- | 4------- | 2-------',
      },
    },
    players: {
      lead: createMelodyMusician('supersaw', { volume: 1.5, isWide: true, room: 0.4 }),
      bells: createMelodyMusician('piano', { volume: 0.9, room: 0.6 }),
      choir: createSecondVoiceMusician('choir', { volume: 0.7, isWide: true }),
      reverse: createBassMusician('growl', '..1-..1-..1-..1-', { octave: -2, volume: 0.65 }),
      drums: beat(
        { hardKick: 'X...X...X...X...', clap: '....x.......x...', openHat: '..x...x...x...x.' },
        { hardKick: 'X...X...X.X.XXXX', crash: 'X...............' },
        { volume: 1.1 },
      ),
      march: beat({ snare: 'o..oo..oo..oo.oo' }, { snare: 'x.x.x.x.xxxxXXXX' }),
    },
    form: [
      'A soft: reverse drums',
      'A: reverse lead drums',
      'B soft: bells choir',
      'B: bells choir march',
      'A loud: reverse lead drums',
      'A+2 loud: reverse lead choir drums',
    ],
    room: 0.9,
  },

  'second-sunrise': {
    tempo: 148,
    key: 'Eb major',
    isMachine: true,
    pump: 0.5,
    themes: {
      A: {
        chords: 'IVmaj7 | V | vi7 | iii7 | IVmaj7 | V | I | I',
        tune: "6-5-6-1'- | 2'---5--- | 1'-5-3-5- | 7---5--- | 6-5-6-3'- | 2'---7--- | 1'------- | ......5-",
      },
      B: {
        chords: 'IVmaj7 | V | vi7 | I | IVmaj7 | V | vi7 | I',
        tune: "3'.3'.1'-6- | 2'.2'.7-5- | 3'.3'.1'-3'- | 5'-3'-1'--- | 3'.3'.1'-6- | 2'.2'.5'-2'- | 1'.3'.5'-3'- | 1'-------",
      },
    },
    players: {
      thumbs: createChordMusician('kalimba', '1.3.5.3.', { octave: 1, volume: 0.55, pan: 0.4, room: 0.6 }),
      keys: createChordMusician('electricPiano', 'x-------', { volume: 0.7 }),
      bird: createMelodyMusician('voice', { octave: 0, volume: 1, room: 0.5 }),
      chop: createMelodyMusician('robot', { octave: 0, volume: 0.8, room: 0.5 }),
      sun: createChordMusician('supersaw', 'x-.x-.x-x-.x-.x-', { volume: 0.85, isWide: true, room: 0.4 }),
      bass: createBassMusician('subBass', '1-.1-.1-1-.1-.1-', { volume: 1 }),
      snap: beat({ rim: '........x.......', hat: 'x...x...x...x.xx' }),
      drums: beat(
        { kick: 'X.....X...X.....', clap: '........X.......', hat: 'x.x.x.xxx.x.xxxx' },
        { snare: 'x.x.x.x.xxxxXXXX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: keys thumbs',
      'A: keys thumbs bird snap',
      'B: sun bass chop drums',
      'A soft: keys bird',
      'B: sun bass chop drums',
      'B loud: sun bass chop bird thumbs drums',
    ],
    end: 'Iadd9',
    room: 1.1,
  },

  'eleven-rules': {
    tempo: 140,
    key: 'C# minor',
    isMachine: true,
    pump: 0.25,
    themes: {
      A: {
        chords: 'i | i | VI | V | i | i | VI | V',
        tune: "1'-1'-5-1'- | 3'---1'--- | 1'-1'-6-1'- | 2'---#7--- | 1'-1'-5-1'- | 3'---5'--- | 3'-1'-6-3'- | 2'-#7-5---",
      },
      B: {
        chords: 'iv | i | V | i | iv | VI | V | V',
        tune: "6-4-1'--- | 5-3-1'--- | #7-5-2'--- | 1'------- | 6-1'-4'--- | 3'-1'-6--- | 2'---#7--- | 5-------",
        second: '4------- | 3------- | 2------- | 3------- | 4------- | 3------- | 2------- | #7,-------',
      },
    },
    players: {
      switchboard: createMelodyMusician('clank', { octave: 0, volume: 0.9, room: 0.3 }),
      lift: createMelodyMusician('bells', { octave: 0, volume: 0.7, room: 0.8 }),
      agnes: createSecondVoiceMusician('choir', { volume: 0.6, isWide: true, room: 0.9 }),
      low: createBassMusician('subBass', '1-----1-..1-----|1-----1-....3-1-', { volume: 1.3 }),
      drums: beat(
        { kick: 'X.....X...X.....', clap: '........X.......', hat: 'x.x.x.xxx.x.xxxx|x.xxx.x.xxxxx.x.' },
        { rim: '..x...x...x.x.xx', openHat: '..............x.' },
      ),
    },
    form: [
      'A soft: lift',
      'A: switchboard low drums',
      'A: switchboard lift low drums',
      'B: lift agnes low drums',
      'B soft: lift agnes',
      'A loud: switchboard agnes low drums',
    ],
    room: 1.1,
  },

  'mum-has-notes': {
    tempo: 155,
    key: 'B minor',
    isMachine: true,
    pump: 0.3,
    themes: {
      I: {
        chords: 'VI | VII | v | i | VI | VII | i | i',
        tune: "3'.1'.6.1'.3'.1'.3'-5'- | 4'.2'.7.2'.4'.2'.4'-5'- | 5'.2'.7.2'.5'-4'-2'--- | 3'---1'---5------- | 3'.1'.6.1'.3'.1'.3'-5'- | 4'.2'.4'.5'.7'---5'--- | 5'---3'---1'------- | ................",
      },
      A: {
        chords: 'i | i | VI | VI | iv | iv | V | V',
        tune: '1-1-1-3- | 3-1---5,- | 1-1-1-3- | 5------- | 4-4-4-6- | 5-4---1- | 2-2-2-4- | 5---#7---',
      },
      B: {
        chords: 'VI | VII | v | i | VI | VII | i | i',
        tune: "3'---1'-3'- | 4'---2'--- | 2'-4'-2'-7- | 1'------- | 3'---1'-3'- | 4'-5'-4'-2'- | 3'------- | 1'-------",
        second: "1'------- | 2'------- | 7------- | 5------- | 1'------- | 2'------- | 1'------- | 5-------",
      },
    },
    players: {
      riff: createMelodyMusician('supersaw', { octave: 0, volume: 0.85, isWide: true, room: 0.3 }),
      sings: createMelodyMusician('voice', { octave: 0, volume: 1.1, room: 0.3 }),
      brass: createChordMusician('synthBrass', 'x..x..x.|x..x.xx.', { volume: 0.6, isWide: true }),
      strings: createSecondVoiceMusician('strings', { octave: 0, volume: 0.5, isWide: true }),
      bass: createBassMusician('synthBass', "1.1'1.1'1.1'1.1'1.1'", { volume: 1.1 }),
      drums: beat(
        { kick: 'X...X...X...X...', snare: '....X.......X...', openHat: '..x...x...x...x.' },
        { snare: '....X..xX.xXXxXX', crash: 'X...............' },
      ),
    },
    form: [
      'I: riff bass drums',
      'A: sings bass drums',
      'A: sings brass bass drums',
      'B: sings brass strings bass drums',
      'I: riff brass bass drums',
      'B soft: sings strings',
      'B+1 loud: sings riff brass strings bass drums',
    ],
    room: 0.7,
  },
};
