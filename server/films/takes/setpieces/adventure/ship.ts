/*
 * Builds the drawing of a sailing ship as one string from a Rig, without keeping any state: the
 * same Rig gives the same picture. What moves, the bellies of the sails and the flags, is a sine
 * of now, so a caller animates her by passing a later time. The function galleon picks the
 * colours, hangs two sails from sailOf on each mast, and joins the parts from back to front, with
 * the hull last to hide the feet of the masts.
 */
import { mix as blend, shade } from '../../../../../art/lib/colour';
import { disc, fill, line, many, place, rect, shine, times } from '../../kit';

/** A ship with three masts, seen from her side: her bow is at the right, 0, 0 is the water below her middle, and she is 1000 long. */

export interface Rig {
  /** In seconds: her flags and sails move. */
  now: number;
  isPirate?: boolean;
  /** Nobody has mended anything for a hundred years. */
  isTorn?: boolean;
  /** The colour of her lanterns. */
  lamps?: string;
  /** How far her guns are out, from 0 to 1. */
  guns?: number;
  /** Her sails as they were painted. */
  cloth?: string;
  /** Her main mast is broken so far. */
  broken?: number;
}

/**
 * From the stern to the bow. The middle one is the main mast, and galleon finds it by its index 1,
 * so the order matters.
 */
const MASTS = [
  { x: -250, high: 560, wide: 190 },
  { x: 20, high: 690, wide: 236 },
  { x: 270, high: 570, wide: 196 },
] as const;

/**
 * The sail hangs from 0, 0 in the middle of its yard down to y high. A different seed shifts the
 * phase, so that the sails do not swell together.
 */
function sailOf(wide: number, high: number, { now, isTorn, cloth = '#F2E6CC' }: Rig, seed: number) {
  const belly = 46 + 9 * Math.sin(now * 2.3 + seed);
  // The foot is wider than the yard: for a width of 200, half is 100 and low is 116.
  const [half, low] = [wide / 2, wide * 0.58];
  // Either foot carries on from the right corner and ends at the left one, as the outline needs.
  // The torn one is a zigzag of seven points, the odd ones 64 up and the even ones 2 to 18 down.
  const foot = isTorn
    ? times(7, i => `L${low - (i * low * 2) / 6 - 8} ${high + (i % 2 ? -64 : 10 + 8 * Math.sin(now * 4 + i + seed))}`)
    : `Q${belly * 0.7} ${high - 34} ${-low} ${high}`;
  // Both sides bend to the right, the left one by three quarters of the belly, which makes the
  // wind come from astern.
  const shape = `M${-half} 0H${half}Q${half + belly} ${high * 0.5} ${low} ${high}${foot}Q${-half + belly * 0.75} ${high * 0.5} ${-half} 0Z`;
  return (
    fill(shape, cloth) +
    fill(
      `M${-half} 0H${-half * 0.2}Q${-half * 0.2 + belly * 0.7} ${high * 0.5} ${-low * 0.3} ${high * 0.84}L${-low} ${high - (isTorn ? 40 : 0)}Q${-half + belly * 0.75} ${high * 0.5} ${-half} 0Z`,
      shade(cloth, 0.22),
      { opacity: 0.6 },
    ) +
    (isTorn
      ? many(3, seed + 4, ({ between }) => {
          // The holes are dark patches painted on the cloth, kept off its edges so that none
          // sticks out over the sail.
          const [x, y] = [between(-half * 0.5, half * 0.7), between(high * 0.2, high * 0.6)];
          return fill(`M${x} ${y}l26 -14l20 30l-16 44l-34 -18Z`, '#1A2036', { opacity: 0.75 });
        })
      : '') +
    rect(-half - 16, -9, wide + 32, 14, '#4A2E22', 6)
  );
}

const SKULL =
  disc(0, -4, 17, '#F4F0E4', 16) +
  rect(-9, 8, 18, 12, '#F4F0E4', 4) +
  disc(-6, -3, 4.6, '#14141E') +
  disc(7, -3, 4.6, '#14141E') +
  line('M-22 26L22 12M-22 12L22 26', '#F4F0E4', 5);

export function galleon(rig: Rig) {
  // Guns and broken default to 0: no barrels and an upright mast.
  const { now, isPirate, isTorn, lamps, guns = 0, broken = 0 } = rig;
  // Torn wins over pirate for the wood, while the flag still goes by isPirate alone.
  const wood = isTorn ? '#4A4248' : isPirate ? '#6A3E2A' : '#8A5230';
  const [dark, pale, gold] = [shade(wood, 0.4), blend(wood, '#F0C890', 0.32), isTorn ? '#7A7468' : '#E0AE4A'];
  const flag = (x: number, y: number, size: number) =>
    place(
      fill(
        `M0 0Q50 ${-16 + 12 * Math.sin(now * 6)} 100 ${4 * Math.sin(now * 6 + 1)}T170 0V78Q120 ${90 + 10 * Math.sin(now * 6 + 1)} 90 ${76 + 8 * Math.sin(now * 6)}T0 84Z`,
        isPirate ? '#14141E' : '#C83A42',
      ) + (isPirate ? place(SKULL, { x: 76, y: 38, scale: 1.2 }) : rect(0, 30, 160, 20, '#F4EEDC')),
      { x, y, scale: size },
    );
  const masts = MASTS.map(({ x, high, wide }, i) => {
    // Only the main mast falls. It turns about its foot with sails and flag, by -33 when broken is
    // 0.5.
    const down = i === 1 ? broken : 0;
    // The lower sail starts 0.42 of the height down. On the main mast of 690 the upper one runs
    // from -690 to about -470 and the lower one starts at about -400, which leaves a gap between
    // them.
    const upper = high * 0.42;
    return place(
      rect(-9, -high - 70, 18, high + 60, dark, 6) +
        place(sailOf(wide * 0.72, upper * 0.76, rig, i * 2), { y: -high }) +
        place(sailOf(wide, high * 0.46, rig, i * 2 + 1), { y: -high + upper }) +
        (i === 1
          ? flag(8, -high - 74, 0.86)
          : fill(`M8 ${-high - 66}q40 ${8 * Math.sin(now * 7 + i)} 78 12q-40 12 -78 12Z`, '#C83A42')),
      { x, y: -120, turn: -66 * down },
    );
  });
  // The ropes have fixed ends and do not turn with the mast, so they are faded once it has clearly
  // begun to fall.
  const ropes = line(
    'M-250 -650L-440 -210M-250 -650L-60 -150M20 -790L-130 -150M20 -790L200 -150M270 -660L140 -150M270 -660L640 -236M20 -780L270 -650',
    dark,
    4,
    {
      opacity: broken > 0.2 ? 0.3 : 0.8,
    },
  );
  const hull =
    fill(
      'M-500 -330L-486 -60Q-470 40 -380 70H330Q430 10 506 -176L640 -244L636 -262L470 -210Q300 -130 200 -150H-220L-236 -236H-330L-344 -330Z',
      wood,
    ) +
    fill('M-488 -96Q-470 40 -380 70H330Q400 26 446 -52Q200 10 -100 0T-488 -96Z', dark) +
    line('M-490 -150Q-300 -84 -80 -84T300 -96T486 -176', gold, 13) +
    line('M-490 -206L-232 -206M-494 -268H-340', pale, 9) +
    fill('M-500 -330H-344V-346H-512ZM-330 -236H-220V-252H-338ZM-226 -150H204L214 -168H-232Z', pale) +
    [-460, -410, -365].map(x => rect(x - 14, -312, 28, 36, lamps ?? '#FFD87A', 6)).join('') +
    times(7, i => {
      const x = -390 + i * 112;
      // The first six ports are level at -44, and the seventh is at -58 to follow the hull as it
      // rises to the bow.
      const y = -44 - Math.max(0, i - 5) * 14;
      return (
        rect(x - 21, y - 22, 42, 38, '#1A1420', 4) +
        rect(x - 23, y - 34, 46, 12, pale, 3) +
        (guns > 0
          ? rect(x - 9, y - 10, 18, 20 + 26 * guns, '#2A2C38', 7) + disc(x, y + 11 + 26 * guns, 9, '#0E0E16', 6)
          : '')
      );
    }) +
    // Whoever is carved there has seen more seas than anybody aboard.
    fill('M486 -176Q540 -170 560 -214Q566 -236 546 -238Q520 -206 470 -210Z', gold);
  // Without lamps the glass has a plain yellow and no glow around it.
  const lantern = (x: number, y: number) =>
    line(`M${x} ${y + 60}V${y + 22}`, dark, 7) +
    rect(x - 17, y - 22, 34, 46, lamps ?? '#FFD87A', 8) +
    fill(`M${x - 24} ${y - 20}L${x} ${y - 46}L${x + 24} ${y - 20}Z`, dark) +
    (lamps ? shine(x, y, 120, lamps, 0.8) : '');
  // The third lantern, at the bow, is lit only when a lamp colour is given. The masts end at y
  // -130, just below the deck line at -150, so the hull has to come after them.
  return lantern(-478, -400) + lantern(-380, -400) + (lamps ? lantern(420, -250) : '') + masts.join('') + ropes + hull;
}
