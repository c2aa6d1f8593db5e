/*
 * Draws three scenes on water and ice: rowing a boat, pulling somebody out, and skating. The
 * exported table ties kinds of deed to a test and a function that plays them. The tests read the
 * told words, the people and the place, and they also establish what the plays take for granted,
 * such as a second person for the rescue. Each play multiplies time by seconds into a clock that
 * drives its sines, and this code keeps no state between calls. Drawings are strings joined from
 * back to front, so their order decides what covers what.
 */
import { shade } from '../../../../../art/lib/colour';
import { shot } from '../../camera';
import { standing } from '../../idle';
import { disc, fill, line, many, mix, type Point, place, rect, times } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** People in boats and in the water: they row, and they are pulled out. */

const ISH = /\b(?:storm\w*|huge|high|wild|rough|waves?|tempest)\b/;

/** Waves that go from one side to the other. */
function waves(clock: number, y: number, high: number, tone: string, ahead = 0) {
  // The 41 points run from -1600 to 1600 in steps of 80. As the clock grows the long sine moves
  // left and the short one right, and the minus signs lift the crests because y points down. A
  // crest can reach 1.4 times high above y, so a swell of 46 gives about 64. The path then closes
  // at y 900, which fills everything below.
  const crest = Array.from({ length: 41 }, (_, i) => {
    const x = -1600 + i * 80;
    return `${x} ${(y - high * Math.sin(x / 190 + clock * 1.7 + ahead) - high * 0.4 * Math.sin(x / 74 - clock * 2.3)).toFixed(1)}`;
  }).join('L');
  return fill(`M${crest}L1600 900H-1600Z`, tone);
}

const sea = ({ isNight }: Scene) =>
  isNight ? (['#2E5A78', '#21425E', '#183048'] as const) : (['#5FA0AE', '#3F8294', '#2F6A7E'] as const);

/** With both oars, and the boat goes up and down with the sea. */
function rowing(scene: Scene): Shown {
  const { by, time, seconds, setting, beat } = scene;
  const some = by.slice(0, 2);
  const clock = time * seconds;
  const isWild = ISH.test(`${beat.told ?? ''} ${setting}`);
  const swell = isWild ? 46 : 12;
  // Height follows the sine and turn the cosine of the same angle, so the boat is level at the top
  // and bottom of its swing and tilts most in between. On calm water y stays between -52 and -28,
  // on a wild sea between -86 and 6.
  const y = -40 - swell * Math.sin(clock * 1.7);
  const turn = (isWild ? 9 : 2.5) * Math.cos(clock * 1.7);
  const pull = Math.sin(clock * 3.1);
  const [far, middle, near] = sea(scene);
  // The hand end and the blade end move opposite ways, as on a lever. With x at -10 and pull at 1
  // the hand is at 74 and the blade at -280; with pull at -1 they are at -14 and 20. The cosine
  // lowers the blade while it lifts the hand.
  const oar = (x: number, isFar: boolean) => {
    const [hx, hy]: Point = [x + 40 + 44 * pull, -96 - 12 * Math.cos(clock * 3.1)];
    const [bx, by2]: Point = [x - 120 - 150 * pull, 60 + 34 * Math.cos(clock * 3.1)];
    const tone = isFar ? '#7A5638' : '#A8784E';
    return (
      line(`M${hx} ${hy}L${bx} ${by2}`, tone, 11) +
      place(fill('M-12 -6H12L16 66Q0 76 -16 66Z', tone), { x: bx, y: by2, turn: 30 + 40 * pull })
    );
  };
  const rower = (one: Player, i: number) => {
    const x = i ? 140 : -10;
    // This repeats the hand end of the oar, which is drawn at the first rower's x of -10. Change
    // one formula without the other and the hands slip off the oar. The second person sits at 140
    // and gets no hands to hold.
    const grip: Point = [x + 40 + 44 * pull, -96 - 12 * Math.cos(clock * 3.1)];
    return one.act({
      x,
      y: -66,
      isAloft: true,
      hands: i ? undefined : [grip, [grip[0] - 14, grip[1] + 12]],
      pose: {
        isAloft: true,
        legs: [
          [84, 50, 1, 0.5],
          [78, 46, 1, 0.5],
        ],
        lean: i ? 0 : -6 - 15 * pull,
        gaze: 0.7,
        nod: 4,
        face: faceIn(scene, isWild ? 'stern' : 'calm'),
        wind: isWild ? 0.7 : 0.2,
        wave: clock,
      },
    }).drawing;
  };
  const hull =
    fill('M-250 -74Q-236 40 -150 52H170Q270 40 300 -92Q160 -58 0 -56Q-150 -56 -250 -74Z', '#6E4630') +
    fill('M-250 -74Q-150 -56 0 -56Q160 -58 300 -92L296 -72Q160 -38 0 -36Q-150 -36 -246 -54Z', '#8E6242') +
    line('M-226 -20Q0 4 272 -30', shade('#6E4630', 0.3), 5);
  // The far oar comes first, then the people, then the hull over their lower bodies, and the near
  // oar on top. One shared place moves them all, so nobody needs a motion of their own to stay in
  // the boat.
  const boat = place(oar(-10, true) + some.map(rower).join('') + hull + oar(-10, false), { y, turn });
  // Spray is drawn outside the boat's own place, so the boat's height is added to each spot by
  // hand.
  const spray = isWild
    ? many(18, Math.floor(clock * 3), ({ between }) =>
        disc(between(-320, 340), y + between(-60, 70), between(3, 9), '#E8F6F8', undefined, { opacity: 0.7 }),
      )
    : '';
  return {
    drawing:
      waves(clock, -16, swell, far, 0.9) +
      boat +
      waves(clock, 56, swell * 0.9, middle) +
      spray +
      waves(clock, 130, swell * 1.1, near, 2),
    view: { x: 20, y: mix(-150, -190, time), zoom: mix(1.3, 1.55, time), isExact: true },
    passed: clock * 60,
    isAlone: true,
    hasGround: true,
  };
}

/** A hand goes down, another comes up, and then they lie there and breathe. */
function pullingOut(scene: Scene): Shown {
  const { by, to, what, time, seconds, from } = scene;
  const one = by[0]!;
  // This looks for the same person that isOut has checked for: first what, then those in to, and
  // not the rescuer.
  const other = [what, ...to].find(who => who?.isPerson && who !== one)!;
  const clock = time * seconds;
  // The reach ends at 0.3 and the rise begins at 0.36, so the hands have met before anybody is
  // lifted.
  const [reach, rise] = [from(0.04, 0.3), from(0.36, 0.76)];
  const [far, middle] = sea(scene);
  const k = other.high;
  const edge = 60;
  const level = 46;
  const pier =
    rect(-1500, 0, 1500 + edge, 700, '#5A4234') +
    rect(-1500, 0, 1500 + edge, 20, '#7E5E48') +
    times(9, i => line(`M${edge - i * 170} 26V600`, '#463228', 6));
  // The hip starts below the water line by an amount that grows with the person's height: for a
  // height of 1 it goes from 170, 296 to 128, 44. The meeting point rises along with it from 112,
  // -32 to 62, -196.
  const hip: Point = [mix(170, 128, rise), mix(level + 250 * k, 44, rise)];
  const meet: Point = [mix(112, 62, rise), mix(level - 78, -196, rise)];
  const kick = Math.sin(clock * 7) * (1 - rise);
  // Until the reach passes 0.3 the raised hand waves about, and from then on it holds the shared
  // meeting point. The kicking fades as the rise goes on, because kick is multiplied by what is
  // left of it.
  const there = other.act({
    x: hip[0],
    y: hip[1],
    flip: true,
    isAloft: true,
    hands: [reach > 0.3 ? meet : [150 + 30 * kick, level - 130], [230, level - 30 + 24 * kick]],
    pose: {
      isAloft: true,
      lean: mix(-4, 16, rise),
      legs: [
        [10 + 14 * kick, 4],
        [-8 - 14 * kick, -12],
      ],
      nod: mix(-14, 4, rise),
      gaze: 0.7,
      face: rise > 0.8 ? 'tender' : reach > 0.9 ? 'pain' : 'fear',
    },
  });
  // Both hands go towards the same meeting point, a few units apart, so the grip holds during the
  // whole lift. The lean grows to 60 with the reach and goes back to -4 with the rise.
  const here = one.act({
    x: -96,
    hands: [
      [mix(-10, meet[0] - 6, reach), mix(-200, meet[1] + 4, reach)],
      [mix(-30, meet[0] - 22, reach), mix(-180, meet[1] + 16, reach)],
    ],
    pose: {
      legs: [
        [84, 2],
        [6, -84],
      ],
      lean: mix(60 * reach, -4, rise),
      gaze: 0.8,
      nod: mix(8, -2, rise),
      face: rise > 0.85 ? 'tender' : faceIn(scene, 'stern'),
    },
  });
  const drops = many(16, Math.floor(clock * 4), ({ between }) =>
    disc(
      hip[0] + between(-50, 60),
      mix(level, hip[1] + 60, rise) + between(0, 150),
      between(3, 8),
      '#D8F0F4',
      between(6, 14),
      { opacity: 0.8 },
    ),
  );
  // The waves begin at -1600, so a shift of 1660 puts their left end at 60, exactly where the pier
  // ends.
  const water = (y: number, tone: string, ahead: number) =>
    `<g transform="translate(${edge + 1600} 0)">${waves(clock, y, 8, tone, ahead)}</g>`;
  // The person is between two sheets of water, and the pier comes after both, so it hides whatever
  // is below its top and left of its edge. The rescuer is drawn last and kneels over it.
  return {
    drawing:
      water(level - 12, far, 1) +
      there.drawing +
      (rise > 0.2 ? drops : '') +
      water(level + 16, middle, 0) +
      pier +
      here.drawing,
    view: { x: 40, y: mix(-130, -170, rise), zoom: mix(1.5, 1.72, time), isExact: true },
    isAlone: true,
    hasGround: true,
  };
}

/** On one leg, with open arms, and a line in the ice behind them. */
function skating(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const clock = time * seconds;
  const gone = clock * 420;
  const glide = Math.sin(clock * 1.9);
  const some = by.slice(0, 3);
  const drawing = some
    .map((one, i) => {
      const k = one.high;
      // Three skaters stand at 230, 0 and -230, so the first one leads to the right, and the line
      // in the ice trails off to the left.
      const x = (i - (some.length - 1) / 2) * -230;
      // Only the upper half of the sine lifts the leg, so it stays down for half of each swing. At
      // most up is 0.9, which takes the lean from 13 to 27.4.
      const up = Math.max(0, glide) * 0.9;
      return (
        line(`M${x - 30} 6Q${x - 300} 12 ${x - 760} ${4 + 10 * glide}`, '#FFFFFF', 4, { opacity: 0.75 }) +
        standing(scene, one, {
          x,
          hands: [
            [x + 150 * k, (-330 - 40 * up) * k],
            [x - 150 * k, (-350 + 30 * up) * k],
          ],
          pose: {
            lean: 13 + 16 * up,
            legs: [
              [mix(14, 6, up), mix(-12, -4, up)],
              [mix(-24, -82, up), mix(-34, -86, up)],
            ],
            nod: -10,
            gaze: 0.8,
            face: faceIn(scene, 'tender'),
            wind: 0.55,
            wave: clock,
          },
        }).drawing
      );
    })
    .join('');
  return { ...shot(scene, drawing, some, { size: 'whole', nearer: 1.08 }), passed: gone };
}

/**
 * The length is tested because every is true for an empty list.
 */
const onFoot = ({ by }: Scene) => by.length > 0 && by.every((one: Player) => one.isPerson && !one.mount);
const told = ({ beat, by }: Scene, word: RegExp) =>
  word.test(`${beat.told ?? ''} ${by.map(one => one.told).join(' ')}`);
/**
 * The noun is kept out: "the row" fails on the word before it and "rows of" on the word after it,
 * while "they row home" passes. "Rowed" and "rowing" count whatever stands before them.
 */
const isRowing = (scene: Scene) =>
  onFoot(scene) &&
  told(
    scene,
    /\b(?:row(?:ed|ing)|(?<!\b(?:a|the|first|front|back|last|third|second) )rows?(?! of\b)|paddl\w*|canoe\w*|kayak\w*)\b/,
  );
const isSkating = (scene: Scene) =>
  onFoot(scene) &&
  told(scene, /\b(?:ice[- ]?skat\w*|skates?|skating|skater)\b/) &&
  !told(scene, /\b(?:skateboard\w*|hoodie|wall)\b/);
/**
 * Two people are needed, and then one sign of water is enough: the way of the beat, a word in what
 * is told, or ground of water together with a setting that names a sea, river or lake.
 */
const isOut = ({ by, to, what, beat, ground, setting }: Scene) =>
  by[0]?.isPerson === true &&
  [what, ...to].some(one => one?.isPerson && one !== by[0]) &&
  (beat.way === 'water' ||
    /\b(?:water|river|lake|sea|waves|drown\w*|pool|ice)\b/.test(
      `${beat.told ?? ''} ${[...to].map(one => one.told).join(' ')}`,
    ) ||
    (ground === 'water' && /\b(?:sea|river|lake)\b/.test(setting)));

/**
 * A push counts as pulling out only when a word that begins with "pull" is told as well.
 */
export const waters: Deeds = {
  go: [
    { when: isRowing, play: rowing },
    { when: isSkating, play: skating },
  ],
  approach: [{ when: isRowing, play: rowing }],
  arrive: [{ when: isRowing, play: rowing }],
  leave: [{ when: isRowing, play: rowing }],
  stay: [
    { when: isRowing, play: rowing },
    { when: isSkating, play: skating },
  ],
  dance: [{ when: isSkating, play: skating }],
  work: [{ when: isRowing, play: rowing }],
  hoist: [{ when: isOut, play: pullingOut }],
  rescue: [{ when: isOut, play: pullingOut }],
  haul: [{ when: isOut, play: pullingOut }],
  push: [{ when: scene => isOut(scene) && told(scene, /\bpull\w*\b/), play: pullingOut }],
};
