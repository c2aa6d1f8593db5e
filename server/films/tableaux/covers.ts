/*
 * Turns a wish for something romantic into one of four drawn scenes, built as SVG markup. A draw
 * function takes the moment and the stage, tests the wish in `stage.told` against word patterns to
 * settle clothes, props and background, and then joins shapes into one string. Later shapes cover
 * earlier ones, so the order of the joined parts is the depth of the picture. The string goes
 * through `seen`, which sets zoom and shift, and `edges` is laid over it afterwards. The table at
 * the end ties these functions to the words that call for them and the words that speak against
 * them.
 */
import { clipTo as clip, place } from '../../../assets/src/lib/svg';
import { crown } from './ice';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { iceCrown, pairIn, profile, toldOf } from './pair';
import { falling, flakes, splashes } from './rain';
import { candle, cup, steam } from './things';
import { company, type Pose, standing } from './whole';
import { ANYBODY, WORN } from './words';

/** What people want in front of a love story, when they only say how it is to feel. */

/** 560 wide on its foot at 0, 0, with snow on its roofs; `lit` is how bright its windows are. */
export const castle = (lit: number, [light, deep, roof] = ['#6A7EAE', '#52669A', '#3A4A7C']) => {
  // Grows upwards from y 0 around its middle x. For a width of 108 and a height of 430 the walls
  // end at -430 and the roof tip lies 1.6 widths higher, at about -603. The snow follows the left
  // slope of the same roof, so both paths must change together. The uneven towers keep their lower
  // window at 0.25 whatever `lit` says, because `(1 + 1) % 3` is 2.
  const tower = (x: number, wide: number, high: number, i: number) =>
    rect(x - wide / 2, -high, wide, high, i % 2 ? deep! : light!) +
    rect(x + wide * 0.16, -high, wide * 0.34, high, '#141C40', 0, { opacity: 0.16 }) +
    rect(x - wide / 2 - 8, -high - 4, wide + 16, 18, roof!, 3) +
    fill(`M${x - wide / 2 - 12} ${-high}L${x} ${-high - wide * 1.6}L${x + wide / 2 + 12} ${-high}Z`, roof!) +
    fill(
      `M${x - wide / 2 - 12} ${-high}L${x} ${-high - wide * 1.6}L${x + 4} ${-high - wide * 0.7}L${x - 8} ${-high - 8}Z`,
      '#E8F0FC',
      {
        opacity: 0.85,
      },
    ) +
    times(2, k => rect(x - 9, -high + 40 + k * 74, 18, 34, '#FFD88A', 9, { opacity: (i + k) % 3 === 2 ? 0.25 : lit }));
  // The three tall towers come first, so that the wall hides their feet; the corner towers then
  // cover the ends of the wall, and the gate goes over everything. Windows 2 and 3 of the six are
  // left out because they would start at -62 and 16 and run into the gate, which reaches from -44
  // to 44.
  return (
    tower(0, 108, 430, 0) +
    tower(-110, 76, 330, 1) +
    tower(112, 80, 300, 1) +
    rect(-250, -190, 500, 190, light!) +
    times(13, i => rect(-250 + i * 40, -212, 22, 26, light!)) +
    times(13, i => rect(-252 + i * 40, -218, 26, 8, '#E8F0FC', 4)) +
    times(6, i => (i === 2 || i === 3 ? '' : rect(-218 + i * 78, -140, 20, 40, '#FFD88A', 10, { opacity: lit }))) +
    tower(-236, 84, 250, 0) +
    tower(236, 84, 240, 0) +
    fill('M-44 0V-78Q-44 -126 0 -130Q44 -126 44 -78V0Z', '#2A2244') +
    fill('M-34 0V-76Q-34 -114 0 -118Q34 -114 34 -76V0Z', '#FFC46A', { opacity: lit })
  );
};

/**
 * Four tiers from the top down, each 62 lower and 20 wider to either side than the one before: the
 * first spans 48 each way and the last 108. Lower tiers overlap the upper ones, and the pale shape
 * keeps to the left flank. The trunk ends at y 20, so `x` and `y` name the foot of the tree.
 */
const fir = (x: number, y: number, scale: number) =>
  place(
    times(
      4,
      i =>
        fill(`M0 ${-330 + i * 62}L${48 + i * 20} ${-190 + i * 62}H${-48 - i * 20}Z`, '#2A4668') +
        fill(`M0 ${-330 + i * 62}L${-48 - i * 20} ${-190 + i * 62}H${-10 - i * 6}Z`, '#DCE8F8', { opacity: 0.75 }),
    ) + rect(-10, -6, 20, 26, '#3A2E44'),
    { x, y, scale },
  );

/** Two in the snow, with all of the lights before them. */
function snowCover(time: number, stage: Stage) {
  const { told } = stage;
  // The second of the pair can be a man as well, which is why the clothes below ask `she.isMan`
  // and don't take a dress for granted.
  const [he, she] = pairIn(told);
  // Decides between the castle and a row of nine houses, and puts both into robes. Whole words
  // count here: "princess" gets in through `prince\w*`, while the plural "kings" does not.
  const isRoyal = /\b(?:castle|palace|king|queen|prince\w*|kingdom|royal|fantasy|knight)\b/.test(told);
  // A thief changes several things at once: his crown leaves his head and appears in her hand, her
  // coat turns dark and she is drawn hiding. These must stay tied to the one flag, or there would
  // be two crowns or none.
  const isThief = /\b(?:thief|steal\w*|stole|rob\w*|assassin)\b/.test(told);
  // Swings between 5.5 and 8.5 and tilts both heads towards each other: at 7 he nods by 3.5 and
  // she by -11.9, with opposite signs because they stand on opposite sides.
  const lean = 7 + 1.5 * sway(time, 1);
  const wind = sway(time, 1, 0.2);
  // Painted from the far sky to the falling flakes. The footprints shrink from 15 to 9 as they
  // lead away, and the couple is drawn over them. The small skin-coloured disc after the couple
  // covers the join of their hands: his ends at -54 + 0.47 * 112, about -1, and hers at 54 - 0.44
  // * 118, about 2, both a little over 200 high. Whoever moves or rescales one figure has to work
  // out its hand again and move the disc too.
  const scene =
    sky(['#0E1640', '#26386E', '#5E6EA8', '#B49AC0'], -450, 160) +
    starlight(90, 40, { seed: 6, time }) +
    shine(250, -290, 560, '#DCE8FF', 0.6) +
    disc(250, -290, 74, '#F6F4E8') +
    fill('M-1300 60Q-700 -70 -300 20Q200 -80 620 10Q900 -50 1300 40V1300H-1300Z', '#8496C4') +
    (isRoyal
      ? place(castle(0.85 + 0.12 * sway(time, 2)), { x: 0, y: 56, scale: 0.8 })
      : times(9, i =>
          place(
            rect(-70, -110, 140, 130, i % 2 ? '#5A5488' : '#6A5E90') +
              fill('M-86 -106L0 -190L86 -106Z', '#EAF0FC') +
              times(2, k =>
                rect(-44 + k * 54, -76, 32, 42, '#FFD080', 3, { opacity: 0.8 + 0.2 * sway(time, 2, (i + k) / 5) }),
              ) +
              shine(0, -50, 130, '#FFC878', 0.35),
            { x: -640 + i * 160, y: 100 - ((i * 37) % 50), scale: 0.9 },
          ),
        )) +
    shine(0, 0, 420, '#FFD79A', 0.3) +
    fill('M-1300 110Q-500 40 0 92Q600 30 1300 120V1300H-1300Z', '#B8C6E6') +
    fir(-470, 230, 1.1) +
    fir(-640, 300, 1.4) +
    fir(500, 240, 1.15) +
    fir(690, 310, 1.5) +
    fir(-330, 170, 0.6) +
    fir(340, 170, 0.62) +
    fill('M-1300 330Q-400 240 0 262Q500 240 1300 340V1300H-1300Z', '#E6EEFA') +
    times(7, i => disc(-30 + (i % 2) * 60 - 10 * i, 440 - i * 22, 15 - i, '#B4C2E2', 6)) +
    company([
      [
        { ...he, crown: !isThief && he.crown },
        {
          view: 'behind',
          garb: isRoyal ? 'robe' : 'casual',
          swing: wind,
          nod: lean * 0.5,
          hands: [undefined, [112, -470]],
        },
        { x: -54, y: 424, scale: 0.47 },
      ],
      [
        { ...she, coat: isThief ? '#2E2A4E' : she.coat },
        {
          view: 'behind',
          garb: isRoyal ? 'robe' : she.isMan ? 'casual' : 'dress',
          swing: wind * 1.4,
          nod: -lean * 1.7,
          hands: [[-118, -500], isThief ? [12, -560] : undefined],
          holds: isThief ? [undefined, place(iceCrown, { y: 24, scale: 0.7, turn: 8 })] : undefined,
          isHiding: isThief,
        },
        { x: 54, y: 426, scale: 0.44 },
      ],
    ]) +
    disc(-1, 200, 10, he.skin, 9) +
    flakes(time, 150);
  // A loop holds the zoom at 1.05, since one that grew would spring back at the restart; a single
  // showing closes in from 1 to 1.12.
  return seen(scene, stage.isLoop ? 1.05 : mix(1, 1.12, time), 0, mix(0, 10, time)) + edges(0.5);
}

/** From the wet street: two behind a window, their cups, and no wish to go home. */
function rainCover(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // In a loop the hands are together from the start, for parting them again at the restart would
  // show as a jump. The blinks below go by `time` instead, so they still happen.
  const t = stage.isLoop ? 1 : time;
  // One value moves the hands across the table and tips both heads, which keeps the gestures in
  // step.
  const near = done(t, 0.2, 0.5);
  // Serves twice: as the clip for the room and as the measure for the frame drawn around it. The
  // same corners are written out again in the frame's line, so a change here is needed there too.
  const hole = 'M-430 -300H430V210H-430Z';
  // Fifteen bulbs, 60 apart, that hang in three arcs of five. The first of an arc sits at -258 and
  // the third about 21 lower, as 22 * sin(1.256) is 20.9.
  const lights = times(15, i => {
    const x = -420 + i * 60;
    return disc(
      x,
      -258 + 22 * Math.sin(((i % 5) / 5) * 3.14),
      9,
      ['#FFE08A', '#FF9A7A', '#FFD0E0'][i % 3]!,
      undefined,
      {
        opacity: 0.75 + 0.25 * sway(time, 2, i / 5),
      },
    );
  });
  // The two are painted before the table, so its edge cuts them off at the chest, and their arms
  // come after it and lie on top. The books on the shelves differ in height but share a foot: what
  // is added to the top is taken from the height, so -226 + 56 and -210 + 40 both give -170.
  const room =
    rect(-430, -300, 860, 520, '#D88A52') +
    rect(-430, -300, 860, 520, '#FFD08A', 0, { opacity: 0.45 }) +
    [-330, 330]
      .map(
        x =>
          rect(x - 70, -170, 140, 12, '#8A4A34') +
          times(5, i =>
            rect(
              x - 62 + i * 25,
              -226 + (i % 3) * 8,
              20,
              56 - (i % 3) * 8,
              ['#B84A4A', '#3E7A7A', '#E8C070'][i % 3]!,
              2,
            ),
          ),
      )
      .join('') +
    line('M0 -300V-216', '#5A3428', 6) +
    fill('M-64 -160L-34 -216H34L64 -160Z', '#FFF0C0') +
    shine(0, -150, 420, '#FFF4D0', 0.8) +
    lights +
    place(profile(he, { isGlad: true, nod: 3 * near, shut: Math.abs(time - 0.62) < 0.02 ? 1 : 0 }), {
      x: -206,
      y: -24 + 2 * sway(time, 1),
      scale: 0.9,
    }) +
    place(profile(she, { isGlad: true, nod: 2 - 3 * near, shut: Math.abs(time - 0.3) < 0.02 ? 1 : 0 }), {
      x: 206,
      y: -14 + 2 * sway(time, 1, 0.3),
      scale: 0.88,
      flip: true,
    }) +
    rect(-430, 168, 860, 60, '#8A4A34') +
    rect(-430, 164, 860, 12, '#B8704A') +
    [-1, 1]
      .map(side => {
        const one = side < 0 ? he : she;
        // The hands travel from 120 to 18 on either side. With the extra 6 their centres end 48
        // apart, and as the discs have a radius of 25 they just overlap in the middle.
        const x = side * mix(120, 18, near);
        return (
          line(`M${side * 250} 176Q${side * 190} 196 ${x + side * 34} 158`, one.coat, 44) +
          disc(x + side * 6, 154, 25, one.skin, 18)
        );
      })
      .join('') +
    [-1, 1]
      .map(
        side =>
          place(steam(time, 0.8), { x: side * 128, y: 112, scale: 0.42 }) +
          place(cup(/\btea\b/.test(told) ? 'tea' : 'cocoa'), { x: side * 128, y: 172, scale: 0.56 }),
      )
      .join('') +
    place(candle(time), { x: 330, y: 172, scale: 0.5 });
  // The wall goes first and the clipped room onto its dark frame; without the clip the table,
  // which reaches down to 228, would stick out below the pane at 210. A flower's head uses the
  // same sway as the tip of its stem, or it would come off. The light on the street is nine flat
  // ellipses that narrow from 330 to 122 and fade from 0.34 to 0.1. Rain comes last, because we
  // stand out in it.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A2E58') +
    times(10, r =>
      times(17, i =>
        rect(-1240 + i * 150 + (r % 2) * 70, -470 + r * 80, 138, 70, (i + r * 3) % 5 ? '#303564' : '#363C70', 4),
      ),
    ) +
    shine(0, -40, 760, '#FFB86A', 0.5) +
    rect(-466, -336, 932, 582, '#4A2C3A', 8) +
    `<g clip-path="${clip(hole)}">${room}</g>` +
    line('M-430 -300H430V210H-430ZM0 -300V-262', '#6E4048', 14) +
    // An awning that keeps a little of it off, and flowers that like it.
    times(11, i =>
      fill(
        `M${-506 + i * 92} -392H${-414 + i * 92}V-318Q${-460 + i * 92} -284 ${-506 + i * 92} -318Z`,
        i % 2 ? '#F6E8D0' : '#C8485A',
      ),
    ) +
    rect(-500, 236, 1000, 40, '#5A3444', 8) +
    times(
      21,
      i =>
        line(`M${-470 + i * 47} 240q${6 * sway(time, 1, i / 6)} -18 ${8 * sway(time, 1, i / 6)} -30`, '#3E7A5A', 8) +
        disc(-470 + i * 47 + 8 * sway(time, 1, i / 6), 206, 13, ['#F08AA8', '#FFFFFF', '#F4C05A'][i % 3]!),
    ) +
    rect(-1300, 330, 2600, 1000, '#1E2248') +
    times(9, i =>
      disc(20 * sway(time, 2, i * 0.37), 350 + i * 15, 330 - i * 26, '#FFB86A', 7, { opacity: 0.34 - i * 0.03 }),
    ) +
    splashes(time, 24, 350, 445) +
    falling(150, 4, time, { long: 58 });
  return seen(scene, stage.isLoop ? 1.1 : mix(1.02, 1.3, time), 0, mix(0, -30, time)) + edges(0.55);
}

/** Nobody has come for it yet. */
function snowedCrown(time: number, stage: Stage) {
  const { told } = stage;
  // Ice is the default, and gold needs to be asked for without any icy word: "a golden crown in
  // the snow" is gold, "a frozen gold crown" is ice.
  const isIcy = /\b(?:ice|icy|frozen|frost\w*|crystal)\b/.test(told) || !/\bgold\w*/.test(told);
  // Draws a sparkle that is gone for half of its cycle, because the negative half of the sway is
  // cut to 0, and with it size and brightness. `ahead` shifts the cycle, so the three on the crown
  // don't flash together.
  const glint = (x: number, y: number, ahead: number) => {
    const own = Math.max(0, sway(time, 2, ahead));
    return (
      shine(x, y, 90 * own, '#FFFFFF', 0.9 * own) +
      place(line('M0 -26V26M-26 0H26', '#FFFFFF', 4), { x, y, scale: own })
    );
  };
  // Firs 4 to 6 would stand at -180, 0 and 180, right before the moon, and are skipped. The last
  // bank of snow is painted after the crown and covers its foot, which makes it look sunk in
  // rather than set on top. The big soft flakes fall exactly one height per run, so they end where
  // they began.
  const scene =
    sky(['#101A46', '#2C4480', '#7890C4'], -450, 250) +
    starlight(80, 0, { seed: 8, time }) +
    shine(0, -80, 640, '#CFE4FF', 0.7) +
    disc(0, -130, 210, '#E8F0FF', undefined, { opacity: 0.9 }) +
    times(11, i => (i > 3 && i < 7 ? '' : fir(-900 + i * 180, 220 + ((i * 53) % 60), 0.8 + ((i * 37) % 50) / 100))) +
    fill('M-1300 230Q-500 160 0 214Q600 150 1300 236V1300H-1300Z', '#C4D4F0') +
    fill('M-250 900V250Q-240 190 -180 176H180Q240 190 250 250V900Z', '#6A7AA8') +
    fill('M60 176H180Q240 190 250 250V900H120Z', '#4E5E8E') +
    line('M-150 300l60 40l-20 60M120 260l-30 70', '#4E5E8E', 7) +
    fill(
      'M-276 216Q-270 150 -150 146Q0 108 150 146Q270 150 276 216Q230 262 180 222Q130 256 70 226Q0 268 -70 228Q-140 260 -190 224Q-240 258 -276 216Z',
      '#F2F7FF',
    ) +
    disc(0, 156, 200, '#A8BCE4', 20, { opacity: 0.6 }) +
    place(crown(0, isIcy ? undefined : ['#FFE9A0', '#F0B83E', '#C88A2A']), { y: 126, scale: 1.66 }) +
    fill(
      'M-226 172Q-200 140 -120 158Q-40 146 10 160Q90 144 140 158Q200 142 228 174Q100 196 0 190Q-120 198 -226 172Z',
      '#FFFFFF',
    ) +
    glint(4, -160, 0) +
    glint(-120, -20, 0.35) +
    glint(118, -24, 0.68) +
    flakes(time, 190, 0.95) +
    many(22, 4, ({ between, next }) =>
      disc(
        between(-800, 800) + 40 * sway(time, 1, next()),
        -500 + 1000 * ((next() + time) % 1),
        between(11, 20),
        '#FFFFFF',
        undefined,
        { opacity: 0.35 },
      ),
    );
  return seen(scene, stage.isLoop ? 1.06 : mix(1, 1.2, time), 0, 10) + edges(0.5);
}

/**
 * The first match wins, so the order matters: "an angry smile" gives the frown, since anger is
 * asked before smiling. A `brow` of 1 goes with anger and -1 with grief.
 */
const MOODS: readonly (readonly [RegExp, Pose])[] = [
  [/\b(?:angry|annoyed|mad|furious|grumpy|scowl\w*|pout\w*|frown\w*|cross|glar\w*|hates?)\b/, { brow: 1 }],
  [/\b(?:smirk\w*|grin\w*|smil\w*|laugh\w*|happy|amused|teas\w*|cocky)\b/, { isGlad: true }],
  [/\b(?:sad|cr(?:y|ies|ying)|heartbroken|tears?)\b/, { brow: -1 }],
];
/**
 * Falls back to `usual` when no mood word is found. The result can be the very object held in the
 * table, so callers spread it into a new pose and leave it unchanged.
 */
const moodOf = (told: string, usual: Pose) => MOODS.find(([word]) => word.test(told))?.[1] ?? usual;

/**
 * Only the blossom depends on `time`. Its clusters are scattered by remainders of `i` and not by
 * chance, so they keep their places from one frame to the next. One tree is drawn and mirrored for
 * the left side.
 */
const campus = (time: number) =>
  sky(['#7AB4E0', '#BCDCF0', '#FFE8D4'], -450, 250) +
  shine(-420, -300, 620, '#FFF6D0', 0.8) +
  rect(-640, -230, 1280, 620, '#C8785E') +
  rect(-640, -246, 1280, 26, '#F4E8D8') +
  times(
    10,
    i => rect(-600 + i * 126, -180, 66, 110, '#7A9ABC', 4) + line(`M${-567 + i * 126} -180v110`, '#F4E8D8', 6),
  ) +
  times(10, i => rect(-600 + i * 126, -10, 66, 110, '#7A9ABC', 4)) +
  fill('M-230 -226L0 -360L230 -226Z', '#F4E8D8') +
  fill('M-170 -236L0 -332L170 -236Z', '#D88A6E') +
  disc(0, -272, 28, '#F4E8D8') +
  line('M0 -272V-290M0 -272L12 -266', '#4A3040', 5) +
  times(5, i => rect(-206 + i * 95, -226, 32, 620, '#F4E8D8') + rect(-190 + i * 95, -226, 10, 620, '#D8C4B0')) +
  rect(-1300, 330, 2600, 1200, '#8EBB6A') +
  fill('M-170 330H170L560 900H-560Z', '#E8D8C0') +
  [-1, 1]
    .map(side =>
      place(
        line('M0 420Q-16 200 0 0M-4 120Q-60 40 -100 10M0 90Q60 30 90 0', '#6A4450', 34) +
          times(15, i =>
            disc(
              -170 + ((i * 97) % 350) + 4 * sway(time, 1, i / 8),
              -220 + ((i * 61) % 260),
              92,
              ['#F8B4C8', '#F49AB4', '#FFD0DC'][i % 3]!,
            ),
          ),
        { x: side * 610, y: -60, flip: side < 0 },
      ),
    )
    .join('');
/**
 * Stands still, so it needs no time. The term `(i * 89) % 330` sets the height of a house and also
 * the top of its windows, 40 below the roof: house 1 begins at -69 and its windows at -29. Change
 * one and the windows leave their house.
 */
const skyline = () =>
  sky(['#3A3A7A', '#C8648A', '#FFB47A'], -450, 300) +
  times(
    15,
    i =>
      rect(-1050 + i * 150, 20 - ((i * 89) % 330), 146, 900, i % 2 ? '#5A3E6E' : '#6E4678') +
      times(8, k =>
        (i + k) % 3
          ? ''
          : rect(-1030 + i * 150 + (k % 2) * 62, 60 - ((i * 89) % 330) + Math.floor(k / 2) * 70, 34, 40, '#FFD88A', 2),
      ),
  ) +
  rect(-1300, 360, 2600, 1200, '#3E2E58');

/** Two who can't stand each other, for about two hundred pages. */
function backToBack(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const isCity = /\b(?:city|office|boss|ceo|lawyers?|new york|skyline|building)\b/.test(told);
  const isCastle = /\b(?:swords?|blades?|castle|palace|king\w*|queen|prince\w*|fantasy|knight|thief)\b/.test(told);
  const isSchool = /\b(?:school|uniforms?|class\w*)\b/.test(told) && !/\bcollege|\buniversity/.test(told);
  // For "two girls" or "two angry men", with at most one word in between, the second gets a plain
  // frown in place of a mood of their own.
  const isPlain = /\btwo (?:\w+ )?(?:boys|men|guys|girls|women)\b/.test(told);
  // Moods are looked up in his and her share of the wish apart. Without a mood word he smiles and
  // she frowns.
  const his = moodOf(toldOf(told, true), { isGlad: true });
  const hers = moodOf(toldOf(told, false), { brow: 1 });
  // Runs from 0 to 1 and back to 0 in a loop, with the turning point at half time. Everything
  // timed by `t` therefore plays forwards, then backwards, and closes by itself.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // One of them looks round, and has of course not looked round.
  const peeks = done(t, 0.3, 0.42) * (1 - done(t, 0.66, 0.78));
  // Added to his height and taken from hers, so one rises while the other sinks.
  const breath = 3 * sway(time, 2);
  // A school uniform beats the city and the city beats the castle. The background below has its
  // own order, without the school: "school" together with "office" puts uniforms before the
  // skyline.
  const garb = (isMan: boolean): Pose['garb'] =>
    isSchool
      ? 'uniform'
      : isCity
        ? isMan
          ? 'suit'
          : 'dress'
        : isCastle
          ? isMan
            ? 'robe'
            : 'gown'
          : isMan
            ? 'casual'
            : 'dress';
  const hasSwords = /\bswords?|\bblades?|\bkatanas?/.test(told);
  // The grip lies around 0, 0, where the hand holds it, and the blade points up to -470.
  const sword =
    fill('M-13 -30L0 -470L13 -30Z', '#E8EEF8') +
    fill('M0 -30V-470L13 -30Z', '#A8B6CC') +
    rect(-52, -34, 104, 16, '#E8B84A', 6) +
    rect(-9, -20, 18, 64, '#5A2A36', 6);
  // Both get the same arms. The empty first place in `holds` leaves one hand free, so there is one
  // sword for each of them; without swords the arms are folded.
  const arms: Pose = hasSwords
    ? {
        hands: [
          [90, -560],
          [110, -590],
        ],
        holds: [undefined, place(sword, { turn: 8 })],
      }
    : { isFolded: true };
  const petal = isCity ? ['#FFFFFF', '#FFE0B0'] : ['#F8A8C0', '#FFD0DC', '#F07A9C'];
  // The pale pink sheet lies over the background but under the two, which sets them off from it.
  // Both lean by -2.5, and since he is mirrored, that brings their backs together. She tosses her
  // head between 0.44 and 0.56 of `t`, with her eyes shut from 0.46 to 0.62.
  const scene =
    (isCity
      ? skyline()
      : isCastle
        ? sky(['#5A6AB0', '#C89AC8', '#FFD8C0'], -450, 250) +
          place(castle(0.7), { x: 0, y: 260, scale: 1.3 }) +
          rect(-1300, 250, 2600, 1200, '#8AA86E')
        : campus(time)) +
    rect(-1300, -1300, 2600, 2600, '#FFE8F0', 0, { opacity: 0.2 }) +
    standing(
      he,
      { ...his, garb: garb(he.isMan), ...arms, lean: -2.5, nod: -5 * peeks, gaze: [-1.6 * peeks, 0] },
      { x: -74, y: 720 + breath, scale: 1.12, flip: true },
    ) +
    standing(
      she,
      {
        ...(isPlain ? { brow: 1 } : hers),
        garb: garb(she.isMan),
        ...arms,
        lean: -2.5,
        nod: -7 - 5 * done(t, 0.44, 0.56),
        shut: t > 0.46 && t < 0.62 ? 1 : 0,
      },
      { x: 76, y: 720 - breath, scale: 1.07 },
    ) +
    many(46, 9, ({ between, next }, i) => {
      // Petals fall once or twice per run. Whole numbers are needed here: with 1.5 a petal would
      // be half a fall away from its start when the loop begins again. The two full turns and the
      // one full sideways wave per fall hide the leap from bottom to top in the same way.
      const own = (next() + time * (1 + (i % 2))) % 1;
      return place(disc(0, 0, i % 6 ? 10 : 20, petal[i % petal.length]!, i % 6 ? 5 : 11), {
        x: between(-850, 850) + 70 * Math.sin(own * 6.283 + i),
        y: -490 + 1000 * own,
        turn: 720 * own + i * 40,
      });
    });
  return seen(scene, stage.isLoop ? 1.02 : mix(0.98, 1.12, time), 0, mix(0, -20, time)) + edges(0.3);
}

/**
 * Words about the kind of picture wanted and its mood. They join the vocabulary of all four
 * scenes, as none of them names a thing to draw.
 */
const ASKED =
  'something anything romantic romance love lover cover book story novel background wallpaper loop feeling vibe mood title cosy cozy pretty beautiful aesthetic';

/**
 * The patterns are in lower case and carry no flag for ignoring it, so they expect a wish in lower
 * case. Mind the word ends when adding to them: `snow\w*` takes in "snowy", but a bare `king`
 * leaves out "kings". `satisfies` checks the entries and still keeps their exact keys.
 */
export const covers = {
  snowcover: {
    tells: [
      /\b(?:snow\w*|winter|christmas)\b/,
      // Whoever asks for "something romantic" names only the place.
      /\b(?:romantic|romance|love|lovers?|couple|castle|palace|thief|he and she|(?:girl|woman) and (?:a )?(?:boy|man)|(?:boy|man) and (?:a )?(?:girl|woman))\b/,
    ],
    unless:
      /\b(?:empty|inside|hall|abandoned|nobody|crown|battle|army|dragon|wolf|melt\w*|steals?|stealing|burn\w*|kiss\w*|danc\w*|sled\w*|skat\w*|umbrella|train|fight\w*|dies|dead|crying|dog|cat|horse|letter|runs?|running|car|melt\w*|ballroom|close-?up|face|tears?|rain\w*)\b/,
    shows: `${ANYBODY} ${WORN} ${ASKED} snow winter christmas castle palace village light window moon star forest fir tree thief walk hold together fall`,
    draw: snowCover,
  },
  raincover: {
    tells: [
      /\brain\w*/,
      /\b(?:romantic|romance|love|lovers?|couple|two)\b/,
      /\b(?:something|cover|co[sz]y|background|vibes?|caf[eé]|coffee|window)\b/,
    ],
    unless:
      /\b(?:kiss\w*|danc\w*|umbrella|train|bus|fight\w*|dies|dead|cr(?:y|ies|ying)|dog|letter|runs?|running|car|castle|king|snow\w*|alone|forest|sea|street ?light|opposite|outside|roof|tent|walk\w*|bed)\b/,
    shows: `${ANYBODY} ${WORN} ${ASKED} rain rainy drop café cafe coffee shop window tea cocoa chocolate cup candle warm light sit talk drink inside evening night street flower hand together`,
    draw: rainCover,
  },
  snowedcrown: {
    tells: [
      /\bcrown\b/,
      /\b(?:snow\w*|winter)\b/,
      /\b(?:ice|icy|frozen|frost\w*|crystal|gold\w*|stone|ground|fall\w*|lies|lying|cover)\b/,
    ],
    unless:
      /\b(?:melt\w*|king|queen|prince\w*|girl|boy|woman|man|he|she|his|her|hand|head|steal\w*|throne|thief|dragon|wolf|raven|crow|blood|breaks?|shatter\w*)\b/,
    shows: `${ASKED} crown ice frost crystal gold snow snowflake flake winter fall lie lay ground stone rock forest moon night make repeat end glitter sparkle shine cold stand`,
    draw: snowedCrown,
  },
  backtoback: {
    tells: [/\bbacks?[- ]to[- ]backs?\b/],
    unless:
      /\b(?:fight\w*|guns?|zombies?|enemies around|surrounded|robots?|cats?|dogs?|battle|samurai|soldiers?|shoot\w*|sit\w*)\b/,
    shows: `${ANYBODY} ${WORN} ${ASKED} stand lean back arm cross fold angry annoyed smirk grin pout frown hate enemy rival college campus university school city office boss ceo skyline building behind petal blossom flower cherry pink fly fall float drift wind roll eye sword blade ready`,
    draw: backToBack,
  },
} satisfies Record<string, Tableau>;
