/*
 * Draws two night scenes as SVG strings, one for each moment of a shot: a motel under a neon sign,
 * and a row of toilet doors whose last one opens. Words in the stage's `told` text choose weather,
 * colours and whether somebody is there. Both scenes check `isLoop`: a loop brings the figure or
 * the door back to where it began and holds the zoom, while a single shot moves in. `nightstays`
 * ties each function to the words that belong to it.
 */
import { place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { falling } from './rain';

/** Where nobody should be at night: a motel with one lit window, and a school's toilets. */

const LETTERS = table<Readonly<Record<string, string>>>({
  M: 'M0 60V0L24 34L48 0V60',
  O: 'M24 0Q48 0 48 30Q48 60 24 60Q0 60 0 30Q0 0 24 0',
  T: 'M0 0H48M24 0V60',
  E: 'M44 0H4V60H44M4 30H36',
  L: 'M6 0V60H44',
  H: 'M4 0V60M44 0V60M4 30H44',
});

function motel(time: number, stage: Stage) {
  const { told } = stage;
  // Rain also takes the moon away.
  const isWet = /\brain\w*|\bstorm/.test(told);
  const isFoggy = /\bfog\w*|\bmist/.test(told);
  // Both words have five letters, which the sign counts on: 65 apart from -154, the last ends at
  // 106 + 48 = 154, so the word is centred. Another word needs its letters in `LETTERS`.
  const word = /\bmotel/.test(told) ? 'MOTEL' : 'HOTEL';
  const neon = /\b(?:blue|green) neon/.test(told) ? '#4AE0E0' : '#FF3A6A';
  // Only the fourth letter, the E of either word, fails: near six moments it drops to 0.12 for
  // 0.018 on each side, so it is dim from 0.082 to 0.118, for example. The glow and the reflection
  // ask for `buzz(3)` too and dip with it.
  const buzz = (i: number) =>
    i === 3 && [0.1, 0.16, 0.2, 0.52, 0.58, 0.83].some(one => Math.abs(time - one) < 0.018) ? 0.12 : 1;
  // Somebody comes to the curtain; with a loop they leave it again.
  const there = stage.isLoop ? done(time, 0.3, 0.42) * (1 - done(time, 0.72, 0.86)) : done(time, 0.5, 0.68);
  const lit = '#FFC65A';
  // The third room is the lit one. Its visitor slides from 222 to 180 while growing, and is drawn
  // before the curtains so that they hang in front. The scale stops at 0.01, which keeps it from
  // ever being zero.
  const room = (i: number) => {
    const isLit = i === 2;
    return place(
      rect(0, -168, 92, 208, isLit ? '#7A3A3E' : '#3A2438', 3) +
        disc(80, -56, 5, '#D8B070') +
        rect(112, -150, 136, 116, '#0C0A1E', 3) +
        (isLit
          ? rect(120, -142, 120, 100, lit) +
            place(disc(0, -48, 15, '#2A101C', 19) + fill('M-34 22Q-34 -24 -8 -28H8Q34 -24 34 22Z', '#2A101C'), {
              x: mix(222, 180, there),
              y: -64,
              scale: Math.max(0.01, there),
            }) +
            fill('M120 -142H146Q136 -90 142 -42H120ZM240 -142H214Q224 -90 218 -42H240Z', '#C8603A') +
            line('M120 -142H240V-42H120Z', '#F8DCA0', 6)
          : fill('M120 -142H180V-42H120Z', '#1A1834') + line('M120 -142H240V-42H120ZM180 -142V-42', '#3A3450', 6)) +
        disc(46, -184, 7, isLit ? '#FFF0C0' : '#4A4058'),
      { x: -560 + i * 264, y: 160 },
    );
  };
  // The posts come after the rooms, so they stand in front of them.
  const building =
    rect(-600, -60, 1120, 260, '#4A3450') +
    times(4, i => room(i)) +
    fill('M-650 -60L-610 -108H530L580 -60Z', '#1E1630') +
    rect(-650, -62, 1230, 15, '#6A4A62') +
    times(5, i => rect(-616 + i * 290, -50, 13, 252, '#241A34')) +
    rect(-650, 198, 1230, 16, '#5A4664');
  // Each letter is drawn three times: a dull tube that stays when the light fails, the neon, and a
  // thin bright core. The bulbs below share one wave, each a seventh behind its neighbour, so the
  // light seems to run along them.
  const sign =
    rect(-13, -250, 26, 560, '#15101F') +
    rect(-190, -400, 380, 170, '#15101F', 20) +
    line('M-176 -386H176V-244H-176Z', '#FFB84A', 7) +
    [...word]
      .map((letter, i) =>
        place(
          line(LETTERS[letter]!, '#4A1830', 13) +
            line(LETTERS[letter]!, neon, 12, { opacity: buzz(i) }) +
            line(LETTERS[letter]!, '#FFE8F0', 4, { opacity: buzz(i) }),
          { x: -154 + i * 65, y: -345 },
        ),
      )
      .join('') +
    times(7, i =>
      disc(-126 + i * 42, -206 + Math.abs(i - 3) * -3, 8, '#FFD88A', 8, {
        opacity: 0.35 + 0.65 * Math.max(0, sway(time, 3, -i / 7)),
      }),
    ) +
    fill('M-120 -182H60V-206L130 -164L60 -122V-146H-120Z', '#FFB84A') +
    shine(0, -310, 430, neon, 0.42 * buzz(3));
  // Sky to foreground. The pool of light on the ground lies below the lit room, and the eight neon
  // bars are centred on 500, where the sign stands; move one and the other has to follow.
  const scene =
    sky(['#070818', '#161636', '#3A2450'], -450, 200) +
    many(60, 4, ({ between }) => disc(between(-900, 900), between(-450, -60), between(1, 3.4), '#C8D0F0')) +
    (isWet ? '' : disc(-500, -320, 46, '#E8E4D0') + shine(-500, -320, 230, '#B8C0F0', 0.5)) +
    fill('M-1300 90L-900 -50L-700 30L-420 -90L-60 40L260 -70L640 20L940 -80L1300 60V400H-1300Z', '#12122C') +
    rect(-1300, 190, 2600, 1200, '#1A1830') +
    fill('M-1300 330H1300V1300H-1300Z', '#100F22') +
    times(9, i => rect(-1200 + i * 300, 384, 150, 11, '#B89A5A', 0, { opacity: 0.7 })) +
    place(building, { x: -90 }) +
    // What light there is lies on the ground.
    shine(34, 110, 300, lit, 0.6) +
    fill('M20 214H160L260 326H-40Z', lit, { opacity: 0.3 }) +
    times(8, i =>
      rect(500 - 90 - 8 * sway(time, 2, i / 8), 232 + i * 26, 180, 7, neon, 4, { opacity: 0.34 * buzz(3) }),
    ) +
    place(
      fill('M-150 0V-34Q-146 -54 -100 -56L-62 -96H46L92 -56Q146 -52 150 -30V0Z', '#0C0B1A') +
        fill('M-76 -58L-54 -86H-8V-58ZM4 -86H40L70 -58H4Z', '#3A3A5E') +
        disc(-90, 0, 27, '#05050E') +
        disc(90, 0, 27, '#05050E') +
        disc(142, -30, 7, '#8A2A3A'),
      { x: -430, y: 292, scale: 1.15 },
    ) +
    place(sign, { x: 500, y: 20 }) +
    (isWet ? falling(150, 4, time, { long: 60 }) : '') +
    times(isFoggy ? 7 : 3, i =>
      disc(-700 + i * (isFoggy ? 240 : 600) + 70 * sway(time, 1, i / 5), 270 + (i % 2) * 50, 430, '#8A90C0', 46, {
        opacity: isFoggy ? 0.2 : 0.1,
      }),
    );
  const near = stage.isLoop ? 0 : done(time, 0.05, 1);
  const isTall = stage.high > stage.wide;
  // A wide frame zooms from 1.04 to 1.3. A tall one shows less from side to side, so it keeps its
  // zoom and shifts from 270 to 160 instead.
  return (
    seen(
      scene,
      isTall ? 1 : mix(1.04, 1.3, near),
      mix(isTall ? 270 : 0, isTall ? 160 : 110, near),
      mix(-20, -50, near),
    ) + edges(0.7)
  );
}

/** A row of doors; what opens the last one isn't seen, until it is. */
function stalls(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the cosine starts at 0, is 1 halfway and returns to 0, since 6.283 is about one full
  // turn; the last frame then meets the first. Otherwise the door opens once, from 0.22 to 0.78.
  const open = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : done(time, 0.22, 0.78);
  const blink = [0.12, 0.17, 0.46, 0.5, 0.86].some(one => Math.abs(time - one) < 0.014) ? 0.3 : 1;
  const looks = /\b(?:eyes?|girl|ghost|hand|something|someone|somebody|hanako|figure|face)\b/.test(told);
  // In a single shot the face starts to show at 0.66, when the door is already well open; in a
  // loop it comes and goes with the door.
  const seenEyes = looks ? (stage.isLoop ? open : done(time, 0.66, 0.86)) : 0;
  // The doors stand in a row to the left and get smaller; the last one faces us.
  const doors = [0, 1, 2, 3].map(i => {
    // Left edge, top and foot of the row at a given depth. At 0 that is x -810, from -500 to 480;
    // deeper parts draw in towards x -190 and y 60.
    const at = (part: number) => {
      const far = 1 / (1 + part * 0.62);
      return [-190 - 620 * far, 60 - 560 * far, 60 + 420 * far] as const;
    };
    // A door runs from `i - 0.4` to `i + 0.36`, and the partition goes on to `i + 0.6`, which is
    // where door `i + 1` begins, so the row has no gaps.
    const [x0, top0, foot0] = at(i - 0.4);
    const [x1, top1, foot1] = at(i + 0.36);
    const [x2, top2, foot2] = at(i + 0.6);
    // The door stops 20 to 34 short of the floor while the partition reaches it, which leaves the
    // gap under the door.
    return (
      fill(`M${x1} ${top1}L${x2} ${top2}V${foot2}L${x1} ${foot1}Z`, '#8AA49C') +
      fill(`M${x0} ${top0}L${x1} ${top1}V${foot1 - 20}L${x0} ${foot0 - 34}Z`, i % 2 ? '#3E746E' : '#447C74') +
      line(`M${x0} ${top0}L${x1} ${top1}V${foot1 - 20}L${x0} ${foot0 - 34}Z`, '#27504E', 5) +
      disc(mix(x0, x1, 0.82), mix(top0, foot0, 0.55), 9 / (1 + i * 0.5), '#D8E0D0')
    );
  });
  // Width of the last door as it turns on its left edge: 252 when shut, about 35 when wide open.
  // Its free edge also grows by 46 above and 50 below, so it seems to swing towards us.
  const swing = 1 - 0.86 * open;
  // The inside comes first and the door over it. While `seenEyes` is 0 there is a toilet; above
  // that the figure takes its place, under a black sheet that thins as `seenEyes` grows, so it
  // comes out of the dark.
  const last =
    rect(-176, -190, 352, 450, '#8AA49C', 4) +
    rect(-126, -166, 252, 426, '#05070E') +
    (seenEyes > 0
      ? place(
          fill('M-70 260Q-90 -84 0 -90Q90 -84 70 260Z', '#10121E') +
            fill('M-58 260Q-54 96 0 84Q54 96 58 260Z', '#8A9AA4') +
            disc(0, 0, 40, '#B8CCD0', 54) +
            disc(-16, 2, 10, '#0A0A14', 12) +
            disc(16, 2, 10, '#0A0A14', 12) +
            disc(-16, 3, 3.5, '#FFFFFF') +
            disc(16, 3, 3.5, '#FFFFFF') +
            line('M-11 32Q0 27 11 32', '#4A2A38', 4) +
            fill('M-46 40Q-60 -62 0 -66Q60 -62 46 40Q40 -20 4 -38Q-38 -20 -46 40Z', '#10121E') +
            rect(-90, -100, 180, 380, '#05070E', 0, { opacity: 1 - seenEyes }),
          { x: 34, y: 10 },
        )
      : rect(-26, 60, 104, 84, '#5A6E74', 8) +
        disc(26, 160, 62, '#8AA0A4', 22) +
        disc(26, 158, 42, '#1C2630', 12) +
        fill('M-34 166H86Q76 222 56 230V256H-4V230Q-24 222 -34 166Z', '#6E848A')) +
    fill(
      `M-126 -166L${-126 + 252 * swing} ${-166 - 46 * open}V${232 + 50 * open}L-126 232Z`,
      open > 0.5 ? '#2E5E5A' : '#3E746E',
    ) +
    line(`M-126 -166L${-126 + 252 * swing} ${-166 - 46 * open}V${232 + 50 * open}L-126 232Z`, '#27504E', 6) +
    disc(-126 + 222 * swing, 50, 11 * Math.max(0.4, swing), '#D8E0D0', 11);
  // Basin `i` shrinks and moves inwards with depth: the first is at x 710, the third at about 407
  // and less than half the size.
  const basin = (i: number) => {
    const far = 1 / (1 + i * 0.7);
    return place(
      fill('M-10 -300L120 -330V-80L-10 -96Z', '#A8C8D0') +
        line('M-10 -300L120 -330V-80L-10 -96Z', '#5A7478', 7) +
        line('M14 -130L84 -300', '#E8F8FA', 9, { opacity: 0.5 }) +
        fill('M-60 0H130V84Q10 100 -60 0Z', '#DCE8E4') +
        disc(36, 0, 96, '#F4FAF6', 17) +
        line('M70 -6V-46Q60 -64 30 -52', '#9AAEB2', 11),
      { x: 190 + 520 * far, y: 70 + 140 * far, scale: 1.06 * far },
    );
  };
  // Doors and basins are both drawn from the farthest to the nearest, so that the near ones
  // overlap the far ones. The drop falls from 160 to 260 three times in a shot, and the remainder
  // sends it back to the tap.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A6A6E') +
    fill('M-1300 -1300H1300L230 -210H-230Z', '#2A4046') +
    fill('M-230 260H230L1300 1000H-1300Z', '#3E5A60') +
    times(9, i => line(`M${-230 + i * 57.5} 260L${-1300 + i * 325} 1000`, '#2A4248', 5)) +
    times(5, i => line(`M-1300 ${280 + i * i * 15}H1300`, '#2A4248', 4)) +
    rect(-230, -210, 460, 470, '#5E7E80') +
    fill('M230 -210L1300 -1300V1000L230 260Z', '#54747A') +
    times(7, i => line(`M230 ${-210 + i * 78}L1300 ${-1300 + i * 383}`, '#456268', 4)) +
    place(last, { scale: 0.98 }) +
    [...doors].reverse().join('') +
    [2, 1, 0].map(basin).join('') +
    rect(-70, -330, 140, 17, blink > 0.5 ? '#F0FFF4' : '#5A7478', 6) +
    shine(0, -310, 620, '#C8FFE8', 0.55 * blink) +
    // A tap that drips.
    disc(262, mix(160, 260, (time * 3) % 1), 4, '#DCF4FF', 8);
  // The dark layer follows the lamp: 0.12 as a rule, about 0.36 when `blink` falls to 0.3.
  return (
    seen(scene, stage.isLoop ? 1.1 : mix(1.02, 1.62, done(time, 0, 1)), 0, mix(0, 26, time)) +
    dark(0.12 + 0.34 * (1 - blink), '#030A14') +
    edges(0.8)
  );
}

/**
 * Put in front of the `shows` words of both scenes, so a word added here counts for the motel and
 * the stalls alike.
 */
const SPOOKY = 'creepy scary horror night dark darkness eerie nobody slowly itself cover loop trailer camera';

export const nightstays = {
  motel: {
    tells: [
      /\b(?:motel|hotel|roadside inn)\b/,
      /\b(?:neon|sign|window|light|night|creepy|rain\w*|empty|abandoned|lonely)\b/,
    ],
    unless:
      /\b(?:he|she|him|her|man|woman|girl|boy|couple|cat|dog|lobby|corridor|hallway|lift|elevator|porter|receptionist|room \d+|bed|door|phone|kiss\w*|burn\w*|fire|drives?|walks?|detective|suitcase|beach|snow\w*|zombies?)\b/,
    shows: `${SPOOKY} motel hotel roadside inn neon sign window light lit lamp curtain silhouette figure shadow someone somebody stand appear flicker buzz blink desert highway road parking lot car moon fog mist rain storm vacancy one single room lonely empty abandoned old`,
    draw: motel,
  },
  stalls: {
    tells: [
      /\b(?:toilets?|restroom|bathroom|washroom|lavatory|cubicles?|loo|loos)\b/,
      /\b(?:school|last|stalls?|cubicles?|public|office|station|row|third)\b/,
      /\b(?:doors?|stalls?|cubicles?)\b/,
      /\b(?:open\w*|creak\w*|swing\w*|ajar|mov\w*)\b/,
    ],
    unless: /\b(?:cat|dog|kiss\w*|fight\w*|cry\w*|cries|man|he|boy|teacher|flush\w*|smok\w*|writes?|mirror|blood)\b/,
    shows: `${SPOOKY} school toilet restroom bathroom washroom lavatory cubicle loo public office station row third stall door open creak swing ajar move light flicker drip tap water eye ghost girl face figure something someone somebody inside look stare end`,
    draw: stalls,
  },
} satisfies Record<string, Tableau>;
