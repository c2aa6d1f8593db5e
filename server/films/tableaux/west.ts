/*
 * Draws two western scenes as SVG strings, a duel in the main street and a stranger entering a
 * saloon. Both read stage.told to settle who appears, then cut t into overlapping or successive
 * phases that drive poses, props and framing. For a loop t is held at or near one moment, so the
 * story does not run to its end and jump back. Figures with hats go through rider, which adds belt
 * and hat to the parts of a body, and fragments are joined from back to front.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { isHer, type One, oneIn, pairIn } from './pair';
import { headOf, type Place, type Pose, partsOf, standing, whole } from './whole';
import { ANYBODY, WORN } from './words';

/** Where a street has two ends, and a door two wings. */

const HAT = (tone: string, band: string) =>
  fill(
    'M-170 4Q-150 34 0 26Q150 34 170 4Q120 -14 78 -12Q84 -96 40 -104Q0 -84 -40 -104Q-84 -96 -78 -12Q-120 -14 -170 4Z',
    tone,
  ) + fill('M-80 -14Q0 6 80 -14L82 -36Q0 -18 -82 -36Z', band);
/** Somebody with a hat, whose coat is open. */
function rider(one: One, pose: Pose, at: Place, hat: string) {
  const [hx, hy] = headOf(pose);
  // The pose is spread after the default garb, so a garb given by the caller wins. The body comes
  // in layers so that the belt can go between body and over, and whatever lies in over covers it.
  const [behind, body, over] = partsOf(one, { garb: 'casual', ...pose });
  // A pose without a view counts as seen from the side; showdown relies on this by leaving it out.
  const isAside = (pose.view ?? 'aside') === 'aside';
  const belt = isAside
    ? line('M-54 -488Q0 -470 52 -488', '#4A2A1E', 22) +
      fill('M-24 -486H22L30 -380Q0 -366 -20 -384Z', '#5A3424') +
      rect(-6, -520, 22, 50, '#2A2430', 6)
    : line('M-72 -488Q0 -464 72 -488', '#4A2A1E', 22) +
      disc(0, -472, 16, '#E8C45A') +
      fill('M52 -486L92 -480L86 -374L62 -378Z', '#5A3424') +
      rect(66, -518, 20, 44, '#2A2430', 5);
  // The shadow stays outside the placed group, so it does not tilt or flip with the figure and has
  // to apply at.scale itself. The hat is inside the group and takes the full nod but half the
  // lean.
  return (
    disc(at.x, at.y + 2, 110 * (at.scale ?? 1), '#120C26', 13 * (at.scale ?? 1), { opacity: 0.35 }) +
    place(
      behind +
        body +
        belt +
        over +
        place(HAT(hat, '#2A1A1E'), {
          x: hx + (isAside ? -2 : 0),
          y: hy - 60,
          scale: 0.74,
          turn: (pose.nod ?? 0) + (pose.lean ?? 0) * 0.5,
        }),
      at,
    )
  );
}

/**
 * Wall and signboard use the same index into lists of equal length, so their tones stay paired.
 * After four houses the colours repeat.
 */
const front = (x: number, i: number) =>
  place(
    rect(-170, -330, 340, 580, ['#A8684A', '#8A5A4E', '#B87E52', '#7E5648'][i % 4]!) +
      rect(-186, -350, 372, 90, ['#C88A5E', '#A87260', '#D89E6A', '#9A6E5A'][i % 4]!, 4) +
      rect(-110, -328, 220, 44, '#5A3428', 4) +
      times(5, k => rect(-90 + k * 40, -314, 24, 16, '#F0D8A8', 2)) +
      [-100, 100]
        .map(
          wx => rect(wx - 36, -180, 72, 100, '#3E2A30', 3) + line(`M${wx} -180v100M${wx - 36} -130h72`, '#D8B088', 6),
        )
        .join('') +
      rect(-196, -40, 392, 16, '#6A4232') +
      [-180, 180].map(px => rect(px - 8, -26, 16, 276, '#6A4232')).join('') +
      rect(-44, 40, 88, 210, '#3E2A30'),
    { x },
  );
/**
 * The houses leave the middle open: at x -430 and 430 the porch roofs reach inwards to -234 and
 * 234, which is where the sun and the hills show. The ground starts at 246 and covers the last bit
 * of the walls, which end at 250.
 */
const mainStreet = () =>
  sky(['#6AA8C8', '#F0C088', '#FFE0A8'], -450, 200) +
  shine(0, -80, 640, '#FFF4C8', 0.9) +
  disc(0, -130, 74, '#FFFBE0') +
  fill('M-1300 150L-500 60L-380 90L-240 20L-60 110L160 40L300 100L520 50L1300 150V400H-1300Z', '#D89A78') +
  [-1180, -800, -430, 430, 800, 1180].map((x, i) => front(x, i)).join('') +
  rect(-1300, 246, 2600, 1300, '#E0B07A') +
  many(40, 4, ({ between }) =>
    disc(between(-900, 900), between(270, 900), between(20, 90), '#C8925E', 6, { opacity: 0.4 }),
  );

/**
 * Eleven rings, each turned 33 degrees further, go almost exactly once round. The outer turn rolls
 * the whole bundle.
 */
const weed = (turn: number) =>
  place(
    times(11, i =>
      place(disc(0, 0, 46 - (i % 3) * 9, 'none', 24, { stroke: i % 2 ? '#A8783E' : '#8A5E2E', strokeWidth: 5 }), {
        turn: i * 33,
      }),
    ),
    { turn },
  );

/** High noon, as every day. */
function showdown(time: number, stage: Stage) {
  const { told } = stage;
  // The trade names are swapped for "men" before pairIn reads the text, so "two cowboys" reaches
  // it as "two men".
  const [one, other] = pairIn(told.replace(/\b(?:cowboys?|gunslingers?|outlaws?|bandits?)\b/g, 'men'));
  const t = stage.isLoop ? 0.4 + 0.1 * sway(time, 1) : time;
  // The phases follow one another, and the flash depends on that: the gun is up at 0.64, the shot
  // lasts from 0.645 to 0.7, and the fall starts at 0.7. Moving one of these times means moving
  // its neighbours.
  const [tense, draws, falls] = [done(t, 0, 0.5), done(t, 0.58, 0.64), done(t, 0.7, 0.92)];
  // The nervous hand grows with tension and is still once the gun is drawn. It runs on time and
  // not on t, so the fingers keep moving in a loop as well.
  const twitch = 8 * Math.sin(time * 46) * tense * (1 - draws);
  // Full at the shot and fading evenly to nothing: at t 0.6725 it is 0.5. Outside that short span
  // it is 0, which also leaves out the burst of rays.
  const flash = t > 0.645 && t < 0.7 ? 1 - (t - 0.645) / 0.055 : 0;
  const left: Place = { x: -330, y: 424, scale: 0.8 };
  // The same place mirrored, so one set of hand and foot positions serves both men and they face
  // each other.
  const right: Place = { x: 330, y: 424, scale: 0.8, flip: true };
  const hip: Point = [78, -520];
  // The hand travels from the hip to the aiming point (250, -690) in the figure's own measures,
  // before at scales and places it.
  const aims: Point = [mix(hip[0], 250, draws), mix(hip[1] + twitch, -690, draws)];
  const gun = fill('M-6 -12H84V6H22L14 40H-10Z', '#2A2C3A');
  // The squared falls makes the drop speed up, and the sine lifts the hat in an arc on its way. At
  // falls 0.5 it is at x 400, y about -295, turned by 150 degrees.
  const hat = {
    x: mix(330, 470, falls),
    y: mix(-300, 400, falls ** 2) - 170 * Math.sin(falls * 3.14),
    turn: 300 * falls,
  };
  // At t 0.7 the right-hand man changes from rider to a bare-headed standing figure with raised
  // hands, and his hat becomes a separate piece that can fly off. Until then his hand stays at the
  // hip and twitches opposite to the other's. Coat and hair are set after the spread, so the two
  // stay easy to tell apart whatever the text says.
  const scene =
    mainStreet() +
    place(weed(time * 900), {
      x: mix(-900, 900, stage.isLoop ? time : time * 0.9),
      y: 330 - 50 * Math.abs(Math.sin(time * 20)),
    }) +
    rider(
      { ...one, isMan: true, isLong: false, coat: '#5A4038', hair: '#2A2030' },
      {
        legs: '#3A3448',
        lean: -2 * draws,
        brow: 0.9,
        hands: [undefined, aims],
        holds: [undefined, draws > 0.1 ? gun : undefined],
        feet: [
          [60, 0],
          [-50, 0],
        ],
      },
      left,
      '#2E2430',
    ) +
    (t > 0.7
      ? standing(
          { ...other, isMan: true, isLong: false, coat: '#A84A3A', hair: '#8A5A3A' },
          {
            garb: 'casual',
            legs: '#5A4A52',
            gape: 1,
            brow: -1,
            lean: -9 * falls,
            hands: [
              [150, -980],
              [120, -1000],
            ],
            feet: [
              [60, 0],
              [-50, 0],
            ],
          },
          right,
        ) + place(HAT('#C89A5E', '#5A3424'), { ...hat, scale: 0.6 })
      : rider(
          { ...other, isMan: true, isLong: false, coat: '#A84A3A', hair: '#8A5A3A' },
          {
            legs: '#5A4A52',
            brow: 0.9,
            hands: [undefined, [hip[0], hip[1] - twitch]],
            feet: [
              [60, 0],
              [-50, 0],
            ],
          },
          right,
          '#C89A5E',
        )) +
    (flash > 0
      ? shine(-90, -140, 340 * flash, '#FFF0A0', 1) +
        times(8, i => place(line('M26 0H90', '#FFE07A', 11), { x: -60, y: -132, turn: i * 45 }))
      : '') +
    many(26, 7, ({ between, next }) =>
      disc(-900 + 1800 * ((next() + time) % 1), between(220, 440), between(16, 60), '#F0D0A0', 9, { opacity: 0.3 }),
    );
  // The zoom follows tense and not time, so the view closes in during the wait and holds still for
  // the draw. The flash adds a small jolt.
  return seen(scene, stage.isLoop ? 1.02 : mix(0.98, 1.12, tense) + 0.02 * flash, 0, mix(0, -20, tense)) + edges(0.5);
}

const patron = (x: number, y: number, i: number, looks: number, time: number) => {
  const one: One = {
    skin: ['#D89E78', '#C88A62', '#F0C8A8'][i % 3]!,
    hair: ['#3A2A34', '#8A6A4A', '#B0A8A0'][i % 3]!,
    coat: ['#6E7A5A', '#8A4A3E', '#4A5A7A', '#7A5A3E'][i % 4]!,
    isMan: true,
    isLong: false,
  };
  // Points towards the middle of the room. It matters once looks passes 0.4, when the guests turn
  // sideways and those on the right are flipped to face the door.
  const side = x < 0 ? 1 : -1;
  return rider(
    one,
    {
      view: looks > 0.4 ? 'aside' : 'front',
      nod: looks > 0.4 ? 0 : 3 * sway(time, 2, i / 5),
      gaze: [0, 0],
      brow: looks * 0.5,
      gape: looks < 0.2 && i % 2 ? 0.5 : 0,
      isGlad: looks < 0.2,
      legs: '#3A3448',
    },
    { x, y, scale: 0.74, flip: looks > 0.4 && side < 0 },
    ['#3A2A28', '#B88A52', '#6A4A3A'][i % 3]!,
  );
};

/** The piano stops first. */
function saloon(time: number, stage: Stage) {
  const { told } = stage;
  const named = oneIn(told.replace(/\b(?:stranger|cowboy|sheriff|gunslinger)\b/g, isHer(told) ? 'woman' : 'man'));
  // The coat's colour is kept if the text names a colour with a garment, allowing one word
  // between, as in "red leather coat". Otherwise the stranger wears the dark default.
  const one: One = {
    ...named,
    coat: /\b(?:red|blue|green|white|black|brown|yellow|purple|pink) (?:\w+ )?(?:coat|dress|jacket|cloak)\b/.test(told)
      ? named.coat
      : '#3E3444',
    isMan: !isHer(told),
  };
  const t = stage.isLoop ? 0.5 : time;
  // The doors start to open before the stranger moves, and the heads turn while he is still
  // walking. In a loop t is 0.5, after the doors have opened and the guests have turned.
  const [opens, comes, looks] = [done(t, 0.08, 0.2), done(t, 0.16, 0.86), done(t, 0.28, 0.38)];
  // A swing that dies away: the cosine swings the wings to and fro while the second factor shrinks
  // to zero at t 0.725. At t 0.35 this gives about 0.98 * 0.6 = 0.59. Math.max stops the factor
  // from turning negative and starting the swing afresh.
  const swing = opens * (stage.isLoop ? 0.5 : Math.cos((t - 0.1) * 26) * Math.max(0, 1 - (t - 0.1) * 1.6));
  const wing = (side: number) => {
    // An open wing is drawn narrower, as if turned away: 78 when shut, 23.4 at a swing of 1.
    // Math.abs makes inward and outward look the same.
    const wide = 78 * (1 - 0.7 * Math.abs(swing));
    return place(
      rect(0, -190, wide, 250, '#8A5638', 6) +
        times(6, i => rect(8, -176 + i * 38, Math.max(2, wide - 16), 22, '#6E4230', 3)),
      { x: side * 82, y: 90, flip: side > 0 },
    );
  };
  // Walking closer is shown by moving down the floor and growing together. The start at y 170 is
  // where the floor meets the wall, and the bobbing stops on arrival.
  const at: Place = {
    x: 0,
    y: mix(170, 436, comes) - 6 * Math.abs(Math.sin(t * 34)) * (comes < 1 ? 1 : 0),
    scale: mix(0.36, 0.76, comes),
  };
  // Nine full strides over t from 0 to 1. The feet take opposite signs of one sine and Math.max
  // cuts the negative half, so one foot lifts while the other stays down.
  const step = t * 9;
  const hat = /\bhat\b/.test(told) || one.isMan;
  const pose: Pose = {
    view: 'front',
    brow: 0.5,
    feet: [
      [-42, comes < 1 ? -34 * Math.max(0, Math.sin(step * 6.283)) : 0],
      [42, comes < 1 ? -34 * Math.max(0, -Math.sin(step * 6.283)) : 0],
    ],
    legs: '#2E2838',
    garb: 'casual',
  };
  const stranger = hat
    ? rider(one, pose, at, '#2A222E')
    : standing(one, { ...pose, garb: /\bdress\b/.test(told) ? 'gown' : 'casual' }, at);
  // The open coat is placed with the same at as the figure, so both move and grow as one. It must
  // follow stranger in the drawing, or the body would hide it.
  const coat = place(
    fill('M-92 -760Q-150 -500 -140 -130L-56 -140L-60 -700ZM92 -760Q150 -500 140 -130L56 -140L60 -700Z', one.coat) +
      fill('M92 -760Q150 -500 140 -130L56 -140L60 -700Z', '#120C26', { opacity: 0.2 }),
    at,
  );
  // The stranger is painted before the wings while comes is below 0.12 and after them from then
  // on, which takes him through the door. The two tests exclude each other, so he appears once in
  // every frame. The guests come later still, as they sit nearer.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#7A4A36') +
    times(17, i => line(`M${-1200 + i * 150} -500V170`, '#6A3E2E', 7)) +
    // Outside there is nothing but light.
    rect(-90, -250, 180, 430, '#FFF0C0') +
    shine(0, -40, 520, '#FFF0C0', 0.85) +
    line('M-92 180V-256H92V180', '#4A2A20', 20) +
    [-430, 430]
      .map(x => rect(x - 110, -270, 220, 190, '#F4D8A0', 4) + line(`M${x} -270v190M${x - 110} -176h220`, '#4A2A20', 12))
      .join('') +
    rect(-1300, 170, 2600, 1300, '#8E5C40') +
    times(11, i => line(`M${-600 + i * 120} 170L${-2400 + i * 480} 900`, '#74462F', 7)) +
    fill('M-90 180H90L330 900H-330Z', '#FFE9B0', { opacity: 0.35 }) +
    (comes < 0.12 ? stranger + coat : '') +
    wing(-1) +
    wing(1) +
    // A piano on the left, and whoever played it.
    place(
      rect(-150, -210, 300, 230, '#4A2A24', 8) +
        rect(-164, -90, 328, 34, '#F4ECE0', 3) +
        times(13, i => rect(-150 + i * 24, -90, 9, 20, '#221A1E')),
      { x: -330, y: 330, scale: 1.25 },
    ) +
    place(
      whole(
        { skin: '#E0B090', hair: '#B8863E', coat: '#F0E8DC', isMan: true, isLong: false },
        {
          view: looks > 0.5 ? 'front' : 'behind',
          garb: 'casual',
          gape: looks * 0.8,
          gaze: [0.8, -0.4],
          hands:
            looks > 0.5
              ? undefined
              : [
                  [-60 + 20 * sway(time, 12), -590],
                  [60 + 20 * sway(time, 10), -590],
                ],
        },
      ),
      { x: -330, y: 480, scale: 0.62 },
    ) +
    (looks < 0.1
      ? times(4, i => {
          // Four notes start a quarter of a cycle apart. Their scale is a half sine, close to zero
          // at both ends, so the return to the piano goes unnoticed. They vanish at looks 0.1,
          // well before the guests turn at 0.4 and the player at 0.5.
          const own = (time * 4 + i / 4) % 1;
          return place(disc(0, 0, 12, '#FFE9A8', 9) + line('M10 0V-44Q28 -36 28 -20', '#FFE9A8', 5), {
            x: -300 + 50 * own + i * 14,
            y: 0 - 150 * own,
            scale: Math.sin(own * 3.14),
          });
        })
      : '') +
    (comes >= 0.12 ? stranger + coat : '') +
    [-620, 330, 610].map((x, i) => patron(x, 470 + (i % 2) * 20, i, looks, time)).join('') +
    place(
      rect(-130, -12, 260, 24, '#5A3428', 8) +
        rect(-14, 10, 28, 300, '#4A2A20') +
        [-70, -10, 60].map(x => rect(x - 15, -58, 30, 48, '#F0D8A0', 4, { opacity: 0.9 })).join(''),
      { x: 470, y: 250 },
    );
  // The framing follows comes, which is fixed in a loop because t is, so no separate test for
  // loops is needed.
  return seen(scene, mix(1, 1.12, comes), 0, mix(0, -10, comes)) + edges(0.6);
}

const WHO = `${ANYBODY} cowboy gunslinger outlaw sheriff bandit stranger marshal`;

/**
 * The two entries keep out of each other's way: the duel lists saloon in its unless, and the
 * saloon lists guns and shooting.
 */
export const west = {
  showdown: {
    tells: [
      /\b(?:cowboys?|gunslingers?|outlaws?|sheriff|western|bandits?|duel|showdown|gunfight)\b/,
      /\b(?:draws?|facing|face|duel|showdown|standoff|stand-off|shoots?|gunfight|high noon)\b/,
      /\b(?:two|cowboys|gunslingers|each other|street|and|noon|town)\b/,
    ],
    unless:
      /\b(?:swords?|pirates?|train|bank|horse\w*|wizards?|robots?|saloon|campfire|stagecoach|cats?|dogs?|samurai|alien\w*|zombie\w*|knights?|sunset|picture|pencil|cartoon|children|magic|samurais|dance)\b/,
    shows: `${WHO} ${WORN} face draw gun pistol revolver shoot duel showdown standoff gunfight western high noon dusty main street town wild west tumbleweed roll by hat fall first fast boot low behind each stand`,
    draw: showdown,
  },
  saloon: {
    tells: [/\bsaloon\b/, /\b(?:walks? in\w*|enters?|comes? in\w*|doors?|steps? in\w*|swing)\b/],
    unless:
      /\b(?:fight|brawl|shoot\w*|gun(?:fight)?|horse|robot|dance\w*|cards|poker|robber\w*|explo\w*|dog|cat|bear|alien|kiss\w*|throws?|duck)\b/,
    shows: `${WHO} ${WORN} saloon door swing open walk in enter come step everybody everyone stop talk play piano player music turn look silence quiet long western wild west bar old`,
    draw: saloon,
  },
} satisfies Record<string, Tableau>;
