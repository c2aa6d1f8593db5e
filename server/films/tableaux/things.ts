import { place } from '../../../assets/src/lib/svg';
import { disc, fill, line, rect, shine, sway, times } from './kit';

/** Things that stand about in several tableaux: each stands on 0, 0 and is as large as near things are. */

/** Curls that rise and go, and are where they were when a film begins anew. */
export const steam = (time: number, strength = 1, colour = '#FFFFFF') =>
  times(4, i => {
    const part = (time * 2 + i / 4) % 1;
    const bend = 20 * Math.sin(part * 7 + i * 2);
    const faded = Math.sin(part * Math.PI) * 0.55 * strength;
    return place(line(`M0 0Q${bend} -36 0 -72Q${-bend} -108 ${bend * 0.6} -140`, colour, 13, { opacity: faded }), {
      x: (i - 1.5) * 17,
      y: -110 * part,
      scale: 0.6 + 0.6 * part,
    });
  });

const BREWS = { tea: ['#E8F0F0', '#B4622A'], coffee: ['#F4E8D4', '#4A2A1E'], cocoa: ['#D8604A', '#6A3A26'] } as const;

/** 150 wide and 110 high. */
export function cup(brew: keyof typeof BREWS = 'coffee') {
  const [china, drink] = BREWS[brew];
  return (
    disc(0, 2, 96, '#000000', 12, { opacity: 0.3 }) +
    disc(0, -4, 92, china, 12) +
    line('M66 -86q46 2 36 36q-10 28 -46 22', china, 15) +
    fill('M-74 -110H74Q72 -22 30 -8H-30Q-72 -22 -74 -110Z', china) +
    fill('M30 -110H74Q72 -22 30 -8H6Q44 -30 30 -110Z', '#000000', { opacity: 0.13 }) +
    disc(0, -110, 74, china, 15) +
    disc(0, -108, 62, drink, 10)
  );
}

export const candle = (time: number) =>
  disc(0, 0, 70, '#B8843E', 12) +
  rect(-26, -150, 52, 148, '#F8ECD0', 6) +
  rect(8, -150, 18, 148, '#E0C89A', 6) +
  line('M0 -150v-14', '#3A2A2A', 5) +
  shine(0, -196, 330, '#FFB84A', 0.6 + 0.05 * sway(time, 5)) +
  place(fill('M0 0Q-26 -28 0 -84Q26 -28 0 0Z', '#FF9A2E') + fill('M0 -4Q-13 -22 0 -54Q13 -22 0 -4Z', '#FFF0A8'), {
    y: -158,
    turn: 4 * sway(time, 3),
    scale: 1 + 0.06 * sway(time, 7),
  });

export const plant = (time: number) =>
  times(7, i => {
    const turn = -66 + i * 22 + 2 * sway(time, 1, i / 7);
    return place(fill('M0 0Q-26 -70 0 -150Q26 -70 0 0Z', i % 2 ? '#3E8A5E' : '#2E6E4E'), { y: -64, turn });
  }) +
  fill('M-54 -76H54L40 0H-40Z', '#C8643E') +
  rect(-60, -88, 120, 20, '#D87A4E', 5);

export const heart = fill('M0 26Q-44 -6 -22 -28Q-6 -36 0 -16Q6 -36 22 -28Q44 -6 0 26Z', '#FF6A80');
/** They rise from whoever is in love, as far as that has got. */
export const hearts = (time: number, x: number, y: number, strength: number) =>
  strength <= 0.02
    ? ''
    : times(4, i => {
        const own = (time * 2 + i / 4) % 1;
        return place(heart, {
          x: x + 50 * Math.sin(own * 6 + i * 2),
          y: y - 150 * own,
          scale: 0.9 * Math.sin(own * Math.PI) * strength,
        });
      });
