/*
 * Shows absence in two ways. Either a thing fades out and leaves a dashed outline and falling
 * dust, or a vessel opens on nothing but a web and a moth. Both take the first target, or else the
 * first doer, as the thing in question, so one of the two lists must not be empty. The opening
 * follows the same timing idea as for a full vessel: what an earlier beat has opened is not opened
 * again.
 */
import { place } from '../../../../../art/lib/svg';
import { framed } from '../../framing';
import { insert, tabletop } from '../../insert';
import { disc, fill, line, many, mix, rect, sway } from '../../kit';
import { canOpen, isDoored, opened } from '../../opening';
import type { Scene, Shown } from '../../stage';

/** What isn't there: a door that is gone, a chest with nothing in it, a step behind which there is nobody. */

/** It was there; now there is only the mark that it has left. */
export function gone(scene: Scene): Shown {
  const { to, by, time, seconds, from } = scene;
  const one = to[0] ?? by[0]!;
  // Somebody who sees it go, if there is one. The thing itself is left out, as it may stand in
  // `by` too; without a witness it is drawn in the middle.
  const who = by.find(other => other.isPerson && other !== one);
  const now = time * seconds;
  const out = from(0.3, 0.4);
  // Small things are enlarged to 300; from there on the scale is at most 1.2 and the height at
  // most 620. So 150 becomes 300, 400 becomes 480 and 1000 becomes 620.
  const size = one.tall < 300 ? 300 / one.tall : Math.min(1.2, 620 / one.tall);
  const [wide, high] = [one.wide * size, one.tall * size];
  const x = who ? 130 : 0;
  // The mark comes in with the same `out` that takes the thing away, so one replaces the other
  // without a gap.
  const mark =
    rect(x - wide / 2, -high, wide, high, '#F8EEDC', 10, { opacity: 0.16 * out }) +
    line(`M${x - wide / 2} 0V${-high}H${x + wide / 2}V0`, '#F8EEDC', 5, {
      opacity: 0.55 * out,
      strokeDasharray: '18 16',
    });
  // The opacity multiplies a rise by a fall: there is no dust before the thing starts to fade, and
  // none is left at the end.
  const dust = many(22, 5, ({ between }) =>
    disc(
      x + between(-wide, wide) * 0.5 * (1 + from(0.35, 0.9)),
      -between(0, high) + 60 * from(0.35, 1) + 6 * sway(now, between(0.3, 0.9)),
      between(3, 8),
      '#FFF4DC',
      undefined,
      { opacity: Math.max(0, 0.8 * out * (1 - from(0.5, 1))) },
    ),
  );
  const left = x - wide / 2 - 130;
  return {
    drawing:
      mark +
      one.draw({ x, scale: size, opacity: 1 - out }) +
      dust +
      (who?.draw({
        x: left,
        pose: { gaze: 0.8, face: out > 0.5 ? 'shocked' : 'calm', lean: -5 * out },
      }) ?? ''),
    view: framed(scene, { left: who ? left - 90 : -wide, right: x + wide * 0.7, high: Math.max(high, who?.tall ?? 0) }),
    isAlone: true,
  };
}

/** A moth comes out, and that was all. */
const moth = (x: number, y: number, now: number) => {
  // The wings narrow to a quarter at most, so they don't vanish in the middle of a beat.
  const wing = 0.25 + 0.75 * Math.abs(Math.sin(now * 17));
  return place(
    [1, -1]
      .map(
        side =>
          `<g transform="scale(${(side * wing).toFixed(2)} 1)">${fill('M0 0C20 -44 66 -46 70 -16C66 10 30 16 0 8Z', '#D8C8A8')}${disc(44, -16, 9, '#7A6448')}${fill('M0 6C20 8 42 20 30 40C14 40 4 24 0 10Z', '#C0AC88')}</g>`,
      )
      .join('') + disc(0, 8, 7, '#5A4834', 22),
    { x, y, turn: 14 * Math.sin(now * 3) },
  );
};

export function empty(scene: Scene): Shown {
  const { to, by, time, seconds, from } = scene;
  const vessel = to[0] ?? by[0]!;
  const now = time * seconds;
  const isKnown = scene.before.some(
    ({ deed, to: at = [] }) => deed === 'open' && at.includes(scene.players.indexOf(vessel)),
  );
  const part = isKnown ? 1 : from(0.06, 0.4);
  const isDeep = isDoored(vessel.name);
  const tall = isDeep ? 780 : 470;
  const floor = isDeep ? 410 : 330;
  const out = from(isKnown ? 0.15 : 0.4, 1);
  const web = line('M-150 -8L150 -8M-120 -2Q-60 40 0 4Q60 40 120 -2M-70 12L-40 40M60 14L40 44', '#E8E4F0', 4, {
    opacity: 0.6,
  });
  // Only what can open goes through `opened`; anything else is drawn whole and closed. The web is
  // left out behind doors.
  const seen = canOpen(vessel.name)
    ? opened(vessel.thing!, tall, part, isDeep ? '' : place(web, { y: -20 }))
    : undefined;
  // Where the moth starts, as an offset from the floor line. Without an opening it is guessed at
  // 60 percent of the height.
  const mouth = seen?.mouth ?? [0, -tall * 0.6];
  return insert(
    scene,
    tabletop(scene, 230) +
      disc(0, floor, 320, '#120C1C', 22, { opacity: 0.3 }) +
      place(seen?.drawing ?? vessel.draw({ isAloft: true, scale: tall / vessel.tall }), { y: floor }) +
      (out > 0
        ? moth(
            mouth[0] + 220 * out + 70 * Math.sin(now * 2.6),
            floor + mouth[1] - 20 - 330 * out + 30 * Math.sin(now * 4.1),
            now,
          )
        : ''),
    { zoom: mix(0.9, 1.08, time), y: -60 },
  );
}
