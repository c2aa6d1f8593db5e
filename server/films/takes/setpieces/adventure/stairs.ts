/*
 * Draws up to two people walking up a flight of steps to a gate or a door, with the camera tied to
 * the first of them. The text decides between outdoors and indoors, and a temple means outdoors
 * and its own gate. Each walker's place is counted in steps from the top, and feet, height and
 * camera all come from that count, so the figures fit the steps as long as both use WIDE and HIGH.
 * The same put is used for the picture and for the glow, which keeps the light on the lamp and the
 * door.
 */
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { heaven, skyFor } from '../sky/heaven';
import { arrived, carriedIn, perched, treading, waiting, wayOf } from './climbers';
import { flare, framedAs, frameOf } from './frame';

/** A long flight of steps, up to a door, a gate or whoever waits there: its top is at 0, 0. */

const [WIDE, HIGH, COUNT] = [96, 62, 12];

const torii = () =>
  [-190, 150].map(x => rect(x, -640, 40, 650, '#C8383E') + rect(x - 8, -20, 56, 30, '#2E2438')).join('') +
  rect(-250, -560, 500, 32, '#C8383E') +
  fill('M-310 -700Q0 -640 310 -700L296 -640Q0 -600 -296 -640Z', '#2E2438') +
  fill('M-290 -652Q0 -606 290 -652V-622Q0 -582 -290 -622Z', '#C8383E') +
  rect(-26, -610, 52, 56, '#F2C45A', 4);
/**
 * The leaf hangs on its left side. At part 0.5 its free edge has come from 108 to 39 and its lower
 * corner has dropped to 11, which makes it seem to swing towards us; the knob goes along to 19.
 */
const door = (part: number) =>
  rect(-130, -500, 260, 502, '#5E3A34', 8) +
  rect(-108, -478, 216, 480, part > 0 ? '#FFE3A0' : '#9A5A42') +
  fill(`M-108 -478H${mix(108, -30, part)}V${2 + 18 * part}L-108 2Z`, '#B86A4A') +
  disc(mix(84, -46, part), -230, 12, '#F2C84A');

export function stairs(scene: Scene): Shown {
  const frame = frameOf(scene);
  const { high, wide, isTall, now, told, time } = frame;
  const { by, to, from, isNight } = scene;
  const { isLight } = carriedIn(scene);
  const isTemple = /\b(?:temple|shrine|monks?|samurai|monastery|pagoda)\b/i.test(told);
  const isOut =
    isTemple ||
    /\b(?:mountain|hill|stone|church|cathedral|palace|outside|town|street|pyramid|thousand|hundred)\b/i.test(told);
  // A light that is carried in makes the house dark even by day, so that it has something to shine
  // on.
  const isDark = isNight || isLight;
  const u = (high * (isTall ? 0.98 : 1.2)) / 520;
  const { tone } = skyFor(scene);
  // The camera and the light read the first climber without a check, so by has to hold a person.
  const climbers = by
    .filter(one => one.isPerson)
    .slice(0, 2)
    .map((one, i) => {
      const { climbs, rises } = wayOf(time, i);
      // Counted in steps below the landing: -9.5 at the start, 0 at the top.
      const gone = mix(-9.5, 0, climbs);
      const n = Math.floor(gone);
      const goal = 120 - i * 130;
      const x = gone * WIDE + 40 + rises * (goal - 40);
      // The height of a step is gained in the first two thirds of its width, and the rest is
      // level. At -9.5, n is -10 and the half step counts as 0.75, so y is 573.5; at -9 it is 558,
      // the exact top of that step.
      const y = -(n + Math.min(1, (gone - n) * 1.5)) * HIGH;
      // On the landing rises adds two more steps to the stride, so the legs keep walking until the
      // figure stands at its goal.
      const seen =
        rises >= 1 ? arrived(scene, one, goal, 0, from(0.7, 0.8)) : treading(scene, one, gone + rises * 2, x, y);
      return { seen, x, y };
    });
  const [first] = climbers;
  // The camera looks ahead of the walker, by 60 at first and 110 at the end.
  const [cx, cy] = [first!.x + mix(60, 110, time), first!.y - 250];
  const colours = isOut
    ? [tone('#D8D2CC'), tone('#A8A2A8'), tone('#7E7A88')]
    : isDark
      ? ['#8A7A8A', '#5C4E68', '#3A3050']
      : ['#D69A68', '#F2E2C8', '#B87A50'];
  // Twenty steps, though the walk starts 9.5 down, so the flight goes on out of the picture. Each
  // one is 2 wider than its tread to close the seam to the next.
  const steps = times(COUNT + 8, i => {
    const [x, y] = [-(i + 1) * WIDE, (i + 1) * HIGH];
    return (
      rect(x, y, WIDE + 2, 2400, colours[1]!) +
      rect(x - 8, y, WIDE + 10, 16, colours[0]!) +
      rect(x, y + 16, WIDE, 6, colours[2]!, 0, { opacity: 0.5 })
    );
  });
  const landing = rect(0, 0, 1800, 2400, colours[1]!) + rect(-8, 0, 1800, 18, colours[0]!);
  // The rail has the same slope as the steps and turns level at x 46, above the landing.
  const rail = isOut
    ? ''
    : times(17, i => line(`M${-i * WIDE + 46} ${i * HIGH - 4}v-190`, colours[2]!, 9)) +
      line(`M${-17 * WIDE + 46} ${17 * HIGH - 194}L46 -194H1400`, colours[2]!, 20);
  const wall = isDark ? ['#2E2848', '#3A3358'] : ['#F0C9A0', '#F6D8B4'];
  const behind = isOut
    ? place(heaven(scene, 420), { x: cx, y: cy, scale: 1.6 }) +
      many(16, 6, ({ between }, i) => {
        const x = -1500 + i * 180;
        // The trees stand along the slope of the stairs: at x -1500 the ground is at about 1029,
        // and to the right of the top it stays at 60.
        const low = Math.max(0, -x * (HIGH / WIDE)) + 60;
        return (
          rect(x - 12, low - 260, 24, 300, tone('#5E4444')) +
          disc(x, low - between(280, 420), between(110, 170), tone(isTemple && i % 2 ? '#F2A8BE' : '#5E9A6A'))
        );
      })
    : rect(-2400, -2400, 4800, 5200, wall[0]!) +
      times(26, i => rect(-2400 + i * 180, -2400, 70, 5200, wall[1]!)) +
      times(4, i =>
        place(
          rect(-80, -100, 160, 200, '#8A5A3E', 6) +
            rect(-62, -82, 124, 164, ['#7AB8C8', '#E8A05A', '#8AB078', '#C87A8A'][i]!) +
            fill('M-62 82L-10 0L24 40L40 20L62 82Z', '#3E4A6A', { opacity: 0.5 }),
          { x: -240 - i * 300, y: -420 + i * 300 * (HIGH / WIDE) },
        ),
      );
  // The door stays shut when somebody is already waiting in front of it.
  const opens = to.length ? 0 : from(0.74, 0.9);
  const gate = isTemple ? place(torii(), { x: 260 }) : place(door(opens), { x: 400 });
  const light = first!.seen.near;
  const put = (drawing: string) => place(drawing, { x: -cx * u, y: -cy * u, scale: u });
  return framedAs(
    frame,
    put(
      behind +
        gate +
        (isLight ? shine(light[0], light[1], 640, '#E88A3A', 0.55) : '') +
        rail +
        landing +
        steps +
        waiting(scene, 360, 0) +
        [...climbers]
          .reverse()
          .map(
            ({ seen }) =>
              seen.drawing +
              perched(
                by.find(one => !one.isPerson),
                seen.head,
              ),
          )
          .join(''),
    ) +
      (scene.where?.weather === 'rain'
        ? many(70, 4, ({ between }) => {
            // Added outside put, so the rain falls across the frame and does not climb with the
            // camera.
            const own = (now * between(1.1, 1.6) + between(0, 1)) % 1;
            const x = between(-1.1, 1.2) * wide - own * 90;
            return line(`M${x} ${mix(-1.1, 1.1, own) * high}l-10 56`, '#DCE8FA', 4, { opacity: 0.55 });
          })
        : ''),
    {
      push: 0.05,
      glow: put(
        (isLight ? flare(light[0], light[1] + 40, 250, '#FFB85A', 0.6) : '') +
          flare(400, -230, 420, '#FFE3A0', isTemple ? 0 : 0.7 * opens),
      ),
    },
  );
}
