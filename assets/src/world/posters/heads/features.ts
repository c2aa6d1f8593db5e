/*
 * Draws a face as SVG text, in two layers that the caller can place separately: cheeks and lines
 * of age below, the rest above. The form gives the head's shape and turn, the face its colours,
 * and the mien the feeling of the moment. Places are given to the form's on() as fractions of the
 * head, so features follow its shape and turn. Eyes are the common measure: brows, tears and the
 * clipping of a nose behind glasses take their position from eyeAt.
 */
import { deepened, mix, rgb, unlike } from '../../../lib/colour';
import { stroke } from '../../../lib/path';
import type { Mien } from '../../feelings';
import type { Face } from '../../people';
import type { NoseName } from '../../visage/build';
import { clipped, dimmed, dot, fill, inked, line } from '../../visage/lines';
import { brows, eyes, lips } from '../../visage/look';
import { HALF } from '../../visage/solid';
import type { Form } from './form';

const WHITE = '#FFFDF6';
const sides = [-1, 1] as const;

/** Where an eye is. */
export function eyeAt({ look, edge, aside, on }: Form, side: 1 | -1): [x: number, y: number] {
  // Spacing shrinks more slowly than the head narrows. With apart at 1 and no turn, a width of 1
  // hands 0.41 to on(), while a width of 0.8 hands it about 0.45.
  const wide = edge(0);
  return on((side * 0.41 * eyes[look.eyes].apart * wide ** 0.6 + aside) / wide, 0.02);
}

/** How wide an eye is, from its middle. */
const eyeSize = ({ look, edge }: Form) =>
  0.2 * HALF * (0.4 + 0.6 * eyes[look.eyes].size) * Math.min(1.05, edge(0)) * 1.12;

/** How far lids are open above and below the middle, and how much lower they are at the nose. */
const LIDS = { open: [1, 1, 0], wide: [1.3, 1.25, 0], half: [0.52, 0.95, 0], slit: [0.5, 0.8, 0.5] } as const;

export const irisOf = (face: Face) => {
  // The three channels add up to at most 765, so brightness runs from 0 to 1.
  const bright = (colour: string) => rgb(colour).reduce((sum, one) => sum + one) / 765;
  // Hair of brightness 0.2 and skin of 0.8 give 0.14 + 0.64 - 0.6 = 0.18, a dark brown. Darker
  // people fall below zero, so the clamp keeps them at the first colour.
  return mix(
    '#3A1C10',
    '#8A5A2A',
    Math.max(0, Math.min(1, bright(face.hairColour) * 0.7 + bright(face.skin) * 0.8 - 0.6)),
  );
};

function eye(form: Form, side: 1 | -1, face: Face, mien: Mien): string {
  const { look } = form;
  const [x, y] = eyeAt(form, side);
  const kind = eyes[look.eyes];
  const wide = eyeSize(form);
  const ink = inked(face.skin);
  const isLashed = look.isLashed ?? face.lashes;
  const bold = isLashed ? 13 : 10;
  // A wink is one glad eye and one open eye. It has to be resolved here, because LIDS has no entry
  // for it, nor for the two closed kinds that return early below.
  const lids = mien.lids === 'wink' ? (side < 0 ? 'glad' : 'open') : mien.lids;
  const lash = (from: number, up: number) =>
    isLashed ? line(`M${x + side * wide * 0.94} ${from}l${side * 20} ${up}`, ink, 9) : '';
  if (lids === 'glad')
    return (
      line(`M${x - wide} ${y + 12}Q${x} ${y - wide * 1.15} ${x + wide} ${y + 12}`, ink, bold + 3) + lash(y + 4, -10)
    );
  if (lids === 'shut')
    return line(`M${x - wide} ${y - 4}Q${x} ${y + wide * 0.95} ${x + wide} ${y - 4}`, ink, bold + 1) + lash(y + 2, 12);
  const [up, down, slant] = LIDS[lids];
  const high = wide * 0.84 * Math.min(1.3, kind.tall);
  // A curve whose two handles are equally high reaches three quarters of that height, so 1.33
  // makes the lid peak at about high * up. Age above 0.7 counts as a lid of at least 0.3, which
  // lowers it by 12 percent.
  const rise = high * up * (1 - Math.max(kind.lid, look.age > 0.7 ? 0.3 : 0) * 0.4) * 1.33;
  const fall = high * down * 1.1;
  const [outer, inner] = [x + side * wide, x - side * wide];
  // A positive tilt lifts the outer corner by 9 and drops the inner one by 3, as y grows
  // downwards.
  const [oy, iy] = [y - kind.tilt * 9, y + kind.tilt * 3];
  // The upper lid is kept apart from the closed shape because it is also inked alone, as the only
  // outline. A slant of 0.5 halves the handle next to the nose, which gives a slit its cross look.
  const upper = `M${outer} ${oy}C${x + side * wide * 0.6} ${oy - rise} ${x - side * wide * 0.6} ${iy - rise * (1 - slant)} ${inner} ${iy}`;
  const shape = `${upper}C${x - side * wide * 0.6} ${iy + fall} ${x + side * wide * 0.6} ${oy + fall} ${outer} ${oy}Z`;
  const [gx, gy] = mien.gaze ?? [0, 0];
  // Wide eyes get a smaller iris, so that more white shows around it.
  const round = wide * 0.58 * (lids === 'wide' ? 0.8 : 1);
  // The iris slides against the turn of the head, and a full gaze of 1 moves it by 0.4 of the
  // eye's half width.
  const [cx, cy] = [x - form.aside * 46 + gx * wide * 0.4, y - 1 + gy * high * 0.4];
  // A second iris colour applies to one side only; after that the face's own colour goes before
  // the look's, and the derived brown comes last.
  const iris = (side > 0 && face.otherIris) || face.iris || look.iris || irisOf(face);
  return (
    fill(shape, WHITE) +
    clipped(shape, dot(cx, cy, round, iris) + dot(cx, cy, round * 0.56, '#140C16')) +
    dot(cx + round * 0.34, cy - round * 0.36, round * 0.24, '#FFFFFF') +
    line(upper, ink, bold) +
    lash(oy - 2, -14)
  );
}

/** One sees brows on any skin. */
export const browTone = ({ hairColour, skin }: Face) =>
  deepened(hairColour, unlike(hairColour, skin) < 0.2 ? 0.36 : 0.12);

function brow(form: Form, side: 1 | -1, face: Face, { brow: [tilt, lift], lids, lips }: Mien): string {
  const [x, y] = eyeAt(form, side);
  const { thick, arch, long, high } = brows[form.look.brows];
  const wide = eyeSize(form) * 1.14 * long;
  // Whoever winks or smirks has one brow higher than the other.
  const raised = side < 0 ? (lids === 'wink' ? 14 : lips === 'smirk' ? -16 : 0) : 0;
  // Smaller y is higher, so a positive lift raises the brow, while the 14 of a wink lowers it
  // towards the closed eye.
  const top = y - 62 - high * 10 - lift * 0.8 + raised;
  const width = 8 + 8 * thick;
  // Runs from the nose outwards and thins to half its width. A tilt of 20 puts the inner end 15
  // higher and the outer end 8 lower, which looks worried; a negative one looks angry.
  return fill(
    stroke([
      [x - side * wide, top - tilt * 0.75 + 6, width],
      [x, top - 7 * arch - tilt * 0.1, width],
      [x + side * wide, top + tilt * 0.4 + 9, width * 0.5],
    ]),
    browTone(face),
  );
}

/** Each nose as one line or one shape, around the place where it ends. */
const NOSES: Record<NoseName, readonly [d: string, isShape?: boolean]> = {
  straight: ['M2 -84L22 -12Q24 4 -10 4'],
  fine: ['M8 -30Q24 2 -8 2'],
  button: ['M-20 -8Q0 14 20 -8'],
  snub: ['M-20 -4Q8 16 24 -12Q24 -24 14 -30'],
  broad: ['M-42 -16Q-44 8 -18 2Q0 14 18 2Q44 8 42 -16'],
  flat: ['M-32 -4Q0 16 32 -4'],
  hooked: ['M-8 -100C22 -78 46 -34 32 -8Q18 8 -10 2'],
  roman: ['M-2 -104C16 -84 28 -40 26 -14Q24 4 -12 4'],
  long: ['M-2 -118L20 -2Q20 16 -16 14'],
  pointed: ['M-4 -88L46 -8L2 4'],
  bulb: ['M-40 -22C-40 -66 46 -66 46 -20C46 22 -40 22 -40 -22Z', true],
  potato: ['M-58 -28C-58 -86 64 -86 64 -26C64 30 -58 30 -58 -28Z', true],
  beak: ['M0 -98C44 -92 84 -30 62 8C48 -4 26 -4 6 6'],
};

function nose(form: Form, skin: string): string {
  const { look, aside, chin, on } = form;
  // Half spectacles sit low, and leave room for a small one.
  const isLow = look.glasses === 'half';
  const [d, isShape] = NOSES[isLow ? 'snub' : look.nose];
  const [x, y] = on(aside * 1.5, 0.28 + chin * 0.13 + (isLow ? 0.1 : 0));
  const size = look.shape === 'small' ? 0.8 : 1;
  // Noses are drawn for a head turned towards positive x, so a turn the other way mirrors them.
  const at = `translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${aside < 0 ? -size : size} ${size})`;
  const drawn = `<g transform="${at}">${isShape ? fill(d, dimmed(mix(skin, '#E8604A', 0.16), 0.1)) : line(d, dimmed(skin, 0.42), 12)}</g>`;
  // Any others lie over its upper part.
  const [, bridge] = eyeAt(form, 1);
  // The clip begins 20 below the eyes and is measured in the picture, not in the nose's own scale,
  // because it goes around the group that is already moved.
  return look.glasses && !isLow ? clipped(`M-500 ${(bridge + 20).toFixed(1)}H1500V1500H-500Z`, drawn) : drawn;
}

function mouth(form: Form, face: Face, mien: Mien): string {
  const { look, aside, chin, on } = form;
  const { full, wide } = lips[look.lips];
  const isBelow = look.beard === 'moustache' || look.beard === 'handlebar';
  const [x, y] = on(aside * 1.1, chin * (isBelow ? 0.79 : 0.71) + (look.mouth ?? 0));
  // Wide lips of 1 on a head with edge(0.5) at 0.9 give 78; broader heads stop at 1.1 times that.
  const half = 78 * (0.62 + 0.38 * wide) * Math.min(1.1, form.edge(0.5) + 0.1);
  // Within a big beard the line is reddish, since it lies on hair there and not on skin.
  const dark =
    look.beard === 'full' || look.beard === 'long' || look.beard === 'braided'
      ? mix(face.skin, '#D8483E', 0.34)
      : inked(face.skin);
  const paint = look.paint ?? face.lipstick;
  const red = paint ?? mix(face.skin, '#B02A3C', 0.5);
  // Mouths are drawn about 74 to each side and stretched only sideways, so a wide mouth does not
  // open farther.
  const at = (drawing: string) =>
    `<g transform="translate(${x.toFixed(1)} ${y.toFixed(1)}) scale(${(half / 74).toFixed(3)} 1)">${drawing}</g>`;
  // Teeth and tongue are larger than the opening and are cut to it, so a new mouth needs only a
  // rough shape for its teeth.
  const open = (d: string, teeth: string) =>
    at(fill(d, '#6A1428') + clipped(d, fill(teeth, WHITE) + dot(0, 66, 34, '#E8606A')));
  // Full lips are a shape of their own, below the line that tells the feeling.
  const lip = (d: string) => (paint || (look.isLashed && full > 0.6) ? fill(d, red) : '');
  const curve = (d: string) => line(d, dark, 12);
  // Functions, so that only the chosen mouth is built. Lip colour shows just in those that call
  // lip(): smile, smirk, line, small and frown.
  const drawn: Record<Mien['lips'], () => string> = {
    smile: () =>
      at(
        lip('M-56 -4C-30 -14 -10 -16 0 -8C10 -16 30 -14 56 -4C30 40 -30 40 -56 -4Z') +
          curve('M-70 -14C-40 22 40 22 70 -14'),
      ),
    smirk: () => at(lip('M-44 4C-20 -12 20 -12 52 -6C30 34 -20 34 -44 4Z') + curve('M-54 4C-20 18 36 14 66 -22')),
    line: () =>
      at(lip('M-46 0C-26 -16 -8 -18 0 -10C8 -18 26 -16 46 0C26 26 -26 26 -46 0Z') + curve('M-52 0C-20 8 20 8 52 0')),
    small: () => at(lip('M-30 0C-14 -16 14 -16 30 0C14 22 -14 22 -30 0Z') + curve('M-32 2Q0 10 32 -2')),
    pout: () => at(curve('M-40 10C-16 -8 18 -6 44 6') + line('M-14 30H16', dark, 9)),
    wave: () => at(curve('M-58 8Q-40 -14 -20 4T20 4T58 0')),
    frown: () => at(lip('M-46 10C-24 -22 24 -22 46 10C20 24 -20 24 -46 10Z') + curve('M-60 20C-30 -14 30 -14 60 20')),
    round: () => at(fill('M0 -36C36 -36 36 46 0 46C-36 46 -36 -36 0 -36Z', '#6A1428')),
    grin: () => open('M-80 -24C-30 -8 30 -8 80 -24C70 50 -70 50 -80 -24Z', 'M-90 -40H90V12C40 24 -40 24 -90 12Z'),
    laugh: () => open('M-84 -30C-30 -16 30 -16 84 -30C80 84 -80 84 -84 -30Z', 'M-90 -40H90V-2C40 8 -40 8 -90 -2Z'),
    shout: () => open('M-62 -30C-20 -44 20 -44 62 -30C74 74 -74 74 -62 -30Z', 'M-90 -50H90V-8C40 -16 -40 -16 -90 -8Z'),
    wail: () => open('M-64 40C-60 -46 60 -46 64 40C30 24 -30 24 -64 40Z', 'M-90 -50H90V-8C40 -16 -40 -16 -90 -8Z'),
    gum: () => at(dot(16, 6, 62, '#FF8AC0') + line('M-14 -18q12 -20 32 -22', '#FFFFFF', 11)),
  };
  return drawn[mien.lips]();
}

/** Cheeks as plain dots: on children, and on whoever is glad. */
function cheeks(form: Form, face: Face, mien: Mien): string {
  const { look, aside, on } = form;
  // A blush set in the look wins even when it is 0, which is how a child can be drawn without red
  // cheeks.
  const glow = look.blush ?? (face.build === 'child' ? 0.8 : mien.blush ? 0.6 : 0);
  const at = (side: number, x: number, y: number) => on(side * x + aside, 0.42 + y);
  const spots = face.freckles
    ? sides
        .flatMap(side =>
          [
            [0.5, 0],
            [0.66, -0.03],
            [0.58, 0.09],
          ].map(([x, y]) => dot(...at(side, x!, y! - 0.06), 7, mix(face.skin, '#A8481E', 0.6))),
        )
        .join('')
    : '';
  // Freckles do not depend on the glow, so they remain when the cheeks are too pale to draw.
  if (glow < 0.3) return spots;
  return sides.map(side => dot(...at(side, 0.6, 0), 44, mix(face.skin, '#F0483E', 0.2 + glow * 0.08))).join('') + spots;
}

/** Age is two lines. */
const years = ({ look, aside, chin, on }: Form, skin: string) =>
  look.age < 0.5 || look.beard
    ? ''
    : sides
        .map(side => {
          const [x, y] = on(aside + side * 0.5, chin * 0.52);
          return line(`M${x} ${y}q${side * 22} 26 ${side * 12} 60`, dimmed(skin, 0.34), 8);
        })
        .join('');

const TEAR = '#8AD4FF';
function drops(form: Form, { tears, sweat }: Mien): string {
  // The tip is 2r above the given point and the round end 1.2r below it: a tear of 20 is 64 high.
  const drop = ([x, y]: [number, number], r: number) =>
    fill(
      `M${x} ${y - r * 2}C${x + r * 1.6} ${y} ${x + r} ${y + r * 1.2} ${x} ${y + r * 1.2}C${x - r} ${y + r * 1.2} ${x - r * 1.6} ${y} ${x} ${y - r * 2}Z`,
      TEAR,
    );
  return (
    (tears
      ? sides
          .map(side => {
            const [x, y] = eyeAt(form, side);
            return drop([x + side * 20, y + 84], 20);
          })
          .join('')
      : '') + (sweat ? drop(form.on(-0.74, -0.34), 19) : '')
  );
}

/** Everything on a face that tells who somebody is and what they feel. */
export const features = (form: Form, face: Face, mien: Mien, isOpen: (side: 1 | -1) => boolean) => {
  // A covered side loses its eye and brow together. Nose and brows follow the eyes so that they
  // lie over them, and drops come last, over everything else.
  const shown = sides.filter(isOpen);
  return {
    below: cheeks(form, face, mien) + years(form, face.skin),
    above:
      mouth(form, face, mien) +
      shown.map(side => eye(form, side, face, mien)).join('') +
      nose(form, face.skin) +
      (face.hasNoBrows ? '' : shown.map(side => brow(form, side, face, mien)).join('')) +
      drops(form, mien),
  };
};
