/*
 * Draws people who do something together: eat, read aloud, work on one thing, sit by a fire, walk
 * hand in hand, carry a hero or cross blades. The table at the end chooses by deed, and its tests
 * on the number of people, the things and the wording secure what the drawing functions assume
 * without asking again. These functions pick their cast from the scene, place it by index around a
 * centre and move it by the time passed, with an offset for each person so that they don't move in
 * unison. Order matters in the joined drawing, since tables, pots and logs hide what was drawn
 * before them.
 */
import { shade } from '../../../../art/lib/colour';
import { place } from '../../../../art/lib/svg';
import type { ThingName } from '../../../../art/things/drawn';
import { stride } from '../../people/actor';
import { held } from '../holding';
import { disc, fill, flame, line, many, mix, type Point, rect, shine, times } from '../kit';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import { weapon } from '../weapons';

/** Those who sit together, walk hand in hand or hold somebody up: around a table, a fire or a hero. */

const SIT = [
  [84, 2],
  [76, -4],
] as const;

/**
 * This goes by size and not by whether it can be eaten: whatever is low, visible and not on the
 * list of furniture and fires ends up on the table.
 */
const isFood = ({ isPerson, name, high, part }: Player) =>
  !isPerson &&
  !part.isHidden &&
  high < 0.5 &&
  !/^(?:campfire|fireplace|table|candle|chair|bench|chandelier)$/.test(name);
const DISHES: readonly ThingName[] = ['roastturkey' as ThingName, 'bread', 'salad', 'pie', 'wine'];
/**
 * The words are left open at their end, so "drinking" and "sips" count as well.
 */
const isDrinking = ({ beat }: Scene) =>
  beat.tool === 'cup' || /\b(?:drink|sip|tea|coffee|beer|wine)/.test(beat.told ?? '');

/** Behind a long table: one eats, one laughs, one talks. */
function dining(scene: Scene): Shown {
  const { by, to, players, time, seconds } = scene;
  // At most five fit at the table, the doers first and then the people they do it with. Somebody
  // named in both lists sits there once.
  const all = [...by, ...to.filter(one => one.isPerson && !by.includes(one))].slice(0, 5);
  const clock = time * seconds;
  // Two people sit 250 apart, five only 180. The table then measures 2 * 250 + 120 = 620 or 5 *
  // 180 + 120 = 1020, and never less than 560.
  const room = Math.min(250, 900 / all.length);
  const top = -206;
  const food = players.filter(isFood).slice(0, 5);
  const wide = Math.max(560, all.length * room + 120);
  const drink = held({ name: (isDrinking(scene) ? 'cup' : 'wine') as ThingName }, { size: 0.9 });
  const people = all
    .map((one, i) => {
      const x = (i - (all.length - 1) / 2) * room;
      // The right half is mirrored, so both halves face the middle. With three people only the
      // last one is.
      const flip = i >= all.length / 2;
      const way = flip ? -1 : 1;
      // A bite takes two seconds, and the offset of 0.37 spreads the diners over it. The hand
      // rises until 0.22, stays at the mouth until 0.4 and is down again at 0.6.
      const turn = (clock * 0.5 + i * 0.37) % 1;
      const up = turn < 0.22 ? turn / 0.22 : turn < 0.4 ? 1 : Math.max(0, 1 - (turn - 0.4) / 0.2);
      // Small diners are lifted so that their heads clear the table: a height of 0.6 adds 330 *
      // 0.32, or about 106.
      const y = -70 - (one.high < 0.8 ? 330 * (0.92 - one.high) : 0);
      // The figure is worked out once beforehand just to learn where its head is, because the hand
      // has to find the mouth. Place, direction and legs must be the same as in the real drawing
      // below, or the fork misses.
      const { head } = one.act({ x, y, flip, isAloft: true, pose: { legs: SIT } });
      const mouth: Point = [head[0] + way * 18, head[1] + 62 * one.high];
      const plate: Point = [x + way * 46, top - 16];
      // If the sentence is about drinking, everybody holds a cup. Otherwise every second person
      // has a glass of wine and the rest a fork.
      const drinks = isDrinking(scene) || i % 2 === 1;
      // Those with a fork talk only late in their turn, when the hand has all but left the mouth.
      const talks = !drinks && turn > 0.55;
      return one.draw({
        x,
        y,
        flip,
        isAloft: true,
        hands: [
          [mix(plate[0], mouth[0], up), mix(plate[1], mouth[1] + 20, up)],
          [x - way * 40, top - 8],
        ],
        holds: [
          drinks
            ? { ...drink, turn: -30 * up }
            : { drawing: line('M0 10V-34M-7 -34V-50M0 -34V-52M7 -34V-50', '#C8D0DC', 4), turn: 20 - 60 * up },
          undefined,
        ],
        pose: {
          legs: SIT,
          gaze: 0.5 * Math.sin(clock * 0.8 + i * 2),
          face: up > 0.8 ? 'shut' : i % 2 ? 'laugh' : 'glad',
          miming: talks ? { lips: Math.floor(clock * 7 + i) % 2 ? 'grin' : 'small' } : undefined,
          nod: 3 * Math.sin(clock * 2 + i),
        },
      });
    })
    .join('');
  // Nobody sees what their feet do.
  const cloth = /\b(?:castle|hall|palace|ballroom|restaurant|wedding|christmas)\b/.test(
    `${scene.setting} ${scene.beat.told}`,
  )
    ? '#F4EEE2'
    : '#C8584A';
  // The cloth hangs from the table top down to near the ground and hides the legs. Its hem runs
  // back from right to left in eight arcs, each an eighth of the width, so it ends exactly below
  // where it began.
  const board =
    rect(-wide / 2, top, wide, 30, cloth, 10) +
    fill(
      `M${-wide / 2 + 8} ${top + 20}H${wide / 2 - 8}V-36${`q${-(wide - 16) / 16} 34 ${-(wide - 16) / 8} 0`.repeat(8)}Z`,
      shade(cloth, 0.06),
    );
  // The scene's own food is served if there is any. Otherwise bread, salad, pie and wine stand in,
  // and they are smaller when people only drink. Four dishes on a table of 620 are (620 - 120) / 4
  // = 125 apart.
  const dishes = (food.length ? food.map(({ thing }) => thing!) : DISHES.slice(1).map(name => ({ name })))
    .map((thing, i, { length }) =>
      place(propOf(thing, isDrinking(scene) && !food.length ? 50 : 84), {
        x: (i - (length - 1) / 2) * Math.min(190, (wide - 120) / length),
        y: top + 12,
      }),
    )
    .join('');
  return {
    drawing: people + board + dishes,
    view: { x: 0, y: -290, zoom: mix(1.2, 1.36, time) },
    isAlone: true,
  };
}

/** Close together, with a book on one's knees: the other looks into it, too. */
function readingTo(scene: Scene): Shown {
  const { by, players, time, seconds } = scene;
  const one = by[0]!;
  // The audience is everybody who isn't reading, but no more than two: the first sits to the right
  // of the reader, the second to the left.
  const listeners = players.filter(who => who.isPerson && !by.includes(who)).slice(0, 2);
  const clock = time * seconds;
  // A seat that belongs to the scene is used, and a sofa is put there if none does.
  const seat = players.find(({ name }) => /^(?:sofa|bed|armchair|bench)$/.test(name));
  // Everyone sits in the same way, with the hands near the book and small ones a little higher.
  // What differs comes in with the last argument, which is spread after the legs and could
  // therefore replace them.
  const sit = (who: Player, x: number, put: object) =>
    who.draw({
      x,
      y: -96 - (who.high < 0.8 ? 24 : 0),
      isAloft: true,
      hands: [
        [x + 74 * who.high, -206],
        [x + 14, -200],
      ],
      pose: { legs: SIT, ...put },
    });
  const book =
    fill('M0 0Q-46 -26 -96 -10V-86Q-46 -100 0 -74Q46 -100 96 -86V-10Q46 -26 0 0Z', '#FBF6E8') +
    fill('M-102 -2V-84L-96 -86V-10Q-46 -26 0 0Q46 -26 96 -10V-86L102 -84V-2Q46 -16 0 12Q-46 -16 -102 -2Z', '#A83A3A') +
    times(3, i =>
      line(
        `M-80 ${-66 + i * 17}Q-46 ${-76 + i * 17} -16 ${-62 + i * 17}M16 ${-62 + i * 17}Q46 ${-76 + i * 17} 80 ${-66 + i * 17}`,
        '#8A8098',
        4,
      ),
    );
  // The seat is drawn first and the book last, so that it covers the hands that hold it. The
  // reader's lips change six times a second, while the listeners only begin to smile after 0.55 of
  // the scene.
  return {
    drawing:
      place(propOf(seat?.thing ?? { name: 'sofa' }, 300), { y: 4 }) +
      listeners
        .map((who, i) =>
          sit(who, i ? -200 : 108, {
            gaze: i ? 0.8 : -0.7,
            nod: i ? 12 : -12,
            face: time > 0.55 ? 'glad' : 'calm',
            eyes: [i ? 0.8 : -0.8, 0.7],
          }),
        )
        .join('') +
      sit(one, -64, {
        gaze: 0.4,
        nod: 12,
        face: 'glad',
        eyes: [0.4, 0.8],
        miming: { lips: Math.floor(clock * 6) % 3 ? 'small' : 'grin' },
      }) +
      place(book, { x: 18, y: -196, scale: 0.92 }),
    view: { x: 10, y: -330, zoom: mix(1.5, 1.8, scene.from(0, 1)) },
    isAlone: true,
  };
}

/** All of them around one thing, with a hand or a spoon in it. */
function atOne(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  // The test for this deed has made sure that there is exactly one thing and that it isn't a
  // person.
  const thing = to[0]!;
  const all = by.slice(0, 4);
  const clock = time * seconds;
  const isPot = /^(?:cauldron|pot|bowl)$/.test(thing.name);
  // Low things are enlarged towards a height of 230, but by no more than 1.6, and tall ones keep
  // their size: 100 gives 1.6, 200 gives 1.15 and 300 gives 1.
  const size = Math.min(1.6, Math.max(1, 230 / thing.tall));
  const top = -thing.tall * size;
  const wide = Math.min(420, thing.wide * size);
  const people = all.map((one, i) => {
    // The first person stands on the left and the second on the right. The third goes behind the
    // thing, in the middle, and the fourth stands on the right again, 150 further out.
    const way = i % 2 ? -1 : 1;
    const isBack = i === 2;
    const x = isBack ? 0 : -way * (wide * 0.5 + 110 + (i > 2 ? 150 : 0));
    const turn = clock * 2.4 + i * 2.1;
    // The hands go round in a flat ellipse, each pair at another point of it. Over a pot they are
    // 70 higher, because the spoon reaches 70 down from the hand. The limit of -330 keeps them
    // within reach when the thing is tall.
    const at: Point = [
      (isBack ? 0 : -way * wide * 0.16) + 34 * Math.cos(turn),
      Math.max(top, -330) + (isPot ? -70 : 20) + 14 * Math.sin(turn),
    ];
    const drawn = one.draw({
      x,
      y: isBack ? -46 : 0,
      flip: way < 0 && !isBack,
      hands: [at, [at[0] - way * 30, at[1] + 24]],
      holds: [isPot ? { drawing: line('M0 -20V70', '#A8784A', 10), turn: 0 } : undefined, undefined],
      pose: {
        lean: isBack ? 0 : 7,
        nod: 9,
        gaze: isBack ? 0 : 0.8,
        face: /\blaugh/.test(beat.told ?? '') ? 'laugh' : i % 2 ? 'grin' : 'calm',
      },
    });
    // Who stands behind is passed on, since the thing must be drawn between that person and the
    // others.
    return { isBack, drawn };
  });
  const steam = isPot
    ? shine(0, top, 320, '#8AF08A', 0.5) +
      many(9, 4, ({ between }, i) => {
        // Each puff runs through its own cycle of two seconds, a ninth apart from the next: it
        // rises by 260, swells and fades to nothing before it starts anew at the rim.
        const own = (clock * 0.5 + i / 9) % 1;
        return disc(between(-90, 90), top - 260 * own, between(14, 34) * (0.6 + own), '#C8F4C8', undefined, {
          opacity: 0.45 * (1 - own),
        });
      })
    : '';
  return {
    drawing:
      people
        .filter(one => one.isBack)
        .map(one => one.drawn)
        .join('') +
      steam +
      thing.draw({ scale: size, y: 20 }) +
      people
        .filter(one => !one.isBack)
        .map(one => one.drawn)
        .join(''),
    view: { x: 0, y: -280, zoom: mix(1.18, 1.32, time) },
    isAlone: true,
  };
}

const fireOf = ({ players }: Pick<Scene, 'players'>) =>
  players.find(({ name }) => /^(?:campfire|bonfire|fireplace)$/.test(name));

/** Around a fire that lights their faces: who tells does so with both hands. */
function fireside(scene: Scene): Shown {
  const { by, to, players, time, seconds, beat } = scene;
  const named = [...by, ...to.filter(one => one.isPerson && !by.includes(one))];
  // If the sentence names only one, everybody in the scene joins the circle, up to four.
  const all = (named.length > 1 ? named : players.filter(one => one.isPerson)).slice(0, 4);
  const clock = time * seconds;
  const isScary = /\b(?:ghost|scary|horror|spooky)\b/.test(beat.told ?? '') || /\bhorror\b/.test(scene.setting);
  const sings = beat.deed === 'perform' || /\b(?:sing|song|guitar)/.test(beat.told ?? '');
  // Two waves of unrelated speed make the light flicker irregularly, between 0.87 and 1.13. The
  // shine and the flame share this value, so they grow together.
  const glow = 1 + 0.08 * Math.sin(clock * 17) + 0.05 * Math.sin(clock * 31);
  const people = all
    .map((one, i) => {
      const isLeft = i % 2 === 0;
      const way = isLeft ? 1 : -1;
      // People are seated by turns left and right: the first two at 250 from the fire, the next
      // two at 420.
      const x = -way * (250 + Math.floor(i / 2) * 170);
      // Only the first one tells the story, and nobody does while they sing. The others keep their
      // hands still and react, with fear or with laughter.
      const tells = i === 0 && !sings;
      const hand = (up: number): Point => [
        x + way * (110 + 18 * Math.sin(clock * 3 + up)) * one.high,
        -60 - one.tall * up + 26 * Math.sin(clock * 4 + up * 9),
      ];
      // The log is drawn ahead of its sitter, and its cut end shows on the side away from the
      // fire.
      return (
        rect(x - 90, -92, 180, 84, '#7A4E2E', 30) +
        disc(x - 86 + (isLeft ? 0 : 172), -50, 30, '#C8935A', 41) +
        one.draw({
          x,
          y: -6,
          flip: !isLeft,
          isAloft: true,
          hands: tells
            ? [hand(0.56), hand(0.42)]
            : [
                [x + way * 80, -190 * one.high],
                [x + way * 40, -180 * one.high],
              ],
          pose: {
            legs: SIT,
            lean: tells ? 9 + 4 * Math.sin(clock * 2) : 3,
            gaze: 0.7,
            face: sings ? 'sing' : tells ? (isScary ? 'sly' : 'grin') : isScary ? 'fear' : 'laugh',
            miming: tells ? { lips: Math.floor(clock * 7) % 2 ? 'round' : 'small' } : undefined,
          },
        })
      );
    })
    .join('');
  // The glow lies behind the people, the burning logs and the flame in front of them. The sparks
  // come last, each one rising by 420 and fading out within two seconds.
  return {
    drawing:
      shine(0, -90, 620 * glow, '#FF9A3A', 0.5) +
      people +
      times(3, i => place(rect(-80, -14, 160, 26, i % 2 ? '#6A4428' : '#7E5434', 13), { turn: (i - 1) * 24 })) +
      place(flame(time * seconds * 0.5), { scale: 0.9 * glow, y: -6 }) +
      many(12, 7, ({ between }, i) => {
        const own = (clock * 0.5 + i / 12) % 1;
        return disc(
          between(-60, 60) + 26 * Math.sin(own * 8 + i),
          -120 - 420 * own,
          between(3, 7),
          '#FFC45A',
          undefined,
          { opacity: 1 - own },
        );
      }),
    view: { x: 0, y: -230, zoom: mix(1.18, 1.34, time) },
    isAlone: true,
  };
}

const HAND_IN_HAND = /\b(?:hand in hand|hold(?:ing|s)? hands|arm in arm)\b/;
const AWAY = /\b(?:away|into|towards?|down|off)\b/;
/** Their hands meet between them; into the distance we see their backs. */
function handInHand(scene: Scene): Shown {
  const { by, time, seconds, beat } = scene;
  // The test admits exactly two people, which the cast depends on.
  const [one, other] = by as readonly [Player, Player];
  // Indoors there is no distance to walk into, so there they are seen from the front whatever the
  // sentence says.
  const isAway = AWAY.test(beat.told ?? '') && !scene.isIndoors;
  const gone = time * seconds * 300;
  const step = gone / 330;
  const low = Math.min(one.tall, other.tall);
  // Over the first four seconds they shrink from 1.05 to 0.62. The 0.43 in the next line is the
  // difference of the two, so the ground rises at the same pace: after two seconds the size is
  // 0.835 and the ground at -5.
  const size = isAway ? mix(1.05, 0.62, Math.min(1, (time * seconds) / 4)) : 1;
  const ground = isAway ? mix(60, -70, (1.05 - size) / 0.43) : 0;
  const swing = 12 * Math.sin(step * 2 * Math.PI);
  // Both hold this one point. It is set by the shorter of the two, so that a child isn't pulled
  // up, and it rises a little at either end of the swing.
  const hand: Point = [swing * 0.5, -low * 0.4 - Math.abs(swing) * 0.3];
  const drawn = [one, other]
    .map((who, i) => {
      const x = (i ? 1 : -1) * (74 + 22 * who.high);
      // The second walks half a step behind the first, so that their legs alternate.
      const own = step + i * 0.5;
      // Seen from behind, a step is a foot that lifts and not one that moves forward. The negative
      // half of the wave is cut off, so one foot stays down while the other is up.
      const lift = (ahead: number) => 30 * Math.max(0, Math.sin((own + ahead) * 2 * Math.PI));
      // From behind, the arm that is drawn last is on the left, too.
      return who.draw({
        x,
        y: -6 * Math.abs(Math.sin(own * 2 * Math.PI)),
        hands: i ? [undefined, hand] : [hand, undefined],
        pose: {
          isBehind: isAway,
          legs: isAway
            ? [
                [4 + lift(0), 3 - lift(0) * 1.6],
                [-4 - lift(0.5), -3 + lift(0.5) * 1.6],
              ]
            : stride(own, 24),
          gaze: i ? -0.5 : 0.6,
          face: 'glad',
        },
      });
    })
    .join('');
  // Walking away is shown by the shrinking alone, and the ground does not move past as well.
  return {
    drawing: place(drawn, { y: ground, scale: size }),
    passed: isAway || scene.isIndoors ? 0 : gone,
    view: { x: 0, y: isAway ? -250 : -290, zoom: isAway ? 1.12 : mix(1.25, 1.4, time) },
    isAlone: true,
  };
}

/** Up on their shoulders, and everybody cheers. */
function hailed(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  const hero = to[0]!;
  const clock = time * seconds;
  const all = by.slice(0, 4);
  const bob = 16 * Math.abs(Math.sin(clock * 5));
  // The hero is raised during the first 0.3 of the scene. The bounce is already part of this
  // height, and the bearers' hands are set from it, so they stay at the hero's body.
  const up = mix(-150, -330, scene.from(0, 0.3)) - bob;
  return {
    drawing:
      hero.draw({
        y: up - 40,
        isAloft: true,
        pose: {
          isAloft: true,
          legs: [
            [52, -4],
            [-52, 4],
          ],
          arms: [
            [142 + 14 * Math.sin(clock * 7), 166],
            [-142 - 14 * Math.sin(clock * 7), -166],
          ],
          face: 'cheer',
        },
      }) +
      all
        .map((one, i) => {
          const isBearer = i < 2;
          // The first two carry, close in at -92 and 92. The others stand at -290 and 290 and wave
          // with both arms.
          const x = isBearer ? (i ? 1 : -1) * 92 : (i % 2 ? 1 : -1) * 290;
          const hand: Point = isBearer ? [x * 0.5, up + 30] : [x + 20, -one.tall * 1.02 - bob];
          return one.draw({
            x,
            y: isBearer ? -bob * 0.3 : -bob,
            flip: x > 0,
            hands: isBearer ? [hand, undefined] : [hand, [x - 70, -one.tall * 0.98 - bob]],
            pose: { face: 'cheer', gaze: 0.4, nod: -8, legs: stride(clock, 10) },
          });
        })
        .join(''),
    view: { x: 0, y: -420, zoom: 1 },
    isAlone: true,
  };
}

/** One blade after the other, until their points meet. */
function united(scene: Scene): Shown {
  const { by, what, from } = scene;
  const all = by.slice(0, 4);
  const name = what?.name ?? 'sword';
  const up = from(0.05, 0.45);
  const drawing = all
    .map((one, i) => {
      // Four people stand at -300, -100, 100 and 300. With an odd number somebody is in the middle
      // and counts as neither left nor right.
      const at = (i - (all.length - 1) / 2) * Math.min(270, 800 / all.length);
      const flip = at > 10;
      const way = flip ? -1 : 1;
      const isMiddle = Math.abs(at) < 10;
      // Each one starts a little later than the one before. The factor of 1.6 is made for four:
      // the last reaches 1.6 - 0.6 = 1 just as the movement ends, and the first is done at 0.625.
      const own = Math.min(1, Math.max(0, up * 1.6 - i * 0.2));
      const hand: Point = [
        mix(at + way * 60, isMiddle ? 30 : at * 0.52, own),
        mix(-one.tall * 0.5, -one.tall * (isMiddle ? 0.78 : 0.84), own),
      ];
      // The blade leans towards a point 190 above the hand on the centre line, so that all of them
      // meet. Standing at 300, the raised hand is at 156 and the blade turns by about 39 degrees.
      const turn = isMiddle ? -8 : (Math.atan2(Math.abs(hand[0]), 190) * 180) / Math.PI;
      // The height goes along for sorting: whoever is in the middle stands further back, at -40,
      // and has to be drawn before the others.
      return {
        y: isMiddle ? -40 : 0,
        drawn: one.draw({
          x: at,
          y: isMiddle ? -40 : 0,
          flip,
          hands: [hand, undefined],
          holds: [{ drawing: weapon(name, what?.thing?.colour), turn: mix(40, turn, own) }, undefined],
          pose: { gaze: isMiddle ? 0 : 0.7, face: own > 0.8 ? 'proud' : 'stern', lean: 4 * own },
        }),
      };
    })
    .sort((a, b) => a.y - b.y)
    .map(({ drawn }) => drawn)
    .join('');
  // The light appears at 0.45, when the last blade has arrived.
  return {
    drawing: drawing + shine(0, -640, 300 * from(0.45, 0.7), '#FFF6D0', 0.8),
    view: { x: 0, y: -390, zoom: mix(1.02, 1.14, from(0, 1)) },
    isAlone: true,
  };
}

const arePeople = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);
/**
 * One doer is enough here, as long as a second person is present somewhere in the scene.
 */
const isCompany = (scene: Scene) => arePeople(scene) && scene.players.filter(one => one.isPerson).length > 1;
const atFire = (scene: Scene) => isCompany(scene) && fireOf(scene) !== undefined;
/**
 * Somebody has to be read to, as in "reads a story to her son". Reading alone does not match.
 */
const READ_TO = /\breads?\b.* (?:to|for|with) (?:an?|the|his|her|their|my) /;
const BLADES = /^(?:sword|katana|cutlass|dagger|knife|spear|lightsword)$/;

export const gatherings = {
  eat: [
    { when: atFire, play: fireside },
    {
      // The deed may cover walking, sharing or contests, too, and those are not shown as a meal at
      // a table.
      when: (scene: Scene) =>
        scene.by.length > 1 && arePeople(scene) && !/\b(?:walk|stand|share|race|contest)/.test(scene.beat.told ?? ''),
      play: dining,
    },
  ],
  work: [
    {
      // The thing must be of a size that people can stand around and reach into. Board games are
      // left out, and so is work done with a pen, camera, shovel or axe.
      when: (scene: Scene) =>
        scene.by.length > 1 &&
        arePeople(scene) &&
        scene.to.length === 1 &&
        !scene.to[0]!.isPerson &&
        scene.to[0]!.high > 0.3 &&
        scene.to[0]!.high < 1.2 &&
        scene.to[0]!.wide < 700 &&
        !/^(?:chessboard|cards|dice)$/.test(scene.to[0]!.name) &&
        !/^(?:pen|logbook|camera|shovel|axe)$/.test(scene.beat.tool ?? ''),
      play: atOne,
    },
  ],
  speak: [{ when: atFire, play: fireside }],
  stay: [{ when: atFire, play: fireside }],
  perform: [
    { when: (scene: Scene) => atFire(scene) && scene.what === undefined, play: fireside },
    {
      when: (scene: Scene) =>
        scene.beat.tool === 'logbook' &&
        scene.by.length === 1 &&
        isCompany(scene) &&
        READ_TO.test(scene.beat.told ?? ''),
      play: readingTo,
    },
  ],
  go: [
    {
      // Both walk on one level and share one hand, which would not fit on stairs or a slope.
      when: (scene: Scene) =>
        scene.by.length === 2 &&
        arePeople(scene) &&
        HAND_IN_HAND.test(scene.beat.told ?? '') &&
        scene.ground !== 'stairs' &&
        scene.ground !== 'slope',
      play: handInHand,
    },
  ],
  haul: [
    { when: (scene: Scene) => scene.by.length > 1 && arePeople(scene) && scene.to[0]?.isPerson === true, play: hailed },
  ],
  place: [
    {
      when: (scene: Scene) => scene.by.length > 1 && arePeople(scene) && BLADES.test(scene.what?.name ?? ''),
      play: united,
    },
  ],
} satisfies import('.').Deeds;
