/*
 * Holds what can be put on a head, as functions that turn colours into SVG text. Hair comes in up
 * to three parts: what hangs behind the head, what lies over the brow, and what is seen from
 * behind. Only the hanging part is told how the wind swings; the front learns just its strength,
 * and the back of the head nothing but the colour. Hats and cowls are single drawings that go over
 * it. All share one set of measures, so a shape that is moved here has to be checked against the
 * others.
 */
import { shade } from '../../../art/lib/colour';
import { place } from '../../../art/lib/svg';
import { disc, fill, line, rect, times } from '../kit';

/** What is on a head: hair, hats and hoods. 0, 0 is between the eyes, and its top at -110. */

interface Hanging {
  hair: string;
  /** Turned by the wind. */
  blown: (drawing: string, by?: number) => string;
  /**
   * Above 0.35 a mane breaks up into locks, and above 0.4 the locks over the shoulders are left
   * out.
   */
  wind: number;
  /**
   * Counted in whole swings: at 1 the hair is back where it was at 0.
   */
  wave: number;
}
/**
 * Each style has all three, if need be as an empty string, so whoever draws one needn't ask
 * whether a part is there.
 */
export interface Hairdo {
  back: (hanging: Hanging) => string;
  front: (hair: string, wind: number) => string;
  behind: (hair: string) => string;
}

const none = () => '';
/**
 * The outline runs over the crown and back along the hairline, which leaves the face open below
 * it. The pale stroke is a shine that works on any colour.
 */
const hers = (hair: string) =>
  fill('M-96 10Q-112 -130 0 -132Q112 -130 96 10Q84 -30 66 -62Q0 -34 -66 -62Q-84 -30 -96 10Z', hair) +
  line('M-56 -104Q-20 -122 26 -114', '#FFFFFF', 8, { opacity: 0.25 });
/** Over the shoulders, unless the wind has them. */
const locks = (hair: string, wind: number) =>
  hers(hair) +
  (wind > 0.4
    ? ''
    : [-1, 1]
        .map(side =>
          place(fill('M74 -40Q100 -10 96 20Q128 110 106 206Q84 214 66 186Q88 100 78 20Z', hair), { flip: side < 0 }),
        )
        .join(''));
const his = (hair: string) =>
  fill('M-94 -8Q-108 -128 -10 -132Q106 -140 94 -8L82 -40Q60 -46 52 -74Q10 -48 -40 -62L-50 -46Q-78 -50 -82 -36Z', hair) +
  line('M-50 -106Q-20 -122 26 -114', '#FFFFFF', 8, { opacity: 0.25 });
/**
 * Closed all round, with no gap for a face, and down to 84 below the eyes.
 */
const nape = (hair: string) =>
  fill('M-94 0Q-108 -132 0 -134Q108 -132 94 0Q90 70 40 84H-40Q-90 70 -94 0Z', hair) +
  times(3, i => line(`M${-36 + i * 36} -112Q${-52 + i * 52} -40 ${-40 + i * 40} 66`, '#FFFFFF', 6, { opacity: 0.14 }));
/** Locks that hang from the back of a head to so far below the eyes, and stream in the wind. */
const mane =
  (long: number, wide = 1) =>
  ({ hair, blown, wind, wave }: Hanging) => {
    // In the wind each lock goes its own way.
    if (wind > 0.35)
      return times(5, i => {
        // Each lock is about a fifth of a swing ahead of the one before, so they never move as one
        // sheet.
        const bend = 34 * Math.sin((wave + i * 0.21) * 6.283);
        // Later locks are shorter, rooted lower and blown further: with a length of 104 the first
        // reaches 177 and the last 127. That spreads them like a fan.
        return place(
          blown(
            fill(
              `M-46 -30Q${-70 + bend} ${long * 0.7} ${bend * 0.6} ${long * (1.7 - 0.12 * i)}Q${24 + bend} ${long * 0.7} 46 -30Z`,
              i % 2 ? shade(hair, 0.1) : hair,
            ),
            0.82 + i * 0.11,
          ),
          { x: -34 + i * 5, y: -30 + i * 14 },
        );
      });
    // Only a light wind gets here, so the ends sway by 7 at most, and not at all when it is still.
    const flap = 20 * wind * Math.sin(wave * 6.283 + 1);
    // The sway is added to the lower edge alone, while the roots at -50 stay on the head. The
    // strands are within the same drawing, so they are blown along with it.
    return blown(
      fill(
        `M${-98 * wide} -50Q${-124 * wide} ${long * 0.4} ${-84 * wide + flap} ${long * 0.96}Q${-40 + flap} ${long * 0.86} ${-20 + flap} ${long + 8}Q${24 + flap} ${long * 0.84} ${50 + flap} ${long * 0.98}Q${124 * wide} ${long * 0.4} ${98 * wide} -50Z`,
        hair,
      ) +
        line(
          `M-50 20Q-64 ${long * 0.5} ${-44 + flap} ${long * 0.8}M46 20Q62 ${long * 0.5} ${34 + flap} ${long * 0.8}`,
          '#000000',
          6,
          { opacity: 0.14 },
        ),
      0.9,
    );
  };
/**
 * The discs are 33 apart and 42 high, so they overlap, and they shrink from 25 to 16.2 towards the
 * ribbon. Shading every other one makes them read as plaited.
 */
const plait = (hair: string) =>
  times(5, i => disc(0, 22 + i * 33, 25 - i * 2.2, i % 2 ? shade(hair, 0.12) : hair, 21)) +
  rect(-12, 172, 24, 13, '#E8505A', 4) +
  fill('M-12 184Q-22 216 0 232Q22 216 12 184Z', hair);

/**
 * With satisfies, the entries are checked and their parameters typed, while the names of the
 * styles remain known one by one.
 */
export const HAIRDOS = {
  short: { back: none, front: his, behind: nape },
  bob: { back: mane(104), front: hers, behind: nape },
  long: {
    back: mane(250),
    front: locks,
    // Ends at 250, as far down as the mane that is seen from before.
    behind: hair => nape(hair) + fill('M-92 -10Q-110 150 -74 250H74Q110 150 92 -10Z', hair),
  },
  braids: {
    // The two are blown by different amounts, or they would swing like one piece.
    back: ({ hair, blown }) =>
      [-1, 1].map(side => place(blown(plait(hair), side < 0 ? 1.15 : 0.95), { x: side * 84, y: 16 })).join(''),
    front: hers,
    behind: nape,
  },
  ponytail: {
    // The tie is drawn after the tail and hides its root. The tip moves by 22 times the wind, so
    // by 11 either way at 0.5, on top of what blown does.
    back: ({ hair, blown, wave, wind }) =>
      place(
        blown(fill(`M-22 -10Q-60 90 ${-26 + 22 * wind * Math.sin(wave * 6.283)} 232Q40 150 30 -10Z`, hair), 1.2) +
          disc(0, 0, 20, '#E8505A'),
        { x: -74, y: -74, turn: 34 },
      ),
    front: hers,
    // The tail hangs down the middle here and is darker, or it would be lost against hair of the
    // same colour.
    behind: hair => nape(hair) + fill('M-26 -60Q-46 80 0 220Q46 80 26 -60Z', shade(hair, 0.12)),
  },
  bun: { back: ({ hair }) => disc(-20, -142, 44, hair), front: hers, behind: nape },
  spiky: {
    back: none,
    // The last points of the outline are the fringe; they run back across the forehead and leave
    // the face open.
    front: hair =>
      fill(
        'M-98 4L-126 -44L-100 -58L-122 -112L-76 -106L-76 -164L-30 -130L2 -184L24 -130L74 -166L70 -108L120 -118L100 -60L126 -48L98 4L80 -42L52 -70L20 -40L-6 -72L-40 -42L-66 -66L-84 -36Z',
        hair,
      ) + line('M-50 -112L-30 -122M30 -122L54 -130', '#FFFFFF', 8, { opacity: 0.25 }),
    // Nearly the same spikes, but closed below with points at the neck in place of the fringe.
    behind: hair =>
      fill(
        'M-98 20L-130 -40L-102 -56L-124 -112L-76 -106L-76 -164L-30 -130L2 -184L24 -130L74 -166L70 -108L122 -118L102 -58L128 -44L98 20L70 80L40 50L10 92L-20 54L-56 84Z',
        hair,
      ),
  },
  bald: { back: none, front: none, behind: none },
} satisfies Record<string, Hairdo>;

/** Of cloth that has so many folds as a wizard's, or of iron. */
export const HATS = {
  // The darker strip repeats the right edge of the cone, so both must be changed together. The
  // brim comes after the cone and covers its foot, and the ribbon goes over both.
  wizard: (tone: string) =>
    fill('M-84 -70Q-60 -190 -20 -270Q20 -330 90 -318Q52 -290 60 -240Q70 -160 86 -70Z', tone) +
    fill('M30 -300Q60 -322 90 -318Q52 -290 60 -240Q70 -160 86 -70H30Q44 -190 30 -300Z', shade(tone, 0.25)) +
    fill('M-164 -50Q-90 -96 0 -92Q90 -96 164 -50Q90 -34 0 -40Q-90 -34 -164 -50Z', tone) +
    line('M-84 -82Q0 -104 86 -82', '#E8B84A', 17) +
    fill('M-16 -190L-8 -172L12 -170L-4 -156L2 -136L-16 -148L-34 -136L-28 -156L-44 -170L-24 -172Z', '#F8DC7A'),
  // Takes no tone, as its colours are fixed; one that is passed is ignored.
  straw: () =>
    fill('M-86 -76Q-84 -168 0 -170Q84 -168 86 -76Z', '#F0CE72') +
    fill('M-178 -48Q-90 -104 0 -100Q90 -104 178 -48Q90 -60 0 -62Q-90 -60 -178 -48Z', '#E8BE5A') +
    line('M-84 -92Q0 -112 84 -92', '#D03A3A', 22) +
    line('M-60 -130Q0 -150 60 -130', '#D0A248', 5),
  // Open between the cheek pieces below -40, but for the nose guard, which comes down to -16.
  helmet: (tone: string) =>
    fill('M-98 30Q-112 -140 0 -146Q112 -140 98 30Q60 52 60 -6L50 -40H-50L-60 -6Q-60 52 -98 30Z', tone) +
    fill('M30 -142Q108 -120 98 30Q60 52 60 -6L50 -40H40Q60 -90 30 -142Z', shade(tone, 0.25)) +
    rect(-9, -146, 18, 130, shade(tone, 0.3), 6) +
    fill('M0 -140Q-50 -210 -130 -190Q-90 -160 -60 -120Z', '#D03A46'),
  crown: () =>
    fill('M-80 -76L-96 -160L-46 -118L0 -182L46 -118L96 -160L80 -76Q0 -96 -80 -76Z', '#F4C64A') +
    disc(0, -112, 11, '#D83A4A') +
    disc(-48, -104, 8, '#4A9AE0') +
    disc(48, -104, 8, '#4A9AE0'),
  // Both horns are in one path, mirrored by hand: a change to one side has to be made with the
  // opposite sign on the other.
  horns: (tone: string) =>
    fill('M-96 -40Q-100 -146 0 -148Q100 -146 96 -40Q0 -70 -96 -40Z', tone) +
    fill('M-86 -96Q-160 -110 -158 -196Q-110 -150 -62 -128ZM86 -96Q160 -110 158 -196Q110 -150 62 -128Z', '#F4E8CC') +
    line('M-94 -50Q0 -80 94 -50', '#D8A84A', 15),
  /** A plate on the forehead, and cloth over mouth and nose. */
  band: (tone: string) =>
    fill('M-92 -62Q0 -84 92 -62L90 -30Q0 -50 -90 -30Z', tone) +
    rect(-44, -74, 88, 32, '#C4CEDC', 7) +
    disc(0, -58, 8, '#7E8AA0') +
    fill('M-88 22Q0 40 88 22Q86 66 44 92Q0 118 -44 92Q-86 66 -88 22Z', tone),
  tricorn: (tone: string) =>
    fill('M-150 -70Q-120 -150 0 -160Q120 -150 150 -70Q80 -110 0 -106Q-80 -110 -150 -70Z', tone) +
    line('M-146 -74Q-80 -112 0 -108Q80 -112 146 -74', '#E8C45A', 8) +
    disc(0, -130, 14, '#F4F0E4') +
    line('M-22 -112L22 -146M22 -112L-22 -146', '#F4F0E4', 6),
} satisfies Record<string, (tone: string) => string>;

/** Around all of it; where there is nothing but cloth from behind. */
export const COWLS = {
  // The word none for back means that the face is seen; then the second outline is cut out by
  // evenodd as a gap for the eyes. Any other value is the colour of the closed back, and tone is
  // not used.
  mask: (tone: string, back: string) =>
    back === 'none'
      ? fill(
          'M-94 0Q-104 -130 0 -132Q104 -130 94 0Q94 70 46 100Q0 124 -46 100Q-94 70 -94 0ZM-72 -30Q-76 20 -60 24Q0 34 60 24Q76 20 72 -30Q0 -46 -72 -30Z',
          tone,
          { fillRule: 'evenodd' },
        ) + line('M-60 46Q0 60 60 46', '#000000', 5, { opacity: 0.25 })
      : fill('M-94 0Q-104 -130 0 -132Q104 -130 94 0Q94 70 46 100Q0 124 -46 100Q-94 70 -94 0Z', back),
  // Unlike the mask it keeps its tone from both sides; back decides only whether there is an
  // opening for the face.
  hood: (tone: string, back: string) =>
    fill(
      `M-112 90Q-140 -60 -74 -130Q-10 -186 60 -140Q140 -70 112 90Q70 130 0 130Q-70 130 -112 90Z${back === 'none' ? 'M-70 60Q0 120 70 60Q96 -50 50 -90Q0 -116 -50 -90Q-96 -50 -70 60Z' : ''}`,
      tone,
      { fillRule: 'evenodd' },
    ),
} satisfies Record<string, (tone: string, back: string) => string>;
