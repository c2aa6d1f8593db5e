/*
 * Draws two scenes of people who share something: a pair under an umbrella, and up to three on a
 * bench with music, a thing, a visitor or a flock of animals around them. The told words choose
 * the variant, and stretches of the scene bring people together, let visitors arrive and change
 * the faces. Positions of heads are worked out before whatever depends on them, such as the
 * umbrella, the cords and the animals that perch there. Each scene ends by joining its pieces from
 * back to front.
 */
import { disc, fill, line, many, mix, type Point, place, times } from '../../kit';
import { postures } from '../../postures';
import { type Player, propOf, type Scene, type Shown } from '../../stage';
import { close } from '../beasts/sitter';
import { clockOf, going, isUpright, loveHeart, seenAs, shown } from '../kit';
import { umbrella } from './umbrella';

/** Two who share something: an umbrella, a bench, a pair of headphones. */

const DROPS = (clock: number, x: number, from: number, till: number) =>
  times(5, i => {
    // The square makes a drop start slowly and fall faster: halfway through its cycle it has gone
    // a quarter of the way.
    const own = (clock * 1.5 + i / 5) % 1;
    return disc(x + 12 * Math.sin(i * 3), mix(from, till, own ** 2), 6, '#BFE6FA', 11);
  });

/** It rains everywhere but there. */
const shower = (clock: number, top: number) =>
  many(90, 6, ({ between }) => {
    // Each streak has its own place and its own lateness, and falls from -1150 to 80 before it
    // begins again.
    const [x, late] = [between(-620, 620), between(0, 1)];
    const y = -1150 + 1230 * ((clock * 1.5 + late) % 1);
    // Within 296 of the middle the rain ends 190 above the heads, which leaves the dry space under
    // the umbrella.
    return Math.abs(x) < 296 && y > top - 190 ? '' : line(`M${x} ${y}l-12 52`, '#D8ECF8', 5, { opacity: 0.62 });
  }) +
  times(9, i => {
    // Rings on the ground grow from 8 to 34 and fade; they start 120 from the middle, so none lies
    // between the two.
    const own = (clock * 1.8 + i * 0.31) % 1;
    return disc((i % 2 ? 1 : -1) * (120 + ((i * 97) % 330)), 40 + (i % 3) * 22, 8 + 26 * own, 'none', 2 + 6 * own, {
      stroke: '#D8ECF8',
      strokeWidth: 4,
      opacity: 0.7 * (1 - own),
    });
  });

/** Close together, under what keeps the rain away, or nearly. */
export function sheltering(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // The first two of both groups are used. There may be only one, and everything about the second
  // must allow for that.
  const [one, other] = [...by, ...to] as [Player, Player | undefined];
  const isBroken = /\b(?:broken|torn|ripped|ruined|inside[- ]out|holes?|leak\w*|tiny)\b/.test(told);
  const isKiss = /\bkiss\w*/.test(told);
  const near = isKiss ? from(0.1, 0.4) : from(0.1, 0.5) * 0.6;
  // The laughter pauses for a third of each wave, so the faces change now and then.
  const laughs = /\b(?:laugh\w*|giggl\w*)\b/.test(told) && Math.sin(clock * 1.3) > -0.5;
  // True when the words name no weather; only then is the shower drawn here.
  const isWet = !/\b(?:rain\w*|snow\w*|sun\w*|parasol|beach|storm)\b/i.test(told);
  // "I'm way taller"
  const taller = /\b(?:i['’]?m|i am|he['’]?s|he is) (?:\p{L}+ ){0,3}taller\b/u.test(told)
    ? 1
    : /\btaller\b/.test(told)
      ? 1.04
      : 1;
  // Words such as "he is a lot taller" leave the first at 1 and draw the second at 0.82. A mere
  // "taller" elsewhere draws the first at 1.04 and the second at full size.
  const small = taller === 1 && /\btaller\b/.test(told) ? 0.82 : 1;
  // A kiss brings each of them to 62 from the middle. Otherwise the approach stops at 0.6 of the
  // way, at 130 - 38 * 0.6, which is about 107.
  const gap = mix(130, isKiss ? 62 : 92, near);
  const kiss = isKiss ? from(0.36, 0.46) : 0;
  const tone = what?.thing?.colour ?? '#E0403C';
  // "Over a girl, and gets completely wet himself"
  const isHers =
    Boolean(other) && !isKiss && /\b(?:gets?|getting|is) (?:\p{L}+ ){0,2}(?:wet|soaked|drenched)\b/iu.test(told);
  // Two who are both no people cannot hold an umbrella with hands, so they are drawn together by
  // close, and the method ends with an umbrella above them.
  const pets = other && !one.isPerson && !other.isPerson && close(one, other, clock);
  if (pets)
    return shown(
      scene,
      place(umbrella(tone, isBroken, clock), {
        x: 0,
        y: -pets.high - 10,
        scale: 1.08,
        turn: 3 * Math.sin(clock * 1.4),
      }) + pets.drawing,
      { left: isUpright(scene) ? -340 : -480, right: isUpright(scene) ? 340 : 480, top: -pets.high - 470, low: 60 },
    );
  // Height of the head at a given scale, negative because up is negative. Hands, umbrella, drops
  // and hearts all hang on it, so a change of size moves them along.
  const heads = (each: Player, size: number) => -each.tall * size * 0.88;
  // The hand on the umbrella follows its handle: near -6 when it is between them, and near the
  // other's place when it is held over the other alone.
  const left = one.draw({
    x: -gap,
    y: 30,
    scale: taller,
    hands: other
      ? [
          // The arm that holds it is behind them, and on nobody's face.
          isHers ? [gap - 14, heads(one, taller) + 60] : [-6, heads(one, taller) + 40],
          [mix(-20, 60, near), heads(other, small) + 150],
        ]
      : [undefined, [-gap + 70, heads(one, 1) + 40]],
    pose: {
      gaze: 0.9,
      nod: 5 + 8 * kiss * (small < 1 ? 1 : 0.3),
      lean: 6 * near + 1.6 * Math.sin(clock * 1.7),
      face: kiss > 0.3 ? 'kiss' : laughs ? 'laugh' : 'love',
    },
  });
  // For the kiss the second rises by 16, and if drawn smaller also tips the head up while the
  // first bends down further.
  const right =
    other?.draw({
      x: gap,
      y: 30 - 16 * kiss,
      scale: small,
      flip: true,
      hands: [
        [-gap + 20, heads(other, small) + 130],
        [-gap + 60, heads(other, small) + 190],
      ],
      pose: {
        gaze: 0.9,
        nod: small < 1 ? -14 * near : 3,
        lean: 6 * near - 1.6 * Math.sin(clock * 1.7),
        face: kiss > 0.3 ? 'kiss' : laughs ? 'laugh' : 'tender',
      },
    }) ?? '';
  // The smaller number is the higher head, so the umbrella clears the taller of the two. The 0 for
  // a missing second never wins, as heads are negative.
  const top = Math.min(heads(one, taller), other ? heads(other, small) : 0);
  // Hearts wait until the kiss is nearly complete, then rise a third of a cycle apart.
  const heart =
    kiss > 0.8
      ? times(3, i => {
          const own = (clock * 0.4 + i / 3) % 1;
          return loveHeart(own, {
            x: (i - 1) * 130 + 20 * Math.sin(own * 8),
            y: top - 20 - 260 * own,
            scale: 1.1 + own * 0.5,
          });
        })
      : '';
  // The umbrella is painted over the second and under the first. When only the second is
  // sheltered, it is smaller and moved aside, and drops fall on the first.
  return shown(
    scene,
    right +
      place(umbrella(tone, isBroken, clock), {
        x: isHers ? gap + 30 : -4,
        y: top + 40,
        turn: 3 * Math.sin(clock * 1.4),
        scale: isHers ? 0.72 : 1,
      }) +
      left +
      (isHers
        ? DROPS(clock, -gap - 30, top - 320, top + 10) +
          DROPS(clock + 0.3, -gap + 40, top - 320, top + 30) +
          DROPS(clock + 0.7, -gap, top - 320, top)
        : '') +
      (isBroken ? DROPS(clock, 30, top - 240, top + 10) + DROPS(clock + 0.4, -110, top - 260, top + 40) : '') +
      heart +
      (isWet ? shower(clock, top) : ''),
    { left: isUpright(scene) ? -300 : -480, right: isUpright(scene) ? 300 : 480, top: top - 350, low: 60 },
  );
}

/**
 * The width is half of the bench, which runs from -wide to wide. Three slats, 46 apart, make the
 * back.
 */
export const bench = (wide: number) =>
  [-1, 1]
    .map(
      side =>
        line(`M${side * (wide - 40)} 10V-330`, '#3E4454', 16) +
        line(`M${side * (wide - 40)} -150L${side * (wide - 40)} 20`, '#2E3340', 20),
    )
    .join('') +
  times(3, i => fill(`M${-wide} ${-338 + i * 46}H${wide}V${-306 + i * 46}H${-wide}Z`, i % 2 ? '#A86E3E' : '#B87C48'));
/**
 * Also takes half the width, and reaches 10 further on each side than the back.
 */
export const seat = (wide: number) =>
  fill(`M${-wide - 10} -166H${wide + 10}V-134H${-wide - 10}Z`, '#C88A52') +
  fill(`M${-wide - 10} -134H${wide + 10}V-122H${-wide - 10}Z`, '#8A5A34');

/**
 * Matches whole words in small letters, so "beat" means music here and "beats" does not.
 */
const MUSIC = /\b(?:headphones?|earphones?|earbuds?|music|beat|song|walkman|radio)\b/;
/** On a bench, with what they have between them; and whoever comes to it. */
export function benching(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const sitters = by.slice(0, 3);
  // Half the width: 180 for one sitter, 240 for two, 360 for three.
  const wide = Math.max(180, 120 * sitters.length);
  const isMusic = MUSIC.test(told);
  const cries = /\b(?:cr(?:y|ies|ying)|weep\w*|sob\w*)\b/.test(told);
  const gap = sitters.length > 2 ? 160 : 196;
  const hasFriend = to.some(one => one.isPerson);
  // Centred on the bench, and moved 90 to the left when a person comes, who needs the right side.
  // Two sitters are at -98 and 98, or at -188 and 8.
  const xs = sitters.map((_, i) => (i - (sitters.length - 1) / 2) * gap - (hasFriend ? 90 : 0));
  const beats = Math.sin(clock * 5.4);
  const thing = what?.thing;
  const middle: Point = sitters.length === 1 ? [78, -268] : [0, -300];
  // Begins after a visitor has arrived at 0.46, so the faces brighten because of what was brought.
  const joy = from(0.55, 0.68);
  // Filled while the sitters are drawn below; the cords and the animals read it, so they must come
  // after.
  const heads: Point[] = [];
  const people = sitters.map((one, i) => {
    const x = xs[i]!;
    const flip = x > 10;
    const high = one.isPerson ? 1 : seenAs(one, 260, 380);
    // Hands go to the shared thing only if there is neither music nor a visitor. Of two sitters
    // each reaches 66 inwards, to 32 from the middle; three leave it alone.
    const reach: Point | undefined =
      thing && !isMusic && !hasFriend
        ? sitters.length === 1
          ? [middle[0] + 20, middle[1] + 10]
          : sitters.length === 2
            ? [x + (flip ? -66 : 66), -318]
            : undefined
        : undefined;
    // A single sitter with company moves a hand to and fro as if scattering food, and this takes
    // the place of reaching for the thing.
    const feeds = to.length > 0 && sitters.length === 1;
    const seen = one.act({
      x,
      y: one.isPerson ? -176 : -160,
      flip,
      scale: high,
      isAloft: true,
      hands: feeds ? [[x + 130 + 30 * beats, -280 + 20 * beats], undefined] : reach && [reach, undefined],
      pose: {
        isAloft: true,
        legs: postures.sit().legs,
        arms: postures.sit().arms,
        gaze: 0.5 + 0.3 * Math.sin(clock * 0.9 + i),
        nod: isMusic ? 4 + 11 * Math.max(0, beats) : 3 * Math.sin(clock * 1.6 + i),
        lean: isMusic ? 3 * beats : 2,
        face: isMusic
          ? joy > 0.3
            ? 'laugh'
            : Math.sin(clock) > 0
              ? 'shut'
              : 'glad'
          : cries
            ? joy > 0.4 && hasFriend
              ? 'tender'
              : 'sobbing'
            : joy > 0.4
              ? 'laugh'
              : 'glad',
      },
    });
    heads.push(seen.head);
    return seen.drawing;
  });
  const box: Point = [0, -210];
  // The ear is put on the side towards the middle, and the cords of all sitters end at the one
  // player, so they seem to share it.
  const cord = (at: Point, i: number) => {
    const side = xs[i]! > 0 ? -1 : 1;
    const ear: Point = [at[0] + side * 34, at[1] + 6];
    return (
      disc(ear[0], ear[1], 15, '#2A2C38') +
      disc(ear[0], ear[1], 8, '#E8485E') +
      line(`M${ear[0]} ${ear[1]}Q${ear[0] + side * 10} ${box[1] - 30} ${box[0]} ${box[1]}`, '#F4F4F8', 7)
    );
  };
  const notes = times(4, i => {
    const own = (clock * 0.42 + i / 4) % 1;
    return place(
      line('M0 0V-34L20 -42V-8', '#FFFFFF', 6, { opacity: 1 - own }) +
        disc(-7, 0, 9, '#FFFFFF', 7, { opacity: 1 - own }) +
        disc(13, -8, 9, '#FFFFFF', 7, { opacity: 1 - own }),
      {
        x: (i - 1.5) * 110 + 24 * Math.sin(own * 9),
        y: -560 - 190 * own,
        scale: 1.2,
        turn: 12 * Math.sin(own * 8 + i),
      },
    );
  });
  const sound = isMusic
    ? heads.map(cord).join('') +
      place(
        fill('M-26 -40H26V40H-26Z', '#3A6ED8') + fill('M-19 -32H19V6H-19Z', '#BFE0F6') + disc(0, 22, 10, '#F4F4F8'),
        { x: box[0], y: box[1] + 20 },
      ) +
      notes
    : '';
  // The size is kept between 96 and 150, so that even a large thing fits among them.
  const shared =
    thing && !isMusic && !hasFriend
      ? place(propOf(thing, Math.min(150, Math.max(96, what!.tall))), { x: middle[0], y: middle[1] + 30 })
      : '';
  // Somebody comes, and gives them what they have.
  const [friend] = to.filter(one => one.isPerson);
  const comes = from(0.22, 0.46);
  const own = isUpright(scene) ? 185 : 210;
  // The visitor walks in from 900 and, once there, stands with a hand held out. The thing travels
  // over the same stretch and ends at x 104 before the visitor, where that hand is.
  const giver = friend
    ? (comes < 1
        ? going(friend, { x: mix(900, own, comes), y: 40, flip: true }, clock * 260, false, { face: 'worry' }).drawing
        : friend.draw({
            x: own,
            y: 40,
            flip: true,
            hands: [[own - 104, -friend.tall * 0.7 - 20], undefined],
            pose: { face: joy > 0.3 ? 'laugh' : 'tender', gaze: 0.8 },
          })) +
      (thing
        ? place(propOf(thing, thing.name === 'balloon' ? 260 : 110), {
            x: mix(780, own - 104, comes),
            y: -friend.tall * 0.7 + 10,
          })
        : '')
    : '';
  // More and more of them come, and in the end they sit everywhere.
  const guests = to.filter(one => !one.isPerson);
  // Within this method the name hides the imported drawing helper, which cannot be called here.
  const many = /\b(?:too many|hundreds|thousands|everywhere|swarm\w*|covered|more and more|dozens)\b/.test(told);
  const leaves = /\b(?:fl(?:y|ies|ying) (?:away|off|up)|takes? off|r(?:ise|ises|ising) up)\b/.test(told);
  // The guests are repeated in turn until there are enough: two of them make a flock of at least
  // five, or of 17 when the words tell of many or of flying off.
  const flock = guests.length
    ? times(many || leaves ? 17 : Math.max(5, guests.length), i => {
        const one = guests[i % guests.length]!;
        // Each comes a little after the one before. If they are to fly off, they are there from
        // the start instead.
        const late = leaves ? 1 : from(0.05 + (i / 17) * (many ? 0.6 : 0.3), 0.2 + (i / 17) * (many ? 0.62 : 0.34));
        // They leave 0.014 apart, so the flock lifts off as a ripple that begins at 0.4.
        const gone = leaves ? from(0.4 + i * 0.014, 0.62 + i * 0.014) : 0;
        if (late <= 0) return '';
        const size = seenAs(one, 92, 200);
        // The first six stay on the ground, alternating left and right at 150, 240 and 330. The
        // next eleven get places on the first sitter's head, about the first sitter and on the
        // bench. A flock that will leave stands on the ground altogether.
        const on = leaves
          ? ([(i % 2 ? 1 : -1) * (96 + 30 * Math.floor(i / 2)), 74 - (i % 4) * 30] as const)
          : i >= 6
            ? (
                [
                  [heads[0]![0], heads[0]![1] - 62],
                  [xs[0]! - 90, -338],
                  [xs[0]! + 100, -338],
                  [wide - 30, -338],
                  [40 - wide, -338],
                  [xs[0]! + 60, -210],
                  [-wide + 40, -166],
                  [wide - 60, -166],
                  [xs[0]! - 120, -470],
                  [xs[0]! + 130, -400],
                  [xs[0]! + 30, -176],
                ] as const
              )[(i - 6) % 11]!
            : ([(i % 2 ? 1 : -1) * (150 + 90 * Math.floor(i / 2)), 60 - (i % 3) * 26] as const);
        const x = mix(on[0] + (i % 2 ? 700 : -700), on[0], late);
        // All at once, and around whoever has fed them.
        const round = clock * (0.9 + (i % 3) * 0.16) + i * 1.9;
        // The rings are 130 to 286 wide and lie at five heights, so that the circling animals
        // spread out.
        const sky: Point = [(130 + (i % 4) * 52) * Math.cos(round), -560 - (i % 5) * 44 + 70 * Math.sin(round * 1.3)];
        // Landed and not yet leaving. Only then do some of them hop, and the running gait stops.
        const isOn = late >= 1 && gone <= 0;
        return one.draw({
          x: mix(x, sky[0], gone),
          y:
            mix(mix(-900, on[1], late), sky[1], gone) -
            (isOn && i % 3 === 0 ? 8 * Math.abs(Math.sin(clock * 6 + i)) : 0),
          scale: size,
          flip: gone > 0 ? Math.sin(round) > 0 : on[0] > 0 === isOn,
          isAloft: (i >= 6 && !leaves) || !isOn,
          as: isOn ? {} : { gait: 'run', phase: (clock * 2.4 + i * 0.2) % 1 },
        });
      })
    : '';
  // The bench comes first and the visitor last, in front of all. The picture reaches higher for
  // notes or a flock, and highest when the flock flies off.
  return shown(scene, bench(wide) + seat(wide) + people.join('') + sound + shared + flock + giver, {
    left: isUpright(scene) ? -Math.max(270, wide + 30) : -460,
    right: isUpright(scene) ? Math.max(270, wide + 30) : 460,
    top: leaves && flock ? -820 : isMusic || flock ? -690 : -570,
    low: 80,
  });
}
