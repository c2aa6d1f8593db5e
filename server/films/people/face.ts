/*
 * Builds a face as SVG text, lowest layer first, so that what is joined later covers what came
 * before. The mien supplies lids, brows and lips; build, lashes and looks then scale or replace
 * those shapes. A head seen from the side takes mostly fixed coordinates, while a turned one has
 * its far features narrowed by a cosine and held within the edge of the face. Negative y is up
 * throughout, and nothing is remembered between calls.
 */
import type { Face } from '../../../art/heads/people';
import type { Look } from '../../../art/heads/visage/look';
import { light, mix, shade } from '../../../art/lib/colour';
import { disc, fill, line } from '../kit';
import type { Mien } from './miens';
import type { Skull } from './skull';

/** Eyes, brows, nose and mouth: few lines that say what somebody feels, from far and from near. */
export function features(
  face: Face & { warpaint?: string },
  look: Look,
  skull: Skull,
  mien: Mien,
  seen: readonly [number, number],
): string {
  const { skin } = face;
  const ink = mix(skin, '#2A1020', 0.84);
  // Blush and paint lie on the bare skin, so they must come before the nose, the eyes and the
  // mouth, which would otherwise be tinted or covered.
  return (
    blushOf(face, look, skull, mien) +
    (face.warpaint ? warpaint(skull, face.warpaint) : '') +
    nose(look, skull, skin) +
    (look.age > 0.5 ? lines(skull, skin) : '') +
    ([-1, 1] as const).map(side => eye(face, look, skull, mien, side, seen)).join('') +
    ([-1, 1] as const).map(side => brow(face, look, skull, mien, side)).join('') +
    mouth(face, skull, mien, ink)
  );
}

/** Three strokes across each cheek, and one over the nose. */
const warpaint = (skull: Skull, tone: string) =>
  skull.isAside
    ? fill('M6 -40L30 -38L30 -33L5 -34ZM8 -31L30 -30L30 -26L9 -26Z', tone)
    : [-1, 1]
        .map(side => {
          const [a, b] = [skull.at(side * 12, -38), skull.at(side * 52, -38)];
          return fill(`M${a} -39L${b} -42V-37L${a} -35ZM${a} -32L${b} -34V-29L${a} -28Z`, tone);
        })
        .join('') + fill(`M${skull.at(-12, -39)} -40L${skull.at(12, -39)} -40V-36L${skull.at(-12, -39)} -36Z`, tone);

/**
 * Degrees to either side of the middle of the face. The brows hang on it as well: they run from 25
 * - 13 = 12 to 25 + 19 = 44 degrees, so moving the eyes moves them along.
 */
const EYES = 25;
/** Whatever is on the far side of a face is narrower. */
const narrowed = ({ turn }: Skull, degrees: number) => Math.max(0.3, Math.cos(((degrees + turn) * Math.PI) / 180));

/** How far to the right the face reaches where the eyes are. */
const edgeOf = ({ turn }: Skull) => 33.5 - (6.9 * turn) / 45;

const isYoung = ({ build }: Face) => build === 'child' || build === 'small' || build === 'imp';

/**
 * Factors for how high the opening of an eye is. A wink counts as open because eye turns the left
 * one to shut beforehand and leaves the right one as it is. The two zeros are not used as factors,
 * since those lids are drawn as a single stroke.
 */
const HEIGHTS = { open: 1, wide: 1.36, half: 0.62, slit: 0.5, wink: 1, shut: 0, glad: 0 };

function eye(face: Face, look: Look, skull: Skull, mien: Mien, side: -1 | 1, [gx, gy]: readonly [number, number]) {
  if (skull.isAside && side < 0) return '';
  // The second iris falls back to the first, which has a default of its own, so iris has to be
  // unpacked before otherIris.
  const { iris = '#4A3424', otherIris = iris, lashes, skin, isDead } = face;
  const young = isYoung(face) ? 1.14 : 1;
  // The power softens the narrowing. At a turn of 30 the right eye has cos 55° = 0.57, which
  // becomes 0.68, so a plain adult eye is about 6 wide to each side instead of 8.8; the left one
  // stays near 8.8.
  const w =
    (lashes ? 9.2 : 8.8) * (isYoung(face) ? 0.96 : 1) * (skull.isAside ? 0.55 : narrowed(skull, side * EYES) ** 0.7);
  // The far one stays within the face, lashes and all.
  const x = skull.isAside ? 23 : Math.min(skull.at(side * EYES, -48), edgeOf(skull) - w - 2.4);
  const y = isYoung(face) ? -44 : -48;
  const ink = mix(skin, '#1E0C18', 0.9);
  const lids = mien.lids === 'wink' && side < 0 ? 'shut' : mien.lids;
  const thick = lashes ? 2.6 : 2.2;
  const isEdge = side > 0 && !skull.isAside && skull.turn > 12;
  // A relative stroke that is hung on the end of a lid. It fits because the lid paths run from the
  // inner corner to the outer one, on either side. The far eye goes without once the head is
  // turned by more than 12, where lashes would stick out of the face.
  const flick = lashes && !isEdge ? `l${side * 2.4} ${lids === 'shut' ? 1.6 : -1.8}` : '';
  // Closed eyes end here, without white or iris. Shut lids sag below their corners, and glad ones
  // arch above them.
  if (lids === 'shut' || lids === 'glad') {
    const deep = lids === 'shut' ? 4.4 : -6;
    const from = lids === 'shut' ? y + 0.6 : y + 2.4;
    return line(`M${x - side * w} ${from}Q${x} ${from + deep} ${x + side * w} ${from}${flick}`, ink, thick);
  }
  const high = 6.6 * young * HEIGHTS[lids];
  // The cap keeps the lower lid nearly still: open gives 1.15 instead of 1.16, and wide gives 1.15
  // as well, so wide eyes open upwards.
  const low = 4.6 * young * Math.min(1.15, HEIGHTS[lids] + 0.16);
  // A quadratic curve gets halfway to its control point, hence the factors. With high at 6.6 the
  // control point is 11.55 up, and the lid peaks about 5.5 above y.
  const outer = `M${x - w} ${y + 0.6}Q${x} ${y - high * 1.75} ${x + w} ${y + 0.4}Q${x} ${y + low * 1.7} ${x - w} ${y + 0.6}Z`;
  // The iris shrinks when the lids leave too little room: 4.8 for an open adult eye, but (3.3 +
  // 3.04) * 0.62 = 3.9 for a slit.
  const r = Math.min(4.8 * young, (high + low) * 0.62);
  // The glance across is a share of the width, so a narrowed eye moves its iris less and keeps it
  // between the corners.
  const [ix, iy] = [x + gx * w * 0.42 + (skull.isAside ? w * 0.35 : 0), y - 0.1 + gy * 1.3 + (high < 3 ? 0.5 : 0)];
  const tone = side < 0 ? iris : otherIris;
  return (
    fill(outer, light(mix('#F4EEF0', skin, 0.12), 0.1)) +
    (isDead
      ? ''
      : disc(ix, iy, Math.min(r, w * 0.6), mix(tone, '#1A1018', 0.4), r) +
        disc(ix, iy, Math.min(r, w * 0.6) * 0.52, '#120A12', r * 0.52) +
        disc(ix + 1.1, iy - 1.3, 1.2 * young, '#FFFFFF')) +
    // The lid lies over it.
    line(`M${x - side * w} ${y + 0.6}Q${x} ${y - high * 1.75} ${x + side * w} ${y + 0.2}${flick}`, ink, thick) +
    (lids === 'half' || mien.bags || look.age > 0.6
      ? line(`M${x - w * 0.8} ${y + 5.6}Q${x} ${y + 8.6} ${x + w * 0.8} ${y + 5}`, shade(skin, 0.2), 1)
      : '')
  );
}

/**
 * A positive tilt raises the inner end and lowers the outer one, a negative tilt does the reverse
 * and arches the brow more. A tilt of 13 lifts the inner end by 2, and a lift of 10 raises the
 * whole brow by 2.
 */
function brow(face: Face, look: Look, skull: Skull, mien: Mien, side: -1 | 1) {
  if (face.hasNoBrows || (skull.isAside && side < 0)) return '';
  const [tilt, lift] = mien.brow;
  const up = (isYoung(face) ? -58 : -63) - lift / 5;
  const [inner, outer] = [side * (EYES - 13), side * (EYES + 19)];
  const edge = edgeOf(skull) + 0.6;
  const [a, b] = skull.isAside
    ? [29, 15]
    : ([inner, outer].map(degrees => Math.min(skull.at(degrees, -58), edge)) as [number, number]);
  const bend = 2.4 - Math.min(0, tilt) * 0.02;
  // Lashes and youth are asked first, so bushy brows or old age do not thicken the brows of those
  // who have either.
  const thick = face.lashes || isYoung(face) ? 2.8 : look.brows === 'bushy' || face.build === 'old' ? 4.6 : 3.6;
  return line(
    `M${a} ${up - tilt / 6.5}Q${(a + b) / 2} ${up - bend - tilt / 40} ${b} ${up + 1.4 + tilt / 9}`,
    mix(face.hairColour, '#241418', 0.42),
    thick,
  );
}

function nose({ nose: kind }: Look, skull: Skull, skin: string) {
  if (skull.isAside) return '';
  const tone = mix(shade(skin, 0.3), '#7A2E2A', 0.3);
  const large = /broad|hooked|roman|long|beak|potato|bulb/.test(kind) ? 1.25 : /button|snub|fine/.test(kind) ? 0.82 : 1;
  // The tip slides towards the side the head is turned to. At 30 degrees a large nose gains 7 *
  // 0.5 * 1.25, about 4.4.
  const side = Math.sin((skull.turn * Math.PI) / 180);
  const tip = skull.at(0, -30) * 1.05 + 7 * side * large;
  const base = tip - 6.5 * large;
  const top = skull.at(6, -46) + 1;
  // Only its foot is seen of one that points at us.
  return skull.turn < 12
    ? line(`M${tip - 4 * large} -27.5Q${tip} -24.8 ${tip + 4 * large} -27.5`, tone, 1.5)
    : line(
        `M${top} -43Q${(top + tip) / 2 + 1.4} -36 ${tip + 0.4} -30.4Q${tip + 0.8} -26.6 ${tip - 2.6} -26.4L${base} -26.8`,
        tone,
        1.5,
      );
}

/** What the years have drawn: beside the mouth, below and beside the eyes, and across the forehead. */
function lines(skull: Skull, skin: string) {
  const tone = shade(skin, 0.3);
  if (skull.isAside)
    return line('M28 -27Q22 -20 25 -11M16 -42q5 3 10 1M10 -50l-5 -3M10 -47l-6 1M20 -72q6 -2 8 1', tone, 1.5);
  const { at } = skull;
  // The right fold is held 3 inside the edge. At a turn of 45 that edge is 33.5 - 6.9 = 26.6, so
  // the fold stops at 23.6.
  const [l, r] = [at(-27, -22), Math.min(at(27, -22), edgeOf(skull) - 3)];
  const near = at(-46, -48);
  return line(
    `M${l + 4} -29Q${l - 2.4} -21 ${l + 1.4} -11M${r - 3} -29Q${r + 1.6} -21 ${r - 1.4} -11` +
      `M${at(-34, -40)} -40.5Q${at(-25, -38)} -37 ${at(-14, -40)} -40M${at(12, -40)} -40Q${at(20, -38)} -37 ${Math.min(at(30, -40), edgeOf(skull) - 3)} -40.5` +
      `M${near} -50l-4.6 -2.6M${near} -47.4l-5 0.6` +
      `M${at(-22, -72)} -71Q${at(0, -74)} -74 ${at(22, -72)} -71M${at(-16, -77)} -77Q${at(2, -79)} -79.6 ${at(18, -77)} -77`,
    tone,
    1.5,
  );
}

function blushOf(face: Face, look: Look, skull: Skull, mien: Mien) {
  // A passing blush outranks youth, and youth outranks the look. A look with a blush of 0 keeps
  // that 0, which the next line takes as no blush and no freckles at all.
  const strength = mien.blush ? 0.34 : isYoung(face) ? 0.24 : (look.blush ?? 0.1);
  if (strength <= 0 || face.hewn || face.isSpectral) return '';
  const at = (degrees: number) =>
    disc(skull.at(degrees, -31), -31, 6.4 * narrowed(skull, degrees), '#E0483E', 4.2, { opacity: strength });
  const freckles = face.freckles
    ? [-36, -28, -22, 22, 28, 34]
        .map((degrees, i) => disc(skull.at(degrees, -33), -34 + (i % 3) * 2, 0.7, shade(face.skin, 0.3)))
        .join('')
    : '';
  return (skull.isAside ? disc(15, -31, 5, '#E0483E', 4.2, { opacity: strength }) : at(-34) + at(32)) + freckles;
}

const TEETH = '#FBF6F0';
const DARK = '#5A1626';

/** How wide it is, how far its corners are up, and how far it is open. */
const MOUTHS: Readonly<
  Record<Mien['lips'] | 'sing', readonly [wide: number, up: number, open?: number, teeth?: 0 | 1]>
> = {
  line: [9, 2.2],
  small: [6.4, 0.6],
  smile: [12, 6],
  smirk: [10.4, 2.6],
  grin: [13, 5.4, 8, 1],
  laugh: [14.4, 5.6, 16, 1],
  sing: [7.4, 0, 12],
  round: [6.2, 0, 13],
  wave: [10, -0.6],
  frown: [10.4, -5.6],
  pout: [7.4, -2.6],
  wail: [11.6, -5.4, 12, 1],
  shout: [11.6, 0, 15, 1],
  gum: [5, 0],
};

function mouth(face: Face, skull: Skull, mien: Mien, ink: string) {
  // Kinds without a third number are closed: open becomes 0 and the branch for open mouths is
  // passed over.
  const [wide, up, open = 0, hasTeeth] = MOUTHS[mien.lips];
  const young = isYoung(face) ? 0.88 : 1;
  const near = skull.isAside ? 20 : skull.at(0, -16) * 1.04;
  // The two halves narrow separately. At a turn of 30 an adult smile of 12 reaches 12 to the left
  // but about 7 to the right. From the side the front end stays put and the width grows backwards.
  const [a, b] = skull.isAside
    ? [33.5 - wide * 0.95, 33.4]
    : [near - wide * young * narrowed(skull, -26), near + wide * young * narrowed(skull, 24)];
  const x = (a + b) / 2;
  const y = -15.5;
  // Left undefined without lipstick or lashes, which later means no coloured rim and just a small
  // shadow below a closed mouth.
  const lips = face.lipstick ?? (face.lashes ? mix(face.skin, '#B02A3E', 0.52) : undefined);
  const fangs =
    face.teeth === 'fangs'
      ? fill(`M${x - 4} ${y}l1.2 4.4l1.4 -4.4ZM${x + 2} ${y}l1.2 4.4l1.4 -4.4Z`, '#FFFFFF')
      : face.teeth === 'tusks'
        ? fill(`M${a + 0.6} ${y + 2}l1.4 -8l3 8ZM${b - 4.4} ${y + 2}l3 -8l1.4 8Z`, '#FFF8E4')
        : '';
  if (open) {
    const top = y - 1.5;
    // Corners rise by half of up, so a laugh lifts them by 2.8. The upper lip dips between raised
    // corners and bows upwards otherwise.
    const d = `M${a} ${top - up * 0.5}Q${x} ${top + (up > 0 ? 1.4 : -2.6)} ${b} ${top - up * 0.5}Q${b - 0.6} ${top + open} ${x} ${top + open * 1.02}Q${a + 0.6} ${top + open} ${a} ${top - up * 0.5}Z`;
    return (
      fill(d, DARK, lips ? { stroke: lips, strokeWidth: 2, strokeLinejoin: 'round' } : {}) +
      (hasTeeth
        ? fill(
            `M${a + 1.2} ${top - up * 0.4 + 0.4}Q${x} ${top + (up > 0 ? 1.8 : -2)} ${b - 1.2} ${top - up * 0.4 + 0.4}L${b - 2} ${top + 2.6}Q${x} ${top + (up > 0 ? 4.6 : 1.4)} ${a + 2} ${top + 2.6}Z`,
            TEETH,
          )
        : '') +
      (open > 8 ? disc(x, top + open * 0.84, (b - a) * 0.22, '#C8505E', open * 0.13) : '') +
      fangs
    );
  }
  // A smirk raises its right corner alone, by 3.4 * 0.55, about 1.9.
  const sides = mien.lips === 'smirk' ? ([0, 3.4] as const) : ([up, up] as const);
  const bent =
    mien.lips === 'wave'
      ? `M${a} ${y + 1}q${(b - a) / 4} -3.2 ${(b - a) / 2} -0.4t${(b - a) / 2} 0`
      : `M${a} ${y - sides[0] * 0.55}Q${x} ${y + up * 0.75 + (mien.lips === 'smirk' ? 1 : 0)} ${b} ${y - sides[1] * 0.55}`;
  // The lip is filled by carrying the mouth line on, so that line has to end at b for the shape to
  // close properly.
  const lower = lips
    ? fill(`${bent}Q${x + 0.4} ${y + up * 0.75 + 5.6} ${a} ${y - sides[0] * 0.55}Z`, lips) +
      fill(
        `M${a} ${y - sides[0] * 0.55}Q${x - (b - a) * 0.2} ${y - 3 + up * 0.2} ${x} ${y - 1.6 + up * 0.3}Q${x + (b - a) * 0.2} ${y - 3 + up * 0.2} ${b} ${y - sides[1] * 0.55}Q${x} ${y + up * 0.75 + 0.6} ${a} ${y - sides[0] * 0.55}Z`,
        mix(lips, '#5A1024', 0.22),
      )
    : line(
        `M${x - 2.6} ${y + 4.6 + up * 0.5}Q${x} ${y + 5.6 + up * 0.5} ${x + 2.6} ${y + 4.6 + up * 0.5}`,
        shade(face.skin, 0.16),
        1.2,
      );
  return lower + line(bent, mix(ink, '#7A2030', 0.3), 2.1) + fangs;
}
