/**
 * The subset of the Lottie format that the application's animations use: shapes with position, rotation, scale and
 * opacity.
 */
export interface LottieAnimation {
  w: number;
  h: number;
  /** Frames per second. */
  fr: number;
  /** Number of frames. */
  op: number;
  /** The topmost layer is first. */
  layers: LottieLayer[];
}

export interface LottieLayer {
  ind: number;
  ks: Record<'a' | 'p' | 's' | 'r' | 'o', LottieProperty>;
  shapes: { it: (Path | LottiePaint | { ty: 'tr' })[] }[];
}

type Value = number | number[];
type Handle = { x: number[]; y: number[] };
interface Key {
  t: number;
  s: number[];
  /** Easing from this keyframe to the next one: `o` at its start, `i` at its end. */
  o?: Handle;
  i?: Handle;
}
export interface LottieProperty {
  a: number;
  k: Value | Key[];
}

interface Path {
  ty: 'sh';
  ks: { k: { v: number[][]; i: number[][]; o: number[][]; c: boolean } };
}
export interface LottiePaint {
  ty: 'fl' | 'gf' | 'st' | 'gs';
  o: LottieProperty;
  c?: LottieProperty;
  w?: LottieProperty;
  /** Gradient: its colour stops, start and end point; type 2 is radial. */
  g?: { p: number; k: LottieProperty };
  s?: LottieProperty;
  e?: LottieProperty;
  t?: number;
}

/** Converts an animated property to the values of an SVG animation; `way` is missing if the value doesn't change. */
export function convertLottiePropertyToSvg({ a, k }: LottieProperty, frames: number, unit: number) {
  const text = (value: Value) =>
    [value]
      .flat()
      .slice(0, 2)
      .map(number => number / unit)
      .join(' ');
  if (!a) return { first: text(k as Value) };
  const keys = k as Key[];
  const last = keys.at(-1)!;
  // SVG animations need keyframes at the start and at the end.
  const all = [{ ...keys[0]!, t: 0 }, ...keys.filter(key => key.t > 0 && key.t < frames), { ...last, t: frames }];
  const curve = ({ o, i }: Key) => (o && i ? [o.x[0], o.y[0], i.x[0], i.y[0]].join(' ') : '0 0 1 1');
  return {
    first: text(all[0]!.s),
    way: {
      values: all.map(key => text(key.s)).join(';'),
      keyTimes: all.map(key => key.t / frames).join(';'),
      keySplines: all.slice(0, -1).map(curve).join(';'),
    },
  };
}

/** In Lottie files, tangents are relative to their point. */
export function convertLottieShapeToSvgPath(parts: readonly { ty: string }[]) {
  const outlines = parts.filter((part): part is Path => part.ty === 'sh').map(part => part.ks.k);
  return outlines
    .map(({ v, i, o, c }) => {
      const at = (corner: number[], tangent: number[]) => `${corner[0]! + tangent[0]!} ${corner[1]! + tangent[1]!}`;
      const curveTo = (n: number) => {
        const [from, to] = [(n + v.length - 1) % v.length, n % v.length];
        return `C${at(v[from]!, o[from]!)} ${at(v[to]!, i[to]!)} ${v[to]!.join(' ')}`;
      };
      const curves = v.slice(1).map((_, n) => curveTo(n + 1));
      return `M${v[0]!.join(' ')}${curves.join('')}${c ? `${curveTo(v.length)}Z` : ''}`;
    })
    .join('');
}

/** In Lottie files, the opacity stops follow the colour stops in the same list. */
export function readLottieGradientStops({ p, k }: NonNullable<LottiePaint['g']>) {
  const numbers = k.k as number[];
  return Array.from({ length: p }, (_, n) => {
    const [offset, ...colour] = numbers.slice(n * 4, n * 4 + 4);
    return {
      offset: offset!,
      stopColor: `rgb(${colour.map(part => part * 255)})`,
      stopOpacity: numbers[p * 4 + n * 2 + 1] ?? 1,
    };
  });
}
