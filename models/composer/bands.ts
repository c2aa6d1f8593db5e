/*
 * Holds complete bands as plain data: tempo, sound settings, named players and a form that says
 * who plays in which passage. Melodies and key are not part of a band. `arrangeSong` parses the
 * form lines, so 'B loud: riff bass' means theme B, played loudly by the players `riff` and
 * `bass`. None of these bands sets `beats`, which makes them four-beat bands whose patterns can be
 * varied and cut to another metre. Their bars therefore have eight or sixteen signs, with '|'
 * between bars.
 */
import { table } from '../../kit/table';
import {
  beat,
  createBassMusician,
  createChordMusician,
  createMelodyMusician,
  createSecondVoiceMusician,
  type SongScore,
} from '../../world/songs/score';

/** The musicians are listed in the order in which they begin to play. */
export type Band = Omit<SongScore, 'themes' | 'key' | 'end'>;

/**
 * Names in a form line must match keys of `players`, or the seat is dropped without an error.
 * Their order matters too: a calm song's last passage keeps three seats, so the end of `candle`
 * shrinks from 'keys sings bow strings low' to 'keys sings bow'. Player order decides which
 * drummer takes over a second genre's rows; in `warehouse` that is `kick`, not `tops`. Rows of one
 * kit may differ in length, as in `crate`, where the kick has two bars and the snare one.
 * `bandstand` must keep its `drums`, which `arrangeSong` borrows for bands without a drummer.
 */
export const bandsForRareGenres: Record<string, Band> = table({
  bandstand: {
    tempo: 112,
    players: {
      piano: createChordMusician('piano', 'x.x.x.x.', { volume: 0.6, pan: -0.3 }),
      strum: createChordMusician('guitar', 'x.xxx.xx', { volume: 0.5, pan: 0.45 }),
      sings: createMelodyMusician('voice', { volume: 1.05, room: 0.35 }),
      hook: createMelodyMusician('synthLead', { octave: 0, volume: 0.6, pan: 0.2 }),
      strings: createSecondVoiceMusician('strings', { volume: 0.5, isWide: true }),
      bass: createBassMusician('electricBass', '1--1.1--|1--1.13a', { volume: 1.15 }),
      drums: beat(
        { kick: 'X...X.x.', snare: '..X...X.', hat: 'xxxxxxxx' },
        { snare: '..X..xXX', tom: '....x...', crash: 'X.......' },
      ),
    },
    form: [
      'A soft: piano',
      'A: piano bass sings drums',
      'B: piano strum bass sings strings drums',
      'A: piano strum bass hook drums',
      'B loud: piano strum bass sings hook strings drums',
    ],
    room: 0.8,
  },

  idols: {
    tempo: 124,
    isMachine: true,
    pump: 0.35,
    players: {
      pluck: createChordMusician('synthPluck', '1.3.5.3.1.4.3.2.', { octave: 1, volume: 0.5, pan: 0.35 }),
      sings: createMelodyMusician('voice', { volume: 1.05, room: 0.3 }),
      chant: createMelodyMusician('robot', { volume: 0.7, pan: -0.2 }),
      wall: createChordMusician('supersaw', 'x..x..x.x..x..x.', { volume: 0.8, isWide: true }),
      air: createSecondVoiceMusician('choir', { volume: 0.5, isWide: true }),
      bass: createBassMusician('synthBass', '1..1..1.1..1.13.', { volume: 1.15 }),
      drums: beat(
        { kick: 'X...X...X...X...', clap: '....X.......X...', hat: 'x.xxx.xxx.xxx.xx' },
        { snare: 'x.x.x.x.xxxxXXXX', crash: 'X...............' },
      ),
      half: beat({ kick: 'X.....x...x.....', clap: '........X.......', hat: 'x.x.x.xxx.x.x.xx' }),
    },
    form: [
      'A soft: pluck half',
      'A: pluck sings bass half',
      'B: sings wall air bass drums',
      'A: pluck chant bass half',
      'B loud: sings chant wall air bass drums',
    ],
    room: 0.7,
  },

  garage: {
    tempo: 126,
    players: {
      riff: createChordMusician('powerChord', '1--1..1-|1--1.11-', {
        octave: -1,
        volume: 0.6,
        isWide: true,
        room: 0.15,
      }),
      chop: createChordMusician('guitar', '..x...x.', { volume: 0.5, pan: 0.4 }),
      lead: createMelodyMusician('leadGuitar', { volume: 0.75, pan: 0.15 }),
      organ: createSecondVoiceMusician('organ', { volume: 0.4, pan: -0.4 }),
      bass: createBassMusician('electricBass', '11111111|1111113a', { volume: 1.1 }),
      drums: beat(
        { kick: 'X..xX...', snare: '..X...X.', hat: 'xxxxxxxx' },
        { snare: '..X.xxXX', tom: '....xx..', crash: 'X.......' },
      ),
    },
    form: [
      'A soft: riff',
      'A: riff bass drums lead',
      'B: riff chop organ bass drums lead',
      'A: riff bass drums lead',
      'B loud: riff chop organ bass drums lead',
    ],
    room: 0.6,
  },

  pocket: {
    tempo: 106,
    players: {
      chop: createChordMusician('guitar', '..xx.xx...xx.x.x', { octave: 1, volume: 0.5, pan: 0.45, room: 0.1 }),
      keys: createChordMusician('electricPiano', 'x.....x...x..x..', { volume: 0.7, pan: -0.3 }),
      stabs: createChordMusician('synthBrass', '........|....x.x.', { volume: 0.65, isWide: true }),
      sax: createMelodyMusician('saxophone', { volume: 1, room: 0.3 }),
      horns: createSecondVoiceMusician('trumpet', { volume: 0.5, pan: 0.3 }),
      bass: createBassMusician('electricBass', "1..1'..1.3.1..2.a|1..1'.11...1.3.1'.", { volume: 1.35 }),
      drums: beat(
        { kick: 'X..x..x...X..x..', snare: '....X..o.o..X..o', hat: 'x.xxx.xxx.xxx.xx' },
        { snare: '....X..x.xX.XxXX', openHat: '..............x.' },
      ),
    },
    form: [
      'A soft: bass drums',
      'A: chop bass sax drums',
      'B: chop keys stabs bass sax horns drums',
      'A: chop keys bass sax drums',
      'B loud: chop keys stabs bass sax horns drums',
    ],
    room: 0.5,
  },

  crate: {
    tempo: 88,
    swing: 0.2,
    players: {
      loop: createChordMusician('electricPiano', 'x..x....x.......|x..x....x..x....', { volume: 0.8, isWide: true }),
      flute: createMelodyMusician('flute', { volume: 0.8, pan: 0.3, room: 0.5 }),
      vibes: createSecondVoiceMusician('vibraphone', { volume: 0.5, pan: -0.3 }),
      bass: createBassMusician('subBass', '1-----1-..1-....|1-----1-..3-2-..', { volume: 1.2 }),
      drums: beat(
        { kick: 'X.....x...X.....|X..x..x...X.....', snare: '....X.......X...', hat: 'x.x.x.x.x.x.x.xx' },
        { snare: '....X.....x.X.xx', kick: 'X......x........' },
      ),
    },
    form: [
      'A soft: loop',
      'A: loop bass drums flute',
      'B: loop bass vibes flute drums',
      'A: loop bass vibes drums flute',
    ],
    room: 0.5,
  },

  rooftops: {
    tempo: 142,
    isMachine: true,
    players: {
      bells: createChordMusician('bells', '1...3...4...3...|1...2...5...3...', { octave: 0, volume: 0.5, room: 0.6 }),
      pad: createSecondVoiceMusician('choir', { volume: 0.5, isWide: true }),
      lead: createMelodyMusician('synthLead', { volume: 0.7, room: 0.4 }),
      bass: createBassMusician('subBass', '1-------..1-....|1-----..1---3-..', { volume: 1.4 }),
      drums: beat(
        {
          hardKick: 'X.........X.....|X.....X...X.....',
          clap: '........X.......',
          hat: 'x.x.x.x.xxxx.x.x|x.x.xxxxx.x.x.xx',
        },
        { rim: '..x..x..x.x.xxxx', openHat: '..............x.' },
      ),
    },
    form: [
      'A soft: bells',
      'A: bells bass drums lead',
      'B: bells pad bass drums lead',
      'A loud: bells pad bass drums lead',
    ],
    room: 0.9,
  },

  bedroom: {
    tempo: 78,
    swing: 0.25,
    players: {
      keys: createChordMusician('feltPiano', 'x--.x---|x---..x-', { volume: 0.9 }),
      guitar: createMelodyMusician('nylonGuitar', { volume: 1, pan: 0.25, room: 0.4 }),
      air: createSecondVoiceMusician('electricPiano', { octave: 1, volume: 0.4, isWide: true }),
      bass: createBassMusician('uprightBass', '1--.1-..|1--.3-a-', { volume: 1.3 }),
      drums: beat(
        { softKick: 'x....x..|x..x....', rim: '..x...x.', hat: 'oxoxoxox', noise: 'o.......' },
        { rim: '..x..xx.' },
      ),
    },
    form: [
      'A soft: keys',
      'A: keys bass drums guitar',
      'B: keys air bass drums guitar',
      'A: keys air bass drums guitar',
    ],
    room: 0.8,
  },

  recital: {
    tempo: 84,
    players: {
      left: createChordMusician('piano', '1.2.3.4.3.2.3.2.', { octave: -1, volume: 0.55, pan: -0.15 }),
      right: createMelodyMusician('piano', { volume: 1.1, pan: 0.1 }),
      inner: createSecondVoiceMusician('piano', { octave: 0, volume: 0.5 }),
    },
    form: ['A soft: left', 'A: left right', 'B: left right inner', 'A loud: left right inner', 'B soft: left right'],
    room: 1.2,
  },

  quartet: {
    tempo: 92,
    players: {
      first: createMelodyMusician('violin', { volume: 1, pan: -0.4, room: 0.45 }),
      second: createSecondVoiceMusician('violin', { volume: 0.7, pan: -0.1, room: 0.45 }),
      viola: createChordMusician('spiccato', '1.2.3.2.', { volume: 0.5, pan: 0.2 }),
      cello: createBassMusician('cello', '1---3---', { octave: -1, volume: 0.8, room: 0.4, pan: 0.4 }),
    },
    form: ['A soft: cello viola', 'A: first cello viola', 'B: first second cello', 'A loud: first second viola cello'],
    room: 1.3,
  },

  projector: {
    tempo: 78,
    players: {
      keys: createChordMusician('feltPiano', '1.3.2.3.', { volume: 0.8 }),
      strings: createChordMusician('strings', 'x-------', { volume: 0.6, isWide: true, room: 0.6 }),
      cello: createMelodyMusician('cello', { octave: -1, volume: 1, pan: -0.2, room: 0.5 }),
      horns: createSecondVoiceMusician('horns', { octave: -1, volume: 0.7, pan: 0.3, room: 0.6 }),
      violins: createMelodyMusician('strings', { octave: 0, volume: 0.7, isWide: true }),
      bass: createBassMusician('subBass', '1-------', { volume: 0.7 }),
      drums: beat({ taiko: 'x.......|....o...' }, { taiko: 'x.o.xxXX', crash: '.......o' }, { volume: 0.7 }),
    },
    form: [
      'A soft: keys',
      'A: keys strings cello',
      'B: keys strings cello horns bass',
      'A loud: keys strings violins horns bass drums',
      'B soft: keys cello',
    ],
    room: 1.5,
  },

  drift: {
    tempo: 70,
    players: {
      pad: createChordMusician('pad', 'x-------', { volume: 0.8, isWide: true, room: 0.6 }),
      drops: createChordMusician('electricPiano', '1...3...|..2...4.', {
        octave: 1,
        volume: 0.45,
        room: 0.8,
        pan: 0.3,
      }),
      glass: createMelodyMusician('glass', { volume: 0.9, room: 0.9 }),
      low: createBassMusician('subBass', '1-------', { volume: 0.7 }),
    },
    form: ['A soft: pad', 'A: pad drops low', 'B: pad drops glass low', 'A: pad glass low'],
    room: 1.7,
  },

  console: {
    tempo: 114,
    isMachine: true,
    pump: 0.3,
    players: {
      arp: createChordMusician('synthPluck', '1.3.5.3.4.3.2.3.', { volume: 0.5, pan: 0.3, room: 0.5 }),
      pad: createSecondVoiceMusician('pad', { volume: 0.6, isWide: true }),
      lead: createMelodyMusician('synthLead', { volume: 0.8, room: 0.5 }),
      bass: createBassMusician('synthBass', '1.1.1.1.1.1.1.3.', { volume: 1.05 }),
      drums: beat(
        { kick: 'X...X...X...X...', clap: '....X.......X...', hat: '..x...x...x...x.' },
        { clap: '....X..X..X.X.XX', crash: 'X...............' },
      ),
    },
    form: [
      'A soft: arp',
      'A: arp bass drums',
      'A: arp bass lead drums',
      'B: arp pad bass lead drums',
      'A soft: pad lead',
      'B loud: arp pad bass lead drums',
    ],
    room: 1,
  },

  candle: {
    tempo: 68,
    players: {
      keys: createChordMusician('piano', '1.3.5.3.|1.4.5.3.', { volume: 0.95, pan: -0.15, room: 0.4 }),
      sings: createMelodyMusician('voice', { volume: 1.05, room: 0.4 }),
      bow: createMelodyMusician('cello', { octave: -1, volume: 0.9, pan: 0.2, room: 0.5 }),
      strings: createSecondVoiceMusician('strings', { volume: 0.55, isWide: true, room: 0.5 }),
      low: createBassMusician('cello', '1-------', { octave: -2, volume: 0.55, room: 0.4 }),
    },
    form: [
      'A soft: keys',
      'A soft: keys sings',
      'B: keys sings strings low',
      'A: keys bow strings low',
      'B: keys sings bow strings low',
    ],
    room: 1.3,
  },

  montuno: {
    tempo: 98,
    players: {
      keys: createChordMusician('piano', 'x.xx.x.xx.xx.x.x', { octave: 1, volume: 0.7, pan: -0.25 }),
      sings: createMelodyMusician('voice', { volume: 1.05, room: 0.3 }),
      brass: createMelodyMusician('trumpet', { volume: 0.85, pan: 0.25 }),
      section: createChordMusician('horns', '......x.|x..x..x.', { octave: 0, volume: 0.6, isWide: true }),
      calls: createSecondVoiceMusician('trumpet', { octave: 0, volume: 0.55, pan: 0.4 }),
      bass: createBassMusician('uprightBass', '1--1..3-|1--1..a-', { volume: 1.6 }),
      drums: beat(
        {
          conga: 'o.xoo.xxo.xoo.xx',
          cowbell: 'X.x.X.xxX.x.X.xx',
          woodblock: 'x..x..x...x.x...',
          shaker: 'xoxoxoxoxoxoxoxo',
        },
        { lowConga: 'x.x.xxx.x.xxXXXX', cowbell: 'X.x.X.x.X.X.X.X.' },
      ),
    },
    form: [
      'A soft: keys drums',
      'A: keys sings bass drums',
      'B: keys sings brass section bass drums',
      'A: keys brass bass drums',
      'B loud: keys sings brass calls section bass drums',
    ],
    room: 0.6,
  },

  furnace: {
    tempo: 168,
    players: {
      chug: createChordMusician('palmMute', '1111.11111111.11', { octave: -2, volume: 0.9, isWide: true }),
      wall: createChordMusician('powerChord', '1--1--1-|1--1--11', {
        octave: -1,
        volume: 0.7,
        isWide: true,
        room: 0.15,
      }),
      twin: createMelodyMusician('leadGuitar', { octave: 0, volume: 0.8, pan: -0.3, room: 0.35 }),
      third: createSecondVoiceMusician('leadGuitar', { octave: 0, volume: 0.6, pan: 0.35, room: 0.35 }),
      bass: createBassMusician('electricBass', '1111.11111111.11', { volume: 0.9 }),
      drums: beat(
        { kick: 'xxxxxxxxxxxxxxxx', snare: '..X...X...X...X.', openHat: 'x...x...x...x...' },
        { tom: 'xxxxXXXX........', snare: '........xxxxXXXX', crash: 'X...............' },
      ),
    },
    form: [
      'A: chug drums',
      'A: chug bass drums',
      'B loud: wall twin third bass drums',
      'A loud: chug twin bass drums',
      'B loud: wall twin third bass drums',
    ],
    room: 0.45,
  },

  warehouse: {
    tempo: 134,
    isMachine: true,
    pump: 0.45,
    players: {
      stab: createChordMusician('synthBrass', '..x..x....x..x..|..x..x...x......', {
        octave: -1,
        volume: 0.5,
        room: 0.6,
        isWide: true,
      }),
      siren: createMelodyMusician('synthLead', { octave: -1, volume: 0.45, pan: 0.3, room: 0.8 }),
      fog: createChordMusician('pad', 'x-------', { octave: -1, volume: 0.5, isWide: true }),
      rumble: createBassMusician('synthBass', '.111.111.111.111', { volume: 1 }),
      kick: beat({ hardKick: 'X...X...X...X...' }),
      tops: beat(
        { hat: '..x...x...x...x.', rim: 'x..x..x...x..x..', clap: '....x.......x...' },
        { noise: 'x.x.x.x.xxxxxxxx', hardKick: 'X...X...........' },
      ),
    },
    form: [
      'A soft: kick fog',
      'A: kick rumble tops',
      'A: kick rumble stab tops',
      'B soft: fog siren',
      'A loud: kick rumble stab tops',
      'B loud: kick rumble stab siren tops',
    ],
    room: 0.8,
  },

  campfire: {
    tempo: 96,
    players: {
      picks: createChordMusician('guitar', '1.3.2.3.|1.4.2.3.', { volume: 0.9, pan: -0.2 }),
      sings: createMelodyMusician('voice', { volume: 1, room: 0.25 }),
      harp: createMelodyMusician('harmonica', { volume: 0.8, pan: 0.3 }),
      fiddle: createSecondVoiceMusician('violin', { volume: 0.45, pan: 0.35 }),
      bass: createBassMusician('uprightBass', '1---1---|1---3-a-', { volume: 1.2 }),
      hands: beat({ softKick: 'x...x...', tambourine: '..o...o.' }, { tambourine: '..o.ooxx' }),
    },
    form: [
      'A soft: picks',
      'A: picks sings bass',
      'B: picks sings fiddle bass hands',
      'A: picks harp bass hands',
      'B: picks sings harp fiddle bass hands',
    ],
    room: 0.6,
  },

  tavern: {
    tempo: 112,
    players: {
      lute: createChordMusician('lute', '1.3.2.3.', { volume: 0.85, pan: -0.3 }),
      pipe: createMelodyMusician('flute', { volume: 0.95, pan: 0.2 }),
      reed: createMelodyMusician('bagpipe', { volume: 0.35, pan: -0.1 }),
      fiddle: createSecondVoiceMusician('violin', { volume: 0.5, pan: 0.35 }),
      drone: createBassMusician('cello', '1-------', { octave: -1, volume: 0.5 }),
      drums: beat({ frameDrum: 'X..x..x.|X..x.xx.', tambourine: '..x...x.' }, { frameDrum: 'X.xxX.xx' }),
    },
    form: [
      'A soft: lute',
      'A: lute pipe drums',
      'B: lute pipe fiddle drone drums',
      'A: lute reed pipe drone drums',
      'B loud: lute reed pipe fiddle drone drums',
    ],
    room: 0.8,
  },

  cradle: {
    tempo: 64,
    players: {
      harp: createChordMusician('harp', '1.3.2.3.', { volume: 0.7, pan: -0.25, room: 0.5 }),
      box: createMelodyMusician('musicBox', { volume: 0.9, room: 0.6 }),
      felt: createSecondVoiceMusician('feltPiano', { octave: 0, volume: 0.45, pan: 0.25, room: 0.5 }),
      low: createBassMusician('cello', '1-------', { octave: -1, volume: 0.4, room: 0.5 }),
    },
    form: ['A soft: box', 'A soft: harp box', 'B: harp box felt low', 'A: harp box low', 'A soft: harp box'],
    room: 1.2,
  },

  capstan: {
    tempo: 100,
    players: {
      squeeze: createChordMusician('accordion', 'x..xx..x', { volume: 0.6, pan: -0.3 }),
      fiddle: createMelodyMusician('violin', { volume: 0.9, pan: 0.25 }),
      crew: createSecondVoiceMusician('choir', { octave: -1, volume: 0.7, isWide: true }),
      strum: createChordMusician('guitar', '..x...x.', { volume: 0.5, pan: 0.4 }),
      bass: createBassMusician('uprightBass', '1---3---', { volume: 1.15 }),
      feet: beat({ softKick: 'X...X...', clap: '..x...x.' }, { softKick: 'X.X.X.XX' }),
    },
    form: [
      'A soft: squeeze',
      'A: squeeze fiddle feet',
      'B: squeeze fiddle crew strum bass feet',
      'A: squeeze fiddle strum bass feet',
      'B loud: squeeze fiddle crew strum bass feet',
    ],
    room: 0.7,
  },
});
