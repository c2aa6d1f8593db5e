/*
 * Draws two scenes of a robot and people in sleeping pods, each as one string of SVG markup for a
 * single moment. The result depends on `time`, which runs from 0 to 1, and on the stage, whose
 * text is searched for words that decide details such as skin, fear or a book. Both scenes share
 * the same robot face and the same lookup of skin colours, and no state is kept between calls, so
 * frames can be drawn in any order. On a loop the slow one-way movements give way to constants,
 * which keeps the end of a run from jumping back to its start. The exported table pairs each
 * drawing with its word patterns.
 */
import { circle } from '../../../assets/src/lib/path';
import { beam, group, place, stop } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
} from './kit';

/** Those who sleep on the way to the stars, and who looks after them. */

const SHELL = beam([stop(0, '#FFFFFF'), stop(0.6, '#E8EEF4'), stop(1, '#B4C4D4')], -120, -200, 130, 210);

/** A white face with kind eyes, 400 high: how far they are open, where they look, and how it smiles. */
const face = (told: string, { open = 1, gaze = [0, 0], smile = 1 } = {}) => {
  // The colour may stand anywhere in the text, and green is asked for first: a text with both
  // green and brown gives green eyes.
  const iris = /\bgreen\b/.test(told) ? '#3E9A6A' : /\b(?:brown|amber|golden)\b/.test(told) ? '#B07A34' : '#3A9AD0';
  // The left eye (x = -1) is the right one flipped, so one outline serves both, and the clip keeps
  // iris and lid inside it. The lid is a shape whose lower edge moves: with `open` at 1 its ends
  // lie at -26 and -14, with 0 both lie at 34, below the eye. At 0.4 or less the dark line bends
  // downwards too, as on a shut eye.
  const eye = (x: number) =>
    place(
      group(
        { clip: 'M-46 4Q-4 -42 44 -4Q10 34 -46 4Z' },
        disc(0, 0, 50, '#FBFDFF') +
          disc(gaze[0]! * 14, gaze[1]! * 12 - 2, 23, iris) +
          disc(gaze[0]! * 14, gaze[1]! * 12 - 2, 11, '#10202E') +
          disc(gaze[0]! * 14 - 8, gaze[1]! * 12 - 10, 6, '#FFFFFF') +
          fill(`M-60 -60H60V${mix(34, -26, open)}Q0 ${mix(44, -42, open)} -60 ${mix(34, -14, open)}Z`, '#DCE6EE'),
      ) + line(open > 0.4 ? 'M-46 4Q-4 -42 44 -4' : 'M-46 4Q6 34 44 -4', '#4A6074', 6),
      { x: x * 66, y: -20, flip: x < 0 },
    );
  // Painted from back to front, so the head hides the top of the neck. The mouth is one curve: at
  // smile 0 its ends are at 106 and its control point at 108, almost flat; at smile 1 the ends
  // rise to 96 and the control point sinks to 142.
  return (
    fill('M-52 150H52L64 300H-64Z', '#5A6C7E') +
    times(4, i => line(`M-52 ${196 + i * 24}H52`, '#38485A', 6)) +
    fill(
      'M0 -214C104 -214 152 -136 150 -30C148 84 84 196 0 200C-84 196 -148 84 -150 -30C-152 -136 -104 -214 0 -214Z',
      SHELL,
    ) +
    fill('M118 -130C150 -60 142 90 40 190C104 160 148 70 150 -30Q150 -90 118 -130Z', '#9CB0C4', { opacity: 0.5 }) +
    line('M-96 -150Q0 -186 96 -150M-146 20Q-120 40 -112 90M146 20Q120 40 112 90', '#B0C0D0', 4) +
    [-1, 1]
      .map(side => disc(side * 152, -20, 17, '#8A9CB0', 40) + disc(side * 156, -20, 8, '#7FF0FF', 24) + eye(side))
      .join('') +
    line('M-104 -76Q-70 -98 -30 -82M104 -76Q70 -98 30 -82', '#A4B6C8', 7) +
    line('M-4 6Q-14 44 6 50', '#A4B6C8', 6) +
    disc(-88, 62, 30, '#F4B8B0', 20, { opacity: 0.4 * smile }) +
    disc(88, 62, 30, '#F4B8B0', 20, { opacity: 0.4 * smile }) +
    line(
      `M${-42 - 8 * smile} ${106 - 10 * smile}Q0 ${108 + 34 * smile} ${42 + 8 * smile} ${106 - 10 * smile}`,
      '#6A7E92',
      8,
    )
  );
};

const SKINS: readonly (readonly [RegExp, string, string])[] = [
  [/\b(?:black|dark-skinned|african)\b/, '#7A4A30', '#5E3622'],
];
/**
 * The fallback has the same three parts as a row of SKINS, so callers can always skip the first
 * and take skin and shade. Its pattern is a mere placeholder and is not tested.
 */
const skinOf = (told: string) => SKINS.find(([word]) => word.test(told)) ?? ([/./, '#E8B48E', '#C88E68'] as const);

/** Whoever lies there opens their eyes, and somebody is there already. */
function above(time: number, stage: Stage) {
  const { told } = stage;
  const fears = /\b(?:panic\w*|scared|afraid|screams?|frighten\w*)\b/.test(told);
  const holds = fears || /\bhands?\b/.test(told);
  // How far the sleeper's own eyelids are apart. They start at 0.12, reach 0.62 by time 0.1, dip
  // to about 0.22 halfway through the next tenth, and come back. The last step would add up to
  // 1.12, hence the cap at 1.
  const lids = stage.isLoop
    ? 1
    : Math.min(1, 0.12 + done(time, 0, 0.1) * 0.5 + done(time, 0.2, 0.3) * 0.5) -
      0.4 * Math.sin(Math.PI * done(time, 0.1, 0.2));
  const near = stage.isLoop ? 0.8 : done(time, 0.1, 0.6);
  const smile = stage.isLoop ? 0.8 : done(time, 0.5, 0.76);
  const blink = time > 0.66 && time < 0.7 ? 0 : 1;
  const calm = done(time, 0.55, 0.85);
  // Trembling starts at 9 units and dies away with `calm`, which begins at 0.55, just as the
  // robot's grip closes at 0.56. Without a word of fear it is 0 throughout.
  const shake = fears ? (1 - calm) * 9 : 0;
  const [, skin, shade] = skinOf(told);
  const took = done(time, 0.34, 0.56);
  // The lower end stays at y = 40 however long the finger is, so it is rooted inside the palm and
  // leaves no gap.
  const finger = (x: number, high: number, tone: string, edge: string) =>
    rect(x, -high, 40, high + 40, tone, 20) + line(`M${x + 40} ${-high + 26}V20`, edge, 4);
  const hands =
    // Ours comes up from below, and the other closes around it.
    place(
      fill('M-60 60Q-74 320 -110 720H140Q84 300 70 60Z', '#D8E4EC') +
        rect(-70, -20, 150, 130, skin, 44) +
        times(4, i => finger(-72 + i * 38, [66, 86, 80, 56][i]!, skin, shade)) +
        place(rect(-20, -80, 40, 110, skin, 20), { x: 88, y: 40, turn: 34 }),
      { x: 236 + shake * Math.sin(time * 170), y: 270 - 40 * took, turn: -24, scale: 1.1 },
    ) +
    place(
      fill('M-50 -40L-60 -1100H130L70 -40Z', '#C4D2E0') +
        disc(10, -40, 66, '#8296AA') +
        rect(-70, -40, 160, 120, '#F4F8FC', 46) +
        times(4, i => place(finger(-68 + i * 39, 84, '#F4F8FC', '#A8BACC'), { turn: 180, x: 6, y: 66 })),
      { x: mix(780, 262, took), y: mix(-60, 190, took), turn: mix(70, 48, took), scale: 1.15 },
    );
  const scene =
    sky(['#8FB8CC', '#CFE4EC', '#7EA4BA'], -450, 450) +
    times(
      5,
      i => rect(-900 + i * 400, -470, 190, 940, '#B8D4E0') + rect(-840 + i * 400, -470, 60, 940, '#FFFFFF', 20),
    ) +
    shine(0, -160, 700, '#FFFFFF', 0.8) +
    place(
      place(face(told, { open: blink, smile, gaze: [0, 0.25] }), { turn: 7 * near + 1.5 * sway(time) }) +
        fill('M-430 660Q-400 290 -130 236Q0 300 130 236Q400 290 430 660Z', '#DCE6EE') +
        line('M-130 238Q0 302 130 238', '#8CA0B4', 10) +
        disc(0, 400, 26, '#7FF0FF') +
        shine(0, 400, 120, '#7FF0FF', 0.5 + 0.2 * sway(time, 2)),
      { x: mix(-150, -20, near), y: mix(-110, -10, near) + 5 * sway(time, 1), scale: mix(0.74, 1.28, near) },
    ) +
    (holds ? hands : '');
  // A huge square with a circle in it, filled by the even-odd rule, which turns the circle into a
  // hole. With the default rule the hole would depend on the direction in which the two outlines
  // are drawn.
  const rim = `M-1300 -1300H1300V1300H-1300Z${circle(0, 0, stage.wide * 0.97, stage.high * 0.97)}`;
  // One formula for both lids, mirrored by `side`. With `lids` at 0 the edge runs from 20 through
  // a control point at -20, so its middle is at 0 and the two lids meet there. With 1 the middle
  // is 750 away, well beyond the painted background that ends at 450.
  const lid = (side: number) =>
    fill(
      `M-1300 ${side * 1300}V${side * mix(20, 640, lids)}Q0 ${side * mix(-20, 860, lids)} 1300 ${side * mix(20, 640, lids)}V${side * 1300}Z`,
      '#0A0608',
    );
  // Only the scene trembles; the rim of the glass holds still around it. The lids belong to the
  // one who looks, so they come after the scene, the rim and the mist.
  return (
    place(seen(scene, 1), { x: shake * Math.sin(time * 120) * 0.5 }) +
    fill(rim, '#2C3E50', { fillRule: 'evenodd' }) +
    line(circle(0, 0, stage.wide * 0.96, stage.high * 0.96), '#9FE4FF', 9) +
    line(circle(0, 0, stage.wide * 0.9, stage.high * 0.9), '#FFFFFF', 60, { opacity: 0.32 * (1 - near) + 0.08 }) +
    dark(0.5 * (1 - near), '#E4F4FA') +
    lid(-1) +
    lid(1) +
    edges(0.3)
  );
}

/** Thousands of them, and one at whose side it stays. */
function watches(time: number, stage: Stage) {
  const { told } = stage;
  const reads = /\b(?:reads?|reading|book|stor(?:y|ies))\b/.test(told);
  // Reading wins over walking, and a loop has no entrance, because the robot would have to leap
  // back to the left at each restart.
  const walks = /\b(?:walk\w*|corridor|stops?|comes|passes)\b/.test(told) && !reads && !stage.isLoop;
  // The sleeper's hair depends on this, so words about the robot itself are cut out first: "a
  // robot woman reads to a man" loses "robot woman" and gives false.
  const isHer = /\b(?:woman|girl|her|lady)\b/.test(told.replace(/\b(?:robot|android) (?:woman|girl|lady)\b/g, ''));
  const came = walks ? done(time, 0, 0.46) : 1;
  const touch = reads ? 0 : done(time, 0.5, 0.66);
  // While reading, the robot glances up from the book between about 0.5 and 0.88 and then returns
  // to it: the first ramp raises the value to 1, the second takes it back to 0.
  const looks = reads ? done(time, 0.5, 0.58) - done(time, 0.8, 0.88) : 1;
  const [, skin, shade] = skinOf(told);
  const pod = (x: number, y: number, size: number, i: number) =>
    place(
      rect(-52, -120, 104, 240, '#2C4660', 50) +
        rect(-40, -106, 80, 212, '#8ED8F0', 38, { opacity: 0.75 + 0.2 * sway(time, 1, i / 7) }) +
        disc(0, -50, 19, '#5A7488', 24) +
        fill('M-26 80V6Q-24 -22 0 -22Q24 -22 26 6V80Z', '#5A7488') +
        line('M-26 -70Q-22 -92 0 -96', '#FFFFFF', 6),
      { x, y, scale: size },
    );
  const hall =
    sky(['#0C1A30', '#1E3E5C', '#10243A'], -450, 450) +
    shine(0, -60, 520, '#7ED4F4', 0.6) +
    times(6, r => {
      // Six distances, the smallest first, so that nearer pods cover farther ones. Places are
      // multiplied by the same size as the pods, which makes the rows run towards 0, -60: at 0.24
      // a pod stands 134 to the side, at 1.36 it stands 762.
      const size = [0.24, 0.34, 0.48, 0.68, 0.96, 1.36][r]!;
      return [-1, 1]
        .map(
          side =>
            pod(side * 560 * size, -60 - 150 * size, size, r) +
            pod(side * 560 * size, -60 + 150 * size, size, r + 3) +
            line(`M${side * 480 * size} ${-60 - 300 * size}V${-60 + 310 * size}`, '#5A8CAA', 9 * size),
        )
        .join('');
    }) +
    line('M-60 -60L-900 -640M60 -60L900 -640', '#9FE4FF', 7, { opacity: 0.5 });
  // A new page begins at time 0 and again at 0.625. The leaf is drawn only while this is below
  // 0.3, and in that span the cosine carries its edge from 114 on the right to -114 on the left.
  const page = reads ? (time * 1.6) % 1 : 0;
  const book = place(
    fill('M-126 -74Q-60 -98 0 -70Q60 -98 126 -74V66Q60 44 0 70Q-60 44 -126 66Z', '#A83E34') +
      fill('M-114 -80Q-56 -100 0 -76V56Q-56 34 -114 54Z', '#FFF6E0') +
      fill('M114 -80Q56 -100 0 -76V56Q56 34 114 54Z', '#F0E2C4') +
      times(5, i =>
        line(
          `M-98 ${-56 + i * 20}Q-56 ${-68 + i * 20} -18 ${-54 + i * 20}M98 ${-56 + i * 20}Q56 ${-68 + i * 20} 18 ${-54 + i * 20}`,
          '#B8A482',
          4,
        ),
      ) +
      (page < 0.3
        ? fill(
            `M0 -76Q${60 * Math.cos((page / 0.3) * Math.PI)} -130 ${114 * Math.cos((page / 0.3) * Math.PI)} -90V44Q${60 * Math.cos((page / 0.3) * Math.PI)} 10 0 56Z`,
            '#FFFDF0',
          )
        : ''),
    { x: -20, y: 236, scale: 1.05 },
  );
  const body =
    place(face(told, { gaze: [0.5 * looks, 0.9], open: reads ? mix(0.6, 0.85, looks) : 0.85, smile: 0.7 }), {
      turn: 5 + 6 * looks + sway(time),
      y: -12,
    }) +
    fill('M-220 900Q-210 270 -84 222Q0 270 84 222Q210 270 220 900Z', SHELL) +
    line('M-84 224Q0 272 84 224M-130 330V520M130 330V520', '#9CB0C4', 6) +
    (reads
      ? shine(-20, 180, 220, '#FFE8B0', 0.5) +
        book +
        [-1, 1]
          .map(
            side =>
              line(`M${side * 190} 330Q${side * 240} 420 ${side * 136 - 20} 290`, '#D4DEE8', 54) +
              rect(side * 122 - 46, 236, 52, 62, '#F8FBFE', 24),
          )
          .join('')
      : '');
  // The steps are a bob that stops once `came` is 1, at time 0.46. The hand only starts to move at
  // 0.5, after the robot has arrived.
  const who = place(body, {
    x: mix(-900, -40, came),
    y: -110 + (came < 1 ? 12 * Math.abs(Math.sin(time * 24)) : 0),
    scale: 0.82,
  });
  const breath = 4 * sway(time, 2);
  const sleeper =
    rect(170, 268, 230, 110, '#F4F8FC', 50) +
    fill(`M-560 392V330Q-400 ${280 - breath} -120 ${268 - breath}Q60 ${262 - breath} 160 300V392Z`, '#DCE8F0') +
    line(`M-420 ${306 - breath}Q-180 ${280 - breath} 90 ${296 - breath}`, '#A8C0D0', 6) +
    place(
      disc(0, -14, 76, isHer ? '#6A3A24' : '#3A2A24', 84) +
        disc(0, 6, 62, skin, 72) +
        fill('M-64 -4Q-50 -66 0 -62Q50 -66 64 -4Q40 -40 -6 -34Q-44 -36 -64 -4Z', isHer ? '#6A3A24' : '#3A2A24') +
        line('M-40 10Q-26 22 -12 10M12 10Q26 22 40 10', '#4A2A22', 5) +
        line('M0 16Q-8 32 4 34', shade, 4) +
        line('M-14 50Q0 58 14 50', '#A85A4A', 5),
      { x: 236, y: 292, turn: 64 },
    );
  // The sleeper goes in after the back of the pod and before its front, so the front covers the
  // lower edge of the blanket, and the glass is laid over everything. One of the five lamps is
  // white at a time, and they take turns twice in a run.
  const near =
    fill('M-700 600V380Q-690 350 -640 350H460Q520 350 530 390V600Z', '#3A5670') +
    sleeper +
    rect(-690, 376, 1220, 300, '#4E708C', 40) +
    rect(-690, 376, 1220, 16, '#9FE4FF', 8) +
    times(5, i => disc(-480 + i * 46, 424, 9, i === Math.floor(time * 10) % 5 ? '#FFFFFF' : '#7FF0C0')) +
    fill('M-660 380Q-650 196 -420 190H300Q490 196 510 380Z', '#A8E8FF', { opacity: 0.2 }) +
    line('M-660 380Q-650 196 -420 190H300Q490 196 510 380', '#DDF6FF', 9) +
    line('M-560 260Q-520 220 -400 218H-300', '#FFFFFF', 10, { opacity: 0.7 });
  const hand =
    touch > 0
      ? place(
          line('M-150 -70Q-120 60 0 20', '#D4DEE8', 54) +
            rect(-40, -16, 100, 66, '#F8FBFE', 30) +
            times(4, i => rect(30, -22 + i * 19, 72, 17, '#F8FBFE', 9)) +
            shine(30, 20, 130, '#CFF4FF', 0.6 * touch),
          { x: mix(60, 150, touch), y: mix(340, 196, touch) },
        )
      : '';
  // The robot stands behind the pod, yet its hand has to lie on the glass, so the hand is separate
  // from the body and painted last.
  const scene = hall + who + near + hand;
  return seen(scene, stage.isLoop ? 1.04 : mix(1, 1.12, time), 30, 30) + edges(0.5);
}

/**
 * The word boundaries keep `ai` from matching inside "said" or "rain". No pattern here has the `i`
 * flag, so capitals in the text would not match.
 */
const ANDROID = /\b(?:robots?|android|machine|ai)\b/;
const POD = /\b(?:pods?|cryo\w*|capsules?|hibernat\w*|stasis|cryosleep|hypersleep|sleepers?)\b/;
const SHIP =
  'robot android machine ai pod cryo cryopod capsule sleeping sleeper hibernation stasis cryosleep hypersleep chamber spaceship spacecraft starship ship space glass lid';

/**
 * The two entries keep apart by their words: waking is in `tells` of the first and in `unless` of
 * the second, reading the other way round. A new word for one should be checked against the other.
 * `satisfies` checks the entries but keeps the exact keys in the type.
 */
export const pods = {
  above: {
    tells: [ANDROID, POD, /\b(?:wak\w*|woke|awake\w*|opens? (?:\w+ )?eyes)\b/],
    unless: /\b(?:reads?|reading|robot wakes|android wakes|corridor|alien|monster|kills?|attacks?|explo\w*)\b/,
    shows: `${SHIP} wake wake-up awaken awake open eye face lean bend hover white smooth kind friendly gentle hold hand calm panic somebody someone person man woman girl boy human astronaut passenger see first smile look lie over up`,
    draw: above,
  },
  watches: {
    tells: [
      ANDROID,
      /\b(?:pods?|cryo\w*|capsules?|hibernat\w*|stasis|cryosleep|sleepers?|sleep\w*|asleep)\b/,
      /\b(?:reads?|reading|book|hand on|touch\w*|watch\w*|walk\w*|sits?|stor(?:y|ies))\b/,
    ],
    unless: /\b(?:wak\w*|field|meadow|bed|palm|shoulder|child|girl sleeps|cat|dog|giant|breaks?|alien|monster)\b/,
    shows: `${SHIP} read book story sleep asleep people passenger human man woman person thousand hundred sit next beside walk corridor hall long row stop put lay touch hand watch look fairy tale bedtime aloud travel voyage journey all kind inside interior side middle through along camera stay white face`,
    draw: watches,
  },
} satisfies Record<string, Tableau>;
