/*
 * Shows somebody looking, and mostly in two steps: the face whose eyes find something, then the
 * thing, person or land they see. The table at the end sends the special cases, such as a look at
 * us, into a mirror or at each other, to pictures of their own and leaves the rest to looking.
 * That one chooses by the words told, by who is in to and by how many seconds there are, and hands
 * each half of the time on as a scene of its own. The pictures depend on the scene alone, and
 * nothing is kept between them.
 */
import { standing, windIn } from '../idle';
import { during, insert, large } from '../insert';
import { mix, place, shine, sway } from '../kit';
import { faceIn } from '../moods';
import { portraits, shoulderOf } from '../portrait';
import { OWN_HANDS, seenHands, throughWindow } from '../sights';
import type { Player, Scene, Shown } from '../stage';
import type { Deeds } from '.';
import { besides, gestureOf } from './feelings';
import { byReflection, intoMirror } from './mirrors';

/** Whoever looks: first their face, and then what they see. */

/** Their eyes find it, and stay there. */
function facing(scene: Scene, one: Player, [x, y]: readonly [number, number]): Shown {
  const { from, time } = scene;
  // The eyes travel first and the feeling shows from half the time on, so that one sees it is an
  // answer to what they found. Looking right, with x 0.9, the gaze goes from 0.3 to 0.75; looking
  // left it goes to -0.15.
  const part = from(0.08, 0.3);
  const face = faceIn(scene);
  const isFelt = time > 0.5;
  return portraits(
    scene,
    [
      {
        one,
        face: isFelt ? face : 'calm',
        gaze: 0.3 + 0.5 * part * Math.sign(x || 1) * Math.abs(x),
        eyes: [x * part, y * part],
        tilt: -6 * y * part,
        ...(isFelt && face !== 'calm' && gestureOf(face, one.told)),
        up: from(0.5, 0.68),
      },
    ],
    '',
    mix(1, 1.16, time),
  );
}

/** All of them look there, or at us. */
function staring(scene: Scene): Shown {
  const { by, beat } = scene;
  const face = faceIn(scene, 'stern');
  const isUp = beat.way === 'up' || /\b(?:up|sky|stars?|moon)\b/.test(beat.told ?? '');
  const sitters = by.slice(0, 4).map(one => ({ one, face, gaze: isUp ? 0.3 : 0, eyes: [0, isUp ? -0.9 : 0] as const }));
  return portraits(scene, besides(sitters), '', mix(1, 1.12, scene.time));
}

/** Eye to eye. */
function confronting(scene: Scene): Shown {
  const { by, to, time, seconds } = scene;
  // Whoever is in both by and to is counted once. The table lets this through only with two
  // different people, so both are there.
  const [one, other] = [...by, ...to.filter(each => !by.includes(each))] as [Player, Player];
  const face = faceIn(scene, 'stern');
  const near = mix(300, 245, time);
  // One rises as the other sinks, so they don't breathe as one.
  const breath = 3 * Math.sin(time * seconds * 2);
  return portraits(
    scene,
    [
      { one, x: -near, low: breath, gaze: 1.6, face, size: 1.1 },
      { one: other, x: near, low: -breath, gaze: 1.6, face, flip: true, size: 1.1 },
    ],
    '',
    mix(1, 1.14, time),
  );
}

/** The thing alone, as they see it. */
function seenThing(scene: Scene, thing: Player): Shown {
  const { time } = scene;
  // Small things are shown large, as in a hand; from 0.8 up they stand at their own size and the
  // view fits itself to them.
  if (thing.high < 0.8) {
    const glow = shine(0, 0, 520, '#FFF2CC', 0.35);
    return insert(scene, glow + place(large(thing, 560, 460), { y: 230 + 5 * sway(time) }), {
      zoom: mix(1, 1.1, time),
    });
  }
  // Something 400 tall and 300 wide gets 620 / 400 = 1.55, and the view creeps from 6% below that
  // to 6% above. The cap of 1.7 keeps lesser things from filling too much.
  const zoom = Math.min(1.7, 620 / Math.max(thing.tall, thing.wide * 0.7));
  const y = -Math.min(thing.tall * 0.52, 420);
  return { drawing: thing.draw(), view: { x: 0, y, zoom: mix(zoom * 0.94, zoom * 1.06, time) }, isAlone: true };
}

/** From behind, before what they look at: the land, or the sky. */
function beholding(scene: Scene): Shown {
  const { by, time, seconds, beat } = scene;
  const isUp = beat.way === 'up' || /\b(?:sky|stars?|moon|clouds?|sunset|sunrise|ceiling)\b/.test(beat.told ?? '');
  const drawing = by
    .slice(0, 4)
    .map((one, i) => {
      // Four at most, at -230, -20, 190 and 400.
      const x = -230 + i * 210;
      return one.isPerson
        ? standing(scene, one, {
            x,
            y: 60,
            pose: { isBehind: true, nod: isUp ? -9 : 0, wind: windIn(scene) * 1.4, wave: time * seconds },
          }).drawing
        : one.draw({ x, y: 60 });
    })
    .join('');
  return {
    drawing,
    view: { x: mix(-60, 30, time), y: mix(-330, isUp ? -470 : -360, time), zoom: mix(1.24, 1.12, time) },
    isAlone: true,
  };
}

/** Somebody whom they see. */
function seenPerson(scene: Scene, who: readonly Player[]): Shown {
  // One such word about any of them closes the eyes of all who are shown. The word bounds keep
  // "somebody" from counting as a body.
  const isDead = who.some(({ told }) => /\b(?:dead|corpse|body)\b/.test(told));
  return portraits(
    scene,
    besides(
      who
        .slice(0, 3)
        .map(one => ({ one, face: isDead ? ('asleep' as const) : undefined, gaze: -0.3, eyes: [-0.5, 0] as const })),
    ),
    '',
    mix(1, 1.12, scene.time),
  );
}

const directionOf = ({ beat, to }: Scene): readonly [number, number] => {
  const told = beat.told ?? '';
  // Up is asked before down, so "looks up at the photo" gives up although a photo alone gives
  // down. A negative y is up.
  if (beat.way === 'up' || /\b(?:sky|stars?|moon|ceiling|up)\b/.test(told)) return [0.3, -0.9];
  if (
    beat.way === 'down' ||
    /\b(?:down|hands?|feet|floor|phone|letter|photo)\b/.test(told) ||
    (to[0] && to[0].high < 0.35)
  )
    return [0.3, 0.9];
  // With no hint at all they look to the right.
  return /\bleft\b/.test(told) ? [-0.9, 0] : [0.9, 0];
};

/** In so short a time there is but one picture: over their shoulder. */
const SHORT = 1.7;
function looking(scene: Scene): Shown {
  const { by, to, time, seconds, beat } = scene;
  // With several in by, the first lends the face.
  const [one] = by as [Player];
  const whom = to.filter(other => !by.includes(other));
  const people = whom.filter(({ isPerson }) => isPerson);
  const [thing] = whom.filter(({ isPerson }) => !isPerson);
  // Somebody who did something in an earlier beat has been seen already, so a short look may skip
  // their face.
  const isKnown = scene.before.some(earlier => earlier.by.some(id => scene.beat.by.includes(id)));
  const isOwn = !whom.length && OWN_HANDS.test(beat.told ?? '');
  const isWindow = /^(?:window|nightwindow|porthole)$/.test(thing?.name ?? '');
  // Takes the scene as an argument because it is played either over the whole time or over the
  // second part only. People go before things, and the land is what is left when there is neither.
  const second = (own: Scene) => {
    if (isOwn) return seenHands(own, one);
    if (isWindow) return throughWindow(own, one);
    return people.length ? seenPerson(own, people) : thing ? seenThing(own, thing) : beholding(own);
  };
  const isOut = !whom.length && /\bout of (?:the|an?|his|her) (?:[\w-]+ )?window\b/.test(beat.told ?? '');
  // A window in to is shown at once only if there is little time; otherwise the face comes first.
  // "Out of the kitchen window" with nobody and nothing in to goes there at any length.
  if ((isWindow && seconds < 2.6) || isOut) return throughWindow(scene, one);
  // What they see there is in their face.
  if (!whom.length && !isOwn && (scene.mood || beat.feel)) return facing(scene, one, directionOf(scene));
  if (seconds < SHORT) {
    if (people.length === 1)
      return portraits(scene, [{ one: people[0]!, x: -140, gaze: 0.4, eyes: [0.6, 0] }], shoulderOf(scene, one));
    return isOwn || (isKnown && whom.length) ? second(scene) : facing(scene, one, directionOf(scene));
  }
  // At the shortest, 1.7 seconds, the face has about 0.78 of them. Each part gets its own run of
  // time, so that its movements are completed within it.
  return time < 0.46 ? facing(during(scene, 0, 0.46), one, directionOf(scene)) : second(during(scene, 0.46, 1));
}

/** Straight at us, and nearer and nearer. */
function regarding(scene: Scene): Shown {
  const { by, time, seconds, beat } = scene;
  const [one] = by as [Player];
  const isFar = one.part.isAtEnd || /\b(?:end of|distance|far)\b/.test(beat.told ?? '');
  // From afar for the first half, then the face. Under 1.6 seconds there is no room for both, and
  // the face is shown alone.
  if (isFar && time < 0.5 && seconds > 1.6) {
    const seen = standing(scene, one, { y: -170, scale: 0.5, pose: { gaze: 0 } });
    return { drawing: seen.drawing, view: { x: 0, y: -330, zoom: mix(1, 1.5, time * 2) }, isAlone: true };
  }
  // A calm face would say nothing here, so it turns stern; any other stays.
  const face = faceIn(scene);
  return portraits(
    scene,
    [{ one, face: face === 'calm' ? 'stern' : face, gaze: 0, eyes: [0, 0] }],
    '',
    mix(0.9, 1.35, time),
  );
}

/**
 * The length is asked too, because every holds for an empty list and the plays below read by[0].
 */
const isByPerson = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);
/** Behind something so small there is only room for a face. */
function covering(scene: Scene): Shown {
  const { by, to, from, time } = scene;
  const [one, thing] = [by[0]!, to[0]!];
  const up = from(0.1, 0.4);
  // The thing comes up from below, from 760 to 196, and then only sways, while the eyes above it
  // go to one side and the other.
  const own = place(large(thing, 560, 400), {
    x: 0,
    y: mix(760, 196, up) + 5 * sway(time, 1),
    turn: 4 * sway(time, 1),
  });
  return portraits(
    scene,
    [{ one, face: faceIn(scene, 'calm'), eyes: [0.7 * Math.sin(time * 6), 0], arms: ['bent', 'bent'] }],
    own,
  );
}

const EACH_OTHER = /\b(?:each other|one another|face to face|into (?:his|her|their) eyes)\b/;

/**
 * The first that fits is played, and looking takes whatever people are left, so a new special case
 * must stand above it. What is not done by people alone may fit none of these, and is then up to
 * the families that come later in the list.
 */
export const looks: Deeds = {
  hide: [
    {
      when: scene =>
        isByPerson(scene) &&
        scene.by.length === 1 &&
        scene.to.length === 1 &&
        !scene.to[0]!.isPerson &&
        scene.to[0]!.high < 0.6,
      play: covering,
    },
  ],
  feel: [byReflection],
  look: [
    { when: scene => isByPerson(scene) && scene.beat.pose === 'camera', play: regarding },
    intoMirror,
    {
      // Counts different players, so it holds for two in by as well as for one in by and the other
      // in to.
      when: scene =>
        isByPerson(scene) &&
        EACH_OTHER.test(scene.beat.told ?? '') &&
        new Set([...scene.by, ...scene.to]).size === 2 &&
        scene.to.every(one => one.isPerson),
      play: confronting,
    },
    {
      // Several who look at nothing outside themselves. With 2.4 seconds or more, and no word of
      // staring, they go on to looking, which has time for two pictures.
      when: scene =>
        isByPerson(scene) &&
        scene.by.length > 1 &&
        !scene.to.some(one => !scene.by.includes(one)) &&
        (scene.seconds < 2.4 || /\bstar(?:e|es|ing)\b/.test(scene.beat.told ?? '')),
      play: staring,
    },
    { when: isByPerson, play: looking },
  ],
};
