/*
 * Draws a jet of water from a trunk, a hand or a creature's front edge to the chest of the first
 * victim, and what it does to those standing there. First the sprayer is posed to find where the
 * water leaves; jet, drops and splash are all worked out from that point and the chest. The jet
 * comes and goes with on, while soaked only rises, so the victims stay wet after the water has
 * stopped. Without named victims three passers-by take their place.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, fill, line, mix, type Point, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { answering, clockOf, isUpright, passerby, seenAs, shown } from '../kit';

const WATER = '#9AD4F4';

/** From there to there, as high as water goes. */
const arc = ([x, y]: Point, [tx, ty]: Point, part: number, high: number): Point => [
  mix(x, tx, part),
  mix(y, ty, part) - high * 4 * part * (1 - part),
];

/** A long jet of water, and whoever it meets is soaked. */
export function spraying(scene: Scene): Shown {
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0]!;
  const size = one.isPerson ? 1 : seenAs(one, 300, isTall ? 640 : 860);
  const on = from(0.16, 0.28) * (1 - from(0.88, 0.95));
  const [x, goal] = isTall ? [-230, 190] : [-360, 270];
  const hand: Point = [x + 110 * one.high, -330 * one.high];
  // Whoever has a face sits there with a trunk up in the air, and the smaller one is the smaller one.
  const mate = to[0];
  const sits = !one.isPerson && /elephant|mammoth/.test(`${one.noun} ${one.name}`);
  // The seated sprayer is 520 high, but 370 beside a mate more than 1.15 times as tall, who is
  // then drawn at 560 instead of 400.
  const tall = sits ? (mate && mate.tall > one.tall * 1.15 ? 370 : 520) : 0;
  const tip: Point = [x + tall * 0.44, 30 - tall * 0.98];
  const seen = one.act({
    x,
    y: 30,
    scale: size,
    hands: one.isPerson ? [hand, hand] : undefined,
    pose: { lean: -7 * on, face: 'laugh', gaze: 0.9 },
  });
  // The seated one sprays from the trunk's tip, which is calculated here and not read from a pose:
  // at x -360 and tall 520 it is at about -131,-480.
  const nozzle: Point = sits ? tip : one.isPerson ? seen.far : [x + one.wide * size * 0.48, 30 - one.tall * size * 0.4];
  const victims = to.length ? to.slice(0, 3) : [passerby(1), passerby(3), passerby(0)];
  const chest: Point = [goal - 20, -330 * victims[0]!.high];
  const high = isTall ? 260 : 190;
  // The water arrives when on reaches about 0.71, shortly before the splash begins at 0.75.
  const far = Math.min(1, on * 1.4);
  const jet = times(13, i => {
    const part = (i / 13) * far;
    // Each piece covers a twelfth of the way though they start a thirteenth apart; the overlap
    // closes the gaps between them.
    const [[ax, ay], [bx, by2]] = [arc(nozzle, chest, part, high), arc(nozzle, chest, part + far / 12, high)];
    return line(`M${ax} ${ay}L${bx} ${by2}`, i % 2 ? '#D8F2FF' : WATER, 16 + 22 * part, { opacity: 0.85 });
  });
  const drops = times(16, i => {
    const own = (clock * 1.9 + i / 16) % 1;
    // Multiplied by far, so no drop runs ahead of the jet while it is still reaching out.
    const [dx, dy] = arc(nozzle, chest, own * far, high);
    return disc(dx, dy + 40 * own * (i % 3), 7 + (i % 3) * 3, WATER);
  });
  const isHit = on > 0.75;
  const splash = isHit
    ? times(18, i => {
        const own = (clock * 2.3 + i / 18) % 1;
        // Nine directions fan out above the chest, from 0.05 to 0.95 of a half circle. Each is
        // used twice, half a round apart, and the square of own pulls the drops down again.
        const a = -Math.PI * (0.05 + (0.9 * (i % 9)) / 8);
        return disc(
          chest[0] + 230 * own * Math.cos(a),
          chest[1] + 170 * own * Math.sin(a) + 330 * own * own,
          13 * (1 - own * 0.5),
          WATER,
        );
      })
    : '';
  const soaked = from(0.3, 0.42);
  const wet = ({ tall }: Player, at: number) =>
    soaked > 0.4
      ? times(5, i => {
          const own = (clock * 0.8 + i / 5) % 1;
          return disc(at - 50 + i * 25, -tall * (0.85 - 0.7 * own), 8, WATER);
        })
      : '';
  // Those further back stand 34 higher each and are painted first, so the first victim, whom the
  // jet meets, ends up in front.
  const people = victims
    .map((each, i) => {
      const at = goal + i * (isTall ? 120 : 175);
      const own = each.isPerson ? 1 - i * 0.06 : seenAs(each, 240, 420);
      const pet = sat(each, {
        x: at,
        y: 40 - i * 34,
        high: mate === each && each.tall > one.tall * 1.15 ? 560 : 400,
        flip: true,
        clock,
        face: soaked > 0.2 ? (clock % 1.6 > 1 ? 'laugh' : 'squeeze') : 'calm',
        lean: soaked > 0.2 ? 4 * Math.sin(clock * 13) : 0,
      });
      if (pet && !each.isPerson) return { drawing: pet + wet(each, at), i };
      const drawing = each.draw({
        x: at,
        y: 24 - i * 34,
        scale: own,
        flip: true,
        pose: soaked > 0 ? { ...answering('startle', clock, soaked, i), face: 'squeeze' } : { face: 'calm', gaze: 0.9 },
      });
      return { drawing: drawing + wet(each, at), i };
    })
    .toSorted((a, b) => b.i - a.i)
    .map(({ drawing }) => drawing)
    .join('');
  const puddle = soaked > 0 ? disc(goal + 60, 44, 210 * soaked, WATER, 30 * soaked, { opacity: 0.7 }) : '';
  const skin = one.thing?.colour ?? '#8E98AE';
  // The trunk is laid over the seated body as a thick curve ending at the same tip from which the
  // jet starts; move one and the other must follow.
  const sprayer = sits
    ? (sat(one, { x, y: 40, high: tall, clock, face: on > 0.3 ? 'laugh' : 'sly', nod: 3 * Math.sin(clock * 5) }) ??
        '') +
      line(
        `M${x + tall * 0.09} ${40 - tall * 0.56}C${x + tall * 0.26} ${40 - tall * 0.36} ${x + tall * 0.5} ${40 - tall * 0.5} ${tip[0]} ${tip[1] + 10}`,
        shade(skin, 0.08),
        tall * 0.085,
      ) +
      disc(tip[0], tip[1] + 6, tall * 0.046, shade(skin, 0.3), tall * 0.022)
    : '';
  // The hose drops from the hand to the ground and runs to -3000, far beyond the left edge of
  // either view, so its end is not seen.
  const hose = one.isPerson
    ? line(`M${nozzle[0]} ${nozzle[1]}C${x + 40} ${-120} ${x - 60} ${-60} ${x - 120} 40H-3000`, '#3F9A54', 17) +
      fill(`M${nozzle[0] - 10} ${nozzle[1] - 13}l46 -8v36l-46 -6Z`, '#E8B23A')
    : '';
  return shown(
    scene,
    puddle + people + (sits ? sprayer : seen.drawing) + hose + (on > 0 ? jet + drops : '') + splash,
    isTall ? { left: -470, right: 470, top: -780, low: 80 } : { left: -720, right: 720, top: -720, low: 80 },
  );
}
