/*
 * Draws three haunted rooms, each as SVG markup for one moment: a piano that plays itself, a chair
 * that rocks and a television from which a hand comes. Each drawing turns `time`, from 0 to 1,
 * into a few ramps that start one after the other, then paints its layers from back to front and
 * finishes with a camera move and darkened edges. Piano and chair share the old parlour as a
 * background, while the television has a room of its own. Words in the stage's text add ghostly
 * hands, a porch or a figure in the shadow. On a loop the events that happen once are left out or
 * held, so that the run can start again.
 */
import { box } from '../../../assets/src/lib/path';
import { clipTo, place } from '../../../assets/src/lib/svg';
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

/** Nobody is there, and it goes on. */

const BONE = '#E8E0D0';

/** A house that was left: wallpaper that comes off, and moonlight from a window that isn't seen. */
const parlour = (time: number) =>
  rect(-1300, -1300, 2600, 2600, '#2E3444') +
  times(14, i => rect(-1290 + i * 190, -1300, 70, 1600, '#343B4E')) +
  fill('M-620 -460L-560 -250L-640 -200L-700 -460ZM380 -460L430 -330L500 -360L520 -460Z', '#262B3A') +
  rect(-1300, 230, 2600, 18, '#4A5064') +
  rect(-1300, 246, 2600, 1100, '#221E2A') +
  times(13, i => line(`M${-1300 + i * 200} 246L${-1900 + i * 292} 900`, '#1A1620', 6)) +
  fill('M-760 -460H-420L60 470H-420ZM-380 -460H-60L560 470H100Z', '#B8CCF0', { opacity: 0.13 }) +
  many(34, 5, ({ between, next }) => {
    // Each speck of dust has its own starting point and climbs once through the full height in a
    // run, so times 0 and 1 look alike. The sine makes it invisible at both ends, which hides the
    // jump from the top back to the bottom.
    const own = (next() + time) % 1;
    return disc(between(-600, 500), 420 - 840 * own, between(2, 5), '#DCE8FF', undefined, {
      opacity: 0.5 * Math.sin(own * Math.PI),
    });
  });

/** Its keys go down, one after the other, as if by hands. */
function piano(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const hasGhost = /\b(?:ghost|hands?|figure|spirit|someone|invisible)\b/.test(told);
  const begins = isLoop ? 1 : done(time, 0.12, 0.18);
  // Numbers of white keys, counted from 0 at the left. The second voice plays 9 keys higher, so
  // the 17 here becomes 26, and the last key is 27: a number above 18 would fall off the keyboard.
  const tune = [3, 7, 5, 10, 12, 8, 15, 13, 9, 6, 11, 4, 17, 14, 8, 5];
  // Sixteen notes in a run, as many as the tune has, so a loop comes back to the first note at the
  // right moment.
  const beat = time * 16;
  const down = (i: number) => {
    // Two keys sound at once: the tune's note, and the note five places further on, raised by 9.
    // On the first beat these are keys 3 and 17. A key is fully down when its beat begins, at 0.45
    // halfway through, and up again after about nine tenths of it.
    const near = [tune[Math.floor(beat) % 16]!, tune[(Math.floor(beat) + 5) % 16]! + 9];
    return begins > 0.5 && near.includes(i) ? Math.max(0, 1 - (beat % 1) * 1.1) : 0;
  };
  // White keys are 28 apart, and the black ones come later, since they lie on top. Leaving out
  // places 2 and 6 of every seven gives the groups of two and three that a real keyboard has.
  const keys =
    times(28, i => {
      const press = down(i);
      return (
        rect(-392 + i * 28, -4 + 7 * press, 26, 64 - 3 * press, press > 0.1 ? '#FFFFFF' : BONE, 3) +
        rect(-392 + i * 28, 56 + 4 * press, 26, 9, '#A89E8E', 2) +
        (press > 0.1 ? shine(-379 + i * 28, 34, 50, '#BCD4FF', 0.8 * press) : '')
      );
    }) +
    times(27, i => ([2, 6].includes(i % 7) ? '' : rect(-372 + i * 28, -4 + 5 * down(i + 40), 17, 36, '#16121C', 2)));
  const near = isLoop ? 0.3 : done(time, 0.1, 0.95);
  const hands = hasGhost
    ? [-1, 1]
        .map(side => {
          // Repeats the choice of keys made in `down`, so both must change together or the hands
          // will miss the keys that move. -379 is the middle of key 0: on the first beat the left
          // hand is at -295 and the right one at 97.
          const x = -379 + (side < 0 ? tune[Math.floor(beat) % 16]! : tune[(Math.floor(beat) + 5) % 16]! + 9) * 28;
          return `<g opacity="${0.55 * done(time, 0.4, 0.6)}">${place(line('M0 0Q40 90 10 190', '#DCE8FF', 54) + disc(0, 0, 34, '#DCE8FF', 26) + times(4, i => line(`M${-22 + i * 15} -8L${-28 + i * 19} -36`, '#DCE8FF', 11)), { x, y: 50, flip: side > 0 })}</g>`;
        })
        .join('')
    : '';
  // The hands are inside the piano's own group and so share its shift and scale. The stool stands
  // nearer to us and comes after it.
  const scene =
    parlour(time) +
    place(
      disc(0, 320, 520, '#000000', 30, { opacity: 0.5 }) +
        fill('M-460 -330H460V320H-460Z', '#3E2A2A') +
        rect(-490, -356, 980, 40, '#5A3E38', 8) +
        rect(-410, -290, 820, 210, '#33221F', 8) +
        line('M-150 -280V-90M150 -280V-90', '#5A3E38', 8) +
        rect(-110, -190, 220, 120, '#E4D8B8', 3) +
        times(
          4,
          i => line(`M-90 ${-168 + i * 26}H90`, '#8A7A64', 3) + disc(-60 + i * 36, -164 + i * 24, 6, '#2A2220', 5),
        ) +
        rect(-470, -50, 940, 46, '#4E3630', 6) +
        rect(-410, -12, 820, 82, '#1E1616') +
        keys +
        rect(-480, 66, 960, 30, '#5A3E38', 6) +
        line('M-430 96V318M430 96V318', '#4E3630', 34) +
        rect(-26, 290, 22, 34, '#C8A04A', 4) +
        rect(8, 290, 22, 34, '#C8A04A', 4) +
        place(
          line('M0 0V-60M-40 -60H40M-40 -60v-24M40 -60v-24M0 -60v-34', '#B8924A', 9) +
            [-40, 0, 40].map((x, i) => rect(x - 7, i === 1 ? -134 : -124, 14, 40, '#F4ECD8', 3)).join(''),
          { x: -360, y: -356 },
        ) +
        hands,
      { y: 50, scale: 1.02 },
    ) +
    place(
      rect(-150, -150, 300, 44, '#5A2E34', 14) +
        rect(-150, -116, 300, 12, '#3E2024') +
        line('M-120 -106V0M120 -106V0', '#3E2A2A', 19),
      { x: 0, y: 470 },
    ) +
    times(3, i =>
      line(
        `M${-620 + i * 70} -450Q${-560 + i * 80} ${-380 + 8 * sway(time, 1, i / 3)} ${-460 + i * 130} -450`,
        '#8A94AC',
        3,
        { opacity: 0.5 },
      ),
    );
  return seen(scene, mix(1, 1.44, near), 0, mix(0, 50, near)) + dark(0.12) + edges(0.75);
}

/** It has only just been left, or it hasn't. */
function rocker(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  const isPorch = /\b(?:porch|veranda|outside)\b/.test(told);
  const stops = !isLoop && time > 0.78;
  // A loop takes a whole number of swings, 3, so the chair ends where it began. Otherwise the
  // swing grows from 4.4 to its full 11 by time 0.3, and after 0.78 it is cut to 0 at once instead
  // of fading, which makes the stop sudden.
  const swing = stops ? 0 : 11 * sway(time, isLoop ? 3 : 3.9) * (isLoop ? 1 : mix(0.4, 1, done(time, 0, 0.3)));
  // The eyes open only after the chair has been still for a while. They are drawn at fixed places
  // close to the shadow's head, whose centre comes to about -287, -182, and this fits only because
  // the shadow no longer tilts by then.
  const eyes = stops ? done(time, 0.86, 0.9) : 0;
  const chair =
    line('M-190 18Q0 62 200 10', '#5A3826', 24) +
    line('M-110 30L-96 -110M110 30L96 -120', '#6E4830', 19) +
    rect(-130, -140, 260, 30, '#7E5438', 12) +
    line('M-112 -130L-150 -430M84 -130L46 -440', '#6E4830', 21) +
    times(4, i => line(`M${-82 + i * 42} -130L${-120 + i * 42} -420`, '#7E5438', 13)) +
    rect(-166, -466, 230, 50, '#7E5438', 20) +
    line('M-124 -236H110L118 -130', '#6E4830', 19) +
    fill('M-124 -146Q-100 -170 0 -166Q100 -168 118 -146L130 -100Q60 -76 20 -96Q-60 -70 -130 -100Z', '#8A3A44');
  // The shadow turns by 0.7 of the chair's angle and is painted before the chair, so it seems to
  // lie on the wall behind. Its head appears when the chair stops, or from the start if the text
  // speaks of a ghost, shadow or figure.
  const scene =
    (isPorch
      ? rect(-1300, -1300, 2600, 2600, '#1E2840') +
        rect(-1300, -1300, 2600, 1540, '#3A4458') +
        times(17, i => line(`M-1300 ${-440 + i * 44}H1300`, '#313A4C', 6)) +
        rect(260, -330, 250, 570, '#2A2430', 4) +
        rect(-520, -290, 300, 280, '#161C30', 6) +
        line('M-520 -290H-220V-10H-520ZM-370 -290V-10', '#58627A', 14) +
        rect(-1300, 240, 2600, 900, '#4A3A34') +
        times(13, i => line(`M${-1300 + i * 200} 240L${-1900 + i * 292} 900`, '#3A2C28', 7)) +
        fill('M-700 -460H-300L300 470H-300Z', '#B8CCF0', { opacity: 0.12 })
      : parlour(time)) +
    // Its shadow moves as well, and has somebody in it.
    place(
      fill('M-150 0Q-170 -200 -110 -420Q-40 -470 40 -430Q90 -250 110 0Z', '#000000', { opacity: 0.26 }) +
        (stops || /\b(?:ghost|shadow|figure)\b/.test(told)
          ? disc(-30, -480, 60, '#000000', 66, { opacity: 0.26 })
          : ''),
      {
        x: -260,
        y: 250,
        turn: swing * 0.7,
        scale: 0.9,
      },
    ) +
    disc(20, 418, 250, '#000000', 20, { opacity: 0.45 }) +
    place(chair, { x: 20, y: 384, turn: swing, scale: 1.1 }) +
    (eyes > 0
      ? [-56, 4]
          .map(x => disc(x - 230, -170, 9, '#F4F8FF', 9 * eyes) + shine(x - 230, -170, 50, '#C8DCFF', eyes))
          .join('')
      : '');
  const near = isLoop ? 0.2 : done(time, 0.2, 1);
  return seen(scene, mix(1, 1.2, near), mix(0, -30, near), 10) + dark(0.1) + edges(0.75);
}

/**
 * The outline of the glass, worked out once when the module loads. Snow and figure are clipped to
 * it.
 */
const TUBE = clipTo(box(-350, -294, 570, 476, 46));

/** First the snow on it, then somebody behind the snow. */
function screen(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // Until time 0.2 the picture flickers between full and half light: at 0.155 the count is 18,
  // even, which gives 0.5, and at 0.16 it is 19, which gives 1. After that it is steady.
  const on = isLoop ? 1 : done(time, 0.12, 0.14) * (time < 0.2 ? (Math.floor(time * 120) % 2 ? 1 : 0.5) : 1);
  const reaches = /\b(?:hand|arm|crawl\w*|comes? out|reach\w*|girl|woman|ghost)\b/.test(told) || !isLoop;
  const appears = isLoop ? 0 : done(time, 0.34, 0.5);
  // Starts at 0.54, when the figure, complete at 0.5, has been seen for a moment. On a loop it
  // stays 0 and so does `appears`, which leaves nothing but the snow.
  const out = isLoop || !reaches ? 0 : done(time, 0.54, 0.92);
  const jitter = 5 * sway(time, 31);
  const figure =
    fill('M-70 220Q-80 10 0 0Q80 10 70 220Z', '#C8D4DC') +
    fill(
      'M-52 -40Q-56 -112 0 -114Q56 -112 52 -40Q72 70 50 130Q20 150 0 130Q-20 150 -50 130Q-72 70 -52 -40Z',
      '#0A0C14',
    ) +
    fill('M-16 -60Q0 -70 16 -60Q20 -10 0 0Q-20 -10 -16 -60Z', '#C8D4DC', { opacity: 0.5 });
  // Drawn with the fingers pointing up. It is turned by about 180 degrees when placed, so that
  // they hang down over the front of the set.
  const hand =
    line('M0 0Q50 80 30 186', '#B8C8D0', 76) +
    fill('M-40 10Q-58 -50 -40 -90H40Q56 -50 40 10Z', '#B8C8D0') +
    times(4, i => line(`M${-32 + i * 21} -80Q${-44 + i * 28} -130 ${-52 + i * 32} -166`, '#B8C8D0', 21)) +
    line('M38 -40Q80 -60 96 -100', '#B8C8D0', 22) +
    times(4, i => line(`M${-50 + i * 32} -160l-2 -14`, '#3A3E4A', 11)) +
    line('M-10 40Q6 90 4 150M20 40Q34 90 28 150', '#7A94A4', 5, { opacity: 0.6 });
  // The snow is dealt out anew sixty times in a run, because the second argument of `many` changes
  // that often. The figure's scale takes the larger of two ramps: it has reached 1.02 when the
  // hand sets out, and holds there until `out` passes 0.4, so it doesn't shrink in between. The
  // hand comes after the clipped group has ended, or it would be cut off at the edge of the glass.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#0E0E1A') +
    rect(-1300, 250, 2600, 1100, '#16131E') +
    times(14, i => rect(-1290 + i * 190, -1300, 70, 1550, '#12121F')) +
    shine(0, -20, 860, '#A8C4E8', 0.5 * on * (0.9 + 0.1 * sway(time, 23))) +
    place(
      rect(-330, 190, 660, 190, '#2E2028', 8) +
        line('M-300 380V430M300 380V430', '#241820', 22) +
        disc(0, 392, 400, '#000000', 20, { opacity: 0.4 }),
      { y: 40 },
    ) +
    line('M-50 -340L-190 -470M40 -340L160 -470', '#4A4E5A', 8) +
    rect(-400, -340, 800, 570, '#3A3038', 30) +
    rect(-360, -304, 590, 496, '#16141C', 40) +
    `<g clip-path="${TUBE}">` +
    rect(-360, -304, 600, 500, on > 0.02 ? '#6E7C8C' : '#0C0C14') +
    (on > 0.02
      ? many(360, 1 + Math.floor(time * 60), ({ between, pick }) =>
          rect(
            between(-350, 220),
            between(-300, 186),
            between(6, 26),
            6,
            pick(['#F4F8FC', '#1A1E28', '#AEBCCA', '#3E4A58']),
            0,
            { opacity: 0.8 },
          ),
        ) +
        (appears > 0
          ? `<g opacity="${0.95 * appears}">${place(figure, { x: -64 + jitter, y: mix(60, 30, out), scale: mix(0.7, 1.5, Math.max(appears * 0.4, out)) })}</g>`
          : '') +
        times(9, i => rect(-360, -290 + ((i * 57 + time * 900) % 480), 600, 7, '#FFFFFF', 0, { opacity: 0.14 }))
      : '') +
    '</g>' +
    fill('M-320 -250Q-340 -100 -330 60L-290 40Q-300 -110 -270 -260Z', '#FFFFFF', { opacity: 0.12 }) +
    disc(316, -220, 34, '#241E26') +
    line('M316 -246v30', '#8A8490', 8) +
    disc(316, -120, 34, '#241E26') +
    line('M316 -120l22 -16', '#8A8490', 8) +
    times(6, i => rect(286, -40 + i * 22, 60, 9, '#241E26', 4)) +
    // Over the edge of the screen, and down its front.
    (out > 0
      ? place(hand, {
          x: mix(-66, -30, out),
          y: mix(70, 236, out),
          scale: mix(0.3, 0.96, out),
          turn: 180 + 5 * sway(time, 3),
        })
      : '');
  // The room trembles only while the hand is coming out. The dark edges are added outside that
  // movement and stay put.
  return (
    place(seen(scene, isLoop ? 1.02 : mix(1, 1.24, time), 0, isLoop ? 0 : mix(0, 10, time)), {
      x: out > 0 ? 3 * sway(time, 37) : 0,
    }) + edges(0.75)
  );
}

const SPOOKY =
  'itself alone empty nobody old abandoned house home room night dark creepy scary spooky haunted horror ghost spirit figure invisible someone hand start stop suddenly slow slowly quiet moonlight dust living attic mansion invisible move';
/**
 * Shared by two entries below, one of which builds a longer pattern from its `source`. That
 * property leaves flags out, so a flag added here would be lost there.
 */
const SOMEBODY =
  /\b(?:man|woman|girl|boy|he|she|grandm\w+|grandf\w+|cat|dog|kids?|children|robot|concert|stage|pianist|couple|family)\b/;

/**
 * In the chair's pattern the lookahead wants "rocks" or "rocking" within some 40 characters after
 * "chair": "a chair rocks slowly" matches, "a rock beside a chair" doesn't. The piano's `unless`
 * is built from a string, which is why its backslashes are doubled.
 */
export const poltergeist = {
  pianoalone: {
    tells: [
      /\bpiano\b/,
      /\b(?:itself|its own|alone|nobody|no one|ghost\w*|invisible|haunted|empty|abandoned|creepy)\b/,
    ],
    unless: new RegExp(`${SOMEBODY.source}|\\b(?:falls?|burn\\w*|street|bar|theat\\w+|lake)\\b`),
    shows: `${SPOOKY} piano play key press tune music melody note`,
    draw: piano,
  },
  rocksitself: {
    tells: [/\brocking chair\b|\bchair\b(?=.{0,40}\brock(?:s|ing)\b)/],
    unless: SOMEBODY,
    shows: `${SPOOKY} rocking chair rock porch veranda back forth creak swing wind shadow outside wood wooden`,
    draw: rocker,
  },
  tvstatic: {
    tells: [
      /\b(?:tv|television|telly|tv set)\b/,
      /\b(?:static|itself|hand|crawl\w*|creepy|scary|horror|ghost\w*|flicker\w*|noise|snow)\b/,
    ],
    unless: /\b(?:show|couple|family|football|cat|dog|watch(?:es|ing)|remote|news|sofa|series|robot|throws?)\b/,
    shows: `${SPOOKY} tv television telly set static noise snow screen turn switch on flicker hand arm crawl come out reach girl woman well hair long white glow channel light`,
    draw: screen,
  },
} satisfies Record<string, Tableau>;
