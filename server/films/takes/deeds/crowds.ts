/*
 * Draws scenes in which a few players must look like many: battles, brawls, sieges, bands,
 * cheering rows, protests, and one person thrown out by another. `crowds` pairs tests on the scene
 * with the functions that play it, and those functions rely on their tests, for instance for a
 * side that is not empty. They turn the scene's time into places, hands and poses, mostly through
 * sines, and return one joined drawing with a view. What comes later in that string lies on top,
 * so the order of rows and figures matters.
 */
import { place } from '../../../../art/lib/svg';
import type { ThingName } from '../../../../art/things/drawn';
import { isAlive } from '../../doers';
import { stride, swung } from '../../people/actor';
import { held } from '../holding';
import { disc, fill, line, many, mix, type Point, times } from '../kit';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import { weapon, weaponIn } from '../weapons';
import { clash, sidesOf } from './fights';

/** Armies, bands and crowds: a few who are told stand for many. */

const STEP = [
  [34, 10],
  [-30, -26],
] as const;

/** Those who run with a weapon over their head. */
function charging(one: Player, x: number, y: number, scale: number, flip: boolean, clock: number, tool: string) {
  // The bounce in `y` uses the size of a sine that goes round once per step, so the body lifts
  // twice in each; the legs run on the same `step` to stay in time.
  const step = clock * 1.5;
  const way = flip ? -1 : 1;
  // Moves hand and weapon together. Before scaling, at -1 the hand is 56 behind the body and the
  // weapon turned by 2; at 1 it is 4 behind and turned by 46.
  const up = Math.sin(clock * 5);
  return one.draw({
    x,
    y: y - 18 * scale * Math.abs(Math.sin(step * 2 * Math.PI)),
    scale,
    flip,
    hands: [undefined, [x - way * (30 - 26 * up) * scale * one.high, y - one.tall * scale * (1.02 + 0.03 * up)]],
    holds: [undefined, { drawing: weapon(tool), turn: 24 + 22 * up }],
    pose: { lean: 13, legs: stride(step, 42), face: 'shout', gaze: 0.9, wind: 0.4, wave: step },
  });
}

const dust = (x: number, y: number, time: number, part: number) =>
  many(12, 5, ({ between }, i) => {
    // The twelve puffs are a twelfth of a round apart. A puff has faded to nothing as `own` nears
    // 1, so its jump back to the ground is not seen.
    const own = (time * 1.3 + i / 12) % 1;
    return disc(x + between(-220, 220), y - 70 * own, between(24, 62) * (0.5 + own), '#CDB898', undefined, {
      opacity: 0.5 * part * (1 - own),
    });
  });

/** From both sides, until they meet. */
function battling(scene: Scene): Shown {
  const { time, seconds, from } = scene;
  const [left, right] = sidesOf(scene);
  const clock = time * seconds;
  const met = from(0.05, 0.4);
  const usual = weaponIn(scene, 'sword').name;
  // Far row first, because the near ones must be painted over it. Five, three and two make ten a
  // side, however few are told.
  const rows = [
    { y: -104, scale: 0.6, count: 5 },
    { y: -44, scale: 0.76, count: 3 },
    { y: 44, scale: 0.95, count: 2 },
  ];
  const drawing = rows
    .map(({ y, scale, count }, row) => {
      const army = (all: readonly Player[], flip: boolean) =>
        times(count, nth => {
          // Counts down so that the front runner, `i` 0, is painted last and covers those behind.
          const i = count - 1 - nth;
          const way = flip ? -1 : 1;
          // Distance from the middle, mirrored by `way`. In the far row the front runner comes
          // from 560 * 0.6 = 336 in to 62.4, give or take the sway, and the next is 134.4 further
          // out. The sway has the same phase on both sides, so the two fronts press in and draw
          // back together.
          const x =
            -way * (mix(560, 104, met) * scale + i * 224 * scale + (row % 2) * 50 - 14 * Math.sin(clock * 6 + i + row));
          // The told players are used over again: two of them fill the far row as 0, 1, 0, 1, 0.
          // The remainder needs a side with somebody in it, which the test for `battle` sees to.
          // The shifted clock keeps neighbours out of step.
          return charging(all[(i + row) % all.length]!, x, y, scale, flip, clock + i * 0.21 + row * 0.4, usual);
        });
      const spark =
        met > 0.9
          ? clash(20 * Math.sin(clock * 9 + row), y - 400 * scale, Math.abs(Math.sin(clock * 5 + row)), 0.8 * scale)
          : '';
      return army(left, false) + army(right, true) + spark;
    })
    .join('');
  return {
    drawing: drawing + dust(0, 60, clock, met),
    view: { x: 0, y: -270, zoom: mix(1, 1.12, from(0, 1)) },
    isAlone: true,
  };
}

/** Whoever it is, and whatever they are: all at once, and nobody stands still. */
function brawling(scene: Scene): Shown {
  const { time, seconds } = scene;
  const [left, right] = sidesOf(scene);
  const clock = time * seconds;
  // Width counts at 0.7, so that something long and low still fits: 200 tall and 1000 wide counts
  // as 700, which gives a zoom of about 0.89.
  const tallest = Math.max(...[...left, ...right].map(({ tall, wide }) => Math.max(tall, wide * 0.7)));
  const line = (all: readonly Player[], flip: boolean) =>
    all.slice(0, 5).map((one, i) => {
      const way = flip ? -1 : 1;
      // The half round between the sides makes opposite numbers take turns: when the left one is
      // at 0.25 and fully out, the one facing is at 0.75, where the sine is negative and `out`
      // stays 0.
      const own = clock * 1.1 + i * 0.37 + (flip ? 0.5 : 0);
      const out = Math.max(0, Math.sin(own * 2 * Math.PI));
      const row = i % 3;
      // A person with `i` 4 stands 110 + 60 + 340 + 34 = 544 from the middle, less up to 60 in a
      // lunge. Others are set off by their own width, so a wide one starts further out.
      const x = -way * (110 + (one.isPerson ? 60 : one.wide * 0.42) + Math.floor(i / 2) * 170 + row * 34 - 60 * out);
      const y = [30, -50, -100][row]!;
      const scale = [1, 0.86, 0.74][row]!;
      // Without hands to place, it leaps and turns as a whole. The `y` returned is the ground it
      // stands on, without the leap, so the sorting below does not change in mid-air.
      if (!one.isPerson)
        return {
          y,
          drawn: one.draw({
            x,
            y: y - 50 * out,
            scale,
            flip,
            turn: way * -9 * out,
            as: { gait: out > 0.3 ? 'run' : 'stand', phase: own % 1, isFierce: true },
          }),
        };
      const { name, colour } = weaponIn(
        scene,
        flip && /\b(?:zombie|ghost|monster|mummy)/.test(one.told) ? '' : 'sword',
      );
      // The hand stays empty for an empty name and for bows and guns, as the pose below is a blow
      // struck by hand. The second test holds on both sides, whatever weapon was found.
      const isArmed =
        !/^(?:|bow|bowandarrow|gun|rifle)$/.test(name) && !/\b(?:zombie|ghost|mummy|alien)/.test(one.told);
      const tall = one.tall * scale;
      return {
        y,
        drawn: one.draw({
          x,
          y,
          scale,
          flip,
          hands: [
            [x + way * mix(60, 150, out) * scale, y - tall * 0.68],
            [x + way * mix(-40, 110, out) * scale, y - tall * mix(0.95, 0.62, out)],
          ],
          holds: [undefined, isArmed ? { drawing: weapon(name, colour), turn: mix(-30, 78, out) } : undefined],
          pose: {
            legs: STEP,
            lean: mix(-4, 15, out),
            face: out > 0.4 ? 'shout' : 'angry',
            gaze: 0.9,
            wind: 0.2,
            wave: own,
          },
        }),
      };
    });
  // Far ones first: -100, then -50, then 30. At equal `y` the sort keeps the order, so the right
  // side is painted over the left.
  const all = [...line(left, false), ...line(right, true)].sort((a, b) => a.y - b.y);
  return {
    drawing:
      all.map(({ drawn }) => drawn).join('') +
      clash(30 * Math.sin(clock * 7), -230, Math.max(0, Math.sin(clock * 6.9)), 0.9) +
      dust(0, 40, clock, 0.8),
    view: { x: 0, y: -Math.max(260, tallest * 0.45), zoom: Math.min(1.15, 620 / tallest) },
    isAlone: true,
  };
}

/**
 * The anchors ask for the whole name: `castletower` fits, but a longer name that merely contains
 * `tower` does not.
 */
const BUILT =
  /^(?:gateway|gate|castle|castletower|fortress|tower|house|wall|door|ship|temple|palace|tent|barn|church|village|bridge|city)$/;
/** Against what is built: they hew at it, and it shakes. */
function storming(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const goal = to[0]!;
  const clock = time * seconds;
  const near = from(0, 0.35);
  const tool = weaponIn(scene, 'sword').name;
  // At most 1.3 times its size and at most 660 high: 400 tall becomes 520, 1000 tall comes down to
  // 660. `edge` is where its left side then stands, and the attackers are placed from there.
  const size = Math.min(1.3, 660 / goal.tall);
  const wide = goal.wide * size;
  const edge = 380 - wide * 0.5;
  // The same sine as the front runner's arm in `charging`, whose clock is not shifted, so the
  // target shakes in time with that weapon. `near` keeps it still at first.
  const hit = Math.max(0, Math.sin(clock * 5)) * near;
  const drawing =
    goal.draw({ x: 380 + 5 * hit, y: -50, scale: size }) +
    times(7, nth => {
      const i = 6 - nth;
      const [y, scale] = i % 2 ? [-44, 0.8] : [34, 1];
      const x = edge - 70 - i * 150 - mix(620, 0, near);
      return charging(by[i % by.length]!, x, y, scale, false, clock + i * 0.3, tool);
    });
  return {
    drawing: drawing + (near > 0.9 ? clash(edge + 10, -240, hit, 1) : '') + dust(edge - 100, 50, clock, near),
    view: { x: 0, y: -280, zoom: 1.05 },
    isAlone: true,
  };
}

const SINGS = /\b(?:sing\w*|song|choir|carols?|karaoke)\b/;
const notes = (time: number, x: number, y: number) =>
  times(5, i => {
    // Five notes a fifth of a round apart, so they rise one after another; a whole rise takes 1 /
    // 0.45, about 2.2, on the clock.
    const own = (time * 0.45 + i / 5) % 1;
    return place(
      line('M0 0V-34L20 -42V-8', '#FFFFFF', 6) + disc(-7, 0, 9, '#FFFFFF', 7) + disc(13, -8, 9, '#FFFFFF', 7),
      {
        x: x + (i - 2) * 150 + 24 * Math.sin(own * 9),
        y: y - 150 * own,
        scale: 0.9,
        turn: 12 * Math.sin(own * 8 + i),
      },
    );
  });

/** Guitar, voice and drums; whoever listens is before us. */
function banding(scene: Scene): Shown {
  const { by, time, seconds, beat, players, others } = scene;
  const clock = time * seconds;
  const beats = clock * 2;
  const isChoir = SINGS.test(beat.told ?? '') && !beat.tool;
  const all = by.slice(0, 5);
  // Two stand 280 apart; five get 980 / 5 = 196 each and reach from -392 to 392.
  const room = Math.min(280, 980 / all.length);
  const band = all.map((one, i) => {
    const x = (i - (all.length - 1) / 2) * room;
    // One bounce to the beat, a third of a beat apart between neighbours. The guitar is drawn
    // apart from the body and has to take off the same `bob`, or it would come loose.
    const bob = 9 * Math.abs(Math.sin((beats + i / 3) * Math.PI));
    const part = isChoir ? 'voice' : (['guitar', 'voice', 'drum', 'guitar', 'voice'] as const)[i % 5]!;
    const face =
      part === 'voice'
        ? ({ face: 'sing', miming: { lips: Math.sin(clock * 9 + i) > -0.2 ? 'round' : 'small' } } as const)
        : ({ face: 'grin' } as const);
    const pose = {
      ...face,
      nod: 5 * Math.sin(beats * Math.PI + i),
      lean: 3 * Math.sin(beats * Math.PI * 0.5 + i),
      legs: [
        [14, 4],
        [-14, -6],
      ] as const,
    };
    const strum = 16 * Math.sin(beats * Math.PI * 2);
    if (part === 'guitar') {
      // The guitar goes over the finished body, and the strumming hand is a disc of skin colour on
      // top of it. That is why `draw` gets no second hand: the guitar would cover it.
      const guitar = place(held({ name: 'guitar' as ThingName }, { size: 1 }).drawing, { turn: 66, scale: 0.95 });
      return (
        one.draw({ x, y: -bob, hands: [[x + 120 * one.high, -one.tall * 0.66], undefined], pose }) +
        place(guitar, { x: x - 26, y: -one.tall * 0.44 - bob, scale: 1.31 * one.high }) +
        disc(x - 14, -one.tall * 0.45 + strum - bob, 17, one.look?.skin ?? '#EDB892')
      );
    }
    if (part === 'drum') {
      // Sine and cosine make the sticks take turns: at half a beat the first hand is up at -310
      // and the second down at -250.
      const [a, b] = [Math.abs(Math.sin(beats * Math.PI)), Math.abs(Math.cos(beats * Math.PI))];
      return (
        one.draw({
          x,
          y: -bob * 0.4,
          hands: [
            [x + 60, -250 - 60 * a],
            [x - 50, -250 - 60 * b],
          ],
          holds: [
            { drawing: line('M0 0V-60', '#E8C890', 8), turn: 118 },
            { drawing: line('M0 0V-60', '#E8C890', 8), turn: 106 },
          ],
          pose,
        }) + place(propOf({ name: 'drum' }, 230), { x: x + 10, y: 24 })
      );
    }
    const hand: Point = [x + 34, -one.tall * 0.72 - bob];
    return one.draw({
      x,
      y: -bob,
      hands: isChoir
        ? [
            [x + 30, -one.tall * 0.5],
            [x - 10, -one.tall * 0.5],
          ]
        : [hand, [x - 90, -one.tall * (0.62 + 0.1 * Math.sin(beats))]],
      holds: isChoir
        ? undefined
        : [{ drawing: line('M0 14V-26', '#2A2E38', 11) + disc(0, -34, 14, '#8792A4'), turn: -8 }, undefined],
      pose,
    });
  });
  // A crowd among the players or a setting with a stage is enough. The listeners are painted last,
  // as they stand between us and the band.
  const listens =
    [...others, ...players].some(one => one.part.isCrowd) || /\b(?:stage|concert|arena|stadium)\b/.test(scene.setting);
  return {
    drawing: band.join('') + notes(clock, 0, -540) + (listens ? heads(scene) : ''),
    view: { x: 0, y: -300, zoom: mix(1.1, 1.22, time) },
    isAlone: true,
  };
}

/** Those who look on, dark before the light, with their arms up. */
export const heads = ({ time, seconds }: Scene) =>
  many(11, 9, ({ between }, i) => {
    const x = (i - 5) * 150 + between(-30, 30);
    const up = 16 * Math.abs(Math.sin(time * seconds * 6 + i * 1.3));
    const tone = i % 2 ? '#1E1830' : '#2A2240';
    const arm = (side: number) =>
      line(`M${side * 42} 70L${side * (70 + 6 * Math.sin(time * seconds * 7 + i))} ${-40 - up}`, tone, 24);
    // Heads 1, 4, 7 and 10 keep their arms down, so the row does not look cut from one pattern.
    return place(
      disc(0, 0, 42, tone, 50) +
        fill('M-72 190V92Q-60 46 0 44Q60 46 72 92V190Z', tone) +
        (i % 3 === 1 ? '' : arm(1) + arm(-1)),
      {
        x,
        y: 74 - up * 0.5 + between(-12, 12),
      },
    );
  });

/** Those who look on, from the front: row behind row. */
function cheering(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const clock = time * seconds;
  const row = (count: number, y: number, scale: number, ahead: number) =>
    times(count, i => {
      // Steps of two from a different start in each row: four people give 1, 3, 1, 3 at the back
      // and 2, 0, 2, 0 in the next, so those two rows show different faces.
      const one = by[(i * 2 + ahead) % by.length]!;
      const beat = clock * 2.4 + i * 0.37 + ahead * 0.2;
      const up = Math.abs(Math.sin(beat * Math.PI));
      const x = (i - (count - 1) / 2) * 200 * scale + (ahead % 2) * 40;
      // Two in three throw up their arms; the third claps, with hands that go from 28 to 60 apart.
      const isUp = (i + ahead) % 3 > 0;
      const [high, wide] = [one.tall * scale * (0.98 + 0.06 * up), 76 * scale];
      return one.draw({
        x,
        y: y - 34 * up * scale,
        scale,
        isAloft: true,
        hands: isUp
          ? [
              [x + wide, y - 34 * up - high],
              [x - wide, y - 34 * up - high],
            ]
          : [
              [x + 14 + 16 * up, y - one.tall * scale * 0.66],
              [x - 14 - 16 * up, y - one.tall * scale * 0.66],
            ],
        pose: {
          face: (i + ahead) % 4 ? 'cheer' : 'laugh',
          gaze: 0.4 * Math.sin(i + ahead),
          nod: 4 * Math.sin(beat * 3),
        },
      });
    });
  return {
    drawing: row(9, -40, 0.7, 1) + row(7, 60, 0.86, 2) + row(6, 200, 1.04, 3),
    view: { x: 0, y: -300, zoom: mix(1.12, 1.24, time) },
    isNear: true,
    isAlone: true,
  };
}

const SLOGANS = ['#F4F0E4', '#FFE07A', '#F4B0B0', '#BFE4F2'];
/** With signs and torches, and all of them shout. */
function protesting(scene: Scene): Shown {
  const { by, time, seconds, players } = scene;
  const clock = time * seconds;
  const isLit = players.some(({ name }) => name === 'torch') || /\btorch/.test(scene.beat.told ?? '');
  const sign = (i: number) =>
    fill('M-5 30H5V-70H-5Z', '#A87A4A') +
    fill('M-62 -66H62V-148H-62Z', SLOGANS[i % 4]!) +
    (i % 3 === 0
      ? fill('M-10 -138H10L6 -98H-6Z', '#D8343E') + disc(0, -84, 8, '#D8343E')
      : line('M-42 -124H42M-42 -104H30M-42 -86H38', '#3A3450', 8));
  const row = (count: number, y: number, scale: number, ahead: number) =>
    times(count, i => {
      const one = by[(i + ahead) % by.length]!;
      const x = (i - (count - 1) / 2) * 236 * scale + ahead * 40;
      const up = Math.max(0, Math.sin(clock * 6 + i * 1.7 + ahead));
      // With torches about, those with an odd `i + ahead` carry one, the same who are flipped; the
      // others keep their signs.
      return one.draw({
        x,
        y: y - 10 * up,
        scale,
        flip: (i + ahead) % 2 === 1,
        hands: [undefined, [x, y - one.tall * scale * (0.98 + 0.06 * up)]],
        holds: [
          undefined,
          { drawing: isLit && (i + ahead) % 2 ? weapon('torch') : sign(i + ahead), turn: 5 * Math.sin(clock * 4 + i) },
        ],
        pose: {
          legs: stride(clock * 0.5 + i * 0.3, 12),
          arms: swung(clock, 10),
          face: up > 0.3 ? 'shout' : 'angry',
          gaze: 0.4,
        },
      });
    });
  return {
    drawing: row(7, -110, 0.66, 1) + row(5, -50, 0.82, 2) + row(4, 46, 1, 0),
    view: { x: 0, y: -320, zoom: mix(1.02, 1.14, time) },
    isAlone: true,
  };
}

/** By the collar, and out they fly. */
function thrownOut(scene: Scene): Shown {
  const { by, from, time } = scene;
  const one = by[0]!;
  const other = scene.what!;
  // The pull back comes first; the flight starts at 0.3, is halfway at 0.45 and over at 0.6. The
  // clamp holds `fly` at exactly 1 afterwards, which `lies` depends on.
  const [back, fly] = [from(0.05, 0.26), Math.min(1, Math.max(0, (time - 0.3) / 0.3))];
  const lies = fly >= 1;
  const x = fly > 0 ? mix(-90, 130, fly) : mix(-90, -150, back);
  // The arc starts a tenth of the way in, tops out at 180 when `fly` is about 0.44 and is back to
  // nothing at 1, which leaves just the 30 for lying. The thrower's hands follow `x` until `fly`
  // passes 0.3, then let go.
  return {
    drawing:
      other.draw({
        x,
        y: fly > 0 ? -180 * Math.sin(Math.PI * Math.min(1, fly * 0.9 + 0.1)) - (lies ? 30 : 0) : -30 * back,
        turn: fly > 0 ? mix(30, 84, fly) : -12 * back,
        isAloft: true,
        pose: {
          face: lies ? 'pain' : 'scream',
          arms: [
            [130, 160],
            [-110, -150],
          ],
          legs: [
            [30, 50],
            [-40, -10],
          ],
        },
      }) +
      one.draw({
        x: -250,
        hands:
          fly > 0.3
            ? [
                [-190, -one.tall * 0.45],
                [-260, -one.tall * 0.45],
              ]
            : [
                [x - 20, -other.tall * 0.62],
                [x - 54, -other.tall * 0.42],
              ],
        pose: {
          lean: mix(-10 * back, 16, fly > 0 ? 1 - fly : 0),
          legs: STEP,
          face: fly > 0.5 ? 'stern' : 'angry',
          gaze: 0.9,
        },
      }) +
      (lies ? dust(250, 10, time * 2, 1 - from(0.6, 0.95)) : ''),
    view: { x: 40, y: -270, zoom: 1.15 },
    isAlone: true,
  };
}

/**
 * `every` is true of an empty list, so the length is asked as well; the functions behind this test
 * divide by it or take `by[0]`.
 */
const isPeople = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);

export const crowds = {
  battle: [
    {
      when: (scene: Scene) => sidesOf(scene).every(all => all.length > 0 && all.every(one => one.isPerson)),
      play: battling,
    },
  ],
  fight: [
    {
      // Once more than two attack, whatever is no person will do as a target; for one or two it
      // has to be in `BUILT`.
      when: (scene: Scene) =>
        isPeople(scene) &&
        scene.to.length > 0 &&
        (BUILT.test(scene.to[0]!.name) || (!scene.to[0]!.isPerson && scene.by.length > 2)),
      play: storming,
    },
    {
      // Two of them have a fight of their own.
      when: (scene: Scene) => {
        // Asks for people and others together, and whoever is no person must be alive by name, so
        // one lifeless thing on either side rules this out.
        const sides = sidesOf(scene);
        const all = sides.flat();
        return (
          sides.every(one => one.length > 0) &&
          all.some(one => one.isPerson) &&
          all.some(one => !one.isPerson) &&
          all.every(one => one.isPerson || isAlive(one.name))
        );
      },
      play: brawling,
    },
  ],
  perform: [
    { when: (scene: Scene) => isPeople(scene) && scene.beat.tool === 'sign', play: protesting },
    { when: (scene: Scene) => isPeople(scene) && scene.by.length > 1 && scene.what === undefined, play: banding },
  ],
  pose: [
    {
      when: (scene: Scene) =>
        isPeople(scene) &&
        scene.by.length > 2 &&
        /^(?:up|clap)$/.test(scene.beat.pose ?? '') &&
        scene.by.every(one => one.part.isCrowd),
      play: cheering,
    },
  ],
  throw: [{ when: (scene: Scene) => scene.by[0]?.isPerson === true && scene.what?.isPerson === true, play: thrownOut }],
} satisfies import('.').Deeds;
