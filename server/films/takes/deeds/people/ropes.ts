/*
 * Draws two moments for one person off the ground: a swing across on a rope, and a climb on a
 * ladder, rope, tree or wall. The rules at the bottom read the scene's words and hand over to a
 * play function, which turns the clock into numbers, has the player act with them, and returns a
 * drawing with its own camera view. The swing moves the body through the picture; the climb holds
 * the body still and lets the background slide past. The climb's rule and its drawing share one
 * word test, so they agree on what is being climbed.
 */
import { fill, line, mix, type Point, rect, sway, times } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Ropes, ladders and walls: whoever swings on them, and whoever climbs. */

/** From one side to the other, with a foot in the air. */
function swinging(scene: Scene): Shown {
  // Reads the first player without a check, since the rule that leads here has already made sure
  // there is exactly one.
  const { by, time, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  // A cosine ease carries the angle from 48 degrees to -44, slow at both ends and quick in the
  // middle. The factor 1.08 brings it to its end at about time 0.93, so the last moments are a
  // short hang on the far side.
  const turn = mix(48, -44, 0.5 - 0.5 * Math.cos(Math.min(1, time * 1.08) * Math.PI));
  const a = (turn * Math.PI) / 180;
  const [px, py, long] = [0, -1150, 760];
  // The hand sits on a circle of radius 760 about a point above the picture, with y growing
  // downwards. At 48 degrees it is near (-565, -641), straight down it is at (0, -390), and at -44
  // degrees near (528, -603), so the body dips as it crosses.
  const hand: Point = [px - long * Math.sin(a), py + long * Math.cos(a)];
  // 1 halfway through and about 0.27 at both ends. It drives the wind on the figure and how far
  // the loose rope end trails behind.
  const speed = Math.cos((time - 0.5) * 2.6);
  // The body hangs from the hand, so its place is worked out from the hand and scaled by the
  // player's height; otherwise a child would lose the rope.
  const hip: Point = [hand[0] + (-70 + 30 * Math.sin(a)) * k, hand[1] + 176 * k];
  // The blade has to be told before the teeth or mouth: "a dagger between his teeth" matches, the
  // other order does not.
  const hasKnife = /\b(?:dagger|knife)\b.*\b(?:teeth|mouth)\b/.test(beat.told ?? '');
  const seen = one.act({
    x: hip[0],
    y: hip[1],
    isAloft: true,
    hands: [hand, [hand[0] + 6, hand[1] + 34]],
    pose: {
      isAloft: true,
      lean: 14 + turn * 0.3,
      legs: [
        [62, -14],
        [-8, -46],
      ],
      gaze: 0.8,
      face: faceIn(scene, 'grin'),
      wind: 0.9 * speed,
      wave: time * 4,
    },
  });
  // The knife is placed from the head that the act reports, so it follows the lean and the swing.
  const [x, y] = seen.head;
  const knife = hasKnife
    ? line(`M${x - 4 * k} ${y + 26 * k}H${x + 16 * k}`, '#4A2E22', 8 * k) +
      fill(`M${x + 16 * k} ${y + 21 * k}L${x + 62 * k} ${y + 25 * k}L${x + 16 * k} ${y + 31 * k}Z`, '#DCE4EC')
    : '';
  // The camera goes along with 0.72 of the hip's sideways way, so the figure still crosses the
  // frame. Zoom is divided by height to bring small players nearer, with a floor of 0.75 against
  // getting too close.
  return {
    drawing:
      line(
        `M${px} ${py}L${hand[0]} ${hand[1]}Q${hand[0] + 30} ${hand[1] + 120} ${hand[0] - 20 * speed} ${hand[1] + 210}`,
        '#C8A26A',
        9,
      ) +
      seen.drawing +
      knife,
    view: { x: hip[0] * 0.72, y: hip[1] - 70, zoom: 1.42 / Math.max(0.75, k) },
    isAlone: true,
  };
}

type What = 'ladder' | 'rope' | 'wall' | 'tree';
/**
 * The order decides when several words are told: "a rope ladder against the wall" is a ladder, and
 * "a rope down the cliff" is a rope. The names of the targets count as much as the telling. With
 * no match it gives undefined, which keeps the climb rule from applying.
 */
const kindOf = ({ to, beat }: Scene): What | undefined => {
  const told = `${beat.told ?? ''} ${to.map(({ name }) => name).join(' ')}`;
  if (/\bladder/.test(told)) return 'ladder';
  if (/\b(?:rope|vine|chain|mast|rigging|net)\b/.test(told)) return 'rope';
  if (/\b(?:tree|oak|pine|palm\w*|trunk)\b/.test(told)) return 'tree';
  return /\b(?:wall|cliff|rocks?|tower|facade|building|fence|trench(?:es)?|ledge|mountain|castle)\b/.test(told)
    ? 'wall'
    : undefined;
};

/** Hand over hand, with the ground far below. */
function climbing(scene: Scene): Shown {
  const { by, time, seconds, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  const kind = kindOf(scene)!;
  const isDown = beat.way === 'down' || /\bdown\b/.test(beat.told ?? '');
  const speed = 0.85;
  // Signed distance in climbing cycles, negative on the way down. Four seconds upwards end at 3.4
  // cycles, which is a rise of 510.
  const gone = (isDown ? -1 : 1) * time * seconds * speed;
  const step = Math.sin(gone * Math.PI * 2);
  const rise = 150 * gone;
  const x = 70 * k;
  // The remainder keeps its sign in JavaScript, hence the second step into 0 to 92: a rise of -30
  // becomes 62. Ladder rungs are 92 apart, so the jump back to 0 cannot be seen there.
  const off = ((rise % 92) + 92) % 92;
  const way =
    kind === 'ladder'
      ? line(`M${x} -1700V700M${x + 120} -1700V700`, '#8A6242', 15) +
        times(26, i => line(`M${x} ${-1650 + i * 92 + off}H${x + 120}`, '#A87C54', 12))
      : kind === 'rope'
        ? line(`M${x + 30} -1700Q${x + 30 + 8 * sway(time, 2)} -400 ${x + 26} 700`, '#C8A26A', 13) +
          times(18, i => line(`M${x + 23} ${-1600 + i * 130 + off * 1.4}h14`, '#8A6A40', 9))
        : kind === 'tree'
          ? fill(`M${x} -1700Q${x + 26} -500 ${x - 14} 700H${x + 260}Q${x + 200} -500 ${x + 216} -1700Z`, '#4E382E') +
            times(16, i => line(`M${x + 40 + (i % 3) * 46} ${-1600 + i * 140 + off}q10 40 -4 84`, '#33241F', 7))
          : rect(x, -1700, 1300, 2400, '#453F4A') +
            times(60, i => {
              // Odd rows are shifted by 70, so the pattern repeats after two rows. That is why the
              // slide wraps at 276, twice the row height of 138; wrapping at 138 would make the
              // joints jump sideways.
              const [row, column] = [Math.floor(i / 4), i % 4];
              return rect(
                x + 6 + column * 190 + (row % 2 ? -70 : 0),
                -1560 + row * 138 + (((rise % 276) + 276) % 276),
                176,
                124,
                column % 2 ? '#514A56' : '#4B4450',
                8,
              );
            });
  // The hands move against each other: at step 1 they are at -526 and -464, at step -1 at -606 and
  // -384, before scaling by height.
  const hands: readonly [Point, Point] = [
    [x + (kind === 'ladder' ? 96 : 32) * k, (-566 + 40 * step) * k],
    [x + (kind === 'ladder' ? 12 : 18) * k, (-424 - 40 * step) * k],
  ];
  // Turns the step from -1..1 into 0..1, so that one leg bends while the other stretches between
  // the same two poses.
  const [bent] = [0.5 + 0.5 * step];
  const seen = one.act({
    x: -20 * k,
    y: -200 * k + 8 * step,
    isAloft: true,
    hands,
    pose: {
      isAloft: true,
      lean: 7,
      nod: isDown ? 12 : -12,
      legs: [
        [mix(30, 76, bent), mix(6, -28, bent)],
        [mix(76, 30, bent), mix(-28, 6, bent)],
      ],
      gaze: 0.8,
      face: faceIn(scene, 'stern'),
      wind: scene.isIndoors ? 0 : 0.35,
      wave: time * 3,
    },
  });
  return {
    drawing: way + seen.drawing,
    view: { x: 60, y: -300 * k, zoom: mix(1.5, 1.66, time) / Math.max(0.75, k) },
    isAlone: true,
  };
}

const isOne = ({ by }: Scene) => by.length === 1 && by.every((one: Player) => one.isPerson && !one.mount);
const onRope = ({ beat }: Scene) => /\b(?:rope|vine|chandelier|liana|curtain|line)\b/.test(beat.told ?? '');

/**
 * Both rules ask for a single person without a mount, which the plays rely on. The climb also
 * needs a known kind, and leaves stairs alone.
 */
export const ropes: Deeds = {
  pair: [{ when: scene => isOne(scene) && scene.beat.pose === 'swing' && onRope(scene), play: swinging }],
  climb: [{ when: scene => isOne(scene) && scene.ground !== 'stairs' && kindOf(scene) !== undefined, play: climbing }],
};
