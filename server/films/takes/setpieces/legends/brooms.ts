/*
 * Lets up to three riders cross a night sky before a big moon, above a village that slides by. The
 * riders come from the scene, and witches are made up when the told text names more than there
 * are. Each one is placed by a shared flight function that also adds a trail, a passenger for the
 * first and trouble for a straggler. Snow words in the text add white roofs, a hill and falling
 * flakes. All motion follows from the scene's time, so any moment can be drawn by itself.
 */
import { beam } from '../../../../../art/lib/svg';
import type { ThingName } from '../../../../../art/things/drawn';
import { disc, fill, many, mix, place, rect, shine, starlight, times } from '../../kit';
import { mounted } from '../../mounts';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { puff } from '../../ways';
import { sat } from '../beasts/sitter';
import { canvasOf, whole } from '../canvas';
import { extra } from '../kit';
import { bat } from './bats';

/** Who is out at night on a broom. */

const ROOFS = ['#2A1E4A', '#32245A', '#241A40'];
/** A village asleep, with a few lights; it goes by. */
const village = (wide: number, high: number, passed: number, isSnowy: boolean) =>
  times(2, row => {
    const step = row ? 230 : 170;
    // The nearer row moves faster than the far one, 1.3 against 0.7, which gives depth.
    const shift = (passed * (row ? 1.3 : 0.7)) % step;
    // Counts the houses that have gone by, so that a house keeps its number and looks when the row
    // wraps. In the near row 200 passed makes 260: one house gone and a shift of 30. Without it
    // the houses would change shape at each wrap.
    const first = Math.floor((passed * (row ? 1.3 : 0.7)) / step);
    // Three more than fit across, so no gap opens at either edge while the row shifts by up to one
    // step.
    return times(Math.ceil((2 * wide) / step) + 3, i => {
      const nth = first + i;
      // The remainder runs through 0, 2, 4, 1, 3, so heights vary but repeat after five houses.
      // House 1 in the far row is 90 + 52 = 142 high.
      const [w, h] = [step * 0.86, 90 + ((nth * 47) % 5) * 26 + row * 40];
      const y = high * (row ? 1.02 : 0.84);
      // Houses whose number divides by three stay dark, and the others have two lit windows. The
      // walls go on far below the roof so that no foot shows.
      return place(
        rect(-w / 2, -h * 0.5, w, 400, ROOFS[(nth + row) % 3]!) +
          fill(`M${-w / 2 - 16} ${-h * 0.5}L0 ${-h - 50}L${w / 2 + 16} ${-h * 0.5}Z`, row ? '#1A1230' : '#3E2C6A') +
          rect(w * 0.2, -h - 40, 22, 70, row ? '#1A1230' : '#3E2C6A') +
          (isSnowy
            ? fill(
                `M${-w / 2 - 20} ${-h * 0.5}L0 ${-h - 56}L${w / 2 + 20} ${-h * 0.5}Q${w * 0.36} ${-h * 0.5 - 4} ${w * 0.26} ${-h * 0.68}Q${w * 0.12} ${-h * 0.62} 0 ${-h * 0.8}Q${-w * 0.16} ${-h * 0.56} ${-w * 0.28} ${-h * 0.66}Q${-w * 0.36} ${-h * 0.46} ${-w / 2 - 20} ${-h * 0.5}Z`,
                row ? '#E4ECFF' : '#B8C4EC',
              ) + rect(w * 0.2 - 4, -h - 50, 30, 16, '#FFFFFF', 8)
            : '') +
          (nth % 3 ? rect(-24, -h * 0.3, 26, 34, '#FFD46A', 3) + rect(16, -h * 0.3, 26, 34, '#FFD46A', 3) : ''),
        { x: -wide - step + i * step - shift + step, y },
      );
    });
  });

/** Behind her on the broom, and it has eyes only for what is below. */
const passenger = (friend: Player, now: number) => {
  const put = { x: -186, y: -24 + 4 * Math.sin(now * 11) };
  // A witch's cat is black, unless somebody says what it is.
  const pet =
    friend.name === 'cat' && !/\b(?:white|orange|ginger|gr[ae]y|brown|striped|tabby|red)\b/i.test(friend.told)
      ? { ...friend, thing: { ...friend.thing!, colour: '#3A3348' } }
      : friend;
  // Where sat gives nothing back, the friend is drawn in a plain sitting gait instead, shrunk to
  // 150 high at most and never enlarged past 1.5.
  return (
    sat(pet, { ...put, high: 190, clock: now, face: 'scream', lean: -7 + 3 * Math.sin(now * 13) }) ??
    friend.draw({
      ...put,
      scale: Math.min(1.5, 150 / friend.tall),
      isAloft: true,
      turn: -8 + 5 * Math.sin(now * 13),
      as: { gait: 'sit' },
      pose: { face: 'scream' },
    })
  );
};

/** Before a moon as large as one wishes it; whoever is last has trouble. */
export function broomflight(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  const told = beat.told ?? '';
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  // Whoever has no broom takes what sweeps at home.
  const broom = { name: /\b(?:vacuum\w*|hoover)\b/i.test(told) ? ('hoover' as ThingName) : ('broom' as const) };
  // A mount of their own is kept unless it is a broom. That one is replaced, so that a told vacuum
  // cleaner wins over it.
  const riders = by
    .slice(0, 3)
    .map(one => playerOf({ ...one, mount: one.mount && one.mount.name !== 'broom' ? one.mount : broom }));
  // "Three witches" may have been told as one.
  const count = /\b(?:three|3)\b/i.test(told) ? 3 : /\b(?:two|2|both)\b/i.test(told) ? 2 : riders.length;
  // A number in the text beats the number of riders: "two" with three riders shows the first two.
  // Missing places are filled by their index, so place 1 has a black hat and place 2 is in green,
  // which keeps them apart.
  const all: Player[] = Array.from(
    { length: count },
    (_, i) =>
      riders[i] ??
      playerOf({ ...extra(`a witch ${i}`.replace(/ \d$/, i % 2 ? ' in a black hat' : ' in green')), mount: broom }),
  );
  const isSnowy = /\b(?:snow\w*|winter\w*|christmas|xmas|frost\w*)\b/i.test(told);
  // A single rider cannot be late, as there is nobody to fall behind.
  const isLate = count > 1 && /\b(?:last|keep up|slow\w*|behind|late)\b/i.test(told);
  // A group is drawn smaller to fit: on a tall canvas 1.5 becomes about 0.86.
  const size = (isTall ? 1.5 : 1.3) / (count > 1 ? 1.75 : 1);
  const moon = Math.min(wide, high) * 0.78;
  const [mx, my] = [wide * 0.08, -high * 0.16];
  // Rider 0 flies in front and highest, and the others follow behind and below. With three riders
  // and a wide canvas of 1000, they start at x 100, -500 and -1100. The straggler drops back
  // another 0.1 of the width, growing to 0.2 by the end.
  const flight = (one: Player, i: number) => {
    const isLast = isLate && i === count - 1;
    const bob = 16 * Math.sin(now * 2.4 + i * 1.9);
    const across = count > 1 ? (isTall ? 0.46 : 0.6) : 0;
    const x = mix(-wide * 0.5, wide * 0.2, time) + (1 - i) * wide * across - (isLast ? wide * 0.1 * (1 + time) : 0);
    const y = (count > 1 ? (i - 1) * high * 0.27 : -high * 0.16) + bob + high * (count > 1 ? 0.06 : 0.2);
    const friends = i === 0 ? to.slice(0, 1).map(friend => passenger(friend, now)) : [];
    // Passenger and trail are inside the same placement as the rider, so they share the scale and
    // the bobbing.
    return place(
      mounted(
        one,
        { isAloft: true, turn: (isLast ? 9 * Math.sin(now * 7) : 3 * Math.sin(now * 2 + i)) - 5 },
        now,
        true,
        {
          face: isLast ? 'pain' : i === 0 && /\blaugh|cackl/i.test(told) ? 'laugh' : 'glad',
          wind: 0.9,
          wave: now,
        },
      ) +
        friends.join('') +
        (isLast
          ? times(4, n => {
              // Drops rise by 70 above the straggler's head and fade out, each a quarter of a
              // cycle after the other.
              const own = (now * 1.2 + n / 4) % 1;
              return fill(`M${-20 + n * 34} ${-560 - 70 * own}q11 18 0 25q-11 -7 0 -25Z`, '#BFE6FF', {
                opacity: 1 - own,
              });
            }) + times(3, n => puff(-330 - 80 * n - 30 * Math.sin(now * 5), -170, 26 + 10 * n, '#A8A4C8', 0.5))
          : times(9, n => {
              // Sparks shrink to nothing as they fall back 260, so their return to the broom is
              // not seen.
              const own = (now * 0.9 + n / 9) % 1;
              return place(fill('M0 -12L3 -3L12 0L3 3L0 12L-3 3L-12 0L-3 -3Z', n % 2 ? '#FFE9A8' : '#C8B4FF'), {
                x: -300 - 260 * own,
                y: -180 + 40 * Math.sin(n * 3 + now),
                scale: (1 - own) * 1.6,
              });
            })),
      { x, y: y + 190 * size, scale: size * (isLast ? 0.82 : 1) },
    );
  };
  // Painted from far to near: sky, stars, moon, clouds, bats, village, hill, riders, flakes. The
  // riders are reversed so that the first lies on top. Clouds drift left and their sum goes below
  // zero, so 2100 is added before the second remainder: the first cloud at now = 1 gives -70, then
  // 2030, and stands at 980.
  const drawing =
    rect(-1600, -1600, 3200, 3200, beam(['#140E38', '#2E2268', '#6A3E8A', '#C86A8A'], 0, -high, 0, high)) +
    starlight(100, high * 0.5, { time, top: -high, wide }) +
    shine(mx, my, moon * 1.7, '#FFE9B0', 0.5) +
    disc(mx, my, moon, '#FFF0C0') +
    disc(mx - moon * 0.4, my - moon * 0.3, moon * 0.17, '#EAD49A') +
    disc(mx + moon * 0.36, my + moon * 0.3, moon * 0.23, '#EAD49A') +
    disc(mx + moon * 0.2, my - moon * 0.5, moon * 0.1, '#EAD49A') +
    times(5, i =>
      puff(
        ((((i * 420 - now * 70) % 2100) + 2100) % 2100) - 1050,
        -high * 0.5 + (i % 3) * high * 0.3,
        60,
        '#7A62B0',
        0.55,
      ),
    ) +
    many(6, 4, ({ between }, i) =>
      place(bat(now * 14 + i, '#241848'), {
        x: mx + between(-1, 1) * moon + 60 * Math.sin(now + i),
        y: my + between(-1, 0.4) * moon,
        scale: between(0.5, 0.9),
      }),
    ) +
    village(wide, high, now * 130, isSnowy) +
    (isSnowy
      ? fill(
          `M${-wide * 1.2} ${high * 1.3}V${high * 0.98}Q${-wide * 0.5} ${high * 0.9} 0 ${high * 0.98}T${wide * 1.2} ${high * 0.96}V${high * 1.3}Z`,
          '#F2F6FF',
        )
      : '') +
    all.map(flight).reverse().join('') +
    (isSnowy
      ? many(70, 6, ({ between }, i) => {
          // Flakes have their own speed and start, and fall from 1.15 of the height above the
          // middle to as far below, so they wrap out of sight.
          const own = (now * between(0.07, 0.16) + between(0, 1)) % 1;
          return disc(
            between(-1.1, 1.1) * wide - 130 * own + 14 * Math.sin(now + i),
            mix(-high * 1.15, high * 1.15, own),
            between(4, 10),
            '#FFFFFF',
            undefined,
            { opacity: 0.9 },
          );
        })
      : '');
  return whole(drawing, time, 0.05);
}
