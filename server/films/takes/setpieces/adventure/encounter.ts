/*
 * Draws two night-and-field pieces: a saucer that lands before an animal and lets somebody out,
 * and a hand that breaks up through the ground. Both work the same way: ramps over `time` are set
 * out first, figures and props are built from them, and the layers are then joined from back to
 * front and handed to `framedAs`. `now` adds the motion that repeats, such as steps, waving and
 * curling fingers. Words in the telling change the animal's answer, the sky, the field and the
 * place.
 */
import { beam } from '../../../../../art/lib/svg';
import { stepOf } from '../../deeds/animals/bodies';
import { disc, fill, line, many, mix, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { extra } from '../kit';
import { flare, framedAs, frameOf, haze, signed, standing } from './frame';

/** On three legs, with lights all round it; 0, 0 is the ground below it, and it is 800 wide. */
export const saucer = (now: number, legs: number, open: number) =>
  (legs > 0
    ? line(
        `M-170 ${-150}L${-260} ${-150 + 150 * legs}M170 -150L260 ${-150 + 150 * legs}M0 -150V${-150 + 130 * legs}`,
        '#7E8AA8',
        18,
      )
    : '') +
  fill('M-210 -250Q-170 -420 0 -424Q170 -420 210 -250Z', '#8AF0E4', { opacity: 0.85 }) +
  fill('M-140 -290Q-110 -390 -30 -404Q-90 -360 -100 -280Z', '#FFFFFF', { opacity: 0.6 }) +
  `<ellipse cx="0" cy="-210" rx="400" ry="82" fill="#A8B4D0"/><ellipse cx="0" cy="-230" rx="330" ry="50" fill="#D8E0F2"/><ellipse cx="0" cy="-166" rx="220" ry="36" fill="#66729A"/>` +
  times(9, i =>
    disc(
      -340 + i * 85,
      -196 + 34 * Math.sin((i / 8) * Math.PI),
      15,
      (i + Math.floor(now * 6)) % 3 ? '#FFE07A' : '#FF6AA0',
    ),
  ) +
  (open > 0 ? fill(`M-62 -168H62L${62 + 74 * open} ${-168 + 172 * open}H${-62 - 74 * open}Z`, '#F4FFE8') : '');

/** Nobody has told the cow. */
export function encounter(scene: Scene): Shown {
  const { by, to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  // There has to be somebody in `to`; nothing stands in for a missing animal, though a missing
  // visitor is replaced in the next line.
  const beast = to[0]!;
  const alien = by[0] ?? extra('a small green alien');
  const isCold =
    /\b(?:not impressed|unimpressed|bored|ignor\w+|does ?n['’]?t care|not care|could ?n['’]?t care|keeps? (?:eating|chewing|grazing)|chew\w*)\b/i.test(
      told,
    );
  // With neither this nor `isCold` the meeting is a friendly one: the animal steps closer, the
  // visitor holds out a hand and hearts go up.
  const isScared = /\b(?:runs? away|scared|afraid|flees?)\b/i.test(told);
  const ground = high * (isTall ? 0.2 : 0.2);
  // `ground` is the far edge of the field and `foot` the line where the two meet, much nearer. The
  // visitor goes from one towards the other and therefore has to grow on the way.
  const foot = high * (isTall ? 0.78 : 0.92);
  // One after another, with small gaps: down by 0.26, door open by 0.36, across the field by 0.58,
  // and the answer from 0.62 to 0.76. Later lines count on `walks` being full before `answers`
  // begins.
  const [lands, opens, walks, answers] = [from(0, 0.26), from(0.28, 0.36), from(0.36, 0.58), from(0.62, 0.76)];
  // The saucer is 800 wide in its own units, so this makes it 0.98 or 0.66 of `wide`.
  const size = (wide * (isTall ? 0.98 : 0.66)) / 800;
  const [sx, sy] = [-wide * (isTall ? 0.18 : 0.34), mix(-high * 1.1, ground + high * 0.2, lands)];
  const tall = high * (isTall ? 0.74 : 0.86);
  // The tighter of the two limits wins, so that neither a tall nor a long animal outgrows its
  // place. With `high` 450 and `wide` 800, a beast 300 tall and 400 wide could be scaled by 1.26
  // for height and 1.44 for width, and gets 1.26.
  const large = Math.min((high * (isTall ? 0.72 : 0.84)) / beast.tall, (wide * (isTall ? 1.02 : 0.72)) / beast.wide);
  const bx = wide * (isTall ? 0.44 : 0.46) - (isCold || isScared ? 0 : wide * 0.1 * answers);
  // A scared animal moves a whole `wide` to the right, from 0.46 to 1.46, and so ends up outside
  // the picture.
  const goes = isScared ? answers : 0;
  // Steps are added only while it moves, otherwise it would tread on the spot. A friendly one
  // stays flipped throughout, a scared one turns round at 0.2 of the answer and a bored one
  // halfway through it.
  const cow = beast.draw({
    ...(goes > 0 || (!isCold && answers > 0 && answers < 1) ? stepOf(beast, now * 300, goes > 0, {}) : {}),
    x: bx + goes * wide,
    y: foot + 30,
    scale: large,
    // It looks at them, and then at something better.
    flip: isCold ? answers < 0.5 : !isScared || answers < 0.2,
    turn: isCold ? 1.6 * Math.sin(now * 5) : 0,
  });
  // Ends just short of the animal's near side, by its half width and a bit more. As this hangs on
  // `bx`, the visitor gives way when a friendly animal steps up, and the gap between them stays
  // the same.
  const ax = mix(sx, bx - beast.wide * large * 0.5 - tall * 0.18, walks);
  // Grows from half to full height while walking, and fades in over the first fifth of the way, so
  // that it does not pop up in the doorway. The legs swing only between the two ends of the walk.
  // The wave starts on arrival; it goes on for a bored animal, and otherwise stops early in the
  // answer.
  const person = standing(alien, mix(tall * 0.5, tall, walks), {
    x: ax,
    y: mix(ground + high * 0.2, foot, walks),
    opacity: Math.min(1, walks * 5),
    hands:
      !isCold && !isScared && answers > 0.2
        ? [[ax + tall * 0.24, foot - tall * 0.5 + 12 * Math.sin(now * 7)], undefined]
        : undefined,
    pose: {
      gaze: 0.95,
      face: isCold && answers > 0.5 ? 'puzzled' : answers > 0.3 ? 'glad' : 'calm',
      legs:
        walks > 0 && walks < 1
          ? [
              [22 * Math.sin(now * 11), 5],
              [-22 * Math.sin(now * 11), -14],
            ]
          : undefined,
      arms:
        walks >= 1 && (isCold || answers < 0.2)
          ? [
              [16, 8],
              [-128, -172 + 24 * Math.sin(now * 10)],
            ]
          : undefined,
    },
  });
  const isNight = /\bnight|moon|stars\b/i.test(told);
  const sky = isNight ? ['#0C1440', '#2A3E8A', '#6A86C0'] : ['#3A3A86', '#C86A8A', '#FFC88A'];
  const field = isNight ? ['#3E6A5E', '#1E3E42'] : ['#A8B45A', '#5E8246'];
  const isCorn = /\bcorn|maize|wheat\b/i.test(told);
  // Three hearts rise 200 units and start over, 60 apart, so they are not in step. They wait for
  // half of the answer, when the animal is already close.
  const heart =
    !isCold && !isScared && answers > 0.5
      ? times(3, i =>
          place(fill('M0 15C-22 0 -15 -17 -6 -15Q0 -14 0 -7Q0 -14 6 -15C15 -17 22 0 0 15Z', '#FF5A7A'), {
            x: ax + tall * 0.2 + i * 46 - 30,
            y: foot - tall * 0.9 - ((now * 110 + i * 60) % 200),
            scale: 2 - i * 0.3,
          }),
        )
      : '';
  // The saucer lies over the field and its fence, the visitor over the saucer and the dust, and
  // the animal over the visitor; the grass in front comes last. The beam of light fades as the
  // door opens. The legs come out between 0.1 and 0.24, in time for the landing at 0.26.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(sky, 0, -high, 0, ground)) +
    starlight(70, ground - 200, { time, top: -high, wide }) +
    fill(
      `M${-wide * 1.3} ${ground + 20}Q${-wide * 0.5} ${ground - 90} 0 ${ground - 30}T${wide * 1.3} ${ground - 50}V${ground + 60}H${-wide * 1.3}Z`,
      isNight ? '#2A4A6A' : '#8A7A6A',
    ) +
    place(
      fill('M-130 0V-150L-90 -230H90L130 -150V0Z', '#B8403E') +
        fill('M-146 -146L-98 -246H98L146 -146L126 -138L84 -226H-84L-126 -138Z', '#F4E8DC') +
        rect(-46, -96, 92, 96, '#F4E8DC', 3) +
        rect(-38, -88, 76, 88, '#7A2A2E', 2) +
        rect(150, -260, 62, 260, '#C8C4D0', 30),
      { x: wide * 0.62, y: ground + 14, scale: isTall ? 1.1 : 0.9 },
    ) +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam(field, 0, ground, 0, high)) +
    (isCorn
      ? times(34, i =>
          place(
            line('M0 0V-120M0 -40Q34 -60 40 -96M0 -60Q-34 -80 -40 -112', '#C8A84A', 9) + disc(8, -78, 9, '#FFE07A', 22),
            { x: -wide * 1.1 + i * wide * 0.068, y: ground + 40 + (i % 3) * 14, scale: isTall ? 1 : 0.8 },
          ),
        )
      : times(13, i => rect(-wide * 1.2 + i * wide * 0.2, ground + 10, 14, 74, '#F4E8DC', 4)) +
        rect(-wide * 1.3, ground + 26, wide * 2.6, 12, '#F4E8DC') +
        rect(-wide * 1.3, ground + 54, wide * 2.6, 12, '#F4E8DC')) +
    fill(
      `M${sx - 200 * size} ${sy - 170 * size}H${sx + 200 * size}L${sx + 460 * size} ${ground + high * 0.22}H${sx - 460 * size}Z`,
      '#D8FFE0',
      { opacity: 0.3 * (1 - opens) },
    ) +
    place(saucer(now, from(0.1, 0.24), opens), { x: sx, y: sy, scale: size }) +
    haze(sx, ground + high * 0.2, 560, 90, '#F4F0DC', from(0.16, 0.26) * (1 - from(0.34, 0.56)) * 0.9) +
    person.drawing +
    cow +
    heart +
    times(20, i =>
      line(
        `M${-wide * 1.05 + i * wide * 0.11} ${high * 1.06}q8 -40 ${20 + 8 * Math.sin(now * 2 + i)} -${70 + (i % 3) * 20}`,
        field[1]!,
        12,
      ),
    );
  // The glow takes the saucer's own position, so it comes down with it.
  return framedAs(frame, drawing, {
    push: 0.1,
    at: [wide * 0.16, foot - tall * 0.5],
    glow: flare(sx, sy - 190 * size, 620 * size, '#B8FFD8', 0.4),
  });
}

/** It was quiet there for a long time. */
export function risen(scene: Scene): Shown {
  const { from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const isSchool = /\bschool\b/i.test(told);
  const ground = high * (isTall ? 0.18 : 0.1);
  // The ground cracks until 0.36, and the big hand breaks out at that very moment. The fingers
  // close later, from 0.5.
  const [cracks, bursts, grabs] = [from(0.1, 0.36), from(0.36, 0.44), from(0.5, 0.7)];
  const skin = '#7AA86A';
  // `up` runs from 0, all under the soil, to 1, all out. `ahead` shifts the rhythm of each hand
  // and is also part of its clip name, so two hands in one picture must not share a number, or
  // they would share an id.
  const hand = (x: number, y: number, size: number, up: number, ahead: number) => {
    // The same bend goes into the fingers and the thumb; 14 more of it comes when the hands grab.
    const curl2 = 10 * Math.sin(now * 5 + ahead) + 14 * grabs;
    // At 0 the hand is pushed down by 470. The nails reach to about 450 above the soil at most, so
    // the whole hand is then below the cut.
    const lift = 470 * (1 - up);
    // The clip lies outside the part that is lifted, so the soil line stands still while the hand
    // slides past it, yet it follows the hand's place, scale and tilt. The heap of earth is
    // outside the clip: it hides the cut edge and is there before the hand is.
    return `<clipPath id="soil${ahead}"><path d="M-900 -900H900V6H-900Z"/></clipPath>${place(
      `<g clip-path="url(#soil${ahead})">${place(
        fill('M-58 40L-46 -190H48L62 40Z', '#4A5A4A') +
          fill('M-60 -120L-30 -96L-8 -130L20 -96L58 -124L48 -196H-46Z', '#5E4A3E') +
          fill('M-44 -170Q-62 -250 -50 -300H52Q64 -250 46 -170Z', skin) +
          [-1, 0, 1, 2]
            .map(
              (k, i) =>
                line(
                  `M${-34 + i * 24} -292Q${-44 + i * 30 + k * 6} -350 ${-50 + i * 34 + curl2 * 0.6} ${-392 - (i % 3) * 16 + curl2}`,
                  skin,
                  23,
                ) + line(`M${-50 + i * 34 + curl2 * 0.6} ${-396 - (i % 3) * 16 + curl2}l3 -12`, '#3A4A32', 12),
            )
            .join('') +
          line(`M48 -236Q96 -262 ${104 - curl2} -316`, skin, 24) +
          line('M-20 -200L-6 -250M14 -196L20 -246', '#4E7A48', 6),
        { y: lift },
      )}</g>${fill('M-130 10Q-90 -46 -30 -16Q0 -40 40 -14Q100 -44 130 10Q0 40 -130 10Z', '#4A3428')}`,
      { x, y, scale: size, turn: 3 * Math.sin(now * 6 + ahead) * up },
    )}`;
  };
  const front = high * (isTall ? 0.66 : 0.74);
  const big = isTall ? 1.9 : 1.42;
  const clods =
    bursts > 0
      ? many(24, 5, ({ between }) => {
          // Starts with the burst and reaches 1 at 0.76. The throw outwards stops growing at 1.4,
          // but the fall goes on with the square, so the clods drop out of the picture.
          const own = Math.max(0, (time - 0.36) / 0.4);
          // An angle in radians. Since y grows downwards, these negative ones all point up, to the
          // left or to the right.
          const a = between(-2.8, -0.35);
          const far = 900 * between(0.4, 1) * Math.min(1.4, own);
          return place(fill('M-20 10L-8 -18L16 -16L24 8L2 18Z', '#5E4232'), {
            x: Math.cos(a) * far,
            y: front + Math.sin(a) * far + 1200 * own * own,
            scale: between(0.6, 1.8),
            turn: now * 200,
          });
        })
      : '';
  // The twelve windows stand in two rows of six. The last three of each row are moved 360 to the
  // right, which leaves the middle free for the door, and only number 4 is lit. Without a school
  // there are seven graves, crosses and stones in turn.
  const behind = isSchool
    ? place(
        rect(-420, -300, 840, 300, '#5A4E6E') +
          fill('M-450 -296L-380 -400H380L450 -296Z', '#3A3050') +
          rect(-90, -470, 180, 200, '#66587E') +
          fill('M-112 -466L0 -560L112 -466Z', '#3A3050') +
          disc(0, -390, 40, '#F4E8C0') +
          line('M0 -390V-416M0 -390L18 -380', '#3A3050', 6) +
          times(12, i =>
            rect(
              -390 + (i % 6) * 60 + (i % 6 > 2 ? 400 : 0) - (i % 6 > 2 ? 40 : 0),
              -250 + Math.floor(i / 6) * 110,
              42,
              66,
              i === 4 ? '#FFE08A' : '#2A2240',
              4,
            ),
          ) +
          rect(-44, -110, 88, 110, '#2A2240', 6) +
          signed('School', 0, -288, 30, '#F4E8C0'),
        { y: ground + 10, scale: isTall ? 1.25 : 1.05 },
      )
    : times(7, i =>
        place(
          i % 2
            ? fill('M-50 0V-130Q-50 -180 0 -180Q50 -180 50 -130V0Z', '#6A6A8A') +
                line('M-22 -120H22M-22 -96H22', '#3E3E5E', 7)
            : rect(-12, -190, 24, 190, '#6A6A8A', 4) + rect(-52, -144, 104, 24, '#6A6A8A', 4),
          {
            x: -wide + i * wide * 0.34,
            y: ground + 50 + (i % 3) * 34,
            scale: 0.9 + (i % 3) * 0.25,
            turn: (i % 3) * 5 - 5,
          },
        ),
      );
  // The two small hands lie behind the cracks and the big one over them, so that its heap covers
  // the point where the cracks meet. They come up after it, from 0.62 and from 0.7, which is why
  // the burst is not theirs.
  const drawing =
    rect(
      -wide * 1.3,
      -high * 1.3,
      wide * 2.6,
      high * 2.6,
      beam(['#0E1030', '#2A2A5E', '#5E6A7A'], 0, -high, 0, ground),
    ) +
    starlight(60, ground - 200, { time, top: -high, wide }) +
    shine(wide * 0.46, -high * 0.62, 480, '#E4F0C8', 0.6) +
    disc(wide * 0.46, -high * 0.62, 110, '#F0F4D8') +
    [-1, 1]
      .map(s =>
        line(
          `M${s * wide * 0.96} ${ground + 60}Q${s * wide * 0.8} ${-high * 0.2} ${s * wide * 0.9} ${-high * 0.6}M${s * wide * 0.85} ${-high * 0.1}L${s * wide * 0.6} ${-high * 0.34}M${s * wide * 0.87} ${-high * 0.3}L${s * wide * 0.66} ${-high * 0.6}`,
          '#14122A',
          26,
        ),
      )
      .join('') +
    behind +
    rect(-wide * 1.3, ground, wide * 2.6, high * 2, beam(['#4A5A4A', '#1E2A2A'], 0, ground, 0, high)) +
    haze(wide * 0.3 * Math.sin(now * 0.4), ground + 60, wide, 70, '#C8E0C8', 0.4) +
    hand(-wide * 0.62, ground + high * 0.2, big * 0.42, from(0.62, 0.7), 3) +
    hand(wide * 0.66, ground + high * 0.26, big * 0.48, from(0.7, 0.78), 5) +
    times(9, i => {
      const a = (i / 9) * 6.283 + 0.3;
      // Lengths differ by a fixed pattern. Crack 1 has `(1 * 7) % 5`, which is 2, so 130 + 95 =
      // 225, and that times `cracks`, `big` and 0.7. The height is then cut to 0.16 to lay the
      // star flat on the ground.
      const far = (130 + (190 * ((i * 7) % 5)) / 4) * cracks * big * 0.7;
      return line(
        `M0 ${front}l${Math.cos(a) * far * 0.5 + 18} ${Math.sin(a) * far * 0.16}l${Math.cos(a) * far * 0.5 - 18} ${Math.sin(a) * far * 0.16}`,
        '#0E1416',
        14,
      );
    }) +
    hand(0, front, big, bursts, 1) +
    clods;
  // Shaking swells to at most 5 while the ground cracks, goes to 10 with the burst, and is over at
  // 0.5.
  return framedAs(frame, drawing, {
    push: 0.14,
    at: [0, front - 200],
    shake: 10 * Math.max(cracks * (1 - bursts) * 0.5, bursts > 0 && time < 0.5 ? 1 : 0),
    glow: flare(0, front - 200, 620, '#A8F08A', 0.22 * bursts),
  });
}
