/*
 * Draws one moment of a birthday: a breath, candles going out one by one, then cheering. The
 * number of candles is read from what is told and sets their spacing, their thickness and the pace
 * at which they die. One set of ramps drives the body, the flames, the streaks of breath and the
 * cheering guests, so their times have to agree. The table and cake are painted over the figures
 * and hide their lower halves.
 */
import { light, shade } from '../../../../../art/lib/colour';
import { disc, fill, flame, line, mix, type Point, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, confetti, isUpright, onlookers, seenAs, shown } from '../kit';
import { named } from '../props';
import { sat } from './sitter';

const COUNTS = ['one', 'two', 'three', 'four', 'five', 'six', 'seven', 'eight', 'nine', 'ten', 'eleven', 'twelve'];
/**
 * Digits or a word, caught as one group, which is the group that `candlesIn` reads from both
 * patterns.
 */
const NUMBER = `(\\d{1,3}|${COUNTS.join('|')})`;
/**
 * Tried in this order, and the first hit counts. The `u` flag is needed for `\p{L}`, which lets up
 * to two words in any alphabet stand before "birthday".
 */
const YEARS = [
  new RegExp(`\\b${NUMBER}(?:th|st|nd|rd)? (?:\\p{L}+ ){0,2}?(?:candles?|birthday)\\b`, 'iu'),
  new RegExp(`\\b(?:turn(?:s|ing|ed)?|becomes?|is) ${NUMBER}\\b`, 'iu'),
];
/** More than these are a fire. */
const MOST = 24;
/** "With six candles", "turns 6 on Saturday", "his 40th birthday". */
function candlesIn(told: string) {
  const [count = ''] = YEARS.flatMap(one => one.exec(told)?.[1] ?? []);
  // "six" is at index 5 and gives 6. A word that isn't in the list gives 0, and then the digits
  // are read as a number. When neither pattern matched, this ends as 0.
  const found = COUNTS.indexOf(count.toLowerCase()) + 1 || Number(count);
  // A single candle or a cupcake means 1, unless a number was found. Otherwise nothing found means
  // 5, and a 40th birthday is held to 24.
  return /\bcupcake|\bone candle|\b(?:a|the|single) candle\b/i.test(told) && !found
    ? 1
    : Math.min(MOST, Math.max(1, found || 5));
}
/** Two rows of them, when there are many. */
const ROW = 12;

const balloon = (x: number, y: number, tone: string, clock: number, nth: number) =>
  place(
    line(`M0 92Q${14 * Math.sin(clock * 1.4 + nth)} 200 0 330`, '#FFFFFF', 4, { opacity: 0.7 }) +
      disc(0, 0, 76, tone, 92) +
      disc(-26, -34, 16, light(tone, 0.5), 24) +
      fill('M-12 90H12L0 76Z', shade(tone, 0.2)),
    {
      x: x + 10 * Math.sin(clock * 1.1 + nth),
      y: y + 16 * Math.sin(clock * 1.5 + nth * 2),
      turn: 4 * Math.sin(clock + nth),
    },
  );

/** A deep breath, one flame after the other, and everybody cheers. */
export function birthday(scene: Scene): Shown {
  const { by, to, what, from, beat, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const isTall = isUpright(scene);
  const one = by[0]!;
  const count = candlesIn(told);
  const pink = what?.thing?.colour ?? '#F48AB0';
  const breath = from(0.12, 0.3);
  const blows = from(0.32, 0.38) * (1 - from(0.58, 0.62));
  const joy = from(0.62, 0.7);
  const top = -366;
  // Small people are enlarged until they reach the cake, but by no more than 1.4 / 0.4 = 3.5.
  const size = one.isPerson ? 1.4 / Math.max(0.4, one.high) : seenAs(one, 480, 700);
  const up = joy > 0.1 ? 26 * Math.abs(Math.sin(clock * 7)) : 0;
  // Left undefined for people, and for those `sat` can't seat; the ordinary figure below is then
  // used in its place.
  const beast = one.isPerson
    ? undefined
    : sat(one, {
        x: 0,
        y: -150 - up,
        high: 560,
        clock,
        gaze: 0.2,
        face: joy > 0.1 ? 'cheer' : blows > 0.2 ? 'kiss' : breath > 0.2 ? 'surprise' : 'glad',
        nod: blows > 0.2 ? 10 : -6 * breath,
        lean: mix(-4, 6, blows) * Math.max(breath, blows),
        paws:
          joy > 0.1
            ? [
                [-190, -640 - up + 16 * Math.sin(clock * 12)],
                [190, -640 - up + 16 * Math.sin(clock * 12 + 1)],
              ]
            : undefined,
      });
  // Worked out even when `beast` is the one shown, because the breath and whatever flies off start
  // from its head.
  const seen = one.act({
    x: -10,
    y: (one.isPerson ? -40 : -80) - up,
    scale: size,
    isAloft: true,
    hands:
      one.isPerson && joy < 0.1
        ? [
            [150, -226],
            [-166, -226],
          ]
        : undefined,
    pose:
      joy > 0.1
        ? {
            arms: [
              [156 + 12 * Math.sin(clock * 12), 166],
              [-156 + 12 * Math.sin(clock * 12), -166],
            ],
            face: 'cheer',
          }
        : {
            lean: mix(-5, 10, blows) * Math.max(breath, blows),
            face: blows > 0.2 ? 'kiss' : breath > 0.2 ? 'surprise' : 'glad',
            nod: blows > 0.2 ? 10 : -6 * breath,
            gaze: 0.1,
          },
  });
  const wide = 400;
  const dough = /\bpink\b/i.test(told) ? light(pink, 0.55) : '#F6D9A8';
  // The icing's edge runs from right to left in waves. Each of the eight turns goes back 2 * 25.8
  // = 51.6, together 412.8, which closes the width of 412. A change to the number of waves needs a
  // new step.
  const cake =
    disc(0, -66, 270, '#F4F0F8', 24) +
    rect(-wide / 2, -230, wide, 164, dough, 18) +
    rect(-wide / 2, -160, wide, 22, shade(pink, 0.08)) +
    fill(
      `M${-wide / 2 - 6} -236H${wide / 2 + 6}V-196${times(8, i => `q${-wide / 32 - 0.8} ${i % 2 ? 40 : 22} ${-wide / 16 - 0.8} 0t${-wide / 16 - 0.8} 0`)}Z`,
      pink,
    ) +
    rect(-wide * 0.34, top + 20, wide * 0.68, 120, dough, 14) +
    fill(
      `M${-wide * 0.35} ${top + 12}H${wide * 0.35}V${top + 50}${times(6, i => `q${-wide * 0.0292} ${i % 2 ? 34 : 18} ${-wide * 0.0583} 0t${-wide * 0.0583} 0`)}Z`,
      light(pink, 0.25),
    ) +
    times(9, i => disc(-170 + i * 42, -180 + (i % 2) * 66, 8, ['#FFD34A', '#6AC8F0', '#FFFFFF', '#8ADA8A'][i % 4]!)) +
    times(5, i => disc(-160 + i * 80, -240, 17, '#E0303E'));
  const row = Math.min(count, ROW);
  // Five candles stand 48 apart. A full row of twelve stands 20 apart, and `thin` is then 20 / 30,
  // so each is two thirds as wide and they don't touch.
  const gap = Math.min(56, 240 / row);
  const thin = Math.min(1, gap / 30);
  const candles = times(count, i => {
    // Centred on 0, with the second row half a gap to the right so that it shows between the
    // first.
    const x = ((i % row) - (row - 1) / 2) * gap + (i < row ? 0 : gap / 2);
    // The flames die in turn: of five, the first at 0.40 and the last at 0.56, which is also when
    // the glow over the cake ends. All of it falls within the blowing.
    const out = time > 0.36 + (0.2 * (i + 1)) / count;
    const y = top + (i < row ? 14 : 34);
    const foot: Point = [x, y - 66];
    return (
      rect(x - 8 * thin, y - 62, 16 * thin, 66, ['#5AB8E8', '#F2C23A', '#8AD08A', '#F07A5A'][i % 4]!, 4) +
      line(`M${x - 8 * thin} ${y - 14}l${16 * thin} -14M${x - 8 * thin} ${y - 38}l${16 * thin} -14`, '#FFFFFF', 5) +
      (out
        ? times(3, k => {
            const own = (clock * 0.7 + k / 3 + i * 0.2) % 1;
            return disc(foot[0] + 16 * Math.sin(own * 7 + i), foot[1] - 150 * own, 7 + 12 * own, '#E8E4F0', undefined, {
              opacity: 0.55 * (1 - own),
            });
          })
        : place(flame(clock, i * 0.3), {
            x: foot[0],
            y: foot[1] + 6,
            scale: (0.2 - 0.06 * blows) * (0.5 + thin / 2),
            turn: -46 * blows + 8 * Math.sin(clock * 11 + i),
          }) + shine(foot[0], foot[1] - 16, 54, '#FFD27A', 0.45))
    );
  });
  // "And her wig flies off"
  const [, loose] =
    /\b(wig|hat|teeth|dentures|glasses)\b(?: \p{L}+)? (?:fl(?:y|ies)|falls?|pops?|jumps?)\b/iu.exec(told) ?? [];
  const flown = loose ? from(0.5, 0.72) : 0;
  // When `named` has no such thing, a bundle of nine curls is drawn, in the person's described
  // hair colour or else grey.
  const lost = loose && flown > 0.02 ? named(loose.replace(/^dentures$/, 'teeth'))?.thing : undefined;
  const hair = one.look?.described?.hairColour ?? '#D8D4DC';
  const off =
    flown > 0.02
      ? place(
          lost
            ? propOf(lost, 130)
            : times(9, i => disc(-64 + (i % 5) * 32, i > 4 ? -54 : -14, 34, i % 2 ? hair : shade(hair, 0.1))),
          {
            x: seen.head[0] + 190 * flown + 16 * Math.sin(clock * 3),
            y: seen.head[1] - 40 - 200 * Math.sin(flown * 1.9),
            turn: 200 * flown + 14 * Math.sin(clock * 4),
          },
        )
      : '';
  const air =
    blows > 0.1
      ? times(5, i => {
          const own = (clock * 2.6 + i / 5) % 1;
          return line(
            `M${seen.head[0] + 30 + (i - 2) * 34} ${seen.head[1] + 90 + 130 * own}l${(i - 2) * 6} 44`,
            '#FFFFFF',
            7,
            { opacity: 0.7 * (1 - own) },
          );
        })
      : '';
  const tones = ['#E8503A', '#F2C23A', '#4AA8E0', '#8A6AD8', '#5ABA6A', '#F07AB0'];
  const side = isTall ? 280 : 430;
  // Pairs: `i % 2` picks the side and `i >> 1` the row, so there has to be a tone for each of the
  // six.
  const balloons = times(6, i =>
    balloon((i % 2 ? 1 : -1) * (side + (i >> 1) * (isTall ? 26 : 90) - 30), -780 + (i >> 1) * 150, tones[i]!, clock, i),
  );
  const bunting =
    line('M-900 -1010Q-450 -880 0 -980Q450 -880 900 -1010', '#FFFFFF', 6) +
    times(17, i => {
      const x = -800 + i * 100;
      const y = -975 + 62 * Math.abs(Math.sin((x / 900) * Math.PI)) - 6;
      return fill(`M${x - 34} ${y - 6}H${x + 34}L${x + 3 * Math.sin(clock * 2 + i)} ${y + 74}Z`, tones[i % 6]!);
    });
  // The one whose birthday it is may be among those addressed and mustn't be drawn twice. With no
  // guests left, onlookers clap, but only where the picture is wide enough.
  const guests = to.filter(each => each !== one).slice(0, 2);
  const friends = guests.length
    ? guests
        .map((each, i) =>
          each.draw({
            x: (i ? -1 : 1) * (isTall ? 250 : 360),
            y: -40 - (joy > 0.2 ? 20 * Math.abs(Math.sin(clock * 6 + i)) : 0),
            scale: each.isPerson ? 0.96 : seenAs(each, 300, 460),
            flip: !i,
            pose:
              joy > 0.2
                ? {
                    face: 'cheer',
                    arms: [
                      [150, 160],
                      [-150, -160],
                    ],
                  }
                : { face: 'glad', gaze: 0.7 },
          }),
        )
        .join('')
    : isTall
      ? ''
      : onlookers(scene, { xs: [-390, 390], how: 'clap', part: joy, scale: 0.9 });
  const table =
    rect(-1600, -64, 3200, 900, '#F8F2F8') +
    times(24, i => disc(-1150 + i * 100, -60, 50, '#F8F2F8', 34)) +
    rect(-1600, -64, 3200, 12, '#E4D8EC');
  // The beast replaces the figure here. Anything that must stay in sight, such as flames, breath
  // and the lost wig, comes after the table.
  return shown(
    scene,
    bunting +
      balloons +
      friends +
      (beast ?? seen.drawing) +
      table +
      cake +
      candles +
      air +
      off +
      confetti(clock, joy, { wide: isTall ? 420 : 700, high: 1000 }),
    { left: isTall ? -330 : -520, right: isTall ? 330 : 520, top: -930, low: -10 },
    { glow: time < 0.56 ? shine(0, top - 90, 420, '#FFC86A', 0.22) : '', hasGround: true },
  );
}
