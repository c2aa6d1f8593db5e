/*
 * Draws five animated scenes as strings of SVG, where a call gives the picture for one moment. An
 * entry of the exported table pairs the words that belong to a scene with the function that draws
 * it. That function searches `told` with lower-case patterns to choose people, colours and props,
 * then turns `time` into progress values for the single actions. Shapes are joined from back to
 * front, so a later string covers an earlier one and the order of the pluses matters. Nothing is
 * kept from one call to the next, so the same time and stage can be drawn again in any order.
 */
import { group, place } from '../../../assets/src/lib/svg';
import { table } from '../../kit/table';
import type { Stage, Tableau } from './kit';
import { disc, done, edges, fill, line, many, mix, rect, seen, shine, sky, sway, times, turned } from './kit';
import { arm, backOf, facing, isHer, type One, oneIn, pairIn, profile } from './pair';

/** Days that turn out otherwise: what is behind a door, in a mirror, over a queue of cars, and all over a classroom. */

const flame = (time: number, i: number) =>
  shine(0, -20, 170, '#FFA03A', 0.75 + 0.1 * sway(time, 7, i / 3)) +
  place(fill('M0 10Q-24 -14 0 -66Q24 -14 0 10Z', '#FF8A2A') + fill('M0 8Q-11 -8 0 -38Q11 -8 0 8Z', '#FFF0A8'), {
    turn: 5 * sway(time, 5, i / 4),
    scale: 1 + 0.08 * sway(time, 9, i / 5),
  });

/** Each fills a door that is 400 wide and 760 high, and goes on behind it. */
const BEHIND: readonly (readonly [RegExp, string, (time: number) => string])[] = [
  [
    /\b(?:space|galaxy|stars|universe|cosmos|planets?)\b/,
    '#9A8AFF',
    time =>
      sky(['#0A0828', '#3A1E6A', '#8A3E8A'], -400, 400) +
      many(70, 5, ({ between }, i) =>
        disc(between(-220, 220), between(-390, 390), between(2, 6), '#FFFFFF', undefined, {
          opacity: 0.6 + 0.4 * sway(time, 2, i / 7),
        }),
      ) +
      disc(50, -90, 92, '#F0A85A') +
      line('M-90 -50Q50 -30 190 -140', '#FFE4B0', 14),
  ],
  [
    /\b(?:sea|ocean|beach|underwater|island)\b/,
    '#8AE0FF',
    time =>
      sky(['#4AA8E0', '#BCE8F4'], -400, 0) +
      disc(70, -230, 56, '#FFF4C0') +
      rect(-300, -20, 600, 500, '#2A8AB8') +
      times(7, i =>
        line(`M${-220 + 20 * sway(time, 1, i / 5)} ${10 + i * 34}h${120 + i * 44}`, '#BCF0FF', 6, { opacity: 0.6 }),
      ) +
      fill('M-300 250Q0 190 300 240V500H-300Z', '#F0D49A'),
  ],
  [
    /\b(?:snow\w*|winter|narnia|ice|icy)\b/,
    '#CFE8FF',
    time =>
      sky(['#3A5A94', '#A8C4E8'], -400, 200) +
      times(7, i =>
        place(
          times(3, k =>
            fill(`M0 ${-300 + k * 70}L${60 + k * 22} ${-170 + k * 80}H${-60 - k * 22}Z`, i % 2 ? '#3E6484' : '#54809C'),
          ),
          { x: -230 + i * 76, y: 150 + (i % 3) * 30 },
        ),
      ) +
      fill('M-300 170Q0 110 300 180V500H-300Z', '#EEF5FF') +
      line('M0 60V190', '#2A3048', 9) +
      disc(0, 46, 17, '#FFE08A') +
      shine(0, 46, 160, '#FFD070', 0.8) +
      many(50, 3, ({ between, next }) =>
        disc(between(-210, 210), -400 + 800 * ((next() + time * 2) % 1), between(3, 7), '#FFFFFF'),
      ),
  ],
  [
    /\b(?:jungle|forest|woods?|garden|meadow)\b/,
    '#C8FF9A',
    time =>
      sky(['#BCE89A', '#5EA86A'], -400, 300) +
      times(6, i => rect(-220 + i * 84, -400, 30, 700, i % 2 ? '#4A5A3A' : '#3A4A34')) +
      times(22, i =>
        place(fill('M0 0Q-60 -90 0 -190Q60 -90 0 0Z', ['#2E7A4A', '#4A9A4E', '#1E5E44'][i % 3]!), {
          x: -240 + (i % 11) * 48,
          y: i < 11 ? 390 : -260,
          turn: (i < 11 ? 0 : 180) + 24 * Math.sin(i * 2) + 3 * sway(time, 1, i / 5),
        }),
      ),
  ],
  [
    /\b(?:kingdom|castle|fantasy|another world|other world|magic\w*|portal|wonderland|fairy\w*)\b/,
    '#FFD8F0',
    time =>
      sky(['#6A5AC8', '#F08AB0', '#FFDC9A'], -400, 200) +
      disc(-90, -230, 44, '#FFF4D0') +
      times(5, i =>
        place(
          rect(-24, -150 - (i % 3) * 60, 48, 400, '#E4D4F0') +
            fill(`M-34 ${-148 - (i % 3) * 60}L0 ${-240 - (i % 3) * 60}L34 ${-148 - (i % 3) * 60}Z`, '#C84A7A') +
            rect(-8, -110, 16, 28, '#6A4A8A', 8),
          {
            x: -96 + i * 50,
            y: 80,
          },
        ),
      ) +
      fill('M-300 130Q-60 60 300 150V500H-300Z', '#5EA878') +
      fill('M-30 110Q60 170 -10 230Q-90 300 -60 420H110Q60 300 70 240Q90 160 -6 110Z', '#F4DCA0') +
      times(9, i => disc(-170 + i * 42, 100 - 200 * ((time + i / 9) % 1), 5, '#FFFFFF')),
  ],
  [
    /./,
    '#FFB05A',
    time =>
      rect(-300, -500, 600, 1000, '#120E18') +
      // Its ceiling goes down with its steps, into the dark.
      [-1, 1]
        .map(
          side =>
            fill(`M${side * 210} -400L${side * 62} 20V262L${side * 210} 400Z`, '#5A4E5E') +
            times(8, i => line(`M${side * 210} ${-400 + i * 100}L${side * 62} ${20 + i * 30}`, '#3A3242', 6)) +
            line(`M${side * 166} -276V356M${side * 122} -150V316M${side * 88} -54V284`, '#3A3242', 5),
        )
        .join('') +
      fill('M-210 -400H210L62 20Q0 -10 -62 20Z', '#3E3444') +
      times(4, i => line(`M${-180 + i * 34} ${-316 + i * 96}H${180 - i * 34}`, '#2A2230', 9)) +
      shine(0, 150, 130, '#FF9A3A', 0.5 + 0.08 * sway(time, 5)) +
      times(7, i => {
        // `next` of one step equals `own` of the following one, so the steps meet without gaps.
        // The power of 1.3 makes near steps deeper than far ones: step 0 runs from 0 to about
        // 0.08, and step 6 from about 0.82 to 1.
        const [own, next] = [(i / 7) ** 1.3, ((i + 1) / 7) ** 1.3];
        // Top and bottom edge of the tread. The first is about 12 high and the last about 28. The
        // lowest edge, 392, lies past the door's own 380, so the clip in `portal` cuts it and no
        // gap shows at the sill.
        const [y, low] = [mix(236, 392, own), mix(236, 392, next)];
        // Half widths at those two edges, used with both signs so that the stairs stay centred.
        // They end at 206, just wider than the opening's half width of 200.
        const [far, near] = [mix(58, 206, own), mix(58, 206, next)];
        // Of steps that go down one sees where each ends, and nothing of its front.
        return (
          fill(`M${-far} ${y}H${far}L${near} ${low}H${-near}Z`, ['#8E7E84', '#7C6E78'][i % 2]!, {
            opacity: 0.4 + 0.6 * own,
          }) + line(`M${-far} ${y}H${far}`, '#1A141E', 4 + 9 * own)
        );
      }) +
      [
        [-158, -90, 1],
        [158, -90, 1],
        [-92, 70, 0.5],
        [92, 70, 0.5],
      ]
        .map(([x, y, size], i) =>
          place(line('M0 0V64', '#6A4228', 15) + rect(-17, -4, 34, 18, '#2A2230', 3) + flame(time, i), {
            x: x!,
            y: y!,
            scale: size!,
          }),
        )
        .join(''),
  ],
];

/** He only wanted some milk. */
function portal(time: number, stage: Stage) {
  // The order of events is reach, open, flinch. Words pick the door, the room and the world behind
  // it separately, so a wardrobe can hold the sea and a fridge can hold a staircase.
  const { told } = stage;
  const one = oneIn(told);
  // A loop holds the single actions at 0.8, when the door is open and the flinch is over. The
  // swaying, the flames and the world behind still run on plain `time`, so the picture goes on
  // moving.
  const t = stage.isLoop ? 0.8 : time;
  // Fridge is asked before wardrobe wherever both matter, so a text with both words gets a fridge.
  // It also decides the room further down, while `isWardrobe` changes nothing but the colours of
  // the door.
  const isFridge = /\b(?:fridge|refrigerator|freezer)\b/.test(told);
  const isWardrobe = /\b(?:wardrobe|closet|cupboard)\b/.test(told);
  // The first row that matches wins, so the order of BEHIND is a ranking: a castle in the snow
  // gets the snow. The last pattern takes any character and has to stay last. It serves dungeons,
  // stairs, tunnels and caves, and it is why the `!` holds for a text that is not empty.
  const [, glow, world] = BEHIND.find(([word]) => word.test(told))!;
  // The door starts at 0.14, just after the hand has arrived at 0.12. Moving one of these windows
  // means moving the other, or the door opens untouched.
  const opens = done(t, 0.14, 0.5);
  const reaches = done(t, 0, 0.12);
  // Starts before the door has finished at 0.5, so the flinch overlaps the last of the swing.
  const startle = done(t, 0.44, 0.56);
  // `body` is the front of the door. `shade` is its back, its panel lines and the frame around the
  // opening, so the two need to be told apart.
  const [body, shade] = isFridge
    ? ['#E4ECF0', '#A8B8C4']
    : isWardrobe
      ? ['#8A5636', '#5E3824']
      : ['#C8DCD0', '#8AA89A'];
  // A door that turns on its hinge, on the right, gets narrower and then wider.
  const turn = Math.cos(opens * 2.2);
  // The free edge of the leaf, with the hinge fixed at 200. At `opens` 0 the cosine is 1 and the
  // edge is at -200, so the door covers the opening. It is edge-on at about 0.71, and at 1 the
  // cosine is about -0.59 and the edge stands at about 435, outside the frame.
  const edge = 200 - 400 * turn;
  // Makes the free edge taller than the hinge side, as if it swung towards the viewer. It is 0
  // when shut, 60 at its most when the door is edge-on, and about 49 when fully open.
  const slant = 60 * Math.sin(opens * 2.2);
  // The sign of `turn` tells which side is seen. Details of the front are drawn just above 0.1,
  // because their widths are multiplied by `turn` and would shrink to nothing and then go
  // negative. Past that, a fridge shows the shelves inside its door and other doors stay plain.
  // Positions are mixed between `edge` and 200, so the details travel with the leaf.
  const leaf =
    fill(`M200 -380L${edge} ${-380 - slant}V${380 + slant}L200 380Z`, turn > 0 ? body : shade) +
    (turn > 0.1
      ? isFridge
        ? line(`M200 -130L${edge} ${-130 - slant * 0.35}`, shade, 8) +
          line(`M${mix(edge, 200, 0.1)} -90V90M${mix(edge, 200, 0.1)} -300V-180`, '#7A8C9A', 16) +
          rect(mix(edge, 200, 0.45), 0, 90 * turn, 110, '#FFE08A') +
          rect(mix(edge, 200, 0.6), -300, 70 * turn, 70, '#F08A8A')
        : line(
            `M${mix(edge, 200, 0.14)} -320V-40H${mix(edge, 200, 0.86)}V-320ZM${mix(edge, 200, 0.14)} 30V320H${mix(edge, 200, 0.86)}V30Z`,
            shade,
            9,
          ) + disc(mix(edge, 200, 0.08), 0, 15, '#F0C860')
      : isFridge
        ? times(
            3,
            i =>
              fill(
                `M200 ${-200 + i * 200}L${edge} ${-220 + i * 210}V${-150 + i * 210}L200 ${-150 + i * 200}Z`,
                '#C8D4DC',
              ) +
              times(2, k =>
                rect(
                  mix(200, edge, 0.25 + k * 0.3),
                  -260 + i * 205,
                  30,
                  66,
                  ['#E8703E', '#5A9A6A', '#F4E8C8'][(i + k) % 3]!,
                  8,
                ),
              ),
          )
        : '');
  // The room is chosen by `isFridge` alone: cupboards and tiles, or striped paper with a table and
  // a lamp. The floor begins at 392, the same height at which the patch of light in `scene`
  // starts, so the two should move together.
  const kitchen =
    rect(-1300, -1300, 2600, 2600, isFridge ? '#2E3E5E' : '#4A3A5A') +
    (isFridge
      ? times(16, i =>
          times(4, j => rect(-1000 + i * 130, -150 + j * 62, 124, 56, (i + j) % 2 ? '#3A4C70' : '#344568', 3)),
        ) +
        rect(-1300, 100, 900, 30, '#B8845E') +
        rect(-1300, 130, 880, 900, '#4A4468') +
        rect(400, 100, 900, 30, '#B8845E') +
        rect(400, 130, 900, 900, '#4A4468') +
        times(3, i => rect(460 + i * 190, 160, 170, 220, '#564F78', 6)) +
        rect(480, -20, 130, 120, '#C8504A', 14) +
        line('M545 -20v-20', '#8A3038', 16)
      : times(14, i => rect(-1250 + i * 190, -1300, 80, 2600, '#54446A')) +
        rect(480, 60, 300, 30, '#8A5A3E', 4) +
        rect(500, 90, 20, 300, '#6A4230') +
        rect(740, 90, 20, 300, '#6A4230') +
        fill('M580 -100H680L710 -10H550Z', '#F4D8A0') +
        line('M630 -10V60', '#C89A5A', 12)) +
    rect(-1300, 392, 2600, 900, isFridge ? '#3E3454' : '#3A2A44');
  // The spilled light follows the door and is 0 while it is shut. Each use scales it again: the
  // glow reaches 0.36 * 0.9, about 0.32, and the patch on the floor 0.27.
  const light = 0.9 * opens;
  // The world is clipped to the opening, then a black sheet over it fades out by the time `opens`
  // is 0.5, and the leaf comes last so that it hides both. The door is shifted by 110, which puts
  // its opening from -90 to 310, the very numbers the patch of light begins with. In the arm, the
  // inner `mix` chooses between touching and flinching, and the outer one brings the hand up from
  // rest.
  const scene =
    kitchen +
    place(
      rect(-224, -410, 448, 806, shade, 16) +
        group({ clip: 'M-200 -380H200V380H-200Z' }, world(time)) +
        rect(-200, -380, 400, 760, '#05030C', 0, { opacity: 1 - Math.min(1, opens * 2) }) +
        shine(0, 60, 620, glow, 0.36 * light) +
        leaf,
      { x: 110 },
    ) +
    fill('M-90 392H310L620 900H-400Z', glow, { opacity: 0.3 * light }) +
    place(
      backOf(one, mix(0, -5, startle) + 2 * sway(time, 1), true) +
        arm(
          `M86 -190Q${mix(150, 170, reaches)} -100 ${mix(140, mix(200, 150, startle), reaches)} ${mix(60, mix(-120, 40, startle), reaches)}`,
          mix(140, mix(222, 152, startle), reaches),
          mix(90, mix(-136, 70, startle), reaches),
          one,
          50,
        ),
      { x: mix(-300, -350, startle), y: 300 - 16 * Math.sin(startle * 3.14), scale: 1.06 },
    );
  // The view begins to change at 0.4, while the door is still swinging, and goes on to the end. In
  // a loop it stays at one value, since `t` does.
  return seen(scene, mix(1, 1.3, done(t, 0.4, 1)), mix(-20, 60, done(t, 0.4, 1)), 0) + edges(0.5);
}

/**
 * `mushroom` takes a cap by `i % 5`, and leaves the dots off number 3, whose pale colour would
 * hardly show them. Changing the order or the number of colours means changing both of those
 * tests.
 */
const CAPS = ['#D8483E', '#E8923E', '#B86AC8', '#F0DCB8', '#5AB8A8'];
/**
 * The foot stands at the origin and the cap reaches up to -158, so scaling makes it grow out of
 * the ground and not from its middle.
 */
const mushroom = (i: number) =>
  fill('M-13 0Q-20 -50 -12 -96H12Q20 -50 13 0Z', '#F4E6CC') +
  fill('M4 0Q10 -50 4 -96H12Q20 -50 13 0Z', '#C8AE94') +
  fill('M-64 -84Q-56 -156 0 -158Q56 -156 64 -84Q0 -62 -64 -84Z', CAPS[i % 5]!) +
  fill('M-60 -86Q0 -66 60 -86Q0 -98 -60 -86Z', '#8A5A5A', { opacity: 0.6 }) +
  (i % 5 === 3
    ? ''
    : disc(-24, -120, 10, '#FFF4E0', 8) + disc(14, -134, 8, '#FFF4E0', 6) + disc(32, -106, 9, '#FFF4E0', 7));
/**
 * Also rooted at the origin. Five leaves fan out from -56 to 56 degrees, and a flower is one petal
 * repeated five times at 72 degrees, which closes the circle. Here `i` sets both the greens and
 * the petals, so neighbours differ without any chance in it.
 */
const leafy = (i: number, hasFlowers: boolean) =>
  times(5, k =>
    place(fill('M0 0Q-20 -50 0 -110Q20 -50 0 0Z', (i + k) % 2 ? '#4E9A4E' : '#2E7A4A'), { turn: -56 + k * 28 }),
  ) +
  (hasFlowers
    ? line('M0 0V-120', '#3E8A4A', 6) +
      times(5, k =>
        place(disc(0, -20, 12, ['#F4709A', '#FFD05A', '#B89AF4', '#FFFFFF'][i % 4]!, 17), { y: -124, turn: k * 72 }),
      ) +
      disc(0, -124, 10, '#E8923E')
    : '');

/** Weeks go by in a few seconds. */
function overgrown(time: number, stage: Stage) {
  // Growth runs on `t` and daylight on plain `time`, so the plants and the days keep separate
  // clocks.
  const { told } = stage;
  const t = turned(time, stage);
  // Mushrooms come first: when this is true, `one` does not look at `hasFlowers` at all. With
  // neither word the plants are leaves alone.
  const isFungal = /\b(?:mushrooms?|fung\w*|toadstools?)\b/.test(told);
  const hasFlowers = /\b(?:flowers?|bloom\w*|blossom\w*|roses?)\b/.test(told);
  // Gives the size, from 0 to 1, of something whose turn comes at `at`. It waits until `t` is 0.72
  // of `at` and then takes 0.2 to grow. The latest value used for `at` is 0.9, so everything is
  // full-grown at about 0.85 and the end of the scene can rest.
  const grown = (at: number) => {
    const own = Math.max(0, Math.min(1, (t - at * 0.72) / 0.2));
    // Hurries the middle of the growth and still ends at exactly 1. With `at` 0.5 and `t` 0.46,
    // `own` is 0.5 and the result is 0.61.
    return own * (1 + 0.22 * Math.sin(own * Math.PI));
  };
  // Puts one plant with its foot at x and y. `size` is its full scale, `at` its turn to grow, and
  // `i` its colours and its lean. The lean comes from a sine of `i`, so a plant keeps it from
  // frame to frame. Before its turn it gives an empty string, which keeps shapes of no size out of
  // the picture.
  const one = (x: number, y: number, size: number, at: number, i: number) => {
    const own = grown(at);
    return own <= 0
      ? ''
      : place(isFungal ? mushroom(i) : leafy(i, hasFlowers), { x, y, scale: size * own, turn: 14 * Math.sin(i * 2.3) });
  };
  // Odd numbers get books on top. The front row passes `i + 1`, so its left desk has them, as the
  // middle desk of the back row does. The chair comes after the table and so stands in front of
  // it.
  const desk = (i: number) =>
    line('M-104 8L-112 190M104 8L112 190M-84 8L-80 150M84 8L80 150', '#4A5468', 9) +
    fill('M-120 0H120L98 -34H-98Z', '#C8935A') +
    rect(-120, 0, 240, 16, '#8A5E3A') +
    (i % 2
      ? place(rect(-34, -9, 68, 12, '#C84A4A', 2) + rect(-28, -20, 60, 11, '#3A6A9A', 2), { x: 20, y: -12 })
      : '') +
    place(
      line('M-50 60V190M50 60V190', '#3A4256', 8) +
        rect(-62, 46, 124, 16, '#B8764A', 5) +
        rect(-58, -36 + 60, 116, 26, '#A8683E', 6),
      { y: 40 },
    );
  // Four days go by while `time` runs from 0 to 1, and it ends where it began, at midnight, so a
  // repeat has no jump in the light.
  const day = (time * 4) % 1;
  // One value for the window, the patch of sun on the floor and the blue night over the whole
  // room, so they agree. It is 0 at both ends of a day, 1 at its middle, and about 0.71 a quarter
  // of the way through.
  const sun = Math.max(0, Math.sin(day * Math.PI));
  // Goes from the far wall to the nearest plants, with each row lower and larger than the last.
  // Turns to grow such as `(i * 5) % 9` visit every number from 0 to 8 once, as 5 and 9 share no
  // factor, so a row fills up in a scattered order and not from left to right. Night is laid over
  // the plants, and the floating specks come after it so that they stay bright.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#8AA090') +
    rect(-1300, 40, 2600, 90, '#5E7468') +
    // A window through which days and nights go by.
    [-660, 660]
      .map(
        x =>
          rect(x - 120, -380, 240, 330, '#E8E0CC', 4) +
          rect(x - 104, -364, 208, 298, '#20305E') +
          rect(x - 104, -364, 208, 298, '#BCE4F4', 0, { opacity: sun }) +
          line(`M${x} -364V-66M${x - 104} -220H${x + 104}`, '#E8E0CC', 11),
      )
      .join('') +
    rect(-440, -360, 880, 350, '#8A5E3E', 6) +
    rect(-420, -340, 840, 310, '#24483E') +
    line(
      'M-370 -270q40 -30 70 0t70 0t70 0M-370 -210h240M-370 -160h170M110 -290l70 120h-140ZM240 -180a50 50 0 1 0 1 0',
      '#DCE8DC',
      6,
      { opacity: 0.6 },
    ) +
    rect(-440, -20, 880, 18, '#B8845A', 3) +
    fill('M-1300 130H1300V1300H-1300Z', '#A8845E') +
    times(9, i => line(`M${-1000 + i * 250} 130L${-2200 + i * 550} 900`, '#8A6848', 5)) +
    fill(
      `M${mix(-900, 300, day)} 130H${mix(-600, 600, day)}L${mix(-900, 900, day)} 700H${mix(-1500, 300, day)}Z`,
      '#FFF0B0',
      { opacity: 0.32 * sun },
    ) +
    // Moss first.
    times(9, i =>
      disc(-900 + i * 225, 150 + (i % 3) * 90, 190 * grown(i / 16), '#5E8A4E', 32 * grown(i / 16), { opacity: 0.75 }),
    ) +
    times(8, i => {
      // Creepers start in four groups, at 0.1, 0.26, 0.42 and 0.58. Both the length of the stem
      // and the spacing of its leaves are multiplied by `own`, so the leaves stay on the stem
      // while it comes down. At full length it hangs 220 below its start.
      const own = grown(0.1 + (i % 4) * 0.16);
      const x = -430 + i * 123;
      return own <= 0
        ? ''
        : line(`M${x} -366q${30 * own} ${60 * own} 0 ${120 * own}t0 ${100 * own}`, '#3E7A44', 9) +
            times(5, k =>
              disc(x + (k % 2 ? 18 : -14), -350 + k * 46 * own, 17 * own, k % 2 ? '#5E9A4E' : '#3E8A4A', 11 * own),
            );
    }) +
    times(9, i => one(-410 + i * 103, -16, 0.42 + (i % 3) * 0.16, ((i * 5) % 9) / 10, i)) +
    [-470, 0, 470]
      .map(
        (x, i) =>
          place(desk(i), { x, y: 130, scale: 0.8 }) +
          times(4, k =>
            one(
              x - 70 + k * 46,
              106 + (k % 2) * 10,
              0.4 + ((k + i) % 3) * 0.14,
              0.1 + ((k * 3 + i * 2) % 8) / 9,
              i + k,
            ),
          ),
      )
      .join('') +
    times(10, i => one(-760 + i * 168, 290 + (i % 2) * 18, 0.6 + (i % 3) * 0.16, ((i * 7) % 10) / 10, i + 2)) +
    [-280, 280]
      .map(
        (x, i) =>
          place(desk(i + 1), { x, y: 270, scale: 1.2 }) +
          times(5, k =>
            one(
              x - 110 + k * 54,
              246 + (k % 2) * 12,
              0.56 + ((k * 2 + i) % 3) * 0.2,
              0.06 + ((k * 5 + i * 3) % 9) / 10,
              i * 2 + k,
            ),
          ),
      )
      .join('') +
    times(7, i => one(-690 + i * 230, 486, 1.3 + (i % 3) * 0.34, 0.3 + ((i * 4) % 7) / 11, i)) +
    rect(-1300, -1300, 2600, 2600, '#141C48', 0, { opacity: 0.4 * (1 - sun) }) +
    many(36, 9, ({ between, next }) =>
      disc(between(-850, 850), 460 - 900 * ((next() + time) % 1), between(2, 5), '#FFF4C0', undefined, {
        opacity: 0.6 * Math.min(1, t * 2),
      }),
    );
  // Ends slightly closer and lower than it began, following `t`, so it moves no faster than the
  // growth.
  return seen(scene, mix(1.02, 1.14, t), 0, mix(0, 20, t)) + edges(0.5);
}

/** She looks into it, and it is somebody else who is startled. */
function otherFace(time: number, stage: Stage) {
  // Two shots share one pair of faces: waking in bed until 0.3, then the walk to the mirror.
  const { told } = stage;
  // A text that names nobody gets a woman. A man is drawn when there is a word for one and `isHer`
  // does not say otherwise.
  const isShe = isHer(told) || !/\b(?:he|him|his|man|boy|guy)\b/.test(told);
  // The keys after the spread replace those of the chosen person, so there is no crown and the
  // coat is a pale one whatever the text has given.
  const own: One = { ...pairIn(told)[isShe ? 1 : 0], crown: false, coat: '#E8ECF8' };
  // Copied from `own`, so the coat is the same in the glass and only the person in it differs. The
  // hair must not match: pale hair becomes red, and any other colour becomes pale.
  const other: One = { ...own, skin: '#F6DCD0', hair: own.hair === '#DCE4F0' ? '#C25A2E' : '#DCE4F0', isLong: isShe };
  // A loop rests at 0.8, which skips the bed and lies after the touch has ended at 0.76.
  const t = stage.isLoop ? 0.8 : time;
  // The shift moves the stripes alone. The two shots pass 0 and 40, so the second does not look
  // like the same piece of wall.
  const wall = (x: number) =>
    rect(-1300, -1300, 2600, 2600, '#7A4A6A') +
    times(15, i => rect(-1300 + i * 190 + x, -1300, 84, 2600, '#85547A')) +
    rect(-1300, 260, 2600, 18, '#F0C878');
  // A plain cut with an early return. All that happens in bed has ended by 0.29, and the view is
  // driven by `t / 0.3`, so it completes its move just as the cut comes.
  if (t < 0.3) {
    // First the eyes open, then, after a pause, `up` lifts the head.
    const wakes = done(t, 0.06, 0.14);
    const up = done(t, 0.18, 0.29);
    // The face goes on before the blanket, which covers whatever is below its edge. As `up` grows
    // the head rises by 70 and the edge of the blanket sinks, so more of the sleeper comes out.
    return (
      seen(
        wall(0) +
          fill('M-620 -700H620V-300Q0 -180 -620 -300Z', '#B83A5A') +
          rect(-470, -330, 940, 500, '#D8A04A', 90) +
          rect(-430, -290, 860, 460, '#A8344E', 70) +
          times(12, i => disc(-330 + (i % 4) * 220, -230 + Math.floor(i / 4) * 130, 13, '#F0C878')) +
          fill('M-360 -60Q-380 -210 -200 -190H200Q380 -210 360 -60Q380 90 200 80H-200Q-380 90 -360 -60Z', '#FFF6EC') +
          place(facing(own, { shut: 1 - wakes, nod: 9 * (1 - up) }), { y: mix(-40, -110, up), scale: 1.25 }) +
          fill(`M-1300 ${mix(170, 250, up)}Q0 ${mix(90, 190, up)} 1300 ${mix(170, 250, up)}V1300H-1300Z`, '#5A7AC8') +
          line(`M-1300 ${mix(170, 250, up)}Q0 ${mix(90, 190, up)} 1300 ${mix(170, 250, up)}`, '#F0DCA8', 34) +
          [-1, 1]
            .map(
              side =>
                fill(
                  `M${side * 1300} -1300H${side * 560}Q${side * 470} 0 ${side * 620} 700H${side * 1300}Z`,
                  '#C8486A',
                ) + line(`M${side * 760} -900Q${side * 700} 0 ${side * 800} 700`, '#8E2E4E', 16),
            )
            .join('') +
          shine(-400, -300, 640, '#FFE8B0', 0.5),
        mix(1.02, 1.12, t / 0.3),
        0,
        -40,
      ) + edges(0.45)
    );
  }
  // Three steps that do not overlap: walk up by 0.5, see by 0.58, touch from 0.62. The short gap
  // before the touch is where the reflection blinks.
  const comes = done(t, 0.3, 0.5);
  const sees = done(t, 0.5, 0.58);
  const touches = done(t, 0.62, 0.76);
  // The absolute value makes each sway an upward bounce, and the first factor lets it die out on
  // arrival. The figure and its reflection both use it, so they walk in step.
  const step = (1 - comes) * Math.abs(sway(t, 8));
  // The face in the glass is `other`, and it grows from 0.7 to 1.35 as `own` comes near. It is
  // clipped to the same oval, 284 by 372, as the glass. The blink lasts from 0.585 to 0.615.
  // Repeating the arm's string 1 or 0 times is a switch, and the same test is used for the arm in
  // front, so both hands appear at one moment.
  const mirror =
    disc(0, 0, 330, '#E8B84A', 420) +
    times(16, i =>
      disc(318 * Math.cos((i / 16) * 6.283), 406 * Math.sin((i / 16) * 6.283), 26, i % 2 ? '#FFE09A' : '#C8902E'),
    ) +
    disc(0, 0, 284, '#8AA0C8', 372) +
    group(
      { clip: 'M-284 0A284 372 0 0 1 284 0A284 372 0 0 1 -284 0Z' },
      rect(-300, -400, 600, 800, '#9A88B8') +
        rect(-300, -400, 180, 800, '#B8506E') +
        shine(160, -200, 360, '#FFE8C0', 0.6) +
        place(
          facing(other, { shut: Math.abs(t - 0.6) < 0.015 ? 1 : mix(0.25, -0.3, sees), nod: 3 * touches }) +
            disc(0, 62, 13 * sees, '#8A3044', 15 * sees) +
            arm('M150 330Q190 210 104 110', 98, 84, other, 44).repeat(touches > 0.1 ? 1 : 0),
          { y: mix(160, -40, comes) - 10 * step, scale: mix(0.7, 1.35, comes) },
        ) +
        fill('M-200 -400H-90L-290 160V-100ZM-40 -400H0L-260 340V250Z', '#FFFFFF', { opacity: 0.2 }),
    );
  // The floor covers what reaches below 400 of the wall and the mirror, and the figure seen from
  // behind comes last because it stands nearest.
  return (
    seen(
      wall(40) +
        place(mirror, { x: 90, y: -50 }) +
        rect(-1300, 400, 2600, 900, '#5E3450') +
        place(
          backOf(own, 3 * touches, true) +
            arm('M-90 -190Q-170 -120 -96 -250', -84, -280, own, 46).repeat(touches > 0.1 ? 1 : 0),
          {
            x: mix(-700, -330, comes),
            y: 460 - 18 * step,
            scale: 1.3,
          },
        ),
      mix(1, 1.16, done(t, 0.5, 1)),
      mix(0, 30, done(t, 0.5, 1)),
      -20,
    ) + edges(0.5)
  );
}

/**
 * Body colour and its darker shade. The names must agree with those in the pattern in `liftsOff`,
 * and their order counts too, since `queued` picks by position among eight. A new colour needs a
 * change in all three places.
 */
const PAINTS = table<Readonly<Record<string, readonly [string, string]>>>({
  red: ['#D8443E', '#A02E34'],
  blue: ['#3E7AC0', '#2A5690'],
  green: ['#4A9A6A', '#327048'],
  yellow: ['#F0BE3A', '#C08E22'],
  white: ['#F0F2F4', '#B8C0CC'],
  black: ['#343848', '#1E2230'],
  pink: ['#F08AB0', '#C05E88'],
  orange: ['#F0843E', '#B85C26'],
});

/** Everybody stands still, but for those who have had enough of it. */
function liftsOff(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // Allows up to two words between the colour and the car, so "red old family car" is red, while
  // in "blue sky over a car" the colour is too far off to count. Without a match the car is blue.
  const [paint, shade] =
    PAINTS[
      /\b(red|blue|green|yellow|white|black|pink|orange) (?:\w+ ){0,2}(?:car|van|carrier|minivan|taxi|bus|beetle)\b/.exec(
        told,
      )?.[1] ?? 'blue'
    ]!;
  const hasKids = /\b(?:kids?|children|family|school)\b/.test(told);
  // The one value behind the rise: height, tilt, shadow, sparks, the heads in the queue and the
  // view all read it.
  const up = done(t, 0.24, 0.95);
  // Begins 0.1 before the car leaves the ground and stops soon after. It uses plain `time` with a
  // large factor for a fast tremble of at most 3 either way.
  const shakes = t > 0.14 && t < 0.34 ? 3 * Math.sin(time * 220) : 0;
  const wheel = (x: number) => disc(x, 92, 56, '#1A1C28') + disc(x, 92, 28, '#B8C0CC') + disc(x, 92, 10, '#5A6274');
  // The name "people carrier" is swapped for "van" before the text goes to `pairIn`, so that
  // "people" in the name of a car is not there to be read as a word about people.
  const driver: One = {
    ...pairIn(told.replace(/\bpeople carrier\b/g, 'van'))[/\b(?:mum|mom|mother|woman|she|her)\b/.test(told) ? 1 : 0],
    crown: false,
  };
  // The tables of colours have three entries, so `i` may be 0, 1 or 2. Odd ones wave the left arm
  // and even ones the right, and dividing the phase by `i` keeps them from moving as one.
  const kid = (x: number, i: number) =>
    place(
      fill('M-40 70Q-44 30 0 26Q44 30 40 70Z', ['#F0B83A', '#E8605A', '#6AC08A'][i]!) +
        line(
          `M${i % 2 ? -26 : 26} 50L${(i % 2 ? -1 : 1) * (56 + 14 * sway(time, 7, i / 3))} ${-6 + 22 * sway(time, 8, i / 4)}`,
          ['#F0B83A', '#E8605A', '#6AC08A'][i]!,
          18,
        ) +
        disc(0, 0, 33, '#E8B490', 35) +
        fill(
          'M-35 -2Q-40 -44 0 -44Q40 -44 35 -2Q20 -22 -4 -20Q-24 -20 -35 -2Z',
          ['#5A3424', '#C25A2E', '#2A2030'][i]!,
        ) +
        disc(-10, 3, 4, '#2A1E2C') +
        disc(12, 3, 4, '#2A1E2C') +
        disc(2, 18, 9, '#9A3E48', 4 + 4 * Math.abs(sway(time, 5, i / 3))),
      { x: x + 7 * sway(time, 6, i / 3), y: -66, turn: 9 * sway(time, 5, i / 3) },
    );
  // The path of the windows is written twice, once as glass and once as the clip for the people,
  // and the two must stay the same or heads will show through the doors. Two children share the
  // back pane, one has the middle, and the driver sits in the front. The lower body and pillars
  // are painted afterwards and cover the edges.
  const car =
    wheel(-220) +
    wheel(220) +
    fill('M-376 70V-30Q-376 -160 -330 -180H120Q190 -176 262 -60L360 -34Q392 -20 390 70Z', paint) +
    fill('M-340 -40L-316 -156H-150V-40ZM-126 -40V-156H30V-40ZM54 -40V-156H116Q164 -150 224 -44Z', '#D8F0F4') +
    group(
      { clip: 'M-340 -40L-316 -156H-150V-40ZM-126 -40V-156H30V-40ZM54 -40V-156H116Q164 -150 224 -44Z' },
      (hasKids ? kid(-270, 0) + kid(-186, 1) + kid(-50, 2) : '') +
        place(profile(driver, { nod: -3 }), { x: 106, y: -84, scale: 0.42 }) +
        line('M176 -50L196 -88', '#2A2E3E', 10),
    ) +
    fill('M-376 70V20H390V70Z', shade) +
    line('M-138 -160V60M42 -160V60', shade, 6) +
    rect(-110, -12, 44, 10, shade, 4) +
    rect(62, -12, 44, 10, shade, 4) +
    disc(372, -2, 20, '#FFF4C0', 17) +
    rect(-382, -20, 18, 50, '#FF5A4A', 5) +
    rect(-300, -204, 360, 12, '#5A6274', 4) +
    place(rect(-74, -38, 148, 38, '#B8744A', 6) + line('M-30 -38V0M30 -38V0', '#6A3E2A', 7), { x: -160, y: -204 });
  // `i` sets both the colour and the place, 640 apart from -1180. The near lane uses just 0 and 3,
  // which leaves the gap from which the car rises: it reaches about 370 at the start, and the next
  // one begins at 444. The drivers' heads come up by 12 as it goes.
  const queued = (i: number, y: number, size: number) => {
    // Numbers 0 to 3 give green, black, red and yellow. None is blue, so a car whose colour is not
    // told stands out from the rest.
    const tone = Object.values(PAINTS)[(i * 3 + 2) % 8]!;
    return place(
      wheel(-170) +
        wheel(170) +
        fill('M-290 80V0Q-280 -40 -190 -50Q-130 -140 -60 -140H60Q130 -136 180 -46L270 -26Q296 -10 294 80Z', tone[0]) +
        fill('M-160 -48Q-110 -116 -56 -116H-12V-48ZM10 -48V-116H56Q104 -112 146 -48Z', '#243054') +
        disc(64, -72 - 12 * up, 23, '#E0AC8A') +
        fill('M30 -46Q36 -64 64 -62Q92 -62 96 -46Z', '#C8A05A') +
        disc(64, -84 - 12 * up, 23, '#4A3028', 14) +
        rect(-296, 4, 18, 34, '#FF4A3E', 5) +
        shine(-292, 20, 120, '#FF4A3E', 0.5) +
        disc(282, 12, 15, '#FFF4C0'),
      { x: -1180 + i * 640, y, scale: size },
    );
  };
  // Shared by the car, its shadow and the sparks, so they stay together. The hovering is
  // multiplied by `up`, which keeps the car still on the road until it leaves.
  const at = { x: mix(-20, 40, up), y: mix(236, -150, up) + shakes + 8 * sway(time, 2) * up };
  // The shadow takes only the x of the car and stays on the road, shrinking from 390 to 234 and
  // fading as the car climbs. The car is painted after the near lane, so it passes in front of its
  // neighbours.
  const scene =
    sky(['#6AA8D8', '#BCDCE8', '#FBE8C8'], -450, 120) +
    disc(420, -300, 60, '#FFF6D0') +
    shine(420, -300, 300, '#FFF0B8', 0.6) +
    times(5, i =>
      place(disc(0, 0, 90, '#FFFFFF', 28) + disc(-40, -20, 46, '#FFFFFF', 34) + disc(24, -28, 56, '#FFFFFF', 44), {
        x: -900 + i * 430 - 60 * t,
        y: -340 + (i % 3) * 90,
        scale: 0.9,
      }),
    ) +
    times(13, i =>
      place(
        rect(-82, -170 - (i % 3) * 40, 164, 500, ['#D89A7A', '#C8B494', '#B87A6A', '#9AA8B0'][i % 4]!) +
          fill(`M-92 ${-168 - (i % 3) * 40}L0 ${-240 - (i % 3) * 40}L92 ${-168 - (i % 3) * 40}Z`, '#7A4A4E') +
          times(4, k => rect(-50 + (k % 2) * 62, -130 + Math.floor(k / 2) * 78, 36, 50, '#FFF0CC', 3)),
        { x: -1020 + i * 170, y: 130 },
      ),
    ) +
    rect(-1300, 176, 2600, 30, '#D8CCBC') +
    rect(-1300, 200, 2600, 1200, '#5A6070') +
    times(4, i => queued(i, 176, 0.72)) +
    times(13, i => rect(-1200 + i * 200, 268, 110, 10, '#E8E4D8', 4)) +
    disc(at.x, 340, 390 * (1 - 0.4 * up), '#14182A', 24, { opacity: 0.55 * (1 - 0.6 * up) }) +
    place(queued(0, 0, 1) + queued(3, 0, 1), { y: 250 }) +
    place(car, { ...at, turn: -9 * up }) +
    // What held it down falls off.
    times(14, i => {
      // Each spark falls three times while `time` runs from 0 to 1, and `i / 14` spreads them out
      // so that there are some at every height.
      const own = (time * 3 + i / 14) % 1;
      // Falls 220 from under the car while shrinking to nothing, so its return to the top is not
      // seen. The sparks show only while the car is between its two resting places.
      return disc(at.x - 260 + i * 40, at.y + 130 + 220 * own, 7 * (1 - own), '#FFF4C0', undefined, {
        opacity: up > 0.02 && up < 0.98 ? 0.9 * (1 - own) : 0,
      });
    });
  // Starts close and low on the car, then widens and moves up with it, on the same `up`.
  return seen(scene, mix(1.14, 1, up), 0, mix(70, -30, up)) + edges(0.3);
}

/** There was more room in these when he was young. */
function phoneBox(time: number, stage: Stage) {
  // `isStuck` decides between two scenes: a struggle in bursts, or a hero who fits and merely
  // looks about.
  const { told } = stage;
  const t = turned(time, stage);
  const isShe = /\b(?:woman|she|her|girl|lady|superheroine)\b/.test(told);
  // The coat is the same blue as the body drawn in `hero`, so that the sleeves match the suit.
  // Change one with the other.
  const one: One = { ...pairIn(told)[isShe ? 1 : 0], crown: false, coat: '#3A6AC8' };
  const isStuck = /\b(?:stuck|fat|trapped|shut|jam\w*|caught|chubby|overweight|big|can't|cannot)\b/.test(told);
  // Three pushes while `time` goes from 0 to 1, with their peaks at 1/12, 5/12 and 9/12. The
  // negative half of the sine is cut to 0, which gives the rests between them, and the square
  // makes each push start and end softly.
  const tries = isStuck ? Math.max(0, Math.sin(time * Math.PI * 6)) ** 2 : 0;
  // Multiplied by `tries`, so the box trembles during a push and stands still between them.
  const shake = isStuck ? 2.4 * Math.sin(time * 90) * tries : 0;
  const tired = isStuck ? done(t, 0.8, 0.95) : 0;
  const cape = '#E03A3E';
  // When he is stuck the belly is 216 wide to each side in place of 150. At the scale of 0.82 that
  // is about 177 of the 190 there is behind the glass. Above 0.7 of a push the eyes and the holes
  // of the mask narrow together, and being tired ends the nodding and lets him sink by 10.
  const hero = place(
    fill('M-140 140Q-230 420 -190 900H190Q230 420 140 140Z', cape) +
      facing(one, { nod: 7 * sway(time, 3) * (1 - tired), shut: tries > 0.7 ? 1 : 0.1 }) +
      fill('M-84 -14Q-40 -36 0 -8Q40 -36 84 -14Q78 30 40 22Q14 20 0 8Q-14 20 -40 22Q-78 30 -84 -14Z', '#D8303A') +
      disc(-34, 4, 13, '#FFFFFF', tries > 0.7 ? 3 : 12) +
      disc(34, 4, 13, '#FFFFFF', tries > 0.7 ? 3 : 12) +
      disc(-34 + 5 * sway(time, 2), 4, 6, '#1A1426', tries > 0.7 ? 2 : 7) +
      disc(34 + 5 * sway(time, 2), 4, 6, '#1A1426', tries > 0.7 ? 2 : 7) +
      // Where he leans against the panes he is flat.
      disc(0, 370, isStuck ? 216 : 150, '#3A6AC8', 190) +
      disc(-40, 330, 120, '#5A8AE0', 90, { opacity: 0.5 }) +
      fill('M-56 190H56L0 280Z', '#FFD04A') +
      rect(-210, 466, 420, 44, '#FFD04A', 10) +
      fill('M-190 508H190L150 900H-150Z', '#2E4E9A') +
      arm(`M-150 230Q-210 ${200 - 120 * tries} -120 ${150 - 190 * tries}`, -112, 120 - 200 * tries, one, 62) +
      arm(`M150 230Q210 ${330 - 60 * tries} 150 ${250 - 90 * tries}`, 146, 224 - 96 * tries, one, 62),
    { y: -190 + 10 * tired, scale: 0.82 },
  );
  const RED = '#C8282E';
  // The hero is clipped to the inside, and then the shine, the bars and the frame go over him,
  // which is what puts him behind the glass. The clip ends at 400, hidden by the bottom rail from
  // 372 to 432. The loose end of the cape comes last and outside the clip, so it hangs over the
  // frame.
  const box =
    rect(-220, -440, 440, 860, '#5A1A26') +
    rect(-190, -330, 380, 700, '#F4E0B0') +
    group({ clip: 'M-190 -330H190V400H-190Z' }, hero) +
    fill('M-190 -330H-90L-190 -60ZM-30 -330H30L-190 240V110Z', '#FFFFFF', { opacity: 0.24 }) +
    times(4, i => line(`M-190 ${-190 + i * 140}H190`, RED, 10)) +
    line('M-110 -330V390M110 -330V390', RED, 10) +
    rect(-236, -440, 48, 880, RED, 4) +
    rect(188, -440, 48, 880, RED, 4) +
    rect(200, -440, 12, 880, '#8E1A26') +
    rect(-236, -440, 472, 112, RED, 8) +
    rect(-160, -412, 320, 54, '#FFF4DC', 4) +
    line('M-112 -385H112', '#2A2430', 12) +
    fill('M-244 -438Q-200 -500 0 -504Q200 -500 244 -438Z', RED) +
    rect(-236, 372, 472, 60, RED, 4) +
    // Some of him is outside.
    fill(
      `M206 130Q300 ${150 + 12 * sway(time, 3)} ${344 + 16 * sway(time, 2)} ${290 + 10 * tries}Q330 370 ${270 + 20 * sway(time, 2)} 404Q240 320 206 300Z`,
      cape,
    ) +
    line(`M212 180Q280 230 ${300 + 12 * sway(time, 2)} 340`, '#9A2030', 8);
  // The shadow and the glow are not in the group that shakes, so the ground stays firm while the
  // box rocks on it.
  const scene =
    sky(['#2A3E78', '#7A78A8', '#F0B890'], -450, 200) +
    times(11, i =>
      place(
        rect(-92, -330 - (i % 3) * 50, 184, 900, ['#5A4A6E', '#6A5276', '#4E4468'][i % 3]!) +
          times(8, k =>
            rect(-60 + (k % 2) * 74, -290 + Math.floor(k / 2) * 110, 46, 66, (i + k) % 3 ? '#FFD088' : '#3A3458', 3),
          ),
        { x: -950 + i * 190, y: 120 },
      ),
    ) +
    rect(-1300, 330, 2600, 900, '#6E6880') +
    times(9, i => line(`M${-1200 + i * 300} 330L${-1700 + i * 425} 900`, '#5A546E', 6)) +
    disc(20, 432, 340, '#1A1428', 26, { opacity: 0.5 }) +
    shine(0, 0, 520, '#FFE8A8', 0.45) +
    place(box, { x: shake, y: 0, turn: shake * 0.7 }) +
    times(6, i => {
      // Marks of strain, by turns left and right. They move out by 20 with a push and show only
      // above half of it, so a hero who is not stuck has none.
      const side = i % 2 ? 1 : -1;
      return line(`M${side * (280 + 20 * tries)} ${-300 + i * 60}l${side * 54} ${-16 + (i % 3) * 12}`, '#FFFFFF', 9, {
        opacity: tries > 0.5 ? 0.8 : 0,
      });
    });
  return seen(scene, mix(0.92, 1.04, t), 20, 0) + edges(0.4);
}

/**
 * Put in front of the word lists of the scenes with people in them. The overgrown classroom goes
 * without, as it draws nobody. The words are parted by single spaces, like the lists they join.
 */
const WHO = 'man woman boy girl guy lady dad mum mom father mother kid child teenager student someone somebody person';

/**
 * `satisfies` checks each entry against Tableau and still keeps the exact keys in the type. The
 * patterns have no flag for case, so they expect text in lower case. `unless` names what a drawing
 * has no place for, such as a teacher in the empty classroom or a dog behind the door. When a
 * drawing learns a new word, `tells` and `shows` may need it too.
 */
export const otherwise = {
  behindthedoor: {
    tells: [
      /\b(?:fridge|refrigerator|freezer|wardrobe|closet|cupboard)\b/,
      /\b(?:dungeon|stairs|staircase|portal|galaxy|space|universe|stars|forest|woods|jungle|sea|ocean|beach|snow\w*|narnia|kingdom|castle|world|wonderland|tunnel|underwater|cave)\b/,
    ],
    unless:
      /\b(?:two|monster|skeleton|hides?|hiding|dragon|dog|cat|penguin|eyes|hand|zombie|ghost|raccoon|kiss\w*|robot)\b/,
    shows: `${WHO} fridge refrigerator freezer wardrobe closet cupboard kitchen bedroom open door inside behind dungeon stair staircase stone torch lead down portal galaxy space universe star planet forest wood jungle garden sea ocean beach snow snowy narnia kingdom castle fantasy world wonderland tunnel cave lamp tree whole entire find discover magic magical secret other another`,
    draw: portal,
  },
  overgrown: {
    tells: [
      /\b(?:mushrooms?|fung\w*|toadstools?|plants?|vines?|ivy|flowers?|moss|nature|jungle|leaves)\b/,
      /\b(?:grow\w*|overgrown|cover\w*|tak\w* (?:over|back)|spread\w*|sprout\w*|reclaim\w*|bloom\w*)\b/,
      /\b(?:classroom|school|schoolroom)\b/,
    ],
    unless: /\b(?:teacher|girl|boy|kids?|children|students?|monster|zombie\w*|corridor|hallway|dog|cat|bus)\b/,
    shows:
      'mushroom fungus toadstool plant vine ivy flower moss nature leaf grow overgrow cover take over back spread sprout reclaim bloom abandoned classroom school schoolroom desk chair blackboard board floor wall window lapse timelapse quickly fast old empty room everywhere year sun',
    draw: overgrown,
  },
  otherface: {
    tells: [
      /\bmirror\b/,
      /\b(?:not (?:her|his|my|their)(?: own)? (?:face|body|reflection)|isn'?t (?:her|his|my)(?: own)? (?:face|body|reflection)|different (?:face|person|body)|(?:someone|somebody) else'?s?|another (?:person|face|body|woman|girl|man)|stranger'?s?|wrong face|new (?:face|body))\b/,
    ],
    unless:
      /\b(?:car|cat|dog|breaks?|monster|ghost|behind (?:her|him|me)|demon|skull|lake|puddle|old (?:man|woman)|bathroom)\b/,
    shows: `${WHO} wake awake up bed bedroom fancy old palace castle room run rush go walk look see mirror face body reflection different person else other another stranger wrong new own touch cheek shock scream princess villainess queen novel isekai hair realise`,
    draw: otherFace,
  },
  liftsoff: {
    tells: [
      /\b(?:cars?|van|minivan|people carrier|taxi|beetle|minibus|station wagon)\b/,
      /\b(?:lifts?|lifting|rises?|rising|fl(?:y|ies|ying)|flew|floats?|floating|takes? off|hovers?|levitat\w*)\b/,
      /\b(?:traffic|jam|queue|school run|street|road|rush hour|town|suburb)\b/,
    ],
    unless:
      /\b(?:explo\w*|robot|police|dragon|ufo|tornado|giant|crash\w*|chas\w*|delorean|night|bridge|cyberpunk|future|futuristic|neon|alien\w*|magnet|crane|bus stop|witch)\b/,
    shows: `${WHO} car van minivan people carrier taxi beetle minibus station wagon lift rise fly float take off hover levitate out above over traffic jam queue school run street road rush hour town suburb family three two fight argue scream drive driver sit wheel superpower power get back seat notice old up other everyone honk only super hero superhero opening shot`,
    draw: liftsOff,
  },
  herobox: {
    tells: [/\b(?:phone|telephone) ?(?:box|booth)\b|\bphonebox\b/, /\b(?:super ?hero\w*|cape|superman|hero)\b/],
    unless: /\b(?:two|villain|explo\w*|dog|cat|flies|flying|night|rain\w*|police|kid|child)\b/,
    shows: `${WHO} superhero superheroine superman super hero phone telephone box booth phonebox change clothes costume suit get try stuck trap shut catch jam door cape belly fat chubby middle aged middle-aged overweight old big squeeze struggle fit red tight london street dress inside`,
    draw: phoneBox,
  },
} satisfies Record<string, Tableau>;
