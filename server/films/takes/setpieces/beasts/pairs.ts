/*
 * Draws two scenes for a pair, each at one moment. In the first, one tries in bursts to frighten
 * another, who licks a paw and then yawns, and the first gives up; in the second, two animals draw
 * together under hearts while people shout behind them. Animals are asked for seated, and in the
 * first scene they are drawn whole if that gives nothing. What comes later in each joined string
 * lies in front.
 */
import { disc, fill, line, mix, place, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { facedOf, sat } from './sitter';

/** Two of whom one cares, or both. */

/** Somebody does all they can to be terrible, and somebody else licks a paw. */
export function unmoved(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const [ghoul, calm] = [by[0]!, to[0]!];
  // Each 0.3 of time holds one try that swells and fades over 0.2 and then rests for 0.1: at 0.1
  // it is sin(0.5 * pi) = 1, at 0.25 it is 0. From 0.62 on there is none, so gives can start at
  // 0.66 with the figure at rest.
  const tries = Math.sin(Math.min(1, (time % 0.3) / 0.2) * Math.PI) * (time < 0.62 ? 1 : 0);
  const gives = from(0.66, 0.76);
  const gx = isTall ? -110 : -170;
  const beat = 10 * Math.sin(clock * 30) * tries;
  const size = 1.2 + 0.16 * tries;
  // A person skips sat and is drawn whole at once; the same branch catches animals for which sat
  // gives nothing.
  const behind =
    (ghoul.isPerson
      ? undefined
      : sat(ghoul, {
          x: gx,
          y: -40,
          high: 560,
          clock,
          face: gives > 0.4 ? 'sorrow' : 'furious',
          paws:
            gives > 0.4
              ? undefined
              : [
                  [gx - 150, -500 + beat],
                  [gx + 150, -500 - beat],
                ],
        })) ??
    ghoul.draw({
      x: gx + beat,
      y: -30 - 60 * tries,
      scale: ghoul.isPerson ? size : Math.min(560 / ghoul.tall, 460 / ghoul.wide) * (1 + 0.1 * tries),
      pose:
        gives > 0.4
          ? {
              face: 'sorrow',
              lean: 12,
              nod: 18,
              arms: [
                [4, 8],
                [-4, -8],
              ],
              gaze: 0.5,
            }
          : {
              face: tries > 0.4 ? 'scream' : 'wicked',
              gaze: 0.7,
              arms: [
                [150 + beat, 110],
                [-150 + beat, -110],
              ],
              lean: 6 * tries,
            },
    });
  const x = isTall ? 130 : 190;
  const high = isTall ? 420 : 430;
  // The licking starts with the second try at 0.3 and ends where the tries do. In the face below
  // it goes before the yawn and the sleep, which wait for gives.
  const licks = time > 0.3 && time < 0.62;
  const front =
    sat(calm, {
      x,
      y: 90,
      high,
      clock,
      face: licks ? 'tongue' : gives > 0.2 ? (time > 0.88 ? 'asleep' : 'yawn') : 'bored',
      eyes: [0, 0],
      nod: licks ? 10 + 5 * Math.sin(clock * 8) : gives > 0.2 ? -7 : 0,
      paws: licks ? [undefined, [x + 74, 90 - high * 0.52 + 12 * Math.sin(clock * 8)]] : undefined,
    }) ??
    calm.draw({
      x,
      y: 90,
      scale: calm.isPerson ? 0.9 : Math.min(high / calm.tall, 420 / calm.wide),
      pose: {
        face: gives > 0.2 ? 'yawn' : 'bored',
        arms: [
          [24, -74],
          [-24, 74],
        ],
      },
    });
  const boo =
    tries > 0.3
      ? times(5, i => {
          const a = -2.7 + i * 0.56;
          return line(
            `M${gx + 250 * Math.cos(a)} ${-470 + 250 * Math.sin(a)}l${60 * Math.cos(a)} ${60 * Math.sin(a)}`,
            '#FFFFFF',
            13,
            { opacity: tries },
          );
        })
      : '';
  return shown(scene, behind + boo + disc(x, 94, 160, '#00000030', 20) + front, {
    left: isTall ? -320 : -480,
    right: isTall ? 320 : 460,
    top: -840,
    low: 120,
  });
}

/** Cheek to cheek, with hearts; whoever they belong to may shout as they like. */
export function cuddling(scene: Scene): Shown {
  const { by, to, from, beat } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const pets = [...by, ...to].filter(one => facedOf(one) && !one.isPerson);
  // A pet that is alone cuddles a second drawing of itself. One at least must be there, since sit
  // hands it to sat unchecked.
  const [one, other = one] = pets;
  const people = [...to, ...scene.others].filter(each => each.isPerson).slice(0, 2);
  const near = from(0.08, 0.4);
  const isKiss = /\bkiss\w*/i.test(beat.told ?? '');
  const gap = mix(isTall ? 200 : 270, 112, near);
  const joy = from(0.42, 0.5);
  // Those that get here have passed facedOf, and the assertion at the end relies on sat drawing
  // them. Each paw reaches over the middle to the other, but not before near passes 0.9, and not
  // with a kiss.
  const sit = (i: 0 | 1) =>
    sat((i ? other : one)!, {
      x: i ? gap : -gap,
      y: 90,
      high: people.length ? 360 : 480,
      flip: i === 1,
      clock: clock + i,
      face: joy > 0.4 ? (isKiss && Math.floor(clock * 1.3) % 2 ? 'kiss' : 'love') : 'tender',
      lean: i ? -9 * near : 9 * near,
      eyes: [0.8, 0],
      nod: 4 * Math.sin(clock * 2 + i),
      paws: near > 0.9 && !isKiss ? (i ? [[-40, -90], undefined] : [undefined, [50, -70]]) : undefined,
    })!;
  const hearts =
    joy > 0
      ? times(7, i => {
          // The hearts run a seventh of a round apart and have faded to 0 when they jump back
          // down, so the jump isn't seen.
          const own = (clock * 0.45 + i / 7) % 1;
          return place(
            fill('M0 20C-46 -16 -24 -46 0 -22C24 -46 46 -16 0 20Z', '#F0506A', { opacity: joy * (1 - own) }),
            {
              x: (i - 3) * 50 + 24 * Math.sin(own * 7 + i),
              y: (people.length ? -260 : -380) - 260 * own,
              scale: 0.8 + own * 0.6,
            },
          );
        })
      : '';
  // One person alone is drawn on both sides.
  const crowd = people.length
    ? (people.length > 1 ? people : [people[0]!, people[0]!])
        .map((each, i) => {
          // The two sides take turns, as the whole part is even for one and odd for the other.
          const shouts = Math.floor(clock * 1.6) % 2 === i;
          return each.draw({
            x: (i ? 1 : -1) * (isTall ? 210 : 300),
            y: -90,
            flip: i === 1,
            hands: [[(i ? 1 : -1) * 110, -400 + (shouts ? 30 * Math.sin(clock * 14) : 0)], undefined],
            pose: { face: shouts ? 'furious' : 'angry', lean: shouts ? 9 : -3, gaze: 0.9 },
          });
        })
        .join('')
    : '';
  const hedge = /\b(?:hedge|fence)\b/i.test(beat.told ?? '')
    ? times(11, i => disc(-600 + i * 120, -70, 96, i % 2 ? '#3E8A4E' : '#4E9E58', 84)) +
      times(22, i => disc(-620 + i * 60, -110 + (i % 3) * 20, 22, '#6ABA6A'))
    : '';
  // The right one comes before the left one, so the left one and its paw lie on top.
  return shown(scene, crowd + hedge + disc(0, 96, 280, '#00000030', 26) + sit(1) + sit(0) + hearts, {
    left: isTall ? -330 : -480,
    right: isTall ? 330 : 480,
    top: people.length ? -660 : -620,
    low: 130,
  });
}
