/*
 * Draws five small scenes of longing, from books dropped between lockers to a run after a car that
 * is already leaving. A scene first sends the wish through `plain`, so that titles become "man" or
 * "lady" before the pair is looked up and the leading part is given out. Word patterns then pick
 * the variant, and the moment is turned into overlapping steps between 0 and 1. Points such as a
 * held crown or a taken hand are worked out once and shared by the arms and things that meet
 * there, which keeps them joined while they move. The table at the end links the drawings to their
 * words.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { arm, backOf, facing, iceCrown, type One, pairIn, profile } from './pair';
import { falling, flakes } from './rain';
import { hall } from './romance';
import { heart } from './things';
import { ANYBODY, WORN } from './words';

/** What hearts do to people: books fall, a hand is taken back, a crown is gone, and a taxi doesn't stop. */

/** Titles are known by whoever bears them: a duke is a man, and a countess a woman. */
const plain = (told: string) =>
  told
    .replace(/\b(?:duke|lord|count|earl|nobleman|gentleman|villain|crush|captain|ceo|boss)(?:'?s)?\b/g, 'man')
    .replace(/\b(?:duchess|countess|noblewoman|villainess|maid|heroine|thief)\b/g, 'lady')
    .replace(/\b(king|prince)'?s\b/g, '$1');
/**
 * Looks at the first word for a person and asks whether it means a woman: "a boy sees a girl"
 * gives false. If there is no such word, the optional chain yields undefined, which is not null,
 * so the answer is true. Titles it doesn't know, such as "countess", have to go through `plain`
 * first.
 */
const isHerFirst = (told: string) =>
  /\b(?:she|her|girl|woman|lady|he|him|boy|man|guy|king|prince)\b/.exec(told)?.[0].match(/she|her|girl|woman|lady/) !==
  null;

const BOOKS = ['#C8404A', '#3A7AA8', '#E8B040', '#4E9A6A', '#8A5AA8'];
/**
 * Centred on 0, 0, so that it spins around its own middle when it falls. It is 34 high, which fits
 * the 36 between two books in the pile. The colours repeat after five.
 */
const book = (i: number) =>
  rect(-74, -17, 148, 34, BOOKS[i % 5]!, 5) +
  rect(-66, -11, 140, 22, '#F8EED8', 2) +
  rect(-74, -17, 14, 34, BOOKS[i % 5]!, 5);

/** A wall of them, with its foot on 320. */
export const lockers = times(13, i =>
  place(
    rect(-88, -480, 176, 800, i % 2 ? '#3E8A98' : '#45949F', 5) +
      times(4, k => rect(-44, -420 + k * 20, 88, 8, '#2A6674', 3)) +
      rect(52, -90, 14, 60, '#D8E4E4', 5) +
      line('M-88 -480V320', '#2A6674', 7),
    { x: -1070 + i * 180 },
  ),
);

/** Somebody smiles at her between the lockers, and she has no hands left. */
function dropsBooks(time: number, stage: Stage) {
  // Has to come before the next lines, because `isHerFirst` knows "man" and "lady" but not "duke"
  // or "maid".
  const told = plain(stage.told);
  const [he, she] = pairIn(told);
  const isShe = isHerFirst(told);
  // Whoever is named first holds the books, and the second comes along the corridor.
  const [one, other] = isShe ? [she, he] : [he, she];
  const drops = /\b(?:drops?|dropp\w*|falls?|fell|spills?|scatter\w*|lets? go)\b/.test(told);
  const bumps = /\b(?:bumps?|bumping|crash\w*|runs? into|collid\w*|walks? into|meets? each other)\b/.test(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The smile switches on at 0.36, a moment before the walk ends at 0.4, so it isn't held back
  // until they stand still.
  const [comes, smiles] = [done(t, 0, 0.4), t > 0.36];
  // One blush drives the cheek, the warm glow, the lowered heads and the size of the hearts.
  const red = done(t, 0.38, 0.56);
  // Time since the books were let go, from 0 to 0.5. It stays 0 if nothing is dropped or bumped,
  // and the parts below take 0 to mean that the pile is still in the arms.
  const fall = drops || bumps ? Math.max(0, t - 0.5) : 0;
  // A quick push that is over again: up between 0.38 and 0.44, gone by 0.62. It throws one 50 to
  // the left and the other 60 to the right.
  const jolt = bumps ? done(t, 0.38, 0.44) * (1 - done(t, 0.44, 0.62)) : 0;
  // The bounce of the walk. It shrinks with the way that is left and is 0 on arrival, so nobody
  // stops in mid-step.
  const step = (1 - comes) * Math.abs(sway(time, 4));
  const held = { x: -150, y: 170 };
  // A throw for each book: up by 560 * own, down by 3600 * own². It climbs about 22, is back at
  // its old height when `own` is near 0.156, and falls far below after that. A later book starts
  // 0.018 behind the one before, which pulls the pile apart.
  const pile = times(5, i => {
    const own = Math.max(0, fall - i * 0.018);
    // Direction and strength of the sideways flight and the spin. There are as many values as
    // books; a sixth book would need a sixth value, or its position would not be a number.
    const side = [-1, 0.7, -0.4, 1, 0.3][i]!;
    return place(book(i), {
      x: held.x + side * 620 * own,
      y: held.y + 62 - i * 36 - 560 * own + 3600 * own * own,
      turn: side * 520 * own,
    });
  });
  // While the books are held, the pile is painted before the arm, which then lies across it. Once
  // they fall, the pile moves after the arm and tumbles in front. In a bump the other person stops
  // at 130 instead of 236, close enough to touch, and no hearts rise.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#F0DCB4') +
    lockers +
    rect(-1300, 320, 2600, 900, '#C89A70') +
    shine(0, -240, 760, '#FFF4CC', 0.55) +
    shine(240, -60, 430, '#FFD0C0', 0.7 * red) +
    place(profile(other, { isGlad: smiles, nod: 5 * red, shut: Math.abs(t - 0.62) < 0.03 ? 1 : 0 }), {
      x: mix(900, bumps ? 130 : 236, comes) + 60 * jolt,
      y: -50 - 14 * step,
      flip: true,
    }) +
    place(
      profile(one, {
        isGlad: !drops && smiles,
        nod: -4 * red + 12 * done(t, 0.74, 0.9) * (fall ? 1 : 0),
        shut: Math.abs(t - 0.2) < 0.03 ? 1 : 0,
      }) + disc(52, 34, 32, '#F0505E', 20, { opacity: 0.65 * red }),
      { x: -250 - 50 * jolt, y: -20 },
    ) +
    (fall ? '' : pile) +
    arm(
      `M-310 190Q-310 ${mix(400, 330, done(fall, 0, 0.1))} ${held.x - 30} ${mix(272, 200, done(fall, 0, 0.1))}`,
      held.x - 4,
      mix(268, 186, done(fall, 0, 0.1)),
      one,
    ) +
    (fall ? pile : '') +
    // What was between the pages takes longer.
    (fall
      ? times(9, i => {
          // Sheets leave in three small waves, 0.02 apart.
          const own = Math.max(0, fall - 0.02 * (i % 3));
          const side = (i - 4) / 4;
          // The same throw as for the books, but slower to come down: the first sheet rises by
          // about 82 and passes its starting height only at 0.467, where a book did so at 0.156.
          // Sideways, the power of 0.8 makes them spread fast at first and slower later.
          return place(
            rect(-42, -54, 84, 108, '#FFFFFF', 2) + times(4, k => rect(-30, -36 + k * 20, 60, 5, '#B8C4D8')),
            {
              x: held.x + side * 900 * own ** 0.8 + 20 * Math.sin(own * 30 + i),
              y: held.y - (700 + ((i * 5) % 9) * 90) * own + (1500 + ((i * 7) % 9) * 110) * own * own,
              turn: side * 90 + 60 * Math.sin(own * 18 + i),
              scale: 0.8,
            },
          );
        })
      : '') +
    (bumps
      ? ''
      : times(5, i => {
          // Two full climbs per run, with the five hearts a fifth of a climb apart; being whole,
          // they meet their start when a loop closes.
          const own = (time * 2 + i / 5) % 1;
          // The half wave makes a heart grow from nothing and shrink to nothing again, so its leap
          // back to the bottom isn't seen. Without a blush the size is 0.
          return place(heart, {
            x: -190 + 36 * Math.sin(own * 6 + i * 2),
            y: -140 - 260 * own,
            scale: Math.sin(own * 3.14) * red,
          });
        }));
  // Zoom and shift hang on `t`, not on `time`, so in a loop they travel back along with the
  // figures.
  return seen(scene, mix(1, 1.16, done(t, 0.3, 0.6)), 0, mix(0, 30, done(t, 0.5, 0.9))) + edges(0.4);
}

/** He bows over it; but it is hers. */
function handKiss(time: number, stage: Stage) {
  const told = plain(stage.told);
  const [he, she] = pairIn(told);
  // An attempt counts as a refusal too: "tries to kiss her hand" and "wants to" end with the hand
  // withdrawn, just as "pulls away" does.
  const refuses =
    /\b(?:takes? (?:it|her hand|the hand) (?:back|away)|pull\w*|snatch\w*|withdraw\w*|refus\w*|walks? (?:away|off)|leaves|yanks?|slaps?|but she|wants? to|tries|turns away)\b/.test(
      told,
    );
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Down and up again as a product of two steps. If she refuses, he is down by 0.42, exactly when
  // her hand begins to leave; otherwise he takes until 0.5.
  const bow = done(t, 0.08, refuses ? 0.42 : 0.5) * (1 - done(t, 0.66, 0.86));
  const back = refuses ? done(t, 0.42, 0.52) : 0;
  const leaves = refuses ? done(t, 0.6, 1) : 0;
  // Where her hand is, for her arm, the hand itself and his reach. It starts at 10, 250, is lifted
  // to 130 by his bow and goes to 190, 330 when she takes it back. The inner mix is the lift and
  // the outer one the withdrawal, which thus wins over the bow.
  const hand = { x: mix(10, 190, back), y: mix(mix(250, 130, bow), 330, back) };
  // Steps are taken only on the way; at exactly 0 or 1 she stands.
  const step = leaves > 0 && leaves < 1 ? 14 * Math.abs(sway(time, 6)) : 0;
  const gone = 760 * leaves;
  const lady = profile(she, {
    isGlad: !refuses && bow > 0.7,
    nod: refuses ? -7 * back : 3,
    shut: refuses && t > 0.46 && t < 0.54 ? 1 : 0,
  });
  // At 0.08 of her leaving she turns round, and in the same moment her arm and hand are dropped
  // from the picture, as they were drawn for someone facing him. The two limits belong together.
  // His own arm comes last and stays behind at about -40, 210, still held out, when hers is gone.
  // His smile ends as soon as the hand moves back.
  const scene =
    hall(0.2 + 0.05 * time, false, /\b(?:guests?|ever(?:yone|ybody)|people|ball)\b/.test(told), 0) +
    shine(0, 60, 460, '#FFF0D0', 0.4) +
    // Whoever goes shows their back.
    place(lady, { x: 300 + gone, y: -20 - step, flip: leaves < 0.08 }) +
    (leaves < 0.08
      ? arm(`M350 210Q${mix(270, 330, back)} 380 ${hand.x + 64} ${hand.y + 12}`, hand.x + 50, hand.y + 8, she, 46) +
        place(
          fill('M40 -20Q0 -30 -40 -14Q-54 -4 -38 6Q0 20 40 20Z', she.skin) + line('M-36 -4H0M-30 4H4', '#A87A68', 3),
          {
            x: hand.x + 16,
            y: hand.y,
            turn: -20 * back,
          },
        )
      : '') +
    place(profile(he, { isGlad: !refuses || back === 0, nod: 17 * bow, shut: bow > 0.8 && back < 0.3 ? 1 : 0 }), {
      x: mix(-280, -190, bow),
      y: mix(-60, 20, bow),
      turn: 11 * bow,
    }) +
    arm(
      `M${mix(-330, -270, bow)} 230Q-250 400 ${mix(hand.x - 44, -40, back)} ${mix(hand.y + 40, 210, back)}`,
      mix(hand.x - 18, -14, back),
      mix(hand.y + 32, 200, back),
      he,
    );
  // The view closes in up to 1.2 during the bow and opens to 1.08 as she leaves, which gives her
  // room to walk.
  return seen(scene, mix(1.02, 1.2, done(t, 0, 0.5)) - 0.12 * leaves, mix(0, 30, leaves), 10) + edges(0.5);
}

/**
 * Its foot is on y 0 and its middle close to x 0. It takes turns with the crown of ice in the same
 * placing, so the two need to share that origin.
 */
export const goldCrown =
  fill('M-78 0L-90 -84L-48 -40L-2 -108L44 -40L84 -84L70 0Z', '#F4BE3E') +
  fill('M-2 -108L44 -40L84 -84L70 0H10Z', '#D0902A') +
  disc(-90, -86, 10, '#FFF0B0') +
  disc(-2, -110, 11, '#FFF0B0') +
  disc(84, -86, 10, '#FFF0B0') +
  disc(-4, -26, 13, '#D83A4E') +
  line('M-78 0H70', '#FFE28A', 10);

/** Her hand was on his shoulder; now it has his crown. */
function crownThief(time: number, stage: Stage) {
  const told = plain(stage.told);
  const [he, she] = pairIn(told);
  const isIcy = /\b(?:ice|icy|frozen|winter|snow)\b/.test(told);
  // With icy words he stays as he was found. Otherwise he gets a wine-red coat and dark brown
  // hair, unless the wish itself speaks of hair, in which case his own is kept.
  const king: One = isIcy
    ? he
    : { ...he, crown: false, hair: /\bhair/.test(told) ? he.hair : '#4A2E2A', coat: '#8A2E48' };
  const crown = isIcy ? iceCrown : goldCrown;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // First up, then away: the crown has been lifted by 0.56 and starts on its way behind her at
  // 0.6, with a short rest between.
  const [lifts, hides] = [done(t, 0.34, 0.56), done(t, 0.6, 0.84)];
  // The rhythm of the dance, which falls to 40 percent while she hides her catch. It moves the
  // heads and turns the couple.
  const step = sway(time, 2) * (1 - 0.6 * hides);
  // He notices while the crown is on its way, and his smile begins at 0.3 of this step. The flash
  // around the crown uses its rise as well, and is left out at both ends, where it would be dark.
  const knows = done(t, 0.58, 0.72);
  const [lx, rx] = [-156, 156];
  // Two legs of one path: from his head at -164, -116 up to -26, -260, then down to 306, 180
  // behind her. The outer mix is the hiding, so it takes over from wherever the lift has got to.
  const at = { x: mix(mix(lx - 8, lx + 130, lifts), rx + 150, hides), y: mix(mix(-116, -260, lifts), 180, hides) };
  // A fixed offset from the crown, so her hand stays on its rim for the whole way.
  const grip = { x: at.x + 40, y: at.y + 4 };
  const taken = place(crown, { ...at, turn: mix(-6, 24, lifts) + 30 * hides, scale: mix(1, 0.9, hides) });
  // Until 0.2 her hand rests on his shoulder at 190; by 0.36 it has reached the crown, just as the
  // lift gets going. From there on it follows the grip, because the mix has arrived at its end.
  const reach = mix(190, grip.y, done(t, 0.2, 0.36));
  // Halfway through the hiding the crown changes its place in the order, from after her to before
  // her, so that her figure covers it. Her arm is painted last and stays visible. The crown must
  // appear in one of the two spots and not both, which is why the two tests are opposites.
  const two =
    arm(`M${lx + 40} 230L${lx + 90} 300L0 170`, 0, 156, king, 48) +
    arm(`M${rx - 40} 230L${rx - 90} 300L10 176`, 8, 148, she, 42) +
    place(
      profile(
        { ...king, crown: isIcy },
        { isBare: true, isGlad: knows > 0.3, nod: 4 + 3 * step, shut: Math.abs(t - 0.66) < 0.025 ? 1 : 0 },
      ),
      {
        x: lx,
        y: -24,
      },
    ) +
    (hides > 0.5 ? taken : '') +
    place(profile(she, { isGlad: true, nod: -4 + 2 * step }), { x: rx, y: 16, flip: true }) +
    (hides > 0.5 ? '' : taken) +
    arm(
      `M${rx + 34} 254Q${mix(rx - 50, rx + 130, hides)} ${mix(270, 330, hides)} ${mix(lx + 10, grip.x, done(t, 0.2, 0.36)) + 20} ${reach + 20}`,
      mix(lx - 10, grip.x, done(t, 0.2, 0.36)),
      reach,
      she,
      44,
    );
  const scene =
    hall(time, isIcy, true, 0) +
    shine(0, 0, 560, isIcy ? '#D8F0FF' : '#FFDCA0', 0.4) +
    place(two, { x: 40 * sway(time, 1), y: 40 - 9 * Math.abs(step), turn: 2.4 * step, scale: 0.94 }) +
    (knows > 0.02 && knows < 0.98 ? shine(at.x, at.y, 160, '#FFFFFF', 0.6 * Math.sin(knows * 3.14)) : '');
  return seen(scene, mix(1.04, 1.2, t), -20 * t, 0) + edges(0.5);
}

/** It runs down a cheek; where it is cold enough, not all the way. */
function tears(time: number, stage: Stage) {
  const told = plain(stage.told);
  // With nobody named, the face is hers; "the king cries" makes it his.
  const isShe = isHerFirst(told) && !/\b(?:king|prince|man|boy|guy|he)\b/.test(told);
  const one = pairIn(told)[isShe ? 1 : 0];
  const isCold = /\b(?:freez\w*|frozen|froze|ice|icy|frost\w*|crystal\w*|snow\w*)\b/.test(told);
  // Apart from `isCold`, since they don't always go together: a tear that "turns into a pearl"
  // hardens in a warm scene, while "snow" alone gives a cold scene and a tear that stays wet.
  const turnsHard =
    /\b(?:freez\w*|froze|frozen|(?:turns?|becomes?|changes?) (?:in)?to|crystal\w*|diamonds?|pearls?)\b/.test(told);
  const isGlad = /\b(?:smil\w*|happy|joy|laugh\w*)\b/.test(told);
  const isGold = /\bgold(?:en)?\b/.test(told);
  // A loop holds one moment: the tear has run its way and is more than half crystal. The glint,
  // the sway of the head and whatever falls keep moving.
  const t = stage.isLoop ? 0.72 : time;
  // The steps overlap a little: the tear begins to run at 0.2, before the eye has finished filling
  // at 0.24, and starts to harden at 0.6, just before it stops at 0.62.
  const [wells, runs, hard] = [done(t, 0, 0.24), done(t, 0.2, 0.62), turnsHard ? done(t, 0.6, 0.78) : 0];
  // Measured in the face's own units, from 38, 16 under the eye to 55, 50 on the cheek. The wet
  // trail, the drop, the frost and the crystal all start from it.
  const drop = { x: 38 + 17 * runs, y: mix(16, 50, runs) };
  const glint = 0.5 + 0.5 * sway(time, 2);
  // Three lines through the middle, 60 degrees apart, make the six arms.
  const flake = times(3, i =>
    place(line('M0 -15V15M-5 -10L0 -5L5 -10M-5 10L0 5L5 10', '#FFFFFF', 2), { turn: i * 60 }),
  );
  // The drop shrinks by `1 - hard` while the crystal grows by `hard` at the same point, so one
  // seems to become the other. At 0 there is no crystal and at 1 no drop.
  const face =
    facing({ ...one, hair: one.hair }, { isGlad, shut: Math.abs(t - 0.2) < 0.03 ? 1 : 0.16 + 0.12 * wells, nod: 0 }) +
    // Brows that say why.
    line('M-52 -24Q-34 -40 -17 -42M52 -24Q34 -40 17 -42', '#2A1E2C', 5, { opacity: isGlad ? 0 : 0.9 }) +
    (one.crown ? place(iceCrown, { x: 4, y: -106 }) : '') +
    times(2, i => {
      const side = i ? 1 : -1;
      // The trail on the right goes all the way to the drop. The left one mirrors it but covers
      // 0.7 of the way: when the drop is at 55, 50, it ends near -49, 37.
      const own = i ? 1 : 0.7;
      return (
        line(
          `M${side * 35} 15Q${side * 38} 36 ${side * mix(35, drop.x, own)} ${mix(16, drop.y - 4, own)}`,
          isGold ? '#FFC83A' : '#D8F0FF',
          isGold ? 9 : 6,
          { opacity: (isGold ? 0.95 : 0.6) * wells },
        ) +
        line(`M${side * 24} 13Q${side * 35} 18 ${side * 46} 12`, isGold ? '#FFE08A' : '#E8F8FF', 5 * wells, {
          opacity: 0.9,
        })
      );
    }) +
    (hard > 0
      ? times(7, i => {
          // Seven twigs of frost from -160 to 152 degrees, 52 apart, which leaves 48 between the
          // last and the first: close enough to look even.
          const turn = -160 + i * 52;
          return place(
            line(
              `M0 0V${-26 * hard}M0 ${-14 * hard}L6 ${-20 * hard}M0 ${-14 * hard}L-6 ${-20 * hard}`,
              '#F0FCFF',
              2.4,
              { opacity: 0.85 },
            ),
            {
              ...drop,
              turn,
            },
          );
        }) +
        place(
          fill('M0 -20L12 -4L8 12L0 18L-8 12L-12 -4Z', '#BDE8FF') +
            fill('M0 -20L12 -4L0 2ZM0 2L8 12L0 18Z', '#7ABCEC') +
            line('M0 -20L-12 -4L0 2', '#FFFFFF', 2),
          { ...drop, scale: hard },
        ) +
        shine(drop.x, drop.y, 46, '#E8FAFF', hard * glint)
      : '') +
    (hard < 1
      ? place(
          fill('M0 -16Q13 2 9 10Q0 18 -9 10Q-13 2 0 -16Z', isGold ? '#FFC83A' : '#C8ECFF') +
            disc(-3, 6, 2.6, '#FFFFFF', 4),
          {
            ...drop,
            scale: wells * (1 - hard),
          },
        )
      : '');
  // The face is enlarged 2.5 times, and everything placed inside it grows along, the tear
  // included. Snow falls when it is cold, rain when it is asked for and not cold.
  const scene =
    (isCold
      ? hall(0.1, true, false, 0) + rect(-1300, -1300, 2600, 2600, '#16284E', 0, { opacity: 0.4 })
      : sky(['#1E2444', '#4A4470', '#8A6480'], -450, 450) +
        many(26, 4, ({ between }, i) =>
          disc(
            between(-900, 900),
            between(-450, 450),
            between(20, 60),
            ['#FFC890', '#8AB4F0', '#F090A8'][i % 3]!,
            undefined,
            { opacity: 0.2 + 0.06 * sway(time, 1, i / 9) },
          ),
        )) +
    shine(-260, -200, 620, isCold ? '#B8E4FF' : '#FFD8A8', 0.5) +
    place(face, { x: 0, y: 30, scale: 2.5, turn: 1.2 * sway(time, 1) }) +
    (isCold
      ? many(60, 7, ({ between, next }, i) => {
          // One or two whole falls per run, so that the end of a loop meets its beginning.
          const y = -500 + 1000 * ((next() + time * (1 + (i % 2))) % 1);
          // One in nine is a drawn flake with arms; the others are plain dots.
          return i % 9
            ? disc(between(-900, 900) + 24 * sway(time, 1, i * 0.3), y, between(3, 9), '#FFFFFF', undefined, {
                opacity: 0.7,
              })
            : place(flake, { x: between(-800, 800), y, scale: 1.5 });
        })
      : /\brain\w*/.test(told)
        ? falling(110, 4, time)
        : '');
  // Zoom and both shifts share one span of time, from 0.16 to 0.8, so the view moves in on the
  // cheek in a single motion.
  return (
    seen(scene, mix(1, 1.5, done(t, 0.16, 0.8)), mix(0, 66, done(t, 0.16, 0.8)), mix(0, 130, done(t, 0.16, 0.8))) +
    edges(0.55)
  );
}

/** He would have had to run sooner. */
function tooLate(time: number, stage: Stage) {
  const told = plain(stage.told);
  // Whoever is named first does the running, and the other one sits in the car. The crown is taken
  // off both.
  const one = { ...pairIn(told)[isHerFirst(told) ? 1 : 0], crown: false };
  const other = pairIn(told)[isHerFirst(told) ? 0 : 1];
  const isBus = /\bbus\b/.test(told);
  const isTaxi = /\b(?:taxi|cab)\b/.test(told);
  // A loop sways between 0.1 and 0.5 and so stays below 0.6, where the runner would give up: the
  // chase goes on, with the car drawing away and coming nearer again.
  const t = stage.isLoop ? 0.3 + 0.2 * sway(time, 1) : time;
  const far = done(t, 0.1, 1);
  const runs = 1 - done(t, 0.6, 0.72);
  // The pace of the run, which fades out between 0.6 and 0.72. Arms, legs, body and tilt all use
  // it, so they come to rest together.
  const step = sway(time, 7) * runs;
  // The shoulders drop from 0.7 on, when the run has nearly died down.
  const sinks = done(t, 0.7, 0.88);
  const [paint, shade] = isTaxi ? ['#F4B82E', '#C88A1E'] : isBus ? ['#D8463E', '#A02E34'] : ['#4A6A9A', '#34507A'];
  // Raises the roof and the rear window alone; the body below is the same for a bus and a car.
  // Lamps on the roof of a taxi move with it.
  const high = isBus ? 330 : 150;
  // The passenger is painted after the dark glass and before the body, so the head shows in the
  // window and the rest is hidden. The pale streak comes after both and lies on the glass in front
  // of the face.
  const car =
    disc(0, 106, 250, '#05060F', 22, { opacity: 0.6 }) +
    rect(-190, 50, 66, 66, '#12121E', 14) +
    rect(124, 50, 66, 66, '#12121E', 14) +
    fill(`M-156 -60L-126 ${-60 - high}Q0 ${-84 - high} 126 ${-60 - high}L156 -60Z`, paint) +
    fill(`M-132 -64L-108 ${-42 - high}Q0 ${-60 - high} 108 ${-42 - high}L132 -64Z`, '#2A3458') +
    shine(0, -110, 150, '#FFE0A8', 0.4) +
    // Somebody looks back.
    place(facing({ ...other, crown: false, coat: 'none' }, { nod: 3 * sway(time, 1) }), {
      x: 30,
      y: -114,
      scale: 0.46,
    }) +
    fill(`M-132 -64L-108 ${-42 - high}H-70L-90 -64Z`, '#FFFFFF', { opacity: 0.16 }) +
    fill('M-206 -30Q-200 -66 -150 -66H150Q200 -66 206 -30V76H-206Z', paint) +
    rect(-206, 34, 412, 42, shade, 8) +
    rect(-52, -6, 104, 34, '#F4F0E4', 4) +
    times(5, i => rect(-40 + i * 17, 3, 10, 16, '#2A3048', 2)) +
    [-1, 1]
      .map(side => rect(side * 164 - 32, -40, 64, 40, '#FF4A3E', 8) + shine(side * 164, -20, 190, '#FF3A34', 0.75))
      .join('') +
    (isTaxi ? rect(-56, -112 - high, 112, 38, '#FFF4C0', 8) + rect(-36, -100 - high, 72, 12, '#2A3048', 3) : '');
  const isSnowing = /\bsnow\w*/.test(told);
  // A sunny day stops the rain and makes the lights on the road invisible, but a mention of rain
  // overrules it. Snow is asked first when it comes to what falls.
  const isDry = /\b(?:sun\w*|day|dry)\b/.test(told) && !/\brain/.test(told);
  // The car shrinks quickly at first and slowly later, as things do that drive off: halfway it is
  // already down to about 0.52 of the range that runs from 1.1 to 0.16. Its height on the road
  // uses a similar curve, so it keeps to the ground.
  const size = mix(1.1, 0.16, far ** 0.7);
  const scene =
    sky(['#0E1230', '#242850', '#4E4470'], -450, 0) +
    shine(0, -20, 460, '#FFC890', 0.5) +
    times(12, i => {
      // Houses come in pairs, left and right, with the farthest pair first so that nearer ones
      // cover it.
      const [side, k] = [i % 2 ? 1 : -1, 6 - Math.floor(i / 2)];
      // Each pair is 1.62 times as large as the one behind it, from 1 up to about 11.
      const near = 1.62 ** (6 - k);
      // A house spans from 70 to 116 times its scale, and the next begins at 70 * 1.62, about 113.
      // The slight overlap closes the row; a smaller width would open gaps to the sky.
      const [x, wide, up] = [70 * near, 46 * near, 74 * near];
      return (
        fill(
          `M${side * x} ${-up}L${side * (x + wide)} ${-up * 1.62}V${26 * near}L${side * x} ${16 * near}Z`,
          i % 4 < 2 ? '#23264E' : '#2A2A56',
        ) +
        times(6, j =>
          (i + j) % 3
            ? rect(
                side * (x + wide * (0.3 + 0.36 * (j % 2))) - 4 * near,
                -up * (1 - 0.3 * Math.floor(j / 2)),
                7 * near,
                12 * near,
                ['#FFC46A', '#FF8A7A', '#8AD0FF'][(i + j) % 3]!,
                1,
                { opacity: 0.85 },
              )
            : '',
        )
      );
    }) +
    rect(-1300, 14, 2600, 1300, '#343862') +
    fill('M-62 14H62L900 560V1300H-900V560Z', '#1C2044') +
    many(26, 8, ({ between }, i) => {
      // How near a light on the road lies. It sets width, height on the screen and sideways spread
      // together, so small ones gather in the distance and broad ones lie in front.
      const own = between(0.1, 1);
      const wide = mix(20, 110, own);
      return disc(
        between(-1, 1) * mix(40, 620, own),
        mix(20, 460, own),
        wide,
        i % 2 ? '#FFB86A' : '#7A8AD8',
        wide * 0.1,
        {
          opacity: isDry ? 0 : 0.26 + 0.08 * sway(time, 2, i / 5),
        },
      );
    }) +
    place(car, { x: mix(120, 0, far), y: mix(190, 10, far ** 0.6), scale: size }) +
    place(
      // Legs that are seen from behind: the one in the air is shorter.
      (runs > 0.02 || sinks > 0 ? [-1, 1] : [])
        .map(side => line(`M${side * 46} 60L${side * 52} ${330 - 120 * Math.max(0, side * step)}`, '#2A2E48', 74))
        .join('') +
        arm(
          `M-96 -190Q-170 ${-120 - 60 * step} ${-150 + 30 * sinks} ${-50 - 90 * step * runs + 50 * sinks}`,
          -150 + 30 * sinks,
          -20 - 100 * step * runs + 50 * sinks,
          one,
          50,
        ) +
        arm(
          `M96 -190Q170 ${mix(-260, -120, sinks)} ${mix(176, 140, sinks)} ${mix(-390, 0, sinks)}`,
          mix(178, 140, sinks),
          mix(-420, 34, sinks),
          one,
          50,
        ) +
        backOf(one, 4 * step + 12 * sinks),
      { x: -170 + 16 * step, y: 330 - 26 * Math.abs(step) + 12 * sinks, scale: 0.98, turn: 2.4 * step },
    ) +
    (isSnowing ? flakes(time, 120) : isDry ? '' : falling(190, 4, time, { long: 70 }));
  // Zoom and shift follow `t`, which is why they swing gently in a loop instead of starting over.
  return seen(scene, mix(1.04, 1.12, t), -30 * (1 - t), 20) + edges(0.55);
}

/**
 * Titles are listed here although the drawings turn them into "man" and "lady", since this text
 * names the words of the wish and not those left after `plain`.
 */
const WHO = `${ANYBODY} vampire duke duchess lord count countess earl nobleman villain villainess crush thief maid hero heroine ceo captain`;
const LOOK = `${WORN} heart hers his`;

/**
 * The second pattern for the hand kiss wants both words close together: "kisses her on the hand"
 * fits, but a comma or full stop between "kiss" and "hand" breaks it, and so do more than 24
 * characters. With the hand named first, 30 characters may lie between and a comma does no harm.
 */
export const crushes = {
  dropsbooks: {
    tells: [
      /\b(?:school|corridor|hallway|lockers?|campus|college|university|high ?school|class|books)\b/,
      /\b(?:crush|boy|girl|guy|he|she|him|her|students?)\b/,
      /\b(?:crush|drops?|dropp\w*|bumps?|bumping|blush\w*|runs? into|books (?:fall|fly|scatter|spill|go)\w*)\b/,
    ],
    unless:
      /\b(?:bully|bullies|zombie\w*|dog|cat|teacher|fight\w*|kiss\w*|letter|ghost|monster|principal|phone|tray|bus|car|gun|alone)\b/,
    shows: `${WHO} ${LOOK} school corridor hallway locker campus college university class high drop fall spill scatter bump collide run book notebook paper folder blush see meet glance walk past by turn red shy nervous floor pick popular everywhere each`,
    draw: dropsBooks,
  },
  handkiss: {
    tells: [/\bkiss(?:es|ing|ed)?\b/, /\bkiss\w*[^.,]{0,24}\b(?:hand|knuckles|fingers)\b|\bhand\b[^.]{0,30}\bkiss/],
    unless:
      /\b(?:dog|ring|pope|grave|train|cheek|robot|frog|forehead|hospital|bed|horse|pirates?|baby|cries|crying|dies)\b/,
    shows: `${WHO} ${LOOK} kiss knuckle finger bow bend take pull back away walk leave refuse withdraw snatch turn ball ballroom palace castle hall try guest lean want yank slap`,
    draw: handKiss,
  },
  crownthief: {
    tells: [
      /\bcrown\b/,
      /\b(?:steal\w*|stole|takes?|taking|snatch\w*|lifts?|grabs?|swip\w*|nicks?|pinch\w*|pulls?|plucks?|slips?|rob\w*)\b/,
      /\b(?:danc\w*|waltz\w*|ball|ballroom)\b/,
    ],
    unless: /\b(?:kiss\w*|melt\w*|museum|dragon|dog|cat|fight\w*|sword|guards?|runs?|robot|monkey|bird|magpie)\b/,
    shows: `${WHO} ${LOOK} crown steal take snatch lift grab swipe nick pinch pull pluck slip rob off dance waltz ball ballroom palace hall castle ice icy golden know let while secretly notice`,
    draw: crownThief,
  },
  tears: {
    tells: [
      /\b(?:cry|cries|crying|cried|weeps?|weeping|tears?|sob\w*)\b/,
      /\b(?:tears?|close-?up|face|eyes?|cheeks?|freez\w*|frozen|rain|snow)\b/,
    ],
    unless:
      /\b(?:two|they|dog|cat|baby|robot|android|dragon|tears? (?:up|apart|off|down|the|a|open)|hug\w*|grave|phone|letter|cake|laptop|mother|husband|father|photo\w*|mirror|villain|blood|statue|clown|flower|window|kneel\w*)\b/,
    shows: `${WHO} ${LOOK} cry weep sob tear freeze ice icy frost crystal diamond pearl snow winter cold fall run roll drop slide trickle down turn become change rain quiet silent sad lonely emotional closeup close-up close up near single gold golden glitter shine`,
    draw: tears,
  },
  toolate: {
    tells: [
      /\b(?:runs?|running|ran|chas\w*|sprint\w*)\b/,
      /\b(?:taxi|cab|car|bus)\b/,
      /\b(?:after|behind|chas\w*|catch)\b/,
      /\b(?:he|she|i|man|woman|boy|girl|guy|lover|husband|wife|boyfriend|girlfriend|prince|someone|somebody)\b/,
    ],
    unless:
      /\b(?:car chase|chased by|police|cops?|robber\w*|dog|cat|thief|zombie\w*|monster|dinosaur|explo\w*|bank|gun|children|kids|two|they|wheelchair|train|t-rex|bear|ghost|race)\b/,
    shows: `${WHO} ${LOOK} run chase sprint taxi cab car bus rain snow street city town road late miss catch drive away leave stop wave shout yell wet after behind fast soaked pouring window back`,
    draw: tooLate,
  },
} satisfies Record<string, Tableau>;
