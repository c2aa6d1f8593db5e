/*
 * Draws four scenes as SVG strings: friends who clink their mugs, a die that rolls over a table,
 * skeletons that climb out of the ground, and a vision in a glass ball. Each drawing function
 * reads the told text for who and what to show, turns the time into a few ramps, and joins its
 * shapes from back to front, so the order of the sum is the order of depth. Nothing is kept
 * between calls. The exported table at the end couples each function with the patterns and words
 * that go with it.
 */
import { shade } from '../../../assets/src/lib/colour';
import { place } from '../../../assets/src/lib/svg';
import { actor, type Face, flame, headOf, maneOf, type Pose, under } from './actor';
import { roleIn } from './casting';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, starlight, sway, times } from './kit';
import { FOLK, glowIn, isShe } from './realms';
import { flier } from './wyrm';

/** Where a party sits together: mugs, dice, a crystal ball, and who wakes the dead. */

/** The first round is on whoever slew the dragon. */
function tavern(time: number, stage: Stage) {
  const { told } = stage;
  // In a loop the action runs forth and back: time 0 gives 0, 0.25 gives 0.5, 0.5 gives 1, and
  // time 1 is at 0 again, so the last picture meets the first.
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const cheers = done(t, 0.2, 0.36);
  // The test on t is needed because one minus a ramp that hasn't begun is 1: without it the foam
  // would hang in the air before the mugs meet. As it is, this leaps to 1 just after 0.36 and is
  // gone by 0.5.
  const clinks = t > 0.36 ? 1 - done(t, 0.36, 0.5) : 0;
  // A product of two ramps: up from 0.56 to 0.66, held, and down again from 0.86 to 0.94.
  const drinks = done(t, 0.56, 0.66) * (1 - done(t, 0.86, 0.94));
  const mug =
    rect(-26, -60, 52, 66, '#A8683E', 6) +
    line('M26 -46q30 2 26 22q-4 18 -26 18', '#A8683E', 10) +
    rect(-28, -48, 56, 8, '#6E4028') +
    rect(-28, -14, 56, 8, '#6E4028') +
    times(4, i => disc(-20 + i * 13, -62, 12, '#FFF8E4'));
  // Singular words only: "knights" has no word end after the t, so it doesn't count as a person
  // here.
  const PERSON =
    /\b(?:dwarf|elf|orc|wizard|witch|knight|pirate|bard|viking|princess|rogue|ranger|barbarian|paladin|monk|goblin|hobbit|samurai|ninja)\b/;
  // Each part between commas, stops or the word "and" is one guest if it names somebody. "A dwarf,
  // an elf and a wizard drink" gives three, and each part keeps its own adjectives for the role.
  const listed = told.split(/[,:;.]|\band\b/).filter(part => PERSON.test(part));
  // One guest alone is no party, so fewer than two bring in the stock four. A longer list is cut
  // at four.
  const band = (
    listed.length > 1
      ? listed
      : [
          'a dwarf with a red beard',
          'an elf woman with long blonde hair in a green tunic',
          'a knight in armour',
          'a wizard with a white beard in a blue robe',
        ]
  ).slice(0, 4);
  // Guests stand at most 230 apart and move closer on a narrow stage: four of them at a width of
  // 400 get 400 * 1.7 / 4 = 170.
  const spread = Math.min(230, (Math.min(stage.wide, 700) * 1.7) / band.length);
  const people = band
    .map((one, i) => {
      const role = roleIn(one);
      // The row is centred on 0: four guests at a spread of 230 stand at -345, -115, 115 and 345.
      // With three, the middle one is at 0 and counts as facing right.
      const x = (i - (band.length - 1) / 2) * spread;
      const inward = x > 0 ? -1 : 1;
      // The first arm rests; the second holds the mug. Cheering takes it to 120 and 160 on the
      // left half or -150 and 170 on the right, and drinking then shifts the last number to 170 or
      // 150.
      const arms: Pose['arms'] = [
        [26, 60],
        [
          mix(-30, inward > 0 ? 120 : -150, cheers),
          mix(60, inward > 0 ? 160 : 170, cheers) - drinks * (inward > 0 ? -10 : 20),
        ],
      ];
      // The offset of i / 4 keeps the guests from bobbing in step. Laughter drops out of the nod
      // while they drink, but still lifts the body by up to 8 for each unit.
      const laughs = Math.abs(sway(time, 5, i / 4));
      return place(
        place(
          actor(role, {
            arms,
            holds: [undefined, { drawing: mug, turn: mix(0, -40 * drinks, drinks) }],
            face: drinks > 0.5 ? 'shut' : cheers > 0.5 ? 'cheer' : 'glad',
            nod: -12 * drinks - 5 * laughs * (1 - drinks),
            gaze: 0.5,
          }).drawing,
          { flip: inward < 0 },
        ),
        { x, y: 560 - 8 * laughs, scale: /\b(?:dwarf|hobbit|goblin)\b/.test(one) ? 1.16 : 1.26 },
      );
    })
    .join('');
  // The guests and the foam come before the table top, which covers from y 300 down: it hides the
  // legs and whatever drops below its edge. Food and candle come after it, so they stand on it.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#5E3A2A') +
    times(14, i => line(`M${-1300 + i * 200} -900V300`, '#4A2C20', 8)) +
    rect(-1300, -330, 2600, 44, '#3E2418') +
    times(5, i => rect(-900 + i * 430, -290, 36, 640, '#3E2418')) +
    times(2, i =>
      place(
        rect(-110, -120, 220, 190, '#2A3A5E', 6) +
          line('M-110 -120H110V70H-110ZM0 -120V70M-110 -25H110', '#3E2418', 13) +
          disc(50, -70, 20, '#FFF6D8'),
        { x: -560 + i * 1120, y: -40 },
      ),
    ) +
    times(
      3,
      i =>
        line(`M${-330 + i * 330} -300V-210`, '#2A1810', 6) +
        rect(-356 + i * 330, -214, 52, 60, '#FFD070', 10) +
        shine(-330 + i * 330, -184, 330, '#FFB85A', 0.65 + 0.08 * sway(time, 3, i / 3)),
    ) +
    times(6, i =>
      place(disc(0, 0, 56, '#8A5A36') + disc(0, 0, 44, '#A8744A') + line('M-56 0H56M0 -56V56', '#6E4428', 7), {
        x: -200 + (i % 3) * 130 - 60,
        y: 10 - Math.floor(i / 3) * 116,
      }),
    ) +
    people +
    (clinks > 0
      ? many(30, 7, ({ between }) => {
          const own = 1 - clinks;
          // The term own * (1 - own) makes the arc: a drop that draws 200 starts at y -60, is at
          // -200 halfway, and ends at 60, where its opacity has reached 0.
          return disc(
            between(-1, 1) * 420 * own,
            -60 - between(80, 260) * 4 * own * (1 - own) + 120 * own,
            between(5, 14),
            '#FFF4D0',
            undefined,
            { opacity: clinks },
          );
        })
      : '') +
    fill('M-1300 300H1300V1300H-1300Z', '#8A5636') +
    rect(-1300, 290, 2600, 30, '#A86C46') +
    times(5, i => line(`M-1300 ${350 + i * 40}H1300`, '#74462C', 5)) +
    place(
      disc(0, 0, 130, '#E8DCC8', 22) +
        fill('M-90 -6Q-80 -90 0 -96Q80 -90 90 -6Z', '#C87A3E') +
        line('M60 -40L120 -76M116 -84L130 -66', '#F4E8D0', 15),
      { x: -40, y: 360 },
    ) +
    place(
      rect(-13, -70, 26, 70, '#F8F0DC', 4) +
        place(flame(time, 0.4), { y: -66, scale: 0.24 }) +
        shine(0, -90, 160, '#FFD890', 0.8),
      { x: 260, y: 350 },
    );
  // The slow move in follows the plain time, which would jump where a loop starts over, so a loop
  // gets fixed values instead.
  return (
    seen(scene, stage.isLoop ? 1.02 : mix(1, 1.12, stage.isLoop ? 0 : time), 0, mix(0, 10, stage.isLoop ? 0 : time)) +
    edges(0.5)
  );
}

/**
 * Outline of the die, 348 wide and 400 high around its own middle, so that turning it spins it in
 * place.
 */
const FACE = 'M0 -200L174 -100V100L0 200L-174 100V-100Z';
/** Everybody at the table holds their breath. */
function dice(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // The names of the die itself are cut out first, or "a d20 lands on 3" could be read as a 20. Of
  // number words only "one" and "twenty" are known, and "one of" isn't a result. With no number
  // left the roll is a 20.
  const said =
    /\b(?:a |on |is a )?(?:natural |nat )?(20|twenty|1|one|[2-9]|1\d)\b(?!-| ?sided)/.exec(
      told.replace(/\bd ?20\b|\b20-? ?sided|\btwenty-? ?sided|\bone\b(?= of)/g, ''),
    )?.[1] ?? '20';
  const number = said === 'one' ? '1' : said === 'twenty' ? '20' : said;
  // From 15 up the table cheers and confetti flies; 14 or less gets the red glow and the squeezed
  // faces.
  const isGood = Number(number) > 14;
  const rolls = Math.min(1, t / 0.62);
  // A cubic slowdown: halfway through the roll this is already 0.875, so the die does most of its
  // way early and creeps to its place.
  const slows = 1 - (1 - rolls) ** 3;
  // One word may stand between colour and die, as in "red glowing dice". Every colour in the
  // pattern needs its entry above it, since the exclamation mark would hide a missing one from the
  // type check. Without a match the die is purple.
  const tone = {
    red: '#C8323E',
    blue: '#3A68C8',
    green: '#2E9A62',
    purple: '#7A4EC0',
    black: '#3A344A',
    golden: '#D89A2E',
    pink: '#D85A94',
  }[/\b(red|blue|green|purple|black|golden|pink) (?:\w+ )?(?:dice|die|d20)/.exec(told)?.[1] ?? 'purple']!;
  const x = mix(-1050, 0, slows);
  // Three bounces that touch down when slows is 1/3, 2/3 and 1. The last factor shrinks them: the
  // tops are near 217, 130 and 43.
  const hop = 260 * Math.abs(Math.sin(slows * 3.14 * 3)) * (1 - slows);
  // About three full turns that end at exactly 0, so the number comes to rest upright.
  const turn = mix(-1100, 0, slows);
  const shows = done(t, 0.6, 0.66);
  const wow = done(t, 0.66, 0.76);
  const digits = (value: string, size: number, ink: string) =>
    `<text x="0" y="${size * 0.36}" font-size="${size}" font-weight="bold" font-family="sans-serif" text-anchor="middle" fill="${ink}">${value}</text>`;
  // While it rolls the number changes 46 times per unit of time. Steps of 7 share no factor with
  // 20, so 1, 8, 15, 2, 9 and so on pass through all twenty before one returns. The result takes
  // over just after 0.6, when the die has all but stopped.
  const flicker = shows > 0 ? number : String(1 + ((Math.floor(time * 46) * 7) % 20));
  // The whole outline is filled with a shaded tone first, and the other faces go over it. The pale
  // triangle is the face in front, and the number is last, so no edge crosses it.
  const die =
    fill(FACE, shade(tone, 0.3)) +
    fill('M0 -200L174 -100L112 70H-112L-174 -100Z', tone) +
    fill('M0 -200L-174 -100L-112 70L0 -130Z', shade(tone, 0.14)) +
    fill('M0 -130L112 70H-112Z', tone) +
    fill('M0 -130L112 70H-112Z', '#FFFFFF', { opacity: 0.22 }) +
    line(
      'M0 -200L174 -100V100L0 200L-174 100V-100ZM0 -130L112 70H-112ZM0 -200V-130M174 -100L112 70M-174 -100L-112 70M0 200L112 70M0 200L-112 70M0 -130L174 -100M0 -130L-174 -100M112 70L174 100M-112 70L-174 100',
      '#FFFFFF',
      6,
      { opacity: 0.55 },
    ) +
    place(digits(flicker, 104, '#FFFFFF'), { y: 14 });
  const people = [
    'boy with black hair and glasses in a red shirt',
    'girl with pink hair in a black shirt',
    'man with a brown beard in a green shirt',
  ]
    .map((one, i) => {
      const role = roleIn(one);
      const face: Face = wow < 0.4 ? (t > 0.3 ? 'fear' : 'glad') : isGood ? 'cheer' : 'squeeze';
      // Arms change at the same wow of 0.4 as the faces, so nobody cheers with a frightened look.
      // The gaze starts at the side the die comes from and returns to 0 as it arrives, a little
      // weaker for each further player.
      return place(
        actor(role, {
          arms:
            wow > 0.4
              ? isGood
                ? [
                    [150, 172],
                    [-150, -172],
                  ]
                : [
                    [60, 160],
                    [-60, -160],
                  ]
              : [
                  [30, 100],
                  [-30, -100],
                ],
          face,
          gaze: mix(-0.6, 0, rolls) * (1 - i * 0.2),
          nod: 8,
        }).drawing,
        { x: -330 + i * 330, y: 330 - 22 * wow * Math.abs(sway(time, 5, i / 3)), scale: 1.06 },
      );
    })
    .join('');
  // Each book starts lower by as much as it is shorter, so all of them stand on their board. The
  // die's shadow is widest, 210, when the die is down, and shrinks towards 130 as it hops.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2E2440') +
    times(
      4,
      row =>
        rect(-1300, -400 + row * 150, 2600, 14, '#1E1730') +
        times(40, i =>
          rect(
            -1280 + i * 64,
            -490 + row * 150 + ((i * 7) % 5) * 8,
            46,
            90 - ((i * 7) % 5) * 8,
            ['#A8443E', '#3E7A6A', '#D8A84A', '#5A5A94'][(i * 3 + row) % 4]!,
            3,
          ),
        ),
    ) +
    rect(-1300, -1300, 2600, 2600, '#1A1428', 0, { opacity: 0.5 }) +
    shine(0, -260, 700, '#FFC878', 0.5) +
    people +
    fill('M-1300 150Q0 100 1300 150V1300H-1300Z', '#7A4A30') +
    fill('M-1300 150Q0 100 1300 150V176Q0 126 -1300 176Z', '#9A6240') +
    place(
      fill('M-190 40L-150 -70L130 -80L190 30Z', '#F0DCB0') +
        line('M-120 -40L-60 -10L20 -50L90 0M-20 -60L-30 20', '#A8643A', 6) +
        disc(70, -40, 12, '#C8323E'),
      { x: -470, y: 250, turn: -6 },
    ) +
    times(3, i =>
      place(fill('M-26 0L0 -52L26 0Z', ['#E0A83A', '#3E9A6A', '#C8505E'][i]!), {
        x: 420 + i * 74,
        y: 250 + (i % 2) * 40,
      }),
    ) +
    disc(x, 400, mix(130, 210, 1 - hop / 260), '#1A0E14', 24, { opacity: 0.4 }) +
    (wow > 0 ? shine(0, 250, 620, isGood ? '#FFE27A' : '#FF5A4A', 0.8 * wow) : '') +
    place(die, { x, y: 240 - hop, turn, scale: 0.94 + 0.1 * wow }) +
    (wow > 0 && isGood
      ? many(50, 6, ({ between }, i) => {
          // The confetti has its own clock from 0.66, where wow starts, to the end. Its square
          // term is the fall: a piece that draws 600 rises from y 200 to about 71 and is at 300
          // when the clock stops.
          const own = Math.min(1, (t - 0.66) / 0.34);
          return place(rect(-9, -5, 18, 10, ['#FFD24A', '#FF6A8A', '#6AD0FF', '#8AF08A'][i % 4]!, 2), {
            x: between(-1, 1) * 800 * own,
            y: 200 - between(300, 900) * own + 700 * own * own,
            turn: 900 * own + i * 40,
            scale: between(0.8, 1.6),
          });
        })
      : '');
  return seen(scene, mix(1, 1.12, done(t, 0.5, 0.7)), 0, mix(0, 50, done(t, 0.5, 0.7))) + edges(0.5);
}

/** What he needs is already down there. */
function necromancer(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  const glow = glowIn(told, '#6AF0A0');
  const she = isShe(told);
  const role = roleIn(told, {
    isHer: she,
    coat: '#2E2444',
    isLong: true,
    cowl: 'hood',
    skin: '#D8CCD0',
    hair: '#D8DCE8',
  });
  // The arms are up at 0.32, just when the dead begin to move, so the gesture comes before its
  // effect.
  const [lifts, rises] = [done(t, 0.14, 0.32), done(t, 0.32, 0.74)];
  const bone = (i: number) => {
    // Each skeleton starts a little after the one before. Number 0 is up when rises is 0.625;
    // number 5 starts at 0.3125 and is up at 0.9375, so the factor 1.6 gets all six out in time.
    const own = Math.max(0, Math.min(1, rises * 1.6 - i * 0.1));
    // Three lists read by the same index: place across, ground level and size. A seventh skeleton
    // needs an entry in each of them. Numbers 0 and 3 are the large ones in front.
    const [x, y, size] = [
      [-430, -230, 250, 440, -600, 610][i]!,
      [400, 350, 350, 404, 350, 350][i]!,
      [0.92, 0.7, 0.7, 0.94, 0.72, 0.72][i]!,
    ];
    const [tone, dim] = ['#ECE8DA', '#A8A494'];
    const reach = 24 * sway(time, 2, i / 6);
    const body =
      times(4, k =>
        line(
          `M${-44 + k * 3} ${-190 + k * 26}Q0 ${-166 + k * 26} ${44 - k * 3} ${-190 + k * 26}`,
          k % 2 ? dim : tone,
          13,
        ),
      ) +
      line('M0 -216V-50M-30 -50H30M-16 -40V40M16 -40V40', tone, 16) +
      line(`M-46 -196L${-100} ${-230 + reach}L${-80} ${-320 + reach}`, dim, 15) +
      line(`M46 -196L${100} ${-230 - reach}L${84} ${-320 - reach}`, tone, 15) +
      disc(0, -260, 50, tone, 52) +
      rect(-28, -228, 56, 36, tone, 9) +
      disc(-20, -262, 15, '#1A1426') +
      disc(20, -262, 15, '#1A1426') +
      disc(-20, -262, 7, glow) +
      disc(20, -262, 7, glow) +
      line('M-18 -210H18', '#4A4444', 5);
    // The body slides up from 360 to 40 below its ground level, times its size, and the mound
    // painted after it hides what is still buried. Skeleton 0 goes from about y 731 to 437. The
    // mound is drawn even before the body is.
    return (
      place(own > 0.02 ? body : '', { x, y: y + mix(360, 40, own) * size, scale: size }) +
      fill(
        `M${x - 130 * size} ${y + 44 * size}Q${x} ${y + (10 - 40 * own) * size} ${x + 130 * size} ${y + 44 * size}V1300H${x - 130 * size}Z`,
        '#1C2434',
      ) +
      shine(x, y + 20, 170 * size, glow, 0.55 * own)
    );
  };
  const stone = (x: number, y: number, size: number) =>
    place(
      fill('M-60 0V-120Q-60 -180 0 -184Q60 -180 60 -120V0Z', '#4A5474') +
        fill('M30 -172Q60 -160 60 -120V0H40Z', '#38405C') +
        line('M0 -140V-80M-22 -118H22', '#2E3652', 9),
      { x, y, scale: size },
    );
  // The four small skeletons come before the nearer ground, the caster stands on it, and the two
  // large ones come after the caster. Moving a bone call changes who stands in front of whom.
  const scene =
    sky(['#0A0E20', '#1E2A44', '#3E5A5E'], -450, 240) +
    disc(330, -280, 90, '#E8F4D8') +
    shine(330, -280, 400, '#D0FFD8', 0.5) +
    line('M-620 260Q-570 -40 -640 -250M-600 -20Q-500 -130 -420 -140M-620 -110Q-720 -200 -800 -210', '#0E1424', 30) +
    fill('M-1300 240Q0 190 1300 240V1300H-1300Z', '#26324A') +
    times(7, i => stone(-760 + i * 250, 262 + (i % 2) * 20, 0.6)) +
    [4, 5, 1, 2].map(bone).join('') +
    fill('M-1300 440Q0 390 1300 440V1300H-1300Z', '#1C2434') +
    shine(0, 60, 620, glow, 0.2 + 0.6 * lifts) +
    disc(0, 418, 330 * lifts, 'none', 44 * lifts, { stroke: glow, strokeWidth: 9, opacity: 0.8 }) +
    under(0, 418, 130) +
    place(
      actor(role, {
        arms: [
          [mix(20, 118, lifts), mix(10, 156, lifts) + 5 * sway(time, 3)],
          [mix(-20, -118, lifts), mix(-10, -156, lifts) - 5 * sway(time, 3)],
        ],
        face: t > 0.7 ? 'smirk' : lifts > 0.4 ? 'shout' : 'shut',
        wind: 0.3 * lifts,
        wave: time * 4,
      }).drawing,
      { y: 416, scale: 1.14 },
    ) +
    [-1, 1].map(side => shine(side * 112, 34, 110, glow, lifts)).join('') +
    [0, 3].map(bone).join('') +
    many(50, 7, ({ between, next }) => {
      // Each spark runs its way twice per unit of time, so a loop closes. The sine makes it
      // invisible at both ends, which hides the leap from the top back to the bottom.
      const own = (next() + time * 2) % 1;
      return disc(between(-700, 700), 430 - 700 * own, between(4, 9), glow, undefined, {
        opacity: lifts * Math.sin(own * 3.14),
      });
    });
  return seen(scene, mix(1.06, 1, rises), 0, 10) + edges(0.6);
}

/** It shows everything, but never in time. */
function crystalball(time: number, stage: Stage) {
  const { told } = stage;
  const t = stage.isLoop ? 0.5 - 0.5 * Math.cos(time * 6.283) : time;
  // A woman unless the text says otherwise. The word ends matter: "woman", "she" and "the" contain
  // "man" or "he" but don't match.
  const she = !/\b(?:wizard|man|he|his)\b/.test(told);
  const glow = glowIn(told, '#9A7AFF');
  // The word put in front gives the role a witch or wizard to find even when the text only speaks
  // of "a lady".
  const role = roleIn(she ? `witch ${told}` : `wizard ${told}`, { isHer: she, scarf: '#D8A84A' });
  const [wakes, sees] = [done(t, 0.12, 0.34), done(t, 0.4, 0.56)];
  const shocked = t > 0.66;
  // One function draws both hands: side is -1 or 1 and mirrors the sleeve, the palm and the four
  // fingers, which point inwards to the ball. The hands sink less far down as it wakes, by 20.
  const hand = (side: number) => {
    const [x, y] = [side * (196 + 12 * sway(time, 2, side / 4)), 190 - 20 * wakes + 14 * sway(time, 2, side / 3)];
    return (
      line(`M${side * 190} 330Q${side * 330} 330 ${x + side * 24} ${y + 40}`, role.coat, 70) +
      disc(x, y, 34, role.skin) +
      times(4, i => line(`M${x} ${y}L${x - side * (44 + (i % 2) * 10)} ${y - 40 + i * 22}`, role.skin, 15))
    );
  };
  // The first match wins, so "a dragon over a castle" shows the dragon. If none of the words
  // occur, the ball shows an eye in the glow colour.
  const vision = /\bdragon\b/.test(told)
    ? place(flier({ tone: '#1E1638', belly: '#3A2A66', horn: '#3A2A66' }, sway(time, 4), {}), {
        x: 0,
        y: 16,
        scale: 0.19,
      })
    : /\bskull|\bdeath|\bdead/.test(told)
      ? disc(0, -10, 50, '#FFFFFF', 48) +
        rect(-26, 24, 52, 34, '#FFFFFF', 6) +
        disc(-18, -8, 13, '#1E1638') +
        disc(18, -8, 13, '#1E1638')
      : /\bcastle|\bcity|\btower/.test(told)
        ? fill('M-80 60V-10H-50V-50H-20V-10H0V-80L20 -110L40 -80V60H80V-30H60V60Z', '#1E1638')
        : /\bheart|\blove/.test(told)
          ? fill('M0 60Q-90 0 -60 -50Q-24 -80 0 -34Q24 -80 60 -50Q90 0 0 60Z', '#FF6A94')
          : disc(0, 0, 64, '#FFFFFF', 40) + disc(0, 0, 32, glow) + disc(0, 0, 14, '#1E1638', 30);
  // Body and head come before the table cloth, and the ball, its vision and the hands after it.
  // Inside the ball five clouds circle twice per unit of time, about a fifth of a turn apart, and
  // fade from 0.35 to 0.14 as the vision appears. The fright comes at 0.66, after the vision is
  // complete at 0.56.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#2A1A40') +
    times(13, i =>
      fill(
        `M${-1300 + i * 210} -1300Q${-1240 + i * 210} -300 ${-1320 + i * 216} 500H${-1200 + i * 216}Q${-1140 + i * 210} -300 ${-1190 + i * 210} -1300Z`,
        i % 2 ? '#4A2458' : '#3A1C4A',
      ),
    ) +
    starlight(40, 100, { time }) +
    times(6, i =>
      place(
        rect(-13, -90 + (i % 3) * 20, 26, 100, '#F4E8D0', 4) +
          place(flame(time, i * 0.3), { y: -86 + (i % 3) * 20, scale: 0.24 }) +
          shine(0, -110, 130, '#FFC878', 0.7),
        { x: [-640, -540, -440, 440, 540, 640][i]!, y: 290 },
      ),
    ) +
    shine(0, 180, 760, glow, 0.25 + 0.6 * wakes) +
    place(
      maneOf(role) +
        fill('M-50 110Q-200 140 -230 300L-280 900H280L230 300Q200 140 50 110Z', role.coat) +
        rect(-26, 70, 52, 70, shade(role.skin, 0.12), 14) +
        headOf(role, {
          face: shocked ? 'fear' : sees > 0.4 ? 'glad' : wakes > 0.4 ? 'calm' : 'shut',
          nod: 5 * sway(time, 1) * (1 - sees),
        }) +
        line('M-60 132Q0 170 60 132', '#E8B84A', 13),
      { y: -100 - (shocked ? 12 : 0), scale: 1.02 },
    ) +
    fill('M-1300 290Q0 250 1300 290V1300H-1300Z', '#6A2A4A') +
    times(15, i => disc(-980 + i * 140, 292 - Math.abs(i - 7) * -2, 15, '#E8B84A')) +
    fill('M-100 340L-76 270H76L100 340Z', '#C8923A') +
    disc(0, 180, 150, '#1E1644') +
    shine(0, 180, 210, glow, 0.9 * wakes) +
    times(5, i =>
      disc(50 * Math.cos(time * 12.566 + i * 1.26), 180 + 50 * Math.sin(time * 12.566 + i * 1.26), 64, glow, 46, {
        opacity: 0.35 * wakes * (1 - 0.6 * sees),
      }),
    ) +
    (sees > 0
      ? `<g opacity="${sees.toFixed(2)}">${place(vision, { y: 182, scale: 0.6 + 0.5 * sees, turn: 3 * sway(time, 2) })}</g>`
      : '') +
    disc(0, 180, 150, 'none', undefined, { stroke: '#FFFFFF', strokeWidth: 6, opacity: 0.6 }) +
    line('M-96 110Q-70 70 -24 56', '#FFFFFF', 13, { opacity: 0.8 }) +
    hand(-1) +
    hand(1);
  return seen(scene, mix(1, 1.1, t), 0, mix(-10, 0, t)) + edges(0.55);
}

/**
 * In each entry the patterns under tells take separate sides of a scene, such as the place and
 * what goes on there, and unless names things the drawing doesn't have. For the dice it also lists
 * "dies" and "to die", because "die" is a verb as well. The satisfies check tests each entry but
 * keeps the exact keys in the type.
 */
export const taverns = {
  tavern: {
    tells: [
      /\b(?:tavern|inn|mead hall|medieval pub)\b/,
      /\b(?:drink\w*|toast\w*|cheer\w*|celebrat\w*|beer|ale|mead|party|adventurers|friends|laugh\w*|sit\w*|mugs?|heroes)\b/,
    ],
    unless:
      /\b(?:fight\w*|brawl|dragon|cat|dog|alone|stranger|hooded|sings?|bard plays|enters?|walks? in|empty|kiss\w*|murder)\b/,
    shows: `${FOLK} tavern inn mead hall medieval pub drink toast cheer celebrate beer ale party adventurer laugh sit mug dwarf elf orc bard viking rogue ranger barbarian paladin monk goblin hobbit table cozy cosy candle warm night together raise clink after adventure group fantasy beard`,
    draw: tavern,
  },
  dice: {
    tells: [/\b(?:dice|d ?20|die|nat(?:ural)? (?:20|1))\b/, /\b(?:roll\w*|lands?|natural|nat|throw\w*|d ?20|shows?)\b/],
    unless: /\b(?:dies|to die|dying|casino|poker|cat|dragon|hero|he will|card)\b/,
    shows: `${FOLK} dice die d20 roll land natural nat twenty one throw show table player dnd d&d rpg friend cheer celebrate group game dungeon slow motion everybody everyone hold breath number critical hit fail sided red blue green purple party groan lose win`,
    draw: dice,
  },
  necromancer: {
    tells: [
      /\b(?:necromancer|lich|sorcer\w+|witch|wizard|mage)\b/,
      /\b(?:skeletons?|dead|undead|zombies|graves?|bones)\b/,
      /\b(?:rais\w*|ris\w*|summon\w*|wak\w*|conjur\w*|call\w*|command\w*|come)\b/,
    ],
    unless: /\b(?:dragon|dog|cat|fight\w*|knight|army of knights|girl dies|kiss\w*|potion)\b/,
    shows: `${FOLK} necromancer lich sorcerer sorceress skeleton dead undead zombie grave graveyard cemetery bone raise rise summon wake conjure call command come out army green purple blue glow light magic hood cloak night moon ground earth from hand arm`,
    draw: necromancer,
  },
  crystalball: {
    tells: [
      /\b(?:crystal ball|fortune[- ]?teller|glass ball|magic ball|orb)\b/,
      /\b(?:witch|fortune|wizard|woman|lady|she|he|man|sees?|looks?|glow\w*|seer|oracle|gypsy|future)\b/,
    ],
    unless: /\b(?:breaks?|steals?|stone|cat|two|customer|client|throws?|floating|disciple|touch\w*)\b/,
    shows: `${FOLK} crystal glass magic ball orb fortune teller seer oracle see look into tell future glow light mist smoke appear candle dark tent hand move over vision eye dragon castle city tower skull death heart love table purple scarf shock surprised`,
    draw: crystalball,
  },
} satisfies Record<string, Tableau>;
