/*
 * Draws a train window with moving land behind it and a warm compartment around it. The land is
 * built from layers that slide at different speeds, rain or snow goes over it, and both are
 * clipped to the pane. Wall, curtains, traveller, table and small things are then laid on top in
 * that order. The one pane path serves as clip, as hole in the wall and as gilded edge, so these
 * cannot drift apart.
 */
import { mix as blend, shade } from '../../../../../art/lib/colour';
import { beam, group } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { curl, flare, framedAs, frameOf, haze, standing } from './frame';
import { fir, landOf, peaks } from './rails';

/** At the window of a train: the land goes by, and inside it is warm. */
export function compartment(scene: Scene): Shown {
  const { by, from, where } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const { sky, far, mid, near, trees, top, isDark = false } = landOf(scene);
  const one = by[0];
  // With no place given, the text simply ends in "undefined", which matches neither rain nor snow.
  // There is no word end in the pattern, so "rainy" and "raining" count too.
  const isRainy = /\brain/i.test(`${told} ${where?.weather}`);
  const isSnowy = /\bsnow/i.test(`${told} ${where?.weather}`);
  const [left, right, up, low] = isTall
    ? [-wide * 0.8, wide * 0.8, -high * 0.76, high * 0.3]
    : [-wide * 0.62, wide * 0.78, -high * 0.8, high * 0.34];
  // The horizon lies 62% of the way down the pane, and is derived from its edges so that it moves
  // with them.
  const horizon = mix(up, low, 0.62);
  const speed = wide * 0.5;
  // Spreads things over a loop 3.2 × wide long and moves them left; rate sets how near they seem,
  // from 0.3 for distant firs to 2.2 for the poles.
  const passing = (count: number, seed: number, rate: number, draw: (x: number, i: number) => string) =>
    many(count, seed, ({ between }, i) => {
      const all = wide * 3.2;
      // The remainder is taken twice because % keeps a minus sign. With a loop of 3200, a raw -500
      // becomes 2700, and minus half the loop it lies at 1100. Things thus jump from one end to
      // the other at 1.6 × wide, well outside the pane.
      const x = ((((i / count) * all + between(0, 120) - now * speed * rate) % all) + all) % all;
      return draw(x - all / 2, i);
    });
  // Back to front: sky, stars, sun or moon, peaks, ground, then the sliding layers. Of the three
  // slots at rate 0.45 the middle one holds a house, the others stay empty.
  const land =
    rect(-wide * 1.2, -high * 1.2, wide * 2.4, high * 2.4, beam([...sky], 0, up, 0, horizon)) +
    (isDark ? starlight(50, horizon, { time, top: up, wide }) : '') +
    shine(wide * 0.2, up + 220, 380, sky[2], 0.9) +
    disc(wide * 0.2, up + 220, 64, isDark ? '#F4F6FF' : '#FFF8DC') +
    place(peaks(frame, horizon, high * 0.42, 4, far, top ?? '#F4F0F4'), { x: -now * speed * 0.05 }) +
    rect(-wide * 1.2, horizon - 6, wide * 2.4, high, beam([mid, near], 0, horizon, 0, low)) +
    haze(0, horizon, wide, 60, sky[2], 0.5) +
    passing(16, 5, 0.3, x => fir(x, horizon + 40, isTall ? 0.5 : 0.42, blend(trees, mid, 0.3), top)) +
    passing(3, 9, 0.45, (x, i) =>
      i % 2
        ? place(
            fill('M-60 0V-60L0 -110L60 -60V0Z', shade(near, 0.34)) +
              fill('M-76 -54L0 -122L76 -54L62 -44L0 -98L-62 -44Z', top ?? '#8A4A3E') +
              rect(-16, -46, 32, 34, '#FFD87A', 3),
            { x, y: horizon + 90, scale: 1.2 },
          )
        : '',
    ) +
    passing(9, 7, 1, x => fir(x, low + 60, isTall ? 1.3 : 1.05, trees, top)) +
    passing(4, 3, 2.2, x => rect(x, up - 100, 15, low - up + 200, shade(trees, 0.3)));
  // Rain goes before snow when the words name both.
  const drops = isRainy
    ? many(44, 8, ({ between }, i) => {
        // Each drop has its own pace and start, and own falls back to 0 when it reaches the sill.
        // It drifts 60 to the left on its way down, which is why its trail points up and to the
        // right.
        const own = (now * between(0.05, 0.22) + between(0, 1)) % 1;
        const [x, y] = [mix(left, right, between(0, 1)) - own * 60, mix(up, low, own)];
        return (
          disc(x, y, i % 4 ? 7 : 10, '#E4F2FF', i % 4 ? 10 : 15, { opacity: 0.7 }) +
          line(`M${x} ${y}l16 -${50 + (i % 5) * 20}`, '#E4F2FF', 4, { opacity: 0.34 })
        );
      })
    : isSnowy
      ? many(60, 8, ({ between }, i) => {
          const all = right - left;
          // Flakes move left and so need the double remainder; their fall grows with now, so a
          // single one does there.
          const x = left + ((((between(0, 1) * all - now * 520 * between(0.6, 1.2)) % all) + all) % all);
          return disc(
            x,
            up + ((between(0, 1) * (low - up) + now * 90) % (low - up)),
            i % 5 ? 5 : 9,
            '#FFFFFF',
            undefined,
            { opacity: 0.85 },
          );
        })
      : '';
  const pane = `M${left + 40} ${up}H${right - 40}Q${right} ${up} ${right} ${up + 40}V${low}H${left}V${up + 40}Q${left} ${up} ${left + 40} ${up}Z`;
  const wood = isDark ? '#5A3626' : '#8A5636';
  const desk = low + high * (isTall ? 0.14 : 0.1);
  const sleeps = /\b(?:asleep|sleep\w*|doz\w*|dream\w*)\b/i.test(told);
  // Stays 0 unless the words speak of both sleep and waking. Hands, face and nod all switch at
  // 0.5, so the sleeper changes in one go.
  const wakes = sleeps && /\bwakes?\b/i.test(told) ? from(0.3, 0.42) : 0;
  const tall = high * (isTall ? 1.5 : 1.7);
  const px = isTall ? -wide * 0.46 : -wide * 0.6;
  // An empty scene is allowed here, and then the compartment is drawn without traveller or book.
  const person = one
    ? standing(one, tall, {
        x: px,
        y: desk + tall * 0.5,
        isAloft: true,
        hands: sleeps && wakes < 0.5 ? undefined : [[px + tall * 0.16, desk - tall * 0.1], undefined],
        pose: {
          gaze: 1,
          face:
            sleeps && wakes < 0.5
              ? 'asleep'
              : wakes > 0.5
                ? 'surprise'
                : /\b(?:cry\w*|sad|tears?)\b/i.test(told)
                  ? 'sorrow'
                  : 'tender',
          nod: sleeps && wakes < 0.5 ? 14 : 2 * Math.sin(now),
          lean: 3,
        },
      }).drawing
    : '';
  // Measured from the same px, desk and tall as the hand. With tall at 850 the hand is at px + 136
  // and 85 above the table, the book at px + 161.5 and about 64 above it, so change both together.
  const [bx, by2] = [px + tall * 0.19, desk - tall * 0.075];
  const book =
    one && /\b(?:reads?|reading|book)\b/i.test(told)
      ? place(
          fill('M0 0Q-50 -26 -104 -8V-92Q-50 -110 0 -84Q50 -110 104 -92V-8Q50 -26 0 0Z', '#F8F2E2') +
            fill('M-104 -8L-112 4H112L104 -8Q50 -26 0 0Q-50 -26 -104 -8Z', '#A8404A') +
            line(
              'M0 0V-84M-84 -70Q-50 -82 -16 -68M-84 -46Q-50 -58 -16 -44M84 -70Q50 -82 16 -68M84 -46Q50 -58 16 -44',
              '#9A8A7A',
              4,
            ),
          { x: bx, y: by2, scale: isTall ? 1.3 : 1.1 },
        )
      : '';
  const cupX = isTall ? wide * 0.34 : wide * 0.2;
  const sway = 3 * Math.sin(now * 5.2);
  // The wall needs the even-odd rule: its outline and the pane run the same way round, so by the
  // usual rule the window would be filled in. The table comes after the person and covers whatever
  // reaches below its edge.
  const drawing =
    group(
      { clip: pane },
      land,
      drops,
      fill(`M${left} ${low}L${left + 330} ${up}H${left + 470}L${left + 140} ${low}Z`, '#FFFFFF', { opacity: 0.1 }),
    ) +
    fill(
      `M${-wide * 1.3} ${-high * 1.3}H${wide * 1.3}V${high * 1.3}H${-wide * 1.3}Z${pane}`,
      beam([shade(wood, 0.2), wood, shade(wood, 0.3)], 0, -high, 0, high),
      { fillRule: 'evenodd' },
    ) +
    line(pane, '#E8C07A', 16) +
    times(2, i =>
      place(
        fill(`M0 0H150Q${130 + sway} 300 ${166 + sway * 2} ${low - up + 50}H-30Q-10 300 -30 0Z`, '#B8404A') +
          times(3, k =>
            line(`M${22 + k * 40} 10Q${16 + k * 40} 300 ${20 + k * 46 + sway * 2} ${low - up + 30}`, '#8A2A3A', 7),
          ),
        { x: i ? right + 24 : left - 24, y: up - 20, flip: i > 0 },
      ),
    ) +
    rect(left - 70, up - 44, right - left + 140, 26, '#E8C07A', 12) +
    person +
    book +
    rect(
      -wide * 1.3,
      desk,
      wide * 2.6,
      high,
      beam([blend(wood, '#FFD8A0', 0.3), shade(wood, 0.25)], 0, desk, 0, high * 1.1),
    ) +
    rect(-wide * 1.3, desk, wide * 2.6, 14, '#F0C890') +
    place(
      fill('M-60 -96H60L48 0H-48Z', '#F4EEE0') +
        line('M58 -80q44 2 36 36t-46 26', '#F4EEE0', 13) +
        disc(0, -96, 60, '#E4DCC8', 13) +
        disc(0, -95, 50, '#7A4A2E', 9) +
        disc(0, 4, 92, '#E4DCC8', 13),
      { x: cupX + sway * 0.4, y: desk + 52, scale: isTall ? 1.25 : 1 },
    ) +
    curl(cupX, desk - 70, now, 1, isTall ? 0.9 : 0.7, '#FFFFFF') +
    place(
      rect(-120, -26, 240, 26, '#3E6A8A', 6) +
        rect(-112, -22, 224, 16, '#F4EEE0', 4) +
        rect(-104, -50, 214, 26, '#C8704A', 6),
      { x: wide * (isTall ? 0.78 : 0.62), y: desk + 60, scale: 0.95 },
    ) +
    place(
      fill('M-70 0L-44 -100H44L70 0Z', '#FFE0A0') + rect(-7, 0, 14, 90, '#C8964A') + disc(0, 94, 46, '#C8964A', 12),
      { x: isTall ? -wide * 0.78 : wide * 0.9, y: desk - 84, scale: one && isTall ? 0 : 1 },
    );
  // The glow follows the lamp. In a tall frame with a traveller the lamp is scaled to 0, since it
  // would stand on the traveller's side, and the light comes from the right instead.
  return framedAs(frame, drawing, {
    push: 0.07,
    at: [0, 0],
    shake: 1.4,
    glow: flare(isTall ? (one ? wide * 0.7 : -wide * 0.78) : wide * 0.9, desk - 110, 460, '#FFC878', 0.5),
  });
}
