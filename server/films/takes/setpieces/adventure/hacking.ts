/*
 * Draws somebody at a desk before three screens, typing until the attempt ends well, ends badly or
 * is left open. The told text decides which of these it is, and bang, which goes from 0 to 1 in a
 * short moment, switches screens, light, face and glow together once it is past one half. The
 * picture is built from the back wall to the mug on the desk, and the order matters, because the
 * desk has to hide the lower part of the figure. Nothing is remembered between calls; flicker and
 * typing follow now.
 */
import { beam } from '../../../../../art/lib/svg';
import { disc, fill, line, many, mix, place, rect, shine, times } from '../../kit';
import type { Scene, Shown } from '../../stage';
import { flare, framedAs, frameOf, signed, standing } from './frame';

/** Faster than anybody can read; and then all of it is red. */

/** Lines of code as one sees them from there. */
const code = (wide: number, high: number, now: number, tone: string, seed: number) =>
  many(Math.floor(high / 24), seed, ({ between }, i) => {
    // Nine times a second every slot takes over the row of the slot below it, so the text runs
    // upwards: row 12 in slot 5 is in slot 4 a ninth of a second later. Length, indent and colour
    // depend on the row and therefore travel with it.
    const row = i + Math.floor(now * 9 + seed);
    const long = 0.25 + 0.6 * Math.abs(Math.sin(row * 12.9 + seed));
    return rect(
      18 + ((row * 37) % 4) * 16,
      20 + i * 24,
      (wide - 90) * long * between(0.9, 1),
      9,
      row % 5 ? tone : '#FFFFFF',
      4,
    );
  });

export function hacking(scene: Scene): Shown {
  const { by, from } = scene;
  const frame = frameOf(scene);
  const { wide, high, isTall, now, told, time } = frame;
  const one = by[0]!;
  const turnsRed = /\b(?:red|alarm|access denied|denied|error|warning|caught|blocked)\b/i.test(told);
  // Bad news wins: a text with both "denied" and "gets in" turns red. If neither kind of word is
  // there, bang stays 0 and the code runs on to the end.
  const wins = /\b(?:access granted|unlocks?|gets in|success|i'?m in|cracks?)\b/i.test(told) && !turnsRed;
  const bang = turnsRed || wins ? from(0.6, 0.63) : 0;
  const tones = ['#3AE0F0', '#FF5AC0', '#8AF06A'];
  const alarm = turnsRed ? '#FF3A3A' : '#5AF08A';
  // Jumps between 1 and 0.2, not quite twice a second. The signs on the screens still keep an
  // opacity of 0.64 in the dim half, so they can be read throughout.
  const blink = bang > 0 ? 0.6 + 0.4 * Math.sign(Math.sin(now * 11)) : 0;
  const desk = high * (isTall ? 0.5 : 0.52);
  const tall = high * (isTall ? 1.62 : 1.9);
  // x and y are the middle of the screen, and lean turns it in degrees. The one with i 2 hangs in
  // the middle and bears the words; the other two show a tick. The i also gives each its own seed
  // and tone, or all three would run the same code.
  const screen = (x: number, y: number, w: number, h: number, i: number, lean: number) =>
    place(
      rect(-w / 2 - 12, -h / 2 - 12, w + 24, h + 24, '#12142A', 16) +
        rect(-w / 2, -h / 2, w, h, bang > 0.5 ? (turnsRed ? '#5A0E1E' : '#0E4A2A') : '#0C1838', 8) +
        (bang > 0.5
          ? `<g opacity="${(0.55 + 0.45 * blink).toFixed(2)}">${
              turnsRed
                ? fill(`M0 ${-h * 0.32}L${h * 0.34} ${h * 0.26}H${-h * 0.34}Z`, alarm) +
                  rect(-9, -h * 0.12, 18, h * 0.2, '#2A0610', 6) +
                  disc(0, h * 0.17, 11, '#2A0610')
                : i === 2
                  ? signed('ACCESS', 0, -h * 0.17, h * 0.24, alarm) + signed('GRANTED', 0, h * 0.17, h * 0.24, alarm)
                  : line(`M${-h * 0.24} 0L${-h * 0.06} ${h * 0.2}L${h * 0.28} ${-h * 0.2}`, alarm, 30)
            }</g>`
          : place(code(w, h - 20, now, tones[i % 3]!, i * 7 + 3), { x: -w / 2, y: -h / 2 })),
      { x, y, turn: lean },
    );
  const [sw, sh] = isTall ? [wide * 0.74, high * 0.34] : [wide * 0.56, high * 0.56];
  const top = -high * (isTall ? 0.5 : 0.46);
  // The middle screen comes last and so lies over the inner edges of the other two. In a tall
  // frame it moves up and gets wider, as there is more room above than beside.
  const screens = isTall
    ? screen(-wide * 0.56, top + 60, sw, sh, 0, -4) +
      screen(wide * 0.56, top + 60, sw, sh, 1, 4) +
      screen(0, top - high * 0.24, sw * 1.24, sh * 0.86, 2, 0)
    : screen(-wide * 0.66, top + 70, sw, sh, 0, -4) +
      screen(wide * 0.66, top + 70, sw, sh, 1, 4) +
      screen(0, top - 10, sw, sh * 0.84, 2, 0);
  const shock = bang > 0.5 && turnsRed;
  // How far a hand is lifted from the keys, from 0 to 13. The offset of 1.6 is about a quarter
  // turn, so one hand is up while the other is down. The fingertips painted over the desk later
  // use the same offsets and stay in step with the hands.
  const type = (ahead: number) => 13 * Math.abs(Math.sin(now * 17 + ahead));
  const px = 0;
  // The feet are 0.46 of the figure's height below the edge of the desk, so a figure at its full
  // height shows about its upper 54 per cent. In a shock both hands fly up to 0.3 of that height
  // above the desk.
  const person = standing(one, tall, {
    x: px,
    y: desk + tall * 0.46,
    isAloft: false,
    hands: shock
      ? [
          [px + tall * 0.2, desk - tall * 0.3],
          [px - tall * 0.2, desk - tall * 0.3],
        ]
      : [
          [px + tall * 0.13, desk - 12 - type(0)],
          [px - tall * 0.13, desk - 12 - type(1.6)],
        ],
    pose: {
      face: shock ? 'shocked' : wins && bang > 0.5 ? 'grin' : 'stern',
      gaze: shock ? 0 : 0.35 * Math.sin(now * 3.4),
      nod: shock ? -5 : 7,
      lean: shock ? -4 : 2,
    },
  });
  const neon = /\bneon|cyber/i.test(told)
    ? line(`M${-wide * 0.98} ${-high * 0.94}H${-wide * 0.3}L${-wide * 0.2} ${-high * 0.86}`, '#FF4AC0', 16) +
      line(`M${wide * 0.98} ${-high * 0.9}V${high * 0.2}`, '#3AE0F0', 16) +
      line(`M${-wide * 0.96} ${-high * 0.8}V${high * 0.3}`, '#8A5AFF', 16)
    : '';
  const light = bang > 0.5 ? alarm : '#3AB8F0';
  // On the keyboard one or two keys in each row are lit at a time, and the pattern changes 14
  // times a second.
  const drawing =
    rect(-wide * 1.3, -high * 1.3, wide * 2.6, high * 2.6, beam(['#14122E', '#251E4E', '#14122E'], 0, -high, 0, high)) +
    times(9, i => rect(-wide * 1.1 + i * wide * 0.26, -high * 1.1, 5, high * 2.2, '#2E2A5E')) +
    neon +
    screens +
    shine(0, top + high * 0.3, wide * 1.1, light, 0.3) +
    person.drawing +
    rect(-wide * 1.3, desk, wide * 2.6, high, beam(['#3A3060', '#1A1636'], 0, desk, 0, high)) +
    rect(-wide * 1.3, desk, wide * 2.6, 12, light, 0, { opacity: 0.6 }) +
    place(
      fill('M-210 0H210L250 74H-250Z', '#1A1A34') +
        times(3, row =>
          times(12, k =>
            rect(
              -196 - row * 12 + k * (33 + row * 2),
              10 + row * 20,
              27 + row * 2,
              14,
              (k * 7 + row * 3 + Math.floor(now * 14)) % 9 ? '#4A4A7A' : light,
              3,
            ),
          ),
        ),
      { y: desk + 14, scale: isTall ? 1.25 : 1 },
    ) +
    (shock || wins
      ? ''
      : [1, -1]
          .map(s =>
            disc(
              px + s * tall * 0.13,
              desk + 26 - type(s > 0 ? 0 : 1.6),
              tall * 0.02,
              one.look?.skin ?? '#E8B48A',
              tall * 0.015,
            ),
          )
          .join('')) +
    place(rect(-26, -60, 52, 60, '#F06A5A', 8) + line('M26 -46q26 0 22 20t-24 14', '#F06A5A', 9), {
      x: wide * 0.62,
      y: desk + 40,
      scale: 1.3,
    });
  // The camera closes in on the upper body and not on the middle of the frame. Only bad news
  // shakes it, and that dies away between 0.7 and 0.9. The large rectangle tints the whole picture
  // in the alarm's colour and pulses with blink, a little weaker towards the end.
  return framedAs(frame, drawing, {
    push: 0.13,
    at: [0, desk - tall * 0.4],
    shake: shock ? 5 * (1 - from(0.7, 0.9)) : 0,
    glow:
      flare(0, desk - tall * 0.2, wide * 0.9, light, 0.24 + 0.06 * Math.sin(now * 9)) +
      (bang > 0.5 ? rect(-2000, -2000, 4000, 4000, alarm, 0, { opacity: 0.12 + 0.2 * blink * mix(1, 0.6, time) }) : ''),
  });
}
