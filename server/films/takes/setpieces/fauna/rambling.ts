/*
 * Draws a small walker crossing a landscape, dressed either for rain or in a scarf. Words in the
 * beat's text settle the weather, the place, the luggage and whether this is a farewell, and a
 * farewell overrules rain and forest. The hand positions are worked out first, the body is then
 * drawn reaching for them, and the umbrella or bag is hung where the hand is. Time moves the
 * walker along, and the clock runs the rain, leaves and splashes.
 */
import { table } from '../../../../../kit/table';
import { disc, done, fill, line, many, mix, type Point, place, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { whole } from '../canvas';
import { clockOf, going } from '../kit';
import { painted } from '../lands';
import { landIn } from '../lands/setting';
import { onTwoLegs } from './upright';

/**
 * One further word may stand between the colour and the umbrella, so both "red umbrella" and "red
 * spotted umbrella" give red.
 */
const TONE = /\b(red|yellow|blue|green|pink|purple|orange|black|white)\b(?: \w+)? umbrella/i;
const TONES = table<Readonly<Record<string, string>>>({
  red: '#E8443A',
  yellow: '#F6C62E',
  blue: '#3A86D8',
  green: '#4AA85A',
  pink: '#F27AB0',
  purple: '#8A5AC8',
  orange: '#F28A2E',
  black: '#2A2A38',
  white: '#F4F2F6',
});

/**
 * The origin lies near the lower end of the stick, where the hand holds it, so the umbrella can be
 * placed on the hand and tilts about it.
 */
const umbrella = (tone: string) =>
  line('M0 10V-250', '#5A3A28', 13) +
  fill(
    'M-210 -210C-200 -340 -90 -400 0 -400C90 -400 200 -340 210 -210Q175 -246 140 -210Q105 -246 70 -210Q35 -246 0 -210Q-35 -246 -70 -210Q-105 -246 -140 -210Q-175 -246 -210 -210Z',
    tone,
  ) +
  fill('M-70 -210C-60 -330 -20 -390 0 -400C20 -390 60 -330 70 -210Q35 -246 0 -210Q-35 -246 -70 -210Z', '#FFFFFF', {
    opacity: 0.28,
  }) +
  line('M0 -400V-426', '#5A3A28', 13);

/** Small, dressed for the weather and on its way; whoever leaves turns round once more and waves. */
export function rambling(scene: Scene): Shown {
  const { by, what, beat, time } = scene;
  const clock = clockOf(scene);
  const told = (beat.told ?? '').toLowerCase();
  const leaves = /\b(?:goodbye|good bye|farewell|bye|leav\w*|wav\w*)\b/.test(told);
  const land0 = landIn(
    scene,
    /\b(?:forest|woods?|autumn|rain\w*|umbrella)\b/.test(told) && !leaves
      ? 'forest'
      : /\b(?:beach|sea)\b/.test(told)
        ? 'beach'
        : 'field',
  );
  // The landscape is copied before its text is extended, so the object from landIn stays as it
  // was.
  const land = { ...land0, told: `${land0.told}${leaves ? ' flowers' : ''}` };
  const { wide, high } = land;
  const isWet = /\b(?:rain\w*|umbrella|wellies|wellington|boots|puddles?)\b/.test(told) && !leaves;
  const one = onTwoLegs(by[0]!, isWet ? 'in a yellow raincoat and boots' : 'in a scarf');
  const tall = Math.min(high * 1.12, wide * 1.7);
  const size = tall / one.tall;
  const foot = high * 0.74;
  // A farewell has two halves: the walk ends at 0.48, and once this value passes one half the body
  // changes from walking to standing and waving. The two ranges overlap so that the change comes
  // about as the walker arrives. Without a farewell it stays 0, and the walk lasts the whole
  // scene.
  const stops = leaves ? done(time, 0.44, 0.5) : 0;
  const x = leaves ? mix(-wide * 0.62, wide * 0.06, done(time, 0, 0.48)) : mix(-wide * 0.34, wide * 0.2, time);
  const near: Point = [x + tall * 0.17, foot - tall * 0.5 + 8 * Math.sin(clock * 7)];
  const wave: Point = [x - tall * (0.34 + 0.06 * Math.sin(clock * 9)), foot - tall * 0.8];
  const down: Point = [x + tall * 0.16, foot - tall * 0.26];
  const hasBag = /\b(?:suitcase|bag|backpack|luggage|briefcase)\b/.test(told) || leaves;
  // The pair holds one target per hand, and undefined leaves that hand without one. A bag takes
  // the first hand and leaves the second free to wave. In the rain the umbrella hand wins, and a
  // bag named in the text is neither held nor drawn.
  const hands: [Point | undefined, Point | undefined] =
    hasBag && !isWet ? [down, stops > 0.5 ? wave : undefined] : [undefined, near];
  const put = { x, y: foot, scale: size, hands };
  // Both branches return a drawing along with the place of the near hand, which the umbrella needs
  // further down.
  const body =
    stops > 0.5
      ? one.act({
          ...put,
          pose: { face: Math.sin(clock * 2) > 0.4 ? 'moved' : 'glad', gaze: -0.2, nod: 5 * Math.sin(clock * 3) },
        })
      : going(one, put, clock * 330, false, { face: isWet ? 'glad' : 'calm', gaze: 0.5 });
  // The object named in the scene is used only if its name or noun sounds like luggage. Otherwise
  // a plain suitcase of the same size stands in.
  const bag =
    what?.thing && /suitcase|bag|case|backpack|trunk/.test(`${what.name} ${what.noun}`)
      ? propOf(what.thing, tall * 0.22)
      : propOf({ name: 'suitcase' }, tall * 0.22);
  const carried = isWet
    ? ''
    : hasBag
      ? place(bag, {
          x: down[0],
          y: down[1] + tall * 0.2,
          turn: stops > 0.5 ? 0 : 5 * Math.sin(clock * 6),
        })
      : '';
  // The umbrella goes to the hand as the body reports it, not to the point that was asked for, so
  // it stays in the grip. If no colour is named, it is the red of the table.
  const shade = isWet
    ? place(umbrella(TONES[TONE.exec(told)?.[1]?.toLowerCase() ?? ''] ?? '#E8443A'), {
        x: body.near[0],
        y: body.near[1],
        scale: tall / 560,
        turn: 4 * Math.sin(clock * 3),
      })
    : '';
  const rain = isWet
    ? many(90, 3, ({ between }, i) => {
        // The remainder keeps a drop within a band 2.2 high, which is then moved up to run from
        // -1.1 to 1.1 high. Speeds range from 900 to 1140 per clock unit by index, so the drops
        // don't fall as one sheet.
        const y = ((between(0, 2.2) * high + clock * (900 + 30 * (i % 9))) % (2.2 * high)) - 1.1 * high;
        return line(`M${between(-1.1, 1.1) * wide} ${y}l-9 40`, '#D8ECFA', 4, { opacity: 0.6 });
      })
    : '';
  // The leaves are worked out for every scene but painted only in the wet or in an autumn
  // landscape.
  const fallen = many(22, 9, ({ between, pick }, i) => {
    const own = (clock * between(0.12, 0.24) + i / 22) % 1;
    return place(fill('M-26 0Q0 -22 28 0Q0 22 -26 0Z', pick(['#E8702A', '#F2B02E', '#C8442A'])), {
      x: between(-1.1, 1.1) * wide + 70 * Math.sin(own * 9 + i),
      y: -high * 1.05 + own * high * 2.1,
      turn: own * 500 + i * 50,
      scale: between(0.6, 1.3),
    });
  });
  // The water lies still, while the rings and splashes are centred on the walker's x and travel
  // along.
  const puddle = isWet
    ? `<ellipse cx="${wide * 0.16}" cy="${foot + 18}" rx="${wide * 0.62}" ry="34" fill="#A8D4EC" opacity="0.75"/>` +
      times(4, i => {
        const own = (clock * 1.1 + i / 4) % 1;
        return `<ellipse cx="${(x + 30 * (i % 2)).toFixed(0)}" cy="${foot + 14}" rx="${(130 * own).toFixed(0)}" ry="${(18 * own).toFixed(0)}" fill="none" stroke="#FFFFFF" stroke-width="6" opacity="${(1 - own).toFixed(2)}"/>`;
      }) +
      many(14, 5, ({ between }, i) => {
        // The product 4 * own * (1 - own) is a parabola that is 0 at both ends and 1 in the
        // middle, so a splash leaves the ground and returns to it, rising 75 at most.
        const own = (clock * 1.8 + i / 14) % 1;
        return disc(
          x + between(-1, 1) * 130 * (0.3 + own),
          foot - 150 * between(0.4, 1) * 4 * own * (1 - own) * 0.5,
          between(5, 11),
          '#D8F0FC',
        );
      })
    : '';
  return {
    ...whole(
      painted(land) + puddle + body.drawing + carried + shade + (isWet || land.isAutumn ? fallen : '') + rain,
      time,
      0.08,
      undefined,
      [0, high * 0.2],
    ),
    isLit: true,
  };
}
