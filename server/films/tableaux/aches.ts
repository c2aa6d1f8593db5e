/*
 * Draws eleven small romantic or painful scenes as SVG strings, each by one function that takes a
 * time from 0 to 1 and the stage. The functions follow one path: read the people and switches from
 * the told words, cut time into overlapping steps, derive hands and props from those steps, then
 * join the layers from back to front and hand them to the camera. For a loop most of them replace
 * time by t, either a swing that returns to its start or a fixed moment, while rain, lamps and
 * swaying still use time itself. The table at the end joins patterns to functions.
 */
import { box } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import { goldCrown } from './crushes';
import { groundOf, PLACE_WORDS, SNOWY, street } from './grounds';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, fits, line, many, mix, type Point, rect, seen, shine, sky, sway, times } from './kit';
import { arm, facing, headBehind, isHer, locks, type Mien, type One, oneIn, pairIn, profile } from './pair';
import { falling, flakes } from './rain';
import { hall } from './romance';
import { bike } from './stunts';
import { heart, hearts } from './things';
import { guests } from './waltz';
import { crownOf, type Place, type Pose, reach, standing, strides, whole } from './whole';
import { ANYBODY, WET, WORN } from './words';

/** What somebody would rather not have shown anybody: what they drew, burnt, waited for, or were afraid of. */

/** It is only cold, he thinks. */
function ghostTouch(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // Looks for words that make the dead one a man. Without them the ghost is the woman and the man
  // is alive.
  const isHis =
    /\b(?:ghost|spirit) (?:boy|man|prince|husband|boyfriend)|\b(?:his|he is a|dead (?:boy|man|husband|boyfriend)'?s?) (?:ghost|spirit)\b|\bghost of (?:her|his) (?:\w+ )?(?:husband|boyfriend|father|lover)/.test(
      told,
    );
  const [dead, alive] = isHis ? [man, woman] : [woman, man];
  // Copies the dead one and changes the colours to pale blues, so hair length and build stay those
  // of the person told of.
  const ghost: One = { ...dead, crown: false, skin: '#D4E8FF', hair: '#9CC0F0', coat: '#BCD8FA' };
  // For a loop, a cosine swing from 0 up to 1 at half time and back to 0, since 6.283 is one full
  // turn. The touch then plays forwards and backwards with no jump at the seam.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Three steps that follow one another: the hand reaches, passes through, and is drawn back.
  // Their order matters, since the hand's place below builds each on the one before.
  const [reaches, through, back] = [done(t, 0.1, 0.38), done(t, 0.4, 0.56), done(t, 0.66, 0.82)];
  const float = 8 * sway(time, 1);
  // The nested mixes chain the steps: across, the hand goes from 70 to -96, then on to -250, past
  // the living face at -200, and drawing back adds 270, which leaves it at 20. Down, it goes from
  // 330 to 36, then 8, and ends at 98.
  const hand: Point = [
    mix(mix(70, -96, reaches), -250, through) + 270 * back,
    mix(mix(330, 36, reaches), 8, through) + 90 * back,
  ];
  // The told place is used just when it names one of these few grounds; otherwise it is a room at
  // night. The living one is drawn before the ghost, whose whole group is see-through, so the hand
  // can lie over the face without hiding it.
  const scene =
    groundOf(time, /\b(?:beach|street|park|school|castle|rain)\b/.test(told) ? told : 'room night') +
    rect(-1300, -1300, 2600, 2600, '#0E1436', 0, { opacity: 0.5 }) +
    shine(190, 20, 560, '#9CC8FF', 0.55 + 0.08 * sway(time, 2)) +
    place(
      profile(
        { ...alive, crown: false },
        {
          gaze: [through, -0.5 * through],
          brow: -0.8 * through,
          shut: t > 0.3 && t < 0.36 ? 1 : 0,
          gape: through * (1 - back) * 0.25,
          nod: 6 - 8 * through,
        },
      ),
      { x: -200 + 3 * Math.sin(time * 130) * through * (1 - back), y: -20, scale: 1.05 },
    ) +
    // What he feels of it.
    times(4, i => {
      // Cold breath from the cheek: it shows only once the hand is going through, and fades as it
      // spreads.
      const own = (time * 2 + i / 4) % 1;
      return disc(-60 + 90 * own, 40 - 20 * own + i * 6, 12 + 34 * own, '#E8F4FF', undefined, {
        opacity: 0.4 * through * (1 - own),
      });
    }) +
    group(
      { opacity: 0.62 + 0.06 * sway(time, 3) },
      place(
        profile(ghost, { brow: -1, nod: 5 * back, gaze: [0, 0.4 * back], isGlad: reaches > 0.3 && through < 0.3 }),
        { x: 220, y: float, flip: true, scale: 1.02 },
      ) +
        arm(
          `M${270} 250Q${170} ${mix(420, 330, reaches)} ${hand[0] + 44} ${hand[1] + 40 + float}`,
          hand[0] + 22,
          hand[1] + 20 + float,
          ghost,
          52,
        ) +
        times(4, i =>
          line(
            `M${hand[0] + 22} ${hand[1] + 6 + i * 12 + float}l${-46 + Math.abs(i - 1.4) * 8} ${-18 + i * 6}`,
            ghost.skin,
            13,
          ),
        ),
    ) +
    (through > 0.1 && back < 0.5 ? shine(-110, 30, 190, '#DCF0FF', 0.8 * through * (1 - back)) : '') +
    times(3, i => {
      // Tears wait for the same moment, and vanish at the end of their fall, where own starts
      // again.
      const own = (time * 2 + i / 3) % 1;
      return disc(150 - 6 * own, 10 + 240 * own, 7, '#E8F8FF', 11, { opacity: through * (1 - own) });
    }) +
    many(34, 8, ({ between, next }) => {
      // The random start plus one whole pass puts a mote back where it began at time 1. The sine
      // hides it at both ends of its rise.
      const own = (next() + time) % 1;
      return disc(between(20, 420), 430 - 760 * own, between(2, 6), '#DCF0FF', undefined, {
        opacity: 0.8 * Math.sin(own * Math.PI),
      });
    });
  return seen(scene, mix(1.02, 1.24, done(t, 0.1, 0.7)), mix(0, -20, t), 0) + edges(0.6);
}

/**
 * As part goes from 0 to 1 the blooms sink by 12 while the paper stays, so the flowers seem to
 * droop in their wrapping.
 */
const bouquet = (part: number) =>
  fill('M-16 60L-70 -60H70L16 60Z', '#F4ECE0') +
  fill('M10 60L40 -60H70L16 60Z', '#120C26', { opacity: 0.14 }) +
  times(
    7,
    i =>
      disc(-60 + i * 20, -74 - (i % 2) * 32 + 12 * part, 27, i % 2 ? '#E83A50' : '#F06A80') +
      disc(-60 + i * 20, -76 - (i % 2) * 32 + 12 * part, 10, '#B81E38'),
  ) +
  rect(-28, 14, 56, 12, '#E83A50');

/** She has said seven. It is the wrong café. */
function stoodUp(time: number, stage: Stage) {
  const { told } = stage;
  // It is the woman who waits if a female word stands within three words of waiting or standing;
  // otherwise it is the man.
  const isHers = /\b(?:she|girl|woman|her) (?:\w+ ){0,3}(?:waits?|waiting|stands?)\b/.test(told);
  const one: One = { ...pairIn(told)[isHers ? 1 : 0], crown: false };
  // A loop holds the moment after the look at the watch and before the flowers sink. The clock's
  // hands, the passers-by and the weather go on with time.
  const t = stage.isLoop ? 0.6 : time;
  // A product of one rise and one fall: the glance comes up from 0.3 to 0.4, stays, and is gone by
  // 0.58, before the sinking begins at 0.64.
  const [looks, sinks] = [done(t, 0.3, 0.4) * (1 - done(t, 0.5, 0.58)), done(t, 0.64, 0.84)];
  const at: Place = { x: 40, y: 428, scale: 0.8 };
  // Degrees of the minute hand. The hour hand adds a twelfth of it to 210, which is seven o'clock.
  // At time 0.4 the minute hand has made one round, 360 degrees, and the hour hand is at 240,
  // eight o'clock; at the end it is half past nine. In a loop it is 720, two full rounds, so the
  // minute hand closes its circle.
  const hour = time * (stage.isLoop ? 720 : 900);
  const passer = (i: number) => {
    const own = (time * 2 + i / 4) % 1;
    // Odd passers-by go from right to left, even ones from left to right. They turn back to their
    // start at 1100 from the middle.
    const x = (i % 2 ? 1 : -1) * (1100 - 2200 * own);
    return place(
      fill('M-46 0L-60 -330Q-50 -400 0 -404Q50 -400 60 -330L46 0Z', '#1A1E3E') +
        disc(0, -444, 42, '#1A1E3E') +
        line('M30 -360V-600', '#1A1E3E', 9) +
        fill(
          'M-150 -540Q-130 -680 30 -690Q190 -680 210 -540Q30 -590 -150 -540Z',
          ['#8A3A5A', '#3A6A8A', '#6A5A9A', '#4A7A6A'][i % 4]!,
        ),
      { x, y: 400, scale: 0.92, turn: 2 * Math.sin(own * 60) },
    );
  };
  // The passers-by come before the waiting figure so that they go by behind it. Snow words win
  // over rain words, and without a word for sun, summer or day it rains even when nothing was said
  // about weather.
  const scene =
    street(told) +
    rect(-1300, -1300, 2600, 2600, '#141A40', 0, { opacity: 0.25 }) +
    line('M-300 420V-250', '#0E1230', 22) +
    disc(-300, -300, 92, '#0E1230') +
    disc(-300, -300, 78, '#F6F0DC') +
    times(12, i => place(line('M0 -70V-60', '#3A3450', 6), { x: -300, y: -300, turn: i * 30 })) +
    place(line('M0 0V-36', '#2A2440', 11), { x: -300, y: -300, turn: 210 + hour / 12 }) +
    place(line('M0 0V-58', '#2A2440', 7), { x: -300, y: -300, turn: hour }) +
    shine(-300, -300, 260, '#FFF0C0', 0.6) +
    line('M330 420V-330Q330 -390 270 -390', '#0E1230', 16) +
    shine(256, -370, 620, '#FFD890', 0.6) +
    disc(256, -378, 26, '#FFF4D0') +
    [0, 1, 2, 3].map(passer).join('') +
    standing(
      one,
      {
        view: 'front',
        garb: one.isMan ? 'suit' : undefined,
        brow: -0.5 - 0.5 * sinks,
        nod: 3 * sway(time, 1) * (1 - sinks) + 8 * sinks,
        gaze: [looks ? 0.8 : t < 0.64 ? sway(time, 3) : 0, mix(0, 1, Math.max(looks, sinks))],
        shut: sinks > 0.9 ? 0.5 : 0,
        hands: [
          [mix(-60, -130, sinks), mix(-520, -330, sinks)],
          looks > 0.02 ? [mix(110, 60, looks), mix(-470, -600, looks)] : undefined,
        ],
        holds: [place(bouquet(sinks), { turn: mix(-8, -150, sinks), scale: 1.15 }), undefined],
      },
      at,
    ) +
    many(12, 5, ({ between, next }) => {
      // The petals let go one after another, from 0.5 to at latest 0.9, and fall for a quarter of
      // the scene. The cap at 1 and the smaller of the two heights keep them on the ground once
      // they are down, where a slightly different level for each avoids a straight row.
      const own = (t - 0.5 - 0.4 * next()) * 4;
      return own <= 0
        ? ''
        : place(disc(0, 0, 12, '#E83A50', 8), {
            x: at.x - 70 + between(-90, 60),
            y: Math.min(between(418, 446), mix(100, 430, Math.min(1, own))),
            turn: 200 * own,
          });
    }) +
    (SNOWY.test(told)
      ? flakes(time, 170)
      : WET.test(told) || !/\b(?:sun|sunny|summer|day)\b/.test(told)
        ? falling(180, 4, time, { long: 62 })
        : '');
  // The camera closes in and moves up together, towards the face, over the same stretch of time.
  return (
    seen(
      scene,
      fits(stage, 460) * (stage.isLoop ? 1.04 : mix(1, 1.36, done(t, 0.2, 0.95))),
      mix(0, 20, t),
      mix(0, -90, done(t, 0.2, 0.95)),
    ) + edges(0.55)
  );
}

/** She knows it by heart. That is the trouble. */
function burnsLetter(time: number, stage: Stage) {
  const { told } = stage;
  // Build and hair follow from one question, whether the told words mean a woman, and replace what
  // oneIn gave for both.
  const one: One = { ...oneIn(told), isMan: !isHer(told), isLong: isHer(told) };
  const isRoyal = /\b(?:queen|princess|king|prince)\b/.test(told);
  const isPhoto = /\b(?:photo\w*|picture)\b/.test(told);
  // In a loop the letter is moved to and fro but not lost: with sway between -1 and 1, t stays
  // within 0 and 0.3, and the burning starts at 0.38.
  const t = stage.isLoop ? 0.15 * (1 + sway(time, 1)) : time;
  // The giving ends just after the burning begins, so the paper is at the fire when it catches,
  // and the letting go starts while it still burns.
  const [gives, burns, lets] = [done(t, 0.2, 0.4), done(t, 0.38, 0.84), done(t, 0.68, 0.84)];
  // Hand and paper have separate paths. They move out together, but letting go draws the hand back
  // by 110 while the paper goes on into the fire.
  const hand: Point = [mix(60, 220, gives) - 110 * lets, mix(150, 80, gives) + 150 * lets];
  const paper: Point = [mix(90, 268, gives) + 40 * lets, mix(100, 60, gives) + 260 * lets];
  // The lower edge of what is left of the paper, which burns upwards from 74 to -60. With half
  // burnt it is at 7, and of the written lines those above -9 remain, which are the three at -56,
  // -36 and -16. Below -58 the paper is dropped altogether, before its outline can fold over its
  // top edge at -74.
  const low = mix(74, -60, burns);
  // The tip points up from 0, 0, so making it larger leaves its foot in place. The last number
  // picks the colour and shifts the flicker, so neighbours do not move alike; the candles pass
  // their x for it.
  const flame = (x: number, y: number, high: number, i: number) =>
    place(
      fill('M0 0Q-56 -60 -16 -130Q-10 -180 6 -220Q20 -160 44 -110Q60 -50 0 0Z', i % 2 ? '#FF8A2E' : '#FF6A24') +
        fill('M2 -4Q-28 -40 -4 -90Q4 -110 8 -134Q30 -60 2 -4Z', '#FFE08A'),
      { x, y, scale: high * (1 + 0.14 * sway(time, 7, i / 5)), turn: 9 * sway(time, 5, i / 7) },
    );
  // The fireplace is closed off first, then the logs and flames, then the person, and last the
  // paper and the arm. The arm has to come after the paper, or the hand would seem to be behind
  // what it holds.
  const scene =
    rect(-1300, -1300, 2600, 2600, isRoyal ? '#3A2440' : '#4A3034') +
    times(9, i => rect(-1100 + i * 170, -700, 80, 1500, '#120818', 0, { opacity: 0.14 })) +
    rect(60, -230, 700, 800, '#5E5660', 6) +
    times(8, r =>
      times(5, c => rect(66 + c * 142 - (r % 2) * 60, -224 + r * 96, 134, 88, (r + c) % 2 ? '#6E6670' : '#746C78', 8)),
    ) +
    rect(20, -270, 780, 56, '#8A6A4A', 6) +
    [110, 640].map(x => rect(x, -350, 26, 80, '#F4ECD8', 4) + flame(x + 13, -350, 0.2, x)).join('') +
    fill('M140 480V10Q150 -110 400 -120Q650 -110 660 10V480Z', '#1A0E14') +
    shine(400, 250, 620, '#FF8A3A', 0.9 + 0.08 * sway(time, 7)) +
    times(3, i =>
      place(rect(-150, -26, 300, 52, '#5A3424', 26) + disc(146, 0, 26, '#B8804E'), {
        x: 400 + (i - 1) * 30,
        y: 410 - i * 34,
        turn: (i - 1) * 14,
      }),
    ) +
    times(7, i => flame(220 + i * 60, 410, 0.8 + ((i * 37) % 50) / 70, i)) +
    place(
      profile(one, { brow: -0.8, gaze: [0.4, 0.9 * (1 - gives)], nod: 8 - 6 * gives, shut: t > 0.86 ? 1 : 0 }) +
        (isRoyal ? place(goldCrown, { x: -8, y: -92, turn: -6 }) : ''),
      { x: -230, y: -30, scale: 1.08 },
    ) +
    times(2, i => {
      // Two tears half a fall apart. They are held back until the paper catches and thin out
      // towards the chin.
      const own = (time * 2 + i / 2) % 1;
      return disc(-160, 0 + 130 * own, 7, '#FFE4C8', 11, { opacity: done(t, 0.3, 0.4) * (1 - own) });
    }) +
    place(
      low < -58
        ? ''
        : fill(
            `M-60 -74H60V${low}L36 ${low - 12}L14 ${low + 6}L-12 ${low - 10}L-34 ${low + 8}L-60 ${low - 6}Z`,
            isPhoto ? '#FFFFFF' : '#FBF0D8',
          ) +
            (isPhoto
              ? rect(-48, -62, 96, Math.max(0, Math.min(98, low + 54)), '#8AB4D0') + place(heart, { y: -26 })
              : times(6, i =>
                  -56 + i * 20 < low - 16 ? line(`M-46 ${-56 + i * 20}H${i % 3 === 2 ? 12 : 44}`, '#6A4A5A', 5) : '',
                )) +
            (burns > 0
              ? line(
                  `M-60 ${low - 6}L-34 ${low + 8}L-12 ${low - 10}L14 ${low + 6}L36 ${low - 12}L60 ${low}`,
                  '#2A1614',
                  13,
                ) + times(5, i => flame(-48 + i * 24, low + 12, 0.36, i))
              : ''),
      { x: paper[0], y: paper[1], turn: -8 + 14 * lets, scale: 1.15 },
    ) +
    arm(`M-270 250Q-90 420 ${hand[0] - 60} ${hand[1] + 60}`, hand[0] - 24, hand[1] + 36, one, 58) +
    many(40, 9, ({ between, next }) => {
      // Sparks go up twice in a scene from random heights, and are faded out at the top before
      // they start again.
      const own = (next() + time * 2) % 1;
      return disc(between(200, 600) + 50 * Math.sin(own * 8), 330 - 620 * own, between(2, 6), '#FFC06A', undefined, {
        opacity: 1 - own,
      });
    });
  return seen(scene, fits(stage, 540) * mix(1.02, 1.18, t), mix(0, 40, t), 0) + edges(0.65);
}

/**
 * The person as a pencil drawing: the same features in paper and lead tones, without a crown, so a
 * drawing is recognisable as its model.
 */
const leadOf = (one: One): One => ({ ...one, skin: '#FBF4E2', hair: '#A49C9C', coat: '#DAD2C8', crown: false });

/** Page after page. He has told her that he draws boats. */
function sketchbook(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  // Words for pictures of him, with no "of her" anywhere, turn the roles round: the man is drawn
  // and the woman is the artist. In doubt the drawings are of her.
  const isHers =
    /\b(?:drawings?|pictures|sketches|portraits?|full) of him\b|\bher sketch/.test(told) && !/\bof her\b/.test(told);
  const [drawn, artist] = isHers ? [man, woman] : [woman, man];
  const lead = leadOf(drawn);
  // In a loop time stops counting at 0.66, just when the last page has been turned, and the artist
  // does not come.
  const t = stage.isLoop ? time * 0.66 : time;
  // The three turns must not overlap, because the search below takes the first one that is under
  // way.
  const flips = [done(t, 0.16, 0.28), done(t, 0.36, 0.48), done(t, 0.56, 0.66)];
  const turned = flips.filter(part => part > 0.5).length;
  const comes = stage.isLoop ? 0 : done(t, 0.68, 0.82);
  // Two entries for one open spread, left and right. Three turns show four spreads, so these eight
  // are used once each; with more turns page would begin again from the first.
  const miens: readonly (readonly ['on' | 'aside', Mien])[] = [
    ['on', { isGlad: true }],
    ['aside', { gaze: [0, 1], nod: 8 }],
    ['on', { shut: 1, isGlad: true, nod: 12 }],
    ['aside', { shut: 1, isGlad: true, nod: 12 }],
    ['aside', { isGlad: true, gape: 0.9, shut: 1, nod: -8 }],
    ['on', { gaze: [1, -0.4], nod: -8 }],
    ['aside', { isGlad: true, nod: -4 }],
    ['on', { isGlad: true, gape: 0.7 }],
  ];
  // side is -1 for the left page and 1 for the right. The drawing is clipped to the paper, as a
  // head at this size can reach beyond it, and a left page in profile is mirrored to look the
  // other way. From the sixth drawing on there is a heart as well.
  const page = (i: number, side: number) => {
    const [view, mien] = miens[i % miens.length]!;
    const at = { x: side * 172, y: -20, scale: 0.92, flip: side < 0 && view === 'aside' };
    return (
      rect(side < 0 ? -332 : 4, -196, 328, 400, '#FBF6E8', 6) +
      group(
        { clip: box(side < 0 ? -326 : 8, -188, 318, 384, 4) },
        place(view === 'on' ? facing(lead, mien) : profile(lead, mien), at) +
          times(9, k => line(`M${side * 172 - 130 + k * 30} 196l46 -70`, '#8A8490', 4, { opacity: 0.22 })),
      ) +
      (i > 4 ? place(heart, { x: side * 290, y: -150, scale: 0.8 }) : '')
    );
  };
  // Gives -1 while no page is moving, so the next line must test for it before it reads from
  // flips.
  const flipping = flips.findIndex(part => part > 0 && part < 1);
  const lift = flipping < 0 ? 0 : flips[flipping]!;
  // The loose edge of the turning page, as a share of its width: 1 flat on the right, 0 upright
  // over the middle, -1 flat on the left.
  const wave = Math.cos(lift * Math.PI);
  // Lifts the loose edge by up to 90 in the middle of the turn, which makes the flat shape look
  // like a page standing up.
  const up = 90 * Math.sin(lift * Math.PI);
  // While a page moves, its own index is used rather than the count in turned, which would already
  // change at half way. For the second turn that gives 2 on the left and 5 on the right, the page
  // that comes to light beneath. When it has landed, turned is 2 and the spread is 4 and 5, so the
  // right side does not change and the left one changes under cover.
  const nth = flipping < 0 ? turned : flipping;
  const his: Place = { x: mix(-640, -190, comes), y: 330, scale: 0.72 };
  // The artist runs in behind the book, which sinks and shrinks by the same progress to make room.
  // On arrival he or she stops, faces us and puts both hands to the head, and only then blushes.
  // The two arms at the sides belong to the reader, the one who is drawn, in that person's own
  // coat and skin.
  const scene =
    groundOf(time, /\b(?:school|class\w*|library|park|beach)\b/.test(told) ? told : 'room day') +
    rect(-1300, -1300, 2600, 2600, '#2A1A34', 0, { opacity: 0.22 }) +
    (comes > 0
      ? standing(
          { ...artist, crown: false },
          {
            view: comes < 1 ? 'aside' : 'front',
            feet: comes < 1 ? strides(comes * 3, 110) : undefined,
            lean: comes < 1 ? 12 : 0,
            gape: 1,
            brow: -1,
            hands:
              comes < 1
                ? [
                    [240, -700],
                    [200, -820],
                  ]
                : [
                    [-90, -900],
                    [90, -900],
                  ],
          },
          his,
        ) +
        (comes < 1
          ? ''
          : place(
              disc(-50, 38, 26, '#FF5A6E', 17, { opacity: 0.6 }) + disc(50, 38, 26, '#FF5A6E', 17, { opacity: 0.6 }),
              { x: his.x, y: 330 - 0.72 * 904, scale: 0.53 },
            ))
      : '') +
    place(
      rect(-352, -210, 704, 430, '#3A3050', 12) +
        page(flipping < 0 ? nth * 2 : nth * 2, -1) +
        page(flipping < 0 ? nth * 2 + 1 : nth * 2 + 3, 1) +
        (lift > 0
          ? fill(`M0 -196L${328 * wave} ${-196 - up}V${204 - up}L0 204Z`, '#F4ECD8') +
            line(`M${328 * wave} ${-196 - up}V${204 - up}`, '#C8BCA4', 4)
          : '') +
        rect(-5, -200, 10, 408, '#B8AC98') +
        times(9, i => disc(0, -176 + i * 44, 9, '#5A5470')) +
        [-1, 1]
          .map(
            side =>
              line(
                `M${side * 520} 460L${side * 380} 160`,
                drawn.coat === 'none' ? '#C8485A' : (isHers ? man : woman).coat,
                92,
              ) +
              line(`M${side * 372} 150L${side * 326} 96`, drawn.skin, 44) +
              line(`M${side * 360} 170L${side * 318} 150`, drawn.skin, 30),
          )
          .join(''),
      { y: mix(60, 190, comes), scale: mix(1.16, 0.9, comes) },
    ) +
    hearts(time, mix(0, 120, comes), -170, flips[2]!);
  return seen(scene, fits(stage, 470) * 1.02, 0, 0) + edges(0.4);
}

/**
 * A point on the well-known heart curve, for part from 0 to 1 once round. The sign of the second
 * value is turned because y grows downwards in SVG. At 0 it gives 0, -36, the notch at the top,
 * and at 0.5 about 0, 122, the point below; the widest places are 115 from the middle.
 */
const HEART_AT = (part: number): Point => {
  const a = part * 6.283;
  return [
    7.2 * 16 * Math.sin(a) ** 3,
    -7.2 * (13 * Math.cos(a) - 5 * Math.cos(2 * a) - 2 * Math.cos(3 * a) - Math.cos(4 * a)),
  ];
};

/** The tree has forgiven worse. */
function carves(time: number, stage: Stage) {
  const { told } = stage;
  const [man, she] = pairIn(told);
  const he = { ...man, crown: false };
  // A loop shows the finished carving: with t at 1 the knife, the carving arm and the chips are
  // gone, and the leaves or snow and the hearts keep moving.
  const t = stage.isLoop ? 1 : time;
  // The letters have to be done before the heart begins, because both move the same tip of the
  // knife and the heart's place wins.
  const [letters, round] = [done(t, 0.04, 0.36), done(t, 0.38, 0.78)];
  const smiles = done(t, 0.78, 0.88);
  // The strokes in the order they are cut. A stroke is one unbroken line, and the knife jumps
  // between two of them without leaving a mark.
  const strokes: readonly (readonly Point[])[] = [
    [
      [-66, -34],
      [-66, 30],
      [-30, 30],
    ],
    [
      [-12, 0],
      [12, 0],
    ],
    [
      [0, -12],
      [0, 12],
    ],
    [
      [32, 30],
      [32, -34],
      [52, -4],
      [72, -34],
      [72, 30],
    ],
  ];
  // Counts pieces between points, not points: 2 + 1 + 1 + 4 makes 8. A piece takes the same time
  // whatever its length.
  const all = strokes.reduce((sum, way) => sum + way.length - 1, 0);
  // How many pieces may still be cut, with a fraction for the one under way. It is shared by the
  // strokes below and used up as they go, so they have to be handled in order.
  let left = letters * all;
  let tip: Point = [-66, -34];
  const cut = strokes
    .map(way => {
      let d = `M${way[0]!.join(' ')}`;
      // With letters at 0.3, left is 2.4: the first stroke takes two whole pieces, and the next
      // gets 0.4 of its bar, which puts the tip at -2.4, 0. After that left is below 0 and the
      // later strokes get nothing.
      for (let i = 1; i < way.length && left > 0; i++, left--) {
        const part = Math.min(1, left);
        tip = [mix(way[i - 1]![0], way[i]![0], part), mix(way[i - 1]![1], way[i]![1], part)];
        d += `L${tip.join(' ')}`;
      }
      // A stroke with no piece cut yet is just a starting point and is left out, so that cut stays
      // empty until there is something to draw.
      return d.includes('L') ? d : '';
    })
    .join('');
  // From one point up to 61, the last of them equal to the first, which closes the heart without a
  // separate step.
  const edge = Array.from({ length: Math.floor(round * 60) + 1 }, (_, i) => HEART_AT(i / 60));
  // From here on the knife follows the heart. The list holds at least one point, so the last one
  // is there to read.
  if (round > 0) tip = edge.at(-1)!;
  // The same path twice, dark and wide below and light and narrow above, which leaves a dark edge
  // like a cut into bark.
  const groove = (d: string) => line(d, '#4A2A1E', 17) + line(d, '#F0CC9A', 10);
  const isSnow = SNOWY.test(told);
  // The bark and the light patch come first, then the grooves, then the two faces, and the knife
  // and arm over them. Once the smiles are past half way, the knife, the arm and the chips leave
  // together.
  const scene =
    groundOf(time, `park ${told}`) +
    shine(0, -60, 560, '#FFF0C0', 0.4) +
    fill('M-190 900Q-150 300 -170 -100Q-180 -400 -240 -900H240Q180 -400 170 -100Q150 300 190 900Z', '#8A5E42') +
    fill('M90 900Q100 300 110 -100Q130 -400 160 -900H240Q180 -400 170 -100Q150 300 190 900Z', '#120C26', {
      opacity: 0.2,
    }) +
    times(9, i =>
      line(
        `M${-140 + i * 34} ${-430 + ((i * 130) % 200)}q${i % 2 ? 14 : -14} 90 0 190M${-130 + i * 32} ${200 + ((i * 90) % 130)}q${i % 2 ? -12 : 12} 80 0 160`,
        '#5E3C2A',
        8,
        { opacity: 0.6 },
      ),
    ) +
    disc(0, 0, 138, '#C8966A', 132, { opacity: 0.7 }) +
    place(
      (cut ? groove(cut) : '') +
        (round > 0 ? groove(`M${edge.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`) : ''),
      { y: -4 },
    ) +
    (smiles > 0 ? shine(0, 0, 240, '#FFE08A', 0.5 * smiles) : '') +
    place(profile(he, { isGlad: true, gaze: [smiles, 0.6 * (1 - smiles)], nod: 4 }), { x: -390, y: -50, scale: 0.98 }) +
    place(
      profile(she, { isGlad: true, gape: smiles * 0.4, gaze: [0.4, 0.6 * (1 - smiles)], nod: 4 + 4 * sway(time, 1) }),
      { x: 390, y: -20, flip: true, scale: 0.95 },
    ) +
    (smiles < 0.5
      ? place(line('M0 0L-44 34', '#DCE4F0', 13) + line('M-44 34L-96 74', '#A83A3A', 24), {
          x: tip[0],
          y: tip[1] - 4,
        }) + arm(`M-430 230Q-300 420 ${tip[0] - 120} ${tip[1] + 110}`, tip[0] - 90, tip[1] + 78, he, 56)
      : '') +
    many(smiles < 0.5 ? 16 : 0, 4, ({ between, next }) => {
      // Chips start at the tip, wherever it is, and fall by the square of their time, slowly at
      // first and then faster.
      const own = (next() + time * 5) % 1;
      return place(rect(-7, -3, 14, 6, '#F0CC9A'), {
        x: tip[0] + between(-60, 60) * own,
        y: tip[1] + 300 * own * own,
        turn: 500 * own,
      });
    }) +
    (isSnow
      ? flakes(time, 120)
      : many(16, 7, ({ between, next, pick }, i) => {
          const own = (next() + time) % 1;
          return place(fill('M0 -15Q16 0 0 15Q-16 0 0 -15Z', pick(['#F0A04A', '#E8703A', '#9AC05A'])), {
            x: between(-800, 800) + 50 * Math.sin(own * 7 + i),
            y: -490 + 1000 * own,
            turn: 600 * own,
          });
        })) +
    hearts(time, 0, -170, smiles);
  return seen(scene, fits(stage, 480) * mix(1, 1.16, t), 0, 0) + edges(0.45);
}

/** She had noticed an hour ago, and hoped. */
function tiesLace(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const isHers = /\bties (?:\w+ )?his (?:shoe|lace)/.test(told);
  // he is whoever kneels and she is whoever stands, whatever their sex: for "she ties his shoe"
  // the two are exchanged. The man goes without a crown in either role.
  const [he, she] = isHers ? [woman, { ...man, crown: false }] : [{ ...man, crown: false }, woman];
  const t = stage.isLoop ? 0.6 : time;
  // Kneeling, tying and looking up come one after another; the middle one is a plain yes or no,
  // which starts and stops the busy fingers.
  const [kneels, ties, looks] = [done(t, 0.12, 0.32), t > 0.36 && t < 0.7, done(t, 0.74, 0.84)];
  const his: Place = { x: -130, y: 426, scale: 0.82 };
  const hers: Place = { x: 160, y: 426, scale: 0.8, flip: true };
  // The shoe in the scene's own measure. It is taken from the place of the standing one, so moving
  // her moves the lace, and the hands go after it.
  const bow: Point = [hers.x - 40, 400];
  // The fingers work to and fro by 13. The loose ends of the lace use the same number and so move
  // with them.
  const wag = ties ? 13 * Math.sin(time * 60) : 0;
  // The kneeling one is drawn after the standing one, and the lace after both, so that it lies
  // over shoe and fingers. At 0.62 the loose loops are replaced by a finished bow, while the hands
  // are still busy enough to cover the change; they let go when the look upwards begins.
  const scene =
    groundOf(time, told) +
    shine(0, 60, 560, '#FFE8C0', 0.4) +
    standing(
      she,
      {
        isGlad: kneels > 0.5,
        gaze: [0.3, kneels],
        nod: 14 * kneels,
        brow: -0.4 * kneels,
        hands:
          kneels > 0.3
            ? [
                [46, -690],
                [60, -680],
              ]
            : undefined,
      },
      hers,
    ) +
    place(disc(54, 34, 27, '#FF5A6E', 17, { opacity: 0.55 * kneels }), {
      x: hers.x - 8,
      y: 426 - 0.8 * 904,
      flip: true,
      scale: 0.59,
    }) +
    standing(
      he,
      {
        hips: [-60 * kneels, mix(290, 240, looks) * kneels],
        feet: [
          [mix(22, 110, kneels), 0],
          [mix(-14, -250, kneels), 0],
        ],
        lean: mix(60, 14, looks) * kneels,
        nod: mix(0, -24, looks),
        gaze: [0.2, kneels * (1 - looks)],
        isGlad: looks > 0.2,
        hands:
          kneels > 0.4 && looks < 0.2
            ? [reach(his, [bow[0] - 16 + wag, bow[1] - 16]), reach(his, [bow[0] - 24 - wag, bow[1] - 6])]
            : undefined,
      },
      his,
    ) +
    line(
      t < 0.62
        ? `M${bow[0]} ${bow[1]}q${-30 - wag} -20 ${-50 - wag} 14M${bow[0]} ${bow[1]}q${24 + wag} -20 ${40 + wag} 18`
        : `M${bow[0]} ${bow[1]}q-34 -26 -30 4q6 14 30 -4q34 -26 30 4q-6 14 -30 -4`,
      '#FFFFFF',
      7,
    ) +
    hearts(time, 20, -200, looks) +
    (SNOWY.test(told) ? flakes(time) : WET.test(told) ? falling(150, 4, time, { long: 58 }) : '');
  return seen(scene, mix(1, 1.1, done(t, 0.2, 0.8)), mix(0, 10, t), mix(0, 34, done(t, 0.2, 0.5))) + edges(0.45);
}

/** Armies have turned back at that staircase. */
function demonsFlower(time: number, stage: Stage) {
  const { told } = stage;
  // A loop keeps the end of the story: the flower is taken and the thorns are in bloom, and only
  // fire, light swaying and the like go on.
  const t = stage.isLoop ? 1 : time;
  // The steps overlap a little at the end, so the first roses open just before the flower has
  // reached him.
  const [offers, bends, takes, blooms] = [
    done(t, 0.1, 0.26),
    done(t, 0.34, 0.56),
    done(t, 0.58, 0.72),
    done(t, 0.7, 0.94),
  ];
  const king: One = {
    skin: '#D4C4DC',
    hair: /\bwhite hair|\bsilver hair/.test(told) ? '#DCE4F0' : '#1E1628',
    coat: '#3A1630',
    isLong: false,
    isMan: true,
  };
  const girl: One = { skin: '#F0C4A4', hair: '#C87A3A', coat: '#F4D04A', isLong: true, isMan: false };
  const at: Place = { x: 0, y: 250, scale: 0.72 };
  // The path of the flower: up from 330 to 150 as it is offered, then to -130 as it is taken. His
  // hand and the light follow this point.
  const flower: Point = [mix(40, 96, takes), mix(mix(330, 150, offers), -130, takes)];
  // One pose for both the body and the horns. The hand leaves the arm of the throne when he begins
  // to bend, and goes by the same progress to a spot beside the flower. From then on it is tied to
  // the flower and carries it up. The lean is cancelled as he takes it, so he sits up again.
  const pose: Pose = {
    view: 'front',
    garb: 'robe',
    hips: [0, 150],
    lean: 7 * bends * (1 - takes),
    nod: 8 * bends,
    gaze: [0.3, bends * (1 - takes) + takes * 0.3],
    brow: mix(1, -0.5, takes),
    isGlad: takes > 0.5,
    hands: [
      [-156, -360],
      bends > 0 ? reach(at, [mix(110, flower[0] + 6, bends), mix(-10, flower[1] + 20, bends)]) : [156, -360],
    ],
  };
  // Works out where the top of the head is from the same pose and place, so that the horns go
  // along when he bends. A changed pose for the body without this one would leave them in the air.
  const crown = crownOf(pose, at);
  // One horn, drawn for the right side; the left is the same one mirrored.
  const horn =
    fill('M40 0Q130 -10 150 -90Q150 -150 110 -180Q120 -120 90 -80Q60 -50 10 -40Z', '#D8C0B4') +
    line('M96 -24L110 -60M122 -70L128 -110', '#8A6A6E', 6);
  const rose = (scale: number) => disc(0, 0, 20 * scale, '#FF9AB8') + disc(0, 0, 9 * scale, '#FFE08A');
  // From the hall at the back to the girl in front. The carpet comes before the king and the girl
  // after him, so she is in front of his robe, and the flower is last, over both hands. Past half
  // of the blooming, the light and the fires change from red to a warmer tone.
  const scene =
    sky(['#120A1E', '#3A1430', '#7A2434'], -450, 300) +
    times(
      6,
      i =>
        rect((i - 2.5) * 330 - 46, -900, 92, 1200, '#1E1024') + rect((i - 2.5) * 330 - 46, -900, 26, 1200, '#4A2038'),
    ) +
    shine(0, -200, 760, mix(0, 1, blooms) > 0.5 ? '#FFC0A0' : '#FF4A3A', 0.5) +
    [-1, 1]
      .map(
        side =>
          rect(side * 420 - 10, -60, 20, 300, '#2A1A2A') +
          disc(side * 420, -66, 56, '#2A1A2A', 20) +
          place(
            fill('M0 0Q-70 -60 -10 -170Q70 -60 0 0Z', blooms > 0.5 ? '#FFB06A' : '#FF4A2E') +
              fill('M0 -6Q-30 -40 0 -90Q34 -40 0 -6Z', '#FFE08A'),
            { x: side * 420, y: -66, scale: 1 + 0.1 * sway(time, 6, side / 3) },
          ),
      )
      .join('') +
    fill('M-150 250V-330L-240 -440L-110 -390L-60 -480L0 -400L60 -480L110 -390L240 -440L150 -330V250Z', '#2A1A30') +
    fill('M-116 250V-300Q0 -360 116 -300V250Z', '#6A1E34') +
    [-1, 1]
      .map(side => rect(side * 112 - 26, 0, 52, 250, '#2A1A30', 8) + disc(side * 112, -6, 32, '#4A3050', 20))
      .join('') +
    times(4, i => rect(-330 - i * 70, 250 + i * 44, 660 + i * 140, 46, i % 2 ? '#3A2438' : '#4A2E46')) +
    rect(-1300, 426, 2600, 900, '#2E1A2E') +
    fill('M-90 250H90L170 900H-170Z', '#8A2438') +
    place(
      whole(king, pose) +
        place(line('M-44 -296Q0 -262 44 -296M0 -272V24', '#C8384E', 27), { y: -350, turn: 7 * bends * (1 - takes) }),
      at,
    ) +
    place(horn + place(horn, { x: -16, flip: true }), {
      x: crown.x + 10,
      y: crown.y - 6,
      scale: crown.scale * 0.9,
      turn: 8 * bends,
    }) +
    // All that has only ever had thorns.
    many(26, 4, ({ between, pick }, i) => {
      // Even and odd roses go to opposite sides, which keeps the throne itself clear.
      const side = i % 2 ? 1 : -1;
      // Gives each rose its own delay. At half of blooms one with a delay of 0.3 has reached 0.7
      // of its size, and one with almost 1 is only just there. Doubling makes sure that even the
      // latest is full when blooms is 1, and the limits keep it from going below nothing or above
      // its size.
      const own = Math.max(0, Math.min(1, blooms * 2 - between(0, 1)));
      return own <= 0
        ? ''
        : place(rose(pick([0.8, 1, 1.3])), { x: side * between(120, 250), y: between(-430, 240), scale: own });
    }) +
    // She is as high as his knee.
    place(
      disc(0, 4, 62, '#000000', 9, { opacity: 0.35 }) +
        line('M-16 -60V-4M16 -60V-4', girl.skin, 17) +
        line('M-20 -2H-10M12 -2H24', '#C8324A', 15) +
        fill('M-30 -150H30L62 -52Q0 -34 -62 -52Z', girl.coat) +
        line(`M24 -138Q60 -150 ${mix(40, 56, offers)} ${mix(-100, -226, offers) + 60 * takes}`, girl.skin, 16) +
        line('M-24 -138Q-50 -110 -44 -80', girl.skin, 16) +
        place(headBehind(girl, 4 * sway(time, 2)), { y: -152, scale: 0.56 }) +
        fill('M-8 -236L-46 -258V-214ZM8 -236L46 -258V-214ZM-8 -244H8V-228H-8Z', '#E83A50'),
      { x: -20, y: 440 - 10 * Math.abs(sway(time, 2)) * offers * (1 - takes) },
    ) +
    place(
      line('M0 0Q6 30 0 66', '#5EAA5A', 8) +
        times(6, i => place(disc(0, -20, 11, '#FFFFFF', 17), { turn: i * 60 })) +
        disc(0, 0, 12, '#FFD04A'),
      { x: flower[0], y: flower[1] },
    ) +
    shine(flower[0], flower[1], 130, '#FFF4C0', 0.7);
  return seen(scene, mix(1, 1.16, done(t, 0.3, 0.9)), 0, 0) + edges(0.55);
}

/** The key is in the other car. */
function handcuffed(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const he = { ...man, crown: false };
  const t = time;
  // The tugging makes almost two full swings until 0.62, so it is close to 0 when it is switched
  // off and the step is small. A loop tugs on without an end.
  const pull = stage.isLoop ? sway(time, 2) : t < 0.62 ? Math.sin(t * 20) : 0;
  // A loop stays in the quarrel, with no sigh and no look, as neither could be undone at the seam.
  const sighs = stage.isLoop ? 0 : done(t, 0.64, 0.74);
  const looks = stage.isLoop ? 0 : done(t, 0.8, 0.88);
  const mid = 54 * pull;
  const high = mix(10, 40, sighs);
  // The wrists share one middle, so when one pulls, the other is drawn along. They are 172 apart
  // while the chain is tight and 104 after the sigh.
  const wrists: readonly [Point, Point] = [
    [mid - mix(86, 52, sighs), high],
    [mid + mix(86, 52, sighs), high],
  ];
  // Builds both from one list, where side is -1 for the left and 1 for the right. It turns lean,
  // gaze and place the other way, so the two mirror each other, and they step closer as they give
  // up.
  const folk = (
    [
      [he, -1, 0.8],
      [woman, 1, 0.76],
    ] as const
  )
    .map(([one, side, scale], i) => {
      const at: Place = { x: side * mix(250, 190, sighs) + mid * 0.5, y: 428, scale };
      // Turns the wrist's point in the scene into the figure's own measure. Both figures and the
      // cuffs start from the same wrists, so the hands stay in the cuffs at any scale.
      const held = reach(at, wrists[i]!);
      return standing(
        one,
        {
          view: 'front',
          lean: side * (9 * (1 - sighs) + 6 * side * pull * (1 - sighs)),
          brow: mix(1, 0, sighs),
          gape: sighs < 0.5 && Math.sin(time * 30 + i * 3) > 0 ? 0.5 : 0,
          gaze: [-side * (1 - sighs) - side * looks * 0.8, sighs * (1 - looks) * 0.6],
          isGlad: looks > 0.5,
          feet: [
            [-70, 0],
            [70, 0],
          ],
          hands: i ? [held, undefined] : [undefined, held],
        },
        at,
      );
    })
    .join('');
  // How far the chain hangs: 12 while they pull, 52 once they stand closer.
  const slack = 12 + 40 * sighs;
  const scene =
    groundOf(time, /\b(?:night|street|school|forest|castle|office|beach|city)\b/.test(told) ? told : 'street night') +
    shine(0, 40, 560, '#FFE4B8', 0.45) +
    folk +
    wrists.map(([x, y]) => disc(x, y - 8, 25, 'none', 17, { stroke: '#DCE4F0', strokeWidth: 11 })).join('') +
    times(7, i => {
      // The middle of a link's share of the way. The sine makes the chain hang most at the fourth
      // link, where part is 0.5, and little near the cuffs.
      const part = (i + 0.5) / 7;
      return disc(
        mix(wrists[0][0] + 24, wrists[1][0] - 24, part),
        high - 4 + slack * Math.sin(part * Math.PI),
        9,
        'none',
        7,
        { stroke: i % 2 ? '#C0CADC' : '#F0F4FA', strokeWidth: 5 },
      );
    }) +
    (sighs < 0.3
      ? times(6, i =>
          place(line('M0 -60V-92', '#FFFFFF', 9, { opacity: Math.abs(pull) }), { x: mid, y: high, turn: -75 + i * 30 }),
        )
      : '') +
    hearts(time, 0, -170, looks * Number(!/\b(?:brothers?|sisters?|police|cops?|officer)\b/.test(told)));
  // The camera moves in late, from 0.5 to 0.9, over the time in which they stop pulling and look.
  return seen(scene, mix(1.02, 1.2, done(t, 0.5, 0.9)), 0, mix(0, -30, t)) + edges(0.45);
}

/** Three words, and one of them is "ok". */
function phoneSmile(time: number, stage: Stage) {
  const { told } = stage;
  const one: One = { ...oneIn(told), isMan: !isHer(told), isLong: isHer(told) };
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The phone rings, is read, is hidden with the face, and the eyes come out again. The gaps
  // between the steps are the pauses in which a look can be seen.
  const [rings, reads, hides, peeks] = [
    done(t, 0.1, 0.16),
    done(t, 0.24, 0.4),
    done(t, 0.48, 0.6),
    done(t, 0.78, 0.88),
  ];
  // The pillow waits out of sight at 640, is pulled up to 70 over the face, and drops to 190 for
  // the peek, which frees the eyes.
  const pillow = mix(mix(640, 70, hides), 190, peeks);
  // Full while the face is hidden and gone again with the peek. The shaking, the shut eyes and the
  // strokes of noise all hang on it.
  const squeal = hides * (1 - peeks);
  const jig = 7 * Math.sin(time * 90) * squeal;
  // It is night unless the words say otherwise; day only takes away the dark layer over the room.
  const isNight = !/\b(?:morning|day|sunny)\b/.test(told);
  // That dark layer lies over wall and lamps but under the bed and the face, so those stay bright.
  // The phone sinks as the pillow rises and is left out from 0.6 of the hiding, when the pillow
  // already covers its place. The pillow comes with its own arms, since the ones with the phone go
  // at the same time.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#C89AB4') +
    times(13, i => times(8, k => disc(-960 + i * 160 + (k % 2) * 80, -500 + k * 120, 10, '#DCB4C8'))) +
    times(
      15,
      i =>
        disc(-840 + i * 120, -330 + 36 * Math.sin(i * 1.4), 12, '#FFE9A0') +
        shine(-840 + i * 120, -330 + 36 * Math.sin(i * 1.4), 80, '#FFE08A', 0.6 + 0.2 * sway(time, 2, i / 4)),
    ) +
    rect(-1300, -1300, 2600, 2600, '#1E1844', 0, { opacity: isNight ? 0.42 : 0 }) +
    fill('M-420 460V-60Q-420 -150 -330 -150H330Q420 -150 420 -60V460Z', '#8A5A7A') +
    fill('M-360 460V0Q-350 -60 -200 -60H200Q350 -60 360 0V460Z', '#F4ECF4') +
    shine(0, 190, 460, '#BCE0FF', 0.75 * rings * (1 - hides)) +
    place(
      facing(one, {
        gaze: [0, hides < 0.5 ? 0.9 * rings : -0.2],
        isGlad: reads > 0.3,
        gape: reads > 0.8 && hides < 0.5 ? 0.5 : 0,
        brow: -0.6 * reads,
        shut: squeal > 0.5 ? 1 : 0,
        nod: 5 * sway(time, 2) * reads,
      }) +
        disc(-50, 38, 28, '#FF5A6E', 19, { opacity: 0.6 * reads }) +
        disc(50, 38, 28, '#FF5A6E', 19, { opacity: 0.6 * reads }),
      { x: jig, y: -10, scale: 1.12 },
    ) +
    (hides < 0.6
      ? place(
          rect(-52, -92, 104, 184, '#2A2440', 18) + disc(-26, -66, 13, '#4A4468') + place(heart, { y: 14, scale: 0.8 }),
          { y: 300 + 240 * hides, turn: 3 * Math.sin(time * 200) * rings * (1 - reads) },
        ) +
        [-1, 1]
          .map(side =>
            arm(
              `M${side * 170} 330Q${side * 220} 520 ${side * 86} ${370 + 240 * hides}`,
              side * 62,
              340 + 240 * hides,
              one,
              60,
            ),
          )
          .join('')
      : '') +
    (hides > 0.02
      ? place(
          fill(
            'M-250 -120Q-270 -150 -220 -146Q0 -116 220 -146Q270 -150 250 -120Q220 0 250 130Q266 160 220 154Q0 126 -220 154Q-266 160 -250 130Q-220 0 -250 -120Z',
            '#FFF6E4',
          ) +
            fill(
              'M120 -134L220 -146Q270 -150 250 -120Q220 0 250 130Q266 160 220 154L120 142Q150 0 120 -134Z',
              '#120C26',
              { opacity: 0.08 },
            ) +
            times(6, i => place(heart, { x: -160 + (i % 3) * 160, y: -60 + Math.floor(i / 3) * 120, scale: 0.6 })) +
            [-1, 1]
              .map(
                side =>
                  line(`M${side * 330} 330Q${side * 300} 90 ${side * 150} 20`, one.coat, 66) +
                  disc(side * 132, 14, 32, one.skin, 25) +
                  times(3, k => line(`M${side * 124} ${2 + k * 13}H${side * 92}`, one.skin, 14)),
              )
              .join(''),
          { x: jig, y: pillow, turn: 2 * sway(time, 5) * squeal },
        )
      : '') +
    (squeal > 0.5
      ? times(8, i =>
          place(line('M0 -250V-290', '#FFFFFF', 9, { opacity: 0.8 }), {
            y: 20,
            turn: -84 + i * 24 + 3 * Math.sin(time * 80),
          }),
        )
      : '') +
    hearts(time, 180, -110, reads);
  return seen(scene, mix(1, 1.1, t), 0, 0) + edges(0.45);
}

/** He has been there since the second lesson. The engine is off to save petrol. */
function bikeWaits(time: number, stage: Stage) {
  const { told } = stage;
  const [man, she] = pairIn(told);
  const he: One = { ...man, crown: false, coat: '#2A2636' };
  const isNight = /\b(?:night|dark|moon)\b/.test(told);
  // A loop holds a moment while she is on her way: he still has his arms folded, the helmet is not
  // out yet, and there are no hearts.
  const t = stage.isLoop ? 0.3 : time;
  // She has to arrive at 0.6 before the helmet is held out, and it is fully out before she reaches
  // for it at 0.78.
  const [walks, holds, smiles] = [done(t, 0.12, 0.6), done(t, 0.62, 0.76), done(t, 0.78, 0.86)];
  const his: Place = { x: -150, y: 424, scale: 0.82 };
  // She comes from the right and faces left. Her steps are counted by the same walks as her place,
  // so her feet stop when she does.
  const hers: Place = { x: mix(620, 190, walks), y: 424, scale: 0.77, flip: true };
  // Drawn around its own middle, so that it can be put into the hand as a thing he holds.
  const helmet =
    fill('M-56 34Q-70 -58 0 -62Q66 -58 62 6L58 36Z', '#E8405A') +
    fill('M14 -24Q56 -26 62 6L20 12Z', '#1E2444') +
    line('M-50 -10Q-10 -50 40 -40', '#FFFFFF', 6, { opacity: 0.6 });
  // Two window places, 3 and 4, stay empty for the door. The bike stands before him in the order,
  // so he leans in front of it. His arms change from folded to holding at 0.05 of the step, when
  // the helmet appears as well, and her book goes when she reaches out with that same hand.
  const scene =
    sky(
      isNight
        ? ['#101640', '#4A4A84']
        : /\bsunset|\bevening/.test(told)
          ? ['#6A4E9A', '#F0906E', '#FFD08A']
          : ['#6AB4E4', '#DCEEF4'],
      -450,
      160,
    ) +
    rect(-560, -260, 1120, 520, '#C8806A') +
    rect(-600, -290, 1200, 36, '#F0E0C8') +
    fill('M-150 -290L0 -390L150 -290Z', '#F0E0C8') +
    disc(0, -326, 26, '#FFFFFF') +
    line('M0 -326V-342M0 -326H12', '#3A3450', 5) +
    times(8, i =>
      i === 3 || i === 4
        ? ''
        : times(
            2,
            k =>
              rect(-520 + i * 140, -210 + k * 190, 80, 120, isNight ? '#FFE08A' : '#BCE0F0', 4) +
              line(`M${-480 + i * 140} ${-210 + k * 190}v120`, '#F0E0C8', 8),
          ),
    ) +
    rect(-90, 20, 180, 240, '#5A4A5A', 6) +
    times(3, i => rect(-130 - i * 26, 206 + i * 22, 260 + i * 52, 24, '#E4D4C0')) +
    rect(-1300, 262, 2600, 1300, '#8A8898') +
    rect(-1300, 262, 2600, 22, '#B8B4C0') +
    times(9, i => rect(-1000 + i * 230, 440, 130, 10, '#F4F0E0', 4, { opacity: 0.7 })) +
    disc(-260, 432, 260, '#120C26', 14, { opacity: 0.35 }) +
    place(bike(/\b(?:red|blue|green|white|yellow) (?:\w+ )?(?:motor|bike)/.test(told) ? told : 'black', 0, ''), {
      x: -330,
      y: 428,
      scale: 1.5,
    }) +
    standing(
      he,
      {
        lean: -7 * (1 - holds),
        feet: [
          [60, 0],
          [mix(10, -20, holds), 0],
        ],
        isFolded: holds < 0.05,
        hands: holds >= 0.05 ? [undefined, [mix(90, 250, holds), mix(-560, -700, holds)]] : undefined,
        holds: holds >= 0.05 ? [undefined, place(helmet, { x: 24, y: -20 })] : undefined,
        brow: 0.5 * (1 - walks),
        isGlad: walks > 0.4,
        nod: 3 * sway(time, 1),
      },
      his,
    ) +
    standing(
      she,
      {
        garb: she.hasTrousers ? 'casual' : 'uniform',
        feet: walks < 1 ? strides(walks * 5, 80) : undefined,
        isGlad: smiles > 0 || walks > 0.6,
        gape: smiles * 0.3,
        swing: walks < 1 ? 0.6 : 0,
        hands:
          smiles > 0
            ? [undefined, [mix(60, 150, smiles), mix(-560, -700, smiles)]]
            : [
                [50, -570],
                [40, -560],
              ],
        holds: smiles > 0 ? undefined : [undefined, rect(-34, -50, 60, 84, '#E8A03A', 5)],
      },
      hers,
    ) +
    hearts(time, 40, -250, smiles);
  return seen(scene, fits(stage, 560) * mix(1, 1.18, done(t, 0.3, 0.9)), mix(0, -10, t), mix(0, -20, t)) + edges(0.4);
}

/** The king had already said "my boy". */
function helmetFalls(time: number, stage: Stage) {
  const { told } = stage;
  // The rider is the woman of the pair whatever the words say of her build: long hair and a coat
  // in the colour of steel are set here, because the scene depends on them.
  const one: One = { ...pairIn(told)[1], isMan: false, isLong: true, coat: '#A4B0C8' };
  // In a loop the helmet comes off and goes on again, by the same cosine swing that ends where it
  // began.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The shaking of the hair starts before the helmet is quite up, so the hair seems to fall out of
  // it.
  const [grips, lifts, shakes] = [done(t, 0.08, 0.24), done(t, 0.3, 0.54), done(t, 0.46, 0.66)];
  const y = mix(0, -330, lifts);
  const gone = done(t, 0.6, 0.76);
  // Straight up over the head first, then down to the right side. Since the second step starts at
  // 0.6, after the lift has ended, the helmet does not cut across the face.
  const at: Point = [mix(0, 330, gone), mix(y, 330, gone)];
  const isRound = /\b(?:motor\w*|bike\w*|race|racing|driver)\b/.test(told);
  // Both kinds are drawn around 0, 0 and cover the head there, so one place and one lift serve
  // either of them.
  const helmet = isRound
    ? fill('M-122 90Q-150 -150 0 -156Q150 -150 122 90Q100 120 0 124Q-100 120 -122 90Z', '#E8405A') +
      fill('M-104 -40Q0 -70 104 -40L98 36Q0 54 -98 36Z', '#1E2444') +
      line('M-80 -20Q-30 -40 20 -40', '#FFFFFF', 8, { opacity: 0.5 })
    : fill('M-6 -150Q40 -260 150 -230Q190 -150 170 -60Q120 -150 30 -140Z', '#D8324A') +
      fill('M-114 80Q-140 -140 0 -150Q140 -140 114 80L70 130L0 150L-70 130Z', '#C4CEE0') +
      fill('M30 -148Q140 -130 114 80L70 130L40 140Q80 0 30 -148Z', '#120C26', { opacity: 0.16 }) +
      fill('M-104 -26L0 -10L104 -26V8L0 26L-104 8Z', '#1A1A30') +
      line('M0 -150V-10M0 26V150', '#8A96B0', 9) +
      times(6, i => disc((i < 3 ? -1 : 1) * (30 + (i % 3) * 20), 74 + (i % 3) * -8, 6, '#1A1A30'));
  // The hair lies behind the face and is stretched downwards from half its length as it comes
  // free. The face gets isLong off, as the long hair is already there. The helmet comes after the
  // face, which it hides until it is lifted, and the arms come last.
  const scene =
    (isRound
      ? groundOf(time, 'street day')
      : hall(0.25, false, false, 0) + guests(time, { y: 300, scale: 0.56, gape: lifts })) +
    rect(-1300, -1300, 2600, 2600, '#1A1030', 0, { opacity: 0.22 }) +
    shine(0, -30, 560, '#FFF0C8', 0.35 + 0.5 * shakes) +
    place(
      `<g transform="scale(1 ${mix(0.5, 1.04, shakes)})">${locks(one, 10 * Math.sin(shakes * 9) * (1 - shakes))}</g>` +
        facing(
          { ...one, isLong: false },
          {
            isGlad: shakes > 0.6,
            brow: 0.4 * shakes,
            shut: lifts > 0.2 && shakes < 0.6 ? 1 : 0,
            nod: 9 * Math.sin(shakes * 9.4) * (1 - shakes),
          },
        ) +
        (isRound
          ? ''
          : fill(
              'M-150 250Q-150 160 -60 150L0 190L60 150Q150 160 150 250Q100 290 96 250Q60 230 0 250Q-60 230 -96 250Q-100 290 -150 250Z',
              '#DCE4F0',
            ) +
            line('M0 190V470M-96 260Q0 320 96 260M-100 360Q0 410 100 360', '#7A86A0', 7) +
            disc(-150, 250, 64, '#C4CEE0', 54) +
            disc(150, 250, 64, '#C4CEE0', 54)),
      { y: 0, scale: 1.14 },
    ) +
    place(helmet, { x: at[0], y: at[1] - 2, scale: 1.14, turn: 12 * lifts * (1 - gone) + 20 * gone }) +
    [-1, 1]
      .map(side => {
        // Up to the lift both hands go to the sides of the helmet and rise with it, by adding y.
        // When it is lowered, the right hand stays with it, and the left one lets go and drops out
        // of the way.
        const hold: Point =
          gone > 0.02
            ? side > 0
              ? [at[0] + 110, at[1] - 30]
              : [mix(-130, -230, gone), mix(y, 470, gone)]
            : [side * mix(200, 138, grips), mix(460, 50, grips) + y];
        return arm(
          `M${side * 190} 330Q${side * mix(300, 330, grips)} ${mix(470, 260, grips)} ${hold[0] + side * 14} ${hold[1] + 44}`,
          hold[0],
          hold[1] + 8,
          one,
          64,
        );
      })
      .join('') +
    many(shakes > 0 ? 26 : 0, 5, ({ between }) =>
      place(line('M0 -14V14M-14 0H14', '#FFF8DC', 5), {
        x: between(-330, 330),
        y: between(-330, 230),
        scale: Math.abs(sway(time, 3, between(0, 1))) * shakes,
      }),
    );
  return seen(scene, mix(1, 1.14, t), 0, 0) + edges(0.5);
}

/**
 * The words the scenes have in common, joined once and put at the front of the list in each entry.
 */
const LOOK = `${ANYBODY} ${WORN} ${PLACE_WORDS}`;

/**
 * The entries name no players, unlike scenes that cast them: these functions draw their own
 * figures from the told words. A new scene needs its function above and an entry here, and the
 * satisfies at the end checks its form while keeping the exact keys.
 */
export const aches = {
  ghosttouch: {
    tells: [
      /\b(?:ghost|spirit)\b/,
      /\b(?:hands?|touch\w*|hold|hug\w*|reach\w*|cheek|face|kiss)\b/,
      /\b(?:through|can'?t|cannot|tries|passes|unable|doesn'?t (?:see|feel|notice))\b/,
    ],
    unless: /\b(?:wall|door|dog|cat|train|mother|child|little|piano|house|horse|car|hunter|robot|soldier)\b/,
    shows: `${LOOK} ghost spirit try touch hold hug reach kiss go pass through cannot unable dead alive feel cold shiver notice see invisible sad cry tear girlfriend boyfriend but it him her`,
    draw: ghostTouch,
  },
  stoodup: {
    tells: [
      /\bwait(?:s|ing)?\b/,
      /\b(?:flowers?|roses?|bouquet)\b/,
      /\b(?:(?:doesn'?t|never|does not|nobody|no one) (?:come|comes|came|show\w*|arrive\w*|turn\w*)|alone|stood up|rain\w*|hours|clock|watch)\b/,
    ],
    unless:
      /\b(?:grave|station|airport|train|dog|cat|hospital|wedding|bride|robot|stage|arrives|hugs?|kiss\w*|skeleton|door)\b/,
    shows: `${LOOK} wait flower rose bouquet come never nobody show arrive turn up alone stand hour clock watch look date restaurant café cafe wet sad wilt petal drop fall`,
    draw: stoodUp,
  },
  burnsletter: {
    tells: [
      /\b(?:burn\w*|throws?|into the fire|fireplace)\b/,
      /\b(?:letters?|photos?|photographs?|note)\b/,
      /\b(?:fire\w*|flames?|burn\w*|candle)\b/,
    ],
    unless:
      /\b(?:house|dragon|witch|soldier|campfire|robot|dog|cat|books?|library|detective|city|ship|castle burns|money|floats?|bottle|candle|wizard|spell|match|explo\w*)\b/,
    shows: `${LOOK} burn throw put fire fireplace flame letter photo photograph note love ex old paper ash tear cry sad slow watch into one by last his her`,
    draw: burnsLetter,
  },
  sketchbook: {
    tells: [
      /\b(?:sketch ?books?|drawings?|sketches|notebook)\b/,
      /\b(?:of (?:her|him)|full|finds?|found|opens?|discovers?)\b/,
      /\b(?:of (?:her|him|his|the girl|the boy)|portraits?)\b/,
    ],
    unless:
      /\b(?:comes? (?:alive|to life)|monster|child|kid|map|spell|cave|killer|detective|dog|cat|robot|horror|dragon|dead|secret code|wall)\b/,
    shows: `${LOOK} sketchbook notebook book drawing sketch portrait picture page full find open discover see draw secret secretly turn every artist blush only`,
    draw: sketchbook,
  },
  carves: {
    tells: [/\bcarv(?:e|es|ing)\b/, /\b(?:initials?|names?|heart|letters)\b/, /\btree\b|\btrunk\b|\bbark\b/],
    unless: /\b(?:pumpkin|old man|old woman|alone|killer|bear|ghost|stone|prison|wolf|elf|dog|witch|grand\w*)\b/,
    shows: `${LOOK} carve initial name heart letter tree trunk bark knife old oak young lover together into`,
    draw: carves,
  },
  tieslace: {
    tells: [/\bti(?:es|e|ed|ying)\b/, /\b(?:shoe ?laces?|laces?|shoes?|sneakers?|skates?)\b/],
    unless:
      /\b(?:together|rope|child|kid|little|son|daughter|father|mother|trips?|dog|cat|robot|prank|runner|race|himself|herself|his own|her own|corset|necktie|up to)\b/,
    shows: `${LOOK} tie shoelace lace shoe sneaker skate kneel down bend middle front look up blush everybody people crowd her his for`,
    draw: tiesLace,
  },
  demonsflower: {
    tells: [
      /\b(?:demon|devil|dark lord|villain|evil (?:king|lord)|overlord|monster king)\b/,
      /\b(?:girl|child|kid|toddler|daughter)\b/,
      /\b(?:flowers?|daisy|rose)\b/,
    ],
    unless: /\b(?:grave|fight\w*|kill\w*|sword|burn\w*|wedding|field|teenage|woman|dog|cat|robot|tree)\b/,
    shows: `${LOOK} demon devil dark lord villain evil overlord monster king throne sit tiny small little child kid toddler daughter give offer hand bring flower daisy rose take horn scary red soft smile gentle not afraid his him`,
    draw: demonsFlower,
  },
  handcuffed: {
    tells: [/\b(?:hand ?cuff\w*|chained)\b/, /\b(?:each other|together|two|rivals?|enem(?:y|ies)|both)\b/],
    unless:
      /\b(?:prison|jail|bed|police|cops?|arrest\w*|wall|dog|dragon|judge|bomb|magician|underwater|water|steering|radiator|ghost|slave|galley|thief)\b/,
    shows: `${LOOK} handcuff cuff chain each other together two both rival enemy pull argue fight quarrel angry hate run stuck wrist look away blush all day`,
    draw: handcuffed,
  },
  phonesmile: {
    tells: [
      /\b(?:phone|text\w*|message)\b/,
      /\b(?:smil\w*|blush\w*|giggl\w*|squeal\w*|happy|scream\w*|kicks?)\b/,
      /\b(?:pillow|bed|hides?|blanket)\b/,
    ],
    unless:
      /\b(?:killer|ghost|dark|horror|scared|detective|robot|dog|cat|mother|grand\w*|monster|cr(?:y|ies|ying)|dead|under the bed|unknown)\b/,
    shows: `${LOOK} phone text message read get receive crush reply smile blush giggle squeal scream happy kick foot pillow bed bedroom hide blanket lie into under behind good goodnight at his her him`,
    draw: phoneSmile,
  },
  bikewaits: {
    tells: [
      /\b(?:motor ?(?:bike|cycle)s?|motorbike)\b/,
      /\b(?:wait\w*|lean\w*|sits? on|picks? (?:her|him) up|outside|in front of)\b/,
      /\b(?:school|college|campus|university|gate|high school)\b/,
    ],
    unless: /\b(?:police|chas\w*|crash\w*|robot|zombie|fight\w*|helmet off|gang|explo\w*|burn\w*|jump\w*|stunt|dog)\b/,
    shows: `${LOOK} motorbike motorcycle wait lean sit pick up outside front school college campus university gate high bad black leather jacket helmet offer hand after class come walk on against cool`,
    draw: bikeWaits,
  },
  helmetfalls: {
    tells: [
      /\bhelmet\b/,
      /\b(?:takes? off|removes?|pulls? off|lifts?|comes? off|falls? off|took off|off)\b/,
      /\b(?:knight|rider|armou?r|soldier|warrior|tournament|racer|driver|motor\w*|biker)\b/,
      /\b(?:girl|woman|she|her|princess|long hair|lady|queen)\b/,
    ],
    unless: /\b(?:space\w*|astronaut|alien|planet|robot|skull|dead|kiss\w*|cr(?:y|ies|ying)|dragon|rain|football)\b/,
    shows: `${LOOK} knight rider armour armor soldier warrior tournament racer driver motorcycle biker helmet take remove pull lift off fall come out long crowd everybody everyone gasp people surprise shock be it reveal under underneath shake`,
    draw: helmetFalls,
  },
} satisfies Record<string, Tableau>;
