import { shade } from '../../../../../art/lib/colour';
import { snores } from '../../abed';
import { bundle } from '../../deeds/people/babies';
import { disc, fill, line, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, extra, isUpright, seenAs } from '../kit';
import { near } from './furnishings';

/** Between two trees, and it never quite stands still. */

const BABY = /\b(?:bab(?:y|ies)|newborn|infant|toddler)\b/i;

export function hammock(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0] ?? extra('a young woman');
  const baby = to.find(each => each.isPerson && BABY.test(each.told)) ?? to.find(each => each.isPerson);
  const pet = to.find(each => each !== baby && !each.isPerson);
  const cub = !one.isPerson ? (to.find(each => !each.isPerson) ?? one) : undefined;
  const isAwake = /\b(?:sings?|singing|rocks?|rocking|reads?|reading|laugh\w*|tells?)\b/i.test(told);
  const isPalm = /\b(?:palm\w*|beach|sea|island)\b/i.test(told);
  const swing = 5 * Math.sin(clock * 1.35);
  const breath = 6 * Math.sin(clock * 1.9);
  const side = isTall ? 300 : 430;
  const cloth = '#E8704A';
  const size = isTall ? 0.8 : 1;
  const low = -150;
  // It hangs from both trees, and turns around them.
  const lies = one.isPerson
    ? one.act({
        x: 150 * one.high * size,
        y: low - 30,
        scale: size,
        turn: -80,
        isAloft: true,
        pose: {
          isAloft: true,
          face: isAwake ? (Math.sin(clock * 3) > 0 ? 'laugh' : 'tender') : 'asleep',
          nod: 8 + 2 * Math.sin(clock * 1.9),
          legs: [
            [-12, -4],
            [-22, -10],
          ],
          arms: [
            [8, 20],
            [36, baby ? 110 : 150],
          ],
        },
      })
    : undefined;
  const [behind = '', body = '', before = ''] = lies?.layers?.() ?? [];
  const chest = [(lies?.head[0] ?? 0) + 176 * size, low - 96 * one.high * size - breath] as const;
  const child =
    baby && one.isPerson
      ? BABY.test(baby.told) || baby.high < 0.5
        ? place(bundle(baby, clock, false), {
            x: chest[0],
            y: chest[1] - 12,
            scale: 1.12,
            flip: true,
            turn: 4 + breath * 0.3,
          })
        : baby.draw({
            x: chest[0] + 150 * baby.high,
            y: chest[1] - 10,
            scale: 0.9,
            flip: true,
            turn: -80,
            isAloft: true,
            pose: { isAloft: true, face: isAwake ? 'glad' : 'asleep' },
          })
      : '';
  const beast = one.isPerson
    ? ''
    : (sat(one, {
        x: -30,
        y: low + 30,
        high: 380,
        clock,
        face: 'tender',
        gaze: 0.4,
        nod: 8,
        lean: -8,
        paws: [undefined, [60, low - 120]],
      }) ?? one.draw({ x: 0, y: low, scale: seenAs(one, 320, 460), as: { gait: 'sleep' } })) +
      (cub
        ? (sat(cub, {
            x: 84,
            y: low + 10,
            high: 220,
            clock: clock + 1,
            flip: true,
            face: 'tender',
            nod: 10,
            lean: 6,
          }) ?? '')
        : '');
  const back = fill(
    `M${-side + 40} -420Q0 ${low - 190} ${side - 40} -420Q${side * 0.5} ${low + 30} 0 ${low + 46}Q${-side * 0.5} ${low + 30} ${-side + 40} -420Z`,
    shade(cloth, 0.22),
  );
  const front =
    fill(
      `M${-side + 40} -420Q${-side * 0.46} ${low - 40} 0 ${low - 26}Q${side * 0.46} ${low - 40} ${side - 40} -420Q${side * 0.5} ${low + 40} 0 ${low + 60}Q${-side * 0.5} ${low + 40} ${-side + 40} -420Z`,
      cloth,
    ) +
    times(4, i =>
      line(
        `M${-side + 60} ${-400 + i * 10}Q${-side * 0.46} ${low - 24 + i * 18} 0 ${low - 8 + i * 16}Q${side * 0.46} ${low - 24 + i * 18} ${side - 60} ${-400 + i * 10}`,
        i % 2 ? '#FFF0D0' : '#F6B84A',
        8,
      ),
    ) +
    times(15, i =>
      line(
        `M${-side * 0.5 + (i * side) / 14} ${low + 40 + 12 * Math.sin((i / 14) * Math.PI)}v${24 + 4 * Math.sin(clock * 2 + i)}`,
        '#FFF0D0',
        5,
      ),
    );
  const trunk = (way: number) =>
    isPalm
      ? fill(
          `M${way * side - 26} 60Q${way * (side - 30)} -400 ${way * (side + 20) - 20} -900H${way * (side + 20) + 26}Q${way * (side + 6)} -400 ${way * side + 34} 60Z`,
          '#9A7046',
        ) +
        times(7, i =>
          place(fill('M0 0Q120 -90 260 20Q130 -20 0 22Z', i % 2 ? '#3E8A4E' : '#52A45A'), {
            x: way * (side + 20),
            y: -890,
            turn: -200 + i * 38 + 3 * Math.sin(clock * 1.3 + i),
          }),
        )
      : rect(way * side - 36, -1200, 72, 1270, '#7A5236', 16) +
        times(5, i => line(`M${way * side - 20 + (i % 3) * 18} ${-1000 + i * 200}v90`, '#5E3E2A', 7)) +
        times(9, i =>
          disc(
            way * side + ((i * 83) % 330) - 165 + 6 * Math.sin(clock * 1.2 + i),
            -880 + ((i * 57) % 210),
            96,
            i % 2 ? '#5A9E4A' : '#6EB458',
          ),
        );
  const ropes = line(`M${-side} -470L${-side + 50} -414M${side} -470L${side - 50} -414`, '#F0E2C0', 13);
  const bees = /\bbees?\b/i.test(told)
    ? times(5, i => {
        const [px, py] = [170 * Math.cos(clock * 1.3 + i * 1.9), -560 + 90 * Math.sin(clock * 2.1 + i * 2.3)];
        return (
          disc(px, py, 11, '#F2C23A', 8) +
          line(`M${px} ${py - 7}v14`, '#2A2028', 4) +
          disc(px - 3, py - 10, 8, '#FFFFFF', 6, { opacity: 0.8 })
        );
      })
    : '';
  const dog =
    pet && one.isPerson ? pet.draw({ x: 20, y: 66, scale: seenAs(pet, 190, 330), as: { gait: 'sleep' } }) : '';
  const sun = from(0, 1);
  return near(
    scene,
    [-1, 1].map(trunk).join('') +
      place(back + ropes + behind + body + beast + child + before + front, { turn: swing * 0.5, x: swing * 6 }) +
      dog +
      bees +
      (isAwake || !lies ? '' : place(snores(clock, 0, 0), { x: lies.head[0] - 10, y: lies.head[1] - 70, scale: 0.6 })) +
      times(6, i =>
        disc(-260 + ((i * 131) % 520), -700 + ((i * 97) % 640), 26 + 8 * Math.sin(clock + i), '#FFF4C0', undefined, {
          opacity: 0.22,
        }),
      ),
    { left: isTall ? -312 : -500, right: isTall ? 312 : 500, top: -720, low: 110 },
    { glow: shine(200 - 300 * sun, -560, 520, '#FFF0B0', 0.3) },
  );
}
