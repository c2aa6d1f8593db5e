/*
 * Draws one moment of an arrow's way: the archer pulls and lets go, the land rushes past, and the
 * target slides in and is hit. Everything in arrowflight hangs on two moments, shot and there, and
 * the parts before, between and after them are switched by comparing time with these. The arrow
 * stays in view while land and streaks move to the left, which is what makes it fly. If the words
 * speak of splitting, an arrow is in the target already and is cloven by the second one.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { heaven, skyFor } from '../sky/heaven';
import { framedAs, frameOf, houses, standing } from './frame';

/** From the bow to where it ends: one flies along with it. */

/** It points to the right, and its tip is at 0, 0. */
const arrowOf = (long: number, feather = '#D8343E') =>
  line(`M${-long} 0H-16`, '#B07A42', 13, { strokeLinecap: 'butt' }) +
  line(`M${-long} -3H-16`, '#D8A868', 4, { strokeLinecap: 'butt' }) +
  fill('M4 0L-46 -19L-34 0L-46 19Z', '#DCE6F2') +
  fill('M4 0L-46 19L-34 0Z', '#9AAABF') +
  fill(
    `M${-long + 96} -6L${-long + 14} -36H${-long - 30}L${-long + 4} -6ZM${-long + 96} 6L${-long + 14} 36H${-long - 30}L${-long + 4} 6Z`,
    feather,
  ) +
  fill(`M${-long - 8} -8h20v16h-20Z`, '#F4EEE0');

export function arrowflight(scene: Scene): Shown {
  const { by, from, time, place: site } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const { tone } = skyFor(scene);
  const splits = /\b(?:split\w*|another arrow|in half|in two|cleav\w*)\b/i.test(told);
  const isTown = /\b(?:roof\w*|city|town|castle|street|tower)\b/i.test(`${site} ${told}`);
  // An arrow that splits another arrives earlier, at 0.6, which leaves more time to see the halves
  // spring apart.
  const [shot, there] = [0.28, splits ? 0.6 : 0.74];
  const ground = high * 0.42;
  const fly = Math.max(0, time - shot);
  // How far the land has moved. It grows by 9000 per unit of time and then stays at what it had
  // reached, 0.46 * 9000 = 4140 without a split, so the land stops at the hit without a jump.
  const passed = fly * (time < there ? 9000 : 0) + (time >= there ? (there - shot) * 9000 : 0);
  const isFlying = time >= shot && time < there;
  // What is far away goes by slowly, and what is near in streaks.
  const woods = (step: number, part: number, y: number, tall: number, colours: readonly [string, string]) => {
    const shift = (passed * part) % step;
    // Counts the trees that have gone out on the left, so that each keeps its height while it
    // moves. With passed at 3000, part 0.06 and step 150, the way is 180: shift is 30 and first is
    // 1. Without first, the heights would change places at each wrap.
    const first = Math.floor((passed * part) / step);
    return times(Math.ceil((2.6 * wide) / step) + 2, i => {
      const nth = first + i;
      const up = tall * (0.7 + 0.3 * Math.abs(Math.sin(nth * 2.7)));
      const x = -wide * 1.3 + i * step - shift;
      return (
        rect(x - up * 0.05, y - up * 0.4, up * 0.1, up * 0.44, tone('#5A3E34')) +
        fill(`M${x - up * 0.26} ${y - up * 0.2}L${x} ${y - up}L${x + up * 0.26} ${y - up * 0.2}Z`, colours[0]) +
        fill(`M${x} ${y - up}L${x + up * 0.26} ${y - up * 0.2}H${x}Z`, colours[1])
      );
    });
  };
  // Nearer rows get a larger share of passed and so go by faster. In the town each % takes the
  // same number as the step given to houses, and the two have to be changed together.
  const land =
    heaven(scene, ground) +
    (isTown
      ? place(houses(frame, { y: ground + 30, high: high * 0.5, colour: tone('#5A5A8A'), step: 190 }), {
          x: -((passed * 0.05) % 190),
        }) +
        place(houses(frame, { y: ground + 90, high: high * 0.34, seed: 9, colour: tone('#3E3E6E'), step: 230 }), {
          x: -((passed * 0.14) % 230),
        })
      : woods(150, 0.06, ground + 20, high * 0.46, [tone('#6AA08A'), tone('#558A7A')]) +
        woods(230, 0.2, ground + 90, high * 0.66, [tone('#3E8056'), tone('#2E6648')])) +
    rect(
      -wide * 1.3,
      ground + 60,
      wide * 2.6,
      high * 2,
      beam(isTown ? [tone('#8A5A6A'), tone('#4A3456')] : [tone('#6AA85A'), tone('#3E7040')], 0, ground, 0, high),
    );
  const streaks = isFlying
    ? many(34, 5, ({ between }, i) => {
        const own = (now * between(2.6, 4) + i * 0.13) % 1;
        return line(
          `M${mix(wide * 1.4, -wide * 1.8, own)} ${between(-1, 1) * high}h${between(180, 420)}`,
          '#FFFFFF',
          between(3, 9),
          { opacity: 0.5 },
        );
      })
    : '';
  // The archer, and one breath.
  const tall = high * (isTall ? 1.5 : 1.9);
  const x = -wide * (isTall ? 0.3 : 0.34);
  const foot = high * (isTall ? 1.16 : 1.5);
  const pull = from(0.02, 0.2);
  // A hard switch: at shot the bow straightens, the string springs back and the arrow in the hand
  // vanishes, all in the same moment.
  const loose = time >= shot ? 1 : 0;
  const bowAt: Point = [x + tall * 0.3, foot - tall * 0.76];
  // The hand draws the string from 0.23 to 0.07 of tall in front of x, which is a pull of 0.16 of
  // tall. The string, the hand and the tail of the arrow all use this point and so stay together.
  const nock: Point = loose
    ? [bowAt[0] - tall * 0.07, bowAt[1]]
    : [mix(bowAt[0] - tall * 0.07, x + tall * 0.07, pull), bowAt[1]];
  const leaves = from(shot, shot + 0.07);
  // Pulling brings the tips of the bow back by up to 26 and a little closer to each other.
  const bend = 26 * pull * (1 - loose);
  const r = tall * 0.25;
  const bow =
    line(
      `M${bowAt[0] - tall * 0.07 - bend} ${bowAt[1] - r + bend * 0.3}Q${bowAt[0] + tall * 0.06} ${bowAt[1] - r * 0.5} ${bowAt[0]} ${bowAt[1]}Q${bowAt[0] + tall * 0.06} ${bowAt[1] + r * 0.5} ${bowAt[0] - tall * 0.07 - bend} ${bowAt[1] + r - bend * 0.3}`,
      '#7A4A2A',
      21,
    ) +
    line(
      `M${bowAt[0] - tall * 0.07 - bend} ${bowAt[1] - r + bend * 0.3}L${nock[0] + (loose ? 7 * Math.sin(now * 70) * (1 - leaves) : 0)} ${nock[1]}L${bowAt[0] - tall * 0.07 - bend} ${bowAt[1] + r - bend * 0.3}`,
      '#F4F0E6',
      4,
    );
  // Slides out to the left within 0.07 after the shot and is then no longer drawn. Until the shot
  // the arrow is placed by its tip, so its length of 0.3 of tall is added to put the tail on the
  // string.
  const archer =
    leaves < 1
      ? place(
          standing(by[0]!, tall, {
            x,
            y: foot,
            hands: [bowAt, loose ? [x - tall * 0.04, foot - tall * 0.8] : nock],
            pose: { gaze: 1, face: loose ? 'stern' : 'squeeze', lean: -2, wind: 0.4, wave: now },
          }).drawing +
            bow +
            (loose ? '' : place(arrowOf(tall * 0.3), { x: nock[0] + tall * 0.3, y: nock[1], scale: 1 })),
          { x: -wide * 2.6 * leaves ** 1.5 },
        )
      : '';
  // What it is meant for.
  const comes = from(there - 0.1, there);
  const hit = time >= there ? 1 : 0;
  const rings = ['#F4F0E6', '#3E6AB8', '#D8343E', '#FFD24A'];
  const [tx, ty] = [wide * (isTall ? 0.5 : 0.44), -high * 0.06];
  const size = high * (isTall ? 0.5 : 0.66);
  // An arrow is thin, and one wants to see it.
  const thick = 2.1;
  // Divides the length by the scale that is then applied, so only the thickness grows: 630 becomes
  // an arrow of 300, drawn 2.1 times as large and 630 long again.
  const bolt = (length: number, feather?: string) => place(arrowOf(length / thick, feather), { scale: thick });
  // Trembles only after the hit, and dies away within 0.2, where 1 - 0.2 * 5 reaches 0.
  const wobble = 3.4 * Math.sin(now * 52) * hit * Math.max(0, 1 - (time - there) * 5);
  const long = wide * (isTall ? 0.74 : 0.62);
  const open = hit ? 0.35 + 0.65 * from(there, there + 0.05) : 0;
  // Where the tip is. Before a split it nears tx - long, about where the tail of the first arrow
  // is, and at the hit it leaps to 0.2 of long before the middle, between the halves. Otherwise it
  // ends in the middle itself.
  const end = hit ? (splits ? tx - long * 0.2 : tx) : mix(wide * 0.3, splits ? tx - long : tx - 10, comes);
  // One half bends up and one down from the same point. open starts at 0.35 with the hit, so they
  // are apart at once, and the free ends come to stand 176 from the middle line.
  const halves = splits
    ? [-1, 1]
        .map(
          side =>
            line(
              `M${tx} ${ty}H${tx - long * 0.24}Q${tx - long * 0.6} ${ty + side * (6 + 26 * open)} ${tx - long * 0.94} ${ty + side * (6 + 170 * open + 8 * Math.sin(now * 40) * (1 - from(there, there + 0.2)))}`,
              '#C8925A',
              21,
            ) +
            fill(
              `M${tx - long * 0.8} ${ty + side * (6 + 124 * open)}L${tx - long * 0.92} ${ty + side * (40 + 170 * open)}L${tx - long} ${ty + side * (34 + 180 * open)}L${tx - long * 0.96} ${ty + side * (4 + 172 * open)}Z`,
              '#4A8AE8',
            ),
        )
        .join('')
    : '';
  // Comes in from the right during the last 0.1 before the hit. The rings are laid on each other
  // from large to small, and the whole arrow in them gives way to the halves at the hit.
  const target =
    comes > 0
      ? place(
          line(
            `M${tx + 30} ${ty + size}L${tx - 60} ${high * 0.9}M${tx + 50} ${ty + size * 0.8}L${tx + 170} ${high * 0.9}`,
            '#7A4A2E',
            34,
          ) +
            disc(tx + 44, ty, size * 0.36, '#C89A5A', size) +
            rings
              .map((colour, i) => disc(tx + 10, ty, size * 0.34 * (1 - i * 0.25), colour, size * (0.96 - i * 0.24)))
              .join('') +
            (splits ? (hit ? halves : place(bolt(long, '#4A8AE8'), { x: tx + 16, y: ty })) : ''),
          { x: wide * 1.6 * (1 - comes) },
        )
      : '';
  // Takes over shortly after the arrow on the string is gone, and is longer in the air than in the
  // target. It comes in from beyond the right edge as the archer leaves, and follows end once the
  // target shows.
  const flying =
    time >= shot + 0.02
      ? place(bolt(isFlying ? wide * 1.05 : long * (splits ? 1.1 : 1)), {
          x: isFlying && comes <= 0 ? mix(wide * 1.2, wide * 0.5, leaves) : end,
          y: isFlying ? ty + 5 * Math.sin(now * 31) : ty,
          turn: wobble + (isFlying ? 1.2 * Math.sin(now * 23) : 0),
        })
      : '';
  const chips = hit
    ? many(20, 7, ({ between }) => {
        const own = from(there, there + 0.22);
        // These angles all have a negative cosine, so the chips fly back to the left, whence the
        // arrow came. The squared term then pulls them down.
        const a = between(1.9, 4.4);
        return own < 1
          ? place(rect(-16, -4, 32, 8, '#E0B070', 3), {
              x: tx - (splits ? long * 0.7 : 0) + Math.cos(a) * 420 * own,
              y: ty + Math.sin(a) * 330 * own + 260 * own ** 2,
              turn: own * 600,
            })
          : '';
      })
    : '';
  // The view closes in from 0.02 to 0.36 within 0.14 after the hit, and shakes only for the first
  // 0.06 of that.
  return framedAs(frame, land + streaks + archer + target + flying + chips, {
    push: 0.02 + 0.34 * from(there, there + 0.14),
    at: [tx - long * 0.3, ty],
    shake: hit && time < there + 0.06 ? 9 : 0,
  });
}
