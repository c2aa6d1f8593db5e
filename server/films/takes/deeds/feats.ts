/*
 * Plays feats done with things, and a few things that act by themselves, such as a ringing phone
 * or a book that leafs through its pages. The table at the end pairs each deed with conditions and
 * a staging, and the stagings rely on those conditions when they read `by[0]!` or `what!` without
 * a check. Some draw whole figures and return a drawing with its view, while others draw a close
 * picture through `insert`. Two deeds join a wide staging and a near one with `twice`. Motion is
 * reckoned from the scene's time alone, so nothing is remembered between moments.
 */
import { place } from '../../../../art/lib/svg';
import type { Thing, ThingName } from '../../../../art/things/drawn';
import { drawnOf } from '../drawn';
import { handWith } from '../hands';
import { held } from '../holding';
import { handOf, holdOf, inHand, insert, large, tabletop, twice } from '../insert';
import { disc, fill, flame, line, many, mix, type Point, rect, shine, sway, times, under } from '../kit';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';
import { dropped } from './passing';

/** What is held up, pulled, knocked over, and kept in the air. */

const thing = (name: string) => ({ name: name as ThingName }) satisfies Thing;
/**
 * Both `raising` and `raised` count on this: they read the first person and the thing unchecked.
 */
const hasIt = ({ by, what }: Scene) => by[0]?.isPerson === true && what?.thing !== undefined && what.high < 1.2;
const isBurnt = ({ beat }: Pick<Scene, 'beat'>) => /\b(?:burn|set fire|torch)/.test(beat.told ?? '');

/** Up it goes, for everybody to see. */
function raising({ by, what, from, time, beat }: Scene): Shown {
  const one = by[0]!;
  const k = one.high;
  // Merely holding, carrying or having something keeps it at the chest, and so does burning it,
  // unless the words also say up, high or over. "Holds a lamp" ends at 300 above the ground,
  // "holds up a lamp" at 470.
  const isUp =
    (!isBurnt({ beat }) && !/\b(?:holds?|carr(?:y|ies)|has)\b/.test(beat.told ?? '')) ||
    /\b(?:up|high|over)\b/.test(beat.told ?? '');
  const up = from(0.1, 0.45);
  const hand: Point = isUp ? [mix(80, 96, up) * k, mix(-210, -470, up) * k] : [84 * k, mix(-230, -300, up) * k];
  // A short flash with its peak at 0.55, gone by a seventh to either side. At 0.6 it is 1 - 0.05 *
  // 7 = 0.65 of its full size.
  const glint = Math.max(0, 1 - Math.abs(time - 0.55) * 7);
  return {
    drawing:
      one.draw({
        hands: [isUp ? undefined : [hand[0] + 20, hand[1] + 16], hand],
        holds: [undefined, held(what!, { turn: mix(60, 6, up), size: 1.25 })],
        pose: {
          lean: -3 * up,
          nod: -7 * up,
          gaze: 0.5,
          face: /\b(?:gun|knife|dagger|sword|axe)\b/.test(what!.name) ? 'stern' : 'proud',
        },
      }) + shine(hand[0], hand[1] - 90 * k, isUp ? 330 * glint : 0, '#FFFFFF', 0.9),
    view: { x: 30, y: (isUp ? -370 : -330) * k, zoom: mix(1.25, 1.5, from(0, 1)) / Math.max(0.65, k) },
    isAlone: true,
  };
}
/** In their hand, from near by; what they burn is eaten by the fire. */
function raised(scene: Scene): Shown {
  const { by, what, from, time } = scene;
  // Zero stands both for something that doesn't burn and for a fire not yet lit, so the flames and
  // the orange glow stay away until 0.1.
  const burnt = isBurnt(scene) ? from(0.1, 0.95) : 0;
  const { foot, scale } = holdOf(what!.thing!);
  const { box } = drawnOf(what!.thing!);
  // The 50 here and the 110 in the height of the flames repeat where the hand is placed. Move one
  // without the other and the fire leaves the thing. The five flames stand evenly over its width
  // and sink from its top toward its foot as it burns.
  const [left, wide] = [50 + foot[0] - (box.width * scale) / 2, box.width * scale];
  return insert(
    scene,
    shine(-40, -80, 560, burnt ? '#FF9A3A' : '#FFF2C4', 0.45) +
      place(inHand(by[0]!, what!.thing!), { x: 50, y: 110 + 8 * sway(time, 1.5), turn: 2 * sway(time, 1) }) +
      (burnt
        ? times(5, i =>
            place(flame(time, i / 5), {
              x: left + ((i + 0.5) / 5) * wide,
              y: 110 + foot[1] - box.height * scale * mix(0.9, 0.1, burnt),
              scale: 0.35 + 0.55 * burnt,
            }),
          )
        : ''),
  );
}

/** Paw after paw, until it lies on the floor. */
function shoving({ by, to, what, from, time }: Scene): Shown {
  const beast = by[0]!;
  // `fallen` makes the same choice, and the two must agree, or another thing would hit the floor
  // than the one pushed.
  const given = to.find(one => one.high < 0.6) ?? what!;
  const push = from(0.15, 0.5);
  // Starts at 0.52, just after the push has ended, and is squared so that the fall gathers speed:
  // at 0.67 half of its time is over, but only a quarter of the way is done.
  const fall = Math.min(1, Math.max(0, (time - 0.52) / 0.3)) ** 2;
  const edge = 190;
  // Tiny things are enlarged to a height of 110, and below the animal to one of 210, so that both
  // can be made out on the same table.
  const size = Math.max(1, 110 / given.tall);
  const tall = given.tall * size;
  const scale = Math.max(1, 210 / beast.tall);
  // Ends at 216, past the table's right end at 200, so that the thing has a reason to tip over.
  const x = mix(70, edge + 26, push);
  // The paw is fixed to the thing's near side and moves along with `x`. The leg is then drawn as a
  // curve from the animal's body to this point.
  const paw: Point = [x - given.wide * size * 0.5 - 4, -300 - tall * 0.45];
  const from1: Point = [-60 + beast.wide * scale * 0.12, -300 - beast.tall * scale * 0.34];
  const coat = beast.thing?.colour ?? '#E08A3E';
  return {
    drawing:
      rect(-420, -300, 620, 24, '#A8703E', 6) +
      rect(-390, -276, 22, 276, '#8A5632') +
      rect(150, -276, 22, 276, '#8A5632') +
      beast.draw({ x: -90, y: -300, scale, isAloft: true }) +
      (beast.isPerson
        ? ''
        : line(`M${from1[0]} ${from1[1]}Q${mix(from1[0], paw[0], 0.5)} ${paw[1] - 40} ${paw[0]} ${paw[1]}`, coat, 32) +
          disc(paw[0], paw[1], 19, '#FFF4E4')) +
      given.draw({
        x: fall > 0 ? edge + 40 + 60 * fall : x,
        y: mix(-300, -10, fall),
        scale: size,
        turn: 12 * push + 130 * fall,
        isAloft: true,
      }),
    view: { x: 30, y: mix(-330, -210, fall), zoom: 1.45 },
    isAlone: true,
  };
}
/**
 * `dropped` is given the thing as `what`, wherever the scene had it.
 */
const fallen = (scene: Scene) => dropped({ ...scene, what: scene.to.find(one => one.high < 0.6) ?? scene.what });

/** Round and round, higher than their head. */
function juggling(scene: Scene): Shown {
  const { by, to, what, time, seconds } = scene;
  // People in `to` are left out, since they are not what gets thrown. With no thing left, a ball
  // is used.
  const all = [...to, ...(what ? [what] : [])].filter(one => !one.isPerson);
  const kind = all[0]?.thing ?? thing('ball');
  // Between three and six are in the air even when the scene names a single one.
  const count = Math.max(3, Math.min(6, all.length));
  const people = by.slice(0, 4);
  // Several people each keep one thing flying high above them, while a single one juggles the
  // whole round.
  const isThrown = people.length > 1;
  const apart = 270;
  return {
    drawing: people
      .map((one, i) => {
        const x = (i - (people.length - 1) / 2) * apart;
        const k = one.high;
        // The 0.13 shifts each person a little, so that a row of them doesn't move as one.
        const beat = time * seconds * 1.1 + i * 0.13;
        const hands: [Point, Point] = [
          [x + 100, (-280 - 26 * Math.sin(beat * 6.283 * 1.5)) * k],
          [x - 88, (-280 + 26 * Math.sin(beat * 6.283 * 1.5)) * k],
        ];
        const flying = isThrown
          ? place(place(propOf(kind, 92), { y: 46 }), {
              x: x + 20 * sway(beat),
              y: -430 * k - 300 * Math.abs(Math.sin(beat * 2.2)),
              turn: 260 * beat,
            })
          : times(count, n => {
              // The round is split in two: for 0.72 of it a thing flies in an arc from the second
              // hand to the first, and for the rest it passes back low between them. At 0.36 it is
              // halfway through the flight and at the top of the arc. The things are spaced evenly
              // over the round, so they don't meet.
              const at = (beat * 0.8 + n / count) % 1;
              const isUp = at < 0.72;
              const part = isUp ? at / 0.72 : (at - 0.72) / 0.28;
              const px = isUp ? mix(hands[1][0], hands[0][0], part) : mix(hands[0][0], hands[1][0], part);
              const py = isUp ? hands[0][1] - 30 - 330 * Math.sin(part * Math.PI) : hands[0][1] + 6;
              // The inner shift is half of the size of 84, so that the outer turn spins the thing
              // about its middle.
              return place(place(propOf(kind, 84), { y: 42 }), { x: px, y: py, turn: 300 * at });
            });
        return (
          one.draw({
            x,
            hands: isThrown
              ? [
                  [x + 90, -470 * k],
                  [x - 80, -470 * k],
                ]
              : hands,
            pose: { nod: -9, gaze: 0.2 * sway(beat), face: isThrown ? 'cheer' : 'glad' },
          }) + flying
        );
      })
      .join(''),
    view: { x: 0, y: -370, zoom: people.length > 2 ? 1.05 : 1.25 },
    isAlone: true,
  };
}

/** They lean back, and it comes after them. */
function pulling({ by, to, what, time, seconds }: Scene): Shown {
  const one = by[0]!;
  // What is carried comes before who or what it is done to, and the one pulling is never their own
  // load.
  const load = what ?? to.find(each => each !== one)!;
  const tug = (time * seconds * 0.9) % 1;
  // Each tug moves the land by 60 in the first 0.625 of its time and then rests. After two seconds
  // that is 1.8 tugs: one whole and one already finished, so 120. The count goes up just as `tug`
  // falls back to 0, so the land doesn't jump.
  const gone = (Math.floor(time * seconds * 0.9) + Math.min(1, tug * 1.6)) * 60;
  // The height asks for a size between 0.6 and 1.3, but the width has the last word: a load 600
  // tall and 1200 wide would get 0.6, and is brought down to 0.38 to stay in the picture.
  const scale = Math.min(1.3, Math.max(0.6, 300 / load.tall), 460 / load.wide);
  // Placed so that the rope's far end, at 0.3 of the width from the load's middle, comes to -230
  // whatever the load's size.
  const x = -230 - load.wide * scale * 0.3;
  const hand: Point = [-30, -250 * one.high];
  const strain = Math.min(1, tug * 1.6);
  return {
    drawing:
      line(`M${hand[0]} ${hand[1]}L${x + load.wide * scale * 0.3} ${-load.tall * scale * 0.45}`, '#C89A5A', 11) +
      load.draw({ x, scale }) +
      one.draw({
        x: 70,
        hands: [[hand[0] + 40, hand[1] - 6], hand],
        pose: {
          lean: 16 + 8 * strain,
          legs: [
            [30, -14],
            [-34, -30],
          ],
          gaze: 0.9,
          face: 'squeeze',
        },
      }),
    passed: gone,
    view: { x: -60, y: -250, zoom: 1.25 },
    isAlone: true,
  };
}

/** Out of the water, and it runs off. */
function lifting(scene: Scene): Shown {
  const { by, what, from, time } = scene;
  const up = from(0.1, 0.7);
  // Somebody saved is drawn limp and held by two fists, the second from another helper if there is
  // one. A thing is simply put in one hand.
  const isPerson = what!.isPerson;
  const drawn = isPerson
    ? place(
        what!.draw({
          isAloft: true,
          pose: {
            face: 'shut',
            arms: [
              [30, 40],
              [-30, -40],
            ],
          },
        }),
        { y: 517, scale: 1.9 },
      )
    : '';
  // Starts at 430, well below the water line at 220, and ends above it. The water is drawn later
  // and nearly opaque, so it hides whatever is still under that line.
  const y = mix(430, 60, up);
  return insert(
    scene,
    (isPerson
      ? place(drawn, { y }) +
        place(handWith(handOf(by[0]!), 'fist'), { x: 130, y: y - 120, turn: -24 }) +
        place(handWith(handOf(by[1] ?? by[0]!), 'fist'), { x: -130, y: y - 120, turn: 24, flip: true })
      : place(inHand(by[0]!, what!.thing!), { x: 30, y, turn: -8 })) +
      many(18, 4, ({ between }, i) => {
        // Each drop runs on its own share of the round and fades on the way down. Multiplying by
        // `up` keeps it dry until the lifting has begun.
        const at = (time * 3 + i / 18) % 1;
        return line(`M${between(-150, 150)} ${y + 20 + 260 * at}v22`, '#BFE6FA', 7, { opacity: up * (1 - at) });
      }) +
      rect(-1400, 220, 2800, 1200, '#2E86B8', 0, { opacity: 0.92 }) +
      times(4, i =>
        disc(0, 232 + i * 10, (150 + i * 130) * (0.5 + up * 0.6), 'none', 16 + i * 12, {
          stroke: '#BFE6FA',
          strokeWidth: 6,
          opacity: 0.7 - i * 0.15,
        }),
      ),
  );
}

/** A knot, and two hands that have it open in the end. */
function unknotting(scene: Scene): Shown {
  const { by, from } = scene;
  const part = from(0.15, 0.8);
  const hand = handOf(by[0]!);
  // The hands and the rope's two bends use the same distance, 130 at first and 320 at the end, so
  // the fingers stay on the rope.
  const out = 130 + 190 * part;
  // Scales the heights of the knot's inner points. At 0 they all lie on one level, and the loops
  // have become a straight rope.
  const loop = 1 - part;
  // The same path twice, dark and wide below, lighter and narrower on top, which leaves an edge of
  // 6 on either side.
  const rope = (d: string) => line(d, '#8A6234', 44) + line(d, '#D0A262', 32);
  return insert(
    scene,
    rope(
      `M-900 60Q-420 40 ${-out} 20Q-40 ${-150 * loop} 60 ${-40 * loop}Q120 ${70 * loop} 0 ${90 * loop}Q-110 ${70 * loop} -50 ${-50 * loop}Q40 ${-140 * loop} ${out} 20Q420 40 900 60`,
    ) +
      place(handWith(hand, 'pinch'), { x: out, y: 20, turn: 16 }) +
      place(handWith(hand, 'pinch'), { x: -out, y: 20, turn: -16, flip: true }),
  );
}

/** One after the other comes down. */
function falling(scene: Scene): Shown {
  const { to, by, time, seconds } = scene;
  const from1 = to[0] ?? by[0]!;
  // Height alone decides here: above 1 it stands without a table, and what falls is orange unless
  // the thing has a colour of its own.
  const isTree = from1.high > 1;
  const tone = from1.thing?.colour ?? (isTree ? '#E0902E' : '#D8344E');
  return insert(
    scene,
    (isTree ? '' : tabletop(scene, 190)) +
      place(large(from1, 700, 640), { y: 300 }) +
      many(14, 7, ({ between }, i) => {
        // Each one lets go a ninth of a round after the one before, about 0.26 seconds, and takes
        // some 2.4 seconds to come down. Those whose turn hasn't come are not drawn, and those
        // that have landed stay lying at 290.
        const at = time * seconds * 0.42 - i / 9;
        const part = Math.min(1, Math.max(0, at));
        const x = between(-130, 130) + 60 * Math.sin(part * 7 + i) * (1 - part * 0.4) + between(-160, 160) * part;
        return part > 0
          ? place(fill('M-20 0Q-6 -22 22 -8Q14 16 -20 0Z', tone), {
              x,
              y: mix(-190, 290, part),
              turn: 300 * part + i * 40,
              scale: 1.3,
            })
          : '';
      }),
  );
}

/** By their hands from an edge, with nothing below them. */
function hanging({ by, beat, time, from }: Scene): Shown {
  const one = by[0]!;
  const k = one.high;
  const isOne = beat.pose === 'one';
  const swing = 5 * sway(time, 1.5);
  const top = -600;
  // Only somebody who hangs by one hand slips, by 16 at about half time.
  const slip = isOne ? 16 * from(0.5, 0.6) : 0;
  // Posed before being placed, because where the hand ends up is known only afterwards.
  const seen = one.act({
    hands: [isOne ? undefined : [40 * k, -620 * k], [-40 * k, -640 * k]],
    isAloft: true,
    pose: {
      face: 'scream',
      nod: -6,
      legs: [
        [14 + swing * 2, 30 + swing],
        [-10 + swing * 2, 8 + swing * 2],
      ],
    },
  });
  // Moves the whole figure so that its gripping hand meets the edge. `slip` goes into this and
  // into the fingers drawn over the rock, so hand and fingers slide down together.
  const [x, y] = [26 - seen.near[0], top + 14 + slip - seen.near[1]];
  return {
    drawing:
      place(seen.drawing, { x, y }) +
      fill(
        `M-2600 ${top}H30L64 ${top + 30}L34 ${top + 92}L-60 ${top + 120}L-130 ${top + 400}L-100 ${top + 800}L-230 2600H-2600Z`,
        '#8A7668',
      ) +
      fill(`M-200 ${top + 150}L-130 ${top + 400}L-100 ${top + 800}L-230 2600H-420Z`, '#75645A') +
      fill(
        `M-2600 ${top - 26}H24Q60 ${top - 10} 60 ${top + 24}Q-60 ${top + 44} -220 ${top + 18}T-2600 ${top + 30}Z`,
        '#6FA04C',
      ) +
      rect(4, top - 12 + slip, 50, 40, handOf(one).skin, 18) +
      times(3, i => line(`M${18 + i * 12} ${top + 2 + slip}v18`, '#00000040', 4)) +
      many(8, 3, ({ between }, i) => {
        // The square makes the stones fall faster and faster, and the eighths spread them out in
        // time.
        const at = (time * 2 + i / 8) % 1;
        return disc(between(-40, 60), top + 100 + 900 * at ** 2, between(5, 13), '#6E5C50');
      }),
    view: { x: 60, y: top + 250, zoom: 1.2 },
    isAlone: true,
  };
}

/** It rings, and shakes with it. */
function ringing(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const kind = by[0]!;
  // Rings for 0.85 of every 1.3 seconds. In the pause both the shaking and the arcs are multiplied
  // by 0, so they stop together.
  const on = (time * seconds) % 1.3 < 0.85 ? 1 : 0;
  const shake = on * 7 * Math.sin(time * seconds * 70);
  // `side` is 1 or -1 and mirrors the arcs. They get fainter outwards, from 0.9 to 0.68 and 0.46.
  const arcs = (side: number) =>
    times(3, i =>
      line(
        `M${side * (250 + i * 54)} ${-150 - i * 30}Q${side * (310 + i * 62)} -20 ${side * (250 + i * 54)} ${110 + i * 30}`,
        '#FFF2B0',
        13,
        { opacity: on * (0.9 - i * 0.22) },
      ),
    );
  return insert(
    scene,
    tabletop(scene, 150) +
      under(0, 272, 150) +
      place(large(kind, 420, 440), { x: shake, y: 270, turn: shake }) +
      arcs(1) +
      arcs(-1),
  );
}

/** Somebody is at the other side of it. */
function knocked({ by, time, seconds, from }: Scene): Shown {
  const door = by[0]!;
  // Three half waves go into each round, and the middle one is negative and cut off, which leaves
  // two knocks. The second factor lets them sound for 1.1 of every 1.7 seconds.
  const knock =
    Math.max(0, Math.sin(((time * seconds * 2.2) % 1) * Math.PI * 3)) * ((time * seconds) % 1.7 < 1.1 ? 1 : 0);
  // Makes the door 600 tall whatever its own height, so that the burst of lines at 330 stays on
  // it.
  const scale = 600 / door.tall;
  return {
    drawing:
      door.draw({ x: 5 * knock, scale, isAloft: true }) +
      many(9, 5, ({ between }) => {
        const a = between(0, 6.283);
        const [x, y] = [Math.cos(a), Math.sin(a)];
        return line(
          `M${x * 120} ${-330 + y * 120}L${x * (150 + 50 * knock)} ${-330 + y * (150 + 50 * knock)}`,
          '#FFF2B0',
          11,
          { opacity: knock },
        );
      }),
    view: { x: 4 * knock, y: -300, zoom: mix(1.25, 1.9, from(0, 1)) },
    isAlone: true,
  };
}

/** Page after page, without a hand. */
function leafing(scene: Scene): Shown {
  const { to, by, time, seconds } = scene;
  // The table lets a scene in for a book on either side, and things in `to` are looked at first.
  const book = [...to, ...by].find(one => !one.isPerson);
  const turn = (time * seconds * 1.3) % 1;
  // Runs from 1 through 0 to -1, so the page narrows, stands on edge and opens out mirrored on the
  // left. The skew is strongest in the middle, at 14 degrees, and gone at both ends, where the
  // page lies flat.
  const wide = Math.cos(turn * Math.PI);
  // The open book is a drawn logbook whichever kind was named, and only the colour is taken over.
  return insert(
    scene,
    tabletop(scene, 60) +
      place(propOf({ ...thing('logbook'), colour: book?.thing?.colour }, 520), { y: 250 }) +
      `<g transform="translate(0 -30) scale(${wide.toFixed(3)} 1) skewY(${(-14 * Math.sin(turn * Math.PI)).toFixed(1)})">${fill('M0 -190Q140 -240 300 -200V170Q140 130 0 190Z', '#FFF8E4')}${times(5, i => line(`M50 ${-130 + i * 52}q100 -30 200 -10`, '#8A7A6A', 6))}</g>` +
      shine(0, -20, 520, '#FFE8A8', 0.3 + 0.1 * sway(time, 3)),
  );
}

const isThingy = (one?: Player) => one !== undefined && !one.isPerson;

/**
 * Within a deed, the narrower condition stands before the broader one that would fit as well.
 */
export const feats: Deeds = {
  wield: [
    {
      // Pulling something out is not dragging it, so "pulls out a sword" is left to the next entry
      // and held up.
      when: scene => hasIt(scene) && /\b(?:pull|drag|tow)(?:s|ging|ing)?\b(?! out)/.test(scene.beat.told ?? ''),
      play: pulling,
    },
    { when: hasIt, play: twice(raising, raised, 0.55) },
  ],
  tip: [
    {
      // The pusher must be a small animal or thing, and something light must be there to push, or
      // `shoving` would have nothing to draw.
      when: ({ by, to, what }) =>
        by.length === 1 &&
        by[0]!.high < 0.8 &&
        !by[0]!.isPerson &&
        [...to, what].some(one => isThingy(one) && one!.high < 0.6),
      play: twice(shoving, fallen, 0.62),
    },
  ],
  juggle: [{ when: ({ by }) => by.length > 0 && by.every(one => one.isPerson), play: juggling }],
  haul: [
    { when: ({ by, to, what }) => by[0]?.isPerson === true && (isThingy(to[0]) || isThingy(what)), play: pulling },
  ],
  hoist: [
    {
      // A person may be lifted only out of water, whereas a thing may be lifted anywhere, as long
      // as it is not too tall for the hands.
      when: ({ by, what, beat }) =>
        by[0]?.isPerson === true && what !== undefined && (beat.way === 'water' || !what.isPerson) && what.high < 1.3,
      play: lifting,
    },
  ],
  untie: [{ when: ({ by }) => by[0]?.isPerson === true, play: unknotting }],
  shed: [{ when: ({ to, by }) => isThingy(to[0] ?? by[0]), play: falling }],
  dangle: [{ when: ({ by }) => by.length === 1 && by[0]!.isPerson, play: hanging }],
  shake: [
    { when: ({ by }) => /^(?:phone|alarmclock|bell|walkietalkie|radio)$/.test(by[0]?.name ?? ''), play: ringing },
    { when: ({ by }) => by[0]?.name === 'door', play: knocked },
  ],
  leaf: [
    { when: ({ to, by }) => [...to, ...by].some(one => /^(?:logbook|tome|closedbook)$/.test(one.name)), play: leafing },
  ],
};
