/*
 * Draws four small films as SVG strings, each a function of the time and the stage. Each film
 * reads the told text with regular expressions to choose colours, people and props, turns the time
 * into a few progress values between 0 and 1, and joins shapes from the back to the front, so the
 * order in a sum of strings decides what covers what. The figures and fruit are drawn around their
 * own origin by helpers and then placed. The exported table ties each film to the words that call
 * for it.
 */
import { points, polygon } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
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
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { globeOf } from './leavings';
import { oneIn } from './pair';
import { jointOf, type Spot, SUIT } from './spacers';
import { visage } from './visage';
import { WORN } from './words';

/** What is left, and what begins again: a lamp on a stage, one plant under glass, a world that breaks. */

/** Far from the last row, and nearer with each step. */
function ghostlight(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the cosine takes t from 0 to 1 at half time and back to 0, so the walk down the
  // aisle returns to where it began and the seam does not show. Otherwise the walk goes one way,
  // over a span a little wider than the film.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * Math.PI * 2) : done(time, -0.04, 1.04);
  // The patterns here and in the other films have no i flag, so they match lower-case text only.
  const isCinema = /\b(?:cinema|movie theat\w+)\b/.test(told);
  // The stage stands at depth 7.4 and the camera stops 1.4 before it. The distance left is 7.4 *
  // (1.4 / 7.4) ** t: 7.4 at t = 0, about 3.2 at t = 0.5 and 1.4 at t = 1, so the camera itself
  // goes from 0 to 6. Equal steps of t make the stage grow by equal factors.
  const [end, last] = [7.4, 1.4];
  // So that all of the way is as long as it looks.
  const camera = end - end * (last / end) ** t;
  const [seat, edge] = /\bblue seats/.test(told) ? ['#2E4A7E', '#1C2E54'] : ['#8E2A34', '#5A1822'];
  // The height of the horizon. Floor points lie at eye + 560 * size, and size falls towards 0 with
  // depth, so the floor rises towards -40 the further away it is.
  const eye = -40;
  // Everything is as large as its distance says.
  const at = (z: number) => 1 / Math.max(0.08, z - camera);
  // The size of one unit at the depth of the stage, from about 0.135 at the start to 0.714 at the
  // end. The walls, the carpet and the stage all use eye + 560 * stageAt as their floor line, so
  // the 560 must change in all of them, and in row, or they come apart.
  const stageAt = at(end);
  const far = 1.3 * stageAt;
  const glow = 0.92 + 0.08 * sway(time, 3);
  // One row of seats across the hall, with the aisle left open between -280 and 280. Rows stand at
  // depths 1.1 to 6.14, so the camera, which ends at 6, passes all eight of them.
  const row = (i: number) => {
    const z = 1.1 + i * 0.72;
    const size = at(z);
    // A row nearer than 0.34 is dropped. Without this, a row beside or behind the camera would
    // stay at the largest size that at allows, 12.5, and cover the picture. It also keeps the
    // largest row drawn at a scale just under 3.
    if (z - camera < 0.34) return '';
    const y = eye + 560 * size;
    // Rows near the stage catch more of its lamp on their upper edge: 0.12 for row 0, 0.87 for row
    // 7. The power of 1.4 keeps the back rows dark for longer.
    const lit = 0.12 + 0.75 * (i / 7) ** 1.4;
    // The chair is drawn around x with its seat near 0 and its back going up to -214. The darker
    // shape comes first and is a little larger, so it shows as a rim around the seat.
    const chair = (x: number) =>
      fill(`M${x - 92} 40V-150Q${x - 92} -210 ${x} -214Q${x + 92} -210 ${x + 92} -150V40Z`, edge) +
      fill(`M${x - 78} 40V-146Q${x - 78} -196 ${x} -200Q${x + 78} -196 ${x + 78} -146V40Z`, seat) +
      fill(
        `M${x - 78} -146Q${x - 78} -196 ${x} -200Q${x + 78} -196 ${x + 78} -146Q${x + 40} -186 ${x} -188Q${x - 40} -186 ${x - 78} -146Z`,
        '#FFD8A0',
        { opacity: lit },
      );
    return place(
      rect(-2600, -20, 2320, 260, '#14080E') +
        rect(280, -20, 2320, 260, '#14080E') +
        times(11, j => chair(-390 - j * 205) + chair(390 + j * 205)) +
        [-1, 1]
          .map(
            side =>
              rect(side * 284 - 15, -130, 30, 260, '#2A1418', 8) +
              disc(side * 284, -30, 13, '#FFC870', 13, { opacity: 0.85 }),
          )
          .join(''),
      { y, scale: size },
    );
  };
  const hall =
    // Walls, boxes and the ceiling run towards the stage.
    rect(-1400, -1400, 2800, 2800, '#12080E') +
    fill(`M-1400 -1400L${-760 * far} ${eye - 860 * far}V${eye + 560 * stageAt}L-1400 1400Z`, '#2A121A') +
    fill(`M1400 -1400L${760 * far} ${eye - 860 * far}V${eye + 560 * stageAt}L1400 1400Z`, '#2A121A') +
    times(5, i => {
      // Five pairs of boxes on the side walls, at depths 1.8 to 6. They follow the same
      // perspective as the rows, with 860 as the distance to the side and 330 as the height above
      // the eye.
      const size = at(1.8 + i * 1.05);
      if (1.8 + i * 1.05 - camera < 0.4) return '';
      return [-1, 1]
        .map(side =>
          place(
            fill('M-120 0Q-120 90 0 110Q120 90 120 0Z', '#6E4A24') +
              rect(-130, -22, 260, 26, '#A87A3A', 8) +
              rect(-112, -210, 224, 190, '#1A0A10', 60) +
              disc(0, 60, 15, '#FFD890') +
              shine(0, 60, 120, '#FFC870', 0.3),
            { x: side * 860 * size, y: eye - 330 * size, scale: size },
          ),
        )
        .join('');
    }) +
    fill(`M-230 1400L${-250 * stageAt} ${eye + 560 * stageAt}H${250 * stageAt}L230 1400Z`, '#4A1822') +
    fill(
      `M${-1400 * 0.3} 1400L${-250 * stageAt} ${eye + 560 * stageAt}H${250 * stageAt}L${1400 * 0.3} 1400Z`,
      '#5E1E28',
    );
  // The lamp is drawn with its foot at 0 and its bulb at -376, and the glows share that centre.
  // The wide glows come before the stand, the small one after the bulb, so the stand stays dark
  // while the bulb burns out over its cage.
  const lamp =
    shine(0, -376, 420, '#FFE4A0', 1 * glow) +
    shine(0, -376, 900, '#FFC870', 0.5 * glow) +
    fill('M-70 0L0 -34L70 0Z', '#1E1A20') +
    line('M0 -20V-330', '#1E1A20', 15) +
    times(5, i => line(`M-30 ${-400 + i * 17}Q0 ${-392 + i * 17} 30 ${-400 + i * 17}`, '#6A6A74', 4)) +
    line('M-32 -330L-36 -420Q0 -470 36 -420L32 -330', '#6A6A74', 5) +
    disc(0, -376, 27, '#FFFBE4', 34) +
    shine(0, -376, 130, '#FFF4D0', 0.8 * glow);
  // The stage is drawn around the middle of its front floor and placed on the floor line that the
  // hall has left for it. The rows follow from 7 down to 0, far to near, so that each nearer row
  // covers the one beyond it. The dust comes last, in front of everything.
  const scene =
    hall +
    place(
      rect(-780, -880, 1560, 900, '#2A0E16') +
        rect(-560, -660, 1120, 680, '#1E0A14') +
        shine(0, -330, 720, '#FFC870', 0.5 * glow) +
        (isCinema
          ? rect(-470, -600, 940, 420, '#D8CCB8', 0, { opacity: 0.2 + 0.3 * glow })
          : times(13, i => rect(-540 + i * 84, -660, 40, 600, '#3A1420', 0, { opacity: 0.7 }))) +
        // The boards, and whose shadow is on them.
        fill('M-560 -70H560L700 40H-700Z', '#8A5A34') +
        times(13, i => line(`M${-540 + i * 90} -70L${-675 + i * 112} 40`, '#5E3A22', 5)) +
        disc(0, -20, 330, '#FFE0A0', 46, { opacity: 0.5 * glow }) +
        place(lamp, { y: -16, scale: 0.94 }) +
        [-1, 1]
          .map(
            side =>
              fill(`M${side * 600} -700H${side * 330}Q${side * 470} -400 ${side * 420} 0H${side * 600}Z`, '#A82E3A') +
              times(4, i =>
                line(
                  `M${side * (380 + i * 55)} -690Q${side * (490 + i * 26)} -400 ${side * (446 + i * 36)} -6`,
                  '#6E1A26',
                  15,
                ),
              ) +
              line(`M${side * 430} -340Q${side * 500} -290 ${side * 590} -320`, '#E8B84A', 15),
          )
          .join('') +
        fill(`M-600 -700${times(8, i => `Q${-525 + i * 150} -520 ${-450 + i * 150} -700`)}Z`, '#B8343E') +
        line('M-610 30V-640Q-600 -740 -480 -740H480Q600 -740 610 -640V30', '#C8963E', 44) +
        line('M-610 30V-640Q-600 -740 -480 -740H480Q600 -740 610 -640V30', '#F0C870', 13) +
        disc(0, -752, 62, '#F0C870', 44) +
        rect(-700, 36, 1400, 120, '#3A1C18') +
        times(13, i => disc(-600 + i * 100, 34, 24, '#C8963E', 17)),
      { y: eye + 560 * stageAt, scale: far },
    ) +
    Array.from({ length: 8 }, (_, i) => row(7 - i)).join('') +
    many(34, 8, ({ between, next }) =>
      disc(between(-500, 500) + 20 * sway(time, 1, next()), between(-330, 240), between(1.5, 4), '#FFE8B8', undefined, {
        opacity: 0.4,
      }),
    );
  // The fit to the stage is blended in with t: the film opens at a zoom of 1 and ends at the zoom
  // that fits gives for 600.
  return seen(scene, mix(1, fits(stage, 600), t), 0, 0) + edges(0.72);
}

/**
 * The crack from top to bottom, kept once as text because three things must agree on it: the edge
 * of each half and the glowing line drawn along it.
 */
const CRACK = '-14 -250, 34 -190, -30 -120, 26 -50, -22 20, 40 90, -18 160, 22 250';
/**
 * Clip shapes for the left and the right half, in that order, as worldbreaks pairs them with the
 * sides -1 and 1 by index. Both run along the same crack, so the halves close without a gap while
 * they are together. The corners at -14 and 22 repeat the first and last x of CRACK, which carries
 * the cut straight on to the top and bottom; change them together.
 */
const HALVES = [
  `${polygon(points(`-900 -900, -14 -900, ${CRACK}, 22 900, -900 900`))}`,
  `${polygon(points(`900 -900, -14 -900, ${CRACK}, 22 900, 900 900`))}`,
] as const;

/** She has known for an hour that it would. */
function worldbreaks(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const one = oneIn(told);
  // Any of these words puts a watcher in a cockpit in front of the world. Without one, the planet
  // is alone and in the middle.
  const isPerson = /\b(?:astronaut|woman|man|girl|boy|pilot|captain|she|he|her|his|cosmonaut|somebody|someone)\b/.test(
    told,
  );
  // The crack glows fully by 0.4, and only then do the halves begin to part, so the two never
  // overlap in time.
  const [cracks, apart] = [done(t, 0.16, 0.4), done(t, 0.4, 1)];
  // The colour of hair, a suit or a light is taken out before the search, so that it does not
  // colour the planet. With "a woman with red hair sees the planet split" nothing is left to
  // match, and the planet is the earth. When a name is found, the whole text goes on to globeOf,
  // not the shortened one.
  const named = /\b(?:red|green|purple|orange|mars|saturn|jupiter|moon)\b/.test(
    told.replace(/\b(?:red|green|orange) (?:hair|suit|light)/g, ''),
  )
    ? told
    : 'earth';
  // The globe is drawn once at a fixed 0.5 instead of the time, and the same string goes into both
  // halves, so their surfaces match along the cut.
  const ball = place(globeOf(named, 0.5), { scale: 2.3 });
  // A peak of 1 at t = 0.42, just after the halves start to part. It falls by 9 for each unit of
  // t, so it is 0.28 at t = 0.5 and 0 before about 0.31 and after about 0.53. It drives both the
  // shake and the flash.
  const burst = Math.max(0, 1 - Math.abs(t - 0.42) * 9);
  // Each half is the whole globe under its own clip, moved and turned as one group with its own
  // copy of the glowing edge. That line stands outside the clip, so its full width shows. At the
  // end the left half is 128 to the left and 18 lower, turned by -15, and the right half mirrors
  // it.
  const world =
    shine(0, 0, 560, '#FF8A4A', 0.75 * cracks) +
    shine(0, 0, 200 + 130 * apart, '#FFE0A0', cracks) +
    [-1, 1]
      .map((side, i) =>
        place(
          group({ clip: HALVES[i]! }, ball) +
            (cracks > 0
              ? line(
                  `M${points(CRACK)
                    .map(([x, y]) => `${x} ${y}`)
                    .join('L')}`,
                  '#FFD070',
                  3 + 14 * cracks,
                  { opacity: cracks },
                )
              : ''),
          {
            x: side * 128 * apart,
            y: side * -18 * apart,
            turn: side * 15 * apart,
          },
        ),
      )
      .join('') +
    (cracks > 0.1
      ? line(
          'M26 -50L110 -90L150 -40L212 -66M-22 20L-100 0L-140 60L-206 40M40 90L120 120L150 176',
          '#FFB04A',
          7 * cracks,
          { opacity: cracks * (1 - 0.5 * apart) },
        )
      : '') +
    many(54, 6, ({ between }, i) => {
      const a = between(0, Math.PI * 2);
      // How far a fragment has flown. It starts 60 from the middle and gains 140 to 520 as the
      // halves part: with a draw of 300 and apart at 0.5 it is at 210. Nothing is drawn until
      // apart passes 0.01, so no fragments lie on the whole planet.
      const far = (60 + between(140, 520) * apart) * (apart > 0 ? 1 : 0);
      return apart > 0.01
        ? place(fill('M-14 -9L9 -15L18 6L-4 16Z', i % 3 ? '#5A4A54' : '#FFB860'), {
            x: far * Math.cos(a) * 0.8,
            y: far * Math.sin(a),
            turn: 500 * apart + i * 40,
            scale: between(0.4, 1.6),
          })
        : '';
    });
  const breath = 4 * sway(time, 2);
  // Two short blinks, around t = 0.3 and t = 0.66. The value multiplies the lids, so 0.08 nearly
  // closes the eyes from any opening.
  const blink = [0.3, 0.66].some(at => Math.abs(t - at) < 0.017) ? 0.08 : 1;
  const coat = /\borange suit/.test(told) ? '#D8703A' : SUIT.white;
  // The watcher, with the face at 0, 0. The dark collar ring is drawn before the head and its
  // front arc after it, and the head is clipped at 226 between them, so the neck seems to stand
  // inside the ring. Moving one of the three heights means moving all of them.
  const body = isPerson
    ? place(
        // The seat is higher than she is.
        fill('M-250 900V60Q-250 -200 0 -210Q250 -200 250 60V900Z', '#1E2636') +
          fill('M-216 900V70Q-216 -166 0 -176Q216 -166 216 70V900Z', '#2E3A50') +
          fill('M-330 900Q-330 360 -210 300Q-110 262 -96 216H96Q110 262 210 300Q330 360 330 900Z', coat) +
          fill('M120 276Q330 340 330 900H200Q240 500 120 276Z', SUIT.shade) +
          line('M-150 300L-60 900M150 300L60 900', '#3A4660', 34) +
          disc(0, 224, 118, SUIT.deep, 34) +
          group(
            { clip: 'M-600 -900H600V226H-600Z' },
            visage(one, {
              gaze: [0, 0.25 + 0.2 * done(t, 0.5, 0.8)],
              lids: 0.82 * blink,
              smile: -0.25,
              brow: -0.45 * done(t, 0.4, 0.7),
              iris: '#6A8AA0',
            }),
          ) +
          line('M-116 228A118 34 0 0 0 116 228', '#8A94A8', 24) +
          disc(-60, 420, 11, '#FF5A4A'),
        { x: -200, y: 70 + breath, scale: 0.96 },
      )
    : '';
  // Sky, world, cockpit and watcher, from far to near. The wall of the ship is one path with the
  // window as a second outline inside it. Both outlines run the same way round, so without evenodd
  // the window would be filled in and hide the world.
  const scene =
    sky(['#03040F', '#0A0D28', '#141236']) +
    starlight(150, 460, { time }) +
    place(world, { x: isPerson ? 270 : 0, y: -70, scale: isPerson ? 0.96 : 1.05 }) +
    (isPerson
      ? // The window of a small ship, with its ribs.
        fill(
          'M-1400 -1400H1400V1400H-1400ZM-700 -330Q-690 -390 -620 -396H620Q690 -390 700 -330L760 210H-760Z',
          '#1A2232',
          { fillRule: 'evenodd' },
        ) +
        line('M-700 -330Q-690 -390 -620 -396H620Q690 -390 700 -330L760 210H-760Z', '#4A5872', 20) +
        line('M-260 -396L-290 210', '#2A3448', 28) +
        rect(-1400, 206, 2800, 1000, '#141B28') +
        times(15, i =>
          disc(-770 + i * 110, 250 + (i % 2) * 36, 9, ['#5AC8F0', '#FF6A5A', '#7CE0A0', '#FFD25A'][i % 4]!, 9, {
            opacity: 0.4 + 0.5 * Math.abs(sway(time, 2, i / 7)),
          }),
        ) +
        times(
          4,
          i =>
            rect(330 + (i % 2) * 190, 300 + Math.floor(i / 2) * 80, 160, 60, '#12384A', 8) +
            line(`M${345 + (i % 2) * 190} ${336 + Math.floor(i / 2) * 80}q24 -30 44 0t44 0t40 -8`, '#6AE8FF', 5),
        ) +
        shine(270, -70, 900, '#FF9A5A', 0.18 * cracks)
      : '') +
    body;
  // The zoom stays at 1.04 in a loop, since growing from 1 to 1.24 would jump back at the seam.
  // The shake moves only the scene; the flash, the grain and the dark edges lie still over it. The
  // grain gets a new number for each sixtieth of the film, so its specks do not stay in one
  // pattern.
  return (
    place(
      seen(
        scene,
        fits(stage, 560) * (stage.isLoop ? 1.04 : mix(1, 1.24, time)),
        isPerson ? mix(0, -20, time) : 0,
        isPerson ? mix(0, 6, time) : 0,
      ),
      { x: 5 * burst * Math.sin(time * 300) },
    ) +
    rect(-1400, -1400, 2800, 2800, '#FFF0D0', 0, { opacity: 0.2 * burst }) +
    // An old film is never quite still.
    (/\b(?:grain|grainy|film)\b/.test(told)
      ? many(90, 1 + Math.floor(time * 60), ({ between }) =>
          disc(between(-800, 800), between(-450, 450), between(1, 2.4), '#FFFFFF', undefined, { opacity: 0.14 }),
        )
      : '') +
    edges(0.6)
  );
}

/**
 * A fruit around its own centre. The green one is always there and the red one lies over it with
 * the opacity ripe, so 0 is green, 1 is red, and the values between blend the two. All measures
 * follow r, so it can grow without changing its shape.
 */
const tomato = (r: number, ripe: number) =>
  disc(0, 0, r, '#6AA84A', r * 0.92) +
  disc(0, 0, r, '#E0432E', r * 0.92, { opacity: ripe }) +
  disc(-r * 0.35, -r * 0.35, r * 0.24, '#FFFFFF', r * 0.16, { opacity: 0.7 }) +
  times(5, i =>
    place(fill(`M0 0Q${r * 0.16} ${-r * 0.3} 0 ${-r * 0.6}Q${-r * 0.16} ${-r * 0.3} 0 0Z`, '#2E6E34'), {
      y: -r * 0.82,
      turn: -100 + i * 50,
    }),
  );

/**
 * Drawn in the coordinates of the face and put in the same turned group as it, so it follows each
 * tilt of the head.
 */
const BEARD =
  fill('M-113 6Q-122 130 -62 196Q0 244 62 196Q122 130 113 6Q90 74 44 66Q0 52 -44 66Q-90 74 -113 6Z', '#ECEAE6') +
  fill('M60 190Q122 130 113 6Q104 54 84 64Q90 150 20 220Q44 212 60 190Z', '#C4C4C8') +
  fill('M0 66Q-40 50 -70 88Q-34 100 0 84Q34 100 70 88Q40 50 0 66Z', '#FFFFFF');

/** Whoever has a can in one hand, down to the bench; their face is at 0, 0. */
function gardener(told: string, pours: number, look: number, time: number) {
  // Pours and look both run from 0 to 1: the first lifts and tips the can, the second turns the
  // eyes and the head and widens the smile.
  const own = oneIn(told);
  // Hair is long unless the person is a man or the text speaks of short hair. This replaces
  // whatever isLong came with the person.
  const one = { ...own, isLong: !own.isMan && !/\bshort (?:\w+ )?hair/.test(told) };
  const isOld = /\b(?:old|elderly|grandfather|grandmother)\b/.test(told);
  const isSuited = /\b(?:space ?suit|astronaut|cosmonaut)\b/.test(told);
  // The word for wear must stand before the suit with at most one word between, as in "patched
  // blue space suit". A worn hat does not count.
  const isWorn = /\b(?:worn|old|patched|dirty|torn)\b (?:\w+ )?(?:space ?)?suit/.test(told);
  const [coat, shade] = isSuited
    ? isWorn
      ? ['#DDD6C6', '#ACA292']
      : [SUIT.white, SUIT.shade]
    : ['#4E7A5A', '#345A44'];
  // The hand goes from 300, 400 at rest to 400, 190 when pouring, which is up and towards the
  // plant. The can, the sleeve and the fingers are all placed from it, so they stay together at
  // any value between.
  const hand: Spot = [mix(300, 400, pours), mix(400, 190, pours)];
  const can = place(
    fill('M-70 -40H60L52 70H-60Z', '#3E8AA0') +
      fill('M10 -40H60L52 70H16Z', '#2A6478') +
      line('M54 44L146 -34', '#3E8AA0', 22) +
      fill('M128 -62L172 -30L146 -8Z', '#2A6478') +
      line('M-66 -20Q-130 -10 -62 50M-50 -44Q0 -120 46 -44', '#2A6478', 15),
    { x: hand[0] + 16, y: hand[1] + 60, turn: mix(0, 40, pours) },
  );
  // The order matters at the arm: the can comes first, then a faint shadow, the sleeve, the hand
  // and the fingers, so that the hand closes over the handle. The collar works as in worldbreaks,
  // with its back before the head and its front after it.
  return (
    fill('M-300 900Q-300 370 -190 300Q-110 264 -96 216H96Q110 264 190 300Q300 370 300 900Z', coat) +
    fill('M110 278Q300 350 300 900H180Q220 500 110 278Z', shade) +
    (isSuited
      ? rect(-150, 400, 120, 96, '#C8D0DE', 14) +
        times(3, i => disc(-122 + i * 32, 432, 9, ['#FF5A4A', '#FFD25A', '#7CE0A0'][i]!)) +
        line('M-230 340L-270 440', SUIT.mark, 22)
      : line('M-100 290V900M100 290V900', shade, 26)) +
    // It has been mended more often than it was worn.
    (isWorn
      ? place(
          rect(-44, -34, 88, 68, '#B88A5A', 6) +
            rect(-38, -28, 76, 56, 'none', 4, { stroke: '#F0E0C0', strokeWidth: 4, strokeDasharray: '9 9' }),
          { x: 60, y: 470, turn: -9 },
        ) + place(rect(-60, -13, 120, 26, '#8A94A0', 4), { x: -190, y: 540, turn: 30 })
      : '') +
    (isSuited ? disc(0, 224, 122, SUIT.deep, 34) : '') +
    place(
      group(
        { clip: 'M-600 -900H600V230H-600Z' },
        visage(one, {
          gaze: [0.9, mix(0.5, 0.3, look)],
          lids: Math.abs(time - 0.5) < 0.018 ? 0.1 : 0.86,
          smile: mix(0.2, 0.9, look),
          brow: -0.3,
          isOld,
        }),
      ) + (isOld && one.isMan ? BEARD : ''),
      { turn: mix(3, 7, look) },
    ) +
    (isSuited ? line('M-122 228A122 34 0 0 0 122 228', '#8A94A8', 26) : '') +
    can +
    line(`M200 350Q${mix(250, 300, pours)} ${mix(520, 430, pours)} ${hand[0] - 30} ${hand[1] + 24}`, '#140E18', 88, {
      opacity: 0.18,
    }) +
    line(`M200 350Q${mix(250, 300, pours)} ${mix(520, 430, pours)} ${hand[0] - 30} ${hand[1] + 24}`, coat, 78) +
    rect(hand[0] - 46, hand[1] - 20, 74, 62, isSuited ? SUIT.deep : one.skin, 26) +
    times(3, i => line(`M${hand[0] - 2} ${hand[1] - 8 + i * 18}h22`, isSuited ? '#8A94A8' : one.skin, 15))
  );
}

/** There is one of it, and it gets all the water. */
function tendsplant(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const onMars = /\b(?:mars|red planet|sandstorm|dust storm|storm)\b/.test(told);
  // Seen from the moon, the globe outside is the earth. If the text names the earth itself, or the
  // place is Mars, this does not apply.
  const onMoon = !onMars && /\bmoon\b/.test(told) && !/\bearth\b/.test(told);
  // The plant is a tomato unless another one is named, so "a plant" or "a seedling" gets tomatoes.
  const isTomato = !/\b(?:flower|rose|tree|strawberr\w*|sunflower|orchid|cactus|potato\w*)\b/.test(told);
  // Growth begins at 0.42, well after the first water at 0.2, and goes on a little past the last
  // of it at 0.84.
  const grown = done(t, 0.42, 0.94);
  // Water falls just inside the movement of the can, which tips between 0.12 and 0.22 and goes
  // back between 0.82 and 0.92. If one of these spans changes, the other must follow, or water
  // falls from an upright can.
  const pours = t > 0.2 && t < 0.84;
  const gust = onMars ? 1 : 0;
  const spot = { x: 200, y: 250 };
  const leaf = (turn: number, size: number, tone: string) =>
    place(fill('M0 0Q20 -26 44 -22Q54 -46 82 -40Q100 -30 122 -34Q104 -6 84 -4Q66 16 44 6Q20 14 0 0Z', tone), {
      turn,
      scale: size,
    });
  // The height on the stem for a part from 0 at the foot to 1 at the tip, 60 to 360 before high is
  // applied. Stem, leaves and fruit all use it, so they rise together.
  const stalk = (part: number) => 60 + 300 * part;
  const high = mix(0.74, 1, grown);
  // Each fruit has a side, a part of the stem and a radius. The second is ripe from the start; the
  // others turn red one after another, at 0.46 to 0.66, 0.66 to 0.86 and 0.76 to 0.96. The lowest
  // hangs from 168 when grown, and from about 124 at the start, where high is 0.74. Other plants
  // get one flower at the tip instead.
  const bloom = isTomato
    ? [
        [-56, 0.36, 31],
        [62, 0.5, 36],
        [-40, 0.68, 27],
        [44, 0.82, 22],
      ]
        .map(
          ([x, up, r], i) =>
            line(
              `M0 ${-stalk(up!) * high}Q${x! * 0.7} ${-stalk(up!) * high - 10} ${x} ${-stalk(up!) * high + 24}`,
              '#3E8A42',
              6,
            ) +
            place(tomato(r! * mix(0.7, 1, grown), i === 1 ? 1 : done(t, 0.46 + i * 0.1, 0.66 + i * 0.1)), {
              x: x!,
              y: -stalk(up!) * high + 46,
            }),
        )
        .join('')
    : place(
        times(9, i =>
          place(fill('M0 0Q-26 -44 0 -78Q26 -44 0 0Z', /\bsunflower|\byellow/.test(told) ? '#FFC83A' : '#FF6A7A'), {
            turn: i * 40,
          }),
        ) + disc(0, 0, 26, '#8A4A2A'),
        { y: -stalk(1) * high, scale: mix(0.4, 1, grown) },
      );
  // The stick does not use high, so it keeps its 390 while the plant climbs along it. Each leaf is
  // turned once inside to choose its side and once outside to sway, so it swings about the point
  // where it meets the stem. The pot comes after them and hides their foot.
  const plant =
    line(`M0 0Q${10 * sway(time, 1)} ${-stalk(0.5) * high} ${6 * sway(time, 1)} ${-stalk(1) * high}`, '#3E8A42', 13) +
    line(`M22 4V${-stalk(1) - 30}`, '#C8A060', 7) +
    times(7, i =>
      place(leaf(i % 2 ? -22 : 202, 0.9 - i * 0.05, i % 3 ? '#4EA04A' : '#6ABE5A'), {
        y: -stalk(0.16 + i * 0.13) * high,
        turn: 4 * sway(time, 1, i / 5),
      }),
    ) +
    bloom +
    fill('M-94 -40H94L70 90H-70Z', '#C8683E') +
    fill('M20 -40H94L70 90H30Z', '#94482A') +
    rect(-104, -62, 208, 34, '#DE8452', 8) +
    disc(0, -58, 88, '#4A2A20', 12);
  const view = onMars
    ? sky(['#6A2A22', '#B8502E', '#E08A4E'], -450, 260) +
      times(46, i => {
        // Each streak of sand crosses 3, 4, 5 or 6 times in one film. As these are whole numbers,
        // time 1 finds every streak where time 0 had it, and a loop has no jump. The gusts below
        // keep the same rule with one round of 2800.
        const own = (((i * 0.37) % 1) + time * (3 + (i % 4))) % 1;
        return rect(
          -1200 + 2400 * own,
          -420 + ((i * 83) % 700),
          160 + (i % 5) * 90,
          7 + (i % 4) * 6,
          i % 3 ? '#F0A468' : '#8A3A22',
          8,
          { opacity: 0.42 },
        );
      }) +
      times(5, i => shine(-1200 + ((i * 560 + time * 2800) % 2800), -60 + (i % 3) * 120, 420, '#F0B078', 0.5))
    : sky(['#03040F', '#0A0E2A', '#161440']) +
      starlight(130, 460, { time }) +
      place(globeOf(onMoon ? 'earth' : told, time), {
        x: 470,
        y: -150,
        scale: 2.1,
      });
  const shake = gust * 2 * Math.sin(time * 170);
  // From far to near: the view, the ribs of the glass, the back bench, the lamp with its light,
  // the gardener, the front bench and then the plant. The front bench covers the gardener from 308
  // downwards, and the plant must follow it to stand on top.
  const scene =
    view +
    // Under glass: ribs that meet above, and a wall that is warm inside.
    times(9, i => line(`M${-1000 + i * 250} 330Q${-800 + i * 200} -260 0 -560`, onMars ? '#4A2A26' : '#3A4660', 17)) +
    [-330, -110, 110]
      .map(y => line(`M-1300 ${y + 60}Q0 ${y - 40} 1300 ${y + 60}`, onMars ? '#4A2A26' : '#3A4660', 13))
      .join('') +
    (onMars
      ? many(30, 9, ({ between }) =>
          disc(between(-800, 800), between(-400, 200), between(2, 6), '#F0B078', undefined, { opacity: 0.6 }),
        )
      : '') +
    rect(-1300, 226, 2600, 1200, onMars ? '#5A3A34' : '#4A5670') +
    rect(-1300, 226, 2600, 20, onMars ? '#7E5446' : '#74829E') +
    times(5, i =>
      place(
        rect(-130, 0, 260, 60, '#3E4A5A', 12) +
          times(4, j => fill(`M${-90 + j * 60} 4q-16 -30 0 -46q16 16 0 46Z`, '#5A6A54')),
        { x: -760 + i * 380, y: 240 },
      ),
    ) +
    // A lamp of its own.
    rect(spot.x - 150, -400, 300, 24, '#3A3040', 8) +
    rect(spot.x - 130, -378, 260, 12, '#FFE0F0', 6) +
    fill(`M${spot.x - 130} -366L${spot.x - 330} 420H${spot.x + 330}L${spot.x + 130} -366Z`, '#FFC8E0', {
      opacity: 0.14,
    }) +
    shine(spot.x, 20, 460, '#FFE0B8', 0.5) +
    place(gardener(told, done(t, 0.12, 0.22) * (1 - done(t, 0.82, 0.92)), done(t, 0.62, 0.86), time), {
      x: -240,
      y: -96,
      scale: 0.68,
    }) +
    // The bench is between us.
    rect(-1300, 322, 2600, 900, onMars ? '#6E4A3A' : '#5E6C86') +
    rect(-1300, 308, 2600, 26, onMars ? '#A8745A' : '#94A4C0') +
    times(7, i => rect(-900 + i * 300, 334, 14, 300, '#140E18', 0, { opacity: 0.2 })) +
    disc(spot.x, 334, 120, '#1A1018', 13, { opacity: 0.45 }) +
    place(plant, { x: spot.x, y: 244, scale: 0.98 }) +
    (pours
      ? many(30, 5, ({ between }) => {
          // Six falls in one film, each drop with its own start, and whole again at time 1.
          const own = (time * 6 + between(0, 1)) % 1;
          // Squaring own makes the drop gain speed: halfway through it has gone only a quarter of
          // the way down, from 74 to 105.5 of 200. These points are fixed in the scene and not
          // taken from the can, so moving the gardener, the can or the plant means setting them
          // again.
          return disc(mix(132, 186, own) + between(-10, 10), mix(74, 200, own * own), 6, '#A8E4FF', 11);
        })
      : '');
  return (
    place(seen(scene, fits(stage, 500) * mix(1.02, 1.2, done(t, 0.1, 1)), mix(0, 60, t), mix(0, 20, t)), {
      x: shake,
    }) + edges(0.5)
  );
}

const SAYS_PLANT =
  /\b(?:tomato\w*|plants?|flowers?|rose|sunflower|strawberr\w*|seedling|sprout|cactus|potato\w*|orchid)\b/;

/** Dark skin, red and gold: 400 tall, on one knee as far as `down` says. */
function guard(down: number, i: number) {
  // Kneeling lowers the hip from -196 to -94, and everything above the legs is placed from it.
  const hip: Spot = [0, mix(-196, -94, down)];
  const leg = (foot: Spot, tone: string) => {
    // Thigh and shin are 101 each, 202 together. Standing, the hip is about 198 from either foot,
    // so the legs are almost straight; kneeling brings it to about 127 and 115, and the knees
    // bend. Keep the hip within 202 of both feet, or the legs cannot reach.
    const knee = jointOf(hip, foot, 101, 101, 1);
    return (
      line(`M${hip[0]} ${hip[1]}L${knee[0]} ${knee[1]}`, tone, 38) +
      line(`M${knee[0]} ${knee[1]}L${foot[0]} ${foot[1] - 8}`, '#6A3E2A', 27) +
      line(`M${foot[0] - 4} ${foot[1] - 50}L${foot[0]} ${foot[1] - 14}`, '#E8B84A', 31)
    );
  };
  // The body leans by 9 and the head by 26 more inside it, so a kneeling guard bows by 35 in all.
  // The shield is placed on its own, in front, and sinks without turning.
  return (
    disc(0, 2, 90, '#2A1018', 10, { opacity: 0.4 }) +
    line(`M92 0V-470`, '#5A3424', 10) +
    fill('M92 -540L72 -470H112Z', '#F0D890') +
    leg([mix(-28, -92, down), mix(0, -6, down)], '#7A1E2A') +
    leg([mix(30, 66, down), 0], '#A82E34') +
    place(
      fill('M-60 8Q-66 -120 -48 -136H48Q66 -120 60 8Q0 34 -60 8Z', '#B8343A') +
        fill('M-48 -136H48L36 -92Q0 -70 -36 -92Z', '#E8B84A') +
        rect(-58, -16, 116, 17, '#E8B84A', 6) +
        line('M46 -112L88 -70', '#6A3E2A', 25) +
        disc(90, -68, 15, '#6A3E2A') +
        place(
          disc(0, 0, 33, '#6A3E2A', 39) +
            disc(11, -4, 4, '#140A10', 6) +
            disc(-9, -4, 4, '#140A10', 6) +
            line('M-7 18H9', '#3A1A18', 4) +
            fill('M-36 -8Q-38 -48 0 -50Q38 -48 36 -8Q0 -26 -36 -8Z', '#E8B84A') +
            fill('M-7 -48Q-20 -96 6 -112Q18 -84 9 -48Z', i % 2 ? '#E0503E' : '#F4F0E4'),
          { y: -178 + 16 * down, x: 14 * down, turn: 26 * down },
        ),
      { y: hip[1], turn: 9 * down },
    ) +
    place(
      disc(0, 0, 62, '#7A1E2A', 92) +
        disc(0, 0, 53, '#E0703A', 82) +
        fill('M0 -76L40 0L0 76L-40 0Z', '#F4E0B0') +
        fill('M0 -44L22 0L0 44L-22 0Z', '#2A2436'),
      { x: mix(-62, -34, down), y: mix(-190, -110, down) },
    )
  );
}

/** She comes towards us, 520 tall with her crown, and her cloak behind her. */
function ruler(step: number, isKing: boolean, greets: number) {
  const [skin, shade, gold, pale, deep] = ['#7A4A32', '#5A3424', '#F0B83E', '#FFE492', '#A86E1E'];
  // The hem of the cloak and the panels of the skirt swing with the same sine that lifts the
  // boots. With step at 0 they hang straight and both boots are down.
  const sways = 12 * Math.sin(step);
  const boot = (side: number) => {
    // Only one boot is up at a time, since the sides take opposite signs of the sine: at a quarter
    // turn the boot of side 1 is 20 up and the other on the ground.
    const up = Math.max(0, side * Math.sin(step)) * 20;
    return (
      line(`M${side * 30} -180L${side * 34} ${-34 - up}`, deep, 44) +
      fill(`M${side * 34 - 29} ${-up}V${-46 - up}H${side * 34 + 29}V${-up}Z`, gold)
    );
  };
  // A panel is narrower in place at the belt, at 0.62 of its x, and spreads to x at the hem, where
  // it also swings. The outer panels are drawn before the middle one, which therefore lies on top.
  const panel = (x: number, i: number) =>
    fill(
      `M${x * 0.62 - 19} -258H${x * 0.62 + 19}L${x + 26 + sways * 0.5} ${-92 + Math.abs(x) * 0.24}L${x + sways * 0.5} ${-66 + Math.abs(x) * 0.24}L${x - 26 + sways * 0.5} ${-92 + Math.abs(x) * 0.24}Z`,
      i % 2 ? gold : '#D89A2A',
    ) + line(`M${x * 0.7} -236L${x + sways * 0.4} ${-110 + Math.abs(x) * 0.2}`, pale, 5);
  const arm = (side: number) => {
    // Only the arm of side 1 greets. Its hand goes from -214 by the hip to -424 beside the face,
    // and past halfway the palm moves from below the wrist to above it.
    const up = side > 0 ? greets : 0;
    const [ex, ey, hx, hy] = [side * (104 + 16 * up), mix(-296, -320, up), side * (112 + 34 * up), mix(-214, -424, up)];
    return (
      line(`M${side * 70} -372L${ex} ${ey}`, skin, 30) +
      line(`M${ex} ${ey}L${hx} ${hy}`, side > 0 ? shade : skin, 26) +
      line(`M${mix(ex, hx, 0.2)} ${mix(ey, hy, 0.2)}L${mix(ex, hx, 0.72)} ${mix(ey, hy, 0.72)}`, gold, 33) +
      disc(hx, hy + (up > 0.5 ? -12 : 10), 16, skin, 18)
    );
  };
  return (
    disc(0, 2, 130, '#2A1018', 13, { opacity: 0.45 }) +
    fill(`M-66 -384Q-150 -200 ${-172 + sways} -14Q0 22 ${172 + sways} -14Q150 -200 66 -384Z`, '#6A2A6E') +
    fill(`M-50 -384Q-100 -200 ${-104 + sways} 0H${104 + sways}Q100 -200 50 -384Z`, '#4A1A50') +
    boot(-1) +
    boot(1) +
    [-88, 88, -46, 46, 0].map(panel).join('') +
    arm(-1) +
    arm(1) +
    fill('M-74 -384Q0 -412 74 -384Q78 -300 50 -248H-50Q-78 -300 -74 -384Z', gold) +
    fill('M14 -396Q60 -394 74 -384Q78 -300 50 -248H16Q50 -310 14 -396Z', '#C8861E') +
    line('M-54 -330Q-28 -300 0 -322Q28 -300 54 -330M0 -322V-262', deep, 6) +
    disc(0, -346, 13, '#E0402E') +
    rect(-56, -264, 112, 22, deep, 8) +
    [-1, 1]
      .map(side =>
        times(3, i => disc(side * (78 + i * 8), -384 + i * 17, 35 - i * 5, i % 2 ? '#D89A2A' : gold, 21 - i * 3)),
      )
      .join('') +
    line('M0 -396V-420', skin, 34) +
    times(4, i => line(`M-22 ${-396 - i * 9}Q0 ${-390 - i * 9} 22 ${-396 - i * 9}`, i % 2 ? deep : gold, 8)) +
    (isKing
      ? ''
      : times(6, i =>
          line(
            `M${-40 + (i % 3) * 6 + (i > 2 ? 68 : 0)} -470Q${i > 2 ? 52 : -52} -420 ${i > 2 ? 44 + (i % 3) * 7 : -44 - (i % 3) * 7} -350`,
            '#1E141C',
            11,
          ),
        )) +
    disc(0, -462, 41, skin, 49) +
    fill('M12 -508Q44 -500 41 -460Q36 -420 6 -414Q34 -456 12 -508Z', shade, { opacity: 0.6 }) +
    [-15, 15]
      .map(
        x =>
          disc(x, -462, 8, '#FFFFFF', 6) +
          disc(x, -462, 5, '#1A0E12', 6) +
          line(`M${x - 11} -477Q${x} -483 ${x + 11} -477`, '#1A0E12', 5),
      )
      .join('') +
    line('M0 -456v14', shade, 5) +
    line('M-13 -430Q0 -420 13 -430', isKing ? '#4A2420' : '#A82E3A', 7) +
    (isKing ? fill('M-38 -446Q-34 -404 0 -402Q34 -404 38 -446Q20 -424 0 -426Q-20 -424 -38 -446Z', '#1E141C') : '') +
    disc(0, -508, 42, '#1E141C', 17) +
    times(7, i =>
      place(fill('M-11 0L0 -74L11 0Z', i % 2 ? gold : pale), {
        x: -42 + i * 14,
        y: -506 - 9 * Math.sin((i / 6) * Math.PI),
        turn: -33 + i * 11,
      }),
    ) +
    line('M-46 -502Q0 -524 46 -502', deep, 13) +
    disc(0, -516, 8, '#E0402E')
  );
}

/** Each of them has waited for her, and down they go, row by row. */
function queenlands(time: number, stage: Stage) {
  const { told } = stage;
  // A king is drawn only when no queen, empress or princess is named too; with both in the text,
  // she is the one who comes.
  const isKing = /\b(?:king|emperor|prince)\b/.test(told) && !/\b(?:queen|empress|princess)\b/.test(told);
  const t = turned(time, stage);
  // The door starts to open first, and the walk begins at 0.14, before it is fully open at 0.2.
  // The ruler arrives at 0.66.
  const [opens, comes] = [done(t, 0, 0.2), done(t, 0.14, 0.66)];
  // Coming nearer is a move down from 96 to 320 together with growth from 250 to 500 in height.
  // Both follow comes, so the figure keeps to the ramp as it grows.
  const at = { x: 0, y: mix(96, 320, comes), high: mix(250, 500, comes) };
  const savanna = /\b(?:african?|wakanda|savann\w*|nigerian?|kenya\w*|zulu|nubian?|egypt\w*)\b/.test(told);
  // Three guards on each side of the ramp, at 230, 380 and 530 in row 0 and at 300, 474 and 648 in
  // row 1, which is lower and larger because it is nearer. Those on the right are flipped to face
  // the middle.
  const guards = (row: number) =>
    [-1, 1]
      .map(side =>
        times(3, i => {
          const x = side * (230 + row * 70 + i * (150 + row * 24));
          // The bow runs outwards and then to the next row: the inner guards of row 0 kneel from
          // 0.42 to 0.54, the outer ones of row 1 from 0.58 to 0.7. That is all over before the
          // greeting starts at 0.74.
          const down = done(t, 0.42 + row * 0.1 + i * 0.03, 0.54 + row * 0.1 + i * 0.03);
          return place(guard(down, i), { x, y: 240 + row * 84, scale: (240 + row * 66) / 400, flip: side > 0 });
        }),
      )
      .join('');
  // The lit doorway is always there, and the closed door lies over it and fades as opens grows.
  const ship =
    fill('M-620 -20Q-560 -330 0 -400Q560 -330 620 -20Q300 70 0 76Q-300 70 -620 -20Z', '#3A3248') +
    fill('M-620 -20Q-560 -330 0 -400Q560 -330 620 -20Q300 -90 0 -94Q-300 -90 -620 -20Z', '#5A4E6E') +
    fill('M-330 -290Q-160 -380 0 -400Q160 -380 330 -290Q0 -340 -330 -290Z', '#F0C050') +
    times(11, i =>
      fill(
        `M${-500 + i * 100} ${-60 - 14 * (5 - Math.abs(i - 5))}l50 -34l50 34l-50 34Z`,
        i % 2 ? '#F0C050' : '#D8703A',
      ),
    ) +
    [-1, 1]
      .map(
        side =>
          fill(`M${side * 560} -90L${side * 830} -300L${side * 640} 0Z`, '#F0C050') +
          shine(side * 470, 60, 190, '#7FF0FF', 0.7) +
          disc(side * 470, 50, 70, '#BFF8FF', 17),
      )
      .join('') +
    fill('M-120 70V-110Q-120 -210 0 -216Q120 -210 120 -110V70Z', '#FFE9A8') +
    shine(0, -70, 330, '#FFE4A0', 0.9 * opens) +
    group(
      { opacity: 1 - opens },
      fill('M-120 70V-110Q-120 -210 0 -216Q120 -210 120 -110V70Z', '#2A2436') +
        fill('M0 -170L70 -60L0 50L-70 -60Z', '#F0C050') +
        fill('M0 -120L38 -60L0 0L-38 -60Z', '#D8503E'),
    );
  // Guards of row 0 stand behind the ruler and those of row 1 in front, so the path leads between
  // the rows. The ruler appears only when the door is more than half open. Outside the middle of
  // the walk the step is 0, which keeps the feet and the cloak still before and after it. The ramp
  // grows from the sill at 106 down to 436.
  const scene =
    sky(
      savanna || /\bsunset/.test(told)
        ? ['#4A2A5E', '#D8604A', '#FFB858', '#FFE4A0']
        : ['#3A4A8A', '#A88AB8', '#FFD8B0'],
      -450,
      230,
    ) +
    shine(0, 60, 700, '#FFF0B8', 0.8) +
    (savanna
      ? [-1, 1]
          .map(side =>
            place(
              line('M0 0Q-10 -90 20 -170M8 -100L-60 -180M14 -130L90 -200', '#3A2030', 17) +
                disc(0, -206, 190, '#3A2030', 36) +
                disc(60, -236, 120, '#4A2838', 26),
              { x: side * 700, y: 210, scale: 0.9 },
            ),
          )
          .join('')
      : '') +
    rect(-1300, 196, 2600, 1200, '#B8703E') +
    rect(-1300, 196, 2600, 12, '#E8A860') +
    times(12, i => disc(-880 + ((i * 337) % 1800), 240 + i * 18, 70, '#9A5830', 8, { opacity: 0.6 })) +
    place(ship, { x: 0, y: 40 + 4 * sway(time, 1), scale: 0.92 }) +
    // The ramp, and the light on it.
    fill(`M-104 106H104L${104 + 150 * opens} ${106 + 330 * opens}H${-104 - 150 * opens}Z`, '#5A4E6E') +
    fill(`M-84 106H84L${84 + 120 * opens} ${106 + 330 * opens}H${-84 - 120 * opens}Z`, '#E0503E') +
    line(
      `M-94 106L${-94 - 135 * opens} ${106 + 330 * opens}M94 106L${94 + 135 * opens} ${106 + 330 * opens}`,
      '#F0C050',
      13,
    ) +
    guards(0) +
    (opens > 0.5
      ? disc(at.x, at.y + 3, at.high * 0.24, '#2A1018', 12, { opacity: 0.45 }) +
        place(ruler(comes > 0.03 && comes < 0.97 ? t * 44 : 0, isKing, done(t, 0.74, 0.86)), {
          x: at.x,
          y: at.y,
          scale: at.high / 520,
        }) +
        shine(0, at.y - at.high * 0.6, at.high * 0.9, '#FFE08A', 0.24)
      : '') +
    guards(1) +
    many(30, 5, ({ between, next }) =>
      disc(between(-800, 800), 450 - 900 * ((next() + time) % 1), between(2, 5), '#FFE4A0', undefined, {
        opacity: 0.6,
      }),
    );
  return seen(scene, fits(stage, 600) * mix(1.04, 1.18, done(t, 0.4, 1)), 0, mix(0, 50, done(t, 0.3, 1))) + edges(0.45);
}

/**
 * Each entry holds the patterns that speak for a film, those that rule it out, the words it can
 * show, and its draw function. Where a film draws a new detail, its words belong in shows as well.
 * In ghostlight, "ghost (?!light)" refuses a ghost in the seats but lets "ghost light" through.
 * The satisfies clause checks each entry as a Tableau and still keeps the four names as known
 * keys.
 */
export const hopes = {
  ghostlight: {
    tells: [
      /\b(?:theat(?:re|er)|playhouse|opera house|cinema)\b/,
      /\b(?:empty|abandoned|alone|nobody|no one|old|deserted)\b/,
      /\b(?:stage|lamp|light|aisle|seats|rows?|ghost light)\b/,
    ],
    unless:
      /\b(?:man|woman|girl|boy|actor|actress|dancer|ballerina|ghost (?!light)|danc\w*|piano|sings?|curtain (?:falls|rises|opens)|she|he|cat|monster|burn\w*|someone|somebody)\b/,
    shows:
      'theatre theater playhouse opera house cinema empty abandoned deserted old night dark camera go move glide fly from back row down along aisle to stage lamp bulb light leave on single one last ghost seat red velvet curtain alone nobody slow slowly forward toward towards shine burn still dust',
    draw: ghostlight,
  },
  worldbreaks: {
    tells: [
      /\b(?:planet|earth|world|moon|mars)\b/,
      /\b(?:break\w*|split\w*|crack\w*|shatter\w*|explod\w*|fall(?:s|ing)? apart|tears? apart|in half|destroy\w*|blows? up)\b/,
    ],
    unless:
      /\b(?:glass|egg|ice|heart|city|street|superhero|fist|punch\w*|dragon|giant|robot|meteor|asteroid|ground cracks|wave|hero|sky (?:cracks|shatters|breaks))\b/,
    shows: `${WORN} astronaut cosmonaut pilot captain woman man girl boy she he alone cockpit ship spaceship small window behind in out blue green red planet earth world moon mars break split crack shatter explode fall apart tear half two piece destroy blow up turn round around sit seat watch see cold light film grain grainy push-in push zoom space star slow silent silence dust debris end`,
    draw: worldbreaks,
  },
  tendsplant: {
    tells: [
      SAYS_PLANT,
      /\bwater(?:s|ed|ing)?\b|\btend\w*|\bcares? for\b/,
      /\b(?:greenhouse|glass ?house|space ?station|station|spaceship|space ?ship|dome|mars|moon base|orbit|spacesuit|window)\b/,
    ],
    unless: /\b(?:robot|android|balcony|garden|dog|cat|alien|dies|dead|monster|tree|sapling|rain|princess|kitchen)\b/,
    shows:
      'greenhouse glasshouse glass dome mars moon base red planet space station spaceship ship old elderly young man woman astronaut cosmonaut lady girl boy gardener scientist grandfather farmer worn spacesuit suit water tend care tomato plant flower rose sunflower strawberry seedling sprout cactus potato orchid one last only small little outside sandstorm storm sand dust wind window behind earth saturn jupiter star grow pot can hope alone inside',
    draw: tendsplant,
  },
  queenlands: {
    tells: [
      /\b(?:queen|empress|princess|king|emperor)\b/,
      /\b(?:spaceship|space ?ship|starship|spacecraft|ship)\b/,
      /\b(?:kneel\w*|bows?|bow(?:ed|ing)|comes?|steps?|walks?|lands?|leav\w*|exits?)\b/,
    ],
    unless:
      /\b(?:pirates?|sail\w*|sea|ocean|harbou?r|deck|titanic|fight\w*|battle|attack\w*|kiss\w*|inside|cockpit|dragon|robot|explod\w*|alien queen|two queens)\b/,
    shows:
      'african queen empress princess king emperor gold golden armour armor crown come step walk land leave exit out down of spaceship ship starship spacecraft soldier guard warrior army people all kneel bow before ramp savanna sunset epic proud light door open afrofuturism afrofuturist',
    draw: queenlands,
  },
} satisfies Record<string, Tableau>;
