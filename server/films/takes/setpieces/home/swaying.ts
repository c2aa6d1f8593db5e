/*
 * Draws one moment of a couple's dance, with whatever the told text puts around them. Patterns
 * over that text choose who dances, how tightly, which furnishings stand by and how dark it is,
 * while the stretches taken with from() drive the turn out and back. Each dancer's placement is
 * worked out first and the hands are added after, because the hands need the first dancer's x. The
 * finished layers are then joined back to front and given to shown() with a frame and perhaps a
 * glow.
 */
import { cheekOf, entwined, levelWith, withHeadAt } from '../../couples';
import { holding } from '../../deeds/embraces';
import { fill, mix, type Point, place, rect, shine, times } from '../../kit';
import type { Player, Put, Scene, Shown } from '../../stage';
import { sat } from '../beasts/sitter';
import { clockOf, extra, isUpright, shown } from '../kit';
import { boilingOver, candle, fairyLights, kettle, notes, openFridge, radio } from './furnishings';

/** Two who dance close to each other, at home or wherever they are: one turns under the other's arm, and comes back into it. */

const FRIDGE = /\b(?:fridge|refrigerator)\b/i;
const CANDLES = /\bcandle\w*/i;
const STRINGS = /\b(?:fairy|christmas|string) lights?\b|\bunder (?:the |a thousand )?lights\b/i;
/**
 * Unlike the fridge, which needs a second word to darken the room, a match here is enough on its
 * own: "only by candlelight" or "lights out" will do.
 */
const DARK =
  /\b(?:only|just|nothing but) (?:the |a |by )?(?:\p{L}+ )?(?:light|fridge|refrigerator|candle|lamp|moon)\w*|\b(?:in the dark|lights? (?:are |is )?(?:off|out)|power cut|blackout)\b/iu;
/** Nobody cares. */
const BOILS = /\b(?:boil\w*|overflow\w*|(?:is|are) burning|burns?)\b/i;
const MUSIC = /\b(?:radio|music|songs?|record(?: player)?|gramophone|jazz|vinyl|tune)\b/i;

/** Then neither of them lets go. */
const SLOW = /\b(?:slow\w*|quiet\w*|tender\w*|close|anniversary|on (?:his|her|my) feet|cr(?:y|ies|ying)|tears?)\b/i;

export function swaying(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  // The order counts: the first two become the leading dancer on the left and the one who is
  // turned. Animals are kept out here, and the first of them is seated at the side as the pet.
  const named = [...by, ...to.filter(one => one.isPerson)];
  // At their wedding one sees whose it is.
  const isWed =
    /\b(?:weddings?|married|first dance)\b/i.test(told) && !named.some(one => /\b(?:bride|groom)\b/i.test(one.told));
  const people = isWed ? [extra('a groom in a black suit'), extra('a bride')] : named;
  const pet = to.find(one => !one.isPerson);
  // "We dance": one of them is told of.
  const two = [...people, extra('a young woman')].slice(0, 2) as unknown as readonly [Player, Player];
  // Hands are set from the shorter dancer's height, so that both can reach them.
  const low = Math.min(two[0].tall, two[1].tall);
  // A child dances at arm's length.
  const isClose = Math.abs(two[0].tall - two[1].tall) < (Math.min(two[0].high, two[1].high) < 0.76 ? 150 : 240);
  // Out at arm's length, once around, and back.
  const [out, around, back] = SLOW.test(told) ? [0, 0, 0] : [from(0.3, 0.38), from(0.38, 0.56), from(0.56, 0.66)];
  // Runs from 1 for an embrace to 0 for arm's length: with out at 1 and back at 0 it is 0, and
  // with both at 1 it is 1 again. A slow dance has both at 0 and so stays at 1, while a pair of
  // very different heights stays at 0 throughout.
  const near = isClose ? 1 - out + back : 0;
  const end = from(0.68, 0.78);
  const rock = Math.sin(clock * 2.1);
  const isTurning = around > 0 && around < 1;
  // High enough to clear the leading dancer: with heights 400 and 300 the joined hands are at
  // -408. If the leading one is the shorter at 300, the 1.1 still gives about -337.
  const raised: Point = [10, -Math.max(two[0].tall, low * 1.1) * 1.02];
  // Gives everything but the hands for one dancer. The pose has to be complete before x is sought,
  // since withHeadAt takes it to bring the head, not the feet, to the wanted spot. The unflipped
  // dancer lands left of the middle and the flipped one right, and 24 * rock carries both the same
  // way.
  const put = (who: Player, friend: Player, flip: boolean): Put => {
    const { legs, y } = levelWith(who, friend, isClose ? 0.5 : 0);
    const way = flip ? -1 : 1;
    const step = 9 * rock * way;
    // The flipped dancer alone goes around: between 0.3 and 0.72 of the turn the facing is
    // reversed, which reads as a spin.
    const turned = flip && isTurning;
    const own: Put = {
      y: y + 30 - 6 * Math.abs(Math.sin(clock * 2.1)),
      flip: turned ? around > 0.3 && around < 0.72 : flip,
      pose: {
        legs: legs ?? [
          [7 + step, 3 + step * 0.3],
          [-7 + step, -3 + step * 0.3],
        ],
        lean: 3.2 * rock * way + 2 * near,
        nod: near > 0.5 ? 6 + 7 * end : -3,
        gaze: near > 0.5 ? 0.8 : 0.6,
        face:
          end > 0.4 && flip && /\bcr(?:y|ies|ying)\b|\btears?\b/i.test(told)
            ? 'moved'
            : isTurning || (near < 0.6 && !end)
              ? 'laugh'
              : 'tender',
        miming: end > 0.5 && !/\bcr(?:y|ies|ying)\b|\btears?\b/i.test(told) ? { lids: 'shut' } : undefined,
        isBehind: turned && around > 0.25 && around < 0.6,
        wind: isTurning ? 0.35 : 0.08,
        wave: clock * 0.5,
      },
    };
    // The gap shrinks from 118 at arm's length to a little under cheekOf(who) in the embrace; a
    // pair that isn't close keeps 104.
    const apart = isClose ? mix(118, cheekOf(who) * 0.94, near) : 104;
    return { ...own, x: withHeadAt(who, -way * apart + 24 * rock, own) };
  };
  const puts = [put(two[0], two[1], false), put(two[1], two[0], true)] as const;
  // During the turn both reach for the raised point, and the leading dancer's other hand rests
  // near their own side. Otherwise both dancers share the same two points, so their hands meet.
  const free = two.map((one, i) =>
    one.act({
      ...puts[i]!,
      hands: isClose
        ? isTurning || (out > 0.5 && back < 0.2)
          ? i
            ? [raised, undefined]
            : [raised, [puts[0].x! + 40, -low * 0.56]]
          : [
              [0, mix(-low * 0.72, raised[1], out)],
              [0, -low * 0.56],
            ]
        : [
            [20 * rock, -low * 0.74],
            [20 * rock, -low * 0.6],
          ],
    }),
  );
  // The joined drawing takes over above 0.45, so it gives way to two separate figures once out
  // passes 0.55 and returns when back passes 0.45. A pair that isn't close never gets it.
  const couple =
    near > 0.45 ? entwined(...holding(two, who => puts[who === two[0] ? 0 : 1])) : free[0]!.drawing + free[1]!.drawing;
  const [isFridge, isCandles, isStrings] = [FRIDGE, CANDLES, STRINGS].map(one => one.test(told));
  // A fridge by itself leaves the lights on; "by the fridge at 2 am" turns them off.
  const isDark = (isFridge && /\b(?:night|dark|only|light|\d ?am|midnight)\b/i.test(told)) || DARK.test(told);
  const wide = isUpright(scene) ? 300 : 520;
  const side = isUpright(scene) ? 230 : 330;
  const isAtHome = /kitchen|living|home|room|apartment|flat/.test(scene.setting);
  // Stays an empty string when nothing is told of, and the frame below relies on that to decide
  // its width. Candles stand three to a side: in a wide picture at 270, 332 and 394 from the
  // middle.
  const besides =
    (isFridge
      ? fill(`M${side - 100} -570L${-side - 500} -760V260L${side - 100} 20Z`, '#DCEEFF', {
          opacity: isDark ? 0.17 : 0.1,
        }) + place(openFridge(), { x: side, y: -20 })
      : '') +
    (MUSIC.test(told) && scene.isIndoors
      ? place(radio(clock), { x: -side - 30, y: -30 }) + notes(clock, [-side, -440])
      : '') +
    (/\bkettle\b/i.test(told) ? place(kettle(clock), { x: side + 10, y: -30 }) : '') +
    (BOILS.test(told)
      ? place(boilingOver(clock, from(0.2, 0.5), /\bburn\w*/i.test(told)), { x: side + -6, y: -30, scale: 0.82 })
      : '') +
    (isCandles
      ? times(6, i =>
          place(candle(clock, 70 + ((i * 37) % 50), i), {
            x: (i < 3 ? -1 : 1) * (side - 60 + (i % 3) * 62),
            y: -50 + (i % 2) * 50,
          }),
        )
      : '') +
    (isStrings ? fairyLights(clock, -720) : '');
  // One glow at most, by precedence: a fridge wins over candles, and candles over string lights.
  const glow = isFridge
    ? shine(side - 130, -330, 420, '#F2F6FF', 0.16)
    : isCandles
      ? shine(0, -200, 620, '#FFB65A', 0.4)
      : isStrings
        ? shine(0, -640, 700, '#FFD08A', 0.35)
        : '';
  // Order is depth here. The dark sheet comes first, so the furnishings, the pet and the couple
  // are painted over it and keep their colours.
  return shown(
    scene,
    (isDark ? rect(-3000, -3000, 6000, 6000, '#0A1238', 0, { opacity: isFridge || isCandles ? 0.74 : 0.5 }) : '') +
      besides +
      (pet
        ? (sat(pet, { x: -side + 30, y: 70, high: 250, clock, gaze: 0.8, face: 'glad', nod: 4 * rock }) ?? '')
        : '') +
      couple,
    {
      left: -wide * (besides && isAtHome ? 0.9 : 0.8),
      right: wide * (besides ? 0.9 : 0.8),
      top: isUpright(scene) ? -610 : -590,
      low: 50,
    },
    glow ? { glow } : {},
  );
}
