/*
 * Draws two scenes aboard a spacecraft as SVG text: a finger writing on a frosted window, and an
 * airlock opening with nobody in it. Both read their details from the stage's told text, turn the
 * time into stretches of movement and lay a clipped view of space under the nearer shapes. A
 * looping stage gets its own timing in each, so that the end can meet the beginning.
 */
import { canWrite, lettering } from '../../../assets/src/lib/letters';
import { circle } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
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
} from './kit';
import { planet, stars } from './space';

/** Rooms with nothing outside, and who was in them. */

/** What is written there, if it was said; nobody forgets which day it is. */
function writtenIn(told: string) {
  // Only a quotation of 1 to 18 characters is taken.
  const [, quoted] = /["“”„«‘']([^"“”„»’']{1,18})["“”»’']/.exec(told) ?? [];
  const [, day] = /\b(day \d{1,5})\b/.exec(told) ?? [];
  // A quotation comes before a day, a day before "help", and "help" before "home". So "writes day
  // 7 on the glass" gives "day 7".
  const said = quoted ?? day ?? (/\bhelp\b/.test(told) ? 'help' : /\bhome\b/.test(told) ? 'home' : 'day 412');
  // Characters that the lettering can't write are dropped. If none remain the default stands in,
  // because frost divides by the width of this text and must not get an empty one.
  return [...said.toUpperCase()].filter(canWrite).join('') || 'DAY 412';
}

/**
 * Everything to the left of x = 0, far beyond the window. Frost moves it along with the finger to
 * uncover the writing.
 */
const LEFT = 'M-3000 -900H0V900H-3000Z';
const WINDOW = 'M-560 -300Q-560 -380 -480 -380H480Q560 -380 560 -300V300Q560 380 480 380H-480Q-560 380 -560 300Z';

/** One finger is warm enough. */
function frost(time: number, stage: Stage) {
  const { told } = stage;
  const text = writtenIn(told);
  const { width } = lettering(text, '#000000');
  // Short texts are written at size 6, and longer ones shrink to stay within 760: a width of 100
  // gives 600 across, and a width of 190 gets size 4.
  const size = Math.min(6, 760 / width);
  // A loop finishes writing by 0.6, then clears the glass from 0.8 to 1, so it can begin again on
  // a blank window.
  const wrote = stage.isLoop ? done(time, 0.05, 0.6) : done(time, 0.1, 0.76);
  const clears = stage.isLoop ? done(time, 0.8, 1) : 0;
  const away = done(time, 0.78, 0.94);
  // The x of the fingertip, from 20 before the text to 20 after it. The hand and the edge of the
  // uncovered writing both use it and so can't drift apart.
  const front = mix(-width * size * 0.5 - 20, width * size * 0.5 + 20, wrote);
  const isWriting = wrote > 0 && wrote < 1;
  // Centred on the window. It is painted twice, a wider white copy slightly offset under a dark
  // one, which gives the strokes a bright rim.
  const letters = (paint: string, weight: number, x = 0, y = 0) =>
    place(lettering(text, paint, { weight, hasStars: false }).drawing, {
      x: -width * size * 0.5 + x,
      y: -20 * size + y,
      scale: size,
    });
  // The up and down of the writing, about eleven strokes over the whole time. It is 0 before the
  // first letter and after the last.
  const up = 16 * size * (isWriting ? Math.sin(time * 70) : 0);
  // If no world is named, saturn is added to the words, so there is always one for planet to find.
  const world = /\b(?:saturn|jupiter|mars|earth|moon|neptune|planet|rings?)\b/.test(told) ? told : `${told} saturn`;
  const suit = /\bglove/.test(told);
  const skin = suit ? '#E4E8EE' : '#E8B48E';
  const edge = suit ? '#A8B2C0' : '#C08862';
  // The fingertip lies near the drawing's origin, which is why placing it at front puts it on the
  // writing edge. Changing the shape must keep the tip there.
  const hand = place(
    fill('M60 260L520 900H260L-30 330Z', '#E8ECF2') +
      line('M40 330L140 260M76 400L190 320', '#E2703A', 16) +
      fill(
        'M-14 -6Q4 -26 26 -2L92 118Q150 108 176 160Q210 240 170 300Q110 356 40 330Q-20 300 -14 220Q-4 170 40 150Z',
        skin,
      ) +
      line('M92 118Q60 130 56 156M128 136Q92 150 88 190M160 168Q120 184 118 226M30 200Q70 220 60 270', edge, 7) +
      fill('M-6 -4Q6 -18 18 0L24 14Q8 12 0 14Z', suit ? '#C8D0DA' : '#F8D8C0'),
    { x: front + 700 * away, y: 20 + up + 500 * away, scale: 1.05 },
  );
  const view =
    sky(['#05061A', '#0E1030', '#1C1440']) +
    stars(0, 3, 130, 1.7) +
    place(planet(world, stage.isLoop ? 0.5 + 0.5 * sway(time) : time), { x: 200, y: 10, scale: 0.5 });
  const rime =
    rect(-600, -400, 1200, 800, '#DDEFF8', 0, { opacity: 0.52 }) +
    many(90, 7, ({ between }, i) => {
      const a = between(0, Math.PI * 2);
      // The crystals keep to 0.72 or more of the way out, which leaves the middle of the glass
      // free for the text.
      const far = between(0.72, 1.1);
      const [x, y] = [620 * Math.cos(a) * far, 430 * Math.sin(a) * far];
      return place(
        times(6, j =>
          place(line('M0 0V-62M0 -24L14 -38M0 -24L-14 -38M0 -44L10 -54M0 -44L-10 -54', '#FFFFFF', 3.4), {
            turn: j * 60,
          }),
        ),
        { x, y, turn: i * 17, scale: between(0.5, 1.3) },
      );
    });
  // The writing is moved back by front inside the clip and forward by front outside it, so the
  // letters stand still while the clip's edge travels. With front at 100, a point at 40 lies at
  // -60 within the clip and shows; one at 130 lies at 30 and doesn't yet. The drips wait until
  // enough is written, the first at 0.3. In a loop the hand is gone after 0.72, before the glass
  // clears.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#3A4658') +
    times(8, i => rect(-1200 + i * 320, -700, 8, 1400, '#2A3444')) +
    fill(
      'M-640 -330Q-640 -460 -510 -460H510Q640 -460 640 -330V330Q640 460 510 460H-510Q-640 460 -640 330Z',
      '#6E7E94',
    ) +
    times(14, i => disc(-560 + (i % 7) * 187, i < 7 ? -420 : 420, 13, '#3A4658')) +
    group(
      { clip: WINDOW },
      view,
      rime,
      place(
        group(
          { clip: LEFT, opacity: 1 - clears },
          place(letters('#FFFFFF', 6.6, 3, 4) + letters('#14183A', 4.8), { x: -front }),
        ),
        { x: front },
      ),
      times(4, i =>
        wrote > 0.3 + i * 0.18
          ? line(
              `M${-width * size * 0.4 + i * width * size * 0.26} ${18 * size}v${110 * done(time, 0.3 + i * 0.13, 1)}`,
              '#14183A',
              7,
              { opacity: 0.6 * (1 - clears) },
            )
          : '',
      ),
    ) +
    line(WINDOW, '#222C3A', 16) +
    (stage.isLoop && time > 0.72 ? '' : hand);
  return seen(scene, stage.isLoop ? 1.06 : mix(1.04, 1.14, time)) + edges(0.5);
}

/**
 * Clips the view and the two door halves, and is drawn again as the rim.
 */
const HATCH = circle(0, 0, 330);

/** It was locked from the outside. */
function airlock(time: number, stage: Stage) {
  const { told } = stage;
  // A loop runs there and back: time 0.25 and 0.75 both give 0.5, so the doors have closed again
  // by the end.
  const t = stage.isLoop ? 1 - Math.abs(2 * time - 1) : time;
  const open = done(t, 0.14, 0.44);
  const hasHelmet = /\b(?:helmet|visor)\b/.test(told);
  const turn = (time * 3) % 1;
  // The lamps' strength, between 0 and 1, swelling three times in all. Time 1 falls on the same
  // phase as time 0.
  const red = 0.5 + 0.5 * Math.sin(turn * Math.PI * 2);
  const came = done(t, 0.4, 1);
  // It grows from 0.3 to 1.3 as it drifts in. It is painted outside the hatch's clip, so it can
  // come nearer than the doorway, and only once the doors are more than half open.
  const helmet = place(
    disc(0, 0, 118, '#F0F2F6') +
      rect(-96, 76, 192, 54, '#C0C8D4', 20) +
      disc(0, -2, 92, '#C88A2E', 78) +
      disc(0, 2, 82, '#140E1C', 68) +
      fill('M-60 -20Q-40 -56 10 -56Q-26 -36 -34 0Z', '#8AB0E8', { opacity: 0.8 }) +
      // Nobody's face is in it.
      line('M-30 34L0 10L16 30L46 6', '#E8F4FF', 4, { opacity: 0.7 }) +
      rect(-128, -30, 24, 62, '#E2703A', 10) +
      rect(104, -30, 24, 62, '#E2703A', 10),
    {
      x: mix(120, -10, came),
      y: mix(-60, 20, came) + 10 * sway(time, 1),
      turn: mix(-70, 24, came),
      scale: mix(0.3, 1.3, came),
    },
  );
  // Each half slides 350 while the hatch has a radius of 330, so fully open doors are wholly
  // outside the clip.
  const half = (side: number) =>
    place(
      fill(side < 0 ? 'M0 -340H-340V340H0Z' : 'M0 -340H340V340H0Z', '#8894A4') +
        rect(side < 0 ? -26 : 0, -340, 26, 680, '#E8B83A') +
        times(9, i => fill(`M${side < 0 ? -26 : 0} ${-330 + i * 76}l26 -30v34l-26 30Z`, '#22262E')) +
        rect(side < 0 ? -250 : 90, -150, 160, 110, '#5A6676', 16) +
        rect(side < 0 ? -250 : 90, 50, 160, 110, '#5A6676', 16) +
        line(side < 0 ? 'M-130 0H-60' : 'M60 0H130', '#39424E', 26),
      { x: side * 350 * open },
    );
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A323E') +
    times(7, i => {
      const far = 430 + i * 110;
      return line(circle(0, 0, far), i % 2 ? '#39434F' : '#1E252E', 54);
    }) +
    fill('M-240 330L-620 900H620L240 330Z', '#46515E') +
    times(5, i => line(`M${-250 - i * 60} ${350 + i * 60}H${250 + i * 60}`, '#2A323E', 8)) +
    disc(0, 0, 400, '#5E6A7A') +
    times(16, i => disc(366 * Math.cos((i * Math.PI) / 8), 366 * Math.sin((i * Math.PI) / 8), 14, '#39424E')) +
    group(
      { clip: HATCH },
      sky(['#03040E', '#0A0C26', '#1A1440']),
      stars(50 * time, 3, 170, 1.8),
      shine(170, 240, 420, '#4A8AE0', 0.6),
      disc(210, 470, 330, '#2E6AA8'),
      hasHelmet
        ? ''
        : line(
            `M-60 -330Q${-40 + 90 * sway(time, 1)} -120 ${40 + 60 * sway(time, 1, 0.2)} ${60 + 30 * sway(time)}`,
            '#E8ECF2',
            12,
          ),
      half(-1),
      half(1),
    ) +
    line(HATCH, '#1E252E', 18) +
    (hasHelmet && open > 0.5 ? helmet : '') +
    [-1, 1]
      .map(
        side =>
          rect(side * 520 - 34, -330, 68, 50, '#39424E', 12) +
          disc(side * 520, -340, 30, '#FF4A2E') +
          shine(side * 520, -340, 420, '#FF4A2E', 0.3 + 0.6 * red),
      )
      .join('') +
    // The air goes out, and whatever lies about.
    (open > 0 && open < 1
      ? many(40, 5, ({ between }) => {
          // Each streak has its own pace and is held at 1 when it arrives: with a factor of 1.6
          // that is at open 0.625. It runs from radius 620 in to 290 and fades to nothing on the
          // way.
          const own = Math.min(1, open * between(0.8, 1.6));
          const a = between(0, Math.PI * 2);
          const r = 620 - 330 * own;
          return line(
            `M${r * Math.cos(a)} ${r * Math.sin(a)}L${(r + 70) * Math.cos(a)} ${(r + 70) * Math.sin(a)}`,
            '#FFFFFF',
            5,
            { opacity: 0.6 * (1 - own) },
          );
        })
      : '');
  return seen(scene, stage.isLoop ? 1 : mix(0.94, 1.12, time)) + edges(0.6);
}

/**
 * The airlock's unless names people and creatures, since its drawing has none to show. Frost has
 * no such list, and the check against Tableau allows that.
 */
export const orbit = {
  frost: {
    tells: [
      /\b(?:frost\w*|fogged|foggy|ice|icy|condensation|misted|steamed)\b/,
      /\b(?:window|porthole|glass|pane|visor)\b/,
      /\b(?:writ\w*|draws?|finger\w*|scratch\w*)\b/,
      /\b(?:astronaut|cosmonaut|space\w*|saturn|jupiter|mars|planet|stars|orbit|starship)\b/,
    ],
    shows:
      'astronaut cosmonaut man woman girl boy pilot write finger frost ice condensation inside window porthole glass pane outside saturn jupiter mars earth planet ring star space spaceship spacecraft starship station day number word letter name message hand glove behind see draw trace help home orbit tally count',
    draw: frost,
  },
  airlock: {
    tells: [/\b(?:airlock|air lock|hatch)\b/, /\b(?:opens?|opening|empty|nobody|no one|no-one)\b/],
    unless: /\b(?:astronaut|alien|monster|submarine|robot|man|woman|girl|boy|crew|cat|dog|captain|steps|jumps?)\b/,
    shows:
      'airlock lock hatch door open nobody no-one one there only empty helmet visor float drift outside space spaceship station ship inside alarm red warn warning star slowly somebody knock behind spacesuit floating',
    draw: airlock,
  },
} satisfies Record<string, Tableau>;
