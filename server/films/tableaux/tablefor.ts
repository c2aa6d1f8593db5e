/*
 * Draws two animated dining scenes as strings of SVG shapes: one person waiting opposite an empty
 * chair, and a couple who sip from cups or clink glasses. The exported table pairs each drawing
 * with the patterns and words that go with it. Both drawings start from the same room, then paint
 * people, tablecloth and tableware in that order, because later shapes cover earlier ones. The
 * told text picks the person, the weather and the drink, while time from 0 to 1 drives the action.
 * A looping stage gets its own timing, so the story does not jump when it repeats.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
} from './kit';
import { facing, type One, pairIn } from './pair';
import { beyond, falling, onGlass } from './rain';
import { candle, cup, steam } from './things';
import { ANYBODY, WORN } from './words';

/** Who sits at a table, and who doesn't. */

const plate = (food = true) =>
  disc(0, 0, 130, '#F8F6F0', 22) +
  disc(0, -1, 92, '#ECE8DE', 14) +
  (food ? disc(-20, -12, 44, '#C87A3E', 17) + disc(26, -10, 30, '#6AA04A', 13) + disc(4, -22, 26, '#E8C060', 12) : '') +
  line('M-166 8V-20M-180 -20V-2M-152 -20V-2', '#C8CCD8', 6) +
  line('M166 8V-22', '#C8CCD8', 9);
/**
 * The foot stands at the origin, so the y given to place is the table surface. The drink's surface
 * lies at -64 - 60 * level: 0.6 puts it at -100, and even a level of 1 stops at -124, under the
 * rim at -150.
 */
const glass = (drink: string, level = 0.6) =>
  disc(0, 0, 34, '#E8F0F4', 8, { opacity: 0.7 }) +
  line('M0 -4V-60', '#E8F0F4', 6, { opacity: 0.8 }) +
  fill('M-34 -150Q-44 -66 0 -58Q44 -66 34 -150Z', '#E8F0F4', { opacity: 0.35 }) +
  fill(`M${-35 - 5 * level} ${-64 - 60 * level}Q-30 -62 0 -60Q30 -62 ${35 + 5 * level} ${-64 - 60 * level}Z`, drink) +
  line('M-24 -140Q-32 -90 -14 -72', '#FFFFFF', 5, { opacity: 0.7 });

/**
 * The view and the rain are painted first and the walls over them, which leaves only the opening
 * from -600 to 600 across and -420 to 130 down. The day flag needs a whole word, so "birthday"
 * does not set it.
 */
const saloon = (time: number, told: string) => {
  const isWet = /\brain\w*|\bstorm/.test(told);
  return (
    beyond('city', /\b(?:day|morning|noon|lunch)\b/.test(told), time) +
    (isWet ? falling(90, 2, time) + onGlass(time) : '') +
    rect(-1300, -1300, 2600, 880, '#5A2E34') +
    rect(-1300, -420, 700, 900, '#6A363C') +
    rect(600, -420, 700, 900, '#6A363C') +
    rect(-1300, 130, 2600, 400, '#6A363C') +
    line('M-600 -420H600V130H-600ZM-200 -420V130M200 -420V130', '#A87A54', 20) +
    [-1, 1]
      .map(side => fill(`M${side * 580} -440Q${side * 520} -100 ${side * 640} 150H${side * 820}V-440Z`, '#8A3440'))
      .join('') +
    [-760, 760]
      .map(
        x =>
          fill(`M${x - 50} -180L${x - 24} -260H${x + 24}L${x + 50} -180Z`, '#FFE0A0') +
          shine(x, -190, 260, '#FFB860', 0.6),
      )
      .join('')
  );
};
/**
 * The top edge at y 250 hides the lower bodies of whoever was painted before it, which is what
 * seats them behind the table. Anything meant to stand on the table has to be added after it.
 */
const cloth = () =>
  fill('M-620 250H620L700 900H-700Z', '#F4F0E8') +
  fill('M-620 250H620L628 300Q500 340 400 310T160 316T-80 310T-320 316T-560 306L-628 300Z', '#FFFFFF') +
  times(9, i => line(`M${-560 + i * 140} 330L${-620 + i * 155} 900`, '#D8D2C8', 7));

/** The other plate stays empty, and the candle doesn't wait. */
function alone(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const [he, she] = pairIn(told);
  // She is chosen only when a female word appears and none of man, he or his does. "She waits for
  // him" gives her, since him is not on the second list; a text with both kinds, or neither, gives
  // him.
  const one: One =
    /\b(?:she|her|woman|girl|lady|wife|grandmother|grandma)\b/.test(told) && !/\b(?:man|he|his)\b/.test(told)
      ? she
      : he;
  // A loop holds the story at its midpoint while time still moves the flame and the blinks.
  // Because sad asks for strictly more than 0.5, the looping figure stays on the earlier, upright
  // side of the change.
  const t = isLoop ? 0.5 : time;
  const burns = done(t, 0.02, 0.86);
  // The flame may only go out after 0.9 because the wax stops shrinking at 0.86. The smoke starts
  // at a fixed height of -44, which fits the burnt-down stub and no taller candle.
  const goesOut = !isLoop && time > 0.9;
  const hopes = !isLoop && time > 0.2 && time < 0.34;
  const sad = t > 0.5;
  // The wax and the flame share the factor 1 - 0.86 * burns and must change together, or the flame
  // leaves the wick. The wax goes from 194 high to about 31. Only the near glass empties, from 0.7
  // to 0.1, while the one across the table keeps its 0.7.
  const scene =
    saloon(time, told) +
    // Somebody should sit there.
    place(
      fill('M-130 300V-60Q-130 -130 0 -134Q130 -130 130 -60V300Z', '#7A4A34') +
        fill('M-104 300V-50Q-104 -106 0 -110Q104 -106 104 -50V300Z', '#9A5E44'),
      { x: 330, y: 30 },
    ) +
    place(fill('M-130 300V-60Q-130 -130 0 -134Q130 -130 130 -60V300Z', '#7A4A34'), { x: -330, y: 30 }) +
    place(
      facing(one, {
        shut: [0.14, 0.46, 0.7].some(at => Math.abs(time - at) < 0.018) ? 1 : sad ? 0.35 : 0.12,
        nod: hopes ? 7 : sad ? 6 * done(t, 0.5, 0.7) : 0,
        isGlad: hopes,
      }),
      { x: -330, y: -30 + (sad ? 14 : 0), scale: 1.06 },
    ) +
    cloth() +
    place(plate(false), { x: -330, y: 300 }) +
    place(plate(false), { x: 330, y: 300 }) +
    place(glass('#A8243A', mix(0.7, 0.1, burns)), { x: -130, y: 300 }) +
    place(glass('#A8243A', 0.7), { x: 150, y: 300 }) +
    place(
      fill('M0 0Q-10 -60 -4 -120', 'none') +
        line('M0 0Q-10 -60 -4 -120', '#4A8A4A', 7) +
        place(
          fill('M-26 0Q-34 -40 0 -48Q34 -40 26 0Q0 14 -26 0Z', '#D8304A') + line('M-14 -18Q0 -34 14 -18', '#A01E34', 5),
          { x: -4, y: -120, turn: 40 * burns, scale: 1 },
        ) +
        fill('M-22 -40H22L14 30H-14Z', '#DCE8F0', { opacity: 0.8 }),
      { x: 60, y: 270 },
    ) +
    place(
      disc(0, 0, 60, '#C8964A', 12) +
        rect(-20, -190 * (1 - 0.86 * burns) - 4, 40, 190 * (1 - 0.86 * burns) + 4, '#F4ECD8', 5) +
        times(3, i => disc(-26 + i * 24, -4, 17 * burns, '#F4ECD8', 8)) +
        (goesOut
          ? line(`M0 -44q${16 * sway(time, 9)} -40 0 -80t0 -70`, '#C8CCD8', 8, { opacity: 0.6 })
          : place(
              shine(0, -46, 340, '#FFB84A', 0.65) +
                fill('M0 0Q-26 -28 0 -84Q26 -28 0 0Z', '#FF9A2E') +
                fill('M0 -4Q-13 -22 0 -54Q13 -22 0 -4Z', '#FFF0A8'),
              { y: -190 * (1 - 0.86 * burns) - 8, turn: 3 * sway(time, 3), scale: 0.8 },
            )),
      { x: -20, y: 296 },
    );
  // A stage narrower than 560 shrinks the picture, so 420 gives 0.75. The slow zoom and drift are
  // left out of a loop, where they would snap back. The darkness creeps from 0.06 to 0.16 with the
  // burning, then jumps to 0.45 when the flame dies.
  return (
    seen(
      scene,
      Math.min(1, stage.wide / 560) * (isLoop ? 1.02 : mix(1, 1.14, time)),
      isLoop ? 0 : mix(0, -40, time),
      0,
    ) +
    dark(goesOut ? 0.45 : 0.06 + 0.1 * burns) +
    edges(0.6)
  );
}

/** They say nothing, and it is enough. Or they raise a glass. */
function together(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const [he, she] = pairIn(told);
  // This one flag picks between two stagings: raised glasses with sparks and bubbles, or cups with
  // a plate of biscuits between them. The plural "glasses" is enough to set it.
  const clinks = /\b(?:toast\w*|clink\w*|cheers|champagne|glasses)\b/.test(told);
  const drink = /\bchampagne|\bwhite wine|\bprosecco/.test(told)
    ? '#F0D080'
    : /\bbeer/.test(told)
      ? '#E8A83A'
      : '#A8243A';
  // A loop runs the story forwards and then backwards, so both ends sit at 0. Time 0.25 gives 0.6,
  // the middle is capped at 1, and 0.75 gives 0.6 again. The glasses therefore meet twice in each
  // loop.
  const t = isLoop ? Math.min(1, 2.4 * Math.min(time, 1 - time)) : time;
  const meet = clinks ? done(t, 0.18, 0.42) * (1 - done(t, 0.62, 0.8)) : 0;
  // A short spike around 0.43, just after the glasses have met at 0.42. It is 1 at its peak, 0.56
  // at 0.45, and gone about 0.045 to either side.
  const hit = clinks ? Math.max(0, 1 - Math.abs(t - 0.43) * 22) : 0;
  // Each sip takes 0.1 to lift, 0.1 to hold and 0.1 to lower. His ends at 0.6 and hers starts at
  // 0.66, so the two never drink at once. Both stay at 0 when glasses are clinked.
  const sips = [0.3, 0.66].map((at, i) =>
    clinks ? 0 : done(t, at, at + 0.1) * (1 - done(t, at + 0.2, at + 0.3)) * (i === 0 || t > 0.5 ? 1 : 0),
  );
  const smile = t > 0.5;
  // Side is -1 for the left seat and 1 for the right, and it mirrors position and nod. It also
  // parts the blinks: the right one falls at time 0.3, the left at 0.7. Eyes close too near the
  // top of a sip.
  const person = (one: One, side: number, own: number) =>
    place(
      facing(one, {
        shut: own > 0.8 ? 1 : Math.abs(time - 0.5 + side * 0.2) < 0.02 ? 1 : 0.1,
        isGlad: smile || meet > 0.3,
        nod: side * (-4 + 3 * sway(time, 1, side / 4)),
      }),
      { x: side * 300, y: -40, scale: 1.06 },
    );
  const hand = (one: One, side: number, x: number, y: number) =>
    line(`M${side * 420} 260Q${side * 330} 330 ${x + side * 40} ${y + 30}`, one.coat, 66) +
    disc(x + side * 12, y, 32, one.skin, 30);
  const isCoffee = /\bcoffee/.test(told);
  const vessel = (side: number, own: number, one: One) => {
    // Clinking glasses move inwards, from 230 to 44 off the middle, until the bowls meet. Cups go
    // the other way, from 180 out to 290, because the drinker's face is at 300.
    const [x, y] = clinks
      ? [side * mix(230, 44, meet), mix(270, 60, meet)]
      : [side * mix(180, 290, own), mix(300, 66, own)];
    // The glass is set 60 lower than y and the hand 34 lower, which puts the fingers on the stem.
    // A cup at rest has no hand; one appears once the sip passes 0.02, and the steam fades as the
    // cup rises.
    return clinks
      ? place(glass(drink, 0.8), { x, y: y + 60, turn: side * -12 * meet, scale: 1.1 }) + hand(one, side, x, y + 34)
      : place(steam(time, 1 - own), { x, y: y - 96, scale: 0.8 }) +
          place(cup(isCoffee ? 'coffee' : 'tea'), { x, y, scale: 0.72, flip: side < 0, turn: side * 8 * own }) +
          (own > 0.02 ? hand(one, side, x + side * 56, y - 30) : '');
  };
  // The candle moves to the left for a toast, to keep the middle free for the glasses. The nine
  // spark rays are 0.7 radians apart, and 9 * 0.7 is 6.3, almost exactly a full circle.
  const scene =
    saloon(time, told) +
    person(he, -1, sips[0]!) +
    person(she, 1, sips[1]!) +
    cloth() +
    (clinks
      ? ''
      : place(
          disc(0, 0, 110, '#F4F0E8', 16) +
            times(6, i =>
              disc(-50 + (i % 3) * 46, -10 - Math.floor(i / 3) * 14, 26, '#D8A05A', 14, {
                stroke: '#A8703A',
                strokeWidth: 4,
              }),
            ),
          { y: 316 },
        )) +
    place(candle(time), { x: clinks ? -420 : 0, y: clinks ? 320 : 290, scale: 0.6 }) +
    vessel(-1, sips[0]!, he) +
    vessel(1, sips[1]!, she) +
    (hit > 0
      ? times(9, i =>
          line(
            `M${40 * Math.cos(i * 0.7)} ${-20 + 40 * Math.sin(i * 0.7)}L${(60 + 50 * hit) * Math.cos(i * 0.7)} ${-20 + (60 + 50 * hit) * Math.sin(i * 0.7)}`,
            '#FFF4C0',
            8,
          ),
        )
      : '') +
    (clinks && t > 0.42
      ? many(16, 5, ({ between, next }) => {
          // Three whole rises fit into time 0 to 1, so a bubble ends where it began. It has faded
          // to nothing by the top, which hides the jump back down.
          const own = (next() + time * 3) % 1;
          return disc(between(-60, 60), 20 - 200 * own, between(3, 8), '#FFF0B0', undefined, { opacity: 1 - own });
        })
      : '');
  return seen(scene, Math.min(1, stage.wide / 520) * (isLoop ? 1.02 : mix(1, 1.12, time)), 0, 0) + edges(0.55);
}

const DINING = `${ANYBODY} ${WORN} sit lay table dinner restaurant candle candlelight wine glass plate food chair evening night rain window old lonely alone quiet silent silence sad cloth lay flower rose date anniversary`;

/**
 * The patterns split the two scenes by company. "A couple at dinner" finds a match in all three
 * patterns of the second entry, but has no word of loneliness for the first, which also lists
 * "they" and "two people" under unless.
 */
export const tablefor = {
  dinesalone: {
    tells: [
      /\b(?:table|dinner|restaurant|eats?|eating|dines?|date)\b/,
      /\b(?:alone|lonely|by (?:him|her)self|stood up|nobody (?:comes|came)|no one (?:comes|came)|empty chair|laid for two|table for two|set for two)\b/,
    ],
    unless:
      /\b(?:dog|cat|robot|chairs on|closes?|school|canteen|cafeteria|ghost|kitchen floor|queen|king|two people|they|mirror|car|astronaut|space\w*|poison\w*|diner|phone)\b/,
    shows: `${DINING} eat dine two empty wait burn down go out nobody come stand up for set big whole look watch clock sigh birthday`,
    draw: alone,
  },
  attable: {
    tells: [
      /\b(?:drinks?|drinking|sips?|tea|coffee|wine|champagne|toast\w*|clink\w*|cheers|glasses|dinner)\b/,
      /\b(?:two|couple|friends|together|they|sisters|brothers|glasses|and (?:a |her |his )?(?:wom[ae]n|m[ae]n|girl|boy|wife|husband|friend|mother|daughter|son|father))\b/,
      /\b(?:silence|silent|table|quiet\w*|clink\w*|toast\w*|together|cheers|restaurant|caf[eé]|dinner|candle\w*|tea|coffee)\b/,
    ],
    unless:
      /\b(?:fight\w*|argu\w*|throws?|spills?|dog|cat|robot|alien|diner|gun|poison\w*|kitchen|umbrella|stall|scooter|detective|queen|king|alice|dead|ghost|boat|ship|snow\w*|roof|bed|train|kiss\w*|cry\w*|cries|proposes?|ring|break\w*|slaps?|three|pirates?|waiter|monsoon|lord|leaves|walks?)\b/,
    shows: `${DINING} drink sip tea coffee champagne beer toast clink cheer glasses two couple friend together sister brother sit share say nothing word smile cafe café look each other raise celebrate cookie`,
    draw: together,
  },
} satisfies Record<string, Tableau>;
