/*
 * Draws a tall ship as layered strings of SVG, either under way in a wide view or with a captain
 * at the wheel seen from near by. Words in the told text choose the weather, the hour, an island,
 * a harbour, clouds or a bottle, and time moves the parts. sailing stacks sky, water, ship and
 * extras in paint order, and gives the end of its time to helm when a wheel or helm is told. Both
 * take their colours from hourOf, so that water and sky agree. The exported table ties each
 * drawing to its words and its players.
 */
import { clipTo, place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  flock,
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
  stormclouds,
  sway,
  type Tableau,
  times,
} from './kit';

/** Tall ships, and whoever stands at the wheel. */

const [HULL, TRIM, SAIL, SHADE, MAST] = ['#6A3E26', '#E0B25A', '#F6ECD2', '#D2C09A', '#4A2C1C'];

interface Rigging {
  /**
   * Gives a black flag with a skull in place of the red one, and turns every other sail red.
   */
  isPirate: boolean;
  isBurning: boolean;
  /**
   * When false, each mast carries two bare yards where its two sails would hang.
   */
  hasSails: boolean;
  /**
   * Runs from 0 to 1 over the wide view; sailing stretches it when only the first part of the
   * scene belongs to the ship.
   */
  time: number;
}

/** Some 760 long, on its way to the right; the water is at 0. */
function ship({ isPirate, isBurning, hasSails, time }: Rigging) {
  // Both upright edges of a sail bow to the right by the same amount, so its width stays w at
  // every height. A quadratic curve reaches half way to its control point: a full of 34 pushes the
  // cloth out by 17.
  const belly = (x: number, y: number, w: number, h: number, i: number) => {
    const full = 34 + 12 * sway(time, 2, i / 5);
    // The upper sail of a mast passes i and the lower one i + 3, so one is even and the other odd.
    // On a pirate ship each mast thus has one red sail and one pale one, and neighbouring masts
    // swap them.
    const tone = isPirate && i % 2 ? '#B8343A' : SAIL;
    return (
      fill(
        `M${x} ${y}H${x + w}Q${x + w + full} ${y + h / 2} ${x + w} ${y + h}H${x}Q${x + full} ${y + h / 2} ${x} ${y}Z`,
        tone,
      ) +
      fill(
        `M${x} ${y}H${x + 30}Q${x + 30 + full} ${y + h / 2} ${x + 30} ${y + h}H${x}Q${x + full} ${y + h / 2} ${x} ${y}Z`,
        SHADE,
        { opacity: 0.6 },
      ) +
      line(`M${x - 6} ${y}H${x + w + 10}`, MAST, 9)
    );
  };
  // Pairs of x and height. A mast's top is at -high - 60 and its foot at -60, hidden by the hull
  // that is painted later. The flag is set by hand at -620, the top of the mast of 560, so a
  // change to that height must move the flag as well.
  const masts = [
    [-210, 470],
    [10, 560],
    [210, 440],
  ] as const;
  const flag = (x: number, y: number) => {
    // Added to the upper hem and taken from the lower one, so the two edges bend against each
    // other. The skull follows with 0.3 of it, which keeps it on the cloth.
    const wave = 14 * sway(time, 4);
    return (
      fill(
        `M${x} ${y}Q${x + 40} ${y - 16 + wave} ${x + 84} ${y + 4}T${x + 150} ${y + 2}V${y + 74}Q${x + 120} ${y + 88 - wave} ${x + 84} ${y + 78}T${x} ${y + 74}Z`,
        isPirate ? '#16141E' : '#C8343A',
      ) +
      (isPirate
        ? disc(x + 66, y + 34 + wave * 0.3, 19, '#F4F0E4', 17) +
          rect(x + 56, y + 44 + wave * 0.3, 20, 14, '#F4F0E4', 4) +
          disc(x + 59, y + 33 + wave * 0.3, 5, '#16141E') +
          disc(x + 73, y + 33 + wave * 0.3, 5, '#16141E')
        : '')
    );
  };
  const flames = isBurning
    ? many(26, 5, ({ between }, i) => {
        // The share of its life that a flame has behind it. Each flame has five lives between time
        // 0 and 1 and starts at its own point, and since five is whole the end meets the
        // beginning. The colour index is capped at 3: an odd flame at 0.9 gives 3.6 + 0.6, which
        // would fall past the last colour.
        const own = (time * 5 + between(0, 1)) % 1;
        return disc(
          270 + between(-60, 60) - 120 * own,
          -390 + between(-40, 130) - 190 * own,
          between(16, 46) * (1 - own * 0.5),
          ['#FFF0A8', '#FFB03A', '#F06A24', '#5A3A3A'][Math.min(3, Math.floor(own * 4 + (i % 2) * 0.6))]!,
          undefined,
          { opacity: 1 - own * 0.7 },
        );
      }) + shine(250, -360, 420, '#FF9A3A', 0.6)
    : '';
  // Later strings are painted over earlier ones: masts, ropes, sails and flag first, then the hull
  // over their feet, then gun ports and lit windows on the hull, and the flames over it all.
  return (
    masts.map(([x, high]) => rect(x - 8, -high - 60, 16, high, MAST)).join('') +
    line('M-300 -90L-210 -520M-130 -80L10 -610M110 -80L210 -490M330 -110L210 -480M470 -200L210 -470', '#3A2A22', 3) +
    (hasSails
      ? masts
          .map(
            ([x, high], i) =>
              belly(x - 74, -high + 20, 130, high * 0.26, i) +
              belly(x - 96, -high + 40 + high * 0.27, 170, high * 0.36, i + 3),
          )
          .join('') + fill(`M240 -440Q${390 + 20 * sway(time, 2)} -330 452 -196L236 -150Z`, SAIL)
      : masts
          .map(([x, high]) => line(`M${x - 80} ${-high + 50}H${x + 80}M${x - 96} ${-high + 200}H${x + 96}`, MAST, 9))
          .join('')) +
    flag(10, -620) +
    fill('M-390 -190Q-400 20 -290 60H240Q360 40 430 -130L500 -200L420 -150Q300 -96 120 -96H-190L-230 -170Z', HULL) +
    fill('M-384 -140Q-380 -60 -360 0H330Q386 -60 420 -120Q300 -60 120 -60H-230Z', '#7E4E32') +
    line('M-388 -178L-232 -158L-190 -88H120Q300 -90 426 -146', TRIM, 9) +
    times(7, i => rect(-230 + i * 80, -36, 32, 30, '#24160E', 4)) +
    times(3, i => rect(-372 + i * 44, -146 + i * 5, 28, 34, '#FFD070', 5)) +
    shine(-330, -130, 130, '#FFC860', 0.6) +
    flames
  );
}

/**
 * One row of water from -1500 to 1500: fifteen waves of 200, each a crest and, through the
 * mirrored control point of t, a trough. The crests swell in place rather than travel, and i / 5
 * lets the swell pass along the row. A different ahead keeps two rows from moving as one. It is
 * filled down to 1500, so a row hides whatever was painted before it and lies lower.
 */
const crests = (y: number, high: number, tone: string, time: number, speed: number, ahead: number) =>
  fill(
    `M-1500 1500V${y}${times(15, i => `q50 ${-high * (1 + 0.35 * sway(time, speed, i / 5 + ahead))} 100 0t100 0`)}V1500Z`,
    tone,
  );

/**
 * Open at the end, so "stormy" and "gales" count as well, while the boundary in front keeps
 * "through" from passing as "rough". There is no i flag, so told has to come in lower case.
 */
const isStormy = (told: string) => /\bstorm|\bthunder|\blightning|\bgale|\brough|\bhurricane/.test(told);
/**
 * Gives 1 within 0.016 of four moments. The first two make a double flash: 0.2 is lit until 0.216
 * and 0.24 from 0.224 on, with a short dark gap at 0.22.
 */
const flashAt = (time: number) => ([0.2, 0.24, 0.55, 0.83].some(one => Math.abs(time - one) < 0.016) ? 1 : 0);
/**
 * Gives an empty string without a flash, so callers can add it unconditionally.
 */
const bolt = (x: number, flash: number) =>
  flash
    ? line(`M${x} -470L${x - 60} -290L${x - 6} -280L${x - 80} -90`, '#F4F0FF', 10) +
      shine(x - 30, -260, 620, '#C8D0FF', 0.8)
    : '';
const rain = (time: number) =>
  many(110, 12, ({ between }) => {
    // The speed is rounded to a whole number, so each drop makes full falls between time 0 and 1
    // and stands at the end where it began.
    const fall = (time * Math.round(between(9, 14)) + between(0, 1)) % 1;
    const x = between(-1000, 1200) - 170 * fall;
    return line(`M${x} ${-480 + 980 * fall}l-17 54`, '#C8DCE8', 3, { opacity: 0.45 });
  });

/**
 * The sky's tones from top to bottom, then the water far off, half way and near. puff reads the
 * last sky tone but one, so the sky needs at least two.
 */
type Hour = readonly [string[], string, string, string];
/**
 * The first match wins: "a stormy night" gets the storm's colours, and "a dark morning" those of
 * the night. With no word for the hour it is day.
 */
const hourOf = (told: string): Hour =>
  isStormy(told)
    ? [['#141A26', '#2E3A4A', '#5A6870'], '#24404E', '#1A3240', '#10222E']
    : /\bnight|\bmoon|\bstars|\bdark/.test(told)
      ? [['#080E26', '#1A2654', '#3A4A80'], '#1E3462', '#162850', '#0E1C3C']
      : /\bsunset|\bsunrise|\bdawn|\bdusk|\bevening|\bmorning/.test(told)
        ? [['#54386E', '#D0647A', '#FFB46A', '#FFE0A0'], '#A8647A', '#7A4A6E', '#4E3058']
        : [['#3E94CC', '#9AD0EA', '#F2F6E8'], '#3A94AC', '#2A7A96', '#1C6080'];

/** A bottle on its side, with a cork. */
const GLASS = 'M-640 -60Q-640 -250 -400 -270H230Q330 -260 380 -130H560V70H380Q330 210 230 220H-400Q-640 200 -640 -60Z';
/**
 * Made from the same outline that is stroked as the glass, so the sea ends exactly where the
 * bottle does.
 */
const bottled = clipTo(GLASS);

/** Over the sea, or out of the clouds, towards an island or away from a harbour. */
function sailing(whole: number, stage: Stage) {
  const { told } = stage;
  // Whoever is at the wheel is seen from near by, once we know of what ship.
  const isHelmed = /\b(?:wheel|helm)\b/.test(told);
  // The cut to the wheel. What is left of the time is stretched to run from 0 to 1 again: 0.78
  // becomes 0.22 / 0.44, or 0.5.
  if (isHelmed && whole > 0.56) return helm((whole - 0.56) / 0.44, stage);
  // The first part is stretched likewise, so the voyage has run its course when the cut comes:
  // 0.28 becomes 0.5.
  const time = isHelmed ? whole / 0.56 : whole;
  const [tones, far, middle, near] = hourOf(told);
  const isNight = /\bnight|\bmoon/.test(told);
  const isStorm = isStormy(told);
  // Decides between clouds and water around the hull. The name of the legendary ship holds
  // "flying" and yet belongs on the sea, so it rules the clouds out even if they are told too.
  const isFlying = /\bfl(?:ying|ies)\b|\bclouds\b|\bsky ship|\bairship/.test(told) && !/\bflying dutchman/.test(told);
  const hasIsland = /\bisland|\bisle/.test(told);
  // Only changes the shape of the island; without a word for an island nothing of it is drawn.
  const hasSkull = /\bskull/.test(told);
  const leaves = /\bharbou?r|\bport\b|\bquay/.test(told);
  const isBottled = /\bbottle/.test(told);
  const roll = isStorm ? 7 : isBottled ? 5 : 2.4;
  // Starts at 1 and falls to 0 as the ship comes up out of the clouds. For other tellings it is 0
  // throughout, and the ship is at its height from the start.
  const rises = isFlying && /\bburst|\bris|\bup out|\bemerg|\bbreaks?\b/.test(told) ? 1 - done(time, 0.05, 0.4) : 0;
  const flash = isStorm ? flashAt(time) : 0;
  // The course of ship and island. A loop holds it at 0, since a journey would jump back at the
  // seam; the ship then only drifts a little to and fro.
  const go = stage.isLoop ? 0 : time;
  // Drawn with its foot at 0 and set at 96, just above the first row of water at 110, which covers
  // the foot. It grows while the ship shrinks, so the ship seems to sail away from us and towards
  // it.
  const island = place(
    hasSkull
      ? fill('M-360 0Q-330 -90 -250 -110Q-250 -360 0 -380Q250 -360 250 -110Q340 -90 380 0Z', '#5E6A62') +
          fill('M40 -376Q250 -350 250 -110Q340 -90 380 0H120Q60 -200 40 -376Z', '#465048') +
          disc(-90, -210, 62, '#141A1E', 70) +
          disc(96, -210, 62, '#141A1E', 70) +
          fill('M0 -150L-26 -90H28Z', '#141A1E') +
          times(6, i => rect(-92 + i * 34, -66, 20, 50, '#141A1E', 6)) +
          [-90, 96].map(x => shine(x, -210, 90, '#8CFF9A', 0.5)).join('')
      : fill('M-380 0Q-300 -70 -190 -90L-60 -270L30 -190L110 -240L260 -70Q340 -50 390 0Z', '#4E7A56') +
          fill('M-60 -270L30 -190L110 -240L260 -70Q340 -50 390 0H40Z', '#3A6244'),
    { x: mix(470, 400, go), y: 96, scale: mix(0.42, 0.95, go) },
  );
  // The remainder gives uneven heights that stay the same in each frame. Wall and roof repeat the
  // same term and must keep doing so: house 1 has its wall up to -167 and its roof from -165.
  const town = leaves
    ? place(
        times(
          9,
          i =>
            rect(i * 92, -120 - ((i * 47) % 70), 84, 210, ['#C88A5A', '#A86A6A', '#D8B47A'][i % 3]!) +
            fill(`M${i * 92 - 6} ${-118 - ((i * 47) % 70)}l48 -56l48 56Z`, '#5A3A44') +
            rect(i * 92 + 28, -70, 20, 30, '#FFD98A'),
        ),
        { x: mix(-860, -1240, time), y: 110, scale: mix(0.9, 0.7, time) },
      )
    : '';
  // Added to the ship's y. With rises at 1 it is 430, which sinks the hull into the front clouds;
  // at 0 it is -90, a little above where it would float.
  const lift = isFlying ? -90 + 520 * rises : 0;
  // The test for the figure is the same as in the players of the sailing entry. The two must stay
  // alike, or a player is asked for that was not declared.
  const boat = place(
    ship({
      isPirate: /\bpirate|\bcaptain|\bblack flag/.test(told),
      isBurning: /\bfire|\bburn\w*|\bflam/.test(told),
      hasSails: true,
      time,
    }) +
      (/\bwoman|\bcaptain|\bgirl/.test(told)
        ? stage.player('figure', {
            x: /\bfront|\bbow\b|\bprow/.test(told) ? 350 : -290,
            y: /\bfront|\bbow\b|\bprow/.test(told) ? -112 : -170,
            high: 190,
            look: 'stand',
          })
        : ''),
    {
      x: (hasIsland ? mix(-420, -220, go) : mix(-200, 110, go)) + (stage.isLoop ? 16 * sway(time) : 0),
      y: 214 + lift + (isStorm ? 34 : 14) * sway(time, 2),
      scale: hasIsland ? mix(0.94, 0.74, go) : isBottled ? 0.6 : 0.86,
      turn: roll * sway(time, 2, 0.2),
    },
  );
  const puff = (y: number, tone: string, seed: number, speed: number) =>
    many(20, seed, ({ between }, i) => {
      // The remainder of a negative number is negative in JavaScript, hence the second round. A
      // puff at -80 gives 2920 and so x 1420: what leaves on the left comes back on the right.
      const x = ((((i * 150 + between(0, 90) - time * speed) % 3000) + 3000) % 3000) - 1500;
      return disc(x, y + between(-20, 60), between(110, 210), tone, between(70, 120));
    }) + rect(-1500, y + 60, 3000, 1400, tone);
  // The ship is painted between two layers of water or cloud, and the front one hides its keel.
  // Island and town come before the back layer, so their feet are covered too.
  const scene =
    sky(tones, -450, 160) +
    (isNight && !isStorm
      ? starlight(90, 90, { seed: 2 }) + disc(-470, -260, 74, '#F8F0D0') + shine(-470, -260, 300, '#F8F0D0', 0.5)
      : '') +
    (isStorm ? stormclouds(time) : '') +
    (!isNight && !isStorm ? shine(380, 60, 560, '#FFF4CC', 0.8) : '') +
    bolt(420, flash) +
    (hasIsland ? island : '') +
    town +
    (isFlying
      ? puff(170, tones.at(-2)!, 4, 160)
      : crests(110, isStorm ? 26 : 9, far, time, 2, 0) + crests(172, isStorm ? 40 : 12, middle, time, 3, 0.3)) +
    boat +
    (isFlying
      ? puff(330, '#FFFFFF', 9, 420)
      : crests(240, isStorm ? 60 : 18, middle, time, 2, 0.55) + crests(330, isStorm ? 70 : 22, near, time, 3, 0.8)) +
    (isStorm
      ? rain(time)
      : flock(8, 4, (time * 0.8 + 0.1) % 1, { x: -300, y: -60, far: 700, colour: isNight ? '#0E1430' : '#FFFFFF' }));
  if (!isBottled) return place(seen(scene, 1.06, 0, 0), { turn: isStorm ? 1.6 * sway(time, 1) : 0 }) + edges(0.5);
  // The whole scene is shrunk and clipped to the glass. Table and shadow go beneath it, outline,
  // gleam and cork on top.
  return (
    rect(-1300, -1300, 2600, 2600, '#2A1C22') +
    shine(-300, -260, 900, '#FFB45A', 0.4) +
    rect(-1300, 250, 2600, 1200, '#6A4028') +
    times(6, i => line(`M-1300 ${300 + i * 44}H1300`, '#55321E', 5)) +
    disc(-60, 262, 620, '#1A0E10', 34, { opacity: 0.55 }) +
    `<g clip-path="${bottled}">${place(scene, { x: -80, y: -50, scale: 0.82 })}</g>` +
    line(GLASS, '#DCEFF4', 12, { opacity: 0.8 }) +
    line('M-560 -130Q-520 -210 -390 -226H-60', '#FFFFFF', 16, { opacity: 0.6 }) +
    rect(548, -66, 110, 142, '#B8804E', 14) +
    rect(556, -66, 22, 142, '#8A5A34') +
    edges(0.6)
  );
}

/** It is the best day of her life, and the sea is over the rail. */
function helm(time: number, stage: Stage) {
  const { told } = stage;
  // At the wheel a storm is the rule: "a pirate at the helm" says nothing of weather and gets one.
  // Only words of calm, light, night or clouds prevent it, and a storm word beats those.
  const isStorm = isStormy(told) || !/\bcalm|\bsunset|\bnight|\bsun|\bclouds|\bflying/.test(told);
  // Asks for the storm's colours by name, since told may hold no storm word when the storm is only
  // assumed. The far water is skipped, because two rows are drawn here.
  const [tones, , sea, foam] = hourOf(isStorm ? 'storm' : told);
  // A ship that flies has clouds below its rail.
  const [middle, near] = !isStorm && /\bclouds|\bflying/.test(told) ? ['#FFFFFF', '#E4EEF8'] : [sea, foam];
  const flash = isStorm ? flashAt(time) : 0;
  const tilt = (isStorm ? 7 : 2) * sway(time, 2);
  // A slow wide turn and a quicker small one are added, so the wheel seems to be fought with
  // instead of swinging evenly.
  const turn = 80 * sway(time, 1, 0.1) + 30 * sway(time, 3);
  // Eight spokes at 45 degrees each, all drawn around 0, so the whole wheel turns on its hub. The
  // rim takes two arcs because one arc cannot end where it starts.
  const wheel = place(
    times(8, i => place(rect(-11, -204, 22, 204, '#7E4E2C', 10) + disc(0, -206, 17, '#A86E40'), { turn: i * 45 })) +
      line('M-140 0A140 140 0 1 0 140 0A140 140 0 1 0 -140 0', '#8E5A34', 34) +
      line('M-140 0A140 140 0 1 0 140 0A140 140 0 1 0 -140 0', TRIM, 6) +
      disc(0, 0, 44, '#8E5A34') +
      disc(0, 0, 20, TRIM),
    { x: 190, y: 90, turn },
  );
  const spray = many(40, 8, ({ between }) => {
    // Three flights for each drop. The product own * (1 - own) is 0 at both ends and 0.25 in the
    // middle, so a drop rises from 220, is highest at half time and falls back as it fades.
    const own = (time * 3 + between(0, 1)) % 1;
    return disc(
      between(-900, -300) + 900 * own,
      220 - 560 * own * (1 - own) * between(0.5, 1.5),
      between(5, 17),
      '#E4F2F6',
      undefined,
      { opacity: 1 - own },
    );
  });
  // Sea and deck turn against each other: a tilt of 7 gives -9.8 and 2.8 degrees. The captain is
  // painted before post and wheel and so stands behind them. The look changes by eighths of the
  // time, with "steers" in the first, fourth and seventh and "laughs" in the others.
  const scene =
    place(
      sky(tones, -450, 160) +
        (isStorm ? stormclouds(time) : '') +
        bolt(-420, flash) +
        crests(90, isStorm ? 60 : 14, middle, time, 2, 0) +
        crests(170, isStorm ? 80 : 16, near, time, 3, 0.4),
      { turn: -tilt * 1.4 },
    ) +
    place(
      rect(-1300, 200, 2600, 22, MAST) +
        times(22, i => rect(-1280 + i * 120, 210, 18, 130, '#6A4028', 6)) +
        rect(-1300, 322, 2600, 1200, '#8A5A38') +
        times(15, i => line(`M${-700 + i * 100} 322L${-1400 + i * 200} 900`, '#6E4428', 6)) +
        rect(-620, -1200, 44, 1540, MAST) +
        line('M-600 -460L-1100 330M-600 -460L-200 330M-860 -60L-480 -60M-960 120L-380 120', '#3A2A22', 6) +
        stage.player('captain', { x: -6, y: 420, high: 680, look: Math.floor(time * 8) % 3 ? 'laughs' : 'steers' }) +
        rect(150, 90, 80, 330, '#5E3A22', 10) +
        wheel,
      { turn: tilt * 0.4 },
    ) +
    (isStorm ? spray + rain(time) : '');
  return seen(scene, mix(1.04, 1.22, time), mix(0, 30, time), mix(0, -50, time)) + edges(0.55);
}

const AT_SEA =
  'thunderstorm queen sea ocean wave water storm rain thunder lightning wind cloud star moon sun fog mist horizon sail mast flag deck crew bird gull';

/**
 * A woman unless only a man is told: "a man at the wheel" gets the beard, "a pirate at the wheel"
 * does not, and where both are told the woman wins. The keys of looks are those that helm asks
 * for.
 */
const captain = (told: string): Record<string, Player> => ({
  captain: {
    told:
      /\b(?:woman|her|she|girl|lady|zahra|quill)\b/.test(told) || !/\b(?:man|his|he|boy)\b/.test(told)
        ? 'a pirate woman with black curly hair in a red coat'
        : 'a pirate with a black beard in a red coat',
    looks: { laughs: { pose: 'hug', feel: 'laugh' }, steers: { pose: 'drape', feel: 'laugh' } },
  },
});

/**
 * helm is drawn in two ways: by its own entry with the full time, or by sailing after its cut.
 */
export const voyage = {
  helm: {
    tells: [
      /\b(?:captain|pirate|helmsman|sailor|woman|man|girl)\b/,
      /\b(?:wheel|helm|steer\w*)\b/,
      /\b(?:ship|sea|boat|storm|deck|pirate)\b/,
    ],
    unless: /\b(?:car|truck|bus|fight\w*|sword|narrowboat|canal|dragon|spaceship)\b/,
    shows: `${AT_SEA} captain pirate helmsman sailor woman man girl wheel helm steer ship boat laugh stand hold turn coat hat life love shout smile sing cry scream front face`,
    players: captain,
    draw: helm,
  },
  sailing: {
    tells: [
      /\b(?:pirate ship|sailing ship|tall ship|galleon|sailing boat|ship in a bottle|old ship|ships?)\b/,
      /\b(?:sail\w*|leav\w*|storm|waves?|sea|ocean|island|night|bottle|harbou?r|fl(?:ies|ying)|clouds|loop|moon\w*)\b/,
    ],
    unless:
      /\b(?:space|star ?ship|cruise|titanic|steam\w*|rocket|alien|sink\w*|dragon|kraken|whale|octopus|fight\w*|battle|sword|cannon\w*|shoot\w*|cats?|row\w*|goat|map|people|soldiers?|handkerchiefs?|container|lighthouse|desert|jump\w*|dance\w*|hand|crash\w*|ghosts?|war)\b/,
    shows: `${AT_SEA} ship galleon boat bottle pirate leave go come approach fly burst rise break drift float pass island skull mountain palm treasure harbour harbor port quay town night captain woman coat front bow fire flame burn desk shelf lamp mystery journey adventure head wheel helm laugh steer life love smile shout`,
    // The figure stands on deck in the wide view; the captain joins when a wheel or helm is told,
    // for the part that sailing leaves to helm. Spreading false adds nothing, so the condition
    // needs no other branch.
    players: (told): Record<string, Player> =>
      /\bwoman|\bcaptain|\bgirl/.test(told)
        ? {
            ...(/\b(?:wheel|helm)\b/.test(told) && captain(told)),
            figure: {
              told: 'a woman with black hair in a red coat',
              size: 0.4,
              looks: { stand: { pose: 'stand', feel: 'smile' } },
            },
          }
        : {},
    draw: sailing,
  },
} satisfies Record<string, Tableau>;
