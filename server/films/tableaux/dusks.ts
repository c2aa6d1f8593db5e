/*
 * Draws three scenes of lights in the sky as SVG strings: a line of camels in the desert, an
 * eclipse over a castle, and a shivering star in a hat and scarf. In each, words of the wish
 * choose the variant, a few progress values are taken from the time, and the layers are joined
 * from back to front. What repeats moves by whole periods over the time, so that its end meets its
 * beginning. The eclipse has two players only if the wish speaks of a pair, and the same pattern
 * decides that for the casting and for the drawing.
 */
import { circle } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Player,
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

/** Lights in the sky, and who goes, waits or freezes below them: a caravan, an eclipse, a star that is cold. */

const STARS = (time: number, count = 70, down = 100) =>
  starlight(count, down, { seed: 12, time, top: -780, wide: 1000 });

/**
 * Each hour has the same five entries, so the desert can be painted without asking which hour it
 * is. The exception is night, which is told by comparing with this very object.
 */
const HOURS = {
  dawn: { sky: ['#4A4E86', '#D88A8E', '#FFD9A0'], sun: '#FFF2C8', far: '#C88A7A', near: '#E0A070', dark: '#A8643E' },
  sunset: { sky: ['#52265E', '#D8504A', '#FFB050'], sun: '#FFE7A0', far: '#B0503E', near: '#D8743A', dark: '#8A3A2E' },
  day: { sky: ['#3E9AD0', '#9AD4E8', '#F4E8C0'], sun: '#FFFDE8', far: '#E8B870', near: '#F0C47A', dark: '#C88E4A' },
  night: { sky: ['#0A1030', '#1E2C60', '#4A5690'], sun: '#F0F0E0', far: '#34406E', near: '#46507E', dark: '#222C54' },
};
/**
 * The first match wins, so night goes before dawn and dawn before day. "a hot night" is night, and
 * a wish without any hour gets the sunset.
 */
const hourIn = (told: string) =>
  /\b(?:night|moon\w*|stars?|starry|midnight)\b/.test(told)
    ? HOURS.night
    : /\b(?:dawn|sunrise|morning)\b/.test(told)
      ? HOURS.dawn
      : /\b(?:day|noon|hot|midday|heat)\b/.test(told)
        ? HOURS.day
        : HOURS.sunset;

/** Land that comes back to where it was after each `long`, so that it can go by without a cut. */
function dunes(y: number, high: number, long: number, gone: number, colour: string) {
  // Goes left by a share of one wave and then starts again. Adding 1 keeps the share from being
  // negative. With a wave of 900 and 0.25 gone the land starts at -1625.
  const from = -1400 - long * (((gone % 1) + 1) % 1);
  // One piece goes 0.56 and then 0.44 of the length, and half the height up and down again, so it
  // ends level and the next fits on. The extra piece covers the shift: five waves of 900 from
  // -2300 still reach 2200.
  const waves = times(
    Math.ceil(3000 / long) + 1,
    () => `q${long * 0.34} ${-high * 1.5} ${long * 0.56} ${-high * 0.5}t${long * 0.44} ${high * 0.5}`,
  );
  // Runs down to 1400 and back to its own start, so the land is filled far below its crest.
  return fill(`M${from} ${y}${waves}V1400H${from}Z`, colour);
}

const WOOL = '#B07A44';
/**
 * The darker wool is for the legs on the far side, the tail and small marks on the head, which
 * keeps the far legs apart from the near ones.
 */
const DEEP = '#8A5A30';

/** Some 350 high; its feet stand on 0, 0 by turns, and it goes to the right. */
function camel(step: number, load: string, cloth: string) {
  // Draws one leg from hip to knee to foot. The shift is in parts of a full step, so 0.5 makes a
  // leg do the opposite of one with 0.
  const leg = (x: number, ahead: number, colour: string) => {
    // Swings the foot forward and back, once for each whole step.
    const turn = Math.sin((step + ahead) * Math.PI * 2);
    // Above zero only while the foot travels forward, since the cosine is the rate at which the
    // sine changes. The foot is therefore raised on its way forward and stays down on its way
    // back.
    const lift = Math.max(0, Math.cos((step + ahead) * Math.PI * 2));
    // The knee goes less far than the foot, 15 against 36, but bends forward as the foot is
    // raised. At step 0 it is 14 in front of the hip and 98 up.
    const [kx, ky] = [x + 15 * turn + 14 * lift, -88 - 10 * lift];
    // At step 0 the foot passes below the hip, raised to -29. At 0.25 it is 36 in front and down
    // at -7.
    const [fx, fy] = [x + 36 * turn, -7 - 22 * lift];
    return (
      line(`M${x} -178L${kx} ${ky}`, colour, 27) +
      line(`M${kx} ${ky}L${fx} ${fy}`, colour, 17) +
      disc(fx + 6, fy + 2, 17, colour, 8)
    );
  };
  // Two nods to each step, one for either pair of legs. The neck and head move with it, and so
  // does the tip of the tail.
  const nod = 3 * Math.sin(step * Math.PI * 4);
  // The far legs and tail come first, then the body, the near legs, the head and the load, so that
  // each covers what is behind it. The near hind leg shares its timing with the far foreleg, and
  // the other two are half a step later.
  return (
    leg(-78, 0.5, DEEP) +
    leg(88, 0, DEEP) +
    line(`M-124 -206Q-152 -170 ${-140 + nod} -128`, DEEP, 9) +
    fill(
      'M-128 -176Q-140 -240 -82 -244Q-52 -252 -34 -300Q-4 -330 26 -298Q46 -252 84 -244Q128 -238 126 -196Q112 -138 44 -146Q-20 -136 -70 -146Q-114 -146 -128 -176Z',
      WOOL,
    ) +
    leg(-96, 0, WOOL) +
    leg(72, 0.5, WOOL) +
    place(
      fill('M82 -232Q128 -216 140 -250Q150 -318 176 -346L208 -336Q186 -296 182 -240Q168 -158 96 -166Z', WOOL) +
        fill('M166 -338Q168 -376 206 -372L268 -350Q282 -340 272 -328Q240 -318 206 -324Q176 -318 166 -338Z', WOOL) +
        fill('M178 -364L168 -392L194 -372Z', DEEP) +
        disc(212, -354, 5, '#1E1420') +
        line('M272 -334Q254 -330 240 -334', DEEP, 5) +
        line('M226 -370L220 -322L184 -330', cloth, 7),
      { y: nod },
    ) +
    // What it carries hangs over its hump, one sack on each side.
    fill('M-66 -252Q-34 -324 0 -326Q34 -322 62 -252L70 -190H-74Z', cloth) +
    times(5, i => line(`M${-60 + i * 30} -190v20`, '#F4DCA0', 5)) +
    line('M-72 -204H68', '#F4DCA0', 7) +
    fill('M-56 -262Q-66 -190 -40 -176H36Q60 -188 48 -262Q0 -282 -56 -262Z', load) +
    line('M-54 -244Q0 -226 50 -244M-4 -268V-178', '#5E3422', 6)
  );
}

/** Who leads them, in a long coat and a turban. */
const driver = (step: number, coat: string) =>
  line(
    `M-16 -70L${-18 + 24 * Math.sin(step * 6.283)} -6M16 -70L${16 - 24 * Math.sin(step * 6.283)} -6`,
    '#4A2A22',
    19,
  ) +
  fill(`M-32 -226Q0 -246 32 -226L${50 + 6 * Math.sin(step * 6.283)} -44Q0 -30 -52 -44Z`, coat) +
  line('M-38 -142Q0 -130 42 -142', '#F4DCA0', 11) +
  disc(4, -258, 24, '#A8683E', 28) +
  fill('M-28 -264Q-34 -306 4 -308Q42 -304 32 -266Q2 -278 -28 -264Z', '#F4ECDC') +
  line('M-24 -276Q4 -298 30 -280', '#C8B89A', 6) +
  line('M-20 -262Q-44 -236 -40 -198', '#F4ECDC', 13) +
  line('M-20 -210Q-58 -180 -72 -170', coat, 21) +
  disc(-76, -168, 11, '#A8683E');

/**
 * The walkers stay near the middle while the land goes by to the left, which is what makes them
 * travel. The far dunes pass by one wave and the near ones by two, so the near ground seems closer
 * and both end as they began.
 */
function caravan(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const hour = hourIn(told);
  // Compares the objects themselves. This works because hourIn returns an entry of HOURS and not a
  // copy of it.
  const isNight = hour === HOURS.night;
  // "a camel" or "one old camel" gives a single animal. "a camel caravan" does not, because the
  // words after it are looked at as well, and it gets the usual five.
  const count = /\b(?:a|one|lone|single) (?:\w+ )?camel\b(?! (?:caravan|train))/.test(told) ? 1 : 5;
  const size = count === 1 ? 1.3 : 0.92;
  // Four whole steps over the time, so the legs stand at the end as they did at the start. The
  // ripples in the sand run on the same count.
  const gone = 4 * time;
  // Without a loop the whole row also moves slowly forward through the picture. In a loop it must
  // stay, or it would jump back at the end.
  const ahead = isLoop ? 0 : mix(-170, 190, time);
  const loads = ['#D8402E', '#3A6A9A', '#E8A02E', '#2E8A7A', '#8A4A9A'];
  // The driver is put further left when there is one camel. The rope of the first camel works out
  // its end from the same two places, so these numbers must be changed together.
  const led = place(driver(gone + 0.2, '#2E5A8E'), { x: count === 1 ? 410 : 500, y: 300, scale: size });
  // Camels stand 372 apart in their own measure. With five that is 342.24 in the picture, so the
  // first is at 190 and the last near -1179, behind the left edge. Each is 0.23 of a step off its
  // neighbour, so they don't walk in time.
  const row = times(count, i => {
    const x = (count === 1 ? 0 : 190) - i * 372 * size;
    // Starts at the mouth, whose place inside the camel is scaled like the camel. The first rope
    // ends at the driver's hand, 76 behind and 168 up. The others end on the load of the camel in
    // front, since 322 here is 50 behind the middle of that one.
    const rope = `M${x + 262 * size} ${300 - 332 * size}Q${x + 300 * size} ${300 - 210 * size}`;
    return (
      line(
        i === 0
          ? `${rope} ${(count === 1 ? 410 : 500) - 76 * size} ${300 - 168 * size}`
          : `${rope} ${x + 322 * size} ${300 - 214 * size}`,
        '#5E3422',
        5,
      ) +
      disc(x + 10, 304, 190 * size, hour.dark, 15, { opacity: 0.6 }) +
      place(camel(gone + i * 0.23, i % 2 ? '#E8B23A' : '#F0C860', loads[i % 5]!), { x, y: 300, scale: size })
    );
  });
  const hasTown = /\b(?:samarkand|domes?|city|town|bukhara|persia\w*)\b/.test(told);
  // By night the disc hangs still and high. Otherwise it goes down over the time, except in a
  // loop, where it is held at one height so that it doesn't jump back.
  const sun = isNight ? -230 : mix(-60, 30, isLoop ? 0.4 : time);
  // Everything that follows lies over what is named before it: sky, lights, far dunes, town, near
  // dunes, the row, ripples and blown sand. The driver comes before the camels, so the rope lies
  // over him.
  const scene =
    sky(hour.sky, -450, 240) +
    (isNight ? STARS(time) : '') +
    shine(250, sun, 620, hour.sun, isNight ? 0.3 : 0.75) +
    disc(250, sun, isNight ? 60 : 120, hour.sun) +
    dunes(130, 110, 900, time, hour.far) +
    (hasTown
      ? times(5, i =>
          place(
            rect(-70, -130, 140, 260, '#D8B078') +
              fill('M-66 -128Q-84 -226 0 -262Q84 -226 66 -128Z', '#2E8AA8') +
              times(3, j => line(`M${-34 + j * 34} -134Q${-44 + j * 44} -200 0 -258`, '#7AD0D8', 5)) +
              line('M0 -262v-30', '#F0C860', 7) +
              fill('M-30 130V-40Q0 -90 30 -40V130Z', '#2A5A7A') +
              rect(100, -230, 30, 360, '#C89A64') +
              fill('M96 -228Q115 -280 134 -228Z', '#2E8AA8'),
            { x: -760 + i * 330 - (isLoop ? 0 : 120 * time), y: 130, scale: 0.8 + (i % 3) * 0.2 },
          ),
        )
      : '') +
    dunes(236, 64, 700, time * 2, hour.near) +
    rect(-1400, 262, 2800, 1200, hour.near) +
    place(led + row, { x: ahead }) +
    times(4, i => {
      const y = 346 + i * 36;
      // A ripple is 240 long, so going left by up to 240 and starting again can't be seen. The
      // four rows pass 4, 6, 8 and 10 ripples over the time. These are whole numbers, which keeps
      // a loop smooth, and the nearer rows go faster.
      const from = -1400 - 240 * ((gone * (1 + i * 0.5)) % 1);
      // Thirteen ripples make 3120, enough to reach 1480 even when the row starts furthest left,
      // at -1640.
      return line(`M${from} ${y}${times(13, () => 'q60 -16 120 0t120 0')}`, hour.dark, 5, { opacity: 0.4 });
    }) +
    (/\b(?:sandstorm|storm|wind\w*|dust)\b/.test(told)
      ? many(80, 7, ({ between, next }) => {
          // Each streak starts at its own place and crosses from right to left three times, a
          // whole number, so that it ends where it began. It turns round at 1100 and -1100, far
          // out at the sides.
          const x = 1100 - 2200 * ((next() + time * 3) % 1);
          return line(`M${x} ${between(-420, 440)}l${between(60, 190)} -8`, '#FFE2A8', between(2, 7), { opacity: 0.5 });
        })
      : '');
  // Where the picture is narrow, it shows whoever goes first.
  return seen(scene, 1.04, stage.wide < 600 && count > 1 ? 250 : 0, 0) + edges(0.4);
}

/** The moon goes before the sun: for some minutes it is neither day nor night, and two can meet. */
function eclipse(time: number, stage: Stage) {
  // Three progress values overlap: the cover of the sun, the dark and the walk of the two. The
  // pair is drawn only if the wish speaks of one, and without it the picture looks a little higher
  // and moves closer at an even pace.
  const { told, player } = stage;
  const t = turned(time, stage);
  const over = done(t, 0.08, 0.56);
  // Starts later than the cover but is complete at the same moment, so the dark falls quickly
  // towards the end.
  const night = done(t, 0.3, 0.56);
  const two = TWO.test(told);
  const near = done(t, 0.1, 0.62);
  const [y, r] = [-236, 122];
  // How far each of the two stands from the middle. They come from 560 on either side and stop at
  // 114, leaving room between them for their hands.
  const apart = mix(560, 114, near);
  // They walk only while the distance is changing. Before that they stand, and once they have
  // arrived they meet, so their feet never move on the spot.
  const goes = near > 0.01 && near < 0.99;
  // All towers go down to 350, behind the wall, whatever their height. The three teeth on top
  // stick out by 8 on both sides for any width. The window is dim by day and gets brighter with
  // the dark.
  const tower = (x: number, wide: number, high: number) =>
    rect(x, 150 - high, wide, high + 200, '#2A2048') +
    times(3, i => rect(x - 8 + (i * (wide - 14)) / 2, 124 - high, 30, 40, '#2A2048')) +
    rect(x + wide / 2 - 12, 200 - high, 24, 52, '#FFD27A', 12, { opacity: 0.25 + 0.75 * night });
  // The night sky lies over the day sky and is faded in as a whole. The moon is 3 smaller than the
  // sun, which leaves a thin bright rim when it covers it. Cutting it to the sun's circle keeps it
  // out of sight until the two overlap.
  return (
    seen(
      sky(['#F0A040', '#FFD078', '#FFEBB8'], -450, 300) +
        `<g opacity="${night.toFixed(3)}">${sky(['#0A0C30', '#2A2260', '#C8566A'], -450, 330)}${STARS(time)}</g>` +
        shine(0, y, mix(520, 640, night), '#FFF4D0', mix(0.9, 0.7, night)) +
        times(14, i =>
          place(fill('M-15 0L0 -250L15 0Z', '#FFF4D8', { opacity: 0.3 * night }), {
            y,
            turn: i * 25.7 + 6 * sway(time, 1),
            scale: 1 + 0.14 * sway(time, 1, i / 5),
          }),
        ) +
        disc(0, y, r, '#FFF6D8') +
        // By day nobody sees the moon but where it is before the sun.
        group({ clip: circle(0, y, r, r) }, disc(mix(300, 0, over), mix(y - 130, y, over), r - 3, '#181438')) +
        (night > 0.95 ? disc(88, y - 88, 15, '#FFFFFF') + shine(88, y - 88, 120, '#FFFFFF', 0.9) : '') +
        tower(-960, 150, 330) +
        tower(-770, 240, 180) +
        tower(530, 240, 180) +
        tower(810, 150, 360) +
        rect(-1300, 150, 2600, 1200, '#3A2C5A') +
        times(20, i => rect(-1200 + i * 124, 96, 70, 60, '#3A2C5A')) +
        rect(-1300, 310, 2600, 900, '#5A4474') +
        (two
          ? player('day', {
              x: -apart,
              y: 400,
              high: 500,
              look: goes ? 'walk' : near >= 0.99 ? 'meet' : 'stand',
              step: time * 6,
            }) +
            player('night', {
              x: apart,
              y: 400,
              high: 520,
              look: goes ? 'walk' : near >= 0.99 ? 'meet' : 'stand',
              step: time * 6 + 0.4,
              flip: true,
            })
          : ''),
      two ? mix(1, 1.2, done(time, 0.4, 1)) : mix(1, 1.1, t),
      0,
      two ? mix(0, 40, done(time, 0.4, 1)) : -40,
    ) + edges(0.4)
  );
}
/**
 * Used for the casting and for the drawing alike. That must stay so, because the drawing asks for
 * the players by the names day and night, and they are cast only when this matches.
 */
const TWO = /\b(?:king|queen|prince|princess|couple|lovers?|they|two|man and|woman and|meet\w*)\b/;

/** A star that somebody was given, on the night when its heating is off. */
function coldSun(time: number, stage: Stage) {
  // One number for the heat drives the glow, the rays, the colour of the skin, the mouth, the
  // shiver and the snow. To change how the star gets on, change that number and the rest follows.
  const { told } = stage;
  const t = turned(time, stage);
  const goesOut = /\b(?:goes out|go out|going out|dies|dying|fades?|turns? off|burns? out)\b/.test(told);
  const warms = /\b(?:warms?|lights? up|turns? on|comes? back|smiles?|wakes?|happy|shines?|glows?)\b/.test(told);
  // Going out is looked at before warming, so a wish with both goes out. It falls from 1 to 0.15
  // or climbs from 0.25 to 1. With neither word it stays at 0.6.
  const heat = goesOut ? 1 - 0.85 * done(t, 0.25, 0.8) : warms ? mix(0.25, 1, done(t, 0.35, 0.75)) : 0.6;
  // A steady 0.6 is below the limit, so a star with no story shivers throughout. One that goes out
  // begins to when it has lost more than 0.3.
  const isCold = heat < 0.7;
  const shake = isCold ? 5 * sway(time, 24) : 0;
  // Two blinks, each 0.05 of the time long, and both away from the start and the end, so a loop
  // never begins with closed eyes.
  const blink = Math.abs(time - 0.3) < 0.025 || Math.abs(time - 0.72) < 0.025;
  // Twelve of these at 30 degrees make the full ring. With heat they get stronger and a little
  // longer, and each pulses slightly after the one before.
  const ray = (i: number) =>
    place(fill('M-40 -196L0 -290L40 -196Z', '#FF9A2E', { opacity: 0.35 + 0.65 * heat }), {
      turn: i * 30 + 8 * sway(time, 1),
      scale: 0.9 + 0.12 * heat + 0.03 * sway(time, 3, i / 12),
    });
  // A closed eye is a curved line, an open one a disc with a light spot. A star that goes out
  // closes its eyes for good once the heat is below 0.3.
  const eye = (x: number) =>
    blink || (goesOut && heat < 0.3)
      ? line(`M${x - 24} -14q24 16 48 0`, '#5A2A1E', 10)
      : disc(x, -18, 20, '#3A1A1E', 26) + disc(x - 6, -28, 7, '#FFFFFF');
  const stripes = times(7, i =>
    fill(`M${-166 + i * 50} 120l26 9l-6 52l-28 -8Z`, i % 2 ? '#F4E8C8' : '#F4E8C8', { opacity: 0.9 }),
  );
  // The blue over the skin shows only below a heat of 0.8 and reaches 0.39 at 0.15. The mouth is a
  // zigzag of chattering teeth while it is cold and a smile otherwise. The clothes come last, so
  // they cover the edge of the face.
  const face =
    disc(0, 0, 210, '#FFC03A') +
    disc(0, 0, 210, '#5A6A9A', undefined, { opacity: 0.6 * Math.max(0, 0.8 - heat) }) +
    disc(-50, -50, 130, '#FFE28A', undefined, { opacity: 0.5 * heat }) +
    disc(-120, 34, 34, '#FF7A5A', 22, { opacity: 0.75 }) +
    disc(120, 34, 34, '#FF7A5A', 22, { opacity: 0.75 }) +
    eye(-66) +
    eye(66) +
    line(isCold ? 'M-46 52l16 -13l16 13l15 -13l15 13l15 -13l15 13' : 'M-46 38Q0 88 46 38', '#5A2A1E', 10) +
    // A scarf, whose end hangs down, and a hat.
    fill('M-186 96Q0 192 186 96L196 146Q0 254 -196 146Z', '#2E8A7A') +
    stripes +
    place(
      fill('M-36 0H36L42 178H-40Z', '#2E8A7A') +
        rect(-37, 46, 76, 26, '#F4E8C8') +
        rect(-39, 110, 79, 26, '#F4E8C8') +
        times(5, i => line(`M${-32 + i * 16} 178v26`, '#2E8A7A', 7)),
      { x: -104, y: 150, turn: 8 + 8 * sway(time, 2) },
    ) +
    fill('M-166 -122Q-150 -296 0 -300Q150 -296 166 -122Z', '#D8403A') +
    line('M-126 -206Q0 -250 126 -206', '#F4E8C8', 19) +
    rect(-186, -158, 372, 58, '#F8F0E0', 28) +
    times(14, i => line(`M${-166 + i * 26} -150v42`, '#D8CCB8', 5)) +
    disc(6 * sway(time, 2), -312, 42, '#F8F0E0');
  // The planets and stars stay in place while the star floats, shakes and tilts in front of them.
  // The snow is last, and so it falls before the face too.
  return (
    seen(
      sky(['#0A1030', '#14204E', '#24346E'], -450, 450) +
        STARS(time, 110, 760) +
        place(disc(0, 0, 70, '#5AA8A0') + disc(0, 0, 116, 'none', 24, { stroke: '#C8E0D8', strokeWidth: 9 }), {
          x: -560,
          y: -210,
          turn: -16,
        }) +
        place(disc(0, 0, 44, '#B07AC0') + disc(-12, -10, 12, '#8A5A9E'), { x: 590, y: 220 }) +
        shine(0, 0, 640, '#FFB03A', 0.12 + 0.8 * heat) +
        place(times(12, ray) + face, { x: shake, y: 20 + 12 * sway(time, 1), turn: 2 * sway(time, 1, 0.2) }) +
        many(46, 21, ({ between, next }) => {
          // Each flake has its own start and falls exactly one full height over the time. It
          // leaves at 500 and comes in again at -500, so the fall has no visible end.
          const y = -500 + 1000 * ((next() + time) % 1);
          return disc(between(-900, 900) + 16 * sway(time, 2, next()), y, between(4, 9), '#EAF4FF', undefined, {
            opacity: isCold ? 0.85 : 0.3,
          });
        }),
      stage.isLoop ? 1 : mix(0.94, 1.1, time),
      0,
      0,
    ) + edges(0.4)
  );
}

/**
 * The keys are the looks that the eclipse asks for. Both players share them and are seen from the
 * side. The drawing flips the one on the right so that they face each other.
 */
const WALKS = {
  stand: { pose: 'stand', feel: 'smile', turn: 'side' },
  walk: { pose: 'walk', feel: 'smile', turn: 'side', count: 8 },
  meet: { pose: 'offer', feel: 'smile', turn: 'side' },
} as const;

/**
 * Each entry puts the words that call for a scene beside the function that draws it. Only the
 * eclipse names players, since the driver, the camels and the star are drawn here by hand.
 */
export const dusks = {
  caravan: {
    tells: [/\bcamels?\b|\b(?:merchant|desert|spice|saffron|trade|trading) caravan\b/],
    unless:
      /\b(?:race|races|racing|spits?|zoo|falls?|eats?|eating|drinks?|dances?|sleeps?|kneels?|fights?|fighting|attack\w*|rid(?:es?|ing|den)|cigarettes?|city|pyramids?|snow\w*|talks?|runs?|running|bites?)\b/,
    shows:
      'camel caravan desert dune sand sahara silk road samarkand saffron spice merchant trader driver nomad walk cross travel journey lead carry load sack line row rope sun moon star sandstorm storm wind dust blow heat leave blue dome cold century breath people animal silhouette horizon slow long man turban trail follow step sway set rise five nine ten four',
    draw: caravan,
  },
  eclipse: {
    tells: [/\beclipse\b/],
    unless:
      /\b(?:werewol\w*|vampires?|dragons?|witch\w*|cult\w*|wizard|monster|from space|astronaut|fight\w*|kiss\w*|dies|kill\w*|crowd|dance\w*|horses?|temple)\b/,
    shows:
      'eclipse solar sun moon castle palace tower king queen prince princess couple lover two day night dusk darkness corona ring sky star meet see other walk toward cross cover slide hide turn dark black become last first time finally seven crown love roof terrace wall total reach hand light',
    // Usually a queen is the day and a king the night. "two kings" changes only the day and "two
    // queens" only the night, so in each case one of the two stays as it was. Without a pair there
    // are no players at all.
    players: (told): Readonly<Record<string, Player>> =>
      TWO.test(told)
        ? {
            day: {
              told: /\btwo (?:men|kings|boys|princes)\b/.test(told)
                ? 'a young king in a golden coat with a crown'
                : 'a queen with long red hair in a golden dress with a crown',
              size: 0.6,
              looks: WALKS,
            },
            night: {
              told: /\btwo (?:women|queens|girls|princesses)\b/.test(told)
                ? 'a queen with black hair in a black dress with a crown'
                : 'a young king with black hair in a black suit with a crown',
              size: 0.6,
              looks: WALKS,
            },
          }
        : {},
    draw: eclipse,
  },
  coldsun: {
    tells: [
      /\b(?:sun|star)\b/,
      /\b(?:scarf|hat|beanie|shiver\w*|freez\w*|cold|heating|bobble|goes out|went out)\b/,
      /\b(?:small|little|tiny|cute|baby|wearing|wears|with an?|in an?|shiver\w*|my|heating)\b/,
    ],
    unless:
      /\b(?:man|woman|girl|boy|dog|cat|he|she|snowman|penguin|film star|movie star|rock star|pop star|winter sun|under the|in the sun|beach|bear|sunset|sunrise|sea star|starfish|planet earth|people|window|trees?|mountains?|kitten|soldier|old|fox|bird|duck|rabbit|bunny|robot|street|town|village|forest)\b/,
    shows:
      'sun star small little tiny cute baby scarf hat beanie wool woolly bobble striped shiver shake tremble freeze cold heating space snow planet sky night twinkle wear face cartoon kawaii smile warm light fade die glow shine wake universe galaxy get feel go out turn off on float blink knit',
    draw: coldSun,
  },
} satisfies Record<string, Tableau>;
