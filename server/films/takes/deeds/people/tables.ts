/*
 * Shows one person putting a small object on a surface, either calmly, with a slam, or out of
 * sight beneath it. The wording of the beat picks the variant, and progress then runs in a fixed
 * order: the hand comes down, the object leaves it, the hand withdraws. The surface is a fitting
 * target from the scene if there is one, otherwise a stock table or counter.
 */
import { shot } from '../../camera';
import { furniture } from '../../furnished';
import { held } from '../../holding';
import { standing } from '../../idle';
import { fill, mix, type Point, place, times } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Something is put down on a table, gently or with a bang, or is gone under it. */

const BANG = /\b(?:slam\w*|bang\w*|thump\w*|smash\w*|pound\w*|fist)\b/;
const UNDER = /\b(?:under|beneath|behind|hid(?:es|ing)?)\b/;

function putting(scene: Scene): Shown {
  const { by, what, to, from, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const told = scene.beat.told ?? '';
  const isBang = BANG.test(told);
  const isUnder = UNDER.test(told);
  const large = to.find(thing => !thing.isPerson && thing.high > 0.35 && thing.high < 1.3);
  const table = furniture(scene, /\b(?:bar|counter)\b/.test(told) ? 'counter' : 'table');
  // A surface from the scene is capped at 330: one 300 tall gives 276, one 400 tall would give 368
  // and gets 330.
  const high = large ? Math.min(330, large.tall * 0.92) : table.high;
  const wide = large ? large.wide : table.wide;
  const x = 40 + wide / 2;
  const up = isBang ? from(0.04, 0.24) : 0;
  // The slam takes 0.07 of the scene, from 0.26 to 0.33; at 0.295 the hand is halfway. `hit`
  // starts at that same 0.33, so change the two together.
  const down = isBang ? Math.min(1, Math.max(0, (time - 0.26) / 0.07)) : from(0.12, 0.46);
  // Fades by seconds, not by share of the scene: half a second after the blow about 0.18 is left,
  // however long the scene is.
  const hit = isBang && time > 0.33 ? Math.exp(-(time - 0.33) * seconds * 3.4) : 0;
  const away = isBang ? from(0.78, 0.92) : from(0.54, 0.76);
  const spot: Point = [116 * k, -high - 6];
  const start: Point = [66 * k, -318 * k];
  const under: Point = [130 * k, -high + 90];
  const goal = isUnder ? under : spot;
  // The inner mix raises the hand to -520 before a slam, the outer one brings it down from there
  // to the goal. Without a slam `up` stays 0 and the hand descends straight from the start.
  const at: Point = [mix(start[0], goal[0], down), mix(mix(start[1], -520 * k, up), goal[1], down)];
  // From here the object passes from hand to table. `holds` and `lying` both depend on this, so it
  // isn't drawn twice; in the hidden variant it is then not drawn at all.
  const isLaid = down >= 1 && away > 0;
  const hold = what && held(what, { turn: 2 });
  const hand: Point = [mix(at[0], 44, away), mix(at[1] - (isLaid ? 10 : 0), -232 * k, away)];
  const jolt = 9 * hit * Math.sin(time * seconds * 46);
  const seen = standing(scene, one, {
    x: -52,
    hands: [isBang && down < 1 ? undefined : [90 * k, -high + (isUnder ? 30 : -4)], hand],
    holds: [undefined, isLaid ? undefined : hold],
    pose: {
      lean: mix(2, isBang ? 15 : 9, down) * (1 - 0.6 * away) - 6 * up * (1 - down),
      gaze: 0.7,
      nod: isBang ? 4 : 9 * (1 - away),
      eyes: isBang ? undefined : [0.6, 0.7],
      face: faceIn(scene, isBang ? 'furious' : 'calm'),
    },
  });
  const top = large ? large.draw({ x }) : place(table.drawing, { x });
  const lying = isLaid && hold && !isUnder ? place(hold.drawing, { x: goal[0], y: goal[1] - 8, scale: 1.31 * k }) : '';
  // Eight streaks fan out at angles from -0.3 to about -2.49, which is above the table because y
  // grows downwards. They move from 50 to 180 away as `hit` falls from 1 to 0.
  const dust = hit
    ? times(8, i => {
        const a = -0.3 - (i / 8) * 2.5;
        const far = 50 + (1 - hit) * 130;
        return fill(
          `M${spot[0] + far * Math.cos(a)} ${spot[1] + far * 0.7 * Math.sin(a)}l${16 * Math.cos(a)} ${16 * Math.sin(a)}l6 -6Z`,
          '#FFF2D8',
          { opacity: hit },
        );
      })
    : '';
  // For hiding, the table is drawn over the person and so covers the hand that goes below;
  // otherwise the person is in front. The jolt moves all of it at once.
  return shot(scene, place((isUnder ? seen.drawing + top : top + lying + seen.drawing) + dust, { y: jolt }), [one], {
    x: 56,
    size: 'waist',
    nearer: 1.2,
    up: -20,
  });
}

const isSmall = (thing: Player | undefined) => thing !== undefined && !thing.isPerson && thing.high < 0.6;
/** What goes into a box or onto somebody is shown otherwise. */
const OPEN =
  /^(?:chest|box|suitcase|bag|backpack|basket|drawer|jar|pocket|fireplace|campfire|oven|trashcan|cauldron|well|mailbox|coffin|cage|vase|sink|bathtub|washer)$/;
/**
 * A person or a container among the targets rules this out, as does wording about the ground or
 * the inside of something. Outdoors, a target must also have a surface-like name.
 */
const isPut = ({ by, what, to, beat, isIndoors }: Scene) =>
  by.length === 1 &&
  by[0]!.isPerson &&
  isSmall(what) &&
  !to.some(one => one.isPerson || OPEN.test(one.name)) &&
  !/\b(?:ground|floor|grass|snow|sand|grave|into|inside|in (?:his|her|their) (?:\w+ )?(?:pocket|mouth|hair))\b/.test(
    beat.told ?? '',
  ) &&
  (isIndoors || to.some(one => /table|desk|bar|counter|barrel|crate|rock|altar|shelf|wall/.test(one.name)));

export const tables: Deeds = { place: [{ when: isPut, play: putting }] };
