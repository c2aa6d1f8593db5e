/*
 * Draws somebody who reads aloud while up to four listeners fall asleep one after the other, or
 * who reads alone in the middle. The reader's place sets where the paws, the book and the glow go,
 * so these move together. The listeners have their own row in front, each with a later time to
 * doze off. When they are all nearly gone, the reader stops talking and looks at them tenderly.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, place, shine, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, shown } from '../kit';
import { sat } from './sitter';

const book = (clock: number, tone: string) => {
  // A page turns in the first third of each round, and the book lies still for the rest.
  const flip = (clock * 0.55) % 1;
  // The cosine runs from 1 to -1, so the loose page swings from the right side over the fold to
  // the left. At a flip of about 0.17 it is 0 and the page stands on edge.
  const leaf = Math.cos(Math.min(1, flip * 3) * Math.PI);
  return (
    fill('M-150 -8Q-80 -40 0 -8Q80 -40 150 -8V104Q80 74 0 104Q-80 74 -150 104Z', tone) +
    fill('M-138 -16Q-76 -46 0 -14V92Q-76 62 -138 92Z', '#FFFDF4') +
    fill('M138 -16Q76 -46 0 -14V92Q76 62 138 92Z', shade('#FFFDF4', 0.05)) +
    times(4, i =>
      line(
        `M-118 ${4 + i * 20}Q-70 ${-16 + i * 20} -18 ${6 + i * 20}M18 ${6 + i * 20}Q70 ${-16 + i * 20} 118 ${4 + i * 20}`,
        '#B8AEC4',
        4,
      ),
    ) +
    (flip < 0.33 ? fill(`M0 -14Q${70 * leaf} -60 ${136 * leaf} -26V82Q${70 * leaf} 44 0 92Z`, '#FFFFFF') : '')
  );
};

/** Held up with both paws, and nobody may disturb. */
const newspaper =
  fill('M-170 -60L0 -40L170 -60V130L0 150L-170 130Z', '#F6F2E6') +
  fill('M0 -40L170 -60V130L0 150Z', '#E6E0D0') +
  line('M-146 -28L-24 -14M24 -14L146 -28', '#2A2434', 17) +
  fill('M-146 4L-90 10V66L-146 60Z', '#9AA4B4') +
  times(5, i =>
    line(
      `M-74 ${14 + i * 22}L-22 ${20 + i * 22}M24 ${20 + i * 22}L84 ${13 + i * 22}M100 ${11 + i * 22}L148 ${6 + i * 22}`,
      '#8A8698',
      5,
    ),
  );

/** A book, a voice, and eyes that close one after the other. */
export function storytime(scene: Scene): Shown {
  const { by, to, from, time, where } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const reader = by[0]!;
  // The list may be empty, and then the reader is lower and in the middle.
  const little: readonly Player[] = (to.length ? to : []).slice(0, 4);
  const x = little.length ? (isTall ? -10 : -30) : 0;
  // Changing the whole face 2.4 times for each unit of the clock passes for speech.
  const talks = (['glad', 'surprise', 'laugh', 'calm'] as const)[Math.floor(clock * 2.4) % 4]!;
  const high = isTall ? 620 : 560;
  // Whoever reads alone sits in the middle.
  const y = little.length ? -70 : 56;
  // The fourth listener's time to doze off is 0.72 to 0.84, so the tender look comes as that one
  // drops off. More listeners or later starts would need this moved.
  const all = from(0.76, 0.86);
  // The paws sit 150 to either side, which is just where the covers of the book end.
  const body =
    sat(reader, {
      x,
      y,
      high,
      clock,
      face: all > 0.5 ? 'tender' : talks,
      eyes: all > 0.5 ? [0.5, 0.9] : [0, 0.9],
      nod: 8 + 3 * Math.sin(clock * 3),
      paws: [
        [x - 150, y - 180],
        [x + 150, y - 180],
      ],
    }) ??
    reader.draw({
      x,
      y: -40,
      scale: 1.1,
      hands: [
        [x + 150, -250],
        [x - 150, -250],
      ],
      pose: { face: talks, nod: 12 },
    });
  const gap = isTall ? 190 : 230;
  const kids = little
    .map((one, i) => {
      // The row is centred: two listeners in a wide picture sit at -115 and 115, three at -230, 0
      // and 230.
      const at = (i - (little.length - 1) / 2) * gap;
      const asleep = from(0.24 + i * 0.16, 0.36 + i * 0.16);
      // Those right of the middle are mirrored, so that both sides turn inwards; one in the middle
      // stays as it is.
      const own =
        sat(one, {
          x: at,
          y: 96 + (i % 2) * 14,
          high: 270,
          clock: clock + i,
          flip: at > 20,
          face: asleep > 0.6 ? 'asleep' : asleep > 0.05 ? 'yawn' : 'love',
          eyes: [0.2, -0.8],
          lean: (at > 0 ? -11 : 11) * asleep + 1.6 * Math.sin(clock * 1.7 + i),
          nod: 14 * asleep,
        }) ??
        one.draw({
          x: at,
          y: 96,
          scale: Math.min(250 / one.tall, 220 / one.wide),
          pose: { face: asleep > 0.6 ? 'asleep' : 'glad' },
        });
      // The share of i keeps neighbours from snoring in step, and the sine hides each letter when
      // it starts again.
      const zeds =
        asleep > 0.8
          ? times(2, k => {
              const rise = (clock * 0.35 + k / 2 + i * 0.3) % 1;
              return place(line('M-15 -17H15L-15 17H15', '#FFFFFF', 8, { opacity: Math.sin(rise * Math.PI) }), {
                x: at + 70 + 40 * rise,
                y: -170 - 150 * rise,
                scale: 0.7 + rise * 0.6,
              });
            })
          : '';
      return own + zeds;
    })
    .join('');
  const isNight = where?.hour === 'night' || where?.hour === 'dusk';
  // The book goes over the reader's paws, and the listeners over all that. By day the glow grows
  // slowly from 0.25 to 0.35; at dusk and night it stays at 0.6.
  return shown(
    scene,
    disc(0, 60, isTall ? 330 : 440, '#2E7484', 74) +
      disc(0, 56, isTall ? 296 : 400, '#4A9CA8', 62) +
      body +
      place(/\b(?:newspaper|magazine)\b/i.test(scene.beat.told ?? '') ? newspaper : book(clock, '#3E6EA8'), {
        x,
        y: y - 230 + 3 * Math.sin(clock * 2),
      }) +
      kids,
    { left: isTall ? -320 : -470, right: isTall ? 320 : 470, top: -720, low: 130 },
    { glow: shine(x, -260, 520, '#FFC87A', isNight ? 0.6 : 0.25 + 0.1 * time) },
  );
}
