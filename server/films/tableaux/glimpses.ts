/*
 * Draws two uneasy night scenes as SVG strings: a house lit by lightning and a doll that turns its
 * head. In both, fixed moments within the film decide what has changed, while the view creeps
 * closer by a value called `close`. Pieces are joined from back to front, so light, figures and
 * window bars depend on their order.
 */
import { place } from '../../../assets/src/lib/svg';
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
  sky,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';

/** What was there a moment ago, and what has moved since. */

/** Each flash shows the house; only one of them shows who is in it. */
function flashes(time: number, stage: Stage) {
  const bolts = [0.14, 0.42, 0.74];
  // Each bolt jumps to 1 and fades evenly to 0 within 0.22, and the strongest counts. At time 0.5
  // the second gives 1 - 0.08 / 0.22, about 0.64, and the first is long out. Before the first bolt
  // it is 0.
  const lit = Math.max(...bolts.map(at => (time < at ? 0 : Math.max(0, 1 - (time - at) / 0.22))));
  // Both changes fall into darkness: the first flash is out by 0.36 and the second by 0.64, so
  // nobody is seen to come at 0.41 or to go at 0.7. Move a bolt and these limits have to move with
  // it.
  const isThere = time > 0.41 && time < 0.7;
  const close = done(turned(time, stage), 0.1, 0.9);
  // The figure lies over the glass but under the bars, so it seems to stand inside. Even without a
  // flash the glass keeps an opacity of 0.24, and the shape can just be made out.
  const pane = (x: number, y: number, hasSomebody: boolean) =>
    rect(x - 62, y - 90, 124, 180, '#0A0A16', 4) +
    rect(x - 54, y - 82, 108, 164, '#8EA8D8', 0, { opacity: 0.24 + 0.7 * lit }) +
    (hasSomebody
      ? fill(
          `M${x - 40} ${y + 82}Q${x - 44} ${y - 2} ${x} ${y - 8}Q${x + 44} ${y - 2} ${x + 40} ${y + 82}Z`,
          '#07060E',
        ) +
        disc(x, y - 32, 23, '#07060E', 28) +
        line(`M${x + 32} ${y + 40}Q${x + 50} ${y + 8} ${x + 38} ${y - 20}`, '#07060E', 13)
      : '') +
    line(`M${x} ${y - 86}V${y + 86}M${x - 58} ${y}H${x + 58}`, '#2E2C42', 9);
  // The bolt is drawn only while `lit` is above 0.3, about the first 0.15 of each flash, though
  // the house stays pale for longer. The pale sheet follows the walls at once, before roof and
  // windows, which therefore keep their own colours.
  const scene =
    sky(['#0A0C1E', '#1C1E3C', '#34345A'], -450, 300) +
    dark(0.5 * lit, '#A8B8F0') +
    (lit > 0.3 ? line('M430 -460L360 -300L420 -290L330 -120L390 -110L340 20', '#FFFFFF', 9) : '') +
    fill('M-1300 330Q-400 250 0 290Q500 250 1300 330V1300H-1300Z', '#0C0E1C') +
    rect(-330, -150, 660, 480, '#1E1C30') +
    rect(-330, -150, 660, 480, '#7A88C0', 0, { opacity: 0.35 * lit }) +
    fill('M-390 -140L-250 -330H250L390 -140Z', '#100F1E') +
    rect(140, -400, 60, 130, '#100F1E') +
    fill('M-110 -150L0 -340L110 -150V90H-110Z', '#262440') +
    [-230, 230].map(x => pane(x, 0, false)).join('') +
    pane(0, -40, isThere) +
    rect(-56, 130, 112, 200, '#0A0A16', 5) +
    disc(34, 236, 6, '#8A7A5A') +
    line('M-560 340Q-540 80 -600 -120M-560 120Q-480 40 -450 -90M-572 40Q-660 -30 -690 -120', '#07070F', 25) +
    many(120, 4, ({ between, next }) => {
      // Five whole falls while time goes from 0 to 1, so the rain has no jump in a loop.
      const y = -500 + 1050 * ((next() + time * 5) % 1);
      return line(`M${between(-950, 950)} ${y}l-9 50`, '#C8D4F0', 3, { opacity: 0.3 });
    });
  return seen(scene, mix(1, 1.9, close), 0, mix(0, -50, close)) + dark(0.1 * (1 - lit)) + edges(0.7);
}

/** On its shelf, with its face to the wall's end; and then not. */
function doll(time: number, stage: Stage) {
  const t = turned(time, stage);
  const { told } = stage;
  // The order matters: the head has turned by 0.66, the eyes close from 0.76 to 0.8, and only then
  // does the smile grow.
  const [round, blink] = [done(t, 0.34, 0.66), t > 0.76 && t < 0.8 ? 0.1 : 1];
  const dress = /\bred\b/.test(told) ? '#A8323A' : /\bblue\b/.test(told) ? '#3A5A8E' : '#4E7A6E';
  // A turned head is made from a flat one: the features start 52 to the left and squeezed to 0.35
  // of their width, then slide to the middle as they widen to 1.
  const x = mix(-52, 0, round);
  const wide = mix(0.35, 1, round);
  // `blink` scales only the height of the eyes, so at 0.1 a white 25 high is a slit of 2.5. The
  // smile deepens as its middle point sinks from 48 to 72.
  const features =
    [-38, 38]
      .map(
        ex =>
          disc(ex, -10, 23, '#FFFFFF', 25 * blink) +
          disc(ex, -8, 14, '#5A8A4E', 16 * blink) +
          disc(ex, -8, 7, '#0E0A10', 9 * blink) +
          line(`M${ex - 22} -40q22 -12 44 0`, '#5A3A2A', 6),
      )
      .join('') +
    disc(-62, 30, 17, '#E88A7A', 12, { opacity: 0.6 }) +
    disc(62, 30, 17, '#E88A7A', 12, { opacity: 0.6 }) +
    line(`M-24 46Q0 ${mix(48, 72, done(t, 0.8, 0.94))} 24 46`, '#9A2E3A', 9);
  // Only the features are moved and squeezed; hair and face keep their width. The fringe comes
  // after them, so it covers whatever reaches up under it.
  const head =
    fill('M-128 -20Q-138 -150 0 -152Q138 -150 128 -20Q146 60 96 96H-96Q-146 60 -128 -20Z', '#C88A3A') +
    fill('M-106 -20Q-104 -128 0 -128Q104 -128 106 -20Q104 84 0 96Q-104 84 -106 -20Z', '#F4E2D2') +
    `<g transform="translate(${x} 0) scale(${wide} 1)">${features}</g>` +
    fill('M-112 -36Q-116 -146 0 -146Q116 -146 112 -36Q70 -96 0 -86Q-70 -96 -112 -36Z', '#D89C48') +
    // A crack that nobody has mended.
    line('M64 -78l-14 26l16 12l-10 24', '#8A6A5A', 4) +
    fill('M-20 -140L-84 -178V-104ZM20 -140L84 -178V-104Z', dress) +
    disc(0, -140, 20, dress);
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E2638') +
    times(15, i => rect(-1290 + i * 180, -1300, 70, 2600, '#000000', 0, { opacity: 0.12 })) +
    shine(-430, -160, 620, '#FFC06A', 0.6 + 0.05 * sway(time, 5)) +
    rect(-1300, 290, 2600, 44, '#7A4A30') +
    rect(-1300, 334, 2600, 1000, '#1A1420') +
    // A bear and blocks, which do nothing.
    place(
      disc(0, -70, 80, '#7A5236', 76) +
        disc(0, -176, 58, '#8A6040', 54) +
        disc(-44, -222, 20, '#7A5236') +
        disc(44, -222, 20, '#7A5236') +
        disc(0, -160, 24, '#C8A078', 18) +
        disc(-20, -186, 6, '#0E0A10') +
        disc(20, -186, 6, '#0E0A10'),
      { x: 360, y: 292 },
    ) +
    rect(-440, 200, 90, 90, '#B8503E', 6) +
    rect(-350, 200, 90, 90, '#3A7A86', 6) +
    rect(-396, 110, 90, 90, '#D8A23A', 6) +
    line('M-56 262L-70 400M56 262L70 400', '#F4E2D2', 38) +
    disc(-72, 408, 34, '#2A1A22', 21) +
    disc(72, 408, 34, '#2A1A22', 21) +
    fill('M-62 60Q0 40 62 60L160 296H-160Z', dress) +
    line('M-58 84Q-120 160 -96 234M58 84Q120 160 96 234', dress, 42) +
    disc(-94, 246, 21, '#F4E2D2') +
    disc(94, 246, 21, '#F4E2D2') +
    fill('M-72 66Q0 112 72 66L50 50H-50Z', '#F8F0E0') +
    place(head, { y: -30, turn: mix(-7, 5, round) });
  const close = done(t, 0.1, 1);
  return seen(scene, mix(1, 1.5, close), 0, mix(20, -20, close)) + edges(0.8);
}

export const glimpses = {
  flashes: {
    tells: [
      /\b(?:figure|silhouette|somebody|someone|shape|face|ghost|woman|man)\b/,
      /\bwindow\b/,
      /\b(?:lightning|flash\w*|thunder\w*)\b/,
    ],
    unless: /\b(?:looks out|inside the room|bedroom|two|dog|cat|train|car|kiss\w*|phone|camera flash|walks?|runs?)\b/,
    shows:
      'figure silhouette somebody someone shape face ghost woman man window lightning flash thunder storm rain next vanish disappear appear go stand old house mansion night dark empty again light reveal upstairs strike creepy scary horror',
    draw: flashes,
  },
  doll: {
    tells: [
      /\b(?:dolls?|puppet)\b/,
      /\b(?:turns?|turning|moves?|moving|blinks?|looks?|stares?|smiles?|eyes|head|alive)\b/,
    ],
    unless:
      /\b(?:girl|boy|child|man|woman|dances?|dollhouse|walks?|knife|talks?|plays?|strings|theatre|theater|rocking|wooden)\b/,
    shows:
      'doll puppet porcelain china antique turn move blink look stare smile eye head alive come life shelf attic room nursery bedroom night dark old creepy scary horror slowly itself toward towards us sit lamp candle toy face red blue dress camera',
    draw: doll,
  },
} satisfies Record<string, Tableau>;
