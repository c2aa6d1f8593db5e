/*
 * Draws six scenes between two lovers as strings of SVG and lists them with the words that call
 * them up. Each draw function reads the told sentence for who does what and cuts the time of the
 * shot into windows. The positions of bodies, hands and props come from those windows, so that
 * what meets on screen is worked out from the same numbers. The strings are joined from back to
 * front: ground, light, figures, hearts, weather. The result goes through a camera that moves in,
 * and a dark edge is laid on last. In a loop the story stands at one moment, while time still
 * moves breath, steps and weather.
 */
import { place } from '../../../assets/src/lib/svg';
import { groundOf, PLACE_WORDS, street, weatherOf } from './grounds';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, type Point, rect, seen, shine, starlight, sway, times } from './kit';
import { arm, pairIn, profile } from './pair';
import { falling } from './rain';
import { where } from './romance';
import { hearts } from './things';
import { guests, kissing } from './waltz';
import { company, type Place, partsOf, reach, standing, strides, whole } from './whole';
import { ANYBODY, WET, WORN } from './words';

/** What lovers do, in all the places where they do it. */

const SHE_CATCHES = /\b(?:she|girl|woman) (?:\w+ ){0,3}(?:catch\w*|caught)/;
const HE_CATCHES = /\b(?:he|boy|man|guy|stranger|prince|boss) (?:\w+ ){0,3}(?:catch\w*|caught)/;
/**
 * The same gap of three words as for catching, but the verbs end at a word boundary, so "handsome"
 * is not taken for "hands".
 */
const SHE_GIVES = /\b(?:she|girl|woman) (?:\w+ ){0,3}(?:gives?|brings?|hands?|offers?)\b/;
const HE_GIVES = /\b(?:he|boy|man|guy|boyfriend|husband) (?:\w+ ){0,3}(?:gives?|brings?|hands?|offers?)\b/;

/** She has always had trouble with that shoe. */
function catchesFall(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // "she trips and he catches her" fits both patterns, for "trips and he" is just three words. She
  // is therefore the catcher only if his pattern fails, and he catches when both fit or neither
  // does.
  const [catcher, faller] = SHE_CATCHES.test(told) && !HE_CATCHES.test(told) ? [she, he] : [he, she];
  // A loop stays at the end of the story, with the catch made and the papers on the floor. The
  // strides, the breath and the hearts go by time and move on.
  const t = stage.isLoop ? 1 : time;
  // The windows overlap on purpose: he starts at 0.4, while she is still falling until 0.48. If he
  // waited for the end of her fall, she would hang in the air alone.
  const [comes, trips, holds] = [done(t, 0, 0.3), done(t, 0.28, 0.48), done(t, 0.4, 0.56)];
  // The walk covers only 0.72 of the way, to about x 201, and the fall does the rest. Taking the
  // larger of the two keeps her from sliding back when the fall starts again from 0.
  const hers: Place = { x: mix(560, 62, Math.max(comes * 0.72, trips)), y: 424, scale: 0.78, flip: true };
  const his: Place = { x: mix(-250, -112, holds), y: 424, scale: 0.82 };
  // Multiplied by holds, so that the shared breath begins with the embrace. It enters through the
  // point on her back, which moves his hands.
  const breath = 3 * sway(time, 2) * holds;
  // The spot on her back that his hands go to, in the coordinates of the scene: 128 beside her
  // feet and 640 of her own units up, which at her scale of 0.78 is y -75. Change her scale in
  // both places or he holds air.
  const back: Point = [hers.x + 128, 424 - 0.78 * 640 + breath];
  // No papers exist before she trips. They are drawn ahead of the pair in the string, so they fly
  // behind it.
  const things = many(trips > 0 ? 7 : 0, 5, ({ between }, i) => {
    // The papers share one flight from 0.3 to 0.86. At 0 they lie together at (150, 60); halfway
    // the sine lifts them by 160 to 420; at 1 the height would be about 420, and the minimum stops
    // them on the floor at 416.
    const own = done(t, 0.3, 0.86);
    return place(rect(-34, -44, 68, 88, '#FFFFFF', 3) + times(4, k => rect(-24, -28 + k * 17, 48, 5, '#B8C4D8')), {
      x: 150 + between(-330, 330) * own,
      y: Math.min(416, 60 - between(160, 420) * Math.sin(own * 3.14) + 360 * own * own),
      turn: 400 * own + i * 50,
      scale: 0.7,
    });
  });
  // The hands are given as points of the scene and passed through reach with the place of their
  // owner. Hers go to his shoulders, 760 units up at his scale of 0.82, about y -199. So if his or
  // her place changes, the grip follows, as long as the scale in these sums is changed too.
  const scene =
    groundOf(time, told) +
    shine(0, -60, 560, '#FFE9C8', 0.2 + 0.4 * holds) +
    things +
    company([
      [
        faller,
        {
          garb: /\b(?:gown|ballgown|ball|princess)\b/.test(told) && !faller.isMan ? 'gown' : undefined,
          feet:
            trips > 0
              ? [
                  [mix(30, 90, trips), -10 * trips],
                  [mix(-20, 30, trips), 0],
                ]
              : strides(time * 6, 70),
          lean: mix(0, -34, trips),
          hips: [mix(0, -6, trips), 34 * trips],
          nod: 14 * trips,
          gape: trips > 0 ? mix(0.9, 0.2, holds) : 0,
          brow: -trips,
          swing: 1.4 * trips * (1 - holds),
          hands:
            trips > 0
              ? [
                  reach(hers, [mix(60, his.x + 74, holds), mix(-260, 424 - 0.82 * 760, holds)]),
                  reach(hers, [mix(330, his.x + 40, holds), mix(-260, 424 - 0.82 * 730, holds)]),
                ]
              : undefined,
        },
        hers,
      ],
      [
        catcher,
        {
          feet:
            holds > 0
              ? [
                  [70, 0],
                  [-46, 0],
                ]
              : undefined,
          lean: mix(0, 19, holds),
          hips: [0, 20 * holds],
          isGlad: holds > 0.5,
          nod: 8 * holds,
          gape: trips > 0 && holds < 0.5 ? 0.6 : 0,
          hands:
            trips > 0.2
              ? [
                  reach(his, [mix(-60, back[0], holds), mix(0, back[1] - 70, holds)]),
                  reach(his, [mix(-70, back[0] - 30, holds), mix(20, back[1] + 26, holds)]),
                ]
              : undefined,
        },
        his,
      ],
    ]) +
    hearts(time, 10, -330, done(t, 0.66, 0.8) * 0.8) +
    weatherOf(time, told);
  // The camera starts at 0.44, just after he has begun to reach, and is still closing in when the
  // hearts appear at 0.66. The edges are added outside the camera, or they would be enlarged with
  // the scene.
  const near = done(t, 0.44, 0.86);
  return seen(scene, mix(1, 1.5, near), mix(0, 50, near), mix(0, -120, near)) + edges(0.45);
}

/** It isn't far, he says, on the third hill. */
function carries(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Here the verb must follow directly. "she carries him" makes her the strong one, and anything
  // else leaves it to him.
  const isHers = /\b(?:she|girl|woman) carries\b/.test(told);
  const [strong, carried] = isHers ? [she, he] : [he, she];
  const isBride = /\b(?:bride|wedding|groom)\b/.test(told);
  // Chooses between two quite different poses: lying across the arms, or riding on the back. A
  // wedding always means arms, and "bridal-style" counts because the hyphen ends the word.
  const inArms = isBride || /\b(?:in (?:his|her) arms|bridal|bride)\b/.test(told);
  // Four full strides while time goes from 0 to 1. A whole number makes the last frame meet the
  // first in a loop.
  const step = time * 4;
  // Without its sign the sine gives two humps to a stride, one for each foot. The value is
  // negative because y grows downwards, so the body rises by up to 9.
  const bob = -9 * Math.abs(Math.sin(step * 6.283));
  // In a loop they walk on the spot, for a way from -150 to 110 would make them jump back at every
  // start.
  const drift = stage.isLoop ? 0 : mix(-150, 110, time);
  // The other one's place and the hands of both are reckoned from this one, so drift and bob carry
  // the two together. A number put in by hand instead would tear them apart at each step.
  const at: Place = { x: drift, y: 424 + bob, scale: 0.8 };
  const laughs = { isGlad: true, gape: 0.5 + 0.3 * sway(time, 3) };
  // White for a wedding, otherwise the colour of the coat. It is used for body, legs and drape
  // alike, so that the skirt and what is under it look like one piece.
  const dress = isBride ? '#FBFBFF' : carried.coat;
  let two: string;
  if (inArms) {
    // She lies across his arms, and has one of hers around his neck.
    const across: Place = { x: at.x + 14, y: at.y - 96, scale: 0.76, flip: true, isAloft: true };
    // The figure comes in three layers so that the skirt can be pushed in between: it covers the
    // body but stays under the third layer. Drawn as one whole, she would have it either behind
    // her or over everything.
    const [behind, body, over] = partsOf(
      { ...carried, coat: dress },
      {
        garb: 'casual',
        legs: dress,
        lean: -50,
        nod: 30,
        ...laughs,
        feet: [
          [300, -330],
          [286, -316],
        ],
        hands: [reach(across, [at.x + 64, at.y - 0.8 * 765]), reach(across, [at.x + 4, at.y - 0.8 * 670])],
      },
    );
    // Only for somebody without trousers. The hem swings by 14 and 20 units on the same sway, so
    // the cloth moves as one.
    const drape = carried.hasTrousers
      ? ''
      : fill(
          `M-60 -560Q120 -640 250 -560Q${330 + 14 * sway(time, 2)} -420 ${300 + 20 * sway(time, 2)} -250Q170 -230 150 -360Q60 -420 -60 -430Z`,
          dress,
        ) + line('M60 -560Q200 -520 230 -270M10 -540Q150 -470 190 -260', '#120C26', 6, { opacity: 0.12 });
    // Lifts one foot at a time. At a quarter of a stride the sine is 1, so lifted(1) is -30 and
    // lifted(-1) is 0; half a stride later it is the other way round.
    const lifted = (side: number) => -30 * Math.max(0, side * Math.sin(step * 6.283));
    // The strong one is drawn first and the carried one over him, since she lies in front of his
    // chest.
    two =
      place(
        whole(strong, {
          view: 'front',
          garb: isBride ? 'suit' : undefined,
          isGlad: true,
          gaze: [1, -0.3],
          nod: 7,
          feet: [
            [-42, lifted(1)],
            [42, lifted(-1)],
          ],
          hands: [
            [-60, -560],
            [70, -600],
          ],
        }),
        at,
      ) + place(behind + body + drape + over, across);
  } else {
    // A little behind and 74 above the feet of the one who walks, and marked as aloft because this
    // figure doesn't stand on the ground.
    const rider: Place = { x: at.x - 64, y: at.y - 74, scale: 0.74, isAloft: true };
    two = company([
      [
        carried,
        {
          garb: 'casual',
          hips: [0, 40],
          lean: 12,
          nod: -4,
          ...laughs,
          feet: [
            [190, -150],
            [176, -140],
          ],
          hands: [reach(rider, [at.x + 70, at.y - 0.8 * 770]), reach(rider, [at.x + 58, at.y - 0.8 * 740])],
        },
        rider,
      ],
      [
        strong,
        {
          feet: strides(step, 80),
          lean: 17,
          isGlad: true,
          nod: -8,
          hips: [0, 14],
          hands: [reach(at, [at.x + 40, at.y - 0.8 * 520]), reach(at, [at.x + 30, at.y - 0.8 * 500])],
        },
        at,
      ],
    ]);
  }
  // The shadow follows the pair sideways but keeps its height of 426. If it rose with the bob, the
  // ground would seem to bounce.
  const scene =
    groundOf(time, told) +
    shine(at.x, -60, 520, '#FFE9C8', 0.4) +
    disc(at.x, 426, 110, '#120C26', 13, { opacity: 0.3 }) +
    two +
    hearts(time, at.x + 30, -330, 0.7) +
    weatherOf(time, told);
  // The camera follows only 0.4 of the way, from -60 to 44 while they go from -150 to 110, so they
  // are seen to cross the picture. In a loop the zoom stays at about 1.11.
  return seen(scene, mix(1.02, 1.24, stage.isLoop ? 0.4 : time), drift * 0.4, mix(0, -50, time)) + edges(0.45);
}

/**
 * The first match wins, so the order decides: "white tulips" get the colours of tulips, "blue
 * roses" become blue. The last pattern fits any character and gives red, and it has to stay last.
 */
const KINDS: readonly (readonly [RegExp, readonly string[]])[] = [
  [/\bsunflowers?\b/, ['#F8C83A', '#F0B02E']],
  [/\btulips?\b/, ['#E8506A', '#F4A03E', '#F0D04A']],
  [/\b(?:white|lil(?:y|ies)|daisies)\b/, ['#FFFFFF', '#F4F0E0']],
  [/\b(?:blue|lavender|violets?)\b/, ['#7A8AE8', '#A88AE0']],
  [/./, ['#E0384E', '#C8283E', '#F06A7A']],
];

/** He had practised a sentence. */
function givesFlowers(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const [giver, other] = SHE_GIVES.test(told) && !HE_GIVES.test(told) ? [she, he] : [he, she];
  const t = stage.isLoop ? 1 : time;
  // Unlike in the fall, one thing is finished before the next begins: he arrives by 0.24, holds
  // them out by 0.46, she has them by 0.6 and lifts them to her face by 0.8.
  const [comes, gives, takes, smells] = [done(t, 0, 0.24), done(t, 0.26, 0.46), done(t, 0.46, 0.6), done(t, 0.66, 0.8)];
  // The exclamation mark leans on the last row of KINDS, which fits every sentence of at least one
  // ordinary character.
  const tones = KINDS.find(([word]) => word.test(told))![1];
  // One flower needs the singular and at most one word before it: "a red rose" fits, "a bouquet of
  // roses" doesn't. "a single red rose" fits as well, because the match can start at "single".
  const isOne = /\b(?:a|one|single) (?:\w+ )?(?:rose|flower|tulip|sunflower|daisy|lily)\b/.test(told);
  // The colours go round: with three tones the fourth flower has the first one again, so a kind
  // may have as many tones as it likes.
  const bloom = (x: number, y: number, i: number) =>
    disc(x, y, 27, tones[i % tones.length]!) +
    line(`M${x - 12} ${y - 2}q12 -16 24 0q-8 16 -20 8`, '#120C26', 4, { opacity: 0.25 });
  // Drawn around its own origin, to be moved and turned as one thing later. The two lists of seven
  // are read side by side and must stay as long as the count. The paper comes after the blooms and
  // covers the stems.
  const flowers = isOne
    ? line('M0 70Q-4 20 0 -40', '#3E7A52', 9) + fill('M0 10Q26 -10 40 6Q24 22 0 10Z', '#3E8A52') + bloom(0, -54, 0)
    : line('M-30 -30L0 60M30 -30L0 60M0 -50V60', '#3E7A52', 8) +
      times(7, i => bloom([-46, 0, 46, -26, 26, -60, 62][i]!, [-40, -62, -40, -20, -16, -6, -4][i]!, i)) +
      fill('M-54 -14Q0 20 54 -14L16 84H-16Z', '#F4E8F4') +
      line('M-16 56H16', '#E88AA4', 10);
  const his: Place = { x: mix(-560, -168, comes), y: 424, scale: 0.82 };
  const hers: Place = { x: 170, y: 424, scale: 0.78, flip: true };
  const hidden: Point = [his.x - 92, 20];
  // Once he has arrived, the flowers start behind him at (-260, 20) and come forward to (6, -60).
  // The sine makes them dip to y 90 on the way, so they swing round instead of passing through
  // him. Then she draws them to (74, -70), and smelling lifts them to -196.
  const held: Point = [
    mix(mix(hidden[0], 6, gives), 74, takes),
    mix(mix(hidden[1], -60, gives) + 110 * Math.sin(gives * 3.14), mix(-70, -196, smells), takes),
  ];
  // His steps go by how far he has come, not by time, so his legs stop when he does. Her hands
  // close on the flowers as soon as takes begins, and his lets go only past the half; for a moment
  // both hold them, and the flowers are never without a hand.
  const scene =
    groundOf(time, told) +
    shine(0, -100, 560, '#FFE9C8', 0.25 + 0.35 * takes) +
    company(
      [
        [
          giver,
          {
            feet: comes < 1 ? strides(comes * 2.6) : undefined,
            isGlad: true,
            nod: 5 * gives,
            brow: takes < 0.5 ? -0.5 : 0,
            hands: [
              undefined,
              reach(
                his,
                takes > 0.5
                  ? [mix(held[0], his.x + 20, done(t, 0.54, 0.66)), mix(held[1] + 40, 60, done(t, 0.54, 0.66))]
                  : [held[0], held[1] + 44],
              ),
            ],
          },
          his,
        ],
        [
          other,
          {
            isGlad: gives > 0.5,
            gape: gives * (1 - takes) * 0.7,
            nod: 10 * smells,
            shut: smells > 0.6 ? 1 : 0,
            hands:
              takes > 0
                ? [reach(hers, [held[0] + 10, held[1] + 40]), reach(hers, [held[0] + 22, held[1] + 54])]
                : undefined,
          },
          hers,
        ],
      ],
      place(flowers, { x: held[0], y: held[1], turn: mix(-30, 8, gives), scale: 0.86 }),
    ) +
    hearts(time, 120, -300, smells) +
    weatherOf(time, told);
  const near = done(t, 0.3, 0.84);
  return seen(scene, mix(1, 1.44, near), mix(0, 30, near), mix(0, -120, near)) + edges(0.45);
}

/** It can be heard three rooms away. */
function slaps(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // Only a man named directly before "slaps her", or before "slaps the girl", "woman" or "queen",
  // turns it round. Otherwise she does it.
  const isHer = /\b(?:he|king|man|boy|prince|husband) slaps (?:her|the (?:girl|woman|queen))/.test(told);
  const [hit, angry] = isHer ? [she, he] : [he, she];
  // A loop rests at 0.9, when the blow is over, the head is up again and the hand lies on the sore
  // cheek.
  const t = stage.isLoop ? 0.9 : time;
  // Drawing back takes 0.18 of the shot and the blow only 0.05. That difference is what makes it
  // look hard.
  const [draws, lands, back] = [done(t, 0.16, 0.34), done(t, 0.36, 0.41), done(t, 0.54, 0.68)];
  // The head goes over with the blow, stays there until 0.6 and comes back by 0.8.
  const jerk = lands * (1 - done(t, 0.6, 0.8));
  const cheek: Point = [-122, -4];
  // Each mix starts from the result of the one inside it, so the windows must keep their order.
  // The hand goes from (120, 300) up to (330, -60), onto the cheek at (-112, -4) and down to (150,
  // 320).
  const hand: Point = [
    mix(mix(mix(120, 330, draws), cheek[0] + 10, lands), 150, back),
    mix(mix(mix(300, -60, draws), cheek[1], lands), 320, back),
  ];
  const touches = done(t, 0.72, 0.88);
  // The red over the room rises from 0.18 to 0.38 with the blow and fades as the hand is taken
  // back, but the mark on the cheek stays, for lands remains at 1. The nine rays stand 40 degrees
  // apart, a full circle, and shrink from 70 to 20 before they go.
  const scene =
    where(time, stage, 0) +
    rect(-1300, -1300, 2600, 2600, '#3A0E1E', 0, { opacity: 0.18 + 0.2 * lands * (1 - back) }) +
    place(
      profile(hit, { nod: -24 * jerk, shut: jerk > 0.4 ? 1 : 0, gape: jerk * 0.6, brow: -lands }) +
        disc(54, 34, 25, '#E8303E', 17, { opacity: 0.45 * lands }),
      { x: -190 - 40 * jerk, y: -10 },
    ) +
    (touches > 0
      ? arm(
          `M-250 240Q-150 ${mix(420, 330, touches)} -130 ${mix(330, 66, touches)}`,
          -126,
          mix(300, 46, touches),
          hit,
          54,
        )
      : '') +
    place(profile(angry, { brow: 1, nod: 5 * draws - 8 * lands, gape: back * 0.4 * Math.max(0, sway(time, 4)) }), {
      x: 196 - 30 * lands,
      y: 10,
      flip: true,
    }) +
    arm(
      `M${250 - 30 * lands} 240Q${mix(330, 150, lands)} ${mix(330, 200, draws)} ${hand[0] + 24} ${hand[1] + 30}`,
      hand[0],
      hand[1],
      angry,
      52,
    ) +
    times(4, i => line(`M${hand[0] - 12 + i * 10} ${hand[1] - 14}l${(i - 2) * 5 - 8 * lands} -32`, angry.skin, 13)) +
    (lands > 0 && back < 0.5
      ? times(9, i =>
          place(line(`M${60 + 40 * lands} 0h${70 - 50 * done(t, 0.41, 0.56)}`, '#FFE9A0', 10), {
            x: cheek[0],
            y: cheek[1],
            turn: i * 40,
          }),
        )
      : '');
  // The shake lasts from the blow to 0.52. It wraps the camera but not the edges, so the frame
  // stays still while the room trembles.
  return (
    place(seen(scene, mix(1.04, 1.24, draws), 0, 20), {
      x: 14 * Math.sin(time * 240) * lands * (1 - done(t, 0.41, 0.52)),
    }) + edges(0.55)
  );
}

/** Neither of them has an umbrella, or another word. */
function walksAway(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // He leaves only if no such words are told of her. In "he stops and walks away" two words stand
  // between, which is the most allowed; if both walk, or neither, she is the one who goes.
  const isHe =
    /\b(?:he|boy|man|boyfriend|husband) (?:\w+ ){0,2}(?:walks?|leaves?|goes|turns)\b/.test(told) &&
    !/\b(?:she|girl|woman|girlfriend|wife) (?:\w+ ){0,2}(?:walks?|leaves?|goes|turns)\b/.test(told);
  const [goes, stays] = isHe ? [he, she] : [she, he];
  const t = stage.isLoop ? 0.8 : time;
  // Rain is what happens when nothing is said about it. A beach or a sunset keeps them dry, unless
  // a wet word is told as well.
  const isDry = /\b(?:sunny|sunset|beach|snow\w*|petals?)\b/.test(told) && !WET.test(told);
  // The turn is a cut at 0.2, while the way is gradual. Its window runs to 1.1, past the end of
  // the shot, so the figure is still walking in the last frame.
  const [turns, away, sinks] = [t > 0.2, done(t, 0.2, 1.1), done(t, 0.62, 0.8)];
  // Whoever stays lowers the head in any case, but sinks down by up to 150 only if the sentence
  // speaks of knees, falling or breaking down.
  const falls = /\b(?:knees?|kneels?|collaps\w*|falls?|breaks? down)\b/.test(told) ? sinks : 0;
  // Distance is made by three values together: towards the middle, up from 424 to 268, and smaller
  // from 0.78 to 0.22. Changing one alone would make the figure shrink or float instead of going
  // away.
  const far: Place = turns
    ? { x: mix(90, 0, away), y: mix(424, 268, away) - 6 * Math.abs(Math.sin(time * 30)), scale: mix(0.78, 0.22, away) }
    : { x: 120, y: 424, scale: 0.78, flip: true };
  const cries = /\b(?:cr(?:y|ies|ying)|tears?|heartbroken|sad)\b/.test(told);
  const near: Place = { x: mix(-150, -170, away), y: 440, scale: 0.86 };
  // The one who goes is drawn first, so the one who stays is in front. The hand reaches out from
  // -480 to -700 and sinks by 220, back to where it began, before it is let go at 0.52. Tears show
  // only before 0.3, while the face can still be seen.
  const scene =
    (isDry ? groundOf(time, told) : street(told)) +
    (isDry
      ? ''
      : fill('M-70 236H70L620 900H-620Z', '#20264E') +
        times(8, i => disc(-560 + i * 160, 320 + (i % 3) * 44, 90, '#8A9AD8', 9, { opacity: 0.24 }))) +
    shine(0, 60, 420, '#FFD8A0', 0.4) +
    standing(
      goes,
      turns
        ? {
            view: 'behind',
            nod: 4,
            swing: sway(time, 3),
            feet: [
              [-42, -36 * Math.max(0, Math.sin(time * 30))],
              [42, -36 * Math.max(0, -Math.sin(time * 30))],
            ],
          }
        : { brow: -0.8, nod: 8, gaze: [0, 0.8] },
      far,
    ) +
    standing(
      stays,
      turns && t > 0.3
        ? {
            view: 'behind',
            nod: 9 * sinks,
            hips: [0, 150 * falls],
            hands:
              t < 0.52 && !stage.isLoop
                ? [
                    undefined,
                    [mix(120, 190, done(t, 0.3, 0.4)), mix(-480, -700, done(t, 0.3, 0.4)) + 220 * done(t, 0.44, 0.52)],
                  ]
                : undefined,
          }
        : { brow: -1, gape: 0.4, hands: [undefined, [150, -620]] },
      near,
    ) +
    (cries
      ? times(2, i =>
          disc(near.x + 10 + i * 20, 440 - 760 * 0.86 + 200 * ((time * 3 + i / 2) % 1), 5, '#D8F0FF', 9, {
            opacity: t < 0.3 ? 0.9 : 0,
          }),
        )
      : '') +
    (isDry ? weatherOf(time, told) : falling(180, 4, time, { long: 64 }));
  return (
    seen(scene, mix(1.02, 1.2, done(t, 0.3, 1)), mix(0, -40, done(t, 0.3, 1)), mix(0, -50, done(t, 0.3, 1))) +
    edges(0.6)
  );
}

const rockets = (time: number) =>
  many(9, 4, ({ between, pick }, i) => {
    // Two rounds for each rocket while time goes from 0 to 1, so a loop closes, and 0.37 sets them
    // apart. Stretched to 1.3, a round has a climb up to 0.3, a burst up to 1 and then a dark
    // pause.
    const own = ((time * 2 + i * 0.37) % 1) * 1.3;
    // Drawn before the phases are told apart, so that climb, burst and pause make the same number
    // of draws.
    const [x, y, tone] = [
      between(-620, 620),
      between(-400, -130),
      pick(['#FFD25A', '#FF7A9A', '#7AD8FF', '#B08AFF', '#8AF0A8']),
    ];
    // At 0.3 the climb ends at the very height where the burst begins, so nothing jumps. The
    // sixteen sparks stand 22.5 degrees apart, a full circle, and sink by up to 42 while they
    // fade.
    return own > 1
      ? ''
      : own < 0.3
        ? line(`M${x} ${mix(260, y, own / 0.3) + 60}V${mix(260, y, own / 0.3)}`, '#FFF0C0', 5)
        : times(16, k =>
            place(line(`M${150 * (own - 0.3) * 1.2} 0h${50 * (1 - own)}`, tone, 7, { opacity: 1.3 - own }), {
              x,
              y: y + 60 * (own - 0.3),
              turn: k * 22.5,
            }),
          ) + shine(x, y, 200, tone, 0.6 * (1 - own));
  });

/** Wherever it is told that they do. */
function kisses(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const t = stage.isLoop ? 1 : time;
  const isWedding = /\b(?:wedding|altar|bride|groom|married)\b/.test(told);
  const hasFireworks = /\b(?:fireworks?|new year\w*|midnight)\b/.test(told);
  const kiss = done(t, 0.46, 0.6);
  // A copy with a white coat, so the figure that came from the pair keeps its own colour.
  const bride = isWedding ? { ...she, coat: '#FBFBFF' } : she;
  // A wedding comes before fireworks if both are told, and it is held in a park by day wherever
  // the sentence puts it. The arch runs over the upper half of a circle, for y grows downwards:
  // its middle disc is near (0, -400), and its ends at x -330 and 330 meet the two posts.
  const back = isWedding
    ? groundOf(time, 'park day') +
      guests(time, { y: 290, scale: 0.48 }) +
      // The arch that his mother has worked at since Tuesday.
      times(31, i => {
        const a = 3.14 + (i / 30) * 3.14;
        return disc(
          330 * Math.cos(a),
          40 + 440 * Math.sin(a),
          46,
          ['#FFFFFF', '#F8C0CC', '#8EBE7A', '#F4A8BC'][i % 4]!,
        );
      }) +
      [-1, 1]
        .map(side =>
          times(9, i => disc(side * (330 + 8 * (i % 2)), 60 + i * 40, 40, ['#FFFFFF', '#8EBE7A', '#F8C0CC'][i % 3]!)),
        )
        .join('')
    : hasFireworks
      ? street('night') +
        rect(-1300, -1300, 2600, 1520, '#0C1030', 0, { opacity: 0.4 }) +
        rockets(time) +
        starlight(40, -200, { time })
      : groundOf(time, told);
  // Each piece starts at a place of its own in the fall and goes through it twice, from -500 to
  // 480, beginning again at the top. So the air is full from the first frame, and the last one
  // fits it.
  const confetti = isWedding
    ? many(90, 7, ({ between, next, pick }, i) => {
        const own = (next() + time * 2) % 1;
        return place(rect(-7, -5, 14, 10, pick(['#FFFFFF', '#F8C0CC', '#FFE08A'])), {
          x: between(-700, 700),
          y: -500 + 980 * own,
          turn: 700 * own + i * 30,
        });
      })
    : '';
  // A loop keeps the kiss itself at its end but the camera halfway, at a zoom of 1.3, so that more
  // of the place is seen.
  const near = stage.isLoop ? 0.5 : done(t, 0.2, 0.86);
  return (
    seen(
      back +
        shine(0, -60, 520, '#FFE9C8', 0.2 + 0.4 * kiss) +
        kissing(he, bride, t, time, told, isWedding ? ['suit', 'gown'] : [undefined, undefined]) +
        hearts(time, 0, -330, kiss * 0.8) +
        (kiss > 0.3 || isWedding ? confetti : '') +
        weatherOf(time, told),
      mix(1, 1.6, near),
      0,
      mix(0, -200, near),
    ) + edges(0.45)
  );
}

/**
 * Plain words with spaces between them, not patterns. They begin the shows of all six scenes, so a
 * word added here counts for all of them.
 */
const WHO = `${ANYBODY} crush boss stranger bride groom soldier knight brother sister`;
const LOOK = `${WORN} ${PLACE_WORDS}`;

/**
 * The keys are the names of the scenes and must not occur in another family. Satisfies checks the
 * shape and still keeps the exact keys for the type. The unless patterns leave wishes to other
 * scenes: "kisses her hand" and "almost kiss" are turned away from kisses, while "hands on" and
 * "hands in" may pass. Whoever widens a tells should look at what its unless must then keep out.
 */
export const swoons = {
  catchesfall: {
    tells: [
      /\b(?:catch\w*|caught)\b/,
      /\b(?:trip\w*|slips?|slipping|fall\w*|fell|stumbl\w*|faint\w*)\b/,
      /\b(?:she|her|he|him|girl|boy|woman|man)\b/,
    ],
    unless:
      /\b(?:apple|tray|cliff|roof|building|superhero|plane|bus|baby|child\w*|ladder|snow ?flakes?|fish|ball|vase|cup|train|robot|dragon|horse|cat|dog|leaf|leaves|star|edge|bridge|asleep|tree|window|tower|balcony|phone|police|thief|into the (?:water|pool|river|sea))\b/,
    shows: `${WHO} ${LOOK} catch trip slip fall stumble faint arm waist stair heel shoe stare look each other eyes before just paper book drop everywhere time slow motion moment hold over ice banana floor hit run walk ballgown peel`,
    draw: catchesFall,
  },
  carriesher: {
    tells: [
      /\b(?:carr(?:y|ies|ying)|piggy ?back|on his back|on her back)\b/,
      /\b(?:her|him|girl|bride|girlfriend|wife|boyfriend|friend|piggy ?back|woman)\b/,
    ],
    unless:
      /\b(?:bags?|suitcase\w*|books|box\w*|child\w*|kid|baby|dog|cat|robot|dragon|fire\w*|burning|wounded|soldiers|battle|dead|coffin|tray|sword|turtle|backpack|water|injured|river|flood|monster|horse|zombie\w*|lantern|cake|mountain of)\b/,
    shows: `${WHO} ${LOOK} carry piggyback piggy back arm walk run laugh home through over threshold asleep sleepy tired drunk way along bridal-style bridal twist ankle because foot hurt give ride`,
    draw: carries,
  },
  givesflowers: {
    tells: [
      /\b(?:flowers?|roses?|bouquet|tulips?|sunflowers?|lil(?:y|ies)|daisies)\b/,
      /\b(?:gives?|giving|brings?|bringing|hands?|offers?|offering|surpris\w*|holds? out|presents?)\b/,
      /\b(?:he|she|her|him|boy|girl|man|woman|girlfriend|boyfriend|wife|husband)\b/,
    ],
    unless:
      /\b(?:grave|hospital|hid\w*|behind|bride|throws?|magic\w*|wilt\w*|mother|grandm\w*|teacher|child|robot|cat|dog|monster|king|water\w*|locker|picks?|vase|proposes?|ring|kneel\w*|dies|dead|poison\w*|stage|alien|frankenstein)\b/,
    shows: `${WHO} ${LOOK} flower rose bouquet tulip sunflower lily daisy give bring hand offer surprise hold out present smell blush shy happy first date red big single valentine nervous birthday take sorry apologise`,
    draw: givesFlowers,
  },
  slaps: {
    tells: [
      /\b(?:slap(?:s|ped|ping)?)\b/,
      /\b(?:him|her|he|she|face|king|prince|queen|boyfriend|husband|man|woman|boss|each other)\b/,
    ],
    unless:
      /\b(?:dragon|fish|dog|cat|mosquito|robot|dough|bread|horse|table|seal|child\w*|back|bear|penguin|butt|car|salesman|high five|door)\b/,
    shows: `${WHO} ${LOOK} slap hard across touch own shock everybody everyone gasp angry turn head stare silence cry ball wedding party in front of all villain villainess ex cheat`,
    draw: slaps,
  },
  walksaway: {
    tells: [
      /\b(?:walks? away|walking away|leaves? (?:him|her)|break\w* up|breakup|broke up|turns? (?:around|away) and (?:leaves?|walks?|goes)|walks? off)\b/,
      /\b(?:rain\w*|him|her|he|she|couple|they|alone|street|cr(?:y|ies|ying)|knees)\b/,
    ],
    unless:
      /\b(?:explo\w*|bride|altar|train|hand\b|robot|dog|cat|cowboy|umbrella|airport|gun|gives?|kiss\w*|slaps?|dragon|horse|detective|villain|fight|car|crown|letter|window|stage|suitcase|king|smil\w*|fog)\b/,
    shows: `${WHO} ${LOOK} walk away leave break up breakup turn around go off behind alone stay stand cry tear heartbroken sad knee collapse fall down watch couple reach hand end over slow look back without wet kneel down`,
    draw: walksAway,
  },
  kisses: {
    tells: [
      /\bkiss\w*\b/,
      /\b(?:they|two|couple|he|she|bride|groom|boy|girl|lovers?|first kiss|man|woman|newlyweds?|fireworks?|castle|beach|park|garden|midnight|sunset)\b/,
    ],
    unless:
      /\b(?:hands?(?! (?:on|in))|forehead|cheek|neck|almost|nearly|about to|vampire|frog|knight|dog|cat|train|station|car|boat|steals?|slaps?|window|goodbye|elevator|lift|umbrella|baby|ghost|astronaut|barn|danc\w*|library|gun|knife|bus|bridge|mistletoe|crown|dragon|robot|skeleton|melt\w*|freez\w*|sleeping|wakes?|bed|cinema|ferris|roof\w*|mermaid|horse|bike|moped|battle|war|zombie\w*)\b/,
    shows: `${WHO} ${LOOK} kiss wedding altar married marry newlywed firework new year midnight beach romantic lip tender finally first hug hold close lover ceremony guest clap cheer confetti arch vow say yes flower eve front`,
    draw: kisses,
  },
} satisfies Record<string, Tableau>;
