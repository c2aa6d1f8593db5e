/*
 * Draws two vampire scenes as SVG strings: one leaning in towards a neck on a castle wall or in a
 * rainy street, and one looking up from under a street lamp, seen through a window. Both functions
 * take the people from the text, overwrite some of their looks, and split time into staggered
 * stages that drive heads, eyes and zoom. Red eyes and teeth are separate overlays, so they have
 * to repeat the position and turn of the figure under them. Layers are joined back to front.
 */
import { place } from '../../../assets/src/lib/svg';
import { street } from './grounds';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { arm, isHer, pairIn, profile } from './pair';
import { falling } from './rain';
import { standing } from './whole';
import { ANYBODY, WORN } from './words';

/** Those who have to be asked in. */

const PALE = '#EDE4EC';
const redEye = (glow: number) =>
  disc(68, -12, 7, '#FF2A3A', 9, { opacity: glow }) + shine(68, -12, 34, '#FF2A3A', 0.8 * glow);
/**
 * Up to 0.05 nothing is drawn, so closed lips show no specks. At 1 the tips hang at y 59 and 56.
 * Inside this function the parameter hides the imported seen.
 */
const teeth = (seen: number) =>
  seen <= 0.05 ? '' : fill(`M88 42L84 ${42 + 17 * seen}L79 42ZM76 43L73 ${43 + 13 * seen}L69 43Z`, '#FFFFFF');

const battlements = (time: number) =>
  sky(['#0E0A2A', '#2E1A4A', '#6A2E56'], -450, 250) +
  starlight(80, 60, { time }) +
  shine(60, -230, 520, '#F4E0E8', 0.7) +
  disc(60, -230, 150, '#F8ECE4') +
  many(7, 5, ({ between }, i) =>
    disc(-900 + ((i * 290 + 80 * time) % 1900), between(-300, -120), between(120, 210), '#1E1238', 17, {
      opacity: 0.55,
    }),
  ) +
  // A castle that has had the same owner for six hundred years.
  [-720, -560, 540, 700]
    .map(
      (x, i) =>
        rect(x - 50, -150 - (i % 2) * 120, 100, 900, '#160E2A') +
        fill(
          `M${x - 64} ${-150 - (i % 2) * 120}L${x} ${-290 - (i % 2) * 120}L${x + 64} ${-150 - (i % 2) * 120}Z`,
          '#120A22',
        ) +
        rect(x - 10, -90 - (i % 2) * 120, 20, 40, '#E84A4A', 9),
    )
    .join('') +
  rect(-1300, 230, 2600, 1300, '#1A1030') +
  times(13, i => rect(-1000 + i * 170, 180, 90, 60, '#1A1030'));

/** He has waited three hundred years, and is a little nervous. */
function bites(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told.replace(/\bvampires?\b/g, ''));
  const isShe = /\bvampire (?:girl|woman|queen|lady)\b|\b(?:she|girl|woman) is a vampire/.test(told);
  const [bat, other] = isShe ? [woman, man] : [man, woman];
  // The spread comes first so that the lines after it win. Hair from the text is kept when hair is
  // mentioned at all; otherwise it turns dark.
  const vampire = {
    ...bat,
    crown: false,
    skin: PALE,
    hair: /\bhair/.test(told) ? bat.hair : '#1E1A2A',
    coat: '#2A1A2E',
  };
  const stops = /\b(?:stops?|but|almost|nearly|can'?t|resist\w*|pulls? (?:back|away)|turns? away|hesitat\w*)\b/.test(
    told,
  );
  // Smiling is the default. A frightened word alone turns it off, but a kind word outweighs it:
  // 'she is scared but smiles' still smiles.
  const smiles =
    /\bsmil\w*|\bwants?\b|\blaugh\w*|\bloves?\b/.test(told) ||
    !/\b(?:scream\w*|scared|afraid|horror|victim)\b/.test(told);
  const isWet = /\brain\w*/.test(told);
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const [nears, sees, bares] = [done(t, 0.02, 0.36), done(t, 0.34, 0.46), done(t, 0.42, 0.56)];
  const back = stops ? done(t, 0.66, 0.8) : 0;
  // Taking back out of the lean makes a change of heart undo it. The retreat starts at 0.66 and
  // the lean would be full at 0.74, so one who stops never gets all the way down.
  const leans = done(t, 0.5, 0.74) * (1 - back);
  const apart = mix(mix(430, 250, nears), 400, back);
  const hers = { x: apart / 2, y: 10, flip: true };
  // At full lean, with apart at 250, he stands at x -63 and y 102 while the other stays at 125 and
  // 10, so his head comes down beside the neck.
  const his = { x: -apart / 2 + 62 * leans, y: -20 + 122 * leans };
  // The red wash lies over the background but under the people. The other is drawn first, then the
  // vampire in front, then the arm across both. Eye and teeth are placed with the same sum that
  // profile gets as nod, 6 * nears + 17 * leans - 12 * back; if the two differ, they slide off the
  // face.
  const scene =
    (isWet ? street(told) : battlements(time)) +
    rect(-1300, -1300, 2600, 2600, '#3A0A1E', 0, { opacity: 0.26 * bares }) +
    shine(0, 0, 460, '#FFB8C0', 0.25 * nears) +
    place(
      profile(other, {
        shut: leans > 0.5 && smiles ? 1 : 0.1,
        isGlad: smiles,
        nod: -20 * sees * (1 - back),
        gape: back > 0.3 ? 0.5 : smiles ? 0 : leans,
        brow: smiles ? 0 : -1,
      }),
      hers,
    ) +
    place(
      profile(vampire, {
        nod: 6 * nears + 17 * leans - 12 * back,
        gape: 0.75 * bares * (1 - back),
        brow: 0.5 * bares - back,
        shut: back > 0.6 ? 1 : 0,
        isGlad: nears > 0.4 && bares < 0.1,
      }) +
        place(redEye(back > 0.6 ? 0 : bares) + teeth(bares * (1 - back)), {
          turn: 6 * nears + 17 * leans - 12 * back,
        }) +
        // A collar that says it all.
        fill('M-130 190L-150 40Q-90 70 -60 130ZM40 130L96 60Q110 130 84 214Z', '#8E1E34') +
        fill('M-130 190L-150 40L-120 100Z', '#5E1024'),
      his,
    ) +
    (nears > 0.5 && back < 0.4
      ? arm(`M${his.x - 50} 240Q${his.x + 20} 420 ${hers.x + 6} 330`, hers.x + 30, 318, vampire, 56)
      : '') +
    (isWet
      ? falling(150, 4, time, { long: 60 })
      : many(9, 3, ({ between }, i) => {
          const own = (time + i / 9) % 1;
          const flap = 16 * Math.sin(time * 70 + i);
          return place(
            fill(
              `M0 0Q-20 -14 -48 ${-6 - flap}Q-36 6 -40 18Q-20 8 0 16Q20 8 40 18Q36 6 48 ${-6 - flap}Q20 -14 0 0Z`,
              '#0E081C',
            ),
            { x: -700 + 1400 * own, y: between(-400, -260) + 40 * Math.sin(own * 9 + i), scale: between(0.5, 1) },
          );
        }));
  return seen(scene, mix(1.08, 1.42, nears) - 0.14 * back, 0, mix(10, 30, leans)) + edges(0.6);
}

/** He can't come in. He can look up, though. */
function watches(time: number, stage: Stage) {
  const { told } = stage;
  const [man, woman] = pairIn(told.replace(/\bvampires?\b/g, ''));
  // A male word outweighs isHer, because 'her' may belong to the one at the window: 'he waits
  // under her window' is about a man.
  const isShe = isHer(told) && !/\b(?:he|boy|man|guy|his)\b/.test(told);
  const vampire = {
    ...(isShe ? woman : man),
    crown: false,
    skin: PALE,
    hair: /\bhair/.test(told) ? (isShe ? woman : man).hair : '#1E1A2A',
    coat: '#2A2238',
  };
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const [up, red] = [done(t, 0.3, 0.46), done(t, 0.54, 0.7)];
  const at = { x: 170, y: 330, scale: 0.56 };
  // The eyes sit 904 up in the figure's own units, which gives y = 330 - 506.24, about -176. The
  // 330 and 0.56 repeat at, so moving or resizing the figure means changing them here too.
  const eyes = { x: at.x, y: 330 - 0.56 * 904 };
  const near = done(t, 0.2, 0.9);
  const outside =
    street(`night ${told}`) +
    line('M340 260V-330Q340 -380 280 -380H240', '#0E1028', 13) +
    fill('M170 -372H270L400 330H40Z', '#FFE6A0', { opacity: 0.17 }) +
    disc(220, -372, 44, '#FFFBE4', 12) +
    shine(220, -372, 240, '#FFF2C8', 0.8) +
    disc(220, 326, 200, '#FFE6A8', 24, { opacity: 0.3 }) +
    standing(
      vampire,
      {
        view: 'front',
        garb: 'casual',
        legs: '#1E1A2C',
        nod: 0,
        shut: up < 0.5 ? 0.7 : 0,
        gaze: [0, mix(1, -0.6, up)],
        isGlad: red > 0.6,
      },
      at,
    ) +
    place(
      fill('M-96 -770Q-160 -500 -150 -120L-50 -130L-60 -730ZM96 -770Q160 -500 150 -120L50 -130L60 -730Z', '#1E1830'),
      at,
    ) +
    (red > 0
      ? [-1, 1]
          .map(
            side =>
              disc(eyes.x + side * 14, eyes.y + 1, 5, '#FF2A3A', 6, { opacity: red }) +
              shine(eyes.x + side * 14, eyes.y + 1, 20, '#FF2A3A', 0.9 * red),
          )
          .join('')
      : '') +
    falling(170, 4, time, { long: 60 });
  // The zoom and shift apply to the street alone; window bars, drops and curtains are added after
  // seen and keep their size. The shift aims 90 to the left of the eyes and 40 below them, so that
  // they don't end up behind the bar in the middle.
  return (
    seen(outside, mix(1.05, 2.2, near), mix(0, eyes.x - 90, near), mix(0, eyes.y + 40, near)) +
    // The window that we stand at, and our breath on it.
    shine(-330, 300, 260, '#DCE8FF', 0.18 + 0.1 * sway(time, 1)) +
    many(50, 9, ({ between }) =>
      disc(between(-800, 800), between(-440, 440), between(3, 9), '#DCE8FA', between(4, 11), { opacity: 0.3 }),
    ) +
    rect(-16, -1300, 32, 2600, '#3A2A34') +
    rect(-1300, -340, 2600, 26, '#3A2A34') +
    [-1, 1]
      .map(side =>
        place(
          fill(`M0 -900H230Q${190 + 8 * sway(time, 1)} 0 ${220 + 10 * sway(time, 1, 0.1)} 900H0Z`, '#6E2A3E') +
            times(4, i =>
              fill(`M${24 + i * 52} -900h20Q${i * 46 + 30} 0 ${i * 50 + 40} 900h-22Z`, '#000000', { opacity: 0.16 }),
            ),
          { x: side * Math.min(stage.wide, 820), flip: side > 0 },
        ),
      )
      .join('') +
    edges(0.55)
  );
}

const LOOK = `${ANYBODY} ${WORN} vampire human dracula`;

/**
 * Words that vampirebites looks for, such as bite, neck and kiss, stand under unless in
 * vampirewatches, which keeps a text about a bite at the window from suiting both.
 */
export const fangs = {
  vampirebites: {
    tells: [/\b(?:vampires?|dracula)\b/, /\b(?:bit(?:e|es|ing|ten)|neck|fangs?|blood|kiss\w*|throat|leans?)\b/],
    unless:
      /\b(?:garlic|stake|sun\w*|army|fight\w*|coffin|mirror|dentist|cat|dog|werewol\w*|castle first|woods|runs?|running|hunter|knife|drinks? (?:from|a)|glass of)\b/,
    shows: `${LOOK} bite neck fang blood throat kiss lean close in almost nearly stop but can resist pull back away turn hesitate see smell smile scream scared rain night moon castle red drink want let gentle romantic`,
    draw: bites,
  },
  vampirewatches: {
    tells: [
      /\b(?:vampires?|dracula)\b/,
      /\b(?:windows?|rain\w*|street|outside|stands?|standing)\b/,
      /\b(?:looks? up|eyes|star(?:es?|ing)|watch\w*|wait\w*|smil\w*)\b/,
    ],
    unless:
      /\b(?:bit(?:e|es|ing)|neck|kiss\w*|sunlight|burn\w*|army|fight\w*|coffin|mirror|woods|runs?|running|curtain|castle first|bat)\b/,
    shows: `${LOOK} stand rain outside window street lamp look up turn red glow stare watch wait smile night below my house wet`,
    draw: watches,
  },
} satisfies Record<string, Tableau>;
