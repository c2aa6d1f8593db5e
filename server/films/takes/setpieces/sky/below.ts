/*
 * Draws the ground below a flyer as seven rows of small things that slide past and shrink towards
 * the horizon. The text picks a ground colour and a list of drawing functions, and `landBelow`
 * fills each row from that list by index. Nothing is random or remembered: a thing's kind, look
 * and offset follow from its row and its number along it, so it stays itself from frame to frame
 * while the land moves. Rows are painted from far to near, so nearer things cover those behind.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, mix, place, rect, times } from '../../kit';
import { named } from '../props';

/** The land as one sees it from high up: everything tiny, and smaller towards the horizon. */

interface Land {
  /** From the middle to the edges, and where the sky ends. */
  wide: number;
  high: number;
  /**
   * Y of the skyline in the same coordinates, so a negative value lies above the middle. It must
   * be smaller than `high`, or the rows have no depth to spread over.
   */
  horizon: number;
  /**
   * Distance flown so far. Rows multiply it by their size, which makes far ones drift more slowly.
   */
  passed: number;
  now: number;
  /**
   * Colours the light of the hour and, through `far`, the distance: the ground passes 0.75 at the
   * horizon and leaves it out at the near edge.
   */
  tone: (colour: string, far?: number) => string;
  isNight: boolean;
  /** "Town", "sea", "school". */
  told: string;
}

/**
 * Draws one thing standing on y = 0, with negative y going up. `nth` picks the variant and must
 * not be negative, because it is used as a remainder into the colour lists.
 */
type Draw = (nth: number, land: Land) => string;

const WALLS = ['#F2DCC0', '#E8B890', '#D8C8B8', '#F0E4D4', '#C8A08A'];
const ROOFS = ['#C8503A', '#A8443A', '#D8783E', '#7A4A5A', '#B85A46'];
/** From above one sees mostly its roof. */
const house: Draw = (nth, { tone, isNight }) => {
  // Multiplying by 3 takes the roofs in the order 0, 3, 1, 4, 2, so they don't follow the order of
  // the walls.
  const [wall, roof] = [tone(WALLS[nth % 5]!), tone(ROOFS[(nth * 3) % 5]!)];
  // Half the width of the house: 52, 61, 70 or 79.
  const wide = 52 + ((nth * 37) % 4) * 9;
  // At night the windows skip `tone`, so they stay bright while the house around them is toned.
  const lit = isNight ? '#FFD87A' : tone('#5A6A86');
  return (
    fill(`M${-wide - 16} 8H${wide}L${wide + 40} -14H${-wide + 20}Z`, tone('#3E5A3A'), { opacity: 0.3 }) +
    rect(-wide, -34, 2 * wide, 40, wall) +
    times(3, i => rect(-wide + 14 + i * (wide * 0.62), -22, 14, 16, lit)) +
    fill(`M${-wide - 8} -32L${-wide + 18} -84H${wide - 18}L${wide + 8} -32Z`, roof) +
    fill(`M${-wide + 18} -84H${wide - 18}L${wide - 8} -64H${-wide + 8}Z`, '#FFFFFF', { opacity: 0.16 }) +
    rect(wide * 0.3, -98, 12, 24, tone('#8A5A4A'))
  );
};
const tree: Draw = (nth, { tone }) =>
  disc(10, 2, 26, tone('#2E4A34'), 9, { opacity: 0.4 }) +
  disc(0, -22, 24 + (nth % 3) * 5, tone('#3E7E46'), 22 + (nth % 3) * 5) +
  disc(-7, -30, 13, tone('#6AAE58'), 11);
/**
 * The shaded half repeats the height of the whole tree; both must change together or the tips come
 * apart.
 */
const fir: Draw = (nth, { tone }) =>
  fill(`M0 ${-90 - (nth % 4) * 12}L27 0H-27Z`, tone('#2E6244')) +
  fill(`M0 ${-90 - (nth % 4) * 12}L27 0H6Z`, tone('#1E4636'));
/** They look up, and wave. */
const folk: Draw = (nth, { tone, now }) => {
  // Added to one hand and taken from the other, so the arms go up and down in turn. `nth` shifts
  // the beat, and neighbours don't wave in step.
  const up = 4 * Math.sin(now * 9 + nth);
  const coat = tone(['#E8503A', '#3E7EC8', '#F2C23A', '#5AA86A', '#B85AA8'][nth % 5]!);
  return (
    disc(4, 1, 10, '#1A2A1E', 3, { opacity: 0.35 }) +
    line(`M-3 -12L-10 ${-23 - up}M3 -12L10 ${-23 + up}`, coat, 4) +
    rect(-5, -16, 10, 16, coat, 4) +
    disc(0, -21, 5.6, tone('#F0C8A0'))
  );
};
const wave: Draw = (nth, { tone }) =>
  line(`M-${40 + (nth % 3) * 20} 0q20 -9 40 0t40 0`, tone('#DDF2FA'), 5, { opacity: 0.75 });
const sail: Draw = (_, { tone }) =>
  fill('M-34 -4H34L24 12H-24Z', tone('#7A4A30')) + fill('M2 -8V-66L34 -10ZM-3 -8V-54L-26 -10Z', tone('#FFFFFF'));
const dune: Draw = (nth, { tone }) =>
  fill('M-120 0Q-30 -16 0 -44Q40 -12 120 0Z', tone('#EAB470')) +
  fill('M0 -44Q-10 -20 -46 0H-120Q-30 -16 0 -44Z', tone(nth % 2 ? '#B87A44' : '#C88A4E'));
/**
 * The shadow and the snow are fractions of `up`, so they fit summits from 130 to 232 high.
 */
const peak: Draw = (nth, { tone }) => {
  const up = 130 + (nth % 4) * 34;
  return (
    fill(`M-130 0L0 ${-up}L130 0Z`, tone('#6A7898')) +
    fill(`M0 ${-up}L130 0H26L-10 ${-up * 0.5}Z`, tone('#4A5674')) +
    fill(
      `M0 ${-up}L-38 ${-up * 0.7}L-12 ${-up * 0.76}L4 ${-up * 0.62}L20 ${-up * 0.76}L38 ${-up * 0.7}Z`,
      tone('#FFFFFF'),
    )
  );
};
/** A block of many floors, seen from above. */
const block: Draw = (nth, { tone, isNight }) => {
  // Heights go from 130 to 314 and half widths from 34 to 48. The number of window rows follows:
  // 130 gives floor(5.9) - 1 = 4, the lowest ending 41 above the ground. The remainder by 4 leaves
  // some windows out.
  const [up, half] = [130 + (nth % 5) * 46, 34 + (nth % 3) * 7];
  const wall = tone(['#8A98B4', '#B4A6A0', '#7A8AA0', '#C8BCA8'][nth % 4]!);
  const lit = isNight ? '#FFD87A' : tone('#DCEAF4');
  return (
    fill(`M${half} 0L${half + 24} -12V${-up - 10}L${half} ${-up}Z`, tone('#4A5670')) +
    rect(-half, -up, 2 * half, up, wall) +
    fill(`M${-half} ${-up}L${-half + 22} ${-up - 14}H${half + 24}L${half} ${-up}Z`, tone('#D8DEE8')) +
    times(Math.floor(up / 22) - 1, i =>
      times(3, k =>
        (i * 5 + k * 3 + nth) % 4 ? rect(-half + 8 + k * (half * 0.6), -up + 12 + i * 22, half * 0.36, 11, lit) : '',
      ),
    )
  );
};
/**
 * Fills a place in a list, which leaves a gap in the row.
 */
const nothing: Draw = () => '';
/** Above them there is nothing else. */
const cloud: Draw = (nth, { tone }) =>
  disc(-80, 0, 70, tone('#E8E4F4'), 44) +
  disc(70, 4, 84, tone('#DCD8EE'), 46) +
  disc(0, -26, 84 + (nth % 3) * 12, tone('#F6F4FC'), 62) +
  disc(-30, -40, 46, tone('#FFFFFF'), 32);

/**
 * The first match wins, so order matters: "a village by the sea" becomes sea. Clouds count only
 * after a word such as "over", and "waves at" is taken as a greeting, not as water. Repeating a
 * function in a list gives it more places. The patterns must stay without a g flag, which would
 * make `test` remember its position between calls.
 */
const KINDS: readonly (readonly [told: RegExp, ground: string, things: readonly Draw[]])[] = [
  [/\b(?:over|above|through|among|between) (?:the |some |fluffy |pink )?clouds\b/i, '#D4D2EC', [cloud, cloud, cloud]],
  [
    /\b(?:seas?|oceans?|waves(?! at| to| back)|islands?|lakes?|harbou?r|coast)\b/i,
    '#2E86B8',
    [wave, wave, sail, wave, nothing, wave],
  ],
  [/\b(?:desert|sahara|dunes?|pyramids?|egypt)\b/i, '#E0A860', [dune, nothing, dune, dune]],
  [/\b(?:mountains?|alps|peaks?|himalayas?|glaciers?)\b/i, '#7E9A7A', [peak, fir, peak, peak, fir]],
  [/\b(?:forests?|jungle|woods?|trees)\b/i, '#4E8A4E', [fir, tree, fir, fir, tree]],
  [
    /\b(?:city|cities|skyscrapers?|metropolis|london|new york|tokyo|paris|berlin)\b/i,
    '#9AA4B0',
    [block, block, tree, block, block],
  ],
  [
    /\b(?:town|village|school\w*|streets?|houses?|roofs?|rooftops|world)\b/i,
    '#7EB45E',
    [house, tree, house, folk, house, tree, folk],
  ],
];
const MEADOWS: readonly Draw[] = [tree, nothing, house, tree, fir, nothing, tree];

/** What is named there is in the middle, and looks like that: a school, a castle, a lighthouse. */
const LANDMARK =
  /\b(school|castle|church|lighthouse|palace|hospital|temple|windmill|farm|pyramids?|tower|volcano|ship|mansion|stadium)\b/i;

export function landBelow(land: Land) {
  const { wide, high, horizon, passed, tone, told } = land;
  const [, ground, things] = KINDS.find(([words]) => words.test(told)) ?? [undefined, '#86B85E', MEADOWS];
  const deep = high - horizon;
  const rows = 7;
  const mark = LANDMARK.exec(told)?.[1]?.toLowerCase();
  const landmark = mark && named(mark === 'farm' ? 'barn' : mark);
  // Water is recognised by its ground colour, so this value and the one in KINDS must be changed
  // together.
  const isWater = ground === '#2E86B8';
  return (
    rect(-1600, horizon, 3200, 2000, beam([tone(ground, 0.75), tone(ground, 0.2), tone(ground)], 0, horizon, 0, high)) +
    times(rows, row => {
      // Runs from 0.1 for the farthest row to about 0.96 for the nearest. The power of 1.5 below
      // crowds the rows at the horizon: the first lies 3% of the way down and the last 99%. Sizes
      // go from about 0.32 to 1.44.
      const part = (row + 0.7) / rows;
      const y = horizon + deep * part ** 1.5 * 1.06;
      const size = mix(0.24, 1.5, part ** 1.2);
      const step = 176 * size;
      // How far the row has slid. The second term staggers the rows so that their things don't
      // stand in columns.
      const shift = passed * size + row * 61 * size;
      // Number of the first thing, at least 200 beyond the left edge so nothing pops into view.
      // With wide 800, step 176 and shift 1760 it is floor(760 / 176) = 4, at x = 704 - 1760 =
      // -1056. The count below then reaches past the right edge too.
      const first = Math.floor((shift - wide - 200) / step);
      const all = times(Math.ceil((2 * wide + 400) / step) + 1, i => {
        const nth = first + i;
        // Numbers left of the start are negative and JavaScript's remainder keeps the sign, so the
        // length is added and the remainder taken again to get a valid index.
        const draw = things[(((nth * 7 + row * 3) % things.length) + things.length) % things.length]!;
        // Shifts of up to 45 sideways and 35 up or down break the grid. They come from the number
        // alone, so nothing jitters.
        const [aside, down] = [
          ((Math.abs(nth) * 53 + row * 17) % 90) - 45,
          ((Math.abs(nth) * 29 + row * 11) % 70) - 35,
        ];
        return place(draw(Math.abs(nth * 5 + row), land), {
          x: nth * step - shift + aside * size,
          y: y + down * size,
          scale: size,
        });
      });
      const road =
        !isWater && row === 3 && /house|folk/.test(things.map(one => (one === house ? 'house' : '')).join())
          ? rect(-1600, y - 58 * size, 3200, 24 * size, tone('#C8B8A8')) +
            times(5, i => {
              // Wraps the cars into a stretch of 2400. Five at 460 apart take up 2300, so the last
              // never runs into the first.
              const x = ((((i * 460 + land.now * 120 - passed * size) % 2400) + 2400) % 2400) - 1200;
              return rect(
                x,
                y - 56 * size,
                34 * size,
                16 * size,
                tone(['#E8503A', '#F2C23A', '#3E7EC8'][i % 3]!),
                5 * size,
              );
            })
          : '';
      // Stands in the last row but one, so the nearest things still pass in front. It slides at
      // about a third of its row's speed and therefore stays in view longer.
      const center =
        row === 5 && landmark
          ? place(
              rect(-190, -30, 380, 60, tone('#B8D08A'), 20) +
                landmark.draw({ scale: 430 / Math.max(landmark.tall, landmark.wide * 0.7) }) +
                times(9, i =>
                  place(folk(i, land), { x: -220 + i * 54 + (i % 2) * 18, y: 40 + (i % 3) * 20, scale: 1.7 }),
                ),
              {
                x: wide * 0.42 - passed * size * 0.34,
                y,
                scale: size,
              },
            )
          : '';
      return road + all + center;
    })
  );
}
