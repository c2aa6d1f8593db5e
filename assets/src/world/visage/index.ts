import { mix } from '../../lib/colour';
import { feelingOf, looks, type Mien, parted } from '../feelings';
import { headdresses, headdressNames } from '../headdresses';
import type { Face, Wear } from '../people';
import { beard } from './beard';
import { noses, shapes } from './build';
import { brow, ear, eye, type Features, mouth, nose, shadowOf, years } from './features';
import { back, capOf, castOn, covered, front, locks } from './hair';
import { knots } from './knots';
import { clipped, dimmed, fill, line } from './lines';
import { brows, eyes, type Look, lips, lookOf } from './look';
import { over, under } from './marks';
import { bound } from './plaits';
import { headscarf } from './scarf';
import { closed, EYES, HALF, path, type Solid, type Spot, solid, steps } from './solid';
import { type Knot, type Style, styles } from './styles';

const RIM = '#1A1220';
const HATS: Wear[] = [
  'cap',
  'beanie',
  'brimmed',
  'helmet',
  'tophat',
  'tricorn',
  'pointedHat',
  'cook',
  'hood',
  'glassHelmet',
  'cloud',
  'visor',
  'galea',
  'turban',
  ...headdressNames.filter(name => headdresses[name].isHat),
];

/** Beards that lie before the clothes. */
const HUNG = new Set<Look['beard']>(['long', 'full', 'braided']);

/** What is bound low enough for a hat. */
const PLAIN = new Set<Knot>(['plait', 'plaits', 'tail', 'tails', 'ropes']);

/** Hair lies flat under a hat. */
const pressed = (style: Style, isHatted: boolean): Style =>
  isHatted
    ? {
        ...style,
        crown: 0.02,
        sides: Math.min(0.1, style.sides),
        edge: style.fall > 0.9 ? style.edge : 'smooth',
        knots: style.knots?.filter(one => PLAIN.has(one)),
      }
    : style;

/** What lies on the face itself. */
function wornOn(head: Solid, outline: string, { wear = [], trim, skin, markSide, isScarHigh }: Face): string {
  // Whoever looks at us has their left where our right is.
  const side = markSide === 'left' ? 1 : -1;
  const has = (one: Wear) => wear.includes(one);
  const cloth = mix(trim ?? '#2A2036', '#1E1A2A', 0.5);
  const [a, b, c] = [head.on(-0.9, 0.16), head.on(0, 0.1), head.on(0.9, 0.16)];
  const patch = steps(0, 360, 24).map(t =>
    head.on(side * 0.4 + 0.26 * Math.cos((t * Math.PI) / 180), 0.02 + 0.25 * Math.sin((t * Math.PI) / 180), 0.03),
  );
  const way = isScarHigh
    ? ([
        [0.3, -0.42],
        [0.42, 0],
        [0.5, 0.5],
      ] as const)
    : ([
        [0.3, 0.3],
        [0.46, 0.5],
        [0.56, 0.74],
      ] as const);
  const cut = path(way.map(([x, y]) => head.on(side * x, y)));
  return (
    (has('mask')
      ? clipped(
          outline,
          fill(`M0 ${a[1]}L${a.join(' ')}Q${b[0]} ${b[1] - 60} ${c.join(' ')}L1000 ${c[1]}V1100H0Z`, cloth) +
            fill(
              `M0 ${a[1]}L${a.join(' ')}Q${a[0] + 70} ${a[1] + 160} ${b[0] - 40} 900H0Z`,
              mix(cloth, '#0A0613', 0.45),
            ) +
            line(path([head.on(-0.4, 0.66), head.on(0, 0.72), head.on(0.5, 0.62)]), '#0A0613', 7, 0.4),
        )
      : '') +
    (has('eyepatch')
      ? line(
          path(
            [[0.95, 0.1] as const, [0.4, -0.1] as const, [-0.2, -0.5] as const, [-0.7, -0.8] as const].map(([x, y]) =>
              head.on(side * x, y),
            ),
          ),
          RIM,
          15,
        ) + fill(`${path(patch)}Z`, RIM)
      : '') +
    (has('scar') ? line(cut, mix(skin, '#7A2430', 0.7), 17) + line(cut, mix(skin, '#FFE0D8', 0.5), 6) : '')
  );
}

/** Glasses on the nose, with their arm to the ear. */
function glassesOf(head: Solid, look: Look, colour: string, isDark: boolean): string {
  const kind = look.glasses;
  if (!kind) return '';
  const [rx, ry, power, drop] = {
    round: [0.25, 0.26, 2, 0],
    square: [0.27, 0.2, 5, 0],
    half: [0.22, 0.13, 3, 0.17],
    cat: [0.27, 0.19, 3, 0],
    large: [0.33, 0.31, 2.6, 0.03],
    small: [0.17, 0.15, 2, 0.1],
    monocle: [0.24, 0.25, 2, 0.02],
  }[kind] as [number, number, number, number];
  const { apart: far } = eyes[look.eyes];
  const apart = 0.4 * far;
  const place = (x: number, y: number) => head.seen(x, head.low(y), 1.02 - 0.3 * x * x);
  const tint = isDark ? 0.95 : 0.2;
  const rim = (side: number) =>
    `${path(
      steps(0, 360, 40).map((a): Spot => {
        const t = (a * Math.PI) / 180;
        const [c, s] = [Math.cos(t), Math.sin(t)];
        const round = (v: number) => Math.sign(v) * Math.abs(v) ** (2 / power);
        return place(
          side * (apart + rx * round(c)),
          0.015 + drop + ry * round(s) - (kind === 'cat' && c > 0.3 && s < 0 ? 0.07 : 0),
        );
      }),
    )}Z`;
  if (kind === 'monocle') {
    const side = head.isSeen(-apart) ? -1 : 1;
    const [x, y] = place(side * apart, 0.3);
    return (
      fill(rim(side), '#FFFFFF', tint) +
      line(rim(side), '#D8A83A', 13) +
      line(`M${x} ${y}q${side * 40} 90 ${side * 14} 190`, '#D8A83A', 6)
    );
  }
  const sides = ([-1, 1] as const).filter(side => head.isSeen(side * apart));
  const { wide } = head.own(0);
  return (
    sides
      .map(
        side =>
          fill(rim(side), isDark ? '#14101C' : '#FFFFFF', tint) +
          line(rim(side), colour, kind === 'small' || kind === 'half' ? 9 : 13),
      )
      .join('') +
    (head.isSeen(apart) && head.isSeen(-apart)
      ? line(path([place(-(apart - rx), drop), place(0, drop - 0.045), place(apart - rx, drop)]), colour, 10)
      : '') +
    (head.isSeen(-wide * 0.9) || head.isSeen(-apart)
      ? line(path([place(-(apart + rx), drop - 0.04), head.seen(-wide * 1.01, -0.06, 0)]), colour, 10)
      : '')
  );
}

/** How far a head sinks onto its neck: the chin of a short face is where everybody has it. */
export function sinking(face: Face) {
  const { build, shape } = lookOf(face);
  return 270 * (1 - (build?.long ?? shapes[shape].long));
}

/** Where a neck stands that carries such a head. */
export function neckOf(face: Face) {
  const { neck = 1, turn } = lookOf(face);
  return { left: Math.round(482 - 112 * neck - turn * 0.5), right: Math.round(500 + 104 * neck - turn * 0.3) };
}

const MOST = 200;

/** In a film, the same head is drawn again and again. */
function kept(draw: (face: Face) => string) {
  const drawn = new Map<string, string>();
  return (face: Face): string => {
    const key = JSON.stringify(face);
    const known = drawn.get(key);
    if (known !== undefined) return known;
    if (drawn.size > MOST) drawn.clear();
    const drawing = draw(face);
    drawn.set(key, drawing);
    return drawing;
  };
}

/** A head and its neck as they are on posters: planes of light and shadow, few lines, and nobody like the next. */
export const visage = kept(draw);

/** What of hair and beard lies before the clothes. */
export const hanging = kept(strandsOf);

/** Brows stay above the eyes of whoever looks down, or they would seem to frown. */
const lowered = ({ brow: [tilt, lift] }: Mien, [, down]: readonly [number, number]): Mien['brow'] =>
  tilt < -10 ? [tilt, lift] : [tilt + Math.max(0, down) * 10, lift + Math.max(0, down) * 14];

/** The head itself, and how its hair lies. */
function built(face: Face) {
  const look = lookOf(face);
  const kind = noses[look.nose];
  const bulk = 1 + look.age * 0.12;
  const head = solid({
    ...shapes[look.shape],
    ...look.build,
    brow: look.ledge ?? 0.05,
    nose: { ...kind, out: kind.out * bulk },
    turn: look.turn,
    nod: look.nod,
  });
  return {
    look,
    kind,
    bulk,
    head,
    style: face.wear?.includes('headscarf')
      ? styles.scarf
      : pressed(styles[look.hair], Boolean(face.wear?.some(one => HATS.includes(one)))),
  };
}

/** What is not before these. */
const beyond = (outlines: readonly string[], drawing: string) =>
  outlines.reduce((drawn, d) => clipped(`M-2000 -2000H3000V4000H-2000Z${d}`, drawn, 'evenodd'), drawing);

function strandsOf(face: Face): string {
  const { look, head, style } = built(face);
  const tones = { colour: face.hairColour, skin: face.skin, isFine: face.isLively };
  const [edge, sunk] = [EYES + HALF * 0.98, sinking(face)];
  const long = HUNG.has(look.beard) ? beard(head, look.beard!, tones, look.turn).mass : '';
  const isHooded = face.wear?.some(one => one === 'hood' || one === 'headscarf');
  const fallen = isHooded ? [] : [locks(head, style, tones), bound(head, style, tones, face.trim ?? '#D8342E')];
  const [near, far] = [fallen.map(one => one.near).join(''), fallen.map(one => one.far).join('')];
  if (!long && !near) return '';
  const beside = far && beyond([closed(head.outline()), closed(head.outline(covered(head, style), 0.5))], far);
  return `<g transform="translate(0 ${sunk.toFixed(1)})">${beside}${near}${long && clipped(`M-500 ${edge}H1500V2400H-500Z`, long)}</g>`;
}

function draw(face: Face): string {
  const { look, kind, bulk, head, style } = built(face);
  const { skin, hairColour, trim = '#D9C8F2' } = face;
  const { turn, age } = look;
  const felt: Mien = looks[feelingOf(face)];
  const mien: Mien = {
    ...felt,
    ...(look.gaze && { gaze: look.gaze, brow: lowered(felt, look.gaze) }),
    lips: parted(face, felt.lips),
  };
  const { apart: usual } = eyes[look.eyes];
  const apart = face.isCyclops ? 0 : usual;
  const features: Features = {
    skin,
    hair: hairColour,
    eyes: {
      ...eyes[look.eyes],
      ...(face.isCyclops && { apart, size: 1.5 }),
      lid: Math.max(eyes[look.eyes].lid, (age - 0.5) * 1.2),
      iris: face.iris,
      lashes: look.isLashed ?? face.lashes,
    },
    brows: brows[look.brows],
    lips: lips[look.lips],
    wings: kind.wings * bulk,
    tip: kind.tip,
    age,
    mien,
    paint: look.paint ?? face.lipstick,
  };
  const outline = closed(head.outline());
  const tones = { colour: hairColour, skin, isFine: face.isLively };
  const cap = capOf(head, style, turn);
  const scarf = face.wear?.includes('headscarf') ? trim : undefined;
  const tied = knots(head, style, tones, turn, trim);
  const isCovered = (side: number) =>
    Math.min(...style.line.filter(([a]) => Math.abs(a - side * 88) < 16).map(([, y]) => y)) > 0.2;
  const isPointed = Boolean(face.wear?.includes('ears'));
  const nearEar = isCovered(-1) && !isPointed ? '' : ear(head, -1, skin, { age, isPointed });
  const farEar = (isCovered(1) || turn > 24) && !isPointed ? '' : ear(head, 1, skin, { age, isPointed });
  const sunk = sinking(face);
  const low = head.low(1.1) * HALF + EYES + sunk;
  const on = (drawing: string) => (sunk ? `<g transform="translate(0 ${sunk.toFixed(1)})">${drawing}</g>` : drawing);
  const { left: l, right: r } = neckOf(face);
  // It widens to the shoulders, and the chin throws its shadow on it.
  const neck = `M${l - 6} ${low - 190}C${l + 8} ${low - 40} ${l + 10} ${low} ${l - 4} 850L${l - 26} 930H${r + 26}L${r + 4} 850C${r - 8} ${low} ${r - 8} ${low - 40} ${r + 6} ${low - 170}Z`;
  const shadow = `<g transform="translate(${-turn * 0.4 - 34} ${sunk + 96})">${fill(outline, dimmed(skin, 0.22))}</g>`;
  const { mass, lip } = look.beard ? beard(head, look.beard, tones, turn) : { mass: '', lip: '' };
  const stones =
    face.earrings && !(face.earrings === 1 && isCovered(-1))
      ? ([-1, 1] as const)
          .filter(side => (side < 0 ? turn > -20 : turn < 20))
          .map(side => {
            const [x, y] = head.seen(side * head.own(0.3).wide * 1.05, head.low(0.1) + 0.38, -0.14);
            return face.earrings === 2
              ? `<circle cx="${x}" cy="${y + 34}" r="32" fill="none" stroke="${trim}" stroke-width="11"/>`
              : face.earrings === 3
                ? `<path d="M${x} ${y}l20 44l-20 40l-20 -40Z" fill="${trim}"/>`
                : `<circle cx="${x}" cy="${y + 6}" r="16" fill="${trim}"/>`;
          })
          .join('')
      : '';
  const spots = face.freckles
    ? [-0.62, -0.5, -0.4, -0.54, -0.3, 0.3, 0.42, 0.52, 0.6, 0.46]
        .filter(x => head.isSeen(x, 0.3))
        .map((x, i) => {
          const [cx, cy] = head.on(x, 0.28 + ((i * 7) % 5) * 0.045);
          return `<circle cx="${cx.toFixed(1)}" cy="${cy.toFixed(1)}" r="6.5" fill="${mix(skin, '#A04A1E', 0.62)}"/>`;
        })
        .join('')
    : '';
  return (
    on(
      back(head, style, scarf ? { ...tones, colour: scarf, isFine: false } : tones) +
        tied.behind +
        farEar +
        (Math.abs(turn) < 10 ? nearEar : ''),
    ) +
    fill(neck, skin) +
    clipped(neck, shadow) +
    on(
      fill(outline, skin) +
        shadowOf(head, outline, skin, { blush: look.blush ?? (face.build === 'child' ? 1 : 0) }) +
        castOn(outline, style, cap, skin) +
        spots +
        under(head, face, mien, apart) +
        years(head, features) +
        mass +
        mouth(head, features) +
        lip +
        (face.isCyclops
          ? ''
          : eye(head, 1, { ...features, eyes: { ...features.eyes, iris: face.otherIris ?? face.iris } })) +
        eye(head, -1, features) +
        nose(head, features, turn) +
        over(head, face, mien, apart, kind.tip) +
        (Math.abs(turn) < 10 || isPointed ? '' : nearEar) +
        (scarf ? headscarf(head, style, cap, scarf, turn) : front(head, style, tones, turn, cap)) +
        (isPointed && Math.abs(turn) >= 10 ? nearEar : '') +
        (face.hasNoBrows ? '' : (face.isCyclops ? '' : brow(head, 1, features)) + brow(head, -1, features)) +
        tied.before +
        stones +
        wornOn(head, outline, face) +
        glassesOf(head, look, look.rim ?? RIM, Boolean(face.isLively) && face.glasses === 2),
    )
  );
}
