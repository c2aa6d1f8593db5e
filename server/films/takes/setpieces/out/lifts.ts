/*
 * Draws a lift in one of two ways: from the landing while its doors part on another world, or from
 * inside the cabin with people standing in it. The told words of the beat choose between them and
 * switch on details such as laughter, flickering lights, a jolt or gloves. Movement is worked out
 * afresh from the scene's time, with nothing kept between calls, so a frame can be drawn by
 * itself. Pieces are joined as strings of drawing, and whatever comes later in a string covers
 * what came before.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { beam, clipTo } from '../../../../../art/lib/svg';
import { within } from '../../../easing';
import { disc, fill, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Player, Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';
import { passerby } from '../kit';
import { isDark, isSea, worldIn } from './worlds';

/** A lift with people in it, and one whose doors open on something that can't be there. */

const OPENS = /\b(?:doors? (?:slowly |slide |slides )?opens?|opens? (?:and|on|to|onto|into)|opens up|opening)\b/;

/**
 * A positive way puts the dark strip on the right end, otherwise it goes on the left. The left
 * door passes 1 and the right door -1, so both strips meet at the seam in the middle.
 */
const METAL = (x: number, y: number, w: number, h: number, way: number) =>
  rect(x, y, w, h, beam(['#8A94A8', '#C8D0DC', '#9AA4B8'], x, 0, x + w, 0)) +
  rect(x + (way > 0 ? w - 12 : 0), y, 12, h, '#5E687C') +
  rect(x + w * 0.42, y + 20, 8, h - 40, '#FFFFFF', 4, { opacity: 0.3 });

/**
 * The view from the landing. The frame is a filled plate that also covers the doorway, so the
 * world and the doors have to be laid after it, and the light, the water and the watcher after
 * those.
 */
function opening(scene: Scene): Shown {
  const { by, beat, time, seconds } = scene;
  const told = beat.told ?? '';
  const { wide, high, isTall } = canvasOf(scene);
  // Steps timed on time stretch with the scene, while swings timed on now keep their pace. In a
  // scene of 10 seconds the doors move from 1.6 to 4.4 seconds.
  const now = time * seconds;
  const open = within(time, 0.16, 0.44);
  const [half, top, low] = [
    Math.min(wide * 0.62, high * 0.62),
    -high * (isTall ? 0.56 : 0.72),
    high * (isTall ? 0.62 : 0.74),
  ];
  // What comes back is itself a function that draws, and it is also what isSea and isDark judge to
  // decide on water and light.
  const world = worldIn(told);
  const isWet = isSea(world);
  // Without a person among them no watcher is drawn, and size falls back to 1.
  const one = by.find(each => each.isPerson);
  const size = one ? (high * 0.9) / 520 : 1;
  // Starts at 0.44, just when the doors have finished parting, so that no water comes through a
  // closed door.
  const flood = isWet ? within(time, 0.44, 0.72) : 0;
  const glow = isDark(world) ? 0 : open;
  // Shut, the left door runs from -half to 0 and the right one from 0 to half. At open = 1 they
  // lie from -2 half to -half and from half to 2 half, wholly outside the clip, which is what
  // hides them behind the wall.
  const inside = `<g clip-path="${clipTo(`M${-Math.round(half)} ${Math.round(top)}H${Math.round(half)}V${Math.round(low)}H${-Math.round(half)}Z`)}">${place(world(half * 1.1, (low - top) / 2, now, time), { y: (top + low) / 2 })}${METAL(-half - half * open, top, half, low - top, 1)}${METAL(half * open, top, half, low - top, -1)}</g>`;
  const wall =
    rect(-1700, -1700, 3400, 3400, beam(['#6A4A5E', '#A8746A', '#7A5058'], 0, -high, 0, high)) +
    times(16, i => rect(-1600 + i * 210, -1700, 8, 3400, '#5A3A4E', 0, { opacity: 0.35 }));
  const frame =
    rect(-half - 40, top - 40, half * 2 + 80, low - top + 40, '#E0B45A') +
    rect(-half - 26, top - 26, half * 2 + 52, low - top + 26, '#8A6428') +
    rect(-90, top - 150, 180, 84, '#1A1420', 12) +
    fill(`M-50 ${top - 88}L-28 ${top - 128}L-6 ${top - 88}Z`, open > 0 ? '#FF6A4A' : '#5A3A34') +
    place(line('M0 -20V20M-12 -10L0 -20', '#FF6A4A', 8), { x: 40, y: top - 108 }) +
    rect(half + 74, -60, 54, 130, '#D8DCE4', 10) +
    disc(half + 101, -24, 16, '#FFD34A') +
    disc(half + 101, 30, 16, '#8A94A8');
  const floor =
    fill(`M-1700 ${low}H1700V2000H-1700Z`, '#5A3A44') +
    times(9, i => line(`M${-1200 + i * 300} ${low}L${-2400 + i * 600} 1700`, '#4A2E38', 7));
  // Light on the floor, as wide as the gap at the sill and 1.7 times that further down. With the
  // doors half open that is half of half at the sill and 0.85 of it at the front. A dark world has
  // no glow and so throws none.
  const shineOut =
    glow > 0
      ? fill(
          `M${-half * open} ${low}H${half * open}L${half * open * 1.7} ${high * 1.3}H${-half * open * 1.7}Z`,
          isWet ? '#BFE6FA' : '#FFF2C0',
          { opacity: 0.36 * glow },
        )
      : '';
  const water = flood
    ? fill(
        `M${-half - 700 * flood} ${high * 1.4}Q${-half} ${low - 30} ${-half * 0.6} ${low - 12}H${half * 0.6}Q${half} ${low - 30} ${half + 700 * flood} ${high * 1.4}Z`,
        '#4AB0D0',
        { opacity: 0.9 },
      ) +
      times(5, i =>
        line(`M${-half - 400 * flood + i * 60} ${low + 50 + i * 40}q60 -22 120 0t120 0t120 0t120 0`, '#E8F8FF', 8, {
          opacity: 0.8,
        }),
      )
    : '';
  const sees = within(time, 0.4, 0.5);
  const watcher = one
    ? one.draw({
        x: -half * 0.66,
        y: high * 1.1,
        scale: size,
        pose: {
          isBehind: true,
          lean: -5 * sees,
          arms: [
            [mix(12, 62, sees), mix(6, 130, sees)],
            [mix(-12, -62, sees), mix(-6, -130, sees)],
          ],
          wind: isWet ? 0.3 * sees : 0,
          wave: now,
        },
      })
    : '';
  const zoom = 1 + 0.16 * within(time, 0.3, 1);
  return whole(place(wall + floor + frame + inside + shineOut + water + watcher, { scale: zoom }), time, 0.02);
}

const LAUGHS = /\blaugh\w*|\bgiggl\w*/;

/**
 * The view inside, unless the doors open and fewer than two people act; two or more stay in the
 * cabin even when the doors open.
 */
export function elevating(scene: Scene): Shown {
  const { by, to, beat, time, seconds } = scene;
  const told = beat.told ?? '';
  if (OPENS.test(told) && by.length < 2) return opening(scene);
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const isFull = /\b(?:full|crowded|packed|everybody|everyone|they all|all (?:start|laugh|look))\b/.test(told);
  const named = [...by, ...to];
  const most = isFull ? 6 : Math.min(6, named.length);
  // Named people come first and passers-by fill up behind them. Two named in a full lift make 2 +
  // 4 = 6; when it isn't full, the two stay alone. Nobody beyond the sixth is drawn.
  const all = [...named, ...times2(6, i => passerby(i + 1))].slice(0, Math.max(Math.min(6, named.length), most));
  const laughs = LAUGHS.test(told);
  const flickers = /\bflicker\w*|\blights? (?:go|goes) out\b/.test(told);
  const stuck = /\b(?:stuck|stops?|jolts?|stops? suddenly)\b/.test(told);
  const gloved = /\bgloves?\b/.test(told) ? within(time, 0.46, 0.66) : 0;
  // Added to the cabin as well as to everyone's feet, so that they shake as one and nobody slides
  // over the floor.
  const jolt = stuck && time > 0.3 && time < 0.42 ? 16 * Math.sin(now * 60) : 0;
  const shut = /\bdoors? clos\w*/.test(told) ? 1 - within(time, 0.02, 0.3) : 0;
  const low = high * (isTall ? 0.78 : 0.86);
  const back = wide * 0.86;
  const size = (high * 1.22) / 520;
  const room = Math.min(190 * size, (back * 1.7) / Math.min(all.length, 3));
  const draw = (one: Player, i: number) => {
    // More than three stand in two rows, the larger half in front. Of five, 0 to 2 are in front,
    // and 3 and 4 behind at -0.38 and 0.62 of room, so that they show between the shoulders.
    const isRear = all.length > 3 && i >= Math.ceil(all.length / 2);
    const row = all.length > 3 ? Math.ceil(all.length / 2) : all.length;
    const at = isRear ? i - row : i;
    const count = isRear ? all.length - row : row;
    const x = (at - (count - 1) / 2) * room + (isRear ? room * 0.12 : 0);
    // One begins, and the next can't help it.
    const own = laughs ? within(time, 0.14 + i * 0.09, 0.24 + i * 0.09) : 0;
    // The face is held in from the moment the one before begins until one's own laugh starts: for
    // i = 2, from 0.23 to 0.32.
    const holds = laughs && own <= 0 && time > 0.14 + (i - 1) * 0.09;
    const shake = own * 13 * Math.abs(Math.sin(now * 9 + i));
    const isLast = i === 0 && gloved > 0;
    const pair = all.length === 2;
    // With two in the lift, glances go up to 0.95 and back to 0.1, and the blush comes with the
    // high ones. The shift of 1.2 keeps the two from looking in step.
    const glance = pair ? (i ? -1 : 1) * (Math.sin(now * 1.4 + i * 1.2) > 0 ? 0.95 : 0.1) : 0;
    const y = low + (isRear ? -30 : 70) + jolt - shake;
    const tall = one.tall * size * (isRear ? 0.92 : 1);
    const hands: readonly [Point | undefined, Point | undefined] | undefined = isLast
      ? [
          [x + 74 * size, y - tall * 0.62],
          [x + (26 + 10 * Math.sin(now * 6)) * size, y - tall * 0.56],
        ]
      : undefined;
    // Unlike draw, act also hands back where the hands ended up, and the gloves need that to sit
    // on them.
    const seen = one.act({
      x,
      y,
      scale: size * (isRear ? 0.92 : 1),
      flip: pair ? i > 0 : i % 2 === 1,
      hands,
      pose:
        own > 0.2
          ? {
              face: 'laugh',
              nod: 9 * Math.sin(now * 9 + i),
              lean: 7 * Math.sin(now * 4 + i),
              arms:
                i % 2
                  ? [
                      [40, -88],
                      [-30, 70],
                    ]
                  : postures.clap(now + i).arms,
            }
          : {
              face: isLast
                ? 'smirk'
                : holds
                  ? 'squeeze'
                  : flickers && Math.sin(now * 13) > 0.3
                    ? 'fear'
                    : stuck && time > 0.32
                      ? 'shocked'
                      : pair
                        ? glance > 0.5 || glance < -0.5
                          ? 'blush'
                          : 'calm'
                        : (['calm', 'bored', 'stern', 'calm'][i % 4] as 'calm'),
              gaze: pair ? Math.abs(glance) : 0.2,
              nod: 2 * Math.sin(now + i),
            },
    });
    // One glove is on at full size from the start; the other grows with gloved, as it is pulled
    // on.
    const leather = isLast
      ? disc(seen.near[0], seen.near[1], 19 * size, '#14121A', 23 * size) +
        disc(seen.far[0], seen.far[1], 19 * size * gloved, '#14121A', 23 * size * gloved)
      : '';
    return { isRear, drawing: seen.drawing + leather };
  };
  const people = all.map(draw);
  // Counts down from 9 by 1.3 a second: after 3 seconds 9 - 3.9 = 5.1 shows 5. It stops at 1,
  // which keeps floorNo - 1 inside the nine shapes below.
  const floorNo = Math.max(1, Math.round(9 - now * 1.3));
  const number = place(
    line(
      [
        'M0 -20V20',
        'M-12 -20H12V0H-12V20H12',
        'M-12 -20H12V0H-8M12 0V20H-12',
        'M-12 -20V0H12M12 -20V20',
        'M12 -20H-12V0H12V20H-12',
        'M12 -20H-12V20H12V0H-12',
        'M-12 -20H12L-4 20',
        'M-12 -20H12V20H-12ZM-12 0H12',
        'M12 0H-12V-20H12V20H-12',
      ][floorNo - 1]!,
      '#FF6A4A',
      7,
    ),
    { x: 0, y: -high * 0.84, scale: 1.3 },
  );
  // The back wall ends at low, where the floor begins; floor and side walls spread to 1.5 times
  // back towards the viewer, which gives the cabin its depth.
  const cabin =
    rect(-1700, -1700, 3400, 3400, '#3A2E3A') +
    rect(-back, -high * 1.2, back * 2, low + high * 1.2, beam(['#D8A878', '#B07A54', '#8A5A42'], 0, -high, 0, low)) +
    times(5, i =>
      rect(-back + 30 + i * back * 0.4, -high * 0.66, back * 0.34, low + high * 0.4, '#FFFFFF', 10, { opacity: 0.1 }),
    ) +
    rect(-back, low * 0.34, back * 2, 18, '#F0D8A0', 8) +
    fill(`M${-back} ${low}H${back}L${back * 1.5} ${high * 1.4}H${-back * 1.5}Z`, '#6A4038') +
    fill(`M${-back} ${-high * 1.2}V${low}L${-back * 1.5} ${high * 1.4}V${-high * 1.4}Z`, '#8A5E48') +
    fill(`M${back} ${-high * 1.2}V${low}L${back * 1.5} ${high * 1.4}V${-high * 1.4}Z`, '#7A5040') +
    rect(-66, -high * 0.9, 132, 84, '#1A1018', 12) +
    number +
    rect(-back * 0.5, -high * 1.04, back, 26, '#FFF6D8', 12) +
    times(8, i =>
      disc(
        back - 54 + (i % 2) * 30,
        -high * 0.06 + Math.floor(i / 2) * 40,
        11,
        i === floorNo % 8 ? '#FFD34A' : light('#C8A880', 0.2),
      ),
    );
  // Two waves of different pace make the dark spells uneven, yet the same moment gives the same
  // light again. Their sum has to pass 0.5 for the dark.
  const blink = flickers ? (Math.sin(now * 17) + Math.sin(now * 7.3) > 0.5 ? 0.72 : 0.06) : 0;
  const wing = back * 1.1;
  const closing =
    /\bdoors? clos\w*/.test(told) && shut > 0
      ? METAL(-wing - wing * shut, -high * 1.2, wing * 0.12 + wing * 0.2 * (1 - shut), high * 2.6, 1) +
        METAL(wing * shut + wing * 0.8, -high * 1.2, wing * 0.3, high * 2.6, -1)
      : '';
  // The rear row goes down first. The front row is reversed so that the first person named is
  // drawn last and no neighbour covers them. The darkness lies over all of it.
  return whole(
    place(cabin, { y: jolt }) +
      people
        .filter(one => one.isRear)
        .map(one => one.drawing)
        .join('') +
      people
        .filter(one => !one.isRear)
        .map(one => one.drawing)
        .reverse()
        .join('') +
      closing +
      (blink ? rect(-1700, -1700, 3400, 3400, shade('#1A1030', 0.3), 0, { opacity: blink }) : ''),
    time,
    0.08,
    shine(0, -high, high, '#FFE8B8', 0.3),
  );
}

/**
 * Gives a list, where times gives drawing already joined into a string. It may stand below its use
 * because elevating runs only after the module has loaded.
 */
const times2 = <T>(count: number, make: (i: number) => T): T[] => Array.from({ length: count }, (_, i) => make(i));
