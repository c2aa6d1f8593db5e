/*
 * Draws two quiet scenes as SVG strings: someone reading a letter by a window, and a hand holding
 * a phone while an answer is being typed. Both read the told sentence for its mood, turn `time`
 * into overlapping stretches of progress and join the layers back to front. The letter may be wept
 * over, smiled at, pressed to the chest or burnt; the typing dots may give way to a heart or
 * vanish without one. On a looping stage the story is held at one moment and only swaying, flames,
 * weather and the like go on.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times } from './kit';
import { arm, isHer, oneIn, profile } from './pair';
import { falling, flakes } from './rain';
import { candle } from './things';
import { ANYBODY, WORN } from './words';

/** Letters, and what they do to those who read them. */

const written = (burnt: number, time: number) =>
  // What has burnt isn't there any more; the edge of what is left glows.
  fill(
    `M-92 -130H92V${mix(130, -130, burnt)}${burnt > 0 ? times(9, i => `L${92 - (i + 1) * 20} ${mix(130, -130, burnt) + (i % 2 ? 14 : -12)}`) : 'L-92 130'}L-92 ${mix(130, -130, burnt)}Z`,
    '#FFF8E6',
  ) +
  times(9, i =>
    -100 + i * 24 < mix(120, -136, burnt)
      ? line(`M-70 ${-100 + i * 24}H${[66, 58, 70, 40, 66, 52, 68, 60, 20][i]}`, '#6A6A8A', 5)
      : '',
  ) +
  (burnt > 0.01 && burnt < 0.99
    ? line(
        `M-92 ${mix(130, -130, burnt)}${times(9, i => `L${-92 + (i + 1) * 20} ${mix(130, -130, burnt) + (i % 2 ? -12 : 14)}`)}`,
        '#3A2420',
        10,
      ) +
      times(7, i =>
        place(fill('M0 0Q-22 -30 0 -84Q22 -30 0 0Z', '#FF8A2E') + fill('M0 0Q-11 -20 0 -50Q11 -20 0 0Z', '#FFE88A'), {
          x: -76 + i * 25,
          y: mix(130, -130, burnt) + 6,
          scale: 0.8 + 0.4 * Math.abs(sway(time, 6, i / 5)),
          turn: 9 * sway(time, 5, i / 7),
        }),
      ) +
      shine(0, mix(130, -130, burnt), 240, '#FFA04A', 0.8)
    : '');

/** By the window, where there is still some light. */
function readsLetter(time: number, stage: Stage) {
  const { told } = stage;
  const one = { ...oneIn(told), isMan: !isHer(told) };
  const burns = /\bburn\w*|\bfire\b|\bflames?\b/.test(told);
  const laughs = /\b(?:laugh\w*|smil\w*|happy|joy)\b/.test(told);
  // Weeping is also what happens when the text names no mood: without laughter or fire the reader
  // cries.
  const weeps = /\b(?:cr(?:y|ies|ying)|tears?|weep\w*|sob\w*|sad|wipes?)\b/.test(told) || (!laughs && !burns);
  // A burning letter makes it night whatever the text says, since the candle that lights it is
  // drawn only then.
  const isNight = burns || /\b(?:night|candle|midnight|dark)\b/.test(told);
  const isWet = /\brain\w*/.test(told);
  // A loop rests at 0.4, where a tear is on its way and the letter is neither pressed nor burning
  // yet.
  const t = stage.isLoop ? 0.4 : time;
  // The tear has run its course at 0.6, and there the pressing starts. Burning rules pressing out,
  // so only one of the two ever moves the letter.
  const [tear, presses, lights] = [
    weeps ? done(t, 0.26, 0.6) : 0,
    burns ? 0 : done(t, 0.6, 0.78),
    burns ? done(t, 0.36, 0.5) : 0,
  ];
  // The sheet is eaten from the foot upwards, starting when it has reached the candle at 0.5. At
  // 0.5 burnt the edge of the paper is at y = 0, and only lines of writing above -8 are still
  // drawn, which leaves the four at -100, -76, -52 and -28.
  const burnt = burns ? done(t, 0.5, 0.94) : 0;
  // The inner mix draws the letter in to the chest, the outer one carries it towards the candle at
  // x = 330. As one of the two amounts is always 0, they never pull against each other.
  const letter = {
    x: mix(mix(176, 40, presses), 250, lights),
    y: mix(mix(150, 226, presses), 90, lights),
    turn: mix(mix(-6, 13, presses), 4, lights) + sway(time, 1),
    scale: mix(1, 0.86, presses),
  };
  // The hand holds the lower left of the sheet and climbs as the paper goes: at full scale it is
  // 70 below the middle at first, 21 below when half is burnt and 28 above at the end. Held at 70
  // it would soon be gripping nothing.
  const hands = { x: letter.x - 70 * letter.scale, y: letter.y + 70 * letter.scale * (1 - burnt * 1.4) };
  // Three bands of sky from top to bottom. Night comes before rain, so a rainy night has the dark
  // colours.
  const view = isNight
    ? ['#101640', '#2E3470', '#6A5688']
    : isWet
      ? ['#56688A', '#8E9EB4', '#C4CCD4']
      : ['#7A6AB0', '#F09A80', '#FFDCA0'];
  // The letter has two places in this order. Pressed, it goes before the arm, which then lies over
  // it; read or burning, it goes after the arm, with the fingers on top. It disappears once 0.94
  // is burnt, and the fingers follow at 0.96.
  const scene =
    rect(-1300, -1300, 2600, 2600, isNight ? '#4A2E3E' : '#B87A62') +
    rect(110, -410, 500, 640, '#F4E4CC', 8) +
    `<g>${rect(136, -384, 448, 588, view[1]!)}</g>` +
    place(rect(0, -196, 448, 196, view[0]!, 0, { opacity: 0.6 }), { x: 136, y: -188 }) +
    rect(136, 20, 448, 184, view[2]!, 0, { opacity: 0.8 }) +
    (isNight
      ? disc(470, -290, 40, '#FFF4D0') +
        many(14, 3, ({ between }) => disc(between(150, 570), between(-370, -40), 3, '#FFFFFF'))
      : isWet
        ? ''
        : disc(430, 60, 64, '#FFF4C8') + shine(430, 60, 420, '#FFE4A8', 0.85)) +
    times(6, i => disc(170 + i * 80, 204, 62, isNight ? '#1E2A4E' : '#7E6A7A', 52)) +
    rect(110, 204, 500, 30, '#F4E4CC') +
    line('M360 -384V204M136 -110H584', '#F4E4CC', 14) +
    rect(80, 228, 560, 28, '#D8BE9C', 6) +
    [0, 1]
      .map(i =>
        fill(
          i
            ? `M660 -430H560Q${540 + 10 * sway(time, 1)} -90 ${590 + 12 * sway(time, 1, 0.2)} 250H680Z`
            : `M60 -430H160Q${180 + 10 * sway(time, 1, 0.4)} -90 ${126 + 12 * sway(time, 1, 0.6)} 250H40Z`,
          isNight ? '#7A3E4E' : '#E8C48A',
        ),
      )
      .join('') +
    (isNight ? '' : fill('M110 230H610L240 900H-500Z', '#FFE9B8', { opacity: 0.14 })) +
    (isNight
      ? place(candle(time), { x: 330, y: 330, scale: 1.2 }) +
        rect(90, 328, 900, 400, '#5A3428') +
        rect(90, 320, 900, 18, '#7A4A38')
      : '') +
    shine(-60, -60, 460, isNight ? '#FFB86A' : '#FFE4B8', 0.4) +
    place(
      profile(one, {
        nod: mix(12, mix(4, -7, Number(laughs)), presses) - 8 * lights,
        shut: presses > 0.5 ? 1 : Math.abs(t - 0.2) < 0.015 ? 1 : 0.2,
        gaze: [0, 1],
        isGlad: laughs ? t > 0.3 : presses > 0.7,
        brow: weeps ? -0.9 : burns ? 0.5 : 0,
        gape: laughs && t > 0.4 && presses < 0.3 ? 0.5 : 0,
      }) +
        (tear > 0 && tear < 1
          ? place(fill('M0 -16Q13 2 9 10Q0 18 -9 10Q-13 2 0 -16Z', '#CDEBFF'), {
              x: mix(66, 48, tear),
              y: mix(4, 84, tear),
              scale: 0.9,
            })
          : '') +
        (tear > 0 ? line(`M66 4Q60 40 ${mix(64, 50, tear)} ${mix(6, 80, tear)}`, '#E4F4FF', 5, { opacity: 0.7 }) : ''),
      { x: -120, y: -40, scale: 1.12 },
    ) +
    (presses > 0.5 ? place(written(0, time), letter) : '') +
    arm(
      `M-170 230Q${mix(-60, -110, presses)} ${mix(420, 400, presses)} ${hands.x - 14} ${hands.y + 34}`,
      hands.x + 10,
      hands.y + 14,
      one,
      62,
    ) +
    (presses > 0.5 || burnt > 0.94 ? '' : place(written(burnt, time), letter)) +
    (burnt < 0.96 ? times(3, i => line(`M${hands.x + 2} ${hands.y - 4 + i * 15}h30`, one.skin, 15)) : '') +
    (burnt > 0
      ? many(26, 5, ({ between, next }) => {
          // Each spark starts at a point of its own and goes round twice while `time` runs from 0
          // to 1. At 0.25 it has risen 95, at 0.5 it turns from ember to ash, and it has faded out
          // when it begins again. All of them are faint until a quarter of the letter has burnt.
          const own = (next() + time * 2) % 1;
          return disc(
            letter.x + between(-80, 80) + 40 * Math.sin(own * 8),
            letter.y - 60 - 380 * own,
            between(3, 8),
            own < 0.5 ? '#FFB04A' : '#5A4A4A',
            undefined,
            { opacity: (1 - own) * Math.min(1, burnt * 4) },
          );
        })
      : '') +
    (isWet ? `<g opacity="0.5">${falling(50, 4, time)}</g>` : /\bsnow\w*/.test(told) ? flakes(time, 0) : '');
  // Framing follows `t`, not `time`, so in a loop the view doesn't move.
  return seen(scene, mix(1, 1.2, t), mix(0, 20, t), mix(0, 20, t)) + edges(isNight ? 0.65 : 0.45);
}

/**
 * Own messages end at x = 190 and the others begin at -190, whatever their width. Two lines make a
 * bubble 34 + 52 = 86 high, and at 260 wide its bars are 216 and about 151 long.
 */
const bubble = (y: number, isMine: boolean, wide: number, lines: number) =>
  rect(isMine ? 190 - wide : -190, y, wide, 34 + lines * 26, isMine ? '#4A8AF0' : '#E4E8F0', 22) +
  times(lines, i =>
    rect(
      (isMine ? 190 - wide : -190) + 22,
      y + 22 + i * 26,
      (wide - 44) * [1, 0.7, 0.86][i % 3]!,
      11,
      isMine ? '#CFE2FF' : '#9AA4B8',
      5,
    ),
  );

/** Three dots, for a whole evening. */
function typing(time: number, stage: Stage) {
  const { told } = stage;
  // Even a plain "but" counts as a message that doesn't come.
  const deletes = /\b(?:delet\w*|eras\w*|doesn'?t send|never sends?|stops?|disappear\w*|but)\b/.test(told);
  // A loop rests at 0.3, where the dots are showing in both variants and nothing has arrived.
  const t = stage.isLoop ? 0.3 : time;
  // When the message is deleted the dots come twice, and the two stretches can be added because
  // the first is over at 0.48 and the second starts at 0.58. Otherwise they come once and are gone
  // at 0.64, the moment the answer begins.
  const dots = deletes
    ? done(t, 0.06, 0.12) * (1 - done(t, 0.44, 0.48)) + done(t, 0.58, 0.62) * (1 - done(t, 0.84, 0.88))
    : done(t, 0.06, 0.12) * (1 - done(t, 0.6, 0.64));
  const comes = deletes ? 0 : done(t, 0.64, 0.74);
  const thumb = 9 * sway(time, 3);
  const one = oneIn(told);
  // Drawn upright around its own origin and tilted afterwards as one piece. The last bubble ends
  // at -84 + 86 = 2, so the dots fit at 24, and the answer slides from 60 up to 20 to take their
  // place.
  const phone =
    rect(-236, -410, 472, 900, '#14141E', 60) +
    rect(-214, -384, 428, 850, '#FAFBFF', 42) +
    rect(-214, -384, 428, 90, '#F0F2F8', 42) +
    disc(-150, -334, 30, '#F08AA8') +
    fill('M-150 -322C-172 -338 -164 -354 -153 -348L-150 -342L-147 -348C-136 -354 -128 -338 -150 -322Z', '#FFFFFF') +
    rect(-106, -346, 130, 13, '#3A4258', 6) +
    rect(-106, -324, 80, 9, '#8ACB8A', 4) +
    bubble(-262, true, 260, 2) +
    bubble(-160, false, 230, 1) +
    bubble(-84, true, 290, 2) +
    (dots > 0.05
      ? place(
          rect(-190, 0, 128, 62, '#E4E8F0', 30) +
            times(3, i => disc(-158 + i * 32, 31 - 9 * Math.max(0, sway(time, 6, -i * 0.14)), 10, '#8A94AA')),
          { y: 24 },
        )
      : '') +
    (comes > 0
      ? place(
          rect(-190, 0, 150, 92, '#E4E8F0', 26) +
            place(fill('M0 26Q-44 -6 -22 -28Q-6 -36 0 -16Q6 -36 22 -28Q44 -6 0 26Z', '#F0405A'), {
              x: -114,
              y: 50,
              scale: 1 + 0.1 * sway(time, 4),
            }),
          { y: 20 + 40 * (1 - comes) },
        )
      : '') +
    rect(-196, 380, 392, 56, '#EEF0F6', 28);
  // The palm is painted before the phone, the fingertips and thumb after it, so that the hand
  // closes around it. The nail takes the same `thumb` offset as the end of the thumb, or it would
  // slide off.
  const scene =
    sky(['#12143A', '#2A2A5E', '#4A3A72'], -450, 450) +
    many(26, 8, ({ between }, i) =>
      disc(
        between(-850, 850),
        between(-430, 430),
        between(20, 64),
        ['#FFC46A', '#FF8AA8', '#8AB8FF'][i % 3]!,
        undefined,
        { opacity: 0.13 + 0.05 * sway(time, 1, i / 9) },
      ),
    ) +
    shine(0, -20, 640, '#DCE8FF', 0.6) +
    fill('M190 900Q330 500 250 240Q240 120 210 60Q260 70 300 180Q380 420 430 900Z', one.skin) +
    place(phone, { turn: -4 + sway(time, 1), scale: 0.94 }) +
    times(4, i => disc(-236, 70 + i * 74, 34, one.skin, 31)) +
    line(`M330 420Q${250 + thumb} 330 ${150 + thumb} ${250 + thumb}`, one.skin, 66) +
    disc(148 + thumb, 244 + thumb, 17, '#FFFFFF', 12, { opacity: 0.35 });
  return seen(scene, mix(1, 1.2, t), mix(0, -40, t), mix(0, -10, t)) + edges(0.6);
}

/**
 * Shared start of both vocabularies, parted by spaces like the words added to it.
 */
const LOOK = `${ANYBODY} ${WORN} old love`;

/**
 * Tearing a letter up is kept apart from crying over it: `unless` lists "tears" only when "it",
 * "the" or "up" follows, so tears alone still suit the reader at the window.
 */
export const missives = {
  readsletter: {
    tells: [
      /\bletters?\b/,
      /\breads?\b|\breading\b/,
      /\b(?:he|she|man|woman|girl|boy|lady|her|his|grandmother|grandfather|widow|soldier|someone|somebody)\b/,
    ],
    unless:
      /\b(?:opposite|courtyard|aloud|postman|detective|inspector|carpet|secret|school|class\w*|library|locker|dragon|robot|suitcase|king|trench|captain|bottle|island|hides?|tears? (?:it|the|up)|throws?|safe|under the|dwarf|witch|butler|bus|train)\b/,
    shows: `${LOOK} letter read cry tear weep sob wipe laugh smile press hold heart chest window evening light soft candle night burn fire flame ash rain kitchen table long ago sit stand by quietly grandmother grandfather widow soldier home candlelight`,
    draw: readsLetter,
  },
  typing: {
    tells: [
      /\b(?:phone|text\w*|messages?|chat|typing|dots)\b/,
      /\b(?:typing|types?|three dots|dots|waits? for|waiting for|delet\w*|message (?:arrives|comes|pops)|text (?:arrives|comes))\b/,
    ],
    unless:
      /\b(?:hacker|laptop|typewriter|computer|detective|murder\w*|blood|horror|ghost|killer|office|cat|dog|old phone|telephone|rings?|calls?|bomb|school|teacher)\b/,
    shows: `${LOOK} phone mobile smartphone screen text message chat type dot appear disappear wait delete erase send heart night bed hand thumb crush reply answer never then three again stop put down nothing`,
    draw: typing,
  },
} satisfies Record<string, Tableau>;
