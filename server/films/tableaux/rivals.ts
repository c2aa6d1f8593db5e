/*
 * Draws two people face to face, one holding a weapon to the other, as a single SVG string. The
 * text decides who is armed, with what, whether they kiss first, and whether the weapon is taken
 * out of the other's coat. Those choices set a handful of progress values from 0 to 1, and every
 * position, tilt and expression is mixed from them. The distance between the two is worked out
 * first, then the tip of the weapon, then the hand, so a change early in that chain moves
 * everything after it.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, mix, rect, seen, shine, sway, times } from './kit';
import { arm, pairIn, profile } from './pair';
import { where } from './romance';
import { ANYBODY, WORN } from './words';

/** Enemies, for another page or two. */

const hilt = rect(-16, -34, 16, 68, '#E8B84A', 6) + rect(0, -13, 66, 26, '#5A3430', 9) + disc(72, 0, 17, '#E8B84A');
/**
 * Each lies with its grip near 0, 0 and points left, towards the other person. The leftmost
 * points, -150, -176 and -372, are repeated as lengths in the function below and must agree with
 * them.
 */
const WEAPONS = {
  gun:
    fill('M-150 -44H40Q52 -44 52 -30V2H-6L-22 8H-150Z', '#3A3E50') +
    fill('M4 0H50L66 86H20Z', '#2A2C3A') +
    rect(-150, -44, 190, 12, '#5A6078', 4) +
    line('M-22 8Q-26 34 8 30', '#3A3E50', 8),
  dagger:
    fill('M-14 -17L-130 -13L-176 0L-130 13L-14 17Z', '#E4ECF6') + fill('M-14 0H-176L-130 13L-14 17Z', '#A8B8CC') + hilt,
  sword:
    fill('M-14 -14L-330 -11L-372 0L-330 11L-14 14Z', '#E4ECF6') + fill('M-14 0H-372L-330 11L-14 14Z', '#A8B8CC') + hilt,
} as const;

/** It is at his throat; and he comes nearer. */
function atThroat(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // True if a male word is followed by a verb of holding, with up to three words between, and no
  // female word is. "The king slowly draws his sword" counts; if she holds something as well, or
  // nobody does, she is the armed one.
  const isHis =
    /\b(?:he|king|prince|man|guy)\b (?:\w+ ){0,3}(?:holds?|points?|puts?|press\w*|pulls?|draws?|aims?)\b/.test(told) &&
    !/\b(?:she|girl|woman|princess)\b (?:\w+ ){0,3}(?:holds?|points?|puts?|press\w*|pulls?|draws?|aims?|takes?)\b/.test(
      told,
    );
  // The unarmed one is drawn on the left, the armed one on the right and flipped.
  const [other, armed] = isHis ? [she, he] : [he, she];
  // A gun wins over a sword if both are named; knife and blade end up as the dagger.
  const kind = /\b(?:gun|pistol|revolver)\b/.test(told)
    ? 'gun'
    : /\b(?:sword|rapier|katana)\b/.test(told)
      ? 'sword'
      : 'dagger';
  const kisses = /\bkiss\w*/.test(told);
  // A kiss always means that the weapon is taken from the coat.
  const takes = kisses || /\b(?:from|out of|inside|his jacket|his coat|steals?)\b/.test(told);
  // A loop shows the final pose throughout; breathing still uses the plain time.
  const t = stage.isLoop ? 1 : time;
  const near = kisses ? done(t, 0, 0.32) : done(t, -0.1, 0.16);
  // When the weapon is taken, the hand is in the coat by 0.42 and starts to draw at 0.5. That
  // order matters, because the path of the hand is mixed in two stages.
  const searches = takes ? done(t, 0.3, 0.42) : 0;
  const draws = takes ? done(t, 0.5, 0.66) : done(t, 0.1, 0.32);
  const parts = takes ? done(t, 0.52, 0.66) : 0;
  const dares = done(t, takes ? 0.76 : 0.5, takes ? 0.96 : 0.78);
  // A kiss with a dagger goes from 420 to 238, back to 430, and to 384 when he leans in. Without
  // taking, it is 420, 340 and then 294.
  const apart = mix(mix(420, kisses ? 238 : 340, near), kind === 'sword' ? 500 : 430, parts) - 46 * dares;
  const [lx, rx] = [-apart / 2, apart / 2];
  const breath = 3 * sway(time, 2);
  const long = { gun: 150, dagger: 176, sword: 372 }[kind];
  const isThroat = kind !== 'gun';
  // Blades go to the throat, the gun lower to the chest. The tremble appears as the weapon is
  // drawn and dies away as he comes nearer.
  const tip = {
    x: lx + (isThroat ? 44 : 108),
    y: (isThroat ? 104 : 226) - 14 + 3 * Math.sin(time * 40) * (1 - dares) * draws,
  };
  const pocket = { x: lx + 44, y: 262 };
  // The grip ends one weapon's length to the right of the tip, so the point touches its mark
  // whatever the weapon. On the way out of the coat the hand rises by up to 40 in an arc.
  const hold = takes
    ? {
        x: mix(mix(rx + 10, pocket.x + 30, searches), tip.x + long, draws),
        y: mix(mix(420, pocket.y, searches), tip.y, draws) - 40 * Math.sin(draws * 3.14),
      }
    : { x: mix(rx + 60, tip.x + long, draws), y: mix(420, tip.y, draws) };
  // Still inside the coat until the drawing begins, so neither weapon nor fingers are painted.
  const isSeen = takes ? draws > 0.02 : true;
  const grip = kind === 'gun' ? { x: hold.x + 34, y: hold.y + 40 } : { x: hold.x + 30, y: hold.y };
  const weapon = isSeen ? place(WEAPONS[kind], { ...hold, turn: takes ? -50 * (1 - draws) : 40 * (1 - draws) }) : '';
  const shut = kisses ? near * (1 - done(t, 0.4, 0.5)) : 0;
  const up = done(t, takes ? 0.64 : 0.2, takes ? 0.76 : 0.34);
  // Outside a kiss he blinks once, around 0.48. The raised arm is left out entirely until it
  // starts to move.
  const him =
    place(
      profile(other, {
        shut: shut || (Math.abs(t - 0.48) < 0.02 ? 1 : 0),
        nod: 6 * near * (1 - draws) - 7 * draws + 5 * dares,
        isGlad: dares > 0.2 || shut > 0,
        gape: up * (1 - dares) * 0.5,
      }),
      { x: lx, y: -14 - breath },
    ) +
    (up > 0
      ? arm(
          `M${lx - 60} 236Q${lx - 190} ${mix(330, 230, up)} ${lx - 150} ${mix(330, 60, up)}`,
          lx - 148,
          mix(310, 34, up),
          other,
          56,
        ) + times(4, i => line(`M${lx - 166 + i * 12} ${mix(300, 22, up)}l${(i - 1.5) * 5} -30`, other.skin, 12))
      : '');
  const her = place(
    profile(armed, {
      shut,
      brow: mix(0, 1, draws) * (1 - 0.6 * dares),
      nod: -5 * near + 3 * dares,
      gape: dares * 0.25,
      isGlad: kisses && draws < 0.1,
    }),
    { x: rx, y: breath, flip: true },
  );
  // The arm follows the grip, and its fingers are separate strokes that lie across the handle.
  const reaches =
    arm(
      `M${rx + 44} 250Q${mix(rx + 20, rx - 20, draws)} ${mix(440, 360, draws)} ${grip.x + 34} ${grip.y + 20}`,
      grip.x + 16,
      grip.y + 8,
      armed,
      50,
    ) + (isSeen ? times(3, i => line(`M${grip.x - 8} ${grip.y - 10 + i * 14}h26`, armed.skin, 13)) : '');
  // What is inside a jacket can't be seen.
  const lapel =
    takes && draws < 0.25
      ? fill(`M${lx - 30} 170Q${lx + 60} 200 ${lx + 86} 290L${lx + 70} 480L${lx - 60} 470Z`, other.coat) +
        line(`M${lx - 10} 176Q${lx + 76} 220 ${lx + 84} 330`, '#120C26', 6, { opacity: 0.4 })
      : '';
  // The weapon comes before the hand, so the fingers close over it, and the lapel comes after
  // both, so it hides the hand while it searches.
  const scene =
    where(time, stage, 0) +
    rect(-1300, -1300, 2600, 2600, '#1A0E28', 0, { opacity: 0.24 }) +
    shine(0, -20, 460, '#FFD0A0', 0.4 * near) +
    him +
    her +
    weapon +
    reaches +
    lapel +
    (draws > 0.9 && isThroat ? shine(tip.x + long * 0.5, tip.y - 10, 90, '#FFFFFF', 0.5 + 0.3 * sway(time, 3)) : '');
  // Closer as they meet, a little back as they part, closer again at the end: 1.1, 1.34, 1.22,
  // 1.32 when the weapon is taken.
  return seen(scene, mix(1.1, 1.34, near) + 0.1 * dares - 0.12 * parts, 0, mix(20, 10, near)) + edges(0.55);
}

/**
 * There are no players here, since both people are drawn as profiles and not asked of the stage.
 */
export const rivals = {
  atthroat: {
    tells: [
      /\b(?:gun|pistol|revolver|knife|dagger|blade|sword|rapier|katana)\b/,
      /\b(?:throat|neck|chin|kiss\w*|(?:points?|pointing|aims?|aiming) (?:\w+ ){0,3}(?:at|to) (?:him|her|his|each)|against his|against her|his chest|her chest)\b/,
      /\b(?:he|she|him|her|his|they|each)\b/,
    ],
    unless:
      /\b(?:kills?|killed|stabs?|cuts?|shoots?|shot|blood\w*|dies|dead|behind (?:him|her)|robber\w*|bank|police|hostage|child\w*|dog|cat|robot|dragon|zombie\w*|three|army|zombies?|samurai|swan|statue|own throat)\b/,
    shows: `${ANYBODY} ${WORN} thief assassin enemy rival spy knight villain hero pirate gun pistol revolver knife dagger blade sword rapier katana throat neck chin chest hold put press point aim pull draw take kiss almost nearly inside lean close smirk grin smile lip stare look each other wall lift elevator ballroom palace castle throne hall rain snow kitchen ice icy winter steal against turn step`,
    draw: atThroat,
  },
} satisfies Record<string, Tableau>;
