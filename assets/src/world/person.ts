import { mix, shade } from '../lib/colour';
import { body, builds, type Point, type PoseName, posed, type Stance } from './body';
import { featuresOf } from './feelings';
import { bedAt, braidsOf, duckAt, type Face, headOf, wingsAt } from './people';

const INK = '#0A0613';
const flat = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;
const solid = (d: string, fill: string, line = 8) =>
  `<path d="${d}" fill="${fill}" stroke="${INK}" stroke-width="${line}" stroke-linejoin="round"/>`;
const stroke = (d: string, width = 5, colour = INK, opacity = 1) =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-opacity="${opacity}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const EDGE = 14;

/** An arm or a leg with a joint that can be seen. */
function limb(from: Point, joint: Point, to: Point, upper: number, lower: number, colour: string, low = colour) {
  const line = (a: Point, b: Point, width: number, tone: string) =>
    stroke(`M${a[0]} ${a[1]}L${b[0]} ${b[1]}`, width, tone);
  return (
    line(from, joint, upper + EDGE, INK) +
    line(joint, to, lower + EDGE, INK) +
    line(joint, to, lower, low) +
    line(from, joint, upper, colour)
  );
}

const along = (a: Point, b: Point, part: number): Point => [a[0] + (b[0] - a[0]) * part, a[1] + (b[1] - a[1]) * part];
const angle = (a: Point, b: Point) => (Math.atan2(b[1] - a[1], b[0] - a[0]) * 180) / Math.PI;

/** The outline around points, as a cloth lies round what is under it. */
function hull(points: Point[]): Point[] {
  const sorted = points.toSorted((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (list: Point[]) => {
    const way: Point[] = [];
    for (const one of list) {
      while (way.length > 1) {
        const [a, b] = [way.at(-2)!, way.at(-1)!];
        if ((b[0] - a[0]) * (one[1] - a[1]) - (b[1] - a[1]) * (one[0] - a[0]) > 0) break;
        way.pop();
      }
      way.push(one);
    }
    return way.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.toReversed())];
}

function cloth(points: Point[], colour: string, round = 26) {
  const d = `M${hull(points)
    .map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`)
    .join('L')}Z`;
  return (
    `<path d="${d}" fill="${INK}" stroke="${INK}" stroke-width="${round + EDGE}" stroke-linejoin="round"/>` +
    `<path d="${d}" fill="${colour}" stroke="${colour}" stroke-width="${round}" stroke-linejoin="round"/>`
  );
}

function hand([x, y]: Point, turn: number, skin: string, size: number, isFist: boolean) {
  const drawing = isFist
    ? solid('M-22 -20C-4 -34 30 -32 36 -16C42 0 40 18 28 26C8 34 -16 28 -22 18Z', skin, 7) +
      stroke('M12 -10H34M12 2H38M12 14H34', 4)
    : solid(
        'M-22 -18C-8 -24 4 -26 12 -44C20 -54 34 -48 30 -34C28 -26 26 -22 30 -20C48 -20 62 -16 64 -6C66 6 58 18 40 22C16 28 -10 26 -22 18Z',
        skin,
        7,
      ) + stroke('M36 -8L60 -8M36 5L60 5', 3.5);
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${size})">${drawing}</g>`;
}

export interface Person extends Stance {
  /** Drawn in the near hand, around 0, 0; or in both. */
  held?: string;
  perched?: string;
  slung?: string;
  /** The same thing in the other hand. */
  isPair?: boolean;
  /** How broad the head is for its height, and how large for the body; 1 is what most have. */
  broad?: number;
  skull?: number;
}

const BOTH = new Set<PoseName>(['carry', 'lift']);
/** How far down the legs the clothes reach: 0.5 is the knee. */
const HEMS: Partial<Record<Face['dress'], number>> = { coat: 0.5, robe: 0.93, dress: 0.7, fur: 0.5 };

/** The whole of somebody who was only described, 1000 high, with the feet at 0, 0, looking to the right. */
export function person(face: Face, stance: Person): string {
  const {
    pose: name,
    build = face.build ?? 'slim',
    turn = 'half',
    phase,
    held = '',
    perched = '',
    slung = '',
    isPair,
    broad = 1,
    skull: headed = 1,
  } = stance;
  if (turn !== 'half') return body(face, { ...stance, build }, held);
  const free = posed(name, phase);
  const isCarrying = held && (name === 'walk' || name === 'run');
  // The arm that swings back is the one behind.
  const swung = name === 'walk' || name === 'run' ? { ...free, arms: [free.arms[1], free.arms[0]] as const } : free;
  const pose = isCarrying
    ? {
        ...free,
        arms: [
          free.arms[0],
          [
            [112, -640],
            [196, -600],
          ],
        ] as typeof free.arms,
      }
    : swung;
  const { wide, stoop } = builds[build];
  const isChild = build === 'child';
  const tall = isChild ? 0.5 : builds[build].tall;
  const at = ([x, y]: Point): Point => [x * (isChild ? 0.7 : 0.6 + wide * 0.4), y * tall];
  const hip = at(pose.hip);
  const neck: Point = [at(pose.neck)[0] + stoop * 0.7, at(pose.neck)[1] + stoop * 0.4];
  const girth = isChild ? 0.74 : 0.55 + wide * 0.45;
  const { colour, trim = '#D9C8F2', skin, dress, wear = [] } = face;
  const half = 84 * (isChild ? 0.66 : 0.45 + wide * 0.55);
  const l: Point = [neck[0] - half, neck[1] + 40 * tall];
  const r: Point = [neck[0] + half * 0.92, neck[1] + 40 * tall];
  const hips = [-1, 1].map((side): Point => [hip[0] + side * 32 * wide, hip[1]]);
  const isArmoured = dress === 'armour';
  const legs = isArmoured
    ? shade(colour, 0.1)
    : dress === 'suit'
      ? shade(colour, 0.12)
      : mix(shade(colour, 0.3), '#2A3350', 0.55);
  const shoes = face.isBarefoot
    ? skin
    : isArmoured
      ? shade(colour, 0.25)
      : dress === 'jumper' || dress === 'hoodie'
        ? '#F2EEE8'
        : '#4A2E22';
  const sleeve = dress === 'dress' ? skin : isArmoured ? colour : colour;

  /** Whoever waves does so with the free hand. */
  const busy = name === 'wave' ? 0 : 1;
  const arm = (i: 0 | 1) => {
    const [elbow, to] = pose.arms[i].map(at) as [Point, Point];
    const from: Point = i ? [r[0] - 16, r[1] + 14] : [l[0] + 16, l[1] + 14];
    const end: Point = [to[0] + stoop * 0.5, to[1]];
    const bend: Point = [elbow[0] + stoop * 0.6, elbow[1]];
    const wrist = along(bend, end, 0.9);
    const isFist =
      Boolean(held && (i === busy || isPair || BOTH.has(name))) ||
      ['punch', 'guard', 'pull', 'wrestle', 'run'].includes(name);
    const cuff =
      dress === 'dress' || isArmoured
        ? ''
        : stroke(
            `M${along(bend, wrist, 0.93).join(' ')}L${wrist.join(' ')}`,
            42 * girth,
            dress === 'coat' || dress === 'suit' ? shade(colour, 0.2) : trim,
          ).replace('stroke-linecap="round"', 'stroke-linecap="butt"');
    const inHand =
      held && !BOTH.has(name) && (i === busy || isPair)
        ? `<g transform="translate(${end[0]} ${end[1]})">${held}</g>`
        : '';
    return (
      inHand +
      hand(end, angle(bend, end), skin, 0.92 * (isChild ? 0.74 : 0.9 + wide * 0.1), isFist) +
      limb(from, bend, wrist, 54 * girth, 43 * girth, sleeve) +
      cuff
    );
  };
  const leg = (i: 0 | 1) => {
    const [knee, foot] = pose.legs[i].map(at) as [Point, Point];
    const [x, y] = foot;
    const size = isChild ? 0.78 : 1;
    const isShort = dress === 'dress';
    const shoe = face.isBarefoot
      ? solid(`M-24 2C-28 -20 -20 -40 0 -40C18 -38 22 -22 44 -18C62 -14 68 -4 64 2Z`, skin, 7) +
        stroke('M48 -14v8M56 -11v6', 3.5)
      : solid('M-32 2C-36 -22 -30 -50 -22 -56H22C24 -38 34 -30 54 -24C68 -18 74 -8 72 2Z', shoes, 8) +
        stroke('M-30 -3H70', 8, shoes === '#4A2E22' ? '#1A1014' : '#C8C2CE');
    const ankle: Point = [x, y - 40 * size];
    return (
      `<g transform="translate(${x} ${y}) scale(${size})">${shoe}</g>` +
      limb(hips[i]!, knee, ankle, 68 * girth, 50 * girth, isShort ? skin : legs)
    );
  };
  const hem = face.isBones ? undefined : HEMS[dress];
  const skirtPoints = (to: number, pad: number) =>
    [0, 1].flatMap(i => {
      const [knee, foot] = pose.legs[i]!.map(at) as [Point, Point];
      const end = to <= 0.5 ? along(hips[i]!, knee, to * 2) : along(knee, foot, (to - 0.5) * 2);
      const spread = pad * (0.5 + to * 0.8);
      return [
        [hip[0] - 46 * wide, hip[1] - 16],
        [hip[0] + 46 * wide, hip[1] - 16],
        ...(to > 0.5 ? [[knee[0] + 22, knee[1] - 14] as Point, [knee[0] - 22, knee[1] - 6] as Point] : []),
        [end[0] - spread, end[1]],
        [end[0] + spread, end[1]],
      ] as Point[];
    });
  const skirt = hem ? cloth(skirtPoints(hem, (dress === 'dress' ? 70 : 46) * girth), colour) : '';

  // From the shoulders to the belt.
  const low = hip[1] + (hem ? 10 : 34) * tall;
  const waist = 58 * wide * (isChild ? 0.9 : build === 'stout' ? 1.24 : 1);
  const middle = along(neck, hip, 0.55);
  const top = (c: string) =>
    solid(
      `M${neck[0] - 34} ${neck[1] + 2}C${l[0] + 8} ${l[1] - 28} ${l[0] - 8} ${l[1] - 6} ${l[0] - 4} ${l[1] + 46 * tall}` +
        `C${middle[0] - waist * 1.08} ${middle[1]} ${hip[0] - waist} ${hip[1] - 60 * tall} ${hip[0] - waist * 1.04} ${low}` +
        `Q${hip[0]} ${low + 16} ${hip[0] + waist * 1.04} ${low}` +
        `C${hip[0] + waist} ${hip[1] - 60 * tall} ${middle[0] + waist * 1.12} ${middle[1]} ${r[0] + 4} ${r[1] + 46 * tall}` +
        `C${r[0] + 8} ${r[1] - 6} ${r[0] - 8} ${r[1] - 28} ${neck[0] + 34} ${neck[1] + 2}Q${neck[0]} ${neck[1] + 30} ${neck[0] - 34} ${neck[1] + 2}Z`,
      c,
    );
  const k = isChild ? 0.66 : 1;
  const [nx, ny] = neck;
  /** From the neck down the front, so far. */
  const front = (part: number): Point => [nx + 10 * k + (hip[0] - nx) * part, ny + (low - ny) * part];
  const [bx, by] = front(1);
  const buttons = (count: number, tone: string) =>
    Array.from({ length: count }, (_, i) => {
      const [x, y] = front(0.34 + (i * 0.56) / count);
      return `<circle cx="${x + 8}" cy="${y}" r="${7.5 * k}" fill="${tone}" stroke="${INK}" stroke-width="4"/>`;
    }).join('');
  const vee = (tone: string, deep = 0.42) => {
    const [x, y] = front(deep);
    return solid(
      `M${nx - 32 * k} ${ny + 2}L${x} ${y}L${nx + 38 * k} ${ny + 2}Q${nx} ${ny + 28} ${nx - 32 * k} ${ny + 2}Z`,
      tone,
      6,
    );
  };
  const collar = (tone: string) =>
    solid(
      `M${nx - 40 * k} ${ny - 4}Q${nx} ${ny + 34 * k} ${nx + 44 * k} ${ny - 6}L${nx + 50 * k} ${ny + 18 * k}Q${nx} ${ny + 62 * k} ${nx - 46 * k} ${ny + 20 * k}Z`,
      tone,
      7,
    );
  const belt = (tone: string) =>
    solid(
      `M${hip[0] - waist * 1.02} ${hip[1] - 34 * k}Q${hip[0]} ${hip[1] - 16 * k} ${hip[0] + waist * 1.02} ${hip[1] - 34 * k}v${26 * k}Q${hip[0]} ${hip[1] + 12 * k} ${hip[0] - waist * 1.02} ${hip[1] - 8 * k}Z`,
      tone,
      6,
    );
  const seam = stroke(`M${front(0.4).join(' ')}L${bx} ${by}`, 5, INK, 0.6);
  const fold = stroke(
    `M${hip[0] - waist * 0.7} ${hip[1] - 70 * tall}q18 24 8 56M${hip[0] + waist * 0.74} ${hip[1] - 86 * tall}q-16 26 -6 60`,
    4,
    INK,
    0.4,
  );
  const lapels = (tone: string) => {
    const [x, y] = front(0.5);
    return (
      solid(`M${nx - 34 * k} ${ny}L${nx - 62 * k} ${ny + 40 * k}L${nx - 34 * k} ${ny + 70 * k}L${x} ${y}Z`, tone, 6) +
      solid(`M${nx + 40 * k} ${ny}L${nx + 66 * k} ${ny + 38 * k}L${nx + 42 * k} ${ny + 70 * k}L${x} ${y}Z`, tone, 6)
    );
  };
  const details: Record<Face['dress'], () => string> = {
    jumper: () =>
      collar(trim) +
      fold +
      stroke(`M${hip[0] - waist} ${low - 20}Q${hip[0]} ${low - 4} ${hip[0] + waist} ${low - 20}`, 5, INK, 0.5),
    hoodie: () =>
      collar(shade(colour, 0.12)) +
      stroke(`M${nx - 12 * k} ${ny + 44 * k}l-4 ${60 * k}M${nx + 20 * k} ${ny + 42 * k}l6 ${60 * k}`, 6, trim) +
      stroke(`M${hip[0] - 40 * k} ${hip[1] - 10}l14 ${-60 * k}h${64 * k}l14 ${60 * k}`, 5, INK, 0.6),
    coat: () =>
      vee(trim, 0.44) + lapels(shade(colour, 0.1)) + seam + buttons(2, shade(trim, 0.2)) + belt(shade(colour, 0.22)),
    suit: () =>
      vee('#FBFAFF', 0.5) +
      solid(
        `M${nx - 4} ${ny + 22 * k}h${22 * k}l-4 ${26 * k}l8 ${60 * k}l-14 ${20 * k}l-14 ${-20 * k}l6 ${-60 * k}Z`,
        trim,
        5,
      ) +
      lapels(shade(colour, 0.12)) +
      seam,
    uniform: () => collar(trim) + seam + buttons(4, '#F2C85A') + belt(shade(colour, 0.4)),
    robe: () => vee(trim, 0.5) + stroke(`M${nx - 40 * k} ${ny + 6}L${front(0.55).join(' ')}`, 12, trim) + belt(trim),
    dress: () =>
      flat(`M${nx - 36 * k} ${ny + 6}Q${nx} ${ny + 80 * k} ${nx + 42 * k} ${ny + 6}Z`, skin) +
      stroke(`M${nx - 40 * k} ${ny + 8}Q${nx} ${ny + 84 * k} ${nx + 46 * k} ${ny + 8}`, 8, trim) +
      belt(trim),
    cloak: () =>
      vee(trim, 0.3) +
      belt('#5A3A22') +
      `<circle cx="${nx + 4}" cy="${ny + 36 * k}" r="${14 * k}" fill="#F2C85A" stroke="${INK}" stroke-width="5"/>`,
    fur: () =>
      seam +
      belt('#5A3A22') +
      `<g transform="translate(${nx} ${ny + 18 * k}) scale(${k})">${solid('M-86 6L-96 30L-66 34L-70 58L-38 50L-30 76L-2 58L16 80L34 54L62 62L66 36L98 32L84 4C50 -22 -50 -22 -86 6Z', trim, 7)}</g>`,
    armour: () =>
      stroke(`M${front(0.3).join(' ')}L${bx} ${by - 20}`, 6) +
      stroke(
        `M${middle[0] - waist * 0.9} ${middle[1] + 10}Q${middle[0]} ${middle[1] + 44} ${middle[0] + waist} ${middle[1] + 8}`,
        5,
        INK,
        0.6,
      ) +
      collar(trim) +
      belt('#6A4A2A'),
  };
  const plates = isArmoured
    ? (i: 0 | 1) => {
        const [x, y] = i ? r : l;
        const [knee] = pose.legs[i].map(at) as [Point, Point];
        const [elbow] = pose.arms[i].map(at) as [Point, Point];
        return (
          `<ellipse cx="${x + (i ? -4 : 4)}" cy="${y + 14}" rx="${50 * girth}" ry="${42 * girth}" fill="${trim}" stroke="${INK}" stroke-width="8"/>` +
          stroke(`M${x - 30 * girth} ${y + 26}Q${x} ${y + 46} ${x + 32 * girth} ${y + 26}`, 5) +
          (!i && wear.includes('flowerbed') ? [knee] : [knee, elbow])
            .map(
              ([a, b]) =>
                `<circle cx="${a}" cy="${b}" r="${27 * girth}" fill="${trim}" stroke="${INK}" stroke-width="7"/>`,
            )
            .join('')
        );
      }
    : () => '';
  const apron = wear.includes('apron')
    ? cloth(
        [...skirtPoints(0.42, 30 * girth).map(([x, y]): Point => [hip[0] + (x - hip[0]) * 0.86 + 8, y + 6])],
        '#FBF6EC',
        14,
      ) +
      solid(
        `M${nx - 40 * k} ${ny + 90 * k}H${nx + 54 * k}L${hip[0] + waist * 0.92} ${hip[1]}H${hip[0] - waist * 0.78}Z`,
        '#FBF6EC',
        6,
      ) +
      stroke(
        `M${nx - 40 * k} ${ny + 90 * k}L${nx - 30 * k} ${ny + 20}M${nx + 54 * k} ${ny + 90 * k}L${nx + 36 * k} ${ny + 16}`,
        9,
        '#FBF6EC',
      ) +
      [0.36, 0.62, 1.1]
        .map((part, i) => duckAt(front(part)[0] + (i % 2 ? -24 : 18) * k, front(part)[1], 0.6 * k))
        .join('')
    : '';
  const cape =
    dress === 'cloak'
      ? cloth(
          [
            [l[0] + 6, l[1] + 6],
            [r[0] - 6, r[1] + 6],
            [Math.min(l[0], hip[0]) - 96 * k, Math.min(-40, hip[1] + 330 * tall)],
            [Math.min(l[0], hip[0]) - 20, Math.min(-36, hip[1] + 400 * tall)],
            [hip[0] + 86 * k, Math.min(-36, hip[1] + 390 * tall)],
          ],
          shade(colour, 0.14),
        )
      : '';
  const scarf = wear.includes('scarf')
    ? collar(trim) + solid(`M${nx + 14} ${ny + 40 * k}l${44 * k} -6l${20 * k} ${150 * k}l${-48 * k} 6Z`, trim, 7)
    : '';
  const hasBed = wear.includes('flowerbed');
  const isHooded = wear.includes('hood');
  const size = (isChild ? 0.4 : 0.35 * builds[build].head) * headed;
  const top3 = headOf({
    ...face,
    wear: wear.filter(one => one !== 'scarf' && one !== 'apron' && one !== 'flowerbed' && one !== 'braids'),
  });
  const onHead = (drawing: string) =>
    `<g transform="translate(${nx + 6} ${ny + (isChild ? 62 : 28)}) rotate(${(pose.nod ?? 0) + stoop * 0.14}) scale(${size * (build === 'stout' ? 1.12 : 1) * broad} ${size * (1.5 - broad * 0.5)}) translate(-490 -880)">${drawing}</g>`;
  const skull = onHead(top3);
  const plaits = wear.includes('braids') ? onHead(braidsOf(face)) : '';
  const wings = wear.includes('wings')
    ? `<g transform="translate(${nx} ${ny + 60}) scale(0.5)">${wingsAt(0, 0)}</g>`
    : '';
  const both =
    held && BOTH.has(name)
      ? (() => {
          const [a, b] = [at(pose.arms[0][1]), at(pose.arms[1][1])];
          return `<g transform="translate(${(a[0] + b[0]) / 2} ${(a[1] + b[1]) / 2 - (name === 'lift' ? 16 : 6)})">${held}</g>`;
        })()
      : '';
  if (face.isBones) return bones(pose, at, { neck, hip, l, r }, skull, held && !BOTH.has(name) ? held : '') + both;
  if (face.isGhost)
    return sheet(
      face,
      onHead,
      { neck, hip, tall: isChild ? 0.6 : 1 },
      held && `<g transform="translate(${at(pose.arms[1][1]).join(' ')})">${held}</g>`,
    );
  const isUp = name === 'lift';
  const onBack =
    slung && `<g transform="translate(${(nx + hip[0]) / 2 - 30} ${(ny + hip[1]) / 2 - 40}) rotate(-28)">${slung}</g>`;
  const onShoulder = perched && `<g transform="translate(${l[0] - 10} ${l[1] - 16})">${perched}</g>`;
  const drawn =
    wings +
    onBack +
    cape +
    (isUp ? both : '') +
    (hasBed ? '' : arm(0)) +
    (face.fin ? fishTail(face.fin, hip, pose.legs[1].map(at) as [Point, Point], girth) : leg(0) + leg(1) + skirt) +
    (isHooded ? '' : skull) +
    top(colour) +
    details[dress]() +
    plates(0) +
    (hasBed ? bedAt(l[0], l[1] - 14, 0.62) : '') +
    apron +
    (isHooded ? skull : '') +
    plaits +
    onShoulder +
    scarf +
    arm(1) +
    (isUp ? '' : both) +
    plates(1);
  return pose.tilt ? `<g transform="translate(-60 60) rotate(${pose.tilt} 0 -420)">${drawn}</g>` : drawn;
}

/** From the hips over the knees to where the feet would be. */
function fishTail(colour: string, [hx, hy]: Point, [knee, foot]: [Point, Point], girth: number) {
  const end: Point = [foot[0], foot[1] - 60];
  const line = (grow: number, tone: string) =>
    stroke(`M${hx} ${hy}Q${knee[0]} ${knee[1]} ${end[0]} ${end[1]}`, 84 * girth + grow, tone).replace(
      'round',
      'round',
    ) + stroke(`M${hx} ${hy}L${(hx + knee[0]) / 2} ${(hy + knee[1]) / 2}`, 112 * girth + grow, tone);
  const fin = solid(
    `M${end[0] - 10} ${end[1] - 10}C${end[0] - 90} ${end[1] + 10} ${end[0] - 120} ${end[1] + 60} ${end[0] - 130} ${end[1] + 84}C${end[0] - 60} ${end[1] + 60} ${end[0] - 20} ${end[1] + 62} ${end[0] + 6} ${end[1] + 44}C${end[0] + 40} ${end[1] + 64} ${end[0] + 90} ${end[1] + 60} ${end[0] + 150} ${end[1] + 74}C${end[0] + 130} ${end[1] + 30} ${end[0] + 90} ${end[1]} ${end[0] + 16} ${end[1] - 10}Z`,
    mix(colour, '#FFFFFF', 0.25),
  );
  const scales = [0.25, 0.45, 0.65].map(part => {
    const [x, y] = [hx + (knee[0] - hx) * part, hy + (knee[1] - hy) * part];
    return stroke(`M${x - 34} ${y}q17 22 34 0q17 22 34 0`, 5, INK, 0.45);
  });
  return fin + line(EDGE, INK) + line(0, colour) + scales.join('');
}

/** Nobody but a sheet that feels something. */
function sheet(
  face: Face,
  onHead: (drawing: string) => string,
  { neck, hip, tall }: { neck: Point; hip: Point; tall: number },
  held: string,
) {
  const [x, y] = neck;
  const low = Math.max(hip[1] + 230 * tall, -60);
  const [wide, top] = [150 * (0.6 + tall * 0.4), y - 250 * (0.5 + tall * 0.5)];
  const hem = [0, 1, 2, 3].map(i => `q${-wide * 0.3} ${i % 2 ? 40 : -44} ${-wide * 0.6} 0`).join('');
  const cloth = solid(
    `M${x - wide * 0.9} ${y}C${x - wide} ${top - 20} ${x + wide} ${top - 20} ${x + wide * 0.9} ${y}C${x + wide * 0.95} ${y + 160} ${x + wide * 1.1} ${low - 60} ${x + wide * 1.2} ${low}${hem}C${x - wide * 1.1} ${low - 80} ${x - wide} ${y + 160} ${x - wide * 0.9} ${y}Z`,
    '#F4F8FF',
    9,
  );
  const arms = [-1, 1].map(side =>
    solid(
      `M${x + side * wide * 0.8} ${y + 40}C${x + side * wide * 1.4} ${y + 30} ${x + side * wide * 1.6} ${y - 10} ${x + side * wide * 1.66} ${y - 40}C${x + side * wide * 1.8} ${y + 50} ${x + side * wide * 1.3} ${y + 130} ${x + side * wide * 0.86} ${y + 130}Z`,
      '#F4F8FF',
      9,
    ),
  );
  return `${arms.join('')}${cloth}${onHead(`<g transform="translate(-30 60) scale(1.06)">${featuresOf({ ...face, hairColour: '#5A6A8A', lashes: false })}</g>`)}${held}`;
}

const BONE = '#F6F0E0';

/** What is left of somebody, and still does what they did. */
function bones(
  pose: ReturnType<typeof posed>,
  at: (point: Point) => Point,
  { neck, hip, l, r }: Record<'neck' | 'hip' | 'l' | 'r', Point>,
  skull: string,
  held: string,
) {
  const bone = (from: Point, joint: Point, to: Point) =>
    limb(from, joint, to, 19, 15, BONE) +
    [from, joint, to]
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="17" fill="${BONE}" stroke="${INK}" stroke-width="7"/>`)
      .join('');
  const arm = (i: 0 | 1) => {
    const [elbow, to] = pose.arms[i].map(at) as [Point, Point];
    const isLast = i === 1 && held;
    return (
      (isLast ? `<g transform="translate(${to[0]} ${to[1]})">${held}</g>` : '') +
      bone(i ? r : l, elbow, to) +
      hand(to, angle(elbow, to), BONE, 0.8, Boolean(isLast))
    );
  };
  const leg = (i: 0 | 1) => {
    const [knee, foot] = pose.legs[i].map(at) as [Point, Point];
    return (
      bone([hip[0] + (i ? 30 : -30), hip[1]], knee, [foot[0], foot[1] - 20]) +
      solid(`M${foot[0] - 20} ${foot[1]}q4 -28 26 -26l52 20v6Z`, BONE, 7)
    );
  };
  const ribs = [0.2, 0.34, 0.48, 0.62].map((part, i) => {
    const [x, y] = along(neck, hip, part);
    const wide = 74 - i * 7;
    return (
      stroke(`M${x - wide} ${y + 8}Q${x} ${y + 40} ${x + wide} ${y + 8}`, 26) +
      stroke(`M${x - wide} ${y + 8}Q${x} ${y + 40} ${x + wide} ${y + 8}`, 14, BONE)
    );
  });
  const spine =
    stroke(`M${neck.join(' ')}L${hip.join(' ')}`, 34) + stroke(`M${neck.join(' ')}L${hip.join(' ')}`, 20, BONE);
  const shoulders = stroke(`M${l.join(' ')}L${r.join(' ')}`, 30) + stroke(`M${l.join(' ')}L${r.join(' ')}`, 17, BONE);
  const [x, y] = hip;
  const pelvis = solid(
    `M${x - 62} ${y - 34}C${x - 20} ${y - 10} ${x + 20} ${y - 10} ${x + 62} ${y - 34}C${x + 66} ${y + 10} ${x + 30} ${y + 30} ${x} ${y + 30}C${x - 30} ${y + 30} ${x - 66} ${y + 10} ${x - 62} ${y - 34}Z`,
    BONE,
  );
  return arm(0) + leg(0) + leg(1) + skull + spine + ribs.join('') + shoulders + pelvis + arm(1);
}
