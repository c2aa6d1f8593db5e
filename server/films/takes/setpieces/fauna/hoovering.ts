/*
 * Draws one frame of a ride on a robot vacuum: out to a plant in the first half, a bump, and back
 * in the second. The robot's x carries nearly everything, as rider, crown, follower, shine on the
 * floor and remaining dust are all placed from it. The direction flips at half time and decides
 * the lean and the side the follower is on. The scene's own words decide whether there is a crown.
 */
import { disc, fill, mix, place, rect, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, going, isUpright, seenAs, shown, stars } from '../kit';

/** From a little above, so that one sees its lid: it cleans, and doesn't know whom it carries. */
const robot = (clock: number) =>
  disc(0, 6, 176, '#00000040', 34) +
  fill('M-168 -34V-8C-168 22 -90 34 0 34S168 22 168 -8V-34Z', '#2A2F3C') +
  rect(-150, -16, 300, 9, '#4A5264', 4) +
  disc(0, -36, 168, '#3E4658', 40) +
  disc(0, -40, 140, '#525C72', 31) +
  disc(112, -28, 9, Math.sin(clock * 7) > 0 ? '#5CF08A' : '#2E9A56', 6) +
  times(3, i => disc(150 + 7 * Math.sin(clock * 30 + i * 2), 28 + i * 3, 14, '#B8C0D0', 4));

/** As its king, and wherever it goes. At the plant it turns round; whoever sits there doesn't even blink. */
export function hoovering(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const told = beat.told ?? '';
  // Whole words only, so that "kingdom" or "walking" doesn't crown anyone.
  const isKing = /\b(?:king|queen|throne|emperor|prince|princess|boss)\b/i.test(told);
  const wall = isTall ? 190 : 330;
  const back = time > 0.5;
  // Out during the first half, then a short stop at wall - 20 until 0.54, and back from there, in
  // a narrower range than on the way out.
  const x = back ? mix(wall - 20, isTall ? -110 : -200, from(0.54, 1)) : mix(isTall ? -230 : -420, wall, from(0, 0.5));
  // The jolt dies away: up to about 10 at 0.47, and nothing at 0.62. It serves as a yes or no as
  // well, since 0 means no surprised face and no stars.
  const bump = time > 0.47 && time < 0.62 ? Math.sin(clock * 42) * (0.62 - time) * 70 : 0;
  const y = 20;
  const high = isTall ? 520 : 470;
  const lean = back ? -3 + bump * 0.5 : 3 + bump * 0.5;
  const put = { x, y: y - 34, high, clock, lean };
  // A person rides with legs and arms posed by hand. An animal sits if it can, and otherwise is
  // drawn whole, turned round on the way back.
  const rider =
    (one.isPerson
      ? one.draw({
          x,
          y: y - 60,
          scale: 500 / one.tall,
          isAloft: true,
          pose: {
            isAloft: true,
            legs: [
              [86, 40],
              [78, 30],
            ],
            arms: [
              [26, 60],
              [-20, 40],
            ],
            lean,
            face: time > 0.62 ? 'proud' : 'calm',
            gaze: 0.3,
          },
        })
      : sat(one, {
          ...put,
          face: bump ? 'surprise' : time > 0.62 ? 'smirk' : 'bored',
          eyes: [-0.1, 0.1],
          nod: 2 * Math.sin(clock * 1.6),
        })) ?? one.draw({ x, y: y - 36, scale: seenAs(one, 360, 460), isAloft: true, flip: back });
  const crown =
    isKing && !one.isPerson
      ? place(propOf({ name: 'crown' }, high * 0.2), { x: x + lean * 6, y: y - 34 - high * 0.78, turn: lean })
      : '';
  const others = [...by, ...to].filter(each => each !== one).slice(0, 1);
  // The sign follows the direction, so that the follower stays behind the robot both ways; the gap
  // closes from 520 to 400, or from 380 to 300 in an upright picture.
  const chaser = (each: Player) => {
    const far = mix(isTall ? 380 : 520, isTall ? 300 : 400, time);
    return going(
      each,
      { x: x + (back ? far : -far), y: 70, scale: seenAs(each, 190, 300), flip: back },
      clock * 560,
      true,
    ).drawing;
  };
  // Where it has been, the floor shines; where it goes, there is something to find.
  const start = isTall ? -640 : -900;
  // The shine reaches as far as the robot on the way out, and on the way back stays at its full
  // length up to wall + 120. The width is kept from going below 0.
  const clean = rect(start, 34, Math.max(0, Math.min(wall + 120, back ? wall + 120 : x) - start), 64, '#FFFFFF', 30, {
    opacity: 0.22,
  });
  const dust = times(9, i => {
    const at = -520 + i * 118;
    // A heap goes once the robot is within 130 of it, and none is left on the way back.
    return !back && at > x + 130
      ? disc(at, 64 + (i % 3) * 12, 16 + (i % 3) * 5, '#B8AFA8', 12) +
          disc(at + 14, 56 + (i % 3) * 12, 12, '#CFC7C0', 9)
      : '';
  });
  // Set off by the bump and faded out a third of the scene later, at about 0.81.
  const sway = 9 * Math.sin(clock * 12) * (time > 0.48 ? Math.max(0, 1 - (time - 0.48) * 3) : 0);
  const px = wall + 236;
  const plant =
    place(
      times(7, i => {
        const a = -78 + i * 26;
        return place(fill('M0 0Q-46 -170 0 -330Q46 -170 0 0Z', i % 2 ? '#4E9A5A' : '#3A7E4C'), {
          turn: a + sway * (1 + i * 0.1),
          scale: 0.8 + (i % 3) * 0.13,
        });
      }),
      { x: px, y: -120 },
    ) +
    fill(`M${px - 84} -132H${px + 84}L${px + 62} 30H${px - 62}Z`, '#D8703E') +
    rect(px - 94, -150, 188, 34, '#E8885A', 8);
  // The rider comes after the robot and the crown after the rider, each covering what is below it.
  return shown(
    scene,
    clean +
      dust +
      plant +
      others.map(chaser).join('') +
      place(robot(clock), { x: x + bump, y }) +
      rider +
      crown +
      (bump ? stars(clock, wall + 180, -150, 0.9) : ''),
    isTall ? { left: -350, right: 370, top: -700, low: 110 } : { left: -600, right: 620, top: -640, low: 110 },
  );
}
