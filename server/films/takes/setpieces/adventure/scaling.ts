/*
 * Draws one or two people climbing to a ledge while the camera follows the first of them. Words in
 * told pick the place and the way up: a ladder, a rope or the bare surface. For each climber wayOf
 * turns time into climbs and rises; scaled draws the figure while climbs is below 1, and arrived
 * takes over after that. The camera point comes from the first climber, so the climbers are worked
 * out before the land below, which is placed from the camera. The world is drawn with the ledge at
 * y 0 and up as negative, and put carries it into the frame.
 */
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { puff } from '../../ways';
import { cloudIn, heaven, skyFor } from '../sky/heaven';
import { arrived, perched, planted, scaled, waiting, wayOf } from './climbers';
import { framedAs, frameOf } from './frame';

/** Hand over hand on a ladder, a rope, a trunk or a rock, with the ground far below: where they arrive is at 0. */

type Top = 'treehouse' | 'tree' | 'mast' | 'rock' | 'castle' | 'ship' | 'house';
/**
 * The first match wins, so the order settles a text that names two places: the mast of a ship
 * gives mast, and a castle on a rock gives castle. A tree house in two words has to be tried
 * before tree, whose pattern fits it too. A text that fits nothing becomes a house in scaling.
 */
const TOPS: readonly (readonly [Top, RegExp])[] = [
  ['treehouse', /\btree ?house\b/i],
  ['mast', /\b(?:mast|crow'?s nest|rigging)\b/i],
  ['ship', /\b(?:ship|boat|galleon)\b/i],
  ['castle', /\b(?:castle|tower|fortress|battlements?|palace)\b/i],
  ['rock', /\b(?:mountains?|cliffs?|rocks?|peak|summit|everest|volcano|glacier)\b/i],
  ['tree', /\b(?:tree|oak|pine|palm)\b/i],
];
type Tone = (colour: string, far?: number) => string;

/**
 * Boards 58 high at a step of 62 leave a gap of 4, and what was painted before shows through as
 * the seam.
 */
const planks = (x: number, y: number, wide: number, count: number, tones: readonly string[]) =>
  times(count, i => rect(x, y + i * 62, wide, 58, tones[i % tones.length]!, 4));
/**
 * With the castle's three tones the index comes down to (column + row) % 3, so the colours move
 * over by one in each row.
 */
const blocks = (x: number, y: number, rows: number, tones: readonly string[]) =>
  times(rows * 6, i => {
    // Stone 8 is row 1, column 2: odd rows start 70 to the left so that the joints do not line up,
    // which puts it at x + 242, y + 92.
    const [row, column] = [Math.floor(i / 6), i % 6];
    return rect(x + (row % 2 ? -70 : 0) + column * 156, y + row * 92, 148, 84, tones[(i * 7 + row) % tones.length]!, 8);
  });

/** What is behind them, and what they stand on in the end. */
const grounds: Record<Top, (tone: Tone, now: number) => string> = {
  // The drawings reach 2400 or more below the ledge, so they still fill the picture when the
  // camera starts low, at about y 720. The lit window goes in without tone and keeps its own
  // colour.
  treehouse: tone =>
    fill('M250 -900Q300 0 210 2400H520Q440 0 500 -900Z', tone('#7A5240')) +
    many(22, 4, ({ between }) => disc(between(-240, 900), between(-1150, -620), between(130, 230), tone('#4E9A55'))) +
    rect(160, -470, 460, 476, tone('#C88A52'), 6) +
    times(6, i => rect(160, -470 + i * 80, 460, 5, tone('#8E5C38'))) +
    fill('M110 -450L390 -680L670 -450Z', tone('#B8484A')) +
    rect(330, -320, 150, 326, '#FFE3A0', 70) +
    rect(-40, 0, 900, 44, tone('#9A6842'), 6) +
    times(6, i => line(`M${190 + i * 90} 44l-60 90`, tone('#7A5240'), 16)),
  tree: tone =>
    many(20, 9, ({ between }) => disc(between(-520, 700), between(-900, -480), between(140, 240), tone('#3E8A4C'))) +
    fill('M40 -900Q74 0 10 2400H330Q250 0 270 -900Z', tone('#7A5240')) +
    times(20, i => line(`M${90 + (i % 3) * 50} ${-500 + i * 130}q14 40 -4 84`, tone('#5A3A30'), 8)) +
    fill('M60 -8Q400 -22 760 -90V-40Q420 46 60 74Z', tone('#7A5240')),
  // The one place that uses now: the two edges of the flag swing by 20 each, a phase of 1 apart,
  // so the cloth ripples instead of sliding up and down in one piece.
  mast: (tone, now) =>
    fill('M-560 -40Q-300 360 -520 900H-40V-20Z', tone('#F4E6CC')) +
    rect(150, -900, 46, 3400, tone('#8A5A3C')) +
    line('M-40 0L-260 2400M120 0L120 2400', tone('#6A4634'), 10) +
    fill(
      `M196 -700Q320 ${-730 + 20 * Math.sin(now * 6)} 440 -680V-500Q320 ${-540 + 20 * Math.sin(now * 6 + 1)} 196 -510Z`,
      '#22202E',
    ) +
    disc(312, -616, 38, '#F4F0F0') +
    rect(286, -596, 52, 34, '#F4F0F0', 8) +
    disc(298, -620, 9, '#22202E') +
    disc(326, -620, 9, '#22202E') +
    rect(-20, 0, 440, 46, tone('#9A6842'), 8),
  ship: tone =>
    rect(40, 0, 1500, 2400, tone('#8A5638')) +
    planks(40, 10, 1500, 30, [tone('#9A6240'), tone('#8A5638')]) +
    rect(0, -20, 1500, 40, tone('#E0A850'), 8) +
    rect(420, -1200, 56, 1200, tone('#6A4634')) +
    fill('M180 -1000Q440 -900 760 -1000V-420Q440 -330 180 -430Z', tone('#F4E6CC')),
  castle: tone =>
    times(5, i => rect(60 + i * 190, -130, 110, 136, tone('#8E8A9E'), 6)) +
    rect(30, 0, 1400, 2500, tone('#7C788E')) +
    blocks(40, 50, 26, [tone('#8A869A'), tone('#84809A'), tone('#928EA2')]) +
    rect(0, -4, 1440, 42, tone('#A09CAE'), 6),
  rock: tone =>
    fill('M20 0H560L900 160L1500 700V2600H40L-10 1900L60 1500L0 1100L50 700L-10 380Z', tone('#7E7C94')) +
    many(26, 3, ({ between }, i) =>
      fill(
        `M${between(60, 300)} ${60 + i * 84}l${between(80, 160)} ${between(-40, 0)}l${between(20, 60)} 90l-140 30Z`,
        tone(i % 2 ? '#6A6882' : '#9290A6'),
      ),
    ) +
    fill('M10 -14Q300 -44 570 -6L760 110L640 84L560 130L440 60L330 120L220 52L120 110L0 60Z', '#FFFFFF'),
  // The bricks are scattered by arithmetic, so they stay put from frame to frame: for i = 4, 692 %
  // 640 is 52 and the brick is at x 112.
  house: tone =>
    rect(40, 0, 1400, 2500, tone('#B8645A')) +
    times(60, i => rect(60 + ((i * 173) % 640), 60 + i * 40, 74, 26, tone('#A4524E'), 4)) +
    times(
      4,
      i => rect(330, 210 + i * 560, 220, 300, tone('#F4E6D0'), 6) + rect(350, 230 + i * 560, 180, 260, '#FFE3A0'),
    ) +
    rect(420, -330, 130, 336, tone('#8E4A48')) +
    rect(404, -350, 162, 34, tone('#6A383C'), 5) +
    rect(0, -6, 1440, 44, tone('#5E4A5A'), 6),
};

/** How far down it goes. */
function below(top: Top, tone: Tone, cy: number, now: number, hasLand: boolean) {
  // The land drops away faster than the camera rises. With cy at 720 it lies about 493 below the
  // camera, and with cy at -240 about 744, so the height is felt more at the top. The clamp keeps
  // the distance between 420 and 760.
  const low = cy + mix(420, 760, Math.min(1, Math.max(0, 1 - (cy + 300) / 1300)));
  // However high one is, the horizon is before one's eyes.
  if (top === 'mast' || top === 'ship')
    return (
      rect(-2400, cy + 60, 4800, 3000, tone('#2E7AA0')) +
      fill(`M-330 ${cy + 66}Q-270 ${cy - 20} -200 ${cy + 10}Q-120 ${cy - 50} -20 ${cy + 66}Z`, tone('#4E9A68'), {
        opacity: hasLand ? 1 : 0,
      }) +
      many(26, 5, ({ between }) =>
        line(
          `M${between(-900, 900) + 20 * Math.sin(now)} ${cy + 90 + between(0, 600)}h${between(60, 150)}`,
          '#BFE6F4',
          7,
          { opacity: 0.5 },
        ),
      )
    );
  // The peaks repeat in heights of 420, 540 and 660, all from one base line at low + 500.
  if (top === 'rock')
    return times(9, i =>
      fill(
        `M${-1300 + i * 300} ${low + 500}l240 ${-420 - (i % 3) * 120}l260 ${420 + (i % 3) * 120}Z`,
        tone(i % 2 ? '#8A96BC' : '#A2AECC'),
      ),
    );
  return (
    fill(`M-2400 ${low}Q-900 ${low - 150} 0 ${low - 20}T2400 ${low - 60}V${low + 2600}H-2400Z`, tone('#6EAA68')) +
    many(16, 7, ({ between }, i) =>
      top === 'tree' || top === 'treehouse'
        ? disc(-900 + i * 120, low + between(0, 130), between(50, 90), tone('#4E8E58'))
        : place(rect(-40, -50, 80, 60, tone('#F0DCC0')) + fill('M-54 -48L0 -96L54 -48Z', tone('#C85A50')), {
            x: -900 + i * 120,
            y: low + between(10, 160),
          }),
    )
  );
}

export function scaling(scene: Scene): Shown {
  const frame = frameOf(scene);
  const { high, isTall, now, told, time } = frame;
  const { by, from } = scene;

  const top = TOPS.find(([, words]) => words.test(told))?.[0] ?? 'house';
  const { tone } = skyFor(scene);
  // 520 units of the world take up 0.98 of the height of a tall frame and 1.16 of any other, so a
  // frame that is not tall shows less of the climb.
  const u = (high * (isTall ? 0.98 : 1.16)) / 520;
  // A rope ladder is not a rope here: the lookahead turns it down, and it is drawn as a ladder.
  const isRope = /\b(?:rope|vine|chain)s?\b(?! ladder)/i.test(told);
  // A rock or a tree is climbed bare even when a ladder is told of; a castle only when none is.
  const isBare = !isRope && (top === 'rock' || top === 'tree' || (top === 'castle' && !/\bladder\b/i.test(told)));
  // At least one of by has to be a person, because the camera reads climbers[0] without a check.
  // More than two would not be drawn.
  const climbers = by
    .filter(one => one.isPerson)
    .slice(0, 2)
    .map((one, i) => {
      // The second climber starts 420 lower, but both end their climb at y -200.
      const { climbs, rises } = wayOf(time, i);
      const y = mix(820 + i * 420, -200, climbs);
      // They stop 130 apart, at 200 and 70, or at 130 and 0 in the narrower nest of the mast.
      const goal = (top === 'mast' ? 130 : 200) - i * 130;
      // Progress goes in as height gained over 120, 8.5 at the top, so the movement follows the
      // distance and not the clock. The last number is where the way drawn below ends, -290 for
      // the ladder and -30 for the rope, and has to change with it. Once up, the figure is lifted
      // by 70 halfway through rises and is back at 0 when it ends.
      const seen =
        climbs < 1
          ? scaled(scene, one, (820 - y) / 120, -36, y, isBare ? 40 : 24, isBare || isRope ? -30 : -290)
          : arrived(scene, one, mix(-20, goal, rises), 70 * Math.sin(rises * Math.PI) * -1, from(0.72, 0.82));
      return { seen, y };
    });
  // The blend starts from the climber's current height, so the camera leaves the climber without a
  // jump and settles at -240.
  const cy = mix(climbers[0]!.y - 100, -240, from(0.52, 0.7));
  const cx = mix(40, 170, from(0.5, 0.72));
  // Both ends of the rope stay fixed and only its middle sways. On a bare surface nothing is
  // added.
  const way = isRope
    ? line(`M34 -20Q${34 + 10 * Math.sin(now * 2)} 900 30 2400`, '#E0BC7E', 17) +
      times(26, i => line(`M25 ${20 + i * 90}l18 12`, '#9A7444', 8)) +
      rect(10, -30, 50, 26, '#9A7444', 8)
    : isBare
      ? ''
      : line('M-14 -290V2400M104 -290V2400', top === 'house' ? '#3A3448' : '#8A6242', 17) +
        times(30, i => line(`M-14 ${-250 + i * 88}H104`, top === 'house' ? '#5A5268' : '#C89A64', 14));
  // This goes on after the climbers, so that the rail of the nest covers their legs.
  const rim =
    top === 'mast'
      ? times(6, i => rect(-20 + i * 84, -120, 16, 130, tone('#7A5240'))) + rect(-30, -132, 460, 24, tone('#B8803E'), 6)
      : '';
  const flag = /\b(?:flag|banner)\b/i.test(told) ? place(planted(now, from(0.7, 0.8)), { x: 330 }) : '';
  // The point cx, cy lands in the middle of the frame, at 0, 0.
  const put = (drawing: string) => place(drawing, { x: -cx * u, y: -cy * u, scale: u });
  // The clouds stay outside put, so they do not rush past with the climb. They drift from -900 to
  // 1000 and begin again.
  const clouds = many(9, 5, ({ between }, i) =>
    puff(-900 + ((i * 230 + now * 26) % 1900), between(-700, 300), between(60, 120), cloudIn(scene, 0.35), 1),
  );
  // Painted from back to front. The climbers are reversed so that the first one ends up in front
  // of the second.
  return framedAs(
    frame,
    heaven(scene, 420) +
      clouds +
      put(
        below(top, tone, cy, now, /\b(?:land|islands?)\b/i.test(told)) +
          grounds[top](tone, now) +
          way +
          flag +
          waiting(scene, 400, 0, true, top === 'tree') +
          climbers
            .map(
              ({ seen }) =>
                seen.drawing +
                perched(
                  by.find(one => !one.isPerson),
                  seen.head,
                ),
            )
            .reverse()
            .join('') +
          rim,
      ),
    { push: 0.05 },
  );
}
