/*
 * Turns a told sentence and a moment in time into one picture, returned as a single SVG string.
 * Each drawing function reads words in `told` to choose its variant, then derives overlapping
 * stretches of progress from `t`, and those numbers drive poses, props and colours together. Slow
 * idle movement uses raw `time` instead. The strings are joined back to front, so the order of the
 * additions decides what covers what. The record at the end ties each drawing to the patterns and
 * vocabulary that describe its story.
 */
import { shade } from '../../../assets/src/lib/colour';
import { way } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { backseat, glowOf, melody, melodybox } from './keepsakes';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, fits, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { puff } from './kitchen';
import { grass, hills } from './lands';
import { arm, facing, isHer, type One, oneIn } from './pair';
import { headOf, lipsOf, type Pose, partsOf, reach, standing, whole } from './whole';
import { ANYBODY, KIN, WORN } from './words';
import { breath, scalesOf, wing, wyrmBody, wyrmHead } from './wyrm';

/** What goes wrong in front of everybody, and what is put right at a bench. */

const OLD = /\b(?:old|elderly|retired|seventy|eighty|grand(?:ma|pa|mother|father|dad)|granny|widow\w*)\b/;
/** Whoever is old is grey, whatever they work as. */
function aged(told: string): One {
  // Keep whatever `oneIn` found in the text; only hair, bun and glasses are laid over it below.
  const own = oneIn(told);
  // "young" anywhere in the text wins over an old word, so a sentence holding both keeps the plain
  // figure. The patterns carry no g flag, so testing them again and again leaves no position
  // behind.
  if (!OLD.test(told) || /\byoung\b/.test(told)) return own;
  const isHers = isHer(told);
  // The spread has to come first, or the found figure would overwrite the grey hair. Long hair is
  // switched off for both sexes, and only her hair goes up in a bun.
  return { ...own, hair: isHers ? '#D4D6E0' : '#C4C8D2', isLong: false, hasBun: isHers, hasGlasses: true };
}

const CAP =
  fill('M-108 -66Q-120 -140 -20 -150Q90 -150 100 -78Z', '#24365A') +
  rect(-106, -82, 206, 24, '#18243E', 6) +
  fill('M60 -74Q130 -70 142 -44Q100 -56 54 -54Z', '#0E1424') +
  disc(78, -104, 14, '#E8C060');

/** Something small is turned with a screwdriver, and then it plays. */
function boxplays(time: number, stage: Stage) {
  const { told } = stage;
  // `t` drives the story's steps, while swaying and the running tune below use raw `time`.
  const t = turned(time, stage);
  const fit = fits(stage, 620);
  // The tune starts at 0.4 and the smile only at 0.52, so the face answers the music. Until
  // `plays` passes 0.05 the music box is drawn at the fixed moment 0.07 and therefore stands
  // still.
  const [plays, glad] = [done(t, 0.4, 0.56), done(t, 0.52, 0.66)];
  // Counts down from 1 to 0 between 0.34 and 0.42, the reverse of the other two, because it
  // measures work still going on. It overlaps the first notes by a hair.
  const works = 1 - done(t, 0.34, 0.42);
  const cries = /\b(?:cr(?:y|ies|ying)|tears?|weeps?)\b/.test(told);
  const own = aged(told);
  const isInUniform = /\b(?:uniform|driver|postman|conductor|soldier)\b/.test(told);
  const who: One = { ...own, coat: isInUniform ? '#2E4468' : own.coat };
  // The same `at` goes to `reach` for both hands and to `place` for the whole figure. Change it in
  // one place only and the hands no longer meet the box.
  const at = { x: -270, y: 1060, scale: 1.28, isAloft: true };
  // Multiplied by `works`, so the wobble dies away instead of stopping short. It turns the
  // screwdriver and also shifts the hand that holds it.
  const twist = 7 * sway(time, 9) * works;
  // Once the work is all but over the tool becomes undefined and the hand is empty. Its slot in
  // `holds` must match that hand's slot in `hands`, which is the second.
  const tool =
    works > 0.02
      ? place(rect(-9, -74, 18, 66, '#D8503A', 8) + rect(-4, -10, 8, 74, '#C8D0DC', 2), { turn: -38 + twist })
      : undefined;
  // The blink adds 0.9 to eyes already resting at 0.1 when glad, which makes exactly 1 for the
  // short while around 0.78. While the work lasts the eyes are narrowed to 0.35 instead.
  const pose: Pose = {
    lean: mix(15, 5, glad),
    nod: mix(15, 3, glad) + 3 * sway(time, 2) * glad,
    isGlad: glad > 0.4,
    shut: mix(0.35, 0.1, glad) + (Math.abs(t - 0.78) < 0.02 ? 0.9 : 0),
    gaze: [0.6, 1],
    brow: glad > 0.3 ? -0.2 : 0.3,
    garb: isInUniform ? 'suit' : 'casual',
    hat: isInUniform ? CAP : undefined,
    hands: [reach(at, [96, 232]), reach(at, [mix(-10, 20, glad), mix(170 + twist, 236, glad)])],
    holds: [undefined, tool],
  };
  // Shelves and lamp come first, then the figure, then the bench over the lower body, and the
  // music box last on top of the bench.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A2E34') +
    shine(160, 20, 900, '#FFB468', 0.5 + 0.25 * plays) +
    times(
      2,
      row =>
        rect(-900, -270 + row * 190, 1800, 18, '#7E4E36', 4) +
        times(15, i => {
          const [x, y] = [-840 + i * 122, -270 + row * 190];
          // Every third place holds a clock, and the second shelf is shifted by one so that clocks
          // don't stand in columns. The blocks differ in height, yet each is raised by its own
          // height to stay on the shelf: for i = 2, 74 % 50 is 24, so it is 84 tall and starts 84
          // above the board.
          return (i + row) % 3
            ? rect(
                x,
                y - 60 - ((i * 37) % 50),
                62,
                60 + ((i * 37) % 50),
                ['#8A4A3E', '#5A6A72', '#A87A4A', '#6A4A62'][i % 4]!,
                6,
              )
            : disc(x + 40, y - 50, 48, '#C89A5A') +
                disc(x + 40, y - 50, 38, '#F4E4C4') +
                line(`M${x + 40} ${y - 50}V${y - 78}M${x + 40} ${y - 50}L${x + 58} ${y - 42}`, '#3A2430', 5);
        }),
    ) +
    // A lamp on a string, right above the box.
    line('M230 -900V-330', '#1E141C', 7) +
    fill('M150 -260L196 -342H264L310 -260Z', '#2E6A5E') +
    disc(230, -258, 26, '#FFF4C8') +
    shine(230, -220, 420, '#FFDC8A', 0.75) +
    place(whole(who, pose), at) +
    (cries && glad > 0.3 ? disc(-150, mix(-90, 20, (t * 3) % 1), 9, '#D8F0FF', 13, { opacity: 0.9 }) : '') +
    rect(-1300, 250, 2600, 1200, '#8A5638') +
    rect(-1300, 250, 2600, 16, '#B4784E') +
    place(rect(-60, -10, 120, 10, '#C8D0DC', 4) + rect(-112, -14, 62, 18, '#3A6AA8', 7), {
      x: -430,
      y: 330,
      turn: -8,
    }) +
    times(
      5,
      i =>
        disc(420 + i * 44, 336 + (i % 2) * 26, 17, '#D8A84A', 8) +
        disc(420 + i * 44, 334 + (i % 2) * 26, 6, '#7A4A2A', 3),
    ) +
    disc(230, 306, 250, '#000000', 22, { opacity: 0.35 }) +
    place(melodybox(plays > 0.05 ? time : 0.07, mix(0.82, 1, plays), 8), { x: 230, y: 306, scale: 0.74 }) +
    place(melody(time, plays), { x: 230, y: 160, scale: 0.8 });
  // A looping stage keeps its zoom at `fit`; otherwise it closes in to 1.12 times that as `time`
  // runs from 0 to 1.
  return seen(scene, fit * mix(1, 1.12, stage.isLoop ? 0 : time), mix(0, 20, time), mix(0, 10, time)) + edges(0.6);
}

/** Whoever sits beside it holds out a hand, or has it on their knees. */
function besideglow(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const fit = fits(stage, 560);
  const glow = /\bblue|green|red|purple|gold|yellow/.test(told) ? glowOf(told) : '#5AC0FF';
  const own = oneIn(told);
  // This one answer rearranges the whole picture: where the box and the person sit, how the arms
  // go, which way the eyes turn and how strong the light is. A new variant has to be carried
  // through all of them.
  const holds = /\b(?:hold\w*|lap|knees|hugs?|hugging|clutch\w*)\b/.test(told);
  // With the box already on their knees nobody has to reach, so `out` is 1 from the start.
  // Otherwise the hand sets off at 0.4, just when the box is fully awake.
  const [wakes, out] = [done(t, 0.06, 0.4), holds ? 1 : done(t, 0.4, 0.78)];
  // Scaled by `wakes`, so there is no light before the box stirs. With `sway` at 0 and the box
  // awake this is 0.75, and the glowing seam gets an opacity of 0.25 + 0.75 * 0.75, about 0.81.
  const pulse = wakes * (0.75 + 0.2 * sway(time, 4));
  const boxX = holds ? 0 : 250;
  const boxY = holds ? 330 : 200;
  const x = holds ? 0 : -230;
  const stares = done(t, 0.2, 0.34);
  // Metal unless wood or cardboard is named, so a text that says nothing about the material gets
  // the grey box.
  const isMetal = !/\b(?:wood\w*|cardboard)\b/.test(told);
  const [front, top] = isMetal ? ['#6E7A90', '#98A4B8'] : ['#9A6A3E', '#C0925A'];
  const shaking = 3 * sway(time, 29) * wakes;
  // Drawn around its own origin, so that it can be shaken, turned and scaled as one piece. The
  // beam from the lid is left out when the box is held, for the box is painted after the person
  // and the light would stand straight across the face.
  const box =
    disc(0, 122, 210, '#000000', 22, { opacity: 0.4 }) +
    rect(-160, -90, 320, 210, front, 10) +
    fill('M-160 -90H160L134 -136H-134Z', top) +
    line('M-160 -40H160', glow, 9, { opacity: 0.25 + 0.75 * pulse }) +
    rect(-38, -66, 76, 54, '#2A3040', 8) +
    disc(0, -38, 15, glow, undefined, { opacity: 0.3 + 0.7 * wakes }) +
    [-1, 1].map(side => times(3, i => disc(side * 138, -62 + i * 80, 7, '#3E485A'))).join('') +
    (holds ? '' : fill('M-134 -136H134L300 -560H-300Z', glow, { opacity: 0.2 * pulse }));
  // Travels from (-110, 326) by the knees to (80, 130). The left side of the box is at 250 - 160 =
  // 90, so the fingers start just outside it and come to lie on its front. When the box is held
  // this point goes unused, and arms and fingers have fixed places.
  const hand = { x: mix(-110, boxX - 170, out), y: mix(326, boxY - 70, out) };
  // Their knees come towards us.
  const lap =
    fill(`M${x - 184} 900V300Q${x - 170} 244 ${x - 90} 244H${x + 90}Q${x + 170} 244 ${x + 184} 300V900Z`, '#1C2240') +
    [-1, 1]
      .map(
        side =>
          rect(x + side * 92 - 80, 306, 160, 600, '#222A4C', 70) +
          disc(x + side * 92, 352, 86, '#2C3660', 70) +
          disc(x + side * 92 - 8, 334, 48, '#FFFFFF', 24, { opacity: 0.07 }),
      )
      .join('');
  // A separate piece from the arm, since it has to be painted after the box to lie upon it.
  // Flipping gives the other hand from the same outline.
  const fingers = (px: number, py: number, flip: boolean) =>
    place(
      fill('M-34 -26Q20 -38 62 -26Q108 -24 110 -12Q108 -4 96 -4Q110 4 92 12Q96 24 70 24Q20 36 -34 26Z', own.skin) +
        line('M62 -6L94 -5M62 10L88 10M6 -24Q22 -50 44 -46', '#5A2E3A', 4, { opacity: 0.3 }),
      { x: px, y: py, flip },
    );
  // Held, both arms bend outwards around the box. Otherwise a single arm follows `hand`, and the
  // bend of its curve moves with `out` too, so the elbow doesn't stay behind.
  const reaches = holds
    ? arm('M-150 240Q-250 330 -196 350', -190, 350, own, 70) + arm('M150 240Q250 330 196 350', 190, 350, own, 70)
    : arm(
        `M-112 136Q${mix(-30, -50, out)} ${mix(300, 330, out)} ${hand.x - 26} ${hand.y + 4}`,
        hand.x,
        hand.y,
        own,
        70,
      );
  // The order carries the depth: seat, person, knees over the person, light, box over the knees,
  // then arms and fingers over the box.
  const scene =
    backseat(time) +
    (holds ? shine(0, 60, 760, glow, 0.5 * pulse) : '') +
    place(
      facing(own, {
        nod: holds ? 4 * stares : 7 * stares,
        gaze: [holds ? 0 : 1, mix(0, 1, stares)],
        brow: -0.8 * stares,
        gape: 0.8 * stares,
      }),
      { x, y: holds ? -110 : -90, scale: 0.94 },
    ) +
    lap +
    shine(boxX, boxY + (holds ? 60 : 0), holds ? 440 : 620, glow, 0.8 * pulse) +
    place(box, { x: boxX + shaking, y: boxY + (holds ? 20 : 0), scale: holds ? 0.95 : 1, turn: 0.5 * shaking }) +
    reaches +
    (holds ? fingers(-176, 350, false) + fingers(176, 350, true) : fingers(hand.x, hand.y, false));
  return seen(scene, fit * mix(1, 1.16, stage.isLoop ? 0 : time), 0, mix(10, 40, time)) + edges(0.6);
}

/** It only wanted to say hello. */
function hatburnt(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const fit = fits(stage, 700);
  const scales = scalesOf(told);
  // A burp needs no tickle, so this only removes the small specks drifting in front of the nose.
  const burps = /\b(?:burp\w*|belch\w*|hiccup\w*)\b/.test(told);
  const rides = /\b(?:rid(?:e|es|ing)|rider|on (?:its|his|her|the) (?:back|neck))\b/.test(told);
  // Four beats follow one another. The tickle builds to 0.36 and lets go by 0.42, the fire bursts
  // out at 0.39 while the head is still coming forward, the hat burns from 0.46 to 0.64, and
  // remorse begins at 0.66, when the flame is gone. Move one and the others have to follow.
  const tickled = done(t, 0.12, 0.36) * (1 - done(t, 0.38, 0.42));
  const fires = done(t, 0.39, 0.43) * (1 - done(t, 0.6, 0.66));
  const burnt = done(t, 0.46, 0.64);
  const sorry = done(t, 0.66, 0.78);
  const dim = shade(scales.tone, 0.2);
  // The tickle draws the head back and up, and the fire throws it forward and down: x is -206 at
  // the full tickle and -106 at the full blast, from a rest of -150. Neck, breath and specks all
  // read this point, so they stay attached.
  const head = {
    x: -150 - 56 * tickled + 44 * fires,
    y: -150 - 44 * tickled + 26 * fires,
    turn: -20 * tickled + 8 * fires,
  };
  const leg = (x: number, tone: string) =>
    line(`M${x} 190Q${x + 16} 300 ${x + 4} 372`, tone, 74) +
    fill(`M${x - 40} 410Q${x - 36} 352 ${x + 10} 350Q${x + 80} 356 ${x + 88} 410Z`, tone) +
    times(3, i => fill(`M${x + 22 + i * 24} 410l14 -22l14 22Z`, '#F6E8C8'));
  // The rider is the same boy whatever the text says; `told` only decides whether he is there. His
  // mouth stays partly open through the apology because the larger of the two amounts is taken.
  const rider = rides
    ? place(
        whole(
          { ...oneIn('a boy'), coat: '#D8503A' },
          {
            isChild: true,
            hips: [0, 240],
            feet: [
              [110, -40],
              [90, -30],
            ],
            hands: [
              [150, -420],
              [140, -410],
            ],
            gape: Math.max(fires, sorry * 0.7),
            isGlad: sorry > 0.3,
            brow: -0.6 * fires,
          },
        ),
        { x: -452, y: 196, scale: 0.44 },
      )
    : '';
  // The tail and belly are fixed, and the last three points follow the head by growing shares,
  // 0.4, 0.5 and then wholly, which bends the neck smoothly. Far wing and far leg go before the
  // body, near ones after. The rider sits under the near wing, which is drawn smaller when he is
  // there so that it covers less of him.
  const dragon =
    disc(-430, 412, 330, '#12301E', 22, { opacity: 0.3 }) +
    place(wing(scales, -0.2 + 0.9 * tickled, true), { x: -380, y: 60, scale: 0.62 }) +
    leg(-300, shade(scales.tone, 0.26)) +
    wyrmBody(
      [
        ...way('-790 250 8, -770 350 40, -690 372 76, -580 330 170, -470 240 240, -370 130 210'),
        [mix(-300, head.x - 150, 0.4), 10, 150],
        [mix(-240, head.x - 60, 0.5), mix(-90, head.y + 30, 0.5), 118],
        [head.x - 40, head.y + 10, 104],
      ],
      scales,
    ) +
    disc(-560, 300, 124, dim, 110) +
    disc(-566, 294, 112, scales.tone, 100) +
    fill('M-640 410Q-630 350 -560 352H-470Q-420 360 -416 410Z', scales.tone) +
    leg(-370, scales.tone) +
    rider +
    place(wing(scales, -0.3 + 0.9 * tickled), { x: -470, y: 110, scale: rides ? 0.4 : 0.6 }) +
    place(
      wyrmHead(scales, {
        jaws: Math.max(0.5 * tickled, fires),
        look: fires > 0.2 || tickled > 0.4 ? 'squeeze' : sorry > 0.3 ? 'fear' : 'open',
        gaze: [0.9, 0.2],
      }),
      { ...head, scale: 0.84 },
    );
  // The text describes the victim only when it names a woman, lady or girl; otherwise he is a
  // fixed man in blue.
  const own = { ...oneIn(/\b(?:woman|lady|girl)\b/.test(told) ? told : 'a man in a blue shirt'), isLong: false };
  const at = { x: 380, y: 412, scale: 0.72, flip: true };
  // Between the first flame at 0.39 and the first burning at 0.46, so the fright is complete
  // before the hat starts to go.
  const shocked = done(t, 0.42, 0.46);
  const soot = burnt > 0.5;
  const brim = soot ? '#2A2028' : '#E8C060';
  // The share of the crown that still stands.
  const left = 1 - burnt;
  // The crown sinks with `left`: its upper control point is at -84 - 122 = -206 when whole and at
  // -145 when half is gone. Below 0.03 a jagged stump takes over, so no flat sliver remains. Soot
  // and the staring eye belong to the same string and therefore move with the hat.
  const hat =
    (left > 0.03
      ? fill(
          `M-66 -84Q-70 ${-84 - 116 * left} 0 ${-84 - 122 * left}Q70 ${-84 - 116 * left} 66 -84Z`,
          burnt > 0.1 ? '#6A4630' : '#E8C060',
        ) + rect(-68, -104, 134, 22 * left, '#B8443A')
      : fill('M-66 -84L-50 -112L-34 -88L-12 -120L10 -90L34 -116L66 -84Z', '#2A2028')) +
    fill(`M-150 -74Q0 ${-112} 150 -74Q0 -52 -150 -74Z`, brim) +
    (soot
      ? disc(40, 6, 60, '#1A1420', 74, { opacity: 0.34 }) +
        disc(66, -12, 15, '#FFFFFF', 13) +
        disc(70, -11, 6, '#1A1420')
      : '');
  // Until 0.4 one hand waves and the other is left to its default; then both are thrown up. As
  // remorse sets in, the leaning back and the open mouth fade, but the brow stays raised.
  const pose: Pose = {
    lean: -9 * shocked * (1 - sorry),
    nod: -6 * shocked,
    isGlad: t < 0.4,
    gape: 0.6 * shocked * (1 - sorry),
    brow: -0.9 * shocked,
    hat,
    hands:
      t < 0.4
        ? [undefined, [150, -690 + 24 * sway(time, 5)]]
        : [
            [90, -560],
            [mix(150, 70, sorry), -600],
          ],
  };
  // Needs the finished pose, since lean and nod move the head.
  const [hx, hy] = headOf(pose);
  // Turns the figure's own head point into a point of the scene, where flame and smoke are drawn.
  // x is subtracted because the figure is flipped, and 90 more is taken off to get above the head.
  // A head at (10, -600) would give 380 - 7.2 = 372.8 and 412 - 690 * 0.72 = -84.8.
  const crown = { x: at.x - hx * at.scale, y: at.y + (hy - 90) * at.scale };
  // Fire is painted after both dragon and victim, so it passes in front of them. Smoke comes later
  // still, and a small flame sits on the hat only between the end of the blast and the apology,
  // during which it shrinks.
  const scene =
    sky(['#5AA8E0', '#B4DCF2', '#F8F0D0'], -450, 220) +
    shine(420, -300, 420, '#FFF8D8', 0.8) +
    hills(150, '#A8CC8E', 3) +
    hills(220, '#86B86A', 1) +
    place(
      rect(-90, -130, 180, 130, '#F0DCC0') +
        fill('M-114 -124L0 -224L114 -124Z', '#B4503E') +
        rect(-22, -76, 44, 76, '#7A4A3A'),
      { x: 600, y: 236, scale: 0.9 },
    ) +
    rect(-1300, 330, 2600, 1200, '#74AC56') +
    grass(338, 110, 30, '#639A48', time) +
    dragon +
    standing(own, pose, at) +
    breath({ x: head.x + 160, y: head.y + 20 }, { x: crown.x - 20, y: crown.y - 46 }, time, fires, 0.8) +
    (burnt > 0.05
      ? times(6, i => {
          // Six puffs share one cycle, each a sixth behind the next, and run through it three
          // times. With `time` 0.6 and i = 3 this is 2.3 % 1 = 0.3, so the puff has risen 63 and
          // grown to 26.2. It is fully transparent when it wraps round, so the jump back to the
          // hat isn't seen.
          const part = (time * 3 + i / 6) % 1;
          return disc(
            crown.x + 26 * Math.sin(part * 6 + i),
            crown.y - 20 - 210 * part,
            16 + 34 * part,
            '#5A5260',
            undefined,
            {
              opacity: 0.6 * (1 - part) * burnt,
            },
          );
        }) +
        (fires < 0.2 && sorry < 0.6
          ? place(
              fill('M0 0Q-26 -28 0 -84Q26 -28 0 0Z', '#FF9A2E') + fill('M0 -4Q-13 -22 0 -54Q13 -22 0 -4Z', '#FFF0A8'),
              {
                x: crown.x,
                y: crown.y + 16,
                scale: 1 - sorry,
                turn: 8 * sway(time, 9),
              },
            )
          : '')
      : '') +
    (tickled > 0.2 && !burps
      ? times(3, i => disc(head.x + 196 + i * 15, head.y - 60 - i * 26 + 8 * sway(time, 12, i / 3), 6, '#FFF6C8'))
      : '');
  // The scene trembles only while the fire is strong. The edges are added outside the trembling
  // group and keep still.
  return (
    place(seen(scene, fit * mix(0.98, 1.03, done(t, 0.5, 0.9)), -20, 10), {
      x: fires > 0.3 ? 5 * Math.sin(time * 400) : 0,
    }) + edges(0.35)
  );
}

/** Two sponges with jam and cream between them. */
const sponge = (hit: number) =>
  disc(0, 0, 128, '#F4F4FA', 14) +
  rect(-96, -40, 192, 38, '#DCA050', 14) +
  rect(-100, -54, 200, 12, '#FFFFFF', 6) +
  rect(-98, -64, 196, 13, '#C82A44', 6) +
  (hit > 0.2
    ? fill('M-96 -62Q-90 -90 -50 -84L-20 -66H30L60 -86Q92 -88 96 -62Z', '#E8B060')
    : rect(-96, -102, 192, 40, '#E8B060', 16) +
      disc(0, -100, 80, '#FFFFFF', 7, { opacity: 0.8 }) +
      times(3, i => disc(-30 + i * 30, -110, 13, '#D82A44', 12)));
/**
 * "father" needs another word after it to count as clergy, so the word on its own at the end of a
 * text doesn't.
 */
const VICAR = /\b(?:vicar|priest|pastor|reverend|parson|rector|father \w+)\b/;

/** One spoonful of jam, or one step too far, and a face lands in the sponge. */
function cakeface(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  const fit = fits(stage, 640);
  const isVicar = VICAR.test(told);
  // Chooses between the two stories: a spoonful that disagrees with him, or a stumble.
  const tastes = /\b(?:tast\w*|spoon\w*|jam|bites?|eats?|tries|poison\w*)\b/.test(told);
  const falls = done(t, 0.44, 0.56);
  // Putting "old" before the text makes `aged` give grey hair to a judge, vicar, mayor or priest,
  // unless the text says young. Coat and trousers come after the spread so that they win.
  const own: One = {
    ...(/\b(?:judge|vicar|mayor|priest)\b/.test(told) ? aged(`old ${told}`) : oneIn(told)),
    coat: isVicar ? '#24222E' : '#7A5A3E',
    hasTrousers: true,
  };
  // Up to the mouth by 0.2, held there, and down again by 0.4, before the fall begins at 0.44. It
  // stays 0 for one who trips.
  const spoon = tastes ? done(t, 0.06, 0.2) * (1 - done(t, 0.3, 0.4)) : 0;
  const unwell = done(t, 0.34, 0.42);
  const at = { x: -300, y: 410, scale: 0.8 };
  // Handed over as `hat` below although it is worn at the neck or chest, because that slot takes
  // any drawing. The rosette shrinks to nothing as its wearer goes down.
  const collar = isVicar
    ? rect(-30, 100, 66, 22, '#FFFFFF', 5)
    : place(
        fill('M-14 10L-20 76L0 60L20 76L14 10Z', '#C83A3A') + disc(0, 0, 32, '#E8503E') + disc(0, 0, 18, '#FFF4DC'),
        {
          x: 20,
          y: 236,
          scale: 1 - falls,
        },
      );
  // The stumbling swells from 0.1 and is taken away by the fall, so it doesn't shake a body
  // already lying in the cake.
  const trips = tastes ? 0 : sway(time, 3) * (1 - falls) * done(t, 0.1, 0.3);
  // The part of the pose that decides where the mouth is. It is made first, because the spoon hand
  // in the full pose needs the lips, and the lips need lean, hips and nod.
  const stance: Pose = {
    lean: mix(4 + 7 * trips, 94, falls),
    hips: [mix(0, -26, falls), 0],
    nod: mix(0, 36, falls),
  };
  const [lx, ly] = lipsOf(stance);
  // The hand mixes twice: the inner step goes from (210, -520) to beside the lips with `spoon`,
  // the outer one from there to (230, -200) with `falls`, so the fall wins in the end. The spoon
  // is let go once a fifth of the fall is done.
  const pose: Pose = {
    ...stance,
    garb: isVicar ? 'casual' : 'suit',
    legs: isVicar ? '#1E1C28' : undefined,
    isGlad: tastes && t > 0.18 && t < 0.35,
    shut: tastes && t > 0.18 && t < 0.34 ? 0.9 : 0,
    gape: spoon > 0.8 ? 0 : 0.8 * unwell,
    brow: -0.9 * unwell,
    hat: collar,
    hands: [
      [mix(170, 540, falls), mix(-560, -450, falls)],
      tastes
        ? [mix(mix(210, lx + 96, spoon), 230, falls), mix(mix(-520, ly + 22, spoon), -200, falls)]
        : [mix(190, 230, falls), mix(-700, -200, falls) + 60 * trips],
    ],
    holds: [
      undefined,
      tastes && falls < 0.2
        ? place(rect(-5, -80, 10, 84, '#D8DEE8', 4) + disc(0, -92, 14, '#C82A44', 18), { turn: mix(-20, -78, spoon) })
        : undefined,
    ],
  };
  // Taken apart so that the crumbs can go between: far side and body, then the burst sponge over
  // the face, then the near side over both.
  const [far, body, near] = partsOf(own, pose);
  const crowd = (
    [
      'a woman in a yellow dress',
      'a man in a green jumper',
      'an old woman in a purple dress',
      'a boy in a red jumper',
    ] as const
  )
    .map((who, i) => {
      // Each onlooker gasps 0.02 after the one before, from 0.5 for the first to 0.56 for the boy.
      const gasp = done(t, 0.5 + i * 0.02, 0.57 + i * 0.02);
      const isOld = OLD.test(who);
      // The little hop is a half sine, so it is 0 before and after the gasp and 16 at its middle.
      // Only the two with raised hands get points of their own.
      return place(
        whole(isOld ? aged(who) : oneIn(who), {
          view: 'front',
          isChild: i === 3,
          isGlad: gasp < 0.4,
          gape: gasp,
          brow: -gasp,
          gaze: [-0.9, gasp],
          // Every other one throws up their hands.
          hands:
            i % 2
              ? undefined
              : [
                  [mix(-110, -170, gasp), mix(-480, -1010, gasp)],
                  [mix(110, 170, gasp), mix(-480, -1010, gasp)],
                ],
        }),
        { x: [130, 310, 480, 640][i]!, y: 350 - 16 * Math.sin(gasp * Math.PI), scale: i === 3 ? 0.46 : 0.62 },
      );
    })
    .join('');
  // Starts at 0.545, just before the face is fully down at 0.56, and reaches 1 at 0.845. It isn't
  // clamped, so whatever uses it checks the range itself.
  const splat = (t - 0.545) / 0.3;
  const scene =
    sky(['#6AB4E8', '#C4E4F4', '#FFF8DC'], -450, 160) +
    hills(110, '#A4CC8A', 3) +
    // A church, for it is that kind of a village.
    place(
      rect(-60, -250, 100, 250, '#B8B4AC') +
        fill('M-72 -246L-10 -380L52 -246Z', '#6E6A78') +
        rect(40, -130, 190, 130, '#C4C0B6') +
        fill('M30 -126L60 -190H210L240 -126Z', '#7A7684') +
        disc(-10, -196, 22, '#F4ECD4'),
      { x: -600, y: 150, scale: 0.9 },
    ) +
    rect(-1300, 150, 2600, 1300, '#82BC60') +
    fill('M0 -330L-60 170H860V-330Z', '#F8F0E0') +
    times(6, i =>
      fill(`M${i * 150} -330L${-50 + i * 156} 170H${30 + i * 156}L${76 + i * 150} -330Z`, '#E87A7A', { opacity: 0.55 }),
    ) +
    line('M-900 -300Q-450 -180 0 -330Q450 -190 900 -320', '#FFFFFF', 5) +
    times(15, i => {
      const x = -840 + i * 120;
      // How far along its own half of the string a flag hangs, since the string sags twice and is
      // tied up in the middle. The eighth flag has x = 0, so u is 0 and it hangs at -312, the
      // height of the knot; a flag halfway along would hang 76 lower.
      const u = ((x + 900) % 900) / 900;
      return place(fill('M-34 0H34L0 62Z', ['#E85A5A', '#F4C84A', '#5AA8D8', '#7AC07A'][i % 4]!), {
        x,
        y: -312 + 76 * Math.sin(u * Math.PI),
        turn: 5 * sway(time, 2, i / 5),
      });
    }) +
    crowd +
    disc(-300, 414, 130, '#12301E', 15, { opacity: 0.3 }) +
    // The table, and all that was baked for it.
    rect(-160, 120, 1000, 24, '#FFFFFF', 6) +
    fill('M-160 140H840V420H-150Z', '#F4F6FC') +
    times(9, i => fill(`M${-150 + i * 112} 140h56v74q-28 26 -56 0Z`, '#8EB4E0', { opacity: 0.6 })) +
    place(sponge(falls), { x: 30, y: 118 }) +
    place(far + body, at) +
    // Half of the face is in it.
    (falls > 0.9
      ? rect(-66, 66, 192, 50, '#DCA050', 14) +
        rect(-72, 50, 204, 20, '#FFFFFF', 10) +
        rect(-68, 66, 196, 10, '#C82A44', 5) +
        times(7, i => disc(-62 + i * 31, 48 - (i % 3) * 9, 21 + (i % 2) * 7, i % 3 ? '#FFFFFF' : '#FFF0D0'))
      : '') +
    place(near, at);
  // Painted after the whole scene: the untouched cakes in front, then the flying bits and the
  // puff.
  const after =
    times(3, i => place(sponge(0), { x: 330 + i * 230, y: 118, scale: 0.72 })) +
    (splat > 0 && splat < 1
      ? many(30, 5, ({ between }, i) => {
          // Each bit gets a sideways and an upward speed, and the squared term pulls it down. With
          // vy = -300 it is at 60 - 150 + 130 = 40 halfway and at 280 in the end, so it rises a
          // little and then drops past the table top.
          const [vx, vy] = [between(-320, 320), between(-420, -140)];
          return disc(
            40 + vx * splat,
            60 + vy * splat + 520 * splat * splat,
            between(9, 24) * (1 - splat * 0.5),
            ['#FFFFFF', '#FFF4DC', '#C82A44', '#E8B060'][i % 4]!,
          );
        })
      : '') +
    puff((t - 0.545) / 0.26, 40, 50, 170, '#FFFFFF', 7);
  // The jolt lasts for the first fifth of the splat, from 0.545 to 0.605.
  return (
    place(
      seen(
        scene + after,
        fit * mix(1, 1.08, done(t, 0.3, 0.6)),
        mix(60, 40, done(t, 0.3, 0.6)),
        mix(0, 24, done(t, 0.3, 0.6)),
      ),
      {
        y: splat > 0 && splat < 0.2 ? 9 * Math.sin(time * 400) : 0,
      },
    ) + edges(0.35)
  );
}

/**
 * Words common to the four vocabularies, parted by spaces; each entry adds its own after it.
 */
const FOLK = `${ANYBODY} ${WORN} ${KIN} old young elderly`;

/**
 * Each `tells` list splits its story into ingredients, such as the music box and the mending,
 * while `unless` names words that belong to other stories. All the patterns are lower case without
 * the i flag, so capitals in a text wouldn't match.
 */
export const mishaps = {
  boxplays: {
    tells: [/\bmusic(?:al)? box\b/, /\b(?:mends?|repairs?|fix(?:es)?|broken|restores?|workshop|shop|screwdriver)\b/],
    unless: /\b(?:ghost|doll|haunted|throws?|steals?|breaks|smash\w*|falls?|drops?|customer|outside)\b/,
    shows: `${FOLK} music musical box glasses mend repair fix break restore workshop shop repairman watchmaker clockmaker driver bus screwdriver tool lamp table bench sit hold begin play work again turn spin dancer ballerina melody tune song small must cry tear happy joy light warm finally after year shelf clock`,
    draw: boxplays,
  },
  besideglow: {
    tells: [
      /\b(?:box|case|cube|crate|package|parcel)\b/,
      /\b(?:back ?seat|seat of (?:a|the|his|her) (?:car|taxi|truck|cab)|(?:car|taxi|cab)\b)/,
      /\b(?:glow\w*|hum\w*|lights? up|shin\w*|pulsat\w*|pulses?)\b/,
      /\b(?:he|she|him|his|her|man|woman|guy|girl|boy|passenger|dude|teen\w*|someone|somebody)\b/,
    ],
    unless: /\b(?:dog|cat|gift|throws?|explo\w*|crash\w*|police|outside the car|trunk|two|they|opens?)\b/,
    shows: `${FOLK} passenger metal steel iron wooden cardboard box case cube crate package parcel back seat backseat car taxi cab drive inside glow hum light lights shine pulse pulsate vibrate shake start reach touch hold lap knee stare look confuse wtf city street lamp go pass past outside window night strange mysterious blue sit next beside on`,
    draw: besideglow,
  },
  hatburnt: {
    tells: [
      /\b(?:dragons?|wyvern)\b/,
      /\b(?:sneez\w*|burps?|belch\w*|hiccup\w*|coughs?|breathes?|burns?|burnt|accidentally)\b/,
      /\b(?:hats?|cap|hair|eyebrows?)\b/,
    ],
    unless: /\b(?:castle|village|city|sleep\w*|fight\w*|knight|wizard|goose|two dragons|kitchen|cake|birthday)\b/,
    shows: `${FOLK} dragon wyvern mayor baby eyebrow sneeze burp belch hiccup cough breathe breath accident accidentally fire flame burn set singe scorch off hat cap ride back neck farmer smoke sorry embarrass lol funny small big nose tickle catch away by`,
    draw: hatburnt,
  },
  cakeface: {
    tells: [
      /\b(?:sponges?|cakes?|trifle|pies?|pudding|gateau)\b/,
      /\b(?:falls?|drops dead|collaps\w*|faceplants?|face[- ]?first|dies|keels|lands?|trips?)\b/,
      /\b(?:judge|vicar|priest|pastor|reverend|mayor|man|guy|parson|he|grandpa|uncle|baker|poison\w*)\b/,
    ],
    unless: /\b(?:wedding|bride|groom|birthday|cat|dog|kitchen|child|throws?|oven|dragon|robot|restaurant|she)\b/,
    shows: `${FOLK} judge vicar priest pastor reverend parson mayor village show fete fair fayre bake baking contest competition church garden tent marquee table taste spoonful spoon jam bite eat try lovely dead drop die fall collapse land trip faceplant face first victoria sponge cake trifle pie pudding cream everybody everyone gasp crowd shock poison flat keel murder mystery cozy cosy`,
    draw: cakeface,
  },
} satisfies Record<string, Tableau>;
