/*
 * Bends an SVG drawing by sending the points of its paths through a function from point to point.
 * Tags are handled in order; a stack holds the mapping of each open group, with the group's own
 * transform built in. bentPath then rewrites the path data in absolute coordinates. Only end
 * points and control points are mapped, so a straight line stays straight however the mapping
 * curves.
 */
import { defineClipPath, findClipPath } from '../../lib/svg';

type Spot = [x: number, y: number];
type Way = (x: number, y: number) => Spot;

/** Gradients are not transformed. */
export function drawInPerspective(drawing: string, way: Way): string {
  // Each opening g pushes an entry, even without a transform, because each closing one pops.
  // Unbalanced groups would give later shapes the wrong mapping.
  const ways = [way];
  return drawing.replaceAll(/<g([^>]*)>|<\/g>|<(?:path|ellipse)([^>]*)\/>/g, (tag, group?: string, shape?: string) => {
    if (tag === '</g>') {
      ways.pop();
      return tag;
    }
    const outer = ways.at(-1)!;
    const own = /transform="([^"]*)"/.exec(tag)?.[1];
    const inner = own ? moved(own, outer) : outer;
    if (group !== undefined) ways.push(inner);
    // The transform is now part of the coordinates, so it has to go, or it would apply twice.
    return tag
      .replace(/ transform="[^"]*"/, '')
      .replace(/ d="([^"]*)"/, (_, d: string) => ` d="${bentPath(d, inner)}"`)
      .replace(/url\(#(d\w{10})\)/, (whole, id: string) => {
        const clip = findClipPath(id);
        return clip ? defineClipPath(bentPath(clip, inner)) : whole;
      })
      .replace(/stroke-width="([\d.]+)"/, (_, width: string) => {
        // Stroke width grows with the stretch at the path's first point, measured by a vertical
        // step of 1. Where that step becomes 2 long, a width of 8 becomes 16.
        const [, x, y] = /d="M(-?[\d.]+) (-?[\d.]+)/.exec(shape ?? '') ?? [0, 0, 0];
        const [here, there] = [inner(Number(x), Number(y)), inner(Number(x), Number(y) + 1)];
        return `stroke-width="${Number(width) * Math.hypot(there[0] - here[0], there[1] - here[1])}"`;
      });
  });
}

function moved(transform: string, way: Way): Way {
  // Later entries wrap earlier ones, so the last transform meets the point first, as in SVG. With
  // "translate(10 0) scale(2)", x = 5 becomes 10 and then 20.
  return [...transform.matchAll(/(\w+)\(([^)]*)\)/g)].reduce((outer: Way, [, name, list]): Way => {
    const [a = 0, b, c = 0] = list!.split(/[ ,]+/).map(Number);
    if (name === 'translate') return (x, y) => outer(x + a, y + (b ?? 0));
    if (name === 'scale') return (x, y) => outer(x * a, y * (b ?? a));
    const [cos, sin] = [Math.cos((a * Math.PI) / 180), Math.sin((a * Math.PI) / 180)];
    const [mx, my] = [b ?? 0, c];
    return (x, y) => outer(mx + (x - mx) * cos - (y - my) * sin, my + (x - mx) * sin + (y - my) * cos);
  }, way);
}

/**
 * How many numbers one segment of each command takes; longer lists repeat the command.
 */
const SIZES: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, Q: 4, T: 2, S: 4, A: 7, Z: 0 };

function bentPath(d: string, way: Way): string {
  // These stay in unbent coordinates, because relative commands and mirrored control points build
  // on them. Only the output goes through way.
  let [x, y, startX, startY, turnX, turnY] = [0, 0, 0, 0, 0, 0];
  let out = '';
  const to = (...spots: number[]) => {
    const seen: string[] = [];
    for (let i = 0; i < spots.length; i += 2)
      seen.push(
        way(spots[i]!, spots[i + 1]!)
          .map(v => v.toFixed(1))
          .join(' '),
      );
    return seen.join(' ');
  };
  for (const [, letter, list] of d.matchAll(/([A-Za-z])([^A-Za-z]*)/g)) {
    const kind = letter!.toUpperCase();
    const isNear = letter !== kind;
    const numbers = (list!.match(/-?(?:\d+\.?\d*|\.\d+)/g) ?? []).map(Number);
    const size = SIZES[kind]!;
    if (kind === 'Z') {
      out += 'Z';
      [x, y] = [startX, startY];
    }
    for (let i = 0; size && i + size <= numbers.length; i += size) {
      const part = numbers.slice(i, i + size);
      const spots =
        kind === 'H'
          ? [part[0]! + (isNear ? x : 0), y]
          : kind === 'V'
            ? [x, part[0]! + (isNear ? y : 0)]
            : (kind === 'A' ? part.slice(5) : part).map((v, k) => (isNear ? v + (k % 2 ? y : x) : v));
      const [endX, endY] = spots.slice(-2) as Spot;
      if (kind === 'A') {
        // Arcs are supported only as quarter circles, for round corners.
        const isFlatFirst = (endX - x) * (endY - y) > 0 === (part[4] === 1);
        // The control point is the corner of the box around the arc. From (0, 0) to (10, 10) with
        // sweep 1 it is (10, 0). An arc that goes nowhere is dropped.
        if (endX !== x || endY !== y) out += `Q${to(...(isFlatFirst ? [endX, y] : [x, endY]), endX, endY)}`;
      } else if (kind === 'T') {
        [turnX, turnY] = [2 * x - turnX, 2 * y - turnY];
        out += `Q${to(turnX, turnY, endX, endY)}`;
      } else if (kind === 'Q' || kind === 'C') {
        [turnX, turnY] = spots.slice(-4, -2) as Spot;
        out += `${kind}${to(...spots)}`;
      } else if (kind === 'S') {
        out += `C${to(2 * x - turnX, 2 * y - turnY, ...spots)}`;
        [turnX, turnY] = spots as unknown as Spot;
      } else {
        // H and V become L, since a mapped line need not be level or upright. Further pairs after
        // an M are lines too.
        out += `${kind === 'M' && !i ? 'M' : 'L'}${to(endX, endY)}`;
        if (kind === 'M' && !i) [startX, startY] = [endX, endY];
      }
      // After a command without a control point, the next T or S has nothing to mirror and starts
      // from the current point.
      if (!'QCTS'.includes(kind)) [turnX, turnY] = [endX, endY];
      [x, y] = [endX, endY];
    }
  }
  return out;
}
