/*
 * Shows one person cutting a thing in two, in one of two ways. A long blade strikes it out of the
 * air, with a flash and flying drops; other blades lead to a table, where a knife goes up and
 * down. The blade is taken from the scene or guessed from who is cutting, and that choice picks
 * the way. Both ways end in the same helper, which draws the thing whole until its moment has come
 * and then as two halves moving apart.
 */
import { shot } from '../../camera';
import { furniture } from '../../furnished';
import { standing } from '../../idle';
import { only } from '../../insert';
import { disc, fill, many, mix, type Point, place } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import { weapon } from '../../weapons';
import type { Deeds } from '..';

/** What is cut in two: on a table with a knife, or in the air with a sword. */

const LONG = /^(?:sword|katana|cutlass|axe|machete|lightsword|scythe)$/;
/**
 * The first match wins, so a samurai warrior gets the katana and not the sword.
 */
const USUAL: readonly (readonly [RegExp, string])[] = [
  [/\b(?:samurai|ninja|ronin|shogun)\b/, 'katana'],
  [/\b(?:knight|warrior|viking|king|hero|gladiator|soldier|prince|princess)\b/, 'sword'],
  [/\b(?:pirate|captain)\b/, 'cutlass'],
  [/\b(?:lumberjack|woodcutter)\b/, 'axe'],
];

/**
 * A blade that is in the scene goes before the one that suits the person: first the thing used,
 * then the players, then the table above, and a knife if nothing fits.
 */
function bladeOf({ by, what, players }: Scene) {
  const own = [what, ...players].find(one => one && (LONG.test(one.name) || /^(?:knife|dagger)$/.test(one.name)));
  const words = `${by[0]!.told} ${by[0]!.noun}`;
  return own?.name ?? USUAL.find(([who]) => who.test(words))?.[1] ?? 'knife';
}

/** Both halves of it, which lean away from each other. */
function parted(thing: Player, size: number, [x, y]: Point, part: number, turn: number) {
  const drawn = thing.draw({ scale: size, isAloft: true });
  const [wide, tall] = [thing.wide * size, thing.tall * size];
  // The point given is the middle of the thing, while its drawing stands on its base, hence the
  // half height added here and below.
  if (part <= 0) return place(drawn, { x, y: y + tall / 2, turn });
  // The same drawing is used twice, each time cut down to one side of its middle. With a width of
  // 100 and part at 0.5, each half is 29 away from the middle and turned by 17 degrees. The fixed
  // 8 opens a gap at once, so the cut shows from the first moment.
  return [-1, 1]
    .map(side =>
      place(only(drawn, side < 0 ? -wide : 0, -tall * 1.4, wide, tall * 2), {
        x: x + side * (8 + wide * 0.42 * part),
        y: y + tall / 2,
        turn: turn + side * 34 * part,
      }),
    )
    .join('');
}

function slicing(scene: Scene): Shown {
  const { by, to, from, time, seconds, beat } = scene;
  const one = by[0]!;
  // The rule has made sure that there is one among the targets.
  const thing = to.find(each => !each.isPerson)!;
  const k = one.high;
  const blade = bladeOf(scene);
  const isLong = LONG.test(blade);
  // Brings the longer side to about 130 within limits: 100 is enlarged 1.3 times, 50 stops at 2.2,
  // and 400 stops at 0.6 and stays large.
  const size = Math.min(2.2, Math.max(0.6, 130 / Math.max(thing.tall, thing.wide)));
  const tone = thing.thing?.colour ?? '#E86A5A';
  if (isLong) {
    // It comes down before them, and is in two before it is on the ground.
    const [wind, cut] = [from(0.06, 0.34), from(0.42, 0.5)];
    // Falls evenly to the halfway point at 0.44, about when the blade arrives, then gathers speed:
    // 0.625 at time 0.72 and 1 at the end. Both pieces give 0.5 where they meet, so there is no
    // jump.
    const fall = time < 0.44 ? mix(0, 0.5, time / 0.44) : 0.5 + 0.5 * ((time - 0.44) / 0.56) ** 2;
    const at: Point = [215 * k, mix(-700 * k, -40, fall)];
    // Two moves nested in each other: back and up with wind, then forward and down with cut. The
    // wind-up is over at 0.34, before the cut starts at 0.42, so the second sets out from where
    // the first ended. The blade's angle below goes the same way, from 30 to -52 to 112.
    const hand: Point = [mix(mix(60, -30, wind), 150, cut) * k, mix(mix(-250, -470, wind), -235, cut) * k];
    const swing = mix(mix(30, -52, wind), 112, cut);
    const seen = standing(scene, one, {
      x: -40,
      hands: [[hand[0] + 6, hand[1] + 26 * k], hand],
      holds: [undefined, { drawing: weapon(blade), turn: swing }],
      pose: {
        legs: [
          [mix(10, 34, cut), 6],
          [mix(-10, -26, cut), -22],
        ],
        lean: mix(-6 * wind, 14, cut),
        gaze: 0.9,
        face: faceIn(scene, 'stern'),
        wind: 0.4,
        wave: time * 3,
      },
    });
    // Appears with the cut and has faded out by 0.62.
    const flash =
      cut > 0 && time < 0.62
        ? fill(
            `M${-10 * k} ${-560 * k}Q${330 * k} ${-540 * k} ${300 * k} ${-130 * k}Q${270 * k} ${-470 * k} ${-10 * k} ${-560 * k}Z`,
            '#FFFFFF',
            {
              opacity: 0.75 * (1 - from(0.5, 0.62)),
            },
          )
        : '';
    // Own is the drops' clock, at zero until 0.46. They spread out evenly while the squared term
    // pulls them down, and they are gone when it reaches 1, at about time 0.91.
    const drops = many(16, 5, ({ between }) => {
      const own = Math.max(0, time - 0.46) * 2.2;
      return disc(
        at[0] + between(-210, 210) * own,
        at[1] - between(40, 190) * own + 260 * own ** 2,
        between(4, 11),
        tone,
        undefined,
        {
          opacity: own > 0 ? Math.max(0, 1 - own) : 0,
        },
      );
    });
    // The halves part from 0.46, while the blade is still passing, and the thing keeps tumbling as
    // it falls.
    return shot(scene, seen.drawing + parted(thing, size, at, from(0.46, 0.8), 60 * time) + flash + drops, [one], {
      x: 80,
      size: 'whole',
      nearer: 1.3,
    });
  }
  const table = furniture(scene, 'table');
  // The lower half of the wave is cut off, so the knife waits above between two chops. The hand is
  // 120 over the thing's middle at rest and 22 at the deepest.
  const chop = Math.max(0, Math.sin(time * seconds * 4.4));
  // Half the scaled height above the table, so that the thing stands on its top.
  const at: Point = [150 * k, -table.high - (thing.tall * size) / 2];
  const hand: Point = [at[0] - 6, at[1] - mix(120, 22, chop)];
  // One hand holds the thing from the side while the other has the knife, whichever short blade
  // was found.
  const seen = standing(scene, one, {
    x: -20,
    hands: [[at[0] - 64, at[1] - 6], hand],
    holds: [undefined, { drawing: place(weapon('knife'), { scale: 1.2 }), turn: 128 }],
    pose: {
      lean: 9,
      nod: 10,
      gaze: 0.8,
      face: faceIn(scene, /\bcarefully\b/.test(beat.told ?? '') ? 'thinking' : 'calm'),
    },
  });
  // Table, thing and person in this order, so the arms and the knife lie over what is cut.
  return shot(
    scene,
    place(table.drawing, { x: 40 + table.wide / 2 }) + parted(thing, size, at, from(0.3, 0.75), 0) + seen.drawing,
    [one],
    {
      x: 70,
      size: 'waist',
      nearer: 1.2,
      up: -20,
    },
  );
}

const CUT = /\b(?:cuts?|cutting|slic\w+|carv\w+|chops?|chopping|halv\w+|split\w*|hacks?)\b/;
export const slices: Deeds = {
  break: [
    {
      // Besides a cutting word it takes something small, under 0.6 in height, which is no person.
      // Other kinds of breaking are left to other rules.
      when: ({ by, to, beat }) =>
        by.length === 1 &&
        by[0]!.isPerson &&
        to.some(one => !one.isPerson && one.high < 0.6) &&
        CUT.test(beat.told ?? ''),
      play: slicing,
    },
  ],
};
