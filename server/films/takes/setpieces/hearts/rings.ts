/*
 * Tells of a ring that gets lost and draws the ring and its box for others too. isLost decides
 * from the words and the figures whether this is such a scene, and losing then plays it. Either a
 * thief comes, takes the ring and carries it off, or the ring flies in an arc into what trap has
 * drawn. The point gem follows the ring through both, and the hands and the glitter go by it.
 * Asking, loss, shock and laughter follow each other by fixed shares of the scene.
 */
import { isWinged, onWing } from '../../deeds/animals/bodies';
import { disc, done, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { steam, TOP } from '../home/furnishings';
import { clockOf, going, isUpright, seenAs, shown } from '../kit';
import { beakOf } from '../mishaps/thieves';

/** What is small and dear, and not where it was: a gull has it, or the canal, or the soup. */

/** As small as it is on a finger, and it glitters. */
export const ring = ([x, y]: Point, clock: number, size = 1) => {
  // Goes from 0.2 to 1.2, so the arms of the glitter are between about 5 and 31 long. They are
  // drawn outside of place and keep that length at any size.
  const glint = 0.7 + 0.5 * Math.sin(clock * 6);
  return (
    place(
      disc(0, 0, 10, 'none', 10, { stroke: '#F4C034', strokeWidth: 5 }) +
        fill('M-9 -16L0 -9L9 -16L5 -23H-5Z', '#E6FBFF'),
      { x, y, scale: size },
    ) +
    line(
      `M${x} ${y - 22 - 26 * glint}V${y - 22 + 26 * glint}M${x - 26 * glint} ${y - 22}H${x + 26 * glint}`,
      '#FFFFFF',
      4,
      { opacity: 0.9 },
    )
  );
};
export const box = ([x, y]: Point, isOpen: boolean) =>
  place(
    (isOpen
      ? fill('M-26 -18L-20 -58H24L26 -18Z', '#B02A4E') + fill('M-18 -22L-14 -50H18L19 -22Z', '#FFF1F4')
      : rect(-26, -34, 52, 18, '#B02A4E', 5)) + rect(-27, -20, 54, 26, '#8A1E3A', 5),
    { x, y },
  );

const FALLS = /\b(?:drops?|dropped|falls?|rolls?|slips?|sinks?|loses|lost|lands?|plops?|bounces)\b/i;
const SOUP = /\b(?:soup|stew|curry|pasta|spaghetti|salad|cake|coffee|champagne|wine|fondue|glass)\b/i;
const WET = /\b(?:canal|river|lake|sea|ocean|water|pond|fountain|harbou?r|waterfall|pool|toilet)\b/i;

/** Birds that come alone have come for the ring. */
const thiefIn = ({ by, to }: Scene) =>
  to.slice(1).find(one => !one.isPerson) ??
  (by[0]!.isPerson ? to.find(one => !one.isPerson && isWinged(one)) : undefined);
/** Whether that is told of a ring. */
export const isLost = (scene: Scene) => {
  // The word ring has to be there in each case. Then a thief is enough, or a word for falling; but
  // "falls in love" must not count as a fall, so without a thief that text is no loss.
  const { told = '' } = scene.beat;
  return /\brings?\b/i.test(told) && (thiefIn(scene) !== undefined || (FALLS.test(told) && !/\bin love\b/i.test(told)));
};

/** Where it falls: a bowl on a table, water before their feet, or the grate in the street. */
function trap(told: string, clock: number, wet: number): { at: Point; behind: string; before: string } {
  // Soup is tried before water, so "a glass of water" gives the table with the bowl.
  if (SOUP.test(told))
    return {
      at: [0, TOP - 44],
      behind: '',
      before:
        rect(-150, TOP, 300, 26, '#FFF8EA', 10) +
        fill(`M-136 ${TOP + 26}H136L150 60H-150Z`, '#E8604A') +
        times(4, i => fill(`M${-100 + i * 60} ${TOP + 26}h22l6 ${34 - TOP}h-34Z`, '#C8483A', { opacity: 0.6 })) +
        disc(0, TOP - 52, 94, '#E8943A', 20) +
        fill(
          `M-98 ${TOP - 54}Q-88 ${TOP + 2} 0 ${TOP + 4}Q88 ${TOP + 2} 98 ${TOP - 54}Q0 ${TOP - 22} -98 ${TOP - 54}Z`,
          '#FFFFFF',
        ) +
        steam(clock, 40, TOP - 80, 0.8),
    };
  const isWet = WET.test(told);
  // Three rings widen from 30 to 220 and fade as they go. With wet at 0 they cannot be seen, so
  // the water stays smooth until the ring has fallen in.
  const rings = times(3, i => {
    const own = (clock * 0.5 + i / 3) % 1;
    return disc(30, 128, 30 + 190 * own, 'none', 8 + 40 * own, {
      stroke: '#FFFFFF',
      strokeWidth: 6,
      opacity: wet * (1 - own),
    });
  });
  // The point at is where the ring lands, and what it lands in is drawn to fit it. The bars of the
  // grate get shorter towards the sides, from 28 in the middle to 16 at the ends, to stay inside
  // the round rim.
  return {
    at: [30, isWet ? 122 : 74],
    behind: '',
    before: isWet
      ? rect(-3000, 54, 6000, 26, '#B8A890') +
        times(30, i => line(`M${-2250 + i * 150} 56v22`, '#8E806C', 6)) +
        rect(-3000, 80, 6000, 900, '#2E7E9E') +
        times(16, i =>
          line(`M${-800 + ((i * 211 + clock * 40) % 1600)} ${100 + (i % 5) * 26}h${50 + (i % 3) * 30}`, '#8AD0E4', 6, {
            opacity: 0.6,
          }),
        ) +
        rings
      : disc(30, 76, 104, '#3A3E48', 20) +
        times(7, i => line(`M${-42 + i * 24} ${62 + Math.abs(i - 3) * 2}v${28 - Math.abs(i - 3) * 4}`, '#0E1016', 11)) +
        disc(30, 76, 104, 'none', 20, { stroke: '#6A7080', strokeWidth: 7 }),
  };
}

/** He has practised it for weeks; and then there it goes. */
export function losing(scene: Scene, one: Player, other: Player): Shown {
  const { beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const thief = thiefIn(scene);
  const isFlying = thief && isWinged(thief);
  // The table with the bowl stands between them and needs more room.
  const wide = SOUP.test(told) && !thief ? 190 : 140;
  const asks = from(0.06, 0.18);
  const shock = from(0.4, 0.48);
  const laughs = from(0.62, 0.7);
  const offer: Point = [-wide + 118, -one.tall * 0.56];
  // Counts the fall from 0 to 1. The trap gets only 0 or 1 of it, so that the rings on the water
  // start when the ring arrives and not before.
  const gone = done(time, 0.38, 0.56);
  const { at, before } = thief ? { at: offer, before: '' } : trap(told, clock, gone >= 1 ? 1 : 0);
  // The gull goes round above them, and shows everybody what it has.
  const round = clock * 1.5;
  // Twice the angle in the height makes a lying figure of eight and not a flat line, between -746
  // and -654.
  const up: Point = [190 * Math.cos(round), -700 + 46 * Math.sin(round * 2)];
  const comes = from(0.16, 0.38);
  const start: Point = [isFlying ? 620 : 800, isFlying ? -860 : 40];
  const away = from(0.42, 0.62);
  const size = thief ? seenAs(thief, 230, 400) : 1;
  // Where the thief stops to take the ring: beside the box in the air, or on the ground next to
  // it.
  const spot: Point = isFlying ? [offer[0] + 130, offer[1] + 30] : [offer[0] + 170, 60];
  // Two moves in one: the inner mix brings the thief to spot, and the outer one leads it away from
  // there. They do not overlap, as comes is done at 0.38 and away begins at 0.42.
  const bird: Point = isFlying
    ? [mix(mix(start[0], spot[0], comes), up[0], away), mix(mix(start[1], spot[1], comes), up[1], away)]
    : [mix(mix(start[0], spot[0], comes), isUpright(scene) ? 250 : 380, away), 60];
  // It faces left as it comes. A bird in its round moves left just when the sine of round is above
  // 0, so it always looks where it flies.
  const flip = away < 0.2 || (isFlying ? Math.sin(round) > 0 : false);
  // From here on the ring hangs at the beak or mouth. The shock begins only at 0.4, after this, so
  // nobody is startled too early.
  const has = comes >= 1;
  const beak = thief
    ? isFlying
      ? beakOf(thief, clock, bird, size, flip)
      : thief.act({ x: bird[0], y: bird[1], scale: size, flip }).head
    : offer;
  // Without a thief the ring goes straight from the box to the trap with a bow added on top, which
  // is 0 at both ends and 230 in the middle.
  const gem: Point = thief
    ? has
      ? [beak[0], beak[1] + 18]
      : [offer[0] + 14, offer[1] - 34]
    : [mix(offer[0] + 14, at[0], gone), mix(offer[1] - 34, at[1], gone) - 230 * Math.sin(gone * Math.PI)];
  const fell = !thief && gone >= 1;
  // Below 0 the head goes up, after the bird, and above 0 it goes down, to the ground or the
  // water.
  const look = thief && isFlying ? -16 * away : 16 * shock;
  // With a bird the kneeling one gets up as it flies off, and reaches after the ring with 0.3 of
  // its swing, so that the arm stays within bounds. In the other cases the knee stays down.
  const left = one.draw({
    x: -wide,
    y: 30,
    // The box stays in the one hand, and the other does what it can.
    hands:
      asks > 0.1
        ? [
            shock > 0.4
              ? thief && isFlying
                ? [gem[0] * 0.3 - wide * 0.4, -one.tall * 1.02]
                : [-wide + 96, -one.tall * 0.36]
              : [offer[0] - 26, offer[1] + 22],
            offer,
          ]
        : undefined,
    pose: {
      legs: postures.kneel(0, thief && isFlying ? 1 - away : 1).legs,
      lean: (thief ? 2 : 14) * shock,
      face: shock > 0.3 ? (Math.sin(clock * 2) > 0.4 ? 'scream' : 'shocked') : 'love',
      gaze: 0.9,
      nod: shock > 0.3 ? look : -8,
    },
  });
  const right = other.draw({
    x: wide,
    y: 30 - (laughs > 0.3 ? 8 * Math.abs(Math.sin(clock * 7)) : 0),
    scale: other.isPerson ? 1 : seenAs(other, 280, 460),
    flip: true,
    hands:
      other.isPerson && asks > 0.4
        ? [
            [wide - 42, -other.tall * (laughs > 0.3 ? 0.58 : 0.74)],
            [wide + 26, -other.tall * (laughs > 0.3 ? 0.56 : 0.74)],
          ]
        : undefined,
    pose: {
      face: laughs > 0.3 ? 'laugh' : shock > 0.3 ? 'shocked' : 'surprise',
      gaze: 0.8,
      nod: laughs > 0.3 ? 6 + 4 * Math.sin(clock * 7) : shock > 0.3 ? look : 8,
      lean: laughs * 6,
    },
  });
  const flies = thief
    ? thief.draw(
        isFlying
          ? onWing(thief, clock, { x: bird[0], y: bird[1], scale: size, flip })
          : { x: bird[0], y: bird[1], scale: size, flip },
      )
    : '';
  // A thief on foot is drawn running; for a bird, or for none, the drawing made above is used.
  const runs =
    thief && !isFlying ? going(thief, { x: bird[0], y: bird[1], scale: size, flip }, clock * 300, true).drawing : flies;
  // Eight drops that start when the ring lands at 0.56 and are gone by 0.7.
  const splash =
    fell && time < 0.7
      ? times(8, i => {
          const own = done(time, 0.56, 0.7);
          // The drops in the middle leap about 110 high and those at the ends 50, which gives the
          // splash its round shape.
          return disc(
            at[0] + (i - 3.5) * 26 * own * 2,
            at[1] - 120 * Math.sin(own * Math.PI) * (1 - Math.abs(i - 3.5) / 6),
            10,
            WET.test(told) ? '#DFF6FF' : '#F0A84A',
          );
        })
      : '';
  const side = isUpright(scene) ? 262 : 420;
  // What the ring falls into lies over both figures, and the ring lies over that. In water or the
  // grate it vanishes on landing, but in soup it stays and bobs by 5. The picture reaches up to
  // -860 for a bird, because its round is above the heads.
  return shown(
    scene,
    left +
      right +
      before +
      (asks > 0.2 ? box([offer[0] + 14, offer[1] - 4], true) : '') +
      runs +
      (fell && !SOUP.test(told)
        ? ''
        : asks > 0.2
          ? ring(fell ? [at[0], at[1] - 16 + 5 * Math.sin(clock * 3)] : gem, clock, 1.5)
          : '') +
      splash,
    { left: -side, right: side, top: isFlying ? -860 : -600, low: thief ? 60 : 150 },
  );
}
