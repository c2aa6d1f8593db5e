/*
 * Draws five ghost scenes: one who can't grasp a cup, one at the dishes, one afraid of a mouse,
 * one hugged by a child, and one who comes nearer down a corridor. The first four stand in the
 * same room, while the last builds its own space around a vanishing point. Each reads its clock
 * and progress from squareOf, turns them into places, moods and hands, and passes the joined
 * layers to composed. Looping movements take the remainder of now, so they need no memory from
 * frame to frame. Hands given to spook are measured from the ghost, whereas those given to draw
 * are measured in the picture.
 */
import { beam } from '../../../../../assets/src/lib/svg';
import { disc, fill, line, many, mix, type Point, place, rect, shine, starlight, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { extra, going, loveHeart } from '../kit';
import { named } from '../props';
import { spook } from './spook';
import { composed, squareOf } from './square';

/** Ghosts who have the same troubles as everybody. */

const room = (now: number, time: number) =>
  rect(-1400, -1400, 2800, 1640, beam(['#2A2E66', '#5A5A9E', '#464884'], 0, -700, 0, 240)) +
  times(24, i => rect(-1380 + i * 118, -1400, 44, 1640, '#6E6EB4', 0, { opacity: 0.22 })) +
  rect(-1400, 200, 2800, 40, '#2A2A5A') +
  rect(-1400, 238, 2800, 1300, beam(['#5E4A74', '#2A2244'], 0, 238, 0, 760)) +
  times(15, i => line(`M${-1000 + i * 143} 242L${-2300 + i * 330} 1400`, '#3A2E56', 6)) +
  place(
    rect(-106, -150, 212, 300, '#2A2448', 8) +
      rect(-92, -136, 184, 272, beam(['#0E1850', '#3A56A8'], 0, -136, 0, 136)) +
      starlight(14, 60, { time, top: -130, wide: 84 }) +
      disc(34, -70, 32, '#FFF6D0') +
      disc(22, -78, 27, '#16245E') +
      rect(-5, -136, 10, 272, '#2A2448') +
      rect(-92, -8, 184, 10, '#2A2448') +
      [-1, 1]
        .map(side =>
          fill(
            `M${side * 130} -176H${side * 50}Q${side * (70 + 7 * Math.sin(now))} 0 ${side * 96} 170H${side * 134}Z`,
            '#8A4A7A',
          ),
        )
        .join(''),
    { x: -300, y: -180 },
  );

/**
 * The origin is at the foot of the cup, so whoever places it gives the height of the table.
 */
const cup = (now: number) =>
  fill('M-46 -70H46Q46 -4 14 0H-14Q-46 -4 -46 -70Z', '#F8F0E0') +
  line('M44 -56Q82 -58 72 -32Q62 -14 36 -18', '#F8F0E0', 11) +
  disc(0, -70, 46, '#B8683A', 10) +
  fill('M-44 -48Q0 -38 44 -48L42 -36Q0 -26 -42 -36Z', '#D8587A') +
  disc(0, 4, 66, '#E8DCC8', 9) +
  times(3, i => {
    // Three wisps, a third of a round apart. Their opacity follows a half sine and is 0 at both
    // ends of the round, which hides the jump from the top back to the cup.
    const own = (now * 0.5 + i / 3) % 1;
    return line(`M${-18 + i * 18} ${-90 - 90 * own}q14 -16 0 -32t0 -32`, '#FFFFFF', 7, {
      opacity: 0.6 * Math.sin(own * Math.PI),
    });
  });

/** "A ghost tries to pick up a teacup, and her hand goes through it." */
export function grasping(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from, told } = square;
  const thing = scene.what?.thing;
  // With nothing named the cup is drawn, and also when the name speaks of a cup, mug, tea or
  // coffee. Any other thing goes through propOf and takes the cup's place on the table.
  const isCup = !thing || /cup|mug|tea|coffee/.test(scene.what!.name);
  const sad = from(0.7, 0.78);
  // Again and again: it closes on nothing.
  const tries = (now * 0.62) % 1;
  // One reach out and back fills the first 0.71 of each round, with its peak near 0.36; the
  // Math.min then holds the hand back as a pause. Once the ghost is sad she doesn't try again.
  const reach = sad > 0.3 ? 0 : Math.sin(Math.min(1, tries * 1.4) * Math.PI);
  const [gx, gy, size] = [-100, 206, 1.06];
  const [tx, ty] = [170, 84];
  // The cup's place is turned into the ghost's own measure by taking off her position and dividing
  // by her size. Across, that is (170 + 46 + 100) / 1.06, about 298. If gx or size changes, the
  // hand still finds the cup.
  const hand: Point = [
    mix(170, (tx + 46 - gx) / size, reach),
    mix(-110, (ty - 44 - gy) / size - 60 * from(0.5, 0.6) * 0, reach),
  ];
  // True from about 0.18 to 0.54 of a round, while the hand is at the cup.
  const through = reach > 0.7;
  const object = place(isCup ? cup(now) : propOf(thing!, 130), { x: tx, y: ty, scale: 1.2 });
  const table =
    rect(20, 84, 480, 26, '#A8704A', 10) +
    rect(60, 108, 22, 230, '#7A4C38') +
    rect(430, 108, 22, 230, '#7A4C38') +
    fill('M10 84H510L490 132Q380 118 260 136T40 130Z', '#E8D8F0');
  const ghost = (opacity: number) =>
    spook({
      x: gx,
      y: gy,
      scale: size,
      now,
      mood: sad > 0.3 ? 'sad' : 'glad',
      eyes: [0.9, sad > 0.3 ? 0.7 : 0.5],
      hands: [undefined, hand],
      lean: 5 * reach,
      opacity,
    });
  // Steps of 1.05 are close to a sixth of a full circle, so the six sparks are spread evenly round
  // the cup.
  const sparks = through
    ? times(6, i => {
        const a = i * 1.05 + now * 5;
        return disc(tx + 70 * Math.cos(a), ty - 46 + 52 * Math.sin(a), 6, '#CFE4FF', undefined, { opacity: 0.9 });
      })
    : '';
  // The thing is drawn once below the ghost and, during the touch, once more above her at 0.55.
  // That second, half-clear copy is what makes the hand seem to pass through.
  return composed(
    square,
    room(now, scene.time) +
      place(disc(0, 0, 52, '#E8C05A') + disc(0, 0, 42, '#FFFDF0') + line('M0 0V-28M0 0L18 10', '#3A2E56', 6), {
        x: 250,
        y: -290,
      }) +
      table +
      object +
      ghost(0.86) +
      // One sees it through the hand.
      (through ? `<g opacity="0.55">${object}</g>` : '') +
      sparks,
    {
      push: 0.07,
      at: [80, 0],
      near: 1 + 0.1 * sad,
      up: 30,
      glow:
        shine(gx, gy - 220, 380, '#C8DCFF', 0.4) + shine(tx, ty - 40, 210, '#FFD8A0', /dark/.test(told) ? 0.2 : 0.4),
    },
  );
}

/**
 * Turn narrows only the height of the three rings, so a value below 1 shows the plate tipped. They
 * must share the factor or the rim would come apart.
 */
const plate = (turn = 1) =>
  disc(0, 0, 62, '#FFFFFF', 62 * turn) + disc(0, 0, 44, '#D8E6F4', 44 * turn) + disc(0, 0, 38, '#F4F9FF', 38 * turn);

/** "A ghost does the dishes at 3 a.m.": whoever else does has to hold them. */
export function rinsing(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  const one = scene.by[0];
  // With no performer the ghost washes up. This also decides whether plates float and whether the
  // washer stands behind or before the sink.
  const isGhost = !one;
  // The hand, the plate and the sponge all move by this one value, so that the scrubbing looks
  // like a single action.
  const scrub = Math.sin(now * 9);
  const [sx, sy] = [-10, 96];
  const kitchen =
    room(now, scene.time) +
    rect(90, -360, 400, 190, '#6A5AA4', 10) +
    rect(102, -348, 180, 166, '#7E6EBC', 8) +
    rect(294, -348, 180, 166, '#7E6EBC', 8) +
    place(
      disc(0, 0, 58, '#E8C05A') +
        disc(0, 0, 47, '#FFFDF0') +
        times(12, i => place(line('M0 -40V-34', '#3A2E56', 4), { turn: i * 30 })) +
        line('M0 0V-32', '#3A2E56', 5) +
        line('M0 0H22', '#3A2E56', 7),
      { x: -60, y: -330 },
    );
  const sink =
    rect(-1400, 100, 2800, 34, '#C8D0E4', 6) +
    rect(-1400, 132, 2800, 330, beam(['#6A5AA4', '#40366E'], 0, 132, 0, 460)) +
    times(12, i => rect(-1180 + i * 196, 160, 176, 270, '#7E6EBC', 8) + disc(-1024 + i * 196, 290, 8, '#E8C05A')) +
    fill(`M${sx - 130} 100H${sx + 130}L${sx + 104} 196H${sx - 104}Z`, '#9AA8C4') +
    line(`M${sx} 100V-20Q${sx} -66 ${sx + 46} -60V-34`, '#DCE6F4', 17) +
    line(`M${sx + 46} -30V96`, '#9AD4F4', 10, { opacity: 0.8 });
  const foam = many(26, 4, ({ between }, i) =>
    disc(
      sx + between(-122, 122),
      98 + between(-20, 12) + 3 * Math.sin(now * 3 + i),
      between(12, 28),
      i % 3 ? '#FFFFFF' : '#D8ECFC',
      undefined,
      { opacity: 0.95 },
    ),
  );
  // Each bubble rises 460 and fades to nothing on the way, so its return to the foam is not
  // noticed.
  const bubbles = many(14, 7, ({ between }, i) => {
    const own = (now * between(0.16, 0.3) + between(0, 1)) % 1;
    return disc(
      sx + between(-150, 150) + 24 * Math.sin(now + i),
      70 - 460 * own,
      between(8, 20),
      '#BFE4FF',
      undefined,
      { opacity: 0.5 * (1 - own) },
    );
  });
  // They come out of the foam by themselves, dance, and stand in the rack.
  const floating = isGhost
    ? times(5, i => {
        // A plate travels from the sink to the rack in an arc: it leaves at y 60, passes the
        // middle at -240 and comes down to 60 again. Five plates follow each other a fifth of a
        // round apart.
        const own = (now * 0.2 + i / 5) % 1;
        return place(plate(0.6 + 0.4 * Math.abs(Math.cos(now * 2 + i))), {
          x: mix(sx + 40, 330, own) + 20 * Math.sin(now * 2 + i),
          y: 60 - 300 * Math.sin(own * Math.PI),
          scale: 0.84,
          turn: 30 * Math.sin(now * 1.5 + i),
        });
      })
    : '';
  // Begins with three plates and fills up as the scene goes on, to seven when the progress is
  // complete. Math.floor makes them appear whole, one after another.
  const rack =
    rect(250, 84, 210, 16, '#8A98B4', 6) +
    times(3 + Math.floor(from(0.2, 1) * 4), i =>
      place(disc(0, -50, 15, '#FFFFFF', 52) + disc(4, -50, 10, '#D8E6F4', 44), { x: 276 + i * 26, y: 90 }),
    );
  const [gx, gy] = [-150, 150];
  const washed: Point = [sx + 4, sy - 70];
  // The two washers need different hand values for the same plate. The ghost's are taken relative
  // to gx and divided by her scale of 1.02, while a performer's are plain picture coordinates. A
  // performer who isn't a person gets no hands, and is fitted to 460 tall but at most three times
  // its size.
  const who = isGhost
    ? spook({
        x: gx,
        y: gy,
        scale: 1.02,
        now,
        mood: 'glad',
        eyes: [0.8, 0.7],
        lean: 3 + 2 * Math.sin(now * 2),
        hands: [
          [(sx - 50 - gx) / 1.02, -130],
          [(sx + 34 + 16 * scrub - gx) / 1.02, -170 + 8 * Math.cos(now * 9)],
        ],
      })
    : one!.draw({
        x: gx + 20,
        y: 360,
        scale: one!.isPerson ? 1.22 : Math.min(3, 460 / one!.tall),
        isAloft: true,
        hands: one!.isPerson
          ? [
              [sx + 20 + 16 * scrub, sy - 64],
              [sx - 50, sy - 50],
            ]
          : undefined,
        pose: { gaze: 0.7, nod: 12 + 2 * scrub, lean: 5, face: 'calm' },
      });
  // A performer is drawn before the sink, so the counter hides the lower body, which hangs there
  // aloft. The ghost is drawn after the foam and floats in front. Plate and sponge come later than
  // either, so they lie over the hands.
  return composed(
    square,
    kitchen +
      (isGhost ? '' : who) +
      sink +
      rack +
      foam +
      (isGhost ? who : '') +
      place(plate(0.94), { x: washed[0], y: washed[1], turn: 8 * scrub }) +
      place(rect(-26, -12, 52, 24, '#F8D04A', 8), {
        x: washed[0] + 26 * scrub,
        y: washed[1] + 14 * Math.cos(now * 9),
      }) +
      floating +
      bubbles,
    {
      push: 0.07,
      at: [20, 0],
      up: 30,
      glow: shine(gx, -60, 380, '#C8DCFF', 0.35) + shine(60, -160, 420, '#FFE0B0', 0.2),
    },
  );
}

/** "A ghost who is scared of a mouse." */
export function startled(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  // The thing named comes first, then whoever the scene is directed to, and a mouse if there is
  // neither.
  const small = scene.what ?? scene.to[0] ?? named('mouse');
  const comes = from(0.1, 0.36);
  // Starts at 0.36, just where the mouse's run ends, so the ghost doesn't flee before it has
  // arrived.
  const flees = from(0.36, 0.46);
  // A leap onto the chair: the straight way from (-60, 250) to (190, 96), lifted by a half sine.
  // Halfway it is at (65, 23), and at the end the lift is 0 again.
  const [gx, gy] = [mix(-60, 190, flees), mix(250, 96, flees) - 150 * Math.sin(flees * Math.PI)];
  // The mouse stops at -190 and later creeps on to -120, with smaller hops once it has come. Its
  // size is ruled by height or by 0.7 of its width, whichever is more, so a long animal isn't
  // blown up: 60 tall and 200 wide gives 170 / 140, about 1.2.
  const mouse = small?.draw({
    x: mix(-620, mix(-190, -120, from(0.6, 0.9)), comes),
    y: 372 - 10 * Math.abs(Math.sin(now * 12)) * (comes < 1 ? 1 : 0.3),
    scale: Math.min(6, 170 / Math.max(small.tall, small.wide * 0.7)),
  });
  const chair =
    rect(70, 140, 240, 26, '#A8704A', 8) +
    rect(86, 164, 20, 200, '#7A4C38') +
    rect(274, 164, 20, 200, '#7A4C38') +
    rect(288, -60, 22, 210, '#7A4C38', 8) +
    rect(80, 250, 220, 12, '#7A4C38');
  // Five strokes above the head, leaning outwards from the middle one, which stands highest. They
  // wait until the leap is half done and then follow the ghost.
  const cry =
    flees > 0.5
      ? times(5, i =>
          line(
            `M${gx - 90 + i * 45} ${gy - 470 + Math.abs(i - 2) * 16}l${(i - 2) * 12} ${-46 - 8 * Math.sin(now * 20 + i)}`,
            '#FFFFFF',
            9,
          ),
        )
      : '';
  // The chair is behind the ghost and the small one in front of everything. Before the flight the
  // ghost still poses to frighten, but the eyes already turn left when the mouse is halfway in.
  return composed(
    square,
    room(now, scene.time) +
      rect(-360, 300, 760, 120, '#8A4A7A', 50, { opacity: 0.5 }) +
      chair +
      spook({
        x: gx,
        y: gy,
        now,
        scale: 1.02,
        mood: flees > 0.1 ? 'scared' : 'boo',
        eyes: [flees > 0.1 ? -0.8 : comes > 0.5 ? -0.8 : 0.2, flees > 0.1 ? 1 : 0.2],
        hands:
          flees > 0.1
            ? [
                [-70, -196],
                [62, -190],
              ]
            : [
                [-170, -330 + 12 * Math.sin(now * 5)],
                [170, -330 - 12 * Math.sin(now * 5)],
              ],
      }) +
      cry +
      (mouse ?? ''),
    {
      push: 0.07,
      at: [0, 60],
      up: 10,
      glow: shine(gx, gy - 220, 360, '#C8DCFF', 0.35) + shine(-150, 330, 220, '#FFE9B0', 0.3 * comes),
    },
  );
}

/** "A ghost tries to scare a toddler, and the toddler hugs him." */
export function embraced(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now, from } = square;
  // The first person among those the scene is directed to; animals and things are passed over.
  const child = scene.to.find(one => one.isPerson) ?? extra('a little girl');
  // Four stages that follow each other without overlapping. The hug begins at 0.54, the moment the
  // run ends, so the arms don't close before the child is there.
  const [boo, laughs, runs, hugs] = [from(0.08, 0.2), from(0.28, 0.36), from(0.4, 0.54), from(0.54, 0.6)];
  const [gx, gy] = [110, 270];
  const x = mix(-290, -6, runs);
  // Makes a child of any build about equally big. A high of 0.6 gives 1.2; the floor of 0.4 and
  // the later cap of 1.7 hold back very small ones.
  const size = 0.72 / Math.max(0.4, child.high);
  const put = { x, y: 366, scale: Math.min(1.7, size * 0.96) };
  // The running figure is used only strictly between the start and the end of the run. Both ways
  // of drawing share put, so place and size don't jump when one takes over from the other.
  const small =
    runs > 0 && runs < 1
      ? going(child, put, now * 420, true, { face: 'laugh' }).drawing
      : child.draw({
          ...put,
          hands:
            hugs > 0.2
              ? [
                  [x + 150, 130],
                  [x + 140, 190],
                ]
              : laughs > 0.4
                ? [
                    [x + 60, 110 - 20 * Math.abs(Math.sin(now * 9))],
                    [x + 20, 110 - 20 * Math.abs(Math.sin(now * 9))],
                  ]
                : undefined,
          pose: { face: hugs > 0.2 ? 'love' : laughs > 0.3 ? 'laugh' : 'surprise', gaze: 0.9, lean: 9 * hugs, nod: -6 },
        });
  // The latest stage wins, so the hug is asked for before the laughter. While the child runs,
  // "sad" is turned into "scared" further down.
  const mood = hugs > 0.5 ? 'moved' : laughs > 0.5 ? 'sad' : 'boo';
  const up = 14 * Math.sin(now * 8);
  // The arms rise with boo from -180 to -380 and flap against each other, because up is added on
  // one side and taken off on the other. From 0.3 of the hug they close instead, the right one
  // swinging across to -40.
  const ghost = spook({
    x: gx,
    y: gy,
    now,
    scale: 1.16,
    mood: mood === 'sad' && runs > 0 ? 'scared' : mood,
    eyes: [-0.9, 0.6],
    lean: -4 * hugs,
    hands:
      hugs > 0.3
        ? [
            [mix(-170, -150, hugs), -90],
            [mix(170, -40, hugs), -60],
          ]
        : [
            [-190, mix(-180, -380, boo) + up],
            [190, mix(-180, -380, boo) - up],
          ],
    opacity: 0.94,
  });
  // Seven hearts, each a seventh of a round behind the last, rise 260 and start again. Before the
  // hug there are none.
  const hearts = hugs
    ? times(7, i => {
        const own = (now * 0.42 + i / 7) % 1;
        return loveHeart(own, { x: 40 + 190 * Math.sin(i * 2.3), y: -160 - 260 * own, scale: 1 + (i % 3) * 0.4 }, hugs);
      })
    : '';
  const toys =
    place(disc(0, -34, 34, '#F0506A') + line('M-30 -44Q0 -28 30 -44', '#FFFFFF', 8), { x: -390, y: 396 }) +
    place(rect(-30, -54, 54, 54, '#F4B83E', 6) + rect(-14, -104, 48, 50, '#4AA8D8', 6), { x: 390, y: 410 });
  // The child comes after the ghost and so stands in front during the hug.
  return composed(
    square,
    room(now, scene.time) + rect(-400, 290, 800, 130, '#8A4A7A', 60, { opacity: 0.5 }) + toys + ghost + small + hearts,
    {
      push: 0.04,
      near: 1 + 0.18 * hugs,
      at: [30, 60],
      up: 10,
      glow: shine(gx, gy - 240, 420, '#C8DCFF', 0.35) + shine(20, 100, 360, '#FFB8C8', 0.3 * hugs),
    },
  );
}

/** "A ghost girl at the end of the corridor; the lights flicker, and suddenly she is closer." */
export function nearing(scene: Scene): Shown {
  const square = squareOf(scene);
  const { now } = square;
  const { time } = scene;
  const one = scene.by[0];
  // It is dark for a moment, and each time the way is shorter.
  const steps = [0, 0.3, 0.5, 0.66, 0.78];
  // The index of the last step already passed: at 0.55 the steps 0, 0.3 and 0.5 are behind, which
  // gives 2. The first step is 0, so a time below 0 would leave no valid index.
  const at = steps.filter(step => time >= step).length - 1;
  const since = time - steps[at]!;
  // Dark for 0.03 after every step but the first, and flickering for the last 0.05 before the
  // next. The figure changes its place exactly while the light is out, so no one sees it move.
  const isOut =
    (at > 0 && since < 0.03) || steps.some(step => step > time && step - time < 0.05 && Math.sin(now * 70) > -0.2);
  // One size for each step, so this list and steps must stay equally long, and the 4 below must
  // remain their last index.
  const far = [0.2, 0.36, 0.62, 1.15, 3][at]!;
  const isLast = at === 4;
  // The point where floor, ceiling, walls and doors all run together; the light hangs there too.
  const [vx, vy] = [0, -90];
  const wall = (side: number) =>
    fill(
      `M${side * 96} ${vy - 110}L${side * 1500} -1700V1500L${side * 96} ${vy + 100}Z`,
      beam(side < 0 ? ['#2E5A5E', '#5E8A86'] : ['#5E8A86', '#2E5A5E'], side < 0 ? -700 : 0, 0, side < 0 ? 0 : 700, 0),
    );
  // Doors get wider and farther apart towards us through the i * i term: the first covers 0.14 to
  // 0.24 of the way, the second 0.44 to 0.59. Top and bottom edges use the same parts as the
  // sides, which keeps them in line with the walls.
  const doors = [-1, 1]
    .flatMap(side =>
      times(4, i => {
        const [a, b] = [0.14 + i * 0.26 + i * i * 0.04, 0.24 + i * 0.3 + i * i * 0.05];
        const px = (part: number) => side * mix(96, 900, part);
        const top = (part: number) => mix(vy - 60, -620, part);
        const low = (part: number) => mix(vy + 100, 860, part);
        return fill(
          `M${px(a)} ${top(a)}L${px(b)} ${top(b)}V${low(b)}L${px(a)} ${low(a)}Z`,
          i % 2 ? '#7A4A3A' : '#3A4A6A',
        );
      }),
    )
    .join('');
  // The six lamps also grow with the square of i, and they turn grey with isOut, so they go out
  // together with the room.
  const corridor =
    rect(-1600, -1700, 3200, 3400, '#1E3238') +
    fill(`M-96 ${vy + 100}H96L1500 1500H-1500Z`, beam(['#6A7A7A', '#2E3A42'], 0, vy + 100, 0, 700)) +
    fill(`M-96 ${vy - 110}H96L1500 -1700H-1500Z`, '#2A3E42') +
    times(6, i =>
      fill(
        `M${-30 - i * i * 9} ${vy - 118 - i * i * 22}H${30 + i * i * 9}L${40 + i * i * 12} ${vy - 128 - i * i * 30}H${-40 - i * i * 12}Z`,
        isOut ? '#3A4A4E' : '#F4FFE8',
      ),
    ) +
    wall(-1) +
    wall(1) +
    doors +
    rect(-96, vy - 110, 192, 210, '#16262E') +
    rect(-44, vy - 60, 88, 160, '#22363E');
  // The origin is at her feet, so she grows upwards from the floor as the scale rises. Hair covers
  // the face until the last step, when that front piece is left out and eyes and mouth are added.
  const girl = place(
    // She hangs her head, and one doesn't see her face; in the end one does.
    fill('M-66 -20L-50 -250Q-46 -300 0 -304Q46 -300 50 -250L66 -20Q40 -4 20 -16T-20 -12T-66 -20Z', '#E4E8EC') +
      fill('M-66 -20L-50 -250L-20 -290L-30 -14Z', '#B4C0CA') +
      line('M-46 -262Q-70 -180 -62 -112M46 -262Q70 -180 62 -112', '#D4DCE2', 25) +
      disc(-61, -98, 13, '#C8D4D8', 18) +
      disc(61, -98, 13, '#C8D4D8', 18) +
      rect(-28, -22, 16, 24, '#C8D4D8', 6) +
      rect(12, -22, 16, 24, '#C8D4D8', 6) +
      disc(0, -352, 50, '#DCE6E8', 58) +
      (isLast
        ? disc(-19, -354, 13, '#0A0A10', 17) +
          disc(19, -354, 13, '#0A0A10', 17) +
          disc(-19, -352, 3.4, '#FFFFFF') +
          disc(19, -352, 3.4, '#FFFFFF') +
          disc(0, -312, 12, '#14080C', 22 + 3 * Math.sin(now * 30))
        : '') +
      fill(
        'M0 -418Q-66 -420 -64 -340Q-74 -250 -58 -212Q-40 -226 -36 -330Q-20 -372 0 -382Q20 -372 36 -330Q40 -226 58 -212Q74 -250 64 -340Q66 -420 0 -418Z',
        '#101018',
      ) +
      (isLast ? '' : fill('M-40 -392Q0 -410 40 -392Q46 -300 26 -252Q0 -240 -26 -252Q-46 -300 -40 -392Z', '#14141E')),
    { x: 0, y: 0, turn: isLast ? 5 * Math.sin(now * 1.2) : 0 },
  );
  // A bigger figure has to stand lower on the floor to seem nearer: size 0.62 gives about 216. At
  // the last step the feet are sent down to 1090, which brings the head, 352 * 3 higher, to about
  // 34, the middle of the view.
  const foot = isLast ? 1090 : mix(vy + 106, 420, (far - 0.2) / 0.85);
  const figure = one
    ? one.draw({
        x: vx,
        y: foot,
        scale: far * 0.86,
        pose: { face: isLast ? 'wicked' : 'stern', gaze: 0, nod: isLast ? 0 : 14 },
      })
    : place(girl, { x: vx, y: foot, scale: far });
  // The dark sheet is laid over corridor and figure at 0.93, so a trace of both remains. The shake
  // belongs to the last step and dies away within about 0.11 after it.
  return composed(
    square,
    corridor + figure + (isOut ? rect(-1700, -1700, 3400, 3400, '#030608', 0, { opacity: 0.93 }) : ''),
    {
      push: 0.05,
      shake: isLast ? 7 * Math.max(0, 1 - since * 9) : 0,
      glow: isOut ? '' : shine(0, vy, 260, '#D8FFE8', 0.3),
    },
  );
}
