/*
 * Draws four short kitchen scenes as SVG strings: a cook tastes from a spoon, an animal takes
 * bread out of an oven, two hands fold dough, and a hot drink is poured from high up. A draw
 * function gets a time, whose steps are laid out as fractions between 0 and 1, and a stage whose
 * told text picks colours, clothes and props by pattern. It turns time into a few progress values
 * with done, blends positions from them with mix, and joins shapes into one string in which later
 * shapes cover earlier ones. Nothing is carried from one frame to the next here, so a pose has to
 * follow from time alone. The exported table ties these functions to the patterns and word lists
 * that go with them.
 */
import { place } from '../../../assets/src/lib/svg';
import { beastIn, head } from './beasts';
import {
  disc,
  done,
  edges,
  fading,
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
  turned,
} from './kit';
import { counter, INK, kitchen, pot, TOP } from './kitchen';
import { isHer, type One, oneIn, TONES } from './pair';
import { falling } from './rain';
import { steam } from './things';
import { visage } from './visage';
import { ANYBODY, WORN } from './words';

/** Near to what is cooked, and to whoever cooks it. */

const SKINS: readonly (readonly [RegExp, string])[] = [
  [
    /\b(?:seneg\w*|dakar|nigeria\w*|lagos|ghana\w*|africa\w*|kenya\w*|ethiopia\w*|jamaica\w*|black (?:woman|man|lady|girl)|haiti\w*|mali|congo\w*)\b/,
    '#7E4C36',
  ],
  [
    /\b(?:india\w*|mumbai|delhi|pakistan\w*|bengal\w*|sri lanka\w*|mexic\w*|morocc\w*|egypt\w*|arab\w*|turkish|istanbul|desi|masala|chai)\b/,
    '#B87C54',
  ],
];
/**
 * The first matching row wins, so a text that names both Dakar and Mumbai gets the darker tone.
 * The patterns carry no i flag and match lower-case text only; with no match the caller's usual
 * colour stands.
 */
const skinIn = (told: string, usual: string) => SKINS.find(([word]) => word.test(told))?.[1] ?? usual;

/** Four fingers and a thumb that points to the right: its wrist is on 0, 0, and its arm comes from below. */
export const hand = (skin: string, sleeve: string, bend = 0) =>
  line('M0 30V420', sleeve, 104) +
  line('M0 -30V70', skin, 62) +
  rect(-56, 60, 112, 26, '#000000', 8, { opacity: 0.18 }) +
  fill('M-44 0Q-54 -80 -46 -120H46Q54 -80 42 0Z', skin) +
  times(4, i =>
    line(
      `M${-35 + i * 23} -112Q${-38 + i * 24} -150 ${-33 + i * 22 + bend * 16} ${-172 - [0, 18, 14, -8][i]! + 34 * bend}`,
      skin,
      24,
    ),
  ) +
  times(3, i =>
    line(`M${-23 + i * 23} -96Q${-25 + i * 24} -130 ${-22 + i * 22 + bend * 12} ${-152 + 24 * bend}`, '#5A2A2A', 3.5, {
      opacity: 0.35,
    }),
  ) +
  line('M34 -36Q74 -70 78 -116', skin, 27);

/** A little on the tip of a spoon, and a long thought. */
function tastes(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // A text that isHer accepts is settled first, so "she cooks for his dad" can't turn the cook
  // into a man through its other words.
  const isMan = !isHer(told) && /\b(?:man|he|his|chef|grandpa|grandfather|dad|father|boy)\b/.test(told);
  const isOld = /\b(?:old|elderly|grand\w+|granny|nana?|nonna|abuela|oma)\b/.test(told);
  const usual = oneIn(told);
  const one: One = {
    ...usual,
    isMan,
    isLong: false,
    hair: isOld ? '#C8C8D0' : usual.hair,
    skin: skinIn(told, usual.skin),
  };
  // Takes the one word right before the scarf, so "red headscarf" gives red. A word that TONES
  // doesn't know, as in "her scarf", falls back to the yellow below.
  const scarf = /\b(\w+) (?:head ?scarf|head ?wrap|turban|scarf|bandana)\b/.exec(told)?.[1];
  // A scarf comes from the words or from the darkest tone of SKINS, but not on a man. The chef's
  // hat gives way to it further down, since both would sit on the same head.
  const hasScarf =
    !isMan && (/\b(?:head ?scarf|head ?wrap|turban|scarf|bandana|gele)\b/.test(told) || one.skin === '#7E4C36');
  const cloth = TONES[scarf ?? ''] ?? '#F0BE3A';
  const isChef = /\b(?:chef|cook hat)\b/.test(told) && !hasScarf;
  // In a loop, time 0 to 1 is squeezed into 0.12 to 0.84. The film then starts as the spoon begins
  // to rise and leaves out the nod, which needs t above 0.86.
  const t = isLoop ? 0.12 + 0.72 * time : time;
  const [lifts, lowers] = [done(t, 0.12, 0.28), done(t, 0.42, 0.54)];
  // Rises to 1 with the lift, stays there from 0.28 to 0.42, and is back at 0 by 0.54. The spoon,
  // the gaze, the tilt of the head and the right arm all hang on this one number, which keeps them
  // together.
  const atMouth = lifts * (1 - lowers);
  const sips = t > 0.28 && t < 0.42;
  const thinks = t >= 0.42 && t < 0.6;
  // Salting is the usual ending. It is left out only when the text speaks of a smile and names
  // nothing to season with.
  const salts = /\b(?:salt|pepper|spices?|seasons?|sugar|adds?|herbs?|pinch)\b/.test(told) || !/\bsmil\w*/.test(told);
  // The hand is over the pot between 0.66 and 0.86, the same span in which grains fall below. A
  // change to one of these windows needs the same change in the other.
  const pinch = salts ? done(t, 0.56, 0.66) * (1 - done(t, 0.86, 0.96)) : 0;
  const nods = t > 0.86 ? 5 * Math.sin((t - 0.86) * 45) : 0;
  const stir = atMouth > 0 ? 0 : sway(time, isLoop ? 2 : 5);
  // The bowl of the spoon, not its handle: around 240, 282 in the sauce while it stirs, and -50,
  // -32 at the lips. Stirring counts for nothing once atMouth is above 0.
  const spoon = { x: mix(240 + 40 * stir, -50, atMouth), y: mix(282, -32, atMouth) };
  const face = visage(one, {
    lids: sips ? 0.1 : 1,
    gaze: atMouth > 0.3 && !sips ? [0.2, 0.8] : thinks ? [0.7, -0.9] : [0.7, 0.8],
    smile: thinks ? -0.35 : t > 0.84 ? 0.95 : 0.2,
    brow: thinks ? -0.5 : 0,
    isOld,
    iris: one.skin === '#7E4C36' ? '#4A2C20' : undefined,
  });
  const turn = mix(-62, 12, atMouth);
  // The handle is drawn from 0, 0 to 150, -36 and then turned by place. This applies the same turn
  // to the point 140, -34 on it, so that the fist stays on the wood. At the mouth, a turn of 12
  // degrees puts the fist near 94, -36. If the handle's line changes, these two numbers must
  // follow.
  const rad = (turn * Math.PI) / 180;
  // Where the spoon is held.
  const held = {
    x: spoon.x + 140 * Math.cos(rad) + 34 * Math.sin(rad),
    y: spoon.y + 140 * Math.sin(rad) - 34 * Math.cos(rad),
  };
  // The word before the garment names the colour, as in "blue dress". An unknown word, or no
  // garment at all, gives off-white for a man and teal otherwise.
  const dress = TONES[/\b(\w+) (?:dress|shirt|blouse|boubou)/.exec(told)?.[1] ?? ''] ?? (isMan ? '#F4F2EC' : '#3E8A86');
  const fist = (x: number, y: number) =>
    disc(x, y, 36, one.skin, 31) +
    line(`M${x - 20} ${y - 16}l26 -8M${x - 25} ${y - 2}l28 -6M${x - 21} ${y + 13}l26 -4`, '#4A2420', 4, {
      opacity: 0.4,
    });
  /** From the shoulder over the elbow to the hand. */
  const arm = (shoulder: number, elbow: readonly [number, number], to: { x: number; y: number }) =>
    line(`M${elbow[0]} ${elbow[1]}L${to.x} ${to.y}`, one.skin, 46) +
    line(`M${shoulder} 190L${elbow[0]} ${elbow[1]}`, dress, 78) +
    line(`M${elbow[0]} ${elbow[1]}L${mix(elbow[0], to.x, 0.26)} ${mix(elbow[1], to.y, 0.26)}`, dress, 62) +
    fist(to.x, to.y);
  // Swings from beside the body at -190, 330 to above the pot at 196, 100. The quick sway is the
  // rubbing of the fingers; it moves the hand and the two finger lines together, since those are
  // placed from this point.
  const pinched = { x: mix(-190, 196, pinch), y: mix(330, 100, pinch) + 5 * sway(time, 14) };
  // The order is the depth: the body and head come before the counter, which hides them from the
  // waist down, then the pot and its sauce, then the spoon, and the arms last so that the fist
  // closes over the handle.
  const scene =
    kitchen(told) +
    rect(-1300, -1300, 2600, 2600, '#5A2A1E', 0, { opacity: 0.16 }) +
    place(
      // Shoulders, and an apron over them.
      fill('M-190 700Q-200 150 -120 112Q-90 96 -50 92H50Q90 96 120 112Q200 150 190 700Z', dress) +
        (isMan
          ? ''
          : times(6, i =>
              disc(-120 + (i % 3) * 120, 150 + Math.floor(i / 3) * 60, 10, '#F4D8A0', 10, { opacity: 0.7 }),
            )) +
        fill('M-112 700L-92 190H92L112 700Z', '#F4ECDC') +
        line('M-84 196L-58 100M84 196L58 100', '#F4ECDC', 17),
      { x: -70, y: -6 },
    ) +
    place(
      face +
        (hasScarf
          ? fill('M-132 4Q-158 -216 0 -222Q158 -216 132 4Q112 -80 60 -98Q0 -116 -60 -98Q-112 -80 -132 4Z', cloth) +
            line('M-118 -50Q-60 -150 70 -206M-96 -90Q0 -170 112 -160M120 -50Q60 -120 -30 -128', '#000000', 7, {
              opacity: 0.15,
            }) +
            place(
              fill('M0 0Q-70 -70 -50 -110Q-10 -120 0 -30Q20 -120 62 -104Q76 -60 0 0Z', cloth) +
                disc(0, -14, 24, cloth) +
                disc(0, -14, 24, '#000000', 24, { opacity: 0.14 }),
              { x: 50, y: -196, turn: 16 },
            )
          : isChef
            ? fill('M-124 -84Q-134 -150 -128 -166H128Q134 -150 124 -84Q0 -124 -124 -84Z', '#FFFFFF') +
              fill('M-128 -160Q-200 -230 -130 -290Q-80 -350 0 -320Q80 -350 130 -290Q200 -230 128 -160Z', '#FFFFFF') +
              line('M-60 -180Q-70 -230 -50 -262M0 -180V-270M60 -180Q70 -230 50 -262', '#D8DCE4', 6)
            : ''),
      { x: -70, y: -96 + nods, turn: thinks ? -5 : 3 * atMouth, scale: 0.86 },
    ) +
    place(counter('#8A4A34'), { y: 130 }) +
    // The pot, and what steams in it.
    place(steam(time, 1), { x: 270, y: 180, scale: 1.4 }) +
    place(pot(/\brestaurant|\bdakar|\boutside/.test(told) ? '#4A4E5E' : '#C8463E'), { x: 260, y: 466, scale: 1.4 }) +
    disc(260, 258, 182, '#4A2A20', 34, INK) +
    disc(260, 264, 164, '#D8682E', 25) +
    times(7, i => {
      // Seven bubbles share one cycle, each a seventh behind the last. They swell from nothing and
      // are clear when own reaches 1, so the jump back to 0 can't be seen. Four whole cycles also
      // bring the end of the film back to its start.
      const own = (time * 4 + i / 7) % 1;
      return disc(140 + ((i * 61) % 240), 264 + ((i * 7) % 16) - 8, 17 * own, '#F0904A', 9 * own, {
        opacity: 1 - own * own,
      });
    }) +
    place(
      line('M0 0L150 -36', '#A8683A', 15) +
        disc(-8, 2, 40, '#C08450', 20, { stroke: '#8A5430', strokeWidth: 5 }) +
        (atMouth > 0.05 && t < 0.36 ? disc(-8, -2, 29, '#D8682E', 12) : ''),
      { x: spoon.x, y: spoon.y, turn },
    ) +
    arm(40, [mix(130, 120, atMouth), mix(330, 300, atMouth)], held) +
    (pinch > 0.02
      ? arm(-190, [mix(-250, -90, pinch), 340], pinched) +
        line(`M${pinched.x + 20} ${pinched.y + 8}l30 24M${pinched.x + 28} ${pinched.y - 6}l24 34`, one.skin, 17) +
        (t > 0.66 && t < 0.86
          ? many(34, 5, ({ between, next }) => {
              // The sideways drift is multiplied by own, so the grains leave the fingers at one
              // point, 250, 140, and spread as they fall to 256, just about the middle of the
              // sauce.
              const own = (next() + time * 7) % 1;
              return disc(250 + between(-24, 28) * own, 140 + 116 * own, 4.5, '#FFFFFF');
            })
          : '')
      : arm(-190, [-250, 340], { x: -170, y: 330 }));
  return seen(scene, mix(1, 1.1, time), mix(0, 20, time), 0) + edges(0.42);
}

/** It has done this before. */
function catBakes(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const looks = beastIn(told);
  const t = isLoop ? turned(time, stage) : time;
  // The door is fully open at 0.24 and the tray starts at 0.3. Keep that gap, or the bread would
  // come through a door that is still closing off the oven.
  const [opens, takes] = [done(t, 0.08, 0.24), done(t, 0.3, 0.66)];
  const isGlad = t > 0.6;
  // Drawn once and used in two places: inside the oven while takes is 0, and on the tray as soon
  // as it is above 0. The two conditions exclude each other, so there is one loaf at any time.
  const bread =
    fill('M-150 0Q-178 -92 -70 -106Q70 -120 152 -70Q178 -20 150 0Z', '#C87E36', INK) +
    fill('M-134 -40Q-120 -88 -50 -92Q60 -100 132 -62Q60 -78 -20 -72Q-90 -70 -134 -40Z', '#EDB468') +
    line('M-80 -92L-50 -50M-20 -98L10 -54M44 -96L72 -52', '#FBE2B0', 13);
  // From the oven's mouth on the right to the front of the baker, whose body is placed at x -150.
  // The arms and the steam are placed from this point too.
  const tray = { x: mix(330, -150, takes), y: mix(60, 256, takes) };
  const sleeve = '#F4F2EC';
  // Side is -1 or 1. The mitts sit 170 from the middle of a tray that reaches 196 to either side,
  // so they grip just inside its ends. The shoulder end stays put while the bend of the sleeve
  // shifts a little with takes.
  const arm = (side: number) => {
    const at = { x: tray.x + side * 170, y: tray.y + 6 };
    return (
      line(`M${-150 + side * 120} 170Q${mix(-150, -110, takes) + side * 210} 250 ${at.x} ${at.y + 8}`, sleeve, 66) +
      place(disc(0, 0, 50, '#D8484A', 42, INK) + disc(30, -24, 20, '#D8484A', 26, INK), at)
    );
  };
  // The oven goes first, then the baker, then the counter across his lower half, and the tray with
  // its arms over that. The door is a single panel: as opens goes to 1 its top slides from -64 to
  // 176 and its height shrinks to 0.34, about 80 of 236, which looks like a flap folding down.
  const scene =
    kitchen(told) +
    // The oven stands on the right, and it is as high as he is.
    rect(190, -180, 440, 700, '#5E6A7E', 20, INK) +
    rect(214, -150, 392, 60, '#3E4858', 8) +
    times(4, i => disc(256 + i * 62, -120, 16, i === 1 ? '#FF8A4A' : '#D8DCE4')) +
    rect(226, -64, 368, 230, '#2A141A', 10) +
    shine(410, 60, 300, '#FF9A3A', 0.85 * opens) +
    (opens < 0.5 ? rect(226, -64, 368, 230, '#4A2A24', 10, { opacity: 1 - opens }) : '') +
    times(3, i => line(`M240 ${20 + i * 54}H580`, '#8A5A4A', 6, { opacity: 0.7 })) +
    (takes <= 0 ? place(bread, { x: 410, y: 108, scale: 0.92 }) : '') +
    `<g transform="translate(0 ${mix(-64, 176, opens)}) scale(1 ${mix(1, 0.34, opens)})">${rect(214, 0, 392, 236, '#75829A', 10, INK) + rect(262, 44, 296, 130, '#FFB45A', 8, { opacity: 0.55 }) + line('M300 22H520', '#D8DCE4', 13)}</g>` +
    place(
      fill('M-80 96Q-210 120 -226 290L-240 800H240L226 290Q210 120 80 96Z', sleeve) +
        fill('M-70 92L0 190L70 92Q0 130 -70 92Z', '#D8484A') +
        times(3, i => disc(-34, 250 + i * 70, 9, '#A8ACB8') + disc(34, 250 + i * 70, 9, '#A8ACB8')) +
        place(
          head(looks, {
            lids: isGlad ? 0 : Math.abs(t - 0.4) < 0.02 ? 0.1 : 1,
            gaze: isGlad ? [0, 0] : [mix(0.9, 0.3, takes), 0.6],
            isGlad,
          }) +
            place(
              fill('M-96 -88Q-104 -130 -100 -146H100Q104 -130 96 -88Q0 -124 -96 -88Z', '#FFFFFF', {
                stroke: '#C8CCD8',
                strokeWidth: 6,
              }) +
                fill('M-100 -138Q-170 -206 -106 -262Q-64 -310 0 -286Q64 -310 106 -262Q170 -206 100 -138Z', '#FFFFFF', {
                  stroke: '#C8CCD8',
                  strokeWidth: 6,
                }),
              { y: -36, scale: 0.62 },
            ),
          { turn: isGlad ? 5 * sway(time, 3) : -4 },
        ),
      { x: -150, y: 10 },
    ) +
    counterFront() +
    (takes > 0
      ? arm(-1) +
        arm(1) +
        place(steam(time, 0.5), { x: tray.x + 70, y: tray.y - 120, scale: 1.3 }) +
        place(rect(-196, -8, 392, 26, '#8A92A2', 8, INK) + place(bread, { y: -6 }), tray)
      : '') +
    (isGlad
      ? many(7, 4, ({ between, next }) => {
          // The hearts rise by 250 and fade in and out over half a sine wave. They are clear at
          // both ends of the cycle, so starting again from below doesn't show.
          const own = (next() + time * 2) % 1;
          return place(
            fill('M0 26Q-40 -6 -26 -26Q-10 -38 0 -18Q10 -38 26 -26Q40 -6 0 26Z', '#F0707A', {
              opacity: Math.sin(own * Math.PI),
            }),
            {
              x: -150 + between(-260, 260),
              y: -110 - 250 * own,
              scale: 0.9,
            },
          );
        })
      : '');
  // A zoom that grows with time would jump where a loop starts over, so a loop holds it at the
  // middle, 1.06. The shift from 40 to -30 follows the tray and goes back when t does.
  return seen(scene, mix(1, 1.12, isLoop ? 0.5 : time), mix(40, -30, takes), 0) + edges(0.36);
}
/**
 * Kept apart from the rest of the kitchen so that catBakes can lay it over the baker's body but
 * under his arms. Being a const, it has no value until the module has run down to here, so nothing
 * may draw a frame while the module is still loading.
 */
const counterFront = () => rect(-1300, TOP + 170, 2600, 900, '#4E8A8E') + rect(-1300, TOP + 150, 2600, 40, '#D89C62');

/** A circle of dough, something in it, and an edge that two thumbs have pressed. */
function folds(time: number, stage: Stage) {
  const { told } = stage;
  const skin = skinIn(told, '#DCA47E');
  const isOld = /\b(?:old|grand\w+|granny|nana?|nonna|abuela|oma|wrinkl\w*)\b/.test(told);
  const sleeve = TONES[/\b(\w+) (?:sleeves?|dress|jumper|sweater|shirt)/.exec(told)?.[1] ?? ''] ?? '#C8604E';
  // Each is pushed on when it is ready, so that a film can begin anew.
  const flat = done(time, 0, 0.08);
  // One after another, with a short rest between: the dough closes by 0.34, the edge is pressed
  // until 0.72, and the finished piece leaves from 0.8. The drawing below switches from open dough
  // to a closed piece when fold reaches 1, so press must not start earlier.
  const [fold, press, slides] = [done(time, 0.1, 0.34), done(time, 0.36, 0.72), done(time, 0.8, 0.97)];
  const filling = /\b(?:cherry|berry|jam|apple|sweet)\b/.test(told)
    ? '#C8303E'
    : /\b(?:cheese|cream|potato)\b/.test(told)
      ? '#F4E0A0'
      : '#7A8A3E';
  // The marks run along the rim from left to right, from an angle of π down to 0. With pressed at
  // 0.5, 5.5 rounds to 6 marks, and the sixth, i = 5, stands at the top of the arc. At 1 there are
  // eleven and the last one is at the right corner.
  const made = (pressed: number) =>
    fill('M-150 0Q-146 -112 0 -118Q146 -112 150 0Q80 18 0 18Q-80 18 -150 0Z', '#F8E6C0', {
      stroke: '#D0AE78',
      strokeWidth: 5,
    }) +
    fill('M-96 -16Q-84 -84 0 -90Q84 -84 96 -16Q0 6 -96 -16Z', '#FFF6DC') +
    times(Math.round(11 * pressed), i => {
      const a = Math.PI - (i / 10) * Math.PI;
      return line(
        `M${Math.cos(a) * 146} ${-8 - Math.sin(a) * 104}L${Math.cos(a) * 118} ${-6 - Math.sin(a) * 80}`,
        '#C89A62',
        7,
      );
    });
  // Only the upper half of the sway counts, so the fingers close in separate pinches with a pause
  // between, and stay still outside the pressing.
  const squeeze = press > 0 && press < 1 ? Math.max(0, sway(time, 14)) : 0;
  const a = press * Math.PI;
  // 0 means out of the way at the lower edge, 1 means at work. It is 0 at both ends of the film,
  // so the hands are in the same place when it begins again.
  const hold = slides > 0 ? 1 - done(time, 0.8, 0.9) : done(time, 0, 0.1);
  const hands = [-1, 1]
    .map(side => {
      // While the edge is pressed, the left hand holds the piece at -196 and the right one travels
      // from -30 to 170, rising by up to 36 on the way. Before and after, the two mirror each
      // other and close from 190 to 130 with the fold.
      const x = press > 0 && press < 1 ? (side < 0 ? -196 : mix(-30, 170, press)) : side * mix(190, 130, fold);
      const y = press > 0 && press < 1 ? (side < 0 ? 230 : 236 - 60 * Math.sin(a) * 0.6) : mix(150, 236, fold);
      // The hand is drawn with its thumb to the right, which suits the left side; the right side
      // is flipped so that the thumbs face each other. The flip has its own inner place, apart
      // from the turn and the shift.
      return place(
        place(
          hand(skin, sleeve, 0.35 + 0.4 * squeeze) +
            (isOld ? line('M-26 -60q22 -8 44 0M-24 -40q22 -8 44 0', '#7A4A3A', 3.5, { opacity: 0.4 }) : ''),
          { flip: side > 0 },
        ),
        {
          x: mix(side * 330, x, hold),
          y: mix(480, y + 90, hold),
          turn: side * -16,
          scale: 0.95,
        },
      );
    })
    .join('');
  // The far edge moves from -150 above the middle to 96 below it and crosses the fold line at a
  // part of about 0.61. The colour changes at one half, when the underside comes to face the
  // viewer.
  const back = (part: number) => {
    // The far half comes over what lies in it.
    const far = mix(-150, 96, part);
    return fill(
      `M-150 0Q-146 ${far * 0.98} 0 ${far}Q146 ${far * 0.98} 150 0Q0 20 -150 0Z`,
      part > 0.5 ? '#FFF2D4' : '#F8E6C0',
      { stroke: '#D0AE78', strokeWidth: 5 },
    );
  };
  // The row makes the loop join. Finished pieces stand 330 apart from x 0 leftwards; during slides
  // they move on by one place while the new piece travels to 0, -190 at the row's own scale of
  // 0.86. At the end the row looks as it did at the start, and a new circle of dough grows from
  // nothing. Change the spacing, height or scale in one of the two places and the film jumps
  // there.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#B87A4C') +
    times(8, i => line(`M-1300 ${-400 + i * 130}H1300`, '#A0663C', 8)) +
    // Sun, through a window that isn't seen.
    fill('M-900 -500H-560L-100 500H-560ZM-480 -500H-140L360 500H-20ZM-60 -500H280L860 500H440Z', '#FFE6A8', {
      opacity: 0.32,
    }) +
    many(70, 4, ({ between }) =>
      disc(between(-620, 620), between(-250, 420), between(8, 70), '#FFF8EA', between(4, 26), { opacity: 0.4 }),
    ) +
    disc(-10, 110, 330, '#FFF8EA', 140, { opacity: 0.6 }) +
    times(5, i =>
      place(disc(6, 22, 150, '#000000', 17, { opacity: 0.16 }) + made(1), {
        x: -330 * (i + slides),
        y: -190,
        scale: 0.86,
      }),
    ) +
    place(
      disc(0, 0, 100, '#F4F0E6', 70, INK) +
        disc(0, -6, 78, filling, 48) +
        times(9, i => disc(-48 + ((i * 37) % 96), -20 + ((i * 17) % 34), 9, '#FFFFFF', 7, { opacity: 0.3 })),
      { x: 520, y: 60 },
    ) +
    place(line('M-190 40L190 -40', '#C89058', 46) + line('M-250 53L-196 41M196 -41L250 -53', '#8A5630', 22), {
      x: -560,
      y: 130,
    }) +
    place(
      disc(4, 16, 160, '#000000', 26, { opacity: 0.14 }) +
        (fold < 1
          ? disc(0, 0, 152 * flat, '#F8E6C0', 100 * flat, { stroke: '#D0AE78', strokeWidth: 5 }) +
            disc(0, 8, 62 * flat, filling, 34 * flat) +
            (fold > 0 ? back(fold) : '')
          : place(made(press), { y: mix(40, 0, slides) })),
      { x: 0, y: mix(120, -190, slides), scale: mix(1.1, 0.86, slides) },
    ) +
    hands +
    many(18, 8, ({ between, next }) => {
      const own = (next() + time) % 1;
      return disc(between(-500, 500) + 60 * own, 330 - 760 * own, between(3, 7), '#FFFFFF', undefined, {
        opacity: 0.75 * Math.sin(own * Math.PI),
      });
    });
  return seen(scene, 1.03 + 0.03 * sway(time, 1, 0.75), 0, 10) + edges(0.42);
}

/** From so high that it foams; a full glass goes, and an empty one comes. */
function pours(time: number, stage: Stage) {
  const { told } = stage;
  const isMint = /\b(?:mint|morocc\w*|green tea)\b/.test(told);
  const isCoffee = /\bcoffee|\bcafe\b/.test(told);
  // Mint is asked before coffee, so a text with both gets the golden tea. With neither, it is the
  // brown of milk tea.
  const [tea, foam] = isMint ? ['#C8963A', '#F4E0A0'] : isCoffee ? ['#6A3E22', '#C89A6A'] : ['#C07A42', '#F0D0A0'];
  const skin = skinIn(told, '#B87C54');
  const [fills, slides] = [done(time, 0.1, 0.72), done(time, 0.8, 0.99)];
  const [from, till] = [done(time, 0.03, 0.1), done(time, 0.7, 0.77)];
  // Stands on 0, 0. The surface widens with the level to stay within the slanting sides: at 0.5 it
  // is 48 to either side at a height of 68, where the glass itself is a little over 48. Below 0.02
  // nothing is drawn, which leaves an empty glass clean of a brown line.
  const glass = (level: number, isFull: boolean) =>
    (isFull ? place(steam(time, 0.8), { y: -150, scale: 0.8 }) : '') +
    disc(0, 4, 70, '#000000', 11, { opacity: 0.3 }) +
    fill('M-56 -150H56L42 0H-42Z', '#E8F4F4', { opacity: 0.28 }) +
    (level > 0.02
      ? fill(`M${-42 - 12 * level} ${-4 - 128 * level}H${42 + 12 * level}L41 -6H-41Z`, tea) +
        disc(0, -4 - 128 * level, 42 + 12 * level, foam, 9)
      : '') +
    line('M-56 -150L-42 -2H42L56 -150', '#FFFFFF', 5, { opacity: 0.75 }) +
    disc(0, -150, 56, 'none', 10, { stroke: '#FFFFFF', strokeWidth: 5, opacity: 0.8 }) +
    line('M-34 -128L-28 -24', '#FFFFFF', 8, { opacity: 0.45 });
  // Rain is the default; only words for sun, desert or Morocco take it away and warm the
  // background.
  const wet = !/\b(?:sun|sunny|desert|morocc\w*)\b/.test(told);
  const spout = { x: 16, y: -222 };
  const wobble = 5 * sway(time, 8);
  // The stream has two loose ends. Its foot drops from the spout during from and then climbs from
  // 300 to 170 as the glass fills. Its top stays at the spout until till, then falls after it.
  // Once the top is within 8 of the foot, the line is no longer drawn.
  const [top, foot] = [mix(spout.y, 214, till), mix(spout.y, 300 - 130 * fills, from)];
  const scene =
    rect(-1300, -1300, 2600, 2600, wet ? '#2E3E52' : '#C88A52') +
    many(24, 7, ({ between, pick }) =>
      disc(
        between(-850, 850),
        between(-420, 160),
        between(24, 70),
        pick(['#F0A04A', '#E86A4A', '#F4D07A', '#5AA0A8']),
        undefined,
        { opacity: 0.3 },
      ),
    ) +
    (wet ? falling(90, 12, time) : '') +
    // The edge of a roof of cloth, and small lamps below it.
    times(13, i =>
      fill(
        `M${-910 + i * 140} -470H${-770 + i * 140}V-390Q${-840 + i * 140} -330 ${-910 + i * 140} -390Z`,
        i % 2 ? '#F4E4C4' : '#C8443E',
      ),
    ) +
    times(
      9,
      i =>
        disc(-760 + i * 190, -300 + 16 * Math.cos(i * 2), 12, '#FFE09A') +
        shine(-760 + i * 190, -300 + 16 * Math.cos(i * 2), 110, '#FFB84A', 0.6 + 0.05 * sway(time, 2, i / 9)),
    ) +
    rect(-1300, 270, 2600, 900, '#7A4630') +
    rect(-1300, 270, 2600, 14, '#A86A48') +
    times(4, i => line(`M-1300 ${320 + i * 40}H1300`, '#683A28', 5)) +
    fill('M-1300 300H1300V352H-1300Z', '#C8CCD4') +
    fill('M-1300 300H1300V312H-1300Z', '#F0F2F6') +
    times(14, i => {
      // Places left of the middle hold full glasses, the middle one is filling, and those to the
      // right are empty. Slides moves the row left by exactly one gap of 170, so at the end an
      // empty glass is in the middle beside a full one, just as at the start.
      const own = i - 7;
      const x = own * 170 - 170 * slides;
      return place(glass(own < 0 ? 1 : own === 0 ? fills : 0, own < 0 || (own === 0 && fills >= 1)), { x, y: 318 });
    }) +
    (from > 0 && top < foot - 8
      ? line(`M${spout.x} ${top}Q${spout.x - 14 + wobble} ${mix(top, foot, 0.3)} 0 ${foot}`, tea, 15) +
        line(`M${spout.x - 3} ${top}Q${spout.x - 17 + wobble} ${mix(top, foot, 0.3)} -3 ${foot}`, foam, 4, {
          opacity: 0.8,
        })
      : '') +
    (from >= 1 && till < 0.5
      ? times(5, i => {
          // The froth leaps only after the stream has landed and until it is half cut off. Its
          // base, 306 - 128 * fills, climbs with the surface in the glass.
          const own = (time * 9 + i / 5) % 1;
          return disc(-24 + i * 12, 306 - 128 * fills - 26 * Math.sin(own * Math.PI), 5, foam);
        })
      : '') +
    // A pot that is held as high as the arm is long.
    place(
      line('M150 -60Q300 -40 420 -200', '#F4ECE0', 110) +
        line('M104 -20Q170 -60 230 -70', skin, 64) +
        fill('M-86 66Q-104 -50 -60 -86H62Q106 -50 86 66Q0 92 -86 66Z', '#C8963E', INK) +
        fill('M24 -84H62Q106 -50 86 66Q60 76 40 78Q70 -10 24 -84Z', '#8A5E1E', { opacity: 0.5 }) +
        fill('M-82 10Q-140 -10 -164 -84L-138 -92Q-116 -40 -80 -36Z', '#C8963E', INK) +
        fill('M-50 -86Q0 -122 50 -86Z', '#D8AC54', INK) +
        disc(0, -116, 13, '#D8AC54', 13, INK) +
        line('M80 -56Q150 -50 138 10Q130 50 84 48', '#5A3A1E', 21) +
        disc(132, -10, 36, skin, 44) +
        line('M110 -34l30 4M106 -12h34M108 10l32 -2', '#5A2A20', 5, { opacity: 0.4 }),
      { x: 180, y: -232 + 4 * sway(time, 2), turn: mix(-8, -34, from * (1 - till)), scale: 0.95 },
    );
  return seen(scene, 1.02, 0, 0) + edges(0.46);
}

/**
 * Put in front of the shows list of the four scenes below, so a word added here counts for them
 * all. A word that suits one scene belongs in that scene's own list.
 */
const COOKED = `${ANYBODY} ${WORN} kitchen restaurant home cook chef grandma grandmother granny nana nonna grandpa grandfather grandad dad father mother mum mom old elderly small village senegalese senegal dakar african african indian
  food table sun sunlight window flour morning light cosy cozy warm close closeup apron headscarf scarf headwrap own year`;

/**
 * Only tastes is wrapped in fading, as its last pose differs from its first. The cat's scene bends
 * its own time in a loop, and the other two are built to end as they began. The satisfies keeps
 * the exact keys while checking the entries.
 */
export const chefs = {
  tastes: {
    tells: [
      /\b(?:tast\w+|tries the|seasons?|adds? (?:a )?(?:bit|little|pinch|more|some))\b/,
      /\b(?:soup|sauce|stew|pot|cook\w*|kitchen|food|dish|salt|curry|chef|broth|gravy)\b/,
    ],
    unless:
      /\b(?:poison\w*|spits?|explo\w*|cat|dog|robot|lord|demon|two|they|kids|children|boy|alien|witch|burn\w*|faints?|dies|customer|critic|competition|judge|steals?)\b/,
    shows: `${COOKED} taste try season add bit pinch salt pepper spice sugar herb more little soup sauce stew pot dish curry broth gravy spoon wooden ladle think thinking nod steam stir boil gently slowly simmer stove`,
    draw: fading(tastes),
  },
  catbakes: {
    tells: [
      /\b(?:cat|kitten|kitty|dog|puppy)\b/,
      /\b(?:oven|bak(?:es|ing|er|ery)|chef)\b/,
      /\b(?:bread|cake|pie|cookies?|pizza|loaf|buns?|croissants?|hat|oven)\b/,
    ],
    unless:
      /\b(?:steal\w*|sleep\w*|window|village|man|woman|grandma|lord|demon|burn\w*|fire|two|street|lick\w*|knocks?|restaurant kitchen|mouse)\b/,
    shows: `${COOKED} cat kitten kitty dog puppy oven bake baker bakery chef hat bread cake pie cookie pizza loaf bun croissant take pull get out put hot steam smell fat orange cute child children kid proud happy fresh big little paw mitten glove tray`,
    draw: catBakes,
  },
  folds: {
    tells: [
      /\bhands?\b|\bfingers?\b|\bfold\w*/,
      /\b(?:fold\w*|pinch\w*|crimp\w*|shap\w+|mak\w+|seal\w*|wrap\w*|fills?|filling)\b/,
      /\b(?:dumplings?|pastr\w+|ravioli|pierogi|empanadas?|samosas?|gyoza|momos?|wontons?|turnovers?|pelmeni|manti|dough)\b/,
    ],
    unless:
      /\b(?:lord|demon|bow|cat|dog|robot|throws?|eats?|drops?|face|fight\w*|steal\w*|boy|girl|two women|restaurant closes|knead\w*|punch\w*)\b/,
    shows: `${COOKED} hand finger two old fold pinch crimp shape make seal wrap fill filling dumpling pastry pastries ravioli pierogi empanada samosa gyoza momo wonton turnover pelmeni manti dough little small press edge circle round board roll rolling pin traditional by`,
    draw: folds,
  },
  teapours: {
    tells: [
      /\b(?:tea|chai|coffee)\b/,
      /\b(?:pour\w*)\b/,
      /\b(?:high|height|glass\w*|above|stall|street|vendor|wallah|long stream|cups)\b/,
    ],
    unless:
      /\b(?:waitress|diner|detective|two|gun|cat|dog|robot|spills?|queen|alice|phone|customers? (?:talk|laugh)\w*|ferry|kiss\w*|umbrella|scooter|girl)\b/,
    shows: `${COOKED} tea chai coffee pour high height small glass cup stall street vendor wallah chaiwala stream long steam rain background monsoon market kettle pot masala mint moroccan india mumbai morocco go very milk foam train station`,
    draw: pours,
  },
} satisfies Record<string, Tableau>;
