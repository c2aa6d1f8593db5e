/*
 * Stages three things done with raised or joined hands: showing something beside the face, holding
 * an umbrella over one or two, and standing hand in hand in a row. Each works out its hand
 * positions first and lets standing pose the figures around them. showing and sheltering then take
 * the holder's layers apart and put them together again, so that the layer called behind comes
 * last. The conditions at the end look at who takes part, at the thing and at the told words;
 * umbrellas are listed before things in general, which would otherwise fit them too.
 */
import { shot } from '../../camera';
import { drawnOf } from '../../drawn';
import { furniture } from '../../furnished';
import { held } from '../../holding';
import { standing } from '../../idle';
import { mix, type Point, place, sway } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Put, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Things that are held up to be seen, umbrellas that two are under, and hands that are held all round a table. */

/** Beside their face, so that one sees both. */
function showing(scene: Scene): Shown {
  const { by, to, what, from, time, seconds, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  // The condition for this staging uses the same search, so there is a thing by the time this
  // runs.
  const thing = what ?? to.find(other => !other.isPerson)!;
  const isHigh = /\b(?:high|over (?:his|her|their) head|above|up to the (?:sky|light)|in the air|triumph\w*)\b/.test(
    beat.told ?? '',
  );
  const isAtUs = /\b(?:shows?|holds? (?:it |them |one )?up|towards?|at us)\b/.test(beat.told ?? '');
  const up = from(0.06, 0.36);
  const hand: Point = [mix(60, isHigh ? 84 : 104, up) * k, mix(-236, isHigh ? -560 : -392, up) * k];
  // The wave grows with the lift, so a hand that is still low does not swing; half of it also
  // tilts the thing.
  const wave = /\bwav\w*\b/.test(beat.told ?? '') ? 24 * Math.sin(time * seconds * 8) * up : 0;
  const other = to.find(who => who.isPerson && who !== one);
  const x = other ? -120 : -30;
  const hold = held(thing, { turn: mix(14, 3, up) + wave * 0.5, size: 1.1 });
  const seen = standing(scene, one, {
    x,
    hands: [[hand[0] + x + wave, hand[1]], undefined],
    holds: [hold, undefined],
    pose: {
      gaze: 0.7,
      eyes: isAtUs && !other ? [0, 0] : [0.7, isHigh ? -0.7 : -0.1],
      face: faceIn(scene, 'calm'),
      nod: isHigh ? -9 * up : 0,
    },
  });
  const [behind, body, before] = seen.layers!();
  const friend = other
    ? standing(scene, other, { x: 150, flip: true, pose: { gaze: 0.8, face: up > 0.7 ? 'surprise' : 'calm' } }).drawing
    : '';
  return shot(scene, friend + body! + before! + behind!, other ? [one, other] : [one], {
    x: other ? 0 : 20,
    size: isHigh ? 'knees' : 'waist',
    up: isHigh ? 90 : 0,
    nearer: 1.18,
  });
}

/** Over oneself, or over both. */
function sheltering(scene: Scene): Shown {
  const { by, to, from, time, seconds, players } = scene;
  const one = by[0]!;
  const k = one.high;
  // A second person is looked for among targets and fellow actors; a mere bystander is drawn in
  // only when the words speak of sharing, of both or the like.
  const other =
    [...to, ...by.slice(1)].find(who => who.isPerson && who !== one) ??
    (/\b(?:over|shar\w+|both|together)\b/.test(scene.beat.told ?? '')
      ? players.find(who => who.isPerson && who !== one)
      : undefined);
  // Alone, the umbrella is up from the start; with somebody else it moves across to them between
  // 0.14 and 0.46.
  const over = other ? from(0.14, 0.46) : 1;
  const thing = [scene.what, ...to].find(each => each?.name === 'umbrella')?.thing ?? { name: 'umbrella' as const };
  const { drawing, box } = drawnOf(thing);
  // Scaled by width, so that any drawing spans 330 for a person of height 1: a box 220 wide is
  // enlarged 1.5 times.
  const size = (330 * Math.max(0.8, k)) / box.width;
  const x = other ? -74 : 0;
  const hand: Point = [x + mix(34, 72, other ? over : 0) * k, -330 * k];
  const breath = 2 * sway(time * seconds * 0.3);
  const top: Point = [hand[0] + (other ? mix(-30, 6, over) : -10), hand[1]];
  // The inner place moves the lower end of the handle, at 0.94 of the height, to 0, 0. The outer
  // one can then turn the umbrella about that point and set it by the hand.
  const canopy = place(place(drawing, { x: -(box.x + box.width / 2), y: -(box.y + box.height * 0.94) }), {
    x: top[0],
    y: top[1] + breath,
    scale: size,
    turn: other ? mix(-9, 4, over) : 3 * sway(time, 1),
  });
  const put: Put = {
    x,
    hands: [hand, undefined],
    pose: { gaze: other ? 0.8 : 0.4, face: faceIn(scene, other ? 'tender' : 'calm') },
  };
  const seen = standing(scene, one, put);
  const friend = other
    ? standing(scene, other, {
        x: 100,
        flip: true,
        pose: {
          gaze: over > 0.6 ? 0.7 : 0.1,
          nod: mix(10, -2, over),
          face: over > 0.7 ? 'tender' : (scene.mood ?? 'sorrow'),
        },
      }).drawing
    : '';
  const [behind, body, before] = seen.layers!();
  // The canopy goes between the two people, over the friend and under the holder.
  return shot(scene, friend + canopy + body! + before! + behind!, other ? [one, other] : [one], {
    x: 14,
    size: 'knees',
    up: 64,
    nearer: 1.14,
  });
}

/** All of them around a table, hand in hand. */
function ringed(scene: Scene): Shown {
  const { by, to, time, beat } = scene;
  // The set drops whoever is both actor and target, and no more than five are shown.
  const all = [...new Set([...by, ...to])].filter(one => one.isPerson).slice(0, 5);
  const hasTable = /\b(?:table|s[eé]ance|supper|dinner|grace|pray\w*)\b/.test(beat.told ?? '') || scene.isIndoors;
  const apart = 165;
  // Centred on 0: three people stand at -165, 0 and 165.
  const xs = all.map((_, i) => (i - (all.length - 1) / 2) * apart);
  const high = hasTable ? -236 : -250;
  const face = faceIn(scene, /\bs[eé]ance|pray|grace\b/.test(beat.told ?? '') ? 'shut' : 'calm');
  // Neighbours reach for the same point halfway between them, such as -82.5 for the first two of
  // three; the outer hands of the row have no partner and hang 30 lower. Heads turn towards the
  // middle, and whoever stands at 0 gets 1 in place of a zero.
  const drawn = all.map((one, i) => {
    const x = xs[i]!;
    return standing(scene, one, {
      x,
      y: i % 2 ? -8 : 0,
      hands: [
        i < all.length - 1 ? [x + apart / 2, high] : [x + 62, high + 30],
        i > 0 ? [x - apart / 2, high] : [x - 62, high + 30],
      ],
      pose: { gaze: 0.5 * Math.sign(-x || 1), nod: 5 + 1.5 * sway(time, 1, i / 5), face },
    }).drawing;
  });
  const table = furniture(scene, 'table');
  // The table is stretched in width alone to pass under the whole row: three people need 615.
  const wide = (apart * all.length + 120) / table.wide;
  const before = hasTable ? `<g transform="translate(0 46) scale(${wide.toFixed(3)} 1.02)">${table.drawing}</g>` : '';
  return shot(scene, drawn.join('') + before, all, { size: 'knees', up: 20, nearer: 1.16 });
}

const isOne = ({ by }: Scene) => by.length > 0 && by[0]!.isPerson;
const isUmbrella = ({ what, to, beat }: Scene) =>
  [what, ...to].some(one => one?.name === 'umbrella' || one?.name === 'parasol') ||
  /\bumbrella\b/.test(beat.told ?? '');
/**
 * Only one person with a thing lower than 0.7 qualifies, since it is lifted in one hand.
 */
const isShown = (scene: Scene) => {
  const thing = scene.what ?? scene.to.find((one: Player) => !one.isPerson);
  return scene.by.length === 1 && isOne(scene) && thing !== undefined && !thing.isPerson && thing.high < 0.7;
};

export const holding: Deeds = {
  wield: [
    { when: scene => isOne(scene) && isUmbrella(scene), play: sheltering },
    {
      // Pulling, dragging and towing are turned away, but pulls out is let through, as something
      // pulled out can be shown.
      when: scene => isShown(scene) && !/\b(?:pull|drag|tow)(?:s|ging|ing)?\b(?! out)/.test(scene.beat.told ?? ''),
      play: showing,
    },
  ],
  open: [{ when: scene => isOne(scene) && scene.to.some(({ name }) => name === 'umbrella'), play: sheltering }],
  shelter: [{ when: scene => isOne(scene) && isUmbrella(scene), play: sheltering }],
  place: [{ when: scene => isOne(scene) && scene.what?.name === 'umbrella', play: sheltering }],
  greet: [
    {
      // Two people are too few for a ring, and counting by set keeps one who is both actor and
      // target from making a third.
      when: ({ by, to }) => new Set([...by, ...to]).size > 2 && [...by, ...to].every(one => one.isPerson),
      play: ringed,
    },
  ],
};
