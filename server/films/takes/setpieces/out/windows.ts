/*
 * Draws someone seated at the window of a moving vehicle while buildings and lights slide past
 * outside. Words in the told text, helped by setting and mood, decide on rain, tears, music,
 * sleep, a missed stop or a heart drawn on the glass. The scenery is cut to the window and laid
 * down first, then the person, then the table in front. One small sway is shared, at different
 * strengths, by cabin, traveller and cup, which gives the feel of the ride.
 */
import { beam, clipTo } from '../../../../../art/lib/svg';
import { disc, line, many, mix, place, rect, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { canvasOf, whole } from '../canvas';

/** At the window of whatever takes somebody home. */

/** With their head on the glass, and the town goes by in the rain. */
export function windowseat(scene: Scene): Shown {
  const { by, to, beat, time, seconds, isNight } = scene;
  const told = beat.told ?? '';
  const { wide, high, isTall } = canvasOf(scene);
  const now = time * seconds;
  const one = by[0]!;
  const [other] = to;
  // Rain counts from the told text or the setting. By day it also brings the dark sky, lit windows
  // and passing lamps of the night.
  const isWet = /\brain\w*|\bdrops?\b|\bstorm\w*/.test(told) || /rain/.test(scene.setting);
  const isSad =
    /\b(?:sad\w*|cr(?:y|ies|ying)|tears?|lonely|miss\w*|leav\w*|goodbye)\b/.test(told) || scene.mood === 'sorrow';
  const draws = /\bdraw\w*\b/.test(told) ? scene.from(0.16, 0.7) : 0;
  const isMusic = /\b(?:headphones?|music|earphones?|earbuds?|song)\b/.test(told);
  // The figure is far taller than the canvas, so that it is seen from the chest up. With high at
  // 500 and tall at 600, size is 2.33 and the body 1400 long. Anyone under 440 is treated as 440
  // and stays small.
  const size = (high * (isTall ? 2.7 : 2.8)) / Math.max(440, one.tall);
  const sky = isNight || isWet ? ['#141A3A', '#2E3A6A', '#5A4A7A'] : ['#7AB8E0', '#D8ECF4', '#F8E4C0'];
  const city = times(16, i => {
    const span = wide * 3;
    // Wraps each building round a belt three times wide. The second remainder is needed because
    // the first is negative for negative numbers: with wide 500, i = 0 and one second, -210
    // becomes 1290 and x is 540. Three speeds, 210, 273 and 336, give depth.
    const x = (((((i * span) / 16 - now * 210 * (1 + (i % 3) * 0.3)) % span) + span) % span) - span / 2;
    // The height comes from the index alone, between 0.5 and 1.16 of high, so a building keeps it
    // from frame to frame.
    const tall = high * (0.5 + ((i * 37) % 7) * 0.11);
    return (
      rect(
        x,
        high * 0.5 - tall,
        150,
        tall + 900,
        isNight || isWet ? ['#1C2248', '#262C58'][i % 2]! : ['#A8B8C8', '#B8C4CC'][i % 2]!,
      ) +
      times(4, n =>
        rect(x + 24 + (n % 2) * 60, high * 0.5 - tall + 40 + Math.floor(n / 2) * 90, 34, 44, '#FFD88A', 4, {
          opacity: isNight || isWet ? 0.85 : 0.25,
        }),
      )
    );
  });
  const lamps = many(13, 9, ({ between }, i) => {
    const span = wide * 3;
    const x = (((((i * span) / 13 - now * 420) % span) + span) % span) - span / 2;
    return isNight || isWet
      ? disc(x, between(-0.1, 0.5) * high, between(26, 60), ['#FFB84A', '#FF7A8A', '#8AD0FF'][i % 3]!, undefined, {
          opacity: 0.42,
        })
      : '';
  });
  const rain = isWet
    ? many(44, 12, ({ between }, i) => {
        // own is how far the drop has come, from the top at -high to the bottom at high, before it
        // starts again.
        const own = (now * between(0.12, 0.34) + between(0, 1)) % 1;
        const x = between(-1, 1) * wide * 1.05 + 12 * Math.sin(own * 14 + i);
        const y = -high + own * high * 2;
        return (
          line(
            `M${x.toFixed(0)} ${(y - between(30, 120)).toFixed(0)}Q${(x + 6).toFixed(0)} ${(y - 30).toFixed(0)} ${x.toFixed(0)} ${y.toFixed(0)}`,
            '#DDF0FC',
            5,
            { opacity: 0.5 },
          ) + disc(x, y, 8, '#EAF6FF', 11, { opacity: 0.85 })
        );
      })
    : '';
  const breath = isWet
    ? disc(wide * 0.3, -high * 0.06, 120 + 30 * Math.sin(now * 1.6), '#FFFFFF', 90 + 20 * Math.sin(now * 1.6), {
        opacity: 0.16,
      })
    : '';
  const sway = 3 * Math.sin(now * 5.1);
  const x = -wide * (isTall ? 0.24 : 0.16);
  // The feet end up far below the table, and chin is taken from them, so the hand that props the
  // head shakes with the body.
  const foot = one.tall * size * 0.88 - high * 0.06 + sway;
  const chin = [x + 62 * size, foot - one.tall * size * 0.8] as const;
  const isAsleep = /\b(?:asleep|sleep\w*|doz\w*|tired)\b/.test(told);
  // That was where they had to get off.
  const missed = /\bmiss\w* (?:his|her|their|the|my) (?:stop|station)\b/.test(told)
    ? place(
        line('M0 0V620', '#D8DCE8', 20) +
          disc(0, -60, 92, '#F2C23A') +
          disc(0, -60, 74, '#2E8A5A') +
          line('M-34 -86H34M-34 -60H34M-34 -34H10', '#FFFFFF', 13),
        {
          x: mix(wide * 1.2, -wide * 1.3, scene.from(0.36, 0.74)),
          y: -high * 0.3,
        },
      )
    : '';
  // Where the glass has steamed up, one can draw.
  const [gx, gy] = [wide * 0.5, -high * 0.2] as const;
  // The finger follows the same curve as heart below. It starts in the notch, 35 above gy, and is
  // at the lower point, 119 below, when draws is 0.5. Change the two formulas together, or the
  // line will part from the fingertip.
  const a = draws * 2 * Math.PI;
  const finger = [
    gx + 7 * 16 * Math.sin(a) ** 3,
    gy - 7 * (13 * Math.cos(a) - 5 * Math.cos(2 * a) - 2 * Math.cos(3 * a) - Math.cos(4 * a)),
  ] as const;
  // The first hand draws while draws is between 0 and 1 and otherwise rests; the second holds the
  // chin. Sleepers keep their eyes shut, except that after a missed stop they open them at 0.78,
  // when the sign has gone by at 0.74.
  const seen = one.act({
    x,
    y: foot,
    scale: size,
    hands: [
      draws > 0 && draws < 1 ? finger : [x + 130 * size, high * 0.5],
      [chin[0], chin[1] + 4 * Math.sin(now * 1.2)],
    ],
    pose: {
      lean: 7,
      nod: 8 + (isMusic ? 2.4 * Math.sin(now * 4.4) : 1.5 * Math.sin(now * 1.2)),
      gaze: 0.75,
      face: /\b(?:cry\w*|tears?|cries)\b/.test(told) ? 'crying' : isSad ? 'sorrow' : 'tender',
      miming:
        isAsleep && !(missed && time > 0.78)
          ? { lids: 'shut' }
          : Math.sin(now * 0.9) > 0.4
            ? { lids: 'half' }
            : undefined,
      wept: /\b(?:cry\w*|tears?|cries)\b/.test(told) ? now : undefined,
    },
  });
  // act gives back where the head came to be, nod and lean included, so it has to run before the
  // headphones are placed.
  const [hx, hy] = seen.head;
  // From there one sees one of them.
  const phones = isMusic
    ? place(
        line('M-62 4Q-70 -112 4 -116Q58 -112 62 -50', '#E8485E', 15) +
          disc(-60, 16, 24, '#E8485E', 34) +
          disc(-62, 16, 14, '#B8324A', 22),
        {
          x: hx - 8 * size,
          y: hy,
          scale: size * 0.6,
          turn: 11,
        },
      )
    : '';
  const friend = other
    ? other.draw({
        x: x - 300 * size * 0.6,
        y: other.tall * size * 0.84,
        scale: size * 0.96,
        pose: { gaze: 0.6, face: 'tender' },
      })
    : '';
  // The clip is what keeps buildings and lamps inside the window, since they are drawn well beyond
  // its edges.
  const pane = `<g clip-path="${clipTo(`M${-Math.round(wide * 0.92)} ${-Math.round(high * 0.86)}H${Math.round(wide * 1.4)}V${Math.round(high * 0.6)}H${-Math.round(wide * 0.92)}Z`)}">${rect(-1700, -1700, 3400, 3400, beam(sky, 0, -high, 0, high * 0.6))}${city}${lamps}${rain}${breath}</g>`;
  const cabin =
    rect(-1700, -1700, 3400, 3400, '#3A3E58') +
    rect(-wide * 0.97, -high * 0.91, wide * 2.6, high * 1.56, '#6A708C', 50) +
    pane +
    rect(-1700, high * 0.6, 3400, 34, '#8A90A8') +
    rect(-1700, high * 0.6 + 34, 3400, 1200, '#4A4E6A');
  // Forty short steps up to the share already drawn, so the last point is where the finger is now.
  // In the dark its colour is the middle one of the sky, as if the glass were clear there.
  const heart = (end: number) =>
    line(
      Array.from({ length: 41 }, (_, i) => {
        const t = (i / 40) * end * 2 * Math.PI;
        return `${i ? 'L' : 'M'}${(gx + 112 * Math.sin(t) ** 3).toFixed(0)} ${(gy - 7 * (13 * Math.cos(t) - 5 * Math.cos(2 * t) - 2 * Math.cos(3 * t) - Math.cos(4 * t))).toFixed(0)}`;
      }).join(''),
      isNight || isWet ? sky[1]! : '#5A8AA8',
      24,
    );
  const post =
    rect(wide * 0.9, -high * 0.9, 54, high * 1.52, '#6A708C', 8) +
    (draws > 0 ? disc(gx, gy, wide * 0.36, '#E4EEF8', high * 0.26, { opacity: 0.5 }) + heart(draws) : '');
  // A table to lean on, and something warm.
  const top = high * (isTall ? 0.64 : 0.54);
  // Each wisp of steam takes two seconds: halfway it has risen 13 and its opacity is down to 0.25,
  // and it starts again when it has faded to nothing.
  const table =
    rect(-1700, top, 3400, 1400, '#7A5A4E') +
    rect(-1700, top, 3400, 20, '#A88068') +
    place(
      rect(-150, -84, 300, 168, '#F4EEDC', 8) +
        rect(-6, -84, 12, 168, '#D8CCB0') +
        times(5, i => line(`M-130 ${-56 + i * 28}h104M26 ${-56 + i * 28}h${104 - (i % 2) * 30}`, '#A8A090', 5)),
      { x: -wide * 0.3, y: top + high * 0.17, turn: -7 },
    ) +
    line(`M${-wide * 0.06} ${top + high * 0.24}l${wide * 0.13} -${high * 0.07}`, '#E8485E', 15) +
    place(
      rect(-46, -96, 92, 96, '#F4EADC', 14) +
        line('M46 -74Q88 -70 46 -24', '#F4EADC', 13) +
        rect(-46, -60, 92, 18, '#E8485E') +
        times(3, i =>
          line(`M${-24 + i * 24} ${-116 - 26 * ((now * 0.5 + i * 0.3) % 1)}q14 -20 0 -40t0 -40`, '#FFFFFF', 7, {
            opacity: 0.5 * (1 - ((now * 0.5 + i * 0.3) % 1)),
          }),
        ),
      { x: wide * 0.44, y: top + 40 + sway * 0.4, scale: 1.3 },
    );
  const seat =
    rect(-wide * 1.5, -high * 0.1, wide * 0.98, high * 2, '#A83A4E', 70) +
    rect(-wide * 1.5, -high * 0.1, wide * 0.98, 70, '#C8566A', 34);
  // The table comes last to cover the lower body, and the headphones come after the head they sit
  // on. isLit follows the spread so that it holds whatever whole returns.
  return {
    ...whole(
      place(cabin, { y: sway * 0.4 }) + missed + post + seat + friend + seen.drawing + phones + table,
      time,
      0.07,
    ),
    isLit: true,
  };
}
