/*
 * Stages people who feel something, from a plain portrait to mourning, sleep and a thought in a
 * cloud. The mood that feltIn reads picks the face, and feeling makes a sitter of it: the gesture
 * comes from the wording, the sway from the seconds gone by, the tears from the time since it
 * began. Up to four sitters go through besides to portraits, while a lone one with a living person
 * opposite is seen over a shoulder. No state is kept between frames, so a picture follows from its
 * scene alone.
 */
import type { MienName } from '../../people/miens';
import type { Bearing } from '../../people/near';
import { large } from '../insert';
import { disc, mix, place } from '../kit';
import { feltIn } from '../moods';
import { inHand, popped, portraits, type Sitter, seated, shoulderOf } from '../portrait';
import { postures } from '../postures';
import type { Player, Scene, Shown, Staging } from '../stage';
import type { Deeds } from '.';
import { sleeping } from './sleep';

/** A feeling is a face from near by. */

const one = (act: NonNullable<Bearing['acts']>[1], arm: 'hang' | 'hip' = 'hang'): Bearing => ({
  arms: [arm, 'hang'],
  acts: [undefined, act],
});
/**
 * Sets both hands and leaves arms out, unlike one, which lets the first arm hang or rest on the
 * hip.
 */
const two = (far: NonNullable<Bearing['acts']>[0], near: NonNullable<Bearing['acts']>[1]): Bearing => ({
  acts: [far, near],
});
const HIPS: Bearing = { arms: ['hip', 'hip'] };
/**
 * Holds nothing but shoulders, so spreading it after one or two keeps their arms and acts.
 */
const UP = { shoulders: [-16, -54] } as const;
const DOWN = { shoulders: [-34, 44] } as const;

/** What hands do then. Of several ways everybody has their own. */
const GESTURES: Partial<Record<MienName, readonly Bearing[]>> = {
  grin: [HIPS, {}],
  laugh: [two('belly', 'heart'), {}, one('heart')],
  cheer: [two('fist', 'fist')],
  smirk: [{ pose: 'folded' }, one('chin')],
  sly: [one('chin'), { pose: 'folded' }],
  wink: [one('two'), one('thumb', 'hip')],
  tender: [one('heart')],
  love: [two('heart', 'cheek'), two('cheek', 'cheek')],
  blush: [one('cheek'), two('cheek', 'cheek')],
  proud: [HIPS, one('lapel', 'hip')],
  sing: [two('palm', 'palm'), one('palm')],
  tired: [one('brow'), one('cheek')],
  yawn: [one('mouth')],
  bored: [one('rest'), one('cheek')],
  thinking: [one('chin'), two('hold', 'chin'), one('temple')],
  puzzled: [one('chin'), one('hair')],
  worry: [one('bite'), two('hold', 'bite')],
  guilty: [one('hold')],
  sorrow: [{ ...one('hold'), ...DOWN }],
  crying: [
    { ...one('heart'), ...DOWN },
    { ...one('hold'), ...DOWN },
  ],
  sobbing: [
    { ...two('hold', 'cheek'), ...DOWN },
    { ...one('brow'), ...DOWN },
  ],
  surprise: [
    { ...two('stop', 'stop'), ...UP },
    { ...one('heart'), ...UP },
  ],
  shocked: [
    { ...one('mouth'), ...UP },
    { ...two('cheek', 'cheek'), ...UP },
  ],
  fear: [
    { ...two('bite', 'bite'), ...UP },
    { ...two('stop', 'stop'), ...UP },
  ],
  scream: [{ ...two('cheek', 'cheek'), ...UP }],
  pain: [{ ...two('hold', 'temple'), ...UP }],
  disgust: [one('stop')],
  angry: [{ pose: 'folded' }, two('fist', 'fist')],
  shout: [one('warn', 'hip'), two('fist', 'palm')],
  furious: [two('fist', 'fist')],
  stern: [{ pose: 'folded' }],
};
export const gestureOf = (face: MienName, told: string): Bearing => {
  const all = GESTURES[face] ?? [{}];
  // The length of the person's own text picks the gesture, so it stays the same from frame to
  // frame: 7 characters and two gestures give 7 % 2 = 1, the second. An empty list would make the
  // index NaN and the result undefined, so a face needs at least one entry, if only {}.
  return all[told.length % all.length]!;
};

/** "Covers her mouth", "hides his face". */
const coveringOf = (told: string): Bearing | undefined =>
  !/\b(?:cover\w*|hid(?:es?|ing)|hands? (?:over|to|before))\b/.test(told)
    ? undefined
    : /\bmouth\b/.test(told)
      ? { ...one('mouth'), ...UP }
      : /\b(?:face|eyes)\b/.test(told)
        ? two('brow', 'brow')
        : undefined;

/** How a body moves with it, by its seconds. */
function moved(face: MienName, seconds: number): { tilt: number; low: number; x: number } {
  // 6.283 is about one full turn, so speed counts swings in a second: 0.25 takes four seconds for
  // one. Math.abs folds both halves of a swing to one side, so wave(2.3) gives 4.6 bumps in a
  // second.
  const wave = (speed: number) => Math.sin(seconds * speed * 6.283);
  if (/^(?:laugh|cheer)$/.test(face)) return { tilt: 5 * wave(0.9), low: 9 * Math.abs(wave(2.3)), x: 0 };
  if (face === 'sobbing') return { tilt: 3 * wave(0.6), low: 8 * Math.abs(wave(1.7)), x: 0 };
  if (/^(?:furious|scream|pain|shout)$/.test(face)) return { tilt: 2 * wave(1.3), low: 0, x: 3.5 * wave(9) };
  if (/^(?:fear|shocked)$/.test(face)) return { tilt: 0, low: 0, x: 2.5 * wave(8) };
  if (/^(?:tired|yawn|asleep)$/.test(face)) return { tilt: 3 * wave(0.25), low: 7 * wave(0.25), x: 0 };
  return { tilt: 2.5 * wave(0.3), low: 0, x: 0 };
}

/** Somebody who feels that from a part of the time on, and looked calm before. */
export function feeling(scene: Scene, player: Scene['by'][0], face: MienName, since = 0.1): Sitter {
  const { time, seconds, from } = scene;
  const isFelt = time >= since;
  const { tilt, low, x } = moved(face, time * seconds);
  // With something in hand the gesture has to yield: holds is spread after it and clears pose and
  // arms, so the order of the two spreads matters. Words about covering the face in turn go before
  // the gesture of the mood.
  const holds = inHand(scene, player, scene.beat.tool);
  // The four sudden feelings start with 34, the others with 12, and this is taken off low.
  const start = popped(time, since, /^(?:surprise|shocked|fear|scream)$/.test(face) ? 34 : 12);
  return {
    one: player,
    face: isFelt ? face : 'calm',
    ...(isFelt && (coveringOf(scene.beat.told ?? '') ?? gestureOf(face, player.told))),
    ...(holds && { holds, pose: undefined, arms: undefined, size: 0.76 }),
    up: holds ? 1 : from(since, since + 0.16),
    tilt: isFelt ? tilt : 0,
    low: low - start,
    x,
    wept: Math.max(0, time - since) * seconds,
  };
}

/** Beside each other, and turned to each other. */
export const besides = (sitters: readonly Sitter[]): Sitter[] => {
  // The index is the number of sitters: two are 500 apart, at -250 and 250, three are 390 apart,
  // at -390, 0 and 390. A lone one stays in the middle, and more than four get 300 again.
  const apart = [0, 0, 500, 390, 300][sitters.length] ?? 300;
  // The shift is added to x, so the trembling from moved is kept. Somebody with high 0.6 gets 0.4
  // * 330 = 132 more in low. The right half is flipped; of three that is the last one alone, as
  // index 1 is below 1.5.
  return sitters.map((one, i) => ({
    ...one,
    x: (one.x ?? 0) + (i - (sitters.length - 1) / 2) * apart,
    low: (one.low ?? 0) + Math.max(0, 1 - one.one.high) * 330,
    flip: i >= sitters.length / 2,
  }));
};

/**
 * Goes by the words in the text or by the part, so somebody asleep counts here too.
 */
const isDead = ({ told, part }: Player) =>
  /\b(?:dead|dying|killed|corpse|body|unconscious|fallen)\b/.test(told) || part.isAsleep === true;
const GRAVE = /^(?:tombstone|coffin|grave|urn|cross|altar)$/;
/**
 * Compares the objects themselves, so to and by must share the same Player objects.
 */
const whomIn = ({ to, by }: Scene) => to.filter(one => !by.includes(one));

/** Beside whoever lies there, or at a grave. */
function mourning(scene: Scene): Shown {
  const { by, time, seconds, from } = scene;
  // Both casts lean on the test in feelings, which lets in exactly one mourner and one other.
  const [one] = by as [Player];
  const [lost] = whomIn(scene) as [Player];
  const bent = from(0.05, 0.3);
  // Goes 3 to either side, in full into nod but only by 0.3 into lean, so the head shakes more
  // than the back.
  const sob = 3 * Math.sin(time * seconds * 10);
  // A person is turned by -90 to lie there. A thing moves right by half its width, so that a wide
  // one comes no nearer to the mourner: a width of 200 gives 170 + 100 = 270.
  const lies = lost.isPerson
    ? lost.draw({
        x: 450,
        y: -34,
        turn: -90,
        pose: {
          face: 'shut',
          arms: [
            [4, 2],
            [-4, -2],
          ],
        },
      })
    : lost.draw({ x: 170 + lost.wide / 2 });
  const seen = one.act({
    x: -150,
    pose: {
      ...postures.kneel(0, bent),
      arms: [
        [30, -150],
        [-10, 60],
      ],
      lean: 16 * bent + 0.3 * sob,
      nod: 12 + sob,
      face: feltIn(scene.beat) === 'crying' ? 'sobbing' : feltIn(scene.beat),
      wept: time * seconds,
    },
  });
  return {
    drawing: lies + seen.drawing,
    view: { x: mix(60, -30, time), y: mix(-230, -250, time), zoom: mix(1.3, 1.7, time) },
    isAlone: true,
  };
}

const isByPeople = ({ by }: Scene) => by.length > 0 && by.every(one => one.isPerson);

const felt: Staging = {
  when: isByPeople,
  play: scene => {
    const { by, beat } = scene;
    const face = feltIn(beat);
    const all = by.slice(0, 4).map(one => feeling(scene, one, face));
    // Only a lone person gets somebody opposite, the first in to who is a person and not dead.
    // Otherwise whom is undefined and the sitters go side by side.
    const [whom] = by.length === 1 ? whomIn(scene).filter(one => one.isPerson && !isDead(one)) : [];
    // Whoever is looked at stands before us.
    if (whom)
      return portraits(
        scene,
        [{ ...all[0]!, x: (all[0]!.x ?? 0) - 150, gaze: 0.5, eyes: [0.6, 0] }],
        shoulderOf(scene, whom),
      );
    return portraits(scene, besides(all));
  },
};

/** "Closes his eyes" is no sleep. */
const SHUT = /\bclos(?:es|ing) (?:his|her|its|their) eyes\b/;

/** What somebody thinks of is above them. */
function thinking(scene: Scene): Shown {
  const { by, from, time } = scene;
  const [one] = by as [Player];
  const [what] = whomIn(scene) as [Player];
  const part = from(0.25, 0.5);
  // A person is clipped to an ellipse 340 wide and 300 high, so that nothing of them hangs out of
  // the cloud.
  const inside = what.isPerson
    ? `<clipPath id="thought"><path d="M-170 0A170 150 0 1 0 170 0A170 150 0 1 0 -170 0Z"/></clipPath><g clip-path="url(#thought)">${place(seated(scene, { one: what, face: 'glad', size: 0.56 }), { y: 104 })}</g>`
    : place(large(what, 230, 190), { y: 95 });
  // The two small discs lead down to the thinker on the left. What is inside comes last, since
  // later shapes cover earlier ones.
  const cloud =
    disc(-190, 190, 17, '#FFFFFF') +
    disc(-150, 150, 27, '#FFFFFF') +
    disc(-110, 40, 110, '#FFFFFF', 90) +
    disc(110, 40, 110, '#FFFFFF', 90) +
    disc(0, -60, 150, '#FFFFFF', 100) +
    disc(0, 0, 195, '#FFFFFF', 150) +
    inside;
  const sitter = { ...feeling(scene, one, 'thinking'), x: -230, gaze: 0.5, eyes: [0.6, -0.7] as const };
  // The cloud grows with part but starts at a scale of 0.01, never at 0, and bobs by 6 around
  // -130.
  return portraits(
    scene,
    [sitter],
    place(cloud, { x: 210, y: -130 + 6 * Math.sin(time * 5), scale: Math.max(0.01, part) }),
  );
}

/**
 * The test of felt also holds wherever one of the three before it does, so the narrow cases have
 * to stay in front of it.
 */
export const feelings: Deeds = {
  feel: [
    {
      when: scene =>
        isByPeople(scene) &&
        scene.by.length === 1 &&
        whomIn(scene).length === 1 &&
        /^(?:crying|sobbing|sorrow|worry)$/.test(feltIn(scene.beat)) &&
        (isDead(whomIn(scene)[0]!) || GRAVE.test(whomIn(scene)[0]!.name)),
      play: mourning,
    },
    {
      when: scene =>
        isByPeople(scene) &&
        scene.by.length === 1 &&
        feltIn(scene.beat) === 'asleep' &&
        !SHUT.test(scene.beat.told ?? ''),
      play: sleeping,
    },
    {
      // The mood alone is not enough: without "thinks of" or "thinks about" in the text there is
      // nothing to put in the cloud, and felt shows the face.
      when: scene =>
        isByPeople(scene) &&
        scene.by.length === 1 &&
        whomIn(scene).length === 1 &&
        feltIn(scene.beat) === 'thinking' &&
        /\bthink\w* (?:of|about)\b/.test(scene.beat.told ?? ''),
      play: thinking,
    },
    felt,
  ],
};
