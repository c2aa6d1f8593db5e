/*
 * Draws quiet scenes of two people who look for each other, or of one who waits or waves, each as
 * a string of SVG layered from back to front. Words in the told text choose the people through
 * pairIn or oneIn, then the place, the light and the weather. done cuts the time into stretches,
 * so that one gesture can follow another. In a loop the main gesture is held still or runs there
 * and back, while what hangs on sway goes on moving. The exported table links the drawings to
 * their words, and two of its entries share song.
 */
import { clipTo as clip, place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { arm, backOf, facing, type One, oneIn, pairIn, profile } from './pair';
import { falling, flakes, splashes } from './rain';
import { ANYBODY, WET, WORN } from './words';

/** Two with a courtyard, a wire or an umbrella between them, and those who wait. */

const SNOW = /\bsnow\w*/;

/**
 * Rain and snow are tested apart, so both can fall at once, and neither leaves an empty string.
 * Where a scene adds this decides what stays dry: whatever is painted later covers it.
 */
const weather = (time: number, told: string) =>
  (WET.test(told) ? falling(140, 4, time, { long: 60 }) : '') + (SNOW.test(told) ? flakes(time, 110) : '');

/**
 * The house across the yard. lit shifts which of the eight windows glow: with 1, the test holds
 * for i at 0 and 5, one in the upper row and one in the lower.
 */
const wall = (lit: number) =>
  rect(-1300, -1300, 2600, 2600, '#3E3A5E') +
  times(9, r => times(12, i => rect(-1200 + i * 210 + (r % 2) * 90, -440 + r * 104, 84, 22, '#46426A', 4))) +
  times(8, i => {
    // Four columns in two rows, with the middle left free between -360 and 370 for the window that
    // letter paints there.
    const [x, y] = [[-700, -440, 440, 700][i % 4]! - 70, i < 4 ? -330 : 130];
    const isLit = (i * 3 + lit) % 5 === 1;
    return (
      rect(x - 12, y - 12, 174, 254, '#575278') +
      rect(x, y, 150, 230, isLit ? '#C88A5A' : '#1E2148') +
      line(`M${x + 75} ${y}v230M${x} ${y + 90}h150`, '#575278', 9)
    );
  });

/**
 * A greeting is drawn as strokes, letter by letter, so no font is needed. Any other message
 * becomes six lines of unreadable writing and a heart.
 */
const paper = (told: string) => {
  const isHello = /\bhello\b/.test(told);
  return (
    rect(-74, -96, 148, 192, '#FFF8E4', 3) +
    (isHello
      ? line(
          'M-56 -24V24M-56 0H-36M-36 -24V24M-22 -24V24M-22 -24H-6M-22 0H-8M-22 24H-6M6 -24V24H18M26 -24V24H38M58 0A10 23 0 1 1 46 0A10 23 0 1 1 58 0',
          '#2A2A4A',
          6,
        )
      : times(6, i => line(`M-52 ${-66 + i * 20}H${[52, 40, 50, 30, 48, 16][i]}`, '#6A6A8A', 6)) +
        fill('M30 84C2 62 8 40 24 44Q28 46 30 52Q32 46 36 44C52 40 58 62 30 84Z', '#E0405A'))
  );
};

/** From our own window: a lit one across the courtyard, and a sheet of paper that goes up in it. */
function letter(time: number, stage: Stage) {
  const { told } = stage;
  // The text is cut at the first lone "i", so that the one who looks on is not taken for the one
  // in the window. "a woman holds a note and i wave" leaves "a woman holds a note and ", and the
  // verb after "woman" picks the second of the pair. crown comes after the spread, so it overrides
  // what pairIn gave.
  const he = {
    ...pairIn(told.replace(/\bi\b.*/, ''))[/\b(?:woman|girl|she) (?:\w+ )?(?:tap|stick|hold|put)/.test(told) ? 1 : 0],
    crown: false,
  };
  // A loop starts with the end: the paper is up, and both stretches below are complete.
  const t = stage.isLoop ? 1 : time;
  // First the paper comes up, then, after a pause for reading, the face lifts from it.
  const [comes, looks] = [done(t, 0.06, 0.34), done(t, 0.54, 0.66)];
  // At 460 the sheet's upper edge is near 359, below the opening that ends at 250, so the clip
  // hides it until it rises.
  const y = mix(460, 126, comes);
  // A thumb that rubs along the tape, only between the paper's arrival and the middle of the look
  // up.
  const press = comes >= 1 && looks < 0.5 ? 3 * sway(time, 5) : 0;
  // How far the waving hand is raised. As soon as it is above 0 the right hand leaves the paper,
  // while the left holds on until looks reaches 0.5 and strips of tape take over.
  const hand = stage.isLoop ? 0 : looks;
  const wave = stage.isLoop ? 0 : 16 * sway(time, 4) * hand;
  // The opening of the window. Room, person and paper are clipped to it, and the pale frame is
  // stroked along the same edges, so a change here must be made there as well.
  const hole = 'M-230 -290H230V250H-230Z';
  const room =
    rect(-230, -290, 460, 540, '#FFCF86') +
    rect(-200, -250, 120, 200, '#D8905A', 4) +
    times(3, i => rect(-196 + i * 36, -160, 28, 70, ['#7A4A6A', '#3E7A7A', '#C84A3E'][i]!)) +
    shine(120, -210, 330, '#FFF6D0', 0.8) +
    place(
      facing(he, {
        shut: looks > 0.05 ? 0 : 0.3,
        isGlad: true,
        nod: (stage.isLoop ? 2 : 5) * (1 - looks) + 2 * sway(time, 1),
      }),
      {
        x: 24,
        y: -90 - 8 * looks,
        scale: 0.96,
      },
    ) +
    place(paper(told), { x: -66, y, scale: 1.05 }) +
    (comes < 1 || looks < 0.5
      ? disc(-140, y - 70, 23, he.skin, 18) + (hand > 0 ? '' : disc(10 + press, y - 74, 23, he.skin, 18))
      : line(`M-150 ${y - 104}l40 14M-20 ${y - 90}l40 -14`, '#E8D08A', 15)) +
    (hand > 0
      ? place(
          arm('M0 120L20 10', 24, -26, he, 50) +
            times(4, i => line(`M${8 + i * 11} -36l${(i - 1) * 4} -26`, he.skin, 11)),
          { x: 160, y: 110 - 60 * hand, turn: wave },
        )
      : '');
  // The wall comes first, then the clipped room, then frame and sill over its edge. The weather is
  // last, since it falls in the yard between the two houses.
  const scene =
    wall(1) +
    shine(0, 0, 620, '#FFC878', 0.55) +
    rect(-262, -322, 524, 604, '#6E678E', 4) +
    `<g clip-path="${clip(hole)}">${room}</g>` +
    line('M-230 -290H230V250H-230Z', '#F0E4D0', 18) +
    rect(-290, 262, 580, 30, '#8A82A8') +
    weather(time, told);
  // Our own window frame is added outside of seen, so it keeps its size while the view moves
  // closer to the other house.
  return (
    seen(scene, stage.isLoop ? 1.14 : mix(0.98, 1.3, done(time, 0.05, 0.8)), 0, -10) +
    // The frame that we look out of, and its curtain.
    fill('M-1300 -1300H1300V-405H-1300ZM-1300 408H1300V1300H-1300Z', '#14122A') +
    rect(-1300, 396, 2600, 14, '#3A3660') +
    edges(0.55)
  );
}

/** Two houses cut open, and the night between. */
function opposite(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  // In a loop the time goes there and back: 0 gives 0, 0.5 gives 1, and 1 gives 0 again. The two
  // come to their windows and withdraw, and the seam does not show.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // His lamp, her lamp, then both step nearer, with pauses in between. In a loop the lamps stay on
  // and only the steps remain.
  const [first, second, near] = [
    stage.isLoop ? 1 : done(t, 0.08, 0.14),
    stage.isLoop ? 1 : done(t, 0.3, 0.36),
    done(t, 0.46, 0.74),
  ];
  // Whoever is shy waves, and has both feet ready to go.
  const waves = /\bwav(?:e|es|ing)\b/.test(told);
  // Draws the left house; the right one is the same drawing flipped, so coordinates here are those
  // of the left side even for her. A lamp is on or off at 0.5, with no half light. In the dark a
  // cover of 0.9 lies over the room and leaves a faint shape. Walls are painted after the person
  // and hide what reaches below the window. Only the one on the right waves, and only if waving is
  // told; otherwise a hand goes to the pane.
  const side = (one: One, lit: number, isRight: boolean) =>
    place(
      rect(-1300, -1300, 1140, 2600, '#2A2850') +
        rect(-760, -330, 600, 640, lit > 0.5 ? '#F0AE6A' : '#1A1C40') +
        (lit > 0.5
          ? rect(-640, -230, 130, 160, isRight ? '#5A8A9A' : '#A85A4A', 4) +
            line('M-360 -330V-250', '#5A3A3A', 6) +
            fill('M-420 -200L-390 -256H-330L-300 -200Z', '#FFF2C0') +
            shine(-360, -190, 420, '#FFF0B8', 0.8)
          : '') +
        place(
          profile(one, {
            isGlad: near > 0.5,
          }) +
            (near > 0 && lit > 0.5 && waves && isRight
              ? place(
                  arm(`M0 0Q70 60 ${mix(60, 84, near)} ${mix(0, -110, near)}`, 88, mix(-10, -138, near), one, 50) +
                    times(4, i => line(`M${78 + i * 9} -146l${(i - 1) * 5} -26`, one.skin, 10)),
                  { x: 44, y: 262, turn: 9 * sway(time, 5) },
                )
              : near > 0 && lit > 0.5
                ? arm(
                    `M-30 240Q20 350 ${mix(40, 116, near)} ${mix(300, 186, near)}`,
                    mix(66, 150, near),
                    mix(282, 152, near),
                    one,
                    50,
                  )
                : ''),
          { x: mix(-400, -326, near), y: -50, scale: 0.96 },
        ) +
        (lit > 0.5 ? '' : rect(-760, -330, 600, 640, '#1A1C40', 0, { opacity: 0.9 })) +
        rect(-1300, 310, 1140, 1300, '#2A2850') +
        rect(-180, -1300, 20, 970, '#45427A') +
        rect(-180, 310, 20, 970, '#45427A') +
        rect(-176, -330, 9, 640, '#BFD8F4', 0, { opacity: 0.7 }) +
        rect(-210, 306, 74, 18, '#6A66A0') +
        (lit > 0.5 ? fill('M-160 -330L160 -420V460L-160 310Z', '#FFC878', { opacity: 0.13 }) : ''),
      { flip: isRight },
    );
  // The weather is painted before the houses, so it shows in the gap and not in the rooms. Rain
  // dulls the moon.
  const scene =
    sky(['#0E1436', '#22285A', '#454478'], -450, 300) +
    disc(0, -300, 50, WET.test(told) ? '#39406E' : '#FFF2CC') +
    many(20, 3, ({ between }) =>
      disc(between(-150, 150), between(-440, 100), 3, '#FFFFFF', undefined, { opacity: 0.7 }),
    ) +
    weather(time, told) +
    side(he, first, false) +
    side(she, second, true);
  return seen(scene, mix(0.92, 1.08, near), 0, 0) + edges(0.5);
}

/**
 * Two curves that meet half way between the ears, 120 below the lower one, so the wire hangs
 * however the heads move. Ears at (-64, -16) and (96, 10) put the lowest joint at (16, 130).
 */
const wire = (x1: number, x2: number, y1: number, y2: number) =>
  line(
    `M${x1} ${y1}Q${x1 + 8} ${y1 + 110} ${(x1 + x2) / 2} ${Math.max(y1, y2) + 120}Q${x2 - 8} ${y2 + 110} ${x2} ${y2}`,
    '#FFFFFF',
    6,
  ) +
  disc(x1, y1, 9, '#FFFFFF') +
  disc(x2, y2, 9, '#FFFFFF');

/** One song for two, or one sunset, until one of them leans on the other. */
function song(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const isBus = /\b(?:bus|train|tram|subway|metro)\b/.test(told);
  const isNight = /\b(?:night|stars?|midnight)\b/.test(told);
  // In a loop the head already rests on the shoulder. Breath and notes use time itself and so go
  // on.
  const t = stage.isLoop ? 1 : time;
  const rests = done(t, 0.3, 0.66);
  const breath = 3 * sway(time, 1);
  // Four notes a quarter of a life apart. Their scale follows half a sine wave and is about 0 at
  // both ends, which hides the jump from the top back to the start.
  const notes = times(4, i => {
    const own = (time * 2 + i / 4) % 1;
    return place(disc(0, 0, 13, '#FFF2C0', 10) + line('M11 0V-50Q30 -42 30 -24', '#FFF2C0', 6), {
      x: -60 + 40 * i + 30 * Math.sin(own * 6),
      y: -120 - 190 * own,
      scale: Math.sin(own * 3.14),
    });
  });
  if (isBus) {
    const far = (time * 2) % 1;
    const view =
      sky(isNight ? ['#141A44', '#2E2C62', '#5A4274'] : ['#8A7AC0', '#F0A080', '#FFD898'], -450, 200) +
      times(12, i => {
        // Twelve houses of 260 fill the 3120 after which they wrap. far moves them by 1040, just
        // four houses, and heights repeat every fourth one, so when far falls back from 1 to 0
        // each house takes the place of one like it.
        const x = -1400 + ((i * 260 + far * 1040) % 3120);
        return (
          rect(x, -120 - (((i % 4) * 71) % 170), 190, 800, isNight ? '#20244E' : '#9A6080') +
          times(4, j =>
            rect(x + 30 + (j % 2) * 80, -60 + Math.floor(j / 2) * 90, 40, 54, '#FFD080', 2, { opacity: 0.8 }),
          )
        );
      });
    // The street and its weather come first, then the bus around the window, then seats and heads.
    // She is painted after him, so her head lies over his shoulder. The wire's ends use the same
    // rests and breath as the heads; change one and the plugs slip from the ears. The tiny quick
    // sway in the scale is the shaking of the bus.
    return (
      seen(
        view +
          weather(time, told) +
          line('M-1300 -330H1300', '#3E5A6E', 160) +
          rect(-1300, 150, 2600, 900, '#3E5A6E') +
          rect(-26, -400, 52, 700, '#4E6E82') +
          [-190, 190]
            .map(x => rect(x - 190, 70, 380, 900, '#B84A4E', 50) + rect(x - 160, 100, 320, 900, '#CC5E5C', 40))
            .join('') +
          place(facing(he, { shut: 0.25, isGlad: true, nod: 3 * rests }), { x: -150, y: -30 + breath }) +
          place(facing(she, { shut: mix(0.1, 1, rests), isGlad: true, nod: -24 * rests }), {
            x: mix(176, 86, rests),
            y: mix(0, 56, rests) + breath,
          }) +
          wire(-64, mix(96, 22, rests), -16 + breath, mix(10, 96, rests) + breath) +
          notes,
        mix(1.02, 1.22, rests) + 0.003 * sway(time, 9),
        -10,
        20,
      ) + edges(0.5)
    );
  }
  // Decides what joins the two when seen from behind: a wire with notes, or else hands held
  // between them.
  const hears = /\b(?:ear\w+|headphones?|airpods|music|song)\b/.test(told);
  const isSea = /\b(?:beach|sea|ocean|shore)\b/.test(told);
  // A roof is assumed unless another place to sit is told. The sea is asked first for the colours
  // of the ground, so it wins over both.
  const isRoof = !/\b(?:bench|park|hill|beach|grass)\b/.test(told);
  // Sky, sun or stars, clouds, then sea or skyline, and the ground over their feet. The bench
  // comes after the two, because we look at their backs through its boards.
  const scene =
    sky(isNight ? ['#0E1238', '#2A2A68', '#5E4A8A'] : ['#5A4A9A', '#E8788A', '#FFC070', '#FFE8A8'], -450, 190) +
    (isNight
      ? starlight(70, 60, { seed: 4, time })
      : disc(170, 60 + 60 * time, 100, '#FFF4C8') + shine(170, 60 + 60 * time, 560, '#FFE0A0', 0.8)) +
    many(7, 9, ({ between }, i) =>
      disc(-900 + ((i * 280 + 60 * time) % 1900), between(-330, -100), between(90, 170), '#FFFFFF', 15, {
        opacity: isNight ? 0.1 : 0.35,
      }),
    ) +
    (isSea
      ? rect(-1300, 130, 2600, 900, isNight ? '#262A64' : '#8A5E96') +
        times(7, i =>
          rect(60 - i * 16, 146 + i * 20, 220 + i * 32 + 20 * sway(time, 1, i / 6), 6, '#FFE4B0', 3, { opacity: 0.6 }),
        )
      : times(13, i => {
          // Each block is 163 wide but stands 160 from the next, so no sky shows in between. The
          // remainder varies the heights from 130 up, the same in each frame, and one window in
          // three is lit.
          const [x, h] = [-1000 + i * 160, 130 + ((i * 71) % 170)];
          return (
            rect(x, 270 - h, 163, 900, isNight ? '#1C1E4A' : '#7A4878') +
            times(4, j =>
              (i + j) % 3 ? '' : rect(x + 30 + (j % 2) * 54, 300 - h + Math.floor(j / 2) * 54, 26, 30, '#FFD88A', 2),
            )
          );
        })) +
    rect(-1300, 300, 2600, 900, isSea ? '#B88478' : isRoof ? '#4A3460' : '#4E6A4E') +
    rect(-1300, 286, 2600, 34, isSea ? '#DCA888' : isRoof ? '#7A5A8A' : '#6E8E5A') +
    disc(0, 318, 290, '#1A1030', 20, { opacity: 0.35 }) +
    place(backOf(he, 4 * rests), { x: -108, y: 316, scale: 1.06 }) +
    place(backOf(she, -30 * rests), { x: mix(128, 92, rests), y: 318 + breath * 0.5, scale: 1, turn: -5 * rests }) +
    (hears
      ? wire(-50, mix(66, 8, rests), -24, mix(-4, 20, rests)) + notes
      : arm('M-34 150L-30 250', -12, 270, he, 42) + arm('M40 160L30 250', 10, 272, she, 38)) +
    (/\bbench\b/.test(told)
      ? rect(-340, 176, 680, 30, '#8A5A42', 8) +
        rect(-340, 224, 680, 30, '#9A684C', 8) +
        line('M-310 170V420M310 170V420', '#4A3040', 20)
      : '');
  return seen(scene, mix(1.04, 1.3, stage.isLoop ? 0.4 : time), 0, 20) + edges(0.45);
}

/** A bench under a roof, and nobody else on it. */
function bench(time: number, stage: Stage) {
  const { told } = stage;
  const isChild = /\b(?:girl|boy|child|kid)\b/.test(told);
  const coated = /\braincoat/.test(told);
  const one = oneIn(told);
  // A raincoat is yellow unless one of four colours stands right before the word; then, as without
  // a raincoat, the coat's own colour is used.
  const tone = coated && !/\b(?:red|blue|green|pink) raincoat/.test(told) ? '#F6C63A' : one.coat;
  // Evening is the rule, and only a word for daytime lifts it.
  const isNight = !/\b(?:morning|day|afternoon|noon)\b/.test(told);
  // A child swings both legs, half a beat apart. A grown person keeps the right foot still, as
  // ahead is not 0 there, and taps with the left: the lower half of the sway is cut off, so the
  // foot does not go back past its rest.
  const swing = (ahead: number) => (isChild ? 24 * sway(time, 2, ahead) : ahead ? 0 : 5 * Math.max(0, sway(time, 3)));
  // One look to one side and one to the other, back at 0 when the time is up.
  const looks = stage.isLoop ? 0 : 7 * Math.sin(time * 6.283);
  // Drawn from 0 downwards, so turn swings the leg from the edge of the seat and the boot goes
  // with it.
  const leg = (x: number, ahead: number) =>
    place(
      line('M0 0V104', '#3A4468', 36) + fill('M-24 90H24V150H48Q56 176 40 178H-24Z', coated ? '#D8483E' : '#3A2A34'),
      { x, y: 150, turn: swing(ahead) },
    );
  // The body is drawn here, so facing is told to leave out its own coat, and long hair is dropped
  // where a raincoat's hood would cover it. The hood shares the head's y and takes the same 0.6 of
  // looks, so that the two turn together. The eyes shut for a moment around the middle of the
  // scene.
  const sitter =
    leg(-40, 0) +
    leg(40, 0.5) +
    place(
      facing(
        { ...one, coat: 'none', isLong: one.isLong && !coated },
        { isGlad: isChild, nod: looks * 0.6, shut: Math.abs(time - 0.5) < 0.02 ? 1 : 0 },
      ),
      { y: -140, scale: 0.82 },
    ) +
    fill('M-44 -34Q0 0 44 -34Q112 -20 116 60L134 170H-134L-116 60Q-112 -20 -44 -34Z', tone) +
    line('M0 -10V166', '#150E28', 5, { opacity: 0.3 }) +
    times(3, i => disc(14, 24 + i * 46, 7, '#FFFFFF')) +
    line('M-94 30L-92 120L-44 144M94 30L92 120L44 144', tone, 42) +
    line('M-74 44L-66 116M74 44L66 116', '#150E28', 5, { opacity: 0.2 }) +
    disc(-26, 142, 20, one.skin, 17) +
    disc(26, 142, 20, one.skin, 17) +
    (coated
      ? place(line('M-66 108Q-112 40 -96 -30Q-78 -128 0 -130Q78 -128 96 -30Q112 40 66 108', tone, 42), {
          y: -140,
          scale: 0.86,
          turn: looks * 0.6,
        })
      : '');
  // The weather is clipped to both sides of the shelter and stays off the bench; rain is added to
  // the text unless snow is told, so something falls there either way. Drips run from the roof's
  // edge but skip numbers 5 to 10, from -200 to 200, where the sitter is. The clock's long hand
  // moves in steps of 6 degrees, one minute each. Two front boards leave a gap from -130 to 90 for
  // the sitter's legs.
  const scene =
    sky(isNight ? ['#1C2850', '#3E5078', '#6A7A94'] : ['#8A9CB0', '#B8C4CC', '#C8D0CC'], -450, 250) +
    times(9, i => disc(-960 + i * 240, 170, 180, i % 2 ? '#2E4A56' : '#3A5862', 230)) +
    rect(-480, -330, 960, 640, '#7A4E3A') +
    times(13, i => line(`M${-470 + i * 78} -330V310`, '#64402F', 6)) +
    rect(-420, -180, 200, 260, '#FFD98E', 4) +
    line('M-320 -180V80M-420 -60H-220', '#4E3226', 14) +
    shine(-320, -60, 420, '#FFD98E', 0.55) +
    disc(330, -140, 82, '#4E3226') +
    disc(330, -140, 68, '#FFF6E0') +
    times(12, i => place(line('M0 -58V-48', '#3A2A2A', 5), { x: 330, y: -140, turn: i * 30 })) +
    place(line('M0 0V-34', '#2A1E2A', 9), { x: 330, y: -140, turn: 220 }) +
    place(line('M0 8V-50', '#2A1E2A', 6), {
      x: 330,
      y: -140,
      turn: stage.isLoop ? 60 : 60 + Math.floor(time * 4) * 6,
    }) +
    rect(-1300, 300, 2600, 900, '#5E6478') +
    rect(-1300, 300, 2600, 16, '#8A90A4') +
    splashes(time, 18, 350, 440) +
    disc(0, 350, 330, '#1A1830', 22, { opacity: 0.35 }) +
    rect(-300, 60, 600, 26, '#A86E48', 6) +
    rect(-300, 110, 600, 26, '#A86E48', 6) +
    place(sitter, { x: -20, y: 12 }) +
    rect(-320, 168, 190, 28, '#C08458', 6) +
    rect(90, 168, 230, 28, '#C08458', 6) +
    line('M-270 190V350M270 190V350', '#4A3028', 20) +
    (/\bsuitcase|\bbag\b|\bluggage/.test(told)
      ? place(rect(-70, -110, 140, 110, '#A8643A', 10) + line('M-26 -110v-26H26v26', '#6A3A22', 10), { x: 200, y: 352 })
      : '') +
    `<g clip-path="${clip('M-1300 -1300H-520V1300H-1300ZM520 -1300H1300V1300H520Z')}">${weather(time, `${told} ${SNOW.test(told) ? '' : 'rain'}`)}</g>` +
    // The roof keeps it off, but for what runs from its edge.
    fill('M-620 -330L-520 -460H520L620 -330Z', '#3E2A3A') +
    rect(-630, -336, 1260, 24, '#5A3E4A') +
    times(16, i =>
      i > 4 && i < 11
        ? ''
        : disc(-600 + i * 80, -310 + 700 * ((time * 3 + i * 0.37) % 1), 5, '#E4F0FF', 15, { opacity: 0.8 }),
    ) +
    rect(-510, -330, 26, 660, '#4E3226') +
    rect(484, -330, 26, 660, '#4E3226');
  // The view closes in slowly and drifts a little; a loop multiplies the drift by 0 and keeps one
  // scale.
  return (
    seen(
      scene,
      stage.isLoop ? 1.06 : mix(0.92, 1.24, done(time, 0, 1)),
      mix(0, -14, time * Number(!stage.isLoop)),
      24,
    ) + edges(0.5)
  );
}

/** A train that leaves, and a handkerchief. */
function farewell(time: number, stage: Stage) {
  const { told } = stage;
  const one = oneIn(told);
  // How far the train has gone. It stands until 0.16, and the power of 1.6 makes it start slowly:
  // half way through the stretch it has covered about 0.33 of 2500, or 825.
  const away = stage.isLoop ? 0 : done(time, 0.16, 1) ** 1.6 * 2500;
  // Puts caps and uniforms on those at the windows.
  const isWar = /\bsoldiers?|\bwar\b|\barmy/.test(told);
  // One carriage from its left end at 0, with five windows. n shifts which stay empty: in the
  // first carriage it is the third window, in the second one the second and the fifth. The wheels
  // turn one degree for each unit travelled. With a radius of 56 they measure about 352 around,
  // close to 360, so they roll with hardly any slip; the minus sign suits a train that goes left.
  const carriage = (n: number) =>
    rect(0, -310, 1180, 470, '#7A2E3A', 18) +
    rect(0, -326, 1180, 36, '#4A2230', 14) +
    rect(0, 40, 1180, 18, '#E0B060') +
    times(5, i =>
      place(
        rect(0, -240, 180, 200, '#FFE0A0', 8) +
          ((i + n) % 3 < 2
            ? place(
                disc(0, -60, 36, '#D89A78') +
                  (isWar
                    ? fill('M-42 -70Q-36 -112 0 -112Q36 -112 42 -70L56 -64H-44Z', '#6A6E4E')
                    : fill('M-38 -58Q-38 -102 0 -102Q38 -102 38 -58Q0 -80 -38 -58Z', '#3A2A34')) +
                  fill('M-58 60Q-54 -22 0 -24Q54 -22 58 60Z', isWar ? '#7A7E58' : ['#3A5A84', '#5A7A5A'][i % 2]!) +
                  disc(-12, -58, 4, '#221A28') +
                  disc(12, -58, 4, '#221A28') +
                  line('M-10 -42Q0 -34 10 -42', '#8A3A40', 4) +
                  place(line('M0 0V-70', isWar ? '#7A7E58' : '#3A5A84', 22) + disc(0, -84, 13, '#D89A78'), {
                    x: 52,
                    y: 20,
                    turn: 14 + 22 * sway(time, 4, i / 5),
                  }),
                { x: 84, y: -98 },
              )
            : '') +
          line('M0 -240H180V-40H0Z', '#4A2230', 12),
        { x: 50 + i * 225 },
      ),
    ) +
    times(
      4,
      i =>
        disc([150, 290, 890, 1030][i]!, 186, 56, '#2A2434') +
        place(line('M-40 0H40M0 -40V40', '#6A6278', 8), { x: [150, 290, 890, 1030][i]!, y: 186, turn: -away }),
    );
  const wave = 26 * sway(time, 4);
  // Carriages are 1180 long and stand 1220 apart, which leaves 40 for the gap. The last one ends
  // at 2120, so after 2500 the tail has passed the middle and open track is left behind it. The
  // one who stays is painted last, from behind and large, with the cloth fixed to the raised arm
  // so that it swings with it.
  const scene =
    sky(['#7A8AB0', '#D8B8A8', '#F4DCB8'], -450, 200) +
    times(9, i => disc(-1000 + i * 260, 190, 200, i % 2 ? '#7A8E86' : '#8A9C8E', 130)) +
    rect(-1300, 200, 2600, 60, '#5E5664') +
    times(3, i => place(carriage(i), { x: -1500 + i * 1220 - away, y: 10 })) +
    many(16, 5, ({ between, next }) => {
      // Each puff lives twice between time 0 and 1. It grows from 40 to 140 while it rises and
      // thins out to nothing, so its return to the start is not seen.
      const own = (next() + time * 2) % 1;
      return disc(between(-900, 900) + 140 * own, 180 - 420 * own, 40 + 100 * own, '#F4F0F0', undefined, {
        opacity: 0.2 * (1 - own),
      });
    }) +
    rect(-1300, 262, 2600, 900, '#A8927E') +
    rect(-1300, 262, 2600, 18, '#F0E4C8') +
    weather(time, told) +
    place(
      place(backOf(one, -5, true), { scale: 1.25 }) +
        place(
          line('M0 0L24 -210', one.coat, 58) +
            disc(28, -244, 25, one.skin) +
            place(
              fill(
                `M0 0Q50 ${-40 + wave} 104 ${-10 - wave}Q120 40 ${96 + wave * 0.4} 84Q50 ${60 + wave} 0 0Z`,
                '#FFFFFF',
              ) + line(`M10 4Q56 ${10 + wave} 92 20`, '#C8D0E0', 5),
              { x: 30, y: -258, turn: wave },
            ),
          { x: 108, y: -262, turn: 12 + wave * 0.7 },
        ),
      { x: -130, y: 390, scale: 0.98 },
    );
  return seen(scene, mix(1, 1.14, time), mix(0, -50, time), 0) + edges(0.5);
}

/** There is room for two under it, if they go near enough. */
function umbrella(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const t = stage.isLoop ? 1 : time;
  // The umbrella moves over and the two draw together; only after that do they begin to walk.
  const over = done(t, 0.16, 0.44);
  const walks = stage.isLoop ? 1 : done(t, 0.5, 0.6);
  // The lift of a step. She takes it as it is and he takes 7 * walks less it, so one is up while
  // the other is down. Before they walk both are 0.
  const step = 7 * Math.abs(sway(time, 4)) * walks;
  // Only a colour right before "umbrella" counts. The six in the pattern are the keys of the table
  // below and red stands in for none, so the lookup finds a tone; a new colour needs an entry in
  // both places.
  const top = /\b(red|blue|green|yellow|black|pink) umbrella/.exec(told)?.[1];
  const tone = {
    red: '#D83E48',
    blue: '#3E74B8',
    green: '#3E8A62',
    yellow: '#F2C23E',
    black: '#2E2A3E',
    pink: '#EE8AAA',
  }[top ?? 'red']!;
  // The umbrella's middle, from over him alone to between the two. Canopy and upper end of the
  // stick share it, so they stay joined.
  const x = mix(-250, 0, over);
  const scene =
    sky(['#141A42', '#2E3068', '#66507E'], -450, 150) +
    times(10, i => {
      const side = i % 2 ? 1 : -1;
      // Where a house is on its way towards us. It stays put until walks leaves 0, then advances
      // by up to a fifth of the way.
      const own = (i / 10 + (time * walks) / 5) % 1;
      // Squared, so houses far off creep and near ones rush past: 0.3 at the start, 0.8 half way
      // and up to 2.3 at the end. It sets both the distance from the middle and the size, which
      // makes the street seem deep.
      const near = 0.3 + own * own * 2;
      return place(
        rect(0, -420, 300, 620, i % 4 < 2 ? '#262A58' : '#30305E') +
          times(6, j =>
            rect(30 + (j % 3) * 88, -350 + Math.floor(j / 3) * 150, 54, 84, (i + j) % 3 ? '#FFC878' : '#1A1C44', 3),
          ),
        { x: side * 330 * near, y: 120, scale: near * 0.9, flip: side < 0 },
      );
    }) +
    fill('M-160 150H160L1500 900H-1500Z', '#343668') +
    times(9, i =>
      rect(-150 - i * 34, 180 + i * 30, 300 + i * 68, 8, '#FFC878', 4, { opacity: 0.22 + 0.1 * sway(time, 3, i / 5) }),
    ) +
    shine(0, 90, 500, '#FFCE8A', 0.6) +
    falling(190, 4, time, { long: 64 }) +
    place(backOf(she, -9 * over, true), {
      x: mix(180, 106, over),
      y: 340 - step,
      scale: 1.08,
    }) +
    place(backOf(he, 4 * over, true), {
      x: mix(-220, -106, over),
      y: 330 - (7 * walks - step),
      scale: 1.16,
    }) +
    line(`M${mix(-130, 0, over)} 190L${x} -330`, '#E0D0B8', 13) +
    arm(`M${mix(-150, -50, over)} 130L${mix(-120, 0, over)} 90`, mix(-118, 2, over), 70, he, 50) +
    place(
      fill(
        'M-360 20Q-330 -190 0 -210Q330 -190 360 20Q300 -24 240 16Q180 -24 120 16Q60 -24 0 16Q-60 -24 -120 16Q-180 -24 -240 16Q-300 -24 -360 20Z',
        tone,
      ) +
        fill('M120 16Q110 -150 0 -210Q330 -190 360 20Q300 -24 240 16Q180 -24 120 16Z', '#150E28', { opacity: 0.18 }) +
        line('M-120 16Q-110 -150 0 -210Q110 -150 120 16M0 -210V-236', '#150E28', 6, { opacity: 0.4 }) +
        times(9, i => {
          // Drops that spring off the cloth, five times each. The sine follows the curve of the
          // canopy, from -110 at the rims to -180 over the middle, and each drop shrinks to 0 as
          // it rises.
          const own = (time * 5 + i * 0.31) % 1;
          return disc(-300 + i * 75, -110 - 70 * Math.sin((i / 8) * 3.14) - 40 * own, 7 * (1 - own), '#FFFFFF');
        }),
      { x, y: -190, turn: mix(-7, 0, over) + sway(time, 2) },
    );
  return seen(scene, mix(0.94, 1.08, time), 0, 0) + edges(0.5);
}

/**
 * Words for people, shared by the shows of each entry below.
 */
const WHO = `${ANYBODY} human neighbour neighbor sister brother`;
const LOOK = `${WORN} life repeat forever first small weather rain snow night evening`;

/**
 * song serves two entries: one for shared music, where the words bring in the wire, and together,
 * whose unless keeps out earphones and headphones and which mostly ends with held hands. The draw
 * functions test told again for details such as snow, a bench or a suitcase, so a word added to
 * shows alone changes nothing in the picture.
 */
export const waiting = {
  letter: {
    tells: [
      /\bwindows?\b|\bglass\b/,
      /\b(?:letter|paper|note|sign|message)\b/,
      /\b(?:courtyard|opposite|across|other side|neighbou?r|window to window)\b/,
    ],
    unless: /\b(?:shop|train|car|bus|ghost|dies|kill\w*|robot|cat|dog|blood|burn\w*|throws?)\b/,
    shows: `${WHO} ${LOOK} window glass letter paper note sign message hello say tape stick hold put up courtyard opposite across side neighbour look see wave light lit house building write handwritten big jump inside`,
    draw: letter,
  },
  opposite: {
    tells: [/\bwindows\b/, /\b(?:opposite|facing|across|each other|courtyard)\b/],
    unless: /\b(?:letter|paper|note|sign|train|car|bus|cat|dog|ghost|murder\w*|gun|three|dance\w*|paper plane)\b/,
    shows: `${WHO} ${LOOK} window glass opposite face courtyard across street house building light lamp go turn switch put touch press look see silent both stand same time wave shy`,
    draw: opposite,
  },
  song: {
    tells: [
      /\b(?:earphones?|headphones?|earbuds?|earpods|airpods|music|song)\b|\bfalls? asleep (?:on|against)\b/,
      /\b(?:shar\w+|shoulder|one pair|together)\b/,
    ],
    unless: /\b(?:three|robot|dog|cat|dragon|car|plane|classroom|library|bed|beach|boat|parrot|baby)\b/,
    shows: `${WHO} ${LOOK} earphone headphone earbud drop music song share listen hear fall asleep sleep rest lean lay put sit roof rooftop school bus train tram seat sunset dusk star city skyline bench park pair same one ride home way back`,
    draw: song,
  },
  together: {
    tells: [
      /\b(?:hold(?:s|ing)? hands|sunset|sunrise|stars|watch\w* the (?:sun|sea|city))\b/,
      /\b(?:bench|roof\w*|beach|hill|sit|sits|sitting)\b/,
      /\b(?:two|couple|together|they)\b/,
    ],
    unless:
      /\b(?:walk\w*|run\w*|danc\w*|kiss\w*|propos\w*|ear\w+|headphones?|dog|cat|robots?|dragons?|horses?|car|boat|cinema|three|moon|mars|aliens?|fight\w*|eat\w*|guitar|campfire|shooting|cowboys?)\b/,
    shows: `${WHO} ${LOOK} hold sit watch look roof rooftop school bench park hill grass beach sea ocean shore sunset sunrise sun star sky city skyline together lean rest put side quiet talk set go down`,
    draw: song,
  },
  bench: {
    tells: [
      /\b(?:station|platform|bus stop|swing\w* (?:her|his|their) (?:legs|feet)|wait\w* for (?:an?|the|her|his) (?:train|bus))\b/,
      /\b(?:wait\w*|bench|alone|sit\w*|swing\w*)\b/,
      /\b(?:girl|boy|woman|man|child|kid|lady|somebody|someone|she|he)\b/,
    ],
    unless:
      /\b(?:space|police|underwater|two|they|friends|couple|gives?|train (?:comes|arrives|door|leaves|is leaving)|hug\w*|kiss\w*|soldiers?|wav\w+|dog|cat|robot|ghost|meets?|umbrella|box|radio|power|petrol|gas|old (?:man|woman|lady)|get off|recogni\w*|monster|fire)\b/,
    shows: `${WHO} ${LOOK} station railway platform stop bus train bench wait sit swing leg foot boot alone lonely clock wooden wood town country suitcase bag luggage roof puddle drop fall outside nobody dusk yellow`,
    draw: bench,
  },
  farewell: {
    tells: [
      /\b(?:train|(?:railway|railroad) station|platform|station)\b/,
      /\b(?:wav(?:e|es|ing)|handkerchief|good-?bye|farewell|says? bye)\b/,
    ],
    unless:
      /\b(?:space|police|gas|petrol|bus|sea|big wave|ship|robots?|kiss\w*|hug\w*|runs? after|running|jump\w*|dog|cat|toy|roof|driver|ghost|from the train|out of the (?:train )?window)\b/,
    shows: `${WHO} ${LOOK} train railway platform station wave handkerchief goodbye farewell say leave depart go pull still soldier war world full steam smoke grandmother mother window carriage stand watch white cry tear away war young`,
    draw: farewell,
  },
  umbrella: {
    tells: [
      /\bumbrella\b/,
      /\b(?:shar(?:e|es|ing)|together|under (?:one|an|the same|a)|over (?:her|him)|couple|two)\b/,
    ],
    unless:
      /\b(?:station|dog|cat|robot|king|three|fly\w*|wind|beach|child|kiss\w*|without|bows?|breaks?|old man|fight\w*)\b/,
    shows: `${WHO} ${LOOK} umbrella share walk hold stand together under over street city puddle wet lamp light home school way one same close pour shy lantern red`,
    draw: umbrella,
  },
} satisfies Record<string, Tableau>;
