/*
 * Plays the quiet moments of an animal, mostly as one pose held in a frame measured from its own
 * size. Changes of pose hang on the share of the scene that has passed, while breathing, trembling
 * and weather run on seconds and keep their speed in a longer scene. staring hands over to
 * beholding when there is somebody else to look at, and that hands over to atWindow for a window.
 */
import { framed, inRow, isClose } from '../../framing';
import { disc, fill, line, many, mix, rect, sway } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { lift, sitting } from './bodies';

/** Animals that sleep, wake, sit and look. */

/** Curled up, and only their side goes up and down. */
export function sleeping(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const { spots, left, right, high } = inRow(by.slice(0, 4), 0.02);
  const drawing = spots
    .map(({ one, x }, i) => {
      // About one breath in 2.9 seconds, and the index shifts each sleeper so they don't breathe
      // together. The scaling starts from y 0, so what lies on the ground stays there.
      const breath = 1 + 0.022 * Math.sin(time * seconds * 2.2 + i);
      return `<g transform="translate(${x} 0) scale(1 ${breath.toFixed(4)})">${one.draw({ as: { gait: 'sleep' } })}</g>`;
    })
    .join('');
  const view = framed(scene, { left, right, high: high * 0.9, fill: 0.6, push: 0.14 });
  return { drawing, view, isNear: isClose(view), isAlone: true };
}

/** On legs that don't quite hold them; "newborn" ones need three tries. */
export function rising(scene: Scene): Shown {
  const { by, time, seconds, beat, from } = scene;
  const [one] = by as [Player, ...Player[]];
  // Either text may be missing; it then reads "undefined", which matches none of these words.
  const isYoung = /\b(?:newborn|wobbl\w+|first time|baby|foal|calf)\b/.test(`${beat.told} ${one.told}`);
  // The moments at which it gets up. All but the last fail.
  const tries = isYoung ? [0.2, 0.42, 0.66] : [0.4];
  const up = tries.filter(at => time > at).length;
  const last = up === tries.length;
  // Before the first try there is no entry at index -1, so the time counts from 0.
  const since = time - (tries[up - 1] ?? 0);
  // A failed try holds for 0.1 of the scene. A young one at 0.45 has made two tries and is up
  // since 0.03; at 0.55 it is down again, and from 0.66 it stays up.
  const isUp = last || (up > 0 && since < 0.1);
  const shake = isYoung && isUp ? 5 * Math.sin(time * seconds * 13) * (1 - from(0.85, 1) * 0.6) : 0;
  // A grown animal sleeps until 0.28, lies until 0.4 and then stands. A young one starts out
  // lying.
  const gait = isUp ? 'walk' : time < tries[0]! * 0.7 && !isYoung ? 'sleep' : 'lie';
  const view = framed(scene, { left: -one.wide * 0.6, right: one.wide * 0.6, high: one.tall * 1.15, fill: 0.66 });
  return {
    drawing: one.draw({ turn: shake, as: { gait, phase: 0 }, isAloft: false }),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}

/** They lie there, an eye opens, and then they look at us. */
export function waking(scene: Scene): Shown {
  const { by, from, beat } = scene;
  const [one] = by as [Player, ...Player[]];
  const isEye = /\beyes?\b/.test(beat.told ?? '');
  // Comparing the ramp with 0.5 turns it into a switch, since a pose can't be half changed.
  const awake = from(0.4, 0.46) > 0.5;
  // When an eye is told of, the animal stays down, because the camera closes in on its head
  // meanwhile.
  const up = !isEye && from(0.66, 0.7) > 0.5;
  // act is used here for the place of the head, which the close view needs besides the drawing.
  const { drawing, head } = one.act({ as: { gait: up ? 'walk' : awake ? 'lie' : 'sleep', phase: 0 } });
  const wide = framed(scene, { left: -one.wide * 0.6, right: one.wide * 0.6, high: one.tall, fill: 0.7 });
  const near = isEye ? from(0.42, 0.95) : 0;
  const view = {
    x: mix(0, head[0] * 0.8, near),
    y: mix(wide.y, head[1] * 0.6, near),
    zoom: wide.zoom * mix(1, 1.8, near),
  };
  return { drawing, view, isNear: isClose(view), isAlone: true };
}

/** Their head, with nothing to distract from it. */
export function staring(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const other = to.find(each => each !== one);
  if (other) return beholding(scene, one, other);
  const { drawing, head } = one.act({ as: { gait: sitting(one), phase: 0 } });
  const size = Math.max(one.tall, one.wide * 0.55);
  // The limit of 4 holds before the slow push of 16 per cent, so the zoom can end at 4.64.
  const zoom = Math.min(4, (scene.top * 0.8) / size) * mix(1, 1.16, time);
  return {
    drawing,
    view: { x: head[0] * 0.72, y: head[1] * 0.8 + lift(time * seconds, one), zoom, isExact: true },
    isNear: zoom > 1.8,
    isAlone: true,
  };
}

/** It sits before what it sees: a window, a person, or something much larger or smaller. */
function beholding(scene: Scene, one: Player, other: Player): Shown {
  const { time, seconds } = scene;
  if (/^(?:window|nightwindow)$/.test(other.name)) return atWindow(scene, one);
  const size = Math.max(one.tall, one.wide * 0.6);
  // Whoever is much larger stands behind, and it is near the camera.
  const isBehind = other.tall > size * 1.5;
  // Beside somebody much taller, the animal is drawn at half that one's height: a size of 30
  // before a person of 170 is enlarged about 2.8 times.
  const k = isBehind ? (other.tall * 0.5) / size : 1;
  // Something small is enlarged towards half the animal's size, but no more than twice, and it is
  // never shrunk.
  const scale = isBehind ? 1 : Math.max(1, Math.min(2, (size * 0.5) / other.tall));
  const x = isBehind ? -other.tall * 0.34 : -one.wide * 0.6;
  const far = isBehind ? other.tall * 0.24 : other.wide * scale * 0.5 + 30;
  const view = framed(scene, {
    left: x - one.wide * k * 0.5,
    right: far + other.wide * scale * 0.6,
    high: isBehind ? other.tall * 0.8 : Math.max(size, other.tall * scale),
    fill: 0.94,
  });
  // The other is drawn first, so the animal covers them where they overlap.
  return {
    drawing:
      other.draw({ x: far, scale, flip: true, pose: { gaze: 0.5, nod: isBehind ? 10 : 0 } }) +
      one.draw({
        x,
        y: (isBehind ? other.tall * 0.02 : 0) + lift(time * seconds, one),
        scale: k,
        as: { gait: sitting(one), phase: 0 },
      }),
    // Their faces count, and not their feet.
    view: isBehind ? { ...view, y: -other.tall * 0.6, zoom: view.zoom * 0.9 } : view,
    isNear: isBehind || isClose(view),
    isAlone: true,
  };
}

/**
 * The height of the sill, half the width of the pane and its full height: the glass is 840 by 380.
 */
const [SILL, WIDE, HIGH] = [-60, 420, 380];
/** On the sill, with the weather behind the glass. */
export function atWindow(scene: Scene, one: Player): Shown {
  const { time, seconds, setting, beat, isNight } = scene;
  const told = `${beat.told} ${setting}`;
  const now = time * seconds;
  const isSnow = /\bsnow/.test(told);
  // Snow wins over rain, so a storm with snow in it gets flakes only.
  const isRain = !isSnow && /\b(?:rain|storm|drizzl|pour)/.test(told);
  const [high, low] = isNight ? ['#16264A', '#3A5078'] : isRain ? ['#5E7488', '#9AB0BC'] : ['#8EC4DC', '#F4DCB4'];
  const falls = isRain
    ? many(46, 5, ({ between }) => {
        const [x, y] = [between(-WIDE, WIDE), between(0, HIGH)];
        // The remainder brings a streak back to the top of the pane after 380 units, about 0.42
        // seconds. The clip around the pane cuts off what hangs over the edge.
        return line(`M${x} ${SILL - HIGH + ((y + now * 900) % HIGH)}l-5 34`, '#DCEBF6', 3, { opacity: 0.6 });
      }) +
      // Drops run down the glass.
      many(9, 9, ({ between }, i) => {
        const [x, speed] = [between(-WIDE + 20, WIDE - 20), between(40, 110)];
        const y = SILL - HIGH + ((between(0, HIGH) + now * speed) % HIGH);
        return (
          line(`M${x} ${y - 60}Q${x + 8 * sway(i / 9)} ${y - 30} ${x} ${y}`, '#EAF6FF', 4, { opacity: 0.35 }) +
          disc(x, y, 6, '#EAF6FF', 8, { opacity: 0.8 })
        );
      })
    : isSnow
      ? many(40, 5, ({ between }, i) => {
          // The same wrap as the rain, but at 40 to 80 units a second, so a flake needs about 5 to
          // 10 seconds.
          const y = SILL - HIGH + ((between(0, HIGH) + now * between(40, 80)) % HIGH);
          return disc(between(-WIDE, WIDE) + 12 * Math.sin(now + i), y, between(3, 8), '#FFFFFF');
        })
      : '';
  const frame = isNight ? '#6A5468' : '#F2E6D4';
  // The animal fills at most 62 per cent of the pane, and those under about 107 units tall stop at
  // 2.2 times their size.
  const scale = Math.min(2.2, (HIGH * 0.62) / one.tall);
  return {
    drawing:
      `<clipPath id="pane"><rect x="${-WIDE}" y="${SILL - HIGH}" width="${2 * WIDE}" height="${HIGH}"/></clipPath><g clip-path="url(#pane)">${rect(-WIDE, SILL - HIGH, 2 * WIDE, HIGH, high!)}${fill(`M${-WIDE} ${SILL}V${SILL - 120}Q-200 ${SILL - 190} 0 ${SILL - 130}T${WIDE} ${SILL - 150}V${SILL}Z`, low!, { opacity: 0.75 })}${falls}</g>` +
      line(`M${-WIDE} ${SILL}V${SILL - HIGH}H${WIDE}V${SILL}M0 ${SILL - HIGH}V${SILL}`, frame, 22) +
      rect(-WIDE - 60, SILL - 6, 2 * WIDE + 120, 34, frame, 6) +
      one.draw({
        x: -WIDE * 0.36,
        y: SILL - 2 + lift(now, one),
        scale,
        isAloft: true,
        as: { gait: sitting(one), phase: 0 },
      }),
    view: { x: -30, y: SILL - HIGH * 0.46, zoom: mix(1.55, 1.72, time), isExact: true },
    isAlone: true,
  };
}

/** It shakes itself: ears, fur and whatever hangs in that. */
export function shaking(scene: Scene): Shown {
  const { by, time, seconds, from, setting, beat } = scene;
  const [one] = by as [Player, ...Player[]];
  // Rises, holds and falls back to nothing, and it scales both the swing of the body and the
  // strength of the drops.
  const much = from(0.2, 0.3) * (1 - from(0.66, 0.8));
  const isWet = /\b(?:rain|wet|water|storm|snow)/.test(`${beat.told} ${setting}`);
  const view = framed(scene, { left: -one.wide * 0.7, right: one.wide * 0.7, high: one.tall * 1.2, fill: 0.7 });
  return {
    drawing:
      one.draw({ turn: 5 * much * Math.sin(time * seconds * 44), as: { gait: 'walk', phase: 0 } }) +
      (isWet && much > 0
        ? many(30, 4, ({ between }) => {
            const own = (time * seconds * 1.7 + between(0, 1)) % 1;
            // The sine is negative over this half circle, so the drops set out upwards and to the
            // sides. The squared term below then pulls them down.
            const a = between(Math.PI, 2 * Math.PI);
            return disc(
              Math.cos(a) * one.wide * (0.3 + 0.6 * own),
              -one.tall * 0.6 + Math.sin(a) * one.tall * (0.3 + 0.6 * own) + 90 * own * own,
              one.tall * 0.014,
              '#E4F4FF',
              undefined,
              { opacity: much * (1 - own) },
            );
          })
        : ''),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}
