/*
 * Draws a decorated tree that sways with an animal in it, topples, and leaves the animal sitting
 * calmly beside it. Scene time decides the order: sway, fall, scattered balls, then the calm
 * figure, while the clock only feeds small repeated motions. Tree and climber are joined before
 * they are turned, so both tip as one. The onlooker's fright is timed to overlap the fall.
 */
import { disc, done, fill, line, many, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { answering, clockOf, extra, isUpright, seenAs, shown } from '../kit';

const BALLS = ['#E8443A', '#F2C23A', '#3A86D8', '#F28AB0', '#FFFFFF'];

/** Somebody is in the tree. It leans, and everybody knows. */
export function timber(scene: Scene): Shown {
  const { by, to, time, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const x = isTall ? 40 : 60;
  const sways = time < 0.46 ? 5 * Math.sin(clock * 5) * from(0.06, 0.3) : 0;
  // The power makes the fall start slowly and gather speed: halfway through, 0.5 becomes about
  // 0.33, a turn of 28 out of 84.
  const falls = done(time, 0.46, 0.6) ** 1.6;
  const turn = sways + 84 * falls;
  const tree =
    rect(-26, -110, 52, 110, '#7A5034') +
    rect(-90, -26, 180, 30, '#8A5A3A', 8) +
    times(4, i =>
      fill(
        `M${-250 + i * 46} ${-96 - i * 160}Q0 ${-50 - i * 160} ${250 - i * 46} ${-96 - i * 160}L0 ${-400 - i * 140}Z`,
        i % 2 ? '#2E7A4A' : '#37895A',
      ),
    ) +
    times(4, i =>
      line(`M${-190 + i * 40} ${-130 - i * 160}Q0 ${-70 - i * 160} ${190 - i * 40} ${-140 - i * 160}`, '#FFE27A', 9),
    ) +
    many(22, 8, ({ between }, i) => {
      // Balls keep to the tree's taper, since the higher they hang, the less they may stray: at
      // 0.5 it is at most 100 to either side.
      const up = between(0.06, 0.92);
      return (
        disc(between(-1, 1) * 200 * (1 - up), -110 - 620 * up, 19, BALLS[i % 5]!) +
        (i % 3
          ? ''
          : shine(between(-1, 1) * 180 * (1 - up), -120 - 600 * up, 46, '#FFF0A0', 0.5 + 0.5 * Math.sin(clock * 5 + i)))
      );
    }) +
    place(fill('M0 -60L16 -18L60 -18L26 8L38 52L0 26L-38 52L-26 8L-60 -18L-16 -18Z', '#FFD85A'), { y: -850 });
  // The climber is gone from the branches once the turn reaches 42. The seated one comes only
  // after 0.62, when the fall is over, so the animal isn't seen twice.
  const isUp = falls < 0.5;
  const cat = isUp
    ? (sat(one, {
        x: -30,
        y: -330,
        high: 330,
        clock,
        face: time > 0.4 ? 'shocked' : 'sly',
        eyes: [0.3, 0.4],
        nod: 5 * Math.sin(clock * 3),
      }) ?? one.draw({ y: -330, scale: seenAs(one, 200, 300), isAloft: true }))
    : '';
  const sits = from(0.62, 0.68);
  const calm =
    sits > 0
      ? (sat(one, {
          x: isTall ? -170 : -260,
          y: 60,
          high: 430 * (0.8 + 0.2 * sits),
          clock,
          face: time > 0.82 ? 'smirk' : 'bored',
          nod: 3 * Math.sin(clock * 2),
        }) ?? one.draw({ x: -200, y: 60, scale: seenAs(one, 260, 380) })) +
        disc((isTall ? -170 : -260) + 40, 60 - 400, 20, '#E8443A')
      : '';
  // Somebody has to be shocked, so an extra stands in when `to` holds no person.
  const owner = to.find(each => each.isPerson) ?? extra('a woman in a red pullover');
  const shock = from(0.5, 0.6);
  const person = owner.draw({
    x: isTall ? -300 : -480,
    y: -80,
    scale: 1.06,
    pose: { ...answering('startle', clock, shock), gaze: 0.8, face: shock > 0.4 ? 'scream' : 'glad' },
  });
  const debris =
    falls > 0.9
      ? many(24, 3, ({ between }, i) => {
          // The product 4 * own * (1 - own) is an arc: 0 at the start, 1 halfway, 0 at the end.
          // The cap at 1 leaves the balls lying at y 40 instead of sinking on.
          const own = Math.min(1, (time - 0.58) * 3.4);
          return disc(
            x + 100 + between(-0.4, 1) * 620 * own,
            40 - between(0.2, 1) * 330 * 4 * own * (1 - own),
            17,
            BALLS[i % 5]!,
          );
        })
      : '';
  return shown(
    scene,
    person + place(tree + cat, { x, y: 30, turn, scale: 0.92 }) + debris + calm,
    isTall ? { left: -390, right: 390, top: -860, low: 110 } : { left: -620, right: 720, top: -840, low: 110 },
  );
}
