/*
 * Draws two quiet scenes as single frames: a couple whose hands find each other, and a chair that
 * moves in an empty room. Both read the telling for their variant, turn the time into a few
 * amounts between 0 and 1, and place everything by these, so that hands, marks and view keep step.
 * A looped film gets a time of its own in each: the couple is held at the end of its story, while
 * the chair goes out and comes back.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { arm, backOf, type One, pairIn } from './pair';
import { ANYBODY } from './words';

/** Small moves that change everything: two hands, a chair. */

const blossom = (x: number, flip: boolean, petal: readonly string[]) =>
  place(
    line('M0 700Q40 200 -10 -60M6 200Q90 40 220 -40M-4 60Q-90 -60 -190 -90', '#4A2E3A', 46) +
      times(17, i =>
        disc(-260 + ((i * 137) % 560), -330 + ((i * 83) % 330), 110, petal[i % petal.length]!, 84, { opacity: 0.95 }),
      ),
    { x, y: -60, flip },
  );

/** Their hands swing past each other, touch, and stay. */
function holdHands(time: number, stage: Stage) {
  const { told } = stage;
  // He walks on the left and she on the right, with side -1 and 1 for their hands.
  const [he, she] = pairIn(told);
  // Words of holding back keep `holds` at 0 for the whole film and stop the hands at 36 from the
  // middle instead of 15.
  const only = /\b(?:almost|nearly|but|don'?t|doesn'?t|about to)\b/.test(told);
  // A loop stays at 0.9, after the last step has ended at 0.7, so the hands do not jump apart when
  // it starts again. What still moves goes by `time`.
  const t = stage.isLoop ? 0.9 : time;
  const isNight = /\b(?:night|moon|stars)\b/.test(told);
  const isSnow = /\b(?:snow\w*|winter|christmas)\b/.test(told);
  const step = sway(time, 3);
  const near = done(t, 0.1, 0.5);
  const holds = only ? 0 : done(t, 0.6, 0.7);
  // They touch, are startled, and try once more.
  const shy = done(t, 0.46, 0.5) * (1 - done(t, 0.52, 0.62));
  // How far each hand is from the middle, so the space between them is twice this. It goes from 74
  // to 15, springs back to 61 at 0.5, returns to 15 and ends at 2 once they hold. If they only
  // almost touch, it is 36, then 82, then 36 again.
  const gap = mix(mix(74, only ? 36 : 15, near) + 46 * shy, 2, holds);
  // Colours both the crowns of the trees and what falls from them; snow comes before night here.
  const petal = isSnow
    ? ['#E8F0FA', '#D0DEF0']
    : isNight
      ? ['#7A5A94', '#94689E', '#62508A']
      : ['#F8B4C4', '#F490AC', '#FFD0D8'];
  // Drawn in the measure of the scene and not within the walkers, who differ in size and bob on
  // their own. That keeps both hands at 306, where the clasp and its glow are drawn. The swing
  // dies away as `holds` grows, or the wrists would go on moving beside a still clasp.
  const hand = (one: One, side: number) =>
    arm(
      `M${side * 164} 124Q${side * mix(150, 120, near)} 220 ${side * gap + side * 20} ${280 + 8 * side * step * (1 - holds)}`,
      side * gap,
      306,
      one,
      52,
    ) + times(3, i => line(`M${side * (gap + 10 - i * 10)} 308l${-side * 3} 30`, one.skin, 15));
  // The hands come after both figures so that nothing of the bodies covers them, his over hers,
  // and the lines of the clasp lie over both.
  const scene =
    sky(
      isNight ? ['#141A44', '#3E3A78', '#8A5E94'] : isSnow ? ['#8AA4CC', '#D0DCEC'] : ['#F0886A', '#FBB880', '#FFE4B4'],
      -450,
      200,
    ) +
    shine(0, -30, 640, isNight ? '#C8B8FF' : '#FFF4CC', 0.8) +
    disc(0, -30, 100, isNight ? '#F4F0FF' : '#FFF8DC') +
    times(9, i =>
      rect(-900 + i * 205, 20 - ((i * 71) % 120), 190, 400, isNight ? '#2E2E62' : '#D8807A', 0, { opacity: 0.75 }),
    ) +
    fill('M-1300 150H1300V1300H-1300Z', isSnow ? '#E8EEF8' : isNight ? '#2A2856' : '#A85E6C') +
    fill('M-60 150H60L900 900H-900Z', isSnow ? '#8A9CC4' : isNight ? '#423C70' : '#8A4A62') +
    blossom(-690, false, petal) +
    blossom(690, true, petal) +
    place(backOf(he, 3 * step + 7 * near, true), {
      x: -250,
      y: 330 + 9 * Math.abs(step),
      scale: 1.2,
      turn: 1.4 * step,
    }) +
    place(backOf(she, 3 * step - 7 * near, true), {
      x: 250,
      y: 360 + 9 * Math.abs(sway(time, 3, 0.1)),
      scale: 1.1,
      turn: 1.4 * step,
    }) +
    hand(she, 1) +
    hand(he, -1) +
    (holds > 0 ? line('M-18 302Q0 318 18 302M-16 320Q0 334 16 320', '#A8705C', 4, { opacity: holds }) : '') +
    shine(0, 306, 170, '#FFF0C0', 0.6 * Math.max(holds, shy)) +
    many(50, 4, ({ between, next }, i) => {
      // The speed is a whole number, 1 or 2, so each petal is at time 1 where it was at time 0: a
      // start of 0.3 comes to 1.3 or 2.3, and both leave 0.3. This needs `next` to give the same
      // numbers in each frame.
      const own = (next() + time * (1 + (i % 2))) % 1;
      // One fall is one full turn, so the angle fits too when a petal starts again at the top.
      return place(disc(0, 0, 9, petal[i % petal.length]!, isSnow ? 9 : 5), {
        x: between(-850, 850) + 40 * sway(time, 1, i / 7),
        y: -480 + 980 * own,
        turn: 360 * own,
      });
    });
  // The view has closed in on the hands by 0.5, when they have come near and before they hold.
  const close = done(t, 0.06, 0.5);
  return seen(scene, mix(1, 1.3, close), 0, mix(0, 110, close)) + edges(0.4);
}

/** Nobody has sat on it for years. */
function chairMoves(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop this runs from 0 up to 1 at half time and back to 0, so the chair returns the way it
  // went and the ends of the film meet.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isClass = /\b(?:class\w*|school)\b/.test(told);
  const rocks = /\brock\w*/.test(told);
  // Two pulls with a rest between: 0.4 of the way by 0.42, nothing until 0.56, the remainder by
  // 0.8. A chair that rocks stays on its spot.
  const slide = rocks ? 0 : done(t, 0.24, 0.42) * 0.4 + done(t, 0.56, 0.8) * 0.6;
  const turn = rocks ? 9 * sway(time, 2) : 0;
  // Its feet are at 0, 0, and so a turn rocks it about the floor. The curved runners are there
  // only if it rocks.
  const chair = (tone: string, shade: string) =>
    line('M-66 0V-150M66 0V-150M-44 -14V-150M44 -14V-150', shade, 15) +
    fill('M-82 -140H82L66 -172H-66Z', tone) +
    rect(-82, -142, 164, 17, shade, 4) +
    line('M-62 -170L-70 -350M62 -170L70 -350', shade, 15) +
    rect(-84, -354, 168, 46, tone, 9) +
    rect(-78, -284, 156, 34, tone, 8) +
    (rocks ? line('M-130 -6Q0 40 130 -6', shade, 17) : '');
  const desk =
    line('M-130 0V-190M130 0V-190', '#232A44', 14) +
    fill('M-160 -186H160L136 -232H-136Z', '#5A5272') +
    rect(-160, -188, 320, 22, '#3A3656');
  // It comes down the picture as it goes right, and so seems to come nearer: after the first pull
  // it is at 58, 320.
  const at = { x: mix(-30, 190, slide), y: mix(300, 350, slide) };
  // Must keep the same times as the two pulls in `slide`, since it lets the chair shudder only
  // while it is dragged.
  const moving = t > 0.24 && t < 0.42 ? 1 : t > 0.56 && t < 0.8 ? 1 : 0;
  // Shadow and drag marks come before the chair, so that it stands on them, and the dust comes
  // last. The dust rises once through the picture in a film and is then back where it began.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#1E2848') +
    rect(-1300, 90, 2600, 26, '#2E3A60') +
    rect(-1300, 116, 2600, 1200, '#161C36') +
    times(9, i => line(`M${-1100 + i * 275} 116L${-2200 + i * 550} 900`, '#232C4E', 6)) +
    (isClass
      ? rect(-330, -340, 700, 300, '#4A3A4A', 6) +
        rect(-312, -322, 664, 264, '#16302E') +
        line('M-260 -260q30 -26 60 0t60 0t60 0M-260 -200h240M-260 -150h130', '#8AA89E', 7, { opacity: 0.6 })
      : rect(-160, -330, 250, 320, '#6A5230', 6) +
        rect(-136, -306, 202, 272, '#2A3048') +
        disc(-34, -200, 44, '#4A5270', 54) +
        fill('M-110 -36Q-110 -130 -34 -136Q42 -130 42 -36Z', '#4A5270')) +
    // The moon lies on the floor, as large as the window.
    rect(-800, -380, 300, 410, '#3A4468', 4) +
    rect(-780, -360, 260, 370, '#7A94D0') +
    disc(-640, -250, 50, '#F0F4FF') +
    shine(-640, -250, 320, '#B8CCFF', 0.6) +
    line('M-650 -360V10M-780 -170H-520', '#3A4468', 14) +
    fill('M-420 190H-150L280 430H-180ZM-120 190H140L760 430H320Z', '#9AB4F0', { opacity: 0.28 }) +
    (isClass
      ? [-560, 0, 560]
          .map(x =>
            place(desk + place(chair('#4A4468', '#2A2A48'), { x: 10, y: 20, scale: 0.8 }), { x, y: 220, scale: 0.7 }),
          )
          .join('')
      : '') +
    (isClass ? place(desk, { x: -190, y: 330, scale: 1.15 }) : '') +
    disc(at.x, at.y + 4, 130, '#05070F', 20, { opacity: 0.6 }) +
    (slide > 0.02
      ? line(`M-96 306L${at.x - 96} ${at.y + 4}M36 306L${at.x + 36} ${at.y + 4}`, '#8A9CCC', 5, { opacity: 0.6 })
      : '') +
    place(chair('#B8845E', '#7A5240'), {
      ...at,
      x: at.x + 2 * Math.sin(time * 260) * moving * (rocks ? 0 : 1),
      scale: 1.15,
      turn,
    }) +
    many(40, 6, ({ between, next }) =>
      disc(between(-700, 700), 440 - 880 * ((next() + time) % 1), between(2, 4), '#C8D8FF', undefined, {
        opacity: 0.5,
      }),
    );
  // The view follows `t` and not `time`, so in a loop it draws back again together with the chair.
  return seen(scene, mix(1, 1.24, t), mix(0, 80, t), mix(0, 60, t)) + edges(0.75);
}

/**
 * Words parted by spaces, put in front of those in `shows` for the couple; the chair's list has no
 * people in it.
 */
const WHO = `${ANYBODY} thief`;

/**
 * The scenes read the telling again for their variant, so a word here may need its match there:
 * "their hands almost touch" fits the first pattern, and `holdHands` then keeps them apart.
 */
export const touches = {
  holdhands: {
    tells: [
      /\b(?:hold(?:s|ing)?|touch\w*|tak\w*|reach\w*|brush\w*|grab\w*) (?:(?:her|his|each other'?s?|their) )?hands?\b|\bhands? (?:touch\w*|brush\w*|almost|nearly|meet)|\bhand in hand\b|\bfingers (?:\w+ )?(?:intertwin\w*|interlac\w*|entwin\w*|lock)/,
    ],
    unless:
      /\b(?:robot|ghost|hospital|bed|danc\w*|kiss\w*|child|kid|baby|dog|old (?:man|woman|lady)|grand\w*|cliff|fall\w*|zombie\w*|lantern|sword|holds? out|mother|father|king|cinema|fire|monster|drown\w*|glass|window|dragon|beach|train|bus|car|space\w*|android|magic|alien|sea|boat|bench|umbrella|stone|books?)\b/,
    shows: `${WHO} hold touch take reach brush grab hand almost nearly meet finger shy nervous walk together school romance cute first time day last cherry blossom petal tree park sunset street city path home way snow winter spring love each other blush pull side hair coat jumper dress scarf anime sweet slowly accidentally hers his intertwine interlace entwine lock close`,
    draw: holdHands,
  },
  chairmoves: {
    tells: [
      /\bchairs?\b/,
      /\b(?:moves?|moving|slid\w*|rocks?|rocking|drags?|scrap\w*|turns?)\b/,
      /\b(?:itself|its own|alone|empty|nobody|no one)\b/,
    ],
    unless:
      /\b(?:rocking chair|man|woman|girl|boy|he|she|doll|cat|dog|old lady|grandma|granny|wheelchair|office|kitchen|porch|beach|people)\b/,
    shows:
      'chair rocking move slide rock drag scrape turn itself own alone empty nobody classroom class school room house attic haunted ghost floor moonlight moon window abandoned dark horror creepy scary across slowly suddenly desk blackboard old',
    draw: chairMoves,
  },
} satisfies Record<string, Tableau>;
