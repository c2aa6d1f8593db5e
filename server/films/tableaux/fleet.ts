/*
 * Draws four scenes of ships in space or above a city as SVG strings, each computed from the time
 * and the told text alone. Movement comes from formulas in time, many of them wrapped with a
 * remainder, so any frame can be drawn without the ones before it. Strings joined later lie on
 * top, which is how near things cover far ones. The table at the end ties each draw function to
 * its words, and overhead is the one entry that also names players.
 */
import { circle, points, smooth } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  dark,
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
  sway,
  type Tableau,
  times,
} from './kit';

/** Ships of the future: over a city, among rocks, and on their way up; and a garden in one of them. */

const tower = (i: number, isNight: boolean) => {
  // Heights look random but depend on the index alone, so a tower keeps its height in every frame:
  // 330, 467, 604, then 411 for i = 3.
  const high = 330 + ((i * 137) % 330);
  // The wall reaches 400 below the ground line, so no gap shows at its foot. Windows fill four
  // columns and six rows, and every fifth one stays dark. The lowest row ends 320 below the roof,
  // which still fits the shortest tower of 330.
  return (
    rect(
      -70,
      -high,
      140,
      high + 400,
      isNight ? ['#1E2444', '#262C52', '#181E3A'][i % 3]! : ['#7E8CA4', '#94A0B4', '#6E7C96'][i % 3]!,
    ) +
    rect(30, -high, 40, high + 400, '#000000', 0, { opacity: 0.16 }) +
    times(24, j =>
      (i * 5 + j * 3) % 5
        ? rect(-54 + (j % 4) * 29, -high + 24 + Math.floor(j / 4) * 54, 16, 26, isNight ? '#FFD47A' : '#D8E4F0')
        : '',
    ) +
    (i % 3 ? '' : line(`M0 ${-high}V${-high - 90}`, isNight ? '#262C52' : '#6E7C96', 7))
  );
};
/**
 * A distant row comes first, then three towers on each side that grow from 1 to 1.68 as they move
 * outwards, each painted over the one behind it. The shift moves the distant row alone.
 */
const street = (isNight: boolean, shift = 0) =>
  times(13, i => place(tower(i, isNight), { x: -1020 + i * 168 + shift, y: 250 + (i % 2) * 20, scale: 0.72 })) +
  [-1, 1]
    .map(side =>
      times(3, i =>
        place(tower(i * 3 + (side > 0 ? 1 : 0), isNight), {
          x: side * (420 + i * 250),
          y: 420 + i * 60,
          scale: 1 + i * 0.34,
        }),
      ),
    )
    .join('');

/** So large that it is evening below it. */
function overhead(time: number, stage: Stage) {
  const { told } = stage;
  const isNight = /\bnight|\bdark|\bmidnight/.test(told);
  const isSaucer = /\bufo|\bsaucer|\balien/.test(told);
  // In a loop the ship hovers around 0.62, which puts it near x = -665. Otherwise its range is
  // wider than the film, so it is already moving in the first frame and has not quite arrived in
  // the last.
  const come = stage.isLoop ? 0.62 + 0.04 * sway(time) : done(time, -0.2, 1.1);
  const x = mix(-1750, 0, come);
  // Either hull is drawn around its own origin and placed later. The lights of the saucer follow a
  // curve: the middle one sits at y = 30, the outer ones at about -48, which makes the rim look
  // round.
  const hull = isSaucer
    ? disc(0, -80, 1080, '#39445A', 210) +
      disc(0, -110, 1080, '#5E6C86', 190) +
      disc(0, -190, 460, '#8AA0BC', 150) +
      disc(0, -30, 520, '#2A3346', 74) +
      disc(0, -30, 300, '#9AF0FF', 40, { opacity: 0.8 }) +
      times(17, i =>
        disc(-960 + i * 120, 30 - 90 * ((i - 8) / 8.6) ** 2, 17, '#FFE08A', 13, {
          opacity: 0.5 + 0.5 * sway(time, 4, i / 6),
        }),
      )
    : fill('M-1300 -620H1000L1360 -300L1180 -60L640 60H-700L-1300 -40Z', '#4A566C') +
      fill('M-1300 -620H1000L1360 -300H-1300Z', '#66748C') +
      fill('M-700 60L-560 130H460L640 60Z', '#2E384A') +
      times(13, i => rect(-1150 + i * 180, -300, 12, 300, '#39445A')) +
      times(30, i => rect(-1200 + i * 80, -220 + (i % 3) * 60, 38, 13, '#FFE08A', 3, { opacity: 0.9 })) +
      times(5, i => disc(-460 + i * 230, 92, 60, '#9AE8FF', 22) + shine(-460 + i * 230, 110, 260, '#9AE8FF', 0.6));
  // By day the shade deepens as the ship comes closer; at night the city is dark already and gets
  // a small fixed amount.
  const shade = isNight ? 0.2 : 0.5 * come;
  const people = times(9, i => {
    // The uneven offset stays below 40, far less than the spacing of 160, so people never swap
    // places.
    const px = -640 + i * 160 + ((i * 37) % 40);
    // They stop, one after the other, and look up.
    const stop = 0.2 + (i % 4) * 0.08;
    // This is the way still to go, and it becomes zero at the stop. Person 0 starts 26 to the left
    // and walks right; person 1 starts 36.4 to the right and walks left, which is why odd ones are
    // flipped.
    const walk = (i % 2 ? -1 : 1) * 130 * (Math.min(time, stop) - stop);
    // Nine people share three players, so these names have to match the keys in the table. Those
    // with the first player point, the rest stand, and the index keeps their steps from falling
    // together.
    return stage.player(`one${i % 3}`, {
      x: px + walk,
      y: 452 + (i % 3) * 22,
      high: 230 + (i % 3) * 26,
      look: time < stop ? 'walks' : i % 3 ? 'stands' : 'points',
      step: time * 5 + i * 0.3,
      flip: i % 2 === 1,
    });
  });
  // The shade is laid over the sky and the street but under the hull and the people, who keep
  // their full colours. The stripes on the ground fan out from the middle one, which runs
  // straight.
  const scene =
    sky(isNight ? ['#080C22', '#18204A', '#34386A'] : ['#5A9ACC', '#A8CCE0', '#F0E4CC'], -450, 260) +
    street(isNight) +
    rect(-1300, 330, 2600, 1200, isNight ? '#20243A' : '#6E7482') +
    times(9, i => fill(`M${-760 + i * 190} 330h40l${(i - 4) * 70} 300h-90Z`, '#F0EEE4', { opacity: 0.34 })) +
    dark(shade, '#141A34') +
    place(hull, { x, y: -250 + 10 * sway(time, 1), scale: 0.82 }) +
    people;
  return seen(scene, mix(1.04, 1.12, time), 0, 10) + edges(0.5);
}

/**
 * The nose is at x = 210 and the engine glow behind the tail, so a ship without a turn faces
 * right. The shade covers the lower half of the body and the lower wing.
 */
const fighter = (tone: string, shade: string, glow: string) =>
  shine(-170, 0, 110, glow, 0.9) +
  fill('M-130 -14L-250 0L-130 14Z', '#FFFFFF', { opacity: 0.8 }) +
  fill('M-130 -36L60 -30L210 0L60 30L-130 36Z', tone) +
  fill('M-130 4L210 0L60 30L-130 36Z', shade) +
  fill('M-90 -30L-150 -130H-60L40 -30Z', tone) +
  fill('M-90 30L-150 130H-60L40 30Z', shade) +
  fill('M50 -26Q100 -22 130 -6H50Z', '#BFF0FF') +
  rect(-150, -136, 130, 12, '#C8D0DC') +
  rect(-150, 124, 130, 12, '#8A94A4');

/**
 * The darker second outline shares the right-hand points of the first, so the two have to be
 * changed together or the shadow leaves the rock.
 */
const rock = (i: number) =>
  fill(
    smooth(points('-90 -40, -30 -96, 60 -80, 104 -10, 70 70, -10 94, -84 50')),
    ['#6E6478', '#7E7080', '#5E5468'][i % 3]!,
  ) +
  fill(smooth(points('10 -84, 60 -80, 104 -10, 70 70, -10 94, 40 20')), '#3E364A', { opacity: 0.6 }) +
  disc(-30, -20, 20, '#4A4058', 15) +
  disc(10, 40, 13, '#4A4058', 9);

/** Between the rocks, with somebody behind them. */
function dogfight(time: number, stage: Stage) {
  const { told } = stage;
  const isHit = /\bexplo|\bdestroy|\bblow|\bhit|\bcrash/.test(told);
  // Rocks are the rule: they are left out only when the text names a planet and has no word for
  // rocks or a field.
  const hasRocks = /\basteroid|\brocks?|\bmeteor|\bfield/.test(told) || !/\bplanet/.test(told);
  // Near rocks keep to bands 400 to 500 above or below the middle, so they pass in front without
  // hiding the fight. The fixed seed belongs to the layer, and the speed decides how close it
  // seems.
  const rocks = (count: number, seed: number, speed: number, low: number, high: number, isNear = false) =>
    hasRocks
      ? many(count, seed, ({ between }, i) => {
          // The remainder of a negative number is negative in JavaScript, so 2800 is added before
          // the second one. A rock starting at 500 with speed 900 is at -400 by time 1, which
          // becomes 2400 and then x = 1000.
          const x = ((((between(0, 2800) - time * speed) % 2800) + 2800) % 2800) - 1400;
          return place(rock(i), {
            x,
            y: isNear ? (i % 2 ? 1 : -1) * between(400, 500) : between(-440, 440),
            scale: between(low, high),
            turn: time * 90 * (i % 2 ? 1 : -1) + i * 40,
          });
        })
      : '';
  const [ax, ay] = [330 + 60 * sway(time, 1), -60 + 190 * sway(time, 1, 0.1)];
  // The pursuer repeats the vertical path of the ship ahead with a smaller offset, 0.02 against
  // 0.1. The same offsets return in the cosines that tilt the two ships, so each pair has to
  // change together for the nose to follow the path.
  const [bx, by] = [-430 + 70 * sway(time, 1, 0.3), -60 + 190 * sway(time, 1, 0.02)];
  // Without a word for a hit this stays at zero, which keeps the ship ahead whole and the shots
  // going.
  const blast = isHit ? within(time, 0.74, 1) : 0;
  const shots = times(10, i => {
    // Each shot makes seven flights, from 180 to 1300 ahead of the pursuer. For i = 1 at time 0.5
    // the sum is 3.87, so it is 0.87 of the way, at about 1154.
    const at = (time * 7 + i * 0.37) % 1;
    const far = mix(180, 1300, at);
    return i % 2 && blast === 0
      ? line(`M${bx + far} ${by + (i % 4 ? 96 : -96) * 0.8}h90`, '#FF4A5A', 11) +
          shine(bx + far + 45, by + (i % 4 ? 96 : -96) * 0.8, 70, '#FF4A5A', 0.7)
      : '';
  });
  // The ship ahead is still painted until blast reaches 0.2, while the fireball starts at once, so
  // it vanishes behind the fire. The near rocks come last and pass in front of both ships.
  const scene =
    sky(['#06061C', '#140E34', '#2A1444']) +
    shine(460, -220, 640, '#8A3A9A', 0.4) +
    shine(-500, 260, 560, '#2E5AA8', 0.4) +
    many(150, 3, ({ between }) => {
      // Stars drift at 240, against 900 for the far rocks and 2100 for the near ones, and that
      // difference gives the depth.
      const x = ((((between(0, 2200) - time * 240) % 2200) + 2200) % 2200) - 1100;
      return disc(x, between(-460, 460), between(1, 3), '#FFFFFF', undefined, { opacity: 0.8 });
    }) +
    rocks(16, 5, 900, 0.3, 0.7) +
    shots +
    (blast < 0.2
      ? place(fighter('#E8ECF2', '#A8B0BE', '#6AC8FF'), {
          x: ax,
          y: ay,
          scale: 1.15,
          turn: 16 * Math.cos((time + 0.1) * Math.PI * 2),
        })
      : '') +
    (blast > 0
      ? shine(ax, ay, 700, '#FFC24A', 1 - blast) +
        many(40, 6, ({ between }) =>
          disc(
            ax + between(-1, 1) * 420 * blast,
            ay + between(-1, 1) * 320 * blast,
            between(24, 90) * (1 - blast * 0.7),
            blast < 0.3 ? '#FFF2B0' : '#F0803A',
            undefined,
            { opacity: 1 - blast },
          ),
        ) +
        many(16, 7, ({ between }) =>
          place(fill('M-20 -10L24 -4L10 16Z', '#C8D0DC'), {
            x: ax + between(-1, 1) * 800 * blast,
            y: ay + between(-1, 1) * 560 * blast,
            turn: 700 * blast,
          }),
        )
      : '') +
    place(fighter('#5A3A4E', '#3A2438', '#FF6A4A'), {
      x: bx,
      y: by,
      scale: 1.2,
      turn: 16 * Math.cos((time + 0.02) * Math.PI * 2),
    }) +
    rocks(6, 9, 2100, 1.1, 2.2, true);
  // The shaking starts at full strength and fades out as the blast grows; the edges stay outside
  // it.
  return (
    place(seen(scene, 1.06, 0, 0), {
      x: blast > 0 ? 9 * Math.sin(time * 400) * (1 - blast) : 0,
      turn: 2 * sway(time, 1),
    }) + edges(0.5)
  );
}

/** The ground shakes before it leaves it. */
function launch(time: number, stage: Stage) {
  const { told } = stage;
  // A text with both a landing and a take-off is played as a take-off.
  const lands = /\bland(?:s|ing)\b/.test(told) && !/\btakes? off|\blaunch|\blift/.test(told);
  // A landing is the launch run backwards: height, fire, smoke and shaking all read t, while the
  // flicker of the flame reads time.
  const t = lands ? 1 - time : time;
  const isDesert = /\bdesert|\bmars\b|\bred planet|\bdust/.test(told);
  const isNight = /\bnight/.test(told);
  // The rocket stays on the ground until 0.26 and then speeds up: about 279 high at 0.5 and 2370
  // at 1. The lower limit of zero is needed because a negative number to the power of 1.9 is NaN.
  const up = Math.max(0, t - 0.26) ** 1.9 * 4200;
  // The fire is at its full strength by 0.24, just before the rocket leaves the ground.
  const burn = within(t, 0.1, 0.24);
  const smoke = many(90, 5, ({ between }, i) => {
    // Puffs start in twelve groups, slightly one after the other from 0.1 on, then spread and stop
    // at 1. At t = 0.5 the first group has come 0.4 * 1.9 = 0.76 of its way.
    const own = Math.max(0, Math.min(1, (t - 0.1 - (i % 12) * 0.012) * 1.9));
    if (own <= 0) return '';
    const side = i % 2 ? 1 : -1;
    return disc(
      side * between(20, 1000) * own,
      350 - between(0, 200) * own,
      between(50, 150) * (0.4 + own),
      isDesert ? ['#E0B08A', '#C88E64', '#F0CCA8'][i % 3]! : ['#E8E4E0', '#C8C4C8', '#FFFFFF'][i % 3]!,
      undefined,
      { opacity: 0.8 },
    );
  });
  const trail = many(36, 8, ({ between }, i) => {
    // The puffs are spaced evenly between the pad and the rocket, so the trail stretches with the
    // climb and needs no memory of where the rocket has been.
    const y = 330 - (up * i) / 36;
    return up > 20
      ? disc(between(-40, 40), y, between(40, 84), i % 3 ? '#F0ECE8' : '#D0CCD0', undefined, { opacity: 0.75 })
      : '';
  });
  // The origin is near the foot of the rocket, so its y is where it stands. The flame comes first
  // in the string and is therefore hidden behind the body where they overlap.
  const rocket =
    (burn > 0
      ? fill(
          `M-56 10Q-70 ${160 + 40 * Math.sin(time * 300)} 0 ${330 + 70 * Math.sin(time * 370)}Q70 ${160 + 40 * Math.sin(time * 300)} 56 10Z`,
          '#FF9A3A',
          { opacity: burn },
        ) +
        fill(`M-30 10Q-36 110 0 ${190 + 40 * Math.sin(time * 370)}Q36 110 30 10Z`, '#FFF6C8', { opacity: burn }) +
        shine(0, 120, 520, '#FFB04A', 0.9 * burn)
      : '') +
    fill('M-84 -40L-170 40V70L-60 30ZM84 -40L170 40V70L60 30Z', '#C8343A') +
    fill('M-84 20V-300Q-80 -440 0 -520Q80 -440 84 -300V20Z', '#F0F2F6') +
    fill('M20 20V-500Q80 -430 84 -300V20Z', '#B8C0CC') +
    fill('M-62 -400Q-40 -470 0 -520Q40 -470 62 -400Z', '#C8343A') +
    disc(0, -290, 38, '#39445A') +
    disc(0, -290, 28, '#8AD8F0') +
    rect(-84, -110, 168, 20, '#C8343A') +
    fill('M-50 20H50L62 46H-62Z', '#39445A');
  const shake = burn * (1 - within(t, 0.6, 1));
  // Beyond a height of 200 the view follows 96 percent of the climb. At the end that is about 2083
  // of 2370, so the rocket stands near y = 43 instead of far above the picture.
  const follow = Math.max(0, up - 200) * 0.96;
  // Sky and stars stay outside the group that follow moves down, so they hold still while the
  // ground sinks away. Up to a height of 60 the smoke is painted over the rocket, and after that
  // the rocket over the smoke.
  const scene =
    sky(
      isNight
        ? ['#060A20', '#141C44', '#3A3A6A']
        : isDesert
          ? ['#C87A5A', '#E8B08A', '#F8DCB8']
          : ['#3E8CC8', '#9ACCE8', '#F4EEDC'],
      -450,
      300,
    ) +
    many(isNight ? 80 : 0, 3, ({ between }) => disc(between(-900, 900), between(-450, 200), between(1, 3), '#FFFFFF')) +
    place(
      fill(
        'M-1300 300L-900 190L-700 250L-380 160L-120 270L260 180L520 260L860 170L1300 280V400H-1300Z',
        isDesert ? '#A8583E' : '#6E8AA0',
      ) +
        rect(-1300, 296, 2600, 1600, isDesert ? '#C87E54' : isNight ? '#1E2A3A' : '#7E9A62') +
        disc(0, 372, 420, isDesert ? '#9A5A3A' : '#6E7482', 40) +
        (isDesert
          ? times(7, i => fill(`M${-900 + i * 290} 400q40 -60 90 0Z`, '#8E4A32'))
          : place(
              rect(-20, -620, 40, 620, '#A8343A') +
                times(9, i => line(`M-20 ${-60 - i * 62}L20 ${-110 - i * 62}`, '#6A2028', 6)) +
                rect(20, -420, 90, 16, '#A8343A'),
              { x: -230, y: 372 },
            )) +
        trail +
        (up > 60 ? smoke + place(rocket, { y: 330 - up }) : place(rocket, { y: 330 - up }) + smoke),
      { y: follow },
    );
  return (
    place(seen(scene, 1.02, 0, 0), { x: 8 * shake * Math.sin(time * 380), y: 6 * shake * Math.cos(time * 330) }) +
    edges(0.45)
  );
}

/**
 * Centre and radius equal those of the dark pane in greenhouse, so stars, planet and ring are cut
 * off right at its rim; change them together.
 */
const porthole = clipTo(circle(0, -20, 196));

/** Tomatoes, a long way from anybody who could buy them. */
function greenhouse(time: number, stage: Stage) {
  const { told } = stage;
  const rounds = 3;
  // A ring is drawn for Saturn and also when no planet is named, so space alone gives a ringed
  // one.
  const isRinged = /\bsaturn/.test(told) || !/\bearth|\bmars|\bjupiter/.test(told);
  const tone = /\bearth/.test(told) ? '#3A7AC0' : /\bmars/.test(told) ? '#B8583A' : '#E0BC84';
  // A small part is far away, so sorting paints the far plants first. It has to be done for each
  // frame, because plants wrap round: at time 0.5 number 8 goes from 0.89 to 1.06, hence 0.06, and
  // is now the farthest.
  const order = Array.from({ length: 9 }, (_, i) => ({ i, part: (i / 9 + (time * rounds) / 9) % 1 })).sort(
    (a, b) => a.part - b.part,
  );
  // The index seeds the leaves and shifts the fruit, so a plant looks the same in every frame.
  // Each highlight repeats the position of its fruit, moved by 6 and 8, and has to follow any
  // change there.
  const plant = (i: number) =>
    rect(-120, -40, 240, 60, '#8A949E', 10) +
    rect(-110, -52, 220, 16, '#4A3428', 6) +
    line('M-60 -50Q-70 -220 -50 -390M50 -50Q64 -240 40 -410', '#3E7A3E', 12) +
    many(22, i + 3, ({ between }, j) =>
      place(fill('M0 0Q30 -46 84 -20Q50 26 0 0Z', j % 2 ? '#4E9A4A' : '#3A8040'), {
        x: j % 2 ? -56 : 50,
        y: -90 - j * 14,
        turn: between(-60, 60),
        flip: j % 3 === 0,
        scale: between(0.8, 1.3),
      }),
    ) +
    times(
      7,
      j =>
        disc(-90 + ((j * 53 + i * 17) % 180), -130 - ((j * 71) % 230), 22, j % 4 === 3 ? '#E8A03A' : '#E0412E') +
        disc(-96 + ((j * 53 + i * 17) % 180), -138 - ((j * 71) % 230), 6, '#FFFFFF', undefined, { opacity: 0.6 }),
    );
  const sides = order
    .map(({ i, part }) => {
      // The power keeps things small for long and lets them rush past at the end. Halfway, depth
      // is only about 0.165, which gives x = 331 and a scale of 0.51.
      const depth = part ** 2.6;
      // Plants fade in over the first ninth of their way, so they do not pop up at the far end.
      const fade = Math.min(1, part * 9);
      return `<g opacity="${fade.toFixed(2)}">${[-1, 1].map(side => place(plant(i + (side > 0 ? 4 : 0)), { x: side * mix(150, 1250, depth), y: mix(110, 760, depth), scale: mix(0.2, 2.1, depth) })).join('')}</g>`;
    })
    .join('');
  const ribs = times(7, i => {
    // The ribs use the speed and the power of the plants, so both seem fixed to the same passing
    // walls; a change to one needs the other.
    const part = (i / 7 + (time * rounds) / 9) % 1;
    const depth = part ** 2.6;
    const [w, h] = [mix(200, 1500, depth), mix(190, 1300, depth)];
    return (
      line(
        `M${-w} ${h * 0.6}V${-h * 0.3}Q${-w} ${-h} 0 ${-h}Q${w} ${-h} ${w} ${-h * 0.3}V${h * 0.6}`,
        '#C4CED8',
        mix(6, 60, depth),
        { opacity: Math.min(1, part * 6) },
      ) + rect(-w * 0.3, -h * 0.96, w * 0.6, mix(5, 40, depth), '#F4D8FF', 4, { opacity: Math.min(1, part * 6) })
    );
  });
  // The planet is painted between two halves of its ring, the darker one behind and the brighter
  // one in front. Plants come after the ribs, so they cover them wherever both meet.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#39465A') +
    fill('M-200 120H200L1900 1300H-1900Z', '#5E6A7A') +
    fill('M-60 120H60L560 1300H-560Z', '#7A8898') +
    disc(0, -20, 214, '#1A2234') +
    disc(0, -20, 196, '#06081C') +
    `<g clip-path="${porthole}">${many(60, 4, ({ between }) => disc(between(-190, 190), between(-210, 170), between(1, 2.6), '#FFFFFF'))}${shine(20, 0, 190, tone, 0.4)}${isRinged ? place(line('M-150 0A150 34 0 0 1 150 0', '#C8A870', 13), { x: 20, y: 0, turn: -16 }) : ''}${disc(20, 0, 84, tone)}${disc(50, 24, 84, '#06081C', 84, { opacity: 0.3 })}${isRinged ? place(line('M-150 0A150 34 0 0 0 150 0', '#F0DCB0', 13), { x: 20, y: 0, turn: -16 }) : ''}</g>` +
    ribs +
    shine(0, -330, 900, '#F0C8FF', 0.25) +
    sides;
  return scene + edges(0.45);
}

const CITY = 'city town street people person crowd pedestrian skyscraper building tower road sky cloud shadow';

export const fleet = {
  greenhouse: {
    tells: [
      /\b(?:greenhouse|garden|tomato\w*|plants|vegetables)\b/,
      /\b(?:spaceship|space ?station|starship|saturn|space)\b/,
    ],
    unless: /\b(?:astronaut|man|woman|robot|girl|boy|waters?|watering|alien)\b/,
    shows:
      'spaceship ship starship station space greenhouse garden tomato plant vegetable window saturn earth mars jupiter planet camera move go fly cut row green leaf interior inside repeat people end through star',
    draw: greenhouse,
  },
  dogfight: {
    tells: [
      /\b(?:space ?ships?|starfighters?|star ?ships?|x-?wings?|fighters?)\b/,
      /\b(?:chas\w*|laser\w*|shoot\w*|battle|fight\w*|asteroids?|dogfight|attack\w*)\b/,
    ],
    unless: /\b(?:jets?|city|man|woman|robot|boarding|street|sword|hand|earth is|inside|cockpit|fleet)\b/,
    shows:
      'spaceship ship starship starfighter fighter space laser shoot fire chase battle fight asteroid field rock meteor dogfight attack explode explosion destroy hit fly dodge escape star planet blow enemy follow pursue through other each blast',
    draw: dogfight,
  },
  launch: {
    tells: [
      /\b(?:rocket|space ?ship|shuttle|starship)\b/,
      /\b(?:tak\w* off|launch\w*|lifts? off|lift-?off|starts?|blasts? off|land(?:s|ing)?|rises?)\b/,
    ],
    unless:
      /\b(?:city|street|man|woman|robot|dog|cat|astronaut|alien|boy|girl|crash\w*|explo\w*|moon|jungle|forest|sea|ocean|people|house|toy)\b/,
    shows:
      'rocket spaceship ship shuttle starship take off launch lift liftoff blast start land rise desert planet mars dust smoke fire flame blow sand rock space star cloud ground earth shake engine countdown pad',
    draw: launch,
  },
  overhead: {
    tells: [
      /\b(?:space ?ships?|ufo|saucer|mother ?ship|alien ship|star ?ship|spacecraft)\b/,
      /\b(?:city|town|skyline|street|new york|london|tokyo|buildings|skyscrapers)\b/,
    ],
    unless:
      /\b(?:crash\w*|laser|destroy\w*|explo\w*|fight\w*|land(?:s|ing|ed)?|diner|parks?|inside|abduct\w*|beam\w*|attack\w*|war)\b/,
    shows: `${CITY} spaceship ship ufo saucer mothership alien starship spacecraft hover hang move fly float appear come cover look stop stand stare point everything everybody everyone arrive descend block sun slowly earth metropolis`,
    // The position in this list makes the key, so the man in grey is one0, the one who points. At
    // a size of 0.4 figuresFor does not ask for them as near.
    players: (): Record<string, Player> =>
      Object.fromEntries(
        ['a man in a grey coat', 'a woman in a yellow coat', 'a girl in a red jacket'].map((told, i) => [
          `one${i}`,
          {
            told,
            size: 0.4,
            looks: {
              walks: { pose: 'walk', count: 6 },
              stands: { pose: 'stand', turn: 'behind' },
              points: { pose: 'point', feel: 'fear' },
            },
          },
        ]),
      ),
    draw: overhead,
  },
} satisfies Record<string, Tableau>;
