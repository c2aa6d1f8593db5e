/*
 * Draws night scenes of detective work as strings of SVG, one exported function per scene. Each
 * takes the clock `now`, the text `told` and its ramps from squareOf, where from(a, b) is used as
 * a part growing from 0 to 1, and hands the result to composed. Ramps drive what happens once,
 * sines and remainders of `now` drive what repeats, and words in the text choose variants. Shapes
 * are joined back to front, so their order decides what hides what. scene.by[0] must exist, as it
 * has no fallback.
 */
import { beam } from '../../../../../assets/src/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { cone } from '../adventure/frame';
import { extra, going } from '../kit';
import { composed, squareOf } from './square';

/** What detectives find: somebody in their chair, a telephone that rings, a single shoe. */

/** The city behind blinds, and its light in stripes on all that is in the room. */
const blinds = (x: number, y: number, w: number, h: number, now: number) =>
  rect(x - 14, y - 14, w + 28, h + 28, '#1A1420', 4) +
  rect(x, y, w, h, beam(['#2A3A6E', '#5A6AA8', '#C88A6A'], 0, y, 0, y + h)) +
  many(6, 3, ({ between }, i) => rect(x + i * (w / 6), y + h - between(0.3, 0.8) * h, w / 6 - 4, h, '#1A2244')) +
  disc(x + w * 0.72, y + h * 0.24, 26, '#F8F0D0') +
  rect(x, y, w, h, '#E8503E', 0, { opacity: 0.12 + 0.12 * Math.sign(Math.sin(now * 2.2)) }) +
  times(Math.floor(h / 30), i => rect(x - 6, y + i * 30, w + 12, 15, '#2E2638'));

/**
 * Shared by the chair scene and the drawer scene, so a change here shows in both. Only the window
 * moves: the red tint in blinds has an opacity of 0.12 plus or minus 0.12 by the sign of a sine,
 * so it jumps between 0.24 and 0 instead of fading.
 */
const study = (now: number) =>
  rect(-1400, -1400, 2800, 1700, beam(['#2E2A3E', '#5A4A50', '#443844'], 0, -700, 0, 240)) +
  rect(-1400, 60, 2800, 180, '#4A2E2A') +
  times(24, i => rect(-1380 + i * 120, 78, 100, 140, '#5A3A32', 4)) +
  rect(-1400, 236, 2800, 1300, beam(['#5E4038', '#2A1C22'], 0, 236, 0, 700)) +
  blinds(-180, -360, 340, 330, now) +
  rect(-430, -330, 170, 400, '#3A2622', 6) +
  times(3, i => rect(-418, -316 + i * 130, 146, 116, '#1E1418')) +
  many(18, 6, ({ between }, i) => {
    // Kept in a const because it sets both the top edge and the size; two separate draws would
    // leave books floating. Six go to a shelf: number 7 is in column 1 of row 1, at x = -412 + 23
    // = -389, standing on -204 + 130 = -74.
    const h = between(70, 104);
    return rect(
      -412 + (i % 6) * 23,
      -204 + Math.floor(i / 6) * 130 - h,
      20,
      h,
      ['#8A3A34', '#3A5A6A', '#B88A4A', '#4A6A4A'][i % 4]!,
      2,
    );
  }) +
  place(
    rect(-40, -120, 80, 240, '#4E5A60', 6) +
      times(3, i => rect(-32, -110 + i * 78, 64, 68, '#606E74', 4) + rect(-12, -80 + i * 78, 24, 8, '#C8B078', 3)),
    { x: 352, y: 120 },
  );

/** "He switches on the lamp, and somebody is already sitting in his chair." */
export function intruder(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  // Whoever the sentence is aimed at sits in the chair, else another person in the scene, else an
  // extra. The first choice need not be a person, which is why the sitter below can be drawn in
  // two ways.
  const other = scene.to[0] ?? scene.others.find(each => each.isPerson) ?? extra('a man in a black suit');
  const isSmiling = /\bsmil\w*|\bgrin\w*/i.test(told);
  // The reach ends at 0.36, just before the lamp comes on at 0.38, and the shock starts at 0.42,
  // when there is light to see by. Move one of these and the others have to follow.
  const [comes, reaches, sees] = [from(0, 0.26), from(0.26, 0.36), from(0.42, 0.48)];
  // Steps instead of a ramp, so the lamp flickers on. The dark sheet over the scene has opacity
  // 0.78 * (1 - lit), which gives 0.78, then 0.312, then 0.
  const lit = scene.time < 0.38 ? 0 : scene.time < 0.4 ? 0.6 : 1;
  const turns = from(0.48, 0.6);
  const x = mix(-640, -252, comes) - 22 * sees;
  const lampAt: Point = [-78, 10];
  const chair = (part: number) =>
    fill('M-118 300V-110Q-118 -232 0 -240Q118 -232 118 -110V300Z', part ? '#7A3430' : '#5A2824') +
    times(6, i => disc(-60 + (i % 3) * 60, -150 + Math.floor(i / 3) * 90, 7, '#4A1E1C')) +
    line('M-104 -100Q-104 -218 0 -226Q104 -218 104 -100', '#9A4A42', 7);
  // A person flips at half of `turns` and changes face slightly later, at 0.6. Anything else is
  // scaled so that its longer side is 330, up to 3 times: a thing 60 long would need 5.5 and gets
  // 3.
  const sitter = other.isPerson
    ? other.draw({
        x: 116,
        y: 372,
        scale: 1.1,
        flip: turns > 0.5,
        isAloft: true,
        hands: [
          [78, 92],
          [150, 92],
        ],
        pose: {
          face: turns > 0.6 ? (isSmiling ? 'wicked' : 'smirk') : 'stern',
          gaze: turns > 0.5 ? 0.7 : 0.2,
          nod: 2 * Math.sin(now * 1.3),
        },
      })
    : other.draw({
        x: 116,
        y: 110,
        scale: Math.min(3, 330 / Math.max(other.tall, other.wide)),
        flip: true,
        isAloft: true,
      });
  const desk =
    rect(-170, 82, 600, 30, '#8A5A3E', 8) +
    rect(-146, 110, 552, 282, beam(['#6E4430', '#4A2C24'], 0, 110, 0, 390)) +
    rect(-126, 134, 160, 80, '#7E5038', 6) +
    rect(226, 134, 160, 80, '#7E5038', 6) +
    rect(-66, 168, 40, 9, '#D8B060', 4) +
    rect(286, 168, 40, 9, '#D8B060', 4) +
    rect(190, 66, 130, 18, '#F0E8D4', 3) +
    rect(206, 54, 110, 14, '#D8CCB0', 3);
  const lamp =
    rect(lampAt[0] - 34, 70, 68, 14, '#C8A24A', 6) +
    line(`M${lampAt[0]} 72Q${lampAt[0] - 10} 10 ${lampAt[0] + 6} -14`, '#C8A24A', 9) +
    fill(
      `M${lampAt[0] - 66} 6Q${lampAt[0] - 56} -46 ${lampAt[0] + 6} -48Q${lampAt[0] + 68} -46 ${lampAt[0] + 78} 6Z`,
      '#2E8A5E',
    ) +
    (lit ? rect(lampAt[0] - 60, 4, 132, 10, '#FFF4C8', 5) : '');
  // The walk of `going` is used until the newcomer arrives, then `draw` takes over at the same x
  // and y. The reaching hand follows reaches * (1 - sees), so it comes back by itself as the shock
  // sets in.
  const person =
    comes < 1
      ? going(one, { x, y: 366, scale: 1.2 }, now * 330).drawing
      : one.draw({
          x,
          y: 366,
          scale: one.isPerson ? 1.2 : Math.min(3, 400 / one.tall),
          hands: one.isPerson
            ? [mixed([x + 70, 90], [lampAt[0] - 20, 40], reaches * (1 - sees)), sees > 0.4 ? [x + 84, -60] : undefined]
            : undefined,
          pose: { face: sees > 0.4 ? 'shocked' : 'stern', gaze: 0.95, lean: mix(7 * reaches, -9, sees) },
        });
  // Each band is 18 high on the left and 26 on the right, and the spacing widens from 50 to 74, so
  // the stripes fan out across the room.
  const stripes = times(8, i =>
    fill(`M-180 ${-250 + i * 50}L520 ${40 + i * 74}v26L-180 ${-232 + i * 50}Z`, '#FFD8A0', { opacity: 0.05 }),
  );
  // The dark sheet comes last so that it dims everything, the newcomer included. The cone of light
  // is in plain numbers that match lampAt (-78 - 60 = -138, -78 + 72 = -6), so it must be changed
  // by hand if the lamp moves.
  const drawing =
    study(now) +
    place(chair(lit), { x: 116, y: 20 }) +
    sitter +
    desk +
    lamp +
    (lit ? fill('M-138 12H-6L300 500H-420Z', '#FFE8A8', { opacity: 0.14 * lit }) : '') +
    stripes +
    person +
    rect(-1600, -1600, 3200, 3200, '#06050F', 0, { opacity: 0.78 * (1 - lit) });
  return composed(square, drawing, {
    push: 0.04,
    near: 1 + 0.16 * from(0.58, 0.8),
    at: [-30, -20],
    up: 20,
    glow: shine(lampAt[0], 20, 480, '#FFD890', 0.62 * lit) + shine(130, -90, 240, '#FFD890', 0.25 * lit),
  });
}
/**
 * A const declared below its user works as long as intruder is not called while the module is
 * still loading.
 */
const mixed = (a: Point, b: Point, part: number): Point => [mix(a[0], b[0], part), mix(a[1], b[1], part)];

/** With a dial, and heavier than any phone of today. */
const telephone = (now: number, rings: number) => {
  // With rings at 0 the shake, hop and tilt are all multiplied away and the telephone stands
  // still. The hop is the absolute value of a sine at half the speed, 35 against 70, so the
  // handset jumps once per full shake, and only upward.
  const shake = rings * 4 * Math.sin(now * 70);
  return place(
    fill('M-92 0Q-96 -30 -64 -64L-44 -96H44L64 -64Q96 -30 92 0Z', '#24202E') +
      fill('M-82 -8Q-84 -32 -56 -60L-40 -84H0L-30 -8Z', '#3E384C') +
      disc(0, -42, 37, '#E8DCC0', 34) +
      times(10, i => disc(25 * Math.cos(i * 0.56 + 0.6), -42 + 23 * Math.sin(i * 0.56 + 0.6), 5, '#24202E')) +
      disc(0, -42, 11, '#B8342A') +
      place(
        fill(
          'M-104 -8Q-112 -46 -74 -48H74Q112 -46 104 -8Q100 4 76 2Q58 -2 56 -20H-56Q-58 -2 -76 2Q-100 4 -104 -8Z',
          '#2E283C',
        ) + line('M-74 -40H74', '#5A5270', 6),
        { y: -86 - 7 * rings * Math.abs(Math.sin(now * 35)), turn: 4 * rings * Math.sin(now * 52) },
      ),
    { x: shake },
  );
};
/**
 * Gives an empty string for a part of 0, so callers can add it without asking whether anything
 * rings.
 */
const ringing = (now: number, part: number) =>
  part <= 0
    ? ''
    : [-1, 1]
        .map(side =>
          times(3, i => {
            // The three arcs are a third of a cycle apart. With `now` at 0.5 the first has own =
            // 1.2 % 1 = 0.2, so r is 148 and the opacity 0.8 of `part`. An arc has faded out by
            // the time `own` wraps, which hides the jump back to 130.
            const own = (now * 2.4 + i / 3) % 1;
            const r = 130 + 90 * own;
            return line(
              `M${side * r * 0.86} ${-70 - r * 0.5}Q${side * r * 1.1} -70 ${side * r * 0.86} ${-70 + r * 0.5}`,
              '#FFE08A',
              9,
              {
                opacity: part * (1 - own),
              },
            );
          }),
        )
        .join('');

/** "He opens the drawer, and there is a telephone in it, and it rings", "… on the floor of an empty flat". */
export function calling(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  const isDrawer = /\bdrawer\b/i.test(told);
  // One ramp serves both settings: it pulls out the drawer or swings the door, and the ringing
  // waits until it is past half. A sine above -0.4 then rings for about 63 per cent of each cycle,
  // longer than it is silent.
  const opens = from(0.14, 0.38);
  // It rings, and is still, and rings again.
  const rings = opens > 0.5 ? (Math.sin(now * 3.6) > -0.4 ? 1 : 0) : 0;
  const sees = from(0.4, 0.48);
  if (isDrawer) {
    // Runs from 0 to 130. The drawer's floor, its front, the telephone and one hand all take their
    // place from this, so they move together.
    const out = 130 * opens;
    const person = one.draw({
      x: -40,
      y: 330,
      scale: one.isPerson ? 1.3 : Math.min(3, 460 / one.tall),
      isAloft: true,
      hands: one.isPerson
        ? sees > 0.4
          ? [
              [120, -110],
              [-170, -90],
            ]
          : [
              [60, 40 + out * 0.3],
              [-140, 30],
            ]
        : undefined,
      pose: { face: sees > 0.4 ? 'shocked' : 'stern', nod: 14, lean: mix(8, 2, sees), gaze: 0.3 },
    });
    const inside =
      rect(-216, 92, 432, 96, '#1A1014') +
      fill(
        `M-216 92H216L${216 + out * 0.34} ${110 + out}H${-216 - out * 0.34}Z`,
        beam(['#2A1A1A', '#5A3A2E'], 0, 92, 0, 110 + out),
      );
    // The telephone comes forward a little slower than the front, by 0.86 of `out`. At out = 26
    // its foot is at 126.4, hidden behind a front that starts at 118; at 130 it is at 215.8, just
    // clear of 222. That needs the front to be drawn later.
    const phone =
      opens > 0.1
        ? place(ringing(now, rings) + telephone(now, rings), {
            x: 0,
            y: 104 + out * 0.86,
            scale: mix(0.7, 1.42, opens),
          })
        : '';
    // Growing with `out` makes the front seem to come nearer. Fully open it reaches about 272 to
    // each side and still covers the drawer's floor, which ends at 216 + 130 * 0.34 = 260.
    const front = place(
      rect(-226, 0, 452, 130, '#9A6444', 10) +
        rect(-204, 20, 408, 90, '#AE7450', 8) +
        rect(-46, 56, 92, 16, '#E0B860', 8),
      { y: 92 + out, scale: 1 + out / 640 },
    );
    const desk =
      fill('M-330 20H330L376 82H-376Z', '#8A5A3E') +
      rect(-376, 80, 752, 20, '#A06A4A', 6) +
      rect(-346, 98, 692, 900, beam(['#6E4430', '#3E2420'], 0, 98, 0, 700)) +
      rect(-230, 250, 460, 130, '#7E5038', 10) +
      rect(-40, 306, 80, 14, '#D8B060', 7);
    return composed(square, study(now) + person + desk + inside + phone + front, {
      push: 0.05,
      near: 1 + 0.2 * from(0.46, 0.7),
      at: [0, 120],
      up: -30,
      glow: shine(0, 150, 380, '#FFD080', 0.3 + 0.3 * opens * rings) + shine(0, -500, 460, '#8AA0E0', 0.2),
    });
  }
  const room =
    rect(-1400, -1400, 2800, 1540, beam(['#2A3048', '#56586E', '#3E4258'], 0, -700, 0, 100)) +
    rect(-1400, 100, 2800, 26, '#23263A') +
    rect(-1400, 124, 2800, 1400, beam(['#5E4E4E', '#2A2230'], 0, 124, 0, 700)) +
    times(15, i => line(`M${-1000 + i * 143} 126L${-2500 + i * 357} 1400`, '#3A2E38', 6)) +
    // Where pictures hung.
    rect(190, -260, 140, 180, '#6A6C84', 0, { opacity: 0.5 }) +
    rect(-410, -230, 110, 130, '#6A6C84', 0, { opacity: 0.5 }) +
    line('M-190 -1400V-520', '#1E2234', 5) +
    disc(-190, -506, 20, '#8A8CA0', 26);
  // The hinge is at x = 112. The free edge goes from -92, where the leaf fills the doorway, to 190
  // beyond the hinge, and gets taller on the way as if swinging toward the viewer. The handle
  // makes the same journey.
  const door =
    rect(-110, -330, 240, 434, '#1E1A26') +
    rect(-92, -312, 204, 416, beam(['#FFE9B0', '#F8C878'], 0, -312, 0, 104)) +
    fill(`M112 -312L${mix(-92, 190, opens)} ${-312 - 26 * opens}V${104 + 40 * opens}L112 104Z`, '#4A5E6A') +
    disc(mix(-66, 178, opens), -90, 9, '#E0B860');
  const steps = from(0.34, 0.56);
  const size = mix(0.68, 0.86, steps);
  const [px, py] = [mix(0, -20, steps), mix(104, 190, steps)];
  // The person is drawn over the door leaf, which therefore can't hide them, so they are left out
  // until it is 0.3 open. The legs swing only while `steps` is strictly between 0 and 1; before
  // and after that the figure stands.
  const person =
    opens > 0.3
      ? one.draw({
          x: px,
          y: py,
          scale: size * (one.isPerson ? 1 : Math.min(3, 400 / one.tall)),
          pose: {
            face: sees > 0.4 ? 'surprise' : 'stern',
            nod: 12 * sees,
            gaze: 0.2,
            legs:
              steps > 0 && steps < 1
                ? [
                    [12 * Math.sin(now * 9), 0],
                    [-12 * Math.sin(now * 9), -10],
                  ]
                : undefined,
          },
        })
      : '';
  const beamOut = fill(`M-92 106H112L${mix(112, 330, opens)} 900H${mix(-92, -310, opens)}Z`, '#FFE0A0', {
    opacity: 0.42 * opens,
  });
  const cord = line('M70 404Q250 430 300 380T600 410', '#1A1624', 8);
  // Until the door is half open the waves get 0.7 while the telephone gets 0, so the sound shows
  // before anything shakes. After that both follow `rings`, and the waves vanish in each silence.
  return composed(
    square,
    room +
      door +
      beamOut +
      person +
      cord +
      disc(10, 420, 150, '#140F1C', 20, { opacity: 0.6 }) +
      place(ringing(now, rings || (opens <= 0.5 ? 0.7 : 0)) + telephone(now, rings), { x: 10, y: 420, scale: 1.36 }),
    {
      push: 0.05,
      near: 1 + 0.24 * from(0.52, 0.8),
      at: [0, 250],
      up: -40,
      glow: shine(10, -100, 420, '#FFD890', 0.45 * opens) + shine(10, 340, 260, '#FFE08A', 0.34 * rings),
    },
  );
}

/** "He puts a photograph on the counter, and the barman shakes his head." */
export function enquiring(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  const other = scene.to[0] ?? extra('a barman in a white shirt');
  // The photograph is down by 0.36, the barman looks at it from 0.4 and answers from 0.54. These
  // gaps keep him from answering before he has looked.
  const [puts, bows, shakes] = [from(0.18, 0.36), from(0.4, 0.5), from(0.54, 0.6)];
  const nods = /\bnods?\b/i.test(told);
  const sway = shakes * Math.sin(now * 6.4);
  const shelves =
    rect(-1400, -1400, 2800, 1700, beam(['#3A2230', '#7A4438', '#4A2A30'], 0, -700, 0, 200)) +
    rect(-330, -390, 800, 440, '#2A1820', 10) +
    rect(-316, -376, 772, 412, beam(['#E89A4A', '#8A4A34'], 0, -376, 0, 40)) +
    times(
      3,
      row =>
        many(17, row + 5, ({ between }, i) => {
          // The glass and its label share these sizes, so they are drawn once. Bottles stand 44
          // apart and are at most 32 wide, which leaves a gap of 12 or more.
          const [h, w] = [between(64, 96), between(22, 32)];
          const x = -300 + i * 44;
          const y = -256 + row * 134;
          return (
            fill(
              `M${x} ${y}V${y - h * 0.6}Q${x} ${y - h * 0.72} ${x + w * 0.34} ${y - h * 0.76}V${y - h}H${x + w * 0.66}V${y - h * 0.76}Q${x + w} ${y - h * 0.72} ${x + w} ${y - h * 0.6}V${y}Z`,
              ['#2E6A4A', '#A8442E', '#D8A03E', '#4A5A8A', '#7A3A5A'][(i + row) % 5]!,
            ) + rect(x + 3, y - h * 0.46, w - 6, h * 0.22, '#F4E8C8')
          );
        }) + rect(-316, -256 + row * 134, 772, 12, '#5A3224'),
    );
  const counter =
    rect(-1400, 96, 2800, 44, beam(['#C8824A', '#8A5230'], 0, 96, 0, 140)) +
    rect(-1400, 138, 2800, 1300, beam(['#5E3428', '#2E1A1C'], 0, 138, 0, 600)) +
    times(12, i => rect(-1200 + i * 210, 176, 176, 300, '#6E4030', 8));
  // He shakes his head by flipping the figure each time `sway` crosses 0.1. For a nod, `flip`
  // stays true and the `nod` angle swings instead. Without one, his bowed head comes up by 1 -
  // shakes as the shaking starts.
  const barman = other.draw({
    x: 150,
    y: 380,
    scale: 1.26,
    isAloft: true,
    flip: shakes > 0 && !nods ? sway > 0.1 : true,
    hands: [
      [104, 80],
      [206, mix(30, 80, bows)],
    ],
    pose: {
      face: shakes > 0.2 ? (nods ? 'calm' : 'stern') : bows > 0.3 ? 'thinking' : 'calm',
      nod: nods ? 14 * shakes * Math.sin(now * 8) : mix(0, 16, bows) * (1 - shakes),
      gaze: shakes > 0 && !nods ? 0.4 + 0.6 * Math.abs(sway) : 0.8,
    },
  });
  const photo = (size: number) =>
    place(
      rect(-44, -58, 88, 116, '#FFFDF4', 4) +
        rect(-36, -50, 72, 82, '#9AB8C4') +
        fill('M-30 32Q-26 0 0 -2Q26 0 30 32Z', '#A83A4A') +
        fill('M-24 6Q-32 -40 0 -42Q32 -40 24 6Z', '#4A2A22') +
        disc(0, -16, 15, '#F0C8A0', 19) +
        disc(-6, -18, 2, '#2A1A18') +
        disc(6, -18, 2, '#2A1A18') +
        line('M-5 -7Q0 -3 5 -7', '#A83A3A', 2.4),
      { scale: size },
    );
  const x = -190;
  // The hand goes from (-100, 10) to (-20, 84) with the photograph. `back` starts after `puts` has
  // ended, so the hand withdraws from a fixed spot; overlapping ramps would pull it both ways.
  const [hx, hy] = [mix(x + 90, -20, puts), mix(10, 84, puts)];
  const back = from(0.38, 0.46);
  const person = one.draw({
    x,
    y: 400,
    scale: one.isPerson ? 1.28 : Math.min(3, 440 / one.tall),
    isAloft: true,
    hands: one.isPerson ? [[mix(hx, x + 100, back), mix(hy, 90, back)], undefined] : undefined,
    pose: { face: shakes > 0.7 && !nods ? 'sorrow' : 'stern', gaze: 0.95, lean: 5 * puts, nod: shakes > 0.7 ? 9 : 0 },
  });
  const smoke = times(7, i =>
    fill(
      `M-900 ${-300 + i * 90 + 20 * Math.sin(now * 0.8 + i)}Q-400 ${-380 + i * 96} 0 ${-300 + i * 84 + 26 * Math.sin(now * 0.7 + i * 2)}T900 ${-310 + i * 90}V${-250 + i * 90}Q400 ${-330 + i * 90} 0 ${-246 + i * 84}T-900 ${-260 + i * 90}Z`,
      '#F0D8C0',
      { opacity: 0.07 },
    ),
  );
  const glass = place(rect(-16, -44, 32, 44, '#F4E0B0', 5, { opacity: 0.6 }) + rect(-14, -22, 28, 20, '#C8702E', 4), {
    x: 296,
    y: 104,
  });
  return composed(
    square,
    shelves +
      barman +
      counter +
      glass +
      person +
      smoke +
      place(photo(mix(0.8, 1.15, puts)), { x: mix(hx, 10, back), y: puts < 1 ? hy - 10 : 92, turn: mix(-20, 7, puts) }),
    {
      push: 0.06,
      near: 1 + 0.2 * from(0.36, 0.6),
      at: [60, -40],
      up: 10,
      glow: shine(20, -420, 520, '#FFC070', 0.5) + shine(10, 60, 190, '#FFF0C8', 0.4 * puts),
    },
  );
}

const heel =
  fill(
    'M-70 0Q-84 -10 -60 -22Q-20 -30 12 -74Q22 -92 44 -92Q58 -88 56 -70Q58 -40 62 0H50Q44 -34 38 -44Q16 -20 -8 -4Q-30 2 -70 0Z',
    '#D8202E',
  ) + fill('M-60 -16Q-20 -26 14 -70Q-14 -24 -58 -10Z', '#FF8A8A');

/** "A detective kneels down in the rain and picks up a single red shoe." */
export function clue(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  const thing = scene.what?.thing;
  // No thing at all also means the shoe. The name is searched in small letters and anywhere in the
  // word. Both non-null marks hold because they are reached only when `thing` is set.
  const isShoe = !thing || /shoe|heel|slipper|sandal/.test(scene.what!.name);
  const [kneels, lifts] = [from(0.1, 0.3), from(0.42, 0.66)];
  const isWet = !/\b(?:snow|sun|dry|desert)\b/i.test(told);
  const x = -96;
  const lies: Point = [116, 344];
  // The find and the hand both read this point. The hand has arrived by 0.4 and the lift starts at
  // 0.42, so they rise together from (116, 344) to (82, -6).
  const at: Point = [mix(lies[0], 82, lifts), mix(lies[1], -6, lifts)];
  const takes = from(0.3, 0.4);
  const kneeling = postures.kneel(now, kneels);
  // The posture is spread first so that the lines after it win. Past half of `kneels` its arms are
  // dropped, because `hands` takes over for a person. The lean goes from 3 to 19 and back to 3
  // with the lift.
  const person = one.act({
    x,
    y: 360,
    scale: one.isPerson ? 1.42 : Math.min(3, 480 / one.tall),
    hands:
      one.isPerson && kneels > 0.5 ? [[mix(x + 130, at[0], takes), mix(160, at[1] - 6, takes)], undefined] : undefined,
    pose: {
      ...kneeling,
      arms: kneels > 0.5 ? undefined : kneeling.arms,
      lean: mix(0, 16, kneels) * (1 - lifts) + 3,
      nod: mix(10, 0, lifts),
      gaze: 0.9,
      face: lifts > 0.5 ? 'thinking' : 'stern',
      wind: 0.15,
      wave: now,
    },
  });
  // The ground must follow the houses. On a house 340 high the fifth row of windows ends at 262 -
  // 340 + 288 + 42 = 252, below the wall's foot at 230, and the ground from 228 down covers the
  // rest.
  const street =
    rect(-1400, -1400, 2800, 1700, beam(['#0E1530', '#2A3A66', '#4A5A86'], 0, -800, 0, 240)) +
    many(14, 5, ({ between }, i) => {
      const [hx, up] = [-1000 + i * 150, between(340, 640)];
      return (
        rect(hx, 230 - up, 146, up, i % 2 ? '#1A2444' : '#202C50') +
        times(10, n =>
          rect(hx + 22 + (n % 2) * 64, 262 - up + Math.floor(n / 2) * 72, 30, 42, '#F4C870', 3, {
            opacity: between(0, 1) > 0.7 ? 0.85 : 0.07,
          }),
        )
      );
    }) +
    rect(-1400, 228, 2800, 1300, beam(['#34426A', '#141B34'], 0, 228, 0, 700)) +
    line('M-1400 286H1400', '#56668E', 8) +
    times(9, i => disc(-700 + i * 190, 330 + (i % 3) * 64, 92, '#6A80B4', 13, { opacity: 0.35 }));
  // The bulb is centred on x = 206 near y = -390. The cone and the glow repeat those numbers, so
  // all three move together.
  const lamp =
    rect(268, -380, 16, 650, '#0C1224', 6) +
    rect(250, 244, 52, 30, '#0C1224', 6) +
    line('M276 -374Q276 -430 206 -430', '#0C1224', 14) +
    fill('M166 -392L180 -434H232L246 -392Z', '#0C1224') +
    rect(176, -394, 60, 12, '#FFF2C0', 6);
  const rain = isWet
    ? many(90, 9, ({ between }) => {
        // Each drop has its own speed and head start. At own = 0.3 it has fallen to -820 + 450 =
        // -370 and drifted 18 to the left. The fall is smooth only if `between` repeats its
        // numbers for the same drop in every frame.
        const [rx, own] = [between(-820, 880), (now * between(1.6, 2.2) + between(0, 1)) % 1];
        return line(`M${rx - own * 60} ${-820 + own * 1500}l-6 ${between(40, 66)}`, '#BFD4F4', 3.4, { opacity: 0.5 });
      }) +
      many(26, 11, ({ between }) => {
        const own = (now * 1.9 + between(0, 1)) % 1;
        // A splash widens from 6 to 32 and fades to nothing as it does, so its restart is not
        // seen.
        return disc(between(-460, 460), between(300, 560), 6 + 26 * own, 'none', 2 + 6 * own, {
          stroke: '#BFD4F4',
          strokeWidth: 3,
          opacity: 0.7 * (1 - own),
        });
      })
    : '';
  // Once lifted, the find hangs 24 below the shared point while the hand is 6 above it, so the
  // grip is on the shoe and not under its sole.
  const found = place(isShoe ? heel : propOf(thing!, 100), {
    x: at[0],
    y: at[1] + (lifts > 0 ? 24 : 0),
    scale: 1.16,
    turn: -12 * lifts,
  });
  return composed(square, street + lamp + cone(206, -390, 400, 330, '#FFE6A8', 0.2) + person.drawing + found + rain, {
    push: 0.06,
    near: 1 + 0.3 * from(0.56, 0.8),
    at: [20, 0],
    up: 20,
    glow: shine(206, -390, 300, '#FFE6A8', 0.7) + shine(at[0], at[1] - 30, 170, '#FF8A7A', 0.3 + 0.25 * lifts),
  });
}
