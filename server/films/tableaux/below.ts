/*
 * Draws two moving pictures as strings: a yellow submarine among bubbles, and a street that comes
 * to a halt. Both functions take a time and a stage, read the told text to choose what to show,
 * and join their shapes back to front, so a later string covers an earlier one. The street runs on
 * two clocks: one is held at the moment of freezing and drives the crowd, the other runs on for
 * whoever still moves. The exported table ties each drawing to its word patterns, and the street
 * also to the players it asks for by key.
 */
import { points, smooth } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  line,
  many,
  mix,
  type Player,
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

/** Under the sea, and in a town whose time stands still. */

/** First there is only its light. */
function submarine(time: number, stage: Stage) {
  const { told } = stage;
  // There is no word boundary at the end, so "squids" and "monsters" match too. When a whale is
  // told of as well, the beast wins, because it is tested first below.
  const hasBeast = /\bsquid|\bkraken|\boctopus|\bmonster|\btentacle/.test(told);
  const hasWhale = /\bwhale/.test(told);
  const near = done(time, 0.3, 0.9);
  const down = mix(-120, 40, done(time, 0, 0.7));
  // Odd arms go right and even ones left, and a higher index gives a wider but thinner arm. The
  // reach doubles as the beast comes near: the tip of arm 0 goes from x -280 to -560.
  const arm = (i: number) => {
    const side = i % 2 ? 1 : -1;
    const reach = 0.5 + 0.5 * near;
    const w = 60 * sway(time, 2, i / 8);
    // The wave is added to the middle of the arm and taken from its tip, so the two move in
    // opposite directions and the arm curls instead of sliding up and down.
    const d = `M${side * 60} 90Q${side * (260 + i * 30)} ${250 + w} ${side * (330 + i * 40) * reach} ${-40 + i * 36 + w}T${side * (560 + i * 30) * reach} ${-130 + i * 60 - w}`;
    return (
      line(d, '#7A2E4A', 60 - i * 3) +
      line(d, '#A8486A', 34 - i * 2) +
      line(d, '#F0B4C0', 9, { strokeDasharray: '2 30' })
    );
  };
  // The arms come first so that the body hides where they start. The glow of the eyes grows with
  // nearness and begins at nothing. Without a beast or a whale this is an empty string, which adds
  // nothing to the scene.
  const beast = hasBeast
    ? place(
        times(8, arm) +
          fill(smooth(points('0 -430, 150 -300, 190 -120, 130 60, 0 110, -130 60, -190 -120, -150 -300')), '#9A3E5E') +
          fill(smooth(points('0 -430, 150 -300, 190 -120, 130 60, 40 100, 90 -100, 60 -300')), '#7A2E4A') +
          fill('M-130 -330L-280 -420L-190 -210ZM130 -330L280 -420L190 -210Z', '#7A2E4A') +
          [-82, 82]
            .map(
              x =>
                disc(x, -10, 60, '#FFE9A0') +
                disc(x, -10, 26, '#14101A', 48) +
                shine(x, -10, 190, '#FFE08A', 0.5 * near),
            )
            .join(''),
        { x: mix(620, 400, near), y: 40 + 20 * sway(time, 1), scale: mix(0.8, 1.06, near) },
      )
    : hasWhale
      ? place(
          fill(
            'M-520 0Q-300 -210 120 -180Q420 -150 560 -20Q700 -130 790 -150Q760 -40 700 20Q780 70 800 150Q690 120 600 60Q420 150 60 160Q-380 150 -520 0Z',
            '#3A5A7A',
          ) +
            fill('M-500 30Q-260 130 60 130Q320 120 500 60Q380 150 60 160Q-380 150 -500 30Z', '#A8BCCC') +
            disc(-330, -10, 13, '#0A1420'),
          { x: mix(900, 260, time), y: -60 + 20 * sway(time, 1), scale: 0.9 },
        )
      : '';
  // The beam is drawn before the hull, which covers its narrow end, and the lamp goes on last. The
  // tilt of 5 shrinks to level as the beast comes near.
  const boat = place(
    fill('M190 -20L1500 -330V420L190 40Z', '#FFF4C0', { opacity: 0.26 }) +
      fill('M-290 0Q-290 -120 -130 -120H110Q250 -110 250 0Q250 110 110 120H-130Q-290 120 -290 0Z', '#F2B83A') +
      fill('M-288 20Q-280 120 -130 120H110Q240 112 249 20Z', '#B8821E') +
      fill('M-70 -118V-200H70V-118Z', '#F2B83A') +
      rect(-80, -212, 160, 20, '#B8821E', 8) +
      line('M20 -210V-280H56', '#B8821E', 13) +
      [-130, 0, 130]
        .map(x => disc(x, -10, 44, '#7A5A1E') + disc(x, -10, 33, '#FFF0B8') + shine(x, -10, 90, '#FFE9A0', 0.4))
        .join('') +
      place(fill('M0 0L-44 -90L10 -100ZM0 0L-44 90L10 100Z', '#7A5A1E'), {
        x: -300,
        y: 0,
        scale: 1 + 0.3 * sway(time, 14),
      }) +
      disc(240, 10, 21, '#FFFFFF') +
      shine(240, 10, 130, '#FFFFFF', 0.9),
    { x: mix(-620, -330, done(time, 0, 0.6)), y: down + 12 * sway(time, 2), turn: 5 * (1 - near), scale: 0.92 },
  );
  const scene =
    sky(['#0E4A6A', '#0A2E4E', '#041428']) +
    times(6, i =>
      fill(`M${-700 + i * 260} -600L${-560 + i * 260} -600L${-300 + i * 330} 600H${-620 + i * 330}Z`, '#6AC8D8', {
        opacity: 0.07,
      }),
    ) +
    fill('M-1300 400Q-900 300 -600 380T0 390T620 350T1300 390V900H-1300Z', '#061A2E') +
    times(11, i =>
      line(
        `M${-900 + i * 180} 420q${20 * sway(time, 2, i / 5)} -60 ${12 * sway(time, 2, i / 5)} ${-120 - (i % 3) * 40}`,
        '#1E5A4E',
        17,
      ),
    ) +
    beast +
    boat +
    many(50, 6, ({ between }) => {
      // The speed is rounded to 1, 2 or 3, so a bubble makes whole trips between time 0 and 1 and
      // ends where it began. With speed 2 and offset 0.4, time 0.5 gives 1.4, which wraps to 0.4
      // and a height of 96.
      const own = (time * Math.round(between(1, 3)) + between(0, 1)) % 1;
      return disc(between(-900, 900) + 14 * Math.sin(own * 20), 480 - 960 * own, between(3, 13), 'none', undefined, {
        stroke: '#BFE8F0',
        strokeWidth: 2.5,
        opacity: 0.6,
      });
    });
  // The picture trembles sideways by up to 5, and just for a beast that has come near. The edges
  // are added outside the moved group, so they stay put.
  return (
    place(seen(scene, mix(1, 1.12, near), mix(0, 60, near), 0), { x: hasBeast ? 5 * near * Math.sin(time * 190) : 0 }) +
    edges(0.7)
  );
}

/**
 * The position in this list makes the key of a player, from "one0" to "one4". Both the drawing and
 * the players below count from here, so a new entry needs no other change.
 */
const FOLK = [
  'a man in a grey suit',
  'a woman in a yellow dress',
  'an old man with a grey beard in a green coat',
  'a woman in a blue coat',
  'a baker in white',
];

/** In the middle of a step, with one foot in the air. */
function frozen(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Says whether somebody is spared. The test for the child among the players is looser, so
  // whenever this holds, the child that the drawing asks for has been set up.
  const hasOne = /\b(?:only|except|one (?:child|girl|boy|man|woman)|but)\b/.test(told);
  const isCity = /\bcity|\btimes square|\bnew york|\btokyo/.test(told);
  // If somebody is spared and the text tells of no moment of stopping, the street is frozen from
  // the start. Otherwise it moves until 0.3.
  const stop = hasOne && !/\bthen|\bsuddenly|\bstops?\b/.test(told) ? 0 : 0.3;
  // The clock of what freezes: with a stop of 0.3, a time of 0.2 stays 0.2 but 0.8 becomes 0.3.
  // Birds, walkers and water drops must use this one, or they would go on moving.
  const own = Math.min(t, stop);
  const still = done(t, stop, stop + 0.08);
  const house = (i: number) =>
    isCity
      ? rect(-90, -520 - (i % 3) * 120, 180, 900, ['#8A96AC', '#A0A8BA', '#7A869E'][i % 3]!) +
        times(18, j => rect(-70 + (j % 3) * 52, -480 + Math.floor(j / 3) * 84, 34, 50, '#D8E4EE'))
      : rect(-94, -260, 188, 360, ['#E8C89A', '#D89A7A', '#C8B07A', '#E0B8A0'][i % 4]!) +
        fill('M-110 -250L0 -390L110 -250Z', '#9A4A3E') +
        times(4, j => rect(-66 + (j % 2) * 78, -210 + Math.floor(j / 2) * 110, 50, 70, '#5A6A84', 4)) +
        line('M-90 -100H90M0 -250V-100', '#8A5A44', 7);
  // Wings and flight both hang on the held clock, so the birds stop in the air with their wings as
  // they were. The index shifts the beat, so they don't flap together.
  const birds = times(5, i =>
    place(
      line(`M-30 ${-14 * Math.cos(own * 60 + i)}Q-12 -6 0 0Q12 -6 30 ${-14 * Math.cos(own * 60 + i)}`, '#3A3440', 7),
      { x: -420 + i * 210 + own * 300, y: -330 + (i % 3) * 50 },
    ),
  );
  const people = times(8, i => {
    const way = i % 2 ? 1 : -1;
    // The walking part is zero at the moment of stopping, so walker 0 starts at -591 and halts at
    // -690. Neighbours walk in opposite directions.
    const x = -690 + i * 190 + way * 330 * (own - stop);
    // Keeps the middle free for the one who is spared. In a street frozen from the start, walker 4
    // would stand at 70 and is left out, while walker 3 at -120 stays.
    return hasOne && Math.abs(x) < 110
      ? ''
      : stage.player(`one${i % FOLK.length}`, {
          x,
          y: 330 + (i % 3) * 56,
          high: 320 + (i % 3) * 54,
          look: 'walks',
          step: own * 6 + i * 0.31 + 0.12,
          flip: way < 0,
        });
  });
  // Four hops between time 0 and 1, taken from the running clock and not the held one. Above 0.4
  // the child changes from the walking look to the hopping one.
  const hop = Math.abs(Math.sin(time * 4 * Math.PI));
  const drop = times(7, i =>
    place(fill('M0 -18Q16 4 0 14Q-16 4 0 -18Z', '#7AC0E0'), { x: 150 + (i % 3) * 22, y: 60 + i * 26 + own * 200 }),
  );
  // The order matters at the end: the blue veil lies over street and crowd, and the spared one is
  // drawn after it, so they keep their full colours.
  const scene =
    sky(isCity ? ['#6AA8D8', '#B8DCEE', '#F4F0E4'] : ['#7AB0DC', '#C8E0EC', '#FBEBCB'], -450, 200) +
    times(13, i => place(house(i), { x: -1080 + i * 186, y: 160, scale: 0.94 })) +
    rect(-1300, 240, 2600, 1200, isCity ? '#7A8090' : '#C8B498') +
    times(12, i => line(`M${-1300} ${262 + i * i * 4}H1300`, isCity ? '#6A7080' : '#B4A084', 4)) +
    birds +
    (isCity
      ? ''
      : place(
          rect(-130, 0, 260, 60, '#9AA4AC', 14) +
            rect(-16, -130, 32, 140, '#8A949C') +
            disc(0, -130, 62, '#9AA4AC', 16),
          { x: 170, y: 250 },
        ) + drop) +
    people +
    rect(-1300, -1300, 2600, 2600, '#3A5A8A', 0, { opacity: 0.34 * still }) +
    many(50, 9, ({ between }) =>
      disc(between(-850, 850), between(-420, 430), between(2, 6), '#FFFFFF', undefined, { opacity: 0.8 * still }),
    ) +
    (hasOne
      ? shine(0, 250, 360, '#FFF0C8', 0.5) +
        stage.player('child', {
          x: mix(-330, 330, time),
          y: 440 - 60 * hop,
          high: 620,
          look: hop > 0.4 ? 'hops' : 'walks',
          step: time * 5,
        })
      : '');
  return seen(scene, mix(1.03, 1.12, time), 0, 20) + edges(0.45);
}

export const below = {
  submarine: {
    tells: [/\bsubmarine\b|\bsub\b/, /\b(?:squid|kraken|octopus|whale|div\w*|deep|ocean|sea|light\w*|monster)\b/],
    unless: /\b(?:sandwich|inside|captain|man|woman|torpedo\w*|explo\w*|surfac\w*|sink\w*|ice|shark)\b/,
    shows:
      'submarine sub sea ocean water deep bottom dive down squid kraken octopus whale tentacle monster giant light headlight appear swim attack dark darkness come suddenly huge bubble beam eye grab see behind discover',
    draw: submarine,
  },
  frozen: {
    tells: [
      /\bfrozen\b|\bfreez\w*|\btime (?:stops|stands|stopped)|\bstand(?:s|ing)? still|\bmotionless|\bstops? moving/,
      /\b(?:people|everyone|everybody|town|city|street|square|market|crowd|passers-?by)\b/,
    ],
    unless: /\b(?:robots?|lake|snow|ice|cold|elsa|river|water|cars?|sea|mask\w*|scarecrow|statue of)\b/,
    shows:
      'people everyone everybody town city street square market crowd passerby freeze time stop stand still move middle step child girl boy skip hop jump keep go walk run only play except one foot air bird moment clock suddenly motionless village dance man woman through',
    // The keys and looks here must match those that the drawing asks for. When the condition
    // fails, spreading false adds no child. A boy is looked for first, then a man without a woman,
    // then a woman, so "a man and a woman" gives the woman, and a text with none of them gives the
    // girl.
    players: (told): Record<string, Player> => ({
      ...Object.fromEntries(
        FOLK.map((one, i) => [
          `one${i}`,
          { told: one, size: 0.5, looks: { walks: { pose: 'walk' as const, count: 6 } } },
        ]),
      ),
      ...(/\b(?:only|except|one|but)\b/.test(told) && {
        child: {
          told: /\bboy\b/.test(told)
            ? 'a boy with a red jumper'
            : /\bman\b/.test(told) && !/\bwoman/.test(told)
              ? 'a man in a red coat'
              : /\bwoman\b/.test(told)
                ? 'a woman in a red coat'
                : 'a girl with pigtails in a red dress',
          size: 0.7,
          looks: { walks: { pose: 'walk', feel: 'smile', count: 4 }, hops: { pose: 'skip', feel: 'laugh' } },
        },
      }),
    }),
    draw: frozen,
  },
} satisfies Record<string, Tableau>;
