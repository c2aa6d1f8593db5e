/*
 * Sets a howling figure on a rock before a huge moon. If the told text speaks of changing, a human
 * shape stands there first, looks at its hands, flickers between both shapes and then howls;
 * otherwise the wolf is there from the start and howls early. One choice of who is drawn feeds the
 * size, the shoulder and the body, so either shape stands on the same spot. Sky, moon, firs, rock,
 * body and sound rings are then laid one over the other.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { extra } from '../kit';

/** Who looks like everybody else, until the moon is full. */

/** On a rock before the moon; whoever only becomes one looks at their hands first. */
export function moonstruck(scene: Scene): Shown {
  const { by, time, seconds, from, beat } = scene;
  const told = beat.told ?? '';
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const one = by[0]!;
  const changes = /\b(?:chang\w+|turn(?:s|ing)? into|transform\w*|becom\w+)\b/i.test(told);
  // Without a change in the text this is 1 at once, which makes isWolf true throughout and leaves
  // out the shaking.
  const change = changes ? from(0.4, 0.6) : 1;
  const howls = changes ? from(0.68, 0.78) : from(0.16, 0.3);
  // During the change the shape switches 16 times a second: at 2 seconds the count is 32, even,
  // and the wolf shows; a sixteenth later it is 33 and the other does.
  const isWolf = change >= 1 || (change > 0 && Math.floor(now * 16) % 2 === 0);
  const who = isWolf ? one : (scene.to[0] ?? extra('a young man in a brown shirt'));
  const moon = Math.min(wide, high) * 0.74;
  const [mx, my] = [wide * 0.1, -high * 0.2];
  // Both shapes come out equally high if they are at least 300 tall: 650 on a wide picture, 780 on
  // a tall one. Smaller ones stay smaller.
  const size = ((isTall ? 1.5 : 1.25) * 520) / Math.max(300, who.tall);
  const foot = high * (isTall ? 0.52 : 0.66);
  const shake = change > 0 && change < 1 ? 9 * Math.sin(now * 70) : 0;
  // The hands are up from the beginning and sink only after the change is over at 0.6, just as the
  // howl sets in.
  const looks = changes ? 1 - from(0.62, 0.7) : 0;
  const x = -wide * 0.06 + shake;
  const shoulder = foot - who.tall * size * 0.62;
  // Only a person can take the hands and the pose; any other body gets the howl as its gait.
  const body = who.isPerson
    ? who.draw({
        x,
        y: foot,
        scale: size,
        hands:
          looks > 0.4
            ? [
                [x + 150, shoulder + 26 + 8 * Math.sin(now * 30) * change],
                [x + 116, shoulder + 60 + 8 * Math.sin(now * 27) * change],
              ]
            : undefined,
        pose: {
          face: howls > 0.2 ? 'scream' : looks > 0.4 ? 'shocked' : 'stern',
          nod: mix(looks > 0.4 ? 16 : 0, -36, howls),
          lean: -13 * howls,
          gaze: 0.7,
          arms: [
            [mix(16, 62, howls), mix(8, 30, howls)],
            [mix(-16, -62, howls), mix(-8, -30, howls)],
          ],
          legs: [
            [22, -4],
            [-18, -24],
          ],
          wind: 0.5,
          wave: now,
        },
      })
    : who.draw({ x, y: foot, scale: size, as: { gait: 'howl' } });
  // The rings fade as they fly and are multiplied by howls, so nothing is seen before the howl.
  const rings = times(4, i => {
    const own = (now * 0.7 + i / 4) % 1;
    return `<path d="M${x + 90 + 190 * own} ${shoulder - 230 - 210 * own}q${70 + 40 * own} ${10} ${80 + 50 * own} ${90 + 40 * own}" fill="none" stroke="#FFFFFF" stroke-width="9" stroke-linecap="round" opacity="${(howls * (1 - own) * 0.8).toFixed(2)}"/>`;
  });
  // The heights look random but come from i alone, so the firs don't jump between pictures: i = 1
  // gives 281, i = 2 gives 212. Each of the three tiers is 62 lower and 36 wider than the last.
  const firs = times(11, i => {
    const fx = -wide * 1.1 + i * wide * 0.22;
    const h = 210 + ((i * 71) % 140);
    return times(3, n =>
      fill(`M${fx} ${high - h + n * 62}l${58 + n * 18} ${104}h${-116 - n * 36}Z`, i % 2 ? '#101836' : '#18224A'),
    );
  });
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(['#0A1036', '#1E2A6E', '#4A4A9E'], 0, -high, 0, high)) +
    starlight(110, high * 0.5, { time, top: -high, wide }) +
    shine(mx, my, moon * 1.7, '#E8ECFF', 0.55) +
    disc(mx, my, moon, '#F6F2DC') +
    disc(mx - moon * 0.4, my - moon * 0.3, moon * 0.17, '#DCD6BC') +
    disc(mx + moon * 0.34, my + moon * 0.34, moon * 0.23, '#DCD6BC') +
    disc(mx + moon * 0.26, my - moon * 0.48, moon * 0.1, '#DCD6BC') +
    firs +
    fill(
      `M${-wide * 1.2} ${high + 60}L${-wide * 0.8} ${foot + 130}L${-wide * 0.4} ${foot + 20}L${wide * 0.3} ${foot - 6}L${wide * 0.52} ${foot + 20}L${wide * 0.36} ${foot + 110}L${wide * 0.6} ${high + 60}Z`,
      '#2E3050',
    ) +
    fill(
      `M${wide * 0.1} ${foot}L${wide * 0.3} ${foot - 6}L${wide * 0.52} ${foot + 20}L${wide * 0.36} ${foot + 110}L${wide * 0.6} ${high + 60}H${wide * 0.2}Z`,
      '#1E2040',
    ) +
    body +
    rings +
    line('M0 0h0.1', '#000000', 1);
  return whole(place(drawing, {}), time, 0.08, shine(mx, my, moon, '#F6F2DC', 0.12), [x, shoulder]);
}
