/*
 * Scenes in which an animal gets hold of something, each told in two halves around one moment of
 * change. Before that moment the thing has its own place, in a hand, on the ground or on a table;
 * after it the thing follows the animal, falls or breaks. The moments are set into pauses between
 * the movements, so changing one time means checking those next to it. Winged animals swoop and
 * carry things beneath them, others run and use the mouth, whose place comes from the posed
 * animal.
 */
import { framed, isClose } from '../../framing';
import { disc, fill, many, mix, type Point } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { isWinged, lift, onWing, stepOf } from './bodies';
import { whirl } from './going';

/** Animals that take something: out of a hand, off a table, or out of the ground. */

/** As large as it is seen in a mouth or in claws. */
const carried = (prey: Player, one: Player) =>
  Math.min(Math.max(1, 76 / prey.tall), Math.max(0.35, (one.tall * 0.46) / prey.tall));

/**
 * Robs somebody if there is both a person and something to take. Otherwise whatever is there
 * becomes the prey, even a person: with just a child in `to`, the child is fetched. One of `what`
 * and `to` has to hold somebody.
 */
export function stealing(scene: Scene): Shown {
  const { to, what } = scene;
  const owner = to.find(one => one !== what && one.isPerson);
  const prey = what ?? to.find(one => !one.isPerson);
  return owner && prey ? robbing(scene, owner, prey) : fetching(scene, prey ?? to[0]!);
}

/** Out of somebody's hand, who can't believe it. */
function robbing(scene: Scene, owner: Player, prey: Player): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const now = time * seconds;
  const [come, go] = [from(0.04, 0.4), from(0.46, 1)];
  const hand: Point = [owner.tall * 0.34, -owner.tall * 0.56];
  // Keeps the prey below half of the robber's height, and tiny prey visible. For a robber 200
  // tall, prey of 100 gets 0.92, and prey of 40 gets 1.9 and is 76 high.
  const size = carried(prey, one);
  // Lies between the end of `come` at 0.4 and the start of `go` at 0.46, so the change of hands
  // happens at rest. For a flier both paths meet at the same point there.
  const hasIt = time > 0.44;
  const flies = isWinged(one);
  const far = owner.tall * 1.15;
  const at: Point = flies
    ? hasIt
      ? [mix(hand[0], far, go), mix(hand[1] - one.tall * 0.1, -owner.tall * 1.28, go)]
      : [mix(-far * 0.9, hand[0], come), mix(-owner.tall * 1.3, hand[1] - one.tall * 0.1, come)]
    : hasIt
      ? [mix(hand[0] + 40, far * 1.1, go), 0]
      : [mix(far * 1.2, hand[0] + 60, come), 0];
  // A walker comes from the right and leaves to the right, so it faces left on the way in and
  // turns with its loot. A flier crosses from left to right and never turns.
  const flip = !flies && !hasIt;
  const { drawing, head } = one.act(
    flies
      ? onWing(one, now, { x: at[0], y: at[1] + one.tall * 0.3 })
      : stepOf(one, at[0] * 1.4, true, { x: at[0], flip }),
  );
  // In claws the thing hangs from the flier's own place, in a mouth from the posed head. Before
  // that it lies in the hand, at least 46 high.
  const thing = hasIt
    ? flies
      ? prey.draw({
          x: at[0],
          y: at[1] + one.tall * 0.3 + prey.tall * size * 0.8,
          scale: size,
          isAloft: true,
          turn: 10,
        })
      : prey.draw({ x: head[0] + one.wide * 0.1, y: head[1] + prey.tall * size * 0.7, scale: size, isAloft: true })
    : prey.draw({ x: hand[0], y: hand[1] + 6, scale: Math.max(size, 46 / prey.tall), isAloft: true });
  // Once it is gone the hand goes after it, up to 60 across and 150 up, on the same `go` that
  // carries the thief away.
  const seen = owner.draw({
    x: 0,
    hands: [undefined, hasIt ? [hand[0] + 60 * go, hand[1] - 150 * go] : hand],
    pose: hasIt ? { face: 'shocked', gaze: 1, lean: 7 * go } : { face: 'glad', gaze: 0.5 },
  });
  const view = framed(scene, { left: -far * 0.5, right: far * 1.05, high: owner.tall * 1.3, fill: 0.96, push: 0 });
  return {
    drawing:
      seen +
      thing +
      drawing +
      (flies ? whirl(hand[0], hand[1], 160, from(0.42, 0.8), one.thing?.colour ?? '#F4F0E6') : ''),
    view,
    isAlone: true,
  };
}

/** It lies there; and then it doesn't. */
function fetching(scene: Scene, prey: Player): Shown {
  const { by, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const now = time * seconds;
  const size = carried(prey, one);
  const room = Math.max(one.wide, one.tall) * 1.9;
  const [come, go] = [from(0.02, 0.4), from(0.5, 1)];
  const hasIt = time > 0.46;
  if (isWinged(one)) {
    const top = -one.tall * 1.7;
    // Holds the flier just above the prey when they meet. Prey drawn 100 high puts it at -70, and
    // the prey then hangs 75 lower, at 5, so it hardly moves when it is seized.
    const low = -Math.max(0, prey.tall * size * 0.7);
    // The power delays the descent against the approach, which bends the path into a swoop.
    const at: Point = hasIt
      ? [mix(0, room * 0.72, go), mix(low, top, go)]
      : [mix(-room * 0.85, 0, come), mix(top, low, come ** 1.3)];
    const view = framed(scene, { left: -room, right: room, high: -top + one.tall, fill: 0.94, push: 0 });
    return {
      drawing:
        prey.draw(
          hasIt
            ? {
                x: at[0] + one.wide * 0.06,
                y: at[1] + prey.tall * size * 0.75,
                scale: size,
                isAloft: true,
                pose: { face: 'fear' },
              }
            : { scale: size, pose: { face: 'fear', gaze: -1 } },
        ) + one.draw(onWing(one, now, { x: at[0], y: at[1], turn: hasIt ? -14 * go : 12 * (1 - come) })),
      view,
      isNear: isClose(view),
      isAlone: true,
    };
  }
  // Both halves meet at 0.4 of its width left of the prey, which brings the head over it at 0.
  const x = hasIt ? mix(-one.wide * 0.4, room * 0.62, go) : mix(-room * 0.95, -one.wide * 0.4, come);
  // Spans the moment at 0.46 when the prey changes over, so the head is down when it takes it and
  // the prey doesn't leap up to a raised mouth.
  const isDown = time > 0.38 && time < 0.5;
  const { drawing, head } = one.act(
    isDown ? { x, as: { gait: 'graze' } } : stepOf(one, x * 1.3 + now * 60, !hasIt || go > 0.2, { x }),
  );
  const view = framed(scene, { left: -room, right: room, high: one.tall * 1.3, fill: 0.94, push: 0 });
  return {
    drawing:
      drawing +
      (hasIt
        ? prey.draw({
            x: head[0] + one.wide * 0.12,
            y: head[1] + prey.tall * size * 0.75,
            scale: size,
            isAloft: true,
            turn: 8,
          })
        : prey.draw({ scale: size })),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}

/** Earth flies, and then there is something in it. */
export function digging(scene: Scene): Shown {
  const { by, to, what, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  const find = what ?? to.find(each => each !== one);
  const now = time * seconds;
  // Stays 0 when there is nothing to find, and then the digging goes on to the end of the scene.
  const out = find ? from(0.58, 0.78) : 0;
  const works = time < 0.58 || !find;
  const size = find ? carried(find, one) * 1.25 : 1;
  const hole = one.wide * 0.52;
  // The shaking stops as the find starts to come out, but the head stays down until 0.3 of its
  // way, so it seems to pull. The returned head is where the find ends up.
  const { drawing, head } = one.act({
    turn: works ? 3 * Math.sin(now * 20) : 0,
    isAloft: false,
    as: { gait: works || out < 0.3 ? 'graze' : 'sit' },
  });
  const soil = works
    ? many(22, 6, ({ between }) => {
        // Each clod loops with its own offset, thrown backwards in an arc that starts and ends at
        // ground level.
        const own = (now * 1.5 + between(0, 1)) % 1;
        return disc(
          hole - own * one.wide * between(0.5, 1.5),
          -4 * own * (1 - own) * one.tall * between(0.5, 1.2),
          one.tall * between(0.02, 0.05),
          '#6A4630',
        );
      })
    : '';
  const view = framed(scene, { left: -one.wide * 0.8, right: one.wide, high: one.tall * 1.4, fill: 0.8 });
  // Mound and hole are drawn first, then the animal, the soil and the find, so that the find comes
  // out in front of them.
  return {
    drawing:
      fill(`M${hole - one.wide * 0.3} 2Q${hole} ${-one.tall * 0.22} ${hole + one.wide * 0.34} 2Z`, '#7A5238') +
      disc(hole + one.wide * 0.02, 0, one.wide * 0.17, '#2E1C16', one.tall * 0.05) +
      drawing +
      soil +
      (find && out > 0
        ? find.draw({
            x: mix(hole, head[0] + one.wide * 0.12, out),
            y: mix(10, head[1] + find.tall * size * 0.75, out),
            scale: size,
            isAloft: true,
          })
        : ''),
    view,
    isNear: isClose(view),
    isAlone: true,
  };
}

/** A look at us, a paw, and it is on the floor. */
export function knocking(scene: Scene): Shown {
  const { by, to, what, from, time, seconds } = scene;
  const [one] = by as [Player, ...Player[]];
  // Prefers what is named, then something small that isn't a person, and then simply the first in
  // `to`, which must not be empty if the others fail.
  const thing = what ?? to.find(each => !each.isPerson && each.high < 1) ?? to[0]!;
  const owner = [...to, ...scene.others].find(each => each.isPerson);
  // A first touch that is taken back, then the real push. The fall begins at 0.53, just before the
  // push ends, and is squared so that it gathers speed.
  const [nudge, push, fall] = [from(0.2, 0.28) * (1 - from(0.3, 0.38)), from(0.44, 0.54), from(0.53, 0.68) ** 2];
  const [top, edge] = [-300, 150];
  // The animal is brought to 230 high but enlarged no more than 2.4 times: 100 gets 2.3, while 60
  // stops at 144.
  const scale = Math.min(2.4, 230 / one.tall);
  // Keeps the thing between 110 and 150 high: 50 becomes 110, 120 stays and 300 becomes 150.
  const size = Math.max(110 / thing.tall, Math.min(1, 150 / thing.tall));
  // Starts 56 inside the edge of the table and ends 70 beyond it, so it is clear of the top as it
  // drops from -300 to the floor at 0.
  const [x, y] = [mix(edge - 56, edge + 70, push) + 14 * nudge, mix(top, 0, fall)];
  const broken = fall >= 1;
  const shards = broken
    ? many(13, 6, ({ between }, i) => {
        // The shards start at 0.68, the very moment the fall ends, so they take over from the
        // whole thing without a gap.
        const own = from(0.68, 0.78);
        const far = between(-170, 170);
        return fill('M-10 0L2 -20L14 0Z', i % 3 ? '#F4F0E8' : '#CFC8BC', {
          transform: `translate(${x + far * own} ${-60 * own * (1 - own) + between(-8, 8)}) rotate(${between(0, 360) * own})`,
        });
      }) + disc(x, 4, 120 * from(0.68, 0.9), '#8A5A38', 13, { opacity: 0.7 })
    : '';
  // The table has fixed measures, so the view is given in fixed numbers too and not fitted with
  // `framed`. With an owner it is wider and moved to the left, where the owner stands; without one
  // it slowly closes in from 1.5 to 1.6.
  return {
    drawing:
      fill(`M-900 ${top}H${edge}V${top + 30}H-900Z`, '#7A4A30') +
      fill(`M-900 ${top + 30}H${edge - 12}V${top + 44}H-900Z`, '#4E2E20') +
      fill(`M${edge - 66} ${top + 30}H${edge - 26}L${edge - 34} 0H${edge - 60}Z`, '#5E3826') +
      (owner ? owner.draw({ x: -430, y: 30, pose: { face: broken ? 'shocked' : 'worry', gaze: 0.9 } }) : '') +
      (broken
        ? shards
        : thing.draw({ x, y, scale: size, turn: 160 * fall + 8 * nudge + 16 * push * (1 - fall), isAloft: true })) +
      one.draw({
        x: edge - 56 - one.wide * scale * 0.5 - 40 + 30 * push + 10 * nudge,
        y: top + lift(time * seconds, one),
        isAloft: true,
        scale,
        as: { gait: push > 0.2 && push < 1 ? 'graze' : nudge > 0.3 ? 'graze' : 'sit' },
      }),
    view: { x: owner ? -60 : 10, y: -250, zoom: owner ? 1.25 : mix(1.5, 1.6, time), isExact: true },
    isAlone: true,
  };
}
