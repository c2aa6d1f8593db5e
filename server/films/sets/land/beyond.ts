/*
 * Draws four sets away from the ordinary ground: open space, the surface of another world, a sea
 * of clouds and a forest of giant glowing mushrooms. In the first three, words tested through
 * kit.says choose between variants, such as a station instead of drifting rocks. The globe and the
 * star field are shared by space and planet, which also bring their own light in place of the
 * kit's. Each maker first builds its parts around 0, 0 and then places them in layers that run
 * from far 1 to nearer ones.
 */
import {
  along,
  beam,
  blend,
  disc,
  FOOT,
  fill,
  heavens,
  type Kit,
  line,
  type Maker,
  many,
  mist,
  place,
  pool,
  ray,
  rect,
  ridge,
  shine,
  TOP,
  times,
  WIDE,
} from '../kit';
import { rock, sidesOf, sunward } from './plants';

/** A globe with light on one side. */
const globe = (kit: Kit, r: number, colours: readonly string[], hasRing = false) => {
  // A ring is drawn in two halves with the disc between them: the first arc passes over the top
  // and is hidden by the globe, the second passes below and lies in front of it. Moving either one
  // breaks the effect.
  const way = sunward(kit);
  // The cast hides the length from the type checker, so a caller has to give three colours: body,
  // bands and shade, in that order.
  const [own, band, dark] = colours as [string, string, string];
  // Two half circles are needed, because an SVG arc that ends where it starts is not drawn. The
  // bands run the full width from -r to r and would stick out at the corners without this clip.
  const clip = `M${-r} 0A${r} ${r} 0 1 1 ${r} 0A${r} ${r} 0 1 1 ${-r} 0Z`;
  // The shade is a crescent on the side away from the sun. Its inner arc has a radius of 1.25 r
  // and bulges by 1.25 r - 0.75 r = 0.5 r, so for r 330 it covers from the edge at 330 to 165 from
  // the middle. Both sweep flags have to flip together with way.
  return (
    shine(0, 0, r * 1.5, own, 0.4) +
    (hasRing
      ? fill(
          `M${-r * 1.9} ${r * 0.3}A${r * 1.95} ${r * 0.42} -8 0 1 ${r * 1.9} ${-r * 0.3}L${r * 1.5} ${-r * 0.2}A${r * 1.5} ${r * 0.3} -8 0 0 ${-r * 1.5} ${r * 0.2}Z`,
          band,
          { opacity: 0.8 },
        )
      : '') +
    disc(0, 0, r, own) +
    `<g clip-path="inset(0)">${times(4, i => fill(`M${-r} ${-r * 0.6 + i * r * 0.38}Q0 ${-r * 0.46 + i * r * 0.38} ${r} ${-r * 0.66 + i * r * 0.38}V${-r * 0.52 + i * r * 0.38}Q0 ${-r * 0.3 + i * r * 0.38} ${-r} ${-r * 0.48 + i * r * 0.38}Z`, band, { opacity: 0.6, clip }))}</g>` +
    fill(
      `M0 ${-r}A${r} ${r} 0 0 ${way > 0 ? 0 : 1} 0 ${r}A${r * 1.25} ${r * 1.25} 0 0 ${way > 0 ? 1 : 0} 0 ${-r}Z`,
      dark,
      { opacity: 0.55 },
    ) +
    (hasRing
      ? fill(
          `M${-r * 1.9} ${r * 0.3}A${r * 1.95} ${r * 0.42} -8 0 0 ${r * 1.9} ${-r * 0.3}L${r * 1.5} ${-r * 0.2}A${r * 1.5} ${r * 0.3} -8 0 1 ${-r * 1.5} ${r * 0.2}Z`,
          band,
        )
      : '')
  );
};

/**
 * Readonly, so stars spreads it into a new array before handing it to beam.
 */
const NIGHT = ['#05061C', '#1A1450', '#4A2A7A'] as const;

/** Stars, the bright ones with a cross, and a band of mist that glows. */
const stars = (kit: Kit, count = 260) =>
  rect(-WIDE, TOP, 2 * WIDE, FOOT - TOP, beam([...NIGHT], 0, -1300, 0, 300)) +
  times(
    5,
    i =>
      `<g transform="translate(${-1100 + i * 540} ${-900 + i * 120}) rotate(-14) scale(1 0.42)">${shine(0, 0, 620, i % 2 ? '#C83E9A' : '#2E7AD8', 0.34)}</g>`,
  ) +
  many(count, kit.where.seed + 2, ({ between }) =>
    disc(between(-WIDE, WIDE), between(-1500, 400), between(1, 3.6), '#FFFFFF', undefined, {
      opacity: between(0.4, 1),
    }),
  ) +
  many(10, 9, ({ between }) => {
    // These ten take a fixed 9, while the small stars take the seed of the kit plus 2. Each cross
    // is four curves that all bend towards the centre x, y, which leaves thin points of length r.
    const [x, y, r] = [between(-WIDE, WIDE), between(-1000, 0), between(10, 20)];
    return (
      shine(x, y, r * 3, '#BFD8FF', 0.6) +
      fill(
        `M${x} ${y - r}Q${x} ${y} ${x + r} ${y}Q${x} ${y} ${x} ${y + r}Q${x} ${y} ${x - r} ${y}Q${x} ${y} ${x} ${y - r}Z`,
        '#FFFFFF',
      )
    );
  });

/**
 * The rim takes its side from the kit, so figures are lit from the same side as in other sets,
 * while air and edges are fixed for a night without a ground.
 */
const lightOf = (kit: Kit, colour = '#BFE4FF') => ({ air: '#C4C8F4', edges: 0.55, rim: { colour, side: kit.side } });

export const space: Maker = {
  names:
    'space|outer space|galaxy|universe|cosmos|orbit|milky way|deep space|asteroid belt|asteroid field|asteroids|meteor field|stars|among the stars|spacewalk|black hole|nebula|void|gas giant|space battle|hyperspace|wormhole',
  hour: 'night',
  make: (_, kit) => {
    // Decides only the nearer layer. The black hole is tested separately further down, so a
    // station and a hole can stand in one picture.
    const isStation = kit.says(/\b(?:space station|iss|satellite|orbit\w*|spacewalk)\b/i);
    const way = sunward(kit);
    // Two rows of four cells. As four is even, i % 2 gives both rows the same colour in a column,
    // which makes upright stripes.
    const panel = times(8, i =>
      rect(-30 + (i % 4) * 76, -70 + Math.floor(i / 4) * 74, 70, 68, i % 2 ? '#2E4E9A' : '#3A62B4', 3),
    );
    // A panel reaches from -30 to 268 around its own zero. The one at -430 therefore ends at -162
    // and the one at 200 begins at 170, just clear of the hull, which spans -150 to 150.
    const orbiter =
      line('M-760 0H760', '#A8B4CC', 22) +
      times(4, i => place(panel, { x: [-760, -430, 200, 530][i]! })) +
      rect(-150, -74, 300, 148, '#E4E8F2', 60) +
      rect(-150, 10, 300, 64, '#98A4C0', 50) +
      rect(-36, -190, 72, 130, '#CCD4E4', 26) +
      times(3, i => disc(-80 + i * 80, -14, 19, kit.glow));
    // The order gives the depth: glow and flattened discs first, then the dark disc over their
    // middle, then its bright edge, and last the curved band that crosses in front.
    const hole =
      shine(0, 0, 460, '#FF9A3E', 0.8) +
      `<g transform="rotate(-14)">${disc(0, 0, 380, '#FFB45E', 74) + disc(0, 0, 300, '#FFF0C0', 40)}</g>` +
      disc(0, 0, 150, '#04030C') +
      disc(0, 0, 158, 'none', 158, { stroke: '#FFE0A0', strokeWidth: 12 }) +
      fill('M-370 96Q0 190 364 -92Q0 60 -370 96Z', '#FFD890');
    // Big things go to the side away from the sun through way * a negative x. The rocks may turn
    // by any angle, since nothing here stands on a ground.
    return {
      isIndoors: false,
      ground: 'air',
      layers: [
        { far: 1, drawing: stars(kit) },
        {
          far: 0.92,
          drawing: kit.says(/\bblack hole\b/i)
            ? place(hole, { x: way * -200, y: -480 })
            : place(globe(kit, 330, ['#2E8AD8', '#6EC8C0', '#0A1440']), { x: way * -560, y: -230 }) +
              place(globe(kit, 74, ['#F2A45E', '#F8D08A', '#5A1E3A'], true), { x: way * 480, y: -640 }),
        },
        {
          far: 0.6,
          drawing: isStation
            ? place(orbiter, { x: way * 210, y: -600, turn: -9, scale: 0.6 })
            : along(9, 5, (_, { between }) =>
                place(rock(kit, between(30, 90), 0.2, '#7A6E9A'), { y: between(-800, 0), turn: between(0, 360) }),
              ),
        },
      ],
      light: lightOf(kit),
    };
  },
};

export const planet: Maker = {
  names:
    'planet|moon|mars|planet surface|alien planet|lunar surface|surface of the moon|asteroid|alien world|another planet|jupiter|saturn|venus|distant planet|space colony|moon base|spaceship landing',
  hour: 'night',
  make: (_, kit) => {
    const isMoon = kit.says(/\b(?:moon|lunar|asteroid)\b/i);
    const isMars = kit.says(/\b(?:mars|martian|red planet|rover)\b/i);
    const soil = isMoon ? '#B4B8CC' : isMars ? '#D8693E' : '#8A5AC8';
    // Used here instead of kit.tone, so that distance fades into the haze of this world. The
    // colour is first darkened with violet, and far then says how much haze is mixed in; at 0 only
    // the darkening is left.
    const tone = (colour: string, far: number) =>
      blend(blend(colour, '#1A1440', 0.24), isMars ? '#F2A06A' : isMoon ? '#1E1C4A' : '#E86AB4', far);
    // The inner ellipse is smaller and sits a little lower, so the wall behind it shows thicker.
    // With a wide of 100 the outer one spans -16 to 16 and the inner one -7 to 15, leaving 9 at
    // the back and 1 in front.
    const crater = (wide: number, far: number) =>
      disc(0, 0, wide, tone(blend(soil, '#1A1440', 0.4), far), wide * 0.16) +
      disc(0, wide * 0.04, wide * 0.9, tone(blend(soil, '#1A1440', 0.2), far), wide * 0.11);
    const sky = isMars
      ? rect(-WIDE, TOP, 2 * WIDE, FOOT - TOP, beam(['#3A1430', '#B4482E', '#F7B878'], 0, -1050, 0, -150))
      : stars(kit);
    // The bulb sits at -high, on the end of the stem, and the shine has the same centre, so all
    // three have to move together. The shine keeps its full colour at any distance.
    const plant = (high: number, far: number) =>
      line(`M0 6Q${high * 0.2} ${-high * 0.5} 0 ${-high}`, tone('#2EA89A', far), high * 0.06) +
      disc(0, -high, high * 0.2, tone('#4EE0C0', far), high * 0.14) +
      shine(0, -high, high * 0.4, '#7AFFE0', 0.5);
    // The two ridges take seed and seed + 1, so they are not handed the same number. Glowing
    // plants are left out on the moon and on Mars.
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        {
          far: 1,
          drawing:
            sky +
            place(
              isMars
                ? disc(0, 0, 60, '#FFF0D8') + shine(0, 0, 260, '#FFF0D8', 0.6)
                : globe(
                    kit,
                    isMoon ? 150 : 190,
                    isMoon ? ['#2E8AE0', '#7AD0B4', '#0A1440'] : ['#F2A05A', '#F8D090', '#5A1E4A'],
                    !isMoon,
                  ),
              { x: sunward(kit) * 430, y: -560 },
            ),
        },
        { far: 0.8, drawing: ridge(kit.where.seed, -170, 250, tone(soil, 0.55), { points: 40 }) },
        {
          far: 0.5,
          drawing:
            ridge(kit.where.seed + 1, -130, 110, tone(soil, 0.3), { points: 30 }) +
            (isMoon || isMars
              ? ''
              : along(9, 4, (_, { between }) => place(plant(between(180, 360), 0.2), { y: -120 }))),
        },
        {
          far: 0,
          drawing:
            rect(-WIDE, -88, 2 * WIDE, FOOT, beam([tone(soil, 0.14), tone(soil, 0), '#120E30'], 0, -88, 0, 460)) +
            along(13, 6, (_, { between }) => place(crater(between(50, 150), 0.04), { y: between(-66, 200) })) +
            along(8, 7, (_, { between }) => place(rock(kit, between(50, 130), 0, soil), { y: -60 })) +
            pool(0, 0, 640, 50, '#FFFFFF', 0.16),
        },
      ],
      light: isMars ? { air: '#FFD2B4', edges: 0.5, rim: { colour: '#FFE8C8', side: kit.side } } : lightOf(kit),
    };
  },
};

export const clouds: Maker = {
  names:
    'clouds|cloud|sky|heaven|air|above the clouds|mid-air|midair|in the sky|hot air balloon|heavens|pearly gates|airplane wing|up in the air|floating island|dream|rainbow|atmosphere|cloud kingdom',
  hour: 'day',
  make: (_, kit) => {
    const puff = (size: number, far: number) => {
      // Every round is given as x, y and radius in shares of size, so a puff can be scaled freely.
      // For a size of 200 the third one has its centre at 36, -48 and a radius of 100.
      const [light, own, dark] = sidesOf(kit, '#FFFFFF', far);
      const rounds = [
        [-0.7, 0, 0.34],
        [-0.3, -0.18, 0.42],
        [0.18, -0.24, 0.5],
        [0.62, -0.04, 0.36],
      ] as const;
      // Draws all four rounds again, shifted by dy and scaled by part. Three passes build the
      // volume: shade lowest and largest, body over it, light highest and smallest.
      const all = (dy: number, part: number, colour: string) =>
        rounds
          .map(([x, y, r]) => disc(x * size, (y + dy) * size, r * size * part, colour, r * size * part * 0.82))
          .join('');
      const below = blend(own, dark, 0.4);
      // The bar comes after the shade and before the body. It gives the cloud a flat base, and the
      // body's rounds then cover its upper edge.
      return (
        all(0.06, 1.02, below) +
        rect(-size, 0, size * 2, size * 0.3, below, size * 0.15) +
        all(-0.03, 0.95, own) +
        all(-0.1, 0.62, blend(light, '#FFFFFF', 0.5))
      );
    };
    // Using count * 3 gives the rows different numbers, 27, 21 and 18. Each row is followed by a
    // plain rect starting 40 to 70 below it, so the bank of cloud goes on downwards.
    const row = (far: number, count: number, size: number, y: number) =>
      along(
        count,
        count * 3,
        (_, { between }) => place(puff(size * between(0.7, 1.2), far), { y: y + between(-30, 30) }),
        size * 1.3,
      );
    // Hangs from its grassy top at about 0. It is added before its layer's row of clouds, so these
    // paint over its lower end where they meet.
    const island =
      fill('M-330 0Q-300 -50 0 -54T330 0Q220 90 90 250Q20 330 -30 250Q-190 100 -330 0Z', kit.tone('#8A6A5A', 0.3)) +
      fill('M-336 4Q-300 -56 0 -60T336 4Q160 40 0 26T-336 4Z', kit.tone('#86BC5A', 0.26));
    // The rays start at y -520, the same as the sun's y; change both together, or the light no
    // longer comes from the sun's height.
    return {
      isIndoors: false,
      ground: 'air',
      layers: [
        {
          far: 1,
          drawing:
            heavens(kit, { sun: { r: 110, y: -520 }, low: 0, clouds: 3 }) +
            times(4, i => ray(sunward(kit) * 330, -520, -900 + i * 600, 200, [20, 240], kit.glow, 0.16)),
        },
        { far: 0.9, drawing: row(0.6, 9, 190, -150) + rect(-WIDE, -110, 2 * WIDE, FOOT, kit.tone('#FFFFFF', 0.56)) },
        {
          far: 0.7,
          drawing:
            (kit.says(/\bisland\b/i) ? place(island, { x: sunward(kit) * -420, y: -420 }) : '') +
            row(0.34, 7, 270, -20) +
            rect(-WIDE, 40, 2 * WIDE, FOOT, kit.tone('#FFFFFF', 0.32)),
        },
        { far: 0.3, drawing: row(0.1, 6, 330, 170) + rect(-WIDE, 240, 2 * WIDE, FOOT, kit.tone('#FFFFFF', 0.12)) },
      ],
      light: kit.light,
    };
  },
};

/** A land in which everything may grow: mushrooms, crystals, and light without a lamp. */
export const wonderland: Maker = {
  names:
    'magical forest|enchanted forest|fairy forest|wonderland|fairyland|magic forest|fantasy world|fantasy land|crystal cave|mushroom forest|dreamland|magical world|candy land|fairy tale|enchanted garden|fairy garden|another dimension|portal|imaginary place',
  hour: 'night',
  make: (_, kit) => {
    const cap = (high: number, far: number, colour: string) => {
      const [light, own, dark] = sidesOf(kit, colour, far);
      // The dark underside shares its lower curve with the cap, so both need the same -0.56 and
      // -0.66 or a seam opens. The dots alternate in height: for a high of 400 they lie at x -104,
      // -32, 40 and 112, with y -336 and -384 in turn.
      return (
        fill(
          `M${-high * 0.07} 6Q${-high * 0.03} ${-high * 0.5} ${-high * 0.06} ${-high * 0.8}H${high * 0.06}Q${high * 0.03} ${-high * 0.5} ${high * 0.09} 6Z`,
          kit.tone('#F2E4D4', far),
        ) +
        fill(
          `M${-high * 0.46} ${-high * 0.66}Q${-high * 0.4} ${-high * 1.1} 0 ${-high * 1.12}T${high * 0.46} ${-high * 0.66}Q0 ${-high * 0.56} ${-high * 0.46} ${-high * 0.66}Z`,
          own,
        ) +
        fill(
          `M${-high * 0.46} ${-high * 0.66}Q0 ${-high * 0.56} ${high * 0.46} ${-high * 0.66}Q0 ${-high * 0.7} ${-high * 0.46} ${-high * 0.66}Z`,
          dark,
        ) +
        times(4, i =>
          disc((-0.26 + i * 0.18) * high, (-0.84 - (i % 2) * 0.12) * high, high * 0.05, light, high * 0.036),
        ) +
        shine(0, -high * 0.7, high * 0.8, colour, 0.3)
      );
    };
    const colours = [kit.accent, '#C85AE8', '#3EC8D8', '#F25A9A'];
    return {
      isIndoors: false,
      ground: 'flat',
      layers: [
        { far: 1, drawing: heavens(kit, { sun: { r: 150 } }) + pool(0, -260, 800, 420, '#E87AE0', 0.3) },
        {
          far: 0.8,
          drawing:
            along(
              12,
              4,
              (_, { between, pick }) => place(cap(between(380, 640), 0.6, pick(colours)), { y: -170 }),
              330,
            ) + mist(-180, 130, kit.air, 0.8),
        },
        {
          far: 0.45,
          drawing:
            ridge(kit.where.seed, -120, 50, kit.tone('#3E5A7A', 0.3)) +
            along(7, 5, (_, { between, pick }) => place(cap(between(360, 560), 0.24, pick(colours)), { y: -120 }), 300),
        },
        {
          far: 0,
          drawing:
            rect(
              -WIDE,
              -80,
              2 * WIDE,
              FOOT,
              beam([kit.tone('#4A7A7A', 0.16), kit.tone('#2E4E5E'), kit.dark], 0, -80, 0, 380),
            ) +
            along(22, 6, (_, { between, pick }) =>
              place(cap(between(40, 100), 0.04, pick(colours)), { y: between(-66, -20) }),
            ) +
            pool(0, 10, 640, 60, kit.glow, 0.25),
        },
      ],
      // Each light drifts up to 50 sideways and 30 up and down around its own spot. Its strength
      // runs from 0.1 to 0.9, so it never goes out, and i keeps the lights from pulsing together.
      alive: seconds =>
        many(26, 7, ({ between }, i) =>
          shine(
            between(-1500, 1500) + 50 * Math.sin(seconds * 0.6 + i),
            between(-760, -60) + 30 * Math.cos(seconds * 0.8 + i * 2),
            between(10, 26),
            i % 2 ? kit.glow : '#BFFFF0',
            0.5 + 0.4 * Math.sin(seconds * 2 + i),
          ),
        ),
      aliveFar: 0.3,
      light: kit.light,
    };
  },
};
