/*
 * Draws somebody sitting up in bed and what the told text adds: a guest who reads, serves or
 * kisses, a small visitor at the window, or a wardrobe with eyes in it. The company is settled
 * first, since fear is left for somebody without any, and progress values then time the events.
 * The one in bed has to be posed before the rest, because the head it gives back places the kiss,
 * the raised cover, the fingers and the snores.
 */
import { shade } from '../../../../../art/lib/colour';
import { snores } from '../../abed';
import { disc, fill, line, mix, type Point, place, rect, shine } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { clockOf, isUpright, seenAs } from '../kit';
import { casement, near, notes } from './furnishings';

/** Somebody in bed, and who or what is with them: a story, a bird at the window, or something in the wardrobe. */

const TOP = -196;

const bed = (wide: number) =>
  rect(-wide - 26, -430, 44, 470, '#7A4E34', 16) +
  rect(-wide - 30, -446, 52, 44, '#946244', 18) +
  rect(wide - 12, -270, 40, 310, '#7A4E34', 14) +
  rect(-wide, TOP + 40, 2 * wide, 120, '#8E5C3E') +
  rect(-wide + 6, TOP, 2 * wide - 12, 70, '#F6F1E6', 18);

const pillow = (x: number) =>
  fill(
    `M${x - 96} ${TOP + 8}Q${x - 130} ${TOP - 150} ${x - 40} ${TOP - 160}Q${x + 40} ${TOP - 150} ${x + 40} ${TOP + 6}Z`,
    '#FFFFFF',
  ) +
  fill(
    `M${x - 96} ${TOP + 8}Q${x - 112} ${TOP - 70} ${x - 92} ${TOP - 110}Q${x - 66} ${TOP - 40} ${x + 30} ${TOP + 6}Z`,
    '#DCE2EE',
  );

/**
 * Lies over the legs from `from` to the foot of the bed. The upper edge is lifted by up while the
 * lower hem stays, so pulling it higher stretches the cloth and leaves no gap below.
 */
function cover(from: number, wide: number, up: number, tone: string) {
  const high = TOP - 66;
  return (
    fill(
      `M${from - 74} ${TOP - 20 - up}Q${from} ${high - up} ${from + 70} ${high - up * 0.8}Q${from + 200} ${high + 6} ${wide - 10} ${TOP - 22}L${wide + 4} ${TOP + 116}Q0 ${TOP + 146} ${-wide + 30} ${TOP + 116}Q${from - 96} ${TOP + 30} ${from - 74} ${TOP - 20 - up}Z`,
      tone,
    ) +
    fill(
      `M${from - 74} ${TOP - 20 - up}Q${from} ${high - up} ${from + 70} ${high - up * 0.8}L${from + 92} ${high + 30 - up * 0.8}Q${from} ${high + 34 - up} ${from - 70} ${TOP + 14 - up}Z`,
      '#FFFFFF',
    ) +
    line(
      `M${from + 150} ${high + 24}Q${from + 176} ${TOP + 20} ${from + 140} ${TOP + 110}M${from + 250} ${high + 40}Q${from + 270} ${TOP + 30} ${from + 240} ${TOP + 110}`,
      shade(tone, 0.14),
      7,
    )
  );
}

/**
 * The discs grow in height alone, so the eyes widen from slits; at 0 nothing is drawn.
 */
const eyes = (x: number, y: number, open: number) =>
  open <= 0
    ? ''
    : disc(x - 20, y, 12, '#FFE24A', 15 * open) +
      disc(x + 20, y, 12, '#FFE24A', 15 * open) +
      disc(x - 18, y, 4, '#1A1020', 9 * open) +
      disc(x + 18, y, 4, '#1A1020', 9 * open);

/**
 * The eyes are drawn before the doors, which hide them until they part. Shut, the gap runs from -4
 * to 4; open, it runs from -30 to 34, and the eyes, centred on -12 and 28, look out through it.
 */
function wardrobe(x: number, clock: number, part: number, open: number) {
  const shake = part > 0 && part < 1 ? 5 * Math.sin(clock * 38) * (Math.sin(clock * 5) > 0 ? 1 : 0.2) : 0;
  return place(
    rect(-130, -640, 260, 640, '#5E3A2A', 10) +
      rect(-146, -660, 292, 34, '#7A4E38', 8) +
      rect(-112, -610, 224, 590, '#0C0814') +
      eyes(8, -390, open) +
      rect(-112, -610, mix(108, 82, open), 590, '#8A5A3E', 4) +
      rect(mix(4, 34, open), -610, mix(108, 78, open), 590, '#8A5A3E', 4) +
      rect(-96, -590, 62, 250, '#7A4E36', 6) +
      rect(50, -590, 48, 250, '#7A4E36', 6) +
      disc(mix(-18, -40, open), -300, 9, '#F0C860') +
      disc(mix(18, 46, open), -300, 9, '#F0C860'),
    { x: x + shake, y: -60 },
  );
}

const READS = /\b(?:reads?|reading|story|stories|tells?|book|newspaper|letter|fairy ?tale)\b/i;
const SCARED =
  /\b(?:knocks?|noises?|scared|afraid|monster|pulls?|hides?|creak\w*|storm|thunder|wardrobe|closet|shadow|nightmare|footsteps?)\b/i;

export function bedside(scene: Scene): Shown {
  const { by, to, what, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const guest: Player | undefined = to.find(each => each.isPerson);
  // Whatever in `to` isn't a person counts, so it may as well be a cat. Failing that, a small
  // thing given as what takes the place, provided there is no guest.
  const bird =
    to.find(each => !each.isPerson) ?? (what?.thing && !what.isPerson && what.high < 0.5 && !guest ? what : undefined);
  // On a tray, from the kitchen to their knees.
  const serves = guest !== undefined && /\b(?:breakfast|tray|tea|soup|medicine|coffee)\b/i.test(told);
  // With a guest or a visitor at the window, words such as storm or monster frighten nobody.
  const isScared = !guest && !bird && SCARED.test(told);
  const reads = guest !== undefined && READS.test(told);
  const kisses = /\b(?:kiss\w*|tucks?)\b/i.test(told);
  // Breakfast or a tray keeps one awake, even where the text speaks of sleep.
  const isAsleep =
    !/\b(?:breakfast|tray)\b/i.test(told) && /\b(?:asleep|sleeps?|sleeping|falls asleep|dreams?)\b/i.test(told);
  const isSick = /\b(?:sick|ill|fever|cold|flu|dying|hospital)\b/i.test(`${told} ${scene.setting}`);
  const wide = isUpright(scene) ? 238 : 340;
  const x = -wide + 130;
  // The trembling starts at 0.26, and the cover is pulled up after it, from 0.42 to 0.62.
  const [fright, up] = [from(0.26, 0.36), from(0.42, 0.62)];
  const comes = from(0.18, 0.46);
  const drowsy = isAsleep ? from(0.46, 0.62) : 0;
  const closer = kisses ? from(0.4, 0.56) : 0;
  // Short ones are enlarged: a height of 0.5 is drawn 1.72 times as large, while 0.86 or more
  // stays as it is.
  const size = Math.max(1, 0.86 / one.high);
  // The hands go by rank: clutching the rising cover, reaching towards the visitor once it has
  // nearly landed, or else resting on the blanket. The face is ranked too, with fear above sleep
  // and sleep above love for the visitor.
  const sits = one.act({
    x,
    y: TOP - 6,
    scale: size,
    isAloft: true,
    hands:
      isScared && up > 0.05
        ? [
            [x + 96, TOP - 84 - 74 * up * size],
            [x - 8, TOP - 84 - 74 * up * size],
          ]
        : bird && comes > 0.9
          ? [
              [x + 140, TOP - 130],
              [x + 70, TOP - 50],
            ]
          : [
              [x + 110, TOP - 60],
              [x + 50, TOP - 54],
            ],
    pose: {
      isAloft: true,
      legs: [
        [88, 90],
        [86, 90],
      ],
      lean: mix(-10, -17, drowsy),
      nod: isScared ? 4 + 2 * fright * Math.sin(clock * 30) : mix(4, 10, drowsy),
      gaze: isScared || guest || bird ? 0.9 : 0.4,
      face: isScared
        ? fright > 0.4
          ? 'fear'
          : 'calm'
        : drowsy > 0.5
          ? 'asleep'
          : bird
            ? comes > 0.8
              ? 'love'
              : isSick
                ? 'tired'
                : 'calm'
            : closer > 0.6
              ? 'tender'
              : isSick && !reads
                ? 'tired'
                : 'glad',
    },
  });
  const hides = isScared ? up : 0;
  const visit: Point = [wide - 130, TOP + 4];
  // A point beside the head in bed. As closer goes to 1, the guest slides from visit to 86 beyond
  // it.
  const lips: Point = [sits.head[0] + 66, sits.head[1] + 10];
  // Stays undefined without a guest and then adds nothing to the drawing. While reading, the lips
  // change six times per unit of the clock, until the listener is nearly asleep.
  const seated = guest?.act({
    x: mix(visit[0], lips[0] + 86, closer),
    y: visit[1],
    flip: true,
    isAloft: true,
    hands: reads
      ? [
          [visit[0] - 92, TOP - 118],
          [visit[0] - 60, TOP - 108],
        ]
      : [
          [mix(x + 116, sits.head[0] + 40, closer), mix(TOP - 72, sits.head[1] + 70, closer)],
          [visit[0] - 60, TOP - 30],
        ],
    pose: {
      isAloft: true,
      legs: [
        [30, 2, 0.6, 0.95],
        [4, -2, 0.5, 0.95],
      ],
      lean: 3 + 20 * closer,
      nod: reads ? 9 : 4 + 8 * closer,
      gaze: 0.8,
      face: closer > 0.7 ? 'kiss' : 'tender',
      miming: reads && Math.floor(clock * 6) % 2 && drowsy < 0.9 ? { lips: 'small' } : undefined,
    },
  });
  // At 0 the tray is with the guest and at 1 on the knees; half way it is lifted by 30 on top of
  // the straight path.
  const laid = from(0.3, 0.46);
  const tray = serves
    ? place(
        rect(-84, -14, 168, 18, '#A8703E', 8) +
          disc(-34, -18, 34, '#FFFFFF', 9) +
          disc(-40, -26, 16, '#F6C23A', 9) +
          fill('M-30 -22Q-8 -44 10 -22Z', '#C8803E') +
          rect(28, -46, 34, 32, '#D8483C', 7) +
          line('M62 -40q16 8 0 18', '#D8483C', 6) +
          line('M-74 -14v-54', '#4A8A4A', 5) +
          disc(-74, -74, 13, '#E8485E'),
        {
          x: mix(visit[0] - 86, x + 128, laid),
          y: mix(TOP - 150, TOP - 76, laid) - 30 * Math.sin(laid * Math.PI),
          scale: 1.15,
        },
      )
    : '';
  // Gone as soon as the guest leans in for a kiss, or it would stay hanging where the guest sat.
  const paper =
    reads && closer < 0.1
      ? /\b(?:newspaper|letter)\b/i.test(told)
        ? place(
            rect(-70, -100, 140, 110, '#F6F2E6', 4) +
              line('M-56 -78H56M-56 -56H-6M-56 -38H-6M-56 -20H-6M8 -56H56M8 -38H56M8 -20H56', '#8A8690', 7),
            { x: visit[0] - 92, y: TOP - 70, turn: -8 },
          )
        : place(
            fill('M-74 0L-66 -66Q-30 -80 0 -60Q30 -80 66 -66L74 0Q30 -14 0 4Q-30 -14 -74 0Z', '#2E6AA8') +
              fill('M-64 -8L-58 -68Q-28 -78 0 -60V-4Q-30 -18 -64 -8Z', '#FFF8E4') +
              fill('M64 -8L58 -68Q28 -78 0 -60V-4Q30 -18 64 -8Z', '#F4E8CC'),
            { x: visit[0] - 84, y: TOP - 80, turn: -6 },
          )
      : '';
  const pane: Point = [wide - 150, -370];
  // It comes from the upper right, starting 420 beside the window, and once landed it bobs by up
  // to 7.
  const flown = bird
    ? bird.draw({
        x: mix(pane[0] + 420, pane[0] - 10, comes),
        y: mix(pane[1] - 300, pane[1] - 8, comes) - (comes >= 1 ? 7 * Math.abs(Math.sin(clock * 5)) : 0),
        scale: seenAs(bird, 120, 190),
        flip: true,
        isAloft: true,
        as: comes < 1 ? { gait: 'run', phase: (clock * 3) % 1 } : {},
      })
    : '';
  const tone = isSick ? '#8AB4C8' : '#5A74B8';
  // At night a sickroom stays light, unless somebody is scared.
  const dark = isScared || (isNight && !isSick);
  // The order makes the bed work: the sitter over frame and pillow, the cover over the legs, the
  // fingers over the cover's edge, and the guest in front. When hiding, the cover rises with the
  // head: one at -500 lifts it by 212. The top of the picture also follows the head and leaves at
  // least 150 above it.
  return near(
    scene,
    (dark ? rect(-3000, -3000, 6000, 6000, '#0E1234', 0, { opacity: isScared ? 0.55 : 0.3 }) : '') +
      (isScared ? wardrobe(wide - 120, clock, 1 - from(0.8, 0.84), from(0.62, 0.74)) : '') +
      (bird
        ? casement(pane[0], pane[1], isNight) +
          flown +
          (comes >= 1 ? notes(clock, [pane[0] - 60, pane[1] - 120], 3) : '')
        : '') +
      bed(wide) +
      pillow(x - 10) +
      sits.drawing +
      cover(x + 60 - 46 * hides, wide, hides * Math.max(0, TOP - 92 - sits.head[1]), tone) +
      (hides > 0.05
        ? [-1, 1]
            .map(side =>
              disc(
                sits.head[0] + 14 + side * 58,
                mix(TOP - 60, sits.head[1] + 30, hides),
                17,
                one.look!.described!.skin,
                13,
              ),
            )
            .join('')
        : '') +
      (seated?.drawing ?? '') +
      paper +
      tray +
      (drowsy > 0.7 ? place(snores(clock, 0, 0), { x: sits.head[0] + 20, y: sits.head[1] - 80, scale: 0.42 }) : ''),
    { left: -wide - 40, right: wide + 40, top: Math.min(isScared || bird ? -640 : -560, sits.head[1] - 150), low: 20 },
    { glow: isScared ? shine(x, -330, 360, '#8AA8FF', 0.22) : dark ? shine(0, -420, 520, '#FFC878', 0.3) : '' },
  );
}
