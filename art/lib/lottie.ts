/*
 * Turns vector shapes with one pose per frame into a Lottie animation object, and packs such an
 * object as a dotLottie archive. `createLottieAnimation` makes a layer from each part: its poses
 * are thinned to a few keyframes, while its path strings and paints are translated into Lottie's
 * own form. `createDotLottieFile` takes the finished object, serialises it and passes it with a
 * manifest to `zip`, which builds the archive in memory.
 */
import { crc32, deflateRawSync } from 'node:zlib';

export type LottiePose = { x?: number; y?: number; scaleX?: number; scaleY?: number; turn?: number; opacity?: number };

export type LottieFillStyle =
  | string
  | { stops: [colour: string, opacity?: number][]; from: [number, number]; to: [number, number]; round?: boolean };

export type LottieShape = { d: string; paint: LottieFillStyle; opacity?: number; line?: number };
export type LottiePart = { name: string; shapes: LottieShape[]; poses: LottiePose[] };

const round = (value: number) => Math.round(value * 1000) / 1000;
/**
 * Needs the form `#RRGGBB` and gives each channel as a share of 1: `#FF8000` becomes 1, 0.502, 0.
 */
const rgb = (colour: string) => [1, 3, 5].map(at => round(Number.parseInt(colour.slice(at, at + 2), 16) / 255));
const still = (value: number | number[]) => ({ a: 0, k: value });

/**
 * Keeps a frame as a keyframe only where a straight line from the previous keyframe would miss a
 * frame in between by more than `slack`. With a slack of 0.3, the values 0, 1, 2, 3, 10 keep
 * frames 0, 3 and 4.
 */
function removeRedundantKeyframes(values: number[][], slack: number) {
  const single = values[0]!.length === 1;
  const all = values.map(value => value.map(round));
  const misses = (from: number, to: number) =>
    all.slice(from + 1, to).some((value, i) => {
      const part = (i + 1) / (to - from);
      return value.some(
        (number, k) => Math.abs(all[from]![k]! + (all[to]![k]! - all[from]![k]!) * part - number) > slack,
      );
    });
  const keys = [0];
  // The line is tested one frame ahead: if it fails at t + 1, then t is the last frame that it
  // could reach. The final frame is always kept.
  for (let t = 1; t < all.length; t++) if (t === all.length - 1 || misses(keys.at(-1)!, t + 1)) keys.push(t);
  // A property that doesn't move is written as a constant, as a bare number if it has one
  // component.
  if (keys.every(t => all[t]!.join() === all[0]!.join())) return still(single ? all[0]![0]! : all[0]!);
  // These handles make the easing linear, which `misses` assumes when it compares frames with a
  // straight line.
  const ease = { i: { x: [1], y: [1] }, o: { x: [0], y: [0] } };
  return { a: 1, k: keys.map((t, i) => ({ t, s: all[t], ...(i < keys.length - 1 ? ease : {}) })) };
}

/** Only paths that `smooth` and `circle` create are supported. */
function convertPathToLottie(d: string) {
  const pieces = d.split('M').filter(Boolean);
  return pieces.map(piece => {
    const closed = piece.endsWith('Z');
    const [start, ...curves] = piece.replace('Z', '').split('C');
    const v = [start!.trim().split(/\s+/).map(Number)];
    // Lottie stores handles relative to their vertex, in lists parallel to `v`. The first vertex
    // has no incoming curve yet, so its handle starts as zero.
    const i = [[0, 0]];
    const o: number[][] = [];
    for (const curve of curves) {
      const [x1, y1, x2, y2, x, y] = curve.trim().split(/\s+/).map(Number) as [
        number,
        number,
        number,
        number,
        number,
        number,
      ];
      const last = v.at(-1)!;
      o.push([round(x1 - last[0]!), round(y1 - last[1]!)]);
      i.push([round(x2 - x), round(y2 - y)]);
      v.push([x, y]);
    }
    o.push([0, 0]);
    // A closed path returns to its start, which would give that point twice. The last vertex is
    // dropped and its incoming handle goes to the first: a circle's five vertices become four.
    if (closed && v.length > 1 && Math.hypot(v.at(-1)![0]! - v[0]![0]!, v.at(-1)![1]! - v[0]![1]!) < 0.05) {
      i[0] = i.pop()!;
      v.pop();
      o.pop();
    }
    return { ty: 'sh', ks: still({ i, o, v, c: closed } as never) };
  });
}

function colouring({ paint, opacity = 1, line }: LottieShape) {
  // A missing or zero `line` means a fill; any other value is the width of a stroke.
  const stroke = line ? { w: still(line), lc: 2, lj: 2 } : { r: 1 };
  const common = { o: still(opacity * 100), ...stroke };
  if (typeof paint === 'string') return { ty: line ? 'st' : 'fl', c: still([...rgb(paint), 1]), ...common };
  // Stops are spread evenly, three at 0, 0.5 and 1, so a gradient needs at least two.
  const offsets = paint.stops.map((_, i) => round(i / (paint.stops.length - 1)));
  const colours = paint.stops.flatMap(([colour], i) => [offsets[i]!, ...rgb(colour)]);
  // Opacities follow all the colours as pairs of offset and value. If one stop has an opacity,
  // every stop needs a pair, and the others get 1.
  const seen = paint.stops.some(stop => stop[1] !== undefined)
    ? paint.stops.flatMap((stop, i) => [offsets[i]!, stop[1] ?? 1])
    : [];
  const gradient = { p: paint.stops.length, k: still([...colours, ...seen]) };
  return {
    ty: line ? 'gs' : 'gf',
    t: paint.round ? 2 : 1,
    s: still(paint.from),
    e: still(paint.to),
    g: gradient,
    ...common,
  };
}

/** The nearest part comes first; each part has one pose per frame. */
export function createLottieAnimation(
  name: string,
  { width, height, rate, parts }: { width: number; height: number; rate: number; parts: LottiePart[] },
) {
  // The first part sets the length, so there must be at least one part and all must have equally
  // many poses.
  const frames = parts[0]!.poses.length;
  const layers = parts.map(({ name, shapes, poses }, i) => {
    // The last frame repeats the first, so that the loop closes without a jump.
    const all = [...poses, poses[0]!];
    // The slack is in the unit of the property: pixels for position, percentage points for scale
    // and opacity, degrees for rotation.
    const track = (value: (pose: LottiePose) => number[], slack: number) =>
      removeRedundantKeyframes(all.map(value), slack);
    return {
      ty: 4,
      ind: i + 1,
      nm: name,
      ip: 0,
      op: frames,
      st: 0,
      sr: 1,
      bm: 0,
      ddd: 0,
      ao: 0,
      ks: {
        a: still([0, 0, 0]),
        p: track(({ x = 0, y = 0 }) => [x, y, 0], 0.3),
        s: track(({ scaleX = 1, scaleY = 1 }) => [scaleX * 100, scaleY * 100, 100], 0.6),
        r: track(({ turn = 0 }) => [turn], 0.3),
        o: track(({ opacity = 1 }) => [opacity * 100], 2),
      },
      shapes: shapes
        .map((shape, k) => ({
          ty: 'gr',
          nm: `${name} ${k + 1}`,
          it: [
            ...convertPathToLottie(shape.d),
            colouring(shape),
            { ty: 'tr', p: still([0, 0]), a: still([0, 0]), s: still([100, 100]), r: still(0), o: still(100) },
          ],
        }))
        .reverse(),
    };
  });
  return { v: '5.7.0', nm: name, fr: rate, ip: 0, op: frames, w: width, h: height, ddd: 0, assets: [], layers };
}

export function createDotLottieFile(id: string, animation: object): Buffer {
  const manifest = { version: '1.0', generator: 'VESKARA', animations: [{ id, loop: true, speed: 1, direction: 1 }] };
  // The id in the manifest must match the file name under `animations/`, because players find the
  // animation by it.
  return zip({ 'manifest.json': JSON.stringify(manifest), [`animations/${id}.json`]: JSON.stringify(animation) });
}

function zip(files: { [name: string]: string }): Buffer {
  const bodies: Buffer[] = [];
  const index: Buffer[] = [];
  let offset = 0;
  for (const [name, text] of Object.entries(files)) {
    const raw = Buffer.from(text);
    const packed = deflateRawSync(raw, { level: 9 });
    // These 26 bytes are the same in a file's local header and in its entry in the central
    // directory, so they are built once and used in both.
    const about = Buffer.alloc(26);
    about.writeUInt16LE(20, 0);
    about.writeUInt16LE(8, 4);
    // A constant date instead of the current time keeps the clock out of the archive's bytes.
    about.writeUInt16LE(0x21, 8);
    about.writeUInt32LE(crc32(raw), 10);
    about.writeUInt32LE(packed.length, 14);
    about.writeUInt32LE(raw.length, 18);
    about.writeUInt16LE(Buffer.byteLength(name), 22);
    const entry = Buffer.concat([Buffer.from('PK\x03\x04', 'latin1'), about, Buffer.from(name), packed]);
    const place = Buffer.alloc(14);
    // Tells where the file's local header starts, counted from the beginning of the archive.
    place.writeUInt32LE(offset, 10);
    index.push(Buffer.concat([Buffer.from('PK\x01\x02\x14\x00', 'latin1'), about, place, Buffer.from(name)]));
    bodies.push(entry);
    offset += entry.length;
  }
  const list = Buffer.concat(index);
  const end = Buffer.alloc(18);
  end.writeUInt16LE(index.length, 4);
  end.writeUInt16LE(index.length, 6);
  end.writeUInt32LE(list.length, 8);
  // After the loop, `offset` is the total length of all bodies, which is where the central
  // directory begins.
  end.writeUInt32LE(offset, 12);
  return Buffer.concat([...bodies, list, Buffer.from('PK\x05\x06', 'latin1'), end]);
}
