/*
 * Draws one moment at the top of a lighthouse: somebody climbs out of the floor, lights the great
 * lamp and looks, or is startled to find it burning. The words of the told sentence set a few
 * switches, and these decide when the lamp lights, whether anyone reaches for it and which face is
 * shown. The picture is stacked from far to near, with the sea first, then panes and room, which
 * leave a band open for it, then the lamp and the climber. One number for the light, lit, feeds
 * the lens, the rays and the glow, so they stay in step.
 */
import { beam, clipTo } from '../../../../../art/lib/svg';
import { held } from '../../holding';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { composed, squareOf } from './square';

/** At the top of a lighthouse: the last steps, the great lamp, and the sea behind the panes. */

const [FLOOR, SILL, TOP] = [262, 120, -420];

/**
 * Drawn round its own middle and put in its place by the caller. The colours switch over as soon
 * as lit passes 0.05, while the flicker of the core grows with it.
 */
const lens = (lit: number, now: number) =>
  rect(-96, 176, 192, 90, beam(['#4A5468', '#2A3042'], -96, 0, 96, 0), 10) +
  rect(-122, 160, 244, 26, '#C89A4A', 8) +
  fill(
    'M-98 160Q-150 0 -72 -166H72Q150 0 98 160Z',
    beam(lit > 0.05 ? ['#FFFBE4', '#FFE08A', '#F8B84A'] : ['#7A90B8', '#4A5E8A', '#34466E'], 0, -166, 0, 160),
  ) +
  times(9, i => {
    const y = -146 + i * 34;
    // The ribs bulge like the glass: half as wide as 126 on each side in the middle, about 90 at
    // the top and bottom.
    const w = 126 - Math.abs(i - 4) ** 1.7 * 3.4;
    return line(`M${-w} ${y}Q0 ${y + 14} ${w} ${y}`, lit > 0.05 ? '#E8A83E' : '#2A3A62', 6, { opacity: 0.8 });
  }) +
  disc(0, -6, 42 + 5 * lit * Math.sin(now * 9), lit > 0.05 ? '#FFFFFF' : '#6A7EA8', 62) +
  fill('M-84 -166H84L46 -214H-46Z', '#C89A4A') +
  disc(0, -222, 14, '#E8C070');

/** Two arms that go round, through the panes and out over the sea. */
const rays = (now: number, lit: number) =>
  lit <= 0.02
    ? ''
    : [0, Math.PI]
        .map(ahead => {
          // The two arms are half a turn apart, so one points left whenever the other points
          // right. The cosine stands in for the turning: at 1 an arm is 1500 long, wide and at its
          // brightest, at 0 it has no length and is at its faintest.
          const way = Math.cos(now * 1.5 + ahead);
          const far = 1500 * way;
          const wide = 60 + 130 * Math.abs(way);
          return fill(`M200 -30L${200 + far} ${-30 - wide}V${-30 + wide}L200 6Z`, '#FFF0B0', {
            opacity: lit * (0.16 + 0.34 * Math.abs(way)),
          });
        })
        .join('');

export function lamplit(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, told, from } = square;
  const one = scene.by[0]!;
  // Without any weather the text simply ends in "undefined", which holds none of these words.
  const isStormy = /storm|rain|wind|wave|tempest|gale/i.test(`${told} ${scene.where?.weather}`);
  const isAlready = /\b(?:already|still)\b/i.test(told);
  const isItself = /\b(?:by itself|on its own|by themselves)\b/i.test(told);
  const answers = /\b(?:another|second|other) (?:\w+ )?(?:light|lamp|one|lighthouse)\b|\banswers?\b/i.test(told);
  const [climbs, steps] = [from(0, 0.34), from(0.34, 0.44)];
  const lights = from(0.5, 0.58);
  // A lamp that already burns is lit from the first moment, before anyone has come up.
  const lit = isAlready ? 1 : lights;
  // The shock: early in the climb when the lamp already burns, together with the lighting when it
  // lights itself, and otherwise not at all. If both are told, "already" wins.
  const sees = isAlready ? from(0.2, 0.3) : isItself ? from(0.52, 0.58) : 0;
  const glad = isAlready || isItself ? 0 : from(0.6, 0.68);
  const horizon = 10;
  // Only the very top of the sine counts, so lightning lasts for about a twentieth of each cycle.
  const flash = isStormy && Math.sin(now * 2.7) > 0.985 ? 1 : 0;
  const far: Point = [-316, horizon - 6];
  // The far lamp is bright for some three fifths of each blink and falls to a tenth for the rest,
  // so it dims but does not go out.
  const blinks = answers ? from(0.66, 0.72) * (Math.sin(now * 8) > -0.3 ? 1 : 0.1) : 0;
  // Back to front: sky, stars and moon on a calm night, clouds, waves, the other lighthouse, rain
  // and lightning.
  const sea =
    rect(
      -1500,
      -1500,
      3000,
      1520,
      beam(
        flash
          ? ['#7A8AC0', '#C8D4F4']
          : isStormy
            ? ['#10142E', '#2A3560', '#4A5A88']
            : ['#0C1440', '#2A3E86', '#6A7ABC'],
        0,
        -700,
        0,
        horizon,
      ),
    ) +
    (isStormy
      ? ''
      : starlight(120, horizon - 30, { time: scene.time, top: -800, wide: 900 }) + disc(-250, -260, 50, '#FFF6D0')) +
    many(isStormy ? 16 : 5, 6, ({ between }, i) =>
      disc(
        between(-900, 900) + now * 16,
        between(-640, -230),
        between(120, 240),
        i % 2 ? '#1C2446' : '#2A3358',
        between(36, 70),
        { opacity: 0.8 },
      ),
    ) +
    times(6, row => {
      // Nearer rows are higher: from 17 to 51 in a storm, from 4 to 12 in calm weather.
      const high = (isStormy ? 34 : 8) * (0.5 + row * 0.2);
      const y = horizon + row * 30;
      // One wave of the path is 240 long, so starting again after 240 can't be seen. Nearer rows
      // run faster, 180 against 50, which gives depth. A new wave length needs the same number
      // here.
      const shift = (now * (50 + row * 26)) % 240;
      return fill(
        `M${-1740 + shift} ${y}${`q60 ${-high} 120 0t120 0`.repeat(14)}V900H-1740Z`,
        ['#2E4A86', '#28427A', '#22386C', '#1C305E', '#162850', '#122244'][row]!,
      );
    }) +
    (answers
      ? fill(`M${far[0] - 46} ${far[1] + 8}Q${far[0]} ${far[1] - 16} ${far[0] + 50} ${far[1] + 8}Z`, '#141C3C') +
        rect(far[0] - 5, far[1] - 42, 10, 44, '#141C3C') +
        disc(far[0], far[1] - 46, 9 + 6 * blinks, '#FFF4C0') +
        fill(
          `M${far[0]} ${far[1] - 46}L-900 ${far[1] - 250}V${far[1] - 90}ZM${far[0]} ${far[1] - 46}L1100 ${far[1] - 150}V${far[1] + 10}Z`,
          '#FFF0B0',
          { opacity: 0.45 * blinks },
        )
      : '') +
    (isStormy
      ? many(70, 9, ({ between }) => {
          // Each drop has a speed and a start of its own, or the rain would fall in sheets. In one
          // round it falls 1000 and drifts 120 to the left.
          const own = (now * between(1.7, 2.3) + between(0, 1)) % 1;
          return line(
            `M${between(-900, 900) - own * 120} ${-760 + own * 1000}l-16 ${between(44, 70)}`,
            '#C8D8F4',
            3.4,
            { opacity: 0.55 },
          );
        })
      : '') +
    (flash ? line('M180 -700L120 -480L190 -420L110 -210L160 -170L90 0', '#FFFFFF', 11) : '');
  const panes =
    times(9, i => rect(-1000 + i * 250 - 9, -1500, 18, 1500 + SILL, '#1E2238')) +
    rect(-1500, -170, 3000, 14, '#1E2238') +
    // Drops run down the glass.
    (isStormy
      ? many(26, 5, ({ between }) => {
          const own = (now * between(0.2, 0.5) + between(0, 1)) % 1;
          return line(`M${between(-480, 480)} ${TOP + own * 520}v${between(14, 34)}`, '#DCE8FF', 5, { opacity: 0.5 });
        })
      : '');
  // Ceiling above TOP, wall below SILL and floor from FLOOR down. Nothing is painted between TOP
  // and SILL, for that is the window.
  const room =
    fill(`M-1500 ${TOP}H1500V-1500H-1500Z`, '#3A2A3E') +
    fill(`M-1500 ${TOP}H1500V${TOP + 34}H-1500Z`, '#A83A48') +
    times(9, i =>
      fill(`M${-1000 + i * 250} ${TOP}L${-300 + i * 75} -1100`, 'none', { stroke: '#5A3A4E', strokeWidth: 10 }),
    ) +
    rect(-1500, SILL, 3000, 30, '#C8505A') +
    rect(-1500, SILL + 28, 3000, FLOOR - SILL, beam(['#B04450', '#6E2A3E'], 0, SILL, 0, FLOOR)) +
    times(20, i => disc(-1190 + i * 125, SILL + 74, 7, '#E89AA0')) +
    rect(-1500, FLOOR - 4, 3000, 1400, beam(['#7A5A56', '#3A2A36'], 0, FLOOR, 0, 800)) +
    times(15, i => line(`M${-1000 + i * 143} ${FLOOR}L${-2300 + i * 330} 1400`, '#4E383E', 6));
  // The middle of the hole in the floor. The steps, the rail, the start of the climb and the edge
  // that hides the climber are all measured from it.
  const [hx, hy] = [-292, 348];
  const hole =
    disc(hx, hy, 142, '#2A1C28', 40) +
    disc(hx, hy + 7, 128, '#140E18', 32) +
    times(3, i => rect(hx - 70 + i * 26, hy + 4 + i * 9, 100, 8, '#5A444A', 3));
  const rail = line(`M${hx - 140} ${hy}V${hy - 150}Q${hx - 130} ${hy - 190} ${hx - 60} ${hy - 176}`, '#C89A4A', 11);
  const size = one.isPerson ? 1.14 : Math.min(3, 460 / one.tall);
  const tall = one.tall * size;
  // Four bounces, one for each quarter of the climb. It is back at nothing when climbs reaches 1,
  // so they don't jerk as they step out.
  const bob = climbs < 1 ? 16 * Math.abs(Math.sin(climbs * Math.PI * 4)) : 0;
  // They begin with 82% of their height below the hole: somebody 400 tall starts at 676 and has
  // their feet at 348 when the climb ends. Only then does steps take them aside to -92, 372.
  const [x, y] = [mix(hx, -92, steps), mix(hy + tall * 0.82 * (1 - climbs), 372, steps) - bob];
  const lamp = scene.what?.thing ? held(scene.what, { size: 1.1 }) : held({ name: 'lantern' }, { size: 1.1 });
  // Out to the lamp and back again. The reach is complete at 0.52, just after the lamp begins to
  // light at 0.5.
  const reaches = isAlready || isItself ? 0 : from(0.44, 0.52) * (1 - from(0.6, 0.66));
  // Only a point to measure from: the hand with the lantern is 150 to the left of it, and so is
  // the lantern's glow.
  const hand: Point = [x + 96, y - tall * (sees > 0.4 ? 0.6 : 0.5)];
  // They turn round only after the far light has come up, which is done at 0.72.
  const turns = answers && scene.time > 0.74;
  // A reach for the lamp goes before the raised hand of shock; with neither, the free hand is left
  // to the figure. Only people get hands and a lantern.
  const seen = one.act({
    x,
    y,
    scale: size,
    flip: turns,
    isAloft: climbs < 1,
    holds: one.isPerson ? [undefined, lamp] : undefined,
    hands: one.isPerson
      ? [
          reaches > 0.02
            ? [mix(x + 60, 70, reaches), mix(y - tall * 0.4, 60, reaches)]
            : sees > 0.3
              ? [x + 128, y - tall * 0.78]
              : undefined,
          [hand[0] - 150, hand[1] + 20],
        ]
      : undefined,
    pose: {
      face: sees > 0.3 ? 'shocked' : glad > 0.3 ? (/\byears?\b|\blast\b/i.test(told) ? 'moved' : 'glad') : 'tired',
      gaze: 0.9,
      lean: mix(mix(8, 2, climbs), -8, sees),
      nod: sees > 0.3 ? -4 : mix(-6, 0, climbs),
      wind: 0.1,
      wave: now,
    },
  });
  // As long as they climb, the floor hides the rest of them.
  const person =
    climbs < 1
      ? `<g clip-path="${clipTo(`M-1500 -1500H1500V${hy + 8}Q${hx + 130} ${hy + 34} ${hx} ${hy + 38}Q${hx - 130} ${hy + 34} -1500 ${hy + 8}Z`)}">${seen.drawing}</g>`
      : seen.drawing;
  // 40 below the hand that holds the lantern, so the glow sits on the light and not on the
  // fingers.
  const [lx, ly] = [hand[0] - 150, hand[1] + 60];
  // The rays go in with the glow, not among the layers. The lantern's own glow sinks from 0.5 to
  // 0.2 as the great lamp takes over.
  return composed(
    square,
    sea +
      panes +
      room +
      hole +
      place(lens(lit, now), { x: 200, y: 40, scale: 1.2 }) +
      rail +
      person +
      (sees > 0.3 && sees <= 1
        ? times(4, i =>
            line(`M${seen.head[0] - 46 + i * 34} ${seen.head[1] - 96}l${(i - 1.5) * 10} -34`, '#FFFFFF', 7, {
              opacity: sees * (1 - from(0.7, 0.8)),
            }),
          )
        : ''),
    {
      push: 0.05,
      near: 1 + 0.14 * from(0.5, 0.8),
      at: [20, 0],
      up: 10,
      glow:
        rays(now, lit * 0.7) +
        shine(200, 30, 560, '#FFC860', 0.34 * lit) +
        shine(lx, ly, 230, '#FFB85A', 0.5 * (1 - lit * 0.6)),
    },
  );
}
