import { spawnSync } from 'node:child_process';
import { dice } from './light';
import {
  bass,
  bell,
  drum,
  flute,
  hat,
  type Instrument,
  kick,
  lead,
  pad,
  piano,
  pluck,
  snare,
  strings,
  Tape,
  wavHeader,
} from './synth';

const scales = {
  major: [0, 2, 4, 5, 7, 9, 11],
  minor: [0, 2, 3, 5, 7, 8, 10],
  dorian: [0, 2, 3, 5, 7, 9, 10],
  harmonic: [0, 2, 3, 5, 7, 8, 11],
  pentatonic: [0, 3, 5, 7, 10],
  lydian: [0, 2, 4, 6, 7, 9, 11],
  phrygian: [0, 1, 4, 5, 7, 8, 10],
};

interface Piece {
  /** Beats a minute, beats a bar. */
  tempo: number;
  beats?: number;
  key: number;
  scale: keyof typeof scales;
  /** Steps of the scale, a chord a bar. */
  chords: number[];
  rounds: number;
  /** Who carries the tune, and how many notes a bar it has. */
  tune: Instrument;
  busy: number;
  tuneVolume?: number;
  /** Broken chords, and how many notes a bar. */
  arpeggio?: [Instrument, number, number];
  ground?: Instrument;
  groundVolume?: number;
  low?: boolean;
  beat?: 'lofi' | 'march' | 'rush' | 'heart' | 'taiko' | 'waltz';
  room?: number;
  seed: number;
}

/** The sample world's music: each piece is a few bars that can go round for ever. */
export const pieces: Record<string, Piece> = {
  'lamps-going-out': {
    tempo: 66,
    key: 50,
    scale: 'minor',
    chords: [0, 5, 2, 4],
    rounds: 3,
    tune: piano,
    busy: 3,
    arpeggio: [bell, 4, 0.05],
    ground: pad,
    low: true,
    room: 1.5,
    seed: 3,
  },
  'borrowed-winter': {
    tempo: 84,
    beats: 3,
    key: 52,
    scale: 'harmonic',
    chords: [0, 3, 4, 0, 5, 3, 4, 4],
    rounds: 2,
    tune: strings,
    busy: 3,
    tuneVolume: 0.17,
    arpeggio: [bell, 3, 0.06],
    ground: pad,
    low: true,
    beat: 'waltz',
    room: 1.4,
    seed: 8,
  },
  'nine-minutes': {
    tempo: 138,
    key: 45,
    scale: 'minor',
    chords: [0, 0, 5, 6],
    rounds: 6,
    tune: lead,
    busy: 6,
    arpeggio: [pluck, 16, 0.12],
    ground: pad,
    groundVolume: 0.06,
    low: true,
    beat: 'rush',
    seed: 12,
  },
  'rain-in-the-courtyard': {
    tempo: 74,
    key: 53,
    scale: 'major',
    chords: [0, 5, 3, 4, 2, 5, 1, 4],
    rounds: 2,
    tune: piano,
    busy: 4,
    tuneVolume: 0.22,
    arpeggio: [piano, 4, 0.08],
    ground: pad,
    groundVolume: 0.05,
    low: true,
    beat: 'lofi',
    seed: 21,
  },
  'cold-cloud-mountain': {
    tempo: 60,
    key: 57,
    scale: 'pentatonic',
    chords: [0, 3, 1, 0],
    rounds: 3,
    tune: flute,
    busy: 4,
    arpeggio: [pluck, 6, 0.2],
    beat: 'taiko',
    room: 1.6,
    seed: 5,
  },
  'the-ferry': {
    tempo: 58,
    key: 48,
    scale: 'dorian',
    chords: [0, 3, 6, 0, 4, 3],
    rounds: 2,
    tune: flute,
    busy: 3,
    arpeggio: [pluck, 6, 0.14],
    ground: strings,
    groundVolume: 0.06,
    low: true,
    room: 1.5,
    seed: 30,
  },
  'baps-at-five': {
    tempo: 112,
    key: 55,
    scale: 'major',
    chords: [0, 4, 5, 3],
    rounds: 5,
    tune: lead,
    busy: 6,
    tuneVolume: 0.1,
    arpeggio: [pluck, 8, 0.22],
    low: true,
    beat: 'march',
    seed: 44,
  },
  'nine-thousand-asleep': {
    tempo: 52,
    key: 49,
    scale: 'lydian',
    chords: [0, 1, 5, 0],
    rounds: 2,
    tune: bell,
    busy: 2,
    arpeggio: [bell, 3, 0.05],
    ground: pad,
    groundVolume: 0.15,
    low: true,
    room: 1.8,
    seed: 17,
  },
  'something-counts': {
    tempo: 50,
    key: 44,
    scale: 'phrygian',
    chords: [0, 1, 0, 6],
    rounds: 2,
    tune: bell,
    busy: 2,
    ground: strings,
    groundVolume: 0.08,
    low: true,
    beat: 'heart',
    room: 1.8,
    seed: 66,
  },
  'up-the-old-iron': {
    tempo: 96,
    key: 50,
    scale: 'minor',
    chords: [0, 5, 2, 6, 0, 5, 3, 4],
    rounds: 2,
    tune: strings,
    busy: 4,
    tuneVolume: 0.2,
    arpeggio: [pluck, 8, 0.12],
    ground: strings,
    groundVolume: 0.08,
    low: true,
    beat: 'taiko',
    room: 1.3,
    seed: 71,
  },
  'saffron-road': {
    tempo: 92,
    key: 50,
    scale: 'phrygian',
    chords: [0, 0, 1, 0, 3, 1, 6, 0],
    rounds: 2,
    tune: flute,
    busy: 6,
    arpeggio: [pluck, 8, 0.26],
    ground: pad,
    groundVolume: 0.05,
    low: true,
    beat: 'heart',
    seed: 82,
  },
  'velvet-at-midnight': {
    tempo: 78,
    key: 46,
    scale: 'dorian',
    chords: [0, 3, 0, 4, 5, 3, 1, 4],
    rounds: 2,
    tune: lead,
    busy: 4,
    tuneVolume: 0.09,
    arpeggio: [piano, 4, 0.12],
    ground: pad,
    groundVolume: 0.06,
    low: true,
    beat: 'lofi',
    seed: 90,
  },
};

/** Plays a piece and packs it as a small MP3. */
export function record(name: string): Buffer {
  const piece = pieces[name]!;
  const { tempo, beats = 4, key, chords, rounds, busy, seed } = piece;
  const scale = scales[piece.scale];
  const note = (step: number) =>
    key + 12 * Math.floor(step / scale.length) + scale[((step % scale.length) + scale.length) % scale.length]!;
  const beat = 60 / tempo;
  const bar = beat * beats;
  const tape = new Tape(bar * chords.length * rounds);
  const chance = dice(seed);
  // One tune, invented once and varied a little each round, is what people remember.
  const tune = chords.map(() =>
    Array.from({ length: busy }, () => ({
      rest: chance() < 0.24,
      step: Math.floor(chance() * 5),
      long: chance() < 0.3,
    })),
  );
  for (let round = 0; round < rounds; round++) {
    chords.forEach((chord, i) => {
      const at = (round * chords.length + i) * bar;
      const triad = scale.length > 5 ? [chord, chord + 2, chord + 4] : [chord, chord + 2, chord + 3];
      if (piece.ground) for (const step of triad) piece.ground(tape, at, note(step), bar, piece.groundVolume ?? 0.09);
      if (piece.low) {
        bass(tape, at, note(chord) - 12, bar * 0.45);
        if (beats === 4) bass(tape, at + bar / 2, note(chord + (i % 2 ? 4 : 0)) - 12, bar * 0.4, 0.26);
      }
      if (piece.arpeggio) {
        const [instrument, count, volume] = piece.arpeggio;
        for (let k = 0; k < count; k++) {
          const order = [0, 1, 2, 1][k % 4]!;
          instrument(
            tape,
            at + (k * bar) / count,
            note(triad[order]! + (k % 8 > 3 ? scale.length : 0)) + 12,
            bar / count,
            volume * (0.8 + chance() * 0.4),
          );
        }
      }
      if (round > 0 || rounds < 3)
        tune[i]!.forEach(({ rest, step, long }, k) => {
          if (rest || (round % 2 === 0 && chance() < 0.12)) return;
          const place = k % 2 === 0 ? triad[step % 3]! : chord + step;
          piece.tune(
            tape,
            at + (k * bar) / busy + chance() * 0.012,
            note(place) + 12,
            (bar / busy) * (long ? 1.9 : 0.92),
            piece.tuneVolume ?? 0.2,
          );
        });
      drums(tape, piece.beat, at, beat, beats, chance);
    });
  }
  const sound = tape.finish(piece.room ?? 1);
  const packed = spawnSync(
    'ffmpeg',
    '-loglevel error -i - -c:a libmp3lame -b:a 56k -ac 2 -ar 32000 -f mp3 -'.split(' '),
    {
      input: Buffer.concat([wavHeader(sound.length), sound]),
      maxBuffer: 2 ** 26,
    },
  );
  if (packed.status) throw new Error(String(packed.stderr));
  return packed.stdout;
}

export const lengthOf = ({ tempo, beats = 4, chords, rounds }: Piece) =>
  Math.round((60 / tempo) * beats * chords.length * rounds);

function drums(tape: Tape, kind: Piece['beat'], at: number, beat: number, beats: number, chance: () => number) {
  const hit = (place: number) => at + place * beat;
  if (kind === 'lofi') {
    kick(tape, hit(0), 0.4);
    kick(tape, hit(2.5), 0.32);
    snare(tape, hit(1), 0.1);
    snare(tape, hit(3), 0.12);
    for (let k = 0; k < 8; k++) hat(tape, hit(k / 2 + (k % 2 ? 0.06 : 0)), 0.03 + chance() * 0.025);
  } else if (kind === 'rush') {
    for (let k = 0; k < 4; k++) kick(tape, hit(k), 0.5);
    snare(tape, hit(1), 0.2);
    snare(tape, hit(3), 0.22);
    for (let k = 0; k < 16; k++) hat(tape, hit(k / 4), k % 4 === 2 ? 0.09 : 0.04);
  } else if (kind === 'march') {
    kick(tape, hit(0), 0.35);
    kick(tape, hit(2), 0.3);
    for (const place of [1, 3, 3.5]) snare(tape, hit(place), 0.09);
  } else if (kind === 'heart') {
    drum(tape, hit(0), 0.35, 52);
    drum(tape, hit(0.42), 0.22, 48);
  } else if (kind === 'taiko') {
    drum(tape, hit(0), 0.5, 62);
    if (chance() < 0.6) drum(tape, hit(beats - 1), 0.28, 84);
    if (chance() < 0.4) drum(tape, hit(beats - 0.5), 0.24, 84);
  } else if (kind === 'waltz') {
    hat(tape, hit(1), 0.03);
    hat(tape, hit(2), 0.03);
  }
}
