/*
 * Draws two scenes with a big and a small animal of one kind: one sprays the other at the water,
 * or the big one pulls the small one out of the mud. Both animals come from a single player, drawn
 * twice at different sizes. Every position is a share of the land's width and height, and steps in
 * time come from done, whose spans are set so that one movement ends before the next one needs it.
 * The order in which the drawings are joined decides what is under water, in the mud or in front.
 */
import { shade } from '../../../../../art/lib/colour';
import { disc, done, fill, line, many, mix, type Point, times } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { facedOf, sat } from '../beasts/sitter';
import { whole } from '../canvas';
import { clockOf, loveHeart } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';

/** A mother and her little one at the water, and in the mud. */

const WATER = '#9AD4F4';
/**
 * The name counts as well as the noun, so a player whose noun says something else can still have a
 * trunk.
 */
const isTrunked = (one: Player) => /elephant|mammoth/.test(`${one.noun} ${one.name}`);
/** Whoever else is told of is of the same kind: a calf is no cow beside an elephant. */
const kinOf = ({ by, to }: Scene) => [...by, ...to].find(isTrunked) ?? by[0]!;

/** From the face to that place; whoever has no trunk has an arm. */
const trunk = (one: Player, [x, y]: Point, [tx, ty]: Point, wide: number, bend = 0) => {
  // The curve leaves the face downwards, and its second bend lies below the tip, so the end comes
  // up from underneath. A greater bend makes it hang lower; a negative one lifts it.
  const skin = facedOf(one)?.skin ?? '#8E98AE';
  return (
    line(
      `M${x} ${y}C${mix(x, tx, 0.3)} ${y + 90 + bend} ${mix(x, tx, 0.75)} ${ty + 70 + bend} ${tx} ${ty}`,
      shade(skin, 0.08),
      wide,
    ) + disc(tx, ty, wide * 0.52, shade(skin, 0.2))
  );
};

/**
 * It asks for a word for the little one first and a word for spraying or playing after it, with at
 * most some 40 letters, spaces or apostrophes between. "The calf sprays its mother" fits, "the
 * mother sprays the calf" does not, and a comma or full stop between the two breaks the match.
 */
const CALF =
  /\b(?:calf|baby|little|son|daughter|he|child|young)\b(?:[\w' ]{0,40}) (?:spray|squirt|splash|make|shower|rain|play)/i;

/** Water goes up, and comes down on whoever sits there; and then there is a rainbow in it. */
export function waterhole(scene: Scene): Shown {
  const { beat, time } = scene;
  const clock = clockOf(scene);
  const told = beat.told ?? '';
  const land = landIn(scene, 'lake');
  const { wide, high, isTall } = land;
  const one = kinOf(scene);
  const isSmall = CALF.test(told);
  const unit = Math.min(wide, high);
  const foot = high * 0.66;
  // The mother is on the left and the little one on the right, whoever sprays. On a tall picture
  // both stand further out as a share of the width.
  const [mx, bx] = [-wide * (isTall ? 0.4 : 0.3), wide * (isTall ? 0.46 : 0.32)];
  const [mh, bh] = [unit * 1.22, unit * 0.72];
  // The jet is fully out at 0.26 and the wetting starts at 0.32, so nobody is wet before the water
  // has got there.
  const on = done(time, 0.16, 0.26);
  const wet = done(time, 0.32, 0.42);
  // From here on s is whoever sprays and g whoever gets wet, as place and height. Jet, drops and
  // burst use these and need not know which of the two it is.
  const [sx, sh, gx, gh] = isSmall ? [bx, bh, mx, mh] : [mx, mh, bx, bh];
  const way = isSmall ? -1 : 1;
  // The tip of the raised trunk is 0.43 of the body height ahead and about 0.92 up. The jet starts
  // here and the trunk is drawn to this same point, so they stay joined while it trembles.
  const tip: Point = [sx + way * sh * 0.43, foot - sh * (0.92 + 0.03 * Math.sin(clock * 9))];
  const goal: Point = [gx, foot - gh * 0.8];
  // The little one has to aim higher, at the head of a much bigger animal, so its arc gets more
  // lift.
  const up = isSmall ? high * 0.42 : high * 0.3;
  // A straight line from tip to goal with a hump on it: 4 * part * (1 - part) is 0 at both ends
  // and 1 halfway. With high 1000 and the mother spraying, up is 300 and the middle is lifted by
  // 210.
  const arc = (part: number): Point => [
    mix(tip[0], goal[0], part),
    mix(tip[1], goal[1], part) - up * 4 * part * (1 - part) * 0.7,
  ];
  // Sixteen short lines follow the arc and get thicker on the way. Because on multiplies the part,
  // the jet grows out of the trunk: at on 0.5 its far end is at arc(0.5).
  const jet = times(16, i => {
    const [a, b] = [arc((i / 16) * on), arc(((i + 1) / 16) * on)];
    return line(`M${a.join(' ')}L${b.join(' ')}`, i % 2 ? '#E4F6FF' : WATER, unit * (0.02 + 0.0026 * i), {
      opacity: 0.9,
    });
  });
  // The loose drops run along the same arc and sag more and more. Times 1.1 with a cap at 1 means
  // that they reach the goal a little early and fall on from there.
  const drops = many(46, 8, ({ between }, i) => {
    const own = (clock * 1.4 + i / 46) % 1;
    const [x, y] = arc(Math.min(1, own * 1.1));
    return disc(
      x + between(-40, 40),
      y + between(-30, 30) + 60 * own * own,
      between(4, 11),
      i % 3 ? WATER : '#FFFFFF',
      undefined,
      { opacity: on },
    );
  });
  // y grows downwards, so angles from -PI to 0 throw the water up and to the sides; the squared
  // term then brings it down.
  const burst =
    wet > 0.2
      ? many(40, 4, ({ between }, i) => {
          const own = (clock * 1.6 + i / 40) % 1;
          const a = between(-Math.PI, 0);
          const far = between(0.2, 0.46) * gh;
          return disc(
            goal[0] + far * own * Math.cos(a) * 1.5,
            goal[1] + far * own * Math.sin(a) + gh * 0.9 * own * own,
            between(6, 15) * (1 - own * 0.4),
            i % 2 ? WATER : '#FFFFFF',
          );
        })
      : '';
  const bow = done(time, 0.5, 0.66);
  // Each colour is the same half circle moved down by 0.026 of unit, while the stroke is 0.028
  // wide, so the bands overlap slightly and leave no gaps. It is never more than half opaque.
  const rainbow = ['#F0525A', '#F8943E', '#FBD84A', '#62C46A', '#4A9AE8', '#7A5AD0']
    .map(
      (tone, i) =>
        `<path d="M${-wide * 0.95} ${foot}A${wide * 0.95} ${wide * 0.95} 0 0 1 ${wide * 0.95} ${foot}" transform="translate(0 ${i * unit * 0.026})" fill="none" stroke="${tone}" stroke-width="${(unit * 0.028).toFixed(1)}" opacity="${(0.5 * bow).toFixed(2)}"/>`,
    )
    .join('');
  const sits = (isMother: boolean) => {
    const [x, h] = isMother ? [mx, mh] : [bx, bh];
    // Two flags compared: the mother sprays if isSmall is false, the little one if it is true, and
    // so exactly one of them does.
    const isSpraying = isMother !== isSmall;
    // The little one's clock is one ahead, so the two do not move as one. Whoever is sprayed
    // starts to shiver and pull faces at 0.2 of wet, the same moment as the burst. Without a trunk
    // there is no trunk drawn, but the water still comes.
    return (
      (sat(one, {
        x,
        y: foot,
        high: h,
        clock: clock + (isMother ? 0 : 1),
        flip: !isMother,
        face: isSpraying
          ? on > 0.4
            ? 'laugh'
            : 'sly'
          : wet > 0.2
            ? Math.floor(clock * 1.3) % 2
              ? 'squeeze'
              : 'laugh'
            : 'glad',
        nod: 3 * Math.sin(clock * 4),
        lean: isSpraying || wet < 0.2 ? 0 : 3 * Math.sin(clock * 12),
      }) ?? one.draw({ x, y: foot, scale: h / one.tall, flip: !isMother })) +
      (isSpraying && isTrunked(one)
        ? trunk(one, [x + (isMother ? 1 : -1) * h * 0.06, foot - h * 0.56], tip, h * 0.08, -h * 0.1)
        : '')
    );
  };
  // The rings widen from 0.3 to 0.6 of the animal's height and fade to nothing on the way, so the
  // jump back to the start is not seen.
  const ripples = [mx, bx]
    .map((x, k) =>
      times(3, i => {
        const own = (clock * 0.5 + i / 3 + k * 0.2) % 1;
        const r = (k ? bh : mh) * (0.3 + 0.3 * own);
        return `<ellipse cx="${x}" cy="${foot}" rx="${r.toFixed(0)}" ry="${(r * 0.14).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="6" opacity="${(0.7 * (1 - own)).toFixed(2)}"/>`;
      }),
    )
    .join('');
  // A half clear sheet of water over the lower part of each animal. It has to follow both in the
  // drawing order, for that is what puts them in the water and not on it.
  const pool = [mx, bx]
    .map((x, k) =>
      fill(
        `M${x - (k ? bh : mh) * 0.36} ${foot - 8}q${(k ? bh : mh) * 0.36} ${(k ? bh : mh) * 0.08} ${(k ? bh : mh) * 0.72} 0v${high}h${-(k ? bh : mh) * 0.72}Z`,
        land.tones.water[1],
        { opacity: 0.55 },
      ),
    )
    .join('');
  return {
    ...whole(
      painted(land) + rainbow + sits(true) + sits(false) + pool + ripples + jet + drops + burst,
      time,
      0.08,
      undefined,
      [0, high * 0.2],
    ),
    isLit: true,
  };
}

/** It slips and slips; then something long and strong is around it, and both are brown. */
export function rescued(scene: Scene): Shown {
  const { time } = scene;
  const clock = clockOf(scene);
  const land = landIn(scene, 'field');
  const { wide, high, isTall } = land;
  const one = kinOf(scene);
  const unit = Math.min(wide, high);
  const [mh, bh] = [unit * 1.3, unit * 0.74];
  // The pull. It begins at 0.44, when the trunk has been in place since 0.36, and the slipping
  // stops at that same 0.44.
  const out = done(time, 0.44, 0.64);
  const slips = time < 0.44 ? Math.sin(clock * 6) : 0;
  const edge = high * 0.58;
  const mx = -wide * (isTall ? 0.42 : 0.3);
  // While out grows the little one comes nearer to the mother, and with by it rises from 0.42 to
  // 0.1 of its height below the edge.
  const bx = mix(wide * (isTall ? 0.5 : 0.36), wide * (isTall ? 0.36 : 0.2), out);
  const by = mix(edge + bh * 0.42, edge + bh * 0.1, out) + 18 * slips;
  const mud = '#7A5234';
  const comes = done(time, 0.2, 0.36);
  // The hold is counted from the little one's place, so the trunk's tip travels with it during the
  // pull. After 0.9 it lets go of the middle and goes up to 0.84 of the height.
  const hold: Point = [bx - bh * 0.16 * (1 - out), by - bh * (out > 0.9 ? 0.84 : 0.4)];
  // The 30 is the same as in the mother's own y below; if one is changed and not the other, the
  // trunk comes away from her face.
  const root: Point = [mx + mh * 0.05, edge + 30 - mh * 0.56];
  const tip: Point = [mix(root[0] + mh * 0.12, hold[0], comes), mix(root[1] + mh * 0.3, hold[1], comes)];
  // Places and sizes are shares of h counted from x and y, so the mud sticks to the body when it
  // moves.
  const spots = (x: number, y: number, h: number, part: number) =>
    many(13, 7, ({ between }) =>
      disc(x + between(-0.24, 0.24) * h, y - between(0.02, 0.5) * h, between(0.012, 0.045) * h, mud, undefined, {
        opacity: part,
      }),
    );
  const pool =
    `<ellipse cx="${wide * 0.42}" cy="${edge + unit * 0.2}" rx="${wide * (isTall ? 0.72 : 0.5)}" ry="${unit * 0.2}" fill="${mud}"/>` +
    `<ellipse cx="${wide * 0.42}" cy="${edge + unit * 0.18}" rx="${wide * (isTall ? 0.64 : 0.45)}" ry="${unit * 0.15}" fill="${shade(mud, -0.12)}"/>`;
  // The near lip of the mud, with a slightly heaving upper edge. It hides the little one's lower
  // part as long as it is drawn in front.
  const front = fill(
    `M${wide * 0.42 - unit * 0.62} ${edge + unit * 0.21}Q${wide * 0.42} ${edge + unit * (0.15 + 0.01 * Math.sin(clock * 4))} ${wide * 0.42 + unit * 0.62} ${edge + unit * 0.21}Q${wide * 0.42} ${edge + unit * 0.5} ${wide * 0.42 - unit * 0.62} ${edge + unit * 0.21}Z`,
    mud,
  );
  // The splashes leap in arcs around the little one and stop at 0.62, just before it is out.
  const splat = many(22, 5, ({ between }, i) => {
    const own = (clock * 1.7 + i / 22) % 1;
    return disc(
      bx + between(-0.5, 0.5) * bh * (0.4 + own),
      by - bh * 0.1 - between(0.2, 0.6) * bh * 4 * own * (1 - own),
      between(6, 17),
      i % 2 ? mud : shade(mud, 0.15),
      undefined,
      { opacity: time < 0.62 ? 1 : 0 },
    );
  });
  const joy = done(time, 0.66, 0.74);
  // The two paws go by opposite signs of slips, one up while the other is down. From 0.44 they are
  // left to sat, since the trunk does the work.
  const calf =
    (sat(one, {
      x: bx,
      y: by,
      high: bh,
      clock: clock + 1,
      flip: true,
      lean: 12 * slips * (1 - out) + 3 * Math.sin(clock * 6) * joy,
      face: joy > 0.3 ? 'laugh' : time < 0.2 ? 'surprise' : 'fear',
      paws:
        time < 0.44
          ? [
              [bx - bh * 0.34, by - bh * 0.44 - 30 * slips],
              [bx + bh * 0.34, by - bh * 0.44 + 30 * slips],
            ]
          : undefined,
    }) ?? one.draw({ x: bx, y: by, scale: bh / one.tall })) + spots(bx, by, bh, done(time, 0.1, 0.4));
  // She leans back by 7 degrees in the middle of the pull and stands straight at both ends,
  // because the sine is 0 at out 0 and out 1. Her strained face lasts just as long as the pull.
  const mother =
    sat(one, {
      x: mx,
      y: edge + 30,
      high: mh,
      clock,
      face: joy > 0.3 ? 'love' : comes > 0.2 ? (out > 0 && out < 1 ? 'squeeze' : 'tender') : 'worry',
      eyes: [0.8, 0.5],
      lean: -7 * Math.sin(out * Math.PI),
      nod: 4,
    }) ?? one.draw({ x: mx, y: edge + 30, scale: mh / one.tall });
  const hearts =
    joy > 0
      ? times(4, i => {
          const own = (clock * 0.5 + i / 4) % 1;
          return loveHeart(
            own,
            { x: mix(mx, bx, 0.55) + 60 * Math.sin(i * 2 + own * 3), y: edge - mh * 0.62 - 260 * own, scale: 1.7 },
            joy,
          );
        })
      : '';
  // Until 0.7 of the pull the lip lies over the little one; after that it goes behind both
  // animals, and that is what makes it look lifted out.
  const isFront = out < 0.7;
  // The trunk follows both bodies, so it can be seen lying around the little one; under the calf
  // it would seem to end behind it.
  return {
    ...whole(
      painted(land) +
        pool +
        (isFront ? '' : front) +
        mother +
        calf +
        (isFront ? front : '') +
        trunk(one, root, tip, mh * 0.075, mh * 0.05 * (1 - comes)) +
        splat +
        hearts,
      time,
      0.1,
      undefined,
      [0, high * 0.3],
    ),
    isLit: true,
  };
}
