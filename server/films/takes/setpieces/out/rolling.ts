/*
 * Draws something that gets loose and rolls away with people after it. The thing itself moves
 * little across the view: rolled, the distance covered, turns it, shifts the marks on the slope,
 * carries the source off and is given to shown as passed. rolling first settles what it is, how
 * large and where it starts, then where it is now, then the people. tips, drops and flees take it
 * from resting to falling to running, and begins sets the people going meanwhile.
 */
import { drawnOf } from '../../drawn';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { thingFor } from '../../things';
import { clockOf, going, isUpright, passerby, puffs, rush, seenAs, shown } from '../kit';

/** It rolls off, down the hill or the street, always faster than whoever runs after it. */

const CATCHES = /\b(?:catch(?:es)?|caught|grabs?|stops? it|saves? it)\b/;
const ON_WHEELS =
  /pram|cart|trolley|stroller|carriage|wheelchair|wagon|suitcase|skateboard|barrow|scooter|bicycle|piano/;

const cheese = (high: number) =>
  place(
    disc(0, -50, 50, '#D89A2E') +
      disc(0, -50, 44, '#FFD45A') +
      [
        [-18, -66, 8],
        [14, -74, 5],
        [20, -44, 9],
        [-10, -32, 6],
        [-26, -44, 4],
      ]
        .map(([x, y, r]) => disc(x!, y!, r!, '#E8AE38'))
        .join(''),
    { scale: high / 100 },
  );

/** Whole, as it lies on a stall. */
const melon = (high: number) =>
  place(
    disc(0, -50, 62, '#3E8A4A', 50) +
      [-38, -14, 14, 38]
        .map(x =>
          line(`M${x} ${-50 - 44 * Math.cos(x / 40)}Q${x * 1.3} -50 ${x} ${-50 + 44 * Math.cos(x / 40)}`, '#265E34', 9),
        )
        .join(''),
    { scale: high / 100 },
  );

/**
 * These words make the ground green and also steep, even if nothing says "down". A car park is
 * kept out by the lookbehind.
 */
const GREEN = /\b(?:hill\w*|slope|meadow|field|mountain\w*|(?<!car )park|grass\w*)\b/;

/** Grass or stones that go down to the right, and pass. */
function slopeOf(sink: number, ran: number, isGreen: boolean) {
  const [ground, mark] = isGreen ? ['#7DB455', '#5E9440'] : ['#A99A92', '#8A7B76'];
  const far = 2600;
  return (
    fill(`M${-far} ${-far * sink - 70}L${far} ${far * sink - 70}V2600H${-far}Z`, ground) +
    line(`M${-far} ${-far * sink - 70}L${far} ${far * sink - 70}`, mark, 12) +
    many(46, 9, ({ between }, i) => {
      // % keeps the minus sign, so 2600 is added and the remainder taken again. A mark at 100 with
      // ran at 768 gives -668, then 1932, and ends at 632: it has left on one side and come back
      // on the other.
      const x = ((((between(0, 2600) - ran) % 2600) + 2600) % 2600) - 1300;
      const y = x * sink + between(-40, 620);
      return isGreen
        ? line(`M${x} ${y}l-10 -26M${x + 8} ${y}v-32M${x + 16} ${y}l10 -24`, mark, 5)
        : line(`M${x} ${y}l${50 + (i % 3) * 14} ${(50 + (i % 3) * 14) * sink}`, mark, 8);
    })
  );
}

export function rolling(scene: Scene): Shown {
  const { by, to, what, beat, from, time, seconds } = scene;
  const told = (beat.told ?? '').toLowerCase();
  const clock = clockOf(scene);
  const isGreen = GREEN.test(told);
  const isSteep = isGreen || /\b(?:down|downhill|steep)\b/.test(told);
  const sink = isSteep ? 0.2 : 0;
  const one = what ?? by[0]!;
  const thing =
    thingFor(one.noun === 'wheel' ? 'tire' : one.noun === 'board' ? 'skateboard' : '')?.thing ??
    one.thing ??
    thingFor('ball')!.thing;
  const isCheese = one.noun === 'cheese';
  const isBig = /\b(?:big|huge|giant|enormous|large)\b/.test(one.told) || isCheese;
  const { box } = drawnOf(thing);
  const isMany = told.includes(`${one.noun}s`);
  // The least of three, so the width can win over the minimum: a small square thing gets 120, but
  // one four times as wide as it is high gets 85, which keeps it to 340 across.
  const high = Math.min(isMany ? 130 : 330, Math.max(isBig ? 210 : 120, one.tall), (340 * box.height) / box.width);
  const isWheeled = ON_WHEELS.test(`${one.noun} ${thing.name}`);
  // Without what, the thing is by[0] itself and mustn't run after itself. If nobody is left a
  // passerby does, so team[0] can be counted on below.
  const runners = by.filter(each => each !== one);
  const team: readonly Player[] = runners.length ? runners : [passerby(2)];
  const source = to[0];
  // Whoever fell off it stays there, and looks after it.
  const isThrown =
    !source && /skateboard|scooter|bicycle/.test(thing.name) && /\b(?:falls?|fell|slips?|trips?|crashes)\b/.test(told);
  const wide = isUpright(scene) ? 1 : 1.35;
  // It sits there, tips over, and is gone.
  const [tips, drops, flees] = [from(0.06, 0.16), from(0.14, 0.28), from(0.3, 0.96)];
  const isCaught = CATCHES.test(told);
  const caught = isCaught ? from(0.8, 0.9) : 0;
  // Stays 0 until time 0.2. With 4 seconds, time 0.5 gives 0.3 * 4 * 640 = 768. If it's caught
  // this holds from 0.86 on, and the turning and the ground stop with it.
  const rolled = Math.max(0, Math.min(time, isCaught ? 0.86 : 1) - 0.2) * seconds * 640;
  const scale = source
    ? Math.min(1.3, 430 / source.tall, (source.wide > source.tall * 1.4 ? 620 : 460) / source.wide)
    : 1;
  const left = source ? -370 * wide + (source.wide * scale) / 2 : -210 * wide;
  const top = source
    ? source.tall * scale * (/stall|stand|market/.test(`${source.noun}${source.name}`) ? 0.5 : 0.8)
    : 0;
  const owner = team[0]!;
  // With a source it starts up on that, right of the middle. Without one it's beside the owner: on
  // the ground if it has wheels or is over 250 high, otherwise at 0.46 of their height, in their
  // hands.
  const start: Point = source
    ? [left + source.wide * scale * 0.3, left * sink - top]
    : [left + (isWheeled ? 170 : 96), left * sink - (isWheeled || high > 250 ? 0 : owner.tall * 0.46)];
  // drops is full at 0.28 and flees begins at 0.3, so it has landed before it runs ahead, without
  // a jump between the two.
  const x = mix(start[0] + 50 * tips, mix(start[0] + 130, (isCaught ? 130 : 255) * wide, flees), drops);
  const hop = 90 * Math.abs(Math.sin(clock * 4.6)) * (drops >= 1 ? 1 - caught : 0) * (high > 250 ? 0.15 : 1);
  // drops squared makes the fall slow at first and then faster, down to the ground at this x.
  const y = mix(start[1], x * sink + 30, drops ** 2) - hop;
  // On wheels it tilts with the hill, about 11 degrees at sink 0.2, as 57 turns radians into
  // degrees, and rattles a little. Anything else rolls without slipping: at 120 high it goes round
  // once in about 377.
  const turn = isWheeled
    ? Math.atan(sink) * 57 + 4 * Math.sin(clock * 13) * drops
    : 30 * tips + (rolled / (high * Math.PI)) * 360;
  const drawn = isCheese ? cheese(high) : one.noun === 'watermelon' ? melon(high) : propOf(thing, high);
  // The inner place lowers the drawing by half its height, so that it turns about its middle and
  // not its foot; the outer one lifts it back. dx * sink keeps those beside it on the slope.
  const put = (dx: number, dy: number, more: number) =>
    place(place(drawn, { y: high / 2 }), { x: x + dx, y: y + dx * sink + dy - high / 2, turn: turn + more });
  const all = isMany
    ? times(5, i => put((i - 2.6) * 74 * drops, -60 * Math.abs(Math.sin(clock * 5 + i * 1.7)) * drops + i * 9, i * 70))
    : '';
  // Whoever fell off stays where they are, so the ground has to stand still too.
  const passed = isThrown ? 0 : rolled;
  const away = Math.max(0, rolled - 60);
  const begins = from(0.24, 0.42);
  const running = team.slice(0, 4).map((each, i) => {
    const size = each.isPerson ? 1 : seenAs(each, 230, 460);
    const isOwner = !source && i === 0;
    const at = mix(
      isOwner ? left : left - (source ? 20 : 110) - i * 130,
      (isCaught ? -20 : -130) * wide - i * 125,
      begins,
    );
    // Whoever sells or carries it stands behind that first.
    const ground = at * sink + mix(source ? -50 : 34, 34, begins) + i * 16;
    if (isThrown && i === 0 && each.isPerson)
      return each.draw({
        x: left + 40,
        y: left * sink + 30,
        isAloft: true,
        pose:
          tips < 0.5
            ? { face: 'glad', gaze: 0.9, lean: 8 }
            : { ...postures.sit(), isAloft: true, face: 'shocked', gaze: 0.9, lean: -8 * (1 - drops) },
        hands: drops > 0.6 ? [undefined, [left + 260, left * sink - 260]] : undefined,
      });
    if (begins <= 0)
      return each.draw({
        x: at,
        y: ground,
        scale: size,
        hands:
          isOwner && !isMany && high <= 250 && each.isPerson && tips < 0.5
            ? [
                [x, y - high * 0.4],
                [x, y - 12],
              ]
            : undefined,
        pose: { face: tips > 0.3 ? 'shocked' : 'calm', gaze: 0.9 },
      });
    const hand: Point = [at + 190, ground - each.tall * (isCaught && caught > 0.3 ? 0.4 : 0.8)];
    const pose = {
      face: caught > 0.5 ? ('cheer' as const) : i % 2 ? ('shocked' as const) : ('shout' as const),
      gaze: 0.9,
    };
    // From here the thing is in this hand, and the return below leaves out the loose one at the
    // same 0.6. Change both together, or it shows twice or not at all.
    if (caught > 0.6 && i === 0 && each.isPerson)
      return each.draw({ x: at, y: ground, scale: size, holds: [undefined, held(thing)], pose });
    return going(
      each,
      { x: at, y: ground, scale: size, hands: each.isPerson ? [hand, undefined] : undefined },
      rolled + i * 90,
      true,
      pose,
    ).drawing;
  });
  // Turned round so that the first of the team is drawn last, over the others.
  const people = running.reverse().join('');
  // Until begins reaches 0.2 the people are drawn before the source and so stand behind it; then
  // they come out in front.
  return shown(
    scene,
    (isSteep ? slopeOf(sink, passed, isGreen) : '') +
      (begins < 0.2 ? people : '') +
      (source ? source.draw({ x: left - away, y: (left - away) * sink, scale, turn: isSteep ? 4 : 0 }) : '') +
      rush(clock, x - 60, y - 10, drops >= 1 ? 1 - caught : 0, high) +
      (begins < 0.2 ? '' : people) +
      (caught > 0.6 && team[0]!.isPerson ? '' : all || put(0, 0, 0)) +
      puffs(clock, x - 40, x * sink + 30, drops >= 1 ? 1 - caught : 0, { far: 120, size: 20 }),
    { left: -390 * wide, right: 400 * wide, top: -640, low: 130 },
    { passed },
  );
}
