/*
 * Builds four short animated scenes as strings of SVG shapes, each from a moment in time and a
 * stage that carries the told sentence. A draw function searches that sentence with regular
 * expressions to choose people, colours and weather, turns time into progress values for its
 * beats, and joins shapes from back to front, so a later piece covers an earlier one. People go
 * from words to a role through roleIn, from a role to a drawing through actor, and are then placed
 * and scaled. A looped stage gets a fixed or reshaped time, so that its end can meet its start.
 * The exported table at the end ties each draw function to the words that call for it.
 */
import { place } from '../../../assets/src/lib/svg';
import { actor, type Face, flame, headOf, maneOf, sword, under } from './actor';
import { roleIn } from './casting';
import type { Player, Stage, Tableau } from './kit';
import {
  dark,
  disc,
  done,
  edges,
  fading,
  fill,
  line,
  many,
  mix,
  rect,
  seen,
  shine,
  sky,
  starlight,
  sway,
  times,
} from './kit';
import { ANYBODY, KIN, WORN } from './words';

/** What adventurers do: they don't look back, they look over the edge, and they are alone before an army. */

const PERSON =
  /\b(?:dwarf|elf|orc|goblin|wizard|witch|mage|knight|pirate|ninja|samurai|princess|prince|king|queen|viking|paladin|monk|rogue|thief|archer|bard|barbarian|warrior|hero|heroine|girl|boy|man|woman|lady|guy|hobbit|sorcer\w+|captain|grandma|cleric|druid|ranger|fighter)\b/;
/**
 * Stands in for the whole band whenever fewer than two people are found, so its entries must read
 * like told parts: they go through the same size, item and role matching.
 */
const USUAL = [
  'a knight in armour',
  'an elf woman with long blonde hair in a green tunic',
  'a dwarf with a red beard',
  'a wizard with a white beard in a blue robe',
];
/** Everybody who is listed; a band of whom nothing is said has a knight, an elf, a dwarf and a wizard. */
function bandIn(told: string) {
  // A part counts if it names a person but not the group as a whole. "a party of friends, an elf
  // and a dwarf" gives two parts, because the first names the group and is dropped. The patterns
  // have no i flag, so they match lower case only.
  const list = told
    .split(/[,:;.]|\band\b|\bwith an explosion\b/)
    .filter(part => PERSON.test(part) && !/\badventurers|\bheroes|\bparty\b/.test(part));
  // One person is no band: a single match is thrown away in favour of the usual four. More than
  // five would crowd the picture, so the rest are cut off.
  return (list.length > 1 ? list : USUAL).slice(0, 5);
}
/**
 * Like the other carried things, it is drawn upright around the origin, which lets the holder turn
 * it by one angle.
 */
const BAGUETTE = place(
  fill('M-16 30Q-24 -90 -10 -130Q0 -146 10 -130Q24 -90 16 30Q0 44 -16 30Z', '#D89A4E') +
    line('M-10 10L10 -4M-12 -30L11 -44M-11 -70L10 -84', '#F4CE8A', 8),
  {},
);
/**
 * The first match wins, so the order matters. Bread comes before weapons: a dwarf with a baguette
 * holds the baguette and not his axe. A dwarf warrior gets the axe, since that row stands above
 * the one with the sword. Somebody who matches no row, such as a plain elf, has empty hands.
 */
const CARRIED: readonly (readonly [RegExp, string])[] = [
  [/\bbaguette|\bbread/, BAGUETTE],
  [
    /\bwizard|\bmage|\bwitch|\bsorcer|\bdruid/,
    rect(-6, -170, 12, 330, '#8A5E40', 5) + disc(0, -178, 22, '#6AD8FF') + disc(-6, -184, 8, '#FFFFFF'),
  ],
  [
    /\bdwarf|\bviking|\bbarbarian|\borc/,
    rect(-6, -120, 12, 210, '#7A4A34', 5) +
      fill('M4 -134Q58 -150 74 -104Q66 -56 4 -66ZM-4 -134Q-58 -150 -74 -104Q-66 -56 -4 -66Z', '#C4CEDC'),
  ],
  [/\bknight|\bpaladin|\bwarrior|\bfighter|\bhero|\bprince\b|\bsamurai|\bpirate/, sword()],
];

/** A ball of fire that grows, whose hottest part is in its middle. */
export const blast = (part: number, x: number, y: number, size: number) =>
  part <= 0
    ? ''
    : times(4, layer =>
        many(26, 3 + layer, ({ between }) => {
          // The angle runs a little past a half circle on both sides, and as y grows downwards
          // that is the upper half. Each layer reaches 0.21 less far than the one before: 1, 0.79,
          // 0.58, 0.37 of the size. The bright colours come last and so lie on top, near the
          // middle.
          const [turn, far] = [between(-3.4, 0.26), between(0.1, 1) * size * (1 - layer * 0.21) * part];
          return disc(
            x + far * 1.5 * Math.cos(turn),
            y + far * Math.sin(turn),
            between(0.1, 0.22 - layer * 0.02) * size * (0.35 + 0.75 * part),
            ['#5E2A34', '#D8482E', '#F88A32', '#FFD46A'][layer]!,
          );
        }),
      );

/** They are too cool to look at it. */
function party(time: number, stage: Stage) {
  const { told } = stage;
  // A loop stands still at 0.7 for everything that happens once, so the fire is already high and
  // nothing jumps at the seam. Steps, sparks and waving cloaks use time itself and go on moving.
  const t = stage.isLoop ? 0.7 : time;
  const band = bandIn(told);
  // Stays 0 if the sentence has no explosion or fire. Flash, fireball, debris and sparks all hang
  // on this one number, so they vanish together.
  const burst = /\bexplo\w*|\bfire|\bburn\w*|\bblow\w*|\bflames/.test(told) ? done(t, 0.16, 0.75) : 0;
  // Narrow pictures push people closer together. At a width of 400, five people get 400 * 1.8 / 5
  // = 144 each; at 760 or more, four would get 342 and are held at 250.
  const spread = Math.min(250, (Math.min(stage.wide, 760) * 1.8) / band.length);
  // Strongest when the blast begins, about 8 * 0.24 * 4 = 7.7 units, and down to nothing at 0.4,
  // so the picture comes to rest without a jerk. A loop, fixed at 0.7, never shakes.
  const shake = t > 0.16 && t < 0.4 ? 8 * Math.sin(time * 210) * (0.4 - t) * 4 : 0;
  // The band grows as it comes nearer. Where it is placed below, 396 * (1 - near) makes up for the
  // scale: a foot at 396 lands at 396 * near + 396 * (1 - near) + 20 = 416 whatever near is, so
  // nobody slides over the ground.
  const near = stage.isLoop ? 1.05 : mix(0.84, 1.12, t);
  const people = band
    .map((one, i) => ({
      one,
      i,
      isSmall: /\b(?:dwarf|hobbit|goblin|gnome|small|tiny|little|kid|child)\b/.test(one),
      isBig: /\b(?:orc|big|huge|giant|barbarian)\b/.test(one),
    }))
    .map(({ one, i, isSmall, isBig }) => {
      const role = roleIn(one, { cloak: i % 3 === 0 ? '#7A2E4A' : undefined });
      // Undefined if nothing fits, and then the arm swings freely and the hand holds nothing.
      const item = CARRIED.find(([word]) => word.test(one))?.[1];
      const eats = /\beat\w*|\bbaguette/.test(one);
      // While time goes from 0 to 1 this grows by 4, which is two whole swings of the sine, so the
      // walk ends in the pose it began with. The half step for each place keeps neighbours from
      // marching alike.
      const step = time * 4 + i * 0.5;
      // Taking the absolute value gives two rises for each full swing, one for each foot.
      const bob = Math.abs(Math.sin(step * Math.PI));
      const a = 14 * Math.sin(step * Math.PI);
      // Small is asked before big, so "a small orc" is drawn at 0.98. "Very small" shrinks
      // further: 0.98 * 0.86 is about 0.84.
      const size = (isSmall ? 0.98 : isBig ? 1.42 : 1.22) * (/\bvery small|\btiny/.test(one) ? 0.86 : 1);
      const face: Face = eats ? 'glad' : isBig ? 'smirk' : i % 2 ? 'smirk' : 'calm';
      const drawn = actor(role, {
        // Towards us: one foot is nearer than the other.
        legs: [
          [8 + a * 0.3, 4 - Math.max(0, a)],
          [-8 + a * 0.3, -4 - Math.min(0, a)],
        ],
        arms: [[16 + a, 8 + a], eats ? [-50, -166 + 6 * sway(time, 6)] : item ? [-24, -10] : [-16 - a, -8 - a]],
        holds: [
          undefined,
          item ? { drawing: item, turn: eats ? 62 : /wizard|mage|witch|druid|sorcer/.test(one) ? 0 : -22 } : undefined,
        ],
        face,
        gaze: eats ? -0.3 : 0,
        nod: 2 * Math.sin(step * Math.PI),
        wind: 0.3 + 0.3 * burst,
        wave: time * 5 + i * 0.3,
      }).drawing;
      // Centres the row on 0 for odd and even numbers alike. Four people 250 apart stand at -375,
      // -125, 125 and 375.
      const x = (i - (band.length - 1) / 2) * spread;
      // Small people stand 24 lower, which is nearer to us, and the sort below draws them last so
      // that tall ones don't hide them. The sort is stable, so within each group the told order
      // stays. The shadow doesn't bob with the body.
      return {
        at: isSmall ? 1 : 0,
        drawn: under(x, 400, 84 * size) + place(drawn, { x, y: 396 - 9 * bob + (isSmall ? 24 : 0), scale: size }),
      };
    })
    .sort((a, b) => a.at - b.at)
    .map(({ drawn }) => drawn)
    .join('');
  // The fireball goes in before the ground, which cuts off its lower part and makes it seem to
  // stand behind the horizon. The white flash lives only while burst is below 0.2 and has faded to
  // about 0.2 by then.
  const scene =
    sky(['#2A1838', '#8A3448', '#F0803E', '#FFCE7A'], -450, 220) +
    shine(0, 60, 980, '#FFA03A', 0.3 + 0.6 * burst) +
    times(9, i =>
      fill(`M${-1300 + i * 300} 230L${-1110 + i * 300} ${20 - ((i * 91) % 130)}L${-900 + i * 300} 230Z`, '#4A2440'),
    ) +
    (burst > 0 && burst < 0.2 ? shine(0, 130, 900, '#FFFFFF', 1 - burst * 4) : '') +
    place(
      fill(
        'M-170 0V-170H-200V-220H-160V-196H-110V-220H-60V-196H-20V-300H-50V-350H-10V-326H30V-350H80V-300H50V-196H100V-220H150V-196H190V-220H216V-170H190V0Z',
        '#2E1834',
      ),
      { y: 226, scale: 0.9 },
    ) +
    blast(burst, 0, 130, 560) +
    fill('M-1300 210H1300V1300H-1300Z', '#5A3038') +
    fill('M-130 210H130L1100 900H-1100Z', '#74404A') +
    (burst > 0
      ? many(26, 8, ({ between }, i) => {
          // One number gives both the way a piece flies and its spin, so pieces going left also
          // turn left. Height is a throw with gravity: with 600 as its speed a piece is highest
          // near burst 0.42, at y -35, and is back at 210, the edge of the ground, when burst is
          // 1.
          const way = between(-1, 1);
          return place(fill('M-16 -12L14 -16L20 10L-10 16Z', i % 3 ? '#2A1424' : '#FFB84A'), {
            x: way * 1000 * burst,
            y: 90 - between(300, 860) * burst + 720 * burst * burst,
            turn: 900 * burst * way,
            scale: between(0.6, 1.7),
          });
        })
      : '') +
    place(people, { y: 396 * (1 - near) + 20, scale: near }) +
    many(60, 7, ({ between, next }) => {
      // The remainder sends a spark back to the bottom once it reaches the top, and the sine makes
      // it invisible at both ends, so the jump isn't seen. Two whole rounds for each unit of time
      // keep a loop closed.
      const own = (next() + time * 2) % 1;
      return disc(between(-800, 800), 420 - 820 * own, between(3, 8), '#FFD07A', undefined, {
        opacity: burst * Math.sin(own * 3.14),
      });
    });
  // Only the scene is shaken. The darkened edges are added afterwards and stay still.
  return place(seen(scene, 1.02), { x: shake, y: shake * 0.7 }) + edges(0.45);
}

/**
 * Used both by overlook, to ask the stage for its rider, and by the players of its entry, to
 * provide one. The two must agree, or a rider would be asked for that nobody has announced.
 */
const RIDER = /\b(?:rider|horse\w*|rides?|riding|stallion|mare)\b/;

/** The road has ended, and there it lies. */
function overlook(time: number, stage: Stage) {
  const { told } = stage;
  const rides = RIDER.test(told);
  const role = roleIn(told, { cloak: '#C8323E', coat: '#4A4A5E', hair: '#3A2830' });
  const isNight = /\bnight|\bmoon|\bstars/.test(told);
  const isSunset = /\bsunset|\bevening|\bdusk/.test(told);
  // Night is asked first and wins if sunset is told as well. The same order holds for the cliff
  // below.
  const tones = isNight
    ? ['#0E1434', '#2E3A6E', '#6A6490']
    : isSunset
      ? ['#4A2E63', '#C8546A', '#FFB070', '#FFE0A0']
      : ['#5A78B0', '#E0A8A8', '#FFD8A0', '#FFF0CC'];
  // The first colour is for lit walls, the second for their shaded side and for roofs.
  const white = /\bblack (?:city|castle|tower)|\bdark/.test(told) ? ['#3A3450', '#262238'] : ['#F6EEE2', '#C8B4B4'];
  const isRuined = /\bruin\w*|\babandon\w*|\blost\b|\bfallen|\bdestroyed|\bancient/.test(told);
  const burns = /\bburn\w*|\bon fire|\bflames/.test(told);
  // If a city is told too, the castle gives way and the whole city is drawn.
  const isCastle = /\bcastle|\bkeep\b|\bfortress|\bpalace/.test(told) && !/\bcity\b/.test(told);
  // Runs from 0 to 1 during the arrival. Place, size, gait and the nod of the head all follow it,
  // so they come to rest together.
  const stops = done(time, 0.02, 0.34);
  const push = stage.isLoop ? 0.4 : time;
  // Row above row, and each is shorter than the one below.
  const house = (i: number) => {
    // Thirty houses lie in rows of 4, 5, 6, 7 and 8, counted from the top, so the lower rows are
    // drawn later and cover the feet of the upper ones. House 10 is in row 2, which starts at 9,
    // so it is the second there. The limits here and the starts in the next line must be changed
    // together, as must the 30 where the houses are drawn.
    const row = i < 4 ? 4 : i < 9 ? 3 : i < 15 ? 2 : i < 22 ? 1 : 0;
    const at = i - [22, 15, 9, 4, 0][row]!;
    // A row has 8 - row houses, so (7 - row) / 2 is its middle. The remainders shift each house a
    // little, and always by the same amount, so nothing jitters between frames. House 10 comes to
    // x -126 and y -2.
    const [x, y] = [(at - (7 - row) / 2) * 84 - 20 + ((i * 13) % 22), 160 - row * 82 + ((i * 29) % 18)];
    const [wide, high] = [62 + ((i * 17) % 34), 84 + ((i * 31) % 56)];
    // Two of three houses are broken in a ruin; the others keep their roofs, so that it can still
    // be read as a city.
    const broken = isRuined && i % 3 !== 1;
    return (
      (broken
        ? fill(
            `M${x} ${y}V${y - high}l${wide * 0.3} 16l${wide * 0.2} -22l${wide * 0.24} 34l${wide * 0.26} -8V${y}Z`,
            white[0]!,
          )
        : rect(x, y - high, wide, high, white[0]!) +
          (i % 2
            ? disc(x + wide / 2, y - high, wide * 0.5, white[0]!, wide * 0.46)
            : fill(`M${x - 6} ${y - high}L${x + wide / 2} ${y - high - 50}L${x + wide + 6} ${y - high}Z`, white[1]!))) +
      rect(x + wide * 0.62, y - high + (broken ? 40 : 0), wide * 0.38, high - (broken ? 40 : 0), white[1]!) +
      times(3, k =>
        fill(`M${x + 9 + (k % 2) * 20} ${y - 18 - k * 26}v-13q6 -9 12 0v13Z`, isNight || burns ? '#FFC060' : '#7A6478'),
      )
    );
  };
  // Stands on y 170 with x as its middle. The shaded strip begins at 0.12 of the width and is 0.38
  // wide, so it ends exactly at the right wall.
  const tower = (x: number, high: number, wide: number) =>
    rect(x - wide / 2, 170 - high, wide, high, white[0]!) +
    rect(x + wide * 0.12, 170 - high, wide * 0.38, high, white[1]!) +
    (isRuined
      ? fill(
          `M${x - wide / 2} ${172 - high}l${wide * 0.3} -30l${wide * 0.3} 22l${wide * 0.4} -40V${176 - high}Z`,
          white[0]!,
        )
      : fill(
          `M${x - wide * 0.7} ${172 - high}L${x} ${172 - high - wide * 1.7}L${x + wide * 0.7} ${172 - high}Z`,
          isCastle ? '#B84A5A' : white[1]!,
        ));
  // A castle leaves out the cliff and the first 15 houses, which are the three upper rows, so its
  // towers stand free above the wall. The two lower rows remain, and the wall with its battlements
  // is drawn over them.
  const city =
    // The cliff into which it is built.
    (isCastle
      ? ''
      : fill(
          'M-560 220Q-520 -190 -360 -300Q-120 -390 90 -350Q330 -330 440 -190Q540 -40 570 220Z',
          isNight ? '#2A2E56' : isSunset ? '#A85A5E' : '#D89E86',
        )) +
    tower(-40, 470, 62) +
    tower(130, 390, 52) +
    tower(-190, 350, 50) +
    tower(260, 280, 46) +
    times(30, i => (isCastle && i < 15 ? '' : house(i))) +
    (isCastle ? rect(-300, 90, 600, 110, white[0]!) + times(11, i => rect(-300 + i * 58, 66, 32, 30, white[0]!)) : '') +
    (burns ? times(9, i => place(flame(time, i * 0.3), { x: -280 + i * 70, y: 120 - (i % 3) * 90, scale: 0.7 })) : '');
  // The ground line also goes into the curve of the edge, so feet and rock stay together if it is
  // moved.
  const [x, ground] = [-20, 408];
  // Seen from behind, since the person looks at the city with us. This figure is used only if
  // nobody rides.
  const person = actor(role, {
    isBehind: true,
    arms: [
      [14, 6],
      [-14, -6],
    ],
    wind: 0.5,
    wave: time * 3,
    nod: mix(8, -2, stops),
  }).drawing;
  // The walker goes from y 498 to 408 while shrinking from 0.9 to 0.78, which reads as walking
  // away from us up to the edge. The small hops end as soon as stops reaches 1. A rider comes in
  // from the left instead, and changes from the walk look to the stand look at that same moment.
  const scene =
    sky(tones, -450, 200) +
    (isNight ? starlight(110, 60, { time }) : '') +
    disc(300, -90, 84, isNight ? '#F6F0DC' : '#FFF8E0') +
    shine(300, -90, 620, isNight ? '#DCE4FF' : '#FFEFC0', 0.85) +
    times(7, i =>
      fill(
        `M${-1300 + i * 400} 220L${-1060 + i * 400} ${-150 - ((i * 91) % 150)}L${-780 + i * 400} 220Z`,
        isNight ? '#1E2450' : '#C89AA0',
        { opacity: 0.8 },
      ),
    ) +
    place(city, { x: 20, y: 60, scale: 0.86 + 0.06 * push }) +
    times(6, i =>
      disc(-900 + i * 360 + 50 * sway(time, 1, i / 6), 230 + (i % 2) * 30, 330, isNight ? '#4A5690' : '#FFE9D0', 46, {
        opacity: 0.55,
      }),
    ) +
    // The far wall of the canyon, its river, and our edge of it.
    fill(
      'M-1300 250L-700 226L-420 262L-300 900H-1300ZM1300 240L760 222L470 268L330 900H1300Z',
      isNight ? '#1E2048' : '#A8625A',
    ) +
    line('M-60 300Q60 360 -10 460', isNight ? '#6A7AC0' : '#BCE0EC', 24) +
    (rides
      ? fill('M-1300 360Q-600 340 -200 376L60 380Q104 392 90 450L170 1300H-1300Z', isNight ? '#141634' : '#5A3444') +
        fill('M-200 376L60 380Q104 392 90 450L40 410Q-100 396 -200 376Z', isNight ? '#2A2E5A' : '#84505A')
      : fill(
          `M-1300 380Q-600 340 -240 396Q0 ${ground + 8} 260 396Q620 350 1300 390V1300H-1300Z`,
          isNight ? '#141634' : '#5A3444',
        ) + fill(`M-240 396Q0 ${ground + 8} 260 396L200 424Q0 440 -190 424Z`, isNight ? '#2A2E5A' : '#84505A')) +
    (rides
      ? under(mix(-520, -190, stops), 390, 170, 0.4) +
        stage.player('rider', {
          x: mix(-520, -190, stops),
          y: 392,
          high: 430,
          look: stops < 1 ? 'walk' : 'stand',
          step: time * 6,
        })
      : place(disc(0, 2, 76, '#0A0814', 13, { opacity: 0.4 }) + place(person, { scale: 1.15 }), {
          x,
          y: mix(ground + 90, ground, stops) - (stops < 1 ? 7 * Math.abs(Math.sin(time * 30)) : 0),
          scale: mix(0.9, 0.78, stops),
        })) +
    many(20, 5, ({ between }, i) => {
      // The twentieths spread the specks evenly over the crossing. Each crosses once in a unit of
      // time, so the last frame matches the first.
      const own = (time + i / 20) % 1;
      return disc(-900 + 1800 * own, between(-100, 420), between(2, 5), '#FFF4DC', undefined, { opacity: 0.6 });
    });
  // The camera moves in by up to 1.2 and down a little. The city has also grown by itself from
  // 0.86 to 0.92, so it gains more than the rock in front.
  return seen(scene, mix(1, 1.2, push), 0, mix(0, 30, push)) + edges(0.5);
}

/**
 * One skeleton with its feet near y 0. The number decides its outfit: odd ones carry a spear and
 * even ones a blade, and every third wears a helmet, so the mixture repeats after six.
 */
const bones = (i: number, time: number) => {
  // Four whole strides in a unit of time keep a loop closed, and 0.37 of a stride between
  // neighbours breaks up the ranks. Since one leg uses the positive half of the step and the other
  // the negative half, only one foot is lifted at a time.
  const step = Math.sin((time * 4 + i * 0.37) * 6.283);
  const [bone, dim] = ['#E8E2D0', '#A8A090'];
  return (
    line(`M-12 -130L${-20 - 14 * step} -66L${-16 - 8 * step} ${-6 - 12 * Math.max(0, step)}`, dim, 13) +
    line(`M12 -130L${20 + 14 * step} -66L${16 + 8 * step} ${-6 - 12 * Math.max(0, -step)}`, bone, 13) +
    times(4, k =>
      line(
        `M${-34 + k * 3} ${-224 + k * 20}Q0 ${-206 + k * 20} ${34 - k * 3} ${-224 + k * 20}`,
        k % 2 ? dim : bone,
        10,
      ),
    ) +
    line('M0 -240V-130M-24 -134H24', bone, 13) +
    line(`M-36 -226L-56 -176L${-40 + 8 * step} -130`, dim, 12) +
    line(`M36 -226L60 -176L${56 + 6 * step} -130`, bone, 12) +
    (i % 2
      ? line(`M${56 + 6 * step} -100L${66 + 6 * step} -330`, '#7A5A4A', 9) +
        fill(`M${54 + 6 * step} -320L${68 + 6 * step} -380L${80 + 6 * step} -320Z`, '#B8C2D2')
      : line(`M${56 + 6 * step} -120L${86 + 6 * step} -250`, '#B8C2D2', 11)) +
    disc(0, -286, 36, bone, 38) +
    rect(-20, -262, 40, 26, bone, 8) +
    disc(-14, -288, 11, '#1A1020') +
    disc(14, -288, 11, '#1A1020') +
    disc(-14, -288, 5, '#FF5A3A') +
    disc(14, -288, 5, '#FF5A3A') +
    line('M-12 -250H12', '#4A3A40', 4) +
    (i % 3 === 0 ? fill('M-40 -290Q-40 -336 0 -338Q40 -336 40 -290Q0 -310 -40 -290Z', '#6A7288') : '')
  );
};
/**
 * The living counterpart to bones, with the same rhythm. The role is handed in because the whole
 * army shares one, which saves reading the words again for each man.
 */
const soldier = (i: number, time: number, role: ReturnType<typeof roleIn>) => {
  const step = 15 * Math.sin((time * 4 + i * 0.37) * 6.283);
  return place(
    actor(role, {
      legs: [
        [8 + step * 0.3, 4 - Math.max(0, step)],
        [-8 + step * 0.3, -4 - Math.min(0, step)],
      ],
      arms: [
        [24, 40],
        [-24, -40],
      ],
      face: 'angry',
      holds: [undefined, { drawing: sword('#C4CEDC', 170), turn: -12 }],
    }).drawing,
    { scale: 0.8 },
  );
};

/** There are ten thousand of them. He has counted, and draws his sword. */
function lastknight(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop time goes there and back: 0 at the start, 1 in the middle, 0 at the end. The sword
  // is therefore drawn and put away again, and the seam doesn't show.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const isBony = /\bskelet\w*|\bundead|\bbones/.test(told);
  const isOrcs = /\borcs?\b|\bgoblins?\b|\bdemons?\b|\bmonsters?\b/.test(told);
  // Skeletons bring the burning sky with them even if no fire is told.
  const burns = /\bburn\w*|\bfire|\bflames/.test(told) || isBony;
  // Takes the enemy out of the sentence, so that the hero isn't dressed as one of them. After
  // "army of" it removes up to 20 letters, digits or spaces and stops at punctuation: "a lone
  // knight faces an army of skeletons" leaves "a lone knight faces an".
  const own = told.replace(/\barmy of [\w ]{3,20}|\bskeletons?\b|\borcs?\b|\bgoblins?\b|\bsoldiers\b/g, '');
  const role = roleIn(own, { coat: '#3A3A4E', cloak: '#A82E3E', legs: '#2A2A3A' });
  const enemy = isOrcs ? roleIn('an orc') : roleIn('a knight in black armour', { cloak: undefined });
  const draws = done(t, 0.42, 0.58);
  const comes = 0.5 * t;
  // Rises only after the sword is up at 0.58, stays for a moment, and is gone at 0.84. It needs
  // that order, because the place of the glint is reckoned for a raised blade.
  const glint = done(t, 0.6, 0.66) * (1 - done(t, 0.72, 0.84));
  const row = (count: number, y: number, size: number, seed: number) =>
    times(count, i => {
      // Spreads the row over 1900 around the middle. An odd seed moves it 40 to the right, so that
      // the two rows don't stand exactly behind each other. The seed is also added to the
      // soldier's number, which changes who carries what and who is in step.
      const x = (i - (count - 1) / 2) * (1900 / count) + (seed % 2 ? 40 : 0);
      return place(isBony ? bones(i + seed, time) : soldier(i + seed, time, enemy), {
        x,
        y: y + 4 * Math.sin(time * 40 + i),
        scale: size,
      });
    });
  const crowd = (y: number, count: number, high: number) =>
    times(count, i => {
      // The farther ranks are mere outlines with spears. With 90 of them they stand about 22 apart
      // but are 26 wide, so they run together into one dark mass.
      const x = -1000 + (2000 / count) * i + ((i * 13) % 17);
      return (
        fill(
          `M${x - 13} ${y + 30}V${y - high * 0.5}Q${x} ${y - high} ${x + 13} ${y - high * 0.5}V${y + 30}Z`,
          '#3A2034',
        ) + line(`M${x + 13} ${y}V${y - high * 1.9 - ((i * 7) % 17)}`, '#3A2034', 3)
      );
    });
  // The hand is empty until the draw has begun; then the sword turns from pointing down, at -170,
  // to almost upright, at 4, while the arm rises with it.
  const hero = actor(role, {
    isBehind: true,
    arms: [
      [20, 12],
      [mix(-30, -136, draws), mix(-4, -170, draws)],
    ],
    legs: [
      [15, 6],
      [-15, -6],
    ],
    holds: [undefined, draws > 0.02 ? { drawing: sword('#EAF4FF', 210), turn: mix(-170, 4, draws) } : undefined],
    wind: 0.6,
    wave: time * 4,
  });
  const size = 1.24;
  // Must use the same scale and the same 424 as the placing of the hero below. The point is 200
  // above the near hand, close to the end of the 210 long blade, and needs no shift to the side
  // because the blade is then nearly upright.
  const tip = { x: hero.near.x * size, y: 424 + (hero.near.y - 200) * size };
  const scene =
    sky(burns ? ['#1E1024', '#6A2434', '#E0602E', '#FFB45A'] : ['#2E3A5A', '#7A86A0', '#D8C8B8'], -450, 130) +
    shine(0, 60, 900, burns ? '#FF8A3A' : '#FFF4DC', 0.7) +
    (burns || /\bcity|\bcastle/.test(told)
      ? times(17, i => {
          // Whatever its height, between 130 and 299, a house ends at y 180. The ground drawn
          // afterwards covers that lower edge.
          const [x, high] = [-900 + i * 108, 130 + ((i * 83) % 170)];
          return (
            rect(x, 120 - high, 84, high + 60, '#331A30') +
            (i % 3 ? fill(`M${x - 8} ${122 - high}l50 -70l50 70Z`, '#331A30') : '') +
            rect(x + 20, 150 - high, 16, 24, '#FFB04A') +
            rect(x + 50, 180 - high, 16, 24, '#FF8A3A')
          );
        }) +
        (burns
          ? times(13, i =>
              place(flame(time, i * 0.3), {
                x: -790 + i * 130,
                y: 40 - ((i * 47) % 90),
                scale: 0.6 + ((i * 29) % 40) / 100,
              }),
            )
          : '')
      : '') +
    fill('M-1300 110Q0 80 1300 110V1300H-1300Z', burns ? '#4A2634' : '#6A7060') +
    crowd(130, 90, 30) +
    crowd(152, 70, 42) +
    row(15, 214 + 20 * comes, 0.34 + 0.04 * comes, 3) +
    row(10, 278 + 40 * comes, 0.5 + 0.1 * comes, 6) +
    times(8, i =>
      disc(-900 + i * 260 + 50 * sway(time, 1, i / 7), 300, 270, burns ? '#FF9A5A' : '#E8E4DC', 30, { opacity: 0.2 }),
    ) +
    fill('M-1300 384Q0 330 1300 384V1300H-1300Z', burns ? '#2A1626' : '#3E4A3E') +
    under(0, 424, 110, 0.5) +
    place(hero.drawing, { y: 424, scale: size }) +
    (glint > 0
      ? shine(tip.x, tip.y, 190, '#FFFFFF', glint) +
        place(fill('M0 -80L9 -9L80 0L9 9L0 80L-9 9L-80 0L-9 -9Z', '#FFFFFF', { opacity: glint }), tip)
      : '') +
    many(60, 7, ({ between, next }) => {
      // Here the sparks don't depend on an explosion: they rise all the time, and without fire
      // they are white.
      const part = (next() + time * 2) % 1;
      return disc(between(-800, 800), 430 - 840 * part, between(3, 8), burns ? '#FFC06A' : '#FFFFFF', undefined, {
        opacity: 0.8 * Math.sin(part * 3.14),
      });
    });
  // As t runs there and back in a loop, the camera goes in and out again with it.
  return seen(scene, mix(1, 1.16, t), 0, mix(0, 30, t)) + edges(0.6);
}

/** Ah … ah … */
function hatfire(time: number, stage: Stage) {
  const { told } = stage;
  // A loop runs slightly faster, reaches 1 at about 0.95 and holds the last moment until it starts
  // again.
  const t = stage.isLoop ? Math.min(1, time * 1.05) : time;
  const isHer = /\bwitch\b|\bshe\b|\bher\b/.test(told);
  // The leading word makes sure of the outfit, even if only a mage or a sorcerer is told.
  const role = roleIn(isHer ? `witch ${told}` : `wizard ${told}`);
  // Breath is drawn until 0.26, and the sneeze comes at 0.3; the short pause between them is the
  // held breath. Nearly everything below hangs on these two.
  const [ah, tschi] = [done(t, 0.04, 0.26), t > 0.3];
  const burst = tschi ? Math.min(1, (t - 0.3) / 0.2) : 0;
  // The hat catches fire a little after the sneeze. In a loop the flames die down from 0.9 on,
  // because the first frame has none.
  const burns = done(t, 0.36, 0.6) * (stage.isLoop ? 1 - done(t, 0.9, 1) : 1);
  const notices = t > 0.6;
  // The order of the questions makes the story: calm, squeezed until 0.3, a shout until 0.4, then
  // glad and unaware, and fear from 0.6 on. A later case relies on the earlier ones having been
  // ruled out.
  const face: Face = t < 0.06 ? 'calm' : !tschi ? 'squeeze' : t < 0.4 ? 'shout' : notices ? 'fear' : 'glad';
  // The head leans back to -15 with the breath, is thrown to 22 at once by the sneeze, and returns
  // to 0 between 0.36 and 0.46. Once the fire is noticed it trembles.
  const nod = !tschi ? -15 * ah : t < 0.46 ? 22 * (1 - done(t, 0.36, 0.46)) : notices ? 4 * Math.sin(time * 60) : 0;
  const pats = notices ? sway(time, 7) : 0;
  const x = 10;
  const shelf = (y: number) =>
    rect(-1300, y, 2600, 19, '#5A3A3E') +
    times(15, i =>
      place(
        i % 3
          ? fill(
              'M-15 -84H15V-54Q44 -32 38 0H-38Q-44 -32 -15 -54Z',
              ['#5AB8A8', '#D8704A', '#8A6AC8', '#E8C04A'][i % 4]!,
            ) + rect(-17, -96, 34, 15, '#B8865A', 3)
          : times(3, k => rect(-40 + k * 27, -92 + k * 7, 23, 92 - k * 7, ['#A8404A', '#3A6A7A', '#D8A84A'][k]!, 3)),
        { x: -900 + i * 128, y },
      ),
    );
  // The three lists have six entries each, so i must stay between 0 and 5. The places are measured
  // from the head, and as the flames are drawn inside its group, they nod along with the hat. The
  // lower limit keeps the scale above zero.
  const tongue = (i: number, scale: number) =>
    place(flame(time, i * 0.3), {
      x: [-30, 26, 64, -58, 96, 0][i]!,
      y: [-120, -170, -226, -76, -290, -260][i]!,
      scale: Math.max(0.01, scale * [0.8, 0.9, 0.8, 0.7, 0.6, 0.9][i]!),
      turn: 5 * sway(time, 5, i / 3),
    });
  // The sneeze also pushes the head down, and it is back in its place at 0.5.
  const head = { x, y: 20 + 26 * burst * (1 - done(t, 0.4, 0.5)) };
  const scene =
    rect(-1300, -1300, 2600, 2600, '#4A3054') +
    shine(0, 0, 760, burns > 0 ? '#FF9A4A' : '#FFC88A', 0.35 + 0.4 * burns) +
    shelf(-190) +
    shelf(60) +
    place(
      fill('M-60 130Q-230 160 -250 330L-290 900H290L250 330Q230 160 60 130Z', role.coat) +
        fill('M60 130Q230 160 250 330L290 900H150Q190 330 60 130Z', '#0A0820', { opacity: 0.2 }) +
        times(7, i =>
          place(fill('M0 -20L5 -6L20 -5L8 4L13 19L0 10L-13 19L-8 4L-20 -5L-5 -6Z', '#F4C64A'), {
            x: -170 + i * 58,
            y: 300 + ((i * 67) % 130),
          }),
        ) +
        rect(-34, 70, 68, 80, role.skin, 20),
      { x, y: 20 },
    ) +
    place(
      maneOf(role) +
        headOf(role, { face, gaze: tschi && !notices ? 0.3 : 0 }) +
        (burns > 0 ? times(6, i => tongue(i, burns)) + shine(20, -220, 330, '#FFB04A', 0.7 * burns) : ''),
      {
        ...head,
        turn: nod,
        scale: 1.24,
      },
    ) +
    (!tschi && ah > 0.2 ? line(`M${x + 30} 96q20 10 34 -4`, '#8A4A44', 5, { opacity: ah }) : '') +
    // What a wizard sneezes isn't only air.
    (burst > 0 && burst < 1
      ? many(70, 6, ({ between }, i) => {
          // The angles all point downwards, and even numbers are mirrored to the left with a
          // slightly shorter reach. Every third piece is a round spark that is lifted by up to
          // 300; the others are stars. All fade as burst nears 1.
          const [a, far] = [between(0.1, 1.3), between(60, 760) * burst];
          const [px, py] = [
            x + 40 + far * Math.cos(a) * (i % 2 ? 1 : -0.8),
            110 + far * Math.sin(a) * 0.8 - 300 * burst * (i % 3 ? 0 : 1),
          ];
          return i % 3
            ? place(
                fill('M0 -16L4 -4L16 0L4 4L0 16L-4 4L-16 0L-4 -4Z', i % 2 ? '#FFE27A' : '#8AE8FF', {
                  opacity: 1 - burst,
                }),
                { x: px, y: py, scale: between(0.7, 1.8) },
              )
            : disc(px, py, between(4, 10), '#FFB04A', undefined, { opacity: 1 - burst });
        }) + shine(x + 30, 130, 420, '#FFF4C0', 1 - burst)
      : '') +
    (notices
      ? [-1, 1]
          .map(
            side =>
              line(
                `M${x + side * 210} 420Q${x + side * 330} 160 ${x + side * (170 + 20 * pats)} ${-130 - 36 * pats * side}`,
                role.coat,
                74,
              ) + disc(x + side * (160 + 20 * pats), -160 - 36 * pats * side, 37, role.skin),
          )
          .join('') +
        times(5, i => {
          // Five puffs of smoke follow each other a fifth of a round apart. Each rises by 260,
          // grows from 24 to 74 and has faded out when it starts again.
          const own = (time * 3 + i / 5) % 1;
          return disc(40 + i * 18 + 30 * Math.sin(own * 5 + i), -330 - 260 * own, 24 + 50 * own, '#4A4258', undefined, {
            opacity: 0.5 * (1 - own),
          });
        })
      : '');
  // The camera draws back after the sneeze to make room for the flames and the raised hands. The
  // shaking lasts until burst is 0.6, which is t 0.42. The pale flash between 0.3 and 0.34 lies
  // outside the shaken group and so covers the picture evenly.
  return (
    place(seen(scene, mix(0.94, 0.86, done(t, 0.4, 0.6)), 0, mix(-40, -90, done(t, 0.4, 0.6))), {
      x: burst > 0 && burst < 0.6 ? 9 * Math.sin(time * 260) : 0,
    }) +
    dark(tschi && t < 0.34 ? 0.35 : 0, '#FFF8E0') +
    edges(0.45)
  );
}

/**
 * People's words shared by three of the entries; hatfire lists its own, as it is about wizards and
 * witches alone.
 */
const FOLK = `${ANYBODY} ${WORN} ${KIN} knight warrior hero heroine traveller traveler wanderer`;

/**
 * Words that belong to a neighbour stand under unless: an army is ruled out for party and overlook
 * but told by lastknight, which in turn rules out horses. Whoever adds a word to one entry should
 * look at the others. The satisfies at the end checks the shape and still keeps the exact names of
 * the entries.
 */
export const quests = {
  party: {
    tells: [
      /\b(?:party|adventurers|heroes|team|group|squad|gang|friends|crew|companions|guild|four|five|three)\b/,
      /\b(?:walk\w*|strid\w*|stroll\w*|march\w*|com(?:e|es|ing))\b/,
      /\b(?:explo\w*|slow motion|slow-mo|slow-?motion|towards? (?:the |us|me)|behind them|fire|burning)\b/,
    ],
    unless:
      /\b(?:beach|school|birthday|football|rain|snow|forest|dogs?|cats?|penguins?|robots?|desert|astronauts?|army|kiss\w*|danc\w*)\b/,
    shows: `${FOLK} party action movie adventurer team group squad gang crew companion guild walk stride stroll march come toward towards camera slow motion explosion explode fire burn behind cool look back dwarf elf orc goblin wizard witch mage pirate ninja samurai viking paladin monk rogue thief archer bard barbarian hobbit sorcerer cleric druid ranger fighter beard baguette bread eat sword axe staff big small tiny epic building castle away four five three`,
    draw: party,
  },
  overlook: {
    tells: [
      /\b(?:rider|horse\w*|knight|travell?er|wanderer|figure|man|woman|girl|boy|hero|heroine|he|she|warrior|king|queen|prince|princess)\b/,
      /\b(?:edge|cliff|canyon|hill|overlook\w*|ridge|mountain|looks? (?:at|over|down|out|upon)|looking (?:at|over|down|out|upon)|gaz\w+|stares?|sees?)\b/,
      /\b(?:city|castle|kingdom|fortress|palace|ruins|valley)\b/,
    ],
    unless:
      /\b(?:window|mirror|dragons?|army|armies|fight\w*|car|train|phone|robot|kiss\w*|throne|balcony|couple|two|they|ship|space\w*|planet|mars|neon|cyberpunk|skyscraper\w*|skyline|underwater|jump\w*|falls?|snow|map|roof|dog|cat|inside|modern|new york|rain)\b/,
    shows: `${FOLK} rider horse ride mane figure lone alone stop stand edge cliff canyon hill ridge mountain overlook look gaze stare see city castle kingdom fortress palace ruin ruined valley build white black burn flame fire sunrise sunset wind blow cloak cape move push wide shot behind distance far over down out river tower epic ancient lose abandon first time`,
    // Announces the rider that overlook asks for, or nobody if nobody rides. The name rider and
    // the looks walk and stand must stay the same as in overlook.
    players: (told): Readonly<Record<string, Player>> => {
      // One word may stand between colour and cloak, so "a red velvet cloak" is red. Without a
      // colour it is red too.
      const cloak =
        /\b(red|blue|green|black|white|grey|brown|purple) (?:\w+ )?(?:cloak|cape|coat)\b/.exec(told)?.[1] ?? 'red';
      // A woman is asked for before a knight, so a knight who is called "she" becomes a woman.
      const who = /\b(?:woman|girl|she|her|queen|princess)\b/.test(told)
        ? 'a woman'
        : /\bknight\b/.test(told)
          ? 'a knight'
          : 'a man';
      // The colour must stand directly before the horse: "a white horse" is white, but "a white
      // old horse" falls back to brown.
      const mount = /\b(white|black|brown|grey)\b(?= horse)/.exec(told)?.[1] ?? 'brown';
      return RIDER.test(told)
        ? {
            rider: {
              told: `${who} in a ${cloak} cloak`,
              size: 0.7,
              looks: {
                walk: { mount: `a ${mount} horse`, gait: 'walk', count: 8 },
                stand: { mount: `a ${mount} horse`, gait: 'stand' },
              },
            },
          }
        : {};
    },
    draw: overlook,
  },
  lastknight: {
    tells: [
      /\b(?:army|armies|horde|legion|thousands?|hundreds)\b/,
      /\b(?:knight|warrior|hero|heroine|king|queen|soldier|man|woman|girl|boy|he|she|samurai|prince|princess)\b/,
      /\b(?:alone|lone|one|single|last|faces?|facing|stands?|standing|against|in front|before|draws?|rais\w*)\b/,
    ],
    unless:
      /\b(?:ninjas?|wolf|dog|rid(?:e|es|ing)|horse|robots?|cats?|ants?|penguins?|ducks?|geese|goose|terracotta|space\w*|zombies|dragons?|kiss\w*|people|stars|lanterns|birds|bats|books|clocks)\b/,
    shows: `${FOLK} army armies horde legion thousand hundred skeleton undead bone orc goblin demon monster soldier enemy knight lone alone single last face stand front before against draw raise lift sword blade armour armor march come out burn burning city castle fire flame black dark field battlefield war battle samurai epic them`,
    draw: lastknight,
  },
  hatfire: {
    tells: [
      /\b(?:wizard|witch|mage|magician|sorcer\w+)\b/,
      /\bsneez\w*\b/,
      /\b(?:hat|fire|flames?|burn\w*|beard|sparks?|magic\w*|explo\w*)\b/,
    ],
    unless: /\b(?:dragon|frog|cat|turns? into|disappear\w*|castle|potion|village)\b/,
    shows:
      'wizard witch mage magician sorcerer sorceress sneeze hat fire flame burn take catch set spark magic magical beard old start light up tower library by accident accidentally',
    draw: fading(hatfire),
  },
} satisfies Record<string, Tableau>;
