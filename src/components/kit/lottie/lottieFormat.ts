/** What our animations use of the format: parts that move, turn, grow and fade, made of painted paths. */
export interface LottieAnimation {
  w: number;
  h: number;
  /** Frames a second, and how many there are. */
  fr: number;
  op: number;
  /** The nearest first. */
  layers: LottieLayer[];
}

export interface LottieLayer {
  ind: number;
  ks: Record<'a' | 'p' | 's' | 'r' | 'o', Track>;
  shapes: { it: (Path | Paint | { ty: 'tr' })[] }[];
}

type Value = number | number[];
type Handle = { x: number[]; y: number[] };
interface Key {
  t: number;
  s: number[];
  /** How the value leaves this key and reaches the next one. */
  o?: Handle;
  i?: Handle;
}
export interface Track {
  a: number;
  k: Value | Key[];
}

interface Path {
  ty: 'sh';
  ks: { k: { v: number[][]; i: number[][]; o: number[][]; c: boolean } };
}
export interface Paint {
  ty: 'fl' | 'gf' | 'st' | 'gs';
  o: Track;
  c?: Track;
  w?: Track;
  /** A gradient's stops, its two ends, and 2 for a round one. */
  g?: { p: number; k: Track };
  s?: Track;
  e?: Track;
  t?: number;
}

/** A track as the browser's own animations take it; `way` is missing where nothing moves. */
export function trackOf({ a, k }: Track, frames: number, unit: number) {
  const text = (value: Value) =>
    [value]
      .flat()
      .slice(0, 2)
      .map(number => number / unit)
      .join(' ');
  if (!a) return { first: text(k as Value) };
  const keys = k as Key[];
  const last = keys.at(-1)!;
  // The way has to lead from the first frame to the last.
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

/** The outline of a shape; tangents count from their own corner. */
export function pathOf(parts: readonly { ty: string }[]) {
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

/** The colours of a gradient; its opacities, where it has any, follow them in the same list. */
export function stopsOf({ p, k }: NonNullable<Paint['g']>) {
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
