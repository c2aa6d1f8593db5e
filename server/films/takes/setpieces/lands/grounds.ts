/*
 * Draws whole grounds, from mountains and water to sand, ice and a sea of clouds, each as one SVG
 * string. All take their heights from low, the horizon, and high, the lower edge, and stack layers
 * from far to near so that later ones cover earlier ones. Distant layers are mixed with the
 * colours of hills or sky, near ones keep their own or go darker. Several describe depth as a
 * share from 0 to 1 and raise it to a power, which crowds the far things together.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, times } from '../../kit';
import { lightOf } from './heavens';
import { blades, blend, firs, fogs, type Land, peaks, ridge, water } from './kit';

/** Mountains, lakes, rivers and sand. */

const short = (value: number) => value.toFixed(1);
/**
 * A larger part mixes more of the hills into the trees and makes them look further away. Under
 * snow it is the first of the hill tones, otherwise the second.
 */
const firTone = ({ tones, isSnowy }: Land, part: number) =>
  blend(blend(tones.dark, tones.leaf[1], 0.5), tones.hills[isSnowy ? 0 : 1], part);

/**
 * Peaks, ridges and firs take turns, each ridge hiding the feet of what stands behind it. The two
 * last groups of firs are rooted below the picture and keep to the sides, up to -0.5 on the left
 * and from 0.72 on the right, which frames the view and leaves the middle open.
 */
export function mountains(land: Land): string {
  const { low, high, tones, isSnowy, isTall } = land;
  const span = high - low;
  return (
    peaks(land, low + span * 0.14, high * (isTall ? 0.62 : 0.78), 4, true, [
      blend(tones.rock[0], tones.hills[0], 0.55),
      blend(tones.rock[1], tones.hills[0], 0.55),
    ]) +
    fogs(land, 0.1, 0.22, 0.5, 4) +
    peaks(land, low + span * 0.34, high * (isTall ? 0.42 : 0.5), 9) +
    ridge(land, low + span * 0.42, span * 0.2, 2, isSnowy ? tones.grass[0] : tones.hills[1]) +
    firs(land, low + span * 0.44, span * 0.2, {
      seed: 4,
      count: 30,
      colour: firTone(land, 0.4),
      snow: isSnowy ? tones.cap : '',
    }) +
    ridge(
      land,
      low + span * 0.62,
      span * 0.2,
      5,
      isSnowy ? blend(tones.grass[0], tones.grass[1], 0.3) : tones.hills[2],
    ) +
    firs(land, low + span * 0.72, span * 0.36, {
      seed: 7,
      count: 17,
      colour: firTone(land, 0.14),
      snow: isSnowy ? tones.cap : '',
    }) +
    ridge(land, low + span * 0.9, span * 0.2, 8, isSnowy ? tones.grass[1] : blend(tones.hills[2], tones.dark, 0.5)) +
    firs(land, high * 1.05, span * 0.6, {
      seed: 2,
      count: 6,
      colour: tones.dark,
      from: -1.15,
      to: -0.5,
      snow: isSnowy ? tones.cap : '',
    }) +
    firs(land, high * 1.08, span * 0.5, {
      seed: 3,
      count: 4,
      colour: tones.dark,
      from: 0.72,
      to: 1.15,
      snow: isSnowy ? tones.cap : '',
    })
  );
}

/** Still water in which one sees the mountains again. */
export function lake(land: Land): string {
  const { low, wide, high, tones, isTall, now, told } = land;
  // There may be no light in the sky; water then gets undefined for its place.
  const light = lightOf(land);
  const shore = low + (high - low) * 0.12;
  // Kept as one string because it is used twice, as the shore and as its reflection. Both
  // therefore match whatever is changed here.
  const hills =
    peaks(land, shore, high * (isTall ? 0.5 : 0.62), 4) +
    ridgeLow(land, shore, high * 0.13, 3, tones.hills[2]) +
    firs(land, shore + 4, high * 0.13, { seed: 5, count: 34, colour: firTone(land, 0.2) });
  // The mirror turns y into 2 * shore - y: with the shore at 100, a peak at 40 appears at 160, and
  // the shore itself stays where it is. The reflection has to follow the water in the string, or
  // the water would cover it. A slow sway of 4 to either side sets it apart from the still hills.
  return (
    hills +
    water(land, shore, light?.x) +
    `<g transform="translate(${short(4 * Math.sin(now * 0.8))} ${2 * shore}) scale(1 -1)" opacity="0.34">${hills}</g>` +
    times(9, i => {
      // The power of 1.4 sets the ripples close together near the shore and further apart in
      // front.
      const y = mix(shore + 30, high, (i / 8) ** 1.4);
      return line(
        `M${short(-wide + 120 * Math.sin(now * 0.5 + i * 2))} ${short(y)}h${short(wide * (0.5 + 0.2 * (i % 3)))}m${short(wide * 0.3)} 8h${short(wide * 0.3)}`,
        tones.water[0],
        3 + i * 0.5,
        { opacity: 0.4 },
      );
    }) +
    (/\b(?:pier|jetty|dock)\b/.test(told) ? pier(land) : '') +
    reeds(land)
  );
}
/**
 * A low wavy strip for the far shore. Its 31 points are 0.08 * wide apart and so reach from -1.2
 * to 1.2. The heights go up to the full value of up; the base is 2 below y, so that no gap shows
 * at the waterline.
 */
const ridgeLow = (land: Land, y: number, up: number, seed: number, colour: string) => {
  const { wide } = land;
  const points = Array.from(
    { length: 31 },
    (_, i) =>
      `${short(-wide * 1.2 + i * wide * 0.08)} ${short(y - up * (0.45 + 0.35 * Math.sin(i * 0.5 + seed) + 0.2 * Math.sin(i * 1.3)))}`,
  );
  return fill(`M${-wide * 1.2} ${y + 2}L${points.join('L')}L${wide * 1.2} ${y + 2}Z`, colour);
};
const pier = ({ wide, high, low, tones }: Land) => {
  const top = low + (high - low) * 0.5;
  return (
    fill(
      `M${-wide * 0.1} ${top}H${wide * 0.04}L${wide * 0.34} ${high * 1.1}H${-wide * 0.4}Z`,
      blend(tones.wood, tones.dark, 0.2),
    ) +
    times(10, i => {
      // The boards use the same share for both sides and for the height, so their ends lie exactly
      // on the straight edges of the pier. Corners changed in the outline must be changed here as
      // well. Halfway through the list the share is about 0.33, as far boards lie closer together.
      const part = (i / 10) ** 1.6;
      return line(
        `M${short(mix(-wide * 0.1, -wide * 0.4, part))} ${short(mix(top, high * 1.1, part))}H${short(mix(wide * 0.04, wide * 0.34, part))}`,
        tones.dark,
        2 + part * 5,
        { opacity: 0.5 },
      );
    })
  );
};
const reeds = (land: Land) => blades(land, land.tones.dark, { up: land.high * 0.26, count: 36, seed: 5 });

/** It comes down from the mountains to us, in wide bends. */
export function river(land: Land): string {
  const { low, wide, high, tones, isTall, now, isSnowy } = land;
  const span = high - low;
  // The middle of the river at a share of its way, 0 far and 1 near. The swing widens towards us,
  // from 0.35 to 0.85 of its full size.
  const bend = (part: number) => wide * (0.42 * Math.sin(part * 5.2 + 0.7) * (0.35 + part * 0.5));
  const half = (part: number) => mix(8, wide * 0.42, part ** 1.8);
  // Turns the share into a height. It ends at 1.08 of the ground, so the water runs out below the
  // picture.
  const at = (part: number) => low + span * 0.1 + span * 0.98 * part;
  // One bank from far to near; more widens it in proportion to the share, nothing at the far end
  // and in full in front.
  const edge = (side: number, more = 0) =>
    Array.from(
      { length: 25 },
      (_, i) => `${short(bend(i / 24) + side * (half(i / 24) + more * (i / 24)))} ${short(at(i / 24))}`,
    );
  // The same shape serves twice: widened by 24 in a dark tone as the wet edge, then as it is for
  // the water on top.
  const shape = (more: number) => `M${edge(-1, more).join('L')}L${edge(1, more).reverse().join('L')}Z`;
  return (
    peaks(land, low + span * 0.12, high * (isTall ? 0.5 : 0.62), 4) +
    rect(
      -wide * 1.2,
      low + span * 0.08,
      wide * 2.4,
      high * 2,
      beam([tones.grass[0], tones.grass[1]], 0, low, 0, high),
    ) +
    firs(land, low + span * 0.13, span * 0.16, { seed: 4, count: 40, colour: firTone(land, 0.36) }) +
    fill(shape(24), blend(tones.grass[1], tones.dark, 0.3)) +
    fill(shape(0), beam([...tones.water], 0, low, 0, high)) +
    many(30, 9, ({ between }) => {
      // A glint drifts towards us and starts again at the far end. Its x comes from the same bend
      // and half width as the banks and uses at most 0.8 of that width, so its start stays on the
      // water. It grows longer and thicker on the way.
      const part = (between(0, 1) + now * 0.09) % 1;
      const y = part ** 1.2;
      const x = bend(y) + between(-0.8, 0.8) * half(y);
      return line(
        `M${short(x)} ${short(at(y))}q${short(6 + 30 * y)} ${short(5 + 12 * y)} ${short(14 + 90 * y)} 2`,
        '#FFFFFF',
        2 + 5 * y,
        { opacity: 0.55 },
      );
    }) +
    times(6, k => {
      // Firs on both banks, in six steps from far to near. The limits are shares of wide, so the
      // bank is divided by it, and 0.16 keeps the trees off the water. With wide 500 and the share
      // at 0.2, the left group ends near -0.01 and the right one begins near 0.38. Trees grow and
      // darken as they come nearer.
      const part = 0.2 + k * 0.15;
      const y = at(part);
      const up = span * mix(0.12, 0.5, part);
      return (
        firs(land, y, up, {
          seed: 20 + k,
          count: 5,
          colour: firTone(land, 0.3 - part * 0.28),
          from: -1.15,
          to: (bend(part) - half(part)) / wide - 0.16,
          snow: isSnowy ? tones.cap : '',
        }) +
        firs(land, y, up, {
          seed: 40 + k,
          count: 5,
          colour: firTone(land, 0.3 - part * 0.28),
          from: (bend(part) + half(part)) / wide + 0.16,
          to: 1.15,
          snow: isSnowy ? tones.cap : '',
        })
      );
    })
  );
}

const cactus = (x: number, y: number, size: number, isNight: boolean) => {
  const [skin, shade] = isNight ? ['#1E3A4A', '#142A3A'] : ['#4A9A5A', '#2E6E4A'];
  // The same lines are drawn twice, 40 thick in the shade and 30 in the skin, which leaves an
  // outline of 5 all round.
  const arms = 'M0 0V-210M0 -70H-52V-130M0 -100H52V-170';
  return place(
    line(arms, shade, 40) + line(arms, skin, 30) + line('M-7 -6V-206M7 -6V-206', shade, 3, { opacity: 0.6 }),
    { x, y, scale: size },
  );
};

/** Dunes with a sharp edge between light and shadow; sand blows off their crests. */
export function desert(land: Land): string {
  const { wide, high, low, now, hour, isTall, told } = land;
  const span = high - low;
  const [sun, shade] =
    hour === 'night'
      ? ['#46598C', '#1E2C58']
      : hour === 'dusk'
        ? ['#F08A52', '#7A345E']
        : hour === 'dawn'
          ? ['#FFC08A', '#B0708A']
          : ['#FBCB7A', '#D08A4A'];
  // The whole dune in the light comes first, then its shaded side over it. Both use the same curve
  // for the right flank, so they end on one line; a change to one must go into the other. The
  // share far mixes in the sky and pales distant dunes.
  const dune = (x: number, y: number, w: number, up: number, far: number) => {
    const [a, b] = [blend(sun!, land.tones.sky[3]!, far), blend(shade!, land.tones.sky[3]!, far)];
    return (
      fill(
        `M${short(x - w)} ${y}Q${short(x - w * 0.4)} ${short(y - up * 0.2)} ${short(x)} ${short(y - up)}Q${short(x + w * 0.3)} ${short(y - up * 0.3)} ${short(x + w)} ${y}V${high * 1.3}H${short(x - w)}Z`,
        a,
      ) +
      fill(
        `M${short(x)} ${short(y - up)}Q${short(x + w * 0.3)} ${short(y - up * 0.3)} ${short(x + w)} ${y}V${high * 1.3}H${short(x - w * 0.1)}Q${short(x + w * 0.22)} ${short(y + up * 0.3)} ${short(x + w * 0.02)} ${short(y - up * 0.3)}Q${short(x - w * 0.06)} ${short(y - up * 0.7)} ${short(x)} ${short(y - up)}Z`,
        b,
      )
    );
  };
  // Cacti count as stony land, so a text that names them gets the mesas as well.
  const isStony = /\b(?:canyon|arizona|wild west|monument|mesa|cactus|cacti|utah)\b/.test(told);
  // Place as a share of wide and height as a share of high. The feet reach 20 below the horizon,
  // and the shaded side repeats the right edge of the rock.
  const mesas = isStony
    ? [
        [-0.62, 0.36],
        [0.2, 0.26],
        [0.74, 0.42],
      ]
        .map(([x, h]) => {
          const [up, w] = [h! * high, h! * high * 0.62];
          return (
            fill(
              `M${short(x! * wide - w)} ${low + 20}L${short(x! * wide - w * 0.72)} ${short(low - up)}H${short(x! * wide + w * 0.66)}L${short(x! * wide + w)} ${low + 20}Z`,
              blend(sun!, '#A83E2E', 0.5),
            ) +
            fill(
              `M${short(x! * wide + w * 0.1)} ${short(low - up)}H${short(x! * wide + w * 0.66)}L${short(x! * wide + w)} ${low + 20}H${short(x! * wide + w * 0.2)}Z`,
              blend(shade!, '#5E1E2E', 0.4),
            )
          );
        })
        .join('')
    : '';
  // Each dune is wider than the picture's half and hides the feet of what was drawn before it. Two
  // cacti stand between the middle dunes and the near one, and the large third one in front of
  // all.
  return (
    mesas +
    dune(-wide * 0.5, low + span * 0.06, wide * 1.1, span * 0.2, 0.5) +
    dune(wide * 0.55, low + span * 0.1, wide, span * 0.26, 0.4) +
    dune(-wide * 0.1, low + span * 0.3, wide * 1.5, span * (isTall ? 0.2 : 0.3), 0.2) +
    dune(wide * 0.9, low + span * 0.5, wide * 1.5, span * 0.3, 0.1) +
    (/\bcact(?:us|i)/.test(told)
      ? cactus(-wide * 0.5, low + span * 0.44, 1.1, hour === 'night') +
        cactus(wide * 0.1, low + span * 0.34, 0.6, hour === 'night')
      : '') +
    dune(-wide * 0.75, low + span * 0.84, wide * 1.9, span * 0.42, 0) +
    (/\bcact(?:us|i)/.test(told) ? cactus(wide * 0.56, low + span * 0.8, 1.9, hour === 'night') : '') +
    many(26, 4, ({ between }) => {
      // A streak crosses from left to right and begins again. Its opacity is 0 at both ends of the
      // way, which hides the jump.
      const own = (now * between(0.1, 0.3) + between(0, 1)) % 1;
      return line(
        `M${short(mix(-1.1, 1.1, own) * wide)} ${short(low + span * between(0.2, 0.95) + 10 * Math.sin(own * 9))}h${short(between(40, 130))}`,
        sun!,
        3,
        { opacity: 0.6 * Math.sin(own * Math.PI) },
      );
    })
  );
}

/** All of it from above the clouds. */
export function cloudsea(land: Land): string {
  const { wide, high, low, now, tones } = land;
  return times(5, k => {
    // Five banks from the horizon down. Each is paler or darker by turns, as the second and the
    // fourth sky tone alternate, and the share of sky falls from 0.5 to 0.06 towards us.
    const y = mix(low + 20, high * 0.96, k / 4);
    const tone = blend(tones.cloud, k % 2 ? tones.sky[1]! : tones.sky[3]!, 0.5 - k * 0.11);
    // The drift is now * 5 * k: the farthest bank only sways, while the nearest moves on by 20 for
    // each unit of now, which gives the depth. The rectangle fills in below the heads, so no lower
    // layer shows through between them.
    return (
      many(15, 40 + k, ({ between }, i) =>
        disc(
          mix(-1.25, 1.25, i / 14) * wide + 16 * Math.sin(now * 0.4 + i + k) + now * 5 * k,
          y + between(-16, 16),
          between(50, 90) + k * 18,
          tone,
        ),
      ) + rect(-wide * 1.3, y + 20, wide * 2.6, high * 2, tone)
    );
  });
}

/** What a lake is in winter: one walks over it, and sees what one has come from. */
export function ice({ wide, high, low, tones }: Land): string {
  // The same height as the shore in lake, so that both fit the same land; change them together.
  const top = low + (high - low) * 0.12;
  const pale = blend(tones.water[0], tones.cap, 0.62);
  return (
    rect(-wide * 1.3, top, wide * 2.6, high * 1.5, beam([pale, blend(pale, tones.water[1], 0.42)], 0, top, 0, high)) +
    many(9, 14, ({ between }) => {
      // Drawn first, as height, length and thickness of the crack all follow from it. At 0.5 a
      // crack is 155 long to one side or the other. The path runs on in three pieces, then steps
      // back to its second bend, where a short branch goes off.
      const part = between(0.1, 1);
      const [x, y, far] = [
        between(-1, 1) * wide,
        mix(top, high, part),
        (60 + 190 * part) * (between(0, 1) > 0.5 ? 1 : -1),
      ];
      return line(
        `M${short(x)} ${short(y)}l${short(far * 0.4)} ${short(9 * part)}l${short(far * 0.2)} ${short(-12 * part)}l${short(far * 0.5)} ${short(16 * part)}m${short(-far * 0.5)} ${short(-16 * part)}l${short(far * 0.1)} ${short(34 * part)}`,
        '#FFFFFF',
        2 + 3 * part,
        { opacity: 0.7 },
      );
    }) +
    many(8, 5, ({ between }) => {
      // Patches of snow lie flat on the ice: from the far edge to the near one they grow from 60
      // by 5 to 250 by 27. Nothing here uses now, so the ice stays still.
      const part = between(0, 1);
      return disc(between(-1.1, 1.1) * wide, mix(top, high, part), 60 + 190 * part, tones.cap, 5 + 22 * part, {
        opacity: 0.75,
      });
    })
  );
}
