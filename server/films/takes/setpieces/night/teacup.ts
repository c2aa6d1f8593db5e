/*
 * Draws a ghost who reaches for a thing on a table again and again until she gives up. The clock
 * drives the single tries and the progress of the film ends them. The hand is worked out in the
 * ghost's own coordinates and passed to spook, while the thing is painted once behind her and,
 * when the hand is in it, once more on top.
 */
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { spook } from '../../spook';
import { propOf, type Scene, type Shown } from '../../stage';
import { room } from './moonroom';
import { composed, squareOf } from './square';

const cup = (now: number) =>
  fill('M-46 -70H46Q46 -4 14 0H-14Q-46 -4 -46 -70Z', '#F8F0E0') +
  line('M44 -56Q82 -58 72 -32Q62 -14 36 -18', '#F8F0E0', 11) +
  disc(0, -70, 46, '#B8683A', 10) +
  fill('M-44 -48Q0 -38 44 -48L42 -36Q0 -26 -42 -36Z', '#D8587A') +
  disc(0, 4, 66, '#E8DCC8', 9) +
  times(3, i => {
    // Three wisps of steam, a third of their way apart, rise by 90 in two seconds. The opacity is
    // 0 at both ends, so the jump back down is not seen.
    const own = (now * 0.5 + i / 3) % 1;
    return line(`M${-18 + i * 18} ${-90 - 90 * own}q14 -16 0 -32t0 -32`, '#FFFFFF', 7, {
      opacity: 0.6 * Math.sin(own * Math.PI),
    });
  });

/** "A ghost tries to pick up a teacup, and her hand goes through it." */
export function grasping(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from, told } = square;
  const thing = scene.what?.thing;
  // A cup is also what one gets when the scene names no thing.
  const isCup = !thing || /cup|mug|tea|coffee/.test(scene.what!.name);
  const sad = from(0.7, 0.78);
  // Again and again: it closes on nothing.
  const tries = (now * 0.62) % 1;
  // Out and back takes the first 5/7 of each try of 1.6 seconds, and then the hand rests. Once she
  // is sad it stays down.
  const reach = sad > 0.3 ? 0 : Math.sin(Math.min(1, tries * 1.4) * Math.PI);
  const [gx, gy, size] = [-100, 206, 1.06];
  const [tx, ty] = [170, 84];
  // Spook scales and moves the hand along with the body, so the place of the ghost is taken off
  // and the rest divided by her size: at full reach it is about 298, -157.
  const hand: Point = [
    mix(170, (tx + 46 - gx) / size, reach),
    mix(-110, (ty - 44 - gy) / size - 60 * from(0.5, 0.6) * 0, reach),
  ];
  const through = reach > 0.7;
  // Built once and used twice, so the copy seen through the hand covers the first exactly.
  const object = place(isCup ? cup(now) : propOf(thing!, 130), { x: tx, y: ty, scale: 1.2 });
  const table =
    rect(20, 84, 480, 26, '#A8704A', 10) +
    rect(60, 108, 22, 230, '#7A4C38') +
    rect(430, 108, 22, 230, '#7A4C38') +
    fill('M10 84H510L490 132Q380 118 260 136T40 130Z', '#E8D8F0');
  const ghost = (opacity: number) =>
    spook({
      x: gx,
      y: gy,
      scale: size,
      now,
      mood: sad > 0.3 ? 'sad' : 'glad',
      eyes: [0.9, sad > 0.3 ? 0.7 : 0.5],
      hands: [undefined, hand],
      lean: 5 * reach,
      opacity,
    });
  // Six sparks, 1.05 apart, which is nearly a sixth of a full turn, circle the thing as long as
  // the hand is in it.
  const sparks = through
    ? times(6, i => {
        const a = i * 1.05 + now * 5;
        return disc(tx + 70 * Math.cos(a), ty - 46 + 52 * Math.sin(a), 6, '#CFE4FF', undefined, { opacity: 0.9 });
      })
    : '';
  return composed(
    square,
    room(now, scene.time) +
      place(disc(0, 0, 52, '#E8C05A') + disc(0, 0, 42, '#FFFDF0') + line('M0 0V-28M0 0L18 10', '#3A2E56', 6), {
        x: 250,
        y: -290,
      }) +
      table +
      object +
      ghost(0.86) +
      // One sees it through the hand.
      (through ? `<g opacity="0.55">${object}</g>` : '') +
      sparks,
    {
      push: 0.07,
      at: [80, 0],
      near: 1 + 0.1 * sad,
      up: 30,
      glow:
        shine(gx, gy - 220, 380, '#C8DCFF', 0.4) + shine(tx, ty - 40, 210, '#FFD8A0', /dark/.test(told) ? 0.2 : 0.4),
    },
  );
}
