/*
 * Paints a surfer in the hollow of a huge wave, alone or with a second one farther back, and can
 * reveal that the sea is in a bathtub. The sky and the water are built as separate strings,
 * because the tub needs its tiled wall between them. Measures of the wave are shares of the
 * canvas, so it fills both tall and wide pictures. The clock rocks and sprays without end, while
 * the scene's time sets the trick, the cool look and the reveal. Clothes are changed before
 * anything is drawn.
 */
import { beam } from '../../../../../art/lib/svg';
import { cut, disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { type Player, playerOf, type Scene, type Shown } from '../../stage';
import { type Canvas, canvasOf, whole } from '../canvas';
import { clockOf } from '../kit';
import { facedOf, sat } from './sitter';

/** In the curl of a wave that is higher than all of the picture, and very much at ease. */
export function surfing(scene: Scene): Shown {
  const { by, from, time } = scene;
  const clock = clockOf(scene);
  const { wide, high, isTall } = canvasOf(scene);
  const told = (scene.beat.told ?? '').toLowerCase();
  // The suit must come first, since both the body and the sunglasses are drawn from this player.
  const one = inRubber(by[0]!, told);
  const size = isTall ? 600 : 520;
  const bob = 26 * Math.sin(clock * 2.6);
  const tilt = -9 + 7 * Math.sin(clock * 2.1);
  const trick = from(0.52, 0.72);
  // The trick lifts the surfer by up to 230 halfway through and brings him back to the same line,
  // because the sine is 0 at both ends.
  const [x, y] = [wide * 0.08 + 50 * Math.sin(clock * 1.3), high * 0.42 + bob - 230 * Math.sin(trick * Math.PI)];
  const cool = time > 0.74;
  // Body and board share an origin that is later moved and tilted as one, so the places here are
  // relative to the board. The lean takes back 0.6 of the tilt: at -9 degrees the body leans 5.4
  // the other way, as if to keep its balance.
  const body =
    sat(one, {
      y: -20,
      high: size,
      clock: clock * 2,
      face: cool ? 'proud' : trick > 0.05 ? 'cheer' : 'laugh',
      paws: [
        [-size * 0.36, -size * 0.42 + 24 * Math.sin(clock * 4)],
        [size * 0.36, -size * 0.5 - 24 * Math.sin(clock * 4)],
      ],
      lean: -tilt * 0.6,
    }) ??
    one.draw({
      y: -16,
      scale: Math.min(size / one.tall, (size * 1.1) / one.wide) * (one.isPerson ? 1.12 : 1),
      isAloft: true,
      pose: {
        arms:
          cool && /\bwav(?:es|ing) (?:to|at)\b/.test(told)
            ? [
                [80, 86],
                [-130, -172 + 22 * Math.sin(clock * 9)],
              ]
            : [
                [88 + 12 * Math.sin(clock * 3), 96],
                [-88 + 12 * Math.sin(clock * 3), -104],
              ],
        face: trick > 0.05 && trick < 1 ? 'cheer' : 'laugh',
        legs: [
          [62, -4],
          [-34, -52],
        ],
        lean: 10 - tilt * 0.5,
        wind: 0.7,
        wave: clock,
      },
    });
  // Only animals with a face get these. They sit at 0.66 of the body's size above the board and
  // scale with it, so they stay on the eyes when size changes.
  const shades =
    facedOf(one) && !one.isPerson
      ? place(
          fill('M-84 -18H84V8Q60 40 26 14L0 4L-26 14Q-60 40 -84 8Z', '#1A1A26') +
            line('M-70 -6L-40 -10M18 -6L46 -10', '#FFFFFF', 7),
          { x: 14, y: -size * 0.66, scale: size / 560 },
        )
      : '';
  const board =
    fill('M-290 6Q-180 -30 60 -26Q260 -26 330 -54Q300 20 120 34Q-140 48 -290 6Z', '#F8D24A') +
    fill('M-250 8Q-100 -8 60 -8Q220 -10 310 -40Q260 6 110 14Q-110 26 -250 8Z', '#E8503A');
  // The outline goes up the left side, over the crest to the lip at 0.94 of the width, back
  // beneath it into the hollow and out to the right along the surface, then closes below the
  // picture. The foam repeats the crest with numbers of its own, so change them together.
  const curl = `M${-wide * 1.3} ${high * 1.2}V${-high * 0.7}Q${-wide * 0.7} ${-high * 1.08} ${wide * 0.1} ${-high * 0.94}Q${wide * 0.8} ${-high * 0.8} ${wide * 0.94} ${-high * 0.36}Q${wide * 0.5} ${-high * 0.66} ${wide * 0.02} ${-high * 0.58}Q${-wide * 0.66} ${-high * 0.44} ${-wide * 0.56} ${high * 0.2}Q${-wide * 0.4} ${high * 0.5} ${wide * 1.3} ${high * 0.46}V${high * 1.2}Z`;
  const streaks = times(9, i => {
    const r = 0.62 + i * 0.06;
    // A falling offset makes the dashes run along their path, which climbs the wave and goes over
    // to the right. Each streak is 70 behind its neighbour, so the gaps don't line up.
    return `<path d="M${(-wide * (0.5 + i * 0.07)).toFixed(0)} ${(high * 0.3).toFixed(0)}Q${(-wide * (0.62 + i * 0.06)).toFixed(0)} ${(-high * r).toFixed(0)} ${(wide * 0.1).toFixed(0)} ${(-high * (r + 0.04)).toFixed(0)}" fill="none" stroke="#8ADCEC" stroke-width="13" stroke-linecap="round" stroke-dasharray="210 130" stroke-dashoffset="${(-clock * 420 - i * 70).toFixed(0)}" opacity="0.6"/>`;
  });
  // Dividing by 29 puts the last of 30 flecks right at the end. There it is at 0.96 of the width
  // and -0.37 of the height, close to the lip.
  const foam = many(30, 6, ({ between }, i) => {
    const part = i / 29;
    const px = mix(-wide * 0.05, wide * 0.96, part);
    const py = -high * (0.95 - 0.58 * part ** 1.7);
    return disc(
      px + between(-20, 20) + 12 * Math.sin(clock * 6 + i),
      py + between(-30, 40),
      between(30, 66),
      i % 3 ? '#FFFFFF' : '#DDF4FA',
    );
  });
  // Each drop starts beside the surfer, drifts left and rises, until the squared part pulls it
  // down again. Since x and y are his, the spray follows him through the trick.
  const spray = many(40, 7, ({ between }, i) => {
    const own = (clock * between(0.7, 1.4) + between(0, 1)) % 1;
    return disc(
      x - 260 - 420 * own + between(-40, 40),
      y + 20 - 330 * own * between(0.3, 1) + 300 * own * own,
      between(7, 20) * (1 - own * 0.4),
      i % 2 ? '#FFFFFF' : '#BFEAF4',
    );
  });
  const sky =
    rect(-1600, -1600, 3200, 3200, beam(['#3E9AE0', '#9ADCF0', '#FFF0C8'], 0, -high, 0, high * 0.4)) +
    shine(wide * 0.5, -high * 0.1, 500, '#FFF2B0', 0.8) +
    disc(wide * 0.5, -high * 0.1, 100, '#FFF8D8');
  // A second surfer is optional. Dividing by the larger of height and width keeps both long and
  // tall ones on the board.
  const friend = by[1] && inRubber(by[1], told);
  const second = friend
    ? place(
        board +
          friend.draw({
            y: -16,
            scale: (size * (friend.isPerson ? 1.1 : 0.8)) / Math.max(friend.tall, friend.wide),
            isAloft: true,
            pose: {
              arms: [
                [96, 100 + 14 * Math.sin(clock * 4)],
                [-84, -90 - 14 * Math.sin(clock * 4)],
              ],
              legs: [
                [62, -4],
                [-34, -52],
              ],
              lean: 12,
              face: 'cheer',
              wind: 0.7,
              wave: clock + 0.4,
            },
          }),
        { x: -wide * 0.42, y: high * 0.3 + 22 * Math.sin(clock * 2.6 + 1.4), turn: -14, scale: 0.7 },
      )
    : '';
  // The order is the depth: wave, streaks, foam and spray, then the friend, then the surfer, and
  // last a row of foam over the foot of the board. Animals spin a whole turn during the trick,
  // while people only rise. A full 360 ends where it began, so nothing jumps afterwards.
  const water =
    rect(-1600, high * 0.2, 3200, 2000, '#2E94B8') +
    fill(curl, beam(['#1E7CA8', '#3EB4CC', '#1E84AC'], 0, -high, 0, high)) +
    streaks +
    foam +
    spray +
    second +
    place(board + body + shades, { x, y, turn: tilt + 360 * (one.isPerson ? 0 : trick) }) +
    times(9, i =>
      disc(x - 300 + i * 72 + 14 * Math.sin(clock * 7 + i), high * 0.46 + bob * 0.4 + (i % 2) * 14, 44, '#FFFFFF', 26, {
        opacity: 0.85,
      }),
    );
  // Stays 0 unless the words name a bath, and also until 0.46, so the plain sea is shown for that
  // long either way. The words were put in lower case above, which this pattern relies on.
  const part = /\bbath ?tubs?\b|\bbath\b/.test(told) ? from(0.46, 0.66) : 0;
  return whole(part > 0 ? inTub(sky, water, part, { wide, high, isTall }, clock) : sky + water, time, 0.06);
}

/** The whole sea, as one sees from farther away. */
function inTub(sky: string, water: string, part: number, { wide, high }: Canvas, clock: number) {
  // At 0 the sides, rim and top of the tub's opening lie outside the picture, so the reveal starts
  // without a jump. At 1 they have closed in to 0.74 of the width, 0.3 of the height below the
  // middle and 0.52 above it.
  const half = mix(wide * 2, wide * 0.74, part);
  const rim = mix(high * 1.4, high * 0.3, part);
  const top = mix(-high * 2, -high * 0.52, part);
  // The water shrinks to 0.56 while the opening closes around it, which reads as a camera drawing
  // back.
  const sea = place(water, { y: mix(0, -high * 0.06, part), scale: mix(1, 0.56, part) });
  // The tiled wall covers the sky and is solid once part reaches 0.625; the sea is cut to the
  // opening and laid over it. Floor, feet, tub, tap and duck hang on the rim and rise into view
  // with it.
  return (
    sky +
    `<g opacity="${Math.min(1, part * 1.6).toFixed(2)}">${rect(-1700, -1700, 3400, 3400, '#BFE0DC') + times(13, i => line(`M-1700 ${-high + i * high * 0.16}H1700M${-wide * 1.2 + i * wide * 0.2} ${-high * 1.2}V${high}`, '#FFFFFF', 7))}</g>` +
    cut(
      `M${-half} ${rim + 40}V${top + 130}Q${-half} ${top} ${-half + 150} ${top}H${half - 150}Q${half} ${top} ${half} ${top + 130}V${rim + 40}Z`,
      sea,
    ) +
    place(
      rect(-wide * 1.7, 460, wide * 3.4, 900, '#8A6A5A') +
        [-0.6, 0.6]
          .map(x =>
            fill(
              `M${x * wide - 50} 380Q${x * wide - 70} 500 ${x * wide - 90} 520H${x * wide + 60}Q${x * wide + 40} 460 ${x * wide + 50} 380Z`,
              '#E8B84A',
            ),
          )
          .join('') +
        fill(
          `M${-wide * 0.82} 20Q${-wide * 0.8} 420 ${-wide * 0.5} 440H${wide * 0.5}Q${wide * 0.8} 420 ${wide * 0.82} 20Z`,
          '#FBFDFF',
        ) +
        fill(
          `M${wide * 0.2} 440H${wide * 0.5}Q${wide * 0.8} 420 ${wide * 0.82} 20H${wide * 0.66}Q${wide * 0.6} 380 ${wide * 0.2} 440Z`,
          '#D4E2EC',
        ) +
        rect(-wide * 0.9, -14, wide * 1.8, 52, '#FFFFFF', 26) +
        line(`M${wide * 0.72} -14V-170Q${wide * 0.7} -230 ${wide * 0.56} -210V-176`, '#C8D0DA', 30) +
        disc(wide * 0.56, -150 + ((clock * 260) % 130), 11, '#8AD4EE', 16) +
        place(
          fill('M-60 0Q-70 -44 -22 -40Q-30 -100 22 -96Q66 -86 44 -40Q84 -44 92 -66Q96 0 40 6H-30Z', '#FFD23A') +
            disc(24, -76, 6, '#241A20') +
            fill('M52 -74L86 -64L50 -56Z', '#F2822E'),
          { x: -wide * 0.6, y: -8, scale: 1.2, turn: 5 * Math.sin(clock * 3) },
        ),
      { y: rim },
    )
  );
}

/**
 * The names must match the colours in the pattern of inRubber: one that is missing here gets the
 * dark suit, and one that is missing there is never looked up.
 */
const TONES = {
  yellow: '#F2C82E',
  red: '#D8343E',
  blue: '#2E6AC8',
  green: '#2E9A5A',
  pink: '#F27AA8',
  orange: '#F2822E',
  white: '#F0F0F4',
  purple: '#7A4AB8',
};
/** "In a yellow wetsuit." */
function inRubber(one: Player, told: string): Player {
  const face = one.look?.described;
  // These nouns say nothing about clothes, so a suit may replace what they wear.
  const isPlain =
    /^(?:person|man|woman|i|me|girl|boy|dude|guy|kid|friend|wife|husband|mum|mom|dad|boss|teacher|grand\w+)$/i.test(
      one.noun,
    );
  // Animals and players without a described face come back unchanged. A pirate keeps his own
  // clothes, unless the words mention a wetsuit; then he changes too, and so does a friend, since
  // both are given the same words.
  if (!face || face.beast || !(isPlain || /\bwetsuit\b/.test(told))) return one;
  const [, word = ''] = /\b(yellow|red|blue|green|pink|orange|white|purple) wetsuit\b/.exec(told) ?? [];
  // "A yellow wetsuit" gives the yellow tone; a wetsuit without a listed colour right before it,
  // or none at all, gives the dark one.
  const colour = TONES[word as keyof typeof TONES] ?? '#2A3040';
  const described = { ...face, dress: 'tights' as const, colour, trim: '#241E2C', wear: [], isBarefoot: true };
  // A new player is made from copies, so the one in the scene keeps his clothes.
  return playerOf({ ...one, look: { ...one.look!, described } });
}
