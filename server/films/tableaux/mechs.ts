/*
 * Draws one frame of a duel between two giant robots as a string of SVG, from the time in the shot
 * and the words that were told. The words choose the two paints, the rain and the hour of the day.
 * The time goes through a few curves for blows and hits, these set a stance for each robot, and
 * fighter turns paint and stance into shapes. Both robots are built looking to the right, and the
 * second is flipped when it is placed. What is joined later covers what came before, so the order
 * of the pieces is their depth.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  fits,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  stormclouds,
  sway,
  type Tableau,
  times,
} from './kit';
import { falling, splashes } from './rain';
import { jointOf, type Spot } from './spacers';

/** Two giants of steel, and a city that would rather have them elsewhere. */

interface Paint {
  tone: string;
  light: string;
  deep: string;
  glow: string;
  isOld: boolean;
}
const PAINTS = table<Readonly<Record<string, Omit<Paint, 'isOld'>>>>({
  red: { tone: '#B83E34', light: '#E0644E', deep: '#6E2226', glow: '#FFD25A' },
  blue: { tone: '#3A66A0', light: '#5E90CC', deep: '#1E3A66', glow: '#7FF0FF' },
  green: { tone: '#4A7E56', light: '#74A878', deep: '#284A34', glow: '#B8FF7A' },
  yellow: { tone: '#D8A234', light: '#F4C860', deep: '#8A6018', glow: '#FF6A4A' },
  white: { tone: '#B8C2D0', light: '#E4EAF2', deep: '#6E7A8E', glow: '#FF4A5A' },
  black: { tone: '#3A3E4E', light: '#5A6074', deep: '#1C1E2A', glow: '#FF4A4A' },
  orange: { tone: '#C8703A', light: '#E8965A', deep: '#7E3E1E', glow: '#7FF0FF' },
});

/** The colours that are said of them, in their order. */
function paintsIn(told: string): readonly [Paint, Paint] {
  // A colour counts when robot, mech or one follows it with at most one word between, as in "red
  // giant robot". In "red and blue robots" only blue is taken, since two words part red from the
  // noun. The pattern is in lower case and has no i flag, so capitals in the text are not matched.
  const said = [
    ...told.matchAll(/\b(red|blue|green|yellow|white|black|orange)\b(?= (?:\w+ )?(?:robots?|mechs?|one)\b)/g),
  ].map(([, tone]) => tone!);
  const first = said[0] ?? (said[1] === 'orange' ? 'red' : 'orange');
  // With no colour told the pair is orange and blue. With one told, the other is blue, or red if
  // blue is taken: "a blue robot" gives blue against red.
  const second = said[1] ?? (first === 'blue' ? 'red' : 'blue');
  // The first robot counts as old unless the text says new or newer, and a plain "old" outweighs
  // both. So "an old robot and a newer one" still gives an old first robot.
  const isOld = !/\bnew(?:er)?\b/.test(told) || /\bold\b/.test(told);
  // Each paint is copied by the spread, so the shared PAINTS entries stay without isOld. The
  // second robot never gets the patches of age.
  return [
    { ...PAINTS[first]!, isOld },
    { ...PAINTS[second]!, isOld: false },
  ];
}

/**
 * Spots are measured with the soles at y 0 and up as negative, so standing hips lie near -300. The
 * robot looks towards positive x, also when it will be flipped on the screen.
 */
interface Stance {
  /** Where its hips are. */
  hip: Spot;
  /**
   * Degrees; above 0 tips the body forward, to the right.
   */
  lean: number;
  /**
   * Where the fist on the viewer's side is. The elbow is worked out from it, so a stance names
   * just the ends of the limbs.
   */
  near: Spot;
  far: Spot;
  feet: readonly [Spot, Spot];
  /**
   * Brightness from 0 to 1, shared by the visor, the antenna tip and the lamp in the chest.
   */
  eyes?: number;
  /**
   * Degrees added to the lean for the head alone.
   */
  nod?: number;
  isSat?: boolean;
}

/**
 * As y grows downwards, a positive angle turns clockwise on the screen. A point straight above the
 * hips at [0, -216], turned by 9, lands near [34, -213].
 */
const turnedBy = ([x, y]: Spot, degrees: number): Spot => {
  const a = (degrees * Math.PI) / 180;
  return [x * Math.cos(a) - y * Math.sin(a), x * Math.sin(a) + y * Math.cos(a)];
};

/**
 * Three strokes on one another: a half-clear dark rim 5 wider on either side, the tone, and a
 * light strip. For a width of 74 the strip is about 16 wide and sits 16 to the left, whatever way
 * the bone points.
 */
const bone = ([x1, y1]: Spot, [x2, y2]: Spot, wide: number, tone: string, light: string) =>
  line(`M${x1} ${y1}L${x2} ${y2}`, '#14161E', wide + 10, { opacity: 0.5 }) +
  line(`M${x1} ${y1}L${x2} ${y2}`, tone, wide) +
  line(`M${x1 - wide * 0.22} ${y1}L${x2 - wide * 0.22} ${y2}`, light, wide * 0.22, { opacity: 0.8 });

/** A fighter from the side, who looks to the right: some 680 high, with its feet on 0. */
function fighter(
  { tone, light, deep, glow, isOld }: Paint,
  { hip, lean, near, far, feet, eyes = 1, nod = 0, isSat = false }: Stance,
) {
  // Carries a point of the upright body to where it is once the body leans about the hips.
  // Shoulders, neck and tops of the legs go through here, so they stay on the trunk, which is
  // tilted by the same angle.
  const on = (x: number, y: number): Spot => {
    const [dx, dy] = turnedBy([x, y], lean);
    return [hip[0] + dx, hip[1] + dy];
  };
  const leg = (foot: Spot, isNear: boolean) => {
    const top = on(isNear ? -24 : 34, -6);
    // The leg ends 40 above the sole, which leaves room for the boot. Sitting changes the sign
    // handed to jointOf, and with it the bend of the knee.
    const knee = jointOf(top, [foot[0], foot[1] - 40], 158, 160, isSat ? 1 : -1);
    // The far limb takes each colour one step darker, so that it reads as lying behind.
    const [own, own2] = isNear ? [tone, light] : [deep, tone];
    return (
      bone(top, knee, 74, own, own2) +
      bone(knee, [foot[0], foot[1] - 44], 66, own, own2) +
      disc(...knee, 46, deep) +
      disc(...knee, 22, own2) +
      fill(
        `M${foot[0] - 62} ${foot[1]}Q${foot[0] - 62} ${foot[1] - 62} ${foot[0]} ${foot[1] - 66}Q${foot[0] + 70} ${foot[1] - 54} ${foot[0] + 92} ${foot[1]}Z`,
        deep,
      ) +
      rect(foot[0] - 62, foot[1] - 14, 154, 14, '#14161E', 5)
    );
  };
  const fist = (spot: Spot, isNear: boolean) => {
    const shoulder = on(isNear ? -10 : 44, -216);
    const elbow = jointOf(shoulder, spot, 138, 140, -1);
    const [own, own2] = isNear ? [tone, light] : [deep, tone];
    // The angle of the forearm in degrees. The fist is drawn pointing to the right around 0, and
    // this turn sets it in line with the arm.
    const turn = (Math.atan2(spot[1] - elbow[1], spot[0] - elbow[0]) * 180) / Math.PI;
    return (
      bone(shoulder, elbow, 62, own, own2) +
      bone(elbow, spot, 66, own, own2) +
      disc(...elbow, 38, deep) +
      disc(...elbow, 17, own2) +
      place(
        rect(-40, -52, 104, 104, deep, 24) +
          times(4, i => rect(38, -48 + i * 25, 38, 22, own, 9)) +
          rect(-58, -56, 30, 112, own2, 8),
        { x: spot[0], y: spot[1], turn },
      )
    );
  };
  // Drawn upright with the hips at 0; the lean comes when it is placed. The lamp keeps 0.35 of its
  // opacity with the eyes out, while its shine goes down to nothing.
  const trunk =
    fill('M-84 10L-132 -196Q-120 -270 0 -276Q128 -268 138 -200L86 10Q0 40 -84 10Z', tone) +
    fill('M-84 10L-132 -196Q-120 -266 -50 -274Q-84 -130 -40 24Z', light) +
    fill('M20 -230H112L92 -120H30Z', deep) +
    disc(66, -176, 30, glow, 30, { opacity: 0.35 + 0.65 * eyes }) +
    shine(66, -176, 130, glow, 0.6 * eyes) +
    times(4, i => rect(-14, -96 + i * 22, 86, 11, deep, 5)) +
    (isOld
      ? fill('M-110 -120Q-70 -150 -60 -90Q-70 -60 -96 -60Z', '#8A4A24') +
        fill('M30 -20Q70 -50 84 -10L60 20Z', '#8A4A24')
      : '') +
    rect(-70, -14, 140, 44, deep, 16);
  // Drawn around the neck as its 0, so that lean and nod turn it there and it doesn't come loose
  // from the trunk.
  const head = place(
    rect(-26, -26, 60, 46, deep) +
      fill('M-64 -14V-88Q-56 -134 6 -136Q74 -130 78 -84V-30Q60 -10 20 -8Z', tone) +
      fill('M-64 -14V-88Q-56 -134 0 -136Q-34 -100 -30 -10Z', light) +
      fill('M14 -94H84V-54H20Z', '#10121A') +
      rect(28, -84, 56, 20, glow, 6, { opacity: 0.1 + 0.9 * eyes }) +
      shine(62, -74, 130, glow, 0.75 * eyes) +
      line('M-40 -126L-66 -190', deep, 11) +
      disc(-66, -192, 11, glow, 11, { opacity: eyes }),
    { x: on(10, -268)[0], y: on(10, -268)[1], turn: lean + nod },
  );
  // From the far side to the near one: the trunk covers the neck and the tops of the legs, the
  // shoulder covers the trunk, and the near arm lies over them all.
  return (
    fist(far, false) +
    leg(feet[1], false) +
    leg(feet[0], true) +
    head +
    place(trunk, { x: hip[0], y: hip[1], turn: lean }) +
    disc(...on(-12, -216), 64, deep) +
    disc(...on(-16, -220), 54, tone) +
    disc(...on(-26, -232), 26, light) +
    fist(near, true)
  );
}

/** From the guard back, out, and home again: it lands at `at`. */
const blow = (t: number, at: number) =>
  -0.35 * Math.sin(Math.PI * done(t, at - 0.12, at - 0.02)) +
  done(t, at - 0.035, at) * (1 - done(t, at + 0.05, at + 0.13));
/**
 * How hard a hit is felt, from 0 to 1 and back. For a blow at 0.16 it starts at 0.15, is full at
 * 0.185, holds until 0.22 and is gone by 0.36, so the one who is hit reels longer than the fist is
 * out.
 */
const struck = (t: number, at: number) => done(t, at - 0.01, at + 0.025) * (1 - done(t, at + 0.06, at + 0.2));

const flash = (x: number, y: number, part: number) =>
  part <= 0.02
    ? ''
    : shine(x, y, 280 * part + 60, '#FFF0B0', part) +
      many(15, 4, ({ between }, i) => {
        // Fifteen steps of 0.42 radians come to 6.3, about one full circle.
        const a = i * 0.42;
        // As part sinks the rays move outwards: the inner end goes from 30 at full strength to 60
        // at a half, and the outer factor from 0.7 to 1.
        const [from, to] = [30 + 60 * (1 - part), between(110, 240) * (1.3 - part * 0.6)];
        return line(
          `M${x + from * Math.cos(a)} ${y + from * Math.sin(a)}L${x + to * Math.cos(a)} ${y + to * Math.sin(a)}`,
          i % 3 ? '#FFD25A' : '#FFFFFF',
          9 * part,
        );
      });

function skyline(time: number, isNight: boolean) {
  const neon = ['#FF4AA8', '#5AE0FF', '#FFD25A', '#9A6AFF'];
  return times(17, i => {
    // The remainder scatters the heights without chance, so a house is the same in each frame:
    // 170, 267, 364, 251 and so on. Each wall reaches down to 340, and the street, drawn later
    // from 300, hides its foot.
    const high = 170 + ((i * 97) % 210);
    const x = -1000 + i * 122;
    return (
      rect(
        x,
        250 - high,
        112,
        high + 90,
        isNight ? ['#171A34', '#1E2242', '#12142A'][i % 3]! : ['#5A6478', '#6A748A'][i % 2]!,
      ) +
      times(15, j =>
        (i * 7 + j * 5) % 4
          ? rect(
              x + 14 + (j % 3) * 32,
              268 - high + Math.floor(j / 3) * 38,
              17,
              20,
              isNight ? '#FFCF7A' : '#A8B4C4',
              2,
              {
                opacity: 0.85,
              },
            )
          : '',
      ) +
      (i % 4 === 1 && isNight
        ? rect(x + 34, 240 - high - 70, 44, 66, neon[i % 4]!, 6, { opacity: 0.75 + 0.25 * sway(time, 3, i / 5) }) +
          shine(x + 56, 210 - high, 150, neon[i % 4]!, 0.5)
        : '')
    );
  });
}

/**
 * The first robot lands a blow at 0.16, the second answers at 0.4, and the first fells it at 0.66.
 * The fall lasts until 0.86, and then the winner raises a fist. In a loop the last blow, the fall
 * and the triumph stay at 0, so that the guard at the end can run into the guard at the start.
 */
function fight(time: number, stage: Stage) {
  const { told } = stage;
  const isDry = !/\brain\w*|\bstorm\w*|\bthunder/.test(told);
  // Night is the rule, and a word for daytime is needed to lift it.
  const isNight = !/\b(?:day|noon|morning|sunny)\b/.test(told);
  const [one, other] = paintsIn(told);
  const t = time;
  // In a loop nobody falls, and the last blow is the first one again.
  const ends = !stage.isLoop;
  const [a1, b1, a2] = [blow(t, 0.16), blow(t, 0.4), ends ? blow(t, 0.66) : 0];
  const [hitB, hitA] = [struck(t, 0.16), struck(t, 0.4)];
  // Starts just before the last blow is fully out at 0.66, so that fist and fall meet.
  const felled = ends ? done(t, 0.655, 0.86) : 0;
  const wins = ends ? done(t, 0.86, 0.95) : 0;
  const bob = 6 * sway(time, 4);
  // A blow dips below 0 while the arm draws back, and Math.max keeps that from moving the feet and
  // body. At a1 = -0.35 the fist comes back to about 67 ahead of ax, but ax itself stays put.
  const ax = -235 + 70 * Math.max(0, a1) + 95 * Math.max(0, a2) - 40 * hitA;
  const bx = -235 + 75 * Math.max(0, b1) - 44 * hitB;
  // Before the last blow the hips sink by 40 and the near fist waits at -350; it then rises to
  // -630 by 0.66 and is home by 0.8. In triumph it goes up to -715, over the head.
  const A: Stance = {
    hip: [ax + 10, -300 + bob + 40 * done(t, 0.5, 0.6) * (1 - done(t, 0.62, 0.67))],
    lean: 9 + 16 * Math.max(0, a1) - 24 * hitA + 13 * Math.max(0, a2) - 9 * wins,
    near: [
      ax + mix(mix(150 + 236 * a1, 150 + 250 * a2, ends && t > 0.5 ? 1 : 0), 20, wins),
      -500 -
        60 * Math.max(0, a1) +
        (t > 0.5 ? mix(150, -130, done(t, 0.6, 0.66)) * (1 - done(t, 0.72, 0.8)) : 0) -
        215 * wins,
    ],
    far: [ax + 190 - 60 * wins, -440 + 90 * wins],
    feet: [
      [-330 + 70 * Math.max(0, a2), 0],
      [-120 + 90 * Math.max(0, a2), 0],
    ],
    nod: -14 * hitA - 12 * wins,
  };
  // Whoever has lost sits down where they stood, and their lights go out.
  const sat = (from: number, till: number) => mix(from, till, felled);
  // Its place is in its own frame, so falling back to -330 shows at 330 on the screen after the
  // flip. The sine lifts the hips by up to 90 on the way: halfway down they are still near -292,
  // and then they drop to -104. Past 0.9 of the fall the eyes flicker between 0.06 and 0.56, and
  // the flicker dies as wins reaches 1.
  const B: Stance = {
    hip: [sat(bx + 10, -330), sat(-300 - bob, -104) - 90 * Math.sin(Math.PI * felled)],
    lean: sat(9 + 16 * Math.max(0, b1) - 26 * hitB, -20),
    near: [sat(bx + 160 + 240 * b1, -440), sat(-500 - 50 * Math.max(0, b1), -58)],
    far: [sat(bx + 196, -180), sat(-446, -80)],
    feet: [
      [sat(-330, -90), 0],
      [sat(-120, -30), 0],
    ],
    nod: -18 * hitB - 40 * Math.sin(Math.PI * felled) + 44 * done(t, 0.84, 0.95),
    isSat: felled > 0.5,
    eyes: felled > 0.9 ? 0.06 + 0.5 * (Math.floor(t * 60) % 2) * (1 - wins) : 1,
  };
  const ground = 400;
  // One measure for all the shaking, of the cars as of the whole picture. It takes the stronger
  // hit, or 0.8 during the fall, and is 0 again once the loser sits.
  const jolt = Math.max(hitA, hitB, felled > 0 && felled < 1 ? 0.8 : 0);
  // A flash of lightning around the last blow: it brightens the night sky, draws the bolt and lays
  // a thin pale wash over the picture.
  const bolt = ends && t > 0.645 && t < 0.7 ? 1 : 0;
  const splash = felled > 0.8 ? done(t, 0.82, 0.98) : 0;
  const scene =
    (isNight
      ? sky(bolt ? ['#6A78B0', '#A8B4E0', '#E0E8FF'] : ['#0A0C20', '#1C2244', '#3E3A66'], -450, 260)
      : sky(['#5E6E84', '#8E9CAE', '#C4CCD4'], -450, 260)) +
    (isDry ? '' : stormclouds(time)) +
    (bolt ? line('M250 -480L190 -300L260 -280L170 -60L230 -50L150 190', '#FFFFFF', 12) : '') +
    skyline(time, isNight) +
    rect(-1300, 300, 2600, 1200, isNight ? '#1A1D36' : '#5E6678') +
    times(12, i =>
      rect(
        -800 + ((i * 341) % 1600),
        324 + i * 18,
        120 + (i % 4) * 50,
        7,
        ['#FF4AA8', '#5AE0FF', '#FFCF7A'][i % 3]!,
        4,
        {
          opacity: isDry ? 0.12 : 0.34 + 0.1 * sway(time, 4, i / 5),
        },
      ),
    ) +
    disc(-235, ground + 4, 250, '#000000', 22, { opacity: 0.5 }) +
    disc(235 + 60 * felled, ground + 4, 250 + 40 * felled, '#000000', 22, { opacity: 0.5 }) +
    // Cars that were in the way are as large as its toes.
    [-640, -20, 600]
      .map((x, i) =>
        place(
          rect(-44, -26, 88, 20, ['#C8504A', '#4A8AB0', '#E0B04A'][i]!, 7) +
            fill('M-26 -26L-14 -44H18L30 -26Z', '#22283A') +
            disc(-26, -6, 9, '#10121A') +
            disc(26, -6, 9, '#10121A') +
            shine(50, -16, 60, '#FFF0B0', 0.8),
          { x: x + 4 * jolt * Math.sin(time * 300 + i), y: 348 + (i % 2) * 12, turn: i === 1 ? 5 * jolt : 0 },
        ),
      )
      .join('') +
    place(fighter(other, B), { y: ground, flip: true }) +
    place(fighter(one, A), { y: ground }) +
    flash(40, ground - 560, hitB) +
    flash(-40, ground - 560, hitA) +
    (ends ? flash(70, ground - 600, struck(t, 0.66)) : '') +
    (splash > 0 && splash < 1
      ? many(30, 7, ({ between }) => {
          // The side from -1 to 1 sends a drop left or right of 320, where the loser sits, and the
          // sine takes it up and back to the ground. At half time a drop with side 1 is at 530 and
          // at its highest.
          const side = between(-1, 1);
          return disc(
            320 + side * 420 * splash,
            ground - Math.sin(Math.PI * splash) * between(60, 260),
            between(6, 15),
            isDry ? '#A89A90' : '#B8D4F4',
            undefined,
            { opacity: 1 - splash },
          );
        })
      : '') +
    (isDry ? '' : falling(170, 4, time, { long: 70 })) +
    // Drops that the steel throws back.
    (isDry ? '' : splashes(time, 40, 330, 450));
  // The view closes in by 6% over the shot, but a loop keeps 1.02 throughout, or its size would
  // jump at the seam. The shake is scaled by jolt, so the picture rests between hits.
  return (
    place(seen(scene, fits(stage, 620) * (stage.isLoop ? 1.02 : mix(1, 1.06, time)), 0, 0), {
      x: 12 * jolt * Math.sin(time * 330),
      y: 9 * jolt * Math.cos(time * 290),
    }) +
    dark(bolt * 0.2, '#E8F0FF') +
    edges(0.5)
  );
}

const FIGHTS =
  /\b(?:fight\w*|battle\w*|box(?:es|ing)?|punch\w*|duel\w*|brawl\w*|vs\.?|versus|against|wrestl\w*|clash\w*)/;

/**
 * The check with satisfies holds the entry to the shape of a Tableau and still keeps its own key
 * in the type. These patterns too are in lower case without an i flag.
 */
export const mechs = {
  robotsfight: {
    tells: [/\b(?:robots?|mechs?|mecha|androids?|machines)\b/, FIGHTS],
    unless:
      /\b(?:man|woman|girl|boy|ninja|monster|kaiju|godzilla|dragon|army|hundreds?|dozens?|alien\w*|dog|cat|knight|soldiers?|zombies?|space ?ship|train|kitchen|football|chess|small robot|little robot|dinosaur|sword\w*|human\w*|astronaut)\b/,
    shows:
      'robot mech mecha android machine fight battle box punch duel brawl versus vs wrestle clash hit knock strike blow fist two giant huge big metal steel iron old new rain storm thunder lightning night city street skyline neon spark flash win lose fall fell down ground other another each epic red blue green yellow white black orange water puddle knockout end last one boxing ring war',
    draw: fight,
  },
} satisfies Record<string, Tableau>;
