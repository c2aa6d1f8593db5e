import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import type { Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs } from '../kit';
import { near } from './furnishings';

/** Long after bedtime: a blanket that shines from inside, and whoever is under it with a torch and a book. */
export function hideout(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const all = [...by, ...to].slice(0, 3);
  const gap = 150;
  const wide = isUpright(scene) ? 270 : 410;
  const half = Math.max(190, (gap * all.length) / 2 + 90);
  const wonder = from(0.4, 0.54);
  const tells = /\b(?:stor(?:y|ies)|ghosts?|scary)\b/i.test(told);
  const tone = '#4A68B8';
  const kids = all.map((one, i) => {
    const x = (i - (all.length - 1) / 2) * gap - (all.length < 2 ? 20 : 0);
    const size = one.isPerson ? Math.max(1, 0.7 / one.high) : seenAs(one, 180, 260);
    const flip = all.length > 1 && x > 10;
    return one.draw({
      x,
      y: -96,
      scale: size,
      flip,
      isAloft: true,
      hands: one.isPerson
        ? [
            [x + (flip ? -70 : 76), -140],
            [x + (flip ? -30 : 30), -130],
          ]
        : undefined,
      pose: {
        isAloft: true,
        legs: [
          [82, -30],
          [70, -44],
        ],
        arms: postures.sit().arms,
        face: wonder > 0.5 ? (tells && i ? 'fear' : 'surprise') : 'glad',
        nod: mix(13, 4, wonder) + 2 * Math.sin(clock * 1.4),
        gaze: 0.6,
      },
    });
  });
  const top = -470;
  const dome = `M${-half - 60} -40Q${-half - 20} -330 ${-half * 0.3} ${top}Q0 ${top - 40} ${half * 0.3} ${top}Q${half + 20} -330 ${half + 60} -40Z`;
  // What is read is seen on the cloth, as a shadow.
  const shadow = place(
    tells
      ? fill('M-50 70Q-64 -90 0 -98Q64 -90 50 70L30 50L14 70L0 52L-16 70L-32 50Z', shade(tone, 0.34), { opacity: 0.55 })
      : fill(
          'M-90 20Q-74 50 -40 52H50Q84 46 92 18L-90 20ZM-4 12V-100H4V12ZM8 -94Q66 -50 62 4H8ZM-8 -80Q-54 -40 -56 4H-8Z',
          shade(tone, 0.34),
          { opacity: 0.55 },
        ),
    { x: 20 * Math.sin(clock * 0.9), y: top + 112, scale: 0.5 + 0.5 * wonder },
  );
  return near(
    scene,
    rect(-3000, -3000, 6000, 6000, '#080C28', 0, { opacity: 0.72 }) +
      rect(-half - 150, -60, 2 * half + 300, 130, '#E8EAF4', 26) +
      rect(-half - 160, 10, 2 * half + 320, 90, '#7A5238', 10) +
      fill(dome, '#FFD98A') +
      fill(dome, tone, { opacity: 0.5 }) +
      shadow +
      times(5, i =>
        line(
          `M${-half * 0.8 + i * half * 0.4} -60Q${-half * 0.5 + i * half * 0.25} -260 ${-half * 0.2 + i * half * 0.1} ${top + 6}`,
          shade(tone, 0.1),
          5,
          { opacity: 0.5 },
        ),
      ) +
      disc(40, -170, 150, '#FFF4C8', 130, { opacity: 0.75 }) +
      kids.join('') +
      place(
        fill('M-96 8L-86 -50Q-44 -66 0 -46Q44 -66 86 -50L96 8Q44 -10 0 8Q-44 -10 -96 8Z', '#C8403A') +
          fill('M-88 0L-80 -52Q-40 -66 0 -46V2Q-44 -14 -88 0Z', '#FFFBEA') +
          fill('M88 0L80 -52Q40 -66 0 -46V2Q44 -14 88 0Z', '#FFF4D8'),
        { x: all.length > 1 ? 0 : 74, y: -98, scale: 0.9 },
      ) +
      place(
        rect(-11, -50, 22, 60, '#E8483C', 6) +
          rect(-17, -68, 34, 24, '#F0F0F4', 5) +
          fill('M-17 -68L-70 -190H70L17 -68Z', '#FFF8D0', { opacity: 0.5 }),
        { x: all.length > 1 ? 0 : -92, y: -120, turn: 16 + 4 * Math.sin(clock * 1.1) },
      ) +
      fill(
        `M${-half - 76} -52Q0 ${-20 + 6 * Math.sin(clock)} ${half + 76} -52L${half + 96} 34Q0 60 ${-half - 96} 34Z`,
        tone,
      ) +
      fill(`M${-half - 76} -52Q0 -20 ${half + 76} -52L${half + 80} -30Q0 4 ${-half - 80} -30Z`, shade(tone, -0.16)),
    { left: -Math.max(wide, half + 50), right: Math.max(wide, half + 50), top: -620, low: 90 },
    { glow: shine(20, -240, 460, '#FFD98A', 0.34 + 0.04 * Math.sin(clock * 7)) },
  );
}
