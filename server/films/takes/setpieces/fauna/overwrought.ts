/*
 * Puts one figure behind a desk, hammering it with alternate fists and either sobbing or raging,
 * beside a printer or a screen that carries on regardless. The wording of the beat picks the mood
 * and the machine; the mood then decides whether tears and a puddle are shown. Unlike scenes laid
 * out from the canvas size, everything here stands at fixed coordinates around the desk top, and
 * the frame handed over at the end fits them into the picture.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, many, type Point, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, isUpright, puffs, shown } from '../kit';

/** A cap with a frill, and what it is tied with: nobody wears that at work but one. */
const bonnet = ([x, y]: Point, high: number) => {
  // The cap is sized from the height of the whole figure, not from a measured head, so it fits
  // only figures whose head takes about that share of their height.
  const r = high * 0.146;
  const low = y - high * 0.07;
  return (
    fill(
      `M${x - r} ${low + r * 0.24}C${x - r * 1.2} ${low - r * 1.3} ${x + r * 1.2} ${low - r * 1.3} ${x + r} ${low + r * 0.24}Q${x} ${low - r * 0.34} ${x - r} ${low + r * 0.24}Z`,
      '#BFE0F4',
    ) +
    times(13, i => {
      // The dots follow the curve of the brim: at both ends they sit 0.24 of r below low, and in
      // the middle they rise to 0.04 of r above it, close to where the brim itself passes.
      const part = i / 12;
      return disc(
        x - r + 2 * r * part,
        low + r * 0.24 - r * 0.56 * 4 * part * (1 - part) * 0.5,
        high * 0.025,
        '#FFFFFF',
      );
    })
  );
};
/**
 * Drawn for a figure 900 high and scaled from there, so at 640 it comes out at about 0.71 of its
 * drawn size.
 */
const bow = ([x, y]: Point, high: number) =>
  place(fill('M0 0L-60 -34V34ZM0 0L60 -34V34Z', '#5AA8E0') + disc(0, 0, 16, '#3A88C8'), { x, y, scale: high / 900 });

/** With both fists on the desk, and tears to both sides; and the machine goes on. */
export function overwrought(scene: Scene): Shown {
  const { by, beat, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = beat.told ?? '';
  const one = by[0]!;
  const isAngry = /\b(?:yell\w*|shout\w*|angry|fights?|kick\w*|hits?|rage|furious)\b/i.test(told);
  const rage = isAngry ? 'furious' : 'sobbing';
  const isPrinter = /\b(?:print\w*|copier|copy machine|fax)\b/i.test(told);
  // Height of the desk top; fists, machine and puddle are all measured from it.
  const top = -230;
  const cries = from(0.16, 0.3);
  const drums = Math.sin(clock * 13);
  const x = isTall ? -110 : -160;
  // Cutting each half of the swing at 0 means one fist rests while the other is up. With drums at
  // 0.5 and cries at 1, the first is raised by 55 and the second lies on the desk.
  const fists: [Point, Point] = [
    [x + 130, top - 16 - Math.max(0, drums) * 110 * cries],
    [x - 130, top - 16 - Math.max(0, -drums) * 110 * cries],
  ];
  const high = one.high < 0.7 ? 640 : 700;
  const person = one.isPerson
    ? one.act({
        x,
        y: one.high < 0.7 ? -60 : 70,
        scale: high / one.tall,
        isAloft: true,
        hands: fists,
        pose: {
          face: cries > 0.4 ? rage : 'worry',
          wept: time * 3,
          gaze: 0.12,
          lean: 3 * drums * cries,
          nod: cries > 0.4 ? -9 + 5 * Math.sin(clock * 6) : 4,
        },
      })
    : undefined;
  const isBaby = /^(?:baby|toddler)$/.test(one.noun);
  // Cap and bow need the head position that comes back from act, so only a person can wear them.
  // The sitter gets the same two fists in reverse order, and a plain drawing without fists is the
  // last resort.
  const body = person
    ? person.drawing +
      (isBaby ? bonnet(person.head, high) + bow([person.head[0], person.head[1] + high * 0.165], high) : '')
    : (sat(one, {
        x,
        y: -70,
        high: high * 0.84,
        clock,
        tie: '#C8443E',
        face: cries > 0.4 ? rage : 'worry',
        nod: 5 * Math.sin(clock * 6),
        paws: [fists[1], fists[0]],
      }) ?? one.draw({ x, y: top, scale: 380 / one.tall }));
  // An estimate of eye height for each way of drawing the figure: a tall person gives 70 - 0.83 *
  // 700, so -511. It repeats the y values used above and has to change along with them.
  const headY = one.isPerson ? (one.high < 0.7 ? -60 : 70) - high * 0.83 : -70 - high * 0.62;
  const tears = many(26, 6, ({ between }, i) => {
    // Each tear flies out and up, then falls: the first term vanishes at both ends of the cycle,
    // and the squared one leaves it 330 below the eyes at the end. Odd and even tears go to
    // opposite sides.
    const own = (clock * 1.3 + i / 26) % 1;
    const side = i % 2 ? 1 : -1;
    const [far, up] = [between(120, 330), between(60, 190)];
    return disc(
      x + side * (44 + far * own),
      headY - up * 4 * own * (1 - own) + 330 * own * own,
      between(8, 15),
      '#7CCBF2',
      between(12, 20),
      { opacity: 0.95 * cries },
    );
  });
  const wood = '#B0774A';
  const desk =
    rect(-900, top, 1800, 36, wood, 8) +
    rect(-860, top + 36, 1720, 330, shade(wood, 0.16)) +
    times(
      5,
      i =>
        rect(-820 + i * 340, top + 62, 300, 120, shade(wood, 0.07), 10) +
        disc(-670 + i * 340, top + 122, 13, '#E8C05A'),
    );
  const px = isTall ? 196 : 290;
  // The rattle is strong for half of the slower wave, then drops to a fifth, so the machine seems
  // to work in bursts.
  const shake = 7 * Math.sin(clock * 40) * (Math.sin(clock * 2) > 0 ? 1 : 0.2);
  // The points alternate between left and right, and the step between them grows from 16 to 26, so
  // the paper stack climbs as the scene goes on.
  const folds = times(7, i => `L${i % 2 ? 64 : -64} ${-i * (16 + 10 * from(0.1, 0.8))}`);
  const printer = isPrinter
    ? place(line(`M0 0${folds}`, '#FFFFFF', 24) + line(`M0 0${folds}`, '#D4DAE4', 4), { x: px + shake, y: top - 236 }) +
      place(
        rect(-128, -190, 256, 190, '#5A6478', 20) +
          rect(-128, -190, 256, 62, '#727E94', 20) +
          rect(-90, -98, 180, 20, '#22283A', 6) +
          fill('M-70 -88H70L96 16H-96Z', '#FFFFFF') +
          line('M-50 -50h100M-56 -24h80', '#9AA4B4', 7) +
          disc(88, -158, 14, Math.sin(clock * 9) > 0 ? '#FF4A3A' : '#6A1E1A'),
        { x: px + shake, y: top },
      ) +
      puffs(clock, px, top - 200, 0.8, { colour: '#5A6070', far: 50, size: 40 })
    : rect(px - 130, top - 190, 260, 166, '#2A3244', 12) +
      rect(px - 116, top - 176, 232, 138, '#5AA8D8', 6) +
      line(`M${px} ${top - 24}v24M${px - 50} ${top}h100`, '#2A3244', 16) +
      line(`M${px - 60} ${top - 70}l40 -50 40 40 40 -60`, '#FFFFFF', 8);
  const pool = `<ellipse cx="${x}" cy="${top + 10}" rx="${(60 + 190 * from(0.3, 0.9)).toFixed(0)}" ry="10" fill="#8CD0F0" opacity="0.8"/>`;
  // The desk comes after the body to hide its lower part, and the tears come last so that they
  // fall in front of desk and machine.
  return shown(
    scene,
    body + desk + (cries > 0.3 && !isAngry ? pool : '') + printer + (isAngry ? '' : tears),
    isTall ? { left: -370, right: 370, top: -900, low: 20 } : { left: -600, right: 600, top: -850, low: 20 },
  );
}
