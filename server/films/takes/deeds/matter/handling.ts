/*
 * Draws seven close shots of hands and small things: burning paper, stirring, a combination dial,
 * cutting a wire, pouring, a giant hand and a tiny figure on a palm. Shared helpers pick the thing
 * and the person from the scene, and words in the beat select colours and variants. Five shots and
 * the palm go through insert; the giant hand sets its own camera. Where an insert has a glow, that
 * is returned beside it and shifted and scaled separately, so a change to a light's place inside
 * the insert must be made in both.
 */
import { shade } from '../../../../../art/lib/colour';
import { group } from '../../../../../art/lib/svg';
import { handWith } from '../../hands';
import { handOf, insert, tabletop } from '../../insert';
import { disc, fill, flame, line, many, mix, place, rect, shine, times, under } from '../../kit';
import type { Player, Scene, Shown } from '../../stage';
import { isBeast } from '../animals/bodies';

/** Hands at small things, from so near that one sees nothing else. */

export const says = ({ beat }: Scene, word: RegExp) => word.test(beat.told ?? '');
/**
 * The order settles which thing is shown when there are several: what first, then to, then by. A
 * missing what is dropped, so the list may be empty.
 */
export const thingsIn = ({ what, to, by }: Scene) =>
  [what, ...to, ...by].filter((one): one is Player => !!one && !one.isPerson);
/**
 * Falls back to an empty object, so the shots can draw a hand even when no person is in the scene.
 */
const somebody = ({ by, others, to }: Scene): Partial<Player> =>
  [...by, ...to, ...others].find(one => one.isPerson) ?? {};

/**
 * Matches whole names, except that anything starting with photo passes and the flat- names need
 * just one of the three words inside.
 */
export const PAPER =
  /^(?:letter|logbook|tome|closedbook|chart|photoprint|newspaper|money|envelope|ticket|wanted|passport|flat-.*(?:notebook|ledger|notepad).*|blueprint|cards|scroll|photo\w*)$/;

/**
 * Tried from the top, so a magic brew of tea turns green. The callers' fallback colour covers
 * drinks without a match.
 */
const SOUPS = [
  [/\bpotion|brew|witch|magic|poison/, '#5AC86A'],
  [/\b(?:coffee|chocolate|cocoa)\b/, '#6A3E26'],
  [/\btea\b/, '#B8702E'],
  [/\bpaint\b/, '#4A8AD0'],
] as const;

/** Held by its corner until there is only that. */
export function burnt(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  const now = time * seconds;
  // Requires something matching PAPER in what, to or by; otherwise the size below is read from
  // undefined.
  const sheet = thingsIn(scene).find(one => PAPER.test(one.name))!;
  const part = from(0.08, 0.95);
  // The smaller ratio wins, so the sheet fits within 480 by 430 in its own proportions.
  const scale = Math.min(430 / sheet.tall, 480 / sheet.wide);
  const [wide, high] = [sheet.wide * scale, sheet.tall * scale];
  // The sheet reaches upwards from 0 to -high, so the burning edge starts 30 below it and stops
  // with roughly the top third left.
  const edge = mix(30, -high * 0.66, part);
  // One wavy line serves the clip, the charred rim, the embers and the flames; a different formula
  // in one of them would part the fire from the paper. The square term leaves the two sides 8
  // lower than the middle, as i runs from 0 to 8 across the width.
  const at = (i: number) => edge + 20 * Math.sin(i * 2.1 + now * 3) + 0.5 * (i - 4) ** 2;
  const crest = times(9, i => `L${-wide / 2 + (i * wide) / 8} ${at(i).toFixed(1)}`);
  // Walks the same nine points from right to left, because the clip outline comes down the right
  // side and has to return to the left.
  const back = times(9, i => `L${wide / 2 - (i * wide) / 8} ${at(8 - i).toFixed(1)}`);
  const paper =
    group(
      { clip: `M${-wide} ${-high * 1.3}H${wide}V${edge}${back}L${-wide} ${edge}Z` },
      sheet.draw({ isAloft: true, scale }),
    ) +
    line(`M${-wide / 2} ${at(0)}${crest}`, '#1C1012', 26) +
    line(`M${-wide / 2} ${at(0) + 9}${crest}`, '#FF7A2E', 11) +
    times(6, i =>
      place(flame(now + i * 0.23), {
        x: -wide * 0.42 + i * wide * 0.17,
        y: at(i * 1.6) + 34,
        scale: 0.62 + 0.22 * Math.sin(i * 2.3 + now * 5),
      }),
    );
  // Inside, the sheet is pushed down by high - 20 so that its top edge lies near the pivot. The
  // sway of 3 degrees then swings it from the fingers instead of about its lower end.
  return {
    ...insert(
      scene,
      rect(-2400, -2400, 4800, 4800, '#0A0614', 0, { opacity: 0.42 }) +
        place(
          place(paper, { y: high - 20 }) +
            place(handWith(handOf(somebody(scene)), 'pinch'), { x: wide * 0.16, y: 14, turn: 74 }),
          { x: -30, y: -high * 0.5 - 40, turn: 3 * Math.sin(now * 1.6) },
        ) +
        many(22, 5, ({ between }) => {
          const own = (now * 0.5 + between(0, 1)) % 1;
          return fill('M0 0l12 -7l7 12Z', own < 0.4 ? '#FF9A3A' : '#2A2024', {
            opacity: 1 - own,
            transform: `translate(${between(-0.5, 0.5) * wide + 40 * Math.sin(own * 9)} ${high * 0.5 + edge - own * 620}) rotate(${own * 300})`,
          });
        }),
    ),
    glow: place(shine(0, high * 0.5 + edge, 620 * (0.93 + 0.07 * Math.sin(now * 11)), '#FF8A2E', 0.8), {
      y: -150,
      scale: 1 / 2.4,
    }),
  };
}

/** Round and round, and it steams. */
export function stirred(scene: Scene): Shown {
  const now = scene.time * scene.seconds;
  const told = `${scene.beat.told} ${scene.what?.told}`;
  // Soup or stew is asked first and beats words such as tea or paint in the same text.
  const tone = /\bsoup|stew\b/.test(told) ? '#D88A3E' : (SOUPS.find(([word]) => word.test(told))?.[1] ?? '#D88A3E');
  const isCup = /\b(?:cup|mug|tea|coffee|cocoa|chocolate|glass)\b/.test(told);
  const isMagic = /\b(?:witch|wizard|potion|cauldron|brew)/.test(told);
  const iron = isCup ? '#E8E0D4' : isMagic ? '#3A3644' : '#A8483A';
  const [wide, high] = isCup ? [250, 250] : [420, 330];
  const a = now * 3.4;
  // The spoon's circle is flattened to a fifth of its width, like the surface seen at a slant. At
  // 3.4 radians a second, one round takes about 1.85 seconds.
  const [x, y] = [Math.cos(a) * wide * 0.5, Math.sin(a) * wide * 0.1];
  const rim = 40;
  const body =
    (isCup
      ? line(
          `M${wide * 0.86} ${rim + 50}C${wide * 1.5} ${rim + 40} ${wide * 1.4} ${rim + 190} ${wide * 0.7} ${rim + 170}`,
          iron,
          34,
        )
      : [-1, 1]
          .map(way => line(`M${way * wide * 0.96} ${rim + 60}h${way * 70}v40h${-way * 64}`, shade(iron, 0.24), 22))
          .join('')) +
    fill(
      isCup
        ? `M${-wide} ${rim}H${wide}Q${wide * 0.9} ${rim + high} ${wide * 0.4} ${rim + high}H${-wide * 0.4}Q${-wide * 0.9} ${rim + high} ${-wide} ${rim}Z`
        : `M${-wide} ${rim}H${wide}L${wide * 0.94} ${rim + high}Q0 ${rim + high + 70} ${-wide * 0.94} ${rim + high}Z`,
      iron,
    ) +
    fill(`M${wide * 0.5} ${rim}H${wide}L${wide * 0.8} ${rim + high * 0.9}H${wide * 0.4}Z`, '#000000', {
      opacity: 0.13,
    });
  // Three open rings lie on the liquid, and the dash offset grows with the spoon's angle and the
  // ring's radius, so the strokes travel round along with the spoon.
  const lap = times(3, i => {
    const r = 0.3 + i * 0.22;
    return `<ellipse cx="0" cy="${rim}" rx="${wide * r}" ry="${wide * r * 0.2}" fill="none" stroke="${shade(tone, -0.3)}" stroke-width="7" stroke-linecap="round" stroke-dasharray="${wide * r * 1.6} ${wide * r * 3}" stroke-dashoffset="${(-a * wide * r * 0.72).toFixed(0)}" opacity="0.8"/>`;
  });
  // The top of the handle follows x at 0.7 of the lower end's swing. The hand uses the same
  // factor, so both must change together for the grip to hold.
  const spoon = line(`M${x} ${y + rim}L${x * 0.7 + 130} ${y - 270}`, isCup ? '#C8CED8' : '#B07C4A', isCup ? 15 : 26);
  return {
    ...insert(
      scene,
      tabletop(scene, 210) +
        under(0, rim + high + 6, wide * 0.9) +
        body +
        disc(0, rim, wide, shade(iron, 0.2), wide * 0.23) +
        disc(0, rim + 5, wide * 0.93, tone, wide * 0.2) +
        lap +
        (isCup
          ? ''
          : many(6, 4, ({ between }, i) => {
              // A spacing of 1.05 radians spreads the six pieces over nearly a full round; they
              // trail the spoon at 0.6 of its speed.
              const b = a * 0.6 + i * 1.05;
              const r = between(0.35, 0.75) * wide;
              return disc(
                Math.cos(b) * r,
                rim + Math.sin(b) * r * 0.19,
                26,
                ['#F2A03A', '#8ABF4A', '#F4E2B8'][i % 3]!,
                11,
              );
            })) +
        disc(x, y + rim, isCup ? 15 : 24, shade(tone, 0.2), 8) +
        spoon +
        place(handWith(handOf(somebody(scene)), 'fist'), { x: x * 0.7 + 122, y: y - 246, turn: 12 }) +
        many(12, 8, ({ between }, i) => {
          const own = (now * 0.32 + i / 12) % 1;
          return disc(
            between(-0.6, 0.6) * wide + 50 * Math.sin(own * 5 + i),
            rim - 30 - own * 520,
            30 + 70 * own,
            '#FFFFFF',
            undefined,
            {
              opacity: 0.2 * Math.sin(own * Math.PI),
            },
          );
        }),
      { zoom: 0.94 },
    ),
    glow: isMagic ? place(shine(0, rim, 560, tone, 0.5), { y: -150, scale: 1 / 2.4 }) : '',
  };
}

/** To the left, to the right, a click, and it isn't shut any more. */
export function dialled(scene: Scene): Shown {
  const { from } = scene;
  // The terms add up and each later one starts after the earlier has finished, so the dial pauses
  // at 140, then at -90, and ends at 30. The door starts to open at 0.8, once the dial has been
  // still since 0.74.
  const turn = 140 * from(0.06, 0.3) - 230 * from(0.34, 0.56) + 120 * from(0.6, 0.74);
  const open = from(0.8, 1);
  // Forty marks, 9 degrees apart, with every fifth one longer. They turn with the dial, whereas
  // the red pointer is drawn outside it and stays.
  const ticks = times(40, i => place(rect(-2.5, -172, 5, i % 5 ? 16 : 32, '#F4F0E4'), { turn: i * 9 }));
  const dial =
    disc(0, 0, 186, '#23262E') +
    ticks +
    disc(0, 0, 116, '#8E97A4') +
    times(18, i => place(rect(-7, -120, 14, 26, '#6E7684', 4), { turn: i * 20 })) +
    disc(0, 0, 92, '#B4BCC8') +
    rect(-8, -88, 16, 60, '#23262E', 5);
  const bolts = [-620, 620].map(x => times(4, i => disc(x, -360 + i * 240, 24, '#4E5664'))).join('');
  return insert(
    scene,
    rect(-2400, -1400, 4800, 2800, '#5E6674') +
      rect(-760, -480, 1520, 960, '#6E7786', 30) +
      bolts +
      fill('M-12 -232H12L0 -200Z', '#E8503E') +
      place(dial, { turn }) +
      (open > 0 ? rect(700 - 20 * open, -900, 900, 1800, '#0A0A12') + shine(720, 0, 420 * open, '#FFD88A', 0.8) : '') +
      place(place(handWith(handOf(somebody(scene)), 'pinch'), { turn: 12 }), {
        x: 96 + 14 * Math.sin((turn * Math.PI) / 180),
        y: 40 + 260 * open,
        turn: turn * 0.12,
      }),
    { x: 60 * open },
  );
}

/** Which one was it? The seconds go on until it is done. */
export function defused(scene: Scene): Shown {
  const { from, time, seconds, beat } = scene;
  const now = time * seconds;
  const told = beat.told ?? '';
  const tones = { red: '#D8342E', blue: '#2E7AD8', green: '#3EA85A', yellow: '#EFC03A' } as const;
  const names = Object.keys(tones) as (keyof typeof tones)[];
  // With several colours in the text, the order of tones decides, not the order of the words; red
  // is the fallback. The same order gives the wires their rows.
  const chosen = names.find(name => told.includes(name)) ?? 'red';
  const cut = from(0.6, 0.64);
  // The count stops at time 0.6, the moment the cut begins. In a scene of 5 seconds that is 9 -
  // floor(4.8), so the display stays at 5. The lower limit of 1 keeps it a single digit, which the
  // text after 00:0 depends on.
  const left = Math.max(1, 9 - Math.floor(Math.min(0.6, time) * seconds * 1.6));
  const at = names.indexOf(chosen);
  const wires = names
    .map((name, i) => {
      // Rows are 74 apart, and the pliers use the same step to reach the chosen one: green, at
      // index 2, lies at 138.
      const y = -10 + i * 74;
      const own = i === at ? cut : 0;
      // A wire is one curve until its cut begins, then two whose ends draw apart, from 60 either
      // side of the middle to 100. The three uncut wires have own 0 and never split.
      return own > 0
        ? line(`M-560 ${y + 20}C-300 ${y - 40} -160 ${y + 20} ${-60 - 40 * own} ${y + 44 * own}`, tones[name], 22) +
            line(`M560 ${y - 10}C300 ${y + 40} 160 ${y - 20} ${60 + 40 * own} ${y - 50 * own}`, tones[name], 22)
        : line(`M-560 ${y + 20}C-300 ${y - 40} -160 ${y + 20} 0 ${y}S300 ${y + 40} 560 ${y - 10}`, tones[name], 22);
    })
    .join('');
  // The jaws close from 18 degrees to 3 by 0.62, while the wire is parting. The trembling has
  // already stopped at 0.55, so the hand is steady for the cut.
  const bite = 15 * (1 - from(0.5, 0.62)) + 3;
  const shake = time < 0.55 ? 4 * Math.sin(now * 23) : 0;
  const jaw = (way: number) =>
    place(
      fill('M-9 -96Q-2 -110 7 -92L13 0L4 66H-12Z', '#A8B2C0') + line('M-2 60C10 130 20 170 14 260', '#C8403A', 26),
      {
        turn: way * bite,
        flip: way < 0,
      },
    );
  return {
    ...insert(
      scene,
      tabletop(scene, 120) +
        rect(-620, -270, 1240, 600, '#3A3E4A', 26) +
        rect(-590, -60, 1180, 360, '#23262E', 16) +
        rect(-190, -240, 380, 150, '#12080A', 14) +
        `<text x="0" y="-122" text-anchor="middle" font-family="monospace" font-weight="700" font-size="124" fill="${cut > 0.5 ? '#5AE07A' : '#FF4A3A'}" opacity="${cut < 0.5 && now % 0.62 > 0.5 ? 0.5 : 1}">00:0${left}</text>` +
        wires +
        place(jaw(-1) + jaw(1) + place(handWith(handOf(somebody(scene)), 'fist'), { y: 190 }), {
          x: mix(300, 30, from(0.05, 0.4)) + shake + 200 * from(0.74, 1),
          y: -10 + at * 74 + 60 + 90 * from(0.74, 1),
          turn: -26,
        }),
      { zoom: 0.96 },
    ),
    glow: place(shine(0, -165, 420, cut > 0.5 ? '#5AE07A' : '#FF4A3A', 0.4), { y: -150, scale: 1 / 2.4 }),
  };
}

/** Golden and slow, from above. */
export function drizzled(scene: Scene): Shown {
  const { from, time, seconds, beat } = scene;
  const now = time * seconds;
  const told = `${beat.told}`;
  const tone = /\bchocolate\b/.test(told) ? '#5A2E1E' : /\b(?:milk|cream)\b/.test(told) ? '#FBF4E6' : '#F0A22A';
  // The stream has to arrive before anything spreads: part starts at 0.18, when flow is complete.
  // The sideways sway is multiplied by part and so begins at nothing.
  const [flow, part] = [from(0.02, 0.18), from(0.18, 0.95)];
  const sway = 60 * Math.sin(now * 1.5) * part;
  const drips = times(6, i => {
    // The remainders give the drips uneven but fixed lengths and starting times. For i 3 the
    // length is 50 + 21 and the delay 0.1, so at part 1 it hangs 71 * 1.1, about 78, below x 43.
    const [x, long] = [-215 + i * 86, (50 + ((i * 37) % 90)) * Math.max(0, part * 1.5 - 0.3 - ((i * 7) % 5) * 0.1)];
    // A drip must wait until the coating, 300 * part to each side, has reached its x; the
    // outermost at 215 can't start before part 0.72.
    return part * 300 > Math.abs(x) && long > 0 ? line(`M${x} 56v${long}`, tone, 30) : '';
  });
  const wide = 300 * part;
  return {
    ...insert(
      scene,
      tabletop(scene, 190) +
        under(0, 262, 400) +
        fill(
          'M-330 70C-380 -10 -250 -50 -170 -34C-80 -70 80 -70 170 -34C260 -50 380 -10 330 70L310 250H-310Z',
          '#B8703A',
        ) +
        fill('M-300 78C-330 20 -230 -16 -160 -2C-80 -34 80 -34 160 -2C240 -16 330 20 300 78L284 230H-284Z', '#F2D09A') +
        many(26, 5, ({ between }) =>
          disc(between(-250, 250), between(70, 210), between(5, 15), '#DDB072', between(4, 9)),
        ) +
        (part > 0
          ? fill(`M${-wide} 62C${-wide} 10 ${-wide * 0.4} 2 0 4S${wide} 10 ${wide} 62Q0 96 ${-wide} 62Z`, tone)
          : '') +
        drips +
        line(`M0 -900Q${sway * 0.3} -300 ${sway} ${mix(-900, 26, flow)}`, tone, 30) +
        line(`M-6 -900Q${sway * 0.3 - 6} -300 ${sway - 6} ${mix(-900, 16, flow)}`, '#FFFFFF', 6, { opacity: 0.4 }) +
        (part > 0 ? disc(sway, 26, 40, shade(tone, -0.16), 12) : ''),
    ),
    glow: place(shine(0, 0, 620, '#FFD27A', 0.3), { y: -150, scale: 1 / 2.4 }),
  };
}

/** Out of the sky, and as large as a house: it puts something there, or takes it away. */
export function handed(scene: Scene): Shown {
  const { from, time, seconds } = scene;
  // May be undefined, and then the hand comes and goes alone with a stand-off of 120.
  const one = thingsIn(scene)[0];
  const isTaking = says(scene, /\b(?:takes?|grabs?|picks?|lifts?|snatches)\b/);
  const [down, up] = [from(0.05, 0.45), from(0.62, 0.98)];
  // Large things are shrunk to fit 420 by 300, while small ones grow to 2.2 times their size at
  // most.
  const scale = one ? Math.min(2.2, 300 / one.tall, 420 / one.wide) : 1;
  const tall = one ? one.tall * scale : 120;
  const y = mix(-1000, 0, down) - 1000 * up;
  // The grip changes at about 0.55, when the hand is at y 0 between its descent, done at 0.45, and
  // its rise from 0.62. Moved outside that pause, the change would make the thing jump between the
  // hand and the ground.
  const isHeld = isTaking ? time > 0.55 : time < 0.56;
  const shake = time > 0.44 && time < 0.5 ? 5 * Math.sin(time * seconds * 70) : 0;
  return {
    drawing:
      disc(0, 6, 190 * (0.4 + 0.6 * Math.max(0, 1 + y / 1000)), '#100C1C', 20, { opacity: 0.3 }) +
      (one
        ? one.draw({ y: isHeld ? y : 0, scale, isAloft: isHeld, opacity: !isHeld && isTaking && up > 0 ? 0 : 1 })
        : '') +
      place(place(handWith(handOf(somebody(scene)), 'pinch'), { turn: -62 }), {
        x: 14,
        y: y - tall * 0.86,
        scale: 1.35,
      }),
    view: { x: 0, y: -330 + shake, zoom: mix(1.02, 1.14, time), isExact: true },
    isAlone: true,
  };
}

/** No taller than a thumb, on somebody's open hand. */
export function onPalm(scene: Scene): Shown {
  const { from, time, seconds, beat } = scene;
  const now = time * seconds;
  // There must be at least one thing that isn't a person, as its size is used straight away.
  const one = thingsIn(scene)[0]!;
  // With appear and become it fades in; with other deeds it is there from the first frame, and the
  // heap of sand is already at its lowest.
  const part = beat.deed === 'appear' || beat.deed === 'become' ? from(0.2, 0.6) : 1;
  const scale = Math.min(330 / one.tall, 430 / one.wide);
  const isSand = /\bsand|dust\b/.test(`${beat.told} ${scene.setting}`);
  // Beasts hop with the absolute sine of now * 5.4, which gives about 1.7 hops a second, as many
  // as there are strides here. Change one rate and the hops drift away from the legs.
  const phase = (now * 1.7) % 1;
  const drawn = one.draw({
    scale,
    isAloft: true,
    y: isBeast(one) ? -16 * Math.abs(Math.sin(now * 5.4)) : 0,
    as: { gait: /\b(?:gallop|run)/.test(`${one.told} ${beat.told}`) ? 'run' : 'walk', phase } as Partial<
      Player['thing']
    >,
    opacity: part,
  });
  return {
    ...insert(
      scene,
      place(handWith(handOf(somebody(scene)), 'flat'), { y: 190, scale: 1.5 }) +
        place(
          (isSand ? fill(`M${-170 + 60 * part} 10Q0 ${mix(-110, -14, part)} ${170 - 60 * part} 10Z`, '#E8BC72') : '') +
            drawn +
            many(30, 5, ({ between }) => {
              const own = (now * 0.8 + between(0, 1)) % 1;
              const a = between(0, 6.28) + now * 2;
              // The motes circle inwards from 190 to 95 while rising 330, and fade at both ends of
              // their loop. Once the figure is fully there, they are drawn at half strength.
              const r = 190 * (1 - 0.5 * own);
              return disc(
                Math.cos(a) * r,
                -own * 330 + Math.sin(a) * r * 0.2,
                between(4, 9),
                isSand ? '#F4D08A' : '#FFFFFF',
                undefined,
                {
                  opacity: Math.sin(own * Math.PI) * (part < 1 ? 1 : 0.5),
                },
              );
            }),
          { y: 120 },
        ),
    ),
    glow: place(shine(0, 0, 520, isSand ? '#FFC86A' : '#CFE2FF', 0.25 + 0.4 * Math.sin(part * Math.PI)), {
      y: -150,
      scale: 1 / 2.4,
    }),
  };
}
