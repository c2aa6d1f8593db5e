/*
 * Draws three animated scenes as SVG text: a drowned city or treasure chest, a walk through an
 * empty overgrown city, and a repair in orbit. Each draw function reads words in stage.told to
 * choose its variant, and the module keeps nothing between calls. Pieces are joined with +, and
 * SVG paints in document order, so the order of the terms is the order from back to front. Ongoing
 * motion runs on time, while events that happen once run on t, which turned derives from it. The
 * joined scene passes through seen for zoom and shift, and the exported table pairs each function
 * with its word patterns.
 */
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  fits,
  flock,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { grass } from './lands';
import { globeOf } from './leavings';
import { flakes } from './rain';
import { floater } from './spacers';

/** What is left when everybody has gone, and who finds it or mends it. */

/** A diver with a lamp, 260 long, who looks to the right. */
const diver = (time: number) => {
  // One number drives both legs: the far leg adds it and the near leg subtracts it, so they beat
  // against each other. The factors 1, 1.4 and 2 grow towards the fin tips, which therefore swing
  // widest. With kick at 26 the far knee is at y 32 while the near one is at 10.
  const kick = 26 * sway(time, 4);
  return (
    line(`M-40 14L-110 ${6 + kick}L-170 ${10 + kick * 1.4}`, '#22303E', 26) +
    fill(`M-166 ${-6 + kick * 1.4}L-236 ${-20 + kick * 2}L-226 ${34 + kick * 2}L-164 ${26 + kick * 1.4}Z`, '#E8703A') +
    line(`M-40 22L-106 ${36 - kick}L-160 ${40 - kick * 1.4}`, '#2E4254', 28) +
    fill(`M-156 ${24 - kick * 1.4}L-230 ${20 - kick * 2}L-216 ${70 - kick * 2}L-154 ${58 - kick * 1.4}Z`, '#F08A4E') +
    rect(-60, -42, 100, 36, '#E8B83A', 17) +
    rect(-60, -42, 100, 12, '#F8DC8A', 8) +
    rect(34, -34, 14, 20, '#8A94A0', 4) +
    line('M-44 16L46 2', '#2E4254', 56) +
    line('M36 -22Q76 -50 92 -14', '#14181E', 9) +
    disc(84, -12, 36, '#2E4254') +
    fill('M84 -34H122V6H88Z', '#9AE4F4') +
    line('M84 -34H122V6H88Z', '#E8B83A', 7) +
    line('M34 16L92 46L140 30', '#22303E', 25) +
    disc(142, 28, 15, '#E8B83A') +
    rect(140, 16, 40, 24, '#39465A', 6) +
    disc(184, 28, 15, '#FFFBE0') +
    shine(190, 28, 130, '#FFF8D0', 0.9)
  );
};

/**
 * Here x is the middle of the column and y its foot, so the shaft reaches up to y - high. A whole
 * column gets a cap 26 above that; a broken one gets a jagged piece instead, which overlaps the
 * shaft by 14 and hides the tops of the grooves. Only the pale strip on the left depends on lit,
 * up to an opacity of 0.4.
 */
const column = (x: number, y: number, high: number, isBroken: boolean, lit: number) =>
  rect(x - 46, y - 26, 92, 26, '#4E8A94', 4) +
  rect(x - 32, y - high, 64, high, '#5E9CA4') +
  times(4, i => rect(x - 26 + i * 16, y - high, 6, high, '#3A6E7C')) +
  (isBroken
    ? fill(
        `M${x - 34} ${y - high + 4}L${x - 12} ${y - high - 24}L${x + 10} ${y - high - 4}L${x + 34} ${y - high - 20}V${y - high + 14}H${x - 34}Z`,
        '#5E9CA4',
      )
    : rect(x - 48, y - high - 26, 96, 28, '#6EB0B6', 4)) +
  rect(x - 32, y - high, 22, high, '#CFF8F0', 0, { opacity: 0.4 * lit });

/** It goes on for miles, and it has kept a light on. */
function sunkencity(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A place name beats the treasure words: "gold in a temple" draws the ruins, "a chest of gold"
  // draws the chest with no ruins behind it.
  const isChest = /\b(?:treasure|chest|gold|coins?|pearls?)\b/.test(told) && !/\b(?:city|atlantis|temple)\b/.test(told);
  // A chest always brings a swimmer with it, even if the text names nobody. If a submarine is
  // named as well, the drawing further down prefers the submarine.
  const isDiver = /\b(?:divers?|scuba|swimmer|she|he|woman|man|girl|boy)\b/.test(told) || isChest;
  const isSub = /\bsubmarine|\bsubmersible|\bsub\b/.test(told);
  const has = isDiver || isSub;
  // The visitor glides in from the left and stops a little further on for the chest. With no
  // visitor x stays 0, and the beam and body are left out.
  const x = has ? mix(-620, isChest ? -190 : -250, done(t, 0, 0.6)) : 0;
  // The argument delays a light, so the city wakes piece by piece. The window towers pass 0.02 *
  // i: the first brightens from t 0.3 to 0.5, the thirteenth from 0.54 to 0.74.
  const lit = (at: number) => done(t, 0.3 + at, 0.5 + at);
  const open = isChest ? done(t, 0.56, 0.8) : 0;
  const glow = '#7CFFE4';
  const ruins = isChest
    ? ''
    : fill('M-900 300L-640 120L-420 190L-180 40L60 170L330 20L640 190L900 90V400H-900Z', '#0E4658') +
      times(13, i => {
        // The remainder scatters the heights without random numbers, so a tower has the same
        // height in every frame: 120, 203, 286, then 179.
        const high = 120 + ((i * 83) % 190);
        // Towers stand 124 apart, from -760 to 728. Their windows sit in two columns (j % 2) and
        // three rows (j / 2 rounded down), and a third of them stay dark because (i + j) % 3 is 0.
        const px = -760 + i * 124;
        return (
          rect(px, 290 - high, 86, high, '#155A6A') +
          fill(`M${px - 6} ${290 - high}L${px + 43} ${240 - high}L${px + 92} ${290 - high}Z`, '#1A6A78') +
          times(6, j =>
            (i + j) % 3
              ? rect(px + 14 + (j % 2) * 36, 312 - high + Math.floor(j / 2) * 44, 20, 26, glow, 8, {
                  opacity: 0.12 + 0.8 * lit(0.02 * i),
                })
              : '',
          )
        );
      }) +
      shine(120, 160, 620, glow, 0.5 * lit(0.1)) +
      // The temple in its middle.
      place(
        fill('M-230 -300L0 -420L230 -300Z', '#6EB0B6') +
          fill('M-170 -310L0 -394L170 -310Z', '#3E7C88') +
          disc(0, -340, 24, glow, 24, { opacity: 0.3 + 0.7 * lit(0.08) }) +
          shine(0, -340, 190, glow, lit(0.08)) +
          rect(-236, -304, 472, 30, '#7EC0C4', 4) +
          rect(-60, -200, 120, 200, '#08303E', 50) +
          rect(-50, -190, 100, 190, glow, 44, { opacity: 0.75 * lit(0.14) }) +
          [-180, -100, 100, 180].map((cx, i) => column(cx, 0, 250, false, lit(0.06 + i * 0.02))).join('') +
          rect(-270, -4, 540, 24, '#5E9CA4', 4) +
          rect(-310, 18, 620, 26, '#4E8A94', 4),
        { x: 210, y: 340, scale: 1.04 },
      ) +
      column(-330, 400, 190, true, lit(0)) +
      column(-120, 410, 120, true, lit(0.03)) +
      column(560, 410, 230, true, lit(0.2));
  // The order hides the contents: lid first, then coins and jewels, then the front of the box over
  // them. The red jewel is at -126 * open, so at open 0.5 it is at -63, still behind a box that
  // spans -96 to 4. The glow keeps a radius of 60 when shut, but its opacity is 0 then.
  const chest = isChest
    ? shine(210, 300, 420 * open + 60, '#FFD86A', 0.9 * open) +
      place(
        place(fill('M-130 0Q-130 -80 0 -84Q130 -80 130 0Z', '#9A6230') + line('M-80 -2V-66M80 -2V-66', '#E8B84A', 15), {
          y: -90,
          turn: -34 * open,
          x: -26 * open,
        }) +
          (open > 0.1
            ? many(30, 4, ({ between }, i) =>
                disc(between(-110, 110), -92 - between(0, 40) * open, 17, i % 3 ? '#FFD25A' : '#F0A830', 10),
              ) +
              disc(-40, -126 * open, 17, '#FF6A7A') +
              disc(50, -120 * open, 15, '#7AE0FF')
            : '') +
          rect(-130, -96, 260, 100, '#7E4A22', 8) +
          rect(-130, -96, 260, 15, '#B87A3E', 4) +
          [-80, 80].map(cx => rect(cx - 9, -96, 18, 100, '#E8B84A')).join('') +
          rect(-20, -84, 40, 44, '#E8B84A', 6) +
          disc(0, -62, 7, '#4A2A14'),
        { x: 220, y: 392 },
      )
    : '';
  // The sea floor comes after the ruins to bury their feet, and the chest after the floor to stand
  // on it. The lamp beam is painted before its owner, so that it seems to leave from behind the
  // lamp.
  const scene =
    sky(['#1E94A8', '#0E5E7E', '#06304E'], -450, 420) +
    times(6, i =>
      fill(`M${-700 + i * 270} -600h80L${-460 + i * 290} 900H${-690 + i * 290}Z`, '#BFFFF4', {
        opacity: 0.08 + 0.03 * sway(time, 1, i / 6),
      }),
    ) +
    ruins +
    fill('M-1300 380Q-700 330 -100 372T900 366T1300 380V1300H-1300Z', '#1A5A5E') +
    chest +
    times(13, i =>
      line(
        `M${-820 + i * 136} 460Q${-840 + i * 136 + 24 * sway(time, 1, i / 6)} 370 ${-812 + i * 136 + 36 * sway(time, 1, i / 6)} ${300 + (i % 3) * 34}`,
        i % 2 ? '#0E4A40' : '#16604E',
        20,
      ),
    ) +
    times(5, i => {
      // Speeds are whole numbers, 1 or 2 crossings, so each fish is back where it began when time
      // goes from 0 to 1. Fish 3 starts at 342 and is at -558 when time is 0.5, having left on the
      // right and come in again on the left.
      const px = -900 + 1800 * ((time * (i % 2 ? 1 : 2) + i * 0.23) % 1);
      // The fish is drawn with its tail on the right, so it must be flipped to swim the way px
      // grows.
      return place(
        fill('M-26 0Q0 -22 26 0L44 -14V14L26 0Q0 22 -26 0Z', ['#FFB04A', '#FF7A8A', '#FFE07A'][i % 3]!) +
          disc(-14, -3, 3, '#14202A'),
        { x: px, y: -250 + i * 90 + 14 * sway(time, 2, i / 5), flip: true },
      );
    }) +
    (has
      ? place(
          fill(isChest ? 'M0 -10L2000 -280V700L0 10Z' : 'M0 -10L2000 -560V760L0 10Z', '#FFFBE0', { opacity: 0.2 }),
          {
            x: x + (isSub ? 140 : 190),
            y: isChest ? 190 : isSub ? 4 : 28,
          },
        ) +
        place(
          isSub
            ? fill('M-150 0Q-150 -60 -84 -62H60Q140 -56 142 0Q140 56 60 62H-84Q-150 60 -150 0Z', '#F2B83A') +
                fill('M-148 12Q-144 60 -84 62H60Q136 56 141 12Z', '#B8821E') +
                rect(-46, -108, 86, 50, '#F2B83A', 13) +
                line('M0 -108V-146H26', '#B8821E', 10) +
                [-60, 6, 70]
                  .map(px => disc(px, -6, 23, '#FFF4C8', undefined, { stroke: '#7A5A1E', strokeWidth: 10 }))
                  .join('') +
                disc(142, 4, 14, '#FFFFFF') +
                shine(146, 4, 110, '#FFFFFF', 0.9)
            : diver(time),
          { x, y: (isChest ? 130 : 0) + 12 * sway(time, 1), turn: isChest ? 9 : 0, scale: 0.98 },
        )
      : '') +
    many(44, 7, ({ between, next }) =>
      disc(
        (has ? x + 60 : 0) + between(has ? -40 : -800, has ? 40 : 800),
        (has ? 60 : 460) - 620 * ((next() + time * 2) % 1),
        between(3, 10),
        'none',
        undefined,
        { stroke: '#CFF8F4', strokeWidth: 3, opacity: 0.55 },
      ),
    );
  // A loop gets no slow zoom, since the picture would jump back from 1.1 to 1 at each restart.
  return seen(scene, fits(stage, 560) * mix(1, 1.1, stage.isLoop ? 0 : time), mix(0, 20, t), 0) + edges(0.5);
}

/** He still stops at red. */
function lasthuman(time: number, stage: Stage) {
  const { told, player } = stage;
  const isSnowy = /\b(?:snow\w*|winter|ice)\b/.test(told);
  const isNight = /\b(?:night|dark)\b/.test(told);
  // The players entry in the table below tests the same words. Change both together, or the scene
  // will ask for a dog that has not been declared.
  const hasDog = /\b(?:dog|puppy)\b/.test(told);
  // Night wins over snow for sky, walls and leaves. The ground and road marks ask about snow
  // first, so a snowy night has dark walls above pale ground.
  const [top, low, far, mid, leaf] = isNight
    ? ['#0E1430', '#4A5280', '#232C4E', '#1A2140', '#1E4A44']
    : isSnowy
      ? ['#7E94B4', '#E4E4EC', '#A8B4C8', '#8492AA', '#E8EEF6']
      : ['#6E9AB0', '#F4DCB4', '#A4AEB4', '#7E8A90', '#5E9A5A'];
  // How far the street has moved. A full run is 1040, exactly four of the 260 steps between road
  // marks, so the marks end as they began.
  const gone = time * 1040;
  const block = (i: number, size: number, speed: number, tone: string, y: number, wide: number) => {
    // The strip is as long as the eight blocks that the scene asks for. Another number of blocks
    // needs another factor here, or gaps or doubles appear.
    const total = wide * 8;
    // The remainder is taken twice because % keeps the minus sign in JavaScript. For block 0 with
    // wide 330, speed 0.25 and gone 520, -130 becomes 2510 and then 1190, so a block that leaves
    // the middle of the strip leftwards comes back from the right.
    const x = ((((i * wide - gone * speed) % total) + total) % total) - total / 2;
    const high = (280 + ((i * 131) % 260)) * size;
    return place(
      fill(
        `M0 0V${-high}L${wide * 0.2} ${-high - 26}L${wide * 0.36} ${-high + 20}L${wide * 0.6} ${-high - 10}L${wide * 0.82} ${-high + 34}V0Z`,
        tone,
      ) +
        times(15, j =>
          (i * 5 + j * 3) % 4
            ? rect(
                wide * 0.08 + (j % 3) * wide * 0.25,
                -high + 60 * size + Math.floor(j / 3) * 66 * size,
                wide * 0.13,
                38 * size,
                '#2A3440',
                2,
                { opacity: 0.6 },
              )
            : '',
        ) +
        times(5, j =>
          disc(wide * 0.1 + j * wide * 0.17, -high + 16 + (j % 2) * 90 * size, 36 * size, leaf, 22 * size),
        ) +
        times(3, j =>
          line(
            `M${wide * 0.16 + j * wide * 0.28} ${-high + 10}q${13 + 5 * sway(time, 1, j / 3)} ${60 * size} ${-4} ${(120 + j * 40) * size}`,
            leaf,
            8 * size,
          ),
        ),
      { x, y },
    );
  };
  const car = (i: number) => {
    // The same wrap for four cars 520 apart, hence 2080. They move at full speed, like the road
    // marks, while the two rows of blocks go at 0.25 and 0.5 and so look further off.
    const x = ((((i * 520 - gone) % 2080) + 2080) % 2080) - 1040;
    return place(
      fill(
        'M-140 0V-44Q-140 -60 -110 -62L-60 -108H50L98 -62Q144 -58 146 -40V0Z',
        ['#8A5A4A', '#5A7480', '#8E8464'][i % 3]!,
      ) +
        fill('M-54 -66L-34 -98H-6V-66ZM6 -66V-98H44L78 -66Z', '#2A3440') +
        [-86, 92].map(w => disc(w, 0, 26, '#23262E')).join('') +
        times(6, j => disc(-110 + j * 44, -64 - (j % 3) * 16, 24, leaf, 13)),
      { x, y: 330, scale: 0.9 },
    );
  };
  // The walker stays at x -40 and the street slides left behind him, which reads as walking to the
  // right. Only step moves his legs.
  const scene =
    sky([top, low], -450, 240) +
    (isNight ? starlight(130, 60, { time }) : shine(380, -140, 620, '#FFF8DC', 0.8)) +
    times(8, i => block(i, 0.72, 0.25, far, 260, 330)) +
    times(8, i => block(i, 1.06, 0.5, mid, 300, 420)) +
    flock(9, 3, (time * 0.8 + 0.1) % 1, { x: -400, y: -60, far: 700, size: 0.7 }) +
    rect(-1300, 296, 2600, 1200, isSnowy ? '#E4EAF4' : isNight ? '#1E2438' : '#8A8C88') +
    times(4, car) +
    times(9, i =>
      rect(((((i * 260 - gone) % 2340) + 2340) % 2340) - 1170, 386, 130, 11, isSnowy ? '#C4D0E0' : '#D8D4BC', 3),
    ) +
    disc(-40, 422, 90, '#14181E', 12, { opacity: 0.35 }) +
    player('last', { x: -40, y: 422, high: 520, look: 'walks', step: time * 5 }) +
    (hasDog
      ? disc(190, 424, 90, '#14181E', 10, { opacity: 0.3 }) +
        player('dog', { x: 190, y: 424, high: 470, look: 'runs', step: time * 7 })
      : '') +
    (isSnowy ? flakes(time, 110) : grass(462, 100, 70, isNight ? '#16383A' : '#4A7E46', time));
  return seen(scene, fits(stage, 460) * 1.06, 40, 20) + edges(0.45);
}

/** A screw that is lost up there goes round the Earth for a hundred years. */
function repairs(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Falls from 1 to 0 between t 0.6 and 0.66 and fades the sparks, the flicker and the shaking
  // hand together. The power, lit, starts to rise just where this ends.
  const works = 1 - done(t, 0.6, 0.66);
  const lit = done(t, 0.66, 0.8);
  // Every third step of time is dim: 0.05 gives step 3 and a glow of 0.4, 0.07 gives step 4 and a
  // glow of 1.
  const flick = works * (Math.floor(time * 60) % 3 ? 1 : 0.4);
  // The hand trembles only while there is work, then rests at (-206, -70). With the astronaut
  // placed at (210, 40) and scaled by 0.94, that is about (16, -26) in the scene, next to the
  // sparks at (0, -30). Move one and the others have to follow.
  const hand: readonly [number, number] = [
    -206 + 7 * works * Math.sin(time * 130),
    -70 + 5 * works * Math.cos(time * 110),
  ];
  const panel = (x: number, flip: boolean) =>
    place(
      rect(0, -8, 60, 16, '#C8D2DE') +
        rect(54, -110, 330, 220, '#1E3A78', 6) +
        rect(54, -110, 330, 220, '#5AA8FF', 6, { opacity: 0.35 * lit }) +
        times(6, i => line(`M${54 + i * 66} -110V110`, '#8AB8F0', 4)) +
        times(3, i => line(`M54 ${-55 + i * 55}H384`, '#8AB8F0', 4)) +
        fill('M80 -104H170L110 104H60Z', '#FFFFFF', { opacity: 0.12 + 0.2 * lit }),
      { x, flip },
    );
  const scene =
    sky(['#03040E', '#080B26', '#141240']) +
    starlight(170, 460, { time }) +
    shine(-120, 800, 900, '#5AB0F0', 0.5) +
    place(globeOf(told.replace(/\bmoon\b/, ''), time), { x: -160, y: 800, scale: 6.4 }) +
    place(
      panel(-120, true) +
        panel(120, false) +
        rect(-130, -150, 260, 300, '#D8A83E', 24) +
        rect(-130, -150, 90, 300, '#F4D078', 24) +
        times(5, i => line(`M-120 ${-110 + i * 56}L120 ${-130 + i * 56}`, '#A87A24', 5, { opacity: 0.5 })) +
        fill('M-120 -150Q-110 -230 0 -236Q110 -230 120 -150Z', '#E4EAF2') +
        line('M0 -236V-300', '#C8D2DE', 9) +
        disc(0, -306, 13, lit > 0.5 ? '#7CFF9A' : '#FF5A4A') +
        shine(0, -306, 90, lit > 0.5 ? '#7CFF9A' : '#FF5A4A', 0.6 + 0.4 * sway(time, 5)) +
        rect(30, -40, 90, 120, '#3A4456', 8) +
        times(4, i => line(`M${44 + i * 18} -24v84`, ['#FF6A5A', '#7CE0A0', '#FFD25A', '#7FF0FF'][i]!, 6)),
      { x: -190, y: -50 + 6 * sway(time, 1), turn: -7 + 2 * sway(time, 1) },
    ) +
    line('M900 260Q560 330 330 90', '#F4F0E0', 9) +
    place(floater([hand[0], hand[1]], sway(time, 2)), {
      x: 210,
      y: 40 + 8 * sway(time, 1, 0.3),
      scale: 0.94,
      turn: 3 * sway(time, 1),
    }) +
    (works > 0.05
      ? shine(0, -30, 190, '#FFF0B0', flick) +
        many(26, 5, ({ between, next }) => {
          const own = (next() + time * 7) % 1;
          // An angle in radians, and y grows downwards, so this range is a fan that points mostly
          // up. Halfway through its life, a spark with angle -1.57 is at about (0, -115), at half
          // its opacity.
          const a = between(-2.6, 0.6);
          return line(
            `M${190 * own * Math.cos(a)} ${-30 + 170 * own * Math.sin(a)}l${20 * Math.cos(a)} ${20 * Math.sin(a)}`,
            '#FFE07A',
            5,
            { opacity: works * (1 - own) },
          );
        })
      : '') +
    shine(-190, -50, 620, '#8AC8FF', 0.4 * lit) +
    place(line('M-26 0H20', '#C8D2DE', 10) + fill('M16 -13H40L34 -4H26V4H34L40 13H16Z', '#E4EAF2'), {
      x: 130 + 60 * time,
      y: 250,
      turn: 200 * time,
    });
  return seen(scene, fits(stage, 600) * mix(1.04, 1.12, t), mix(40, 0, t), 0) + edges(0.45);
}

/**
 * The patterns have no i flag, so they match lower-case text only. They have no g flag either;
 * with it, test would remember its position from one call to the next.
 */
export const sunken = {
  sunkencity: {
    tells: [
      /\b(?:atlantis|sunken|underwater|submarine|submersible|divers?|scuba|under the (?:sea|water|ocean)|bottom of the (?:sea|ocean))\b/,
      /\b(?:atlantis|city|temple|ruins?|treasure|chest|palace|gold|lost)\b/,
    ],
    unless:
      /\b(?:shark\w*|monster|kraken|octopus|squid|mermaids?|eye|fight\w*|pirates?|ship|skeleton|explod\w*|station|face|car|train)\b/,
    shows:
      'atlantis sunken underwater submarine submersible sub diver scuba swimmer man woman girl boy sea ocean water bottom deep under lost city temple ruin palace column treasure chest gold golden coin pearl jewel find discover explore swim open glow light lamp fish seaweed bubble old ancient shine inside full go dive',
    draw: sunkencity,
  },
  lasthuman: {
    tells: [
      /\b(?:last|only|alone|lonely)\b/,
      /\b(?:man|human|woman|person|survivor|girl|boy|people)\b/,
      /\b(?:empty|abandoned|deserted|ruined|destroyed|dead|overgrown|post-?apocalyp\w*) (?:\w+ )?(?:city|town|streets?|new york|london|tokyo|world|highway)\b/,
    ],
    unless:
      /\b(?:zombies?|robot|car drives|drives|fight\w*|monster|runs?|theat\w+|two|plays?|piano|window|phone|knock\w*|sits?|alien)\b/,
    shows:
      'last only alone lonely man human woman person survivor girl boy people earth walk wander go through empty abandoned deserted ruined destroyed dead overgrown post-apocalyptic apocalypse city town street york london tokyo world highway dog puppy cat backpack silent car plant tree vine snow winter night sunset bird building alive',
    // The keys here, last and dog, and the looks walks and runs are the names the draw function
    // passes to player, so they must agree. Anyone not called woman, girl or she becomes the man,
    // "the last person" included. Spreading false adds nothing, so without a dog there is no dog
    // key. Inside that spread 'walk' would widen to string, hence the as const.
    players: (told): Readonly<Record<string, Player>> => ({
      last: {
        told: /\b(?:woman|girl|she)\b/.test(told)
          ? 'a woman with a ponytail in a green jacket with a backpack'
          : 'a man with a beard in a brown jacket with a backpack',
        size: 0.6,
        looks: { walks: { pose: 'walk', feel: 'calm', turn: 'side', count: 8 } },
      },
      ...(/\b(?:dog|puppy)\b/.test(told) && {
        dog: { told: 'a brown dog', size: 0.5, looks: { runs: { gait: 'walk' as const, count: 6 } } },
      }),
    }),
    draw: lasthuman,
  },
  repairs: {
    tells: [
      /\b(?:astronaut|cosmonaut|engineer|spaceman)\b/,
      /\b(?:repair\w*|fix\w*|weld\w*|mend\w*)\b/,
      /\b(?:satellite|space ?station|spaceship|space|station|telescope|hull|panel|outside)\b/,
    ],
    unless: /\b(?:inside|robot|alien|explod\w*|engine room|car|boat|submarine|two|clock|time machine|window)\b/,
    shows:
      'astronaut cosmonaut engineer spaceman man woman she repair fix weld mend satellite space station spaceship ship telescope hull panel solar outside earth behind star spark tool wrench screw light turn go on work float orbit alone antenna',
    draw: repairs,
  },
} satisfies Record<string, Tableau>;
