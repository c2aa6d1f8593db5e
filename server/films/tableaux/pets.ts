/*
 * Draws four short films of an animal in its setting, a cat, a wolf, an owl and a robin, as
 * strings of SVG. Each draw function takes a moment `time` and a `stage`, looks in `stage.told`
 * for lower-case words that choose colours, weather and extras, and then adds shapes from back to
 * front, so the order of the sum is the order of depth. Nothing is kept between calls: every
 * position is worked out afresh from `time`, and scattered shapes get a fixed seed. The table at
 * the end ties each function to its words.
 */
import { points, smooth } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { grass, HOURS, hills, hourOf } from './lands';
import { cup, plant, steam } from './things';

/** Animals who are watched for a while, from near. */

const INK = '#2A1C26';

interface Fur {
  coat: string;
  shade: string;
  belly: string;
  isStriped: boolean;
}
/**
 * `naps` takes the first pattern that matches, so the order counts and `/./`, which accepts any
 * text with a character in it, has to stay last. One word may stand between colour and animal:
 * "black fluffy cat" is black. "Black and white cat" has two words after black, so that pattern
 * fails and "white cat" gives the white fur. An orange cat has no pattern of its own and falls
 * through to the last.
 */
export const FURS: readonly (readonly [RegExp, Fur])[] = [
  [/\bblack (?:\w+ )?(?:cat|kitten|kitty)/, { coat: '#37323F', shade: '#26222E', belly: '#4A4454', isStriped: false }],
  [/\bwhite (?:\w+ )?(?:cat|kitten|kitty)/, { coat: '#F6F0E8', shade: '#D8CCC4', belly: '#FFFFFF', isStriped: false }],
  [
    /\b(?:gr[ae]y|tabby|silver) (?:\w+ )?(?:cat|kitten|kitty)/,
    { coat: '#98A0AC', shade: '#6E7684', belly: '#D4D8DE', isStriped: true },
  ],
  [/./, { coat: '#E8943E', shade: '#C06A24', belly: '#FBE4BE', isStriped: true }],
];

/** Asleep with its chin on its paws: 560 wide, and its belly at 0. */
export function sleeper({ coat, shade, belly, isStriped }: Fur, time: number, isCurled = false) {
  // The body is stretched in height around y 0, so the belly stays on the sill while the back
  // rises. With `sway` at 1 the factor is 1.035, and the top of the back goes from -216 to about
  // -224. The head bobs on the same `sway(time, 2)`, which keeps the two in step.
  const breath = 1 + 0.035 * sway(time, 2);
  // Three short moments, the first two close together like a double flick. At 0.31 the distance to
  // 0.3 is 0.01, under 0.014, so the ear turns by 16; at 0.33 both neighbours are 0.03 away and it
  // rests. The right ear alone is given this turn.
  const twitch = [0.3, 0.36, 0.8].some(one => Math.abs(time - one) < 0.014) ? 16 : 0;
  const back = smooth(points('-160 0 .2, -190 -90, -110 -180, 30 -216, 170 -190, 262 -104, 270 -20 .6, 230 0 .2'));
  // The five stripes follow the curve of the back: the second starts highest, at x 24 and y -206,
  // near the top of the outline, and the others start 9 lower for each step away from it. They sit
  // inside the breathing group below, or they would slide over the fur.
  const stripes = isStriped
    ? times(5, i => line(`M${-30 + i * 54} ${-206 + Math.abs(i - 1) * 9}q20 34 12 74`, shade, 15, { opacity: 0.85 }))
    : '';
  // One ear is drawn and mirrored for the other side. `side` is -1 or 1 and sets the place, the
  // lean and the flip together, so the pair stays symmetrical apart from `turn`.
  const ear = (side: number, turn: number) =>
    place(fill('M-34 6Q-28 -56 4 -74Q34 -40 36 8Z', coat) + fill('M-16 0Q-12 -36 4 -50Q20 -28 22 2Z', '#E8A09A'), {
      x: side * 62,
      y: -62,
      turn: side * 14 + turn,
      flip: side > 0,
    });
  const eye = (x: number) => line(`M${x - 22} -8q22 20 44 0`, INK, 7);
  // The darker disc goes first and a little off centre, so that a rim of it shows as shadow. The
  // ears come before the face disc, which hides where they are rooted.
  const head =
    disc(14, 8, 122, shade, 92) +
    ear(-1, 0) +
    ear(1, twitch) +
    disc(0, 0, 112, coat, 88) +
    disc(0, 34, 54, belly, 40) +
    (isStriped ? line('M0 -84v32M-26 -80l5 26M26 -80l-5 26', shade, 10) : '') +
    eye(-48) +
    eye(48) +
    fill('M-12 14H12L0 28Z', '#D8707A') +
    line('M0 28q-4 14 -20 12M0 28q4 14 20 12', INK, 5) +
    line('M-66 22l-66 -8M-66 34l-64 10M66 22l66 -8M66 34l64 10', '#FFFFFF', 3, { opacity: 0.7 });
  // Its tail hangs down, and dreams on its own.
  const swing = 16 * sway(time, 1);
  // The order settles what covers what. A hanging tail is drawn before the body, which hides its
  // root, while a curled one is drawn after the paws and lies in front. The head comes last, over
  // the paws. The hanging tail reaches to about 176 below the belly line, so a caller who leaves
  // `isCurled` false needs free room under the cat.
  return (
    disc(40, 4, 280, '#000000', 16, { opacity: 0.28 }) +
    (isCurled
      ? ''
      : line(`M238 -22Q300 6 292 70Q${286 + swing * 0.4} 130 ${300 + swing} 176`, shade, 44) +
        line(`M238 -24Q294 4 286 68Q${280 + swing * 0.4} 128 ${294 + swing} 172`, coat, 34)) +
    `<g transform="scale(1 ${breath})">${fill(back, coat)}${stripes}${fill('M60 0Q110 -96 210 -70Q270 -40 250 0Z', shade, { opacity: 0.45 })}</g>` +
    disc(-212, -18, 60, coat, 24) +
    disc(-112, -14, 60, belly, 20) +
    (isCurled
      ? line('M244 -30Q276 6 180 4Q80 6 -10 -8', shade, 46) + line('M244 -32Q270 2 180 0Q80 2 -8 -10', coat, 36)
      : '') +
    place(head, { x: -150, y: -86 + 3 * sway(time, 2), turn: -7 })
  );
}

/**
 * What is seen through the window, larger than the opening, because `naps` paints its walls over
 * the rest. The two flags go back with the drawing so that the room is lit to match the sky.
 */
function beyond(told: string, time: number) {
  const isNight = /\b(?:night|moon\w*|stars?|evening|dark)\b/.test(told);
  const isWet = /\brain\w*|\bstorm/.test(told);
  const isCold = /\bsnow\w*|\bwinter|\bchristmas/.test(told);
  const tones = isNight
    ? ['#0E1434', '#26305E', '#4A4A78']
    : isWet
      ? ['#71889A', '#9AAEB4', '#B8C4BE']
      : isCold
        ? ['#A8BCD4', '#D4DEEA', '#F0F2F6']
        : ['#7EC0E4', '#C4E4EC', '#FCEFC8'];
  // Sky and leaves choose in the same order: night, then rain, then cold. What falls is chosen
  // apart from that, so a snowy night keeps its dark sky and leaves and still has its flakes.
  const [leaf, leaves] = isNight
    ? ['#1E2E4A', '#243858']
    : isCold
      ? ['#DCE6F2', '#F4F8FC']
      : isWet
        ? ['#5E8070', '#6E9080']
        : ['#7CB060', '#94C472'];
  return {
    isNight,
    isWet,
    drawn:
      sky(tones, -450, 200) +
      (isNight ? disc(250, -280, 56, '#FFF4D0') + shine(250, -280, 220, '#FFF0C0', 0.5) : '') +
      many(13, 6, ({ between }, i) =>
        disc(-900 + i * 150 + 5 * sway(time, 1, i / 5), between(60, 170), between(100, 170), i % 2 ? leaf! : leaves!),
      ) +
      many(isCold ? 110 : isWet ? 130 : 0, 3, ({ between, next }, i) => {
        const x = between(-700, 700);
        // The remainder wraps each drop or flake back to the top. Snow falls through the height
        // once and rain four times while `time` goes from 0 to 1; as both are whole numbers, the
        // end joins the beginning. A flake that starts at 0.3 is at 0.8 of the way at half time,
        // which is y 160.
        const y = -480 + 800 * ((next() + time * (isCold ? 1 : 4)) % 1);
        return isCold
          ? disc(x + 18 * sway(time, 1, i / 7), y, between(4, 10), '#FFFFFF')
          : line(`M${x} ${y}l-7 44`, '#E4EEF6', 4, { opacity: 0.6 });
      }),
  };
}

function naps(time: number, stage: Stage) {
  const { told } = stage;
  const { isNight, isWet, drawn } = beyond(told, time);
  const fur = FURS.find(([word]) => word.test(told))![1];
  const wall = isNight ? '#5A3A44' : isWet ? '#A8826E' : '#E8C898';
  const frame = isNight ? '#B89A84' : '#F8F0E0';
  // The window is not cut out with a clip. Three slabs of wall leave a gap from -540 to 540 below
  // -430, and the sill and the wall under it close the bottom, so `drawn` has to come first. The
  // cat comes after the lower wall, or its hanging tail would vanish behind it.
  const scene =
    drawn +
    (isNight || isWet ? shine(-420, 60, 560, '#FFB45A', 0.45) : '') +
    rect(-1300, -1300, 760, 2600, wall) +
    rect(540, -1300, 760, 2600, wall) +
    rect(-1300, -1300, 2600, 870, wall) +
    line('M-540 -430H540V250H-540ZM0 -430V250M-540 -150H540', frame, 30) +
    // The sun comes in, and lies on whoever sleeps there.
    (isNight || isWet ? '' : fill('M-540 -430H-100L420 470H-260Z', '#FFF4C8', { opacity: 0.24 })) +
    [-1, 1]
      .map(side =>
        place(
          fill(`M0 -470H190Q${150 + 8 * sway(time, 1)} -60 ${196 + 12 * sway(time, 1, 0.1)} 250H0Z`, '#D8685A') +
            times(3, i => fill(`M${30 + i * 54} -470h20Q${i * 46 + 40} -60 ${i * 54 + 46} 250h-22Z`, '#A8443E')),
          { x: side * 690, flip: side > 0 },
        ),
      )
      .join('') +
    rect(-760, 250, 1520, 60, frame, 8) +
    rect(-730, 310, 1460, 24, isNight ? '#7E6254' : '#D0B894') +
    rect(-1300, 334, 2600, 900, wall) +
    place(plant(time), { x: -500, y: 254, scale: 1.15 }) +
    (/\b(?:coffee|tea|cup|cozy|cosy)\b/.test(told)
      ? place(cup('tea') + place(steam(time), { y: -110 }), { x: 480, y: 254, scale: 0.8 })
      : '') +
    place(sleeper(fur, time), { x: 10, y: 254, scale: 1.18 }) +
    (isNight || isWet ? shine(-260, 180, 560, '#FFC070', 0.25) : '');
  // A loop gets fixed values here, since a view that had crept closer would jump back at the join.
  // Otherwise the scale grows from 1.04 to 1.24. The other loops in these tableaux hold their view
  // still for the same reason.
  return (
    seen(scene, stage.isLoop ? 1.12 : mix(1.04, 1.24, time), 0, mix(10, 50, stage.isLoop ? 0.5 : time)) + edges(0.45)
  );
}

/**
 * Body and legs stay the same at every moment, so the outline is smoothed once, when the module
 * loads. The feet stand near y 0, and the neck ends about where `wolf` hangs the head; a change to
 * one needs the other.
 */
const WOLF = smooth(
  points(
    '-168 0 .2, -196 -70, -170 -160, -100 -250, -46 -340, 24 -392, 92 -356, 108 -270, 92 -190, 92 -90, 96 -28, 132 -6 .4, 128 2 .2, 44 2 .2, 46 -90, 22 -146, -20 -96, -16 -22, 18 -4 .4, 14 2 .2',
  ),
);
/** It sits, and its head goes up for as long as it howls: 400 high, looking to the right. */
function wolf(up: number, tone: string, rim: string, time: number, { wings = 0, eyes = '#FFD86A' } = {}) {
  // `up` goes from 0 to 1 and moves several things at once. At 0.5 the whole head is tipped back
  // by 29, the jaw has dropped by 10, and the eye, which shuts from 0.4 on, is a curved line. The
  // jaw belongs to the head group, so its turn adds to that of the head.
  const head =
    fill('M-12 -64L-40 -136L26 -92Z', tone) +
    fill(
      smooth(
        points(
          '-74 60, -70 -30, -20 -88, 48 -78, 84 -46, 168 -26 .5, 176 -6 .5, 160 6 .5, 84 12, 50 50, 20 96, -40 100',
        ),
      ),
      tone,
    ) +
    place(fill('M0 -4L84 -2Q88 12 70 16L-6 26Z', tone), { x: 78, y: 8, turn: 20 * up }) +
    fill('M34 -74L16 -144L76 -66Z', tone) +
    line('M48 -76Q80 -54 168 -27', rim, 6, { opacity: 0.8 }) +
    (up < 0.4 ? disc(64, -38, 9, eyes) : line('M54 -42q10 9 22 4', rim, 5)) +
    disc(172, -18, 10, '#0A0A14');
  // Folded along its back until it spreads them.
  const wing = (isFar: boolean) =>
    place(
      times(8, i =>
        place(
          fill('M-22 0Q-40 -150 0 -300Q40 -150 22 0Z', i % 2 || isFar ? rim : tone) + line('M0 -30V-250', '#8A94B8', 3),
          {
            turn: mix(-118 + i * 3, -116 + i * 13, wings) + (isFar ? 12 * wings : 0) + 4 * sway(time, 2) * wings,
            scale: mix(0.7, 1.36 - Math.abs(i - 5) * 0.08, wings),
          },
        ),
      ) + disc(0, 0, 40, tone),
      { x: isFar ? -30 : -66, y: -256 },
    );
  // The far wing is drawn before the body and the near one after it, which puts the wolf between
  // them. `wings` at 0 means that it has none, so a winged wolf must stay above 0 even when
  // folded; `howls` starts at 0.02 for that. Folded, the eight feathers fan over 21 degrees, from
  // -118 to -97; spread, over 91, from -116 to -25.
  return (
    (wings > 0 ? wing(true) : '') +
    line(`M-160 -24Q-240 ${-10 - 12 * sway(time, 1)} -286 ${-46 - 20 * sway(time, 1)}`, tone, 58) +
    fill(WOLF, tone) +
    line('M-172 -160Q-140 -210 -100 -250Q-74 -300 -46 -340', rim, 7, { opacity: 0.75 }) +
    place(head, { x: 34, y: -372, turn: -58 * up }) +
    (wings > 0 ? wing(false) : '')
  );
}

const GLOWS = table<Readonly<Record<string, string>>>({
  purple: '#B04AFF',
  blue: '#3A9AFF',
  red: '#FF4A4A',
  green: '#4AE07A',
  golden: '#FFC83A',
});

function howls(time: number, stage: Stage) {
  const { told } = stage;
  // `t` times what happens once, such as the lifted head, the wings and the answers, while plain
  // `time` drives what goes on throughout, such as snow, breath and the waving tail.
  const t = turned(time, stage);
  // The leader's head is up by 0.36. The wings open from 0.34 to 0.62, and the pack answers from
  // 0.46, 0.54 and 0.62, so no answer starts before the first howl is under way.
  const up = done(t, 0.16, 0.36);
  const isSnowy = /\bsnow\w*|\bwinter|\bice|\bfrozen/.test(told);
  const isWhite = /\bwhite (?:\w+ )?wol/.test(told);
  const hasPack = /\bwolves\b|\bpack\b|\banswer/.test(told);
  const isWinged = /\bwing(?:s|ed)\b/.test(told);
  // "Purple eyes" and "purple glowing eyes" both find their colour. With no colour in front of the
  // eyes this is undefined, and `wolf` then uses its own yellow, because a default in a
  // destructured parameter stands in for undefined.
  const eyes = GLOWS[/\b(purple|blue|red|green|golden) (?:\w+ )?eyes/.exec(told)?.[1] ?? ''];
  const cry = up * (0.8 + 0.2 * sway(time, 6));
  // Four triangles, each 52 above the last and 110 tall, so that they overlap and leave no gap in
  // the trunk. `high` is a scale and not a height: at 1 the tree is 266 tall.
  const pine = (x: number, y: number, high: number, tone: string) =>
    place(
      times(4, i => fill(`M${-70 + i * 15} ${-i * 52}L0 ${-110 - i * 52}L${70 - i * 15} ${-i * 52}Z`, tone)),
      { x, y, scale: high },
    );
  const scene =
    sky(['#070B22', '#18224E', '#3E4C84'], -450, 300) +
    starlight(90, 100, { time }) +
    shine(130, -110, 640, '#C8D8FF', 0.55) +
    disc(130, -110, 262, '#F4F0DC') +
    disc(50, -190, 44, '#DCD6C0') +
    disc(214, -20, 60, '#DCD6C0') +
    disc(210, -210, 26, '#DCD6C0') +
    disc(20, -40, 30, '#DCD6C0') +
    hills(230, '#26346A', 3) +
    times(16, i => pine(-900 + i * 120, 300, 0.7 + ((i * 37) % 10) * 0.05, '#1C2854')) +
    (hasPack
      ? [-560, -440, 560]
          .map((x, i) =>
            place(wolf(done(t, 0.46 + i * 0.08, 0.6 + i * 0.08), '#0E1632', '#5A6EA8', time), {
              x,
              y: 232 + (i % 2) * 24,
              scale: 0.36,
            }),
          )
          .join('')
      : '') +
    fill(
      smooth(points('-700 1200 0, -560 420, -330 300, -160 236, 40 228, 210 236, 300 300, 470 380, 700 1200 0')),
      isSnowy ? '#C4D0EA' : '#171C38',
    ) +
    fill(
      smooth(points('-700 1300 0, -420 460, -100 360, 150 420, 380 500, 600 1300 0')),
      isSnowy ? '#98A8D0' : '#0E1228',
    ) +
    place(
      wolf(up, isWhite ? '#D4DAEC' : '#2C3150', isWhite ? '#FFFFFF' : '#B8C8F4', time, {
        wings: isWinged ? 0.02 + 0.98 * done(t, 0.34, 0.62) : 0,
        eyes,
      }),
      {
        x: 10,
        y: 244,
        scale: isWinged ? 0.84 : 0.98,
      },
    ) +
    // Its breath, where it is cold.
    times(6, i => {
      // Six puffs, a sixth of a round apart, each going round three times. The sine brings their
      // light to nothing at both ends, so the jump from 1 back to 0 is not seen. They are also
      // multiplied by `cry`, and so stay dark until the head lifts.
      const part = (time * 3 + i / 6) % 1;
      return shine(
        130 + 120 * part,
        -232 - 190 * part,
        34 + 70 * part,
        '#E8F0FF',
        0.5 * cry * Math.sin(part * Math.PI),
      );
    }) +
    (isSnowy
      ? many(90, 5, ({ between, next }, i) =>
          disc(
            between(-880, 880) + 20 * sway(time, 1, i / 8),
            -470 + 960 * ((next() + time) % 1),
            between(3, 8),
            '#FFFFFF',
          ),
        )
      : '') +
    times(5, i => pine(-880 + i * 90 - (i % 2) * 40, 520, 1.5, '#080B1C') + pine(620 + i * 90, 530, 1.6, '#080B1C'));
  return seen(scene, stage.isLoop ? 1 : mix(0.98, 1.16, time), 20, mix(0, -40, stage.isLoop ? 0 : time)) + edges(0.5);
}

/** Its head goes round as no other does, and then it has seen you. */
function owlLooks(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isWhite = /\b(?:white|snowy|barn) (?:\w+ )?owl/.test(told);
  const isDay = /\b(?:day|sunny|morning|noon)\b/.test(told);
  const [coat, shade, face] = isWhite ? ['#F0ECE6', '#C4BCB8', '#FFFFFF'] : ['#8A5E3E', '#5E3C28', '#DDB888'];
  // From over its shoulder to the one who looks.
  const away = 1 - done(t, 0.26, 0.5);
  // The second step takes back the first: at 0.8 it is 24 * (1 - 0), a full tilt, and by 0.96 it
  // is 24 * (1 - 1), upright again.
  const tilt = 24 * (done(t, 0.62, 0.72) - done(t, 0.86, 0.96));
  const shut = [0.2, 0.56, 0.8].some(one => Math.abs(t - one) < 0.018);
  const eye = (x: number) => {
    // The left eye is on the side that turns away, so it alone shrinks: 54 * 0.6, about 32, at the
    // start, and the full 54 once the owl faces front.
    const r = 54 * (1 - 0.4 * away * (x < 0 ? 1 : 0));
    return (
      disc(x, -6, r * 1.5, face!, 78) +
      disc(x, -6, r, shut ? shade! : '#FFC02E', shut ? 50 : 54) +
      (shut
        ? line(`M${x - r * 0.8} 0q${r * 0.8} 24 ${r * 1.6} 0`, INK, 8)
        : disc(x - 14 * away, -6, 30, '#14101C') + disc(x - 12, -22, 10, '#FFFFFF'))
    );
  };
  const shift = -84 * away;
  const head =
    fill('M-150 -50L-168 -178L-50 -128Z', shade!, { opacity: isWhite ? 0 : 1 }) +
    fill('M150 -50L168 -178L50 -128Z', shade!, { opacity: isWhite ? 0 : 1 }) +
    disc(0, 0, 184, coat!, 152) +
    place(eye(-70) + eye(70) + fill('M-20 26Q0 12 20 26L0 78Z', '#E8A040'), { x: shift }) +
    times(5, i => line(`M${-70 + i * 35} -132l${(i - 2) * 3} 24`, shade!, 9));
  // This widens the body without lifting it, so the owl does not leave the branch. Claws and head
  // are drawn outside the scaled group and after it, which keeps the grip still and the head on
  // top.
  const puff = 1 + 0.015 * sway(time, 2);
  const hour = hourOf(told, isDay ? 'day' : 'night');
  const scene =
    sky(hour.sky, -450, 330) +
    (isDay
      ? shine(-430, -270, 380, '#FFFBE0', 0.8)
      : disc(-430, -220, 110, '#F4F0DC') + shine(-430, -220, 460, '#C8D8FF', 0.5)) +
    times(9, i => rect(-900 + i * 220 + (i % 2) * 50, -700, 50 + (i % 3) * 22, 1600, hour.far)) +
    many(40, 7, ({ between }, i) =>
      place(fill('M0 0Q36 -34 84 0Q36 34 0 0Z', i % 2 ? hour.land : hour.near), {
        x: between(-900, 900),
        y: -450 + between(-30, 110),
        turn: between(40, 130) + 6 * sway(time, 1, i / 7),
        scale: between(1, 1.8),
      }),
    ) +
    line('M-1000 330Q-300 262 200 300T1000 240', '#3A2620', 66) +
    line('M-1000 312Q-300 246 200 284T1000 224', '#6A4A38', 14, { opacity: 0.7 }) +
    `<g transform="translate(40 276) scale(${puff} 1)">${
      fill('M-70 -20L-40 90H40L70 -20Z', shade!) +
      fill(smooth(points('0 -420, 150 -330, 186 -170, 120 -20, 0 10, -120 -20, -186 -170, -150 -330')), coat!) +
      fill(smooth(points('0 -320, 100 -240, 104 -90, 0 -6, -104 -90, -100 -240')), face!) +
      times(4, j =>
        times(5 - (j % 2), i => line(`M${-76 + i * 38 + (j % 2) * 19 - 10} ${-230 + j * 52}q10 20 20 0`, shade!, 8)),
      ) +
      fill('M-150 -330Q-220 -180 -120 -30Q-110 -190 -150 -330ZM150 -330Q220 -180 120 -30Q110 -190 150 -330Z', shade!)
    }</g>` +
    times(6, i => fill(`M${-52 + i * 28 + (i > 2 ? 24 : 0)} 262q14 -14 26 0l-4 44q-10 12 -18 0Z`, '#E8A040')) +
    place(head, { x: 40, y: -110 + 3 * sway(time, 2), turn: tilt });
  return (
    seen(scene, stage.isLoop ? 1.06 : mix(1, 1.3, done(time, 0.3, 1)), 20, stage.isLoop ? -20 : mix(0, -70, time)) +
    edges(0.5)
  );
}

/** On the handle of a spade that somebody has left in the earth. */
function robinSits(time: number, stage: Stage) {
  const { told } = stage;
  const isSnowy = /\bsnow\w*|\bwinter|\bfrost\w*|\bchristmas/.test(told);
  const hour = /\bmorning|\bdawn/.test(told) ? HOURS.dawn : hourOf(told, 'dawn');
  const sings = /\bsing\w*|\bsong|\bchirp\w*|\btweet\w*/.test(told);
  // Two waves make a song with rests: the quick one opens and shuts the beak, and the slow one
  // silences it while it is at -0.3 or below. Negative values are cut to 0, since the two halves
  // of the beak turn in opposite directions and would otherwise cross.
  const beak = sings ? 16 * Math.max(0, sway(time, 8)) * (sway(time, 2) > -0.3 ? 1 : 0) : 0;
  const looks = 13 * sway(time, 1) + 5 * sway(time, 2, 0.2);
  const flick = 12 * Math.max(0, sway(time, 3));
  const bird =
    place(fill('M0 -18L-150 -4L-146 34L0 26Z', '#5E4634'), { x: -100, y: -100, turn: 18 + flick }) +
    line('M-8 -30l-10 44M32 -30l8 44', '#3A2620', 9) +
    fill(smooth(points('-140 -120, -110 -200, -20 -250, 70 -230, 118 -160, 90 -66, 10 -20, -80 -44')), '#8A6A4C') +
    fill(smooth(points('20 -230, 96 -216, 124 -150, 96 -76, 40 -60, 0 -130')), '#E8602A') +
    fill(smooth(points('0 -60, 60 -78, 90 -66, 40 -22, -30 -22')), '#F4EAE0') +
    fill('M-130 -130Q-70 -210 20 -160Q0 -70 -120 -86Z', '#6A4E38') +
    line('M-96 -110Q-40 -100 -6 -128', '#4E3828', 7) +
    place(
      disc(0, 0, 78, '#8A6A4C', 72) +
        fill(smooth(points('10 -52, 62 -40, 78 10, 44 64, -14 66, -10 0')), '#E8602A') +
        place(fill('M0 -11L58 2L0 6Z', '#3A2A26'), { x: 68, y: -4, turn: -beak }) +
        place(fill('M0 -6L50 0L0 9Z', '#4E3A32'), { x: 68, y: 0, turn: beak }) +
        disc(30, -16, 14, '#14101C') +
        disc(35, -21, 5, '#FFFFFF'),
      { x: 58, y: -248, turn: looks },
    );
  // Thirteen cabbages, 160 apart from -960 to 960. It is called twice, small at y 190 and large at
  // y 330, with the haze drawn in between, and that is what gives the garden its depth.
  const row = (y: number, size: number, tone: string, light: string) =>
    times(13, i =>
      place(
        times(5, k =>
          place(disc(0, -26, 26, k % 2 ? tone : light, 40), { turn: -64 + k * 32 + 2 * sway(time, 1, i / 5) }),
        ) + disc(0, -18, 24, light, 20),
        { x: -960 + i * 160, y, scale: size },
      ),
    );
  // The bird and the spade are placed by separate numbers that have to agree. Its legs end at 14,
  // so they reach -18 + 14 * 1.16, about -2, just inside the grip that runs from -16 to 26. Drawn
  // after the spade, the feet lie on top of it.
  const scene =
    sky(hour.sky, -450, 200) +
    shine(-380, -130, 520, hour.sun, 0.8) +
    hills(60, hour.far, 2) +
    // A shed and bean poles, in the mist.
    place(
      fill('M-120 0V-150L0 -214L120 -150V0Z', hour.land) +
        fill('M-144 -140L0 -226L144 -140L130 -128L0 -200L-130 -128Z', hour.near) +
        rect(-30, -110, 60, 110, hour.near),
      { x: -470, y: 130, scale: 1.25 },
    ) +
    times(6, i => line(`M${330 + i * 62} 140l34 -250M${398 + i * 62} 140l-34 -250`, hour.near, 8, { opacity: 0.7 })) +
    rect(-1300, 120, 2600, 1200, isSnowy ? '#DCE4F0' : '#6A4A38') +
    row(190, 0.9, isSnowy ? '#B8CCC4' : '#5E8E64', isSnowy ? '#F0F6FA' : '#84B07A') +
    times(3, i => shine(-600 + i * 600 + 70 * sway(time, 1, i / 3), 130, 520, hour.haze, 0.4)) +
    row(330, 1.5, isSnowy ? '#A8C0B4' : '#3E7A50', isSnowy ? '#FFFFFF' : '#66A066') +
    rect(64, 20, 34, 700, '#A87444') +
    rect(84, 20, 14, 700, '#805430') +
    rect(-30, -16, 222, 42, '#B8844E', 20) +
    rect(-30, 6, 222, 20, '#8A5C34', 10) +
    fill('M36 26H126L98 110H64Z', '#8A5C34') +
    place(bird, { x: 66, y: -18, scale: 1.16 }) +
    grass(470, 60, 90, isSnowy ? '#C0CCDC' : hour.blade, time, 3) +
    (isSnowy
      ? many(90, 5, ({ between, next }, i) =>
          disc(
            between(-880, 880) + 20 * sway(time, 1, i / 8),
            -470 + 960 * ((next() + time) % 1),
            between(3, 9),
            '#FFFFFF',
          ),
        )
      : '');
  return (
    seen(scene, stage.isLoop ? 1.08 : mix(1.02, 1.24, time), 30, mix(-30, -70, stage.isLoop ? 0.3 : time)) + edges(0.4)
  );
}

const AROUND =
  'night evening moon moonlight star snow snowy winter forest wood tree branch mist fog cover loop repeat movement wind';
/**
 * Two tableaux share this expression. It must stay without the `g` flag, because a global
 * expression remembers where it stopped and can give another answer on the next `test`.
 */
const PEOPLE =
  /\b(?:man|woman|boy|girl|child\w*|kids?|he|hunter|dog|people|couple|grand\w+|wizard|witch|mouse|fights?|attack\w*|fly|flies|flying|runs?|running|jumps?)\b/;

/**
 * `satisfies` checks each entry against `Tableau` and still keeps the exact keys in the type, so
 * other code can name a tableau and have it checked.
 */
export const pets = {
  catnaps: {
    tells: [
      /\b(?:cat|kitten|kitty)\b/,
      /\b(?:window\w*|sill)\b/,
      /\b(?:sleep\w*|asleep|nap\w*|snooz\w*|doz\w*|snor\w*|dream\w*|curled)\b/,
    ],
    unless: PEOPLE,
    shows: `${AROUND} cat kitten kitty window windowsill sill ledge sleep nap snooze doze snore dream curl purr breathe breath tail twitch swing hang sun sunshine sunlight sunbeam rain rainy storm raindrop plant flower curtain house home room outside fall tea cup coffee steam orange ginger tabby cosy cozy warm lie lay garden ear lofi`,
    draw: naps,
  },
  wolfhowls: {
    tells: [/\b(?:wolf|wolves)\b/, /\b(?:howl\w*|moon)\b/],
    unless: PEOPLE,
    shows: `${AROUND} fall oc eye wing open spread wolf wolves howl moon full rock cliff hill mountain top pack answer sit raise lift head sing call cry lone breath cold ice pine others`,
    draw: howls,
  },
  owllooks: {
    tells: [/\bowl\b/],
    unless:
      /\b(?:letter|castle|barn|delivers?|glasses|book|hat)\b|\b(?:man|woman|boy|girl|wizard|witch|mouse|fl(?:y|ies|ying)|two|eats?)\b/,
    shows: `${AROUND} fall soft softly owl head turn rotate tilt blink eye stare sit perch wake open close wide leaf leaves camera wink feather look hoot`,
    draw: owlLooks,
  },
  robinsits: {
    tells: [/\b(?:robin|little bird|small bird)\b/, /\b(?:spade|garden|allotments?|shovel|fork|vegetable\w*)\b/],
    unless: /\b(?:hood|batman|man|woman|boy|girl|cat|window|gardener|worm|grand\w+|nest|fl(?:y|ies|ying))\b/,
    shows: `${AROUND} robin bird spade handle garden allotment shovel fork village vegetable cabbage shed sit perch sing chirp song rest hop tilt head breast red morning frost dawn earth soil tail christmas`,
    draw: robinSits,
  },
} satisfies Record<string, Tableau>;
