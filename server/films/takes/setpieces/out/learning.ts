import { clipTo } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, many, mix, place, times } from '../../kit';
import { mounted, saddleOf } from '../../mounts';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, extra, going, isUpright, onlookers, shown, younger } from '../kit';

/** Somebody holds the saddle, runs along and lets go; and whoever rides finds out that they can. */
export function launching(scene: Scene): Shown {
  const { by, to, from, time, seconds } = scene;
  const clock = clockOf(scene);
  // Nobody learns that alone.
  const holder = to.length ? by[0]! : extra('a father');
  const child = younger(to[0] ?? by[0]!);
  const mount = child.mount ?? thingFor('bicycle')!.thing;
  const { hip } = saddleOf(mount);
  const fits = 0.86;
  const lets = from(0.42, 0.5);
  // Whoever lets go stays behind, and so does the land.
  const ran = 430 * seconds * (time < 0.44 ? time : 0.44 + 0.08 * within(time, 0.44, 0.6));
  const away = within(time, 0.44, 1);
  const wobble = 6 * Math.sin(clock * 6) * (lets < 0.5 ? 1 : 1 - within(time, 0.5, 0.72));
  const x = mix(70, isUpright(scene) ? 240 : 400, away);
  const back = x + hip[0] * fits - 40;
  const own = mix(-130, isUpright(scene) ? -200 : -260, within(time, 0.44, 0.56));
  const joy = within(time, 0.6, 0.72);
  const stops = within(time, 0.5, 0.56);
  const runner =
    stops < 0.5
      ? going(
          holder,
          {
            x: own,
            y: 30,
            hands: lets < 0.5 ? [[back, 30 + (hip[1] + 20) * fits], undefined] : undefined,
          },
          clock * 430,
          true,
          { lean: 15, face: lets > 0.4 ? 'surprise' : 'shout', gaze: 0.95 },
        ).drawing
      : holder.draw({
          x: own,
          y: 30 - 30 * Math.abs(Math.sin(clock * 5)) * joy,
          pose: { ...postures.up(clock, stops), gaze: 0.9, face: joy > 0.3 ? 'cheer' : 'glad' },
        });
  return shown(
    { ...scene, others: [] },
    runner +
      place(
        mounted({ ...child, mount }, {}, clock * 1.1, joy > 0.5, {
          face: joy > 0.3 ? 'cheer' : lets > 0.5 ? 'surprise' : 'fear',
          gaze: lets > 0.5 && joy < 0.3 ? -0.6 : 0.8,
          lean: 6,
        }),
        { x, y: 40, scale: fits, turn: wobble * 0.8 },
      ),
    { left: isUpright(scene) ? -380 : -560, right: isUpright(scene) ? 400 : 560, top: -620, low: 90 },
    { passed: ran },
  );
}

const crown = (clock: number, part: number, size: number) => {
  if (part <= 0 || part >= 1) return '';
  const up = Math.sin(part * Math.PI);
  return (
    times(11, i => {
      const a = ((i - 5) / 5) * 1.2;
      const [dx, top] = [Math.sin(a) * 330 * size * (0.5 + part * 0.7), -Math.cos(a) * 430 * size * up];
      return fill(
        `M${dx * 0.5 - 26} 0Q${dx * 0.7 - 20} ${top * 0.7} ${dx} ${top}Q${dx * 0.7 + 26} ${top * 0.6} ${dx * 0.5 + 30} 0Z`,
        i % 2 ? '#A8DCF4' : '#D8F2FC',
        { opacity: 0.92 },
      );
    }) +
    many(26, 4, ({ between }, i) => {
      const own = Math.min(1, part * between(0.8, 1.3));
      const a = between(-1.3, 1.3);
      return disc(
        Math.sin(a) * 560 * size * own,
        -Math.cos(a) * 620 * size * Math.sin(own * Math.PI) - 10,
        between(7, 17),
        i % 2 ? '#E8F8FF' : '#8ECBEA',
      );
    }) +
    line(`M${-420 * part * size} 14Q0 ${60 + 3 * Math.sin(clock)} ${420 * part * size} 14`, '#FFFFFF', 7, {
      opacity: 1 - part,
    })
  );
};

const ABOVE = clipTo('M-2000 -2000H2000V56H-2000Z');

/** Into one puddle, and out of it, and in again; a very deep one takes all of them. */
export function puddling(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isDeep = /\b(?:deep\w*|disappear\w*|vanish\w*|falls? in|sinks?|under(?:water)?|bottomless|swallow\w*)\b/.test(
    told,
  );
  const jumpers = by.slice(0, isUpright(scene) ? 2 : 3);
  const huge = /\b(?:huge|biggest|giant|enormous|big|deep\w*)\b/.test(told) ? 1.2 : 1;
  // Each leap is a film of its own: up, down, and all of it wet.
  const times3: readonly (readonly [number, number])[] = isDeep
    ? [[0.1, 0.4]]
    : [
        [0.04, 0.26],
        [0.36, 0.58],
        [0.68, 0.88],
      ];
  const leap = times3.find(([a, b]) => time >= a && time < b);
  const last = [...times3].reverse().find(([, b]) => time >= b);
  const air = leap ? within(time, leap[0], leap[1]) : 0;
  const splash = last ? within(time, last[1], last[1] + 0.17) : 0;
  const gone = isDeep && time >= 0.4;
  const back = isDeep ? from(0.72, 0.82) : 0;
  const room = jumpers.length > 1 ? 230 : 0;
  const water =
    disc(0, 50, 430 * huge, '#5E9CC0', 62 * huge) +
    disc(0, 46, 416 * huge, '#8ECBEA', 54 * huge) +
    disc(-120, 34, 130, '#D8F2FC', 9, { opacity: 0.6 });
  const rings = times(3, i => {
    const own = (clock * 0.5 + i / 3) % 1;
    return `<ellipse cx="0" cy="50" rx="${(380 * huge * own).toFixed(0)}" ry="${(50 * huge * own).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="5" opacity="${(0.6 * (1 - own)).toFixed(2)}"/>`;
  });
  const people = jumpers.map((one, i) => {
    const x = (i - (jumpers.length - 1) / 2) * room + (isDeep ? mix(-330, 0, within(time, 0.1, 0.4)) : 0);
    const size = one.isPerson ? Math.min(1.3, 520 / one.tall) : Math.min(1.6, 380 / Math.max(one.tall, one.wide * 0.7));
    if (gone) {
      if (back <= 0) return '';
      // Up comes a head, and what is on it.
      return one.draw({
        x,
        y: 50 + one.tall * size * mix(1.1, 0.52, back) + 8 * Math.sin(clock * 3),
        scale: size,
        isAloft: true,
        pose: {
          face: back > 0.8 ? 'laugh' : 'surprise',
          gaze: 0.5,
          arms: [
            [120, 150],
            [-120, -150],
          ],
        },
      });
    }
    const high = -330 * 4 * air * (1 - air);
    const crouch = leap ? 0 : Math.max(0, Math.sin(clock * 7)) * 0.5;
    return one.draw({
      x: x + (isDeep ? 0 : 24 * Math.sin(clock * 1.3 + i)),
      y: 56 + high,
      scale: size,
      isAloft: high < -6,
      turn: one.isPerson ? 0 : -12 * Math.sin(air * Math.PI * 2),
      pose: {
        arms: [
          [mix(60, 152, Math.min(1, air * 4)), mix(90, 168, Math.min(1, air * 4))],
          [mix(-60, -152, Math.min(1, air * 4)), mix(-90, -168, Math.min(1, air * 4))],
        ],
        legs:
          high < -20
            ? [
                [74, -34],
                [30, -70],
              ]
            : [
                [14 + 30 * crouch, -6 - 30 * crouch],
                [-14 + 30 * crouch, -8 - 40 * crouch],
              ],
        face: air > 0 && isDeep ? 'cheer' : 'laugh',
        wind: high < -20 ? 0.4 : 0.1,
        wave: clock,
      },
    });
  });
  const bubbles =
    gone && back < 0.5
      ? times(7, i => {
          const own = (clock * 0.9 + i / 7) % 1;
          return disc(-90 + i * 30, 50 - 34 * own, 9 + 10 * own, '#FFFFFF', undefined, { opacity: 0.75 * (1 - own) });
        })
      : '';
  return shown(
    { ...scene, others: [] },
    onlookers(scene, {
      xs: isDeep
        ? isUpright(scene)
          ? [-330, 330]
          : [-520, 520]
        : scene.others.some(one => one.isPerson)
          ? [-520, 520]
          : [],
      y: -60,
      scale: 0.86,
      how: isDeep ? 'startle' : 'laugh',
      part: splash > 0 ? 1 : 0,
    }) +
      water +
      rings +
      (gone ? `<g clip-path="${ABOVE}">${people.join('')}</g>` : people.join('')) +
      bubbles +
      place(crown(clock, splash, huge), { y: 56 }),
    { left: isUpright(scene) ? -400 : -560, right: isUpright(scene) ? 400 : 560, top: -680, low: 130 },
  );
}
