/*
 * Draws three robot scenes as SVG markup and exports them in one table, each beside the word
 * patterns and, where people appear, the cast that go with it. A draw function takes the time and
 * the stage, works out a few progress values, joins shapes from back to front and passes the
 * string through seen for the camera move. The told text also picks variants, such as snow or a
 * view of space. No state is kept between calls, so a picture follows from its arguments, and
 * little supplies the robot for two of the scenes.
 */
import { circle } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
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
  type Stage,
  seen,
  shine,
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { grass, hills, hourOf } from './lands';

/** Smaller machines, and the seat from which a large one is driven. */

const [STEEL, LIGHT, DARK, RUST] = ['#6E8090', '#9AACBA', '#28323E', '#B4582E'];

/**
 * Every field may be left out: the defaults in little give a robot standing still with a level
 * head, open eyes and an empty hand.
 */
interface Little {
  /**
   * Runs from -1 to 1 as a stride: the sign picks the foot that rises and the size says how far.
   */
  step?: number;
  /**
   * Turns the head alone, about the neck at y -330; body and arms stay upright.
   */
  tip?: number;
  /** Its left arm and its right one, in degrees from hanging down. */
  arms?: readonly [number, number];
  /**
   * 1 is wide open and 0 is shut. It also dims the three chest lamps and the glow of the face.
   */
  eyes?: number;
  /**
   * SVG markup drawn in the right hand, with its origin at the wrist, so it swings with that arm.
   */
  holds?: string;
}

/** As tall as a child: a box on two legs, with a head like a lamp. It looks to the right. */
const little = ({ step = 0, tip = 0, arms = [0, 0], eyes = 1, holds = '' }: Little) => {
  // The shape hangs from its own origin, which place then moves to the shoulder, so the arm turns
  // about the shoulder. The sign of turn is flipped because SVG angles run clockwise: a positive
  // angle here lifts the hand to the right.
  const arm = (x: number, turn: number, tone: string, drawing = '') =>
    place(
      rect(-15, 0, 30, 120, tone, 14) +
        disc(0, 0, 22, DARK) +
        place(rect(-20, 0, 40, 20, DARK, 8) + rect(-20, 14, 12, 26, DARK, 5) + rect(8, 14, 12, 26, DARK, 5) + drawing, {
          y: 118,
        }),
      { x, y: -300, turn: -turn },
    );
  // The left arm comes first and so lies behind the body, while the right arm and its load come
  // last, in front. Math.min keeps feet from sinking below the ground: with step 1 the left leg
  // moves to -30 and the right one, which would be at 30, stays at 0.
  return (
    arm(-72, arms[0], DARK) +
    [-38, 38]
      .map((x, i) =>
        place(rect(-16, -130, 32, 118, i ? STEEL : DARK, 10) + rect(-34, -20, 74, 24, DARK, 10), {
          x,
          y: Math.min(0, (i ? 1 : -1) * step * 30),
        }),
      )
      .join('') +
    rect(-96, -330, 192, 210, STEEL, 26) +
    rect(-96, -330, 72, 210, LIGHT, 26) +
    fill('M40 -140Q20 -200 96 -210V-150Q90 -122 60 -120Z', RUST) +
    rect(-50, -280, 100, 70, DARK, 8) +
    times(3, i =>
      disc(-28 + i * 28, -246, 9, ['#FF6A4A', '#FFD25A', '#7CE08A'][i]!, 9, { opacity: 0.5 + 0.5 * eyes }),
    ) +
    place(
      rect(-14, -34, 28, 50, DARK) +
        rect(-92, -190, 184, 160, STEEL, 44) +
        rect(-92, -190, 70, 160, LIGHT, 40) +
        rect(-64, -160, 150, 92, DARK, 40) +
        disc(-18, -114, 26, '#7FF0FF', 26 * Math.max(0.12, eyes)) +
        disc(52, -114, 26, '#7FF0FF', 26 * Math.max(0.12, eyes)) +
        shine(18, -114, 130, '#7FF0FF', 0.5 * eyes) +
        line('M0 -190V-236', DARK, 7) +
        disc(0, -242, 13, '#FF6A4A'),
      { y: -330, turn: tip },
    ) +
    arm(78, arms[1], STEEL, holds)
  );
};

const ruins = (isNear: boolean) =>
  times(12, i => {
    // Heights look irregular but depend on i alone, so the skyline is the same in each frame. They
    // stay from 160 to 419: tower 1 gets 297, and tower 2 gets 160 + 274 % 260 = 174.
    const high = 160 + ((i * 137) % 260);
    return place(
      fill(
        `M-66 0V${-high}L-30 ${-high - 34}L-8 ${-high + 20}L26 ${-high - 20}L66 ${-high + 50}V0Z`,
        isNear ? '#5A5266' : '#8A7E94',
      ) +
        times(8, j =>
          (i + j) % 3
            ? rect(-48 + (j % 3) * 36, -high + 70 + Math.floor(j / 3) * 56, 20, 30, isNear ? '#3A3446' : '#6E647A')
            : '',
        ),
      { x: -960 + i * 172, y: isNear ? 260 : 220 },
    );
  });

/** The last flower, or the first one. */
function gardener(time: number, stage: Stage) {
  const { told } = stage;
  const hour = hourOf(told, 'sunset');
  const t = turned(time, stage);
  // Growth starts at 0.34, well after the water at 0.16, and ends at 0.9, just after the water
  // stops at 0.86.
  const grown = done(t, 0.34, 0.9);
  const pours = t > 0.16 && t < 0.86;
  // The can inherits the arm's turn of -78 degrees, so its own turn has to cancel that. While
  // pouring, 76 leaves it almost level at -2; otherwise 52 leaves it at -26, with the spout
  // raised. Changing the arm's angle means changing both numbers.
  const can = place(
    fill('M-40 0H40L34 70H-34Z', '#3E8A9A') +
      line('M-38 20Q-90 30 -96 -20', '#3E8A9A', 12) +
      line('M36 16L104 -30', '#3E8A9A', 15) +
      fill('M92 -50L130 -30L100 -8Z', '#2E6A78'),
    { x: 10, y: 20, turn: pours ? 76 : 52 },
  );
  // Stem tip and bloom share the same sway and the same 130 units of growth, which keeps the head
  // on its stalk: the tip climbs from -40 to -170 and the bloom from -46 to -176. The bloom never
  // shrinks below a tenth of its size.
  const flower = place(
    line(`M0 0Q${8 * sway(time, 2)} ${-70 * grown} ${10 * sway(time, 2)} ${-40 - 130 * grown}`, '#4E9A4A', 13) +
      fill('M0 -30Q60 -60 84 -20Q40 0 0 -14Z', '#4E9A4A') +
      fill('M0 -50Q-60 -80 -84 -40Q-40 -20 0 -34Z', '#5EAA54') +
      place(
        times(8, i => place(fill('M0 0Q-26 -40 0 -70Q26 -40 0 0Z', '#FF6A5A'), { turn: i * 45 })) +
          disc(0, 0, 22, '#FFD25A'),
        { x: 10 * sway(time, 2), y: -46 - 130 * grown, scale: Math.max(0.1, grown) },
      ),
    { x: 250, y: 250 },
  );
  const scene =
    sky(hour.sky) +
    shine(360, 120, 640, hour.sun, 0.95) +
    disc(360, 130, 80, hour.sun) +
    ruins(false) +
    ruins(true) +
    rect(-1300, 250, 2600, 1300, '#6A5E6A') +
    rect(-1300, 250, 2600, 22, '#8A7E88') +
    times(9, i => line(`M${-900 + i * 230} 290l${60 + (i % 3) * 30} 40l-20 60`, '#4E444E', 6)) +
    rect(150, 230, 200, 90, '#8A5236', 12) +
    rect(138, 222, 224, 26, '#A8643E', 8) +
    flower +
    place(little({ tip: pours ? 9 : 2, arms: [14, 78], eyes: Math.floor(time * 24) % 13 ? 1 : 0.1, holds: can }), {
      x: -60,
      y: 330,
      scale: 0.94,
    }) +
    (pours
      ? many(26, 5, ({ between }) => {
          // Each drop has its own starting phase and loops seven times as time goes from 0 to 1.
          // It falls from y 96 to 226, about the rim of the pot. A whole number of loops brings it
          // back to its first position at the end.
          const own = (time * 7 + between(0, 1)) % 1;
          return disc(190 + between(-10, 60) + 26 * own, 96 + 130 * own, 7, '#A8E4FF', 11, { opacity: 0.9 });
        })
      : '');
  // The camera follows time itself rather than t. The edges are added outside seen, so the zoom
  // does not enlarge them.
  return (
    seen(scene, mix(1.05, 1.32, done(time, 0.1, 1)), mix(0, 90, done(time, 0.1, 1)), mix(0, 60, done(time, 0.1, 1))) +
    edges(0.5)
  );
}

/** Somebody small and somebody made of tin, hand in hand. */
function companions(time: number, stage: Stage) {
  const { told } = stage;
  const isSnowy = /\bsnow|\bwinter|\bice/.test(told);
  const hour = hourOf(told, isSnowy ? 'dawn' : 'sunset');
  // This makes 4.5 full swings as time goes from 0 to 1, the same rate as the child's step of time
  // * 4.5. Change both together or the two fall out of stride.
  const step = Math.sin(time * 9 * Math.PI);
  const gone = time * 900;
  const trees = (y: number, size: number, speed: number, tone: string) =>
    times(12, i => {
      // Twelve trees at 260 apart fill a loop of 3120, so the row wraps without a gap. The
      // remainder is taken twice because it keeps a minus sign in JavaScript: -270 becomes 2850,
      // then x 1290, instead of landing at -1830 off the left side.
      const x = ((((i * 260 - gone * speed) % 3120) + 3120) % 3120) - 1560;
      return place(
        rect(-10, -40, 20, 50, '#4A342E') +
          times(
            3,
            j =>
              fill(`M${-80 + j * 18} ${-30 - j * 74}L0 ${-160 - j * 74}L${80 - j * 18} ${-30 - j * 74}Z`, tone) +
              (isSnowy
                ? fill(
                    `M${-38 + j * 8} ${-98 - j * 74}L0 ${-160 - j * 74}L${38 - j * 8} ${-98 - j * 74}L8 ${-110 - j * 74}Z`,
                    '#FFFFFF',
                  )
                : ''),
          ),
        { x, y, scale: size * (0.8 + (i % 3) * 0.2) },
      );
    });
  // Layers run from far to near, and the tree rows move at 0.3 and 0.6 of the ground's speed to
  // give depth. The robot comes after the child, with its right arm held at 50 degrees towards the
  // child while the left one swings.
  const scene =
    sky(isSnowy ? ['#6A86B4', '#B8C4DC', '#F8DCC8'] : hour.sky) +
    shine(-360, 90, 560, '#FFF0D0', 0.9) +
    hills(180, isSnowy ? '#C0CCE2' : hour.far, 3) +
    trees(220, 0.6, 0.3, isSnowy ? '#5A7A8A' : '#3E5E4E') +
    hills(250, isSnowy ? '#E4EAF6' : hour.land, 1) +
    trees(300, 1, 0.6, isSnowy ? '#3A5E6A' : '#2E4E3E') +
    rect(-1300, 330, 2600, 1200, isSnowy ? '#F6F8FF' : hour.near) +
    times(14, i => {
      // Footprints move at the full ground speed and loop over 14 * 130 = 1820. Only those left of
      // -170 are drawn, so they appear behind the robot at -130: at time 0 print 10 shows at -200,
      // while print 11 waits at -70.
      const x = ((((i * 130 - gone) % 1820) + 1820) % 1820) - 1500;
      return x < -170 ? disc(x, 392 + (i % 2) * 16, 30, isSnowy ? '#CCD6EA' : '#2A3A30', 9) : '';
    }) +
    stage.player('child', { x: 92, y: 400, high: 740, look: 'walks', step: time * 4.5 }) +
    place(little({ step, tip: 6 + 2 * step, arms: [-14 * step, 50] }), {
      x: -130,
      y: 400 - 5 * Math.abs(step),
      scale: 0.92,
    }) +
    (isSnowy
      ? many(110, 9, ({ between }) => {
          // Rounding gives each flake a whole number of falls, 1 to 3, so at time 1 it is back
          // where it was at time 0.
          const own = (time * Math.round(between(1, 3)) + between(0, 1)) % 1;
          return disc(between(-900, 900) - 120 * own, -470 + 960 * own, between(3, 9), '#FFFFFF');
        })
      : grass(450, 100, 60, hour.blade, time));
  return seen(scene, mix(1.04, 1.16, time), 0, 30) + edges(0.42);
}

/**
 * Built once and used by both windows. It is centred on zero because a clip path follows the
 * transform of the group that uses it.
 */
const eye = clipTo(circle(0, 0, 196));

/** A seat, a great many levers, and a doily. */
function cockpit(time: number, stage: Stage) {
  const { told } = stage;
  const isShip = /\bspace|\bstar/.test(told);
  const t = turned(time, stage);
  const pull = done(t, 0.26, 0.36);
  // Lamps light by column once the lever has finished at 0.36, each column 0.035 after the one
  // before. Lamps 8 and 17 come last, from 0.64 to 0.67, so lit(8) serves below as the sign that
  // the whole machine is awake: it lifts the darkness, warms the room and starts the shaking.
  const lit = (i: number) => done(t, 0.36 + (i % 9) * 0.035, 0.39 + (i % 9) * 0.035);
  const view = (x: number) =>
    disc(x, -190, 236, '#2A1A14') +
    disc(x, -190, 214, '#8A6A34') +
    `<g clip-path="${eye}" transform="translate(${x} -190)">${isShip ? rect(-220, -220, 440, 440, '#080A20') + many(50, x + 500, ({ between }) => disc(between(-190, 190), between(-190, 190), between(1, 4), '#FFFFFF')) + disc(90, 60, 90, '#E8924A') : rect(-220, -220, 440, 440, '#F5B98A') + disc(40, 0, 50, '#FFF0C4') + fill('M-220 60Q-60 10 60 60T220 40V220H-220Z', '#6A8A5E')}</g>` +
    fill(`M${x - 150} -300Q${x - 60} -380 ${x + 40} -370`, 'none', {
      stroke: '#FFFFFF',
      strokeWidth: 12,
      opacity: 0.5,
      strokeLinecap: 'round',
    });
  const lamps = times(18, i => {
    // Nine columns in two rows: lamp 13 falls in column 4 of the second row, at x 0 and y 170.
    const [x, y] = [-620 + (i % 9) * 155, 110 + Math.floor(i / 9) * 60];
    const tone = ['#FF6A4A', '#FFD25A', '#7CE08A', '#7FF0FF'][i % 4]!;
    return (
      disc(x, y, 22, '#1E1A1E') +
      disc(x, y, 16, tone, 16, { opacity: 0.14 + 0.86 * lit(i) }) +
      shine(x, y, 90, tone, 0.6 * lit(i))
    );
  });
  // The windows are drawn before the panel, which covers whatever reaches below y 60. The dials
  // use lit(i * 2), so the five needles rise with columns 0, 2, 4, 6 and 8.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#6A4030') +
    times(14, i => rect(-1200 + i * 180, -1300, 10, 2600, '#55321F')) +
    view(-300) +
    view(300) +
    fill('M-1300 60H1300V1300H-1300Z', '#4A3A3A') +
    rect(-1300, 50, 2600, 26, '#B8904A') +
    lamps +
    times(5, i =>
      place(
        disc(0, 0, 50, '#B8904A') +
          disc(0, 0, 42, '#F6EBD0') +
          place(rect(-3, -34, 6, 38, '#C8343A'), {
            turn: mix(-110, 40 + i * 12, lit(i * 2)) + 4 * sway(time, 7, i / 4),
          }) +
          disc(0, 0, 7, DARK),
        { x: -560 + i * 130, y: 262 },
      ),
    ) +
    times(5, i => {
      // Only the second lever moves, from -26 to 30 degrees, while the pilot's look is pulls. The
      // others keep fixed angles of -20, 16, -20 and -2.
      const isPulled = i === 1;
      return place(
        rect(-9, -170, 18, 180, '#9AA4AC', 8) +
          disc(0, -176, 27, ['#FFD25A', '#E2503A', '#7CE08A', '#FFD25A', '#E2503A'][i]!) +
          rect(-26, 0, 52, 26, DARK, 6),
        { x: 190 + i * 96, y: 330, turn: isPulled ? mix(-26, 30, pull) : -20 + (i % 3) * 18 },
      );
    }) +
    stage.player('pilot', { x: 60, y: 660, high: 900, look: t < 0.24 ? 'sits' : t < 0.42 ? 'pulls' : 'smiles' }) +
    shine(0, 100, 900, '#FFD890', 0.5 * lit(8));
  return (
    place(seen(scene, mix(1.02, 1.1, time), 0, 0), { x: 4 * lit(8) * Math.sin(time * 260) }) +
    dark(0.42 * (1 - lit(8))) +
    edges(0.6)
  );
}

/**
 * Shared by two entries. It has no g flag, so a test leaves no position behind to affect the next
 * one.
 */
const ROBOT = /\brobot\b|\bandroid\b/;
/**
 * Scenery words put into the shows text of both outdoor scenes, parted by single spaces like the
 * rest of that text.
 */
const LAND =
  'field meadow hill city ruin roof rooftop skyscraper building street forest snow winter sun star grass tree world road path desert apocalypse';

/**
 * The satisfies check holds each entry to Tableau yet keeps the exact keys. Player names and looks
 * must match the strings that the draw functions pass to stage.player.
 */
export const machines = {
  cockpit: {
    tells: [
      /\b(?:cockpit|control room|inside (?:the|a|an old) (?:\w+ )?robot|dashboard)\b/,
      /\b(?:pilot|levers?|buttons?|lamps?|lights?|switch\w*|seat|control\w*)\b/,
    ],
    unless: /\b(?:crash\w*|alarm|falls?|car|dragon|alien|fight\w*|plane)\b/,
    shows:
      'cockpit control room inside robot spaceship dashboard pilot lever button lamp light switch seat pull push press turn go come girl boy woman man sit engine start wake dial old smile hand window',
    // The first match wins, so a text with both girl and her gives the girl, and one with none of
    // these words gives the young man. The patterns match lower case only.
    players: told => ({
      pilot: {
        told: /\b(?:girl)\b/.test(told)
          ? 'a girl with red hair in overalls'
          : /\b(?:boy)\b/.test(told)
            ? 'a boy in overalls'
            : /\b(?:woman|she|her)\b/.test(told)
              ? 'a woman with black hair in a leather jacket'
              : 'a young man with brown hair in a leather jacket',
        looks: {
          sits: { pose: 'stand', feel: 'thinking' },
          pulls: { pose: 'offer', feel: 'calm' },
          smiles: { pose: 'offer', feel: 'smile' },
        },
      },
    }),
    draw: cockpit,
  },
  companions: {
    tells: [ROBOT, /\b(?:boy|girl|child|kid)\b/, /\b(?:walk\w*|hand in hand|hold\w* hands?|hand|go(?:es)?)\b/],
    unless:
      /\b(?:giant|huge|rusty|90|wrench|knee|lifts?|palm|shoulder|stairs|school|ship|fight\w*|ball|read\w*|dance\w*|bed|angry|enormous|old war|hill towards?)\b/,
    shows: `robot android boy girl child kid walk go hold hand small little young ${LAND} friend together through footprint sunset`,
    // Only the word girl selects the yellow coat; child or kid alone gives the boy.
    players: told => ({
      child: {
        told: /\bgirl\b/.test(told)
          ? 'a girl with a yellow coat and a red scarf'
          : 'a boy with a blue coat and a red scarf',
        looks: { walks: { pose: 'walk', feel: 'smile', count: 8 } },
      },
    }),
    draw: companions,
  },
  gardener: {
    tells: [
      ROBOT,
      /\b(?:water\w*|plant\w*|gardens?|gardening|flower|tends?|grow\w*)\b/,
      /\b(?:flower|plant|seed|tree|garden|rose|sprout|seedling)\b/,
    ],
    unless:
      /\b(?:giant|shoulder|girl|boy|woman|man|greenhouse|dog|cat|bird\w*|spaceship|kitchen|gives?|picks?|holds?|huge)\b/,
    shows: `robot android water plant garden flower tend grow seed rose sprout seedling can pot small little old rusty ${LAND} last only bloom alone care red post-apocalypse`,
    draw: gardener,
  },
} satisfies Record<string, Tableau>;
