/*
 * Draws what people do with their bodies alone: hold a pose, sit, lie down, wake, get up, nod, or
 * blow a kiss. The table at the end tests the number of people and the name of the pose, and
 * several plays rely on that when they take the first person without checking. Most of the drawing
 * is left to shared helpers for standing, sitting, lying and portraits. What is decided here is
 * the timing: parts of the scene's time are turned into progress, and thresholds on it change
 * posture and face.
 */
import { table } from '../../../../kit/table';
import type { Posture } from '../../people/figure';
import { bedOf, lying } from '../abed';
import { held } from '../holding';
import { present, SEAT, seatOf, sitting, standing } from '../idle';
import { fill, mix, place, shine } from '../kit';
import { faceIn } from '../moods';
import { portraits, shoulderOf } from '../portrait';
import { isPosture, postures } from '../postures';
import type { Player, Put, Scene, Shown, Staging } from '../stage';
import type { Deeds } from '.';
import { inRow } from './calm';
import { sleeping } from './sleep';

/** What people do with no more than their bodies: they wave, bow, kneel, sit down. */

/** Of these the whole body tells something, and of the others their upper half. */
const LOW = /^(?:kneel|rest|lotus|sit|bow)$/;
/** A tool in their hand, where one is told. */
const toolIn = ({ beat, what }: Scene) =>
  what?.thing ? held(what) : beat.tool ? held({ name: beat.tool } as Parameters<typeof held>[0]) : undefined;

/** Poses that are known by another name. */
const ALIKE = table<Readonly<Record<string, string>>>({
  work: 'bow',
  muse: 'ponder',
  lean: 'hips',
  crawl: 'kneel',
  alone: 'hips',
});
/**
 * A missing pose becomes an empty name, and a name without an alias stays as it is.
 */
const nameOf = ({ beat: { pose = '' } }: Scene) => ALIKE[pose] ?? pose;

/** Those to whom it is done stand opposite, and say with their face what they think of it. */
function opposite(scene: Scene, x: number) {
  const { to, by, from } = scene;
  // Those who also act are left out, since they are drawn with the actors, and so are crowds.
  const seen = to.filter(one => !by.includes(one) && !one.part.isCrowd).slice(0, 3);
  return seen
    .map((one, i) =>
      one.isPerson
        ? present(scene, one, {
            x: x + i * 150,
            y: -i * 16,
            flip: true,
            pose: { gaze: 0.8, nod: 6 * from(0.5, 0.8), face: 'glad' },
          }).drawing
        : one.draw({ x: x + one.wide / 2, flip: true }),
    )
    .join('');
}

function posed(scene: Scene): Shown {
  const { by, to, time, seconds, from } = scene;
  const name = nameOf(scene);
  const make = isPosture(name) ? postures[name] : postures.hips;
  const part = from(0.06, 0.3);
  const others = to.filter(one => !by.includes(one));
  // This holds when several people act and everybody in to is one of them, so they do it to each
  // other. The later half is then turned round to face the first.
  const each = by.length > 1 && others.length === 0 && to.length > 1;
  const apart = each ? 620 : others.length ? 250 : by.length > 2 ? 230 : 300;
  // The row is centred on 0 and moves 190 to the left if somebody stands opposite. Two who act on
  // each other are at -310 and 310, and one person with a partner is at -190.
  const places = by.map((_, i) => (i - (by.length - 1) / 2) * apart - (others.length ? 190 : 0));
  const tool = toolIn(scene);
  const drawing = by
    .map((one, i) => {
      const x = places[i]!;
      const flip = each && i >= by.length / 2;
      if (!one.isPerson) return one.draw({ x, y: -30 * Math.abs(Math.sin(time * seconds * 6)) * part, flip });
      // Each person is 0.17 further along than the one before, so a group does not move as one.
      const pose: Posture = make(time * seconds + i * 0.17, part);
      // Until part passes 0.3 the face shows the mood of the scene, and after that the one that
      // goes with the posture.
      const put: Put = { x, flip, pose: { ...pose, face: part > 0.3 ? faceIn(scene, pose.face) : scene.mood } };
      return standing(scene, one, tool ? { ...put, holds: [tool, undefined] } : put).drawing;
    })
    .join('');
  const isWide = by.length + others.length > 2 || each;
  const tallest = Math.max(...[...by, ...others].map(one => (one.isPerson ? one.high : 0)));
  const zoom = isWide ? 1.05 : LOW.test(name) ? 1.25 : 1.4;
  // The camera aims lower for short people: a tallest height of 0.6 gives a factor of 0.72 and
  // turns -370 into about -266. The factor stops at 1, so taller people do not raise it further.
  return {
    drawing: opposite(scene, 190) + drawing,
    view: {
      x: 0,
      y: (LOW.test(name) || isWide ? -290 : -370) * Math.min(1, 0.3 + 0.7 * tallest),
      zoom: mix(zoom, zoom * 1.1, time),
    },
    isAlone: true,
  };
}

/** They come down on whatever is there to sit on. */
function seated(scene: Scene): Shown {
  const { by, to, from, time, players } = scene;
  // A seat named in to wins over one that is merely present, and there may be none at all.
  const seat = to.find(({ name }) => SEAT.test(name)) ?? players.find(({ name }) => SEAT.test(name));
  const part = from(0.2, 0.55);
  const drawing = by
    .slice(0, 3)
    .map((one, i) => {
      const x = (i - (Math.min(3, by.length) - 1) / 2) * 190;
      // In the first half they still stand and bend their legs, and from 0.5 on they are drawn
      // sitting. The sideways shift has shrunk from 30 to 15 by then, which keeps the change
      // small. The first person draws the seat so that it appears once.
      if (part < 0.5) {
        const put = { x: x + 30 * (1 - part), pose: { legs: towardsSeat(part), lean: 14 * part } };
        return (i === 0 && seat ? seat.draw({ x: -14 }) : '') + standing(scene, one, put).drawing;
      }
      return sitting(scene, one, seat, { x, pose: { lean: 6 * (1 - from(0.55, 0.7)) } }).drawing;
    })
    .join('');
  return { drawing, view: { x: 0, y: -260, zoom: mix(1.15, 1.35, time) }, isAlone: true };
}
/**
 * At 0 these are nearly straight legs, and close to 0.5, where the sitting figure takes over, they
 * have reached about 42, -12 and 31, -18.
 */
const towardsSeat = (part: number) =>
  [
    [7 + 70 * part, 3 - 30 * part],
    [-7 + 76 * part, -3 - 30 * part],
  ] as const;

/** They lie there in the end: from above one sees their face. */
function laid(scene: Scene): Shown {
  const { by, time, beat, from } = scene;
  const [one] = by as [Player];
  const isAsleep =
    beat.feel === 'asleep' || /\b(?:sleep|nap|asleep|doz)/.test(beat.told ?? '') || bedOf(scene, one) === 'bed';
  // Somebody asleep with nothing to lie on is handed to the general play for sleep, so the ground
  // below is left for those who are awake.
  if (isAsleep && !bedOf(scene, one)) return sleeping(scene);
  const isShut = isAsleep ? time > 0.3 : false;
  // The body slides in during the first quarter. A sleeper's lids are half closed from 0.12 and
  // shut after 0.3, while somebody awake keeps looking about.
  return lying(
    scene,
    one,
    bedOf(scene, one) ?? 'ground',
    {
      face: isShut ? 'shut' : (scene.mood ?? 'calm'),
      miming: isAsleep && !isShut && time > 0.12 ? { lids: 'half' } : undefined,
      eyes: isAsleep ? undefined : [0.2 * Math.sin(time * 5), -0.5],
    },
    { slid: mix(260, 0, from(0, 0.25)), isAsleep: isShut },
  );
}

/** Out of sleep, and with a start out of a bad dream. */
function waking(scene: Scene): Shown {
  const { by, time, beat, from } = scene;
  const [one] = by as [Player];
  const isStarted =
    /\b(?:scream\w*|nightmare|gasp\w*|start|shock\w*|bolt\w*|suddenly)\b/.test(beat.told ?? '') ||
    beat.feel === 'shout' ||
    beat.feel === 'fear';
  // A start opens the eyes at 0.34, with no half-open lids before it. A calm waking has shut lids
  // until 0.34, half-open ones until 0.5, and open ones after that.
  const at = isStarted ? 0.34 : 0.5;
  const lids = time < at - 0.16 ? 'shut' : time < at && !isStarted ? 'half' : isStarted ? 'wide' : 'open';
  const isUp = time >= at;
  const mood = isStarted ? 'scream' : (scene.mood ?? 'calm');
  // Somebody startled sits up at once, between 0.34 and 0.46. A calm sleeper first looks round and
  // rises between 0.72 and 0.95.
  return lying(
    scene,
    one,
    bedOf(scene, one) ?? 'ground',
    {
      face: isUp ? mood : 'shut',
      miming: isUp
        ? isStarted
          ? undefined
          : { lids: 'open' }
        : { lids: time < at - 0.16 ? 'shut' : lids === 'half' ? 'half' : 'shut' },
      eyes: isUp && !isStarted ? [Math.sin((time - at) * 9) * 0.8, 0] : undefined,
      ...(isUp && isStarted && { acts: ['cheek', 'cheek'] as const }),
    },
    { risen: isStarted ? from(at, at + 0.12) : from(0.72, 0.95), isAsleep: time < at - 0.2 && !isStarted },
  );
}

/** They get up from where they sat, or only stand there. */
function rising(scene: Scene): Shown {
  const { by, from, time } = scene;
  const part = from(0.15, 0.5);
  const drawing = inRow({ players: by.slice(0, 4) }, 260)
    .map(({ one, x }) => {
      const seat = seatOf(scene, one);
      if (!one.isPerson) return one.draw({ x });
      // Below 0.55 they sit and lean forward by up to about 9, and then they are drawn standing.
      // From there the seat has to be drawn separately, and it comes first so that it stays behind
      // them.
      const isUp = part > 0.55;
      const own = isUp ? standing(scene, one, { x: x + 26 * part }).drawing : '';
      return isUp
        ? (seat?.draw({ x: x - 14 }) ?? '') + own
        : sitting(scene, one, seat, { x, pose: { lean: 16 * part } }).drawing;
    })
    .join('');
  // A giant is seen with his head, too.
  const high = Math.max(1, ...by.map(one => one.high));
  // The aim is multiplied by the greatest height and the zoom divided by it. Because high is at
  // least 1, short people do not bring the camera closer.
  return { drawing, view: { x: 0, y: -290 * high, zoom: mix(1.2, 1.3, time) / high }, isAlone: true };
}

/** Something is in their mouth, or at it: a pipe, a whistle, a toothbrush. */
function mouthing(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const [one] = by as [Player];
  const tool = toolIn(scene);
  const isScrubbing = scene.beat.tool === 'toothbrush';
  const shake = isScrubbing ? 9 * Math.sin(time * seconds * 26) : 0;
  // A first pose with the same gaze as the final one finds the head, so the hand ends up at the
  // mouth that is really drawn.
  const [x, y] = one.act({ pose: { gaze: 0.3 } }).head;
  const hand = [x + 30 + shake, y + 74 * one.high] as const;
  const seen = one.act({
    hands: [undefined, hand],
    holds: [undefined, tool && { ...tool, turn: 62 }],
    pose: { gaze: 0.3, face: isScrubbing ? 'grin' : (faceIn(scene) ?? 'calm') },
  });
  return { drawing: seen.drawing, view: { x, y: y + 30, zoom: mix(2.4, 2.7, time) }, isNear: true, isAlone: true };
}

/** A kiss that flies, or a light that goes on above somebody. */
function signing(scene: Scene): Shown {
  const { by, to, time, seconds, beat, from } = scene;
  const [one] = by as [Player];
  const [whom] = to.filter(other => other.isPerson && other !== one);
  // One person alone is in the middle, and with somebody to look at they move left to leave room
  // for that person's shoulder.
  const x = whom ? -150 : 0;
  if (beat.pose === 'idea') {
    const lit = from(0.34, 0.42);
    // The bulb grows from 0.28 to 0.4 and lights up from 0.34 to 0.42. Its colour, the face and
    // the hand all change when lit passes 0.5, so they change together.
    const bulb = place(
      shine(0, -60, 190, '#FFE680', 0.9 * lit) +
        fill(
          'M-34 -20Q-62 -52 -58 -84Q-50 -138 0 -140Q50 -138 58 -84Q62 -52 34 -20Z',
          lit > 0.5 ? '#FFE04A' : '#B8C0CC',
        ) +
        fill('M-28 -14H28V20Q0 34 -28 20Z', '#8A93A6'),
      { x: 250, y: -190, scale: 1.1 * Math.max(0.01, from(0.28, 0.4)) },
    );
    return portraits(
      scene,
      [{ one, face: lit > 0.5 ? 'cheer' : 'thinking', acts: [undefined, lit > 0.5 ? 'warn' : 'chin'] }],
      bulb,
    );
  }
  // The heart sets off at 0.4, the moment the kiss turns into a wink and the hand leaves the
  // mouth.
  const part = from(0.4, 0.95);
  const heart =
    part > 0
      ? fill('M0 26C-34 4 -34 -26 -14 -28C-6 -28 0 -20 0 -14C0 -20 6 -28 14 -28C34 -26 34 4 0 26Z', '#F0405E')
      : '';
  // The heart flies 330 to the right and grows from 1 to 3.6. Because 3 is a little less than half
  // a turn, its arc comes down almost to where it began.
  const flown = place(heart, {
    x: x + 60 + 330 * part,
    y: 10 - 90 * Math.sin(part * 3) + 6 * Math.sin(time * seconds * 9),
    scale: 1 + 2.6 * part,
  });
  return portraits(
    scene,
    [{ one, x, gaze: 0.3, face: time < 0.4 ? 'kiss' : 'wink', acts: [undefined, time < 0.4 ? 'mouth' : 'palm'] }],
    (whom ? shoulderOf(scene, whom) : '') + flown,
  );
}

/** Only a head moves: that is seen from near by. */
function nodding(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  const [one] = by as [Player];
  const wave = Math.sin(time * seconds * 8);
  const isNo = beat.pose === 'deny';
  const [whom] = to.filter(other => other.isPerson && other !== one);
  // For a no the gaze swings both ways with the wave. For a yes the negative half is cut off, so
  // the head dips by up to 26 and comes back without rising above its rest.
  const sitter = {
    one,
    x: whom ? -150 : 0,
    face: faceIn(scene, isNo ? 'stern' : 'glad'),
    gaze: isNo ? 0.95 * wave : 0.2,
    low: isNo ? 0 : 26 * Math.max(0, wave),
    eyes: isNo ? ([0, 0] as const) : ([0.1, 0.5 * Math.max(0, wave)] as const),
  };
  return portraits(scene, [sitter], whom ? shoulderOf(scene, whom) : '');
}

const isByPeople = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);
/**
 * This tests the pose as the beat gives it, before any alias is applied.
 */
const isPose =
  (name: RegExp): NonNullable<Staging['when']> =>
  scene =>
    isByPeople(scene) && name.test(scene.beat.pose ?? '');

/**
 * Aliases count in the last entry for a pose alone, so "crawl" gets there as "kneel". The entries
 * for one person do not hold for a group.
 */
export const poses: Deeds = {
  blow: [{ when: scene => isByPeople(scene) && scene.by.length === 1 && scene.beat.tool === 'kiss', play: signing }],
  pose: [
    { when: scene => isPose(/^lie$/)(scene) && scene.by.length === 1, play: laid },
    { when: isPose(/^sit$/), play: seated },
    { when: scene => isPose(/^idea$/)(scene) && scene.by.length === 1, play: signing },
    { when: scene => isPose(/^eat$/)(scene) && scene.by.length === 1, play: mouthing },
    { when: scene => isPose(/^(?:nod|deny)$/)(scene) && scene.by.length === 1, play: nodding },
    { when: scene => isByPeople(scene) && isPosture(nameOf(scene)), play: posed },
  ],
  wake: [{ when: scene => isByPeople(scene) && scene.by.length === 1, play: waking }],
  stand: [{ when: isByPeople, play: rising }],
};
