/*
 * Draws a loaf or a slice of toast that wakes in a dark kitchen, grins and then laughs. The stages
 * overlap in nothing: eyes open from 0.18 to 0.34, the grin spreads from 0.4 to 0.56, and laughter
 * starts after 0.58. These shares feed the face, the glow, the shaking and the crumbs, so moving
 * one window shifts several effects at once.
 */
import { place } from '../../../assets/src/lib/svg';
import {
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
  turned,
} from './kit';
import { kitchen } from './kitchen';

/** Food that has other plans. */

const LOAF = 'M-300 0Q-350 -60 -320 -150Q-290 -270 0 -280Q290 -270 320 -150Q350 -60 300 0Z';
/**
 * Like LOAF it stands on y 0, so both can be put on the board with one placement; it is taller,
 * hence the higher face.
 */
const SLICE = 'M-180 0V-220Q-250 -250 -220 -330Q-180 -400 0 -400Q180 -400 220 -330Q250 -250 180 -220V0Z';

function wicked(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const isToast = /\b(?:toast|slice)\b/.test(told);
  const [wakes, grins] = [done(t, 0.18, 0.34), done(t, 0.4, 0.56)];
  const laughs = t > 0.58 ? Math.abs(sway(time, 7)) : 0;
  // Lightning follows the raw time and not t. Each flash lasts 0.018 to either side, so the first
  // runs from 0.182 to 0.218.
  const flash = [0.2, 0.25, 0.58].some(at => Math.abs(time - at) < 0.018) ? 1 : 0;
  const y = isToast ? -230 : -150;
  // Heights are multiplied by wakes, so a sleeping eye is flat. The right eye is mirrored, and
  // side in the pupil's shift makes up for that: both pupils drift the same way.
  const eye = (side: number) =>
    place(
      fill(`M-56 ${-26 * wakes}Q0 ${-8 * wakes} 54 ${24 * wakes}Q0 ${58 * wakes} -56 ${-26 * wakes}Z`, '#2A0A0E') +
        (wakes > 0.2
          ? disc(4 - 9 * side * Math.sin(t * 9), 13, 17 * wakes, '#FF5A2A') + disc(4, 12, 7 * wakes, '#FFF0A0')
          : '') +
        shine(0, 10, 130, '#FF4A2A', 0.75 * wakes),
      { x: side * 92, y, flip: side > 0 },
    );
  // The sine lets the teeth hang along the curved upper lip: the middle one starts at -4 + 7 = 3,
  // where the lip is at full grin.
  const teeth = times(7, i =>
    fill(`M${-120 + i * 34} ${-4 + 7 * Math.sin(i * 0.52)}l17 ${36 * grins}l17 ${-36 * grins}Z`, '#FFF4D8'),
  );
  const mouth = place(
    fill(
      `M-130 -10Q0 ${16 * grins} 130 -10Q${90 * grins} ${(80 + 26 * laughs) * grins} 0 ${(84 + 30 * laughs) * grins}Q${-90 * grins} ${(80 + 26 * laughs) * grins} -130 -10Z`,
      '#2A0A0E',
    ) + teeth,
    { y: y + 46 },
  );
  const bread =
    disc(0, 4, isToast ? 220 : 340, '#000000', 20, { opacity: 0.4 }) +
    fill(isToast ? SLICE : LOAF, '#B0662E') +
    (isToast
      ? place(fill(SLICE, '#F0C47E'), { scale: 0.88, y: -22 })
      : fill('M-280 -170Q-240 -250 0 -258Q240 -250 280 -170Q120 -220 0 -216Q-120 -220 -280 -170Z', '#E8A860') +
        times(3, i => line(`M${-190 + i * 160} -236q50 12 60 50`, '#F8DCA4', 18))) +
    (wakes > 0 ? eye(-1) + eye(1) : '') +
    (grins > 0.02 ? mouth : '');
  // During a flash the dark layer thins from 0.55 to 0.1 and shows the kitchen. The bread comes
  // after it and is not dimmed.
  const scene =
    kitchen('night') +
    rect(-1300, -1300, 2600, 2600, '#0A0E2A', 0, { opacity: flash ? 0.1 : 0.55 }) +
    rect(-1300, 190, 2600, 1200, '#5A3426') +
    rect(-1300, 190, 2600, 16, '#8A5A3E') +
    rect(-460, 214, 920, 50, '#A8703E', 24) +
    shine(0, 60, 520, '#FF5A2A', 0.4 * wakes) +
    place(bread, {
      y: 226 - 26 * laughs,
      turn: 3 * sway(time, 7) * (laughs > 0 ? 1 : 0) + 4 * sway(time, 9) * wakes * (1 - grins),
      scale: 1.06,
    }) +
    many(24, 4, ({ between }) => {
      const own = (time * 2 + between(0, 1)) % 1;
      return wakes > 0.5 ? disc(between(-380, 380), 210 - 190 * Math.sin(own * Math.PI), between(4, 9), '#E8B06A') : '';
    }) +
    rect(-1300, -1300, 2600, 2600, '#DCE6FF', 0, { opacity: 0.35 * flash });
  return seen(scene, mix(1, 1.34, t), 0, mix(0, 40, t)) + edges(0.75);
}

export const loaves = {
  wicked: {
    tells: [
      /\b(?:bread|loaf|toast)\b/,
      /\b(?:evil|angry|alive|life|laugh\w*|grin\w*|eyes?|monster|scary|cursed|possessed|wakes?|villain|creepy)\b/,
    ],
    unless:
      /\b(?:lord|baker|dough|man|woman|girl|boy|he|she|his|her|i|me|knight|wizard|witch|cat|dog|duck\w*|queen|king|army|fight\w*|eats?|eating|city|street|oven|throws?|butter|family|grandm\w+|people)\b/,
    shows:
      'bread loaf toast slice evil anger alive come life laugh grin smile eye open glow monster scare curse possess wake villain kitchen table board night lightning storm red tooth teeth mouth face',
    draw: wicked,
  },
} satisfies Record<string, Tableau>;
