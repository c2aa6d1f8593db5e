/*
 * Draws two reading scenes, an armchair by the fire and a board house up in a tree. Both look for
 * words in the beat to choose weather, light and props, and both use the same open book, set at a
 * point from which the reader's hands are measured too. The pieces are built as strings of drawing
 * first and joined at the end, where their order decides what covers what.
 */
import { shade } from '../../../../../art/lib/colour';
import { beam } from '../../../../../art/lib/svg';
import { snores } from '../../abed';
import { disc, fill, flame, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import { postures } from '../../postures';
import { propOf, type Scene, type Shown } from '../../stage';
import { facedOf, sat } from '../beasts/sitter';
import { clockOf, extra, isUpright } from '../kit';
import { casement, near, steam } from './furnishings';

/** Somebody with a book, and nothing else that matters: by the fire, or high up in a tree. */

/** Open, on 0, 0, with whoever holds it behind it. */
const book = (clock: number, tone = '#B8443A') => {
  // One page takes 3.125 of the clock. It lies flat for the first four fifths and turns in the
  // last: turn runs from 1 to -1, so at leaf 0.9 it is 0 and the page stands upright over the
  // fold.
  const leaf = (clock * 0.32) % 1;
  const turn = leaf > 0.8 ? Math.cos(((leaf - 0.8) / 0.2) * Math.PI) : 1;
  return (
    fill('M-92 10L-84 -58Q-44 -72 0 -54Q44 -72 84 -58L92 10Q44 -8 0 10Q-44 -8 -92 10Z', tone) +
    fill('M-84 2L-78 -58Q-40 -70 0 -54V4Q-42 -12 -84 2Z', '#FFFBEA') +
    fill('M84 2L78 -58Q40 -70 0 -54V4Q42 -12 84 2Z', '#FFF2D4') +
    (turn < 1 ? fill(`M0 -54Q${40 * turn} -92 ${76 * turn} -68L${82 * turn} -6Q${40 * turn} -20 0 4Z`, '#FFFFFF') : '')
  );
};

const SLEEPS = /\b(?:asleep|sleeps?|sleeping|nods? off|dozes?)\b/i;

/** An armchair, a fire, and snow at the window; a cat, if there is one. */
export function fireside(scene: Scene): Shown {
  const { by, to, beat, from, isNight } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const one = by[0] ?? extra('a young woman in a green jumper');
  // The first one in to who isn't a person counts as the pet. People named there are not drawn by
  // this scene.
  const pet = to.find(each => !each.isPerson);
  const isCup = /\b(?:tea|coffee|cocoa|chocolate|cup|mug|cosy|cozy)\b/i.test(told);
  const isSnowy = /\b(?:snow\w*|winter|christmas|cosy|cozy)\b/i.test(told);
  // Stays 0 unless the words speak of sleep. Everything drowsy below is scaled by it or tests it,
  // so a wakeful reader needs no case of their own.
  const drowsy = SLEEPS.test(told) ? from(0.34, 0.6) : 0;
  const x = isTall ? -84 : -150;
  const hip = -168;
  // Makes small readers big enough for the chair: a high of 0.6 is drawn at 1.4, while 0.84 and
  // above stay at 1.
  const size = Math.max(1, 0.84 / one.high);
  // The one point that book, hands and paws are all measured from, so they bob and sink together.
  // Falling asleep lowers it by 60, from -272 to -212 before the bobbing.
  const lap: Point = [x + 116, hip - mix(104, 44, drowsy) + 3 * Math.sin(clock * 1.4)];
  const laughs = !drowsy && Math.sin(clock * 0.9 + 1) > 0.5;
  const chair = '#4A6E8A';
  // Stays undefined for a person, and sat may give nothing for an animal. In both cases the reader
  // below is drawn by its own draw instead.
  const beast = one.isPerson
    ? undefined
    : sat(one, {
        x,
        y: hip + 90,
        high: 470,
        clock,
        face: drowsy > 0.4 ? 'asleep' : 'glad',
        gaze: 0.4,
        nod: 9,
        paws: [
          [lap[0] - 96, lap[1] - 10],
          [lap[0] + 60, lap[1]],
        ],
      });
  // The eyes run from side to side along the lines while awake. As soon as drowsy leaves 0 they
  // are no longer set here, and past 0.5 the sleeping face comes in.
  const reader =
    beast ??
    one.draw({
      x,
      y: hip,
      scale: size,
      isAloft: true,
      hands: [
        [lap[0] + 64, lap[1] + 4],
        [lap[0] - 74, lap[1] + 10],
      ],
      pose: {
        isAloft: true,
        legs: postures.sit().legs,
        lean: -3 + 8 * drowsy,
        nod: mix(12, 26, drowsy) + 2 * Math.sin(clock * 1.2),
        gaze: 0.5,
        eyes: drowsy ? undefined : [0.4 + 0.4 * Math.sin(clock * 3), 0.8],
        face: drowsy > 0.5 ? 'asleep' : laughs ? 'tender' : 'calm',
      },
    });
  const seat =
    rect(x - 170, -470, 330, 380, chair, 70) +
    rect(x - 150, -452, 290, 260, shade(chair, -0.08), 60) +
    rect(x - 186, hip - 6, 400, 170, shade(chair, 0.06), 30);
  // Kept apart from the seat because it is painted after reader and book, which puts them inside
  // the chair and not in front of it.
  const arm = rect(x - 206, hip - 106, 74, 280, shade(chair, 0.14), 34);
  // A pet sits up on the floor if it passes facedOf and the words don't mention a lap. Otherwise
  // it sleeps on the reader, scaled to 210 wide but to no more than 1.6 times its size: at 300
  // wide it gets 0.7, at 100 it gets 1.6.
  const cat = pet
    ? facedOf(pet) && !/\blap\b/i.test(told)
      ? (sat(pet, {
          x: isTall ? 196 : 300,
          y: 92,
          high: 210,
          clock,
          flip: true,
          face: 'tender',
          nod: 6 + 3 * Math.sin(clock),
        }) ?? '')
      : pet.draw({ x: x + 112, y: hip - 6, scale: Math.min(1.6, 210 / pet.wide), isAloft: true, as: { gait: 'sleep' } })
    : '';
  const fire = isTall ? 190 : 330;
  // Odd rows of bricks shift by 40, about half a brick, to break the joints. The flames take their
  // size from (i * 7) % 3, which gives 0.72, 0.98, 1.24, 0.72 and 0.98, so they don't rise in a
  // plain row.
  const hearth =
    rect(fire - 190, -520, 400, 540, '#8E5644') +
    times(9, row =>
      times(5, i =>
        rect(fire - 186 + i * 82 - (row % 2) * 40, -512 + row * 58, 76, 50, (row + i) % 3 ? '#A4664E' : '#96584A', 4),
      ),
    ) +
    rect(fire - 220, -550, 460, 44, '#5E3C2C', 8) +
    fill(`M${fire - 130} 16V-250Q${fire} -350 ${fire + 130} -250V16Z`, '#180C10') +
    line(`M${fire - 90} -6L${fire + 84} -28M${fire - 84} -30L${fire + 90} -6`, '#6A4230', 28) +
    times(5, i =>
      place(flame(clock * 0.7, i * 0.21), { x: fire - 74 + i * 37, y: -12, scale: 0.72 + 0.26 * ((i * 7) % 3) }),
    ) +
    [-120, 0, 110]
      .map((at, i) =>
        place(
          rect(-11, -60 + i * 10, 22, 60 - i * 10, '#FFF2DC', 4) +
            place(flame(clock * 0.6, i * 0.4), { y: -60 + i * 10, scale: 0.22 }),
          { x: fire + at, y: -548 },
        ),
      )
      .join('');
  const snow = isSnowy
    ? many(22, 3, ({ between }, i) => {
        // Wraps at 1, so a flake that has fallen its 220 begins again at the top. The random share
        // added first spreads the flakes over the whole fall.
        const own = (clock * 0.16 + between(0, 1)) % 1;
        return disc(x + 10 + between(-94, 94) + 8 * Math.sin(clock + i), -740 + own * 220, between(4, 7), '#FFFFFF');
      })
    : '';
  // The two places for the pet exclude each other: on the lap it goes under the book, on the floor
  // it goes over the arm of the chair. Snow comes right after the window, so the hearth and the
  // chair can cover stray flakes.
  return near(
    scene,
    casement(x + 10, -500, isNight || isSnowy) +
      snow +
      hearth +
      seat +
      reader +
      (pet && /\blap\b/i.test(told) ? cat : '') +
      place(book(clock), { x: lap[0], y: lap[1], turn: -4 + 10 * drowsy }) +
      arm +
      (pet && !/\blap\b/i.test(told) ? cat : '') +
      (isCup
        ? rect(x + 176, -150, 110, 14, '#7A5238', 7) +
          rect(x + 222, -140, 16, 190, '#5E3E2A') +
          place(propOf({ name: 'cup' }, 70), { x: x + 230, y: -150 }) +
          steam(clock, x + 226, -226, 0.7)
        : '') +
      (drowsy > 0.7 ? place(snores(clock, 0, 0), { x: x + 90, y: -560, scale: 0.6 }) : ''),
    { left: isTall ? -282 : -430, right: isTall ? 272 : 520, top: -700, low: 70 },
    { glow: shine(fire, -110, 620, '#FFA64A', 0.46 + 0.06 * Math.sin(clock * 9)) },
  );
}

/** A house of boards among leaves, a torch, and whatever the weather wants outside. */
export function treehouse(scene: Scene): Shown {
  const { by, to, beat } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const isTall = isUpright(scene);
  const isWet = /\brain\w*|\bstorm\w*|\bthunder\b/i.test(told);
  // Rain or storm darkens the scene even by day, and dark is also what brings out the torch and
  // the warm glow.
  const isDark = scene.isNight || isWet || /\b(?:torch|flash ?light|lantern|lamp|night|evening)\b/i.test(told);
  const all = [...by, ...to].slice(0, 2);
  const floor = -150;
  const wood = isDark ? '#8A5E40' : '#B07E52';
  const kids = all.map((one, i) => {
    const x = all.length > 1 ? (i ? 104 : -96) : -46;
    const flip = i === 1;
    // Raises small children to a readable size, so a high of 0.5 is drawn at 1.4. From 0.7 up
    // nothing changes.
    const size = one.isPerson ? Math.max(1, 0.7 / one.high) : 1;
    // Whoever isn't a person sits if sat can draw them. If not, they are shown as a prop, which
    // needs thing to be set.
    if (!one.isPerson)
      return (
        sat(one, { x, y: floor + 6, high: 250, clock: clock + i, flip, gaze: 0.7, nod: 8, face: 'glad' }) ??
        place(propOf(one.thing!, 170), { x: x + 10, y: floor + 4, turn: 3 * Math.sin(clock * 2) })
      );
    // Where the book goes. Only a person in the first place gets it, with hands and eyes set to
    // match; the second one just looks on.
    const own: Point = [x + 94, floor - 96];
    return (
      one.draw({
        x,
        y: floor - 16,
        scale: size,
        flip,
        isAloft: true,
        hands: i
          ? undefined
          : [
              [own[0] + 50, own[1] + 10],
              [own[0] - 56, own[1] + 14],
            ],
        pose: {
          isAloft: true,
          legs: [
            [84, -24],
            [72, -40],
          ],
          gaze: 0.6,
          nod: (i ? 6 : 13) + 2 * Math.sin(clock * 1.3 + i),
          eyes: i ? undefined : [0.4 + 0.4 * Math.sin(clock * 3), 0.7],
          face: Math.sin(clock * 0.8 + i) > 0.3 ? 'laugh' : 'glad',
        },
      }) + (i ? '' : place(book(clock, '#3A6EB0'), { x: own[0], y: own[1] + 8, scale: 0.86 }))
    );
  });
  const sky = isDark ? ['#101A3E', '#22386A', '#2E5A6A'] : ['#5AB4E0', '#A8DCF0', '#E0F4D8'];
  const leaf = isDark ? '#1E4A3E' : '#4E9A4E';
  // A ring of 46 discs, evenly spaced by angle, on an oval about 440 by 470. Each is pushed in or
  // out to between 0.86 and 1.12 of that, which makes the edge ragged, and sways a little out of
  // step with its neighbour.
  const crown = many(46, 5, ({ between }, i) => {
    const a = (i / 46) * 2 * Math.PI;
    const r = between(0.86, 1.12);
    const [px, py] = [440 * r * Math.cos(a) + 7 * Math.sin(clock * 1.4 + i), -420 + 470 * r * Math.sin(a)];
    return disc(px, py, between(90, 150), i % 3 ? leaf : shade(leaf, i % 2 ? 0.12 : -0.1));
  });
  const house =
    rect(-70, floor, 140, 900, isDark ? '#4A3428' : '#7A5638') +
    rect(-290, floor - 380, 580, 390, shade(wood, 0.34), 6) +
    times(7, i => line(`M${-286} ${floor - 330 + i * 54}H286`, shade(wood, 0.42), 5)) +
    disc(150, floor - 250, 62, isDark ? '#22386A' : '#A8DCF0') +
    disc(150, floor - 250, 62, 'none', 62, { stroke: wood, strokeWidth: 14 }) +
    line(`M88 ${floor - 250}H212M150 ${floor - 312}V${floor - 188}`, wood, 8);
  // Floor edge, posts, roof and ladder are separate from the house because the children go in
  // between: the back wall behind them, these in front.
  const front =
    rect(-330, floor - 2, 660, 34, wood, 6) +
    [-1, 1].map(side => rect(side * 290 - 18, floor - 400, 36, 400, shade(wood, 0.1), 5)).join('') +
    fill(
      `M-380 ${floor - 380}L0 ${floor - 600}L380 ${floor - 380}L350 ${floor - 340}L0 ${floor - 540}L-350 ${floor - 340}Z`,
      shade(wood, 0.2),
    ) +
    line(`M-330 ${floor + 30}L-300 500M-230 ${floor + 30}L-200 500`, wood, 15) +
    times(6, i => line(`M${-322 + i * 4} ${floor + 80 + i * 80}H${-218 + i * 4}`, wood, 15));
  const rain = isWet
    ? many(90, 8, ({ between }) => {
        const y = -1100 + 1500 * ((clock * between(1, 1.4) + between(0, 1)) % 1);
        const px = between(-620, 620);
        // Drops that would show inside the house are left out, namely those less than 300 from the
        // middle and between -620 and -140. The rain is painted over everything in the room, so
        // nothing else would keep it dry.
        return Math.abs(px) < 300 && y > floor - 470 && y < floor + 10
          ? ''
          : line(`M${px} ${y}l-12 58`, '#C8E0F0', 5, { opacity: 0.55 });
      })
    : '';
  const torch = isDark
    ? place(
        rect(-11, -40, 22, 60, '#E8483C', 6) +
          rect(-16, -56, 32, 22, '#F0F0F4', 5) +
          fill('M-16 -56L-84 -250H84L16 -56Z', '#FFF8D0', { opacity: 0.4 }),
        { x: all.length > 1 ? 4 : 170, y: floor - 18, turn: -14 + 3 * Math.sin(clock) },
      )
    : '';
  // Stars need a sky that is dark and dry. The lamplight goes over the back wall but under the
  // children, and the last row of leaves covers the foot of the ladder.
  return near(
    scene,
    rect(-3000, -3000, 6000, 6000, beam(sky, 0, -1000, 0, 300)) +
      (isDark && !isWet ? starlight(60, -300, { top: -1100, wide: 900 }) : '') +
      crown +
      house +
      (isDark ? disc(0, floor - 130, 270, '#FFD98A', 200, { opacity: 0.32 }) : '') +
      kids.join('') +
      torch +
      front +
      rain +
      times(7, i =>
        disc(
          -460 + i * 150 + 8 * Math.sin(clock * 1.2 + i),
          floor + 250 + (i % 2) * 40,
          130,
          shade(leaf, i % 2 ? 0.1 : 0),
        ),
      ),
    { left: isTall ? -330 : -560, right: isTall ? 330 : 560, top: -790, low: 60 },
    isDark ? { glow: shine(20, floor - 140, 480, '#FFD98A', 0.42 + 0.04 * Math.sin(clock * 6)) } : {},
  );
}
