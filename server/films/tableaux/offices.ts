/*
 * Draws four scenes of an animal in an office, each as one string of SVG markup for one moment. A
 * draw function takes time and the stage, reads told for the animal and for variants such as
 * night, turns time into progress values and joins shapes from back to front, since later markup
 * covers earlier. In a loop, one-way progress such as an entrance is held at a fixed value, so
 * that the end can meet the start. The table at the bottom ties word patterns, cast and draw
 * function together. Nothing here is kept between calls.
 */
import { clipTo, place } from '../../../assets/src/lib/svg';
import { approaching, beastIn, head, paw, suited } from './beasts';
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
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { cup, plant } from './things';
import { ANYBODY, WORN } from './words';

/** An office that belongs to an animal. Everybody there knows it, and nobody says a word. */

const isLate = (told: string) => /\b(?:night|evening|late|midnight|overtime)\b/.test(told);

/** High up, with the city below. */
function office(time: number, told: string) {
  // One flag switches the whole palette. The cloud is left out at night, while the lit windows
  // come from the two remainder tests further down, which leave some panes dark.
  const late = isLate(told);
  return (
    rect(-1300, -1300, 2600, 2600, late ? '#4A4A68' : '#C8D4D8') +
    rect(-560, -380, 1120, 480, late ? '#141A3C' : '#9CD0E8') +
    times(14, i => {
      // Heights look random but come from the index, so a building keeps its height from frame to
      // frame. They stay from 130 to 319: for i = 3, 249 % 190 = 59 gives 189, which has room for
      // floor(189 / 44) = 4 rows of windows.
      const high = 130 + ((i * 83) % 190);
      return (
        rect(-556 + i * 80, 100 - high, 74, high, late ? '#28305C' : i % 2 ? '#7AA8C4' : '#8CB6CE') +
        times(
          Math.floor(high / 44),
          j =>
            rect(-542 + i * 80, 116 - high + j * 42, 16, 18, late && (i + j) % 3 ? '#FFD880' : '#B8D8E8', 2) +
            rect(-514 + i * 80, 116 - high + j * 42, 16, 18, late && (i * j) % 3 ? '#FFD880' : '#B8D8E8', 2),
        )
      );
    }) +
    (late ? '' : disc(-380 + 30 * sway(time), -290, 70, '#FFFFFF', 24, { opacity: 0.8 })) +
    line('M-560 -380H560V100H-560ZM-190 -380V100M190 -380V100', late ? '#6A6A8C' : '#F4F6F4', 18) +
    rect(-1300, 100, 2600, 26, late ? '#5E5E80' : '#E4EAE8') +
    place(
      rect(-80, -60, 160, 120, '#FFFFFF', 4, { stroke: '#8A6A4A', strokeWidth: 12 }) +
        line('M-56 36L-20 4L10 20L56 -40', '#D8484A', 9),
      {
        x: 690,
        y: -190,
      },
    ) +
    place(plant(time), { x: -680, y: 200, scale: 1.8 })
  );
}

/** Where the top of the desk is, and where it ends. */
const [DESK, END] = [188, 400];
/**
 * The top runs from -920 to END, and the body stops 30 short of that, which makes the overhang.
 * The name goes into the markup as it is, so it has to be plain text without characters such as <
 * or &.
 */
const desk = (name: string) =>
  rect(-900, DESK + 22, END + 870, 900, '#7E4A32') +
  times(4, i => rect(-820 + i * 290, DESK + 70, 250, 420, '#6A3C28', 8)) +
  rect(-920, DESK, END + 920, 34, '#A8663F', 6) +
  rect(-920, DESK, END + 920, 9, '#C8845A', 4) +
  place(
    fill('M-120 0L-104 -62H104L120 0Z', '#D8B05A') +
      rect(-94, -52, 188, 42, '#3A2A26', 4) +
      `<text x="0" y="-20" font-size="34" font-weight="bold" font-family="sans-serif" text-anchor="middle" fill="#F4E0A8">${name}</text>`,
    { x: -430, y: DESK + 6 },
  );

/**
 * Both sides share one outline, so the swap from back to front halfway through the turn does not
 * change the shape. The back has a seam, the front six buttons in rows of three.
 */
const chairback = (isBehind = false) =>
  fill('M-190 420V-150Q-190 -270 0 -276Q190 -270 190 -150V420Z', '#4A2630') +
  fill('M-160 420V-140Q-160 -240 0 -246Q160 -240 160 -140V420Z', isBehind ? '#3A1C26' : '#64323E') +
  (isBehind
    ? line('M0 -240V420', '#2E141C', 8)
    : times(6, i => disc(-80 + (i % 3) * 80, -150 + Math.floor(i / 3) * 110, 9, '#3A1C26')));

/**
 * Words for what may be pushed. A coffee cup is drawn whichever of them matched.
 */
const CUP = /\b(?:cup|mug|coffee|tea|glass|vase|pen|things|stuff|papers?)\b/;

/** Whoever sits in the chair of the boss is the boss. */
function boss(time: number, stage: Stage) {
  // Two stories share this function: the animal pushes a cup off the desk, or its chair turns to
  // show it. The flag pushes chooses between them, and nearly every value below depends on it.
  const { told, isLoop } = stage;
  const looks = beastIn(told);
  // Needs both a thing and a verb: "knocks a mug off the desk" counts, "sits with a cup of coffee"
  // does not. The word "off" is enough as the verb.
  const pushes = CUP.test(told) && /\b(?:push\w*|knock\w*|throw\w*|shov\w*|off|swip\w*|drops?)\b/.test(told);
  // The push runs on plain time, the chair on the time that turned gives. Below, round is a
  // negated cosine: -1 shows the back, 0 is edge on, 1 faces us. Its size is used as the width
  // scale, with 0.08 as the least, so the chair never shrinks to nothing.
  const t = pushes ? time : turned(time, stage);
  // A chair that turns round shows who was in it all the time.
  const round = isLoop || pushes ? 1 : -Math.cos(Math.PI * done(t, 0.12, 0.42));
  // Three shoves with rests between them, each worth a third: after the first, taps is 1/3, and it
  // stays there until 0.32. In a loop the negative half of the sway is cut to 0, so the paw pauses
  // before it pushes again.
  const taps = isLoop
    ? 0.55 * Math.max(0, sway(time, 1, -0.1))
    : (done(t, 0.14, 0.22) + done(t, 0.32, 0.4) + done(t, 0.5, 0.56)) / 3;
  // The product of a rise and a fall: the paw goes out before the first shove at 0.14 and comes
  // back from 0.7, well after the last one has ended. In a loop it is fully out once taps reaches
  // 0.25.
  const reaches = isLoop ? Math.min(1, taps * 4) : done(t, 0.02, 0.12) * (1 - done(t, 0.7, 0.82));
  // At taps = 1 the cup stands at 190 + 210 * 1.06 = 412.6, just past END at 400. The factor has
  // to stay above 1, or the cup would drop through the desk.
  const cupAt = mix(190, 190 + (END - 190) * 1.06, taps);
  // A clock for the fall that starts when the last shove ends. It is 1 at t = 0.72, when the cup
  // lands, and goes on growing, because the splash and the glad face are timed by values above 1.
  const falls = isLoop || !pushes ? 0 : Math.max(0, (t - 0.56) / 0.16);
  // Two short blinks, each lasting 0.036 of the run. The result multiplies the lids, so a blink
  // works with whichever half-closed look is in use.
  const blink = [0.3, 0.86].some(at => Math.abs(time - at) < 0.018) ? 0.1 : 1;
  // The eyes leave us twice: just before the first shove, to find the cup, and during the fall
  // until falls is 1.4. The glad look waits for 1.2, a little after the landing.
  const air = {
    lids: blink * (pushes ? (falls > 0 ? 0.5 : 0.8) : 0.62),
    gaze: (pushes && t > 0.06 && t < 0.14) || (falls > 0 && falls < 1.4) ? ([0.9, 0.7] as const) : ([0, 0] as const),
    isGlad: falls > 1.2 || (!pushes && t > 0.5),
  };
  // Body and head sway apart from each other. This goes inside the group that is scaled with the
  // chair, so the animal turns with it.
  const sitter =
    place(suited('#2E3A5C', '#C8343E'), { y: 0 }) +
    place(head(looks, air), { y: 4 * sway(time, 2), turn: (pushes ? 4 : 7) * sway(time, 1, 0.1) });
  // The side is -1 or 1 and mirrors the shoulder, while x and y are the end of the sleeve in the
  // coordinates of the chair. The paw sits 30 further out.
  const arm = (side: number, x: number, y: number) =>
    line(`M${side * 176} 190Q${side * 196} 260 ${x} ${y}`, '#263050', 76) +
    place(paw(looks), { x: x + side * 30, y: y + 6 });
  const rest = { x: 120, y: 232 };
  // The arms are placed at -90, so + 90 cancels that shift and -84 keeps the sleeve left of the
  // cup. With the cup at 190 this gives 196, which is 106 in the scene, and the paw lands at 136.
  const push = { x: cupAt - 84 + 90, y: 222 };
  // Goes from 0 to 1 while falls goes from 1 to 1.7. The height of the bits uses 4 * splash * (1 -
  // splash), which is 0 at both ends and 1 in the middle, so they fly up and come down again.
  const splash = Math.min(1, Math.max(0, (falls - 1) / 0.7));
  // The desk has to come after the chair and before the cup and the arms, so that it hides the
  // lower body but not the paws. The arms do not scale with the chair, so they wait until round is
  // above 0.9. The cup goes when falls reaches 1, at 188 + 6 + 190 = 384, the height from which
  // the bits then start.
  const scene =
    office(time, told) +
    rect(-1300, 330, 2600, 900, isLate(told) ? '#34344E' : '#9AA4A8') +
    place(
      round < 0
        ? `<g transform="scale(${Math.max(0.08, -round)} 1)">${chairback(true)}</g>`
        : `<g transform="scale(${Math.max(0.08, round)} 1)">${chairback()}${sitter}</g>`,
      { x: -90, y: -60 },
    ) +
    desk('BOSS') +
    (pushes && falls < 1
      ? place(cup('coffee'), {
          x: cupAt + 60 * falls,
          y: DESK + 6 + 190 * falls * falls,
          scale: 0.62,
          turn: 118 * falls + (taps > 0.93 ? 8 : 0),
        })
      : '') +
    (round > 0.9
      ? place(arm(-1, -140, rest.y) + arm(1, mix(rest.x, push.x, pushes ? reaches : 0), mix(rest.y, push.y, reaches)), {
          x: -90,
          y: -60,
        })
      : '') +
    (splash > 0
      ? many(22, 4, ({ between }, i) =>
          place(i % 3 ? disc(0, 0, 12, '#5A3420') : fill('M-16 -10L18 -4L2 20Z', '#F4E8D4'), {
            x: 470 + between(-150, 150) * splash,
            y: 384 - between(60, 270) * 4 * splash * (1 - splash),
            turn: i * 40 + 300 * splash,
            scale: between(0.6, 1.4),
          }),
        ) + disc(470, 388, 150 * splash, '#5A3420', 17 * splash)
      : '');
  // The view drifts towards the end of the desk for a push and the other way for the chair. A
  // stage narrower than 600 gets 120 more, as the end of the desk lies far to the side.
  return (
    seen(
      scene,
      mix(1, 1.1, isLoop ? 0.5 : time),
      mix(0, pushes ? 50 : -60, isLoop ? 0.5 : time) + (pushes && stage.wide < 600 ? 120 : 0),
      0,
    ) + edges(0.4)
  );
}

/**
 * The number four is also written into the remainder in arrives and the loop over chairs in
 * presides. Change the length and those have to follow.
 */
const WORKERS = [
  'a man with dark hair in a grey suit',
  'a woman with black hair in a blue jacket',
  'a man with glasses in a brown suit',
  'a woman with blond hair in a red dress',
] as const;
/**
 * The first call fixes the looks, and the function it returns builds the cast. Its keys, worker0
 * to worker3, are the names that the scenes pass to player, and the same looks serve all four.
 */
const workers = (looks: Player['looks']) => () =>
  Object.fromEntries(WORKERS.map((told, i): [string, Player] => [`worker${i}`, { told, size: 0.62, looks }]));

/** It comes out of the lift, and they bow as it passes. */
function arrives(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  const looks = beastIn(told);
  // The doors start at 0.04 and the walk at 0.2, just before they are fully open. Both y and size
  // come from comes, so the animal grows as it moves down the carpet: at the loop value 0.62, y is
  // about 312 and size about 0.68.
  const open = isLoop ? 1 : done(time, 0.04, 0.22);
  const comes = isLoop ? 0.62 : done(time, 0.2, 1);
  const walks = isLoop || time > 0.2;
  const y = mix(168, 400, comes);
  const size = mix(0.3, 0.92, comes);
  // Closed, the two leaves meet at 0 and fill the opening from -170 to 170. Each slides 164 of its
  // 170, and the clip path around them cuts off what would stick out over the wall.
  const door = (side: number) =>
    rect(side < 0 ? -170 : 0, -330, 170, 500, '#A8B0BC', 0, { stroke: '#7E8694', strokeWidth: 6 });
  // Here i is 0 at the lift and 2 nearest to us. The left side takes workers 0, 1, 2 and the right
  // side 2, 3, 0, so two of them appear twice, but never face to face with themselves.
  const row = (side: number, i: number) => {
    const near = i / 2;
    // The bows start at 0.3, 0.46 and 0.62, following the walk, and nobody straightens up again.
    // In a loop the phase i / 6 makes the same wave.
    const at = isLoop ? 0 : 0.3 + i * 0.16;
    const bows = isLoop ? sway(time, 1, i / 6) > -0.6 : time > at;
    return player(`worker${(i + (side > 0 ? 2 : 0)) % 4}`, {
      x: side * mix(290, 560, near),
      y: mix(226, 410, near),
      high: mix(330, 590, near),
      look: bows ? 'bows' : 'waits',
      flip: side > 0,
    });
  };
  // The animal is drawn in one of two places. Until comes reaches 0.02 it stands behind the doors,
  // and is skipped while they are nearly shut. After that it comes behind row 2 but in front of
  // rows 0 and 1, so the nearest pair can overlap it.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#D4D8D4') +
    rect(-1300, -420, 2600, 30, '#F0F2EE') +
    times(4, i => shine([-560, -330, 330, 560][i]!, -400, 260, '#FFFFFF', 0.7)) +
    [-1, 1]
      .map(
        side =>
          place(plant(time), { x: side * 250, y: 184, scale: 0.8 }) +
          rect(side * 470 - 70, -260, 140, 190, '#8AA8B8', 4, { stroke: '#FFFFFF', strokeWidth: 12 }),
      )
      .join('') +
    rect(-1300, 170, 2600, 1100, '#9AA09E') +
    fill('M-150 170H150L520 900H-520Z', '#B4383E') +
    fill('M-150 170H-132L-460 900H-520ZM150 170H132L460 900H520Z', '#E0B45A') +
    rect(-196, -356, 392, 530, '#5E6674', 6) +
    rect(-170, -330, 340, 500, '#F6E8C4') +
    shine(0, -90, 260, '#FFFFFF', 0.7) +
    (comes < 0.02 && open > 0.1 ? place(approaching(looks, 0, { lids: 0.6 }), { x: 0, y, scale: size }) : '') +
    `<g clip-path="${clipTo('M-170 -330H170V170H-170Z')}">${place(door(-1), { x: -164 * open })}${place(door(1), { x: 164 * open })}</g>` +
    rect(-230, -356, 56, 530, '#5E6674') +
    rect(174, -356, 56, 530, '#5E6674') +
    rect(-50, -400, 100, 36, '#2A2E3A', 6) +
    fill('M-13 -374L0 -392L13 -374Z', '#FF9A3A') +
    row(-1, 0) +
    row(1, 0) +
    row(-1, 1) +
    row(1, 1) +
    (comes >= 0.02
      ? disc(0, y, 110 * size, '#4A1820', 15 * size, { opacity: 0.5 }) +
        place(approaching(looks, walks ? time * 7 : 0, { lids: 0.6, isGlad: comes > 0.8 }), { x: 0, y, scale: size })
      : '') +
    row(-1, 2) +
    row(1, 2);
  return seen(scene, mix(1, 1.06, isLoop ? 0.5 : time), 0, 0) + edges(0.36);
}

/** Its legs go under it, and its head goes before it: a bird that walks is 260 tall. */
function strolling(told: string, step: number) {
  // One whole step is one turn of the legs, since 6.283 is a full circle. The head uses twice that
  // and nods two times in a step.
  const { tone, deep, pale } = beastIn(told);
  const nod = 12 * Math.sin(step * 12.57);
  // The foot is lifted while the cosine is positive, which is just when the sine carries it
  // forward. On the way back it stays down. An ahead of 0.5 puts the other leg half a turn away.
  const leg = (ahead: number) => {
    const swing = 26 * Math.sin((step + ahead) * 6.283);
    const up = Math.max(0, 14 * Math.cos((step + ahead) * 6.283));
    return line(`M0 -70L${swing} ${-6 - up}M${swing - 12} ${-4 - up}H${swing + 24}`, '#D8605A', 10);
  };
  // The far leg comes before the body and the near leg after it, so the body hides only the top of
  // the far one.
  return (
    leg(0.5) +
    fill('M-70 -150L-196 -104L-186 -76L-50 -84Z', deep) +
    fill('M-96 -130Q-80 -60 10 -56Q84 -64 92 -140Q96 -190 66 -200Q10 -190 -30 -180Q-86 -170 -96 -130Z', tone) +
    fill('M-110 -122Q-60 -176 30 -160Q40 -100 -30 -84Q-84 -84 -110 -122Z', deep) +
    line('M-74 -112Q-30 -104 14 -132M-60 -96Q-24 -94 6 -112', tone, 7) +
    leg(0) +
    place(
      fill('M-30 66Q-32 0 -10 -22Q14 -50 46 -30Q62 -12 50 14Q44 44 52 76Z', tone) +
        fill('M-30 66Q-30 40 -24 22Q14 44 46 26Q46 50 52 76Z', '#5E9A86', { opacity: 0.75 }) +
        fill('M54 -18L88 -2L52 8Z', pale) +
        disc(32, -12, 9, '#F2A03A') +
        disc(33, -12, 5, '#16121C') +
        fill('M24 44L42 42L44 60L52 112L38 128L26 112L30 62Z', '#C8343E'),
      { x: 50 + nod, y: -226 },
    )
  );
}

/** Everybody gets up when it comes in. */
function presides(time: number, stage: Stage) {
  // The same look name means something else than in arrives: here waits is a salute, and sits is a
  // standing pose.
  const { told, player, isLoop, wide } = stage;
  const looks = beastIn(told);
  const comes = isLoop ? 1 : done(time, 0.02, 0.64);
  // Starts 170 beyond -wide, so the place where it enters follows the width of the stage.
  const x = mix(-wide - 170, 0, comes);
  const isBird = looks.kind === 'bird';
  // Ends the steps at 0.98, so the legs do not tread on the spot. A bird then gets step 0.25,
  // where the legs are furthest apart, both feet are down and the nod is about 0.
  const stepping = !isLoop && comes < 0.98;
  const near = isLoop ? 0.5 : done(time, 0.5, 1);
  // The table top covers 196 to 306 and the animal stands at 290, so it walks on the table. The
  // workers are drawn before the table, which hides their legs.
  const scene =
    office(time, told) +
    place(
      rect(-250, -150, 500, 230, '#FFFFFF', 6, { stroke: '#5E6674', strokeWidth: 14 }) +
        line('M-210 50V-110M-210 50H210', '#8A92A0', 7) +
        times(6, i => rect(-186 + i * 62, 46 - 26 * (i + 1), 40, 26 * (i + 1), i === 5 ? '#E0584A' : '#5A9AC0')),
      { x: 0, y: -250 },
    ) +
    times(4, i => {
      // Each one rises 0.09 after the one before, the last from 0.49 to 0.61. Sitting is only a
      // figure placed 130 lower, at 604 instead of 474, and the look changes once up is above 0.8.
      const up = isLoop ? 1 : done(time, 0.22 + i * 0.09, 0.34 + i * 0.09);
      const at = (i - 1.5) * 232;
      return (
        place(rect(-86, -170, 172, 420, '#3A3E50', 40), { x: at, y: 130 }) +
        player(`worker${i}`, { x: at, y: mix(604, 474, up), high: 590, look: up > 0.8 ? 'waits' : 'sits' })
      );
    }) +
    rect(-1300, 196, 2600, 900, '#8E5638') +
    rect(-1300, 196, 2600, 110, '#B87A50') +
    rect(-1300, 196, 2600, 9, '#D89C6E') +
    times(4, i =>
      fill(`M${-390 + i * 232} 240H${-290 + i * 232}L${-282 + i * 232} 284H${-402 + i * 232}Z`, '#F8F6F0'),
    ) +
    disc(x - 10, 288, 120, '#5A3420', 12, { opacity: 0.5 }) +
    (isBird
      ? place(strolling(told, stepping ? time * 9 : 0.25), { x, y: 290, scale: 1.05 })
      : place(approaching(looks, stepping ? time * 8 : 0, { lids: 0.6, isGlad: comes > 0.9 }), {
          x,
          y: 290,
          scale: 0.72,
        }));
  return seen(scene, mix(1.02, 1.14, near), 0, mix(0, 40, near)) + edges(0.4);
}

/** It works as long as somebody looks. */
function types(time: number, stage: Stage) {
  const { told, player, isLoop } = stage;
  const looks = beastIn(told);
  // Words for sleep count too, since the nap is part of this story: it happens when the door
  // opens. A loop leaves all of it out and shows only the typing.
  const hasBoss =
    !isLoop && /\b(?:boss|manager|owner|human|comes?|enters?|walks? in|door|sleep\w*|asleep|nap\w*)\b/.test(told);
  // The order tells the joke: the door is open at 0.5, the animal is down at 0.56, the boss
  // wonders from 0.8, and one look from under the lids follows at 0.86.
  const opens = hasBoss ? done(time, 0.42, 0.5) : 0;
  const sleeps = hasBoss ? done(time, 0.5, 0.56) : 0;
  const peeks = hasBoss && time > 0.86;
  // Flips between 0 and 1 forty times in a run. As 40 is even, time 1 gives 0 again, like time 0,
  // and a loop closes on the same paw.
  const beat = Math.floor(time * 40) % 2;
  // The boss comes after the bright opening and before the door leaf, so the leaf uncovers him.
  // The leaf is drawn from x = 0 and moved to 272, which makes it narrow towards its hinge, down
  // to 0.14 of its width.
  const scene =
    rect(-1300, -1300, 2600, 2600, isLate(told) ? '#5A5A7C' : '#D8C8A8') +
    rect(-1300, 140, 2600, 1200, isLate(told) ? '#44445E' : '#B8A484') +
    // The door behind it, and who stands in it.
    rect(250, -370, 270, 510, '#6E4A3A', 4) +
    rect(272, -350, 226, 490, '#FFF0C8') +
    (opens > 0.1 ? player('boss', { x: 386, y: 150, high: 440, look: time > 0.8 ? 'wonders' : 'looks' }) : '') +
    `<g transform="translate(272 0) scale(${Math.max(0.1, 1 - 0.86 * opens)} 1)">${rect(0, -350, 226, 490, '#A8744E') + rect(28, -320, 170, 180, '#8E5E3E', 6) + rect(28, -110, 170, 220, '#8E5E3E', 6) + disc(200, -90, 12, '#E8C060')}</g>` +
    place(
      rect(-130, -90, 260, 180, '#FFFFFF', 4, { stroke: '#8A6A4A', strokeWidth: 12 }) +
        line('M-96 56L-40 10L10 30L96 -60', '#5A9A6A', 10),
      {
        x: -470,
        y: -230,
      },
    ) +
    place(
      place(suited('#3E5A7A', '#E0A03A'), { y: 70 * sleeps }) +
        place(head(looks, { lids: sleeps > 0.5 ? (peeks ? 0.45 : 0) : 0.9, gaze: peeks ? [0.9, -0.3] : [0, 0.9] }), {
          y: 132 * sleeps + (sleeps > 0.5 ? 3 * sway(time, 3) : 4 * beat),
          turn: 16 * sleeps,
        }),
      { x: -110, y: -60 },
    ) +
    rect(-1300, 226, 2600, 900, '#8A5638') +
    rect(-1300, 226, 2600, 24, '#B0764E') +
    // What it writes on: we see the lid, and the paws beyond it.
    (sleeps > 0.5
      ? place(paw(looks), { x: -270, y: 222, scale: 1.1 }) + place(paw(looks), { x: 70, y: 222, scale: 1.1 })
      : place(paw(looks), { x: -200, y: 112 - 44 * beat, scale: 1.1 }) +
        place(paw(looks), { x: -20, y: 112 - 44 * (1 - beat), scale: 1.1 })) +
    fill('M-290 244L-270 118H50L70 244Z', '#B8C0CC') +
    fill('M-290 244L-270 118H-240L-256 244Z', '#DCE2EA') +
    disc(-110, 184, 20, '#8A94A4') +
    rect(-306, 236, 392, 20, '#8A94A4', 8) +
    (sleeps > 0.5
      ? times(3, i => {
          // The three letters are a third of a round apart. Their opacity is the sine of half a
          // circle, so it is 0 at both ends and the jump back to the start cannot be seen.
          const own = (time * 2.4 + i / 3) % 1;
          return `<text x="${40 + 90 * own + i * 8}" y="${30 - 190 * own}" font-size="${44 + 40 * own}" font-weight="bold" font-family="sans-serif" fill="#FFFFFF" opacity="${Math.sin(own * Math.PI)}">Z</text>`;
        })
      : many(9, 5, ({ between, next }) => {
          // A key starts at its own point of the round and fades as it flies, so it is gone when
          // the remainder wraps. It climbs until own is 0.75, at y = -25, and then sinks a little.
          const own = (next() + time * 6) % 1;
          return place(rect(-13, -13, 26, 26, '#F4F6F8', 5, { stroke: '#8A94A4', strokeWidth: 4, opacity: 1 - own }), {
            x: -110 + between(-260, 260) * own,
            y: 110 - 240 * own * (1.5 - own),
            turn: 300 * own,
          });
        })) +
    place(cup('coffee'), { x: 250, y: 262, scale: 0.7 });
  // With the boss in the story the view moves towards the door, otherwise the other way.
  return (
    seen(scene, mix(1.1, 1.2, isLoop ? 0.5 : time), mix(0, hasBoss ? 80 : -60, isLoop ? 0.5 : time), 0) + edges(0.4)
  );
}

/**
 * Matches single animals as whole words, so "cats" does not count. The same animals are listed
 * again in OFFICE, and a new one belongs in both.
 */
const BEAST = /\b(?:cat|kitten|kitty|dog|puppy|pigeon|bird|duck|goose|chicken|hen|seagull|gull|swan|penguin)\b/;
const OFFICE = `${ANYBODY} ${WORN} cat kitten kitty dog puppy pigeon bird duck goose chicken hen seagull gull swan penguin office boss ceo manager director desk table chair tie suit
  tiny little fat window city skyline company business work job worker employee colleague staff team building funny humor comedy serious important nobody`;

/**
 * The four entries are kept apart by each other's words: bossbeast gives up bowing, lifts,
 * meetings and typing, which the other three look for. The check with satisfies keeps the keys
 * known while it tests the shape.
 */
export const offices = {
  bossbeast: {
    tells: [
      BEAST,
      /\b(?:boss|ceo|manager|director|president|office|desk)\b/,
      /\b(?:chair|desk|sits?|sitting|cup|mug|coffee|boss|ceo|suit|tie)\b/,
    ],
    unless:
      /\b(?:typ(?:es?|ing)|laptop|computer|keyboard|bows?|bowing|stands? up|boardroom|meeting|elevator|lift|walks? in|attack\w*|bites?|sleeps?|asleep|home|explo\w*|fight\w*|evil lair|steals?|vet)\b/,
    shows: `${OFFICE} sit push knock throw shove swipe drop cup mug coffee tea glass vase pen thing stuff paper off edge floor swivel turn round spin break smash slow stare eye contact`,
    draw: boss,
  },
  bossarrives: {
    tells: [
      BEAST,
      /\b(?:bows?|bowing|bowed|kneel\w*|elevator|lift)\b/,
      /\b(?:office|workers?|employees?|staff|everyone|everybody|people|boss|colleagues)\b/,
    ],
    unless:
      /\b(?:boardroom|meeting|conference|king|queen|castle|dough|temple|street|fight\w*|stuck|stage|theat\w+|dojo)\b/,
    shows: `${OFFICE} bow kneel elevator lift corridor hall hallway lobby come walk arrive pass enter door open out everyone everybody all respect row carpet red slow`,
    players: workers({ waits: { pose: 'stand', feel: 'calm' }, bows: { pose: 'bow', feel: 'calm' } }),
    draw: arrives,
  },
  presides: {
    tells: [BEAST, /\b(?:boardroom|board room|meeting|conference)\b/],
    unless: /\b(?:attack\w*|bites?|fight\w*|explo\w*|zoom call|window breaks|laptop|sleep\w*)\b/,
    shows: `${OFFICE} boardroom board room meeting conference walk come enter arrive strut stroll march stand up rise get everyone everybody all people respect silence important briefcase call start`,
    players: workers({ sits: { pose: 'stand', feel: 'calm' }, waits: { pose: 'salute', feel: 'surprise' } }),
    draw: presides,
  },
  typesfast: {
    tells: [BEAST, /\b(?:typ(?:es?|ing)|laptop|computer|keyboard|e-?mails?)\b/],
    unless: /\b(?:hack\w*|steals?|two (?:cats|dogs)|explo\w*|walks? (?:over|across|on)|sits? on|throws?|fight\w*)\b/,
    shows: `${OFFICE} type laptop computer keyboard email write fast pretend sleep nap close eye snore come enter walk door open in catch home owner human busy report deadline stop look`,
    // The inner looks is the name of a look, used until 0.8, and wonders replaces it. Both names
    // have to match what types passes to player.
    players: () => ({
      boss: {
        told: 'a man with a moustache in a dark blue suit',
        size: 0.55,
        looks: { looks: { pose: 'stand', feel: 'thinking' }, wonders: { pose: 'ponder', feel: 'thinking' } },
      },
    }),
    draw: types,
  },
} satisfies Record<string, Tableau>;
