/*
 * Draws three scenes from a told sentence: a meal cooked outdoors, somebody laughing at a table,
 * and a dog digging something up. The table at the end holds, for each scene, the word patterns,
 * the words it can show and the function that draws it. That function reads the sentence again to
 * choose details, and turns time into a few progress values that the whole picture shares. Where a
 * scene has players, the names and looks asked for while drawing must be the ones listed in its
 * entry. With isLoop there is no story, only movement that goes round.
 */
import { clipTo, place } from '../../../assets/src/lib/svg';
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
} from './kit';
import { kitchen } from './kitchen';
import { isHer, type One, oneIn, TONES } from './pair';
import { cup } from './things';
import { visage } from './visage';
import { ANYBODY, WORN } from './words';

/** When everybody has come, and when somebody can't stop laughing. */

const palm = (time: number) =>
  fill('M-22 0Q-10 -220 20 -420H44Q20 -200 26 0Z', '#8A5A3E') +
  times(8, i =>
    place(fill('M0 0Q90 -70 210 10Q120 -16 0 22Z', i % 2 ? '#3E8A4E' : '#52A05A'), {
      x: 32,
      y: -420,
      turn: -170 + i * 46 + 4 * sway(time, 1, i / 8),
    }),
  );

/** The smoke says that it is ready. They have heard it, too. */
function bigPot(time: number, stage: Stage) {
  // Time runs the story here: the children arrive one after the other, the cook smiles after 0.76,
  // and the plates are filled after 0.86. The last child has arrived by 0.80, so nobody is still
  // running when the food comes.
  const { told, player, isLoop } = stage;
  const isEvening = /\b(?:evening|sunset|dusk|night)\b/.test(told);
  // Without one of these words no child is drawn, and the cook stays alone with the pot and the
  // smoke.
  const children = /\b(?:children|kids|grandchildren|boys|girls|family|everyone|everybody|neighbou?rs|people)\b/.test(
    told,
  );
  // Progress of child i on its way, each starting 0.08 after the one before: child 0 comes from
  // 0.16 to 0.56, child 3 from 0.40 to 0.80. In a loop they are all there from the start.
  const comes = (i: number) => (isLoop ? 1 : done(time, 0.16 + i * 0.08, 0.56 + i * 0.08));
  // Where the children stop, by number: even ones left of the pot, odd ones right of it. The sides
  // must agree with the parity tests for from, flip and the plate in child.
  const SPOTS = [-470, 390, -280, 580] as const;
  const plate = (x: number, y: number, full: boolean) =>
    place(
      disc(0, 0, 44, '#F4F6F8', 12, { stroke: '#5A9AC0', strokeWidth: 5 }) +
        (full ? disc(0, -6, 29, '#E88A3A', 11) : ''),
      { x, y },
    );
  // Gives the shadow, the figure and its plate as one string, so that scene can put two children
  // behind the pot and two in front.
  const child = (i: number) => {
    const own = comes(i);
    // Starts far out on the same side as the child's spot, so that nobody has to run through the
    // fire.
    const from = i % 2 ? 1100 : -1100;
    const x = mix(from, SPOTS[i]!, own);
    // Children 0 and 1 stand a little higher up, which means farther back, and scene draws them
    // before the pot. The other two stand lower and are drawn last.
    const y = i < 2 ? 388 : 410;
    // The plate is placed from this height as well. Child 0 is 400 high, so its plate is 96 to the
    // side of x and 200 above the feet, and it stays at the hands if the height changes.
    const high = [400, 360, 330, 390][i]!;
    // Nothing is drawn before the child sets out. The change from running to holding comes at
    // 0.98, just short of the spot, and the plate is carried empty until then.
    return own <= 0
      ? ''
      : disc(x, y + 2, 66, '#7A4A34', 10, { opacity: 0.4 }) +
          player(`child${i}`, {
            x,
            y,
            high,
            look: own < 0.98 ? 'runs' : 'holds',
            step: time * 11 + i / 4,
            flip: i % 2 === 1,
          }) +
          plate(x + (i % 2 ? -1 : 1) * high * 0.24, y - high * 0.5, own >= 0.98 && time > 0.86);
  };
  // Back to front: sky, palm, houses, washing, ground, the first two children, smoke, cook, pot,
  // flames, spoon, the last two children. The cook comes before the pot so that the pot hides the
  // lower part of the figure.
  const scene =
    sky(isEvening ? ['#5A3A7A', '#E8785A', '#FFC878'] : ['#5AB0DC', '#B0DCE8', '#FBEBC4'], -450, 180) +
    shine(-420, -120, 420, '#FFF0B8', 0.8) +
    place(palm(time), { x: -680, y: 230 }) +
    [
      [-560, 300, 230, '#E8A04A'],
      [-250, 250, 200, '#5AA0B0'],
      [60, 330, 240, '#E06A5A'],
      [390, 280, 220, '#F4D48A'],
      [710, 310, 240, '#7AB08A'],
    ]
      .map(
        ([x, w, h, tone]) =>
          rect(Number(x), 232 - Number(h), Number(w), Number(h), String(tone)) +
          rect(Number(x) - 10, 222 - Number(h), Number(w) + 20, 18, '#8A5A44') +
          rect(Number(x) + 40, 262 - Number(h), 54, 64, '#3E4A66', 4) +
          rect(Number(x) + Number(w) - 94, 130, 62, 104, '#5A3A34', 4),
      )
      .join('') +
    line('M-700 -20Q-300 50 60 -6T800 -10', '#5A4A4A', 4) +
    times(9, i =>
      place(fill('M-26 0H26L20 66H-20Z', ['#F4F0E8', '#E8584A', '#F0B83A', '#3E7EA8'][i % 4]!), {
        x: -640 + i * 160,
        y: 16 - 14 * Math.sin(i),
        turn: 6 * sway(time, 1, i / 7),
      }),
    ) +
    rect(-1300, 228, 2600, 1100, isEvening ? '#B87A50' : '#DCA86E') +
    many(40, 5, ({ between }) =>
      disc(between(-900, 900), between(250, 450), between(10, 50), '#B88450', 6, { opacity: 0.4 }),
    ) +
    (children ? child(0) + child(1) : '') +
    // Smoke that everybody can smell.
    many(22, 7, ({ next, between }, i) => {
      // A puff's way up, from 0 to 1, twice in the whole time. The opacity is 0 at both ends, so
      // the jump from the top back into the pot isn't seen; halfway it is 0.36 * 1 * 0.5 = 0.18.
      // This needs next to give a puff the same number in every frame.
      const own = (next() + time * 2) % 1;
      return disc(
        70 + 170 * own ** 1.4 + 26 * Math.sin(own * 8 + i),
        110 - 560 * own,
        34 + 96 * own,
        '#F4F0EC',
        between(28, 36) + 84 * own,
        {
          opacity: 0.36 * Math.min(1, own * 6) * (1 - own),
        },
      );
    }) +
    disc(40, 400, 250, '#5A3A2A', 26, { opacity: 0.5 }) +
    times(5, i => line(`M${-110 + i * 62} 404L${-60 + i * 40} 350`, '#6A4028', 26)) +
    player('cook', {
      x: -128,
      y: 384,
      high: 540,
      look: !isLoop && time > 0.76 ? 'smiles' : 'stirs',
      turn: 1.6 * sway(time, 3),
    }) +
    // It is as large as a child.
    fill('M-130 160H210Q232 330 150 356H-70Q-152 330 -130 160Z', '#3E424E') +
    fill('M120 160H210Q232 330 150 356H90Q160 280 120 160Z', '#000000', { opacity: 0.25 }) +
    line('M-134 206q-40 0 -34 44M214 206q40 0 34 44', '#2A2C36', 15) +
    disc(40, 160, 182, '#5A5E6C', 34) +
    disc(40, 164, 160, '#D8682E', 26) +
    times(9, i =>
      disc(-80 + ((i * 61) % 240), 164 + ((i * 7) % 18) - 9, 15, ['#F4C84A', '#6AA84A', '#C8402E'][i % 3]!, 9),
    ) +
    times(8, i => {
      // Height of a flame, 40 to 100 as sway goes from -1 to 1. The shift of 0.31 keeps neighbours
      // from rising together. A flame is 46 wide and the step is 32, so they overlap into one
      // fire.
      const lick = 70 + 30 * sway(time, 7, i * 0.31);
      return fill(
        `M${-86 + i * 32} 394Q${-84 + i * 32} ${394 - lick * 0.6} ${-64 + i * 32} ${394 - lick}Q${-44 + i * 32} ${394 - lick * 0.5} ${-40 + i * 32} 394Z`,
        i % 2 ? '#FFC24A' : '#F2742E',
      );
    }) +
    place(line('M0 0L-86 -210', '#A8683A', 17), { x: 10 + 40 * sway(time, 3), y: 160 }) +
    (children ? child(2) + child(3) : '');
  // The slow move closer belongs to the story only. In a loop the size stays at 1.02, as a growing
  // picture would jump back at each new round.
  return seen(scene, isLoop ? 1.02 : mix(1.02, 1.1, time), 0, 10) + edges(0.4);
}

/** So hard that the table has to help. */
function laughs(time: number, stage: Stage) {
  const { told, isLoop } = stage;
  // A word for a woman wins over those for a man, so "she laughs at his joke" keeps a woman even
  // though "his" is there.
  const isMan = !isHer(told) && /\b(?:man|he|his|grandpa|grandfather|dad|father|boy|guy)\b/.test(told);
  const isOld = /\b(?:old|elderly|grand\w+|granny|nana?|nonna|abuela|oma)\b/.test(told);
  const usual = oneIn(told);
  // Keeps the skin and whatever else oneIn found, and overrides the rest. Old people get grey hair
  // that is never long; an old woman has a bun drawn behind the head instead.
  const one: One = { ...usual, isMan, hair: isOld ? '#D4D4DC' : usual.hair, isLong: usual.isLong && !isOld };
  // Takes the word right before the first garment, so "a red shirt" looks up "red" in TONES. A
  // word that has no tone there, such as "old", falls through to the plain blue or violet.
  const coat =
    TONES[/\b(\w+) (?:dress|shirt|blouse|jumper|sweater|cardigan)/.exec(told)?.[1] ?? ''] ??
    (isMan ? '#4A7A9A' : '#7A5AA0');
  // How far the laugh has grown. It opens the mouth, closes the eyes and scales the shaking, and
  // it holds back the beating until 0.8 and the tears until 0.9.
  const grows = isLoop ? 1 : done(time, 0.02, 0.22);
  const shake = grows * sway(time, 14);
  // How far the body is bent over the table, from 0 to 1. In the story it goes down by 0.46, is up
  // again by 0.70 and goes down for good from 0.80. At 0.75 the sum is 1 * (1 - 1) + 0 = 0. The
  // second bow starts only after the first has ended, so the two never add up to more than 1.
  const bows = isLoop
    ? 0.5 + 0.5 * sway(time, 1)
    : done(time, 0.34, 0.46) * (1 - done(time, 0.58, 0.7)) + done(time, 0.8, 0.9);
  // One hand holds on, and the other one beats the table.
  const beat = grows > 0.8 ? Math.max(0, sway(time, 5)) : 0;
  // Either 0 or 1, so that the blow is sudden. It takes a raised hand and a round that is past
  // 0.4: at time 0.29 the round is at 1.45 % 1 = 0.45. Cup, plate, the strokes round the fist and
  // the jolt of the picture all hang on this one value.
  const hit = beat > 0 && (time * 5) % 1 > 0.4 ? 1 : 0;
  // The cup jumps by the full 13, the heavier plate by 0.7 of it, and the whole picture by 0.4,
  // which is 5.2.
  const jump = 13 * hit;
  // The shaking counts without its sign, so the body only sinks from its place and never lifts
  // off. The sleeves start from body.y too; without that the arms would come away from the
  // shoulders.
  const body = { x: 0, y: 26 * bows + 5 * Math.abs(shake) };
  const fist = (x: number, y: number) =>
    disc(x, y, 44, one.skin, 34) +
    line(`M${x - 22} ${y - 14}v22M${x - 4} ${y - 18}v24M${x + 14} ${y - 16}v24`, '#7A4A40', 4, { opacity: 0.35 });
  // The left hand stays down at 262 and the right one rises with the beat, to 152 at its highest.
  // Sleeve and fist both use these heights, so they stay together.
  const [ly, ry] = [262, 262 - 110 * beat];
  // The table is drawn over the body, which reaches down to 700 and would otherwise show in front
  // of it. Arms and fists come after the table so that they lie on top.
  const scene =
    kitchen(told) +
    place(
      fill('M-210 700Q-226 150 -128 100Q-90 84 -50 80H50Q90 84 128 100Q226 150 210 700Z', coat) +
        (isMan
          ? ''
          : times(8, i =>
              disc(-130 + (i % 4) * 88, 150 + Math.floor(i / 4) * 64, 12, '#F4D8E4', 12, { opacity: 0.6 }),
            )) +
        fill('M-50 82Q0 132 50 82L40 70H-40Z', one.skin) +
        place(
          (isOld && !isMan ? disc(0, -206, 56, one.hair) + disc(0, -206, 56, '#000000', 56, { opacity: 0.07 }) : '') +
            visage(one, {
              lids: mix(0.9, 0.02, grows),
              grin: mix(0.5, 1.25, grows),
              smile: 1,
              brow: -0.5,
              isOld,
              down: 0.3 * bows,
            }) +
            (isOld && /\bglasses\b/.test(told)
              ? line(
                  'M-92 2a40 34 0 1 0 80 0a40 34 0 1 0 -80 0M12 2a40 34 0 1 0 80 0a40 34 0 1 0 -80 0M-12 0h24',
                  '#5A4A5A',
                  6,
                )
              : '') +
            (grows > 0.9
              ? times(4, i => {
                  // Four tears a quarter of a round apart, so that one is on its way at any
                  // moment. Each hops up a little before it falls: y is 14 at the start, about 11
                  // at 0.15 and 104 at the end, where the opacity has reached 0 and the new start
                  // isn't noticed.
                  const own = (time * 4 + i / 4) % 1;
                  const side = i % 2 ? 1 : -1;
                  return place(fill('M0 -13Q10 2 8 8Q0 15 -8 8Q-10 2 0 -13Z', '#8AD4F8', { opacity: 1 - own * own }), {
                    x: side * (84 + 60 * own),
                    y: 14 + 130 * own * own - 40 * own,
                  });
                })
              : ''),
          { y: -100 + 40 * bows, turn: 9 * shake * 0.5 + 13 * bows * (Math.floor(time * 2) % 2 ? 1 : -1), scale: 0.98 },
        ),
      body,
    ) +
    rect(-1300, 232, 2600, 900, '#9A5E3A') +
    rect(-1300, 232, 2600, 86, '#C8845A') +
    rect(-1300, 232, 2600, 9, '#E8A87A') +
    times(9, i => line(`M${-1000 + i * 260} 322V900`, '#84502E', 8)) +
    place(cup('tea'), { x: -420, y: 286 - jump, turn: 4 * hit, scale: 0.86 }) +
    place(
      disc(0, 0, 120, '#F4F0E8', 16) +
        times(5, i => disc(-56 + i * 28, -10 - (i % 2) * 12, 26, '#D8A05A', 15, { stroke: '#A8703A', strokeWidth: 4 })),
      { x: 430, y: 292 - jump * 0.7 },
    ) +
    line(`M-170 ${150 + body.y}Q-290 ${230 + body.y} -236 ${ly}`, coat, 74) +
    fist(-226, ly + 4) +
    line(`M170 ${150 + body.y}Q300 ${mix(240, 130, beat)} 238 ${ry}`, coat, 74) +
    fist(226, ry + 4) +
    (hit
      ? times(5, i =>
          line(
            `M${226 + Math.cos(Math.PI + i * 0.78) * 66} ${278 + Math.sin(Math.PI + i * 0.78) * 40}l${Math.cos(Math.PI + i * 0.78) * 40} ${Math.sin(Math.PI + i * 0.78) * 26}`,
            '#FFF0C0',
            8,
          ),
        )
      : '');
  // The jolt moves the picture but not the edges, which are added outside of place, so the frame
  // stays still while the room shakes.
  return place(seen(scene, isLoop ? 1.06 : mix(1.02, 1.16, time), 0, 0), { y: jump * 0.4 }) + edges(0.42);
}

/** What is below it isn't seen yet. */
const GROUND = clipTo('M-900 -900H900V392H-900Z');

/** He knew it all the time. */
function digs(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  // Autumn is the usual season, and only the name of another one or snow turns it off. It decides
  // the sky, the colour of the tree and whether leaves are drawn.
  const isAutumn = !/\b(?:summer|spring|winter|snow)\b/.test(told);
  // The order matters when several words are there: "a hand in a box" gives the hand, as that is
  // tested before the chest. With none of them it is a bone.
  const find = /\b(?:hand|body|corpse|arm|finger|dead|murder\w*)\b/.test(told)
    ? 'hand'
    : /\b(?:treasure|chest|gold|coins?|box)\b/.test(told)
      ? 'chest'
      : 'bone';
  // The clock for the story. In a loop it swings between 0.3 and 0.7 and so stays under the 0.72
  // of isFound: the dog goes on digging and nothing is found. Flying earth, leaves and the dog's
  // shaking use the real time, so they don't run backwards with it.
  const t = isLoop ? 0.5 + 0.2 * sway(time) : time;
  // Size of the hole, from nothing to full. Both the dark opening and the lip of earth before it
  // are scaled by this, so they grow as one.
  const deep = done(t, 0.16, 0.66);
  // How far the thing has risen, from y 480 to 312. It starts at 0.46, while the hole is still
  // growing, and GROUND cuts off whatever is below 392.
  const out = done(t, 0.46, 0.76);
  // Turns true shortly before the thing is all the way out at 0.76. At that moment the dog sits,
  // the owner gasps, the lead goes and the earth stops flying, so these must share the one test.
  const isFound = t > 0.72;
  // Drawn round its own origin, since place moves and tilts it later. The hand has a sleeve that
  // goes down to 100; at the final height most of it shows and the end stays hidden in the ground.
  const thing =
    find === 'hand'
      ? fill(
          'M-34 90L-30 0Q-46 -30 -42 -62Q-30 -70 -24 -40L-18 -90Q-8 -104 2 -90L2 -44L12 -94Q24 -104 32 -88L22 -36L36 -72Q50 -78 52 -60L36 0L34 90Z',
          '#B8C0B8',
        ) +
        line('M-18 -40L-14 -6M4 -40V-6M22 -34L18 -6', '#7E8A88', 4) +
        rect(-40, 40, 80, 60, '#3A4A6A', 8)
      : find === 'chest'
        ? fill('M-80 60V-30Q-76 -70 0 -74Q76 -70 80 -30V60Z', '#8A5430') +
          rect(-84, -30, 168, 14, '#E0B050') +
          rect(-16, -40, 32, 40, '#F4D070', 4) +
          shine(0, -40, 170, '#FFE08A', 0.7 * out)
        : place(
            line('M-50 0H50', '#F4EEDC', 26) +
              disc(-58, -14, 19, '#F4EEDC') +
              disc(-58, 14, 19, '#F4EEDC') +
              disc(58, -14, 19, '#F4EEDC') +
              disc(58, 14, 19, '#F4EEDC'),
            { turn: -60 },
          );
  // The thing goes between the dark opening and the front lip, which makes it come out of the hole
  // instead of lying on it. The dog is drawn after the flying earth, and the leaves go over
  // everybody.
  const scene =
    sky(isAutumn ? ['#7AA8C8', '#C8D4CC', '#F8E4B8'] : ['#5AB0DC', '#B8E0EC', '#F4F8E8'], -450, 160) +
    times(
      6,
      i =>
        rect(-900 + i * 310, -190 - ((i * 53) % 90), 290, 460, ['#C87A5A', '#E0C08A', '#8AA0A8', '#D8A07A'][i % 4]!) +
        rect(-890 + i * 310, 40, 270, 34, ['#3E6A5E', '#A8443E', '#3A5A84'][i % 3]!) +
        rect(-870 + i * 310, 84, 140, 120, '#FFE4A8', 4) +
        rect(-710 + i * 310, 84, 74, 170, '#5A3A34', 4) +
        times(3, j => rect(-866 + i * 310 + j * 84, -120, 54, 84, '#5E7A8C', 4)),
    ) +
    place(
      fill('M-24 0Q-12 -180 -20 -300H20Q14 -180 26 0Z', '#6A4A3A') +
        times(13, i =>
          disc(
            -150 + ((i * 83) % 300),
            -300 - ((i * 47) % 150),
            76,
            isAutumn ? ['#E8842E', '#D8582E', '#F0B03A'][i % 3]! : ['#5A9A4E', '#6EB05E'][i % 2]!,
            62,
          ),
        ),
      { x: -560, y: 290 },
    ) +
    rect(-1300, 250, 2600, 1100, '#B8AC9C') +
    // The flower bed.
    fill('M-120 300Q260 250 700 300L760 430Q260 470 -190 430Z', '#6A4630') +
    times(11, i => {
      const x = -80 + i * 76;
      // Keeps the flowers off the place where the hole will be, even before the digging starts.
      // The ones at 148 and 224 are left out; the one at 300 is exactly 90 away and stays.
      return Math.abs(x - 210) < 90
        ? ''
        : place(
            line('M0 0V-70', '#4A8A4A', 8) +
              times(5, j =>
                place(disc(0, -16, 12, ['#E8586A', '#F4C23A', '#F8F4EE', '#A86AC8'][i % 4]!, 16), {
                  y: -76,
                  turn: j * 72,
                }),
              ) +
              disc(0, -76, 9, '#F8D860'),
            { x, y: 322 + (i % 2) * 26 },
          );
    }) +
    disc(210, 374, 110 * deep, '#3A2418', 34 * deep) +
    (out > 0 ? `<g clip-path="${GROUND}">${place(thing, { x: 210, y: mix(480, 312, out), turn: 6 })}</g>` : '') +
    fill(
      `M${210 - 118 * deep} 378Q210 ${378 + 40 * deep} ${210 + 118 * deep} 378Q210 ${378 + 70 * deep} ${210 - 118 * deep} 378Z`,
      '#7E563C',
    ) +
    disc(-330, 414, 84, '#6A6058', 12, { opacity: 0.5 }) +
    player('owner', { x: -330, y: 410, high: 520, look: isFound ? 'gasps' : t > 0.4 ? 'looks' : 'stands' }) +
    (isFound ? '' : line(`M-262 150Q-110 330 0 300`, '#C8343E', 7)) +
    disc(60, 424, 96, '#4A2E20', 12, { opacity: 0.5 }) +
    (t > 0.14 && !isFound
      ? many(34, 6, ({ between, next }) => {
          const own = (next() + time * 7) % 1;
          // A clod flies to the left in an arc: the sine is 0 at both ends, so it starts and lands
          // at 380, and it is highest halfway, 140 to 330 above that.
          return disc(
            150 - between(120, 420) * own,
            380 - between(140, 330) * Math.sin(own * Math.PI),
            between(5, 15),
            '#6A4630',
          );
        })
      : '') +
    player('dog', {
      x: 50,
      y: 420,
      high: 560,
      look: isFound ? 'sits' : t > 0.12 ? 'digs' : 'stands',
      turn: t > 0.14 && !isFound ? 3 * sway(time, 13) : 0,
    }) +
    (isAutumn
      ? many(46, 8, ({ between, next, pick }, i) => {
          // Even leaves lie on the ground and odd ones fall. This has to hang on i alone: a lying
          // leaf asks between for one more number, and a leaf that changed its kind would change
          // the numbers drawn after it.
          const isLying = i % 2 === 0;
          const own = (next() + time) % 1;
          // For a lying leaf, own has no part in x, y or turn, so it keeps still. A falling one
          // goes from -470 to 430 and turns round once on the way.
          return place(fill('M0 -17Q17 -9 11 8L0 19L-11 8Q-17 -9 0 -17Z', pick(['#D8502E', '#F08A2E', '#E8B03A'])), {
            x: between(-850, 850) + (isLying ? 0 : 60 * Math.sin(own * 9 + i)),
            y: isLying ? between(270, 448) : -470 + 900 * own,
            turn: i * 50 + (isLying ? 0 : 360 * own),
          });
        })
      : '');
  // Moves closer to the find from 0.6 on, before it is fully out, and is done by 0.94. Size and
  // both shifts follow this one value, so they start and end together.
  const near = isLoop ? 0 : done(time, 0.6, 0.94);
  return seen(scene, mix(1, 1.3, near), mix(0, 40, near), mix(0, 90, near)) + edges(0.42);
}

/**
 * Words that all three scenes have in common. It ends without a blank, so each shows has to put
 * one after it, or two words would grow into one.
 */
const FOOD = `${ANYBODY} ${WORN} nan gran grandma grandmother granny nana nonna mother mum mom aunt village town street old`;

/**
 * With satisfies, each entry is checked as a Tableau while the keys keep their exact names. Only
 * bigpot and digsup list players; the laughing person is drawn in laughs itself.
 */
export const feasts = {
  bigpot: {
    tells: [
      /\b(?:cook\w*|pot|stew\w*|barbecue|grill\w*|cauldron of (?:rice|stew|soup))\b/,
      /\b(?:outside|outdoors?|yard|courtyard|village|street|beach|open fire|africa\w*|dakar|lagos|senegal|nigeria|big pot|huge pot)\b/,
      /\b(?:children|kids|grandchildren|family|everyone|everybody|neighbou?rs|plates|smoke)\b/,
    ],
    unless:
      /\b(?:witch|dragon|burns? down|kitchen|explo\w*|soldiers?|army|steals?|dog|cat|tastes?|restaurant|potion)\b/,
    shows: `${FOOD} cook pot stew barbecue grill rice soup outside outdoors yard courtyard fire open smoke go rise up child children kid grandchild grandchildren family everyone everybody neighbour run come plate bowl eat hungry big huge dakar lagos senegal nigeria africa stir wait line sun evening wood thieboudienne jollof food lunch dinner`,
    // Lists all four children whether or not the sentence has any; bigPot decides if it asks for
    // them. The names child0 to child3 follow the order of the kinds, and that number also picks
    // the clothes, the spot and the height.
    players: (told): Record<string, Player> => {
      const isDark = /\b(?:dakar|senegal\w*|africa\w*|lagos|nigeria\w*|ghana\w*|kenya\w*|mali)\b/.test(told);
      // Builds one description with the right article: "old woman" starts with a vowel and gives
      // "an old woman in a yellow headscarf and a blue dress", while "boy" gives "a boy in a red
      // shirt".
      const who = (kind: string, rest: string) =>
        `${/^[aeiou]/.test(kind) ? 'an' : 'a'} ${kind}${isDark ? ' with dark skin and black hair' : ''} ${rest}`;
      // The cook is an old man only when a word for a man is there and isHer finds no woman; in
      // any other case it is an old woman.
      return {
        cook: {
          told:
            isHer(told) || !/\b(?:grandpa|grandfather|dad|father|man)\b/.test(told)
              ? who('old woman', 'in a yellow headscarf and a blue dress')
              : who('old man', 'in a white shirt and an apron'),
          size: 0.62,
          looks: { stirs: { pose: 'work', feel: 'calm' }, smiles: { pose: 'work', feel: 'smile' } },
        },
        ...Object.fromEntries(
          ['boy', 'girl', 'girl', 'boy'].map((kind, i): [string, Player] => [
            `child${i}`,
            {
              told: who(kind, ['in a red shirt', 'in a yellow dress', 'in a green dress', 'in an orange shirt'][i]!),
              size: 0.46,
              looks: { runs: { pose: 'run', feel: 'laugh', count: 6 }, holds: { pose: 'offer', feel: 'smile' } },
            },
          ]),
        ),
      };
    },
    draw: bigPot,
  },
  laughfit: {
    tells: [
      /\blaugh\w*\b/,
      /\b(?:so hard|so much|can['’]?t (?:stop|breathe)|cannot stop|tears|hold(?:s|ing)? on|table|hysteric\w*|uncontrollabl\w*|loud(?:ly)?|cr(?:y|ies|ying))\b/,
    ],
    unless:
      /\b(?:two|friends?|they|umbrella|villain|evil|lord|witch|robot|cat|dog|ship|everyone|everybody|crowd|clown|joker|kids|children|stage|rain|horse|monster|people laugh|sisters|falls?|school|canteen|roof)\b/,
    shows: `${FOOD} laugh hard much stop breathe breath tear hold on kitchen table hysterical loud cry happy joy bang hit fall chair tea glasses close eye home grandpa grandfather dad father joke`,
    draw: laughs,
  },
  digsup: {
    tells: [
      /\b(?:dog|puppy|hound|basset|beagle|terrier|retriever|labrador|dachshund)\b/,
      /\b(?:dig\w*|dug|(?:finds?|found) (?:an?|the) (?:\w+ )?(?:bone|hand|treasure|body))\b/,
    ],
    unless: /\b(?:two dogs|tunnel|escape\w*|beach|desert|snow|grave\w*|skeleton|moon|cat|dinosaur|robot)\b/,
    shows: `${FOOD} dog puppy hound basset beagle terrier retriever labrador dachshund dig up find flower rose bed garden yard dirt earth ground soil hand arm finger body corpse murder bone treasure chest gold coin box stick out see look gasp shock scream walk leash lead main small fall autumn leaf leaves everywhere fifty fifties sixty gore gory blood start hole park discover owner`,
    // The owner is a woman unless the words clearly give a man. The dog digs with the gait for
    // grazing, head down, and digs adds the quick shaking through turn.
    players: told => ({
      owner: {
        told:
          !isHer(told) && /\b(?:man|guy|he|boy|grandpa)\b/.test(told)
            ? 'a man with brown hair in a green jacket'
            : `a woman with ${/\bgr[ae]y|\bold\b|\bfifties|\bsixties/.test(told) ? 'short grey' : 'brown'} hair in a blue coat`,
        size: 0.6,
        looks: {
          stands: { pose: 'stand', feel: 'smile' },
          looks: { pose: 'ponder', feel: 'thinking' },
          gasps: { pose: 'recoil', feel: 'fear' },
        },
      },
      dog: {
        told: 'a brown dog',
        size: 0.6,
        looks: { stands: { gait: 'stand' }, digs: { gait: 'graze' }, sits: { gait: 'sit' } },
      },
    }),
    draw: digs,
  },
} satisfies Record<string, Tableau>;
