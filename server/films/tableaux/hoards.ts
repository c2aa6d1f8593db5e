/*
 * Draws six dragon scenes as SVG strings: asleep on gold, eating a cake, hiding from a goose,
 * coughing up smoke, at a castle, and growing out of a lizard. Each function takes the time and a
 * `Stage`, reads switches and colours from `told`, turns the time into overlapping phases with
 * `done`, and uses these to place bodies, heads and people. The pieces are joined from back to
 * front, then framed by `seen` and `edges`. Nothing is kept between calls, so a picture depends on
 * its arguments alone. Four scenes are entered in `hoards`; `cowers` and `onlysmoke` are exported
 * on their own.
 */
import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { type Beat, flame, performed, stride, under } from './actor';
import { roleIn } from './casting';
import { barnyard } from './farms';
import type { Stage, Tableau } from './kit';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  seen,
  shine,
  sky,
  stormclouds,
  sway,
  times,
  turned,
} from './kit';
import { falling } from './rain';
import { ANYBODY, KIN, WORN } from './words';
import { breath, flier, type Look, type Scales, scalesOf, sleeper, wyrmBody, wyrmHead } from './wyrm';

/** What dragons do: they sleep on gold, eat cakes, circle around towers, and were small once. */

const coin = (size = 1) =>
  disc(0, 0, 21 * size, '#C88A1E', 13 * size) +
  disc(0, -3 * size, 20 * size, '#F8CE52', 12 * size) +
  disc(0, -3 * size, 11 * size, '#E8AE36', 6 * size);
/**
 * Gems are the pieces 7, 30, 53, 76 and so on, and as 23 leaves 3 when divided by 4, their colours
 * come in turn: 3, 2, 1, 0.
 */
const GEMS = ['#E0405A', '#4AA8E8', '#5AC878', '#B06AE0'];
/** Coins on a slope, each where it is in every picture; `slid` is how far they have come down. */
const heap = (count: number, seed: number, wide: number, high: number, slid = 0) =>
  many(count, seed, ({ between }, i) => {
    // `x` runs from -1 to 1 and is stretched by `wide` further down. The order and number of
    // `between` calls must not depend on `slid`, or coins would jump about from one picture to the
    // next.
    const x = between(-1, 1);
    // A hill shaped like a parabola: in the middle a coin may lie up to `high` above the foot,
    // halfway out up to 0.75 of that, and at the rim on the ground.
    const y = -high * (1 - x * x) * between(0.05, 1);
    // Each coin starts late by its own share. With a share of 0.3 and `slid` at 0.4 it is 0.3 of
    // the way; at `slid` 1 even the latest, with 0.5, has arrived.
    const own = Math.max(0, Math.min(1, slid * 1.5 - between(0, 0.5)));
    // On the way down a coin spreads outwards by up to 0.4 of its distance, loses nine tenths of
    // its height, and hops. The hop carries both `own` and `1 - own`, so it is 0 at either end and
    // the coin lies still before and after.
    return place(
      i % 23 === 7
        ? fill('M0 -24L20 -6L0 24L-20 -6Z', GEMS[i % 4]!) +
            fill('M0 -24L20 -6L0 0L-20 -6Z', '#FFFFFF', { opacity: 0.4 })
        : coin(between(0.8, 1.2)),
      {
        x: x * wide * (1 + 0.4 * own),
        y: y * (1 - 0.9 * own) + 60 * own * Math.abs(Math.sin(i * 3 + own * 9)) * -1 * (1 - own),
        turn: between(-30, 30) + 200 * own,
      },
    );
  });

/** Only one. Nobody will notice. */
function hoard(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the story runs forwards and then back: 0 at time 0, 0.5 at 0.25, 1 at 0.5 and 0
  // again at 1. Breathing, glitter and shaking still use the plain `time`. The next three scenes
  // do the same.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const falls = /\b(?:falls?|collaps\w*|slid\w*|slip\w*|avalanche|crash\w*|tumbl\w*|crumbl\w*|topple\w*)\b/.test(told);
  // A deed is enough to bring somebody in: "steals" or "sneaks" will do without any person being
  // named.
  const hasThief =
    /\b(?:dwarf|thief|hobbit|burglar|girl|boy|man|woman|knight|goblin|elf|he|she|mouse|kid|halfling|hero|adventurer|sneak\w*|steal\w*|takes?|rogue|somebody|someone)\b/.test(
      told.replace(/\bon (?:his|her|its) (?:gold|treasure|hoard|pile)/g, ''),
    );
  // With a thief it wakes after the theft, or just as the avalanche ends at 0.8. Without one it
  // wakes only if the words say so, and otherwise sleeps through to the end.
  const wakes = hasThief
    ? done(t, falls ? 0.8 : 0.72, falls ? 0.84 : 0.78)
    : /\b(?:wak\w*|opens?)\b/.test(told)
      ? done(t, 0.6, 0.68)
      : 0;
  const slide = falls ? done(t, 0.5, 0.8) : 0;
  // The moment the coin changes hands. The beats for reaching out and straightening up are set
  // from it, and the coin is drawn at the hand from then on, so moving it moves all of them.
  const takes = 0.4;
  const small = /\b(?:dwarf|hobbit|goblin|halfling|gnome|kid|boy|girl)\b/.test(told);
  // The dragon's colour and the gold are cut out first, so that "a dwarf and a red dragon" does
  // not put the dwarf in red.
  const role = roleIn(told.replace(/\b\w+ dragon/g, '').replace(/\bgold(?:en)?\b/g, ''), {
    coat: '#5A4A8A',
    cloak: '#3A5A4A',
  });
  const size = small ? 0.62 : 0.78;
  // The height of the ground under the thief's feet. The shadow lies 4 below it.
  const ground = 424;
  // The thief comes in from the right, at `from`, and stops 60 short of `edge`; the later places
  // are all measured from `edge`.
  const [edge, from] = [330, 640];
  const still = [
    [
      [50, 88],
      [24, 60],
    ],
    [
      [30, -6],
      [-24, -40],
    ],
  ] as const;
  // The thief's part, in rising order of `at`: creep in, stop, reach, straighten up, be glad, take
  // fright. If the gold falls, the fright comes at 0.6, soon after the slide begins at 0.5;
  // otherwise at 0.78, when the dragon's eyes have opened. A changed time has to stay between its
  // neighbours in both versions.
  const beats: Beat[] = [
    {
      at: 0,
      x: from,
      y: ground,
      arms: [
        [60, 110],
        [40, 96],
      ],
      face: 'calm',
      gaze: 0.9,
      lean: 12,
    },
    {
      at: 0.28,
      x: edge + 60,
      y: ground,
      arms: [
        [60, 110],
        [40, 96],
      ],
      face: 'calm',
      gaze: 0.9,
      lean: 12,
    },
    {
      at: takes - 0.03,
      x: edge + 30,
      y: ground,
      arms: [
        [74, 66],
        [62, 74],
      ],
      face: 'smirk',
      gaze: 0.9,
      lean: 34,
      legs: still[1],
    },
    {
      at: takes + 0.08,
      x: edge + 50,
      y: ground,
      arms: [
        [40, 70],
        [78, 122],
      ],
      face: 'glad',
      gaze: 0.6,
      lean: 0,
    },
    {
      at: falls ? 0.54 : 0.72,
      x: edge + 60,
      y: ground,
      arms: [
        [40, 70],
        [78, 122],
      ],
      face: 'glad',
      gaze: 0.6,
    },
    {
      at: falls ? 0.6 : 0.78,
      x: edge + 90,
      y: ground,
      arms: [
        [100, 140],
        [84, 130],
      ],
      face: 'fear',
      gaze: 0.9,
      lean: -10,
    },
    {
      at: 1,
      x: edge + 110,
      y: ground,
      arms: [
        [100, 140],
        [84, 130],
      ],
      face: 'fear',
      gaze: 0.9,
      lean: -8,
    },
  ];
  const sneaks = t < 0.28;
  // Both beats get the same legs, so whatever lies between them is the same stride. It has to
  // happen before `performed` reads the beats, and as the list is made anew for each picture, the
  // change does not linger.
  if (sneaks) for (const beat of beats.slice(0, 2)) beat.legs = stride(t * 14, 30);
  // 1 for a stage 700 wide or more, smaller below that: 0.5 at 350. It pulls the scene together so
  // that a narrow picture still shows both sides.
  const fit = Math.min(1, stage.wide / 700);
  // Two things come back that are used below: the drawing, and `near`, the point at which the coin
  // and its glow are put.
  const thief = performed(role, beats, t, { scale: size, flip: true, wind: 0.1, wave: time * 3 });
  const scales = scalesOf(told, 'red');
  // The eyes stay shut until waking is half done; then the angry look comes at once.
  const look: Look = wakes > 0.5 ? 'angry' : 'shut';
  const { drawing } = sleeper(scales, time, { look, gaze: [-0.9, 0.4] });
  // The height of the gold, which sinks to 30 as it slides. Both slopes, the heaps and the dragon
  // take their places from it, so the sleeper goes down with its bed: from 174 to 394 in an
  // avalanche that starts at 250.
  const height = mix(falls ? 250 : 190, 30, slide);
  // The walls move outwards on a narrow stage to make up for part of the later shrinking. With
  // `fit` at 0.5 they stand at 739, which the scale of 0.625 brings back to about 462 instead of
  // 350.
  const cave =
    sky(['#1E1630', '#3E2A40', '#7A4A3E'], -450, 400) +
    times(13, i =>
      fill(
        `M${-980 + i * 160} -900L${-900 + i * 160} ${-360 + ((i * 83) % 130)}L${-820 + i * 160} -900Z`,
        i % 2 ? '#17112A' : '#221936',
      ),
    ) +
    [-1, 1]
      .map(side =>
        place(fill('M0 -900H700V900H60Q150 500 40 300Q-60 60 60 -140Q130 -400 0 -900Z', '#17112A'), {
          x: side * (560 / fit ** 0.4),
          flip: side < 0,
        }),
      )
      .join('') +
    shine(0, 180, 900, '#FFB84A', 0.65) +
    fill('M-260 -900H-40L190 500H-420Z', '#FFE9B0', { opacity: 0.1 });
  // The order gives the depth: the far slope, the dragon on it, then a nearer slope and heap that
  // cover its underside, then rolling coins, and the thief in front of all the gold.
  const scene =
    cave +
    fill(
      `M-1300 ${380 - height * 0.2}Q-500 ${400 - height} -100 ${400 - height}Q380 ${404 - height} 1300 420V1300H-1300Z`,
      '#D89A2E',
    ) +
    place(heap(150, 4, 820, height + 20), { y: 400 }) +
    place(drawing, { x: -90, y: 384 - height + 40, scale: 0.84, turn: 3 * slide }) +
    fill(`M-1300 420Q-300 ${390 - height * 0.3} 300 410T1300 440V1300H-1300Z`, '#E0A436') +
    place(heap(170, 9, 760, 70 + height * 0.3, slide), { x: -60, y: 436 }) +
    (slide > 0 && slide < 1
      ? many(70, 12, ({ between }, i) => {
          // The same staggering as in `heap`, with delays up to 0.4 and a factor of 1.4, so that
          // all these loose coins are down when `slide` is 1 and can disappear there.
          const own = Math.max(0, Math.min(1, slide * 1.4 - between(0, 0.4)));
          return place(coin(between(0.8, 1.3)), {
            x: mix(between(-420, 200), between(-560, 420), own),
            y: mix(410 - height * between(0.1, 0.5), 440, own * own) - 70 * Math.abs(Math.sin(own * 9)) * (1 - own),
            turn: 700 * own + i * 40,
          });
        })
      : '') +
    (hasThief ? under(thief.near.x, ground + 4, 60) + thief.drawing : '') +
    (hasThief && t > takes && t < 1.1
      ? place(coin(1.15), thief.near) + shine(thief.near.x, thief.near.y, 70, '#FFF4C0', 0.8)
      : '') +
    many(20, 6, ({ between }, i) => {
      // Swings below 0 count as 0, so a glint is out for part of each round.
      const lit = Math.max(0, sway(time, 2, i / 7));
      return place(fill('M0 -17L4 -4L17 0L4 4L0 17L-4 4L-17 0L-4 -4Z', '#FFFFFF', { opacity: lit }), {
        x: between(-620, 420),
        y: between(250, 430),
      });
    });
  // The picture trembles only while gold is moving, and lies still at exactly 0 and 1.
  const shake = slide > 0 && slide < 1 ? 4 * sway(time, 37) : 0;
  // The view closes in on the theft, is closest from 0.42 to 0.44, and is back by 0.56. `late`
  // starts at 0.7, so the two movements do not add up.
  const near = hasThief ? done(t, 0.2, 0.42) * (1 - done(t, 0.44, 0.56)) : 0;
  const late = falls ? done(t, 0.7, 0.86) : 0;
  // The tremble is wrapped around the finished view but not around `edges`, so the frame keeps
  // still while the cave shakes.
  return (
    place(
      seen(
        place(scene, { scale: mix(1, fit, 0.75), y: 20 }),
        1 + 0.24 * near + 0.22 * late,
        (190 * near - 60 * late) * fit,
        110 * near + 90 * late,
      ),
      {
        x: shake,
        y: shake,
      },
    ) + edges(0.6)
  );
}

/**
 * Half the width, the height and the colour of each tier, from the bottom up; `cake` stacks them
 * in this order.
 */
const TIERS = [
  [150, 92, '#F8D0DC'],
  [108, 78, '#FFF4E4'],
  [68, 62, '#F8D0DC'],
] as const;
/** Three tiers and five candles on a plate: 0, 0 is under it. */
const cake = (time: number, isLit = true) => {
  // The top of what has been stacked so far. It goes from -14 to -106, -184 and -246 as the tiers
  // are made, and the candles read it afterwards, so `tiers` has to be built before them.
  let y = -14;
  const tiers = TIERS.map(([wide, high, tone]) => {
    // The icing is as many blobs as fit: 10 on the lowest tier, 30 apart with a radius of 17, so
    // they overlap into a rim. Dividing by one less than the count puts the first and the last the
    // same distance from the sides; a tier so narrow that it got a single blob would divide by 0.
    const drawn =
      rect(-wide, y - high, wide * 2, high, tone, 12) +
      rect(wide * 0.5, y - high, wide * 0.5, high, '#B05A7A', 12, { opacity: 0.16 }) +
      times(Math.round(wide / 15), i =>
        disc(
          -wide + 15 + i * ((wide * 2 - 30) / (Math.round(wide / 15) - 1)),
          y - high + 9,
          17,
          i % 2 ? '#FFFFFF' : '#FF9AB8',
          20,
        ),
      ) +
      times(Math.round(wide / 24), i =>
        disc(
          -wide + 26 + i * ((wide * 2 - 52) / Math.max(1, Math.round(wide / 24) - 1)),
          y - high * 0.3,
          7,
          ['#F4B83A', '#5AB8E0', '#E8506A'][i % 3]!,
        ),
      );
    y -= high;
    return drawn;
  }).join('');
  return (
    disc(0, -4, 196, '#E4E8F4', 19) +
    tiers +
    times(5, i => {
      // From -44 to 44, which keeps all five within the top tier's 68 to either side.
      const x = -44 + i * 22;
      return (
        rect(x - 4, y - 50, 8, 50, ['#5AB8E0', '#F4B83A', '#E8506A'][i % 3]!, 2) +
        (isLit
          ? place(fill('M0 0Q-11 -12 0 -34Q11 -12 0 0Z', '#FF9A2E') + fill('M0 -2Q-5 -9 0 -20Q5 -9 0 -2Z', '#FFF4B8'), {
              x,
              y: y - 50,
              turn: 7 * sway(time, 5, i / 5),
            })
          : '')
      );
    })
  );
};

/** There was going to be a piece for everybody. */
function cakebite(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const scales = scalesOf(told);
  const comes = done(t, 0.1, 0.3);
  // The mouth opens as the head starts down and is closed again at 0.52, just after the cake has
  // vanished.
  const opens = done(t, 0.26, 0.4) * (1 - done(t, 0.46, 0.52));
  const dips = done(t, 0.38, 0.5);
  const rises = done(t, 0.56, 0.68);
  // The cake is taken away just after the head has reached its lowest point at 0.5. The head is
  // drawn in front of the table, so it covers part of the change.
  const gone = t > 0.51;
  // Chewing starts when the head is halfway up again and dies out by 0.88, as the swallowing
  // begins.
  const chews = rises > 0.5 ? Math.max(0, sway(time, 7)) * (1 - done(t, 0.84, 0.88)) : 0;
  const gulp = done(t, 0.84, 0.96);
  // 0, then 1, then 0 again: the dip is complete at 0.5 and the rise starts at 0.56, so the head
  // rests on the plate in between.
  const down = dips * (1 - rises);
  // Two movements, one inside the other: the approach from -330, -20 to -210, -110, and then the
  // dip to 26, -36. With `down` at 1 the approach and the opening mouth no longer count, so the
  // bite lands on the same spot whatever came before.
  const head = {
    x: mix(mix(-330, -210, comes), 26, down),
    y: mix(mix(-20, -110, comes), -36, down) - 16 * opens * (1 - down),
    turn: mix(mix(8, 14, opens), 58, down),
  };
  // All of it goes down in one piece.
  const swallowed = (i: number) => (gulp > 0 && gulp < 1 ? 110 * Math.exp(-2 * (i - 5 + 4 * gulp) ** 2) : 0);
  // Rows of x, y and thickness, from below the picture up to the head. The lump travels down them:
  // its middle is at row 5 - 4 × `gulp`, so at 0.5 row 3 swells from 230 to 340 and its neighbours
  // by about 15. The last rows are set from `head`, which keeps the neck attached wherever the
  // head goes.
  const neck = place(
    wyrmBody(
      [
        [-560, 1500, 360],
        [-560, 900, 330 + swallowed(1)],
        [-540, 500, 300 + swallowed(2)],
        [-560, 200, 230 + swallowed(3)],
        [mix(-480, -430, down), mix(-20, -130, down), 190 + swallowed(4)],
        [head.x - mix(120, 90, down), head.y - mix(-10, 90, down), 150],
        [head.x - mix(30, 14, down), head.y - mix(0, 30, down), 130],
      ],
      scales,
    ),
    {},
  );
  // `told` is here the child's own description and hides the story's. The fright at 0.52 follows
  // right after the bite, with a jump of 12. The party hat is no part of the figure but placed on
  // its own, and has to hop at about the same time. Other than that, `i` changes only the first
  // looks and the hat's colour.
  const kid = (x: number, told: string, i: number) =>
    performed(
      roleIn(told),
      [
        {
          at: 0,
          x,
          y: 560,
          arms: [
            [20, 60],
            [-20, -60],
          ],
          face: 'glad',
          gaze: i ? -0.8 : 0.5,
        },
        {
          at: 0.4,
          x,
          y: 560,
          arms: [
            [20, 60],
            [-20, -60],
          ],
          face: 'glad',
          gaze: i ? -0.8 : 0.5,
        },
        {
          at: 0.52,
          x,
          y: 548,
          arms: [
            [110, 160],
            [-110, -160],
          ],
          face: 'fear',
          gaze: -0.7,
        },
        {
          at: 0.86,
          x,
          y: 560,
          arms: [
            [60, 120],
            [-60, -120],
          ],
          face: 'fear',
          gaze: -0.8,
        },
        {
          at: 1,
          x,
          y: 560,
          arms: [
            [50, 120],
            [-50, -120],
          ],
          face: 'laugh',
          gaze: -0.6,
        },
      ],
      t,
      { scale: 0.98 },
    ).drawing +
    place(
      fill('M-32 0L4 -92L36 0Z', i ? '#4AA8E0' : '#F4B83A') + disc(4, -94, 13, '#FFFFFF') + disc(2, -30, 8, '#E8506A'),
      { x: x + 4, y: 190 - (t > 0.45 && t < 0.6 ? 12 : 0) },
    );
  // The children and the neck stand behind the table, the cake on it, and the head comes after
  // both so that it can reach over the cloth. Crumbs and an empty plate take the cake's place as
  // soon as `gone` is true.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#F0C88A') +
    times(13, i => rect(-1300 + i * 210, -1300, 100, 2600, '#F4D29A')) +
    times(15, i =>
      place(fill('M-40 0H40L0 68Z', ['#E8506A', '#4AA8E0', '#F4B83A', '#6AC07A'][i % 4]!), {
        x: -910 + i * 130,
        y: -360 + 34 * Math.sin(i * 0.95),
      }),
    ) +
    [560, 660, -700]
      .map(
        (x, i) =>
          line(`M${x} -60Q${x + 14} 200 ${x} 500`, '#B88A5A', 4) +
          disc(x, -140 + 9 * sway(time, 1, i / 3), 74, ['#E8506A', '#6AC07A', '#4AA8E0'][i]!, 88),
      )
      .join('') +
    kid(330, 'girl with brown pigtails in a yellow dress', 0) +
    kid(510, 'boy with black hair in a green shirt', 1) +
    neck +
    fill('M-260 330H900V1300H-260Z', '#D8E4F4') +
    fill('M-280 318H920V364H-280Z', '#FFFFFF') +
    times(15, i => disc(-230 + i * 80, 366, 40, '#FFFFFF', 24)) +
    (gone
      ? disc(110, 318, 196, '#E4E8F4', 19) +
        many(16, 4, ({ between }) => disc(110 + between(-150, 150), 314 + between(-8, 8), between(4, 11), '#E8B88A', 5))
      : '') +
    (gone ? '' : place(cake(time), { x: 110, y: 322 })) +
    place(
      wyrmHead(scales, {
        jaws: Math.max(opens, 0.16 * chews),
        look: t > 0.88 ? 'glad' : gone ? 'shut' : 'open',
        gaze: [0.6, 0.7],
        isFull: gone && gulp < 0.3,
      }),
      {
        ...head,
        scale: 1.42,
      },
    ) +
    (gone && t < 0.98
      ? disc(head.x + 290, head.y + 30, 19, '#FFFFFF', 13) + disc(head.x + 262, head.y + 54, 13, '#FF9AB8', 9)
      : '') +
    (t > 0.5 && t < 0.72
      ? many(30, 8, ({ between }, i) => {
          // 0 to 1 over the time the crumbs are in the air. The square pulls them down again: one
          // thrown with 420 is at 180 halfway and at 390 in the end.
          const own = (t - 0.5) / 0.22;
          return disc(
            110 + between(-1, 1) * 420 * own,
            250 - between(100, 420) * own + 560 * own * own,
            between(6, 17),
            i % 3 ? '#FFF4E4' : '#FF9AB8',
          );
        })
      : '');
  // Narrow stages shrink the scene by only 0.6 of what they lack: at 300 wide `fit` is 0.5 and the
  // scale 0.7, so the outer balloons may be cut off.
  const fit = Math.min(1, stage.wide / 600);
  return (
    seen(scene, mix(0.92, 1.04, done(t, 0.1, 0.5)) * mix(1, fit, 0.6), mix(0, 10, t), mix(30, 10, t)) + edges(0.35)
  );
}

/**
 * Body, neck and head share this one colour, so that no seam shows between them.
 */
const QUILL = '#F4F6FA';
/** A goose who means it: 330 high, on 0, 0, to the right. */
const goose = (step: number, honks: number) => {
  // The legs swing against each other, one round for each whole `step`; at 0 the goose stands.
  // `honks` goes from 0 to 1 and stretches the neck, parts the beak from 14 to 48 at the tips and
  // pushes the head forward. The head moves by nearly the same amounts as the neck's end, and the
  // two have to be changed together.
  const a = 24 * Math.sin(step * 6.283);
  return (
    line(`M-30 -70L${-34 + a} -6M20 -70L${16 - a} -6`, '#E8862E', 13) +
    fill(`M${-50 + a} 0L${-10 + a} 2L${-30 + a} -14ZM${0 - a} 0L${44 - a} 2L${18 - a} -14Z`, '#E8862E') +
    fill('M-190 -150L-120 -120Q-60 -190 40 -170Q110 -150 90 -100Q60 -50 -30 -54Q-120 -60 -190 -150Z', QUILL) +
    fill('M-120 -120Q-50 -150 20 -130Q0 -80 -60 -80Q-100 -90 -120 -120Z', '#CBD4E4') +
    line(`M66 -130Q${90 + 10 * honks} -210 ${76 + 40 * honks} ${-270 + 20 * honks}`, QUILL, 44) +
    place(
      disc(0, 0, 40, QUILL, 36) +
        fill(`M24 -16L${90} ${-10 - 14 * honks}L26 4Z`, '#F09A3A') +
        fill(`M24 2L${84} ${4 + 20 * honks}L22 16Z`, '#D87A24') +
        disc(10, -10, 8, '#1E1626') +
        line('M-6 -26L24 -20', '#1E1626', 7),
      { x: 84 + 42 * honks, y: -286 + 20 * honks, turn: 8 * honks },
    )
  );
};

/** The barn was the largest thing that it could find. */
export function cowers(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const scales = scalesOf(told);
  const fit = Math.min(1, stage.wide / 640);
  // It notices at 0.28, on the first honk, and has 0.05 of shock before it runs for the barn.
  const [sees, hides] = [done(t, 0.28, 0.33), done(t, 0.38, 0.58)];
  // Three honks, each half a sine wave 0.12 long. At 0.34 the first is at its loudest, 1; at 0.5
  // it is over and the second has not begun, so the result is practically 0.
  const honk = Math.max(
    0,
    ...[0.28, 0.66, 0.82].map(at => Math.sin(Math.max(0, Math.min(1, (t - at) / 0.12)) * Math.PI)),
  );
  // The trembling begins when it is nearly hidden. Barn, head and body take it up in different
  // strengths, so the barn seems to shake because of what is behind it.
  const shakes = hides > 0.9 ? 6 * Math.sin(time * 210) : 0;
  const dim = shade(scales.tone, 0.2);
  // It leaps into hiding in an arc, 60 higher at the middle of the way than a straight line would
  // be. Once there, each honk makes it duck by up to 26.
  const head = {
    x: mix(40, 300, hides) + shakes,
    y: mix(-190, -84, hides) - 60 * Math.sin(hides * Math.PI) + 26 * honk * hides,
    turn: mix(4, -6, hides),
  };
  // The order of the questions matters: calm until it has seen the goose, eyes squeezed shut at a
  // honk once it is hidden, and afraid the rest of the time.
  const look: Look = sees < 0.5 ? 'open' : honk > 0.5 && hides > 0.9 ? 'squeeze' : 'fear';
  // Most of it is still to be seen.
  const body =
    times(9, i => fill(`M${-50 + i * 88} ${16 - 92 * Math.sin((i / 8) * 3.14)}l34 -66l34 66Z`, dim)) +
    fill('M-150 420Q-190 40 60 -60Q300 -130 540 -40Q760 60 730 420Z', scales.tone) +
    place(
      fill('M0 0Q170 -20 230 -150Q250 -210 210 -260Q300 -210 290 -110Q250 60 0 90Z', scales.tone) +
        fill('M210 -260L150 -290L220 -330L290 -270Z', dim),
      { x: 660, y: 300, turn: 6 * Math.sin(time * 60) * hides },
    );
  // Its foot is at 0, so that the small turn it gets from the trembling rocks it on the ground.
  const barn =
    fill('M-230 0V-230L-150 -330H150L230 -230V0Z', '#B8413A') +
    fill('M-258 -216L-164 -350H164L258 -216L236 -200L150 -324H-150L-236 -200Z', '#F6EAD8') +
    fill('M-84 0V-160H84V0Z', '#7E2428') +
    line('M-84 0L84 -160M84 0L-84 -160M-84 -160H84V0M-84 0V-160M0 -160V0', '#F6EAD8', 10) +
    disc(0, -244, 30, '#5E1E24') +
    disc(0, -244, 30, 'none', undefined, { stroke: '#F6EAD8', strokeWidth: 9 });
  // The goose arrives when `t` × 3.6 reaches 1, at about 0.278, just before its first honk, and
  // then comes 110 closer while the dragon hides. On a narrow stage it is pulled towards the
  // middle, to 0.65 of the distance when `fit` is 0.5.
  const gx = mix(-760, mix(-440, -330, hides), Math.min(1, t * 3.6)) * mix(fit, 1, 0.3);
  // The body comes before the grass and the barn and so is partly hidden by them, while the head
  // comes after and looks out in front. The goose's legs move just in the two stretches when it
  // walks; otherwise its step is 0.
  const scene =
    barnyard(time, false) +
    place(
      body +
        wyrmBody(
          [
            [mix(40, 330, hides), 700, 230],
            [mix(30, 330, hides), 260, 210],
            [mix(10, 350, hides), 80, 170],
            [head.x + 66, head.y + 70, 130],
            [head.x + 10, head.y + 6, 104],
          ],
          scales,
          -1,
        ),
      { x: mix(60, 30, hides) * fit + shakes * 0.4, y: 20 + 40 * hides, scale: mix(fit, 1, 0.2) },
    ) +
    rect(-1300, 398, 2600, 1000, '#7FAE50') +
    place(barn, { x: 330 * fit + shakes, y: 404, scale: 0.98 * mix(fit, 1, 0.3), turn: 0.3 * shakes }) +
    place(wyrmHead(scales, { look, gaze: [0.9, sees], jaws: sees > 0.5 && hides < 0.5 ? 0.3 : 0 }), {
      x: head.x * fit,
      y: head.y + 40 * hides,
      turn: head.turn,
      scale: 1.02 * mix(fit, 1, 0.3),
      flip: true,
    }) +
    (sees > 0 && t < 0.42
      ? place(fill('M-13 -96H13L8 -26H-8Z', '#FFF4D8') + disc(0, 0, 11, '#FFF4D8'), { x: -40, y: -330, scale: 1.1 })
      : '') +
    under(gx, 424, 110, 0.25) +
    place(goose(Math.min(t * 3.6, 1) < 1 || (t > 0.42 && t < 0.6) ? time * 8 : 0, honk), {
      x: gx,
      y: 420,
      scale: 0.92,
    }) +
    times(3, i =>
      line(
        `M${gx + 210 + i * 34} ${110 - i * 16}Q${gx + 240 + i * 40} 150 ${gx + 210 + i * 34} ${190 + i * 16}`,
        '#FFFFFF',
        10,
        { opacity: honk * (1 - i * 0.2) },
      ),
    );
  return seen(scene, mix(1, 1.06, t), 0, 10) + edges(0.35);
}

/** It has practised this for a week. */
export function onlysmoke(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const scales = scalesOf(told);
  const fit = Math.min(1, stage.wide / 640);
  // It breathes in until 0.36 and blows from 0.4, for as long as to 0.68.
  const [inhales, blows] = [done(t, 0.08, 0.36), done(t, 0.4, 0.46) * (1 - done(t, 0.62, 0.68))];
  const ashamed = done(t, 0.74, 0.84);
  // A quick tremble of 5 to either side, from before the breath is full until the blowing has
  // begun.
  const strain = t > 0.26 && t < 0.42 ? 5 * Math.sin(time * 240) : 0;
  // The head is drawn back with the breath and let go from 0.38 to 0.44, so it is already coming
  // forward when the mouth opens at 0.4. The chest swells and shrinks with the same number.
  const back = inhales * (1 - done(t, 0.38, 0.44));
  // Each phase adds its own push: back by up to 80, forward by 70 on the blow, and in the end down
  // by 120 for shame. As the blow is over by 0.68 and the shame starts at 0.74, those two do not
  // mix.
  const head = {
    x: mix(-170, -250, back) + 70 * blows - 60 * ashamed + strain,
    y: mix(-60, -130, back) + 20 * blows + 120 * ashamed,
    turn: mix(0, -18, back) + 6 * blows + 24 * ashamed,
  };
  // The first that holds wins, so the later parts of the story are asked first. At 0.7 the blow is
  // over and the shame has not come, which leaves the look of fear; tested further up, `t > 0.66`
  // would hide the shame.
  const look: Look =
    ashamed > 0.5 ? 'shut' : blows > 0.2 ? 'squeeze' : t > 0.66 ? 'fear' : back > 0.4 ? 'shut' : 'open';
  // How far the smoke has gone: below 0 until 0.46, 1 at 0.9. It is drawn strictly between the
  // two, and its opacity has reached 0 by the end, so it goes without a jump.
  const puff = (t - 0.46) / 0.44;
  // The mouth, measured from the head, so that smoke and flame start there however the head is
  // held.
  const [mx, my] = [head.x + 330, head.y + 60];
  // All three people play the same beats at the same times and differ in looks and place, 150
  // apart before `fit`. The last two beats are alike, so the laugh of 0.84 holds to the end.
  const folk = [
    'woman with a brown bun in a blue dress',
    'boy with black hair in a red shirt',
    'old man with a white beard in a green coat',
  ]
    .map(
      (one, i) =>
        performed(
          roleIn(one),
          [
            {
              at: 0,
              x: (250 + i * 150) * fit,
              y: 410,
              arms: [
                [20, 40],
                [-20, -40],
              ],
              face: 'glad',
              gaze: -0.9,
            },
            {
              at: 0.3,
              x: (250 + i * 150) * fit,
              y: 410,
              arms: [
                [60, 150],
                [-60, -150],
              ],
              face: 'fear',
              gaze: -0.9,
              lean: 6,
            },
            {
              at: 0.5,
              x: (250 + i * 150) * fit,
              y: 410,
              arms: [
                [60, 150],
                [-60, -150],
              ],
              face: 'squeeze',
              gaze: -0.9,
              lean: 8,
            },
            {
              at: 0.7,
              x: (250 + i * 150) * fit,
              y: 410,
              arms: [
                [30, 60],
                [-30, -60],
              ],
              face: 'calm',
              gaze: -0.9,
            },
            {
              at: 0.84,
              x: (250 + i * 150) * fit,
              y: 410,
              arms: [
                [40, 120],
                [-40, -120],
              ],
              face: 'laugh',
              gaze: -0.6,
            },
            {
              at: 1.2,
              x: (250 + i * 150) * fit,
              y: 410,
              arms: [
                [40, 120],
                [-40, -120],
              ],
              face: 'laugh',
              gaze: -0.6,
            },
          ],
          t,
          { scale: 0.66 },
        ).drawing,
    )
    .join('');
  // The villagers stand behind the dragon's neck. Of the fire there is one flame at a quarter of
  // its size, from 0.46 to 0.54, in front of everything.
  const scene =
    barnyard(time) +
    folk +
    wyrmBody(
      [
        [-560, 1500, 380],
        [-560, 900, 360],
        [-540, 500, 330 + 50 * back],
        [-560, 200, 250 + 70 * back],
        [mix(-480, -520, back), -10, 190 + 20 * back],
        [head.x - 120, head.y + 10, 150],
        [head.x - 30, head.y, 130],
      ],
      scales,
    ) +
    place(wyrmHead(scales, { jaws: 0.7 * blows, look, gaze: [0.2, 0.8], isFull: back > 0.3 }), {
      ...head,
      scale: 1.34,
    }) +
    (ashamed > 0 ? disc(head.x + 40, head.y + 40, 56, '#FF7A8A', 34, { opacity: 0.5 * ashamed }) : '') +
    // All of it.
    (puff > 0 && puff < 1
      ? times(4, i =>
          disc(
            mx + 30 + 130 * puff + i * 24,
            my - 130 * puff - (i % 2) * 20,
            (16 + 40 * puff) * (1 - i * 0.12),
            '#8A8494',
            undefined,
            {
              opacity: 0.85 * (1 - puff),
            },
          ),
        )
      : '') +
    (t > 0.46 && t < 0.54 ? place(flame(time), { x: mx + 10, y: my + 12, scale: 0.24, turn: 80 }) : '');
  return seen(scene, mix(1, 1.08, t), 20 * t, 0) + edges(0.35);
}

/** It has stood there for longer than any king, and so has whoever flies around it. */
function keep(time: number, stage: Stage) {
  const { told } = stage;
  const burns = /\b(?:attack\w*|burn\w*|fire|flames?|destroy\w*|breath\w*|sieg\w*|storm(?:s|ing)? the)\b/.test(told);
  // Dark words count as a storm too: "a black dragon circles a castle" gets clouds and lightning.
  // Rain is asked for separately at the end of the scene and needs a word for weather, so this one
  // stays dry.
  const isStorm = /\b(?:lightning|thunder\w*|storm\w*|rain\w*|dark|black|evil|gothic)\b/.test(told);
  const isDark = isStorm || /\bnight|\bmoon/.test(told);
  const scales: Scales = scalesOf(told, isDark ? 'red' : 'green');
  // Each flash is there at once, at 1, and fades within 0.09; the strongest one counts. Before its
  // time a flash gives 0, so `Math.max` has something to compare at any moment.
  const strikes = isStorm
    ? Math.max(...[0.18, 0.46, 0.8].map(at => (time >= at ? 1 - done(time, at, at + 0.09) : 0)))
    : 0;
  const [stone, deep, lit] = isDark ? ['#2A2844', '#1A182E', '#FFB84A'] : ['#9A94A8', '#746E86', '#3E4A6A'];
  // A circling dragon makes one full round from time 0 to 1 and ends where it began.
  const turn = time * 6.283 * (burns ? 0.5 : 1) + (burns ? 3.5 : 2.2);
  // The round seen from the side: `x` goes 430 to either side, and `depth` is 1 at the front and
  // -1 behind the castle.
  const [x, depth] = [Math.sin(turn) * 430, Math.cos(turn)];
  // Nearer means larger: 0.3 at the back, 0.43 at the sides, 0.56 at the front.
  const size = mix(0.3, 0.56, (depth + 1) / 2);
  // The cosine is the slope of the sine that gives `x`, so above 0 means moving to the right. The
  // front half of the round therefore goes right and the back half left.
  const toRight = Math.cos(turn) > 0;
  const puffs = burns ? done(time, 0.3, 0.4) * (1 - done(time, 0.8, 0.88)) : 0;
  // The castle catches fire 0.1 after the first breath. If the story has it land, the castle stays
  // whole, since the dragon is sitting on it and breathes out to the side.
  const blaze = burns && !/\blands?\b/.test(told) ? done(time, 0.4, 0.7) : 0;
  const beat = sway(time, 7);
  const hover = { x: 430, y: -140 + 22 * sway(time, 2) };
  // When it burns the castle it hangs in the air on the right, turned to face it; otherwise it
  // follows the round worked out above.
  const wyrm = burns
    ? place(flier(scales, beat, { look: 'angry', jaws: puffs }), { ...hover, scale: 0.54, flip: true, turn: 6 })
    : place(flier(scales, beat, { look: 'angry', jaws: 0.3 * Math.max(0, sway(time, 1)) }), {
        x,
        y: -150 + 74 * depth + 14 * beat * -1,
        scale: size,
        flip: !toRight,
        turn: toRight ? -5 : 5,
      });
  const lands = /\b(?:lands?|landing|perch\w*|sits?|sitting)\b/.test(told);
  const [down, roars] = [done(time, 0, 0.42), done(time, 0.52, 0.6) * (1 - done(time, 0.86, 0.94))];
  // It comes in from the upper left. The bobbing of its wingbeat stops when it has landed, or it
  // would go on bouncing on the tower.
  const perch = { x: mix(-620, -20, down), y: mix(-260, -92, down) + (down < 1 ? -14 * beat : 0) };
  const sitter = place(
    flier(scales, down < 1 ? beat : mix(0.2, 1, roars) + 0.1 * sway(time, 2), {
      look: 'angry',
      jaws: roars,
    }),
    { ...perch, scale: 0.52, turn: -6 * roars },
  );
  // The mouth as a distance from the body, 300 to the right when perched and 292 to the left when
  // hovering, as the hovering dragon is flipped. Changing either scale means measuring these
  // again.
  const [mx, my] = lands ? [perch.x + 300, perch.y - 112] : [hover.x - 292, hover.y - 122];
  // A tower around `at`, with its top at 200 - `high` and its foot at 260. It has one window for
  // each full 130 of height and at least one: three at 470, one at 210. Without a roof it gets
  // four battlements.
  const tower = (at: number, high: number, wide: number, hasRoof = true) =>
    rect(at - wide / 2, 200 - high, wide, high + 60, stone) +
    rect(at + wide * 0.14, 200 - high, wide * 0.36, high + 60, deep) +
    (hasRoof
      ? fill(
          `M${at - wide * 0.72} ${204 - high}L${at} ${204 - high - wide * 1.9}L${at + wide * 0.72} ${204 - high}Z`,
          isDark ? '#3E2A54' : '#B04A5A',
        ) +
        fill(
          `M${at + 6} ${204 - high - wide * 1.8}L${at + wide * 0.72} ${204 - high}H${at + wide * 0.16}Z`,
          '#000000',
          { opacity: 0.2 },
        ) +
        line(`M${at} ${204 - high - wide * 1.9}v-46`, deep, 6) +
        fill(
          `M${at} ${160 - high - wide * 1.9}q${30 + 6 * sway(time, 4)} 6 56 ${8 * sway(time, 4, 0.2)}v22q-28 2 -56 -4Z`,
          '#D83A46',
        )
      : times(4, i => rect(at - wide / 2 - 8 + i * (wide / 3.4), 178 - high, wide / 6, 28, stone))) +
    times(Math.max(1, Math.floor(high / 130)), i =>
      fill(`M${at - 13} ${270 - high + i * 110}v-26q13 -22 26 0v26Z`, lit),
    );
  // The middle tower comes late so that it stands in front of the wall, and loses its roof when
  // the dragon is to sit there. The castle is then set lower and smaller, which puts that tower's
  // top at about -57, near the dragon's place at -92.
  const castle =
    tower(-250, 250, 92) +
    tower(260, 290, 96) +
    rect(-260, 30, 530, 240, stone) +
    times(9, i => rect(-254 + i * 60, 4, 36, 32, stone)) +
    tower(-120, 330, 84, false) +
    tower(130, 210, 80) +
    tower(0, 470, 126, !lands) +
    fill('M-52 270V150Q0 84 52 150V270Z', deep) +
    line('M-30 270V146M0 270V126M30 270V146M-50 180H50M-50 222H50', stone, 6);
  // The circling dragon is in the list twice, before the castle for `depth` below 0 and after it
  // otherwise, and the two conditions cannot both hold. It changes places at the far sides of its
  // round, at x -430 and 430, away from the walls.
  const scene =
    sky(isDark ? ['#0C0C20', '#262846', '#5A4A66'] : ['#5AA0D0', '#B8DCE8', '#FCF0D0'], -450, 260) +
    (isStorm ? stormclouds(time) : disc(-420, -280, 80, '#FFF6D8') + shine(-420, -280, 380, '#FFF6D8', 0.6)) +
    rect(-1300, -1300, 2600, 2600, '#D8DCFF', 0, { opacity: 0.34 * strikes }) +
    (strikes > 0.1
      ? line('M-430 -460l-50 150l60 -8l-84 190l60 -10l-50 160', '#FFFFFF', 12, { opacity: strikes }) +
        line('M540 -460l30 120l-50 10l60 170', '#FFFFFF', 9, { opacity: strikes })
      : '') +
    times(9, i =>
      fill(
        `M${-1300 + i * 310} 330L${-1090 + i * 310} ${20 - ((i * 91) % 160)}L${-860 + i * 310} 330Z`,
        isDark ? '#1E2038' : '#9ABCC4',
      ),
    ) +
    (!lands && !burns && depth < 0 ? wyrm : '') +
    place(castle, lands ? { y: 110, scale: 0.62 } : { y: 54, scale: 0.8 }) +
    fill('M-760 1300L-520 420L-400 300L-290 262H300L420 310L560 440L780 1300Z', isDark ? '#17162A' : '#7A8A6A') +
    fill('M300 262L420 310L560 440L780 1300H420L330 480Z', '#000000', { opacity: 0.22 }) +
    line('M0 272Q-60 330 40 372Q150 410 20 470', isDark ? '#3A3450' : '#D8C8A0', 30) +
    (blaze > 0
      ? times(17, i =>
          place(flame(time, i * 0.3), {
            x: -230 + i * 29,
            y: [60, 30, 210, 20, 50][i % 5]!,
            scale: Math.max(0.01, blaze * (0.5 + 0.3 * Math.abs(Math.sin(i * 2.4)))),
          }),
        ) + shine(0, 0, 700, '#FF8A3A', 0.5 * blaze)
      : '') +
    (/\bdragons\b/.test(told)
      ? place(flier(scalesOf('', 'purple'), sway(time, 6, 0.3), { look: 'angry' }), {
          x: -470 + 60 * sway(time, 1),
          y: -230 + 24 * sway(time, 2, 0.3),
          scale: 0.3,
        })
      : '') +
    (lands
      ? (burns ? breath({ x: mx, y: my }, { x: 620, y: -40 }, time, roars, 0.8) : '') +
        sitter +
        times(4, i =>
          line(
            `M${mx + 30 + i * 40} ${my - 50 - i * 18}Q${mx + 70 + i * 50} ${my} ${mx + 20 + i * 44} ${my + 50 + i * 18}`,
            '#FFFFFF',
            8,
            { opacity: burns ? 0 : roars * (0.8 - i * 0.18) },
          ),
        )
      : burns
        ? breath({ x: mx, y: my }, { x: -10, y: 10 }, time, puffs, 0.9) + wyrm
        : depth >= 0
          ? wyrm
          : '') +
    (blaze > 0
      ? times(9, i => {
          // The smoke thins to nothing as `own` nears 1, which hides each cloud's return to the
          // bottom.
          const own = (time * 1.6 + i / 9) % 1;
          return disc(-240 + i * 60 + 50 * own, -60 - 400 * own, 50 + 90 * own, '#2A2230', undefined, {
            opacity: 0.5 * blaze * (1 - own),
          });
        })
      : '') +
    (/\brain|\bstorm|\bthunder|\blightning/.test(told) ? falling(180, 4, time) : '');
  const fit = Math.min(1, stage.wide / 640);
  // In a loop the view stands still, since a slow approach would jump back at the seam. Otherwise
  // it closes in from 1 to 1.14 and moves from 10 to -30.
  return (
    seen(
      place(scene, { scale: mix(1, fit, 0.55) }),
      stage.isLoop ? 1.04 : mix(1, 1.14, stage.isLoop ? 0 : time),
      0,
      mix(10, -30, stage.isLoop ? 0 : time),
    ) + edges(0.6)
  );
}

/** It had always been in there. */
function evolves(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // The first colour in the story counts, whatever it belongs to: "a green lizard becomes a red
  // dragon" is green before and after. Without one it is blue.
  const word = /\b(red|blue|green|black|white|purple|orange|yellow|golden|pink)\b/.exec(told)?.[1] ?? 'blue';
  const scales = scalesOf(`${word} dragon`);
  // Glow, growth and the coming out follow without a gap: each begins where the one before ends,
  // at 0.36 and at 0.6. The scene below counts on this to hand over from one shape to the next.
  const [glows, grows, out] = [done(t, 0.16, 0.36), done(t, 0.36, 0.6), done(t, 0.6, 0.68)];
  const beat = sway(time, 5);
  const blinks = t < 0.16 && Math.abs(t - 0.08) < 0.02;
  // Built from the same neck and head as a dragon, but small, with the horns in the colour of the
  // skin so that they hardly show before the change.
  const lizard =
    wyrmBody(
      [
        [-300, 6, 6],
        [-240, 10 + 16 * sway(time, 3), 26],
        [-150, -16, 48],
        [-60, -34, 86],
        [30, -40, 92],
        [96, -66, 74],
      ],
      scales,
    ) +
    [-96, 30].map(x => line(`M${x} -20L${x - 14} 14`, scales.tone, 26) + disc(x - 6, 18, 20, scales.tone, 9)).join('') +
    place(
      wyrmHead(
        { ...scales, horn: scales.tone },
        { look: blinks ? 'shut' : glows > 0.2 ? 'fear' : 'open', gaze: [0.1, -0.2] },
      ),
      { x: 130, y: -96, scale: 0.6 },
    );
  // One colour for every part makes the growing dragon a plain white shape, so its details stay
  // hidden until it comes out.
  const white: Scales = { tone: '#FFFFFF', belly: '#FFFFFF', horn: '#FFFFFF' };
  // Sixteen rays 22.5 degrees apart close the circle. They turn by 90 degrees from time 0 to 1,
  // which is exactly four rays, so the ring looks the same at both ends.
  const rays = times(16, i =>
    place(fill('M0 0L-34 -900H34Z', '#FFFFFF', { opacity: 0.28 * glows * (1 - out) }), {
      y: -20,
      turn: i * 22.5 + time * 90,
    }),
  );
  const isDay = !/\b(?:night|cave|dark)\b/.test(told);
  const fit = Math.min(1, stage.wide / 680);
  // Lizard until growth begins, white shape until it is fully out, and the real dragon from the
  // moment `out` is above 0. The last two overlap while the dragon fades in, and as both end up at
  // the same place and scale, the outline holds. The rock changes to its broken shape when `out`
  // reaches 1.
  const scene =
    sky(isDay ? ['#4E9BD0', '#A8D8E8', '#F4F0D0'] : ['#0E1234', '#2A2E66', '#5A4E8A'], -450, 260) +
    times(8, i =>
      fill(
        `M${-1240 + i * 330} 300L${-1050 + i * 330} ${0 - ((i * 91) % 170)}L${-840 + i * 330} 300Z`,
        isDay ? '#8AB8C0' : '#1E2450',
      ),
    ) +
    fill('M-1300 250Q0 190 1300 250V1300H-1300Z', isDay ? '#7FB262' : '#24386A') +
    shine(0, 60, 900, '#FFFFFF', 0.9 * glows * (1 - out * 0.8)) +
    rays +
    (out < 1
      ? fill('M-330 1300L-290 420L-190 330L30 306L220 330L310 430L350 1300Z', '#8A8498') +
        fill('M30 306L220 330L310 430L350 1300H120L90 420Z', '#6A6480')
      : fill('M-330 1300L-290 420L-190 350L-60 380L30 340L120 384L220 340L310 430L350 1300Z', '#8A8498')) +
    (grows <= 0
      ? place(lizard, { x: 20, y: 306, scale: 1.1 }) + (glows > 0 ? shine(20, 250, 330, '#FFFFFF', glows) : '')
      : '') +
    (grows > 0 && out < 1
      ? place(flier(white, mix(-0.6, 0.8, grows), {}), {
          x: -30 * fit,
          y: mix(250, 60, grows),
          scale: mix(0.26, 0.98, grows) * fit,
        })
      : '') +
    (out > 0
      ? place(
          `<g opacity="${out.toFixed(2)}">${flier(scales, beat, { look: t > 0.76 ? 'angry' : 'open', jaws: done(t, 0.76, 0.84) })}</g>`,
          {
            x: -30 * fit,
            y: 60 - 16 * beat,
            scale: fit * 0.98,
            turn: -8 * done(t, 0.76, 0.9),
          },
        )
      : '') +
    many(50, 7, ({ between, next }) => {
      // Sparks run inwards, from 560 away to 60, and grow as they come. Two whole rounds bring
      // them back to where they were at time 0.
      const [a, own] = [between(0, 6.283), (next() + time * 2) % 1];
      const far = mix(560, 60, own);
      return disc(far * Math.cos(a), 100 + far * 0.7 * Math.sin(a), 4 + 7 * own, '#FFFFFF', undefined, {
        opacity: glows * (1 - out),
      });
    });
  // The white flash is at its fullest from 0.6 to 0.61, just when the real dragon starts to show
  // through, and is gone at 0.7. Meanwhile the view has drawn back from 1.3 to 1 to make room for
  // the grown animal.
  return (
    seen(scene, mix(1.3, 1, grows), 0, mix(110, 0, grows)) +
    dark(0.9 * done(t, 0.54, 0.6) * (1 - done(t, 0.61, 0.7)), '#FFFFFF') +
    edges(0.4)
  );
}

/**
 * There are no `players` here, because these scenes draw their own people. Each has three groups
 * of words in `tells`: the animal, the thing or place, and the deed. `gold`, `treasure` and
 * `sleep` are in `unless` for `dragonkeep` and in `tells` for `hoard`, so a dragon asleep on its
 * gold in a castle is left to `hoard`.
 */
export const hoards = {
  hoard: {
    tells: [
      /\b(?:dragon|wyvern)\b/,
      /\b(?:gold|treasures?|coins?|hoard|loot|jewels?|gems?|crown|goblet)\b/,
      /\b(?:sleep\w*|asleep|snor\w*|guard\w*|lies|lying|steal\w*|sneak\w*|tiptoe\w*|takes?|wak\w+|dozing|top of|on (?:his|her|its|a))\b/,
    ],
    unless:
      /\b(?:fl(?:y|ies|ying)|egg|shares?|gives?|ship|village|fight\w*|battle|army|necklace|ring|two dragons|book)\b/,
    shows: `${ANYBODY} ${WORN} ${KIN} dragon wyvern gold treasure coin hoard loot pile heap mountain cave lair den jewel gem cup crown goblet sleep asleep snore guard lie steal sneak tiptoe come take grab pick one only single just dwarf thief hobbit burglar goblin elf halfling rogue hero adventurer knight toe fall collapse slide slip avalanche crash tumble wake open smoke nose breathe everything whole tiny small quiet quietly top`,
    draw: hoard,
  },
  cakebite: {
    tells: [
      /\b(?:dragon|dinosaur|dino|t-?rex|wyvern)\b/,
      /\bcake\b/,
      /\b(?:eat\w*|ate|bit(?:e|es|ing)|swallow\w*|gulp\w*|munch\w*|devour\w*|gobbl\w*|steals?)\b/,
    ],
    unless: /\b(?:bak(?:e|es|ing)|candles out|blows?|city|knight)\b/,
    shows:
      'dragon dinosaur dino t-rex trex wyvern eat bite swallow gulp munch devour gobble steal whole hole birthday wedding cake party go guest scream everybody one single big huge giant kid child friend mouth candle hungry table balloon girl boy everybody everyone surprise surprised',
    draw: cakebite,
  },
  dragonkeep: {
    tells: [
      /\b(?:dragons?|wyverns?)\b/,
      /\b(?:castle|tower|fortress|citadel|keep|palace)\b/,
      /\b(?:circl\w*|fl(?:y|ies|ying|ys)|attack\w*|burn\w*|fire|flames?|around|over|above|destroy\w*|lightning|storm\w*|breath\w*|lands?|landing|perch\w*|roar\w*|sits?|sitting)\b/,
    ],
    unless:
      /\b(?:knights?|princess|prince|rid(?:e|es|ing)|rider|girl|boy|army|egg|goose|geese|sleep\w*|king|queen|gold|treasure|man|woman|sand|ice|wizard|two|cake|me|fights?)\b/,
    shows:
      'land perch sit roar wall dragon wyvern castle tower fortress citadel keep palace circle fly around over above attack burn fire flame breathe destroy lightning thunder storm rain black dark evil gothic big huge old night moon wing roar epic ender stone mountain top fantasy cloud sky',
    draw: keep,
  },
  evolves: {
    tells: [
      /\b(?:evolv\w*|transform\w*|turn\w* into|becom\w*|chang\w* into|grow\w* into|evolution)\b/,
      /\bdragon\b/,
      /\b(?:lizard|gecko|salamander|creature|monster|newt|baby dragon|little dragon|small dragon|reptile|chameleon)\b/,
    ],
    unless: /\b(?:girl|boy|man|woman|witch|wizard|prince|princess|egg|car|robot|cat|fight\w*)\b/,
    shows:
      'lizard gecko salamander creature monster newt reptile chameleon baby little small tiny cute start glow light evolve evolution transform turn become change grow dragon big huge giant wing fire white flash rock roar fly anime blue red green with suddenly final form',
    draw: evolves,
  },
} satisfies Record<string, Tableau>;
