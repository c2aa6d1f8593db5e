/*
 * Shows people who do nothing but be there, and lets words in the telling choose how they are
 * seen: in a lit doorway, in a rushing crowd, with open arms, small in a wide land, from behind,
 * or plainly. Each way takes the scene, places its figures and gives back a picture with a camera.
 * The rules form one shared list that serves both staying and standing. Sitting people also end up
 * here, and for them the seat search and the ground test come from the sitting deeds.
 */
import { beam } from '../../../../../art/lib/svg';
import { isBehindUs, isLonely } from '../../bearing';
import { shot } from '../../camera';
import { onGround, present, seatOf, sitting, standing, windIn } from '../../idle';
import { fill, mix, rect, shine, sway } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';
import { inRow } from '../calm';
import { isLow, seatFor } from './sitting';

/** People who are only there: how they are seen says what it is about. */

const isPeople = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson && !one.mount && !one.part.isAsleep);
/**
 * The pose is tested along with the telling, so a pose word alone can set off a rule.
 */
const tells = (scene: Scene, word: RegExp) => word.test(`${scene.beat.told ?? ''} ${scene.beat.pose ?? ''}`);

/** Their back is before us, and before them is all that they see. */
function beholding(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const some = by.slice(0, 3);
  const drawing = some
    .map((one, i) => {
      // Centres the row about 0: two are at -75 and 75, three at -150, 0 and 150.
      const x = (i - (some.length - 1) / 2) * 150;
      const pose = {
        isBehind: true,
        nod: 1.5 * sway(time, 1, i / 3),
        wind: Math.max(0.16, windIn(scene) * 1.5),
        wave: time * seconds,
      };
      return standing(scene, one, { x, pose }).drawing;
    })
    .join('');
  // For one alone the camera aims 120 to the side, which leaves room for what they look at.
  return shot(scene, drawing, some, { x: some.length > 1 ? 0 : 120, size: 'knees', nearer: 1.12 });
}

/** Small, in a wide land. */
function alone(scene: Scene): Shown {
  // The figures are drawn at 0.62 and the zoom stays close to 1, so the land keeps its size around
  // them. Their backs are turned unless the telling has them face us.
  const { by, time, seconds } = scene;
  const drawing = by
    .slice(0, 3)
    .map(
      (one, i) =>
        standing(scene, one, {
          x: -40 + i * 110,
          scale: 0.62,
          pose: {
            isBehind: !tells(scene, /\b(?:fac\w+|looks? at us)\b/),
            wind: Math.max(0.2, windIn(scene) * 1.5),
            wave: time * seconds,
          },
        }).drawing,
    )
    .join('');
  return { drawing, view: { x: 90, y: mix(-350, -330, time), zoom: mix(1.02, 1.14, time) }, isAlone: true };
}

/** Dark before the light of an open door; then one sees who it is. */
function inDoorway(scene: Scene): Shown {
  const { by, from, time, isNight } = scene;
  const one = by[0]!;
  // The door grows with a tall person but does not shrink for a small one: at height 0.6 it is
  // still 590 high, so a child looks small in it.
  const k = Math.max(1, one.high);
  const lit = from(0.4, 0.8);
  const wall = isNight || scene.isIndoors ? '#17141F' : '#221E2A';
  const glow = isNight ? '#F2C27A' : '#F6E6BE';
  const [w, h] = [150 * k, 590 * k];
  const door =
    rect(-w, -h, 2 * w, h, beam([glow, '#FFF8E6', glow], 0, -h, 0, 0)) + shine(0, -h * 0.55, 330, '#FFFFFF', 0.7);
  // The wall is one big shape with the doorway as a second outline inside it; evenodd makes that a
  // hole, through which the light drawn before it shows.
  const room =
    fill(`M-2400 -2000H2400V900H-2400ZM${-w} ${-h}V0H${w}V${-h}Z`, wall, { fillRule: 'evenodd' }) +
    fill(`M${-w} 0H${w}L${w * 2.5} 620H${-w * 2.5}Z`, glow, { opacity: 0.34 }) +
    rect(-w - 16, -h - 16, 2 * w + 32, 16, '#0E0C14') +
    rect(-w - 16, -h, 16, h, '#0E0C14') +
    rect(w, -h, 16, h, '#0E0C14');
  const seen = standing(scene, one, { pose: { gaze: 0.2, face: faceIn(scene), nod: 2 * sway(time, 1) } });
  // Share of the figure's own colour that is let through, from nearly black at 0.1 to 0.62 as the
  // face becomes visible.
  const dim = mix(0.1, 0.62, lit).toFixed(3);
  // The matrix scales red, green and blue by that share, adds a trace of cold tone, and leaves the
  // transparency alone, so the outline stays sharp. White becomes 0.13 in red at first and 0.65 at
  // the end.
  const dark = `<filter id="door" color-interpolation-filters="sRGB"><feColorMatrix values="${dim} 0 0 0 0.03 0 ${dim} 0 0 0.02 0 0 ${dim} 0 0.04 0 0 0 1 0"/></filter><g filter="url(#door)">${seen.drawing}</g>`;
  // The camera rises to the person's real height, not the door's, so that it finds a child's face
  // too.
  return {
    drawing: door + room + dark,
    view: { x: 0, y: mix(-300 * k, -400 * one.high, lit), zoom: mix(1.25, 2.3, from(0.2, 1)) / k },
    isAlone: true,
    isWhole: true,
  };
}

/** One stands still while everybody else hurries past. */
function amid(scene: Scene): Shown {
  const { by, players, time, seconds } = scene;
  const one = by[0]!;
  const rest = players.filter(other => other.isPerson && other !== one);
  // With nobody else in the scene the person's own figure is used for the crowd, which also keeps
  // the remainder below from dividing by zero.
  const crowd = rest.length ? rest : [one];
  const passing = (i: number, isBefore: boolean) => {
    const way = i % 2 ? -1 : 1;
    // Three speeds, 330, 390 and 450 a second, so that the passers-by do not move as one block.
    const gone = time * seconds * (330 + (i % 3) * 60);
    // Runs round a stretch from -1000 to 1000, and whoever leaves on one side returns on the
    // other. At the start number 3 is at 290, and at -290 after its direction is applied.
    const x = ((((gone + i * 430) % 2000) + 2000) % 2000) - 1000;
    // Counted from the way covered, one full swing of the legs for 330 units, so the faster ones
    // also step faster. The 0.3 puts them out of step with each other.
    const step = gone / 330 + i * 0.3;
    const swing = 30 * Math.sin(step * 6.283);
    const drawn = crowd[i % crowd.length]!.draw({
      x: way * x,
      y: isBefore ? 120 : -40,
      scale: isBefore ? 1.35 : 0.94,
      flip: way < 0,
      isAloft: true,
      pose: {
        gaze: 0.8,
        legs: [
          [swing, swing - 14],
          [-swing, -swing - 14],
        ],
        arms: [
          [-swing, -swing + 14],
          [swing, swing + 14],
        ],
      },
    });
    // Those in front are larger, lower, more transparent and more blurred. The names of the two
    // filters have to agree with the ones made below.
    return `<g opacity="${isBefore ? 0.82 : 0.9}" filter="url(#passing${isBefore ? 1 : 0})">${drawn}</g>`;
  };
  // Far stronger sideways than upwards, which reads as speed. The wider filter area keeps the
  // smear from being cut off at the sides.
  const blur = [0, 1]
    .map(
      i =>
        `<filter id="passing${i}" x="-20%" width="140%"><feGaussianBlur stdDeviation="${i ? '16 2' : '7 1'}"/></filter>`,
    )
    .join('');
  const seen = standing(scene, one, { pose: { gaze: 0.1, face: faceIn(scene), nod: 2 * sway(time, 1) } });
  // Five pass behind and two in front, with the one who stands still between them, unblurred.
  return shot(
    scene,
    blur +
      [0, 1, 2, 3, 4].map(i => passing(i, false)).join('') +
      seen.drawing +
      [5, 6].map(i => passing(i, true)).join(''),
    [one],
    { size: 'knees', nearer: 1.3 },
  );
}

/** Whoever is there, from the knees up; of one alone the camera wants to see the face. */
function there(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const some = by.slice(0, 5);
  // Told as sitting, marked as sitting, or having a seat: one of them is enough to seat the whole
  // row.
  const isSat = SITTING.test(scene.beat.told ?? '') || some.some(one => one.part.isSitting || seatOf(scene, one));
  // A seat that somebody already has goes before the ground, even by a campfire.
  const isGrounded = isSat && !some.some(one => seatOf(scene, one)) && isLow(scene);
  const seat = isSat && !isGrounded ? seatFor(scene, some[0]!, some.length > 1) : undefined;
  const apart = isGrounded ? 250 : isSat ? 150 : some.length > 3 ? 165 : 210;
  const drawing = inRow({ players: some }, apart)
    .map(({ one, x }, i) => {
      // The later half turns round to face the rest: the second of two, the third of three, the
      // last two of four.
      const flip = some.length > 1 && i >= some.length / 2;
      const pose = {
        nod: 2 * sway(time, 1, i / 3),
        gaze: some.length > 1 ? 0.6 : 0.35,
        face: faceIn(scene),
        wind: windIn(scene) * 1.5,
        wave: time * seconds,
      };
      if (isGrounded) return onGround(scene, one, { x, flip, pose }).drawing;
      if (!seat) return present(scene, one, { x, flip, pose }).drawing;
      // Several share what is drawn once.
      const own = i && some.length > 1 ? { ...seat, draw: () => '' } : seat;
      return sitting(scene, one, own, { x, pose: { ...pose, gaze: flip ? -0.5 : pose.gaze } }).drawing;
    })
    .join('');
  return shot(scene, drawing, some, {
    up: isGrounded ? -110 : isSat ? -30 : 0,
    size: some.length > 2 || isSat ? 'whole' : 'knees',
    nearer: some.length > 1 ? 1.1 : 1.32,
  });
}
const SITTING = /\b(?:sits?|sitting|sat|seated|perch\w*|squat\w*|slump\w*)\b/;

/** With open arms and their face to the sky: rain, light or the wind is what they have waited for. */
function open(scene: Scene): Shown {
  const { by, from, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const up = from(0.06, 0.4);
  // The breath is multiplied by the same ramp as the arms, so it grows in with the gesture and
  // does not shake them at the start.
  const breath = 6 * Math.sin(time * seconds * 1.6) * up;
  // Both hands go outwards and up from the hips as mirror images, while head and back lean away.
  // The eyes close once this is more than 0.6 done.
  const seen = standing(scene, one, {
    hands: [
      [mix(56, 200, up) * k, mix(-230, -400 - breath, up) * k],
      [mix(-56, -200, up) * k, mix(-230, -400 - breath, up) * k],
    ],
    pose: {
      nod: -17 * up,
      lean: -4 * up,
      gaze: 0.3,
      face: faceIn(scene, 'tender'),
      miming: up > 0.6 ? { lids: 'shut' } : undefined,
      gestures: ['open', 'open'],
      wind: 0.24,
      wave: time * seconds,
    },
  });
  return shot(scene, seen.drawing, [one], { size: 'knees', nearer: 1.2, up: 24 });
}

/**
 * The length is tested first, which makes the reads of the first player after it valid.
 */
const only = (scene: Scene) => scene.by.length === 1 && scene.by[0]!.isPerson && !scene.by[0]!.mount;
const isAt = (one: Player | undefined) => one?.part.doorway !== undefined;

/**
 * The narrow rules stand before the broad ones. The last three share the same test for awake
 * people without mounts, and the final one asks nothing more, so it would also fit whatever the
 * two before it take.
 */
const waiting: Deeds['stay'] = [
  {
    when: scene =>
      only(scene) &&
      (isAt(scene.by[0]) ||
        tells(
          scene,
          /\b(?:in|at) (?:the|an?|his|her|their)(?: \w+)? (?:door|doorway|doorframe)\b|\bsilhouette|\bdoorway\b/,
        )),
    play: inDoorway,
  },
  {
    when: scene =>
      only(scene) &&
      tells(
        scene,
        /\b(?:while|as) (?:everyone|everybody|people|others|the crowd|the others|passers|strangers)\b|\b(?:rush\w*|hurr\w*) past|\bcrowd (?:passes|rushes|moves)|\bamid\b/,
      ),
    play: amid,
  },
  {
    when: scene =>
      only(scene) &&
      tells(
        scene,
        /\barms (?:are )?(?:out\w*|wide|spread|open|stretched)\b|\b(?:spreads?|opens?|stretch\w*) (?:out )?(?:his|her|their) arms\b/,
      ),
    play: open,
  },
  { when: scene => isPeople(scene) && isLonely(scene), play: alone },
  { when: scene => isPeople(scene) && isBehindUs(scene), play: beholding },
  { when: isPeople, play: there },
];

/**
 * Standing takes over the list with one more condition: if the telling is about getting up, none
 * of these rules holds, because a still picture would miss the movement.
 */
export const standings: Deeds = {
  stay: waiting,
  // "Stands up" is told otherwise.
  stand: waiting.map(({ when, play }) => ({
    when: scene =>
      !tells(
        scene,
        /\b(?:stands?|gets?|got|stood|rises?|rose|standing) ?(?:up|to (?:his|her|their) feet)\b|\bris(?:es?|ing)\b/,
      ) && when!(scene),
    play,
  })),
};
