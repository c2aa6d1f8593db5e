/*
 * Animates a list of takes into a WebM film and a still poster. The lines are timed first, and
 * these times then drive the sound track, the mouths and the subtitles alike. Each take has its
 * layers drawn once; every frame then only moves, blends and overlays them. The encoder pulls the
 * frames one by one from a generator, which also makes the poster on the way, so the poster exists
 * only after encoding has run.
 */
import sharp from 'sharp';
import type { Face } from '../../../art/heads/face';
import { dice, toLinearColour } from '../../../art/lib/light';
import { WAV_SAMPLE_RATE_HZ } from '../../voices/wav';
import { drawTextBlock, renderLettering, wrapTextBlock } from './lettering';
import { drawListenerFromBehind } from './listenerFromBehind';
import { drawPanelPerson, pasteCutOutPicture } from './panel';
import { drawPanelBackground, drawWeatherAndLight } from './panelBackground';
import { placeHeadsInPanel } from './panelComposition';
import type { ComicShot } from './shot';
import { encodeWebm, FRAMES_PER_SECOND } from './webm';

export interface SpokenLine {
  text: string;
  /**
   * Index into the people of the take; without it, no mouth moves.
   */
  by?: number;
  /**
   * Mono samples at `WAV_SAMPLE_RATE_HZ`.
   */
  sound?: Int16Array;
}

interface Take extends ComicShot {
  lines: SpokenLine[];
}

interface Clip {
  width: number;
  height: number;
  takes: Take[];
}

const PAUSE = 0.35;
const READING_LETTERS_A_SECOND = 15;
/**
 * The sound sets the length if there is any. Otherwise it is reading time: 45 letters take 3
 * seconds, and 10 letters get the minimum of 1.6.
 */
const secondsOf = ({ text, sound }: SpokenLine) =>
  sound?.length ? sound.length / WAV_SAMPLE_RATE_HZ : Math.max(1.6, text.length / READING_LETTERS_A_SECOND);

export async function drawComicVideo({ width, height, takes }: Clip): Promise<{ clip: Buffer; poster: Buffer }> {
  // Times count from the start of the take. A single line of 2 seconds runs from 0.35 to 2.525, a
  // little past its sound, and the take lasts 2.9 seconds.
  const timed = takes.map(take => {
    let at = PAUSE;
    const lines = take.lines.map(line => {
      const from = at;
      at += secondsOf(line) + PAUSE;
      return { ...line, from, to: at - PAUSE * 0.5 };
    });
    return { ...take, lines, seconds: Math.max(2.5, at + 0.2) };
  });
  const hasSound = takes.some(({ lines }) => lines.some(({ sound }) => sound?.length));
  // Each take is rounded to whole frames before adding, exactly as the pictures are. 2.9 seconds
  // become 35 frames or 2.917 seconds; adding unrounded lengths would let sound and picture drift
  // apart.
  const total =
    timed.reduce((sum, { seconds }) => sum + Math.round(seconds * FRAMES_PER_SECOND), 0) / FRAMES_PER_SECOND;
  const track = new Int16Array(Math.ceil(total * WAV_SAMPLE_RATE_HZ));
  let start = 0;
  for (const { lines, seconds } of timed) {
    for (const { from, sound } of lines) {
      // `set` throws if the samples run past the end of the track, hence the cut.
      if (sound)
        track.set(
          sound.subarray(0, track.length - Math.round((start + from) * WAV_SAMPLE_RATE_HZ)),
          Math.round((start + from) * WAV_SAMPLE_RATE_HZ),
        );
    }
    start += Math.round(seconds * FRAMES_PER_SECOND) / FRAMES_PER_SECOND;
  }

  let poster: Buffer | undefined;
  // The poster shows the first take with people, or the first take if there are none, since
  // `findIndex` then gives -1.
  const shown = Math.max(
    0,
    timed.findIndex(({ people }) => people.length),
  );
  async function* frames() {
    let before: Buffer | null = null;
    for (const [i, take] of timed.entries()) {
      const count = Math.round(take.seconds * FRAMES_PER_SECOND);
      // The seed differs for each take but is the same on every run, so a film can be drawn again
      // identically.
      const stage = await drawSharedParts(take, width, height, i + 1);
      for (let frame = 0; frame < count; frame++) {
        const picture = stage.look(frame / count, frame / FRAMES_PER_SECOND);
        // The old picture fades with shares of 0.8, 0.6, 0.4 and 0.2 over the first four frames.
        if (before && frame < DISSOLVE) dissolve(picture, before, 1 - (frame + 1) / (DISSOLVE + 1));
        // Kept before the subtitle is added, so old words do not linger in the next take.
        if (frame === count - 1) before = Buffer.from(picture);
        // The first frame without a trace of the previous take. A take lasts at least 2.5 seconds,
        // or 30 frames, so this frame is always reached.
        if (i === shown && frame === DISSOLVE) {
          poster = await sharp(picture, { raw: { width, height, channels: 3 } })
            .webp({ quality: 78 })
            .toBuffer();
        }
        const words = stage.wordsAt(frame / FRAMES_PER_SECOND);
        // The encoder accepts only lossy WebP without transparency. An async generator awaits a
        // yielded promise, so the consumer receives finished buffers.
        yield sharp(picture, { raw: { width, height, channels: 3 } })
          .composite(words ? [{ input: words }] : [])
          .webp({ quality: 66, effort: 1 })
          .toBuffer();
      }
    }
  }
  const video = await encodeWebm({ width, height }, frames(), hasSound ? track : undefined);
  return { clip: video, poster: poster! };
}

const DISSOLVE = 4;
/**
 * Changes `picture` in place. Both buffers must have the same size.
 */
function dissolve(picture: Buffer, before: Buffer, share: number) {
  for (let i = 0; i < picture.length; i++) picture[i] = picture[i]! * (1 - share) + before[i]! * share;
}

interface Layer {
  data: Buffer;
  width: number;
  height: number;
  channels: 3 | 4;
}

/** Backgrounds are larger than the visible part, so that the camera can move. */
const MARGIN = 1.16;
/** Moving pictures are drawn at this scale and then enlarged, to save time. */
const DRAWN = 0.72;
/**
 * The order matters: mouth opening 1 picks the first and 2 the second.
 */
const OPEN_MOUTHS = ['round', 'shout'] as const;

type TimedTake = ComicShot & { lines: (SpokenLine & { from: number; to: number })[] };

/**
 * Does the slow drawing once for each take and returns two cheap functions that the frame loop
 * calls with the current time.
 */
async function drawSharedParts(take: TimedTake, width: number, height: number, seed: number) {
  const [w, h] = [Math.round(width * MARGIN), Math.round(height * MARGIN)];
  const raw = async (png: Buffer): Promise<Layer> => {
    const { data, info } = await sharp(png).raw().toBuffer({ resolveWithObject: true });
    return { data, width: info.width, height: info.height, channels: info.channels as 3 | 4 };
  };
  // The background loses its alpha channel, so it takes the shorter path in `copyVisiblePart` and
  // covers the whole frame.
  const place = sharp(await drawPanelBackground(take, w, h, seed)).composite(drawWeatherAndLight(take, w, h, seed));
  const back = await raw(await place.removeAlpha().png({ compressionLevel: 1 }).toBuffer());
  const heads = placeHeadsInPanel(take, w, h, take.view === 'close' ? 0.5 : 0.47);
  const people = await Promise.all(
    take.people.map(async (person, i) => {
      const { face, picture, isPlayer } = person;
      const draw = async (miming?: Face['miming']) =>
        raw(await drawPanelPerson(person, w, h, heads[i]!, DRAWN, miming));
      if (face) {
        // Extra drawings with open mouths are made only for people who have a line here. Machines
        // and dragons use their plain picture throughout.
        const isSpeaking = take.lines.some(({ by }) => by === i) && !face.machine && !face.dragon;
        const plain = await draw();
        const mouths = isSpeaking ? await Promise.all(OPEN_MOUTHS.map(lips => draw({ lips }))) : [];
        return { plain, mouths, blink: face.machine || face.dragon ? plain : await draw({ lids: 'shut' }) };
      }
      // People without a face get a transparent layer of full size with the player's back or the
      // cut-out picture on it. Layers may differ in size, because they are later sampled by shares
      // and not by pixels.
      const empty = { create: { width: w, height: h, channels: 4 as const, background: '#00000000' } };
      const back = isPlayer && { input: drawListenerFromBehind(heads[i]!, take, w, h) };
      const alone = sharp(empty).composite(
        back ? [back] : picture ? [await pasteCutOutPicture(picture, w, h, heads[i]!)] : [],
      );
      const plain = await raw(await alone.png().toBuffer());
      return { plain, mouths: [], blink: plain };
    }),
  );
  // Each subtitle is rendered once and reused for all its frames.
  const words = take.lines.map(line => ({ ...line, picture: subtitle(line.text, width, height) }));
  const specks = drift(seed, take.lit.tone ?? take.lit.key);
  const isLeft = seed % 2 === 0;

  return {
    /** `part` is the progress of the take, from 0 to 1; `time` is in seconds. */
    look(part: number, time: number) {
      const frame = Buffer.alloc(width * height * 3);
      // Runs from -0.03 to 0.03 of the layer's width or the other way round, and the direction
      // alternates between takes. At the start, a zoom of 0.94 leaves exactly 0.03 on each side,
      // so a larger travel would reach the edge.
      const travel = (isLeft ? 0.5 - part : part - 0.5) * 0.06;
      copyVisiblePart(frame, width, height, back, 0.94 - part * 0.03, travel);
      // Reversed, so that the first person is drawn last and ends up in front. People zoom in
      // faster than the background and move against it, which gives depth.
      for (const [i, { plain, mouths, blink }] of [...people.entries()].reverse()) {
        const line = take.lines.find(({ by, from, to }) => by === i && time >= from && time < to);
        const loudness = line ? findMouthOpening(line, time - line.from) : 0;
        // The eyes close for 0.14 seconds every 3.1 seconds. The index shifts this, so that people
        // do not blink together.
        const isBlinking = (time + i * 1.3 + seed) % 3.1 < 0.14;
        // Speaking comes before blinking; people without mouth pictures keep the plain one.
        const shown = loudness ? (mouths[loudness - 1] ?? plain) : isBlinking ? blink : plain;
        const sway = Math.sin(time * 1.5 + i * 2) * 0.0016 + (loudness ? 0.0025 : 0);
        copyVisiblePart(frame, width, height, shown, 0.94 - part * 0.07, travel * -0.6, sway);
      }
      specks(frame, width, height, time);
      return frame;
    },
    // Words appear 0.1 seconds before the voice. The next line starts 0.175 seconds after the
    // previous one ends, so two subtitles do not overlap.
    wordsAt: (time: number) => words.find(({ from, to }) => time >= from - 0.1 && time < to)?.picture,
  };
}

/** Lines without audio get an invented mouth movement. */
function findMouthOpening({ sound }: SpokenLine, time: number) {
  // Steps through closed, half open and open, with a seventh of a second for each.
  if (!sound?.length) return Math.floor(time * 7) % 3;
  const at = Math.floor(time * WAV_SAMPLE_RATE_HZ);
  // Takes the samples of one frame. After the end of the sound this is empty, and the maximum of 1
  // below avoids dividing by zero, so the mouth closes.
  const part = sound.subarray(at, at + WAV_SAMPLE_RATE_HZ / FRAMES_PER_SECOND);
  const power = Math.sqrt(part.reduce((sum, value) => sum + value * value, 0) / Math.max(1, part.length));
  return power > 3600 ? 2 : power > 900 ? 1 : 0;
}

/** `zoom` is the share of the picture's width that is visible. This runs for every pixel, so it must be fast. */
function copyVisiblePart(frame: Buffer, width: number, height: number, from: Layer, zoom: number, dx: number, dy = 0) {
  const { data, channels, width: w, height: h } = from;
  const [left, top] = [w * (0.5 - zoom / 2 + dx), h * (0.5 - zoom / 2 + dy)];
  const [sx, sy] = [(w * zoom) / width, (h * zoom) / height];
  // The columns are the same in every row, so their positions and fractions are computed once.
  const places = new Int32Array(width);
  const shares = new Float32Array(width);
  for (let column = 0; column < width; column++) {
    // Stops one pixel before the last, because the blend also reads the neighbour to the right.
    // Rows do the same for the neighbour below.
    const x = Math.min(w - 2, Math.max(0, left + column * sx));
    places[column] = Math.floor(x) * channels;
    shares[column] = x - Math.floor(x);
  }
  for (let row = 0; row < height; row++) {
    const y = Math.min(h - 2, Math.max(0, top + row * sy));
    const start = Math.floor(y) * w * channels;
    const fy = y - Math.floor(y);
    let i = row * width * 3;
    for (let column = 0; column < width; column++, i += 3) {
      const a = start + places[column]!;
      const b = a + w * channels;
      const fx = shares[column]!;
      // Weights of the four neighbouring pixels, made with few multiplications. For fx 0.25 and fy
      // 0.5, p is 0.375, q 0.125, r 0.375 and s 0.125; they always add up to 1.
      const q = fx * (1 - fy);
      const p = 1 - fy - q;
      const s = fx * fy;
      const r = fy - s;
      if (channels === 3) {
        frame[i] = data[a]! * p + data[a + 3]! * q + data[b]! * r + data[b + 3]! * s;
        frame[i + 1] = data[a + 1]! * p + data[a + 4]! * q + data[b + 1]! * r + data[b + 4]! * s;
        frame[i + 2] = data[a + 2]! * p + data[a + 5]! * q + data[b + 2]! * r + data[b + 5]! * s;
        continue;
      }
      // If both of these opposite corners are transparent, the pixel keeps what was drawn before.
      if (!(data[a + 3]! | data[b + 7]!)) continue;
      const seen = (data[a + 3]! * p + data[a + 7]! * q + data[b + 3]! * r + data[b + 7]! * s) / 255;
      const rest = 1 - seen;
      frame[i] = frame[i]! * rest + (data[a]! * p + data[a + 4]! * q + data[b]! * r + data[b + 4]! * s) * seen;
      frame[i + 1] =
        frame[i + 1]! * rest + (data[a + 1]! * p + data[a + 5]! * q + data[b + 1]! * r + data[b + 5]! * s) * seen;
      frame[i + 2] =
        frame[i + 2]! * rest + (data[a + 2]! * p + data[a + 6]! * q + data[b + 2]! * r + data[b + 6]! * s) * seen;
    }
  }
}

/**
 * Positions depend only on the seed and the time, so no state is kept between frames.
 */
function drift(seed: number, colour: string) {
  const tone = toLinearColour(colour).map(value => Math.min(1, value) ** 0.45 * 255);
  const random = dice(seed + 21);
  const specks = Array.from({ length: 46 }, () => ({
    x: random(),
    y: random(),
    near: random() ** 3,
    turn: random() * 6,
  }));
  return (frame: Buffer, width: number, height: number, time: number) => {
    for (const { x, y, near, turn } of specks) {
      // The remainder of a negative number is negative in JavaScript, so 1 is added before the
      // second remainder. A speck that leaves at the top (-0.2) returns from below (0.8).
      const px = ((((x + Math.sin(time * 0.5 + turn) * 0.012 + time * 0.006 * (1 + near)) % 1) + 1) % 1) * width;
      const py = ((((y - time * 0.014 * (1 + near * 2)) % 1) + 1) % 1) * height;
      const radius = (0.0022 + near * 0.0065) * width;
      const shine = (0.55 - near * 0.3) * (0.6 + 0.4 * Math.sin(time * 2 + turn));
      // Twice the radius is enough: there the glow has fallen to about 0.002 of its strength.
      for (let row = Math.max(0, Math.floor(py - radius * 2)); row < Math.min(height, py + radius * 2); row++) {
        for (
          let column = Math.max(0, Math.floor(px - radius * 2));
          column < Math.min(width, px + radius * 2);
          column++
        ) {
          const far = Math.hypot(column - px, row - py) / radius;
          const seen = Math.exp(-far * far * 1.6) * shine;
          const i = (row * width + column) * 3;
          // Light is added to the picture. Without the cap, a value above 255 would wrap round to
          // a dark one.
          for (let c = 0; c < 3; c++) frame[i + c] = Math.min(255, frame[i + c]! + tone[c]! * seen);
        }
      }
    }
  };
}

function subtitle(text: string, width: number, height: number) {
  // The height limits the size in wide formats: 1280 by 720 gives 1008 * 0.048, rounded to 48
  // pixels.
  const size = Math.round(Math.min(width, height * 1.4) * 0.048);
  const block = wrapTextBlock(text, size, width * 0.86, 12);
  const y = height - block.height / 2 - height * 0.075;
  // The outline is painted before the fill, so it does not make the letters thinner.
  const look = `fill="#fff" stroke="#0A0613" stroke-width="${(size * 0.24).toFixed(1)}" stroke-linejoin="round" paint-order="stroke"`;
  return renderLettering(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${drawTextBlock(block, width / 2, y, size, look)}</svg>`,
    text,
  );
}
