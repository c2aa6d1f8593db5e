/*
 * Turns what a face wears on the head into markup in two layers, one to paint behind the head and
 * one before it, with two flags about the hair. Worn names are looked up in a table of drawing
 * functions first and in the shared headdresses second, whose art is scaled down to this head.
 * Pieces are joined in the order of the wear list, so a later one covers an earlier one, and
 * glasses, which belong to the look and not to the wear list, go on last. Pieces that must follow
 * a turned head ask the skull for an x; the others use fixed coordinates, with y growing
 * downwards.
 */
import { type HeaddressName, headdresses } from '../../../art/heads/headdresses';
import type { Face, Wear } from '../../../art/heads/people';
import type { Look } from '../../../art/heads/visage/look';
import { deepened, light, mix, shade } from '../../../art/lib/colour';
import { disc, fill, line } from '../kit';
import { plain } from './plain';
import type { Skull } from './skull';

/** What somebody wears on the head and the face: behind all of the head, and before it. The chin is at 0, 0, the crown at 0, -100. */
interface Gear {
  behind: string;
  before: string;
  /** Hair lies flat under it. */
  isHat: boolean;
  /** No hair is seen, or only what is before the ears. */
  isCovering: boolean;
}

export function gearOf(face: Face, look: Look, skull: Skull): Gear {
  // Names known to neither table are dropped here, such as things worn on the body. Without this,
  // adopted would look up a headdress that does not exist and fail while taking it apart.
  const worn = (face.wear ?? []).filter(name => name in GEAR || name in headdresses);
  const drawn = worn.map(name => {
    // A drawing in GEAR wins over a headdress of the same name. The cast below holds only because
    // the filter has already proved that the name is in one of the two.
    const own = GEAR[name];
    return own ? own(face, skull) : adopted(name as HeaddressName, face);
  });
  return {
    behind: drawn.map(one => one.behind ?? '').join(''),
    before: drawn.map(one => one.before ?? '').join('') + glasses(look, skull),
    isHat: worn.some(name => HATS.has(name) || (name in headdresses && headdresses[name as HeaddressName].isHat)),
    isCovering: worn.some(name => COVERS.has(name)),
  };
}

const GOLD = '#D9A63C';
const LINEN = '#EDE6DA';
const STEEL = '#8C97A8';
const HATS = new Set<string>(
  'cap pointedHat helmet glassHelmet brimmed tricorn tophat hood beanie cook nurse coif turban headscarf visor galea'.split(
    ' ',
  ),
);
/**
 * Some of these, such as wimple, nemes and keffiyeh, have no drawing in GEAR. They count only if
 * headdresses knows them, since gearOf tests the filtered list.
 */
const COVERS = new Set<string>('hood coif wimple headscarf turban visor glassHelmet nemes keffiyeh'.split(' '));

interface Drawn {
  behind?: string;
  before?: string;
}
type Draw = (face: Face, skull: Skull) => Drawn;

/** Those that were drawn for larger heads. */
function adopted(name: HeaddressName, face: Face): Drawn {
  const { behind, before } = headdresses[name];
  // Read the transform from right to left: the middle line x = 512 moves to 0, all shrinks to
  // .127, then it shifts into place. The point between the eyes, 512, 462, lands at -1, -47.8,
  // because 462 * .127 - 106.5 is about -47.8, and that is the height at which glasses are drawn.
  // A layer that is absent stays undefined, and gearOf turns it into nothing.
  const fitted = (drawing: string | undefined) =>
    drawing && `<g transform="translate(-1 -106.5) scale(.127) translate(-512 0)">${plain(drawing)}</g>`;
  return { behind: fitted(behind?.(face)), before: fitted(before(face)) };
}

/** A band around the head. */
const band = (tone: string, low = -68, high = 9) =>
  fill(`M-38 ${low}Q0 ${low - 8} 35 ${low - 2}V${low - high - 2}Q0 ${low - high - 8} -38 ${low - high}Z`, tone);
/**
 * Here wide is half the width, deep the rise above y, and droop how far the tips hang below y. The
 * lower edge sinks by only 0.7 of deep. With 58, -72, 7, 4, as for brimmed, the tips are at -58
 * and 58, -68, the top at -79 and the bottom at -67.1. Hats add it last, so that it covers the
 * lower edge of their crown.
 */
const brim = (tone: string, wide: number, y = -70, deep = 8, droop = 5) =>
  fill(
    `M${-wide} ${y + droop}Q${-wide * 0.5} ${y - deep} 0 ${y - deep}Q${wide * 0.5} ${y - deep} ${wide} ${y + droop}Q${wide * 0.5} ${y + deep * 0.7} 0 ${y + deep * 0.7}Q${-wide * 0.5} ${y + deep * 0.7} ${-wide} ${y + droop}Z`,
    tone,
  );
/** Cloth of a hat takes the colour of the clothes, but for black. */
const feltOf = ({ colour }: Face) => deepened(colour, 0.22);

/**
 * Within one entry the order of the strings is the order of painting: first the body of the piece,
 * then its shaded side, bands and lines. Several entries give a default for trim, so they can be
 * drawn for a face without one.
 */
const GEAR: Partial<Record<Wear, Draw>> = {
  cap: ({ colour }) => ({
    before:
      fill('M-40 -70Q-46 -98 -20 -108Q8 -114 32 -100Q42 -90 38 -72Q0 -82 -40 -70Z', deepened(colour, 0.26)) +
      fill('M-38 -70Q0 -82 37 -72V-78Q0 -88 -39 -78Z', shade(colour, 0.5)) +
      fill('M4 -76Q34 -78 48 -64Q50 -60 44 -60Q28 -70 6 -69Z', shade(colour, 0.62)),
  }),
  beanie: ({ trim = '#B8503E' }) => ({
    before:
      fill('M-39 -66Q-44 -110 0 -113Q42 -110 37 -68Q0 -78 -39 -66Z', trim) +
      fill('M-41 -64Q0 -77 39 -66V-79Q0 -90 -41 -78Z', shade(trim, 0.16)),
  }),
  pointedHat: ({ colour, trim = GOLD }) => ({
    before:
      fill('M-34 -74Q-22 -112 -6 -136Q2 -152 -20 -164Q14 -168 18 -142Q26 -108 34 -76Q0 -86 -34 -74Z', colour) +
      fill('M8 -82Q16 -116 2 -150Q22 -160 18 -142Q26 -108 34 -76Z', shade(colour, 0.2)) +
      fill('M-33 -76Q0 -88 33 -78L31 -87Q0 -96 -30 -86Z', trim) +
      brim(shade(colour, 0.1), 66, -74, 7, 5),
  }),
  crown: ({ trim }) => {
    // Only a trim whose first hex digit is D, E or F, so with much red in it, tints the crown, and
    // three quarters of the result are still gold. A trim like #C86A3A is passed over and gives
    // plain GOLD.
    const tone = trim && /^#[D-F]/i.test(trim) ? mix(trim, GOLD, 0.75) : GOLD;
    return {
      before:
        fill('M-31 -82L-36 -112L-20 -100L-12 -120L0 -103L13 -121L20 -100L35 -113L31 -84Q0 -94 -31 -82Z', tone) +
        fill('M10 -90L13 -121L20 -100L35 -113L31 -84Q22 -89 10 -90Z', shade(tone, 0.16)) +
        fill('M-31 -81Q0 -93 31 -83V-89Q0 -99 -31 -88Z', shade(tone, 0.24)) +
        disc(0, -98, 2.6, '#A8283A'),
    };
  },
  // The plume comes first so that the shell covers its root.
  helmet: ({ trim, plume }) => {
    const tone = trim ? mix(STEEL, trim, 0.3) : STEEL;
    return {
      before:
        (plume ? fill('M-4 -108Q-30 -134 -54 -112Q-62 -92 -50 -74Q-46 -100 -10 -104Z', plume) : '') +
        fill('M-40 -34Q-48 -112 0 -114Q44 -112 39 -62L35 -66Q0 -76 -20 -64Q-30 -52 -28 -28Z', tone) +
        fill('M-40 -34Q-46 -74 -34 -98Q-32 -70 -20 -64Q-30 -52 -28 -28Z', shade(tone, 0.22)) +
        line('M-30 -70Q0 -84 38 -66', light(tone, 0.3), 2.4),
    };
  },
  // Unlike the helmet, the shell goes down over the chin to about y = 4, so the face is hidden.
  // The dark slit and the bars must therefore come after it.
  visor: ({ plume, trim }) => {
    const tone = trim ? mix(STEEL, trim, 0.2) : STEEL;
    return {
      before:
        (plume ? fill('M-4 -108Q-30 -134 -54 -112Q-62 -92 -50 -74Q-46 -100 -10 -104Z', plume) : '') +
        fill('M-40 -20Q-50 -112 0 -114Q46 -112 42 -50Q40 -14 22 4Q0 10 -20 2Q-34 -6 -40 -20Z', tone) +
        fill('M-12 -50L43 -52Q42 -46 41.5 -42L-12 -41Z', '#14121C') +
        fill('M-40 -20Q-48 -80 -28 -102Q-24 -50 -20 2Q-34 -6 -40 -20Z', shade(tone, 0.24)) +
        line('M14 -30V-4M24 -30V-8M4 -30V-4', '#2A2834', 2),
    };
  },
  galea: ({ plume = '#A8382E' }) => ({
    behind: fill('M-8 -112Q-52 -134 -60 -84Q-62 -58 -48 -44Q-44 -92 -6 -106Z', shade(plume, 0.2)),
    before:
      fill('M-12 -112Q4 -146 34 -120Q44 -106 38 -96Q20 -114 -10 -108Z', plume) +
      fill('M-40 -28Q-48 -110 0 -112Q42 -110 38 -70Q0 -82 -20 -68Q-32 -54 -26 -22Z', '#C49A4A') +
      fill('M-40 -28Q-46 -74 -33 -97Q-31 -72 -20 -68Q-32 -54 -26 -22Z', '#96702E') +
      line('M-34 -72Q0 -88 40 -70', '#E6C47A', 3),
  }),
  // The big discs belong behind the head. In front there are only streaks of shine and the collar,
  // so the face stays visible inside the glass.
  glassHelmet: ({ trim = '#C86A3A' }) => ({
    behind: disc(0, -50, 62, '#DDE4EC', 64) + disc(2, -50, 54, mix('#2A3448', trim, 0.1), 56),
    before:
      fill('M-46 -84Q-30 -106 -4 -108Q-28 -96 -38 -70Z', '#FFFFFF', { opacity: 0.55 }) +
      line('M52 -62Q54 -22 24 2', '#FFFFFF', 2.4, { opacity: 0.3 }) +
      fill('M-50 -8Q0 22 50 -8L46 14Q0 34 -46 14Z', '#C9D2DC') +
      fill('M-50 -8Q0 22 50 -8L49 0Q0 28 -49 0Z', trim),
  }),
  brimmed: face => {
    const tone = feltOf(face);
    return {
      before:
        fill('M-34 -72Q-36 -110 -16 -112Q0 -104 14 -112Q34 -110 33 -74Q0 -84 -34 -72Z', tone) +
        fill('M-34 -74Q0 -86 33 -76V-85Q0 -95 -34 -84Z', shade(tone, 0.46)) +
        brim(shade(tone, 0.12), 58, -72, 7, 4),
    };
  },
  // The last line repeats the upper edge of the brim point for point. Whoever changes one path has
  // to change the other.
  tricorn: face => {
    const tone = deepened(face.colour, 0.4);
    return {
      before:
        fill('M-33 -74Q-30 -106 0 -108Q30 -106 32 -76Z', shade(tone, 0.2)) +
        fill('M-58 -76Q-46 -108 -4 -98Q40 -108 56 -78Q30 -72 0 -66Q-30 -70 -58 -76Z', tone) +
        line('M-58 -76Q-46 -108 -4 -98Q40 -108 56 -78', face.trim ?? GOLD, 2.4),
    };
  },
  tophat: ({ colour }) => {
    // Four fifths are near black, so the clothes give only a hint of their colour.
    const tone = mix(colour, '#16121C', 0.8);
    return {
      before:
        fill('M-30 -76L-34 -142Q0 -150 34 -142L30 -78Q0 -88 -30 -76Z', tone) +
        fill('M-30 -78Q0 -90 30 -80V-90Q0 -100 -31 -89Z', shade('#7A2A38', 0.1)) +
        brim(shade(tone, 0.2), 48, -76, 6, 3),
    };
  },
  hood: ({ colour }) => ({
    behind: fill('M-50 6Q-62 -112 0 -126Q56 -114 50 6Z', shade(colour, 0.42)),
    before:
      fill(
        'M-52 12Q-66 -70 -44 -104Q-20 -130 6 -126Q44 -116 46 -66Q48 -30 40 6Q38 -60 26 -84Q2 -98 -20 -84Q-34 -66 -34 -30Q-34 0 -24 14Z',
        colour,
      ) + fill('M-52 12Q-66 -70 -44 -104Q-30 -118 -16 -123Q-44 -90 -42 -40Q-42 0 -34 13Z', shade(colour, 0.2)),
  }),
  cook: () => ({
    before:
      fill('M-32 -74Q-52 -92 -44 -116Q-34 -136 -14 -130Q0 -146 18 -131Q42 -134 46 -112Q48 -92 32 -76Z', '#F4F0EA') +
      fill('M12 -78Q24 -100 18 -131Q42 -134 46 -112Q48 -92 32 -76Z', '#DDD8DE') +
      fill('M-33 -70Q0 -82 33 -72V-86Q0 -96 -33 -84Z', '#E6E1E2'),
  }),
  // The second path is a cross of 18 by 18 around 0, -107. It takes the trim, except for one exact
  // blue, which is replaced by red; the comparison is of strings, so the same blue in small
  // letters would be kept.
  nurse: ({ trim = '#A83A3A' }) => ({
    before:
      fill('M-24 -90L-30 -114Q0 -124 28 -114L24 -92Q0 -100 -24 -90Z', '#F4F0EA') +
      fill('M-3 -116H3V-110H9V-104H3V-98H-3V-104H-9V-110H-3Z', trim === '#5A9AC0' ? '#B8343A' : trim),
  }),
  veil: () => ({
    behind: fill('M-42 -76Q-30 -112 2 -112Q34 -110 40 -76Q60 20 52 110Q0 130 -66 110Q-64 10 -42 -76Z', '#F4F0F2', {
      opacity: 0.82,
    }),
    before: line('M-32 -88Q0 -102 32 -90', '#FBF8F4', 5),
  }),
  // The second subpath of the linen is the opening for the face, which evenodd leaves unfilled.
  // The coloured cloth is painted after the linen and frames it.
  coif: ({ colour }) => ({
    behind: fill('M-46 -70Q-40 -116 0 -118Q42 -114 44 -66Q52 -10 58 44H-66Q-54 -10 -46 -70Z', deepened(colour, 0.3)),
    before:
      fill(
        'M-38 -60Q-36 -102 0 -103Q36 -101 36 -58Q36 -20 20 4Q32 16 34 26H-36Q-32 14 -22 4Q-36 -20 -38 -60ZM-26 -56Q-26 -20 -8 0Q4 6 16 -1Q30 -20 29 -56Q26 -84 2 -84Q-22 -84 -26 -56Z',
        LINEN,
        { fillRule: 'evenodd' },
      ) + fill('M-48 -40Q-52 -116 0 -118Q46 -114 44 -44L38 -52Q38 -98 2 -98Q-36 -98 -38 -50Z', deepened(colour, 0.14)),
  }),
  headscarf: ({ trim = '#B8503E' }) => ({
    behind: fill('M-44 -60Q-40 -108 0 -110Q40 -108 40 -60Q46 0 30 22H-44Q-52 -10 -44 -60Z', shade(trim, 0.2)),
    before: fill(
      'M-43 -20Q-52 -108 0 -110Q44 -108 40 -50Q40 -14 22 10Q0 26 -34 18Q-40 4 -43 -20ZM-28 -52Q-28 -16 -6 2Q6 6 16 0Q30 -18 29 -54Q26 -84 0 -84Q-24 -82 -28 -52Z',
      trim,
      { fillRule: 'evenodd' },
    ),
  }),
  turban: ({ trim = '#C8803A' }) => ({
    before:
      fill('M-42 -64Q-54 -104 -10 -118Q36 -120 44 -86Q44 -72 37 -66Q0 -88 -42 -64Z', trim) +
      line('M-42 -76Q-6 -116 36 -106M-44 -88Q-20 -70 40 -78M-30 -108Q10 -92 42 -92', shade(trim, 0.2), 2.4),
  }),
  horns: () => ({
    before:
      fill('M-26 -90Q-50 -104 -48 -134Q-34 -116 -14 -100Z', '#4A3A3A') +
      fill('M24 -92Q46 -106 46 -134Q32 -118 12 -101Z', '#5E4A48'),
  }),
  halo: () => ({ before: line('M-30 -124Q0 -114 30 -124Q0 -134 -30 -124', '#F6D88A', 4) }),
  headphones: ({ trim = '#D8D2C8' }) => ({
    before:
      line('M-35 -52Q-42 -112 0 -112Q36 -110 37 -60', '#2A2632', 5) +
      disc(-33, -46, 9, shade(trim, 0.2), 13) +
      disc(-35, -46, 6, trim, 10),
  }),
  // Five petals stand 6 away from -30, -80, and 1.257 is a fifth of a full circle in radians. The
  // first is at -24, -80, the second at about -28.1, -74.3. The golden middle comes last, over
  // their inner ends.
  flower: ({ trim = '#E8A0A0' }) => ({
    before:
      [0, 1, 2, 3, 4].map(i => disc(-30 + 6 * Math.cos(i * 1.257), -80 + 6 * Math.sin(i * 1.257), 5, trim)).join('') +
      disc(-30, -80, 3.4, GOLD),
  }),
  // Seen from the side there is one eye hole, otherwise two. The holes run in the same direction
  // as the outline, so without evenodd they would be filled and the eyes covered.
  mask: ({ trim = '#2A2036' }, { isAside }) => ({
    before: fill(
      isAside
        ? 'M-2 -52Q20 -62 31 -60L30 -42Q20 -34 8 -38Q0 -42 -2 -52ZM17 -50Q22 -54 27 -50Q22 -46 17 -50Z'
        : 'M-30 -56Q0 -66 33 -57Q32 -40 20 -37Q12 -36 8 -42Q2 -36 -8 -36Q-28 -38 -30 -56ZM-12 -48Q-6 -53 1 -48Q-6 -43 -12 -48ZM13 -48Q19 -53 24 -48Q19 -43 13 -48Z',
      mix(trim, '#1E1A2A', 0.5),
      { fillRule: 'evenodd' },
    ),
  }),
  eyepatch: ({ markSide }, skull) => {
    // Uses the same angles as the lenses of the glasses, so the patch moves with the eye when the
    // head turns. Any markSide but 'left', even none, means the other eye. From the side only one
    // eye is seen, and the side of the mark no longer matters.
    const x = skull.isAside ? 23 : skull.at(markSide === 'left' ? 25 : -25, -48);
    return {
      before:
        line(`M${x} -52L${skull.at(-78, -66)} -62M${x} -52L${skull.at(56, -74)} -76`, '#1A1420', 2) +
        fill(`M${x - 9} -54H${x + 9}Q${x + 9} -40 ${x} -38Q${x - 9} -40 ${x - 9} -54Z`, '#1A1420'),
    };
  },
  scar: ({ skin, markSide }, skull) => {
    const x = skull.at(markSide === 'left' ? 30 : -32, -36);
    return { before: line(`M${x - 2} -42L${x + 4} -24`, mix(skin, '#8A2430', 0.5), 2) };
  },
  bandage: () => ({
    before:
      fill('M-38 -76Q0 -90 35 -80L36 -66Q0 -76 -38 -60Z', '#F2ECE4') +
      line('M-37 -70Q0 -84 35 -74', '#D2C8C4', 1.4) +
      disc(16, -76, 4, '#B8343A', 3, { opacity: 0.8 }),
  }),
  goggles: ({ trim = '#B8803A' }, skull) => ({
    before:
      band('#3A2C28', -76, 6) +
      [-24, 24]
        .map(degrees => {
          // The lenses sit on the forehead, at -81, well above the eyes at about -48. Their x
          // comes from the skull, while the band beneath them does not move.
          const x = skull.at(degrees, -80);
          return (
            disc(x, -81, 11, trim, 10) + disc(x, -81, 7.6, '#3A5A6A', 7) + line(`M${x - 4} -84l4 -2`, '#FFFFFF', 1.6)
          );
        })
        .join(''),
  }),
};

function glasses({ glasses: kind, rim, isShaded }: Look, skull: Skull) {
  if (!kind) return '';
  const [glass, fillOpacity] = isShaded ? ['#14101C', 0.92] : ['#FFFFFF', 0.16];
  const tone = rim ?? '#241A22';
  const at = skull.isAside ? [24] : [skull.at(-25, -48), skull.at(25, -48)];
  // The second lens narrows as the head turns, but never below half. At a turn of 0 it is about
  // 9.57 wide from its middle, nearly the same as the first; at 34 it is about 5.4, and from about
  // 38 on it stays at 4.8.
  const sizes = skull.isAside ? [5] : [9.6, 9.6 * Math.max(0.5, Math.cos(((25 + skull.turn) * Math.PI) / 180) * 1.1)];
  // It is enough that the kind contains one of these words. Every other kind gets round lenses.
  const isSquare = /square|cat|large/.test(kind);
  const lens = (x: number, r: number) =>
    isSquare
      ? fill(
          `M${x - r} -56H${x + r}V-43Q${x + r} -40 ${x + r - 3} -40H${x - r + 3}Q${x - r} -40 ${x - r} -43Z`,
          glass,
          {
            fillOpacity,
            stroke: tone,
            strokeWidth: 2,
          },
        )
      : disc(x, -48, r, glass, 9, { fillOpacity, stroke: tone, strokeWidth: 1.8 });
  // From the side, the arm starts at 19, which is the lens at 24 less its size of 5, so these
  // numbers belong together. Otherwise one path draws both the bridge, between the inner edges,
  // and the arm to the far left; it needs two places and two sizes, which exist only in that case.
  return (
    at.map((x, i) => lens(x, sizes[i]!)).join('') +
    (skull.isAside
      ? line('M19 -49L-6 -50', tone, 1.8)
      : line(
          `M${at[0]! + sizes[0]!} -49Q${(at[0]! + at[1]!) / 2} -52 ${at[1]! - sizes[1]!} -49M${at[0]! - sizes[0]!} -50L${skull.at(-78, -50)} -52`,
          tone,
          1.8,
        ))
  );
}
