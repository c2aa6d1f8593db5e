/*
 * Draws two working machines from the side: a tractor that drives with what it pulls, and a digger
 * that loads a truck. Both take their paint and the default for a missing driver in the same way,
 * and share the tyres. The tractor's world hangs on one distance, ran, which turns the wheels and
 * moves the puddles past. The digger works from a table of shovel positions: the shovel's place is
 * found first, then the elbow that lets both beams reach it, and from the same cycle come the
 * load, the falling soil and the heap in the truck.
 */
import { mix as blend, shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { clockOf, extra, going, isUpright, seenAs, shown } from '../kit';

/** What small boys love: a tractor in all of its mud, and what runs or flies behind it. */

const TONES: readonly (readonly [RegExp, string])[] = [
  [/\bred\b/i, '#E0383A'],
  [/\bblue\b/i, '#2E7AD8'],
  [/\byellow\b/i, '#F2B82E'],
  [/\bgreen\b/i, '#3E9A4A'],
  [/\borange\b/i, '#F0822E'],
  [/\bpink\b/i, '#F07AB0'],
];
/**
 * The words just before the machine count first, then the whole text, then the usual paint. "A red
 * barn and then a blue tractor" gives "then a blue tractor" and so blue, though red stands earlier
 * in both the text and the table. With two colours in the searched words, the order of TONES
 * decides.
 */
const paintOf = (told: string, before: RegExp, usual: string) => {
  const [said = told] = before.exec(told) ?? [];
  // "He wants tractors. A red one"
  return (TONES.find(([word]) => word.test(said)) ?? TONES.find(([word]) => word.test(told)))?.[1] ?? usual;
};

/** Tyres with lugs, that throw what they find. */
export const tyre = (r: number, turn: number, rim = '#F2C64A') =>
  place(
    times(14, i => place(rect(-r * 0.1, -r * 1.05, r * 0.2, r * 0.2, '#1A1822', 3), { turn: i * (360 / 14) })) +
      disc(0, 0, r * 0.96, '#26232E') +
      disc(0, 0, r * 0.56, rim) +
      disc(0, 0, r * 0.18, shade(rim, 0.4)) +
      times(5, i => place(rect(-r * 0.05, -r * 0.5, r * 0.1, r * 0.34, shade(rim, 0.3), 3), { turn: i * 72 })),
    { turn },
  );

/** 0, 0 is the ground below its middle; its nose is at the right, and it is some 560 long. */
const machine = (tone: string, ran: number, driver: string) => {
  const dark = shade(tone, 0.24);
  return (
    rect(-190, -430, 14, 210, '#3A3444', 5) +
    rect(20, -430, 14, 190, '#3A3444', 5) +
    driver +
    fill('M-206 -424Q-90 -462 52 -424V-444Q-90 -482 -206 -444Z', tone) +
    fill('M-206 -90V-190Q-204 -254 -130 -256H-60V-90Z', tone) +
    fill('M-60 -90V-220H40V-90Z', dark) +
    fill('M20 -100V-236Q30 -250 60 -250H230Q264 -248 268 -210L272 -100Z', tone) +
    fill('M20 -100V-150H270L272 -100Z', dark) +
    rect(246, -222, 24, 96, '#2A2636', 5) +
    times(4, i => rect(248, -214 + i * 22, 20, 10, '#8A8494', 2)) +
    disc(268, -150, 15, '#FFF6CC') +
    rect(120, -350, 18, 104, '#3A3444', 6) +
    times(4, i => rect(70 + i * 34, -206, 18, 36, dark, 4)) +
    place(tyre(118, (ran / 118) * 57.3), { x: -130, y: -118 }) +
    place(tyre(72, (ran / 72) * 57.3), { x: 200, y: -72 })
  );
};
const smoke = (clock: number) =>
  times(6, i => {
    // Six puffs share one cycle, a sixth apart. They start at the exhaust, drift back and grow,
    // and have faded to nothing when they start again.
    const own = (clock * 0.9 + i / 6) % 1;
    return disc(130 - 190 * own, -360 - 150 * own, 13 + 44 * own, '#D8D4DC', undefined, { opacity: 0.6 * (1 - own) });
  });

/** Behind it the earth lies open. */
const plough =
  rect(-420, -96, 240, 18, '#5A6478', 5) +
  times(4, i =>
    fill(
      `M${-410 + i * 56} -84L${-440 + i * 56} 8Q${-400 + i * 56} 26 ${-376 + i * 56} 0L${-386 + i * 56} -84Z`,
      '#8A94A8',
    ),
  );

/** Full of hay, and of whoever sits on it. */
const trailer = (ran: number) =>
  fill('M-720 -190Q-700 -330 -560 -340Q-420 -330 -390 -190Z', '#F0C85A') +
  times(9, i => line(`M${-700 + i * 34} -200q14 -60 ${30 + 6 * (i % 3)} -${70 + 20 * (i % 4)}`, '#C8962E', 6)) +
  rect(-740, -196, 370, 90, '#A8683A', 8) +
  times(5, i => rect(-724 + i * 72, -190, 12, 80, '#7A4826')) +
  rect(-372, -110, 150, 14, '#5A6478', 5) +
  place(tyre(58, (ran / 58) * 57.3), { x: -640, y: -58 }) +
  place(tyre(58, (ran / 58) * 57.3), { x: -470, y: -58 });

export function tractoring(scene: Scene): Shown {
  const { by, to, from } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const tone = paintOf(told, /\b(?:\w+ ){1,3}tractor/i, '#3E9A4A');
  const isMuddy = /\b(?:mud\w*|puddles?|dirt|swamp|wet)\b/i.test(told);
  const ploughs = /\b(?:plou?gh\w*|plow\w*|furrows?|field)\b/i.test(told);
  const hauls = /\b(?:trailer|hay|straw|cart)\b/i.test(told);
  const gulls = /\b(?:gulls?|seagulls?|birds?|crows?)\b/i.test(told);
  // Wheels turn by ran / r * 57.3, the rolled length over the radius, from radians to degrees. So
  // after 118 units the big wheel has turned 57 degrees and the small one 94, and neither seems to
  // slip.
  const ran = clock * (isMuddy ? 240 : 200);
  const bump = (isMuddy ? 9 : 4) * Math.sin(clock * 7);
  const one = by[0] ?? extra('an old farmer with a hat');
  const waves = from(0.5, 0.6);
  const driver = one.draw({
    x: -96,
    y: -226,
    scale: Math.min(0.66, 330 / one.tall),
    isAloft: true,
    as: one.isPerson ? undefined : { gait: 'sit' },
    hands: [[-14, -286], undefined],
    pose: {
      isAloft: true,
      legs: [
        [92, 60],
        [86, 50],
      ],
      face: 'laugh',
      gaze: waves > 0.4 ? 0.2 : 0.7,
      arms: [
        [60, 80],
        [mix(-20, -140, waves), mix(10, -170 + 20 * Math.sin(clock * 8), waves)],
      ],
    },
  });
  const x = mix(isTall ? 10 : -40, isTall ? 70 : 80, from(0, 1));
  const size = isTall ? 0.98 : 1.1;
  // Birds among the others don't run behind the tractor: those in the air are drawn apart, when
  // the beat speaks of them.
  const pals = to.filter(each => !/gull|bird|crow/.test(each.name)).slice(0, 2);
  const behind = pals
    .map(
      (pal, i) =>
        going(
          pal,
          {
            x: x - (isTall ? 330 : 470) - i * 170 + 26 * Math.sin(clock * 2),
            y: 60 + i * 20,
            scale: seenAs(pal, 190, 300),
          },
          clock * 520,
          true,
          { face: 'laugh' },
        ).drawing,
    )
    .join('');
  const soil = isMuddy ? '#6A4A34' : '#7A5236';
  const flying = times(isMuddy ? 26 : 9, i => {
    const own = (clock * 1.5 + i * 0.173) % 1;
    // One clod in three is thrown ahead of the front wheel, the others go back from the rear one.
    const way = i % 3 === 0 ? 1 : -1;
    return disc(
      x + (way > 0 ? 240 : -150) * size - (way > 0 ? -150 : 330) * own,
      40 - (way > 0 ? 190 : 330) * Math.sin(own * Math.PI) * (0.5 + (i % 4) * 0.2),
      (isMuddy ? 27 : 10) * (1 - own * 0.5),
      i % 2 ? soil : blend(soil, '#C89A6A', 0.4),
    );
  });
  const birds = times(gulls ? 13 : 0, i => {
    const beat = Math.sin(clock * 7 + i * 1.7);
    // Multiplying and taking the remainder scatters the birds without chance, so a bird keeps its
    // place in the flock from frame to frame.
    const bx = x - 150 - ((i * 97) % 420) + 40 * Math.sin(clock * 1.3 + i);
    const by2 = -210 - ((i * 139) % 430) + 26 * Math.sin(clock * 1.9 + i * 2);
    return place(
      fill(
        `M-64 ${-34 * beat}Q-30 ${-26 - 12 * beat} 0 0Q30 ${-26 - 12 * beat} 64 ${-34 * beat}Q30 ${-4 - 6 * beat} 0 12Q-30 ${-4 - 6 * beat} -64 ${-34 * beat}Z`,
        '#FFFFFF',
      ) +
        fill('M-8 0Q10 -12 34 0Q14 14 -8 8Z', '#F0F2F6') +
        fill('M32 -3L46 2L32 5Z', '#F2A03A'),
      { x: bx, y: by2, scale: 0.7 + (i % 4) * 0.16 },
    );
  });
  const puddle = isMuddy
    ? rect(-1600, 44, 3200, 400, '#7E5A40') +
      times(9, i => {
        // Nine puddles 330 apart make a round of 2970, so the spacing holds where it wraps; change
        // one of these numbers and the others must follow. With i = 0 and ran 100, -100 becomes
        // 2870, and the puddle is at 1390, about to come in from the right.
        const px = ((((i * 330 - ran) % 2970) + 2970) % 2970) - 1480;
        return (
          disc(px, 92 + (i % 3) * 34, 130, '#5A3E2C', 17) +
          disc(px - 20, 88 + (i % 3) * 34, 74, '#A8927E', 7, { opacity: 0.6 })
        );
      })
    : ploughs
      ? rect(-1600, 40, 1600 + x - 300 * size, 400, '#7A5236') +
        times(7, i => line(`M-1600 ${58 + i * 26}H${x - 320 * size}`, i % 2 ? '#5A3A26' : '#9A6A46', 9))
      : '';
  return shown(
    { ...scene, others: [] },
    puddle +
      behind +
      place(smoke(clock) + (hauls ? trailer(ran) : ploughs && !isMuddy ? plough : '') + machine(tone, ran, driver), {
        x,
        y: 60 + bump,
        scale: size,
        turn: 1.6 * Math.sin(clock * 5) * (isMuddy ? 2 : 1),
      }) +
      (isMuddy
        ? fill(`M${x - 420} 70Q${x - 200} 30 ${x - 60} 66T${x + 320} 60Q${x + 100} 110 ${x - 420} 70Z`, soil)
        : '') +
      flying +
      birds,
    { left: hauls ? -760 : isTall ? -400 : -620, right: isTall ? 400 : 620, top: -640, low: 130 },
    { passed: ran },
  );
}

/**
 * The dark line is 8 wider and lies beneath, which leaves an edge of 4 on both sides. The joint
 * sits at the second end, so the order of the points matters.
 */
const bone = (x1: number, y1: number, x2: number, y2: number, wide: number, tone: string) =>
  line(`M${x1} ${y1}L${x2} ${y2}`, shade(tone, 0.3), wide + 8) +
  line(`M${x1} ${y1}L${x2} ${y2}`, tone, wide) +
  disc(x2, y2, wide * 0.42, '#3A3444');

/** Down into the earth, up with all of it, round, and into the truck: which gets fuller. */
export function digging(scene: Scene): Shown {
  const { by } = scene;
  const told = scene.beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const tone = paintOf(told, /\b(?:\w+ ){1,3}(?:digger|excavator|backhoe)/i, '#F7B82E');
  const dark = shade(tone, 0.2);
  const one = by[0] ?? extra('a builder with a helmet');
  // Twice: so one can see it again.
  const own = (scene.time * 2.04) % 1;
  // Both loads are done at 0.98 of the time; the 2.04 leaves a little of a third round, in which
  // the shovel has just set off again.
  const round = Math.floor(scene.time * 2.04);
  // Times must rise from 0 to 1, as the search below relies on it. The first and last rows are the
  // same but for the time, so the shovel doesn't jump between rounds.
  const keys: readonly (readonly [number, number, number, number])[] = [
    // When, where the shovel is, and how it is turned.
    [0, 60, -40, 10],
    [0.2, 110, 40, 60],
    [0.34, 40, -10, -20],
    [0.54, 90, -360, -34],
    [0.72, 300, -400, -30],
    [0.84, 310, -380, 96],
    [1, 60, -40, 10],
  ];
  // own stays below 1, so one of the first six rows fits and the last serves only as an end; for
  // it the first test fails before a row beyond the table is read.
  const at = keys.findIndex(([t], i) => own >= t && own <= keys[i + 1]![0]);
  const [a, b] = [keys[at]!, keys[at + 1]!];
  const part = (own - a[0]) / (b[0] - a[0]);
  // Slow at both ends of a stretch and quick in between, so the shovel comes to rest at every row:
  // a part of 0.25 gives 0.16, and 0.5 stays 0.5. At own = 0.1 the shovel is at 85, 0 and turned
  // by 35.
  const soft = part * part * (3 - 2 * part);
  const [bx, by2, turn] = [mix(a[1], b[1], soft), mix(a[2], b[2], soft), mix(a[3], b[3], soft)];
  // It fills at the deepest row, 0.2, and empties at 0.8, while it tips over between 0.72 and
  // 0.84. The falling soil starts at the same moment.
  const isFull = own > 0.2 && own < 0.8;
  const [sx, sy] = [-150, -230];
  // Two beams that reach for it.
  const [l1, l2] = [330, 290];
  // Held just under the 620 that both beams make when stretched, so that a triangle is left to
  // solve.
  const far = Math.min(l1 + l2 - 4, Math.hypot(bx - sx, by2 - sy));
  const base = Math.atan2(by2 - sy, bx - sx);
  // The law of cosines gives the angle at the shoulder between the first beam and the straight way
  // to the shovel. The clamp keeps rounding, or a shovel too close, from turning the arc cosine
  // into NaN.
  const bend = Math.acos(Math.max(-1, Math.min(1, (l1 ** 2 + far ** 2 - l2 ** 2) / (2 * l1 * far))));
  // Taking bend away lifts the elbow above the straight way, as y grows downwards; adding it would
  // fold the arm into the ground. For the shovel at 110, 40 the elbow is at about 180, -241.
  const [ex, ey] = [sx + l1 * Math.cos(base - bend), sy + l1 * Math.sin(base - bend)];
  // The load counts once the shovel has tipped, so the heap goes from 0.1 to 0.6 and then to 1.
  // When a round ends, round goes up as the other term drops to 0, and the height stays as it was.
  const heap = Math.min(1, (round + (own > 0.84 ? 1 : 0)) / 2 + 0.1);
  const truckX = isTall ? 330 : 390;
  const soil = '#7A5236';
  const bucket = place(
    fill('M-50 -30H54Q66 40 4 62Q-56 50 -50 -30Z', dark) +
      times(4, i =>
        fill(`M${40 - i * 4} ${-26 + i * 20}L${70 - i * 6} ${-20 + i * 22}L${42 - i * 4} ${-12 + i * 20}Z`, '#C8CCD8'),
      ) +
      (isFull ? fill('M-56 -26Q-30 -84 6 -70Q50 -76 58 -26Z', soil) : ''),
    { x: bx, y: by2, turn },
  );
  const driver = one.draw({
    x: -240,
    y: -176,
    scale: Math.min(0.56, 290 / one.tall),
    isAloft: true,
    pose: {
      isAloft: true,
      legs: [
        [92, 60],
        [86, 50],
      ],
      face: 'glad',
      gaze: 0.8,
      nod: 5 * Math.sin(clock * 2),
    },
  });
  // The driver sits between the window and the panels painted after them, which cover the legs.
  const body =
    rect(-420, -96, 370, 96, '#2E2A38', 46) +
    rect(-400, -80, 330, 62, '#4A4658', 30) +
    times(5, i => disc(-370 + i * 66, -48, 25, '#8A8494')) +
    rect(-290, -126, 120, 34, '#4A4658') +
    rect(-320, -400, 180, 210, '#BFE8F8', 14, { opacity: 0.5 }) +
    driver +
    rect(-430, -250, 300, 128, tone, 18) +
    rect(-430, -166, 300, 44, dark, 14) +
    rect(-324, -410, 14, 170, tone, 5) +
    rect(-146, -410, 14, 190, tone, 5) +
    rect(-334, -424, 212, 22, tone, 8) +
    rect(-410, -240, 60, 40, dark, 6);
  // The soil comes first, so the sides of the truck hide its lower edge and only the growing top
  // shows.
  const truck =
    fill(`M-130 ${-170 - 10}Q-90 ${-190 - 120 * heap} 0 ${-200 - 130 * heap}Q90 ${-190 - 110 * heap} 130 -180Z`, soil) +
    fill('M-160 -210H150L130 -70H-130Z', '#3E7AD0') +
    fill('M-152 -170H144L130 -70H-130Z', '#2E62B0') +
    times(4, i => rect(-116 + i * 66, -200, 12, 124, '#2A5AA0', 3)) +
    fill('M150 -90V-220Q152 -244 180 -244H236Q262 -240 266 -200V-70H150Z', '#E0403E') +
    rect(186, -220, 56, 62, '#BFE8F8', 6) +
    rect(-150, -76, 420, 24, '#2E2A38', 6) +
    [-90, 10, 210].map(wx => place(tyre(48, 0), { x: wx, y: -46 })).join('');
  const falls =
    own > 0.8 && own < 0.96
      ? times(12, i => disc(bx + (i % 4) * 16 - 20, by2 + 60 + ((clock * 500 + i * 37) % 150), 13, soil))
      : '';
  const shift = isTall ? -10 : -20;
  // The pit lies under everything, and arm and bucket come after the truck, so the shovel swings
  // in front of it.
  return shown(
    { ...scene, others: [] },
    fill('M-60 60Q40 -60 130 -40Q230 -50 260 60Z', soil) +
      disc(100, 62, 170, '#5A3A26', 24) +
      place(truck, { x: truckX + shift + 20, y: 44, scale: isTall ? 0.86 : 1 }) +
      place(body + bone(sx, sy, ex, ey, 44, tone) + bone(ex, ey, bx, by2, 34, tone) + bucket, { x: shift, y: 56 }) +
      falls,
    { left: isTall ? -440 : -620, right: isTall ? 560 : 720, top: -700, low: 120 },
  );
}
