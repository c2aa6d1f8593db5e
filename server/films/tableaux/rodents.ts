/*
 * Draws three SVG scenes with a small animal, or a person in its place: catching a snack in
 * weightlessness, planting a flag in a space suit, and waving from a rocket's porthole. Each draw
 * function reads the told text with regular expressions to choose the figure, its fur, the props
 * and the plot, then turns the time into a share t that is cut into overlapping steps. Markup is
 * built by joining strings, so whatever comes later in a sum is painted over what came before. The
 * table at the end ties each draw function to its patterns and words.
 */
import { box, circle } from '../../../assets/src/lib/path';
import { group, place } from '../../../assets/src/lib/svg';
import {
  disc,
  done,
  edges,
  fill,
  fits,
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
import { cloud, hills, hourOf } from './lands';
import { globeOf } from './leavings';
import { type One, oneIn } from './pair';
import type { Spot } from './spacers';
import { visage } from './visage';

/** Small animals with large plans. */

type Kind = 'hamster' | 'mouse' | 'cat' | 'dog' | 'rabbit' | 'person';
/**
 * The first row that matches wins, not the first word in the text: "a cat chases a mouse" gives a
 * mouse, because that row stands above the cat's. The last row takes any character, so it has to
 * stay last.
 */
const KINDS: readonly (readonly [RegExp, Kind])[] = [
  [/\b(?:hamsters?|guinea pigs?|gerbils?)\b/, 'hamster'],
  [/\b(?:mouse|mice|rats?)\b/, 'mouse'],
  [/\b(?:cats?|kittens?|kitty)\b/, 'cat'],
  [/\b(?:dogs?|puppy|puppies|doggo|corgi)\b/, 'dog'],
  [/\b(?:rabbits?|bunny|bunnies)\b/, 'rabbit'],
  [/./, 'person'],
];
/**
 * The text must hold at least one character that is no line break; an empty one matches no row,
 * and the lookup after the find would throw.
 */
export const kindIn = (told: string) => KINDS.find(([word]) => word.test(told))![1];

/**
 * Each triple is the main coat, the pale muzzle and belly, and the deep tone for markings, in that
 * order. Callers take it apart by position.
 */
const FURS: Readonly<Record<Kind, readonly [string, string, string]>> = {
  hamster: ['#E8A24E', '#FFF0D4', '#B8702C'],
  mouse: ['#A8A4B0', '#ECE8F0', '#787484'],
  cat: ['#F09A44', '#FFF0DC', '#B8622A'],
  dog: ['#C88A50', '#FFF0DC', '#7E4E2C'],
  rabbit: ['#D8CCC4', '#FFFFFF', '#A8988E'],
  person: ['#D89E78', '#E8B490', '#4A3028'],
};
/**
 * These triples have the same order as those in FURS and replace all three tones at once, so a
 * tint never mixes with the animal's usual colours.
 */
const TINTS: readonly (readonly [RegExp, readonly [string, string, string]])[] = [
  [/\bblack\b/, ['#3A3644', '#8A8494', '#1E1A26']],
  [/\bwhite\b/, ['#F4F0EC', '#FFFFFF', '#C8BCB4']],
  [/\bgr[ea]y\b/, ['#9A9CAA', '#E8E8F0', '#6A6C7C']],
  [/\bbrown\b/, ['#A8703E', '#F4DCB8', '#6E4424']],
];
/**
 * A colour counts only when it stands right before the animal or one word away from it, so a black
 * rocket doesn't darken a cat. "A black and white cat" gives white: from "black" there are two
 * words to cross, from "white" none.
 */
export const furOf = (told: string, kind: Kind) => {
  // Without a match the empty list leaves said at its default of '', which none of the tints
  // match, and the usual fur of the kind is used.
  const [, said = ''] =
    /\b(black|white|gr[ea]y|brown)\b (?:\w+ )?(?:hamster|mouse|rat|cat|kitten|dog|puppy|rabbit|bunny)/.exec(told) ?? [];
  return TINTS.find(([word]) => word.test(said))?.[1] ?? FURS[kind];
};

/**
 * Every field may be left out; headOf fills in a calm face that looks straight ahead with its
 * mouth closed.
 */
interface Face {
  /**
   * Runs from about -1 to 1 on both axes, with positive values to the right and down. Eyes move by
   * a few units for each whole step, so larger values would push them out of place.
   */
  gaze?: Spot;
  /** From 0, shut, to 1. */
  mouth?: number;
  /** How much is in its cheeks: -1 to 1. */
  cheeks?: readonly [number, number];
  /**
   * Draws the eyes as two arcs and leaves gaze without effect. A person's face doesn't use it.
   */
  shut?: boolean;
  /** Who it is, if they are no animal. */
  human?: One;
}
/**
 * Made once when the module loads, and used for a person's head when the caller names nobody.
 */
const HUMAN = oneIn('man');

/** A round head with its chin on 0, 0, some 230 high without its ears. */
export function headOf(
  kind: Kind,
  [fur, pale, deep]: readonly [string, string, string],
  { gaze = [0, 0], mouth = 0, cheeks = [0, 0], shut = false, human = HUMAN }: Face = {},
) {
  // A person leaves early, with fur, cheeks and shut unused. This also narrows kind to the five
  // animals, which is why the table of ears below needs no row for a person. The clip is in the
  // face's own units: its lower edge at 164 comes out at 164 * 0.76 - 106, about 19 below the
  // chin.
  if (kind === 'person')
    return place(
      // Long hair is inside the collar.
      group(
        { clip: 'M-600 -900H600V164H-600Z' },
        visage(human, { gaze, lids: 0.9, smile: 0.8, grin: mouth > 0.3 ? 0.6 : 0 }),
      ),
      { y: -106, scale: 0.76 },
    );
  // All five pairs are built and one is picked. The values -1 and 1 for s mirror a single drawing
  // to the left and right, as they do for eyes, whiskers and legs elsewhere.
  const ears = {
    hamster: [-1, 1].map(s => disc(s * 92, -206, 40, fur) + disc(s * 92, -202, 24, '#F0A0A0')).join(''),
    mouse: [-1, 1].map(s => disc(s * 104, -214, 62, fur) + disc(s * 104, -208, 42, '#F0A8B0')).join(''),
    cat: [-1, 1]
      .map(
        s =>
          fill(`M${s * 20} -200L${s * 104} -276L${s * 124} -140Z`, fur) +
          fill(`M${s * 52} -196L${s * 98} -246L${s * 108} -166Z`, '#F0A0A0'),
      )
      .join(''),
    dog: [-1, 1]
      .map(s => fill(`M${s * 74} -216Q${s * 180} -220 ${s * 158} -70Q${s * 120} -50 ${s * 104} -120Z`, deep))
      .join(''),
    rabbit: [-1, 1]
      .map(s =>
        place(disc(0, -96, 34, fur, 104) + disc(0, -90, 18, '#F0A8B0', 78), { x: s * 50, y: -196, turn: s * 16 }),
      )
      .join(''),
  }[kind];
  // The white glint moves by 10 across where the dark eye moves by 6, so a sideways look shows in
  // the glint as well as in the place of the eye.
  const eye = (s: number) =>
    shut
      ? line(`M${s * 52 - 18} -122Q${s * 52} -138 ${s * 52 + 18} -122`, '#1E1620', 8)
      : disc(s * 52 + gaze[0] * 6, -126 + gaze[1] * 6, 19, '#1E1620', 23) +
        disc(s * 52 + gaze[0] * 10 - 5, -134 + gaze[1] * 8, 7, '#FFFFFF');
  // Ears come first so that the skull hides their roots, and the muzzle lies under nose and mouth.
  // A cheek of 1 widens its disc from 56 to 80, and -1 sucks it in to 32. Up to 0.1 the mouth is a
  // plain line; above that it is an open disc with teeth and tongue, which at 1 measures 32 by 34
  // from its middle.
  return (
    ears +
    disc(0, -112, 132, fur, 112) +
    fill('M-26 -218Q0 -226 26 -218Q20 -160 0 -150Q-20 -160 -26 -218Z', deep, { opacity: 0.45 }) +
    disc(-64, -66, 56 + 24 * cheeks[0], pale, 46 + 18 * cheeks[0]) +
    disc(64, -66, 56 + 24 * cheeks[1], pale, 46 + 18 * cheeks[1]) +
    disc(0, -60, 50, pale, 42) +
    eye(-1) +
    eye(1) +
    fill('M-15 -96Q0 -106 15 -96Q10 -80 0 -78Q-10 -80 -15 -96Z', kind === 'dog' ? '#2A2028' : '#E8707A') +
    [-1, 1]
      .map(s => line(`M${s * 96} -76L${s * 166} -92M${s * 98} -62L${s * 168} -58`, deep, 4, { opacity: 0.6 }))
      .join('') +
    (mouth > 0.1
      ? disc(0, -50 + 4 * mouth, 12 + 20 * mouth, '#7A2430', 8 + 26 * mouth) +
        rect(-11, -66, 22, 20, '#FFFDF0', 5) +
        disc(0, -36 + 14 * mouth, 12 * mouth + 6, '#F08A8A', 8 * mouth + 2)
      : line('M-30 -64Q-16 -46 0 -62Q16 -46 30 -64', '#6A3A30', 6))
  );
}

/**
 * An arm that sags 16 below the straight line at its control point. The same curve is first laid
 * down 8 wider in faint dark, which sets the limb off from a body of the same colour. The hand and
 * its three toes are centred on the end point, whatever direction the arm comes from.
 */
const paw = (from: Spot, to: Spot, tone: string, tip: string, wide = 46) =>
  line(
    `M${from[0]} ${from[1]}Q${(from[0] + to[0]) / 2} ${(from[1] + to[1]) / 2 + 16} ${to[0]} ${to[1]}`,
    '#14101E',
    wide + 8,
    { opacity: 0.16 },
  ) +
  line(`M${from[0]} ${from[1]}Q${(from[0] + to[0]) / 2} ${(from[1] + to[1]) / 2 + 16} ${to[0]} ${to[1]}`, tone, wide) +
  disc(to[0], to[1], wide * 0.52, tip) +
  times(3, i => disc(to[0] - 13 + i * 13, to[1] - wide * 0.42, 8, tip));

/**
 * Drawn around 0, 0 like the other treats, because catches spins and shrinks the treat about that
 * point.
 */
const peanut =
  fill(
    'M-62 0Q-66 -40 -28 -40Q-8 -40 2 -26Q14 -42 40 -40Q74 -34 70 2Q68 40 34 40Q12 40 2 26Q-8 42 -32 38Q-62 34 -62 0Z',
    '#E0AE66',
  ) +
  fill('M-50 14Q-30 36 0 22Q20 40 44 34Q66 24 70 2Q68 40 34 40Q12 40 2 26Q-8 42 -32 38Q-48 32 -50 14Z', '#B87E3A') +
  times(4, i => line(`M${-44 + i * 30} -20q10 18 0 36`, '#B87E3A', 5, { opacity: 0.7 }));
/**
 * Again the first match wins, so "a cheese sandwich" is drawn as cheese. The last row makes a
 * peanut of any snack that isn't named. The drawings are finished strings, made once at load and
 * reused in every frame.
 */
const TREATS: readonly (readonly [RegExp, string])[] = [
  [/\bpeanuts?|\bnuts?\b/, peanut],
  [
    /\bcheese\b/,
    fill('M-60 30L60 -6V34L-60 40ZM-60 30L20 -40L60 -6Z', '#F4C23E') +
      disc(-10, 6, 11, '#D89A24') +
      disc(30, 14, 8, '#D89A24'),
  ],
  [
    /\bcarrots?\b/,
    fill('M-66 0Q0 -40 50 -18Q60 0 50 18Q0 40 -66 0Z', '#F08A34') +
      line('M50 0L84 -18M52 0h36M50 2L82 22', '#4E9A4A', 10),
  ],
  [
    /\b(?:cookies?|biscuits?|donuts?|doughnuts?)\b/,
    disc(0, 0, 46, '#D89A54') + times(6, i => disc(28 * Math.cos(i * 1.9), 28 * Math.sin(i * 1.9), 7, '#5E3420')),
  ],
  [
    /\b(?:fish|sardine|salmon|tuna)\b/,
    fill('M-56 0Q0 -46 46 0L80 -28V28L46 0Q0 46 -56 0Z', '#6AA8C8') + disc(-30, -6, 6, '#14202A'),
  ],
  [/\b(?:balls?)\b/, disc(0, 0, 44, '#E0504A') + line('M-40 -14Q0 10 40 -14', '#FFFFFF', 9)],
  [
    /\b(?:burger|hamburger|sandwich)\b/,
    fill('M-54 0Q-50 -50 0 -50Q50 -50 54 0Z', '#E0A050') +
      rect(-58, -2, 116, 12, '#5EAE4E', 6) +
      rect(-54, 8, 108, 16, '#7A3E28', 7) +
      rect(-52, 24, 104, 20, '#D8944A', 10),
  ],
  [/./, peanut],
];

/** Where everything is light, a snack is hard work. */
function catches(time: number, stage: Stage) {
  const { told } = stage;
  const kind = kindIn(told);
  const fur = furOf(told, kind);
  const t = turned(time, stage);
  // A word of failure changes the whole plot: the treat takes another path, is never eaten, and
  // the cheek stays empty.
  const fails = /\b(?:miss\w*|fails?|can't|cannot|never|doesn't)\b/.test(told);
  const treat = TREATS.find(([word]) => word.test(told))![1];
  // Scales the whole animal. Since the paws aim at the treat, the same number has to go into local
  // below.
  const size = /\b(?:fat|chubby|chonky|round|big)\b/.test(told) ? 1.16 : 0.98;
  // It comes, is hit by a paw, by a nose, and is in there in the end.
  const way: readonly (readonly [number, number, number])[] = fails
    ? [
        [0, 430, -250],
        [0.26, 130, -110],
        [0.46, 330, -300],
        [0.62, 20, -265],
        [1, 470, -330],
      ]
    : [
        [0, 430, -250],
        [0.24, 130, -110],
        [0.44, 330, -300],
        [0.58, 0, -275],
        [0.68, 60, -370],
        [0.84, -94, -76],
        [1, -94, -76],
      ];
  // Finds the first key later than t and steps back one, which gives the start of the current leg.
  // At t = 0.34 on the catching path that is the key at 0.24, with part at 0.5, so the treat is
  // halfway between 130, -110 and 330, -300, at 230, -205. The keys must stay in rising order.
  const i = Math.max(0, way.findIndex(([at]) => at > t) - 1);
  // From 1 on no key is later than t and the search finds nothing, so both ends are set to the
  // last key.
  const [from, to] = t >= 1 ? [way.at(-1)!, way.at(-1)!] : [way[i]!, way[i + 1]!];
  // With both ends on the same key the division would be 0 by 0; part is 1 instead, and the treat
  // rests on the last spot.
  const part = to[0] > from[0] ? (t - from[0]) / (to[0] - from[0]) : 1;
  const nut: Spot = [mix(from[1], to[1], part), mix(from[2], to[2], part)];
  // Shrinks the treat away as it gets to its last spot, which it reaches at 0.84. Move that key
  // and this span has to move too.
  const eaten = fails ? 0 : done(t, 0.82, 0.85);
  // Starts just before the treat is gone and drives all that follows the catch: one cheek swells,
  // the eyes shut, and both paws come up to the face.
  const full = fails ? 0 : done(t, 0.84, 0.92);
  const paddle = 26 * Math.sin(t * 44);
  const body = { x: -100 + 14 * sway(time, 1), y: 190 + 10 * sway(time, 2) };
  // The treat moves in scene units while paws and eyes are drawn in the animal's own, so the
  // body's place is taken off and its size divided out. With the body at -100 and a size of 1.16,
  // a treat at 130 lies at 230 / 1.16, about 198.
  const local: Spot = [(nut[0] - body.x) / size, (nut[1] - body.y) / size];
  // The near arm begins to follow the treat between 0.06 and 0.2 and lets go as the cheek fills.
  const grabs = done(t, 0.06, 0.2) * (1 - full);
  // The mouth opens ahead of the treat and shuts behind it. On the failing path it opens and
  // closes around the near miss at 0.62; on the other it closes from 0.84, when the treat is in.
  const open = fails ? done(t, 0.5, 0.58) * (1 - done(t, 0.64, 0.72)) : done(t, 0.7, 0.8) * (1 - done(t, 0.84, 0.88));
  const [tone, pale] = fur;
  // Distance from the near shoulder, at 90, -190, to the treat. Dividing by it below leaves only
  // the direction.
  const long = Math.hypot(local[0] - 90, local[1] + 190);
  // The paw points at the treat, stops 40 short of it and stretches no further than 120. A treat
  // 300 away gets the full 120, one 100 away gets 60.
  const reach: Spot = [
    90 + ((local[0] - 90) / long) * Math.min(120, long - 40),
    -190 + ((local[1] + 190) / long) * Math.min(120, long - 40),
  ];
  // Tail and legs go behind the body and one arm behind the head; the arm that grabs comes last,
  // so it can pass in front of the face. The gaze is cut to the range of -1 to 1 because the treat
  // can be far outside it.
  const animal =
    line('M-40 0Q-90 60 -60 100', tone, 13) +
    [-1, 1]
      .map(
        s =>
          line(`M${s * 66} -20L${s * 96 + s * paddle * 0.4} ${46 + s * paddle}`, tone, 56) +
          disc(s * 100 + s * paddle * 0.4, 62 + s * paddle, 34, '#F0A0A0', 22),
      )
      .join('') +
    disc(0, -112, 152, tone, 146) +
    disc(6, -92, 112, pale, 112) +
    paw([-100, -170], [mix(-170, -70, full), mix(-150 + paddle, -190, full)], tone, '#F0A0A0') +
    place(
      headOf(kind, fur, {
        gaze:
          full > 0.5
            ? [0, 0]
            : [Math.max(-1, Math.min(1, local[0] / 200)), Math.max(-1, Math.min(1, (local[1] + 330) / 160))],
        mouth: open,
        cheeks: [0, full],
        shut: full > 0.7,
      }),
      { y: -196, turn: mix(8 * grabs, 0, full) + 4 * full * sway(time, 8) },
    ) +
    paw(
      [100, -170],
      [mix(mix(150, reach[0], grabs), 70, full), mix(mix(-120, reach[1], grabs), -190, full)],
      tone,
      '#F0A0A0',
    );
  // The view is drawn large and scaled down: its sky of 460 ends at about 152. The ring, 22 wide
  // around 160, starts at 149 and so covers that edge.
  const window =
    disc(0, 0, 196, '#7E8CA0') +
    times(10, j => disc(174 * Math.cos(j * 0.628), 174 * Math.sin(j * 0.628), 10, '#4A566A')) +
    `<g transform="scale(0.33)">${disc(0, 0, 460, '#070A22')}${place(globeOf(told, time), { x: 90, y: 120, scale: 2.7 })}</g>` +
    disc(0, 0, 160, 'none', undefined, { stroke: '#2E384A', strokeWidth: 22 }) +
    line('M-96 -86Q-60 -124 -10 -130', '#FFFFFF', 11, { opacity: 0.4 });
  // Walls and floor run far past the frame, so zooming and panning don't bring their ends into
  // sight. The treat is painted after the animal and stays in front of it until it is eaten.
  const scene =
    rect(-1300, -1300, 2600, 2600, '#C4CEDA') +
    times(8, j => rect(-1240 + j * 330, -1300, 300, 2600, j % 2 ? '#D4DCE6' : '#CCD5E0', 20)) +
    rect(-1300, 330, 2600, 900, '#98A6B8') +
    rect(-1300, -1300, 2600, 930, '#A8B4C4') +
    times(
      9,
      j => rect(-900 + j * 210, -400, 130, 20, '#FFF8E0', 8) + shine(-835 + j * 210, -380, 150, '#FFF8E0', 0.4),
    ) +
    place(window, { x: 300, y: -70 }) +
    times(
      3,
      j =>
        rect(-640 + j * 12, -230 + j * 130, 170, 100, ['#7A8AA0', '#8A9AB0', '#6E7E94'][j]!, 12) +
        times(4, k =>
          disc(-600 + j * 12 + k * 30, -180 + j * 130, 8, ['#FF6A5A', '#FFD25A', '#7CE0A0', '#7FF0FF'][(j + k) % 4]!),
        ),
    ) +
    // What else isn't tied down.
    place(rect(-34, -46, 68, 76, '#E0604A', 8) + line('M34 -20q30 4 0 36', '#E0604A', 11), {
      x: -450,
      y: -290 + 18 * sway(time, 1, 0.3),
      turn: 40 * time + 20,
    }) +
    times(5, j =>
      disc(330 + 50 * j + 12 * sway(time, 1, j / 5), 250 - ((j * 53) % 120), 9 + (j % 3) * 5, '#8AD0F0', undefined, {
        opacity: 0.85,
      }),
    ) +
    place(animal, { ...body, scale: size, turn: mix(-13, 7, done(t, 0, 0.6)) + 3 * sway(time, 1) }) +
    (eaten < 1 ? place(treat, { x: nut[0], y: nut[1], turn: 700 * t, scale: 0.9 * (1 - eaten) }) : '') +
    [0.24, 0.58]
      .map((at, j) => {
        // Each burst lasts 0.08 of the film and starts when the catching path has a hit, by paw at
        // 0.24 and by nose at 0.58. At 0.28 own is 0.5: rays are 35 long and half faded.
        const own = (t - at) / 0.08;
        const [x, y] = j ? [0, -255] : [120, -100];
        return own > 0 && own < 1
          ? times(6, k =>
              line(
                `M${x + 40 * Math.cos(k)} ${y + 40 * Math.sin(k)}l${(20 + 30 * own) * Math.cos(k)} ${(20 + 30 * own) * Math.sin(k)}`,
                '#FFFFFF',
                7,
                { opacity: 1 - own },
              ),
            )
          : '';
      })
      .join('');
  // A loop keeps one zoom factor throughout, while a film that plays once moves slowly closer. The
  // darkened edges are added outside the moving view, so they stay put.
  return seen(scene, fits(stage, 540) * (stage.isLoop ? 1.02 : mix(1, 1.1, t)), mix(0, -40, t), 0) + edges(0.35);
}

/** In a suit of its own size, with the ground at 0; it holds its hand there. */
export function suited(
  kind: Kind,
  fur: readonly [string, string, string],
  hand: Spot,
  other: Spot,
  face: Face,
  squash = 0,
) {
  // White for what faces the light, shade for the far side, and deep for the pack, boots, gloves
  // and collar.
  const [white, shade, deep] = ['#F4F6FA', '#BCC4D2', '#7E889C'];
  // The order makes the suit: pack and far arm behind the body, the head under the faint glass,
  // the collar over the neck, and the arm that holds something in front of everything. squash only
  // spreads the legs; the caller lowers the figure. A rabbit's head is scaled down more, since its
  // ears reach about -390 where a cat's stop at -276.
  return (
    disc(0, 4, 150, '#3A2A18', 17, { opacity: 0.35 }) +
    rect(-128, -250, 90, 170, deep, 26) +
    paw([-84, -186], other, shade, deep, 54) +
    [-1, 1]
      .map(
        s =>
          line(`M${s * 50} -80L${s * (56 + 16 * squash)} -26`, s > 0 ? shade : white, 74) +
          rect(s * 58 - 50, -36, 100, 36, deep, 16),
      )
      .join('') +
    fill(`M-104 -60Q-130 -230 -60 -256H60Q130 -230 104 -60Q0 -30 -104 -60Z`, white) +
    fill('M40 -252Q130 -230 104 -60Q76 -44 40 -42Q90 -140 40 -252Z', shade) +
    rect(-60, -170, 96, 62, '#D4DAE6', 12) +
    times(3, i => disc(-36 + i * 26, -148, 8, ['#FF5A4A', '#FFD25A', '#7CE0A0'][i]!)) +
    rect(-104, -96, 206, 20, '#E8703A', 8) +
    place(headOf(kind, fur, face), { y: -262, scale: kind === 'rabbit' ? 0.68 : 0.82 }) +
    disc(0, -352, 158, '#BFE4F8', 150, { opacity: 0.2 }) +
    disc(0, -352, 158, 'none', 150, { stroke: '#F4F6FA', strokeWidth: 13 }) +
    line('M-110 -410Q-80 -470 -10 -476', '#FFFFFF', 15, { opacity: 0.8 }) +
    rect(-96, -262, 192, 34, deep, 16) +
    paw([84, -186], hand, white, deep, 54)
  );
}

/**
 * Each flag is 210 by 140 with its corner at the mast on 0, 0. The waving strips in plantsflag are
 * cut for this size, so a new flag has to keep to it. The last row is the flag for texts that name
 * none of the others.
 */
const FLAGS: readonly (readonly [RegExp, string])[] = [
  [
    /\b(?:american|usa|us) flag/,
    times(7, i => rect(0, i * 20, 210, 20, i % 2 ? '#FFFFFF' : '#C8343E')) +
      rect(0, 0, 96, 80, '#2E4A8E') +
      times(9, i => disc(16 + (i % 3) * 32, 14 + Math.floor(i / 3) * 26, 6, '#FFFFFF')),
  ],
  [
    /\bpirate|\bskull/,
    rect(0, 0, 210, 140, '#1E1A26') +
      disc(105, 62, 32, '#FFFFFF') +
      disc(94, 60, 8, '#1E1A26') +
      disc(116, 60, 8, '#1E1A26') +
      line('M60 110L150 84M60 84L150 110', '#FFFFFF', 11),
  ],
  [/\bwhite flag/, rect(0, 0, 210, 140, '#F8F8FC')],
  [
    /./,
    rect(0, 0, 210, 140, '#E0503E') +
      rect(0, 96, 210, 44, '#FFD25A') +
      fill('M105 84Q54 46 74 24Q94 14 105 36Q116 14 136 24Q156 46 105 84Z', '#FFF6E4'),
  ],
];

/** One small step. */
function plantsflag(time: number, stage: Stage) {
  const { told } = stage;
  // This scene's patterns don't ask for an animal, so a person is a normal outcome here.
  const kind = kindIn(told);
  const t = turned(time, stage);
  // Cheese goes before Mars wherever the two meet in the colours of the ground, though a red
  // planet still decides what hangs in the sky.
  const isCheese = /\bcheese/.test(told);
  const isRed = /\bmars\b|\bred planet/.test(told);
  const [land, light, hole] = isCheese
    ? ['#F2B83A', '#FFD866', '#C88A1E']
    : isRed
      ? ['#B8603E', '#D8845A', '#7E3A28']
      : ['#A4A8B8', '#C8CCD8', '#72768A'];
  const flag = FLAGS.find(([word]) => word.test(told))![1];
  // Without a word for arriving, the figure stands on the ground from the first frame and the flag
  // is in view at once; otherwise the flag waits until t is past 0.4.
  const lands = /\bland\w*|\barriv\w*|\bjump\w*|\bfl(?:y|ies)\b/.test(told);
  // The span begins before 0, so a landing film opens with the fall under way, nearly half of its
  // time already gone.
  const fall = lands ? done(t, -0.25, 0.27) : 1;
  // Half a sine wave: 0 at touchdown, 1 in the middle of the span, and back to 0 at its end.
  const squash = Math.sin(Math.PI * done(t, 0.26, 0.4));
  // The steps of the planting, each from 0 to 1: the hand takes the pole, lifts it, rams it down,
  // then salutes. Lifting overlaps the grip slightly, but ramming starts only once the lift is
  // complete.
  const [takes, lifted, stuck, salute] = [
    done(t, 0.38, 0.46),
    done(t, 0.44, 0.54),
    done(t, 0.55, 0.6),
    done(t, 0.76, 0.86),
  ];
  const ground = 330;
  const at = 92;
  // Fully lifted, the foot of the pole is at 330 - 130 = 200. As stuck rises, the lift is
  // cancelled and 26 is added, so the pole ends at 356, a little below the line the figure stands
  // on.
  const pole = { x: mix(50, at, takes), y: ground + mix(-60, 0, takes) - 130 * lifted * (1 - stuck) + 26 * stuck };
  // Cloth is faked with nine upright strips of the same flag, each moved up or down by a sine that
  // runs along them. The factor i / 9 keeps the strip at the mast still and gives the last one the
  // widest swing, 8 either way.
  const wave = times(9, i => {
    const bend = 9 * Math.sin(time * 37.7 + i * 0.8) * (i / 9);
    // Strips are 24.6 wide but only 23.4 apart, and this overlap keeps gaps from opening between
    // them. The clip sits inside the moved group, so it travels with its piece of flag.
    return place(group({ clip: box(i * 23.4 - 0.6, -10, 24.6, 170) }, flag), { y: bend });
  });
  // Stretches the cloth out sideways from the mast. Its use below never goes under 0.04, which
  // keeps a sliver of flag on the pole.
  const unfurled = done(t, 0.46, 0.66);
  // The grip on the pole in the suit's own units. The -100 and 0.86 repeat where and how large the
  // figure is placed below, so they have to change together: a pole at 92 is held at 192 / 0.86,
  // about 223.
  const holds: Spot = [(pole.x + 100) / 0.86, -190 - 90 * lifted * (1 - stuck)];
  const scene =
    rect(-1300, -1300, 2600, 2600, '#070818') +
    shine(-300, -300, 700, '#3A3A8A', 0.5) +
    starlight(130, 260, { time, top: -450 }) +
    (isRed ? disc(330, -290, 30, '#E8DCD0') : place(globeOf('earth', time), { x: 450, y: -250, scale: 1.1 })) +
    hills(190, isCheese ? '#D89E2A' : isRed ? '#94482E' : '#7E8294', 3) +
    fill('M-1300 250Q-600 170 0 226Q640 180 1300 256V1300H-1300Z', land) +
    fill('M-1300 250Q-600 170 0 226Q640 180 1300 256V276Q640 200 0 248Q-600 192 -1300 274Z', light) +
    many(17, 6, ({ between }, i) => {
      const [x, y] = [-860 + i * 106, between(270, 440)];
      // Craters grow towards the viewer: the factor is about 0.68 at a y of 270 and 1.33 at 440.
      const r = between(24, 62) * (0.6 + (y - 250) / 260);
      return (
        disc(x, y, r, hole, r * 0.36) +
        disc(x, y + r * 0.1, r * 0.86, land, r * 0.24, { opacity: isCheese ? 0 : 0.5 }) +
        line(`M${x - r} ${y + 2}Q${x} ${y + r * 0.62} ${x + r} ${y + 2}`, light, 5)
      );
    }) +
    // The flag, and how it comes to stand.
    (t > 0.4 || !lands
      ? place(
          line('M0 0V-430', '#E8ECF2', 13) +
            disc(0, -434, 12, '#FFD25A') +
            `<g transform="translate(6 -424) scale(${Math.max(0.04, unfurled)} 1)">${wave}</g>`,
          { x: pole.x, y: pole.y, turn: mix(16, 0, stuck) },
        )
      : '') +
    place(
      suited(
        kind,
        furOf(told, kind),
        stuck > 0.5
          ? [mix(holds[0], 128, done(t, 0.64, 0.74)), mix(-190, -130, done(t, 0.64, 0.74))]
          : takes > 0 || !lands
            ? holds
            : [140, -200 - 40 * (1 - fall)],
        salute > 0 ? [mix(-130, -104, salute), mix(-120, -420, salute)] : [-140, -130 - 90 * (1 - fall)],
        { human: oneIn(told), gaze: [0.5, salute > 0 ? -0.5 : 0], mouth: fall < 1 ? 0.8 : salute * 0.7 },
        squash,
      ),
      { x: -100, y: ground + mix(-350, 0, fall) + 22 * squash * 0.3, scale: 0.86 + 0.02 * squash },
    ) +
    (fall < 0.96
      ? [-1, 1]
          .map(s =>
            times(4, i =>
              disc(
                -190 + s * 14,
                ground - 90 + mix(-350, 0, fall) + 30 * i + ((time * 900) % 30),
                22 - i * 3,
                '#FFF4D8',
                undefined,
                { opacity: 0.8 - i * 0.17 },
              ),
            ),
          )
          .join('')
      : '') +
    (squash > 0 && lands
      ? many(22, 5, ({ between }) => {
          // Dust spreads sideways all the while but rises and sinks again on half a sine, and has
          // faded out when it is back on the ground.
          const own = done(t, 0.25, 0.46);
          return disc(
            -100 + between(-1, 1) * 330 * own,
            ground - between(10, 120) * Math.sin(Math.PI * own),
            between(6, 16),
            light,
            undefined,
            { opacity: 1 - own },
          );
        })
      : '') +
    (stuck > 0 && stuck < 1 ? shine(at, ground, 160, light, 0.7) : '');
  return seen(scene, mix(1, 1.14, done(t, 0.3, 1)), mix(0, 30, t), mix(0, -10, t)) + edges(0.45);
}

/** Somebody has to stay behind, and wave. */
function rocketwaves(time: number, stage: Stage) {
  const { told, player } = stage;
  const kind = kindIn(told);
  const t = turned(time, stage);
  const hour = hourOf(told, 'day');
  const starts = /\b(?:start\w*|launch\w*|takes? off|lift\w*|fl(?:y|ies|ying)|leav\w*|goes|rises?|off)\b/.test(told);
  // The engine burns before the rocket moves: flames grow from 0.46 to 0.54, and only then does up
  // leave 0. Without a word for starting, both stay 0 and the rocket remains on the ground.
  const burn = starts ? done(t, 0.46, 0.54) : 0;
  // Growing with the square of the time gives a steady acceleration: 114 up at t = 0.77, and 455
  // at 1.
  const up = starts ? Math.max(0, t - 0.54) ** 2 * 2150 : 0;
  // Uses the same pattern as players in the table below, so the friend is asked for only when that
  // part has been cast.
  const hasFriend = FRIEND.test(told);
  // Flickers between 0.6 and 1. A different i shifts the phase, so the tip and the sides of the
  // flame don't move together.
  const flame = (i: number) => 0.8 + 0.2 * Math.sin(time * 300 + i * 2);
  // Scaled by burn, so nothing trembles before the engine lights.
  const shake = burn * 5 * Math.sin(time * 330);
  // Flames come first and the hull hides where they begin. The head is clipped to the same circle
  // of 106 as the lit porthole, while the waving paw is added outside that clip and may cross the
  // rim.
  const rocket =
    (burn > 0
      ? shine(0, 70, 420, '#FFB04A', burn) +
        fill(`M-70 0Q-84 ${130 * flame(0)} 0 ${260 * flame(1)}Q84 ${130 * flame(2)} 70 0Z`, '#FF9A3A', {
          opacity: burn,
        }) +
        fill(`M-38 0Q-44 80 0 ${150 * flame(2)}Q44 80 38 0Z`, '#FFF4C0', { opacity: burn })
      : '') +
    fill('M-110 -150Q-220 -90 -210 40L-110 -10ZM110 -150Q220 -90 210 40L110 -10Z', '#E0503E') +
    fill('M-126 0Q-180 -330 -120 -470Q-70 -610 0 -670Q70 -610 120 -470Q180 -330 126 0Z', '#F4F2EC') +
    fill('M40 0Q120 -330 0 -670Q70 -610 120 -470Q180 -330 126 0Z', '#C8CCD4') +
    fill('M-104 -510Q-60 -620 0 -670Q60 -620 104 -510Q0 -480 -104 -510Z', '#E0503E') +
    rect(-142, -130, 284, 26, '#E0503E') +
    rect(-80, -14, 160, 34, '#5A6478', 10) +
    disc(0, -320, 124, '#5A6478') +
    disc(0, -320, 106, '#FFE9B0') +
    group(
      { clip: circle(0, -320, 106) },
      place(headOf(kind, furOf(told, kind), { gaze: [-0.8, 0.6], mouth: 0.5 + 0.3 * sway(time, 4) }), {
        x: 8,
        y: -228,
        scale: 0.7,
      }),
    ) +
    place(paw([0, 60], [0, 0], furOf(told, kind)[0], '#F0A0A0', 40), {
      x: -74,
      y: -300,
      turn: -14 + 24 * sway(time, 6),
    }) +
    line('M70 -390Q92 -360 92 -320', '#FFFFFF', 9, { opacity: 0.8 });
  const scene =
    sky(hour.sky, -450, 260) +
    shine(-460, -280, 460, hour.sun, 0.7) +
    times(4, i =>
      place(disc(0, 0, 70, '#FFFFFF', 34) + disc(60, 10, 56, '#FFFFFF', 28) + disc(-60, 12, 50, '#FFFFFF', 24), {
        x: -620 + i * 430 + 20 * sway(time, 1, i / 4),
        y: -300 + (i % 2) * 90,
        scale: 0.9,
      }),
    ) +
    hills(180, hour.far, 3) +
    // Somebody's garden: a fence, a house, and flowers.
    place(
      rect(-120, -190, 240, 200, '#F0D8B0') +
        fill('M-150 -180L0 -300L150 -180Z', '#B8503E') +
        rect(-40, -110, 80, 120, '#7A4A36', 6) +
        rect(60, -130, 40, 50, '#8AD0E8') +
        rect(-100, -130, 40, 50, '#8AD0E8'),
      { x: -610, y: 250 },
    ) +
    times(22, i => rect(-1000 + i * 94, 170, 26, 110, '#F8F4EA', 8)) +
    rect(-1300, 200, 2600, 16, '#E4DCCA') +
    rect(-1300, 246, 2600, 1200, hour.land) +
    fill('M-1300 320Q-300 270 300 320T1300 320V1300H-1300Z', hour.near) +
    disc(190, 362, 230, '#3A4A34', 24, { opacity: 0.4 }) +
    place(rocket, { x: 190 + shake, y: 350 - up, scale: 0.92 }) +
    (hasFriend
      ? player('friend', {
          x: -250,
          y: 402,
          high: /\b(?:girl|boy|child|kid|daughter|son)\b/.test(told) ? 470 : 560,
          look: Math.floor(time * 12) % 2 ? 'waves' : 'hails',
        })
      : '') +
    (burn > 0 && t < 1.1
      ? many(46, 8, ({ between }, i) => {
          // Puffs start in nine waves, 0.014 apart: the first at 0.47, the last at 0.582. Each
          // then takes 1 / 2.2, about 0.45 of the film, to reach its full spread.
          const own = Math.max(0, Math.min(1, (t - 0.47 - (i % 9) * 0.014) * 2.2));
          return own <= 0
            ? ''
            : disc(
                190 + (i % 2 ? 1 : -1) * between(20, 330) * own,
                372 - between(-20, 110) * own,
                between(34, 92) * (0.4 + own),
                i % 3 ? '#FFFFFF' : '#E4E0DC',
                undefined,
                { opacity: 0.85 * (1 - own * 0.6) },
              );
        })
      : '') +
    cloud(190, 360, 300, done(t, 0.5, 1), '#FFF4E0') +
    many(30, 4, ({ between }, i) => {
      const [x, y] = [-840 + i * 58, between(400, 446)];
      // Stem and blossom use the same sway with the same phase, which keeps the flower on its
      // stem.
      return (
        line(`M${x} ${y + 60}Q${x + 6} ${y + 20} ${x + 5 * sway(time, 2, i / 9)} ${y}`, '#3E7A3A', 7) +
        disc(x + 5 * sway(time, 2, i / 9), y, 14, ['#FF7A8A', '#FFE07A', '#FFFFFF', '#B88AF0'][i % 4]!) +
        disc(x + 5 * sway(time, 2, i / 9), y, 5, '#E8A02E')
      );
    });
  // Both have to be seen, and one of them is on the way to the moon.
  const away = starts ? done(t, 0.54, 0.96) : 0;
  // As the rocket climbs, the view widens from 1.06 to 0.72 and shifts, so that the one on the
  // ground stays in the picture. The whole view shakes at half the rocket's strength, but the
  // edges lie outside it and hold still.
  return (
    place(seen(scene, fits(stage, 480) * mix(1.06, 0.72, away), 0, mix(0, -150, away)), { x: shake * 0.5 }) +
    edges(0.35)
  );
}

/**
 * Declared below the function that uses it, which works because rocketwaves runs only after the
 * module has loaded.
 */
const FRIEND = /\b(?:daughter|son|sister|brother|girl|boy|child|kid|woman|man|mum|mom|dad|friend|owner|family|lady)\b/;
/**
 * Plain words to splice into the shows strings, not a pattern.
 */
const PETS = 'hamster gerbil guinea pig mouse rat cat kitten kitty dog puppy rabbit bunny';
/**
 * Whatever this accepts also has a row of its own in KINDS, so such a text never comes out as a
 * person. A new animal needs a place here, in PETS, KINDS and FURS, and among the ears.
 */
const PET = /\b(?:hamsters?|gerbils?|guinea pigs?|mouse|mice|cats?|kittens?|kitty|dogs?|puppy|rabbits?|bunny)\b/;

/**
 * The scenes are kept apart by their words: plantsflag asks for a flag, and the other two list it
 * under unless. The satisfies clause checks each entry's shape while the exact keys stay known to
 * the type.
 */
export const rodents = {
  floatingsnack: {
    tells: [
      PET,
      /\b(?:zero[- ]gravity|zero[- ]g|gravity|weightless\w*|floats?|floating|space\w*|astronaut)\b/,
      /\b(?:catch\w*|grab\w*|eats?|chas\w*|bites?|snaps?|reach\w*|gets?)\b/,
    ],
    unless: /\b(?:flag|moon|balloon|ocean|sea|river|boat|girl|boy|man|woman|alien|laser|fight\w*|bubble)\b/,
    shows: `${PETS} astronaut space spaceship station ship rocket zero zero-gravity gravity weightless weightlessness float fly catch grab eat chase bite snap reach get try miss fail paw mouth cheek nut peanut snack treat cheese carrot cookie biscuit donut doughnut fish ball burger sandwich food fat chubby round funny cute spin window earth`,
    draw: catches,
  },
  plantsflag: {
    tells: [
      /\bflag\b/,
      /\b(?:moon|mars|planet|asteroid|cheese)\b/,
      /\b(?:put|plant|plac|set|stick|stuck|rais|land|stand|plants?|wav|ram)\w*/,
    ],
    unless: /\b(?:robot|alien\w*|army|soldiers?|war|ship sinks|burn\w*|two|couple|girl|boy)\b/,
    shows: `${PETS} astronaut cosmonaut spaceman man woman space suit spacesuit helmet land arrive jump moon mars planet asteroid cheese hole put plant place set stick raise wave flag small little first step salute proud proudly star earth american pirate ground surface down claim`,
    draw: plantsflag,
  },
  rocketwaves: {
    tells: [
      PET,
      /\b(?:rocket|spaceship|space ?ship|spacecraft)\b/,
      /\b(?:wav\w*|window|porthole|goodbye|bye|start\w*|launch\w*|takes? off|fl(?:y|ies|ying))\b/,
    ],
    unless: /\b(?:flag|land(?:s|ing)|zero|gravity|explod\w*|crash\w*|alien|cheese|floats?|catch\w*)\b/,
    shows: `${PETS} rocket spaceship ship spacecraft window porthole look out wave paw goodbye bye girl boy child kid woman man mum mom dad daughter son sister brother say friend owner family lady garden yard backyard meadow house home start launch take off lift fly leave rise smoke fire space moon star sad happy`,
    // The order of the tests casts the part: "a girl and her brother" gives the girl, and mum,
    // lady, friend or owner fall through to the woman. The names waves and hails are the looks
    // rocketwaves switches between, so they must match there.
    players: (told): Readonly<Record<string, Player>> =>
      FRIEND.test(told)
        ? {
            friend: {
              told: /\b(?:girl|daughter|sister)\b/.test(told)
                ? 'a girl with brown hair in a yellow dress'
                : /\b(?:boy|kid|child|son|brother)\b/.test(told)
                  ? 'a boy in a blue shirt'
                  : /\b(?:man|dad)\b/.test(told)
                    ? 'a man with brown hair in a green jumper'
                    : 'a woman with brown hair in a red dress',
              size: 0.6,
              looks: { waves: { pose: 'wave', feel: 'smile' }, hails: { pose: 'up', feel: 'smile' } },
            },
          }
        : {},
    draw: rocketwaves,
  },
} satisfies Record<string, Tableau>;
