/*
 * Shows animals with others: two who meet nose to nose, guests around a table, and flyers who lift
 * somebody off the ground. Each scene works out places from the sizes of those in it, then joins
 * the drawings from back to front, so the order of the strings decides who covers whom. Movement
 * comes from the time of the scene, and the camera is framed from the same measures as the
 * drawing.
 */
import { framed, isClose } from '../../framing';
import { disc, fill, line, mix, place, rect, sway, times } from '../../kit';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { lift, onWing, sitting } from './bodies';

/** What animals do together: they kiss, sit at a table, and carry somebody away. */

/** Nose to nose, and a heart. */
export function nuzzling(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  // The two may both act, or one may act on the other; only the first two are drawn, and there
  // have to be two.
  const [one, other] = [...by, ...to] as [Player, Player];
  const now = time * seconds;
  const high = Math.max(one.tall, other.tall);
  const near = from(0.05, 0.45);
  // Between their middles: two who are 200 wide come from 300 to 148, so that their heads overlap
  // a little.
  const apart = ((one.wide + other.wide) / 2) * mix(1.5, 0.74, near);
  const nod = 3 * near * sway(now, 0.8);
  // `side` is -1 on the left and 1 on the right, which mirrors the place, the look and the nod.
  // They step until they have met, and then sit or stand still.
  const put = (each: Player, side: number) =>
    each.draw({
      x: (side * apart) / 2,
      y: lift(now + side, each),
      flip: side > 0,
      turn: side * -nod,
      isAloft: false,
      as: { gait: near < 1 ? 'walk' : sitting(each), phase: near < 1 ? (now * 1.4) % 1 : 0 },
    });
  // Nothing is drawn before its part begins or once it is over. It fades late: halfway up it still
  // has 0.875 of its opacity.
  const heart = (part: number, x: number, size: number) =>
    part > 0 && part < 1
      ? fill('M0 0C-30 -24 -34 -52 -16 -56C-6 -58 0 -50 0 -44C0 -50 6 -58 16 -56C34 -52 30 -24 0 0Z', '#E8405A', {
          transform: `translate(${x} ${-high * (1 + 0.4 * part)}) scale(${(size * high) / 260})`,
          opacity: 1 - part ** 3,
        })
      : '';
  const view = framed(scene, { left: -apart, right: apart, high: high * 1.5, fill: 0.86, push: 0.16 });
  return {
    drawing: put(one, -1) + put(other, 1) + heart(from(0.45, 0.95), 0, 1) + heart(from(0.6, 1), high * 0.14, 0.6),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}

/** Around a low table with a pot of tea and a cake, under little flags. */
export function partying(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const now = time * seconds;
  // More than four aren't shown; fewer than two still get a table for two.
  const guests = by.slice(0, 4);
  const high = 250;
  const room = 250;
  const wide = room * Math.max(2, guests.length);
  const top = -84;
  const cloth = '#F1E4D2';
  const flags = times(9, i => {
    const x = -wide * 0.62 + (i * wide * 1.24) / 8;
    const y = -high * 1.75 + 46 * Math.sin((i / 8) * Math.PI);
    return fill(`M${x - 22} ${y}h44l-22 50Z`, ['#D8483A', '#E8B23A', '#3A8A8E'][i % 3]!);
  });
  // A curve goes only half as far as its middle point pulls it: from -440 towards -345 it hangs at
  // -392.5, where the middle flag is at -391.5. Change both together.
  const cord = line(`M${-wide * 0.66} ${-high * 1.76}Q0 ${-high * 1.38} ${wide * 0.66} ${-high * 1.76}`, '#F4E8D4', 4);
  const set =
    place(propOf({ name: 'teapot' }, 92), { x: -20, y: top + 4 }) +
    place(propOf({ name: 'cake' }, 84), { x: wide * 0.24, y: top + 4 }) +
    guests
      .map((_, i) => {
        const x = -wide / 2 + room * (i + 0.5);
        // Cut off at 0, so a cup rests on the table half of the time, and the guests drink one
        // after another.
        const up = Math.max(0, Math.sin(now * 1.9 + i * 1.7));
        return place(propOf({ name: 'cup' }, 46), { x: x + 50, y: top + 6 - 46 * up, turn: -16 * up });
      })
      .join('');
  const view = framed(scene, { left: -wide * 0.56, right: wide * 0.56, high: high * 1.85, fill: 0.94, push: 0.1 });
  // Guests come before the cloth, which hides their lower half, and the cups after it. One who is
  // 550 tall and 300 wide is drawn at 275 / 550 = 0.5. Those in the right half look left.
  return {
    drawing:
      cord +
      flags +
      guests
        .map((one, i) =>
          one.draw({
            x: -wide / 2 + room * (i + 0.5),
            y: -62 + 6 * sway(now, 0.7, i / 3),
            scale: Math.min((high * 1.1) / one.tall, (room * 1.5) / one.wide),
            flip: i >= guests.length / 2,
            isAloft: true,
            as: one.isPerson ? undefined : { gait: sitting(one) },
          }),
        )
        .join('') +
      rect(-wide * 0.52, top, wide * 1.04, 92, cloth, 8) +
      rect(-wide * 0.52, top, wide * 1.04, 12, '#FFFFFF', 6) +
      times(Math.round(wide / 60), i => disc(-wide * 0.5 + i * 62 + 20, 4, 32, cloth, 16)) +
      set,
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}

/** Their wings beat, and somebody's feet leave the ground; what was before them lies below. */
export function carrying(scene: Scene): Shown {
  const { by, to, others, from, time, seconds } = scene;
  const who = to[0]!;
  // The first thing that isn't a person and isn't too large stays on the ground at 0, while the
  // carried one drifts over it.
  const below = [...(scene.what ? [scene.what] : []), ...others].find(
    one => !one.isPerson && one.thing && one.high < 2,
  );
  const now = time * seconds;
  const up = from(0.05, 0.6);
  const high = who.tall * 0.75 * up;
  const x = mix(-who.tall * 0.5, who.tall * 0.5, from(0.2, 1));
  // One or two carry as they are; three or more stand for a swarm, and are repeated in turn until
  // there are 16.
  const count = by.length > 2 ? 16 : by.length;
  const flyers = Array.from({ length: count }, (_, i) => by[i % by.length]!);
  const isMany = count > 4;
  const [shoulder, spread] = [-who.tall * 0.86 - high, who.tall * 0.62];
  // Steps of 2.4 in angle and 0.37 in distance keep the swarm from forming rows. As the sine
  // counts without its sign, all of them stay above the shoulders, by at least 0.42 of the spread.
  const seat = (i: number) => {
    const a = (i * 2.4) % (2 * Math.PI);
    const far = isMany ? 0.4 + 0.6 * ((i * 0.37) % 1) : 0.2;
    return [x + Math.cos(a) * spread * far, shoulder - spread * 0.42 - Math.abs(Math.sin(a)) * spread * far] as const;
  };
  const swarm = flyers
    .map((one, i) => {
      const [px, py] = isMany ? seat(i) : [x + (i - (count - 1) / 2) * one.wide * 0.8, shoulder - who.tall * 0.2];
      // In a swarm each is a fifth as tall as the one they carry. One or two are never made
      // smaller, and grow to at least 0.62 of that height; their thread is there, but can't be
      // seen.
      const size = isMany ? (who.tall * 0.2) / one.tall : Math.max(1, (who.tall * 0.62) / one.tall);
      return (
        line(`M${px} ${py}L${x + (px - x) * 0.2} ${shoulder}`, '#FFF6E0', 2, { opacity: isMany ? 0.5 : 0 }) +
        one.draw(
          onWing(one, now + i * 0.13, { x: px, y: py + 8 * sway(now, 1.1, i / 5), scale: size, flip: i % 3 === 1 }),
        )
      );
    })
    .join('');
  const view = framed(scene, {
    left: -who.tall * 1.1,
    right: who.tall * 1.1,
    high: who.tall * (2.3 + 0.75 * up),
    fill: 0.95,
    push: 0,
  });
  // Only people reach up with both hands and let their legs hang; an animal just swings. The hands
  // are placed from the same shoulder height as the flyers, so they rise together.
  return {
    drawing:
      (below?.draw({ x: 0 }) ?? '') +
      who.draw({
        x,
        y: -high,
        isAloft: up > 0.05,
        turn: 4 * sway(now, 0.5),
        ...(who.isPerson && {
          hands: [
            [x - 60 * who.high, shoulder - 90 * who.high],
            [x + 60 * who.high, shoulder - 90 * who.high],
          ],
          pose: {
            isAloft: up > 0.05,
            face: 'laugh',
            wind: 0.5,
            wave: now,
            legs: [
              [10 + 8 * sway(now, 0.6), -24],
              [-6, -30 - 8 * sway(now, 0.6)],
            ],
          },
        }),
      }) +
      swarm,
    view,
    isAlone: true,
    passed: 160 * time * seconds,
  };
}
