/*
 * Stages bodily work: hanging sheets on a line, carrying things by hand, lugging large ones, and
 * tracing a ring on the ground. The tests near the end sort scenes by the told words and by how
 * big the thing is, and the players count on them for a person and a thing to be present. The
 * walking scenes derive stride, bob and swing from one distance covered, which they also return as
 * passed, so legs and background keep the same pace. The layers from the actor are often split to
 * set a load between body and front arm.
 */
import { shade } from '../../../../../art/lib/colour';
import { isCreature } from '../../../doers';
import { stride } from '../../../people/actor';
import { shot } from '../../camera';
import { held } from '../../holding';
import { standing } from '../../idle';
import { disc, fill, line, mix, type Point, place, rect, times } from '../../kit';
import { faceIn } from '../../moods';
import type { Player, Scene, Shown } from '../../stage';
import type { Deeds } from '..';

/** Sheets on a line, buckets on their way, and a circle that somebody draws on the ground. */

/** Piece after piece, and the wind is in all of them. */
function hanging(scene: Scene): Shown {
  const { by, time, seconds } = scene;
  const one = by[0]!;
  const k = one.high;
  const tones = ['#F2ECE2', '#D9C6A8', '#F2ECE2', '#A8BCC8', '#E8D2C4'];
  const high = -520;
  // Draws one sheet hanging from the line at x. The index picks the cloth's tone and shifts its
  // phase in the wind, so sheets do not flap in unison; part shortens the cloth.
  const sheet = (x: number, i: number, part = 1) => {
    const blow = 16 * Math.sin(time * seconds * 2.2 + i * 1.3);
    const tone = tones[i % tones.length]!;
    const long = 250 * part;
    return (
      fill(
        `M${x - 82} ${high}Q${x} ${high + 12} ${x + 82} ${high}Q${x + 90 + blow} ${high + long * 0.5} ${x + 78 + blow * 1.6} ${high + long}Q${x + blow} ${high + long + 14} ${x - 82 + blow * 1.6} ${high + long}Q${x - 74 + blow} ${high + long * 0.5} ${x - 82} ${high}Z`,
        tone,
      ) +
      line(
        `M${x - 30} ${high + 10}Q${x - 20 + blow} ${high + long * 0.5} ${x - 30 + blow * 1.5} ${high + long}M${x + 34} ${high + 10}Q${x + 44 + blow} ${high + long * 0.5} ${x + 32 + blow * 1.5} ${high + long}`,
        shade(tone, 0.12),
        4,
      ) +
      line(`M${x - 70} ${high - 10}v20M${x + 70} ${high - 10}v20`, '#8A5A3C', 7)
    );
  };
  // A half cosine that starts and stops softly. It reaches 1 when time is 1 / 1.3, about 0.77, and
  // the sheet then just hangs.
  const own = 0.5 - 0.5 * Math.cos(Math.min(1, time * 1.3) * Math.PI);
  const hands: readonly [Point, Point] = [
    [150, mix(-330, high + 10, own)],
    [20, mix(-330, high + 12, own)],
  ];
  const seen = standing(scene, one, {
    x: -10,
    hands,
    pose: { nod: -10 * own, gaze: 0.6, face: faceIn(scene), lean: -2 * own, wind: 0.3, wave: time * 3 },
  });
  // The new sheet goes between the body layers and the front layer, so the front arm stays over
  // the cloth. It rises by 190 and unfolds from half its length with the same own that lifts the
  // hands.
  return shot(
    scene,
    line(`M-1500 ${high - 26}Q0 ${high + 12} 1500 ${high - 26}`, '#E8DCC4', 5) +
      [-560, -350, 420, 620].map((x, i) => sheet(x, i)).join('') +
      seen.layers!().slice(0, 2).join('') +
      place(sheet(88, 4, mix(0.5, 1, own)), { y: mix(190, 0, own) }) +
      seen.layers!()[2]!,
    [one],
    { x: 40, size: 'knees', up: 50 * k, nearer: 1.1 },
  );
}

const HUNG = /^(?:bucket|suitcase|basket|lantern|handbag|bag|toolbox|wateringcan|backpack|cage|teapot|briefcase)$/;
/** On their way with it: heavy things hang from both arms. */
function carrying(scene: Scene): Shown {
  const { by, what, to, time, seconds, isIndoors, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  const thing = what ?? to.find(other => !other.isPerson)!;
  const isTwo = /\b(?:two|both|buckets|bags|suitcases|pair)\b/.test(beat.told ?? '');
  const isHung = HUNG.test(thing.name);
  // Distance at 250 units a second; one step cycle takes 330 units. After 2 seconds that is 500
  // units, or about 1.5 cycles.
  const gone = time * seconds * 250;
  const step = gone / 330;
  // The absolute value makes the body rise twice in each cycle, once for each leg.
  const bob = Math.abs(Math.sin(step * 2 * Math.PI)) * 6;
  const swing = 5 * Math.sin(step * 2 * Math.PI);
  const hold = held(thing, { turn: swing, size: 1.15 });
  const low = -232 * k - bob;
  // The hands include the bob as well, otherwise they would slide against the body. A hung thing
  // is carried low beside the legs, anything else at the chest with both hands close together.
  const seen = one.act({
    y: -bob,
    hands: isHung
      ? [
          [(isTwo ? 62 : 58) * k, low],
          [-60 * k, low],
        ]
      : [
          [92 * k, -312 * k - bob],
          [54 * k, -300 * k - bob],
        ],
    holds: isHung ? (isTwo ? [hold, hold] : [undefined, hold]) : [undefined, hold],
    pose: {
      legs: stride(step, 22),
      lean: isTwo ? 2 : isHung ? -4 : 2,
      gaze: 0.8,
      face: faceIn(scene),
      wind: 0.14,
      wave: step,
    },
  });
  // Indoors the background moves at only 0.3 of the distance walked.
  return {
    ...shot(scene, seen.drawing, [one], { x: 30, size: 'whole', nearer: 1.12 }),
    passed: isIndoors ? gone * 0.3 : gone,
  };
}

/** Something as large as they are: before them, between two of them, or on a back up the stairs. */
function lugging(scene: Scene): Shown {
  const { by, what, to, time, seconds, isIndoors, beat } = scene;
  const thing = what ?? to.find(other => !other.isPerson)!;
  const some = by.slice(0, 2);
  const isUp = /\b(?:stairs?|staircase|steps|steps of|ladder)\b/.test(beat.told ?? '');
  // The load is only ever shrunk. For one person on the flat it is held to 236 high and 420 wide,
  // so a thing 472 tall and 300 wide gets 0.5. Two carriers or a staircase allow 330 in height.
  const size = Math.min(1, (some.length > 1 || isUp ? 330 : 236) / thing.tall, 420 / thing.wide);
  const [wide, tall] = [thing.wide * size, thing.tall * size];
  const gone = time * seconds * (isUp ? 120 : 200);
  const step = gone / (isUp ? 190 : 300);
  const bob = Math.abs(Math.sin(step * 2 * Math.PI)) * 7;
  const rock = 2 * Math.sin(step * 2 * Math.PI);
  // The first carrier stands left and the second right, each reaching inwards. For a load 300 wide
  // they stand at -234 and 234, with hands just inside its ends. Their strides are half a cycle
  // apart.
  if (some.length > 1) {
    const apart = wide / 2 + 84;
    const low = -250 - bob;
    const people = some.map((one, i) => {
      const way = i ? -1 : 1;
      return one.draw({
        x: -way * apart,
        y: -bob,
        hands: [
          [-way * (wide / 2 - 6), low + 8],
          [-way * (wide / 2 - 20), low + 16],
        ],
        pose: { legs: stride(step + i * 0.5, 20), gaze: i ? 0.5 : 0.8, lean: -3, face: faceIn(scene, 'stern'), nod: 3 },
      });
    });
    const load = place(thing.draw({ isAloft: true, scale: size }), { y: low + 20, turn: rock });
    return {
      ...shot(scene, people.join('') + load, some, { size: 'whole', nearer: 1.1, up: 20 }),
      passed: isIndoors ? gone * 0.3 : gone,
    };
  }
  const one = by[0]!;
  const k = one.high;
  if (isUp) {
    // The steps go down below them.
    const [deep, high] = [120, 64];
    // The part of one step already passed, from 0 up to 1; it slides the whole staircase left
    // under a climber who stays in place.
    const off = (gone % deep) / deep;
    const stairs = times(26, i => {
      const x = -1300 + i * deep - off * deep;
      // Height comes from x, so the steps keep to one slope while they slide: a step at x -40 has
      // its top at 0, one at 80 has it at -64.
      const y = -((x + 40) / deep) * high;
      return rect(x, y, deep + 2, 1400, i % 2 ? '#4E4552' : '#473F4C') + rect(x, y, deep + 2, 10, '#7A6E7C');
    });
    const seen = one.act({
      y: 26 - bob,
      isAloft: true,
      hands: [
        [70 * k, -372 * k],
        [-30 * k, -300 * k],
      ],
      pose: {
        legs: [
          [58 + 20 * Math.sin(step * 6.28), -14],
          [4 - 16 * Math.sin(step * 6.28), -24],
        ],
        lean: 24,
        nod: -6,
        gaze: 0.8,
        face: faceIn(scene, 'squeeze'),
      },
    });
    // Drawn before the person, so the load lies behind their back. It bobs with the same value as
    // the body and rocks around a tilt of 20.
    const load = place(thing.draw({ isAloft: true, scale: size * 1.15 }), {
      x: -92 * k,
      y: -130 * k - bob,
      turn: 20 + rock,
    });
    return {
      drawing: stairs + load + seen.drawing,
      view: { x: -10, y: -230, zoom: mix(1.3, 1.48, time), isExact: true },
      isAlone: true,
      hasGround: true,
    };
  }
  const seen = one.act({
    y: -bob,
    hands: [
      [60 + wide * 0.3, -236 * k - bob],
      [40, -250 * k - bob],
    ],
    pose: { legs: stride(step, 18), lean: -9, gaze: 0.7, nod: 2, face: faceIn(scene, 'stern') },
  });
  const load = place(thing.draw({ isAloft: true, scale: size }), { x: 62 + wide * 0.3, y: -218 * k - bob, turn: rock });
  // The load goes after the body and before the front layer, which keeps the near arm in front of
  // it.
  const [behind, body, before] = seen.layers!();
  return {
    ...shot(scene, behind! + body! + load + before!, [one], {
      x: 50,
      size: 'whole',
      nearer: 1.1,
      up: tall > 260 ? 40 : 0,
    }),
    passed: isIndoors ? gone * 0.3 : gone,
  };
}

/** On the ground, until it closes; then it shines. */
function tracing(scene: Scene): Shown {
  const { by, from, time, beat } = scene;
  const one = by[0]!;
  const k = one.high;
  const part = from(0.08, 0.72);
  const lit = from(0.72, 0.9);
  // "circle" is among the words, so a beat that mentions one gets the green tone even without a
  // wizard.
  const isMagic = /\b(?:warlock|witch|wizard|sorcer\w+|mage|magic|rune|symbol|summon\w*|pentagram|circle)\b/.test(
    `${beat.told} ${one.told}`,
  );
  const [cx, cy, rx, ry] = [70, 24, 330, 74];
  // Starts at -0.6 radians and makes one full turn, so at part 1 the end meets the beginning and
  // the ring is closed.
  const angle = (part: number) => -0.6 + part * 6.283;
  const at = (t: number): Point => [cx + rx * Math.cos(angle(t)), cy + ry * Math.sin(angle(t))];
  // The 60 points are spread over the drawn part only. At part 0 they all coincide at the start,
  // and the line grows from there.
  const way = Array.from({ length: 60 }, (_, i) => at((i / 59) * part));
  const tone = isMagic && lit > 0 ? '#BFF0E0' : '#F4EFE6';
  const ring = line(`M${way.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}`, tone, 9 + 4 * lit);
  // Three rings float up from the drawn one, 26 apart when fully lit, each thinner and fainter
  // than the one below: widths 7, 5, 3 and opacities up to 0.7, 0.5, 0.3.
  const glow = lit
    ? times(3, i =>
        disc(cx, cy - i * 26 * lit, rx * (1 - i * 0.06), 'none', ry * (1 - i * 0.06), {
          stroke: '#7FE8C8',
          strokeWidth: 7 - i * 2,
          opacity: lit * (0.7 - i * 0.2),
        }),
      )
    : '';
  // Reach and height use the angle at the drawn end of the ring, so the hand moves along with the
  // growing line.
  const hand: Point = [
    Math.max(-20, Math.min(150, mix(40, 120, 0.5 + 0.5 * Math.sin(angle(part))))) * k,
    -20 + 20 * Math.sin(angle(part)),
  ];
  // The person leaves the crouch for raised arms only after the ring is closed, since lit begins
  // where part ends, at 0.72.
  const isUp = lit > 0.2;
  const seen = one.act({
    x: -40,
    y: 16,
    hands: isUp
      ? [
          [120, -330 * k],
          [-150, -330 * k],
        ]
      : [[30, -150 * k], hand],
    pose: isUp
      ? { gaze: 0.3, face: faceIn(scene, 'sly'), nod: 4, wind: 0.5, wave: time * 4 }
      : {
          legs: [
            [84, 2],
            [6, -84],
          ],
          lean: 34,
          nod: 12,
          gaze: 0.7,
          face: 'thinking',
        },
  });
  return shot(scene, ring + glow + seen.drawing, [one], { x: 40, size: 'whole', up: -96, nearer: 1.06 });
}

const isOne = ({ by }: Scene) => by.length === 1 && by[0]!.isPerson;
const told = ({ beat }: Scene, word: RegExp) => word.test(beat.told ?? '');
const isLaundry = (scene: Scene) =>
  isOne(scene) && told(scene, /\b(?:hang\w*|pin\w*|peg\w*)\b.*\b(?:washing|laundry|clothes|sheets?|line)\b/);
/**
 * Takes things that one person can hold: under 0.5 high, or of a kind that hangs from a hand.
 * Stairs and uneven ground are refused, as carrying() draws a level walk. Verbs such as "pick" or
 * "lift" count only for creatures.
 */
const isCarried = (scene: Scene) => {
  const thing: Player | undefined = scene.what ?? scene.to.find(other => !other.isPerson);
  return (
    isOne(scene) &&
    thing !== undefined &&
    !thing.isPerson &&
    (thing.high < 0.5 || HUNG.test(thing.name)) &&
    !told(scene, /\b(?:stairs?|staircase)\b/) &&
    (told(scene, /\bcarr(?:y|ies|ied|ying)\b|\blugs?\b|\bhauls?\b/) ||
      // Nobody picks up a puppy by a rope.
      (isCreature(thing.name) && told(scene, /\b(?:pick|lift|scoop|grab|hold|take|put)\w*\b/))) &&
    scene.ground === 'flat'
  );
};

/**
 * Accepts several people, though lugging() draws the first two. The thing must have a drawing and
 * be less than 3 high.
 */
const isLugged = (scene: Scene) => {
  const thing: Player | undefined = scene.what ?? scene.to.find(other => !other.isPerson);
  return (
    scene.by.length > 0 &&
    scene.by.every(one => one.isPerson) &&
    thing?.thing !== undefined &&
    thing.high < 3 &&
    told(scene, /\bcarr(?:y|ies|ied|ying)\b|\blugs?\b|\bbring\w*\b/)
  );
};

/**
 * The light carry stands before the heavy one because a basket that is "carried" can pass both
 * tests. Under wield, lugging also needs the object in what to be at least 0.8 high; with no what
 * the height counts as 0 and it fails.
 */
export const chores: Deeds = {
  dangle: [{ when: isLaundry, play: hanging }],
  place: [{ when: isLaundry, play: hanging }],
  work: [
    { when: isLaundry, play: hanging },
    {
      when: scene =>
        isOne(scene) &&
        told(
          scene,
          /\b(?:draws?|drawing|paint\w*|trac\w+|chalks?)\b.*\b(?:circle|rune|runes|symbol|pentagram|line|ring)\b/,
        ) &&
        !told(scene, /\b(?:paper|canvas|wall|board)\b/),
      play: tracing,
    },
  ],
  wield: [
    { when: isCarried, play: carrying },
    { when: scene => isLugged(scene) && (scene.what?.high ?? 0) >= 0.8, play: lugging },
  ],
  haul: [
    { when: isCarried, play: carrying },
    { when: isLugged, play: lugging },
  ],
  take: [{ when: isCarried, play: carrying }],
};
