/*
 * Draws forces of nature as film shots: lightning, a wall of sand, snow or fog, a great wave, a
 * sun or moon that rises or sets, and an eclipse. Each exported function turns a Scene into a
 * Shown made of SVG strings and a camera view, and keeps nothing between calls. Single events hang
 * on time, the share of the shot that has passed, while swings and loops use time * seconds.
 * Scattered pieces come from many with fixed seeds, and rows of players go through standing.
 */
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';

/** What the sky, the sea and the ground do. */

const people = ({ by, to, others }: Scene, most = 3) =>
  [...by, ...to, ...others].filter(one => one.isPerson || one.high < 2).slice(0, most);
/**
 * The index goes to put as well, so a caller can space the row and shift each one's rhythm.
 */
const standing = (all: readonly Player[], put: (one: Player, i: number) => Parameters<Player['draw']>[0]) =>
  all.map((one, i) => one.draw(put(one, i))).join('');

/** Out of the clouds and down: once near by, once far away. */
export function lightning(scene: Scene): Shown {
  const { time, to, by, others, seconds } = scene;
  // The target is the first of to, or else the first thing in by. People are gathered only when
  // there is no target, so a struck goal stands alone.
  const goal = to[0] ?? by.find(one => !one.isPerson) ?? undefined;
  const all = goal ? [] : [...by, ...others].filter(one => one.isPerson).slice(0, 3);
  // The bolt ends just below the top of the goal as drawn. The cap of 640 has to match the one in
  // scale: a goal 800 tall is drawn at 0.8, so 640 high, and is hit at about -614.
  const y = goal ? -Math.min(goal.tall, 640) * 0.96 : -40;
  const strikes = [0.24, 0.3, 0.66];
  const bolt = (x: number, low: number, seed: number, size: number) => {
    let [px, py] = [x - 120 + seed * 40, -1100];
    // px and py carry over from piece to piece, so the pieces join up only when made in order.
    // Each goes 30% of the way to x, with up to 70 of jitter, and 28% of the way to low plus 14:
    // from -1100 towards -40, the first ends at about -789.
    const main = many(9, seed, ({ between }) => {
      const [nx, ny] = [px + (x - px) * 0.3 + between(-70, 70), py + (low - py) * 0.28 + 14];
      const d = `M${px} ${py}L${nx} ${ny}`;
      const branch =
        between(0, 1) > 0.6
          ? `M${nx} ${ny}l${between(-130, 130)} ${between(70, 190)}l${between(-50, 50)} ${between(40, 110)}`
          : '';
      [px, py] = [nx, ny];
      return line(d, '#FFFFFF', 10 * size) + (branch && line(branch, '#D8E6FF', 4 * size));
    });
    // Closes the gap that the jitter leaves, so the bolt ends exactly at x and low.
    return main + line(`M${px} ${py}L${x} ${low}`, '#FFFFFF', 10 * size);
  };
  // A strike is lit for 0.045 of the shot; at other times this is -1. Indexes 0 and 1 are near
  // bolts with seeds 2 and 3, so their shapes differ, and index 2 is the small one far off.
  const on = strikes.findIndex(at => time > at && time < at + 0.045);
  const after = time > 0.24 && goal;
  const scale = goal ? Math.min(1, 640 / goal.tall) : 1;
  // While a bolt is lit, the dark sheet in over vanishes and a pale one in glow takes its place. A
  // struck goal keeps an orange glow between and after the near bolts until 0.6. The view shakes
  // only from 0.24 to 0.4, so the far strike leaves it still.
  return {
    drawing:
      (goal
        ? goal.draw({
            scale,
            as: { isBurning: time > 0.34 && goal.high > 0.8 },
            pose: after ? { face: 'squeeze' } : {},
          })
        : '') +
      standing(all, (_, i) => ({
        x: -200 + i * 260,
        y: 20,
        pose:
          time > 0.24
            ? {
                face: 'fear',
                arms: [
                  [60, 150],
                  [-60, -150],
                ],
              }
            : { gaze: 0.3 },
      })),
    glow:
      on >= 0
        ? (on < 2
            ? bolt(goal ? 0 : 260, y, 2 + on, 1) + shine(goal ? 0 : 260, y, 420, '#C8DCFF', 1)
            : bolt(-460, -160, 5, 0.5) + shine(-460, -170, 260, '#C8DCFF', 0.8)) +
          rect(-3000, -3000, 6000, 6000, '#B8CCFF', 0, { opacity: 0.42 })
        : after && time < 0.6
          ? shine(0, y, 300 * (1 - (time - 0.3)), '#FF9A4A', 0.7)
          : undefined,
    over: rect(-1600, -1600, 3200, 3200, '#070A1C', 0, { opacity: on >= 0 ? 0 : 0.34 }),
    view: {
      x: 3 * Math.sin(time * seconds * 50) * (time > 0.24 && time < 0.4 ? 1 : 0),
      y: -350,
      zoom: 1.04,
      isExact: true,
    },
    isAlone: true,
  };
}

/** It fills the land from the left: sand, snow or fog; whoever is there runs from it. */
export function wall(scene: Scene): Shown {
  const { time, seconds, from, beat, setting } = scene;
  const told = `${beat.told} ${beat.pose} ${setting}`;
  const now = time * seconds;
  const isSnow = /\b(?:snow|avalanche)/.test(told);
  const isFog = /\b(?:fog|mist|smoke)/.test(told);
  // Snow comes first for the colours, but isFog alone decides the movement. A text with both words
  // gets snow colours and the layout of fog.
  const [near, far] = isSnow ? ['#F2F7FF', '#C4D2EA'] : isFog ? ['#DDE2E8', '#B8C0CC'] : ['#D8A86A', '#A8743E'];
  const part = from(0, 1);
  const front = mix(-1150, isFog ? 900 : 260, part);
  const all = people(scene);
  const run = now * 520;
  const runs = standing(all, (one, i) => {
    // A full stride takes 540 units at high 1 and 1080 at high 2, so small ones step faster, and
    // the floor of 0.4 limits how fast. The 0.3 per place keeps them out of step. Their x stays
    // put: the limbs and passed both follow run instead.
    const step = run / 540 / Math.max(0.4, one.high) + i * 0.3;
    const x = 330 + i * 170;
    return isFog
      ? { x: x - 300, pose: { gaze: -0.9, face: 'worry' } }
      : one.isPerson
        ? {
            x,
            y: -Math.abs(Math.sin(step * 6.283)) * 18,
            pose: {
              lean: 15,
              face: 'fear',
              gaze: -0.5,
              legs: [
                [44 * Math.sin(step * 6.283), 20],
                [-44 * Math.sin(step * 6.283), -50],
              ],
              arms: [
                [60 * Math.sin(step * 6.283), 96],
                [-60 * Math.sin(step * 6.283), -10],
              ],
              wind: 0.7,
              wave: now,
            },
          }
        : { x, as: { gait: 'run', phase: (step * 2) % 1 } };
  });
  // The edge bulges, with lean at its largest about 60% of the way up. The rect fills the land
  // behind and ends 130 short of the edge, where the puffs can break up its straight side. Fog has
  // no rect and stays see-through.
  const banks = (tone: string, ahead: number, size: number, seed: number) =>
    many(isFog ? 70 : 26, seed, ({ between }, i) => {
      const up = between(0, 1);
      const lean = 190 * Math.sin(up * 2.6);
      return disc(
        front + ahead + lean - between(0, isFog ? 1900 : 330) + 26 * Math.sin(now * 2.4 + i),
        60 - up * 900,
        size * between(0.7, 1.2),
        tone,
        undefined,
        { opacity: isFog ? 0.3 : 1 },
      );
    }) + (isFog ? '' : rect(-4000, -1100, 4000 + front + ahead - 130, 1700, tone));
  // In fog the people stand between the two banks, so the near one veils them. Otherwise they are
  // drawn after both and stay in clear view.
  return {
    drawing:
      banks(far, 70, 150, 4) +
      (isFog ? runs : '') +
      banks(near, -70, 130, 8) +
      (isFog ? '' : runs) +
      many(40, 5, ({ between }) => {
        // Grains wrap round between -1200 and 1200, and those more than 420 ahead of the front are
        // dropped.
        const x = ((between(0, 2400) + now * 900) % 2400) - 1200;
        return x > front + 420 || isFog
          ? ''
          : disc(x, between(-760, 60), between(3, 10), near, undefined, { opacity: 0.7 });
      }),
    passed: isFog ? 0 : run * 0.5,
    view: { x: 0, y: -345, zoom: 1.05, isExact: true },
    isAlone: true,
  };
}

/** Higher than anybody, with white on its crest. */
export function wave(scene: Scene): Shown {
  const { time, seconds, from } = scene;
  const now = time * seconds;
  const part = from(0, 0.9);
  const all = people(scene, 2);
  const x = mix(-1250, -210, part);
  // The wave grows while it comes closer. It ends with x at -210, which puts the lip of the main
  // crest, at x + 380, at 170; the first in the row stands at 420 and isn't reached.
  const high = mix(420, 820, part);
  // The outline climbs from the back to its top near x + 60, hangs over at x + 380 and curls back
  // under to the foot. dx shifts it and up sets the height, so the same path serves both layers.
  const crest = (dx: number, up: number, tone: string, opacity = 1) =>
    fill(
      `M${x - 1900 + dx} 300V${-up * 0.5}Q${x - 420 + dx} ${-up * 1.02} ${x + 60 + dx} ${-up}Q${x + 420 + dx} ${-up * 0.94} ${x + 380 + dx} ${-up * 0.6}Q${x + 300 + dx} ${-up * 0.84} ${x + 90 + dx} ${-up * 0.66}Q${x - 40 + dx} ${-up * 0.3} ${x + 300 + dx} 60V300Z`,
      tone,
      { opacity },
    );
  return {
    drawing:
      crest(-90, high * 1.06, '#2E6E8C') +
      crest(0, high, '#1E5474') +
      line(`M${x - 320} ${-high * 0.96}Q${x + 40} ${-high * 1.08} ${x + 330} ${-high * 0.9}`, '#EAF8FF', 30) +
      many(46, 6, ({ between }) => {
        // Each drop loops in about 1.1 seconds. It has faded out by the time own wraps, so its
        // jump back to the crest isn't seen.
        const own = (now * 0.9 + between(0, 1)) % 1;
        return disc(
          x + between(-120, 400) + 150 * own,
          -high * between(0.82, 1.04) + 300 * own * own,
          between(6, 26) * (1 - own * 0.6),
          '#F4FCFF',
          undefined,
          { opacity: 0.9 * (1 - own) },
        );
      }) +
      standing(all, (one, i) => ({
        x: 420 + i * 190,
        y: one.isPerson ? 20 : 40 + 12 * Math.sin(now * 2),
        turn: one.isPerson ? 0 : 8 * Math.sin(now * 2),
        isAloft: !one.isPerson,
        pose: {
          face: 'fear',
          gaze: -1,
          lean: 8,
          arms: [
            [60, 140],
            [-70, -140],
          ],
          wind: -0.6,
          wave: now,
        },
      })) +
      times(3, i =>
        line(
          `M-1600 ${70 + i * 40}Q-800 ${40 + i * 40 + 14 * Math.sin(now * 2 + i)} 0 ${70 + i * 40}T1600 ${70 + i * 40}`,
          '#5A9CB8',
          12,
          { opacity: 0.5 },
        ),
      ),
    view: { x: 0, y: -365, zoom: mix(1, 1.07, time), isExact: true },
    isAlone: true,
  };
}

/** The sun, the moon or a planet over the edge of the land; or down behind it. */
export function heavenly(scene: Scene): Shown {
  const { by, to, others, time, seconds, from, beat } = scene;
  const told = beat.told ?? '';
  const one = [...by, ...to].find(each => !each.isPerson);
  const isMoon = /\bmoon\b/.test(`${told} ${one?.name}`);
  const sets = /\b(?:sets?|setting|goes down|sink\w*|sunset)\b/.test(told);
  // Setting is rising played backwards, since height, colour and rays all depend on part.
  const part = sets ? 1 - from(0, 1) : from(0, 1);
  // At 120 a sun of radius 150 reaches up to -30, and the clip path hides all below -92, so it
  // starts wholly behind the land. It shows once y is under 58. The glow isn't clipped, so its
  // centre is held at -80 or higher.
  const y = mix(120, -430, part);
  const colour = isMoon ? '#E8F0FF' : part < 0.5 ? '#FF9A4A' : '#FFC46A';
  const watchers = [...by, ...others].filter(each => each.isPerson).slice(0, 2);
  return {
    drawing:
      `<clipPath id="sky"><path d="M-4000 -4000H4000V-92H-4000Z"/></clipPath><g clip-path="url(#sky)">${disc(120, y, isMoon ? 120 : 150, isMoon ? '#F4F6FF' : '#FFE0A0')}${isMoon ? disc(86, y - 30, 22, '#D4DCF0') + disc(160, y + 30, 32, '#D4DCF0') : ''}</g>` +
      standing(watchers, (_, i) => ({
        x: -330 + i * 170,
        y: 40,
        pose: { isBehind: true, wind: 0.15, wave: time * seconds },
      })),
    glow:
      shine(120, Math.min(-80, y), 900 * (0.3 + 0.7 * part), colour, 0.62) +
      (isMoon
        ? ''
        : times(9, i =>
            place(fill('M-26 -150L0 -1500L26 -150Z', '#FFD89A', { opacity: 0.1 * part }), {
              x: 120,
              y,
              turn: -80 + i * 20,
            }),
          )),
    view: { x: 0, y: -350, zoom: mix(1, 1.06, time), isExact: true },
    isAlone: true,
  };
}

/** Day turns to night in a minute, with a ring of fire in it. */
export function eclipse(scene: Scene): Shown {
  const { from, others, by } = scene;
  const part = from(0, 0.78);
  const total = from(0.7, 0.8);
  // The dark disc has 0.985 of this radius, about 128 against 130, so a thin bright rim is left
  // even when it sits in the middle.
  const [x, y, r] = [mix(-380, 0, part), -480, 130];
  // Eighteen flames, 20 degrees apart, close the circle. The remainder of i * 37 makes their
  // lengths uneven but the same in each frame: 90, 127, 164, then 111.
  return {
    drawing:
      disc(0, y, r, '#FFE6A8') +
      disc(x, y, r * 0.985, '#0C0A1C') +
      standing([...by, ...others].filter(each => each.isPerson).slice(0, 3), (_, i) => ({
        x: -430 + i * 860,
        y: 40,
        pose: { isBehind: true },
      })),
    glow:
      shine(0, y, 560, '#FFD08A', 0.55 * (1 - part * 0.4)) +
      (total > 0
        ? times(18, i =>
            place(fill(`M-9 -${r}L0 ${-r - 90 - ((i * 37) % 90)}L9 -${r}Z`, '#FFF0D0', { opacity: 0.55 * total }), {
              y,
              turn: i * 20,
            }),
          ) +
          `<circle cx="0" cy="${y}" r="${r}" fill="none" stroke="#FFF4DC" stroke-width="7" opacity="${total.toFixed(2)}"/>`
        : ''),
    over: rect(-1600, -1600, 3200, 3200, '#0A0A24', 0, { opacity: 0.5 * part }),
    view: { x: 0, y: -350, zoom: 1.03, isExact: true },
    isAlone: true,
  };
}
