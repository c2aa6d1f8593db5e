/*
 * Draws a stack of three in one coat walking up to a doorman, who leans in, puzzled, and is then
 * shocked when the coat falls open. `comes`, `leans` and `opens` are ramps over successive parts
 * of the scene, and faces, coat, hat and doorman all read from them, so shifting one ramp means
 * checking the others. The told text picks the sign and its colour, which also tints the door.
 * Feet, coat and top head are built around one origin and placed as one group, so they tilt
 * together.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { facedOf, headed, type sat } from '../beasts/sitter';
import { clockOf, extra, isUpright, shown } from '../kit';

const [TAN, LINING] = ['#C8A06A', '#7A4A3A'];
/**
 * Tried from the top, and the first match wins: a text with both a cinema and a bar gets CINEMA.
 * With no match the place is a CLUB in pink.
 */
const WAYS = [
  [/\b(?:cinema|movies?|theat(?:er|re)|film)\b/i, 'CINEMA', '#F2C23A'],
  [/\bbank\b/i, 'BANK', '#6AC8F0'],
  [/\bschool\b/i, 'SCHOOL', '#8AE08A'],
  [/\b(?:bar|pub)\b/i, 'BAR', '#FF9A4A'],
] as const;

/** One on the other's shoulders, in one coat and under one hat. Nobody is fooled, and for a moment it holds. */
export function coated(scene: Scene): Shown {
  const { by, to, beat, from, time } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const told = beat.told ?? '';
  const [, sign, neon] = WAYS.find(([says]) => says.test(told)) ?? [undefined, 'CLUB', '#FF5AB8'];
  // Empty places in the stack are filled with the first player, so one player gives three alike.
  // `by` must hold at least one.
  const all = [0, 1, 2].map(i => by[i] ?? by[0]!);
  const comes = from(0, 0.3);
  const opens = from(0.66, 0.74);
  const x = mix(isTall ? -420 : -620, isTall ? -150 : -190, comes);
  // The swing doubles from 3.4 to 6.8 as the coat opens, so the stack looks about to topple.
  const wobble = 3.4 * Math.sin(clock * 3.2) * (1 + opens);
  // The sway grows with height: none for the lowest, up to 7 for the middle, up to 14 for the top,
  // each a little out of step with the one below. Heights are -170, -348 and -526.
  const spot = (i: number) => ({ x: Math.sin(clock * 3.2 + i * 0.7) * 7 * i, y: -170 - i * 178 });
  // Where `headed` gives nothing for a player, the whole figure is drawn instead, shrunk so that
  // its longer side is 190.
  const head = (
    one: Player,
    i: number,
    scale: number,
    face: Parameters<typeof sat>[1]['face'],
    eyes: readonly [number, number],
  ) =>
    headed(one, { ...spot(i), y: spot(i).y + 30, scale, face, eyes, gaze: 0.4, nod: 4 * Math.sin(clock * 2 + i) }) ??
    one.draw({ ...spot(i), scale: 190 / Math.max(one.tall, one.wide), isAloft: true });
  const skin = facedOf(all[0]!)?.skin ?? '#8A7A6A';
  const feet = [-1, 1]
    .map(side => disc(side * 50 + 14, 4, 48, all[0]!.noun.startsWith('penguin') ? '#F2A02E' : shade(skin, 0.2), 17))
    .join('');
  const spread = 92 * opens;
  // Lining, bodies and the two lower faces are painted first and the front panels over them, so it
  // is the parting panels that reveal them. Fully open, the hems stand at -112 and 112. Belt,
  // buttons and the peeping face go once `opens` reaches 0.3, before the faces change at 0.4. The
  // right arm lifts with `comes`.
  const coat =
    // What is inside, seen between its sides.
    fill(`M-96 -500L-150 -24H150L96 -500Z`, LINING) +
    all
      .slice(0, 2)
      .map((one, i) => disc(spot(i).x, spot(i).y + 70, 96, shade(facedOf(one)?.skin ?? skin, 0.05), 92))
      .join('') +
    head(all[0]!, 0, 0.92, opens > 0.4 ? 'guilty' : 'squeeze', [0.4, 0]) +
    head(all[1]!, 1, 0.92, opens > 0.4 ? 'grin' : Math.sin(clock * 1.7) > 0 ? 'sly' : 'worry', [0.8, 0]) +
    fill(
      `M-104 -512Q-150 -430 -164 -330L-190 -16Q-110 6 ${-20 - spread} -16L${-26 - spread * 1.1} -300L-10 -500Z`,
      TAN,
    ) +
    fill(
      `M104 -512Q150 -430 164 -330L190 -16Q110 6 ${(opens > 0 ? 20 : -14) + spread} -16L${(opens > 0 ? 26 : -8) + spread * 1.1} -300L10 -500Z`,
      shade(TAN, 0.08),
    ) +
    (opens < 0.3
      ? rect(-166, -262, 334, 30, shade(TAN, 0.3), 6) +
        rect(-20, -272, 50, 50, '#E8C85A', 8) +
        times(3, i => disc(34, -430 + i * 76, 11, shade(TAN, 0.4)) + disc(-30, -430 + i * 76, 11, shade(TAN, 0.4)))
      : '') +
    // A face looks out between two buttons.
    (opens < 0.3
      ? disc(2, -352, 44, '#3A2420', 34) +
        disc(-14, -352, 12, '#FFFFFF', 14) +
        disc(18, -352, 12, '#FFFFFF', 14) +
        disc(-10 + 4 * Math.sin(clock * 2), -352, 6, '#1A1420') +
        disc(22 + 4 * Math.sin(clock * 2), -352, 6, '#1A1420')
      : '') +
    fill('M-110 -514Q0 -440 110 -514L70 -560H-70Z', shade(TAN, 0.16)) +
    line(`M-136 -440Q-214 -330 -196 -214`, TAN, 58) +
    line(`M136 -440Q214 -330 ${mix(196, 240, comes)} ${mix(-214, -300, comes)}`, shade(TAN, 0.08), 58);
  // Takes the sway of the third place but a fixed height, so the top head stays at the collar.
  const top = { x: spot(2).x, y: -540 };
  // The smirk starts at 0.34, after the walk has ended at 0.3. The hat hops only as far as `opens`
  // allows, so it sits still on a closed coat.
  const crowned =
    (headed(all[2]!, {
      ...top,
      scale: 1,
      face: opens > 0.4 ? 'fear' : time > 0.34 ? 'smirk' : 'calm',
      eyes: [0.7, -0.2],
      gaze: 0.5,
      nod: 3 * Math.sin(clock * 2.4),
    }) ?? all[2]!.draw({ ...top, scale: 200 / Math.max(all[2]!.tall, all[2]!.wide), isAloft: true })) +
    place(propOf({ name: 'tophat' }, 84), {
      x: top.x + 6,
      y: top.y - 106 - 30 * opens * Math.abs(Math.sin(clock * 6)),
      turn: wobble,
    });
  const guard =
    to.find(one => one.isPerson) ??
    extra(sign === 'CINEMA' ? 'a young man in a red waistcoat' : 'a big bald man in a black suit');
  const gx = isTall ? 216 : 270;
  const leans = from(0.36, 0.5);
  // Folded arms hold until `opens` passes 0.4; then the pose is swapped whole, and the lean
  // towards the stack is dropped with it.
  const doorman = guard.draw({
    x: gx - 40 * leans,
    y: 10,
    scale: 640 / guard.tall,
    flip: true,
    pose:
      opens > 0.4
        ? {
            face: 'shocked',
            gaze: 0.7,
            lean: -6,
            arms: [
              [54, 150],
              [-54, -150],
            ],
          }
        : {
            ...postures.folded(),
            lean: 12 * leans,
            nod: 6 * leans,
            face: leans > 0.4 ? 'puzzled' : 'stern',
            gaze: 0.8,
            eyes: [0.9, 0.4 * Math.sin(clock * 2)],
          },
  });
  // Odd rows are shifted by 80, about half the step of 170, to give a brick bond.
  const wall =
    rect(-1600, -1500, 3200, 1500, '#2A2044') +
    times(14, i =>
      times(9, j =>
        rect(-1120 + i * 170 + (j % 2) * 80, -1060 + j * 118, 150, 98, (i + j) % 3 ? '#33284F' : '#2E2449', 4),
      ),
    );
  const dx = isTall ? 60 : 40;
  const door =
    rect(dx - 40, -700, 390, 720, '#120C22', 8) +
    rect(dx - 12, -672, 334, 690, shade(neon, 0.55), 4) +
    times(4, i => line(`M${dx + 40 + i * 80} -670V10`, neon, 10, { opacity: 0.35 + 0.3 * Math.sin(clock * 6 + i) }));
  // The product of two sines runs between -1 and 1, so the light flickers unevenly between 0.5 and
  // 1. Glow and lettering share it and dim together.
  const light = 0.75 + 0.25 * Math.sin(clock * 14) * Math.sin(clock * 3);
  // CINEMA and SCHOOL have more than five letters and are set at 84 instead of 100, to fit the
  // board of 430.
  const name =
    shine(dx + 150, -800, 340, neon, 0.5 * light) +
    rect(dx - 60, -860, 430, 124, '#1A1230', 18) +
    `<text x="${dx + 155}" y="-768" font-family="sans-serif" font-weight="800" font-size="${sign.length > 5 ? 84 : 100}" text-anchor="middle" fill="${neon}" opacity="${light.toFixed(2)}">${sign}</text>`;
  const rope =
    line(`M${dx - 60} -210Q${dx + 20} -130 ${dx + 110} -210`, '#C8284A', 20) +
    [dx - 60, dx + 110].map(at => rect(at - 8, -220, 16, 236, '#E8C05A', 4) + disc(at, -226, 17, '#F4D88A')).join('');
  // The walking bob is multiplied by 1 - comes, so it dies away as they arrive at the door.
  return shown(
    scene,
    wall +
      rect(-1600, -6, 3200, 500, '#3A3350') +
      door +
      name +
      doorman +
      rope +
      place(feet + coat + crowned, { x, y: 30 - 8 * Math.abs(Math.sin(clock * 5)) * (1 - comes), turn: wobble }),
    isTall ? { left: -400, right: 410, top: -920, low: 80 } : { left: -620, right: 620, top: -900, low: 90 },
    { hasGround: true, isLit: true },
  );
}
