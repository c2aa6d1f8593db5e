/*
 * Draws three story scenes as SVG markup: a pirate ship sailing through clouds, a stone that
 * lights up under a hand, and a dark trailer cut together from up to five short shots. Regular
 * expressions over the told text choose people, colours and events; roleIn turns words into a
 * figure, and performed poses it between timed beats. The trailer orders its shots by where their
 * words stand in the text and gives every shot its own clock from 0 to 1. Strings are joined from
 * back to front, so the order of the pieces decides what covers what.
 */
import { place } from '../../../assets/src/lib/svg';
import { actor, type Beat, headOf, maneOf, performed, stride, swung, under } from './actor';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { dark, disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { isHer } from './pair';
import { ANYBODY, KIN, WORN } from './words';

/** A ship in the clouds, a stone that knows everybody, and what a dark trailer cuts between. */

/** The sea was too small for him. */
function skyship(time: number, stage: Stage) {
  // Ship, captain and wheel are built around the ship's own origin and then placed as one group,
  // so bobbing, tilting and scaling carry the captain along with the deck.
  const { told } = stage;
  // The patterns have no closing word boundary, so "nights" and "moonlit" count too. This one flag
  // switches sky, moon, stars and all three cloud banks.
  const isNight = /\bnight|\bmoon|\bstars/.test(told);
  // When the text names neither a captain nor a pirate, "pirate" is put in front, so that whoever
  // steers is still described as one.
  const captain = roleIn(/\bcaptain|\bpirate/.test(told) ? told : `pirate ${told}`, {
    coat: '#B83240',
    legs: '#2E3450',
  });
  const laughs = /\blaugh\w*|\bhappy|\bsmil\w*|\bcheer\w*/.test(told);
  const bob = 13 * sway(time, 1);
  // The absolute value keeps this at 0 or above, so head and body are thrown one way and come
  // back, rather than rocking to both sides. Without laughter it is 0 and the captain stands
  // still.
  const haha = laughs ? Math.abs(sway(time, 6)) : 0;
  const sail = (x: number, y: number, wide: number, high: number, hasSkull = false) => {
    // How far the wind fills the cloth. The phase x / 900 depends on the mast, so the sails on the
    // two masts don't swell at the same moment; the skull is shifted by the same value and rides
    // on its cloth.
    const belly = 26 + 9 * sway(time, 2, x / 900);
    return (
      fill(
        `M${x - wide / 2} ${y}H${x + wide / 2}Q${x + wide / 2 + belly * 2} ${y + high / 2} ${x + wide / 2 - 8} ${y + high}Q${x} ${y + high - 24} ${x - wide / 2 + 8} ${y + high}Q${x - wide / 2 + belly} ${y + high / 2} ${x - wide / 2} ${y}Z`,
        hasSkull ? '#2E2A42' : '#F8ECD4',
      ) +
      line(`M${x - wide / 2 - 14} ${y}H${x + wide / 2 + 14}`, '#5A3A2E', 13) +
      (hasSkull
        ? place(
            disc(0, 0, 38, '#F8F0E0', 36) +
              rect(-20, 20, 40, 28, '#F8F0E0', 7) +
              disc(-15, 2, 11, '#2E2A42') +
              disc(15, 2, 11, '#2E2A42') +
              line('M-62 76L62 40M62 76L-62 40', '#F8F0E0', 12),
            { x: x + belly * 0.8, y: y + high / 2 - 20 },
          )
        : line(
            `M${x - wide / 2 + belly * 0.5} ${y + high / 2}Q${x + belly} ${y + high / 2 + 18} ${x + wide / 2 + belly} ${y + high / 2}`,
            '#D8C4A4',
            5,
          ))
    );
  };
  // Reaches from the top down to y 20, below the deck line, where the hull painted later hides its
  // foot.
  const mast = (x: number, high: number) => rect(x - 10, -high, 20, high + 20, '#6A4632');
  const flag = (x: number, y: number) =>
    fill(
      `M${x} ${y}q40 ${-16 + 9 * sway(time, 4)} 80 0t70 ${6 * sway(time, 4, 0.2)}v50q-40 14 -74 0t-76 0Z`,
      '#D83A46',
    );
  // Masts, flag and sails come first, the hull over them, then trim, gun ports, windows and rails
  // on top. The raised deck at the stern lies at y -120, which is also where the captain's feet
  // are put.
  const ship =
    mast(-130, 520) +
    mast(130, 440) +
    flag(-130, -520) +
    sail(-130, -440, 250, 150) +
    sail(-130, -260, 330, 190, true) +
    sail(140, -380, 210, 130) +
    sail(140, -220, 260, 160) +
    line('M-130 -440L330 -50M-130 -510L-420 -110M130 -430L440 -60', '#5A3A2E', 4) +
    fill('M300 -30L520 -110L528 -96L330 10Z', '#6A4632') +
    fill('M-480 -120H-270V-30H330Q410 -40 440 -70Q420 90 290 170Q60 220 -250 180Q-420 130 -480 -120Z', '#8A5236') +
    fill('M-450 0Q-60 50 420 -10Q390 100 290 170Q60 220 -250 180Q-400 130 -450 0Z', '#6E3E2C') +
    line('M-474 -80Q-380 -70 -270 -60M-270 -20Q40 20 420 -40', '#E8B84A', 13) +
    times(5, i => rect(-220 + i * 110, 44, 48, 42, '#2A1824', 6) + disc(-196 + i * 110, 65, 15, '#5E5A6A')) +
    times(3, i => rect(-450 + i * 54, -56, 32, 34, '#FFD070', 4)) +
    rect(-490, -150, 226, 15, '#E8B84A', 5) +
    times(5, i => rect(-482 + i * 50, -150, 9, 34, '#8A5236')) +
    times(9, i => rect(-250 + i * 66, -64, 9, 36, '#8A5236')) +
    rect(-262, -70, 590, 11, '#A8683E', 5);
  // Both beats hold the same pose, so the fixed 0.5 between them changes nothing. What moves is
  // worked out anew for every frame: haha in nod and lean, and wave in the last argument.
  const pilot = performed(
    captain,
    [
      {
        at: 0,
        x: -366,
        y: -120,
        arms: [[60, 100], laughs ? [-60, 60] : [-120, -160]],
        face: laughs ? 'laugh' : 'glad',
        gaze: 0.4,
        nod: -10 * haha,
        lean: -6 * haha,
      },
      {
        at: 1,
        x: -366,
        y: -120,
        arms: [[60, 100], laughs ? [-60, 60] : [-120, -160]],
        face: laughs ? 'laugh' : 'glad',
        gaze: 0.4,
        nod: -10 * haha,
        lean: -6 * haha,
      },
    ],
    0.5,
    { wind: 0.6, wave: time * 5, scale: 0.68 },
  );
  const bank = (y: number, seed: number, tone: string, rounds: number, size: number) =>
    times(12, i => {
      // The row is 12 clouds of 260, or 3120, long. Taking the remainder twice keeps x from going
      // negative: cloud 0 at time 0.5 with rounds 1 gives -390, then 2730. A whole run moves the
      // row by three clouds per round, and their heights repeat every three, so the end matches
      // the start as long as rounds is a whole number.
      const x = ((((i - time * rounds * 3) * 260) % 3120) + 3120) % 3120;
      return times(4, k =>
        disc(
          x - 1560 + k * 90 * size,
          y + ((i * 37 + seed) % 3) * 26 - (k % 2) * 34 * size,
          110 * size,
          tone,
          70 * size,
        ),
      );
    });
  // On a stage narrower than 620 the ship shrinks in proportion: 310 gives 0.5. The closing camera
  // move uses the same factor, so it still heads for the captain.
  const fit = Math.min(1, stage.wide / 620);
  // Two cloud banks lie behind the ship and the third, larger and twice as fast, in front of it.
  // Within the group the wheel follows the captain, so it is painted over the hands.
  const scene =
    sky(isNight ? ['#0E1434', '#2E3A6E', '#7A6CA0'] : ['#4A7EC0', '#F0B49A', '#FFE0A8'], -450, 260) +
    (isNight ? starlight(120, 60, { time }) : '') +
    disc(330, -150, 120, isNight ? '#F6F0DC' : '#FFF6D0') +
    shine(330, -150, 620, isNight ? '#DCE4FF' : '#FFEBB0', 0.85) +
    bank(190, 1, isNight ? '#4A5490' : '#F8CDB8', 1, 0.8) +
    bank(300, 2, isNight ? '#5E689E' : '#FFE0CC', 1, 1.1) +
    place(
      ship +
        pilot.drawing +
        rect(-300, -196, 10, 78, '#6A4632') +
        place(
          disc(0, 0, 42, 'none', undefined, { stroke: '#8A5236', strokeWidth: 11 }) +
            times(4, i => line('M-54 0H54', '#8A5236', 8, { transform: `rotate(${i * 45})` })),
          { x: -296, y: -206, turn: 24 * sway(time, 1) },
        ),
      {
        x: 10,
        y: 170 + bob,
        turn: 2.5 * sway(time, 1, 0.2),
        scale: 0.98 * fit,
      },
    ) +
    bank(450, 3, isNight ? '#7A82B4' : '#FFF4E8', 2, 1.4);
  // Between 0.3 and 0.8 the view closes in towards the stern. A loop leaves this out, since it
  // would jump from near to far at the seam.
  const near = stage.isLoop ? 0 : done(time, 0.3, 0.8);
  return seen(scene, mix(1, 1.5, near), mix(0, -230 * fit, near), mix(0, -20, near)) + edges(0.4);
}

/**
 * What may grow from the stone, with the words that call for it. The first matching row wins, so
 * "a flower of fire" gives the flower. The drawings stand on y 0 and reach upwards, which lets
 * teststone grow them from the foot by scaling. They hold no motion and are built once, on
 * loading.
 */
const SPROUTS: readonly (readonly [RegExp, string])[] = [
  [
    /\b(?:turnip|radish|carrot|cabbage|leaf|sprout|vegetable|plant|grass|seedling)\b/,
    line('M0 0Q-6 -50 0 -96', '#5EA84A', 12) +
      fill('M0 -90Q-70 -100 -86 -160Q-14 -160 0 -90ZM0 -90Q66 -96 90 -150Q20 -164 0 -90Z', '#7CCB5A') +
      line('M-4 -92L-62 -142M4 -92L64 -136', '#4E9440', 5),
  ],
  [
    /\bflower|\brose|\blotus/,
    line('M0 0V-90', '#5EA84A', 12) +
      times(6, i => place(fill('M0 0Q-26 -40 0 -70Q26 -40 0 0Z', '#F48AB0'), { y: -100, turn: i * 60 })) +
      disc(0, -100, 16, '#F8DC6A'),
  ],
  [
    /\bfire|\bflame/,
    fill('M-50 0Q-70 -80 0 -200Q70 -80 50 0Z', '#FF8A2A') + fill('M-24 0Q-30 -50 0 -110Q30 -50 24 0Z', '#FFE27A'),
  ],
  [
    /\bbutterfl/,
    fill('M0 -80Q-70 -150 -86 -90Q-70 -40 0 -70Q70 -40 86 -90Q70 -150 0 -80Z', '#6AB8F0') +
      line('M0 -96V-56', '#2A2438', 8),
  ],
  [
    /\bdragon/,
    fill('M-30 0Q-60 -80 0 -120Q40 -140 80 -110Q110 -100 100 -84Q70 -66 40 -80Q10 -60 34 0Z', '#5EB46A') +
      disc(46, -108, 8, '#FFFFFF') +
      disc(48, -108, 4, '#1A1020'),
  ],
];

/** It has tested ten thousand talents, and now this one. */
function teststone(time: number, stage: Stage) {
  // The order of events is set by t: the hand is out by 0.26, light rises from 0.28, something
  // emerges from 0.5, and laughter starts at 0.66. These marks are spread over the lines and beats
  // below, so moving one means moving its neighbours.
  const { told } = stage;
  // A loop plays the story forwards and then backwards: time 0.25 gives 0.5, time 0.5 gives 1, and
  // time 1 is back at 0.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // Undefined when no word matches. Then nothing comes out of the stone, and the hero ends up glad
  // instead of frightened.
  const thing = SPROUTS.find(([word]) => word.test(told))?.[1];
  const laugh = /\blaugh\w*|\bfunny|\bgiggl\w*/.test(told) ? done(t, 0.66, 0.72) : 0;
  const breaks = /\b(?:break\w*|crack\w*|explod\w*|shatter\w*)\b/.test(told);
  // Takes the colour in front of "light" or "glow". The words in this pattern and the keys of the
  // table below must stay the same, because the exclamation mark there silences the check for a
  // missing key. With no such phrase the light is pale blue.
  const glow = /\b(golden|red|green|purple|white) (?:light|glow)/.exec(told)?.[1];
  const light = glow
    ? { golden: '#FFC83A', red: '#FF5A4A', green: '#7AF07A', purple: '#C07AFF', white: '#FFFFFF' }[glow]!
    : '#6AD8FF';
  // Drops everything from "everybody" on, so words about the crowd don't end up describing the
  // hero: "a boy in white, everybody laughs" leaves "a boy in white, ".
  const role = roleIn(`cultivator ${told.replace(/\beverybod\w*.*/, '')}`);
  // The light reaches full strength at 0.46 and sinks to 0.4 of it by 0.6, while the thing comes
  // out between 0.5 and 0.62.
  const [lit, out] = [done(t, 0.28, 0.46) * (1 - 0.6 * done(t, 0.5, 0.6)), done(t, 0.5, 0.62)];
  const ground = 396;
  // The second and third beat share one stance, so the hand rests on the stone while the light
  // climbs. The last beat lies at 1.1, past the end, so the hero is still moving slowly towards it
  // when t reaches 1.
  const hero = performed(
    role,
    [
      {
        at: 0,
        x: -280,
        y: ground,
        arms: [
          [24, 30],
          [-20, -6],
        ],
        gaze: 0.7,
        face: 'calm',
      },
      {
        at: 0.26,
        x: -230,
        y: ground,
        arms: [
          [40, 60],
          [82, 88],
        ],
        gaze: 0.8,
        face: 'calm',
        lean: 6,
        legs: [
          [26, 4],
          [-24, -12],
        ],
      },
      {
        at: 0.48,
        x: -230,
        y: ground,
        arms: [
          [40, 60],
          [82, 88],
        ],
        gaze: 0.8,
        face: 'angry',
        lean: 8,
        legs: [
          [26, 4],
          [-24, -12],
        ],
      },
      {
        at: 0.62,
        x: -234,
        y: ground,
        arms: [
          [60, 120],
          [70, 100],
        ],
        gaze: 0.8,
        face: thing ? 'fear' : 'glad',
        lean: -4,
        legs: [
          [22, 4],
          [-22, -10],
        ],
      },
      {
        at: 1.1,
        x: -236,
        y: ground,
        arms: [
          [60, 120],
          [60, 104],
        ],
        gaze: laugh ? 0.3 : 0.8,
        face: thing ? 'squeeze' : 'glad',
        lean: -4,
        legs: [
          [22, 4],
          [-22, -10],
        ],
      },
    ],
    t,
    { scale: 1.12, wind: 0.12 + 0.3 * lit, wave: time * 3 },
  );
  // Four fixed onlookers, whatever the text says. Laughter is tested before the light, so it wins
  // once it passes 0.5. Without it the fright fades by itself, because lit drops to 0.4. The phase
  // i / 4 keeps them from hopping in unison, and the factor laugh lets nods and hops grow from
  // nothing.
  const others = [
    'woman with black hair in a blue robe',
    'man with black hair in a green robe',
    'old man with a white beard in a grey robe',
    'girl with black braids in a pink robe',
  ]
    .map((one, i) =>
      place(
        actor(roleIn(one), {
          arms: laugh
            ? [
                [40, 130 + 14 * sway(time, 7, i / 4)],
                [-30, 60],
              ]
            : [
                [20, 60],
                [-20, -60],
              ],
          face: laugh > 0.5 ? 'laugh' : lit > 0.5 ? 'fear' : 'calm',
          gaze: -0.7,
          nod: laugh * -8 * Math.abs(sway(time, 7, i / 4)),
        }).drawing,
        { x: 190 + i * 120, y: 350 + (i % 2) * 22 - laugh * 9 * Math.abs(sway(time, 7, i / 4)), scale: 0.78 },
      ),
    )
    .join('');
  // The thing is painted before the stone, and its foot at y 116 lies just inside the top, so it
  // seems to push out from within. Its scale never reaches 0, and the tilt is multiplied by out,
  // so it starts upright. The stone's core keeps an opacity of 0.25 even unlit. The crack needs
  // both its word in the text and out above 0, and it widens along with out.
  const scene =
    sky(['#7AB0D8', '#D0E4E4', '#FCF0D4'], -450, 200) +
    times(7, i =>
      fill(
        `M${-1300 + i * 380} 230Q${-1160 + i * 380} ${-170 - ((i * 91) % 140)} ${-1060 + i * 380} ${-190 - ((i * 91) % 140)}Q${-960 + i * 380} ${-170 - ((i * 91) % 140)} ${-820 + i * 380} 230Z`,
        i % 2 ? '#8AB0AC' : '#A0C4BC',
      ),
    ) +
    times(5, i => disc(-800 + i * 420 + 40 * sway(time, 1, i / 5), 130, 260, '#FFFFFF', 36, { opacity: 0.6 })) +
    place(
      rect(-330, -190, 660, 200, '#D8CCB8') +
        times(6, i => rect(-310 + i * 118, -190, 26, 200, '#B83A3A')) +
        fill('M-430 -180Q-340 -210 -300 -290H300Q340 -210 430 -180Q0 -200 -430 -180Z', '#3E5A6A') +
        line('M-430 -182Q0 -200 430 -182', '#E8B84A', 9),
      { x: 330, y: 236, scale: 0.9 },
    ) +
    rect(-1300, 230, 2600, 1200, '#C8BCA8') +
    times(9, i => line(`M${-1300 + i * 330} 230L${-2400 + i * 600} 900`, '#B0A490', 6)) +
    times(4, i => line(`M-1300 ${262 + i * i * 18 + i * 10}H1300`, '#B0A490', 5)) +
    others +
    shine(0, 60, 620, light, 0.9 * lit) +
    fill('M-90 -900L-60 130H60L90 -900Z', light, { opacity: 0.4 * lit }) +
    disc(0, ground + 4, 150, '#0A0814', 17, { opacity: 0.3 }) +
    rect(-120, 330, 240, 70, '#8A8494', 8) +
    (thing ? place(thing, { x: 0, y: 116, scale: Math.max(0.01, out) * 1.25, turn: 7 * sway(time, 2) * out }) : '') +
    fill('M-70 334L-92 200L-50 110L20 92L78 130L90 230L66 334Z', '#5A6480') +
    fill('M20 92L78 130L90 230L66 334H10L40 200Z', '#434C66') +
    fill('M-40 300L-54 200L-20 136L20 130L40 210L26 300Z', light, { opacity: 0.25 + 0.75 * lit }) +
    line('M-30 180H10M-34 214H14M-28 248H8M-10 160V270', '#F4F8FF', 7, { opacity: 0.3 + 0.7 * lit }) +
    (breaks && out > 0 ? line('M-60 130L-10 190L-40 240L20 330M-10 190L70 160', '#FFFFFF', 9 * out) : '') +
    under(-230, ground + 4, 110, 0.25) +
    hero.drawing;
  return seen(scene, mix(1.02, 1.18, t), mix(-40, 0, t), mix(20, 20, t)) + edges(0.35);
}

/** What a trailer of such a story cuts between: each shot gets as long as the others. */
const CUTS: readonly (readonly [RegExp, (time: number, told: string) => string])[] = [
  [/\b(?:castle|mansion|manor|palace)\b/, gothic],
  [/\b(?:runs?|running|flees?|fleeing|chas\w+)\b/, flees],
  [/\b(?:wol(?:f|ves)(?:'s)? eyes|eyes (?:in|glow\w*|watch\w*)|(?:glowing|yellow) eyes)\b/, watched],
  [/\bcatch(?:es)?\b|\bcaught\b|\bholds her\b/, caught],
  [/\b(?:his|her) eyes (?:go|turn|glow|are|become|flash)\w*\b|\bfangs\b|\bbites?\b/, redeyes],
];
/**
 * Picks the shots whose words occur and puts them in the order of the telling: "she runs, then a
 * castle, then he catches her" gives flees, gothic, caught. The table above can name these
 * functions before they appear because function declarations are hoisted; as const arrows they
 * would fail on loading.
 */
const cutsIn = (told: string) =>
  CUTS.flatMap(([word, draw]) => {
    // The first place the pattern matches, so a shot comes at most once. Position 0 is a real
    // find, hence the test for below 0. One phrase may call two shots: "his eyes glow" starts
    // redeyes at "his" and watched at "eyes".
    const at = told.search(word);
    return at < 0 ? [] : [{ at, draw }];
  }).sort((a, b) => a.at - b.at);

/**
 * A row of trees that can run past without end. Shots move it by raising gone; a fixed gone makes
 * the trees stand still.
 */
const trunks = (gone: number, count: number, step: number, y: number, wide: number, tone: string) =>
  times(count, i => {
    const span = count * step;
    // A tree that leaves on the left comes back on the right, one span further. With 12 trees at
    // 190 the span is 2280 and x stays between -1140 and 1140: tree 0 at gone 900 gives -900, then
    // 1380, then 240. The span has to be wider than the view, or the jump shows.
    const x = ((((i * step - gone) % span) + span) % span) - span / 2;
    return (
      fill(
        `M${x - wide * 0.7} ${y}Q${x - wide * 0.3} ${y - 400} ${x - wide * 0.5} -900H${x + wide * 0.5}Q${x + wide * 0.3} ${y - 400} ${x + wide * 0.8} ${y}Z`,
        tone,
      ) +
      line(`M${x} ${y - 430}l${wide * 2.4} -${wide * 2}M${x} ${y - 330}l-${wide * 2} -${wide * 1.6}`, tone, wide * 0.28)
    );
  });

function gothic(time: number) {
  // The wall starts at 160 - high and is high + 90 tall, so every tower ends at y 250 whatever its
  // height, where the hill painted later takes over. A tower of 420 by 104 begins at -260, and its
  // roof peaks near -497.
  const tower = (x: number, high: number, wide: number) =>
    rect(x - wide / 2, 160 - high, wide, high + 90, '#171430') +
    fill(
      `M${x - wide * 0.74} ${162 - high}L${x} ${162 - high - wide * 2.3}L${x + wide * 0.74} ${162 - high}Z`,
      '#231C40',
    ) +
    fill(`M${x - 11} ${230 - high}v-34q11 -20 22 0v34Z`, '#FF6A4A') +
    shine(x, 212 - high, 70, '#FF6A4A', 0.5);
  // The two outer towers stand behind the main block and the two inner ones in front of it. The
  // bats' vertical scale swings between 0.1 and 1.1: it stays above 0, so the wings fold but the
  // shape never turns over.
  return seen(
    sky(['#0A0A20', '#2A1A40', '#6A2A44'], -450, 260) +
      disc(120, -170, 190, '#F8E4D0') +
      shine(120, -170, 560, '#FFD0C0', 0.5) +
      times(7, i =>
        fill('M0 0Q-16 -22 -40 -14Q-26 2 -30 16Q-12 8 0 18Q12 8 30 16Q26 2 40 -14Q16 -22 0 0Z', '#120E24', {
          transform: `translate(${-330 + i * 110 + 130 * time} ${-260 + ((i * 67) % 160) - 60 * time}) scale(${0.7 + 0.3 * Math.abs(Math.sin(time * 30 + i))} ${0.6 + 0.5 * Math.sin(time * 60 + i)})`,
        }),
      ) +
      tower(-230, 190, 80) +
      tower(230, 230, 84) +
      rect(-230, 20, 470, 260, '#171430') +
      tower(-90, 300, 86) +
      tower(60, 420, 104) +
      fill('M-60 270V150Q-10 90 40 150V270Z', '#FF7A4A', { opacity: 0.8 }) +
      fill('M-1300 460Q-500 400 -290 250H300Q500 400 1300 470V1300H-1300Z', '#100E22') +
      times(9, i => disc(-900 + i * 240 + 90 * time, 360, 240, '#6A5A84', 34, { opacity: 0.3 })),
    mix(0.86, 1.06, time),
    20,
    mix(-20, -40, time),
  );
}

function flees(time: number, told: string) {
  const who = isHer(told) || /\bshe'?s?\b/.test(told);
  // If a dress or hair is mentioned, the text up to the first word for a man describes the runner,
  // so a pursuer's looks stay out of it. Otherwise a plain girl or boy with long brown hair is
  // used.
  const girl = roleIn(
    /\bdress|\bhair/.test(told)
      ? told.replace(/\b(?:guy|man|boy|he)\b.*/, '')
      : `${who ? 'girl' : 'boy'} with long brown hair`,
    {
      isHer: who,
      isLong: who,
      coat: who ? '#F4F2F8' : '#4A5A8A',
      hairdo: who ? 'long' : 'short',
      legs: '#E8B490',
      shoes: '#E8B490',
    },
  );
  // Five strides in the shot. Legs, arms and bob all take this one number, which keeps them in
  // time with each other.
  const step = time * 5;
  const looksBack = time > 0.45 && time < 0.8;
  // The absolute sine peaks twice per stride, one rise for each foot.
  const bob = 13 * Math.abs(Math.sin(step * 6.283));
  const arms = swung(step, 40);
  // The runner stays at x 0 and the wood moves instead. The rows of trees shift by 900, 2000 and
  // 4200, faster the nearer they are, which gives the depth. In the streaks on the ground, the
  // added 4000 keeps the remainder from going negative up to time 1.
  return seen(
    sky(['#0A1230', '#22386A', '#5A74A0'], -450, 240) +
      disc(-260, -270, 100, '#F4F2DC') +
      shine(-260, -270, 480, '#DCE8FF', 0.6) +
      trunks(time * 900, 12, 190, 260, 34, '#1C2C54') +
      rect(-1300, 240, 2600, 1200, '#17264A') +
      times(5, i => disc(-800 + i * 400 - 120 * time, 250, 300, '#8AA4D0', 40, { opacity: 0.25 })) +
      trunks(time * 2000, 8, 400, 360, 60, '#101A38') +
      under(0, 404, 90, 0.5) +
      place(
        actor(girl, {
          legs: stride(step, 46),
          arms,
          lean: 15,
          face: 'fear',
          gaze: looksBack ? -0.9 : 0.7,
          wind: 0.95,
          wave: time * 9,
        }).drawing,
        { x: 0, y: 404 - bob, scale: 1.34 },
      ) +
      trunks(time * 4200 + 900, 2, 2100, 900, 74, '#080E22') +
      times(12, i =>
        line(`M${-900 + ((i * 331 + 4000 - time * 4000) % 1900)} ${410 + (i % 4) * 14}h-130`, '#4A64A0', 6, {
          opacity: 0.5,
        }),
      ),
    1.02,
  );
}

function watched(time: number, told: string) {
  // A red dress, cloak, cape or head of hair says nothing about the eyes, so such a phrase leaves
  // them yellow.
  const red = /\bred\b/.test(told) && !/\bred (?:hair|dress|cloak|cape)/.test(told);
  const tone = red ? '#FF4A3A' : '#FFD23A';
  const opens = done(time, 0.16, 0.3);
  const near = mix(1, 1.3, time);
  const pair = (x: number, y: number, size: number, late: number) => {
    // Eyes open within 0.12 of their start in late: the middle pair at 0.16, together with the
    // dark shape around it, the left at 0.5 and the right at 0.6. The light behind them follows
    // the same value, and the scale stops at 0.02 rather than 0.
    const lit = done(time, late, late + 0.12);
    return place(
      shine(0, 0, 190, tone, 0.55 * lit) +
        [-1, 1]
          .map(side =>
            place(
              fill('M-40 12Q-8 -32 44 -26Q38 18 -2 24Q-26 24 -40 12Z', tone) +
                fill('M2 -24Q10 -2 2 20Q-8 -2 2 -24Z', '#0A0814'),
              { x: side * 62, flip: side < 0, scale: Math.max(0.02, lit) },
            ),
          )
          .join(''),
      { x, y, scale: size },
    );
  };
  // The front trees are shifted by 310, half their step, which puts them at -930, -310, 310 and
  // 930. So the middle pair of eyes at x 0 stays in the clear.
  return (
    seen(
      rect(-1300, -1300, 2600, 2600, '#070A1A') +
        trunks(0, 9, 230, 460, 50, '#0E1530') +
        fill('M-170 470Q-210 240 -150 120L-190 -70L-90 -10Q0 -50 90 -10L190 -70L150 120Q210 240 170 470Z', '#04060F', {
          opacity: 0.9 * opens,
        }) +
        pair(0, 60, 1.3, 0.16) +
        pair(-400, 150, 0.6, 0.5) +
        pair(390, 120, 0.66, 0.6) +
        trunks(310, 4, 620, 900, 90, '#04060F') +
        times(6, i => disc(-800 + i * 330 + 60 * time, 400, 300, '#4A5E94', 46, { opacity: 0.22 })),
      near,
      0,
      40,
    ) + edges(0.5)
  );
}

function caught(time: number, told: string) {
  // Takes the words from "guy", "man" or "boy" up to the next comma or full stop: "a guy with a
  // scar, in the rain" gives "man guy with a scar". With no such word, just "man " is passed on.
  const him = roleIn(`man ${/\bguy[^.,]*|\bman[^.,]*|\bboy[^.,]*/.exec(told)?.[0] ?? ''}`, {
    isHer: false,
    coat: '#2E3450',
    hair: '#2A2030',
  });
  const her = roleIn(`girl ${/\bgirl[^.,]*/.exec(told)?.[0] ?? 'with long brown hair'}`, {
    isHer: true,
    isLong: true,
    coat: '#F4F2F8',
    legs: '#E8B490',
    shoes: '#E8B490',
  });
  // The fall ends at 0.36, and the second beat of both figures lies there too. Move all three
  // together, or he reaches her too early or too late.
  const falls = done(time, 0.04, 0.36);
  const ground = 470;
  const hand = { x: mix(-30, 40, falls), y: mix(120, 96, falls) };
  // She tips over by 36 degrees up to the second beat and is held there. After that the body stays
  // as it is, apart from a small move of one arm, and the face goes from fear to calm to glad.
  const beats: Beat[] = [
    {
      at: 0,
      x: 130,
      y: ground,
      arms: [
        [60, 100],
        [-60, -100],
      ],
      face: 'fear',
      gaze: -0.4,
      spin: 0,
    },
    {
      at: 0.36,
      x: 190,
      y: ground - 4,
      arms: [
        [70, 40],
        [-76, -130],
      ],
      face: 'fear',
      gaze: -0.8,
      spin: -36,
      legs: [
        [30, 20],
        [4, -10],
      ],
    },
    {
      at: 0.62,
      x: 190,
      y: ground - 4,
      arms: [
        [50, 30],
        [-76, -130],
      ],
      face: 'calm',
      gaze: -0.9,
      spin: -36,
      legs: [
        [30, 20],
        [4, -10],
      ],
    },
    {
      at: 1,
      x: 190,
      y: ground - 4,
      arms: [
        [50, 30],
        [-76, -130],
      ],
      face: 'glad',
      gaze: -0.9,
      spin: -36,
      legs: [
        [30, 20],
        [4, -10],
      ],
    },
  ];
  // His holding arm is a separate line, added after both figures so that it lies over her. It
  // appears once falls passes 0.8, when hand has nearly arrived. The falling specks travel one
  // full height of 960 during the shot and wrap round at the bottom.
  return seen(
    sky(['#0E1638', '#2E4476', '#7A8AB0'], -450, 260) +
      disc(60, -210, 170, '#F8F2DC') +
      shine(60, -210, 560, '#E4ECFF', 0.6) +
      trunks(0, 10, 210, 330, 40, '#1A2850') +
      rect(-1300, 300, 2600, 1200, '#17264A') +
      performed(
        him,
        [
          {
            at: 0,
            x: -150,
            y: ground,
            arms: [
              [50, 90],
              [40, 80],
            ],
            face: 'calm',
            gaze: 0.8,
            lean: 4,
          },
          {
            at: 0.36,
            x: -90,
            y: ground,
            arms: [
              [60, 96],
              [50, 86],
            ],
            face: 'calm',
            gaze: 0.9,
            lean: 10,
            legs: [
              [36, 4],
              [-28, -34],
            ],
          },
          {
            at: 1,
            x: -90,
            y: ground,
            arms: [
              [60, 96],
              [50, 86],
            ],
            face: 'glad',
            gaze: 0.9,
            lean: 12,
            legs: [
              [36, 4],
              [-28, -34],
            ],
          },
        ],
        time,
        { scale: 1.5, wind: 0.2, wave: time * 2 },
      ).drawing +
      performed(her, beats, time, { scale: 1.36, wind: 0.1, wave: time * 2 }).drawing +
      (falls > 0.8
        ? line(`M-120 30Q-40 ${hand.y + 40} ${hand.x + 50} ${hand.y + 10}`, him.coat, 50) +
          disc(hand.x + 66, hand.y + 6, 25, him.skin)
        : '') +
      many(40, 4, ({ between, next }) =>
        disc(between(-800, 800), -480 + 960 * ((next() + time) % 1), between(3, 7), '#E8F0FF', undefined, {
          opacity: 0.6,
        }),
      ),
    mix(1, 1.2, time),
    10,
    60,
  );
}

function redeyes(time: number, told: string) {
  const him = roleIn(`man ${/\b(?:guy|man|boy|vampire|he)\b[^.,]*/.exec(told)?.[0] ?? ''}`, {
    isHer: false,
    hair: '#1E1826',
    coat: '#2A1E34',
    skin: '#F0DCD8',
  });
  // The red comes first, from 0.3 to 0.5, and the smile with its fangs follows from 0.56 to 0.72.
  const red = done(time, 0.3, 0.5);
  const smiles = done(time, 0.56, 0.72);
  // The eyes change colour at once when red passes 0.5, on a copy, so him keeps his own. The glow,
  // the backdrop and the red veil over the picture grow gradually around that moment. Mouth and
  // fangs are laid over the calm face and fade in through their opacity.
  return (
    seen(
      rect(-1300, -1300, 2600, 2600, '#140A1C') +
        shine(0, -60, 720, '#7A2A44', 0.5 + 0.4 * red) +
        fill('M-70 190Q-330 220 -380 420L-420 1300H420L380 420Q330 220 70 190Z', him.coat) +
        fill('M-190 210L-70 90L0 260L70 90L190 210L60 420H-60Z', '#3E2040') +
        rect(-50, 90, 100, 130, '#D8BCBC', 30) +
        place(
          maneOf(him) +
            headOf({ ...him, eyes: red > 0.5 ? '#FF2A2A' : '#5A4A4A' }, { face: 'calm', gaze: 0 }) +
            [-35, 35].map(x => shine(x, 2, 80, '#FF2A2A', 0.5 * red)).join('') +
            (smiles > 0
              ? fill('M-30 58Q0 70 30 58Q24 84 0 86Q-24 84 -30 58Z', '#4A1020', { opacity: smiles }) +
                fill('M-20 62l7 26l8 -24ZM6 64l8 24l7 -26Z', '#FFFFFF', { opacity: smiles })
              : ''),
          { y: -20, scale: 1.9, turn: -4 + 6 * time },
        ) +
        rect(-1300, -1300, 2600, 2600, '#200814', 0, { opacity: 0.2 * red }),
      mix(1, 1.22, time),
      0,
      -30,
    ) + edges(0.8)
  );
}

function darktrailer(time: number, stage: Stage) {
  const { told } = stage;
  const cuts = cutsIn(told);
  // If the text ends in black, the shots are squeezed into the first 0.93 of the time and the rest
  // stays dark.
  const toBlack = /\b(?:cuts?|fades?|goes) to black\b/.test(told) ? 0.93 : 1;
  // Stays just below 1, because at exactly 1 the index would point one past the last shot: with
  // three shots, 0.9999 * 3 still rounds down to 2.
  const at = Math.min(0.9999, time / toBlack);
  // An empty list has to be caught here, before it is indexed. A text that calls for no shot gives
  // a black picture.
  if (time > toBlack || !cuts.length) return rect(-1300, -1300, 2600, 2600, '#000000');
  const i = Math.floor(at * cuts.length);
  // The shot's own clock. With three shots and time 0.5, at * 3 is 1.5: the second shot is on and
  // stands at 0.5. That is why the timings inside the shots don't depend on how many there are.
  const own = at * cuts.length - i;
  // Every shot opens from black during its first twelfth and closes to black from about 0.93 of
  // its own time. In between both terms are below 0 and the 0 wins.
  return cuts[i]!.draw(own, told) + dark(Math.max(0, 1 - own * 12, own * 14 - 13)) + edges(0.35);
}

/**
 * Words for people that all three entries share. It has to stand above trials, whose strings are
 * put together as the record is built.
 */
const FOLK = `${ANYBODY} ${WORN} ${KIN} hero heroine`;

/**
 * None of these entries lists players, since the draw functions build their figures themselves
 * through roleIn. The last pattern of darktrailer also accepts two commas with 3 to 90 characters
 * between them, so a plain list of happenings counts as well as the word "trailer".
 */
export const trials = {
  skyship: {
    tells: [
      /\b(?:ship|boat|galleon|airship)\b/,
      /\b(?:fl(?:y|ying|ies|ys)|sail\w*|float\w*|in|through|above|over)\b/,
      /\b(?:clouds?|sky|air)\b/,
      /\b(?:pirates?|captain|galleon|airship|sails?|flying)\b/,
    ],
    unless:
      /\b(?:space\w*|fight\w*|duel\w*|swords?|battle|whale|dragon|kraken|storm|lightning|children|kids|sinks?|cannons?|attack\w*|balloon|zeppelin|cat|dog|island|two)\b/,
    shows: `${FOLK} pirate ship boat galleon airship fly flying sail float cloud sky air captain straw hat laugh smile steer wheel helm sunset sunrise night moon star wind flag mast skull adventure deck above through over stand sea happy golden`,
    draw: skyship,
  },
  teststone: {
    tells: [
      /\b(?:stone|crystal|orb|monolith|pillar)\b/,
      /\b(?:hands?|touch\w*|palm|test\w*)\b/,
      /\b(?:cultivator|disciple|talent|magic|spirit|test\w*|sect|apprentice|xianxia|mana|academy|glow\w*|lights? up|crack\w*)\b/,
    ],
    unless: /\b(?:sword|ring|grave|philosopher\w*|two|dragon egg|fight\w*|cave|necklace|throws?)\b/,
    shows: `${FOLK} cultivator disciple sect apprentice elder talent magic magical spirit mana test stone crystal orb monolith pillar hand palm touch put place lay robe white come out light glow shine golden turnip radish carrot cabbage leaf sprout vegetable plant grass flower rose lotus fire flame butterfly dragon wait grow small little tiny only just everybody everyone all laugh giggle break crack academy crowd`,
    draw: teststone,
  },
  darktrailer: {
    tells: [
      /\b(?:runs?|running|flees?|fleeing)\b/,
      /\b(?:woods?|forest|trees)\b/,
      /\b(?:wol(?:f|ves)|vampires?|his eyes|her eyes|eyes in|glowing eyes|castle|mansion)\b/,
      /\b(?:then|trailer|first|cuts?)\b|,[^,]{3,90},/,
    ],
    unless: /\b(?:dogs?|cats?|bear|deer|horse|dragon|battle|army|car|ship|witch|children|zombies)\b/,
    shows: `${FOLK} vampire wolf wolves werewolf castle mansion manor palace run flee chase through wood forest tree dark night moon eye red yellow glow turn go catch hold fall fang bite trailer first then cut black title come fade see watch guy scar white dress book`,
    draw: darktrailer,
  },
} satisfies Record<string, Tableau>;
