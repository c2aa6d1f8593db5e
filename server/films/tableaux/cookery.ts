/*
 * Draws four kitchen scenes as strings of SVG, each from a time and a stage that carries the text
 * told. A scene first reads that text with regular expressions to choose foods, colours and
 * behaviour, then turns time into a few overlapping progress values, and last joins its shapes
 * back to front, so that later parts of the string cover earlier ones. People and the cat are
 * asked for through stage.player, by a name and a look that the matching entry of the exported
 * table has to define. No state is kept between moments.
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
  sway,
  type Tableau,
  times,
} from './kit';
import { cookIn, counter, FEET, INK, kitchen, pot, puff, TALL, TOP } from './kitchen';
import { steam } from './things';

/** What happens to those who cook. */

type Food = 'fish' | 'sausage' | 'bird' | 'steak';
/**
 * The first match wins, so the order of the tests matters: "roast beef" holds words of two groups
 * and comes out as a bird, because roast is tried before beef. Fish has no test of its own and is
 * what remains. The patterns know lower case only.
 */
const foodIn = (told: string): Food =>
  /\b(?:sausages?|bacon|hot ?dogs?|salami)\b/.test(told)
    ? 'sausage'
    : /\b(?:chicken|turkey|duck|roast|drumstick)\b/.test(told)
      ? 'bird'
      : /\b(?:steak|meat|ham|beef|burger|meatballs?)\b/.test(told)
        ? 'steak'
        : 'fish';
/**
 * Each drawing sits around its own 0,0, because the same string is placed twice in a scene, first
 * on the dish and later at the cat's mouth, with another scale, turn and flip.
 */
const FOODS: Record<Food, string> = {
  fish:
    fill('M-84 0Q-40 -46 40 -26Q66 -14 74 0Q60 22 30 28Q-40 44 -84 0Z', '#7AB0C8', INK) +
    fill('M-78 0L-132 -34V34Z', '#5E94B0', INK) +
    disc(46, -6, 7, '#2A1820') +
    line('M22 -20q-12 20 0 40M-10 -14q8 12 0 24M-36 -12q8 12 0 22', '#4E86A4', 5),
  sausage: times(3, i =>
    place(fill('M-34 -16Q0 -26 34 -16Q48 0 34 16Q0 8 -34 16Q-48 0 -34 -16Z', '#B8503E', INK), {
      x: -70 + i * 74,
      y: i % 2 ? 8 : 0,
      turn: i % 2 ? 8 : -8,
    }),
  ),
  bird:
    fill('M-70 20Q-84 -50 -10 -62Q70 -60 76 0Q70 40 0 42Q-50 42 -70 20Z', '#C8783A', INK) +
    line('M66 6L118 -24', '#F6EAD8', 15) +
    disc(122, -32, 13, '#F6EAD8') +
    disc(112, -18, 11, '#F6EAD8') +
    line('M-40 -20q20 -26 50 -24', '#F0B070', 9),
  steak:
    fill('M-70 10Q-80 -40 -20 -42Q60 -50 74 -6Q76 36 10 36Q-50 40 -70 10Z', '#A83E3A', INK) +
    disc(30, -8, 15, '#F6E0D0') +
    line('M-50 0q20 -26 50 -22', '#D8786A', 8),
};

/** It has waited for this moment. */
function steals(time: number, stage: Stage) {
  const { told } = stage;
  const food = FOODS[foodIn(told)];
  // The three phases leave small gaps: the cat arrives by 0.34, bites from 0.38 to 0.44 and bolts
  // at 0.48. Moving one of them means moving the thresholds below as well, since they are set
  // against the same clock.
  const [comes, bites, flees] = [done(time, 0.04, 0.34), done(time, 0.38, 0.44), done(time, 0.48, 0.76)];
  // Decides which of the two places the food is drawn in, so there is one copy at any time. It
  // flips just before the bite ends at 0.44, while the cat's head is still down.
  const has = time > 0.43;
  // The cook notices at 0.56, when the cat has been running since 0.48, and turns from shock to
  // anger only past 0.76, when the flight is over.
  const sees = time > 0.56;
  const runs = flees > 0;
  // Both halves meet at -210, where the creeping ends and the running starts, so the cat doesn't
  // jump when the formula changes. The power 1.3 makes the start of the run slower than its end.
  const x = runs ? mix(-210, -1120, flees ** 1.3) : mix(-900, -210, comes);
  // The absolute sine turns every swing into a hop upwards, as negative y is up. Nine radians hold
  // almost three half waves, so the cat makes nearly three hops on its way out, starting from the
  // ground.
  const jump = runs ? -70 * Math.abs(Math.sin(flees * 9)) : 0;
  const looks = runs ? 'run' : comes < 1 ? 'creep' : 'wait';
  const y = TOP - 6 + jump;
  const side = runs ? -1 : 1;
  // The cook comes before the counter, which therefore hides the legs, and the cat comes after it,
  // so it walks in front. The food in its mouth is offset by shares of TALL, the cat's own height,
  // and side mirrors that offset once the cat has turned round.
  const scene =
    kitchen(told) +
    stage.player('cook', {
      x: 330,
      y: FEET,
      high: TALL,
      look: sees ? (time > 0.76 ? 'angry' : 'shock') : 'work',
      flip: sees,
      turn: sees ? 0 : 1.5 * sway(time, 5),
    }) +
    counter() +
    disc(-20, TOP, 150, '#FFFFFF', 18, INK) +
    disc(-20, TOP - 3, 112, '#E4ECF0', 11) +
    (has ? '' : place(food, { x: -20, y: TOP - 34 - 8 * bites, turn: -6 * bites })) +
    place(pot('#4A5A7A'), { x: 590, y: TOP + 6, scale: 0.9 }) +
    place(steam(time, 0.8), { x: 590, y: TOP - 140 }) +
    stage.player('cat', {
      x,
      y: y + 14 * bites * (runs ? 0 : 1),
      high: TALL,
      look: looks,
      step: time * (runs ? 12 : 6),
      flip: runs,
    }) +
    (has
      ? place(food, {
          x: x + side * 0.205 * TALL,
          y: y - 0.19 * TALL,
          scale: 0.86,
          turn: side * 12 + 5 * sway(time, 9),
          flip: runs,
        })
      : '') +
    (runs ? puff(done(time, 0.48, 0.7), -170, TOP - 30, 110, '#FFF4DC') : '');
  // The sideways move from -40 to 70 starts at 0.56, the moment at which the cook sees what
  // happened.
  return seen(scene, mix(1.14, 1.26, done(time, 0, 0.4)), mix(-40, 70, done(time, 0.56, 0.8)), 10) + edges(0.35);
}

/** They have forgotten it, and it has not. */
function boilsOver(time: number, stage: Stage) {
  const { told } = stage;
  const brew = /\b(?:milk|pasta|spaghetti|noodles?|potato\w*|rice|water|jam)\b/.test(told) ? '#FBF4E0' : '#F0913A';
  // Follows from the brew by comparing the colour itself, so changing the orange above without
  // changing it here would give an orange soup the pale shade.
  const shade = brew === '#F0913A' ? '#D8702A' : '#DCD0B4';
  const rises = done(time, 0.14, 0.5);
  const spills = done(time, 0.42, 0.92);
  // Rattles harder as the foam rises, then climbs by up to 46 more as it spills. With the 22 that
  // the drawing adds for the rise, the lid ends at -156 - 46 - 22 = -224, before any rattle.
  const lid = 9 * Math.abs(sway(time, 14)) * rises + 46 * spills;
  // Needs both a word for noticing and a late moment. Without such a word the couple dances on to
  // the end, whatever the stove does.
  const sees = /\b(?:notic\w*|panic\w*|too late|realis\w*|realiz\w*|runs? to|smoke alarm)\b/.test(told) && time > 0.84;
  // Two full turns between time 0 and 1. Its sign tells who is on which side and who is painted
  // last, and its size how far apart the two are.
  const round = Math.cos(time * Math.PI * 4);
  const step = 14 * Math.abs(sway(time, 4));
  // Whoever stands to the right of -250 is flipped, because side * round is positive exactly
  // there, so the two keep facing each other as they swap places. Once they notice, round is
  // replaced by 1 and both stay put: he at -342, she at -158.
  const dancer = (who: string, side: number) =>
    stage.player(who, {
      x: -250 + side * 92 * (sees ? 1 : round),
      y: 424 - step + side * 10,
      high: 690,
      look: sees ? 'shock' : 'dance',
      flip: sees ? false : side * round > 0,
      turn: sees ? 0 : 3.4 * sway(time, 2),
    });
  const foam = times(9, i => {
    const grow = Math.min(1, rises * 1.2) * (0.8 + 0.2 * sway(time, 5, i * 0.23));
    // Nine bubbles form a dome: the middle one, i = 4, rises the full 26 and the outer ones 3/7 of
    // it, about 11. They fade in with the rise, so an untroubled pot shows none.
    return disc(
      -112 + i * 28,
      -150 - 26 * grow * (1 - Math.abs(i - 4) / 7),
      34 * grow,
      i % 2 ? brew : '#FFF8E8',
      undefined,
      { opacity: rises },
    );
  });
  const run = times(6, i => {
    // Every third stream starts together and the others lag behind. At spills 0.5 the first is
    // 0.75 * 176 = 132 long and the third 0.39 * 176, about 69. The clamp stops them all at 176,
    // which even the latest reaches, as 1.5 - 0.36 is above 1.
    const long = 176 * Math.min(1, Math.max(0, spills * 1.5 - (i % 3) * 0.18));
    const x = -116 + i * 46;
    return long < 4
      ? ''
      : line(`M${x} -146V${-146 + long}`, i % 2 ? brew : shade, 52) +
          disc(x, -146 + long, 21, i % 2 ? brew : shade, 29);
  });
  // Floor and dancers come first, then the stove in front of them. Foam, streams and lid share the
  // pot's own place, so they move and scale with it. The floor lines lie at 326, 342, 372, 416 and
  // so on, with growing gaps that make the floor come towards us.
  const scene =
    kitchen(told) +
    rect(-1300, 180, 2600, 130, '#4E8A8E') +
    times(12, i => rect(-1240 + i * 210, 196, 190, 110, '#FFFFFF', 8, { opacity: 0.14 })) +
    rect(-1300, 166, 2600, 24, '#D89C62') +
    rect(-1300, 308, 2600, 900, '#B87850') +
    times(8, i => line(`M-1300 ${326 + i * i * 7 + i * 9}H1300`, '#A0623E', 5)) +
    disc(-250, 426, 260, '#000000', 24, { opacity: 0.22 }) +
    (round > 0 ? dancer('he', -1) + dancer('she', 1) : dancer('she', 1) + dancer('he', -1)) +
    // The stove, nearer to us than they are.
    rect(210, 172, 900, 900, '#E8E4DC', 16, INK) +
    rect(190, 146, 940, 42, '#3A3A46', 10) +
    rect(290, 270, 420, 330, '#4A4A56', 18) +
    times(4, i => disc(300 + i * 100, 226, 22, '#C8463E') + line(`M${300 + i * 100} 226v-15`, '#FFFFFF', 6)) +
    shine(440, 140, 190, '#5AB4FF', 0.8) +
    times(11, i =>
      fill(
        `M${334 + i * 21} 148q10 -${24 + 8 * sway(time, 6, i / 4)} 20 0Z`,
        spills > 0.5 && i % 2 ? '#FFB04A' : '#5AB4FF',
      ),
    ) +
    place(
      place(pot(), {}) +
        foam +
        run +
        place(fill('M-136 0Q0 -70 136 0Z', '#9A2E30', INK) + disc(0, -46, 17, '#2A1820'), {
          y: -156 - lid - 22 * rises,
          turn: 3 * sway(time, 9) * rises - 13 * spills,
        }),
      { x: 440, y: 136, scale: 1.22 },
    ) +
    place(steam(time, 0.4 + rises), { x: 440, y: -130, scale: 1.5 }) +
    (spills > 0.1
      ? disc(440, 148, 260 * spills, brew, 20 * spills) +
        times(3, i => place(steam((time + i * 0.13) % 1, spills), { x: 290 + i * 150, y: 130, scale: 1.5 }))
      : '');
  return seen(scene, mix(1, 1.08, time), mix(0, 50, time), 10) + edges(0.35);
}

/**
 * Gives the start of a dancer's description, article included. It looks at the whole text, so one
 * "grandma" makes both dancers old.
 */
const HAIR = (told: string) => (/\b(?:old|elderly|grand\w*)\b/.test(told) ? 'an old' : 'a');

/** One stir too many. */
function bursts(time: number, stage: Stage) {
  const { told } = stage;
  const at = 0.42;
  // Jumps to nearly 1 right after the burst and fades to 0 at 0.54. The shaking is multiplied by
  // it and so stops by itself.
  const flash = time > at ? Math.max(0, 1 - (time - at) / 0.12) : 0;
  // The cook, the pot and the wall change at 0.47, when the flash still has more than half its
  // strength and lies over the swap.
  const after = time > at + 0.05;
  const shake = flash * 16 * Math.sin(time * 300);
  const swells = done(time, 0.16, at);
  const x = -90;
  // Cake, dough and chocolate go before tomato, so a "tomato cake" bursts brown. Anything unnamed
  // is green.
  const soup = /\b(?:cake|dough|chocolate)\b/.test(told)
    ? '#7A4A32'
    : /\b(?:tomato|pasta|sauce|spaghetti)\b/.test(told)
      ? '#D8402E'
      : '#6ABF4A';
  // What is left of it, on the wall, and slowly coming down.
  const spots = after
    ? many(22, 7, ({ between }) => {
        const [sx, sy, r] = [between(-760, 760), between(-400, 120), between(14, 46)];
        // Bigger spots run further: one of radius 46 gets the full 130, one of 14 only about 40.
        const run = 130 * done(time, at + 0.05, 1) * (r / 46);
        return disc(sx, sy, r, soup, r * 0.86) + line(`M${sx} ${sy}v${run}`, soup, r * 0.5);
      })
    : '';
  // Soot, here and there, and what it was going to be.
  const soot =
    times(5, i =>
      disc(
        [-30, -12, 10, -22, 16][i]!,
        [16, -36, 26, 32, -30][i]!,
        [13, 15, 12, 9, 10][i]!,
        '#4A4048',
        [9, 7, 10, 7, 6][i]!,
        {
          opacity: 0.62,
        },
      ),
    ) +
    disc(20, 150, 30, soup, 26) +
    disc(-34, 200, 20, soup);
  // The spots follow the kitchen directly, which keeps them on the wall behind the cook. The soot
  // is set by shares of TALL to land on the face and must come after the cook. The 14 rays are
  // 25.7 degrees apart, a full circle, and grow from 0.7 to 1.3 as the flash fades.
  const scene =
    kitchen(told) +
    spots +
    stage.player('cook', {
      x,
      y: FEET,
      high: TALL,
      look: after ? 'stunned' : 'work',
      turn: after ? 0 : 1.5 * sway(time, 4),
    }) +
    (after ? place(soot, { x: x + 8, y: FEET - TALL * 0.875 }) : '') +
    counter() +
    place(pot('#5A6A8A') + (after ? disc(0, -150, 126, '#2A2430', 15) : disc(0, -152, 126, soup, 17 + 22 * swells)), {
      x: 190,
      y: TOP + 14,
      scale: 0.95 + 0.1 * swells * (after ? 0 : 1),
      turn: (after ? 0 : swells) * 3 * sway(time, 16),
    }) +
    (after
      ? ''
      : times(6, i =>
          disc(100 + i * 36, TOP - 146 - 46 * ((time * 5 + i * 0.3) % 1), 13 + 9 * swells, soup, undefined, {
            opacity: 0.8,
          }),
        )) +
    (flash > 0
      ? shine(190, 0, 1200, '#FFE08A', flash) +
        times(14, i =>
          place(fill('M-26 0L0 -520L26 0Z', i % 2 ? '#FFB02E' : '#FFF0A0', { opacity: flash }), {
            x: 190,
            y: 20,
            turn: i * 25.7,
            scale: 1.3 - flash * 0.6,
          }),
        )
      : '') +
    puff(done(time, at, 0.86), 190, -60, 560, '#4A4450', 5) +
    (after
      ? place(steam(time, 1, '#5A525E'), { x: x + 8, y: FEET - TALL * 1.03, scale: 1.2 }) +
        place(steam(time, 1, '#5A525E'), { x: 190, y: TOP - 130, scale: 1.5 })
      : '');
  // The shake moves the finished picture, after seen has framed it, while the edges are added
  // outside and stay still.
  return (
    place(
      seen(
        scene,
        mix(1.2, 1.5, done(time, 0.52, 0.9)),
        mix(20, -50, done(time, 0.52, 0.9)),
        mix(0, -40, done(time, 0.52, 0.9)),
      ),
      { x: shake, y: shake * 0.6 },
    ) + edges(0.4)
  );
}

/** Two who bake, and one who can't wait. */
function bakesWith(time: number, stage: Stage) {
  const { told } = stage;
  const isThief =
    /\b(?:steal\w*|stole|sneak\w*|snatch\w*|tast(?:es|ing)|eats?|eating|nick\w*|lick\w*|takes? a (?:piece|bit))\b/.test(
      told,
    );
  const isCookies = /\b(?:cookies?|biscuits?|gingerbread)\b/.test(told);
  // Stays 0 without a thief, and the lump is drawn only when it is above 0, so honest bakers lose
  // no dough.
  const takes = isThief ? done(time, 0.3, 0.42) : 0;
  const eats = isThief ? done(time, 0.44, 0.58) : 0;
  const sees = isThief && time > 0.7;
  const claps = !isThief && time > 0.5;
  // One swing moves the elder, the dough and the rolling pin together. Setting it to 0 when the
  // theft is noticed halts all three.
  const rolls = sees ? 0 : sway(time, 4);
  const [gx, cx, cy] = [-270, 330, 400];
  const lump = fill('M-30 10Q-36 -22 0 -26Q36 -24 32 8Q10 22 -30 10Z', '#F6E2BC', INK);
  // The stolen lump travels from the table to the child's mouth while eats runs, then stays there
  // and shrinks to 0.3 of its size by 0.9. Both branches agree on the mouth's position, so nothing
  // jumps between them.
  const scene =
    kitchen(told) +
    stage.player('elder', {
      x: gx,
      y: FEET + 4 * rolls,
      high: TALL,
      look: sees ? 'smile' : 'work',
      turn: 1.6 * rolls,
    }) +
    stage.player('child', {
      x: cx,
      y: cy - (claps ? 12 * Math.abs(sway(time, 5)) : 0),
      high: TALL,
      look: isThief ? (time > 0.46 ? 'eat' : time > 0.2 ? 'reach' : 'stand') : claps ? 'joy' : 'work',
      flip: true,
    }) +
    counter('#B8605A') +
    disc(10, TOP + 4, 330, '#FFFFFF', 14, { opacity: 0.75 }) +
    place(
      fill('M-190 6Q-200 -60 -70 -72Q60 -84 160 -50Q210 -10 180 8Q0 24 -190 6Z', '#F6E2BC', INK) +
        line('M-120 -40q60 -22 130 -14', '#FFFFFF', 10),
      {
        x: 20,
        y: TOP,
        scale: 1 + 0.03 * rolls,
      },
    ) +
    (isCookies
      ? rect(330, TOP + 6, 330, 20, '#6A6A78', 6, INK) +
        times(
          5,
          i =>
            disc(370 + i * 62, TOP, 27, '#D8984E', 13, INK) +
            disc(364 + i * 62, TOP - 3, 5, '#5A3220') +
            disc(378 + i * 62, TOP + 1, 5, '#5A3220'),
        )
      : '') +
    place(
      rect(-120, -22, 240, 44, '#C8843E', 20, INK) +
        rect(-168, -10, 48, 20, '#8A5230', 9) +
        rect(120, -10, 48, 20, '#8A5230', 9),
      {
        x: -30 + 50 * rolls,
        y: TOP - 92,
        turn: -4,
      },
    ) +
    (takes > 0
      ? place(
          lump,
          eats < 1
            ? { x: mix(150, cx - 34, eats), y: mix(TOP - 70 - 40 * takes, cy - 0.49 * TALL, eats) }
            : { x: cx - 34, y: cy - 0.49 * TALL, scale: 1 - 0.7 * done(time, 0.6, 0.9) },
        )
      : '') +
    puff(done(time, 0.06, 0.4), -60, TOP - 60, 200, '#FFFFFF') +
    puff(claps ? done(time, 0.5, 0.84) : 0, 210, TOP - 130, 300, '#FFFFFF', 6);
  return seen(scene, mix(1.22, 1.36, time), mix(0, isThief ? 60 : 20, time), 10) + edges(0.35);
}

const PLACE =
  'kitchen table counter stove pan pot plate lid oven home house window apron recipe dinner lunch breakfast food evening night morning restaurant wall smoke steam';
const COOK =
  'cook chef man woman grandma grandmother granny grandpa grandfather dad father mom mum mother old lady guy nonna';
const COOKWORK = { pose: 'work', feel: 'smile' } as const;

/**
 * Every look a scene asks for has to exist under the same name in its players: steals, for one,
 * needs creep, wait and run for the cat. The satisfies clause checks the entries and still keeps
 * their exact keys.
 */
export const cookery = {
  catsteals: {
    tells: [
      /\b(?:cat|kitten|kitty)\b/,
      /\b(?:steal\w*|stole|snatch\w*|grabs?|nick\w*|thief|runs? (?:off|away) with)\b/,
      /\b(?:fish|salmon|tuna|sausages?|bacon|chicken|turkey|roast|steak|meat|ham|dinner|lunch|food|cook\w*|chef|kitchen)\b/,
    ],
    unless: /\b(?:dog|two cats|market|street|boat|fisherman|fishmonger|king|pirate\w*|cats|heart|dough)\b/,
    shows: `${PLACE} ${COOK} cat kitten kitty steal snatch grab nick thief run escape away take fish salmon tuna sausage bacon chicken turkey roast steak meat ham get jump catch notice look turn back angry shout whoever somebody everybody person attention busy mouth`,
    // Ginger and tabby are both described as orange, and a cat or kitten without a listed colour
    // right before the word becomes "an orange cat".
    players: told => ({
      cook: cookIn(told, {
        work: COOKWORK,
        shock: { pose: 'recoil', feel: 'surprise' },
        angry: { pose: 'swear', feel: 'anger' },
      }),
      cat: {
        told: `${/\b(black|white|gr[ae]y|tabby|ginger|orange) (?:cat|kitten)/.exec(told)?.[1]?.replace(/ginger|tabby/, 'orange') ?? 'an orange'} cat`,
        looks: { creep: { gait: 'walk', count: 8 }, wait: { gait: 'stand' }, run: { gait: 'run', count: 8 } },
      },
    }),
    draw: steals,
  },
  boilsover: {
    tells: [/\b(?:boil\w* over|overflow\w*|boils?|boiling|spill\w* over)\b/, /\bdanc\w+|\bwaltz\w*/],
    unless: /\b(?:dog|cat|robot|alien|skeleton|witch|ghost|child\w*|kids|alone)\b/,
    shows: `${PLACE} ${COOK} boil overflow spill soup pasta spaghetti sauce milk potato rice noodle water jam stew dance waltz two couple people they lovers girl boy husband wife forget burn notice panic realise realize music radio floor over slow barefoot hug`,
    // He and she are only names for the two places. "Two women" changes the first dancer and "two
    // men" the second, each in clothes unlike the partner's, so the pair can still be told apart.
    players: told => {
      const looks = { dance: { pose: 'waltz', feel: 'smile' }, shock: { pose: 'recoil', feel: 'surprise' } } as const;
      return {
        he: {
          told: /\b(?:two (?:women|girls)|wives)\b/.test(told)
            ? `${HAIR(told)} woman with blond hair in a green dress`
            : `${HAIR(told)} man in a white shirt`,
          looks,
        },
        she: {
          told: /\b(?:two (?:men|boys|guys)|husbands)\b/.test(told)
            ? `${HAIR(told)} man in a blue shirt`
            : `${HAIR(told)} woman in a red dress`,
          looks,
        },
      };
    },
    draw: boilsOver,
  },
  kitchenbursts: {
    tells: [
      /\b(?:explod\w*|explosion|blows? up|blew up|bursts?|boom)\b/,
      /\b(?:cook\w*|chef|kitchen|soup|pot|stove|recipe|microwave|dinner|bak(?:es|ing))\b/,
    ],
    unless:
      /\b(?:dog|cat|car|bomb|wizard|witch|lord|robot|child\w*|kids?|boy|girl|dragon|runs?|spy|building|house|jumps?|lab\w*|window|alien|two|flowers?|laughter)\b/,
    shows: `${PLACE} ${COOK} explode explosion blow burst boom soup sauce something tomato pasta cake face black soot hair stir blink cover stand egg mess everywhere make try bake fly ceiling hat flame fire wife husband`,
    players: told => ({ cook: cookIn(told, { work: COOKWORK, stunned: { pose: 'stand', feel: 'surprise' } }) }),
    draw: bursts,
  },
  bakeswith: {
    tells: [
      /\b(?:bak(?:es?|ing|ed)|dough|pasta|knead\w*|cookies?|biscuits?|gingerbread|pie|flour)\b/,
      /\b(?:grand(?:ma|mother|mom|mum|pa|father|dad)|granny|nan|nana|nonna|oma|mum|mom|mother|dad|father|old (?:lady|woman))\b/,
      /\b(?:grand(?:son|daughter|child\w*|kids?)|child\w*|kids?|boy|girl|son|daughter|me|little (?:one|girl|boy))\b/,
    ],
    unless: /\b(?:cat|dog|burn\w*|explod\w*|lord|villain|fight|throws?|oven explodes|soldiers?)\b/,
    shows: `${PLACE} ${COOK} bake dough pasta bread knead cookie biscuit gingerbread pie cake flour roll grandson granddaughter grandchild child children kid boy girl son daughter steal snatch taste eat nick lick piece take bit hand hands sneak laugh smile everywhere help learn teach together christmas thank please year young pin nose s sunlight sun turn back fly air apron warm old`,
    players: told => ({
      elder: cookIn(told, { work: COOKWORK, smile: { pose: 'stand', feel: 'laugh' } }),
      child: {
        told: /\b(?:girl|granddaughter|daughter)\b/.test(told)
          ? 'a little girl with brown hair in a yellow dress'
          : 'a little boy in a striped shirt',
        looks: {
          stand: { pose: 'stand', feel: 'smile' },
          work: { pose: 'work', feel: 'smile' },
          reach: { pose: 'reach', feel: 'smile' },
          eat: { pose: 'eat', feel: 'smile' },
          joy: { pose: 'up', feel: 'laugh' },
        },
      },
    }),
    draw: bakesWith,
  },
} satisfies Record<string, Tableau>;
