import type { Wear } from '../../clothes/wear';
import { mix } from '../../lib/colour';
import type { Face } from '../face';
import { feelingOf, parted } from '../feelings';
import { headdresses, headdressNames } from '../headdresses';
import { looks, type Mien } from '../miens';
import { beard } from './beard';
import { noses, shapes } from './build';
import { brow, eye } from './eye';
import { ear, type Features } from './features';
import { back, covered, front, locks } from './hair';
import { knots } from './knots';
import { modelled, years } from './light';
import { beyond, clipped, fill, shadowed } from './lines';
import { brows, eyes, type Look, lips } from './look';
import { lookOf } from './lookOf';
import { over, under } from './marks';
import { flying, masses } from './masses';
import { mouth } from './mouth';
import { nose } from './nose';
import { bound } from './plaits';
import { headscarf, tiedBelow } from './scarf';
import { closed, EYES, HALF, solid } from './solid';
import { type Knot, type Style, styles } from './styles';
import { glassesOf, RIM, wornOn } from './worn';

export const HATS: Wear[] = [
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

export const isHatted = ({ wear }: Face) => Boolean(wear?.some(one => HATS.includes(one)));

const HUNG = new Set<Look['beard']>(['long', 'full', 'braided']);

const PLAIN = new Set<Knot>(['plait', 'plaits', 'tail', 'tails', 'ropes']);

const pressed = (style: Style, isHatted: boolean): Style =>
  isHatted
    ? {
        ...style,
        crown: 0.02,
        sides: Math.min(0.1, style.sides),
        edge: style.fall > 0.9 ? style.edge : 'smooth',
        knots: style.knots?.filter(one => PLAIN.has(one)),
        strands: undefined,
        flying: undefined,
      }
    : style;

export function sinking(face: Face) {
  const { build, shape } = lookOf(face);
  return 270 * (1 - (build?.long ?? shapes[shape].long));
}

export function neckOf(face: Face) {
  const { neck = 1, turn } = lookOf(face);
  return { left: Math.round(482 - 112 * neck - turn * 0.5), right: Math.round(500 + 104 * neck - turn * 0.3) };
}

const MOST = 200;
const TRIM = '#D9C8F2';

/** Caches drawn heads, because a video draws the same one again and again. */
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

export const visage = kept(draw);

export const hanging = kept(strandsOf);

const lowered = ({ brow: [tilt, lift] }: Mien, [, down]: readonly [number, number]): Mien['brow'] =>
  tilt < -10 ? [tilt, lift] : [tilt + Math.max(0, down) * 10, lift + Math.max(0, down) * 14];

function built(face: Face) {
  const look = lookOf(face);
  const kind = noses[look.nose];
  const bulk = 1 + look.age * 0.12;
  const head = solid({
    ...shapes[look.shape],
    jowl: Math.max(0, look.age - 0.3),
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
      : pressed(
          {
            ...styles[look.hair],
            strands: look.strands ?? masses[look.hair],
            flying: look.flying ?? flying[look.hair],
          },
          isHatted(face),
        ),
  };
}

function strandsOf(face: Face): string {
  const { look, head, style } = built(face);
  const tones = { colour: face.hairColour, skin: face.skin };
  const [edge, sunk] = [EYES + HALF * 0.98, sinking(face)];
  const long = HUNG.has(look.beard) ? beard(head, look.beard!, tones, look.turn).mass : '';
  const isScarfed = face.wear?.includes('headscarf');
  const tied = isScarfed ? tiedBelow(head, face.trim ?? TRIM, look.turn, neckOf(face)) : '';
  const fallen =
    isScarfed || face.wear?.includes('hood')
      ? []
      : [locks(head, style, tones), bound(head, style, tones, face.trim ?? '#D8342E')];
  const [near, far] = [fallen.map(one => one.near).join(''), fallen.map(one => one.far).join('')];
  if (!long && !near && !tied) return '';
  const beside = far && beyond([closed(head.outline()), closed(head.outline(covered(head, style), 0.5))], far);
  const before = `${beside}${near}${long && clipped(`M-500 ${edge}H1500V2400H-500Z`, long)}${tied}`;
  return `<g transform="translate(0 ${sunk.toFixed(1)})">${before.replaceAll(/<path (?=d="[^"]*" fill="#)/g, '<path data-form="lit" ')}</g>`;
}

function draw(face: Face): string {
  const { look, kind, bulk, head, style } = built(face);
  const { skin, hairColour, trim = TRIM } = face;
  const { turn, age } = look;
  const felt: Mien = looks[feelingOf(face)];
  const mien: Mien = {
    gaze: [Math.abs(turn) > 52 ? 0 : -0.8 * Math.sin((turn * Math.PI) / 180), -look.nod / 50],
    ...felt,
    ...(look.gaze && { gaze: look.gaze, brow: lowered(felt, look.gaze) }),
    ...face.miming,
    lips: parted(face, face.miming?.lips ?? felt.lips),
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
      iris: face.iris ?? look.iris,
      lashes: look.isLashed ?? face.lashes,
    },
    brows: brows[look.brows],
    lips: lips[look.lips],
    wings: kind.wings * bulk,
    tip: kind.tip,
    age,
    mien,
    paint: look.paint ?? face.lipstick,
    shadow: look.shadow,
    mouth: 0.765 + (look.mouth ?? 0),
  };
  const outline = closed(head.outline());
  const tones = { colour: hairColour, skin };
  const scarf = face.wear?.includes('headscarf') ? headscarf(head, style, trim, turn, neckOf(face)) : undefined;
  const tied = knots(head, style, tones, turn, trim);
  const isCovered = (side: number) =>
    Math.min(...style.line.filter(([a]) => Math.abs(a - side * 88) < 16).map(([, y]) => y)) > 0.2;
  const isHidden = (side: number) => style.line.some(([a, y]) => Math.abs(a - side * 26) < 12 && y > 0.2);
  const isPointed = Boolean(face.wear?.includes('ears'));
  const nearEar = isCovered(-1) && !isPointed ? '' : ear(head, -1, skin, { age, isPointed });
  const farEar = (isCovered(1) || turn > 24) && !isPointed ? '' : ear(head, 1, skin, { age, isPointed });
  const sunk = sinking(face);
  const low = head.low(1.1) * HALF + EYES + sunk;
  const on = (drawing: string) => (sunk ? `<g transform="translate(0 ${sunk.toFixed(1)})">${drawing}</g>` : drawing);
  const { left: l, right: r } = neckOf(face);
  const neck = `M${l - 6} ${low - 300}C${l + 8} ${low - 40} ${l + 10} ${low} ${l - 4} 850L${l - 26} 930H${r + 26}L${r + 4} 850C${r - 8} ${low} ${r - 8} ${low - 40} ${r + 6} ${low - 300}Z`;
  const shadow = `<g transform="translate(${-turn * 0.4 - 34} ${sunk + 96})">${fill(outline, shadowed(skin, 1.5))}</g>`;
  const { mass, lip } = look.beard ? beard(head, look.beard, tones, turn) : { mass: '', lip: '' };
  const stones =
    face.earrings && !scarf && !(face.earrings === 1 && isCovered(-1))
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
  const glasses = glassesOf(head, look, look.rim ?? RIM, Boolean(face.isLively) && face.glasses === 2);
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
      (scarf?.behind ?? back(head, style, tones, turn)) + tied.behind + farEar + (Math.abs(turn) < 10 ? nearEar : ''),
    ) +
    fill(neck, skin) +
    clipped(neck, shadow) +
    on(
      fill(outline, skin) +
        modelled(head, outline, features, {
          hollow: look.build?.hollow ?? shapes[look.shape].hollow,
          shade: look.shade,
          blush: look.blush ?? (face.build === 'child' ? 1 : 0),
        }) +
        spots +
        under(head, face, mien, apart) +
        years(head, outline, features) +
        mass +
        mouth(head, features) +
        lip +
        (face.isCyclops
          ? nose(head, features, turn) + eye(head, -1, features)
          : eye(head, 1, { ...features, eyes: { ...features.eyes, iris: face.otherIris ?? features.eyes.iris } }) +
            eye(head, -1, features) +
            nose(head, features, turn)) +
        over(head, face, mien, apart, kind.tip) +
        (scarf ? glasses + scarf.before(skin) : front(head, style, tones, turn)) +
        (Math.abs(turn) >= 10 ? nearEar : '') +
        (face.hasNoBrows
          ? ''
          : (face.isCyclops || isHidden(1) ? '' : brow(head, 1, features)) +
            (isHidden(-1) ? '' : brow(head, -1, features))) +
        tied.before +
        stones +
        wornOn(head, outline, face) +
        (scarf ? '' : glasses),
    )
  );
}
