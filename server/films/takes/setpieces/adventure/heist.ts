/*
 * Draws two robbery scenes as SVG strings: a thief hanging on a rope above a jewel, and a round
 * vault door that swings open on whatever lies behind it. Words matched in `told` choose the
 * outcome, and the windows given to `from` turn the scene's time into progress values that drive
 * positions, poses and opacity. The picture is one long concatenation painted back to front, so
 * the order of the terms decides what covers what. Both scenes end in `framedAs`, which also
 * receives the camera push, shake and glow.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { writtenIn } from '../sky/nights';
import { curl, flare, framedAs, frameOf, haze, signed, standing, tallAs } from './frame';

/** What is behind glass, steel or light, and who comes for it. */

const gem = ([light, tone, pale]: readonly string[]) =>
  fill('M-60 -40L-30 -74H30L60 -40L0 30Z', light!) +
  fill('M-60 -40H60L0 30Z', tone!) +
  fill('M-30 -74L-20 -40H20L30 -74ZM-20 -40L0 30L20 -40Z', pale!);
/**
 * The first row that matches wins, so order matters when a text names two colours. "The ruby in
 * its gold ring" misses the green row, matches the red one and gives a red stone; the gold row is
 * not reached. With no match the stone takes CLEAR.
 */
const GEMS: readonly (readonly [RegExp, readonly string[]])[] = [
  [/\b(?:green|emeralds?)\b/i, ['#6AF0A0', '#2EC070', '#D8FFE4']],
  [/\b(?:red|rub(?:y|ies)|blood)\b/i, ['#FF7A8A', '#E0304A', '#FFDCE0']],
  [/\b(?:pink|purple|amethyst)\b/i, ['#E8A0FF', '#B85AE8', '#F8E4FF']],
  [/\b(?:yellow|gold\w*|topaz)\b/i, ['#FFE06A', '#F0B02E', '#FFF8D8']],
];
/**
 * Same order as the rows above, light, tone, pale, because `gem` takes them by position.
 */
const CLEAR = ['#8AE8FF', '#5AC8F0', '#DCFAFF'];

/** A rope from the ceiling that holds by a last thread. */
const fraying = (x: number, from: number, till: number, part: number, now: number) => {
  // The break sits halfway along the rope, whatever its length.
  const at = (from + till) / 2;
  // Half the length of the frayed stretch, from 44 at the start to 134 when `part` is 1. The thick
  // rope is left out over that stretch, so the strands must span exactly twice this value.
  const gap = 44 + 90 * part;
  const strand = (i: number) => {
    // Strands go one after another, each taking a fifth of `part`. At 0.7 the product is 3.5:
    // strands 0 and 1 have snapped, strand 3 is half bowed outwards and strand 4 is still
    // straight. A snapped strand becomes two loose curls, one from either end.
    const own = Math.max(0, Math.min(1, part * 5 - i));
    const way = i % 2 ? 1 : -1;
    return own >= 1
      ? line(
          `M${x + (i - 2) * 5} ${at - gap}q${way * 20} 26 ${way * (34 + i * 9)} ${6 + 5 * Math.sin(now * 5 + i)}`,
          '#F4E8C8',
          7,
        ) + line(`M${x + (i - 2) * 5} ${at + gap}q${way * -18} -26 ${way * -(32 + i * 8)} -10`, '#F4E8C8', 7)
      : line(`M${x + (i - 2) * 5} ${at - gap}q${way * (30 + i * 9) * own} ${gap} 0 ${gap * 2}`, '#F4E8C8', 7);
  };
  // Number 2 is missing from the list because the middle strand is the pale line drawn last. It
  // takes no part in the snapping and holds even when `part` is 1.
  return (
    line(`M${x} ${from}V${at - gap}M${x} ${at + gap}V${till}`, '#E8DCC0', 17) +
    [0, 1, 3, 4].map(strand).join('') +
    line(`M${x} ${at - gap}V${at + gap}`, '#FFF6DC', 5)
  );
};

/** From a rope, between beams that nobody may touch. */
export function heist(scene: Scene): Shown {
  // Needs at least one player in `by`, since the first is used without a check. Those in `to` are
  // optional and become the crew at the skylight.
  const { by, to, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const one = by[0]!;
  // Whoever holds the other end of it looks down.
  const sky = -high * 0.8;
  // Drawn 560 tall with the feet 420 below the skylight's edge, so only the top 140 units rise
  // above it. The clip path further down hides the rest.
  const crew = to
    .slice(0, 3)
    .map((other, i) =>
      other.draw({
        x: (i - (to.length - 1) / 2) * 150,
        y: sky + 420,
        scale: 560 / other.tall,
        isAloft: true,
        flip: i > 1,
        pose: { nod: 16, gaze: 0.3, face: 'stern' },
      }),
    )
    .join('');
  const sneezes = /\bsneez\w*|achoo\b/i.test(told);
  const tears =
    /\brope\b/i.test(told) &&
    /\b(?:tears?|tearing|snaps?|snapping|breaks?|breaking|rips?|ripping|frays?|fraying)\b/i.test(told);
  // Stays 0 unless the text has both a rope and a word for breaking, and that 0 is what later
  // selects the whole rope instead of the frayed one.
  const torn = tears ? from(0.44, 0.9) : 0;
  const stone = gem(GEMS.find(([words]) => words.test(told))?.[1] ?? CLEAR);
  // A failure ends in a short jolt between 0.76 and 0.8, while a success is a slow lift from 0.66
  // to 0.84. All that follows the reach hangs on `end`, so these two windows set the timing of
  // face, gem, alarm and shake together.
  const fails = tears || sneezes || /\b(?:alarm|caught|drops?|touch\w*|trips?)\b/i.test(told);
  const [down, reach, end] = [from(0, 0.4), from(0.42, 0.6), from(fails ? 0.76 : 0.66, fails ? 0.8 : 0.84)];
  const stand = high * (isTall ? 0.56 : 0.5);
  // A reference height for the camera and the thief, not the place of the stone. The stone is
  // drawn 90 lower, at `stand - 60`, and at scale 1.5 its tip reaches 45 below that, just onto the
  // pedestal's top.
  const gemY = stand - 150;
  const tall = Math.min(wide * (isTall ? 1.24 : 0.76), high * 1.2);
  const size = tallAs(one, tall);
  // Four movements add up here: the descent, a gentle swing, a lift of up to 90 on success, and a
  // sag of up to 70 as the rope tears. The rope's lower end is computed from the same `y`, so it
  // follows.
  const y =
    mix(-high * 0.9, gemY - high * (isTall ? 0.36 : 0.46), down) +
    12 * Math.sin(now * 1.6) -
    (fails ? 0 : 90 * end) +
    70 * torn;
  // Decides which of two places draws the stone, pedestal or hand. Both tests read this one flag,
  // so it can't appear twice or vanish.
  const holds = !fails && end > 0.2;
  // The tremble before a sneeze grows with the reach to 8 units at most and dies away as `end`
  // rises. Body and rope both take it as their x, which keeps them joined.
  const shakes = sneezes ? reach * (1 - end) * 8 * Math.sin(now * 30) : 0;
  // Face down, with the head at the right: one hand is nearly there.
  const person = one.act({
    x: -tall * 0.5 + shakes,
    y: y + 14,
    scale: size,
    turn: 90,
    isAloft: true,
    pose: {
      arms: [
        [mix(24, 92, reach) - 30 * end, mix(30, 96, reach) - 40 * end],
        [-150, -170],
      ],
      legs: [
        [18 + 4 * Math.sin(now * 2), -30],
        [-10, -46],
      ],
      face: end > 0.3 ? (fails ? 'scream' : 'grin') : sneezes && reach > 0.5 ? 'squeeze' : 'stern',
      gaze: 0.9,
      nod: -34,
    },
  });
  const [hx, hy] = person.far;
  // A torn rope sets off no alarm, even if the text has a sneeze as well. Otherwise the red light
  // pulses between 0 and `end`.
  const alarm = fails && !tears ? end * (0.5 + 0.5 * Math.sin(now * 16)) : 0;
  // Ends are given as shares of `wide` and `high`, and many lie beyond 1 so that the beams run out
  // of the picture. The table must keep nine rows to match the count.
  const lasers = times(9, i => {
    const a = [
      [-1.2, -0.7, 1.2, 0.2],
      [-1.2, 0.1, 1.2, -0.5],
      [-0.8, -1.2, -0.5, 1.2],
      [0.9, -1.2, 0.62, 1.2],
      [-1.2, 0.5, 1.2, 0.36],
      [-1.2, 0.84, 1.2, 0.7],
      [-1.2, -0.3, -0.2, 1.2],
      [1.2, -0.1, 0.3, 1.2],
      [-1.2, -0.9, 1.2, -0.84],
    ][i]!;
    const d = `M${a[0]! * wide} ${a[1]! * high}L${a[2]! * wide} ${a[3]! * high}`;
    return line(d, '#FF3A4A', 13, { opacity: 0.22 + 0.1 * Math.sin(now * 5 + i) }) + line(d, '#FF9AA0', 4);
  });
  // The lasers come before the pedestal, stone and thief, so they pass behind all three. Before it
  // tears, a rope that is going to is drawn 17 thick, as `fraying` draws it, so the thickness does
  // not jump when the strands start to part.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#141A3E', '#26306A', '#161C42'], 0, -high, 0, high)) +
    times(
      5,
      i =>
        rect(-wide * 1.1 + i * wide * 0.5, -high * 0.66, 70, high * 1.5, '#32407E', 8) +
        rect(-wide * 1.1 + i * wide * 0.5 - 16, -high * 0.7, 102, 34, '#4456A0', 6),
    ) +
    [-0.62, 0.66]
      .map(
        (px, i) =>
          rect(px * wide - 110, -high * 0.4, 220, 260, '#C8964A', 8) +
          rect(px * wide - 90, -high * 0.4 + 20, 180, 220, i ? '#5A3A5E' : '#2E5A6E') +
          (i
            ? disc(px * wide, -high * 0.4 + 110, 46, '#E8B48A', 56)
            : fill(`M${px * wide - 90} ${-high * 0.4 + 200}l60 -90l50 50l36 -40l34 80Z`, '#8AC06A')),
      )
      .join('') +
    fill(`M-190 ${-high * 1.1}H190L250 ${-high * 0.86}H-250Z`, '#8AB0E8') +
    line(`M-64 ${-high * 1.1}L-84 ${-high * 0.86}M64 ${-high * 1.1}L84 ${-high * 0.86}`, '#2A3260', 12) +
    fill(`M-230 ${-high * 0.86}H230L${wide * 0.6} ${high}H${-wide * 0.6}Z`, '#A8C4FF', { opacity: 0.12 }) +
    rect(-wide * 1.3, high * 0.78, wide * 2.6, high, beam(['#3A4680', '#1A2048'], 0, high * 0.78, 0, high * 1.1)) +
    lasers +
    fill(`M-120 ${high * 0.86}L-90 ${stand}H90L120 ${high * 0.86}Z`, '#E4E0F0') +
    rect(-110, stand - 16, 220, 30, '#F8F4FF', 6) +
    disc(0, stand - 20, 82, '#7A2A4A', 18) +
    (holds ? '' : place(stone, { x: 0, y: gemY + 90, scale: isTall ? 1.5 : 1.25, turn: 4 * Math.sin(now * 2) })) +
    (crew
      ? `<clipPath id="skylight"><path d="M-240 ${(-high * 1.3).toFixed(0)}H240V${sky.toFixed(0)}H-240Z"/></clipPath><g clip-path="url(#skylight)">${crew}</g>` +
        rect(-260, sky - 8, 520, 22, '#2A3260', 6)
      : '') +
    (torn > 0
      ? fraying(shakes, -high * 1.2, y - tall * 0.06, torn, now)
      : line(`M${shakes} ${-high * 1.2}V${y - tall * 0.06}`, '#E8DCC0', tears ? 17 : 11)) +
    person.drawing +
    (holds ? place(stone, { x: hx + 10, y: hy + 40, scale: isTall ? 1.5 : 1.25 }) : '') +
    (sneezes && end > 0
      ? times(9, i =>
          disc(hx - 40 + 60 * i * end, y + 90 + 50 * Math.sin(i * 2) + 240 * end * end, 12, '#E8F6FF', undefined, {
            opacity: 1 - end * 0.5,
          }),
        )
      : '');
  return framedAs(frame, drawing, {
    push: 0.1,
    at: [0, gemY],
    shake: fails ? (tears ? 4 : 8) * end : 0,
    glow:
      flare(holds ? hx : 0, holds ? hy + 20 : gemY + 60, 330, '#8AF0FF', 0.7 + 0.15 * Math.sin(now * 4)) +
      (alarm > 0 ? rect(-2000, -2000, 4000, 4000, '#FF2A3A', 0, { opacity: 0.36 * alarm }) : ''),
  });
}

/** As thick as an arm, and slower than anybody can wait. */
export function vault(scene: Scene): Shown {
  const { by, to, what, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told } = frame;
  const one = by[0];
  // This flag outranks any found object: with a note in the text, only the sheet of paper is shown
  // inside.
  const note = /\bnote|letter|card|sign|message|paper\b/i.test(told);
  // If `writtenIn` finds nothing, the words after "says" or "reads" are used. "A note that says
  // gone fishing" gives "gone fishing", which becomes two rows at -36 and 36. The pattern takes 22
  // characters at most, and only the first three words are painted.
  const words = note
    ? (
        writtenIn(told) ??
        /\b(?:says?|saying|reads?|reading) (?:that )?["“']?([\p{L}' ]{2,22})/iu.exec(told)?.[1] ??
        'Too late'
      )
        .trim()
        .replace(/[.!]$/, '')
    : '';
  const found = what ?? to[0];
  // The wheel has stopped turning before the door moves at 0.36. The reaction starts at 0.62,
  // while the door is still on its last stretch to 0.68.
  const [spins, opens, sees] = [from(0.04, 0.34), from(0.36, 0.68), from(0.62, 0.74)];
  const r = Math.min(wide, high) * (isTall ? 0.66 : 0.72);
  const [cx, cy] = [isTall ? wide * 0.06 : wide * 0.16, -high * (isTall ? 0.22 : 0.06)];
  // A door turning through 80 degrees is faked by squeezing it sideways. Its centre shifts right
  // by `r * 1.02 * (1 - shrink)`, exactly what its half width loses, so the right edge stays put
  // as the hinge. Fully open, the width is down to about 0.17.
  const shrink = Math.cos((opens * 80 * Math.PI) / 180);
  const leaf =
    disc(0, 0, r * 1.02, '#8A92A8') +
    disc(0, 0, r * 0.94, '#B4BCD0') +
    disc(0, 0, r * 0.74, '#98A0B8') +
    times(12, i => place(disc(0, -r * 0.84, r * 0.05, '#5E667E'), { turn: i * 30 })) +
    place(
      times(4, i => place(rect(-r * 0.035, -r * 0.44, r * 0.07, r * 0.88, '#E0B04A', 10), { turn: i * 45 })) +
        disc(0, 0, r * 0.14, '#C8923A') +
        `<circle r="${(r * 0.34).toFixed(0)}" fill="none" stroke="#E0B04A" stroke-width="${(r * 0.06).toFixed(0)}"/>`,
      { turn: 540 * spins },
    ) +
    fill(
      `M${-r * 0.66} ${-r * 0.5}Q${-r * 0.2} ${-r * 0.9} ${r * 0.3} ${-r * 0.72}L${r * 0.2} ${-r * 0.62}Q${-r * 0.2} ${-r * 0.76} ${-r * 0.56} ${-r * 0.42}Z`,
      '#FFFFFF',
      { opacity: 0.35 },
    );
  // Built around its own centre and moved to `cx`, `cy` later, so nothing in here may use those
  // two. The choice runs note, then found thing, then a small animal that scurries from left to
  // right as `sees` grows.
  const inside =
    disc(0, 0, r * 0.96, '#141828') +
    `<clipPath id="vault"><circle r="${(r * 0.94).toFixed(0)}"/></clipPath><g clip-path="url(#vault)">${
      rect(-r, -r, r * 2, r * 2, beam(['#3A4258', '#22283C'], 0, -r, 0, r)) +
      times(3, i => rect(-r, -r * 0.5 + i * r * 0.44, r * 2, 16, '#5E667E')) +
      rect(-r, r * 0.48, r * 2, r, '#4A526A') +
      line(
        `M${-r * 0.9} ${-r * 0.56}L${-r * 0.3} ${-r * 0.9}M${-r * 0.9} ${-r * 0.3}Q${-r * 0.6} ${-r * 0.5} ${-r * 0.1} ${-r * 0.94}M${-r * 0.8} ${-r * 0.7}Q${-r * 0.6} ${-r * 0.5} ${-r * 0.5} ${-r * 0.72}`,
        '#C8CCDC',
        4,
        { opacity: 0.8 },
      ) +
      (note
        ? place(
            fill('M-190 -110L180 -124L196 104L-176 122Z', '#F8F0DC') +
              words
                .split(' ')
                .slice(0, 3)
                .map((word, i, all) =>
                  signed(word, 4, (i - (all.length - 1) / 2) * 72, all.length > 2 ? 44 : 58, '#B8343E'),
                )
                .join(''),
            { y: r * 0.1, scale: r / 480, turn: -3 },
          )
        : found?.thing
          ? place(propOf(found.thing, r * 0.8), { y: r * 0.6 })
          : place(
              disc(0, -18, 34, '#8A8AA0', 22) +
                disc(30, -26, 15, '#8A8AA0') +
                disc(26, -42, 9, '#B8A0A8') +
                disc(36, -28, 3, '#14141E') +
                line(`M-32 -12q-30 ${10 * Math.sin(now * 5)} -54 -4`, '#B8A0A8', 5),
              { x: mix(-r * 0.5, r * 0.5, sees) * (0.8 + 0.1 * Math.sin(now * 3)), y: r * 0.56, scale: r / 240 },
            ))
    }</g>`;
  const tall = high * (isTall ? 0.94 : 1.24);
  const foot = high * (isTall ? 0.9 : 0.98);
  const px = isTall ? -wide * 0.5 : -wide * 0.62;
  // Unlike the heist, this scene works with nobody in `by`. A hand reaches towards the wheel only
  // until the door has begun to open; from then on `sees` swings the arms up in surprise.
  const person = one
    ? standing(one, tall, {
        x: px,
        y: foot,
        hands:
          opens < 0.1
            ? [[mix(px + tall * 0.3, cx - r * 0.3, 0.4), foot - tall * 0.62 + 22 * Math.sin(now * 6)], undefined]
            : undefined,
        pose: {
          gaze: 0.95,
          face: sees > 0.4 ? 'shocked' : 'sly',
          felt: sees,
          arms: [
            [mix(30, 60, sees), mix(40, 168, sees)],
            [mix(-20, -60, sees), mix(-14, -168, sees)],
          ],
          lean: -4 * sees,
        },
      }).drawing
    : '';
  // The door leaf goes over the interior and the person over the leaf. Mist fades in with `opens`
  // and out with `sees`, so it has cleared by the time the contents matter. Drifting dust is added
  // only when there is neither note nor thing.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#4A4E68', '#6A708E', '#3A3E56'], 0, -high, 0, high)) +
    times(8, i => rect(-wide * 1.2 + i * wide * 0.32, -high * 1.2, 7, high * 2, '#3E425A')) +
    times(5, i => rect(-wide * 1.3, -high * 0.9 + i * high * 0.36, wide * 2.6, 7, '#3E425A')) +
    rect(-wide * 1.3, high * 0.62, wide * 2.6, high, beam(['#5A607C', '#2A2E44'], 0, high * 0.62, 0, high * 1.1)) +
    place(
      disc(0, 0, r * 1.22, '#2E334A') + disc(0, 0, r * 1.16, '#7E869E') + disc(0, 0, r * 1.02, '#3A4058') + inside,
      { x: cx, y: cy },
    ) +
    (opens > 0 ? haze(cx, cy + r * 0.8, r * 1.1, 90, '#DCE4F4', 0.5 * opens * (1 - sees)) : '') +
    `<g transform="translate(${(cx + r * 1.02 * (1 - shrink)).toFixed(1)} ${cy.toFixed(1)}) scale(${Math.max(0.14, shrink).toFixed(3)} 1)">${leaf}</g>` +
    (opens > 0.05 ? curl(cx - r * 0.4, cy + r * 0.8, now, opens * (1 - sees), 0.9) : '') +
    person +
    many(note || found?.thing ? 0 : 9, 5, ({ between }) =>
      disc(cx + between(-0.6, 0.6) * r, cy + (((between(0, 1) + now * 0.1) % 1) - 0.5) * r, 4, '#F4F0E0', undefined, {
        opacity: 0.5 * sees,
      }),
    );
  return framedAs(frame, drawing, {
    push: 0.16,
    at: [cx, cy],
    shake: opens > 0 && opens < 0.2 ? 5 : 0,
    glow: shine(cx, cy, r * 1.4, '#FFE8B0', 0.3 * opens),
  });
}
