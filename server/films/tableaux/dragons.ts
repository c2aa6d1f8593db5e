/*
 * Draws a set of comic scenes about a timid dragon as SVG strings and lists them in one table,
 * where word patterns and word lists stand beside the cast and the drawing function of each scene.
 * A draw function gets the time and a stage, reads the stage's told text to choose between
 * variants, and joins backdrop, players and props into one string that it hands to seen. Later
 * pieces of that string paint over earlier ones, so the order of joining decides who stands in
 * front. The player and look names used while drawing have to agree with the cast declared in the
 * same table entry. Nothing is kept between frames: positions, poses and effects are worked out
 * afresh from the time.
 */
import { place } from '../../../assets/src/lib/svg';
import type { Look } from '../../drawing/puppets';
import { barnyard, hayloft } from './farms';
import { cowers, onlysmoke } from './hoards';
import {
  disc,
  done,
  fill,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { cloud } from './lands';

/** A dragon who is larger than a barn, and afraid of geese. */

const DRAGON = /\b(?:dragon|brisket|wyvern)\b/;
/**
 * The lookahead lets one lower-case word stand between the colour and the animal, so "red scaly
 * dragon" gives red. In "red and blue dragon" the match is blue, because two words follow red.
 * There is no g flag, so repeated exec calls carry no position over.
 */
const COLOURS =
  /\b(red|blue|black|white|purple|orange|yellow|grey|gray|brown|pink|golden|silver)\b(?= (?:[a-z]+ )?(?:dragon|wyvern))/;
/**
 * Builds the description from told, with green when no colour is found. "a little red dragon"
 * becomes "a baby red dragon", while "little old red dragon" loses the baby, since just one word
 * may come between.
 */
const dragonOf = (told: string) =>
  `a ${/\b(?:baby|little|tiny|small|cute) (?:[a-z]+ )?dragon/.test(told) ? 'baby ' : ''}${COLOURS.exec(told)?.[1] ?? 'green'} dragon`;
/**
 * Spreading false adds nothing, so a count of 1 leaves the key out altogether instead of setting
 * it.
 */
const gait = (name: NonNullable<Look['gait']>, count = 1): Look => ({ gait: name, ...(count > 1 && { count }) });
/**
 * Each look is keyed by the name of its gait, so a scene can only ask for the looks it lists here.
 * Run, walk and blind get a count of 8, the others 1: beast(told, 'stand', 'run') yields a plain
 * stand and a run with count 8.
 */
const beast = (told: string, ...gaits: NonNullable<Look['gait']>[]): Player => ({
  told: dragonOf(told),
  size: 0.5,
  looks: Object.fromEntries(gaits.map(one => [one, gait(one, /^(?:run|walk|blind)$/.test(one) ? 8 : 1)])),
});
/**
 * This one object is shared by several entries of the table below, so changing it at run time
 * would change the goose in all of them. Its howl look is the one used while it honks.
 */
const goose = {
  told: 'a white goose',
  size: 0.5,
  looks: { stand: gait('stand'), walk: gait('walk', 6), howl: gait('howl'), run: gait('run', 6) },
};

/** Where feet are in the yard, and how tall people are beside the dragon, and the goose. */
const [GROUND, TALL, SMALL] = [262, 350, 400];

/** It trembles, all of it. */
const tremble = (time: number, strength: number) => strength * 5 * Math.sin(time * 260);
/** "!" */
const alarm = (x: number, y: number, part: number) =>
  part <= 0 || part >= 1
    ? ''
    : place(
        fill('M-13 -96H13L8 -26H-8Z', '#FFF4D8', { stroke: '#2A1830', strokeWidth: 6 }) +
          disc(0, 0, 11, '#FFF4D8', 11, { stroke: '#2A1830', strokeWidth: 6 }),
        { x, y: y - 20 * Math.sin(part * Math.PI), scale: Math.min(1, part * 8) },
      );
/** What a goose says. */
const honk = (x: number, y: number, part: number, side: number) =>
  part <= 0 || part >= 1
    ? ''
    : place(
        times(3, i =>
          line(`M${14 + i * 20} ${-12 - i * 9}Q${28 + i * 22} 0 ${14 + i * 20} ${12 + i * 9}`, '#FFFFFF', 7, {
            opacity: Math.max(0, Math.sin(part * Math.PI * 3 - i * 0.5)),
          }),
        ),
        { x, y, flip: side < 0 },
      );

/** The goose comes nearer on foot, and says something. */
function advance(time: number, { player }: Stage, from: number, to: number, till: number) {
  // Held at 1 after till, so the goose stops at its goal instead of walking on. till is a divisor
  // and has to be above zero.
  const way = Math.min(1, time / till);
  const x = mix(from, to, way);
  // 1 when walking to the right, -1 to the left. It mirrors the goose and also puts the honk on
  // the side of its beak.
  const side = to < from ? -1 : 1;
  // Negative while walking, then 0 to 1 over the next 0.16. With till at 0.56 the honk lasts from
  // 0.56 to 0.72, after which the goose just stands.
  const says = (time - till) / 0.16;
  const isSaying = says > 0 && says < 1;
  // The goose bobs up to 16 units while it honks, but the honk marks keep a fixed height. The time
  // passed in also drives the steps, so a caller that hands over its own clock slows or quickens
  // the feet along with the walk.
  return (
    player('goose', {
      x,
      y: GROUND + 44 - (isSaying ? 16 * Math.abs(Math.sin(says * 9)) : 0),
      high: SMALL,
      look: way < 1 ? 'walk' : isSaying ? 'howl' : 'stand',
      step: time * 9,
      flip: side < 0,
    }) + honk(x + side * 74, GROUND - 62, says, side)
  );
}

/** It sees the goose, shrinks, and steps back from it; or it runs. */
function scared(time: number, stage: Stage) {
  // Staging follows part, the clock that turned returns, while trembling and footsteps run on the
  // raw time. Mixing the two up would change the speed of the shaking or the moment of the fright.
  const { told, player } = stage;
  const part = turned(time, stage);
  const flees = /\b(?:run|runs|running|flee|flees|fleeing|escap\w+|away|chas\w+|gallop\w*)\b/.test(told);
  // Moments of noticing the goose and of bolting. Without a flight the second number is never
  // read, because its uses are all guarded by flees.
  const [sees, goes] = flees ? [0.24, 0.5] : [0.3, 2];
  const back = done(part, sees, sees + 0.12);
  // Progress of the flight, 0 until it bolts. The clamp matters for the next line too, since a
  // negative number raised to 1.9 would be NaN.
  const off = flees ? Math.max(0, (part - goes) / (1 - goes)) : 0;
  // The power makes it start slowly and speed up. At part 0.75 off is 0.5, gone is about 0.27, and
  // the dragon is some 362 units along its 1350.
  const gone = off ** 1.9;
  const x = 90 + 80 * back + 1350 * gone;
  const isAfraid = part > sees;
  // It leans back only while it cowers; the run is drawn upright.
  const lean = isAfraid && !off ? -5 * back : 0;
  const look = off > 0 ? 'run' : isAfraid ? 'cower' : 'stand';
  // One startled jump that lasts 0.08 and peaks at 46 units halfway. The inner clamp holds the
  // sine at its end, so the dragon lands once and does not bounce again.
  const hop = isAfraid ? 46 * Math.max(0, Math.sin(Math.PI * Math.min(1, (part - sees) / 0.08))) : 0;
  // After whoever is afraid of it.
  const chase = flees ? Math.max(0, (part - goes - 0.04) / (0.96 - goes)) : 0;
  // On a flight the goose first walks up to -360 and honks from 0.3 to 0.46, then takes up the
  // chase from -330 at 0.54, so the switch between the two drawings hardly shows. During the chase
  // the remainder restarts the honk, giving two whole ones and part of a third.
  const bird =
    chase > 0
      ? player('goose', {
          x: -330 + 520 * chase,
          y: GROUND + 44 - 26 * Math.abs(Math.sin(chase * 22)),
          high: SMALL,
          look: 'run',
          step: time * 16,
        }) + honk(-256 + 520 * chase, GROUND - 60, (chase * 2.4) % 1, 1)
      : advance(part, stage, -760, flees ? -360 : -420, flees ? goes - 0.2 : 0.56);
  // Once it has come nearer there is no room left behind the dragon.
  const nearer = flees ? 0 : done(part, 0.62, 0.72);
  // The dragon is flipped towards the goose until it runs, then faces the way it flees. Trembling
  // doubles as the goose comes nearer and stops during the flight. The three dust clouds trail
  // behind at phases a third apart, so they do not swell together.
  return seen(
    barnyard(time) +
      player('dragon', {
        x: x + 60 * nearer + tremble(time, isAfraid && !off ? 1 + nearer : 0),
        y: GROUND - hop - 34 * Math.sin(Math.PI * nearer),
        high: TALL * (1 + 0.006 * sway(time, 2)),
        look,
        step: time * 13,
        turn: lean,
        flip: !off,
      }) +
      alarm(-70 + 90 * back, -250, (part - sees) / 0.2) +
      (off > 0
        ? times(3, i => cloud(x - 330 - i * 90, GROUND + 10, 90, ((off * 4 + i / 3) % 1) * 0.9, '#E8D2A4'))
        : '') +
      bird,
    1.04 + 0.08 * done(part, 0, 0.5) * (flees ? 0 : 1),
    flees ? 0 : -20,
    flees ? 0 : 20,
  );
}

/**
 * Outlines stand on y 0 and reach upwards into negative y, so placing one at ground height sets
 * its foot there. Each is filled in a single colour; the barn needs several and is built in the
 * drawing function.
 */
const HIDEOUTS = {
  hay: 'M-150 0Q-160 -96 -96 -150Q-40 -196 10 -188Q92 -176 128 -110Q160 -50 152 0Z',
  tree: 'M-20 0Q-12 -90 -20 -190H22Q14 -90 24 0ZM-120 -200Q-150 -300 -60 -330Q0 -400 70 -340Q150 -310 122 -214Q60 -160 0 -190Q-70 -160 -120 -200Z',
};

/** Behind something that is much too small for it. */
function hidden(time: number, stage: Stage) {
  const { told, player } = stage;
  const part = turned(time, stage);
  // A building wins over a tree when told names both, and anything else, a bush included, gets the
  // heap of hay.
  const isBarn = /\b(?:barn|house|shed|cottage|hut|church|farm)\b/.test(told);
  const isTree = /\btree\b/.test(told);
  // The dash from -190 to 210 ends almost at the middle of the cover, which is placed at 214. Both
  // have to be moved together.
  const hides = done(part, 0.2, 0.42);
  const x = mix(-190, 210, hides);
  // One ramp minus a later one gives a plateau: up by 0.6, held until 0.8, back down by 0.88. Once
  // it is hidden, this lifts the dragon from y 256 to 238 and lowers it again.
  const peeks = done(part, 0.5, 0.6) - done(part, 0.8, 0.88);
  const cover = isBarn
    ? fill('M-150 0V-150L0 -236L150 -150V0Z', '#B8413A') +
      fill('M-172 -136L0 -246L172 -136L160 -118L0 -222L-160 -118Z', '#F6EAD8') +
      fill('M-54 0V-104H54V0Z', '#8E2C2C') +
      line('M-54 0L54 -104M54 0L-54 -104M-54 -104H54V0M-54 0V-104', '#F6EAD8', 9) +
      disc(0, -164, 18, '#5E1E24')
    : isTree
      ? fill(HIDEOUTS.tree, '#5E9A46')
      : fill(HIDEOUTS.hay, '#E8B94E') +
        many(46, 8, ({ between }) => {
          const [px, py] = [between(-120, 112), between(-140, -8)];
          return line(
            `M${px} ${py}l${between(-26, 26)} ${between(6, 20)}`,
            between(0, 1) < 0.5 ? '#C8923A' : '#F6D67E',
            5,
          );
        });
  // The dragon comes before the cover so that it is painted behind it, and the goose comes last,
  // in front of both. The shaking begins when the dash is nine tenths done, a little before the
  // look changes to cower.
  return seen(
    barnyard(time, false) +
      player('dragon', {
        x: x + tremble(time, hides > 0.9 ? 1 : 0),
        y: GROUND - 18 + (hides > 0.9 ? 12 - 18 * peeks : 0),
        high: TALL * 0.98,
        look: hides <= 0 ? 'stand' : hides < 1 ? 'run' : 'cower',
        step: time * 12,
        flip: hides >= 1,
      }) +
      alarm(-110, -240, (part - 0.08) / 0.16) +
      place(cover, { x: 214, y: GROUND + 24, scale: isBarn ? 1.22 : 1.1 }) +
      advance(part, stage, -780, -330, 0.62),
    1.06 + 0.1 * done(part, 0.3, 0.9),
    40,
    30,
  );
}

/** Asleep in the hay, with whoever sleeps on top of it. */
function sleeps(time: number, stage: Stage) {
  const { told, player } = stage;
  const breath = sway(time, 2);
  const [x, y, high] = [10, 300, 600];
  // The same factor scales the dragon and the height of its sleepers, so they ride up and down on
  // its back. With breath at 1 the first of them rises by about 8.6 units, which is 392 times
  // 0.022.
  const size = 1 + 0.022 * breath;
  // Cats count here as well; the cast below decides which animal is actually drawn.
  const birds = /\b(?:chicken|hen|bird|duck|goose|geese|kitten|cat)s?\b/.test(told);
  const puffs = times(5, i => {
    // Each puff has its own life from 0 to 1, a fifth out of step with the next, and starts again
    // when it ends.
    const own = (time * 2 + i / 5) % 1;
    // A puff drifts left and up while its radius grows from 20 to 64. Its opacity reaches zero at
    // the end of its life, so the jump back to the start is not seen.
    const [px, py, r] = [-104 - 150 * own + 20 * Math.sin(own * 6 + i), 236 - 330 * own, 20 + 44 * own];
    return (
      disc(px, py, r, '#F4F0F4', r * 0.8, { opacity: 0.85 * (1 - own) }) +
      disc(px + r * 0.6, py + r * 0.3, r * 0.7, '#DCD6E0', r * 0.6, { opacity: 0.8 * (1 - own) })
    );
  });
  // Straw is painted after the dragon and its guests, which makes them lie in it and not on it.
  // The smoke goes over everything.
  return seen(
    hayloft(time) +
      player('dragon', { x, y, high: high * size, look: 'sleep' }) +
      (birds
        ? times(3, i =>
            player('hen', {
              x: -170 + i * 175,
              y: y - [392, 440, 356][i]! * size + 8,
              high: 560,
              look: 'sleep',
              flip: i === 1,
            }),
          )
        : '') +
      many(60, 4, ({ between }) => {
        const px = between(-760, 760);
        return line(
          `M${px} ${between(286, 400)}q${between(-30, 30)} ${between(-40, -10)} ${between(-50, 50)} ${between(-30, 10)}`,
          between(0, 1) < 0.5 ? '#D89E3E' : '#F4CE72',
          8,
        );
      }) +
      puffs,
    1.04 + 0.02 * sway(time),
    -10,
    40,
  );
}

/** It stands on a little hill, looks down, and would rather sit. */
function declines(time: number, { player }: Stage) {
  // Walks up until 0.28, looks down until 0.36, cowers until 0.68, then sits. The look below tests
  // the latest stage first, because nears stays at 1 through all that follow.
  const [nears, shrinks, sits] = [done(time, 0.04, 0.28), time > 0.36 && time < 0.68, time >= 0.68];
  // Goes from -360 to -120, then shies back 90 units to -210 as the cowering begins.
  const x = mix(-360, -120, nears) - 90 * done(time, 0.36, 0.46);
  // The hill and its brown cliff cover part of the barnyard, and the dragon's y of 74 fits the
  // height of the hilltop. The alarm follows x without the tremble, so it stays steady while the
  // dragon shakes.
  return seen(
    barnyard(time, false) +
      fill('M-1200 120Q-600 40 40 60Q150 66 168 130Q190 260 330 330Q560 400 1200 400V900H-1200Z', '#6E9A4C') +
      fill('M60 62Q150 66 168 130Q190 260 330 330Q220 330 150 270Q90 200 96 120Q92 80 60 62Z', '#8A6A4A') +
      player('dragon', {
        x: x + tremble(time, shrinks ? 0.8 : 0),
        y: 74,
        high: 250,
        look: sits ? 'sit' : shrinks ? 'cower' : nears < 1 ? 'walk' : 'graze',
        step: time * 8,
      }) +
      alarm(x + 250, -180, (time - 0.36) / 0.2),
    1.04 + 0.06 * done(time, 0.2, 0.5),
    -60,
    20,
  );
}

/** One careful owner. He slaps it, something comes off, and he puts his foot on that. */
function sold(time: number, { told, player }: Stage) {
  // The pattern accepts several spellings, such as "embarassed" and "embarrased". Shame waits
  // until 0.3, after the slap has landed; without such a word the dragon keeps standing.
  const isAshamed = /\bembarr?as+\w*|\bashamed\b/.test(told) && time > 0.3;
  // A short push that is full between 0.24 and 0.26 and gone by 0.34. It shoves the dragon, tilts
  // it and swings the price tag, so they all answer to the same blow.
  const slap = done(time, 0.16, 0.24) - done(time, 0.26, 0.34);
  // Squared so that the piece gathers speed as it falls. It leaves as the slap begins to ease at
  // 0.26 and lands at 0.46; halfway through that time it has covered only a quarter of the way.
  const fall = Math.max(0, Math.min(1, (time - 0.26) / 0.2)) ** 2;
  const steps = done(time, 0.52, 0.62);
  // A finished drawing of the piece that comes off, not a scaling factor. It ends at y 298,
  // beneath the place where the seller steps.
  const scale = place(
    fill('M0 -34Q34 -20 30 16Q12 40 0 42Q-14 38 -30 16Q-34 -20 0 -34Z', '#5FB46C', {
      stroke: '#14301E',
      strokeWidth: 5,
    }) + line('M-14 -8Q0 6 14 -8', '#7CCB8A', 6),
    {
      x: mix(70, -80, fall),
      y: mix(60, GROUND + 36, fall),
      turn: 70 * fall,
      scale: 1.05,
    },
  );
  // The seller is painted after the fallen piece, so his foot covers it. The tag has to shift with
  // the dragon when it is ashamed, hence the same test in both positions.
  return seen(
    barnyard(time) +
      player('dragon', {
        x: (isAshamed ? 480 : 400) + 14 * slap,
        y: GROUND,
        high: 370,
        look: isAshamed ? 'cower' : 'stand',
        turn: 3 * slap,
        flip: true,
      }) +
      (/\b(?:price|tag|label|sign|for sale)\b/.test(told)
        ? place(
            line('M0 0L-34 -96M0 0L44 -92', '#5A3A2A', 7) +
              fill('M-62 4L0 -20L62 4V104H-62Z', '#FFF4D0', { stroke: '#5A3A2A', strokeWidth: 6 }) +
              disc(0, 4, 8, '#5A3A2A') +
              line('M-34 44H34M-34 72H14', '#C8402E', 10),
            { x: (isAshamed ? 150 : 80) + 14 * slap, y: isAshamed ? 50 : -40, turn: 7 * sway(time, 2) + 12 * slap },
          )
        : '') +
      (time > 0.2 ? scale : '') +
      player('seller', {
        x: mix(-110, -130, steps),
        y: GROUND + 40,
        high: 430,
        look: time < 0.14 ? 'stand' : time < 0.34 ? 'slap' : time < 0.52 ? 'shock' : 'grin',
      }),
    1.1 + 0.06 * done(time, 0.2, 0.6),
    -60,
    20,
  );
}

/** Small letters, and smaller glasses. */
function reads(time: number, { told, player }: Stage) {
  // Two page turns for each unit of time. The leaf rests for the first four fifths and turns in
  // the last: at time 0.45 turns is 0.9 and page 0.5, with the leaf upright.
  const turns = (time * 2) % 1;
  const page = turns > 0.8 ? (turns - 0.8) / 0.2 : 0;
  const kids = /\b(?:kids?|child|children|village|people|everyone|them)\b/.test(told);
  const [x, y] = [250, 190];
  // Book heights and colours come from arithmetic on row and place, so the shelves look the same
  // in each frame. A shorter book is lowered by as much as it loses, so its foot stays on the
  // shelf line. The glasses sit at fixed coordinates on the dragon's face, and moving or resizing
  // the dragon means moving them too. The cosine carries the turning leaf from the right page to
  // the left.
  return seen(
    rect(-1200, -1200, 2400, 2400, '#6A443C') +
      times(
        4,
        row =>
          rect(-1200, -330 + row * 150, 2400, 18, '#4A2C28') +
          times(46, i =>
            rect(
              -1180 + i * 52,
              -440 + row * 150 + ((i * 7 + row) % 5) * 7,
              42,
              110 - ((i * 7 + row) % 5) * 7,
              ['#A8443E', '#3E7A6A', '#D8A84A', '#5A5A94', '#C8B48A'][(i * 3 + row) % 5]!,
              3,
            ),
          ),
      ) +
      rect(-1200, 262, 2400, 900, '#8E5C3E') +
      shine(120, 0, 560, '#FFE0A0', 0.5) +
      player('dragon', { x: -170, y: 312, high: 350, look: 'sit' }) +
      place(
        disc(-30, 0, 24, '#DDF4FF', undefined, { stroke: '#2A1A20', strokeWidth: 7, 'fill-opacity': 0.45 }) +
          disc(26, 0, 24, '#DDF4FF', undefined, { stroke: '#2A1A20', strokeWidth: 7, 'fill-opacity': 0.45 }) +
          line('M-7 -3Q-2 -9 4 -3M-54 -4L-84 -14', '#2A1A20', 6),
        { x: 168, y: -116 + 3 * sway(time, 2), turn: 6 },
      ) +
      place(
        fill('M0 30Q-60 0 -130 14V-92Q-60 -106 0 -76Q60 -106 130 -92V14Q60 0 0 30Z', '#8E2C38', {
          stroke: '#2A1A20',
          strokeWidth: 6,
        }) +
          fill('M0 18Q-56 -8 -118 4V-96Q-56 -108 0 -80Q56 -108 118 -96V4Q56 -8 0 18Z', '#FFF8E4') +
          times(5, i =>
            line(
              `M-104 ${-78 + i * 17}Q-56 ${-90 + i * 17} -14 ${-66 + i * 17}M104 ${-78 + i * 17}Q56 ${-90 + i * 17} 14 ${-66 + i * 17}`,
              '#A8A0B8',
              4,
            ),
          ) +
          (page
            ? fill(
                `M0 18Q${56 * Math.cos(page * Math.PI)} ${-40 - 50 * Math.sin(page * Math.PI)} ${118 * Math.cos(page * Math.PI)} ${4 - 70 * Math.sin(page * Math.PI)}V${-96 - 70 * Math.sin(page * Math.PI)}Q${56 * Math.cos(page * Math.PI)} ${-120 - 50 * Math.sin(page * Math.PI)} 0 -80Z`,
                '#F4EAD0',
                { stroke: '#C8B890', strokeWidth: 3 },
              )
            : ''),
        { x, y, scale: 1.15 },
      ) +
      (kids
        ? times(3, i => player('kid', { x: 440 + i * 130, y: 372 - (i % 2) * 30, high: 330, look: 'sit', flip: true }))
        : ''),
    mix(1.04, 1.16, time),
    40,
    0,
  );
}

/** She had thrown a kettle. They have both been sorry for years. */
function reconciles(time: number, { told, player }: Stage) {
  const isAngry = /\b(?:shout\w*|yell\w*|scold\w*|hits?|hitting|kettle|angry|throw\w*|beats?)\b/.test(told);
  const comes = done(time, 0.04, 0.4);
  // Anger wins when told holds both a hug and a quarrel, so the hearts and the kettle never appear
  // together.
  const hugs = !isAngry && comes >= 1;
  // The kettle is held still until she arrives at 0.4, then sways.
  const swing = isAngry && time > 0.4 ? sway(time, 6) : 0;
  // She stops at -330 to scold, leaving room for the kettle, and comes on to -214 for a hug.
  const x = mix(-720, isAngry ? -330 : -214, comes);
  // After 0.36 the dragon either cowers or lowers its head in the graze look, just before she
  // reaches it. The kettle is placed from her x, so it travels with her.
  return seen(
    barnyard(time) +
      player('dragon', {
        x: 150 + (isAngry ? 30 * done(time, 0.4, 0.5) + tremble(time, time > 0.45 ? 1 : 0) : 0),
        y: GROUND,
        high: TALL,
        look: time > 0.36 ? (isAngry ? 'cower' : 'graze') : 'stand',
        flip: true,
      }) +
      player('lady', {
        x,
        y: GROUND + 34,
        high: 390,
        look: comes < 1 ? 'walk' : hugs ? 'hug' : 'scold',
        step: time * 9,
      }) +
      (isAngry
        ? place(
            fill('M-34 -20Q-30 -44 0 -46Q30 -44 34 -20L38 20H-38Z', '#8A94A8', { stroke: '#2A1A30', strokeWidth: 5 }) +
              line('M34 -12Q58 -20 62 -36M-26 -44Q0 -84 26 -44', '#5E687C', 9),
            { x: x + 120, y: GROUND - 210 + 30 * swing, turn: 24 * swing },
          )
        : '') +
      (hugs
        ? times(5, i => {
            // Hearts set off 0.07 apart, each with a life of 0.3. The first rises from 0.46 to
            // 0.76, and the fifth does not start until 0.74.
            const own = Math.max(0, Math.min(1, (time - 0.46 - i * 0.07) / 0.3));
            // Nothing is drawn before or after a heart's life, otherwise it would hang at one end
            // of its path.
            return own > 0 && own < 1
              ? place(fill('M0 26C-44 -6 -34 -42 -8 -34Q-2 -31 0 -22Q2 -31 8 -34C34 -42 44 -6 0 26Z', '#F2566E'), {
                  x: -210 + i * 42,
                  y: -60 - 190 * own,
                  scale: 0.5 + 0.4 * own,
                })
              : '';
          })
        : ''),
    mix(1.05, 1.2, done(time, 0.2, 0.7)),
    -90,
    30,
  );
}

/** "I've just remembered that I like heights." */
function perches(time: number, { player }: Stage) {
  const shake = tremble(time, 0.9);
  // The geese reach their places at time 0.8, since 0.8 times 1.25 is 1, and that is also when
  // they change from walking to howling; alter one number and the other has to follow. The small
  // offset in step keeps them from marching as one.
  return seen(
    barnyard(time, false) +
      place(
        fill('M-210 0V-190H210V0Z', '#CFC4B4', { stroke: '#3A3040', strokeWidth: 7 }) +
          fill('M-244 -180L-190 -290H190L244 -180Z', '#7A5A6E', { stroke: '#3A3040', strokeWidth: 7 }) +
          fill('M150 0V-350H270V0Z', '#DCD2C2', { stroke: '#3A3040', strokeWidth: 7 }) +
          fill('M136 -344L210 -470L284 -344Z', '#7A5A6E', { stroke: '#3A3040', strokeWidth: 7 }) +
          line('M210 -470V-520M192 -502H228', '#3A3040', 8) +
          times(3, i =>
            fill(`M${-150 + i * 100} -40V-110q24 -40 48 0V-40Z`, '#5A7AA8', { stroke: '#3A3040', strokeWidth: 5 }),
          ) +
          disc(210, -270, 27, '#FFF6DC', undefined, { stroke: '#3A3040', strokeWidth: 6 }),
        { x: 150, y: GROUND - 6 },
      ) +
      player('dragon', { x: 120 + shake, y: -14, high: 250, look: 'cower', flip: true }) +
      times(6, i =>
        player('goose', {
          x: -900 + i * 118 + 560 * Math.min(1, time * 1.25),
          y: GROUND + 44 + (i % 2) * 12,
          high: 320,
          look: time < 0.8 ? 'walk' : 'howl',
          step: time * 9 + i * 0.3,
        }),
      ),
    mix(1, 1.12, time),
    -40,
    -10,
  );
}

/** Everybody in the pub looks very hard at something else. */
function covered(time: number, { player }: Stage) {
  // Only the cloth swells with this; the dragon beneath it does not change.
  const breath = 1 + 0.02 * sway(time, 2);
  // The dragon is painted before the cloth, so only what sticks out past the cloth is seen. The
  // upright stripes start higher towards the middle, by up to 60 units, to follow its humped top.
  // The guests come last and do not react, apart from the camera's own movement.
  return seen(
    rect(-1200, -1200, 2400, 2400, '#7E4E34') +
      times(12, i => line(`M${-1150 + i * 200} -450V250`, '#6A3E28', 8)) +
      times(4, i => disc(-620 + i * 400, -250, 17, '#FFE7A0') + shine(-620 + i * 400, -250, 190, '#FFC86A', 0.6)) +
      rect(-1200, 250, 2400, 900, '#5E3826') +
      place(player('dragon', { x: 0, y: 0, high: 330, look: 'lie' }), { x: 190, y: 318 }) +
      place(
        fill(
          'M-330 0Q-320 -120 -220 -190Q-120 -290 20 -270Q160 -300 240 -190Q330 -110 330 0L296 26L250 -4L206 26L160 -2L110 26L60 -4L10 26L-40 -4L-90 26L-140 -2L-190 26L-240 -4L-290 26Z',
          '#F4ECE0',
          { stroke: '#3A2030', strokeWidth: 7 },
        ) +
          times(7, i =>
            line(
              `M${-250 + i * 84} ${-150 - 60 * Math.sin((i / 6) * Math.PI)}Q${-262 + i * 88} -60 ${-270 + i * 92} 0`,
              '#D8484A',
              17,
              { opacity: 0.75 },
            ),
          ) +
          times(3, i =>
            line(
              `M${-312 + i * 26} ${-50 - i * 66}Q0 ${-110 - i * 70} ${312 - i * 26} ${-50 - i * 66}`,
              '#D8484A',
              15,
              { opacity: 0.6 },
            ),
          ),
        { x: 150, y: 322, scale: breath },
      ) +
      player('drinker', { x: -420, y: 420, high: 540, look: 'whistle' }) +
      player('other', { x: -640, y: 410, high: 520, look: 'away', flip: true }) +
      player('third', { x: 640, y: 420, high: 530, look: 'away' }),
    mix(1.02, 1.16, time),
    60,
    20,
  );
}

/**
 * Words of the place, spliced into the shows lists of the outdoor scenes; the pub and the library
 * leave it out. Keep it a plain list with single spaces, as it is joined straight to other words.
 */
const YARD =
  'farm barn yard village field meadow fence hay straw haystack grass flower mud dust hill house church tree bush lane pond shed building object';
/**
 * Words about the dragon itself and general ones, spliced into every shows list of the table, so
 * an addition here reaches all of its scenes.
 */
const ITSELF =
  'get getting win lose own small fat big one daughter son trailer love dragon brisket wyvern wing tail nose garden mouth face eye head foot paw leg body scale horn tummy belly thing guy creature beast animal giant fear';

/**
 * The satisfies check holds each entry to the Tableau type while the exact keys stay known to
 * importers. DRAGON is shared by all the tells lists; having no g flag, it keeps no state from one
 * test to the next.
 */
export const dragons = {
  dragonhides: {
    tells: [DRAGON, /\bhid(?:e|es|ing|den)\b|\bbehind\b/, /\b(?:goose|geese|duck|swan|chicken|hen|afraid|scared)\b/],
    unless: /\b(?:bed|table|tablecloth|pub|blanket|king|knight|girl|boy|princess|mountain|top)\b/,
    shows: `${ITSELF} ${YARD} run goose duck swan hide peek try look see stare watch wait tremble shake come walk stand scare frighten fit stick way size everyone village laugh honk hiss`,
    players: told => ({ dragon: beast(told, 'stand', 'run', 'cower'), goose }),
    // A tree, hay or a bush in told leads to the drawing above, anything else to the one from the
    // hoards. A barn alone therefore does not reach the barn cover; it needs one of those words
    // beside it.
    draw: (time, stage) => (/\b(?:tree|hay\w*|bush)\b/.test(stage.told) ? hidden : cowers)(time, stage),
  },
  dragonscared: {
    tells: [
      DRAGON,
      /\b(?:goose|geese|duck|swan)\b/,
      /\b(?:afraid|scared?|scares|fear\w*|terrified|frighten\w*|run\w*|flee\w*|panic\w*|tremble\w*|chas\w+|escap\w+|shak\w+|hiss\w*|angry|attack\w*)\b/,
    ],
    unless: /\b(?:hid(?:e|es|ing)|behind|fly|flies|flying|church|roof|pub|knight|king|girl|boy|fire)\b/,
    shows: `${ITSELF} ${YARD} goose duck swan scare frighten fear panic tremble shake get become run flee escape chase go come walk see notice look stare meet stand honk hiss attack scream jump back laugh`,
    // All three looks are needed: the dragon stands first, cowers at the fright and, when told
    // speaks of flight, runs.
    players: told => ({ dragon: beast(told, 'stand', 'run', 'cower'), goose }),
    draw: scared,
  },
  dragonsells: {
    tells: [
      DRAGON,
      /\b(?:sales?man|seller|dealer|grimsby|salesperson|trader|merchant|tr(?:y|ies|ying) to sell|sells?|selling)\b/,
      /\b(?:slap\w*|pat|pats|patting|hit\w*|falls?|smil\w*|sell\w*|touch\w*|knock\w*)\b/,
    ],
    shows: `${ITSELF} ${YARD} salesman seller dealer grimsby platt salesperson trader merchant kick away slap pat hit fall drop come off put foot step smile grin keep side flank suit piece bit car use sell try knock touch pretend customer medieval market lot farmer buy man price tag neck dent embarrass fault chunk buyer`,
    // The look names are those the drawing asks for in turn, and each maps to a pose and a feeling
    // of another name: slap is a reaching pose with a laugh. Renaming a key means renaming it in
    // the drawing.
    players: told => ({
      dragon: beast(told, 'stand', 'cower'),
      seller: {
        told: 'a man with a moustache in a yellow suit',
        looks: {
          stand: { pose: 'stand', feel: 'grin' },
          slap: { pose: 'reach', feel: 'laugh' },
          shock: { pose: 'swear', feel: 'surprise' },
          grin: { pose: 'offer', feel: 'grin' },
        },
      },
    }),
    draw: sold,
  },
  dragonperches: {
    tells: [
      DRAGON,
      /\b(?:on top|on the roof|church|climb\w*|on (?:a|the) (?:house|barn|church|roof))\b/,
      /\b(?:goose|geese|ducks?)\b/,
    ],
    unless: /\b(?:behind|fl(?:y|ies|ying)|knight|fire)\b/,
    shows: `${ITSELF} ${YARD} church roof top steeple goose geese duck come line lane march hide sit climb look down afraid scare tremble wait eleven stand because`,
    players: told => ({ dragon: beast(told, 'cower'), goose }),
    draw: perches,
  },
  dragoncovered: {
    tells: [DRAGON, /\b(?:tablecloth|blanket|sheet|under (?:the|a) table)\b/],
    unless: /\b(?:sleep\w*|bed|fire|baby|girl|boy)\b/,
    shows: `${ITSELF} tablecloth table blanket sheet cloth pub tavern inn bar corner hide sit peek look people everybody everyone villager guest pretend see notice away beer drink witch whistle know`,
    // The guests have one look apiece, as they hold still for the whole scene.
    players: told => ({
      dragon: beast(told, 'lie'),
      drinker: {
        told: 'an old man in a brown jacket',
        size: 0.6,
        looks: { whistle: { pose: 'ponder', feel: 'calm' } },
      },
      other: { told: 'a woman in a green dress', size: 0.6, looks: { away: { pose: 'stand', feel: 'worry' } } },
      third: {
        told: 'a man with a beard in a red shirt',
        size: 0.6,
        looks: { away: { pose: 'ponder', feel: 'calm' } },
      },
    }),
    draw: covered,
  },
  dragonreads: {
    tells: [DRAGON, /\b(?:reads?|reading|book|library|librarian)\b/],
    unless: /\b(?:knight|castle|fight\w*|burn\w*|fire|fl(?:y|ies|ying)|rid(?:e|es|ing)|wizard|steal\w*|opens?)\b/,
    shows: `${ITSELF} book library librarian shelf read glasses spectacles wear page turn story kid child children village people everyone listen sit small letter tiny quiet village`,
    // The child is declared in any case, though the drawing uses it only when told mentions
    // listeners such as children or villagers.
    players: told => ({
      dragon: beast(told, 'sit'),
      kid: { told: 'a child in a red jumper', size: 0.4, looks: { sit: { pose: 'rest', feel: 'smile' } } },
    }),
    draw: reads,
  },
  dragonmother: {
    tells: [
      DRAGON,
      /\b(?:old lady|old woman|witch|mother|mum|mom|grandma|granny|little lady)\b/,
      /\b(?:hug\w*|shout\w*|yell\w*|scold\w*|hits?|hitting|kettle|embrac\w*|pats?|strok\w*|cuddl\w*)\b/,
    ],
    unless: /\b(?:fire|burn\w*|castle|knight|fl(?:y|ies|ying)|rid(?:e|es|ing)|magic|spell|fight\w*|army)\b/,
    shows: `${ITSELF} ${YARD} old lady woman witch mother mum mom grandma granny bonnet black hug shout yell scold hit kettle embrace pat stroke cuddle hide cry sorry tiny enormous huge throw come son adopt smile`,
    // Which of cower and graze is used depends on whether told is angry, so both have to be there,
    // just like her hug and scold.
    players: told => ({
      dragon: beast(told, 'stand', 'cower', 'graze'),
      lady: {
        told: 'an old woman in a black dress and a black hat',
        size: 0.5,
        looks: {
          walk: { pose: 'walk', count: 8 },
          hug: { pose: 'offer', feel: 'smile' },
          scold: { pose: 'vow', feel: 'shout' },
        },
      },
    }),
    draw: reconciles,
  },
  dragondeclines: {
    tells: [
      DRAGON,
      /\b(?:fly|jump|flight|hill|cliff|edge)\b/,
      /\b(?:look\w* down|mind|sits?(?: back)? down|dares?|turns? (?:a?round|back)|rather|heights?)\b/,
    ],
    unless: /\b(?:rid(?:e|es|ing)|rider|boy|girl|knight|me|eyes|goose|mountains|clouds)\b/,
    shows: `${ITSELF} ${YARD} cliff edge fly jump flight want look mind change decide sit turn dare step go stand walk afraid height scare again cliffs start tremble`,
    // Listed in the order in which the scene plays them.
    players: told => ({ dragon: beast(told, 'walk', 'graze', 'cower', 'sit') }),
    draw: declines,
  },
  dragoncoughs: {
    tells: [
      DRAGON,
      /\b(?:fire|flames?|puffs?|hiccup\w*|sneez\w*)\b/,
      /\b(?:puffs?|smoke|cough\w*|burp\w*|hiccup\w*|sneez\w*|spark)\b/,
    ],
    unless: /\b(?:rid(?:e|es|ing)|village|castle|knight|burn\w*|sleep\w*|asleep|city|battle)\b/,
    shows: `${ITSELF} ${YARD} fire flame puff smoke cough achoo burp hiccup sneeze spark cloud breathe breath spit blow try want come out look embarrass embarras embarased embarassed embarrased shame blush inhale take air failure nothing learn impress show everybody everyone`,
    draw: onlysmoke,
  },
  dragonsleeps: {
    tells: [DRAGON, /\b(?:sleep\w*|asleep|snor\w*|naps?|napping|doz\w*)\b/],
    unless:
      /\b(?:gold|treasure|coins?|hoard|cave|knight|thief|steal\w*|sneak\w*|wak\w+|princess|castle|girl|boy|man|woman|rid(?:e|es|ing)|volcano|mountains?|egg|bed|library|pub|snow|beach)\b/,
    shows: `${ITSELF} ${YARD} sleep snore nap doze dream chicken hen bird duck goose kitten cat smoke puff come breathe breath go rise up down lie curl top stable profile tail nostril curl ring`,
    // The size after the spread replaces the 0.5 from beast; put before it, it would be lost. The
    // name hen stands for whichever sleeper told mentions: a cat is tested first, then a goose or
    // duck, and a bird of any other kind becomes a white chicken.
    players: told => ({
      dragon: { ...beast(told, 'sleep'), size: 0.8 },
      hen: {
        told: /\b(?:cat|kitten)s?\b/.test(told)
          ? 'a white cat'
          : /\b(?:goose|geese|duck)s?\b/.test(told)
            ? 'a goose'
            : 'a white chicken',
        size: 0.4,
        looks: { sleep: gait('sleep') },
      },
    }),
    draw: sleeps,
  },
} satisfies Record<string, Tableau>;
