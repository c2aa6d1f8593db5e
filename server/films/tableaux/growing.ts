/*
 * Draws two time-lapses of plants: fruit that ripens on its branch, and a flower or tree that
 * comes out of the ground and opens. Both turn time into t, which runs straight through in a film
 * but goes up and back down in a loop, so that the plant ends as it began. From t they derive
 * overlapping stages of growth, and sizes, colours and camera hang on those stages. Swaying keeps
 * to the real time, so that the wind does not run backwards with the plant.
 */
import { place } from '../../../assets/src/lib/svg';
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
import { grass, hills } from './lands';
import { TONES } from './pair';
import { ANYBODY, WORN } from './words';

/** What takes weeks, in five seconds. */

/** How light it is: days go by. */
const dayOf = (time: number, days: number) => 0.5 + 0.5 * Math.cos(time * days * 6.283);
/**
 * Mixes two colours channel by channel. Both must be written as # and six hex digits, since the
 * pairs are cut out at 1, 3 and 5, and part should stay within 0 and 1. Halfway from #8AB84A to
 * #E8A83A is 185, 176, 66, so #b9b042. The padding keeps a small channel at two digits; without it
 * the colour would be too short.
 */
const shade = (from: string, to: string, part: number) =>
  `#${[1, 3, 5]
    .map(i =>
      Math.round(mix(Number.parseInt(from.slice(i, i + 2), 16), Number.parseInt(to.slice(i, i + 2), 16), part))
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;

/**
 * Grows from the origin, with its tip at -190, so turn swings it about its stalk: negative leans
 * to the left, positive to the right.
 */
const leafy = (turn: number, size: number) =>
  place(
    fill('M0 0Q-70 -50 -60 -130Q-20 -150 0 -190Q20 -150 60 -130Q70 -50 0 0Z', '#4E9A48') +
      line('M0 0V-170M0 -60L-34 -96M0 -60L34 -96M0 -110L-24 -136M0 -110L24 -136', '#3A7A38', 5),
    { turn, scale: size },
  );

/** First one, and nobody saw when. */
function ripens(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // The first fruit that is named, with its plural ending if it has one. That is why the tests
  // below look at how the word begins and not at the whole of it.
  const kind =
    /\b(?:apples?|lemons?|strawberr\w+|oranges?|pumpkins?|cherr\w+|peppers?|grapes?)\b/.exec(told)?.[0] ?? 'tomato';
  const ripe = /^lemon/.test(kind)
    ? '#F4D03A'
    : /^orange|^pumpkin/.test(kind)
      ? '#F08A2E'
      : /^grape/.test(kind)
        ? '#6A3A8A'
        : '#E0342E';
  // In a loop t climbs to 1, waits there and comes back: time 0.25 gives 0.6, and from about 0.42
  // to 0.58 it is held at 1. The fruit is thus green again when the loop starts over.
  const t = isLoop ? Math.min(1, 2.4 * Math.min(time, 1 - time)) : time;
  const part = done(t, 0.16, 0.86);
  // Two days pass: it is light at t = 0, 0.5 and 1, and dark at 0.25 and 0.75.
  const day = dayOf(t, 2);
  const fruit = (x: number, y: number, size: number, own: number) => {
    // Ripening goes through amber, because green mixed straight into red would turn brown. At own
    // = 0.75 the second half is half done, midway between amber and the ripe tone.
    const tone = own < 0.5 ? shade('#8AB84A', '#E8A83A', own * 2) : shade('#E8A83A', ripe, own * 2 - 1);
    return place(
      fill('M0 -10Q-110 -40 -116 50Q-110 140 0 146Q110 140 116 50Q110 -40 0 -10Z', tone) +
        fill('M50 -22Q114 -14 116 50Q110 140 0 146Q92 80 50 -22Z', '#000000', { opacity: 0.12 }) +
        fill('M-84 20Q-74 -14 -40 -14Q-64 10 -66 40Z', '#FFFFFF', { opacity: 0.6 }) +
        times(5, i => place(fill('M-12 0Q-16 -44 0 -64Q16 -44 12 0Z', '#3E8A3E'), { y: -12, turn: -100 + i * 50 })) +
        line('M0 -14Q4 -60 -10 -110', '#4E8A3E', 13),
      { x, y, scale: size, turn: 2.4 * sway(time, isLoop ? 1 : 2, x / 500) },
    );
  };
  // The sun's place uses the same two days as the light. At t = 0 it stands in the middle at its
  // highest; at t = 0.25 it jumps from the right edge to the left, unseen, because its opacity is
  // 0 just then. The two smaller fruits get at most 0.24 and 0.16 of the ripeness, so they do not
  // even reach amber and the big one is the first. The ladybird waits until part is over 0.96, and
  // the night lies over everything as the last sheet.
  const scene =
    sky(
      [shade('#1E2850', '#5AB0DC', day), shade('#3A3E70', '#BCE4EC', day), shade('#6A5A80', '#F8F0D0', day)],
      -450,
      300,
    ) +
    shine(
      mix(-700, 700, (t * 2 + 0.5) % 1),
      -260 - 90 * Math.sin(((t * 2 + 0.5) % 1) * Math.PI),
      360,
      '#FFF4C0',
      0.9 * day,
    ) +
    disc(
      mix(-700, 700, (t * 2 + 0.5) % 1),
      -260 - 90 * Math.sin(((t * 2 + 0.5) % 1) * Math.PI),
      50,
      '#FFF8DC',
      undefined,
      {
        opacity: day,
      },
    ) +
    many(20, 5, ({ between }, i) =>
      disc(
        between(-900, 900),
        between(60, 460),
        between(90, 180),
        ['#5E9A54', '#6EAE60', '#4E8A4A'][i % 3]!,
        undefined,
        { opacity: 0.7 },
      ),
    ) +
    rect(-320, -900, 26, 2000, '#B88A54') +
    line('M-300 480Q-260 200 -200 60Q-120 -140 60 -210Q200 -250 330 -220', '#4E8A3E', 24) +
    leafy(-70, 1.1) +
    place(leafy(-30, 1.5), { x: -230, y: 130 }) +
    place(leafy(-110, 1.3), { x: -250, y: 260 }) +
    place(leafy(24, 1.6), { x: -60, y: -170 }) +
    place(leafy(70, 1.4), { x: 200, y: -230 }) +
    place(leafy(120, 1.2), { x: 330, y: -220 }) +
    fruit(300, -130, 0.74, part * 0.24) +
    fruit(-190, 170, 0.7, part * 0.16) +
    fruit(60, -60, 1.5, part) +
    (part > 0.96
      ? shine(20, 20, 260, '#FFF4D0', 0.35) +
        place(
          disc(0, 0, 19, '#D8303E', 17) +
            line('M0 -17V16', '#1E1820', 4) +
            disc(-7, -2, 4, '#1E1820') +
            disc(8, 4, 4, '#1E1820') +
            disc(0, -19, 9, '#1E1820', 7),
          { x: 120 + 20 * sway(time, 2), y: -30, turn: 30 },
        )
      : '') +
    rect(-1300, -1300, 2600, 2600, '#101A40', 0, { opacity: 0.34 * (1 - day) });
  // A loop keeps the camera still, since a zoom that ended closer than it began would show as a
  // jump.
  return (
    seen(scene, isLoop ? 1.03 : mix(1, 1.16, t), isLoop ? 0 : mix(0, 40, t), isLoop ? 0 : mix(0, 10, t)) + edges(0.4)
  );
}

/** Out of the earth, up, and open. */
function blooms(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // A colour counts if a flower word follows it, with at most one word between. "A pink glowing
  // tulip" is pink, while "blue sky and a flower" falls back to the default tone.
  const tone =
    TONES[
      /\b(red|blue|yellow|white|pink|purple|orange|black)\b(?= (?:\w+ )?(?:flower|rose|tulip|lotus|petals|blossom|bud))/.exec(
        told,
      )?.[1] ?? ''
    ] ?? '#E8587A';
  const isGlow = /\b(?:glow\w*|magic\w*|light|moon\w*|night)\b/.test(told);
  const isTree = /\btree\b/.test(told);
  const t = isLoop ? Math.min(1, 2.3 * Math.min(time, 1 - time)) : time;
  // The bud begins to open at 0.5, before the stem has finished at 0.58, so that the two movements
  // run into each other.
  const [up, opens] = [done(t, 0.06, 0.58), done(t, 0.5, 0.92)];
  const high = (isTree ? 460 : 420) * up;
  const lean = 4 * sway(time, isLoop ? 1 : 2);
  // Closed, the petals stand 8 degrees apart around the upright; open, they share the full circle.
  // Petal 2 of 9 turns from -20 to 80 degrees.
  const petal = (i: number, count: number, long: number, colour: string, wide: number) =>
    place(fill(`M0 0Q${-wide} ${-long * 0.5} 0 ${-long}Q${wide} ${-long * 0.5} 0 0Z`, colour), {
      turn: mix(8 * (i - count / 2), (i * 360) / count, opens),
    });
  // Drawn from its base, so it can be set on the tip of the stem. The inner ring counts from a
  // half, which puts its petals 22.5 degrees round from the upright when open.
  const flower =
    opens < 0.02
      ? fill('M0 10Q-40 -20 -24 -76Q0 -110 24 -76Q40 -20 0 10Z', tone) +
        fill('M-30 0Q-34 -40 -10 -56L0 -20L10 -56Q34 -40 30 0Q0 22 -30 0Z', '#4E9A48')
      : times(9, i => petal(i, 9, 130 * mix(0.7, 1, opens), shade(tone, '#FFFFFF', 0.12), 60 * mix(0.5, 1, opens))) +
        times(8, i => petal(i + 0.5, 8, 96 * mix(0.7, 1, opens), tone, 46 * mix(0.5, 1, opens))) +
        disc(0, 0, 36 * opens, '#F8CE4A') +
        times(9, i => disc(22 * opens * Math.cos(i * 0.7), 22 * opens * Math.sin(i * 0.7), 5 * opens, '#C8842E'));
  // Trunk and branches are measured in parts of high and grow with up. The size of the blossoms
  // hangs on opens instead, so the tree stands bare until it opens.
  const tree =
    fill(
      `M-50 0Q-20 ${-high * 0.5} -26 ${-high * 0.8}L0 ${-high}L26 ${-high * 0.8}Q20 ${-high * 0.5} 50 0Z`,
      '#7A5238',
    ) +
    times(11, i =>
      line(
        `M0 ${-high * (0.5 + (i % 4) * 0.12)}L${(i % 2 ? 1 : -1) * (80 + i * 16) * up} ${-high * (0.8 + (i % 5) * 0.08)}`,
        '#7A5238',
        15 * up,
      ),
    ) +
    times(26, i =>
      disc(
        -220 * up + ((i * 83) % 440) * up,
        -high * (0.74 + ((i * 37) % 50) / 100),
        (46 + ((i * 13) % 30)) * opens,
        [shade(tone, '#FFFFFF', 0.2), tone, shade(tone, '#FFFFFF', 0.45)][i % 3]!,
        undefined,
        { opacity: 0.95 },
      ),
    );
  // Stem and flower share lean * 2 and -high; change one without the other and the flower leaves
  // its stem. The seed disappears once up reaches 0.05, and the leaves come after 0.3.
  const scene =
    sky(isGlow ? ['#0E1434', '#26305E', '#5A5A8E'] : ['#5AB0DC', '#B8E0EC', '#F8F4DC'], -450, 250) +
    shine(0, -60, 620, isGlow ? tone : '#FFF4C8', isGlow ? 0.35 + 0.3 * opens : 0.7) +
    hills(190, isGlow ? '#1E2A50' : '#8ABE8A', 2) +
    hills(270, isGlow ? '#182242' : '#6AA85E', 1) +
    fill('M-1300 340Q0 300 1300 340V1300H-1300Z', '#5E3E2C') +
    disc(0, 352, 190, '#4A2E20', 26) +
    (up < 0.05 ? disc(0, 340, 15, '#C8A06A', 10) : '') +
    place(
      isTree
        ? tree
        : line(`M0 0Q${-20 - lean} ${-high * 0.5} ${lean * 2} ${-high}`, '#4E9A48', 19) +
            (up > 0.3
              ? place(fill('M0 0Q70 -60 150 -40Q90 10 0 0Z', '#5EAE54'), { y: -high * 0.3, scale: up }) +
                place(fill('M0 0Q-70 -60 -150 -40Q-90 10 0 0Z', '#4E9A48'), { y: -high * 0.46, scale: up })
              : '') +
            (isGlow ? shine(lean * 2, -high, 330, tone, 0.8 * opens) : '') +
            place(flower, { x: lean * 2, y: -high, turn: lean, scale: mix(0.3, 1.25, up) }),
      { y: 350 },
    ) +
    grass(440, 70, 46, isGlow ? '#101A34' : '#3E7A3A', time) +
    (opens > 0.5
      ? many(26, 6, ({ between, next }) => {
          const own = (next() + time * 2) % 1;
          // The sine is 0 at both ends of the climb, so a spark is invisible when it drops from
          // -380 back to 240.
          return disc(between(-330, 330), 240 - 620 * own, between(3, 8), isGlow ? '#FFF0B0' : '#FFFFFF', undefined, {
            opacity: Math.sin(own * Math.PI) * (opens - 0.4),
          });
        })
      : '');
  // Begins close to the ground and draws back as the stem rises, following up and not time.
  return seen(scene, isLoop ? 1.03 : mix(1.14, 1, up), 0, isLoop ? 0 : mix(60, 0, up)) + edges(0.4);
}

const GARDEN = `${ANYBODY} ${WORN} garden greenhouse plant earth soil sun sunny green red yellow time-lapse timelapse lapse week day grow turn become change slow fast first small little huge big summer spring`;

/**
 * In blooms, a seed is refused only if "forest" follows within about forty characters: "a seed
 * becomes a forest" is turned away, "a seed in the garden" is not.
 */
export const growing = {
  ripens: {
    tells: [
      /\b(?:tomato(?:es)?|apples?|lemons?|strawberr\w+|oranges?|peppers?|pumpkins?)\b/,
      /\b(?:red|ripe\w*|ripening|grow\w*|orange|yellow|time-?lapse)\b/,
      /\b(?:becom\w*|turn\w*|ripe\w*|get(?:s|ting)?|grow\w*|chang\w*|first)\b/,
    ],
    unless:
      /\b(?:eats?|eating|throws?|mars|space\w*|astronaut|steals?|poison\w*|dog|cat|robot|two|cinderella|soup|market|snow white|car|bites?)\b/,
    shows: `${GARDEN} tomato apple lemon strawberry orange pepper pumpkin ripe ripen branch tree get getting bush vine leaf leaves hang ladybird ladybug finally last`,
    draw: ripens,
  },
  blooms: {
    tells: [
      /\b(?:flower|rose|tulip|lotus|bud|seed|seedling|sprout|blossom|tree)\b/,
      /\b(?:bloom\w*|open\w*|grow\w*|sprout\w*|blossom\w*|time-?lapse|unfold\w*)\b/,
    ],
    unless:
      /\b(?:mars|moon dust|astronaut|robot|dragon|chair|classroom|forest growing|city|desert|vase|grave|skull|dog|cat|throne|crown|window|jungle|train|ghost|heart|hand|seeds?(?= .{0,40}\bforest)|stone|castle|wall|school|roof|two|war)\b/,
    shows: `${GARDEN} flower rose tulip lotus bud seed seedling sprout blossom tree bloom open unfold petal out up come giant magic magical glow light night moon tall immediately suddenly put pot beautiful pink purple white blue through sky`,
    draw: blooms,
  },
} satisfies Record<string, Tableau>;
