/*
 * Stages scenes with the giant robot: waking, glowing in the dark, walking, being beaten on the
 * knee, lifting a person, carrying, resting and sheltering a town. Each drawing function reads the
 * told text for hour, colours and variants, turns the time into overlapping stretches of movement,
 * and hands a Rig to robot(). The results are layered from back to front with hills and grass, so
 * the order of the joined strings decides what hides what. The table at the end gives each scene
 * its word patterns and, where people or things appear, the players; the names of their looks must
 * be the ones the drawing function asks for.
 */
import { points, smooth } from '../../../assets/src/lib/path';
import { place } from '../../../assets/src/lib/svg';
import { within } from '../grips';
import {
  dark,
  disc,
  done,
  edges,
  fill,
  flock,
  line,
  many,
  mix,
  type Player,
  rect,
  type Stage,
  seen,
  shine,
  sky,
  starlight,
  sway,
  type Tableau,
  times,
  turned,
} from './kit';
import { cloud, dust, grass, HOURS, hills, hourOf } from './lands';
import { armTo, handOf, newer, type Rig, robot } from './robot';

/** An old giant robot and the people who know it. */

const FIELD = 'field meadow grass hill horizon farm village town valley fog mist dust rust dirt earth';
/**
 * Heads the shows text of each entry in the table, followed by FIELD except in the dark scene,
 * where there is no landscape.
 */
const HERSELF =
  'robot machine mech giant metal iron steel arm hand head eye lamp face shoulder body flower knee leg foot weapon pilot age war';

/**
 * Rusty unless a word such as new or shiny belongs to the robot itself, with at most one other
 * word and "giant" between them. "A shiny new giant robot" is clean, but "a robot in a clean
 * field" still rusts.
 */
const isRusty = (told: string) =>
  !/\b(?:new|shiny|clean|white|golden)\b(?= (?:\w+ )?(?:giant )?(?:robot|mech))/.test(told);
/**
 * A colour counts when it stands right before eyes or lamps. Red and green also count up to 24
 * characters after them within the same clause, as in "its eyes glow red"; the comma or full stop
 * that ends the clause breaks the link. Red is tested first.
 */
const lampsOf = (told: string) =>
  /\bred\b(?= (?:eyes|lamps|lights|glow))|\b(?:eyes|lamps)[^.,]{0,24}\bred\b/.test(told)
    ? '#FF6A4A'
    : /\b(?:green)\b(?= (?:eyes|lamps|lights))|\b(?:eyes|lamps)[^.,]{0,24}\bgreen\b/.test(told)
      ? '#8CFF9A'
      : /\b(?:yellow|golden|orange)\b(?= (?:eyes|lamps|lights))/.test(told)
        ? '#FFD25A'
        : '#7FF0FF';
/**
 * What the text says about the machine itself. The scenes spread this first and add their pose
 * after it, so a pose value would win if both set the same field.
 */
const rigFor = (told: string): Rig => ({
  isRusty: isRusty(told),
  lamps: lampsOf(told),
  isWhole: /\b(?:both|two) (?:arms|hands)\b|\bits (?:arms|hands)\b/.test(told),
});

/**
 * The player is called girl in the table whatever the text says; only the description changes. A
 * boy in the text outranks everybody, and a pilot or soldier counts only if no girl is mentioned.
 */
const girl = (told: string, look: Record<string, Player['looks'][string]>): Player => ({
  told: /\bboy\b/.test(told)
    ? 'a boy in overalls'
    : /\b(?:pilot|soldier)\b/.test(told) && !/\bgirl\b/.test(told)
      ? 'a woman in a leather jacket'
      : 'a girl with short red hair in overalls',
  looks: look,
});

/**
 * Shared by lifts() and by the players of the lifted entry, so that the sits look exists whenever
 * the drawing asks for it.
 */
const SITS = /\b(?:sits?|sitting|seated|chill\w*|relax\w*|rest|rests|resting)\b/;

/** It has stood there for forty years: up to its waist in the field, with birds on its head. */
function wakes(time: number, stage: Stage) {
  const { told } = stage;
  const hour = hourOf(told, 'dawn');
  const isUp = /\b(?:stands? up|gets? up|rises?|stand up|rising|standing up|getting up)\b/.test(told);
  const t = turned(time, stage);
  // One eye lights after the other, and flicker() chops the start of each: for 0.07 it jumps
  // between the lit value and 0.2.
  const [first, second] = [done(t, 0.2, 0.27), done(t, 0.32, 0.39)];
  // An old lamp doesn't burn at once.
  const flicker = (lit: number, at: number) => (t > at && t < at + 0.07 ? (Math.floor(t * 70) % 2 ? lit : 0.2) : lit);
  // The head comes up from 0.36, just before the second eye is fully lit. The birds leave at that
  // same moment, as if shaken off.
  const nod = 1 - done(t, 0.36, 0.58);
  // Rising starts at 0.52, while the head is still on its way up, so that the two movements flow
  // into each other. Without words for standing up it stays 0.
  const up = isUp ? done(t, 0.52, 0.94) : 0;
  const away = done(t, 0.36, 1);
  const shake = isUp && t > 0.52 && t < 0.94 ? 5 * Math.sin(t * 210) : 0;
  // The feet start far below the edge of the near hill, which is what makes the robot look sunk
  // into the field.
  const [x, foot] = [0, mix(640, 420, up)];
  const rig = {
    ...rigFor(told),
    eyes: [flicker(first, 0.2), flicker(second, 0.32)] as const,
    nod,
    arm: [mix(4, 14, up), -6] as const,
  };
  // It shrinks from 0.98 to 0.78 while it rises, so that it still fits: standing, its top is at
  // 420 - 1004 * 0.78 = -363, where the old scale would give -564.
  const body = place(robot(rig), { x, y: foot, scale: isUp ? mix(0.98, 0.78, up) : 0.98 });
  // The birds at rest disappear as soon as away passes 0.01, and the flock below takes over with
  // the same value, so the same birds seem to fly up.
  const sitting = times(5, i => {
    const [px, py] = [[-120, -40, 60, 130, 230][i]!, [-318, -350, -346, -312, -20][i]!];
    return away > 0.01
      ? ''
      : place(fill('M-18 0Q-16 -20 4 -20L16 -30L26 -22L20 -14Q14 4 -6 4L-30 10Z', '#1C1826'), {
          x: px * 0.98,
          y: py + 96 * nod * 0.6 + 50,
        });
  });
  // The near hill and the grass come after the body and cover its legs. The sitting birds come
  // after it too, or the head would hide them.
  const scene =
    sky(hour.sky) +
    shine(-330, 60, 460, hour.sun, 0.8) +
    hills(150, hour.far, 2) +
    shine(0, 200, 700, hour.haze, 0.4) +
    hills(214, hour.land, 4) +
    body +
    sitting +
    flock(22, 8, away, { x: 0, y: -250, size: 0.9, far: 820 }) +
    dust(done(t, 0.34, 0.8), 9, 0, -240, 230, 620, '#B98A5E') +
    (isUp
      ? dust(done(t, 0.54, 1), 4, 0, 40, 330, 420, '#6B4A34') + cloud(0, 330, 420, done(t, 0.5, 1.05), '#C9A886')
      : '') +
    hills(320, hour.near, 1) +
    grass(330, 130, 92, hour.blade, time) +
    grass(430, 90, 130, hour.blade, time, 8);
  // When it stands up the view opens from 1.16 to 1 to make room; otherwise it closes in slowly on
  // the head.
  const near = isUp ? mix(1.16, 1, up) : mix(1, 1.2, done(time, 0, 1));
  return place(seen(scene, near, 0, isUp ? 0 : -60 * (near - 1) * 5), { x: shake }) + edges(0.6);
}

/** There is nothing else to be seen yet. */
function glows(time: number, stage: Stage) {
  const { told } = stage;
  const t = turned(time, stage);
  // A lamp is at 0 until its moment, jumps between 0.9 and 0.15 for 0.09, and then stays on. The
  // ramp is shorter than the flicker, so it has already ended when the flicker hands over.
  const at = (from: number) =>
    t > from && t < from + 0.09 ? (Math.floor(t * 80) % 2 ? 0.9 : 0.15) : done(t, from, from + 0.06);
  const eyes = [at(0.24), at(0.36)] as const;
  // The mean of both eyes thins the dark sheet: 0.93 with both out, 0.75 with one lit, 0.57 with
  // both, so that the body emerges in two steps.
  const lit = (eyes[0] + eyes[1]) / 2;
  // At this size and height the eyes land at 1440 - 830 * 1.72 = 12, near the middle of the
  // picture. They are painted again on top of the dark sheet, which would dim them otherwise. The
  // extra 84 follows the nod, which lowers the enlarged head by 0.5 * 96 * 1.72, about 83.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#04050C') +
    place(
      robot({
        ...rigFor(told),
        eyes,
        nod: 0.5 * (1 - done(t, 0.5, 0.75)),
        tip: 5 * done(t, 0.66, 0.9),
        hasFlowers: false,
      }),
      { x: 0, y: 1440, scale: 1.72 },
    ) +
    dark(0.93 - 0.36 * lit, '#04050C') +
    [-82, 82]
      .map(
        (x, i) =>
          disc(x * 1.72, 1440 - 830 * 1.72 + 84 * (1 - done(t, 0.5, 0.75)), 76, lampsOf(told), 76, {
            opacity: eyes[i]!,
          }) + shine(x * 1.72, 1440 - 830 * 1.72 + 84 * (1 - done(t, 0.5, 0.75)), 420, lampsOf(told), 0.6 * eyes[i]!),
      )
      .join('');
  return seen(scene, mix(1, 1.14, done(time, 0.3, 1))) + edges(0.7);
}

/** Over the hill, with steps that the ground feels; its successors stand there as they stopped. */
function comes(time: number, stage: Stage) {
  const { told } = stage;
  // Seen from behind it goes away: far then runs from near to distant, and size and foot follow.
  const isTurned = /\b(?:from behind|from the back|walks? away|leaves?)\b/.test(told);
  const areStopped =
    /\b(?:frozen|statues?|still|stopped|stop|other|new|newer|modern|sleek\w*|hundred\w*|dozens?|motionless)\b/.test(
      told,
    );
  const hour = hourOf(told, areStopped ? 'sunset' : 'dawn');
  const steps = 4;
  const phase = time * steps;
  // The sign changes with each step, so robot() lifts the left and the right foot in turn; the
  // same value swings the arm, tips the head and shifts the body.
  const step = Math.sin(phase * Math.PI);
  // The shock is strongest when a step begins and is gone after a fifth of it: at phase 1.1 it is
  // 0.5. Right at the start it is held at 0, since no foot has come down yet.
  const thud = Math.max(0, 1 - (phase % 1) * 5) * (time > 0.04 ? 1 : 0);
  // Both ramps begin before time 0 and end after time 1, so the robot is already under way in the
  // first frame and hasn't arrived in the last.
  const far = isTurned ? 1 - done(time, -0.3, 1.3) : done(time, -0.3, 1.2);
  // In a loop it walks on the spot at a fixed 0.6 of the way, about 0.76 in size. Growth would
  // make it jump back when the loop restarts.
  const size = mix(0.42, 0.98, stage.isLoop ? 0.6 : far);
  const foot = mix(250, 520, stage.isLoop ? 0.6 : far);
  const rig: Rig = { ...rigFor(told), step, isTurned, arm: [10 + 10 * step, -16], tip: 2 * step };
  // Row 0 is the small, distant line painted before the robot, and row 1 the large one painted
  // after it.
  const crowd = (row: number) =>
    times(row === 0 ? 13 : 7, i => {
      const spread = row === 0 ? 150 : 330;
      const x = (i - (row === 0 ? 6 : 3)) * spread + (row === 0 ? 40 : i > 3 ? 90 : -90);
      // Keeps the middle free for the robot. In the near row i = 3 falls at -90 and is dropped,
      // while its neighbours stand at -420 and 420.
      if (row === 1 && Math.abs(x) < 330) return '';
      return place(newer(), {
        x,
        y: row === 0 ? 268 + (i % 3) * 10 : 520,
        scale: row === 0 ? 0.26 : 0.78,
        flip: i % 2 === 0,
      });
    });
  // The rise in front of the robot is shown while far is below 0.5, so that it seems to climb over
  // the hill; when it walks away the rise stays throughout.
  const scene =
    sky(hour.sky) +
    shine(0, 90, 560, hour.sun, 0.95) +
    disc(0, 96, 90, hour.sun, 90, { opacity: hour === HOURS.fog ? 0.3 : 0.9 }) +
    hills(170, hour.far, 3) +
    (areStopped ? crowd(0) : '') +
    place(robot(rig), { x: 10 * step, y: foot + 6 * thud, scale: size }) +
    fill(smooth(points('-1300 420 .3, -700 380, 0 318, 700 380, 1300 420 .3, 1300 1300 0, -1300 1300 0')), hour.land, {
      opacity: isTurned || far < 0.5 ? 1 : 0,
    }) +
    flock(26, 5, (time * 1.1) % 1.2, { x: -420, y: 250, far: 700 }) +
    flock(22, 6, done(time, 0.25, 1.3), { x: 460, y: 260, far: 640 }) +
    shine(0, foot, 520, '#D8B48E', 0.5 * thud) +
    (areStopped ? crowd(1) : '') +
    hills(430, hour.near, 2) +
    grass(440, 110, 76, hour.blade, time);
  // The ground shakes by up to 9 with the thud, the edges don't.
  return (
    place(scene, { y: 9 * thud * Math.cos(time * 300), scale: 1.02 }) +
    (areStopped ? shine(0, 420, 900, hour.haze, 0.35) : '') +
    edges(0.6)
  );
}

/** She is fourteen, and furious with its knee. */
function knee(time: number, stage: Stage) {
  const { told, player } = stage;
  const hour = hourOf(told, 'day');
  const blows = stage.isLoop ? 4 : 5;
  const phase = (time * blows) % 1;
  const isDown = phase > 0.62 && phase < 0.9;
  // Jumps to 1 when the wrench lands at 0.62 and fades out by 0.87: at 0.72 it is 0.6. It drives
  // both the jolt of the shin and the sparks.
  const hit = phase > 0.62 ? Math.max(0, 1 - (phase - 0.62) * 4) : 0;
  // In a loop the robot looks at her from the first frame, because a head that turns would snap
  // back at the restart.
  const look = stage.isLoop ? 1 : done(time, 0.3, 0.55);
  // The negative gaze and tip point to the left, where she stands.
  const rig: Rig = {
    ...rigFor(told),
    eyes: [1, 1],
    gaze: [-0.9 * look, 0.9 * look],
    nod: 0.7 * look,
    tip: -13 * look,
    arm: [10, -14],
  };
  // It sits in the grass with one knee drawn up, which is as high as she is.
  const shin =
    rect(-96, -10, 192, 330, '#43535F', 40) +
    rect(-96, -10, 70, 330, '#5E7182', 34) +
    fill('M-120 330Q-130 230 -60 226H80Q140 230 130 330Z', '#222C36') +
    fill('M96 90Q20 110 40 190Q70 230 96 210Z', '#B4582E') +
    disc(0, 0, 120, '#5E7182') +
    fill('M-112 -40A120 120 0 0 1 20 -118Q-50 -40 -62 92A120 120 0 0 1 -112 -40Z', '#8397A6') +
    disc(8, 6, 62, '#43535F') +
    disc(8, 6, 36, '#222C36') +
    times(6, i => disc(8 + 88 * Math.cos(i), 6 + 88 * Math.sin(i), 8, '#222C36'));
  // Thigh and shin are separate shapes over the standing robot and hide its own legs, which turns
  // the same figure into a sitting one. The look names up and down are the ones defined for this
  // entry's player.
  const scene =
    sky(hour.sky) +
    shine(-500, -200, 620, hour.sun, 0.7) +
    hills(170, hour.far, 3) +
    hills(240, hour.land, 1) +
    place(robot(rig), { x: 230, y: 560, scale: 0.94 }) +
    fill('M120 330Q60 200 20 120L-40 60L60 20Q220 120 330 330Z', '#43535F') +
    place(shin, { x: -60 + 5 * hit, y: 96, scale: 0.92 }) +
    hills(372, hour.near, 2) +
    player('girl', { x: -316, y: 412, high: 640, look: isDown ? 'down' : 'up' }) +
    (hit > 0.1
      ? place(
          times(9, i =>
            line(
              `M${30 * Math.cos(i * 0.7)} ${30 * Math.sin(i * 0.7)}L${(44 + 66 * hit) * Math.cos(i * 0.7)} ${(44 + 66 * hit) * Math.sin(i * 0.7)}`,
              '#FFE9A0',
              8,
            ),
          ),
          { x: -176, y: 216 },
        )
      : '') +
    grass(440, 110, 70, hour.blade, time);
  return seen(scene, mix(1.06, 1.14, time), -40, 0) + edges(0.5);
}

/** In its hand, from the grass up to its face. */
function lifts(time: number, stage: Stage) {
  const { told, player } = stage;
  const sleeps = /\bsleep\w*|\basleep/.test(told);
  // Sitting yields to any word for lifting: "lifts the girl, who sits in its hand" shows the lift.
  const sits = SITS.test(told) && !/\b(?:lifts?|lifting|rais\w+|picks?|climbs?)\b/.test(told);
  const hour = hourOf(told, sleeps ? 'night' : 'sunset');
  const t = turned(time, stage);
  // Whoever sleeps or sits there was lifted long ago.
  const up = sleeps || sits ? 1 + 0.02 * sway(time) : done(t, 0.16, 0.72);
  // Both angles go through the same ramp, and the hand's path follows from them, so nothing else
  // has to be animated to carry the person up.
  const bent = [mix(34, 62, up), mix(10, 62, up)] as const;
  const rig: Rig = {
    ...rigFor(told),
    arm: bent,
    isOpen: true,
    gaze: [0.9, mix(0.9, 0.1, up)],
    nod: mix(0.6, 0.1, up),
    tip: mix(12, 7, up),
  };
  const [size, x, foot] = [0.92, -150, 690];
  const palm = handOf(bent);
  // From the robot's coordinates to the picture's: scale first, then add the place of the feet.
  // The palm starts at about (342, 432) and ends at about (428, 87).
  const [px, py] = [x + palm.x * size, foot + palm.y * size];
  // 1 beside the hand, 0 on it. The step is over at 0.17, just as the hand begins to rise at 0.16.
  // Without words for stepping on, the person is there from the start.
  const aside = /\b(?:steps?|climbs?|gets?|jumps?) (?:\w+ ){0,2}(?:on|onto|in|into)\b/.test(told)
    ? 1 - done(t, 0.03, 0.17)
    : 0;
  const isAngry = /\b(?:angry|shouts?|yells?|furious|screams?|shouting)\b/.test(told);
  // The order is a ranking: sleep, then sitting, then anger, and only a calm person changes from
  // standing to greeting once the hand is 0.7 of the way up. Anger switches between two looks
  // fourteen times per unit of time.
  const look = sleeps
    ? 'sleeps'
    : sits
      ? 'sits'
      : isAngry
        ? Math.floor(time * 14) % 2
          ? 'shout'
          : 'scold'
        : up > 0.7
          ? 'greet'
          : 'stand';
  // A hand of its own, painted after the person so that its edge covers the feet. The robot is
  // drawn with isOpen switched off again; otherwise there would be a second open palm behind them.
  const hand =
    fill('M-112 -8Q-120 40 -60 54H70Q124 42 116 -14L100 -46L82 -40L84 -4Z', '#222C36') +
    rect(-108, -8, 194, 14, '#43535F', 6);
  const scene =
    sky(hour.sky) +
    (hour === HOURS.night ? starlight(110, 160, { seed: 4, time }) : '') +
    shine(420, 60, 620, hour.sun, hour === HOURS.night ? 0.3 : 0.9) +
    hills(190, hour.far, 2) +
    hills(280, hour.land, 4) +
    place(robot({ ...rig, isOpen: false }), { x, y: foot, scale: size }) +
    player('girl', {
      // Whoever steps onto it has stood beside it.
      x: px + 190 * aside,
      y: mix(py - 4, 396, aside),
      high: 400,
      look: aside > 0 && aside < 1 ? 'walks' : look,
      step: time * 9,
      flip: true,
    }) +
    place(hand, { x: px, y: py, scale: 0.95 }) +
    hills(380, hour.near, 2) +
    grass(400, 120, 96, hour.blade, time);
  // Whoever sits or sleeps there is seen close from the first frame, as there is no lift to
  // follow.
  const close = sleeps || sits ? 1 : done(t, 0.3, 1);
  return seen(scene, mix(1, 1.34, close), mix(0, 70, close), mix(0, -110, close)) + edges(0.55);
}

/**
 * Word, description of the player, and height in the picture. The first match wins, so "a cat on a
 * truck" carries the cat.
 */
const CARGO: readonly (readonly [RegExp, string, number])[] = [
  [/\bcow\b/, 'a cow', 170],
  [/\bsheep|\blamb/, 'a sheep', 230],
  [/\bhorse/, 'a brown horse', 170],
  [/\bdog|\bpuppy/, 'a dog', 330],
  [/\bcat\b|\bkitten/, 'an orange cat', 420],
  [/\bcar\b/, 'a red car', 150],
  [/\btractor/, 'a tractor', 130],
  [/\btruck|\bbus\b/, 'a blue truck', 120],
  [/\btree/, 'a small tree', 150],
  [/\bflower/, 'a red flower', 430],
];

/** It is very careful with whatever is smaller than it. */
function carries(time: number, stage: Stage) {
  const { told } = stage;
  const hour = hourOf(told, 'day');
  const t = turned(time, stage);
  // Reach, lift, walk across and set down, one after the other with short pauses, so the thing is
  // held before it leaves the ground and has stopped before it sinks.
  const [reach, up, across, set] = [done(t, 0.04, 0.24), done(t, 0.28, 0.42), done(t, 0.42, 0.68), done(t, 0.7, 0.84)];
  const away = done(t, 0.88, 1);
  const high = CARGO.find(([word]) => word.test(told))?.[2] ?? 300;
  const [size, foot, ground] = [1.02, 600, 372];
  // It goes along with what it has in its hand.
  const x = mix(-440, -180, across);
  // Up and set cancel out: the thing hangs 200 above the ground between the two and stands on it
  // again when both are 1.
  const thing = { x: mix(-60, 330, across), y: ground - 200 * (up - set) };
  const tall = high * 0.62;
  // The hand holds it at 0.62 of its height. This is derived from the thing, so hand and load
  // can't drift apart during the walk.
  const grip = { x: thing.x, y: thing.y - tall };
  const free = { x: x + 330 * size, y: 130 };
  // 0 is the free hand beside the body and 1 the grip. Letting go starts at 0.88, after the thing
  // has been set down at 0.84.
  const hold = reach * (1 - away);
  const hand = { x: mix(free.x, grip.x, hold), y: mix(free.y, grip.y, hold) };
  // The reverse of what lifts() does: subtract the feet, then divide by the scale, because armTo()
  // expects the robot's own coordinates. For a cow at the start, the grip at (-60, 267) becomes
  // about (373, -327).
  const bent = armTo((hand.x - x) / size, (hand.y - foot) / size);
  const fence =
    times(6, i => rect(-12 + i * 36, -96, 20, 110, '#F4ECDC', 6)) +
    rect(-20, -74, 230, 14, '#DCD0BA') +
    rect(-20, -34, 230, 14, '#DCD0BA');
  // The fence lies between the start at -60 and the goal at 330 and is painted after the thing,
  // which passes behind it. The shadow stays on the ground and follows only sideways, which shows
  // how high the thing hangs.
  const scene =
    sky(hour.sky) +
    shine(-500, -160, 560, hour.sun, 0.7) +
    hills(190, hour.far, 3) +
    hills(270, hour.land, 1) +
    place(
      robot({
        ...rigFor(told),
        arm: bent,
        gaze: [0.9, 0.8],
        nod: 0.45,
        tip: 10,
        step: across > 0 && across < 1 ? Math.sin(time * 26) * 0.5 : 0,
      }),
      { x, y: foot, scale: size },
    ) +
    hills(340, hour.near, 2) +
    disc(thing.x, ground + 2, 90, '#14201A', 12, { opacity: 0.34 }) +
    stage.player('cargo', { ...thing, high, look: 'stands' }) +
    place(fence, { x: 110, y: ground + 34 }) +
    grass(440, 110, 60, hour.blade, time);
  return seen(scene, mix(1.04, 1.16, time), mix(-40, 70, time), 10) + edges(0.5);
}

/** High up on its shoulder, with the evening before them. */
function rests(time: number, stage: Stage) {
  const { told, player } = stage;
  const hour = hourOf(told, 'sunset');
  // Added to the robot and to whoever sits on it, so that they rise and sink as one.
  const breath = 5 * sway(time, 1);
  // If the text names nobody, the shoulder stays empty and the robot looks left to the sun instead
  // of right to its guest.
  const isSomebody = /\b(?:girl|boy|child|mechanic|pilot|kid|daughter|son|she|they)\b/.test(told);
  const eats = /\beat|sandwich|bread|apple/.test(told);
  // Scaled and placed like this, the shoulder is at about (275, 229), and the guest's position is
  // fitted to it: change one and the other must move too. When eating, one eighth in four is a
  // bite.
  const scene =
    sky(hour.sky) +
    many(hour === HOURS.night ? 60 : 0, 4, ({ between }) =>
      disc(between(-900, 900), between(-450, 100), between(1.5, 4), '#FFFFFF'),
    ) +
    shine(-420, 110, 640, hour.sun, 1) +
    disc(-420, 110, 84, hour.sun) +
    hills(230, hour.far, 3) +
    hills(300, hour.land, 1) +
    place(
      robot({
        ...rigFor(told),
        eyes: [0.8, 0.8],
        gaze: [isSomebody ? 0.8 : -0.8, 0],
        tip: 3 + 1.4 * sway(time, 1),
        arm: [4, -6],
      }),
      { x: -60, y: 1010 + breath, scale: 1.28 },
    ) +
    (isSomebody
      ? player('girl', {
          x: 292,
          y: 172 + breath,
          high: 560,
          look: eats ? (Math.floor(time * 8) % 4 === 0 ? 'bite' : 'sit') : 'sit',
          flip: true,
        })
      : '') +
    flock(9, 3, (time + 0.2) % 1, { x: -800, y: 60, far: 500, size: 0.6 }) +
    grass(470, 100, 70, hour.blade, time);
  return scene + edges(0.5);
}

/** Its one hand is over the roofs, and whatever falls from the sky falls on that. */
function shelters(time: number, stage: Stage) {
  const { told } = stage;
  const hour = hourOf(told, 'night');
  // The arm is in place at 0.34, just before the first burst at 0.36.
  const over = done(time, 0.08, 0.34);
  const house = (x: number, i: number) =>
    place(
      rect(-56, -90, 112, 110, ['#7A5A6A', '#5A6A8A', '#8A6A52'][i % 3]!) +
        fill('M-72 -84L0 -150L72 -84Z', '#3E2A38') +
        rect(-34, -62, 24, 30, '#FFD98A') +
        rect(12, -62, 24, 30, '#FFD98A'),
      { x, y: 372 + (i % 2) * 14, scale: 0.8 + (i % 3) * 0.12 },
    );
  // The moments of impact. missile() takes its x from a list by the same index, so both lists need
  // the same length.
  const bursts = [0.36, 0.46, 0.54, 0.63, 0.71, 0.8, 0.88];
  const missile = (at: number, i: number) => {
    const x = [60, 230, 130, 320, 20, 260, 160][i]!;
    const fall = within(time, at - 0.16, at);
    const blast = within(time, at, at + 0.14);
    // Comes in from the upper right and ends at (x, 96), just above the raised arm. With fall at
    // 0.5 the first one is at (270, -284).
    const [fx, fy] = [x + 420 * (1 - fall), 96 - 760 * (1 - fall)];
    return (
      (fall > 0 && fall < 1
        ? line(`M${fx} ${fy}L${fx + 110} ${fy - 200}`, '#FFD9A0', 12, { opacity: 0.6 }) +
          place(rect(-12, -46, 24, 76, '#D8DCE4', 10) + fill('M-12 -40L0 -70L12 -40Z', '#E2503A'), {
            x: fx,
            y: fy,
            turn: 208,
          })
        : '') +
      (blast > 0 && blast < 1
        ? shine(x, 96, 300, '#FFB84A', 1.2 * (1 - blast)) +
          many(9, i + 2, ({ between }) =>
            disc(
              x + between(-90, 90) * (0.5 + blast),
              80 - between(0, 130) * blast,
              between(20, 54) * (1 - blast * 0.6),
              blast < 0.4 ? '#FFE08A' : '#E2703A',
              undefined,
              { opacity: 1 - blast },
            ),
          )
        : '')
    );
  };
  // True for 0.05 after each burst; it shakes the scene and washes it with light.
  const hit = bursts.some(at => time > at && time < at + 0.05);
  const rig: Rig = {
    ...rigFor(told),
    arm: [mix(20, 82, over), mix(0, 14, over)],
    gaze: [0.8, 0.7],
    tip: 8 * over,
    nod: 0.5 * over,
  };
  // Missiles come after the robot, so the blasts show in front of its arm, and the houses come
  // after both, lined up below it.
  const scene =
    sky(hour.sky) +
    starlight(50, 60, { seed: 4 }) +
    hills(250, hour.far, 3) +
    place(robot(rig), { x: -270, y: 720, scale: 0.98 }) +
    bursts.map(missile).join('') +
    hills(384, hour.near, 2) +
    times(9, i => house(-110 + i * 78, i)) +
    shine(200, 330, 420, '#FFC878', 0.35) +
    hills(424, hour.blade, 1);
  return (
    place(seen(scene, mix(1, 1.1, time), 60, 20), { x: hit ? 7 * Math.sin(time * 400) : 0 }) +
    (hit ? dark(0.16, '#FFE0A0') : '') +
    edges(0.5)
  );
}

const ROBOT = /\b(?:robots?|mech|walker|(?:war|old|giant|huge|iron|rusty) machine)\b/;
const GIANT = /\b(?:giant|huge|old|rusty|enormous|big|massive|ancient|colossal|one[- ]armed|one arm)\b/;
/**
 * The const assertion keeps the feeling a literal type; as a plain string it wouldn't fit the type
 * of a look.
 */
const strike = (pose: 'cleave' | 'heave') => ({ pose, feel: 'anger' as const, holds: 'wrench' });

export const robots = {
  knee: {
    tells: [ROBOT, /\b(?:knee|leg|foot|shin)\b/, /\b(?:hit|bang|kick|beat|whack|smack|strik|knock|hammer)/],
    shows: `${HERSELF} ${FIELD} girl boy mechanic kid hit bang beat whack smack strike knock hammer wrench spanner tool look anger bend start work repair fix`,
    players: told => ({ girl: girl(told, { up: strike('cleave'), down: strike('heave') }) }),
    draw: knee,
  },
  lifted: {
    tells: [
      ROBOT,
      /\b(?:hand|palm)\b/,
      /\b(?:lift|rais|pick|hold|kneel|climb|tak|carr|sleep|sit|stand|chill|relax|rest)/,
      /\b(?:girl|boy|child|mechanic|pilot|woman|kid|her|him)\b/,
    ],
    unless: /\bmissile|\bbomb/,
    shows: `${HERSELF} ${FIELD} girl boy child mechanic kid pilot woman lower step ground iron onto up lift raise pick hold kneel climb take carry reach offer palm watch star moon sky sleep lie dream wrench overalls anger shout yell scream smile front eye-level put open sit chill relax rest hang sun wind hair`,
    // Spreading false adds nothing, so the sleeping and sitting looks exist only if the text calls
    // for them. The conditions here are at least as wide as those in lifts(), which must stay so,
    // or it would ask for a look that isn't there.
    players: told => ({
      girl: girl(told, {
        stand: { pose: 'stand', feel: 'surprise' },
        walks: { pose: 'walk', count: 6 },
        greet: { pose: 'wave', feel: 'smile' },
        shout: { pose: 'up', feel: 'shout', holds: 'wrench' },
        scold: { pose: 'point', feel: 'anger', holds: 'wrench' },
        ...(/\bsleep|\basleep/.test(told) && { sleeps: { pose: 'doze' as const, feel: 'asleep' as const } }),
        ...(SITS.test(told) && { sits: { pose: 'sit' as const, feel: 'smile' as const } }),
      }),
    }),
    draw: lifts,
  },
  carrying: {
    tells: [
      ROBOT,
      /\b(?:picks?|lifts?|carr\w+|puts?|holds?|rescues?|saves?)\b/,
      new RegExp(CARGO.map(([word]) => word.source).join('|')),
    ],
    unless: /\b(?:girl|boy|woman|man|child|throws?|eats?|street|city|kitchen|waters?|room|small robot|little robot)\b/,
    shows: `${HERSELF} ${FIELD} cow sheep lamb horse dog puppy cat kitten car tractor truck bus tree flower pick lift carry put hold rescue save set fence other side river flood care gentle`,
    // The find can be taken as successful because the third tells pattern is joined from the same
    // CARGO words; a text that matches it has an entry.
    players: told => ({
      cargo: { told: CARGO.find(([word]) => word.test(told))![1], size: 0.5, looks: { stands: {} } },
    }),
    draw: carries,
  },
  sheltering: {
    tells: [
      ROBOT,
      /\b(?:protect|shield|shelter|cover|save|hand over|defend|guard)/,
      /\b(?:town|village|city|school|house|people|children)/,
    ],
    shows: `${HERSELF} ${FIELD} city school house home people child protect shield shelter cover save defend guard put hold missile rocket bomb fire attack rain explosion explode fall hit small star`,
    draw: shelters,
  },
  resting: {
    tells: [
      ROBOT,
      /\b(?:shoulder|sit|sits|sitting|rest|watch|sleep)/,
      /\b(?:shoulder|sunset|stars|flowers?|evening|night|hand|cozy|cosy)\b/,
    ],
    unless: /\b(?:wak|birds? fl|turn|stands? up|walk)/,
    shows: `${HERSELF} ${FIELD} girl boy child mechanic kid pilot sit rest watch eat sandwich bread lunch sun wind hair star grow bird friend flowerpot poppy daisy`,
    // The sandwich is in the hand only if the text speaks of food; the bite look always has it, as
    // rests() uses that look only when somebody eats.
    players: told => ({
      girl: girl(told, {
        sit: { pose: 'sit', feel: 'smile', ...(/sandwich|bread|lunch|eat/.test(told) && { holds: 'sandwich' }) },
        bite: { pose: 'dine', feel: 'calm', holds: 'sandwich' },
      }),
    }),
    draw: rests,
  },
  waking: {
    tells: [
      ROBOT,
      /\b(?:wak|turn on|turns on|switch|light up|lights up|stands? up|gets? up|rises?|opens? (?:its|her|his) eyes|eyes? (?:\w+ )?(?:open|glow)|come to life|comes to life|coming)/,
    ],
    unless: /\b(?:out of the (?:sea|water|ocean|lake)|wrench|girl|boy|pod|lab|ship|factory|room|hall|walk|dark)\b/,
    shows: `${HERSELF} ${FIELD} wake turn switch light stand rise get open glow shine come life bird crow starling pigeon magpie fly flee scatter leave fall plant vine moss decade power lift raise shake slowly sun`,
    draw: wakes,
  },
  glowing: {
    tells: [
      /\b(?:robot|mech|android|machine)(?:'s|s)?\b/,
      /\beyes?\b|\blamps?\b/,
      /\b(?:dark|darkness|black|night|shadows?)\b/,
    ],
    unless:
      /\b(?:field|meadow|hill|birds?|corridor|hallway|city|street|forest|girl|boy|man|woman|walks?|freddy|bear|rabbit)\b/,
    shows: `${HERSELF} dark darkness black night shadow turn switch light glow open wake go shine flicker appear suddenly red close up scary`,
    draw: glows,
  },
  coming: {
    tells: [ROBOT, GIANT, /\b(?:walk|com|stomp|march|strid|step|pass)/],
    unless: /\b(?:girl|boy|street|city|desert|snow)\b/,
    shows: `${HERSELF} ${FIELD} walk come stomp march stride step pass approach shake tremble hundred dozen statue freeze stop robots sun bird fly tree earthquake row line army move leave stand rise surround`,
    draw: comes,
  },
} satisfies Record<string, Tableau>;
