/*
 * Draws somebody on a rock in the sea, with water in layers and something happening behind. The
 * told text decides whether she combs, sings or waves, whether a town shines on the horizon, and
 * whether a passing ship founders. Swimmers among the guests leap around her; without them the
 * first guest passes by, rises from below or comes rowing. The layers are joined from back to
 * front, so each sheet of water hides the lower part of what was drawn before it. Town and lamps
 * are built from the same houses but handed on separately.
 */
import { isBeast, isSwimming } from '../../deeds/animals/bodies';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { type Canvas, canvasOf, whole } from '../canvas';
import { named } from '../props';
import { heaven, skyFor } from '../sky/heaven';

/** Who lives in the sea, and what they see of us. */

export const waves = ({ wide }: Canvas, y: number, now: number, tones: readonly string[], deep: number, low = 2000) =>
  tones
    .map((tone, row) => {
      // One crest pair is 160 long, so wrapping the shift at 160 brings the same picture back
      // without a jump. Later rows run faster: 34, 50, then 66 a second.
      const shift = (now * (34 + row * 16)) % 160;
      const crest = times(Math.ceil(wide / 80) + 4, () => `q40 ${row % 2 ? 22 : -22} 80 0t80 0`);
      return fill(`M${-wide - 320 + shift} ${y + row * deep}${crest}V${low}H${-wide - 320}Z`, tone);
    })
    .join('');

/** Far away there are people, and all their lights. */
const houses = ({ wide }: Canvas, draw: (x: number, w: number, h: number, nth: number) => string) =>
  many(26, 9, ({ between }, i) =>
    draw((i - 13) * wide * 0.075, between(26, 58), between(60, 220) * (1 - Math.abs(i - 13) / 22), i),
  );
/**
 * Walls here and windows in lamps both come out of houses with the same numbers. A change to the
 * order of the between calls has to stay in houses, or the windows leave their walls.
 */
const town = (canvas: Canvas, y: number) => houses(canvas, (x, w, h) => rect(x - w / 2, y - h, w, h + 10, '#2A2A5A'));
const lamps = (canvas: Canvas, y: number, now: number) =>
  houses(canvas, (x, w, h, i) =>
    times(8, n => {
      // Two columns of up to four windows, counted from the roof down. A house 60 high has them at
      // 50 and 22 above the ground line; the third row would lie 6 below it and is dropped.
      const [lx, ly] = [x - w / 2 + 6 + (n % 2) * (w / 2 - 4), y - h + 10 + Math.floor(n / 2) * 28];
      const tone = i % 4 === 1 ? '#FF9A7A' : '#FFD98A';
      return ly < y - 8 ? rect(lx, ly, 11, 14, tone, 2, { opacity: 0.75 + 0.25 * Math.sin(now * 2 + i + n) }) : '';
    }),
  ) +
  times(14, i =>
    line(`M${(i - 7) * canvas.wide * 0.13} ${y + 14}v${40 + (i % 4) * 26}`, '#FFD98A', 7, {
      opacity: 0.4 + 0.2 * Math.sin(now * 3 + i),
    }),
  );

/** On her rock, with the sea around her; whatever comes by is behind her. */
export function rockbound(scene: Scene): Shown {
  const { by, to, time, seconds, from, beat } = scene;
  const told = beat.told ?? '';
  const canvas = canvasOf(scene);
  const { wide, high, isTall } = canvas;
  const now = time * seconds;
  const one = by[0]!;
  const { tone, hour } = skyFor(scene);
  const sea = high * 0.1;
  const size = ((isTall ? 1.75 : 1.3) * 520) / one.tall;
  const hip: Point = [isTall ? -90 : -wide * 0.12, high * (isTall ? 0.34 : 0.42)];
  // Combing is also what she does when the text names nothing else. "She sings" stops it, while
  // "she sings and brushes her hair" gives both.
  const combs =
    /\b(?:comb\w*|brush\w*|(?:her|his) hair)\b/i.test(told) ||
    !/\b(?:look\w*|watch\w*|sing\w*|wav(?:es?|ing) (?:at|to|back)|lights?)\b/i.test(told);
  const sings = /\bsing\w*|song\b/i.test(told);
  // Needs "at", "to" or "back" after the verb, so that waves of the sea don't lift her arm.
  const isWaving = /\bwav(?:es?|ing) (?:at|to|back)\b/i.test(told);
  const hasTown = /\b(?:city|cities|town|lights|harbou?r|skyline)\b/i.test(told);
  const stroke = (now * 0.62) % 1;
  // The stroke runs down from 300 to 110 above the hip, times size, and then starts again at the
  // top.
  const hand: Point = [hip[0] - 74 * size + 6 * Math.sin(now * 4), hip[1] + mix(-300, -110, stroke) * size];
  // Some only jump around her for joy.
  const leapers = to.filter(isSwimming).slice(0, 3);
  // One leaper is enough to leave out the passer-by, even when to[0] is something else.
  const passes = leapers.length ? undefined : to[0];
  const sees = passes ? from(0.5, 0.62) : 0;
  // Both legs get the same angles and so swing as one. Arms are given only when she isn't combing,
  // because the hand point leads the arm then.
  const mermaid = one.draw({
    x: hip[0],
    y: hip[1],
    scale: size,
    isAloft: true,
    hands: combs && one.isPerson ? [undefined, hand] : undefined,
    holds: combs ? [undefined, held({ name: 'hairbrush' }, { turn: -50 })] : undefined,
    pose: {
      isAloft: true,
      legs: [
        [74 + 4 * Math.sin(now * 1.7), -16 + 10 * Math.sin(now * 1.7)],
        [74 + 4 * Math.sin(now * 1.7), -16 + 10 * Math.sin(now * 1.7)],
      ],
      face: sings ? 'sing' : sees > 0.4 ? 'surprise' : combs ? 'glad' : 'tender',
      gaze: sees > 0.4 ? 1 : 0.7,
      nod: sings ? -8 : combs ? 5 * Math.sin(now * 3) : 0,
      ...(!combs && {
        arms: isWaving
          ? ([
              [30, 60],
              [-128, -172 + 20 * Math.sin(now * 8)],
            ] as const)
          : ([
              [36, 64],
              [-30, -16],
            ] as const),
      }),
      wind: 0.34,
      wave: now,
    },
  });
  const stone = tone(hour === 'night' ? '#5A5E86' : '#7E7A92');
  const dark = tone(hour === 'night' ? '#3E4066' : '#5E5A76');
  const [rx, ry] = [hip[0], hip[1] + 34 * size];
  const rock =
    fill(
      `M${rx - 330} ${ry + 330}C${rx - 300} ${ry + 120} ${rx - 210} ${ry + 30} ${rx - 120} ${ry - 10}C${rx - 40} ${ry - 34} ${rx + 60} ${ry - 24} ${rx + 90} ${ry + 6}C${rx + 190} ${ry + 60} ${rx + 260} ${ry + 170} ${rx + 330} ${ry + 330}Z`,
      stone,
    ) +
    fill(
      `M${rx + 40} ${ry - 20}C${rx + 190} ${ry + 30} ${rx + 260} ${ry + 170} ${rx + 330} ${ry + 330}H${rx + 60}C${rx + 120} ${ry + 200} ${rx + 90} ${ry + 80} ${rx + 40} ${ry - 20}Z`,
      dark,
    ) +
    times(5, i => disc(rx - 220 + i * 90, ry + 150 + (i % 2) * 46, 15, '#F2A0A8', 11));
  // The tighter of the two limits wins. With wide 960 and high 540, something 1000 by 300 gets
  // min(0.768, 1.116) = 0.768 and fits both ways.
  const scale = passes ? Math.min((wide * (isTall ? 0.95 : 0.8)) / passes.wide, (high * 0.62) / passes.tall) : 1;
  // "Comes up right behind her."
  const rises =
    passes !== undefined &&
    /submarine|whale|octopus|monster/.test(`${passes.noun} ${passes.name}`) &&
    /\b(?:comes? up|surfac\w+|emerg\w+|rises?|appears?)\b/i.test(told);
  // Whoever listens to her doesn't see the rocks.
  const wrecked = /\b(?:crash\w*|sinks?|sinking|wreck\w*|hits? (?:a|the) rocks?)\b/i.test(told) ? from(0.62, 0.74) : 0;
  // Nobody passes there without a boat.
  const boat = passes?.isPerson ? named('rowing boat') : undefined;
  // The boat has arrived by 0.4, before sees starts at 0.5, so her surprise meets a boat that is
  // already there.
  const bx = mix(wide * 1.2, wide * (isTall ? 0.5 : 0.56), from(0, 0.4));
  // The floor of 300 keeps small people small: somebody 200 tall gets 0.86 * 520 / 300 = 1.49 and
  // not 2.24.
  const small = (isTall ? 0.8 : 0.86) * (520 / Math.max(300, passes?.tall ?? 520));
  const stares = /\b(?:star\w+|gap\w+|gawk\w*|mouths?)\b/i.test(told);
  const crew = to.filter(one => one.isPerson).slice(0, 3);
  // The crew is spread evenly about bx: two sit at -75 and 75, three at -150, 0 and 150. The boat
  // is drawn after them, so its side covers their legs, and it bobs on the same sine.
  const rower =
    boat && passes
      ? crew
          .map((each, i) =>
            each.draw({
              x: bx + (i - (crew.length - 1) / 2) * 150,
              y: sea + 130 + 9 * Math.sin(now * 2),
              scale: small,
              flip: true,
              isAloft: true,
              pose: {
                face: stares ? (i % 2 ? 'love' : 'shocked') : sees > 0.4 ? 'cheer' : 'glad',
                gaze: 0.9,
                arms: stares
                  ? undefined
                  : [
                      [24, 40],
                      [mix(-20, -128, sees), mix(-10, -172, sees) + 22 * sees * Math.sin(now * 8)],
                    ],
              },
            }),
          )
          .join('') +
        boat.draw({ x: bx, y: sea + 130 + 9 * Math.sin(now * 2), scale: (wide * 0.62) / boat.wide, isAloft: true })
      : '';
  // What rises starts 1.3 of its own height lower, behind the next sheet of water, and is up by
  // 0.5. Others cross from the left, faster at first: 0.57 of the way at half time. A wreck drops
  // 150 and tilts by 24 degrees.
  const passing = boat
    ? rower
    : passes?.draw({
        x: rises ? wide * (isTall ? 0.3 : 0.4) : mix(-wide * 1.4, wide * (isTall ? 0.5 : 0.6), time ** 0.8),
        y:
          sea +
          46 +
          150 * wrecked +
          9 * Math.sin(now * 2) +
          (rises ? passes.tall * scale * 1.3 * (1 - from(0.2, 0.5)) : 0),
        scale,
        isAloft: true,
        as: isBeast(passes) ? { gait: 'run', phase: (now * 0.8) % 1 } : {},
        turn: 2 * Math.sin(now * 1.6) + 24 * wrecked,
      });
  const blue =
    hour === 'night' ? ['#2E3E86', '#26347A', '#1E2A66'] : [tone('#3E9AC8'), tone('#2E86B8'), tone('#2474A6')];
  // The order is the depth. The second sheet of water is drawn again after the leapers with the
  // same phase, so it covers their lower parts without the sea seeming to change.
  const drawing =
    heaven(scene, sea) +
    (hasTown ? town(canvas, sea) : '') +
    waves(canvas, sea, now, blue.slice(0, 1), 60) +
    (passing ?? '') +
    waves(canvas, sea + high * 0.13, now + 1, blue.slice(1, 2), 60) +
    leapers
      .map((one, i) => {
        // A leap goes along half a sine: nose up at -46 degrees, level at the top, nose down at
        // 46. The 0.36 keeps the leapers from jumping together.
        const own = (now * 0.42 + i * 0.36) % 1;
        const high1 = (isTall ? 420 : 330) * Math.sin(Math.PI * own);
        return one.draw({
          x: mix(-wide * 0.9, wide * 0.9, (own + i * 0.3) % 1),
          y: sea + 230 - high1,
          scale: (wide * (isTall ? 0.62 : 0.4)) / one.wide,
          isAloft: true,
          turn: mix(-46, 46, own),
        });
      })
      .join('') +
    (leapers.length ? waves(canvas, sea + high * 0.13, now + 1, blue.slice(1, 2), 60) : '') +
    rock +
    mermaid +
    waves(canvas, high * (isTall ? 0.72 : 0.84), now + 2, [blue[2]!], 60) +
    times(6, i =>
      disc(
        -300 + i * 130 + 10 * Math.sin(now * 2 + i),
        high * (isTall ? 0.74 : 0.86) + (i % 2) * 12,
        30,
        '#FFFFFF',
        8,
        { opacity: 0.5 },
      ),
    );
  return whole(drawing, time, 0.1, hasTown ? lamps(canvas, sea, now) : undefined, [hip[0], hip[1] - 160]);
}
