/*
 * Stages what animals do, alone or with people, as SVG strings with a camera setting. The table at
 * the end ties names of deeds to pairs of a test and a play function; the tests look at who takes
 * part, the words of the beat and where it happens. The play functions rely on those tests: they
 * read the first of `by`, and often a prey or partner, without checking again. Kinds of animal are
 * told by name through the lists at the top. Movement follows the share of the take through `from`
 * and mix, and up is negative y.
 */
import { group } from '../../../../assets/src/lib/svg';
import { disc, fill, line, many, mix, type Point, place, shine, sway } from '../kit';
import { type Player, type Put, propOf, type Scene, type Shown } from '../stage';
import type { Deeds } from '.';
import { splash } from './hiding';
import { isOnFoot, stepping } from './moving';

/** Animals, dragons and monsters, and what people have to do with them. */

const WINGED =
  /^(?:dragon|griffin|pegasus|phoenix|eagle|raven|parrot|sparrow|robin|bluebird|dove|seagull|goose|mallard|duck|swan|stork|heron|owl|tawny|bat|hummingbird|toucan|flamingo|butterfly|bee|dragonfly|ladybird|crow|pelican)$/;
const SWIMMER =
  /^(?:fish|shark|whale|dolphin|octopus|octopuskraken|jellyfish|seahorse|axolotl|turtle|seal|penguin|crab|lobster)$/;
/**
 * People are ruled out first, whatever their name. isOnFoot is handed a bare object under a cast,
 * so it has to manage with name and isPerson. OTHERS stands below, which works because it is read
 * at the call and not while the module loads.
 */
export const isBeast = ({ isPerson, name }: Player) =>
  !isPerson && (isOnFoot({ name, isPerson } as Player) || WINGED.test(name) || SWIMMER.test(name) || OTHERS.test(name));
/**
 * A name here makes something a beast but gives it no wings; bat counts as winged because WINGED
 * has it too. The overlap does no harm, as one match is enough for isBeast.
 */
const OTHERS =
  /^(?:spider|snake|scorpion|monster|ghost|frog|snail|ant|caterpillar|bat|kangaroo|meerkat|koala|sloth|ostrich|peacock|turkey|rooster|chick|baby|hydra|mummy|skeleton|slime|hamster|ferret|starfish|shell)$/;
/**
 * Without the test for people, a person called robin or dove would count as winged.
 */
const isWinged = (one: Player) => !one.isPerson && WINGED.test(one.name);

/**
 * Phase of the wing beat from 0 to 1, counted in seconds: big ones beat 1.1 times a second, small
 * ones 3. Half way through a take of 3 seconds that is 0.65 for the big and 0.5 for the small.
 */
const beaten = (time: number, seconds: number, one: Player) => (time * seconds * (one.high > 0.8 ? 1.1 : 3)) % 1;
const inFlight = (one: Player, { time, seconds }: Scene, put: Put): Put => ({
  ...put,
  isAloft: true,
  as: { gait: 'run', phase: beaten(time, seconds, one) },
});

/** Whatever is named as what they come down on, or the ground. */
const topOf = (goal: Player | undefined): Point => (goal ? [0, -goal.tall * 0.97] : [0, 0]);

/** Out of the sky, and down on something. */
function landing(scene: Scene): Shown {
  const { by, to, from, side } = scene;
  const [one] = by as [Player, ...Player[]];
  const [goal] = to;
  // On a person it settles beside the body at 0.6 of their height, and the host's hand is put 6
  // below that point to carry it.
  const [x, y] = goal?.isPerson ? [goal.wide * 0.9, -goal.tall * 0.6] : topOf(goal);
  const part = from(0, 0.62);
  const isDown = part > 0.96;
  // The power makes it sink late: half way along, 0.5 ** 1.4 is about 0.38, so with the ground as
  // goal y is near -472 rather than -380.
  const put = { x: mix(-side * 0.9, x, part), y: mix(-760, y, part ** 1.4) };
  const host = goal?.isPerson
    ? goal.draw({ hands: [undefined, [x, y + 6]], pose: { gaze: 0.9, face: 'glad' } })
    : (goal?.draw() ?? '');
  const lands = isDown
    ? one.draw({ ...put, isAloft: Boolean(goal), as: { gait: 'stand' } })
    : one.draw(inFlight(one, scene, { ...put, turn: 12 * (1 - part) }));
  const dust = one.high > 0.9 ? puffs(x, y, from(0.58, 0.95), one.wide) : '';
  const zoom = one.high < 0.5 && goal?.isPerson ? 1.7 : 1;
  // All of a tower is seen, and whoever is on it.
  const scale = Math.min(1, 740 / ((goal && !goal.isPerson ? goal.tall : 0) + one.tall));
  return {
    drawing: place(host + lands + dust, { scale }),
    view: zoom > 1 ? { x: 60, y: -360, zoom } : undefined,
    isAlone: scale < 0.8,
  };
}

const puffs = (x: number, y: number, part: number, wide: number) =>
  part <= 0 || part >= 1
    ? ''
    : many(12, 3, ({ between }) => {
        const way = between(-1, 1);
        return disc(
          x + way * wide * (0.3 + 0.5 * part),
          y - between(0, 60) * part,
          between(20, 60) * (0.5 + part),
          '#E6DCCB',
          undefined,
          {
            opacity: 0.6 * (1 - part),
          },
        );
      });

/** Through the air: the land passes far below. */
function flying(scene: Scene): Shown {
  const { by, time, seconds, beat, from } = scene;
  const told = beat.told ?? '';
  const isRising = /\b(?:takes? off|rises?|rising|up)\b/.test(told);
  const isGone = /\b(?:away|off)\b/.test(told);
  // Either the ground moves or they do. On a departure the ground stands still and they climb
  // away; otherwise 460 units pass under them per second while they hold their place and bob.
  const passed = isRising || isGone ? 0 : time * seconds * 460;
  const drawing = by
    .slice(0, 7)
    .map((one, i) => {
      const part = from(0.05 * i, 0.8 + 0.02 * i);
      // Rows of three, the later ones set back by 130 and each 70 higher. For i = 4, x = 0 - 130 =
      // -130 and y = -330 - 110 - 70 = -510. A single flyer uses this place only when it departs.
      const [x, y] = [((i % 3) - 1) * -230 - (i > 2 ? 130 : 0), -330 - (i % 3) * 110 - Math.floor(i / 3) * 70];
      const put =
        isRising || isGone
          ? { x: mix(x * 0.9, x + 500 + i * 90, part), y: mix(0, -980, part ** 1.2), turn: -14 }
          : { x: by.length > 1 ? x : 0, y: (by.length > 1 ? y : -300) + 26 * sway(time, 2, i / 4) };
      return one.draw(inFlight(one, { ...scene, time: (time + i * 0.13) % 1 }, put));
    })
    .join('');
  return { drawing, passed, isAlone: true };
}

/** With the head back, so that one hears it. */
function roaring({ by, time, from, beat, setting }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  const isUp = from(0.12, 0.25) > 0.5;
  const { drawing, head } = one.act({ as: { gait: isUp ? 'howl' : 'stand', isFierce: true } });
  const [x, y] = head;
  const rings = isUp
    ? [0, 0.33, 0.66]
        .map(late => {
          // These go by the share of the take and not by seconds, so a ring has three cycles in a
          // take however long that is.
          const own = (time * 3 + late) % 1;
          return line(
            `M${x + 30 + 150 * own} ${y - 40 - 110 * own}q${30 + 50 * own} ${20 + 40 * own} ${10 + 20 * own} ${70 + 130 * own}`,
            '#FFFFFF',
            7,
            { opacity: 0.5 * (1 - own) },
          );
        })
        .join('')
    : '';
  const shake = isUp ? 5 * Math.sin(time * 110) : 0;
  const hasMoon = /\bmoon\b/.test(`${beat.told} ${setting}`);
  const zoom = Math.min(hasMoon ? 1.5 : 2.4, Math.max(1.1, 620 / Math.max(one.tall, one.wide * 0.62)));
  const moon = hasMoon ? shine(x + 130, y - 150, 330, '#FFF6D8', 0.6) + disc(x + 130, y - 150, 130, '#FFF9E6') : '';
  return {
    drawing: moon + drawing + rings,
    view: { x: x * 0.4 + shake, y: Math.min(-200, y * (hasMoon ? 0.9 : 0.62)), zoom },
    isAlone: one.high > 1 || hasMoon,
  };
}

/** Fire out of a mouth, that far. */
export const breath = ([x, y]: Point, [tx, ty]: Point, part: number, time: number) => {
  if (part <= 0) return '';
  const [dx, dy] = [(tx - x) * part, (ty - y) * part];
  // The length divides below, so a target right at the mouth counts as 1. With a reach of (150,
  // -200) it is 250, and the sideways direction is (0.8, 0.6).
  const long = Math.hypot(dx, dy) || 1;
  const [nx, ny] = [-dy / long, dx / long];
  // One flame: out from the mouth along one side, over a tip 0.12 beyond the reach that flickers
  // with time, and back along the other. The three calls lie on top of each other, so the widest
  // must come first.
  const cone = (wide: number, colour: string, reach: number) =>
    fill(
      `M${x} ${y}Q${x + dx * 0.5 + nx * wide * 0.6} ${y + dy * 0.5 + ny * wide * 0.6} ${x + dx * reach + nx * wide} ${y + dy * reach + ny * wide}Q${x + dx * (reach + 0.12)} ${y + dy * (reach + 0.12) + 24 * Math.sin(time * 60)} ${x + dx * reach - nx * wide} ${y + dy * reach - ny * wide}Q${x + dx * 0.5 - nx * wide * 0.6} ${y + dy * 0.5 - ny * wide * 0.6} ${x} ${y}Z`,
      colour,
      { opacity: 0.92 },
    );
  return (
    shine(x + dx * 0.7, y + dy * 0.7, 420, '#FF9A3A', 0.6) +
    cone(96, '#E8501E', 1) +
    cone(62, '#FF9A2E', 0.94) +
    cone(30, '#FFE88A', 0.84) +
    many(18, 3, ({ between }, i) => {
      const own = (between(0, 1) + time * 3) % 1;
      return disc(
        x + dx * own * 1.1 + nx * between(-90, 90) * own,
        y + dy * own * 1.1 + ny * between(-90, 90) * own - 40 * own,
        7,
        i % 2 ? '#FFE88A' : '#FF9A2E',
        undefined,
        { opacity: 1 - own },
      );
    })
  );
};

function blazing(scene: Scene): Shown {
  const { by, to, from, time, side } = scene;
  const [one] = by as [Player, ...Player[]];
  const [goal] = to;
  const room = Math.min(side, 800);
  // Wide ones shrink until they fill 0.95 of the room. With a room of 800 and a width of 1520 the
  // scale is 0.5, and x = -736 + 380 = -356.
  const scale = Math.min(1, (room * 0.95) / one.wide);
  const x = -room * 0.92 + one.wide * scale * 0.5;
  const { drawing, head } = one.act({ x, scale, as: { gait: 'stand', isFierce: true } });
  const mouth: Point = [head[0] + one.wide * scale * 0.13, head[1] + one.tall * scale * 0.04];
  const aim: Point = goal ? [room * 0.76, -goal.tall * 0.5] : [room * 0.86, -120];
  const burning = from(0.45, 0.7);
  return {
    drawing:
      (goal?.draw({
        x: aim[0],
        flip: true,
        pose: {
          face: 'fear',
          lean: -8 * burning,
          arms: [
            [-130, -150],
            [130, 150],
          ],
        },
      }) ?? '') +
      drawing +
      breath(mouth, aim, from(0.18, 0.4) * (1 - from(0.92, 1)), time),
    isAlone: true,
  };
}

/** Curled up; then an eye is open. */
function waking({ by, from, time, beat }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  // If the words speak of an eye, it wakes but stays lying, and the camera goes in by up to half
  // again. Otherwise it lies awake and gets up a little after 0.7.
  const isEye = /\beyes?\b/.test(beat.told ?? '');
  const isAwake = from(0.42, 0.5) > 0.5;
  const breathing = 1 + 0.012 * sway(time, 2);
  const { drawing, head } = one.act({
    scale: breathing,
    as: { gait: isAwake ? (isEye ? 'lie' : from(0.7, 0.74) > 0.5 ? 'stand' : 'lie') : 'sleep' },
  });
  const wide = Math.max(one.wide, one.tall);
  return {
    drawing,
    view: {
      x: head[0] * 0.5,
      y: head[1] * 0.5 - 40,
      zoom: Math.min(2.6, Math.max(1.1, 560 / wide)) * (isEye ? mix(1, 1.5, from(0.3, 0.9)) : 1),
    },
  };
}

/** Their head, from near by. */
function staring({ by, to, time, from }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  const [other] = to;
  const { drawing, head } = one.act({ x: other ? -190 : 0, as: { gait: 'stand' } });
  const zoom = Math.min(3, Math.max(1.15, (other ? 420 : 700) / Math.max(one.tall, one.wide * 0.6)));
  if (other) return { drawing: drawing + other.draw({ x: 200, flip: true }) };
  return {
    drawing,
    isNear: true,
    view: { x: head[0] - 20 + 6 * sway(time, 1), y: head[1] + one.tall * 0.1, zoom: zoom * mix(1, 1.25, from(0, 1)) },
  };
}

/** With its head down at it, until nothing is left. */
function eating({ by, to, what, from, time }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  const food = what ?? to[0];
  const left = 1 - from(0.3, 0.85);
  // The take falls into seven stretches, with the head down in the first, third, fifth and
  // seventh. The second begins at 0.143, but the other test holds the head down until 0.2.
  const isDown = Math.floor(time * 7) % 2 === 0 || time < 0.2;
  const { drawing } = one.act({ x: -one.wide * 0.18, as: { gait: isDown ? 'graze' : 'stand' } });
  const x = one.wide * 0.42;
  // Despite its name this is a drawing. The food shrinks to 0.02 and not to 0; a person, or
  // nothing, is replaced by a bowl, which keeps its size.
  const size =
    food && !food.isPerson
      ? food.draw({ x, scale: Math.max(0.02, left) })
      : place(propOf({ name: 'bowl', less: ['steam'] }, Math.max(40, one.tall * 0.3)), { x });
  const crumbs = many(8, 4, ({ between }) =>
    disc(x + between(-60, 60), -between(0, 60) * (isDown ? 1 : 0.2), 5, '#C8935A'),
  );
  return { drawing: size + drawing + crumbs };
}

/** It leaps at whoever is there, and they defend themselves. */
function attacking({ by, to, time, side }: Scene): Shown {
  const [one, second] = by as [Player, ...Player[]];
  const other = to[0] ?? second!;
  // A person is put in the foe's place whichever way round the beat names them. With two animals,
  // the one who acts is the beast.
  const [beast, foe] = one.isPerson ? [other, one] : [one, other];
  // Cut at 0, the sine gives three blows, at their height at 0.1, 0.5 and 0.9 of the take.
  const blow = Math.max(0, Math.sin(time * Math.PI * 5));
  const x = Math.min(side * 0.36, 120 + beast.wide * 0.4);
  const near = -Math.min(side * 0.4, 90 + foe.wide * 0.5);
  const swing = mix(-20, 95, blow);
  const fights = foe.isPerson
    ? foe.draw({
        x: near - 30 * blow,
        pose: {
          lean: mix(-6, 14, blow),
          legs: [
            [34, 10],
            [-30, -20],
          ],
          arms: [
            [mix(150, 80, blow), mix(165, 85, blow)],
            [50, 110],
          ],
          face: 'angry',
        },
        holds: [{ drawing: sword, turn: swing }, undefined],
      })
    : foe.draw({ x: near + 40 * blow, as: { gait: blow > 0.5 ? 'rear' : 'stand', isFierce: true } });
  const drawing = beast.draw({
    x: x - 60 * (1 - blow),
    flip: true,
    y: -20 * blow,
    as: { gait: blow > 0.4 ? 'rear' : 'stand', isFierce: true },
  });
  const spark =
    blow > 0.8
      ? disc((x + near) / 2, -260, 34, '#FFF3B0') +
        line(`M${(x + near) / 2 - 60} -300l120 80M${(x + near) / 2 - 60} -220l120 -80`, '#FFF3B0', 10)
      : '';
  return { drawing: drawing + fights + spark, isAlone: true };
}
const sword =
  fill('M-8 -16H8V-190L0 -212L-8 -190Z', '#EAF1F8') +
  fill('M-27 -24H27V-13H-27Z', '#E0AE3E') +
  fill('M-6 -16H6V26H-6Z', '#6A3E24');

/** In its mouth or its claws, and away with it. */
function stealing(scene: Scene): Shown {
  const { by, to, what, time, seconds, side, from } = scene;
  const [one] = by as [Player, ...Player[]];
  const prey = what ?? to[0]!;
  const flies = isWinged(one);
  const grab = 0.4;
  if (!flies) {
    // It runs in until 0.4 and stays at 0 until 0.48. `gone` starts out from `at`, which has
    // stopped at 0 by then, so the two stretches join without a jump.
    const at = mix(-side - 100, 0, from(0, grab));
    const gone = mix(at, side + 260, from(grab + 0.08, 1));
    const { drawing, head } = stepping(one, time < grab ? at : gone, 0, {
      isFast: true,
      gone: gone * 1.3 + time * seconds * 90,
    });
    const size = Math.min(1, (one.tall * 0.6) / prey.tall);
    const lies =
      time < grab
        ? prey.draw({ x: one.wide * 0.5 })
        : prey.draw({
            x: head[0] + one.wide * 0.14,
            y: head[1] + prey.tall * size * 0.6,
            scale: size,
            isAloft: true,
            turn: 12,
          });
    return { drawing: lies + drawing };
  }
  const part = from(0, 1);
  const down = Math.sin(Math.PI * part);
  const [x, y] = [mix(-side, side, part), mix(-800, -prey.tall * 0.9, down)];
  // At the middle x is 0 and the dive is at its lowest, 0.9 of the prey's height above the ground.
  // Adding that height back gives 0, just where the prey stood, so it is lifted without a jump.
  const has = part > 0.5;
  const wet = scene.beat.way === 'water' ? splash(0, 150, from(0.4, 0.8), time) : '';
  return {
    drawing:
      wet +
      prey.draw(
        has
          ? {
              x,
              y: y + prey.tall * 0.9,
              isAloft: true,
              pose: {
                face: 'fear',
                legs: [
                  [20, 40],
                  [-30, -10],
                ],
              },
            }
          : { x: 0, pose: { face: 'fear' } },
      ) +
      one.draw(inFlight(one, scene, { x, y })),
    isAlone: true,
  };
}

/** A paw, a push, and it is on the floor. */
function knocking({ by, to, what, from, time }: Scene): Shown {
  const [one] = by as [Player, ...Player[]];
  const thing = what ?? to[0]!;
  // Squaring makes the fall gather speed: at half its progress it is at 0.25, which from a shelf
  // at -250 means y = -187.5. It begins at 0.38, just before the push ends at 0.4.
  const [push, part] = [from(0.22, 0.4), from(0.38, 0.66) ** 2];
  const top = -250;
  const edge = 190;
  // Things come out between 90 and 150 tall: one of 300 is halved, one of 45 is doubled, and those
  // in between keep their size.
  const size = Math.min(1, 150 / thing.tall) * Math.max(1, 90 / thing.tall);
  const shelf =
    fill(`M-620 ${top}H${edge}V${top + 26}H-620Z`, '#8A5A38') +
    fill(`M-560 ${top + 26}H-520V0H-560ZM${edge - 60} ${top + 26}H${edge - 20}V0H${edge - 60}Z`, '#6E4429');
  const falls = thing.draw({
    x: mix(edge - 60, edge + 90, push),
    y: mix(top, 0, part),
    turn: part * 130,
    scale: size,
    isAloft: true,
    as: part >= 1 ? { isSpilled: true } : undefined,
  });
  const shards =
    part >= 1
      ? many(10, 6, ({ between }) =>
          fill(`M${edge + 90 + between(-110, 110)} ${between(-14, 10)}l14 -16l10 18Z`, '#DDF2FF'),
        )
      : '';
  return {
    drawing:
      shelf +
      one.draw({
        x: mix(edge - 330, edge - 190, push),
        y: top,
        isAloft: true,
        scale: Math.min(2, 190 / one.tall),
        as: { gait: push > 0.1 && push < 1 ? 'walk' : 'stand', phase: (time * 3) % 1 },
      }) +
      falls +
      shards,
    view: { x: 40, y: -190, zoom: 1.5 },
    isAlone: true,
  };
}

/** Someone who likes the animal: a hand on its back. */
function cuddling({ by, to, time }: Scene): Shown {
  const both = [...by, ...to];
  // Who hugs whom does not matter here. The test in the table sees to it that there is one person
  // and one beast, without which one of these could be undefined.
  const person = both.find(one => one.isPerson)!;
  const pet = both.find(one => one !== person)!;
  const x = 70 + pet.wide * 0.3;
  const back: Point = [x + 14 * sway(time, 2), -pet.tall * 0.82];
  const isSmall = pet.high < 0.7;
  const sits = isSmall
    ? ({
        legs: [
          [82, -8],
          [70, -50],
        ],
      } as const)
    : {};
  return {
    drawing:
      person.draw({
        x: -60,
        y: isSmall ? -10 : 0,
        hands: [back, back],
        pose: { lean: isSmall ? 14 : 6, face: 'glad', gaze: 0.7, ...sits },
      }) +
      pet.draw({ x, flip: true, as: { gait: isSmall ? 'sit' : 'stand' } }) +
      heartsAt(x - 20, -pet.tall - 60, time),
    view: { x: 20, y: isSmall ? -190 : -280, zoom: isSmall ? 1.7 : 1.2 },
    isAlone: true,
  };
}
const heartsAt = (x: number, y: number, time: number) =>
  [0, 0.4, 0.75]
    .map((late, i) => {
      const own = (time * 1.4 + late) % 1;
      return place(
        fill('M0 26Q-44 -6 -22 -28Q-6 -36 0 -16Q6 -36 22 -28Q44 -6 0 26Z', '#FF6A80', { opacity: 1 - own }),
        { x: x + i * 36 - 30, y: y - own * 120, scale: 0.7 },
      );
    })
    .join('');

/** Out of the sea, round and back into it. */
function breaching({ by, time, side }: Scene): Shown {
  const drawing = by
    .slice(0, 4)
    .map((one, i) => {
      // They start 0.12 of a leap apart, and the first is through at 0.8 of the take.
      const own = Math.min(1, Math.max(0, time * 1.25 - i * 0.12));
      const x = mix(-side * 0.5, side * 0.5, own) + (i - by.length / 2) * 130;
      // At both ends of the leap y is its whole height below the surface; in the middle a beast
      // 200 tall is at 200 - 500 = -300. The splash stays at the place of leaving for the first
      // half and is at the place of return for the second.
      return (
        one.draw({
          x,
          y: one.tall - 4 * own * (1 - own) * (one.tall * 1.2 + 260),
          turn: mix(-48, 52, own),
          isAloft: true,
        }) +
        (own > 0 && own < 1
          ? splash(
              mix(-side * 0.5, side * 0.5, own > 0.5 ? 1 : 0) + (i - by.length / 2) * 130,
              one.wide * 0.5,
              own,
              time,
            )
          : '')
      );
    })
    .join('');
  // The clip ends 6 below the surface and hides what is still, or again, under water.
  return { drawing: group({ clip: 'M-4000 -4000H4000V6H-4000Z' }, drawing), isAlone: true };
}

/** Arms of something huge that reach out of the sea, one after the other. */
function tentacles(scene: Scene): Shown {
  const { by, from, time, others } = scene;
  const colour = by[0]!.thing?.colour ?? '#8E3A62';
  const arms = [-520, -300, 330, 560, 90]
    .map((x, i) => {
      // The arms start to rise 0.09 apart. Of the first four the outer ones rise less high: the
      // one at -520 reaches 604, the one at -300 reaches 670.
      const up = from(0.05 + i * 0.09, 0.5 + i * 0.09) * (i === 4 ? 640 : 760 - Math.abs(x) * 0.3);
      const bend = (x < 0 ? 1 : -1) * (110 + 60 * sway(time, 1, i / 5));
      const d = `M${x} 60Q${x - bend * 0.6} ${-up * 0.55} ${x + bend * 0.4} ${-up}Q${x + bend} ${-up - 60} ${x + bend * 1.25} ${-up + 40}`;
      return up < 20
        ? ''
        : line(d, colour, 92) +
            line(d, '#FFFFFF', 92, { opacity: 0.08 }) +
            many(6, i, (_, k) => disc(x - bend * 0.32 * (k / 6) + 24, -up * (k / 6.5), 13, '#F2B8CC'));
    })
    .join('');
  const aboard = others.filter(one => one.isPerson).slice(0, 1);
  return {
    drawing: `${arms}${aboard
      .map(one =>
        one.draw({
          x: 0,
          y: 40,
          pose: {
            face: 'fear',
            arms: [
              [130, 160],
              [-130, -160],
            ],
          },
        }),
      )
      .join('')}`,
    isAlone: true,
  };
}

const hasBeast = ({ by, to }: Scene) => [...by, ...to].some(isBeast);
/**
 * every is true for an empty list, hence the check of the length; the same goes for areFlying.
 */
const isBeasts = ({ by }: Scene) => by.length > 0 && by.every(isBeast);
const oneBeast = (scene: Scene) => scene.by.length === 1 && isBeasts(scene);
const hasPrey = (scene: Scene) => oneBeast(scene) && Boolean(scene.what ?? scene.to[0]);
const areFlying = ({ by }: Scene) => by.length > 0 && by.every(isWinged);

/**
 * The tests hold what the functions assume: where stealing or knocking takes to[0] for granted,
 * hasPrey has made sure of it. Widening a test means looking at its function too.
 */
export const beasts: Deeds = {
  land: [{ when: scene => scene.by.length === 1 && areFlying(scene), play: landing }],
  soar: [{ when: areFlying, play: flying }],
  hover: [{ when: areFlying, play: flying }],
  leave: [{ when: scene => areFlying(scene) && /\bfl(?:y|ies|ying)\b/.test(scene.beat.told ?? ''), play: flying }],
  go: [
    {
      when: scene =>
        areFlying(scene) && (scene.beat.way === 'air' || /\bfl(?:y|ies|ying)\b/.test(scene.beat.told ?? '')),
      play: flying,
    },
  ],
  howl: [{ when: oneBeast, play: roaring }],
  speak: [{ when: oneBeast, play: roaring }],
  blaze: [
    { when: scene => oneBeast(scene) && /^(?:dragon|hydra|phoenix|griffin)$/.test(scene.by[0]!.name), play: blazing },
  ],
  wake: [{ when: scene => oneBeast(scene) && isOnFoot(scene.by[0]!), play: waking }],
  look: [{ when: oneBeast, play: staring }],
  turn: [{ when: oneBeast, play: staring }],
  eat: [{ when: scene => oneBeast(scene) && isOnFoot(scene.by[0]!), play: eating }],
  fight: [
    {
      when: scene =>
        hasBeast(scene) &&
        scene.by.length + scene.to.length === 2 &&
        [...scene.by, ...scene.to].every(one => one.isPerson || isOnFoot(one)),
      play: attacking,
    },
  ],
  take: [{ when: hasPrey, play: stealing }],
  catch: [{ when: hasPrey, play: stealing }],
  swoop: [{ when: hasPrey, play: stealing }],
  tip: [{ when: scene => hasPrey(scene) && isOnFoot(scene.by[0]!), play: knocking }],
  hug: [
    {
      when: scene =>
        hasBeast(scene) &&
        scene.by.length + scene.to.length === 2 &&
        [...scene.by, ...scene.to].some(one => one.isPerson),
      play: cuddling,
    },
  ],
  leap: [{ when: isBeasts, play: breaching }],
  arrive: [
    {
      // The start of the name is enough, so octopuskraken passes as well, and tentacles may then
      // rely on by[0].
      when: scene => /^octopus/.test(scene.by[0]?.name ?? '') && (scene.ground === 'deck' || scene.ground === 'water'),
      play: tentacles,
    },
  ],
};
