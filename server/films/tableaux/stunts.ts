/*
 * Draws a car or motorcycle jumping a gap, and a train that either rolls through the land or goes
 * over a broken edge. Words in the wish choose vehicle, colour, weather and outcome, and
 * everything else follows from the time, so nothing is remembered between frames. In the jump the
 * vehicle crosses the scene and the view goes after it. The rolling train stays where it is while
 * the land slides past at several speeds; in the accident the land stands still and the cars move.
 * Vehicles are drawn with their wheels at height zero, facing right, and placed afterwards.
 */
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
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
  starlight,
  sway,
  type Tableau,
  times,
} from './kit';

/** Vehicles that leave the ground, or the rails, and one that goes on for ever. */

const PAINTS: readonly (readonly [RegExp, readonly [string, string]])[] = [
  [/\bred\b/, ['#D03A34', '#8E2220']],
  [/\byellow\b/, ['#F2BE2E', '#B8861A']],
  [/\bblue\b/, ['#3A6EC0', '#244A8A']],
  [/\bgreen\b/, ['#3E8A5A', '#24603C']],
  [/\bblack\b/, ['#30323E', '#181A22']],
  [/\bwhite\b/, ['#F0F2F4', '#B0B8C0']],
];
/**
 * Returns the body colour and its darker shade. The order of the table decides and not that of the
 * wish, so with both "blue" and "red" in it the answer is red, which is also what comes when no
 * colour is named.
 */
const paintOf = (told: string) => PAINTS.find(([word]) => word.test(told))?.[1] ?? (['#D03A34', '#8E2220'] as const);

/**
 * Lifted by its own radius, so that a wheel of any size touches the ground at zero. Without the
 * cross on the hub the turning couldn't be seen.
 */
const wheel = (x: number, r: number, turn: number) =>
  place(
    disc(0, 0, r, '#16161C') +
      disc(0, 0, r * 0.6, '#B8C0C8') +
      line(`M0 ${-r * 0.5}V${r * 0.5}M${-r * 0.5} 0H${r * 0.5}`, '#5A626C', r * 0.14),
    { x, y: -r, turn },
  );

/**
 * The pale lamp at the right is the front. Everything stands above zero, so whoever places a car
 * gives the height of the road and not of its middle.
 */
export const car = (told: string, turn: number) => {
  const [paint, shade] = paintOf(told);
  return (
    fill(
      'M-250 -60Q-262 -120 -220 -134L-130 -146Q-80 -226 0 -230H60Q120 -228 168 -150L240 -132Q270 -116 262 -60Z',
      paint,
    ) +
    fill('M-250 -60L-254 -84H264L262 -60Z', shade) +
    fill('M-104 -150Q-64 -208 -4 -210V-150ZM14 -210H56Q100 -206 138 -150H14Z', '#24344A') +
    rect(232, -122, 30, 24, '#FFF6C8', 8) +
    rect(-256, -124, 24, 26, '#FF4A3A', 6) +
    wheel(-158, 46, turn) +
    wheel(166, 46, turn)
  );
};
/**
 * The rider comes as a finished drawing and is painted last, over frame and saddle. Being inside
 * the bike's own group, he tilts and shrinks together with it.
 */
export const bike = (told: string, turn: number, rider: string) => {
  const [paint, shade] = paintOf(told);
  return (
    wheel(-130, 64, turn) +
    wheel(146, 64, turn) +
    line('M-130 -64L-20 -110L60 -70L-130 -64M60 -70L112 -200M146 -64L104 -210L70 -214', '#4A5462', 15) +
    fill('M-60 -150Q0 -190 90 -170L100 -120Q30 -90 -40 -110Z', paint) +
    fill('M-60 -150L-170 -170L-60 -118Z', shade) +
    rect(-40, -110, 90, 54, '#39424E', 10) +
    rider
  );
};

/** From one edge to the other, with nothing below. */
function leap(time: number, stage: Stage) {
  const { told } = stage;
  const isBike = /\bmotor ?(?:cycle|bike)|\bbiker|\bdirt ?bike|\bbmx|\bbike\b/.test(told);
  const isBridge = /\bbridge/.test(told);
  const isFalling = /\bcollaps|\bcrumbl|\bbreak/.test(told);
  const isNight = /\bnight/.test(told);
  // Desert is what remains when the wish has no bridge, snow, bus or city; it also colours the
  // dust.
  const isDesert = !isBridge && !/\bsnow|\bbus|\bcity/.test(told);
  // Three stretches share the film: the run-up until 0.28, the flight until 0.78 and the drive
  // away. The same two moments stand in x, y, tilt and the dust below, so they have to be changed
  // together.
  const fly = within(time, 0.28, 0.78);
  const run = within(time, 0, 0.28);
  const away = within(time, 0.78, 1);
  // The stretches meet at -420 and 470, so there is no jump from one to the next. The edges are at
  // -330 and 390, which puts take-off and landing on firm ground.
  const x = time < 0.28 ? mix(-1150, -420, run ** 1.2) : time < 0.78 ? mix(-420, 470, fly) : mix(470, 1000, away);
  // The product 4 * fly * (1 - fly) is 0 at both ends and 1 in the middle, so a car rises 270 and
  // a bike 210. At its highest the car is at 108 - 270 = -162. The last part adds a bump of up to
  // 42 around take-off, gone a twelfth of the film before and after, which carries the wheels up
  // the ramp.
  const y =
    108 -
    (time >= 0.28 && time < 0.78 ? (isBike ? 210 : 270) * 4 * fly * (1 - fly) : 0) -
    42 * Math.max(0, 1 - Math.abs(time - 0.28) * 12);
  // Less than zero lifts the nose. It comes up at the end of the ramp, sinks from -22 to 20 in
  // flight, and is level again after a quarter of the drive away.
  const tilt =
    time < 0.28 ? -8 * within(time, 0.2, 0.28) : time < 0.78 ? mix(-22, 20, fly) : mix(10, 0, Math.min(1, away * 4));
  const spin = time * 2600;
  // Asked for only with a bike; in a car nobody is drawn.
  const rider = isBike ? stage.player('rider', { x: -22, y: -60, high: 360, look: 'rides' }) : '';
  const vehicle = place(isBike ? bike(told, spin, rider) : car(told, spin), {
    x,
    y,
    turn: tilt,
    scale: isBike ? 0.86 : 0.8,
  });
  // Nine slabs, 90 apart and 104 wide, so they overlap and close the gap until they fall. They go
  // from left to right, each 0.045 after the one before. The first starts at 0.06, the last at
  // 0.42 while the vehicle is in the air. Squaring makes them gain speed.
  const crumbs = isFalling
    ? times(9, i => {
        const own = within(time, 0.06 + i * 0.045, 0.5 + i * 0.045);
        return place(rect(-52, 0, 104, 60, i % 2 ? '#6A626A' : '#7A727A', 4), {
          x: -360 + i * 90,
          y: 112 + 900 * own * own,
          turn: (i % 2 ? 1 : -1) * 90 * own,
        });
      })
    : '';
  // Lives for 0.3 of the film from the given moment, spreading and growing paler, and is empty
  // before and after. One cloud belongs to take-off; the one for the landing at 0.78 still hangs
  // there when the film ends.
  const dust = (px: number, at: number) =>
    many(18, px + 900, ({ between }) => {
      const own = within(time, at, at + 0.3);
      return own > 0 && own < 1
        ? disc(
            px + between(-1, 1) * 230 * own,
            100 - between(0, 110) * own,
            between(18, 56) * (0.4 + own),
            isDesert ? '#E8C49A' : '#D8D4D0',
            undefined,
            { opacity: 0.8 * (1 - own) },
          )
        : '';
    });
  // The bridge is asked first, then the desert, and the cool grey is left for snow, city and
  // buses.
  const [rock, shade, top] = isBridge
    ? ['#6E6670', '#544C58', '#8A828C']
    : isDesert
      ? ['#B8663E', '#8E4A2E', '#D88A52']
      : ['#5E6A7A', '#46505E', '#8A96A6'];
  // They stand down in the gap and are painted before the two edges, so the rock covers whatever
  // reaches beyond it.
  const buses = /\bbus/.test(told)
    ? times(5, i =>
        place(
          rect(-70, -170, 140, 150, ['#F2BE2E', '#E8A82A'][i % 2]!, 14) +
            rect(-56, -150, 112, 52, '#24344A', 6) +
            disc(-36, -16, 20, '#16161C') +
            disc(36, -16, 20, '#16161C'),
          { x: -290 + i * 150, y: 330 },
        ),
      )
    : '';
  // From far to near: sky, hills or houses, the depth, buses, the edges, then slabs, dust and the
  // vehicle over everything. The rock has to come after the floor of the gap, or the floor would
  // hide the cliffs.
  const scene =
    sky(
      isNight
        ? ['#0A1030', '#24306A', '#5A4A7A']
        : isDesert
          ? ['#4A8AC4', '#F0B484', '#FFE0B0']
          : ['#4A94D0', '#A8D4EC', '#F0F0E4'],
      -450,
      260,
    ) +
    shine(380, -60, 460, '#FFF4D0', 0.8) +
    (isBridge
      ? times(16, i => rect(-1100 + i * 140, 60 - ((i * 73) % 200), 110, 500, isNight ? '#1A2248' : '#8E9CB4'))
      : fill(
          'M-1300 200L-900 60L-820 60L-760 150L-300 160L-200 20L-80 20L-20 140L420 150L520 40L640 40L700 150L1300 130V600H-1300Z',
          isDesert ? '#D89A72' : '#9AA8BA',
        )) +
    (isBridge
      ? rect(-1300, 330, 2600, 900, isNight ? '#122248' : '#3A7AA0')
      : rect(-1300, 400, 2600, 900, isDesert ? '#7A4430' : '#39424E')) +
    buses +
    // Two edges, and air.
    fill(`M-1300 100H-330L${isBridge ? '-330 150L-1300 160' : '-380 330L-350 900H-1300'}Z`, rock) +
    fill(`M1300 100H390L${isBridge ? '390 150L1300 160' : '430 330L400 900H1300'}Z`, rock) +
    (isBridge
      ? [-900, -520, 560, 960]
          .map(px => rect(px, 140, 60, 900, shade) + line(`M${px + 30} 100V-330`, shade, 26))
          .join('')
      : fill('M-330 100L-380 330L-350 900H-470L-430 300ZM390 100L430 330L400 900H520L480 300Z', shade)) +
    rect(-1300, 92, 970, 22, top) +
    rect(390, 92, 970, 22, top) +
    fill('M-500 94L-330 40V94Z', top) +
    crumbs +
    dust(-380, 0.26) +
    dust(480, 0.78) +
    vehicle;
  // The view moves just 440 while the vehicle covers more than 2000, so it drives into the
  // picture, passes the middle and leaves on the other side.
  const follow = mix(-220, 220, done(time, 0.15, 0.85));
  // Goes up with three tenths of the height: when a car is 270 above the road, the view is at -20
  // - 81 = -101.
  return seen(scene, 1.2, follow, -20 + (y - 108) * 0.3) + edges(0.45);
}

/**
 * An old wagon is painted all over, a modern one is pale with a coloured band. Heads show only
 * behind lit windows, where wagon and window number add up to a multiple of three: wagon 1 has one
 * at window 2, wagon 2 at windows 1 and 4. The stub at the right end reaches to the next car.
 */
const wagon = (i: number, isSteam: boolean, told: string, lit: boolean) => {
  const [paint, shade] = paintOf(told);
  return (
    rect(-200, -210, 400, 170, isSteam ? paint : '#E8ECF0', isSteam ? 12 : 20) +
    rect(-200, -80, 400, 40, isSteam ? shade : paint, 4) +
    rect(-206, -226, 412, 26, isSteam ? '#3A2E34' : '#B8C0C8', 12) +
    times(
      5,
      j =>
        rect(-170 + j * 72, -180, 50, 66, lit ? '#FFD98A' : '#BFE0EE', 8) +
        (lit && (i + j) % 3 === 0 ? disc(-145 + j * 72, -138, 15, '#4A3440') : ''),
    ) +
    (lit ? shine(0, -140, 260, '#FFD080', 0.3) : '') +
    [-130, 130].map(x => disc(x - 34, -22, 24, '#1E1A20') + disc(x + 34, -22, 24, '#1E1A20')).join('') +
    rect(196, -90, 30, 12, '#1E1A20')
  );
};
/**
 * The turn is in degrees and moves both the spokes and the rod that joins the wheels. The rod's
 * ends circle at 24 around the outer wheels' middles, always at the same height, so it stays
 * level: at 90 it lies 24 below them.
 */
const engine = (told: string, turn: number, lit: boolean) => {
  const [paint, shade] = paintOf(told);
  return (
    rect(-220, -260, 170, 220, paint, 10) +
    rect(-236, -284, 200, 30, '#2E2630', 10) +
    rect(-190, -230, 96, 74, lit ? '#FFD98A' : '#BFE0EE', 8) +
    fill('M-60 -190H170Q206 -186 206 -130Q206 -76 170 -70H-60Z', shade) +
    rect(-60, -190, 230, 30, paint, 14) +
    rect(110, -280, 50, 100, '#2E2630', 6) +
    rect(98, -292, 74, 22, '#2E2630', 6) +
    disc(20, -196, 30, '#E8C05A', 26) +
    rect(-230, -70, 450, 24, '#2E2630', 6) +
    fill('M210 -70L280 -6H196Z', '#8E2220') +
    disc(212, -128, 19, '#FFF6C8') +
    (lit ? shine(212, -128, 210, '#FFF0B8', 0.9) : '') +
    [-160, -20, 110]
      .map(x =>
        place(
          disc(0, 0, 46, '#1E1A20') +
            disc(0, 0, 34, '#C8343A') +
            times(6, i => place(rect(-4, -32, 8, 32, '#1E1A20'), { turn: i * 60 })),
          { x, y: -44, turn },
        ),
      )
      .join('') +
    line(
      `M${-160 + 24 * Math.cos((turn * Math.PI) / 180)} ${-44 + 24 * Math.sin((turn * Math.PI) / 180)}H${110 + 24 * Math.cos((turn * Math.PI) / 180)}`,
      '#C8D0D8',
      13,
    )
  );
};

/** Through the land, with everybody at the windows. */
function train(time: number, stage: Stage) {
  const { told } = stage;
  const isSnowy = /\bsnow|\bwinter|\bchristmas|\balps/.test(told);
  const isNight = /\bnight|\bmoon|\bstars/.test(told);
  const isEvening = /\bsunset|\bevening|\bdusk|\bdawn|\bsunrise/.test(told);
  // Steam unless the wish sounds modern. This decides about the engine, the look of the wagons and
  // the smoke.
  const isSteam = !/\bmodern|\bbullet|\bexpress|\bhigh-?speed|\bmetro|\bsubway/.test(told);
  const isViaduct = /\bbridge|\bviaduct|\bvalley|\bcanyon/.test(told);
  const falls = /\bderail|\boff the rails|\bfalls?\b|\bcollaps|\bcrash|\bplunge/.test(told);
  // The way travelled so far. Scenery and wheels both take it from here, so a faster train needs
  // just this number changed.
  const gone = time * 1560;
  const lit = isNight || isEvening || isSnowy;
  // Slides a row of equal steps to the left and puts whatever leaves on that side back on the
  // right. A low speed looks far away: the mountains have 0.06, the trees in front 1.5.
  const passing = (speed: number, step: number, count: number, draw: (i: number) => string, y: number, size = 1) =>
    times(count, i => {
      const span = step * count;
      // The remainder of a negative number is negative in JavaScript, so the span is added and the
      // remainder taken again. With steps of 330 and nine piers the span is 2970; after 1560 the
      // first pier has gone from -1485 to -75. The span must be wider than the view, or things
      // would vanish in sight.
      const x = ((((i * step - gone * speed) % span) + span) % span) - span / 2;
      return place(draw(i), { x, y, scale: size });
    });
  // Three tiers on a trunk, each higher and narrower than the last, with the root at zero. The
  // index picks the green and goes with the tree when it wraps round, so no tree changes colour on
  // its way.
  const fir = (i: number) =>
    rect(-10, -40, 20, 46, '#4A342E') +
    times(
      3,
      j =>
        fill(
          `M${-78 + j * 18} ${-30 - j * 72}L0 ${-160 - j * 72}L${78 - j * 18} ${-30 - j * 72}Z`,
          isNight ? '#16302E' : i % 2 ? '#2E5E4A' : '#386A52',
        ) +
        (isSnowy
          ? fill(
              `M${-38 + j * 8} ${-96 - j * 72}L0 ${-160 - j * 72}L${38 - j * 8} ${-96 - j * 72}L6 ${-108 - j * 72}Z`,
              '#F6FAFF',
            )
          : ''),
    );
  const ground = isNight ? (isSnowy ? '#5A6A9A' : '#1E2E3A') : isSnowy ? '#EEF2FA' : '#7AA24E';
  // The first is the front one and the others follow 425 behind each other, the length of a wagon
  // with its coupling.
  const cars = [0, 1, 2, 3].map(i => {
    // One after the other follows over the edge.
    const own = falls ? within(time, 0.34 + i * 0.13, 0.72 + i * 0.13) : 0;
    // Since the land doesn't move in an accident, the train has to: its front goes from 140 to 630
    // by the time 0.625. Each car then waits 0.13 longer than the one ahead before it falls, and
    // the fourth is still falling at the end.
    const x = 470 - i * 425 + (falls ? mix(-330, 160, Math.min(1, time * 1.6)) : 0);
    const drawing = i === 0 && isSteam ? engine(told, gone * 0.9, lit) : wagon(i, isSteam, told, lit);
    // Drops with the square of its own time, so slowly at first, while the nose goes down as far
    // as 76. The small bounce stays within a few steps of the rail.
    return place(drawing, {
      x: x + 220 * own,
      y: 232 + 3 * Math.abs(sway(time, 12, i / 4)) + 900 * own * own,
      turn: 76 * own,
    });
  });
  const smoke = isSteam
    ? many(34, 7, ({ between }, i) => {
        // Each puff lives four times in the film, and the 34 are spread evenly over one life. It
        // starts at 600 and -60, just over the chimney, and is fully clear at the end, so its leap
        // back can't be seen.
        const own = (time * 4 + i / 34) % 1;
        return disc(
          600 - 1300 * own,
          -60 - 190 * own ** 0.6 + between(-20, 20),
          between(26, 50) + 110 * own,
          isNight ? '#8A94B4' : '#FFFFFF',
          undefined,
          { opacity: 0.75 * (1 - own) },
        );
      })
    : '';
  // Where the train falls, the rails end at 290 and begin again at 760, and the piers get speed 0
  // so that the break stays in its place. Water lies below both a viaduct and a fall; otherwise
  // there is ground with sleepers sliding by. Near trees come after the cars and pass in front of
  // them.
  const scene =
    sky(
      isNight
        ? ['#0A1030', '#1E2C5E', '#4A5A8E']
        : isEvening
          ? ['#5A4080', '#E07A7A', '#FFC88A']
          : isSnowy
            ? ['#8AA8CC', '#C8D8EA', '#F6F0EC']
            : ['#4A94D0', '#A8D8EE', '#F4F4E4'],
      -450,
      220,
    ) +
    (isNight ? starlight(80, 0) + disc(-480, -280, 58, '#F8F0D0') : shine(420, -60, 420, '#FFF8E0', 0.8)) +
    passing(
      0.06,
      520,
      6,
      i =>
        fill(`M-420 0L-60 ${-330 - (i % 3) * 60}L60 ${-250 - (i % 2) * 50}L420 0Z`, isNight ? '#2E3E6E' : '#8AA0BC') +
        fill(
          `M-150 ${-248 - (i % 3) * 45}L-60 ${-330 - (i % 3) * 60}L40 ${-262 - (i % 2) * 46}L-30 ${-230}L-80 ${-262}Z`,
          isNight ? '#9AA8D0' : '#FFFFFF',
        ),
      170,
    ) +
    fill('M-1300 150Q-700 110 0 150T1300 140V900H-1300Z', isNight ? '#24385A' : isSnowy ? '#D4DEEE' : '#A8C47A') +
    passing(0.3, 210, 14, fir, 190, 0.6) +
    smoke +
    (isViaduct || falls
      ? rect(-1300, 330, 2600, 1200, isNight ? '#14223E' : '#3A7A9A') +
        passing(
          falls ? 0 : 1,
          330,
          9,
          () =>
            rect(-36, 20, 72, 900, isNight ? '#3A4260' : '#A89A8E') +
            fill('M-165 20H165V60Q120 60 100 160H36V20H-36V160H-100Q-120 60 -165 60Z', isNight ? '#3A4260' : '#A89A8E'),
          236,
        )
      : rect(-1300, 250, 2600, 1200, ground) + passing(1, 74, 40, () => rect(-24, 0, 48, 14, '#5A4034', 3), 248)) +
    (falls
      ? fill('M-1300 232H290L330 262H-1300Z', '#6A6068') + fill('M1300 232H760L720 262H1300Z', '#6A6068')
      : rect(-1300, 236, 2600, 10, '#8A929C')) +
    cars.join('') +
    (falls
      ? many(40, 4, ({ between }) => {
          // The splash waits until 0.55, when the first car is well on its way down, and is
          // invisible before. The drops rise and sink again, highest at half of their time, and
          // spread around 560, inside the break.
          const own = within(time, 0.55, 1);
          return disc(
            560 + between(-1, 1) * 420 * own,
            400 - between(0, 330) * own * (1 - own) * 3,
            between(10, 50),
            '#E8F4F8',
            undefined,
            { opacity: own > 0 ? 0.9 * (1 - own * 0.5) : 0 },
          );
        })
      : passing(1.5, 620, 5, fir, 470, 1.5)) +
    (isSnowy
      ? many(130, 9, ({ between }) => {
          // The number of falls is rounded to 1, 2 or 3, so a flake ends where it began. With a
          // fraction the snow would jump when the film starts again.
          const own = (time * Math.round(between(1, 3)) + between(0, 1)) % 1;
          return disc(between(-900, 1200) - 420 * own, -470 + 960 * own, between(2, 8), '#FFFFFF');
        })
      : '');
  return seen(scene, falls ? mix(1, 1.08, time) : 1.02, falls ? 60 : 0, 20) + edges(0.45);
}

/**
 * Shared by both entries below, which put their own words after it with a space between.
 */
const LAND =
  'snow winter night moon star sunset evening dawn morning mountain valley forest tree landscape countryside country sea river water canyon bridge viaduct steam smoke desert sky cloud window field rock road city';

/**
 * The train has no players, because its passengers are mere discs in the windows, and its refusals
 * leave out wishes about people in or around it.
 */
export const stunts = {
  leap: {
    tells: [
      /\b(?:cars?|motor ?cycles?|motor ?bikes?|bikers?|dirt ?bikes?|truck|taxi)\b/,
      /\bjump\w*|\bleap\w*|\bflies over/,
      /\b(?:canyon|gap|gorge|bridge|ravine|buses|ramp|cliff|river)\b/,
    ],
    unless: /\b(?:into|off the cliff|horse|dog|train|helicopter|man jumps|woman jumps|two cars)\b/,
    shows: `${LAND} car motorcycle motorbike bike biker dirtbike truck taxi jump leap fly row line gap gorge ravine bus ramp cliff collapse crumble break last slow motion side stunt driver rider make land race`,
    // Describes a rider for every wish, also one with a car, though the drawing asks for one on a
    // bike alone. The look must stay rides, the name it is asked for by.
    players: told => ({
      rider: {
        told: /\bwoman|\bgirl|\bshe\b/.test(told)
          ? 'a woman with black hair in a leather jacket'
          : 'a man with black hair in a leather jacket',
        looks: { rides: { pose: 'ride' } },
      },
    }),
    draw: leap,
  },
  train: {
    tells: [
      /\btrain\b|\blocomotive\b|\borient express\b/,
      /\b(?:go\w*|driv\w*|rid\w*|travel\w*|pass\w*|through|cross\w*|derail\w*|falls?|off the rails|run\w*|mov\w*|loop|steam\w*|speed\w*)\b/,
    ],
    unless:
      /\b(?:window|compartment|model|station|platform|door|inside|man|woman|girl|boy|he|she|ninja|fight\w*|dining|wave|waving|roof|robber\w*|horses?|tunnel entrance|soldiers?|tracks? in|toy|passengers|people|dead|hit\w*|car|waits?|on top)\b/,
    shows: `${LAND} train locomotive wagon engine steam go drive ride travel pass cross derail fall rail track run move speed off plunge crash red old`,
    draw: train,
  },
} satisfies Record<string, Tableau>;
