/*
 * Draws four scenes with trains, trams or buses as SVG markup from a told text and the time of a
 * frame. A scene first tests the text with regular expressions to set its flags, then turns time
 * into ramps for steps such as arriving, reaching or boarding, and last joins strings of shapes.
 * Later shapes cover earlier ones, so the order of joining is the depth of the picture. No state
 * is kept between frames: what moves is computed from time, and scenery that passes is wrapped
 * with a remainder. A table ties the scenes to word patterns.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import { afoot, type Spot, type Walker } from './afoot';
import type { Stage, Tableau } from './kit';
import {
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
  starlight,
  sway,
  times,
  turned,
} from './kit';
import { doerOf, facing, isHer, type One, pairIn, profile } from './pair';
import { falling, flakes, splashes } from './rain';
import { ANYBODY, WET, WORN } from './words';

/** Trains and trams from near: who runs beside one, who gets off, and who sits in it by night. */

const NIGHT = /\bnight|\bmidnight|\blate\b|\b\d ?am\b/;

/**
 * Three tones of one vehicle, taken by role: body fills the walls, deep the roof and the window
 * frames, trim the stripe and the door posts.
 */
interface Paint {
  body: string;
  deep: string;
  trim: string;
}
/**
 * PAINTS has no red entry, so a told red tram also gets this one, by way of the fallback in
 * paintIn.
 */
const RED: Paint = { body: '#8E2E3A', deep: '#5A1E2C', trim: '#E8B860' };
const PAINTS = table<Readonly<Record<string, Paint>>>({
  blue: { body: '#2E5A8A', deep: '#1E3A5E', trim: '#F0E0B8' },
  green: { body: '#2E6A54', deep: '#1C4638', trim: '#E8C87A' },
  yellow: { body: '#D89A2E', deep: '#8E5E1A', trim: '#FFF0C8' },
});
/**
 * The colour must come before the vehicle with at most one word between, so "blue old tram" gives
 * blue, while "a blue coat by the tram" matches nothing and gives RED. In "blue and green tram" it
 * is green, because two words part blue from the tram.
 */
export const paintIn = (told: string) =>
  PAINTS[/\b(blue|green|yellow) (?:\w+ )?(?:train|tram|bus|carriage)/.exec(told)?.[1] ?? ''] ?? RED;

/** A lit window, 190 wide: who sits behind it is cut off by its frame. */
const pane = (inside: string, { deep }: Paint) =>
  rect(-8, -8, 206, 236, deep, 16) +
  group(
    { clip: 'M12 0H178Q190 0 190 12V208Q190 220 178 220H12Q0 220 0 208V12Q0 0 12 0Z' },
    rect(0, 0, 190, 220, '#FFDF9E') + rect(0, 150, 190, 80, '#C8743E') + inside,
  ) +
  fill('M20 0H70L20 130V0Z', '#FFFFFF', { opacity: 0.25 });

/**
 * The remainder of i by 3 picks skin, hair and coat together, so there are three different sitters
 * and number 3 looks like number 0. The coat ends at 120 + 120 = 240, below the 220 of a pane,
 * whose clip cuts it off.
 */
const sitter = (i: number) =>
  place(
    disc(0, -52, 40, ['#D89A78', '#B87A5A', '#E8BC9A'][i % 3]!, 46) +
      fill('M-42 -56Q-44 -108 0 -108Q44 -108 42 -56Q10 -84 -42 -56Z', ['#3A2A34', '#8A8894', '#5A3A2A'][i % 3]!) +
      fill('M-78 120Q-72 0 0 -6Q72 0 78 120Z', ['#3A5A84', '#7A4E6E', '#5A7A5A'][i % 3]!) +
      disc(-14, -50, 4.5, '#221A28') +
      disc(14, -50, 4.5, '#221A28'),
    { x: 96, y: 120 },
  );

/** A carriage from -960 to 960 whose floor is on 0: with a door in its middle, or a window. */
export function carriage(paint: Paint, middle: string, turn: number, isEmpty = false) {
  // The middle is painted last and has the gap between the third and fourth window to itself. With
  // their frames these end at -202 and begin again at 202, so a middle wider than about 400 would
  // cover its neighbours.
  const { body, deep, trim } = paint;
  // The spokes stand 60 degrees apart, and one turn serves the four wheels. They are painted
  // before the walls, which reach down to 20 and hide the top of the tyres at 70 - 58 = 12.
  const wheel = (x: number) =>
    disc(x, 70, 58, '#2A2434') +
    disc(x, 70, 40, '#4A4258') +
    place(times(6, i => place(rect(-4, -38, 8, 30, '#6A6278', 3), { turn: i * 60 })) + disc(0, 0, 12, '#6A6278'), {
      x,
      y: 70,
      turn,
    });
  // Windows 1 and 4 stay without a sitter because i % 3 is 1 there; 0, 2, 3 and 5 are taken unless
  // isEmpty clears them too. An empty one still shows its light and its seat.
  return (
    rect(-900, 14, 1800, 44, '#1E1826') +
    [-720, -560, 560, 720].map(wheel).join('') +
    rect(-960, -470, 1920, 490, body, 26) +
    rect(-960, -490, 1920, 46, deep, 20) +
    rect(-960, -130, 1920, 15, trim) +
    rect(-960, -20, 1920, 40, deep, 10) +
    [-880, -640, -400, 210, 450, 690]
      .map((x, i) => place(pane(isEmpty || i % 3 === 1 ? '' : sitter(i), paint), { x, y: -390 }))
      .join('') +
    middle
  );
}

const RUNS = /\brun(?:s|ning)?\b|\bran\b|\bsprint\w*|\bchas\w*/;

/** A hand on the glass, or one that is held out of the door; whoever runs is nearly there. */
function alongside(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const [he, she] = pairIn(told);
  const runner = doerOf(told, RUNS);
  // The test looks at the words found for the runner and not at the whole text, which may name the
  // other person as well.
  const runsShe = isHer(runner);
  const isPals = /\b(?:friend|brother|mate|buddy)\b/.test(told) && !/\b(?:girl|she|her|woman)\b/.test(told);
  const one: Walker = {
    ...(runsShe ? she : he),
    crown: false,
    cut: runsShe ? 'dress' : 'jacket',
    isChild: /\blittle (?:boy|girl)|\bchild\b/.test(runner),
  };
  // Two pals would look alike if both were plain copies of he, so the second gets hair, coat and
  // skin of his own. Otherwise the one aboard is whichever of the pair does not run.
  const other: One = isPals ? { ...he, hair: '#6E3A2A', coat: '#4A8A6A', skin: '#E8B490' } : runsShe ? he : she;
  // Chooses between the two ways to play the scene. A window or glass in the text outweighs the
  // door words, so "a hand on the glass of the door" is played at the window.
  const atDoor =
    /\b(?:door|catch\w*|caught|grab\w*|pulls?|jumps? (?:on|in|aboard)|bollywood|ddlj)\b/.test(told) &&
    !/\bwindow|\bglass/.test(told);
  const isMet = /\b(?:catch\w*|caught|grab\w*|pulls?|takes?|jumps?|holds?|bollywood|ddlj|makes it)\b/.test(told);
  const isWarm = !NIGHT.test(told) && !WET.test(told);
  const gone = time * (stage.isLoop ? 5600 : 5200);
  const paint = paintIn(told);
  const near = done(t, 0.12, 0.52);
  // Boarding needs a door, a hand that is met and a film that does not loop; otherwise this stays
  // 0 and the runner keeps to the platform. It starts at 0.62, after reach has ended at 0.46 and
  // near at 0.52, so the hands have met before the feet leave the ground.
  const aboard = atDoor && isMet && !stage.isLoop ? done(t, 0.62, 0.82) : 0;
  // Without a hand to hold on to the train is faster in the end.
  const ahead = !atDoor || !isMet ? 330 * done(t, 0.7, 1.05) : 0;
  // The door drifts from 250 to 130 while the runner comes up from -250, so the gap closes by
  // 0.52. Where ahead applies, it then adds up to 330 from 0.7 on. Its ramp ends at 1.05, so at t
  // 1 the train is still drawing away.
  const doorX = mix(250, 130, near) + ahead;
  const [ground, floor] = [410, 232];
  const runAt = mix(-250, atDoor ? -120 : -60, near);
  // Where the two hands come together. At a door this lies 58 percent of the way from the runner:
  // with runAt at -120 and doorX at 130 it is -120 + 0.58 * 250 = 25. At a window it is a point on
  // the pane and moves along with doorX.
  const meet: Spot = atDoor ? [mix(runAt, doorX, 0.58), 20] : [doorX - 70, -10];
  const reach = done(t, 0.2, 0.46);
  const isSad = /\b(?:cr(?:y|ies|ying)|sad|tears?|heartbr\w*|goodbye)\b/.test(told);
  // Both figures take the same 40 * aboard off the height of the hand, which keeps the hands
  // joined through the jump; change it in one and they part. Once aboard is 1, both hands go to
  // fixed places beside the door.
  const inDoor = afoot(
    { ...other, cut: other.isMan ? 'jacket' : 'dress', crown: false },
    {
      x: doorX + 26,
      y: floor - 6,
      high: 520,
      flip: true,
      lean: mix(4, 24, reach) * (1 - aboard),
      hand: aboard < 1 ? [mix(doorX - 30, meet[0], reach), mix(10, meet[1], reach) - 40 * aboard] : [doorX - 60, -20],
      far: [doorX + 96, -70],
      mien: { isGlad: isMet, shut: aboard > 0.9 ? 1 : 0 },
    },
  );
  // The jump is a straight way from the platform to the carriage floor with a sine hump on top:
  // halfway the height is 318 - 90 = 228, while the ends stay at 410 and 226. The stride drops to
  // 0 just before the landing. Until reach starts, the hand is undefined and left to afoot.
  const run = afoot(one, {
    x: mix(runAt, doorX - 76, aboard),
    y: mix(ground, floor - 6, aboard) - 90 * Math.sin(aboard * Math.PI),
    high: 560,
    lean: mix(14, 2, aboard),
    step: time * (stage.isLoop ? 8 : 7.3),
    stride: aboard > 0.96 ? 0 : mix(46, 20, aboard),
    hand:
      reach > 0
        ? aboard < 1
          ? [mix(runAt + 60, meet[0], reach), mix(120, meet[1], reach) - 40 * aboard]
          : [doorX + 10, -10]
        : undefined,
    mien: { isGlad: isMet && t > 0.5, nod: -6, brow: isSad ? -1 : 0 },
  });
  // Drawn in the measures of the carriage, since it is passed in as its middle and scaled by 1.32
  // with the rest. The window holds the face of the other person, cut off by the pane. The doorway
  // stays empty here, because inDoor is painted over the train afterwards.
  const opening = atDoor
    ? rect(-150, -440, 300, 450, '#FFD890', 10) +
      rect(-150, -440, 300, 60, '#C8743E') +
      line('M-156 -440V16M156 -440V16', paint.trim, 13) +
      rect(-170, 10, 340, 18, '#1E1826') +
      rect(-130, 52, 260, 15, '#3A3248')
    : place(
        pane(
          place(facing({ ...other, crown: false }, { isGlad: isMet || isPals, nod: -5 * reach }), {
            x: 108,
            y: 92,
            scale: 0.52,
          }),
          paint,
        ),
        { x: -110, y: -404, scale: 1.16 },
      );
  // The fingers fan out, as (i - 1.5) * 3 leans them from -4.5 to 4.5; the last line is the thumb.
  const palm = (one: One, x: number, y: number) =>
    place(
      disc(0, 0, 21, one.skin, 24) +
        times(4, i => line(`M${-14 + i * 9.5} -8l${(i - 1.5) * 3} -30`, one.skin, 10)) +
        line('M16 4l18 -14', one.skin, 10),
      { x, y },
    );
  // The platform from 330 down has to follow the train and the person in its door, as it hides the
  // lower part of the wheels, and has to come before the runner, who stands on it at 410. The
  // shadow on the ground goes once the jump is half done.
  const scene =
    (isWarm ? sky(['#7A5A9A', '#E8846A', '#FFC87A'], -450, 200) : sky(['#141A3E', '#2A3262', '#5A5A86'], -450, 200)) +
    place(carriage(paint, opening, gone * 0.4), { x: doorX, y: floor, scale: 1.32 }) +
    (atDoor ? inDoor.body + inDoor.arm : '') +
    rect(-1300, 330, 2600, 900, isWarm ? '#B87A6A' : '#4A5072') +
    rect(-1300, 330, 2600, 16, isWarm ? '#FFE0B0' : '#C8CCE0') +
    times(12, i => {
      // A remainder keeps the minus sign in JavaScript, hence the added 2880 and the second %.
      // Twelve marks 240 apart fill 2880 exactly, so no gap shows where they wrap. With gone at
      // 300 the first mark goes from -300 to 2580 and lands at x 1280.
      const x = -1300 + ((((i * 240 - gone) % 2880) + 2880) % 2880);
      return line(`M${x} 348L${x - 60} 460`, isWarm ? '#9A5E58' : '#3A4062', 6);
    }) +
    (aboard > 0.5 ? '' : disc(mix(runAt, doorX, aboard), ground + 4, 110, '#1A1030', 13, { opacity: 0.35 })) +
    run.body +
    run.arm +
    // On either side of the glass.
    (atDoor ? '' : reach > 0 ? palm(other, doorX - 70, mix(40, -20, reach)) : '') +
    (atDoor && isWarm
      ? many(30, 7, ({ between, next }, i) => {
          // Two whole laps while time goes from 0 to 1, so at the end a spot is as far along its
          // way as at the start.
          const own = (next() + time * 2) % 1;
          return place(disc(0, 0, 11, i % 2 ? '#FF9A3A' : '#F4627A', 6), {
            x: 900 - 1800 * own,
            y: between(-420, 380) + 50 * Math.sin(own * 9 + i),
            turn: i * 40 + own * 400,
          });
        })
      : '') +
    (WET.test(told) ? falling(130, 4, time, { long: 60, slant: -0.5 }) : '');
  // A loop holds the first number at 1.02, while the two shifts after it still follow near.
  return seen(scene, stage.isLoop ? 1.02 : mix(1, 1.08, near), mix(0, 20, near), mix(4, 24, near)) + edges(0.5);
}

const NOBODY = /\b(?:nobody|no ?one|no-one|empty|no passengers?|not a soul|without anybody)\b/;

/** It stops, its door opens, and there is the question who gets off. */
function stops(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const paint = paintIn(told);
  const isWet = WET.test(told);
  // The ramp begins at -0.1, so the train is already rolling in at t 0. It stands by 0.34, the
  // doors open from 0.42 to 0.58, and whoever gets off starts at 0.6. The ranges have to keep this
  // order, or somebody would walk through a closed door.
  const come = done(t, -0.1, 0.34);
  const x = mix(1900, 0, come);
  // When closing is told, the second factor falls from 1 to 0 between 0.84 and 0.96 and shuts the
  // doors again; otherwise they stay open.
  const open = done(t, 0.42, 0.58) * (/\b(?:clos\w*|shuts?)\b/.test(told) ? 1 - done(t, 0.84, 0.96) : 1);
  // That nobody does is not always told.
  const isNobody =
    NOBODY.test(told) || !/\b(?:gets?|getting|steps?|stepping|climbs?|comes?) (?:off|out|down)\b/.test(told);
  // At 0 the guest is computed below but not painted. The same flag makes the picture close in
  // further at the end, to 1.18 instead of 1.04.
  const out = isNobody ? 0 : done(t, 0.6, 0.96);
  const [he, she] = pairIn(told);
  const who: Walker = {
    ...(isHer(told) ? she : he),
    crown: false,
    cut: 'coat',
    hat: /\bhat\b|\bdetective|\bstranger/.test(told) ? 'fedora' : undefined,
    isChild: /\blittle (?:girl|boy)|\bchild\b/.test(told),
  };
  // The step down from 226 to 412 lies between 0.66 and 0.82, inside the sideways walk from 0.6 to
  // 0.96, so the guest moves within the doorway first and walks on along the platform after it.
  // The stride is 0 before and after the walk.
  const guest = afoot(who, {
    x: mix(0, -190, out),
    y: mix(226, 412, done(t, 0.66, 0.82)),
    high: 560,
    flip: true,
    step: out * 2.5,
    stride: out > 0 && out < 1 ? 22 : 0,
  });
  const half = 150 * (1 - open);
  // One leaf narrows instead of sliding away, with its outer edge held at the post. At open 0.5
  // half is 75, and the right leaf covers 75 to 150; the left one is the same drawing flipped. The
  // width never falls below 1, and the small window is left out once half is down to 30.
  const leaf = (side: number) =>
    place(
      rect(0, -440, Math.max(1, half), 450, paint.body) +
        (half > 30 ? rect(half * 0.18, -400, half * 0.64, 220, '#FFDF9E', 8) : '') +
        line('M2 -440V10', paint.deep, 6),
      { x: side * (150 - half), flip: side < 0 },
    );
  // Light and seats come first, then the leaves, then the frame, so the doors close in front of
  // the interior and the posts cover their outer edges.
  const door =
    rect(-150, -440, 300, 450, '#FFE6B0') +
    rect(-150, -440, 300, 46, '#FFF6DC') +
    rect(-110, -250, 80, 250, '#B84A4E', 16) +
    rect(36, -250, 80, 250, '#B84A4E', 16) +
    line('M0 -440V0', '#D8B070', 10) +
    leaf(1) +
    leaf(-1) +
    line('M-156 -440V16M156 -440V16M-156 -444H156', paint.trim, 12);
  const lamp = (at: number) =>
    place(
      rect(-9, -560, 18, 600, '#14142C') +
        line('M0 -550Q0 -590 52 -590', '#14142C', 12) +
        disc(60, -572, 22, '#FFF4D0') +
        shine(60, -566, 320, '#FFD890', 0.65),
      { x: at, y: 380 },
    );
  // The wheels take their turn from x, so they stop exactly when the train does. The light on the
  // platform grows with open and has neither width nor opacity while the doors are shut. The bag
  // is hung on the hand that afoot gives back, between body and arm, so the arm lies over it.
  const scene =
    sky(['#141C3E', '#2E3C66', '#5A6688'], -450, 260) +
    times(11, i =>
      fill(
        `M${-1200 + i * 230} 250l115 ${-260 - ((i * 71) % 130)}l115 ${260 + ((i * 71) % 130)}Z`,
        i % 2 ? '#1C3040' : '#22384A',
      ),
    ) +
    rect(-1300, 250, 2600, 100, '#2A2838') +
    place(carriage(paint, door, -x * 0.5, true), { x, y: 232 }) +
    // The roof of the platform, its boards, and the light that falls out.
    rect(-1300, 346, 2600, 900, '#4A4658') +
    rect(-1300, 346, 2600, 13, '#D8C8A8') +
    times(14, i => line(`M${-1300 + i * 200} 360L${-1700 + i * 262} 700`, '#3A3648', 6)) +
    fill(`M${-150 * open} 360H${150 * open}L${300 * open} 640H${-300 * open}Z`, '#FFD890', { opacity: 0.42 * open }) +
    shine(0, 60, 560, '#FFDC9A', 0.5 * open) +
    (out > 0
      ? guest.body +
        (/\bsuitcase|\bbag\b|\bluggage/.test(told)
          ? place(rect(-62, 0, 124, 92, '#A8643A', 9) + line('M-20 0v-20h40v20', '#6A3A22', 9), {
              x: guest.hand[0],
              y: guest.hand[1] + 12,
            })
          : '') +
        guest.arm
      : '') +
    splashes(time, isWet ? 24 : 0, 372, 450) +
    lamp(-520) +
    lamp(470) +
    (isWet ? falling(150, 4, time, { long: 60 }) : '') +
    (/\bfog|\bmist/.test(told)
      ? times(6, i => disc(-800 + i * 320 + 60 * sway(time, 1, i / 5), 330, 380, '#A8B4D0', 60, { opacity: 0.22 }))
      : '');
  return (
    seen(scene, mix(0.94, isNobody ? 1.18 : 1.04, done(t, 0.3, 1)), 0, mix(-20, isNobody ? 10 : 24, t)) + edges(0.6)
  );
}

/** A window that drops run along, the lights of a town, and whoever leans on it. */
function windowseat(time: number, stage: Stage) {
  const { told } = stage;
  const isWet = WET.test(told) || /\bdrops?\b/.test(told);
  const isSnowing = /\bsnow/.test(told);
  const hasSomebody =
    /\b(?:girl|boy|woman|man|she|he|her|his|somebody|someone|passenger|lady|guy|student|teen\w*)\b/.test(told);
  // Without a male word the traveller is a woman. The index below relies on pairIn giving him
  // first and her second.
  const isWoman = isHer(told) || !/\b(?:boy|man|he|his|guy)\b/.test(told);
  const one: One = { ...pairIn(told)[isWoman ? 1 : 0], crown: false };
  // A night word outweighs a day word, so "a night after a long day" is painted dark.
  const isDay = /\b(?:sunset|dusk|morning|day|sunrise|dawn|afternoon)\b/.test(told) && !NIGHT.test(told);
  const hears = /\b(?:headphones?|ear\w+|music|airpods)\b/.test(told);
  const isSad = /\b(?:sad|cr(?:y|ies|ying)|lonely|melanchol\w*|tears?|heartbr\w*)\b/.test(told);
  const isLand = /\b(?:fields?|forests?|mountains?|country\w*|sea|village|hills?)\b/.test(told);
  const far = time * 1600;
  const lights = isDay ? ['#FFF0C8', '#FFC07A', '#F88A7A'] : ['#FFB45A', '#FF6A5A', '#7AD0FF', '#FFE09A', '#FF8AC0'];
  const view =
    sky(isDay ? ['#6A5A9A', '#E0867A', '#FFC890'] : ['#0E1434', '#222C5C', '#423E6C'], -450, 250) +
    (isLand
      ? times(9, i => {
          const x = -1400 + ((((i * 400 - far) % 3200) + 3200) % 3200);
          return disc(x, 330, 330, i % 2 ? (isDay ? '#5E6A6E' : '#1A2E40') : isDay ? '#4E5E5E' : '#20364A', 260);
        })
      : times(16, i => {
          // Sixteen houses 200 apart fill the 3200 of the wrap, so the row closes without a gap.
          // The height depends on i alone and stays with its house as it passes: for i 3 it is 240
          // + 249 % 240 = 249.
          const x = -1400 + ((((i * 200 - far) % 3200) + 3200) % 3200);
          const high = 240 + ((i * 83) % 240);
          return (
            rect(x, 330 - high, 190, 900, isDay ? '#7A5A78' : i % 2 ? '#171C42' : '#1E2450') +
            times(6, j =>
              (i + j) % 3
                ? rect(x + 30 + (j % 2) * 80, 370 - high + Math.floor(j / 2) * 80, 42, 50, '#FFC870', 4, {
                    opacity: 0.75,
                  })
                : '',
            )
          );
        })) +
    many(20, 4, ({ between, pick }, i) => {
      // Odd lights make one lap of 2400 and even ones two, which sets some nearer than others.
      // Whole laps bring them back to their first places at time 1.
      const x = -1200 + ((((between(0, 2400) - time * 2400 * (i % 2 ? 1 : 2)) % 2400) + 2400) % 2400);
      const r = between(20, 54);
      return disc(x, between(-120, 300), r, pick(lights), r, { opacity: 0.42 });
    });
  // The wind draws them back, and up they never go.
  const drops = isWet
    ? many(110, 9, ({ between }) => {
        const [x, y, r] = [between(-700, 700), between(-420, 330), between(3, 10)];
        return (
          disc(x, y, r, '#DCE8FA', r * 1.2, { opacity: 0.36 }) +
          disc(x - r * 0.3, y - r * 0.4, r * 0.36, '#FFFFFF', r * 0.3, { opacity: 0.85 })
        );
      }) +
      many(24, 5, ({ between, next }, i) => {
        // part goes from 0 at the top to 1 at the bottom, once or twice in the film. At 0.5 a drop
        // has moved 280 to the left and 415 down, give or take a wobble of 8.
        const part = (next() + time * (i % 3 ? 1 : 2)) % 1;
        return place(
          line('M0 0Q60 -16 150 -80', '#E4EEFF', 7, { opacity: 0.3 }) + disc(0, 0, 10, '#EAF2FF', 12, { opacity: 0.8 }),
          {
            x: between(-300, 950) - 560 * part,
            y: -440 + 830 * part + 8 * Math.sin(part * 18 + i),
          },
        );
      })
    : '';
  // Within this function the name hides the flakes imported from the rain module, which nighttram
  // calls. These fly sideways, two or three whole laps, as seen from a moving train.
  const flakes = isSnowing
    ? many(80, 3, ({ between, next }, i) =>
        disc(
          900 - 1800 * ((next() + time * (i % 2 ? 2 : 3)) % 1),
          between(-440, 340),
          between(4, 9),
          '#FFFFFF',
          undefined,
          { opacity: 0.85 },
        ),
      )
    : '';
  // A value of 1 shuts the eyes. A sleeper keeps them shut; someone awake blinks once, between
  // 0.438 and 0.482, and holds the lids lower when sad.
  const blink = /\basleep|\bsleep|\bdoz/.test(told) || Math.abs(time - 0.46) < 0.022 ? 1 : isSad ? 0.45 : 0.2;
  const nod = (isSad ? 9 : 4) + 1.5 * sway(time, 2);
  const brow = isSad ? -1 : 0;
  const phones =
    line('M-30 -6Q-60 -150 6 -138', '#E8E4F0', 17) + disc(-12, 8, 32, '#E8503E', 42) + disc(-12, 8, 18, '#B83A2E', 26);
  // The headphones get the same turn as the head gets as its nod, or they would slip as it moves.
  const her = place(
    profile(one, { shut: blink, isGlad: !isSad, nod, brow }) +
      (hears ? place(phones, { turn: nod }) : '') +
      (isSad && stage.told.includes('cr') ? disc(74, 20 + 60 * ((time * 2) % 1), 6, '#E4F4FF', 9) : ''),
    { x: -190, y: 6 + 4 * sway(time, 2), scale: 1.12 },
  );
  // The same head flipped, as its reflection in the pane. It shares lids and nod with the
  // traveller, so both blink and move together. It goes in before the drops, which lie over it.
  const glass = place(profile(one, { shut: blink, nod }), { x: 300, y: 20, scale: 0.98, flip: true });
  // The wall is one path with the pane left open in it, and it is painted after the view and the
  // drops because they spread beyond the pane. Seat and traveller follow and may overlap the
  // frame. With nobody told, a cup on the ledge takes their place.
  const scene =
    view +
    flakes +
    (hasSomebody ? `<g opacity="0.2">${glass}</g>` : '') +
    drops +
    // Its frame, a seat before it, and a rail.
    fill(
      'M-1300 -1300H1300V1300H-1300ZM-680 -390Q-720 -390 -720 -350V310Q-720 350 -680 350H680Q720 350 720 310V-350Q720 -390 680 -390Z',
      isDay ? '#6A5A66' : '#2C3450',
      { fillRule: 'evenodd' },
    ) +
    line(
      'M-680 -390Q-720 -390 -720 -350V310Q-720 350 -680 350H680Q720 350 720 310V-350Q720 -390 680 -390Z',
      isDay ? '#A89098' : '#5A668A',
      20,
    ) +
    rect(-1300, 350, 2600, 24, isDay ? '#A89098' : '#5A668A') +
    (hasSomebody
      ? rect(-760, -60, 330, 1000, '#8A3A44', 70) + rect(-730, -30, 270, 1000, '#A84A50', 56) + her
      : place(
          rect(-52, -92, 104, 92, '#F4ECDC', 10) +
            rect(-56, -100, 112, 18, '#8A4A36', 6) +
            rect(-52, -64, 104, 30, '#C87A4A'),
          { x: 420, y: 352 },
        )) +
    shine(-380, -380, 560, isDay ? '#FFD8A8' : '#FFC070', 0.22 + 0.12 * Math.max(0, sway(time, 4)));
  // The shake moves the picture as a whole, but edges is added outside it and stays still.
  return (
    place(seen(scene, stage.isLoop ? 1.1 : mix(1.06, 1.18, time), mix(0, -20, Number(hasSomebody)), 0), {
      y: 2 * sway(time, 9),
    }) + edges(0.6)
  );
}

/** From the street: a lit tram goes by, and all seats but one are free. */
function nighttram(time: number, stage: Stage) {
  const { told } = stage;
  const isBus = /\bbus\b/.test(told);
  // With none of the four colours in the text, "yellow tram" is added so that paintIn finds yellow
  // instead of falling back to RED. A told red adds nothing and so reaches RED.
  const paint = paintIn(`${told} ${/\b(?:red|blue|green|yellow)\b/.test(told) ? '' : 'yellow tram'}`);
  const isWet = !/\bsnow\w*|\bdry\b/.test(told);
  const isSnowing = /\bsnow/.test(told);
  const hasOne =
    /\b(?:passenger|man|woman|girl|boy|somebody|someone|figure|person|ghost)\b/.test(told) &&
    !/\b(?:no|without) passengers?\b/.test(told);
  const one: One = { ...pairIn(told)[isHer(told) ? 1 : 0], crown: false, skin: '#C8B4B4' };
  const far = time * 2240;
  // That nobody is in it would have been told.
  const isFull = !/\b(?:empty|one|single|last|lonely|only|alone|ghost|deserted|without|no)\b/.test(told);
  const sitterIn = (i: number) => place(sitter(i), { x: 20 + i * 20, y: 30, scale: 1.1 });
  const rock = 3 * sway(time, 4);
  const light = 0.93 + 0.07 * sway(time, 3);
  // What is passed as inside comes after the two seats and so sits in front of them, and the clip
  // cuts it off at the 270 square.
  const window = (x: number, inside = '') =>
    place(
      rect(-10, -10, 290, 290, paint.deep, 18) +
        group(
          { clip: 'M14 0H256Q270 0 270 14V256Q270 270 256 270H14Q0 270 0 256V14Q0 0 14 0Z' },
          rect(0, 0, 270, 270, '#FFE2A0') +
            rect(0, 0, 270, 30, '#FFF6DC') +
            line('M60 30V110M150 30V110M230 30V110', '#B8863E', 5) +
            times(3, i => line(`M${60 + i * 86} 110q-17 20 0 30q17 -10 0 -30`, '#B8863E', 6)) +
            rect(22, 170, 96, 160, '#A8503A', 18) +
            rect(160, 170, 96, 160, '#A8503A', 18) +
            inside,
        ) +
        fill('M24 0H90L24 170Z', '#FFFFFF', { opacity: 0.22 }),
      { x, y: -330 },
    );
  // A tram has its wheels painted before the body, which covers their tops; a bus gets them
  // afterwards, with dark arches of their own. The window at -135 is 270 wide, so a single
  // passenger sits at the very centre. The dots of a bus wheel stand 1.257 radians apart, about a
  // fifth of a circle.
  const tram =
    rect(-720, 0, 1440, 46, '#15121E') +
    times(
      isBus ? 0 : 4,
      i =>
        disc([-520, -330, 330, 520][i]!, 44, 44, '#221E2C') +
        place(line('M-30 0H30M0 -30V30', '#5A566A', 7), { x: [-520, -330, 330, 520][i]!, y: 44, turn: far * 0.6 }),
    ) +
    fill('M-740 20Q-780 -120 -748 -330Q-740 -400 -690 -404H690Q740 -400 748 -330Q780 -120 740 20Z', paint.body) +
    fill('M-690 -404Q-660 -440 -600 -440H600Q660 -440 690 -404Z', paint.deep) +
    rect(-752, -40, 1504, 13, paint.trim) +
    (isBus
      ? [-460, 470]
          .map(
            x =>
              disc(x, 24, 84, '#15121E') +
              disc(x, 30, 66, '#221E2C') +
              place(
                disc(0, 0, 34, '#8A8698') +
                  times(5, i => disc(20 * Math.cos(i * 1.257), 20 * Math.sin(i * 1.257), 5, '#221E2C')),
                {
                  x,
                  y: 30,
                  turn: far * 0.6,
                },
              ),
          )
          .join('')
      : '') +
    window(-690, isFull ? sitterIn(0) : '') +
    window(-390, isFull ? sitterIn(1) : '') +
    window(-135, hasOne ? place(facing(one, { shut: 0.3 }), { x: 135, y: 136, scale: 0.66 }) : '') +
    window(120, isFull ? sitterIn(2) : '') +
    window(420) +
    disc(744, -10, 20, '#FFF6D0') +
    shine(790, -10, 330, '#FFE6A0', 0.8) +
    (isBus ? '' : line('M-40 -440L60 -560L-20 -640M60 -560H-60', '#15121E', 9));
  // The reflections fade by 0.034 a row and are held at 0 from below. On a wet street the last row
  // still has 0.44 - 0.34 = 0.1, while otherwise 0.16 is used up by the sixth.
  const scene =
    sky(['#0A0E26', '#1A2148', '#33305E'], -450, 220) +
    starlight(isWet ? 0 : 50, -100, { time }) +
    times(16, i => {
      // Wrapped like the platform marks in alongside: sixteen houses 280 apart make up the 4480
      // exactly.
      const x = -1500 + ((((i * 280 - far) % 4480) + 4480) % 4480);
      const high = 380 + ((i * 97) % 160);
      return (
        rect(x, 240 - high, 270, 900, i % 2 ? '#1A1F42' : '#222850') +
        times(6, j =>
          rect(
            x + 34 + (j % 3) * 74,
            290 - high + Math.floor(j / 3) * 120,
            40,
            70,
            (i * 3 + j) % 5 ? '#14183A' : '#E8A858',
            3,
          ),
        ) +
        (i % 4 === 1 ? rect(x + 40, 90, 190, 110, '#FFC878', 4) + fill(`M${x + 24} 90h220l14 34h-248z`, '#B8443E') : '')
      );
    }) +
    rect(-1300, 236, 2600, 1100, '#1C2040') +
    (isBus ? '' : rect(-1300, 300, 2600, 7, '#6A7092') + rect(-1300, 344, 2600, 7, '#6A7092')) +
    (isBus ? '' : rect(-1300, -372, 2600, 4, '#0A0C1E')) +
    // The lit windows lie on the wet street.
    times(11, i =>
      rect(-690 + 20 * sway(time, 3, i * 0.3) + i * 6, 344 + i * 13, 1380 - i * 12, 7, '#FFCF7A', 4, {
        opacity: Math.max(0, (isWet ? 0.44 : 0.16) - i * 0.034),
      }),
    ) +
    shine(0, 60, 900, '#FFCF7A', 0.32 * light) +
    place(tram, { x: stage.isLoop ? 0 : mix(-90, 60, time), y: 262 + rock * 0.4, turn: rock * 0.1, scale: 0.96 }) +
    (isSnowing ? flakes(time, 110) : falling(150, 4, time, { long: 60, slant: -0.34 }));
  return (
    seen(scene, stage.isLoop ? 1.04 : mix(1, 1.22, done(time, 0.1, 1)), 0, mix(0, -10, done(time, 0.1, 1))) + edges(0.6)
  );
}

const WHO = `${ANYBODY} passenger brother`;
const LOOK = `${WORN} night evening rain wet old small little`;
/**
 * Wider than the vehicles paintIn knows: a metro or subway matches here but gets no colour there.
 */
const RIDE = /\b(?:train|tram|bus|metro|subway|carriage|streetcar|railway)\b/;

/**
 * The patterns keep neighbouring scenes apart: nighttram lists window, stops and platform under
 * unless, words that windowseat or stops look for under tells. A word added to one entry should be
 * checked against the others.
 */
export const trains = {
  alongside: {
    tells: [
      /\b(?:train|tram|bus)\b/,
      /\b(?:run(?:s|ning)?|ran|sprint\w*|chas\w*|pulls? (?:him|her)|catches (?:his|her) hand|almost miss\w*|nearly miss\w*)\b/,
      /\b(?:platform|station|beside|next to|along\w*|leav\w*|depart\w*|window|door|hand|after (?:an?|the|her|his) (?:train|bus|tram)|chas\w* (?:an?|the|her|his) (?:train|tram))\b/,
    ],
    unless:
      /\b(?:horses?|robbers?|roof|dog|cat|robot|gun|chased by|zombie\w*|explo\w*|police|late for|ghost|suitcase|soldiers|wav(?:es|ing) (?:a|the) handkerchief|three|taxi|car)\b/,
    shows: `${WHO} ${LOOK} train tram bus run sprint chase after beside next along alongside platform station leave depart move go away window door glass put press lay hold reach stretch inside catch grab pull take jump aboard onto touch start full bollywood india indian goodbye last still ddlj scene cry tear look out miss almost guy`,
    draw: alongside,
  },
  stops: {
    tells: [
      /\b(?:train|tram|carriage|metro|subway)\b/,
      /\b(?:stops?|stopping|arriv\w*|pulls? (?:in|up)|comes? in|halts?)\b/,
      /\b(?:doors?|nobody|no ?one|gets? (?:off|out)|steps? (?:off|out)|getting off|ghost|empty|abandoned|station|platform)\b/,
    ],
    unless:
      /\b(?:two|they|couple|kiss\w*|hug\w*|runs?|crowd|zombie\w*|dog|cat|robot|monster|soldiers?|cow\w*|on the (?:track|rail)s?|meets?|recogni\w*|bandits?|phone|waits?|leaves? (?:his|her|a))\b/,
    shows: `${WHO} ${LOOK} train tram carriage metro subway station platform stop arrive pull come in halt door open close shut nobody empty get step off out wooden ghost passenger suitcase bag luggage fog mist lamp light forest quiet lonely country village stranger then`,
    draw: stops,
  },
  windowseat: {
    tells: [
      RIDE,
      /\b(?:windows?|glass|pane|headphones?|looks? out|looking out)\b/,
      /\b(?:rain\w*|drops?|snow\w*|headphones?|night|evening|lights?|sunset|looks?|looking|lean\w*|sits?|sitting|pass\w*|asleep|sleep\w*)\b/,
    ],
    unless:
      /\b(?:two|they|couple|friends?|platform|run\w*|wav(?:es|ing)|hand on|ghost|monster|reflection|kiss\w*|robot|dog|cat|driver|conductor|murder\w*|fight\w*|stops|letter|spaceship|toy|shoulder|gets? off|shar\w*|throws?|jumps?|breaks?|behind (?:her|him))\b/,
    shows: `${WHO} ${LOOK} train tram bus metro subway carriage railway window glass pane rain raindrop drop run trickle snow headphone earphone earbud music song listen hear sit seat lean look out outside inside light city town pass by go repeat forever loop sad lonely cry tear sunset dusk field forest mountain village sea hill ride home way back alone lofi cosy dark blur asleep sleep against nap doze think dream tired reflection view cover`,
    draw: windowseat,
  },
  nighttram: {
    tells: [
      /\b(?:tram|streetcar|trolley|bus|night ?bus)\b/,
      /\b(?:empty|one passenger|single passenger|last|lonely|only|alone|ghost|deserted|night|rain\w*|lisbon|old|evening)\b/,
      /\b(?:goes|going|driv\w*|pass\w*|rid\w*|mov\w*|through|street|rolls?|rolling|night)\b/,
    ],
    unless:
      /\b(?:window|headphones|stop(?:s|ped)?|station|platform|door|school|children|kids|forgets?|leaves? (?:his|her|a)|left|suitcase|two|they|couple|kiss\w*|dog|cat|explo\w*|crash\w*|driver|gets? (?:on|off)|runs?|phone|desert|robot|waits?|ticket|stairs)\b/,
    shows: `${WHO} ${LOOK} tram streetcar trolley bus empty one single last lonely only alone ghost deserted go drive pass ride move roll through street road city town wet snow inside passenger sit still lamp light slow midnight line along puddle seat lisbon prague vienna berlin istanbul yellow`,
    draw: nighttram,
  },
} satisfies Record<string, Tableau>;
