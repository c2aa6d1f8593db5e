/*
 * Draws three moody pictures as strings of SVG: a giant wolf behind a standing figure, a candlelit
 * desk before a tall window, and a rose beneath a glass dome. Words in stage.told choose colours,
 * weather and figure, and the moment of the film drives what moves. Shapes are joined from back to
 * front, so mist, glass and light work only at their place in the sum. Movement that repeats is
 * taken modulo 1 or a fixed width, and it mostly fades out where it wraps. For a loop the slow
 * camera moves are held still, so that the end meets the beginning. The exported table sets each
 * drawing beside its word patterns and vocabulary.
 */
import { group, place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { type One, oneIn, TONES } from './pair';
import { falling, flakes } from './rain';
import { candle, cup, steam } from './things';
import { standing } from './whole';
import { ANYBODY, WORN } from './words';

/** What lies on the table next to the till of a bookshop. */

const both = (drawing: string) => drawing + place(drawing, { flip: true });

/** A head that looks at us, 600 wide; 0, 0 is between its eyes. */
const wolf = (tone: string, deep: string, eyes: string, open: number, breath: number) =>
  fill(
    'M-60 -240Q0 -264 60 -240L230 -400L200 -130Q260 -30 306 60L226 66L262 152L164 142L156 226L92 206Q70 300 0 322Q-70 300 -92 206L-156 226L-164 142L-262 152L-226 66L-306 60Q-260 -30 -200 -130L-230 -400Z',
    tone,
  ) +
  both(
    fill('M92 -236L208 -350L186 -160Z', deep) +
      fill('M14 -60Q90 -110 170 -70L210 30Q130 70 84 40Z', deep, { opacity: 0.6 }) +
      line('M120 90L196 108M104 140L150 176M226 10L262 34M40 -200L66 -130', deep, 9, { opacity: 0.7 }),
  ) +
  fill('M-50 -20Q0 -60 50 -20L92 180Q62 282 0 296Q-62 282 -92 180Z', deep, { opacity: 0.45 }) +
  fill('M-46 168Q0 142 46 168Q42 214 0 226Q-42 214 -46 168Z', '#05060E') +
  line(
    `M0 226V${246 + breath}M-64 ${236 + breath}Q-30 ${272 + breath} 0 ${246 + breath}Q30 ${272 + breath} 64 ${236 + breath}`,
    '#05060E',
    9,
  ) +
  both(
    shine(104, -14, 150, eyes, 0.9 * open) +
      fill(`M58 8Q90 ${-14 - 30 * open} 152 -34Q150 ${4 + 12 * open} 104 ${12 + 8 * open}Q76 16 58 8Z`, eyes) +
      disc(108, -6, 8, '#140408', 17 * open),
  );

/** It has been behind her since the first chapter. */
function wolfEyes(time: number, stage: Stage) {
  const { told } = stage;
  const named = oneIn(told);
  // One word may stand between colour and garment, so "red velvet dress" gives red. Only the first
  // match is used, and without one the result is undefined.
  const dress = /\b(red|white|black|blue|green|purple|pink|golden|silver) (?:\w+ )?(?:dress|gown|cloak|cape|hood)/.exec(
    told,
  )?.[1];
  // The spread comes first so that isMan and coat replace whatever oneIn found. One female word
  // outweighs the male ones: "a girl and a boy" gives a woman. A missing colour is looked up as ''
  // and, like a colour that TONES doesn't know, ends as the pale default.
  const one: One = {
    ...named,
    isMan: /\b(?:boy|man|prince)\b/.test(told) && !/\b(?:girl|woman|she|her|luna|princess)\b/.test(told),
    coat: TONES[dress ?? ''] ?? '#F0ECF4',
  };
  // Reads the colour right before "eyes" or one word earlier, as in "red glowing eyes". It paints
  // the wolf and its companions, not the person in front.
  const colour = /\b(red|blue|golden|yellow|green|amber|purple|silver) (?:\w+ )?eyes/.exec(told)?.[1];
  // There are three outcomes. A colour in the table gets its own tone; one that the pattern knows
  // but the table lacks, such as amber or yellow, becomes gold; no colour at all becomes red.
  const eyes =
    { blue: '#7AC4FF', green: '#7AF08A', red: '#FF3A3A', purple: '#C87AFF', silver: '#E0ECFF' }[colour ?? ''] ??
    (colour ? '#FFC03A' : '#FF4A3A');
  // In a loop the story is taken as finished: the wolf has risen and its eyes are open from the
  // first frame. Sway and mist go on using time, so the picture still lives.
  const t = stage.isLoop ? 1 : time;
  // The eyes begin to open at 0.28, while the head is still rising until 0.5. The first companion
  // appears just when the rise is over.
  const [rises, opens] = [done(t, 0, 0.5), done(t, 0.28, 0.46)];
  // The colour has to stand directly before the wolf. "White wolf" and "silver werewolf" count, "a
  // white and lonely wolf" does not.
  const isWhite = /\b(?:white|silver) (?:were)?wolf/.test(told);
  // Five triangles from top to bottom, each 26 wider to both sides than the last: 70, 96, 122,
  // 148, 174. Each tip starts 88 above the base of the one before, so no sky shows between them.
  const pine = (x: number, y: number, scale: number, tone: string) =>
    place(
      rect(-16, -40, 32, 80, tone) +
        times(5, i => fill(`M0 ${-560 + i * 92}L${70 + i * 26} ${-380 + i * 92}H${-70 - i * 26}Z`, tone)),
      { x, y, scale },
    );
  // The wolf stands between two rows of pines: the far ones are drawn before it, the near ones
  // after, and so it seems to rise out of the wood. Mist bands drift both ways. The 2800 added to
  // them keeps the sum positive, because % in JavaScript keeps the sign of a negative number: i =
  // 0 at time 0.5 gives -700 + 2800 = 2100, then 700, and x = 0. Over a whole film they move
  // exactly one width of 1400, which closes the loop.
  const scene =
    sky(['#070B22', '#1A2450', '#46548C'], -450, 240) +
    starlight(90, -40, { seed: 7, time }) +
    shine(0, -230, 760, '#C8D8FF', 0.8) +
    disc(0, -210, 240, '#EEF0E4') +
    disc(-90, -300, 46, '#D4D8D4') +
    disc(150, -250, 40, '#D4D8D4') +
    disc(120, -330, 28, '#D4D8D4') +
    rect(-1300, 170, 2600, 1300, '#141C40') +
    times(12, i => pine(-990 + i * 180, 260 - (i % 3) * 24, 0.86 + (i % 4) * 0.1, '#1C2850')) +
    place(
      wolf(
        isWhite ? '#C4D0E8' : '#161B36',
        isWhite ? '#8A9AC0' : '#0A0D20',
        eyes,
        Math.max(0.02, opens) * (1 + 0.06 * sway(time, 2)),
        5 * sway(time, 1),
      ),
      {
        y: mix(-30, -140, rises),
        scale: 0.74,
      },
    ) +
    [-1, 1].map(side => times(3, i => pine(side * (330 + i * 210), 330 + i * 40, 1.1 + i * 0.14, '#0E1430'))).join('') +
    // Others come, and only their eyes are seen.
    [
      [-380, 96, 0.5],
      [410, 60, 0.58],
      [-560, 10, 0.66],
      [590, 130, 0.74],
    ]
      .map(([x, y, from]) => {
        // Each pair fades in over 0.06 from its own moment, and dims to a fifth near the peak of
        // its sway, which reads as a blink. The phase depends on x, so the pairs don't blink
        // together.
        const lit = done(t, from!, from! + 0.06) * (sway(time, 2, x! / 700) > 0.97 ? 0.2 : 1);
        // Nothing is drawn for a pair that can't be seen yet. Otherwise a single eye shape is
        // placed twice at the same point, mirrored for the left.
        return lit < 0.02
          ? ''
          : shine(x!, y!, 50, eyes, lit * 0.8) +
              [-1, 1]
                .map(side =>
                  place(fill('M4 4Q14 -10 30 -8Q24 8 4 4Z', eyes, { opacity: lit }), { x: x!, y: y!, flip: side < 0 }),
                )
                .join('');
      })
      .join('') +
    rect(-1300, 300, 2600, 1300, '#0C1230') +
    fill('M-70 300H70L340 900H-340Z', '#2A3462') +
    times(5, i =>
      disc(-700 + ((i * 370 + 1400 * time * (i % 2 ? 1 : -1) + 2800) % 1400), 250 + i * 32, 330, '#AAB8E8', 26, {
        opacity: 0.16,
      }),
    ) +
    shine(0, 130, 330, '#E8EEFF', 0.45) +
    standing(
      one,
      {
        view: 'front',
        garb: one.isMan ? 'casual' : 'gown',
        brow: -0.3,
        gape: 0,
        swing: sway(time, 1),
        nod: 2 * sway(time, 1, 0.2),
        gaze: [0, 0],
      },
      { x: 0, y: 440, scale: 0.47 },
    ) +
    times(9, i =>
      disc(-700 + ((i * 190 + 1400 * time) % 1400), 440 + (i % 3) * 16, 260, '#AAB8E8', 30, { opacity: 0.14 }),
    ) +
    (/\bsnow|\bwinter/.test(told) ? flakes(time, 130) : '');
  // The last shift follows t and not time, so it ends with t in a film and is constant in a loop.
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.12, time), 0, mix(0, -20, t)) + edges(0.65);
}

/**
 * Both the shelves and the pile on the desk pick from this list with % 6 and an assertion. If its
 * length changes, change those too: a shorter list would yield undefined without a warning from
 * the compiler.
 */
const SPINES = ['#6A2E34', '#2E4A46', '#7A5A2E', '#3A2E52', '#4A2A20', '#54603A'];
/**
 * Lies with its lower side on 0 and is 44 high, so a pile needs steps of exactly 44, as in 352 - i
 * * 44. The second block of the cover's tone is laid over the pages on the left and makes the
 * spine.
 */
const tome = (wide: number, tone: string) =>
  rect(-wide / 2, -44, wide, 44, tone, 6) +
  rect(-wide / 2 + 10, -36, wide - 6, 28, '#E4D4AE', 3) +
  rect(-wide / 2, -44, 34, 44, tone, 6) +
  rect(-wide / 2 + 44, -44, 9, 8, '#D8B05A') +
  line(`M${-wide / 2 + 16} -26H${wide / 2}`, '#B49C70', 3);

/** Nobody here has slept, and everybody reads Greek. */
function academia(time: number, stage: Stage) {
  const { told } = stage;
  // Rain is the default; these words stop it along with the lightning, and brighten the disc in
  // the sky. Snow is among them because it brings flakes instead.
  const isDry = /\b(?:snow\w*|sunny|sunset|autumn sun)\b/.test(told);
  // Two strokes that overlap a little, with peaks at 0.62 and 0.68; the first lasts about 0.045 to
  // each side, the second about 0.033. At 0.66 they add up to 0.12 + 0.4 = 0.52. The window caps
  // the sum at 0.8, so the sky never goes fully white. A loop has none, since the flash would come
  // round again and again.
  const flash =
    stage.isLoop || isDry
      ? 0
      : Math.max(0, 1 - Math.abs(time - 0.62) * 22) + Math.max(0, 1 - Math.abs(time - 0.68) * 30);
  // Cuts sky, spires and rain to the window, so these may be drawn larger than it. The frame is a
  // slightly bigger arch painted before them, of which only a border of about 32 stays visible.
  const arch = 'M-190 190V-190Q-190 -340 0 -430Q190 -340 190 -190V190Z';
  // Two pages turn in one film, and time 1 falls back to 0, where the page lies flat.
  const turns = (time * 2) % 1;
  // The page rests until 0.3 of its turn and again from 0.8, so there is a pause for reading
  // between two turns.
  const lift = done(turns, 0.3, 0.8);
  // Goes from 1 over 0 to -1 and is the width of the page as seen from the front. At lift = 0.5 it
  // is 0, so the page stands upright with its outer corner at 8 - 150 = -142. Near both ends the
  // moving page is left out, because there it would coincide with the ones that lie open.
  const wave = Math.cos(lift * Math.PI);
  // The dark sheet comes right after the shelves and before window and desk, so it dims only the
  // books behind. Moving it down would dim the candlelight as well.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1A1A') +
    [-1, 1]
      .map(side =>
        times(4, c =>
          times(
            7,
            r =>
              rect(side * (350 + c * 236) - 112, -800 + r * 150, 224, 136, '#1A0F12') +
              times(9, i => {
                // Books get shorter from the top, in steps of 7 up to 28, while their feet stay on
                // the board. For i = 1 and r = c = 0 it is 7 % 5 * 7 = 14: the book starts at
                // -768, is 104 high and ends at -664, as one of full height does.
                const short = ((i * 7 + r * 5 + c * 3) % 5) * 7;
                return (
                  rect(
                    side * (350 + c * 236) - 106 + i * 24,
                    -782 + r * 150 + short,
                    21,
                    118 - short,
                    SPINES[(i * 3 + r + c * 2) % 6]!,
                    2,
                  ) +
                  rect(side * (350 + c * 236) - 106 + i * 24, -752 + r * 150 + short, 21, 5, '#C89A4A', 0, {
                    opacity: 0.6,
                  })
                );
              }),
          ),
        ),
      )
      .join('') +
    rect(-1300, -1300, 2600, 2600, '#120810', 0, { opacity: 0.42 }) +
    fill('M-222 210V-196Q-222 -366 0 -470Q222 -366 222 -196V210Z', '#4A3430') +
    group(
      { clip: arch },
      sky(['#1A2444', '#3E5078', '#7888A0'], -430, 190) +
        disc(70, -250, 44, '#F0EEDC', 44, { opacity: isDry ? 1 : 0.5 }) +
        times(7, i => fill(`M${-220 + i * 74} 190V${40 - ((i * 53) % 110)}l18 -60l18 60V190Z`, '#1E2844')) +
        rect(-300, -500, 600, 800, '#DCE8FF', 0, { opacity: Math.min(0.8, flash) }) +
        (isDry ? (/\bsnow/.test(told) ? flakes(time, 110) : '') : falling(190, 5, time, { long: 60 })),
    ) +
    line('M0 -440V190M-190 -180H190M-190 0H190M-190 -180Q-90 -300 0 -180Q90 -300 190 -180', '#4A3430', 13) +
    rect(-240, 184, 480, 26, '#5E443A', 4) +
    rect(-1300, 250, 2600, 1300, '#5A3424') +
    rect(-1300, 242, 2600, 16, '#7E4E32') +
    shine(-330, 40, 620, '#FFB04A', 0.6 + 0.05 * sway(time, 5)) +
    shine(370, 110, 460, '#FFB04A', 0.5 + 0.05 * sway(time, 4)) +
    times(4, i =>
      place(tome([270, 240, 262, 220][i]!, SPINES[(i * 2 + 1) % 6]!), {
        x: -340 + (i % 2) * 14,
        y: 352 - i * 44,
        flip: i % 2 > 0,
      }),
    ) +
    place(candle(time), { x: -330, y: 178, scale: 0.9 }) +
    place(candle(time + 0.3), { x: 400, y: 330, scale: 0.74 }) +
    place(candle(time + 0.6), { x: 310, y: 366, scale: 0.5 }) +
    // The page that turns is as wide as it is seen.
    place(
      fill('M-262 20Q-130 -30 0 6Q130 -30 262 20L290 120Q140 74 0 112Q-140 74 -290 120Z', '#5A2A2E') +
        fill('M-250 8Q-130 -40 0 0L0 100Q-140 62 -276 104Z', '#F4E6C4') +
        fill('M250 8Q130 -40 0 0L0 100Q140 62 276 104Z', '#EAD8B0') +
        times(5, i =>
          line(
            `M${-226 - i * 4} ${12 + i * 17}Q-130 ${-22 + i * 18} -26 ${10 + i * 17}M${226 + i * 4} ${12 + i * 17}Q130 ${-22 + i * 18} 26 ${10 + i * 17}`,
            '#8A7050',
            4,
            { opacity: 0.6 },
          ),
        ) +
        (lift > 0.01 && lift < 0.99
          ? fill(
              `M0 0Q${130 * wave} ${-40 - 90 * Math.sin(lift * 3.14)} ${250 * wave} ${8 - 150 * Math.sin(lift * 3.14)}L${276 * wave} ${104 - 150 * Math.sin(lift * 3.14)}Q${140 * wave} ${62 - 80 * Math.sin(lift * 3.14)} 0 100Z`,
              '#FBF0D4',
            )
          : ''),
      { x: 0, y: 300, scale: 0.94 },
    ) +
    place(cup('tea') + place(steam(time, 0.8), { y: -112 }), { x: -120, y: 440, scale: 0.7 }) +
    place(fill('M0 0Q-40 -90 30 -220Q70 -130 24 -30Z', '#E8E4EC') + line('M-6 26Q0 -80 34 -200', '#8A86A0', 5), {
      x: 190,
      y: 440,
      turn: 34,
    }) +
    place(
      fill('M-30 0Q-36 -44 -14 -50V-64H14V-50Q36 -44 30 0Z', '#1A1428') +
        disc(-12, -24, 5, '#FFFFFF', 10, { opacity: 0.4 }),
      { x: 190, y: 446 },
    ) +
    many(30, 8, ({ between, next }) => {
      // Each speck of dust has its own phase and rises once per film. The order of the calls to
      // next and between matters: swapping them deals out the numbers differently and rearranges
      // the dust.
      const own = (next() + time) % 1;
      // The sine makes a speck invisible at both ends of its way, so nobody sees it leap from -300
      // back to 200.
      return disc(between(-600, 600) + 30 * Math.sin(own * 9), 200 - 500 * own, between(2, 4), '#FFD890', undefined, {
        opacity: 0.6 * Math.sin(own * 3.14),
      });
    });
  return seen(scene, stage.isLoop ? 1.03 : mix(1, 1.12, time), 0, mix(0, 20, time)) + edges(0.7);
}

/**
 * Drawn around 0, 0, so a single string serves the petals that lie below the rose and those that
 * fall, each with its own place, turn and size.
 */
const petal = fill('M0 -26Q34 -20 24 12Q12 30 0 26Q-30 16 -22 -12Q-14 -26 0 -26Z', '#D8243E');

/** There is time, as long as nobody counts. */
function roseGlass(time: number, stage: Stage) {
  const { told } = stage;
  // Any one of these words is enough, so "a blue rose" is treated as a frozen one. Rose, glow and
  // the floating specks change together.
  const isFrozen = /\b(?:ice|frozen|frost\w*|blue|winter)\b/.test(told);
  // The deep tone is for the outer petals and the lines of the folds, the light one for the petals
  // laid upon them.
  const [light, deep] = isFrozen ? ['#8AD0F4', '#4A94D0'] : ['#E83A50', '#A8182E'];
  // Closed at the foot because it is filled. The outline drawn later repeats the curve without the
  // Z, so no bright line runs across the base; keep the two alike when the dome changes.
  const dome = 'M-190 300V-140Q-190 -330 0 -330Q190 -330 190 -140V300Z';
  // The glass comes after everything it holds, so its tint and highlights lie over rose, petals
  // and specks. The brass knob is last, since it sits on the outside.
  const scene =
    sky(['#0E1030', '#2A2456', '#5A3E70'], -450, 300) +
    times(2, i => {
      const x = -480 + i * 960;
      // The stars need no clip: they stay within 90 of the middle and below -260, where the arch
      // is still wider than that. The group number differs between the two windows so that they
      // needn't show the same stars.
      return (
        fill(`M${x - 120} 190V-190Q${x - 120} -300 ${x} -370Q${x + 120} -300 ${x + 120} -190V190Z`, '#1A1A48') +
        many(9, i + 3, ({ between }) =>
          disc(x + between(-90, 90), between(-260, 100), 3, '#FFFFFF', undefined, {
            opacity: 0.7 + 0.3 * sway(time, 2, i / 3),
          }),
        ) +
        line(`M${x} -366V190M${x - 120} -90H${x + 120}M${x - 120} 60H${x + 120}`, '#3A2E5E', 10)
      );
    }) +
    shine(0, -60, 620, isFrozen ? '#A8E0FF' : '#FF8AA0', 0.7 + 0.08 * sway(time, 2)) +
    rect(-1300, 330, 2600, 1300, '#3A2240') +
    disc(0, 330, 420, '#5A3658', 70) +
    disc(0, 318, 230, '#B8863E', 36) +
    disc(0, 306, 214, '#E0B45A', 31) +
    place(
      line('M0 280Q-14 120 0 -60', '#3E7E4A', 15) +
        fill('M-4 130Q-90 110 -110 50Q-30 50 -4 110Z', '#4E9A5A') +
        fill('M2 60Q70 30 110 -20Q40 -30 2 30Z', '#3E8A4E') +
        line('M-8 190l-18 -12M2 170l18 -14M-6 20l-16 -12', '#3E7E4A', 6) +
        fill('M-74 -90Q-96 -170 -40 -200Q0 -230 44 -198Q96 -166 72 -90Q50 -40 0 -40Q-50 -40 -74 -90Z', deep) +
        fill('M-74 -100Q-60 -170 0 -150Q56 -176 74 -100Q40 -60 0 -64Q-44 -60 -74 -100Z', light) +
        fill('M-40 -170Q0 -216 40 -172Q30 -130 0 -128Q-32 -132 -40 -170Z', light) +
        line('M-22 -168Q0 -190 22 -166Q10 -146 -8 -154M-60 -112Q-20 -90 0 -100Q30 -86 62 -112', deep, 7) +
        fill('M-40 -44Q-60 -20 -70 -6M0 -40L-30 -10L0 -24L30 -10Z', '#3E7E4A'),
      { y: 6 * sway(time, 1), turn: 1.5 * sway(time, 1, 0.3) },
    ) +
    many(9, 4, ({ between }) =>
      place(petal, { x: between(-130, 130), y: between(290, 322), scale: between(0.6, 0.9), turn: between(0, 360) }),
    ) +
    // Each falls for a whole film, one after another.
    times(3, i => {
      // Three petals share one film, a third apart: at time 0 they are at 0, 0.33 and 0.67 of
      // their fall. There is always one on its way.
      const own = (time + i / 3) % 1;
      // The power of 1.3 makes the fall slow at first: halfway through its time a petal is only at
      // about 82 on its way from -70 to 304. It ends among those that lie there already, between
      // 290 and 322. Sideways it stays within 116 of the middle, well inside the dome's 190.
      return place(petal, {
        x: (i - 1) * 60 + 56 * Math.sin(own * 7 + i),
        y: mix(-70, 304, own ** 1.3),
        turn: 300 * own + i * 80,
        scale: 0.9,
      });
    }) +
    many(40, 6, ({ between, next }) => {
      const own = (next() + time) % 1;
      // Specks fade in at the bottom and out at the top, which hides the wrap from -280 back to
      // 280.
      return disc(between(-160, 160), 280 - 560 * own, between(2, 6), isFrozen ? '#FFFFFF' : '#FFD8A8', undefined, {
        opacity: Math.sin(own * 3.14),
      });
    }) +
    fill(dome, '#DCE8FF', { opacity: 0.12 }) +
    line('M-190 300V-140Q-190 -330 0 -330Q190 -330 190 -140V300', '#E8F0FF', 6, { opacity: 0.7 }) +
    line('M-150 200V-130Q-146 -240 -70 -280', '#FFFFFF', 18, { opacity: 0.4 }) +
    line('M156 120V-60', '#FFFFFF', 9, { opacity: 0.35 }) +
    disc(0, -346, 22, '#E0B45A');
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.2, time), 0, mix(0, -10, time)) + edges(0.6);
}

/**
 * Words with which a picture is asked for and not what is in it. All three entries below take them
 * into their vocabulary.
 */
const ASKED = 'cover story book novel wattpad something background make need want vibe aesthetic mood title';

/**
 * The exclusions carry much of the choice. The desk has nobody sitting at it, so people and
 * animals are ruled out there; for the rose, "wine", "vase" and "window" rule out glass of another
 * kind. One optional word is allowed inside phrases, so "old leather books" still counts. When a
 * scene learns to show something new, look at its exclusions as well as at its vocabulary.
 */
export const jackets = {
  wolfeyes: {
    tells: [
      /\b(?:werewol\w+|wolf|wolves|alpha|luna|(?:red|glowing|yellow|golden) eyes)\b/,
      /\b(?:cover|eyes|behind her|behind him|my (?:\w+ ){0,2}story|book|forest|woods|moon)\b/,
      /\b(?:girl|woman|she|her|luna|mate|cover|princess|boy|story)\b/,
    ],
    unless:
      /\b(?:turns? into|transform\w*|howl\w*|riding hood|sheep|pigs?|chas\w*|attack\w*|bit(?:e|es)|dog|kids?|fights?|grandm\w*|campfire|kill\w*|hunt\w*|pup|cub|pet|strok\w*|hugs?|vampires?|robot|cat|dragon|fox|owl|demon|snake)\b/,
    shows: `${ANYBODY} ${WORN} ${ASKED} werewolf wolf alpha luna mate pack glow glowing stand behind dark forest wood tree night full moon moonlight fog mist red white big huge giant yellow golden snow winter path lonely mysterious watch shadow`,
    draw: wolfEyes,
  },
  academia: {
    tells: [
      /\bacademia\b|\b(?:old|ancient|dusty) (?:\w+ )?(?:books?|library)\b|\bbooks? and candles?\b|\bcandles? and (?:\w+ )?books?\b/,
      /\b(?:cover|candles?|rain\w*|aesthetic|vibes?|dark|desk|night|window)\b/,
    ],
    unless:
      /\b(?:girl|boy|man|woman|she|he|witch|wizard|monk|cat|dog|ghost|dragon|dust falls|burn\w*|thief|opens|flies|monster|robot|they|kiss\w*|spell)\b/,
    shows: `${ASKED} dark academia old ancient dusty book library candle candlelight rain rainy window desk night gothic university college autumn tea quill ink letter page turn light shelf thunder storm moon cosy cozy moody lamp table loop study poetry dead poet`,
    draw: academia,
  },
  roseglass: {
    tells: [/\broses?\b/, /\b(?:glass|dome|bell jar|jar|cloche)\b/],
    unless: /\b(?:window|wine|vase|greenhouse|gives?|girl|boy|man|woman|she|he|smash\w*|break\w*|shatter\w*|car)\b/,
    shows: `${ASKED} rose red blue ice frozen glass dome bell jar cloche under in petal fall lose losing drop last one by slowly enchanted magic magical glow glowing float castle night beauty beast loop light table fairy tale dark`,
    draw: roseGlass,
  },
} satisfies Record<string, Tableau>;
