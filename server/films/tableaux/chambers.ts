/*
 * Draws six indoor scenes as SVG strings from a time and a stage. Each function reads the told
 * words for props and people, turns time into a few progress values, and joins shapes with `+`, so
 * whatever comes later in the string lies on top. Most scenes play straight through, or use whole
 * cycles or a held pose when `stage.isLoop` is set. The finished scene passes through `seen` for
 * zoom and drift, and `edges` is added last. `chambers` ties each drawing function to the patterns
 * and vocabulary that belong to it.
 */
import { place } from '../../../assets/src/lib/svg';
import { head as beastHead, beastIn, paw } from './beasts';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sway, times } from './kit';
import { arm, type One, pairIn, profile } from './pair';
import { falling } from './rain';
import { candle } from './things';
import { visage } from './visage';
import { standing, strides } from './whole';
import { ANYBODY, WORN } from './words';

/** Rooms in which one thing moves. */

/** It was never an accident. */
function glassDrops(time: number, stage: Stage) {
  const { told } = stage;
  // Where the words name no single cat, one is put in front of them, so `beastIn` has an animal to
  // find and still gets the rest of the text for its looks.
  const looks = beastIn(/\b(?:cat|kitten|kitty)\b/.test(told) ? told : `cat ${told}`);
  const isMug = /\b(?:mug|cup|coffee|tea)\b/.test(told);
  const isVase = /\b(?:vase|flowers?|plant)\b/.test(told);
  // The loop swings between 0 and 0.4 and back, short of the fall at 0.6 and the smash at 0.78, so
  // the glass is pushed and drawn back without ever breaking.
  const t = stage.isLoop ? 0.2 + 0.2 * sway(time, 1, -0.25) : time;
  // A little, and a look; a little more, and a look.
  const push = 0.34 * done(t, 0.12, 0.2) + 0.33 * done(t, 0.32, 0.4) + 0.33 * done(t, 0.52, 0.6);
  // Zero until 0.6 and 1 at 0.78, the moment the smash begins. Squared in the height, it makes the
  // glass speed up: halfway, at t = 0.69, it has moved 75 sideways and 75 down; at the end it
  // stands 150 to the side, at x = 480, where the shards start.
  const fall = Math.max(0, (t - 0.6) / 0.18);
  // The three pushes add up to 1, so the glass goes from 120 to 330. After the second, push is
  // 0.67 and x about 261. The table ends at 350, so at 330 the base already reaches over the edge.
  const x = mix(120, 330, push);
  // From here the shards replace the glass, and the cat looks glad and half shuts its eyes, with
  // one quick blink about 0.88.
  const smash = t > 0.78;
  // All three vessels stand with their base at y = 0. Placed at 214, the height of the table top,
  // they rest on it and tip about their foot.
  const glass = isVase
    ? fill('M-40 -130Q-14 -90 -52 -40Q-60 0 -34 0H34Q60 0 52 -40Q14 -90 40 -130Z', '#5A9AC8') +
      times(
        3,
        i =>
          line(`M0 -120Q${-30 + i * 30} -170 ${-44 + i * 44} -200`, '#3E7A52', 8) +
          disc(-44 + i * 44, -206, 22, ['#F08AA8', '#F4C83A', '#FFFFFF'][i]!),
      )
    : isMug
      ? rect(-46, -110, 92, 110, '#E8503A', 12) +
        line('M46 -84q40 0 34 30q-8 24 -34 22', '#E8503A', 14) +
        disc(0, -110, 46, '#F8E8DC', 9) +
        disc(0, -109, 38, '#5A3424', 6)
      : fill('M-44 -150H44L34 0H-34Z', '#DCF0FA', { opacity: 0.6 }) +
        fill('M-39 -90H39L33 -4H-33Z', '#7AC4EC', { opacity: 0.75 }) +
        line('M-44 -150L-34 0H34L44 -150', '#FFFFFF', 6) +
        line('M-26 -130L-20 -30', '#FFFFFF', 8, { opacity: 0.8 });
  // Tipping starts at 0.58, just before the last push ends, and the 38 degrees stay while the fall
  // adds up to 150 more.
  const tilt = 38 * done(t, 0.58, 0.64);
  // The cat is drawn before the table, which hides its lower half, while the foreleg and paw come
  // after it and so lie on top. Its gaze turns from the glass to the viewer in the gaps between
  // pushes, 0.2 to 0.32 and 0.4 to 0.52, and again after 0.62. These numbers must move together
  // with those of `push`.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#8AB0A8') +
    rect(-480, -420, 420, 380, '#F4ECDC', 8) +
    rect(-456, -396, 372, 332, '#BFE4F4') +
    line('M-270 -396V-64M-456 -230H-84', '#F4ECDC', 14) +
    shine(-270, -230, 520, '#FFF8DC', 0.6) +
    rect(200, -330, 220, 170, '#F4ECDC', 5) +
    rect(-1300, 330, 2600, 1200, '#C8A078') +
    rect(-1300, 322, 2600, 14, '#F4ECDC') +
    fill('M216 -176V-230L280 -290L330 -240L360 -262L404 -220V-176Z', '#E8A05A') +
    place(
      fill('M-150 420Q-190 140 -110 60H110Q190 140 150 420Z', looks.tone) +
        disc(0, 220, 76, looks.pale, 110) +
        place(
          beastHead(looks, {
            gaze:
              push > 0 && (t < 0.12 || (t > 0.2 && t < 0.32) || (t > 0.4 && t < 0.52) || t > 0.62)
                ? [0, 0]
                : [0.9, 0.5],
            lids: smash ? (Math.abs(t - 0.88) < 0.02 ? 0.1 : 0.62) : 0.72,
            isGlad: smash,
          }),
          { y: -10, turn: 3 * sway(time, 1) },
        ),
    ) +
    rect(-1300, 214, 1650, 46, '#C88A5A') +
    rect(-1300, 258, 1650, 900, '#A86E46') +
    rect(350, 214, 18, 60, '#8A5636') +
    line(`M56 196Q${mix(90, 190, push)} 120 ${x - 60} 172`, looks.tone, 54) +
    place(paw(looks), { x: x - 62, y: 170, turn: -50, scale: 0.9 }) +
    (smash
      ? many(26, 5, ({ between }, i) => {
          const own = done(t, 0.78, 0.98);
          // The sine is near zero at both ends of `own`, so each shard leaves the floor at y =
          // 376, rises by its own height and comes down to the same level, up to 250 to either
          // side of 480.
          return place(fill('M-13 8L0 -16L14 10Z', isMug ? '#E8503A' : isVase ? '#5A9AC8' : '#E4F4FC'), {
            x: 480 + between(-250, 250) * own,
            y: 376 - between(40, 260) * Math.sin(own * 3.14),
            turn: i * 70 + 400 * own,
            scale: between(0.6, 1.4),
          });
        }) +
        times(9, i =>
          place(line('M40 0H110', '#FFFFFF', 9, { opacity: 1 - done(t, 0.8, 0.9) }), {
            x: 480,
            y: 376,
            turn: 180 + i * 22,
          }),
        )
      : place(glass, { x: x + 150 * Math.min(1, fall), y: 214 + 300 * fall * fall, turn: tilt + 150 * fall }));
  // The jolt begins with the smash and fades out by 0.86. `edges` stays outside the moved group,
  // so the border holds still while the room shakes.
  return (
    place(seen(scene, mix(1, 1.14, t), mix(30, 60, t), mix(0, 0, t)), {
      y: smash ? 8 * Math.sin(time * 200) * (1 - done(t, 0.78, 0.86)) : 0,
    }) + edges(0.4)
  );
}

/** Six generations have hung there, and one of them is curious. */
function eyesFollow(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const isLady = /\b(?:lady|woman|countess|queen|girl|grandmother) in|\b(?:old lady|countess)\b/.test(told);
  // Overrides follow the spread, so the sitter's hair, skin and missing crown are fixed whatever
  // `pairIn` read from the words.
  const sitter: One = {
    ...(isLady ? woman : man),
    crown: false,
    hair: '#8A8490',
    skin: '#D8B49A',
    isLong: isLady,
    isMan: !isLady,
  };
  // A man carries the candle only when a male word appears and no female one does: "butler" gives
  // a man, "the maid and the boy" a woman.
  const maid: One = {
    ...woman,
    isMan: /\b(?:butler|man|boy|he)\b/.test(told) && !/\b(?:maid|she|woman|girl)\b/.test(told),
    isLong: false,
    hasBun: true,
    coat: '#2A2A3E',
  };
  const t = stage.isLoop ? 0.5 + 0.5 * sway(time, 1, -0.25) : time;
  const x = mix(-760, 760, t);
  // The portrait hangs at x = 0, so the walker's own x serves as the direction of the look. At x =
  // 165 the eyes are halfway over, and beyond 330 on either side they stay at their limit.
  const gaze = Math.max(-1, Math.min(1, x / 330));
  // Drives the ending rather than the walk: x and the strides go on while the portrait's smile
  // climbs from -0.3 to 0.6 and the walker's head goes back with an open mouth. In a loop it stays
  // 0, as the walk there only goes to and fro.
  const stops = !stage.isLoop && t > 0.86 ? done(t, 0.86, 0.94) : 0;
  // Put in before the picture frame, this glow lights the wall and leaves the painting over it. A
  // second, smaller glow is added near the end of the scene.
  const light = shine(x + 60, 40, 520, '#FFB45A', 0.75);
  // The picture is layered from the wall outwards: frame, sitter, then a lower bar that covers the
  // bottom of the sitter. A dark veil goes over everything, walker included, and the last glow
  // lies above it so that the candlelight is not dulled. That glow sits at x + 100, close to the
  // raised hand.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3A2434') +
    times(17, i => rect(-1300 + i * 160, -1300, 60, 2600, '#44293C')) +
    [-620, 620]
      .map(
        (fx, i) =>
          rect(fx - 130, -330, 260, 320, '#6A4A2A', 6) +
          rect(fx - 106, -306, 212, 272, '#2E2430') +
          disc(fx, -200, 46, '#8A7060', 56) +
          fill(
            `M${fx - 80} -34Q${fx - 80} -130 ${fx} -136Q${fx + 80} -130 ${fx + 80} -34Z`,
            ['#4A3A4E', '#3A4A4E'][i]!,
          ),
      )
      .join('') +
    light +
    rect(-290, -452, 580, 640, '#B8863E', 10) +
    rect(-266, -428, 532, 592, '#8A5E26', 6) +
    rect(-236, -398, 472, 532, '#2A3A3E') +
    `<g>${place(fill('M-230 620Q-210 250 -70 190H70Q210 250 230 620Z', '#5A2030') + fill('M-60 200L0 330L60 200Z', '#E8DCC8') + visage(sitter, { gaze: [gaze, 0.25], lids: stops > 0.5 ? 1 : 0.86, smile: -0.3 + 0.9 * stops, brow: 0.3, isOld: true, iris: '#C8A83A' }), { y: -170, scale: 0.94 })}</g>` +
    rect(-290, 134, 580, 54, '#B8863E', 10) +
    rect(-1300, 188, 2600, 900, '#2E1C2A') +
    rect(-110, 146, 220, 28, '#E8C878', 4) +
    rect(-1300, 184, 2600, 16, '#5A3A4A') +
    // The stairs go on below the frame, and so does she.
    times(14, i => rect(-1300 + i * 190, 400 - 0 * i, 188, 900, i % 2 ? '#4A2E3E' : '#523446')) +
    standing(
      maid,
      {
        garb: maid.isMan ? 'suit' : 'dress',
        feet: strides(t * 7, 60),
        nod: stops > 0.3 ? -14 * stops : 3,
        gape: stops * 0.8,
        brow: -stops,
        hands: [undefined, [150, -640]],
        holds: [undefined, place(candle(time), { y: -8, scale: 0.5 })],
      },
      { x, y: 640 - 7 * Math.abs(Math.sin(t * 44)), scale: 0.82 },
    ) +
    rect(-1300, -1300, 2600, 2600, '#0E0818', 0, { opacity: 0.2 }) +
    shine(x + 100, 120, 330, '#FFC878', 0.4);
  return seen(scene, mix(1, 1.12, t), 0, mix(0, -50, t)) + edges(0.75);
}

/** The wind has read it, too, and wants to know how it ends. */
function openBook(time: number, stage: Stage) {
  const { told } = stage;
  const isMagic = /\b(?:magic\w*|glow\w*|spell|sparkl\w*|stars)\b/.test(told);
  const hasRain = /\brain\w*/.test(told);
  // Gives one leaf at a stage of its turn. Its printed lines fade with the cosine, so they vanish
  // while the leaf stands on edge and return as it lies down.
  const page = (turn: number, i: number) => {
    // From 0, on the right, to 1.
    const a = turn * 3.14;
    // The free edge runs along a half ellipse: 330 to the right at the start, about 210 up at the
    // middle, 330 to the left at the end. At a quarter, x is about 233 and the lift about 148.
    const [x, up] = [330 * Math.cos(a), 210 * Math.sin(a)];
    // Both ends of the outline return to x = 0, which keeps the leaf fixed to the spine while its
    // outer edge moves.
    return (
      fill(
        `M0 0Q${x * 0.5} ${-up * 1.3 - 30} ${x} ${-up - 10}L${x * 1.06} ${150 - up * 0.8}Q${x * 0.5} ${120 - up * 1.2} 0 170Z`,
        i % 2 ? '#FBF2DC' : '#F4E8CC',
      ) +
      times(5, k =>
        line(
          `M${x * 0.16} ${20 + k * 26 - up * 0.3}Q${x * 0.5} ${6 + k * 26 - up * 1.16} ${x * 0.86} ${8 + k * 24 - up * 0.92}`,
          '#8A7A6A',
          4,
          { opacity: 0.5 * Math.abs(Math.cos(a)) },
        ),
      )
    );
  };
  // Three leaves follow one another a third of a turn apart, and each turns twice as time goes
  // from 0 to 1. Two being a whole number, the last moment matches the first. The spine line and
  // ribbon come after the leaves to cover their inner edges.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E1E2E') +
    times(
      7,
      i =>
        rect(-900 + i * 270, -420, 250, 470, i % 2 ? '#3E2834' : '#442C38') +
        times(9, k =>
          rect(
            -888 + i * 270 + k * 26,
            -130 - ((i * 7 + k * 5) % 5) * 9,
            22,
            170 + ((i * 7 + k * 5) % 5) * 9,
            ['#7A3A3E', '#3A5A5E', '#8A6A3A', '#5A4A70'][(i + k) % 4]!,
            2,
            { opacity: 0.6 },
          ),
        ),
    ) +
    rect(-60, -430, 330, 400, '#4A3240', 6) +
    rect(-40, -410, 290, 360, '#1A2450') +
    disc(170, -320, 40, '#F4ECD0') +
    line('M105 -410V-50M-40 -230H250', '#4A3240', 14) +
    (hasRain ? `<g opacity="0.5">${falling(40, 4, time)}</g>` : '') +
    shine(-300, 40, 760, '#FFB45A', 0.5 + 0.05 * sway(time, 5)) +
    rect(-1300, 130, 2600, 1300, '#6E4430') +
    rect(-1300, 124, 2600, 16, '#9A6444') +
    times(5, i => line(`M-1300 ${190 + i * 70}Q0 ${180 + i * 70} 1300 ${196 + i * 70}`, '#5E3828', 7)) +
    disc(70, 380, 430, '#1E1018', 46, { opacity: 0.45 }) +
    place(
      fill('M-372 176Q-200 130 0 186Q200 130 372 176L392 196Q200 156 0 214Q-200 156 -392 196Z', '#7A2A34') +
        fill('M-352 0Q-180 -50 0 4V176Q-180 122 -366 168Z', '#F8EED6') +
        fill('M352 0Q180 -50 0 4V176Q180 122 366 168Z', '#FFF6E2') +
        times(6, k =>
          line(
            `M-320 ${18 + k * 24}Q-170 ${-18 + k * 24} -26 ${28 + k * 24}M320 ${18 + k * 24}Q170 ${-18 + k * 24} 26 ${28 + k * 24}`,
            '#8A7A6A',
            5,
            { opacity: 0.55 },
          ),
        ) +
        times(3, i => page((time * 2 + i / 3) % 1, i)) +
        line('M0 4V176', '#C8B48E', 7) +
        fill('M18 -2L30 260L44 232L58 256L42 -8Z', '#C83A4A'),
      { x: 70, y: 190, scale: 1.06 },
    ) +
    place(candle(time), { x: -400, y: 330, scale: 1.5 }) +
    many(isMagic ? 50 : 22, 4, ({ between, next }) => {
      // Each mote has its own start and wraps from 1 to 0. Its opacity is a sine that is near zero
      // at both ends, so the jump from the top back to the bottom goes unseen.
      const own = (next() + time) % 1;
      return disc(
        70 + between(-260, 260) + 30 * Math.sin(own * 6.283 * 2),
        300 - 560 * own,
        between(3, isMagic ? 9 : 5),
        isMagic ? '#FFE98A' : '#FFD8A0',
        undefined,
        { opacity: 0.8 * Math.sin(own * 3.14) },
      );
    });
  // A loop keeps one zoom, since a growing one would jump back at the seam.
  return seen(scene, stage.isLoop ? 1.06 : mix(1, 1.16, time), 0, 20) + edges(0.65);
}

/** Side two is better. */
function vinyl(time: number, stage: Stage) {
  const { told } = stage;
  // Takes the first of these colours found anywhere in the words, not just beside "label" or
  // "record".
  const label = /\b(red|blue|green|yellow|pink|orange|purple)\b/.exec(told)?.[1];
  // The keys must cover the words in the pattern above. The `!` silences the type check, so a
  // colour added there alone would leave the label with an undefined tone.
  const tone = {
    red: '#D8404A',
    blue: '#3E74C0',
    green: '#3E8A62',
    yellow: '#F0B83A',
    pink: '#EE8AAA',
    orange: '#E8843A',
    purple: '#7A5AB0',
  }[label ?? 'orange']!;
  // Five whole turns, 1800 degrees at time 1, bring the label back to where it began.
  const turn = time * 360 * 5;
  // Only the marks on the label are turned. The grooves are plain circles, on which turning would
  // not show, and the two wedges of light sit outside the turned group and merely waver by two
  // degrees.
  const disk =
    disc(0, 0, 330, '#16141C') +
    times(9, i =>
      disc(0, 0, 312 - i * 22, 'none', undefined, { stroke: i % 3 ? '#24222E' : '#34323F', strokeWidth: 5 }),
    ) +
    disc(0, 0, 112, tone) +
    place(
      line('M-70 -30H70M-54 -54H54', '#FFF4DC', 10) + disc(50, 44, 13, '#FFF4DC') + line('M-64 40H10', '#FFF4DC', 8),
      { turn },
    ) +
    disc(0, 0, 13, '#E8E0D0') +
    // The light stays where it is.
    [20, 200]
      .map(a =>
        place(fill('M0 0L330 -46A334 334 0 0 1 330 46Z', '#FFFFFF', { opacity: 0.11 }), {
          turn: a + 2 * sway(time, 5),
        }),
      )
      .join('');
  // The arm is drawn after the disk so that the needle lies over the grooves. Its angle grows by 3
  // degrees across the scene, with a half-degree tremble five times over, as the needle moves
  // along the record.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#8A5A42') +
    times(7, i => line(`M-1300 ${-420 + i * 140}Q0 ${-436 + i * 140} 1300 ${-416 + i * 140}`, '#7A4C38', 9)) +
    shine(-420, -330, 860, '#FFD08A', 0.6) +
    rect(-560, -400, 1120, 860, '#1E1018', 46, { opacity: 0.3 }) +
    rect(-560, -420, 1120, 850, '#C88A5A', 40) +
    rect(-530, -390, 1060, 790, '#3A2E36', 26) +
    disc(-90, 10, 356, '#2A2028') +
    place(disk, { x: -90, y: 10 }) +
    disc(420, -260, 66, '#5A4E58') +
    disc(420, -260, 44, '#C8C4CC') +
    place(
      line('M0 0L-40 330L-150 440', '#D8D4DC', 17) +
        rect(-184, 420, 70, 40, '#8A8490', 6) +
        rect(-22, -70, 44, 60, '#8A8490', 8),
      { x: 420, y: -260, turn: 6 + 3 * time + 0.5 * sway(time, 5) },
    ) +
    [0, 1]
      .map(i => disc(400 + i * 80, 320, 28, '#C8C4CC') + line(`M${400 + i * 80} 320l14 -18`, '#3A2E36', 6))
      .join('') +
    many(40, 4, ({ between, next }) =>
      disc(
        between(-800, 800) + 20 * sway(time, 1, next()),
        460 - 920 * ((next() + time) % 1),
        between(2, 6),
        '#FFF0D0',
        undefined,
        { opacity: 0.5 },
      ),
    );
  // `Number(!stage.isLoop)` is 0 in a loop, which cancels the sideways drift, and the zoom is held
  // there too. Otherwise the drift is -30 halfway through and -60 at the end.
  return (
    seen(scene, stage.isLoop ? 1.02 : mix(1, 1.3, time), mix(0, -60, Number(!stage.isLoop) * time), 0) + edges(0.5)
  );
}

/** The rent is due, and nobody minds. */
function pillowFight(time: number, stage: Stage) {
  const { told } = stage;
  const [he, she] = pairIn(told);
  const t = time;
  // Negative values are cut to 0 first, because a negative number raised to 0.4 is NaN. The power
  // makes the blow quick and lets it linger: 0.5 becomes about 0.76. A loop gets two whole cycles
  // so that its ends meet.
  const swing = (ahead: number) => Math.max(0, sway(t, stage.isLoop ? 2 : 2.5, ahead)) ** 0.4;
  // Half a cycle apart, so one fighter rests while the other strikes.
  const [a, b] = [swing(0), swing(0.5)];
  const pillow = (tone: string) =>
    fill('M-96 -60Q-70 -46 0 -50Q70 -46 96 -60Q84 0 96 60Q70 46 0 50Q-70 46 -96 60Q-84 0 -96 -60Z', tone) +
    line('M-60 -30Q0 -20 60 -32M-56 30Q0 20 58 30', '#C8D0E0', 5);
  // `blow` is this fighter's own swing and `hit` the opponent's. `side` is -1 on the left and 1 on
  // the right; it places the fighter, mirrors the right one and picks the trousers.
  const fighter = (one: One, blow: number, hit: number, side: number, tone: string) => {
    const at = {
      x: side * mix(176, 130, blow),
      y: 428 - 26 * Math.abs(sway(t, 5, side / 4)),
      scale: 0.8,
      flip: side > 0,
    };
    // A full blow leans 16 forward; a full hit leans 12 back, throws the head back by 14 and shuts
    // the eyes once past 0.8. Both hands travel together, and the pillow hangs on the second, so
    // the two hand paths should stay in step.
    return standing(
      { ...one, coat: tone },
      {
        garb: 'casual',
        legs: ['#8AA8D8', '#E8A0B4'][side > 0 ? 1 : 0],
        isGlad: true,
        gape: 0.9,
        shut: hit > 0.8 ? 1 : 0,
        nod: -14 * hit,
        lean: 16 * blow - 12 * hit,
        feet: [
          [60, 0],
          [-60, 0],
        ],
        hands: [
          [mix(-40, 300, blow), mix(-1010, -800, blow)],
          [mix(-70, 290, blow), mix(-990, -780, blow)],
        ],
        holds: [
          undefined,
          place(pillow('#FFFFFF'), { x: mix(-60, 70, blow), y: mix(-60, -60, blow), turn: mix(-60, 30, blow) }),
        ],
      },
      at,
    );
  };
  // `a` and `b` change places between the two calls, which makes each swing the other's hit.
  // Impact lines show only near the peak, above 0.93, which is about 0.83 before the power is
  // applied. They appear on the side of the one being struck: at 80 when the left fighter has the
  // upper hand.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#C8A4C0') +
    times(11, i => disc(-900 + i * 180, -250 + (i % 2) * 60, 15, '#D8B8D0')) +
    times(19, i =>
      disc(
        -880 + i * 98,
        -380 + 30 * Math.sin(((i % 6) / 6) * 3.14),
        12,
        ['#FFE08A', '#FF9AB0', '#9AD8F0'][i % 3]!,
        undefined,
        { opacity: 0.7 + 0.3 * sway(time, 2, i / 5) },
      ),
    ) +
    rect(-430, -300, 250, 280, '#F4ECE4', 8) +
    rect(-410, -280, 210, 240, '#1E2A5E') +
    disc(-260, -220, 26, '#FFF4D0') +
    shine(330, -200, 560, '#FFD8A0', 0.5) +
    rect(-1300, 120, 2600, 1300, '#B8806A') +
    fill('M-620 430Q-640 170 -560 150H560Q640 170 620 430V900H-620Z', '#F4F0F8') +
    fill('M-620 430Q-300 330 0 390T620 400V900H-620Z', '#8A9AD8') +
    times(9, i => disc(-500 + i * 130, 470 + (i % 2) * 60, 22, '#A8B8EC')) +
    fighter(he, a, b, -1, '#F2B84A') +
    fighter(she, b, a, 1, '#5AB0A8') +
    (Math.max(a, b) > 0.93
      ? times(9, i => place(line('M50 0H120', '#FFF0B0', 10), { x: a > b ? 80 : -80, y: -200, turn: i * 40 }))
      : '') +
    many(70, 6, ({ between, next }, i) => {
      // Even feathers fall once and odd ones twice. Both are whole numbers, so at time 1 every
      // feather is back at its starting height.
      const own = (next() + time * (1 + (i % 2))) % 1;
      return place(fill('M0 -30Q20 0 0 34Q-16 2 0 -30Z', '#FFFFFF') + line('M0 -24V36', '#D8DCE8', 3), {
        x: between(-760, 760) + 60 * Math.sin(own * 6.283 * 2 + i),
        y: -470 + 960 * own,
        turn: 60 * Math.sin(own * 12 + i) + i * 40,
        scale: between(0.6, 1.1),
      });
    });
  return seen(scene, 1.04, 0, 10) + edges(0.4);
}

/** The city comes in in stripes. */
function blinds(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told);
  const isSheDetective =
    /\b(?:detective|investigator|private eye)\b[^.,]{0,24}\b(?:woman|she|her)\b|\b(?:woman|female|lady) (?:\w+ )?detective/.test(
      told,
    );
  // Coat and hair are fixed here, so colours in the words do not reach the detective.
  const sleuth: One = { ...(isSheDetective ? woman : man), crown: false, coat: '#4A4452', hair: '#2A2430' };
  const comes =
    /\b(?:comes? in|walks? in|enters?|steps? in|doorway|dame|client|woman in red|lady in red|arrives)\b/.test(told);
  const lights = /\b(?:cigarette|lights?|smok\w*|match|pipe)\b/.test(told);
  // A loop holds every step at 0.7: the match is out, the door open and the visitor standing. Only
  // what reads `time` directly still moves, such as smoke, stripes and rain.
  const t = stage.isLoop ? 0.7 : time;
  // The steps overlap on purpose of timing: the hand rises from 0.1, the tip catches from 0.24,
  // the door opens from 0.36, and she steps forward from 0.5, just before it is fully open. A step
  // the words do not mention stays 0, which removes its share from every product further down.
  const [strikes, burns, opens, stands] = [
    lights ? done(t, 0.1, 0.2) : 0,
    lights ? done(t, 0.24, 0.32) : 0,
    comes ? done(t, 0.36, 0.52) : 0,
    comes ? done(t, 0.5, 0.7) : 0,
  ];
  // The match dies between 0.42 and 0.48, while the door is already opening. Once this reaches 1
  // the arm is no longer drawn.
  const out = done(t, 0.42, 0.48);
  const glow = strikes * (1 - out);
  // Her own coat colour is kept only where one of these colours stands directly before "dress";
  // otherwise she wears the fixed red.
  const red: One = {
    ...woman,
    crown: false,
    coat: /\b(?:blue|green|black|white|golden) dress\b/.test(told) ? woman.coat : '#C8202E',
    hair: '#2A1E26',
  };
  // Drawn about the head's own origin, so the hat can share its turn. The nod given to `profile`
  // and the turn of the hat group are the same formula and must change together, or the hat slides
  // off: with the match lit it is 13, and -5 once the match is out and she stands there.
  const hat =
    fill('M-176 -66Q-60 -100 130 -66Q190 -50 196 -30Q60 -58 -150 -40Z', '#2E2834') +
    fill('M-116 -62Q-120 -176 -30 -176Q10 -150 50 -172Q110 -160 104 -62Z', '#3A3442') +
    fill('M-116 -64Q0 -94 104 -64V-88Q0 -118 -117 -88Z', '#16121C');
  // Made here but added near the end, so the bands fall across the people, the door and the desk
  // alike. They lie 84 apart and slope down to the right, from -470 to -250 for the first.
  const stripes = times(11, i =>
    fill(
      `M-1300 ${-470 + i * 84 + 3 * sway(time, 1)}L1300 ${-250 + i * 84}V${-222 + i * 84}L-1300 ${-436 + i * 84}Z`,
      '#F4D89A',
      { opacity: 0.13 },
    ),
  );
  // The bright doorway comes first, then the visitor, then the door leaf, so the leaf covers her
  // until it narrows from 254 to 40. Pane and lettering shrink faster than the leaf, by 1.2 and
  // 1.3; fully open that would make the pane about -41 wide, hence the `Math.max` with 0. The desk
  // is drawn after the detective and hides the lower body.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#1E1C2A') +
    // Behind him the window, and all those who have a reason.
    rect(-540, -400, 460, 470, '#2A2636', 6) +
    rect(-520, -380, 420, 430, '#C88A4A') +
    shine(-310, -170, 330, '#FFE0A0', 0.8) +
    times(13, i => rect(-524, -376 + i * 34, 428, 21, '#2A2636')) +
    line('M-470 -380V50M-150 -380V50', '#14121C', 5) +
    // A door with a name on it, read from the wrong side.
    rect(190, -360, 290, 680, '#14121C', 6) +
    rect(208, -342, 254, 662, opens > 0 ? '#E8B870' : '#3A3240') +
    (stands > 0 || opens > 0.3
      ? place(
          standing(
            red,
            {
              view: 'front',
              garb: 'gown',
              isGlad: stands > 0.8,
              gaze: [-1, 0],
              nod: -4,
              hands: [undefined, [120, -520]],
            },
            { x: 0, y: 0, scale: 0.6 },
          ),
          { x: 335, y: 322 + 20 * stands },
        )
      : '') +
    place(
      rect(0, -342, mix(254, 40, opens), 662, '#4A3A3E', 4) +
        rect(24, -310, Math.max(0, mix(206, 0, opens * 1.2)), 260, '#8AA0A8', 4, { opacity: 0.5 }) +
        times(2, i => rect(50, -240 + i * 50, Math.max(0, mix(150 - i * 40, 0, opens * 1.3)), 18, '#1E1C2A')) +
        disc(mix(226, 34, opens), 0, 11, '#D8A84A'),
      { x: 208 },
    ) +
    rect(-1300, 320, 2600, 1300, '#16141E') +
    shine(-60, 60, 380, '#FFB45A', 0.75 * glow) +
    place(
      profile(sleuth, {
        nod: mix(4, 13, strikes) * (1 - out) - 5 * stands,
        shut: Math.abs(t - 0.34) < 0.02 ? 1 : 0.3,
        brow: 0.4,
        gaze: [1, 0],
      }) +
        place(
          hat +
            (lights
              ? line('M92 46L146 52', '#F4F0E8', 9) +
                disc(148, 52, 6, burns > 0.5 ? '#FF7A2E' : '#D8D0C8') +
                shine(148, 52, 50, '#FF8A3A', burns * (0.6 + 0.4 * sway(time, 2)))
              : ''),
          { turn: mix(4, 13, strikes) * (1 - out) - 5 * stands },
        ) +
        fill('M-130 190L-96 96Q-40 150 10 150L60 120L96 216L40 300L-40 250Z', '#3A3442'),
      { x: -190, y: 10, scale: 1.06 },
    ) +
    (lights && out < 1
      ? arm(
          `M-230 250Q-120 ${mix(420, 330, strikes)} ${-60 + 30 * out} ${mix(330, 96, strikes) + 200 * out}`,
          -40 + 30 * out,
          mix(310, 80, strikes) + 200 * out,
          sleuth,
          56,
        ) +
        (strikes > 0.3
          ? place(
              fill('M0 0Q-13 -18 0 -50Q13 -18 0 0Z', '#FFC04A') + fill('M0 -3Q-6 -12 0 -30Q6 -12 0 -3Z', '#FFF4C0'),
              { x: -24, y: 60, scale: (0.9 + 0.2 * sway(time, 7)) * (1 - out) },
            )
          : '')
      : '') +
    (lights
      ? times(5, i => {
          // Five wisps follow one another a fifth apart, each rising once as time goes from 0 to
          // 1.
          const own = (time * 1 + i / 5) % 1;
          const bend = 40 * Math.sin(own * 8 + i);
          // A wisp widens from 20 to 46 as it climbs and is clear at both ends of its path, which
          // hides the wrap. The factor `burns` holds back all smoke until the cigarette has
          // caught.
          return line(
            `M${-30 + bend * 0.2} ${50 - 330 * own}Q${-30 + bend} ${10 - 330 * own} ${-20 - bend} ${-40 - 330 * own}`,
            '#C8C4D4',
            20 + 26 * own,
            { opacity: 0.28 * Math.sin(own * 3.14) * burns },
          );
        })
      : '') +
    rect(-1300, 330, 1500, 900, '#3E2A26') +
    rect(-1300, 322, 1500, 18, '#6A483A') +
    place(rect(-60, -20, 120, 20, '#8A8490', 4) + rect(-50, -36, 104, 16, '#C8C0B0', 3), { x: -420, y: 324 }) +
    place(rect(-30, -120, 60, 120, '#8A5A2A', 8, { opacity: 0.85 }) + rect(-13, -160, 26, 44, '#8A5A2A', 4), {
      x: 60,
      y: 324,
    }) +
    stripes +
    (/\brain\w*/.test(told) ? `<g opacity="0.25">${falling(70, 4, time)}</g>` : '');
  // The view moves sideways by up to 50 only as the visitor steps in; without one `stands` is 0
  // and it stays centred.
  return seen(scene, mix(1.02, 1.12, t), mix(0, 50, stands), mix(0, -10, t)) + edges(0.7);
}

/**
 * Joined in front of the scene's own words with a space between, without which the last and first
 * words would run together.
 */
const LOOK = `${ANYBODY} ${WORN}`;

/**
 * `satisfies` checks every entry against `Tableau` yet keeps the exact keys in the type. The
 * patterns go with what is drawn: `openBook` and `vinyl` show no people, so their `unless` names
 * man, woman, girl and boy, and their `shows` leaves out `LOOK`. A change to what a function draws
 * therefore needs a look at its entry here.
 */
export const chambers = {
  glassdrops: {
    tells: [
      /\b(?:cats?|kitten|kitty)\b/,
      /\b(?:push\w*|knock\w*|throws?|shov\w*|swip\w*|drops?)\b/,
      /\b(?:glass|mug|cup|vase|things?|plate|table|shelf|desk)\b/,
    ],
    unless:
      /\b(?:boss|office|suit|book|secret|dog|two|christmas|tree|robot|fish|bowl|laptop|dough|cake|kills?|thief)\b/,
    shows: `${LOOK} cat kitten kitty push knock throw shove swipe drop glass mug cup vase flower water table shelf off down over while look stare straight eye camera me us slow smash break floor slowly black white orange coffee`,
    draw: glassDrops,
  },
  eyesfollow: {
    tells: [/\b(?:portrait|painting|picture)\b/, /\beyes?\b/, /\b(?:follow\w*|mov\w*|watch\w*)\b/],
    unless: /\b(?:mona lisa|museum|thief|photo|doll|cat|camera crosses|bleed\w*|cr(?:y|ies|ying)|tears|poster|phone)\b/,
    shows: `${LOOK} portrait painting picture old wall staircase stair hall mansion castle house eye follow move watch maid servant butler candle pass past walk go night ancestor lord`,
    draw: eyesFollow,
  },
  openbook: {
    tells: [
      /\bbook\b/,
      /\b(?:pages?|open)\b/,
      /\b(?:candle\w*|wind|turn\w*|flicker\w*|loop|flip\w*|by (?:itself|themselves))\b/,
    ],
    unless:
      /\b(?:\bhe\b|\bshe\b|girl|boy|man|woman|witch|wizard|library|cat|stars fly|ghost|flies out|burn\w*|hand|moon|castle|dragon|city|title|cover of|novel|door|shelf|shelves)\b/,
    shows: `book old open page turn flip flicker candle candlelight wind breeze table desk next night light itself themselves magic glow spell gentle loop seamless rain window cosy cozy dark room library quiet flame`,
    draw: openBook,
  },
  vinyl: {
    tells: [
      /\b(?:vinyl|record player|turntable|gramophone|lp)\b|\brecord\b/,
      /\b(?:spin\w*|turn\w*|play\w*|rotat\w*|needle|loop|warm|dust)\b/,
    ],
    unless:
      /\b(?:dj|danc\w*|world record|girl|boy|man|woman|cat|couple|breaks?|shop|police|throws?|ghost|scratch\w*)\b/,
    shows:
      'vinyl record player turntable gramophone lp spin turn play rotate needle arm music song warm light dust little bit loop lofi cosy cozy evening wood room old label',
    draw: vinyl,
  },
  pillowfight: {
    tells: [/\bpillows?\b/, /\b(?:fight\w*|feathers?|hit\w*|battle|throw\w*)\b/],
    unless:
      /\b(?:robot|cats?|dogs?|army|bread|dragon|ghost|alien\w*|killer|wedding|grandm\w*|king|smother\w*|hotel maid)\b/,
    shows: `${LOOK} pillow fight feather hit battle throw roommate sister brother sibling bed bedroom pyjama pajama sleepover everywhere fly laugh fun night kid party slow motion`,
    draw: pillowFight,
  },
  blinds: {
    tells: [
      /\b(?:office|blinds|desk)\b/,
      /\b(?:detective|investigator|private eye|noir|cigarette|smoke|dame|blinds)\b/,
      /\b(?:lights? (?:a|his|her|up)|smok\w*|cigarette|match|blinds)\b/,
    ],
    unless:
      /\b(?:police station|board|photo|dead|body|gun|phone|street|car|burn\w*|cat|dog|robot|kiss\w*|safe|window opens|shoot\w*|letter|coffee|hand in)\b/,
    shows: `${LOOK} detective investigator private eye noir office blind cigarette smoke light match curl stripe shadow wall desk dark night rain whisky hat dame client lady red dress come walk enter step in door sit think throw tired black white film`,
    draw: blinds,
  },
} satisfies Record<string, Tableau>;
