/*
 * Draws six small scenes, each for one moment of its beat. They share one pattern: spans taken
 * with `from` give the stages, the pieces are drawn with the ground near y 0 and joined back to
 * front, and `shown` gets the string together with the frame it has to fit. Most of them search
 * the told sentence for words that change the story, such as bad news or digging something up.
 * Places differ between an upright and a wide frame, so both must be tried after a change. Apart
 * from `beaming`, they read the first of `by` without a check.
 */
import { shade } from '../../../../assets/src/lib/colour';
import { aroundOf, isLimber } from '../../../drawing/things';
import { drawnOf } from '../drawn';
import { held } from '../holding';
import { disc, fill, line, mix, type Point, place, shine, times } from '../kit';
import { type Player, propOf, type Scene, type Shown } from '../stage';
import { thingFor } from '../things';
import { answering, clockOf, confetti, extra, going, isUpright, onlookers, seenAs, shown } from './kit';

/** Plain things, told at a glance: what lies around a tower, what shines above a barn, what is buried, who gets a fright. */

/** What is named behind that word, and can be drawn: "around the old church tower". */
function thingBehind(told: string, lead: RegExp) {
  // The pattern must catch the words in its first group. Without a match the list is empty, the
  // loops don't run, and nothing is found.
  const [, words = ''] = lead.exec(told) ?? [];
  const all = words
    .toLowerCase()
    .split(/[^\p{L}]+/u)
    .filter(Boolean)
    .slice(0, 5);
  // Later endings go first, and for each ending the longest phrase. "The old church tower" is
  // tried whole, then as "old church tower", "church tower" and "tower", before anything that ends
  // in "church". Five words make 15 lookups at the most.
  for (let till = all.length; till > 0; till--)
    for (let from = 0; from < till; from++) {
      const found = thingFor(all.slice(from, till).join(' '));
      if (found) return found;
    }
  return undefined;
}

const snores = (clock: number, [x, y]: Point, part: number) =>
  times(3, i => {
    // The three letters are a third of a round apart. Each has faded out by the time it starts
    // again, so the jump back isn't seen.
    const own = (clock * 0.4 + i / 3) % 1;
    return place(line('M-14 -14H14L-14 14H14', '#FFFFFF', 8, { opacity: part * (1 - own) }), {
      x: x + 90 * own,
      y: y - 180 * own,
      scale: 0.7 + own,
    });
  });

/** Asleep around a tower, until it opens an eye. */
export function coiling(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const clock = clockOf(scene);
  const one = by[0]!;
  // Whoever is not limber gets the bands of a snake, whatever the name is. The first of the cast
  // must be a thing; a person without one fails here.
  const isSnake = !isLimber(one.thing!.name);
  // A thing in the cast goes before one named after "around" or "round", and an oak stands in when
  // there is neither.
  const core = to.find(each => each.thing)?.thing ??
    thingBehind(beat.told ?? '', /\b(?:around|round) ([^.,;]{3,60})/i)?.thing ?? { name: 'oak' as const };
  const { drawing, box } = drawnOf(core);
  // The larger side decides. A box 200 wide and 400 high is scaled by 1.6 and stands 640 high; one
  // 800 wide and 300 high counts as 720 and comes out about 711 wide.
  const scale = 640 / Math.max(box.height, box.width * 0.9);
  const wakes = from(0.56, 0.64);
  // The body comes in two parts, one behind the thing and one before it, and the sleeper sits up
  // once `wakes` is past the half.
  const coil = isSnake ? undefined : aroundOf({ ...one.thing!, gait: wakes > 0.5 ? 'sit' : 'sleep' }, box);
  const breath = 1 + 0.012 * Math.sin(clock * 2.4);
  const own = one.thing!.colour ?? (/snake|serpent|python/.test(one.thing!.name) ? '#E8B83A' : '#8A8A8A');
  // A snake has no legs: its bands are seen before what it is around.
  const [middle, r] = [box.x + box.width / 2, Math.min(box.width * 0.34, 80)];
  // Band 0 is the lowest, at 0.93 of the height, and band 3 lies at 0.42. The head is set at that
  // same 0.42, where the last band ends on the right, so a change in number or spacing has to move
  // the head as well.
  const band = (i: number) => {
    const y = box.y + box.height * (0.93 - i * 0.17);
    return `M${middle - r} ${y}Q${middle} ${y + 34} ${middle + r} ${y - 30}`;
  };
  // Each band is painted twice, a darker one of 40 under one of 30, which leaves a rim of 5 on
  // both sides.
  const bands = isSnake
    ? [0, 1, 2, 3].map(i => line(band(i), shade(own, 0.3), 40) + line(band(i), own, 30)).join('') +
      place(
        disc(0, 0, 34, own, 25) +
          disc(10, -9, 7, '#FFE27A') +
          disc(12, -9, 3, '#1A1420') +
          (Math.sin(clock * 6) > 0 ? line('M32 4l22 -6m-8 3l9 8', '#E0303A', 5) : ''),
        {
          x: middle + r + 14,
          y: box.y + box.height * 0.42 - 40 - 8 * Math.sin(clock * 2),
          turn: -12 + 10 * Math.sin(clock * 1.7),
        },
      )
    : '';
  // The middle of the lower edge of the box is brought to the origin, so whatever stands there is
  // on the ground. The shift by `breath` undoes the scaling at y equal to the height of the box:
  // with 1.012 and 400, that point would sink by 4.8 and is lifted by 4.8, so the breathing swells
  // upwards.
  const whole = place(
    (coil?.behind ?? '') +
      drawing +
      (coil ? place(coil.before, { y: (1 - breath) * box.height, scale: breath }) : bands),
    {
      x: -(box.x + box.width / 2) * scale,
      y: -(box.y + box.height) * scale,
      scale,
    },
  );
  const isAsleep = !isSnake && wakes < 0.5;
  // Onlookers come first and so stand behind. Their `part` never drops below 0.2, so they already
  // react a little before anything wakes.
  return shown(
    scene,
    onlookers(scene, {
      xs: isUpright(scene) ? [-250, 270] : [-390, 410],
      y: 30,
      scale: 0.36,
      how: wakes > 0.3 ? 'startle' : 'look',
      part: Math.max(0.2, wakes),
    }) +
      whole +
      (isAsleep ? snores(clock, [130, -250], 1) : ''),
    { left: -420, right: 420, top: -690, low: 60 },
  );
}

/**
 * The order of this list decides, not the order in the sentence: with both green and red in the
 * text, the light is green. With none of these words it is nearly white.
 */
const TONES: readonly (readonly [RegExp, string])[] = [
  [/\bgreen\b/i, '#6AF08A'],
  [/\bblue\b/i, '#6AB8FF'],
  [/\bred\b/i, '#FF5A4A'],
  [/\b(?:purple|violet)\b/i, '#B87AFF'],
  [/\bpink\b/i, '#FF8AD0'],
  [/\borange\b/i, '#FFA23A'],
  [/\b(?:gold\w*|yellow|warm)\b/i, '#FFD84A'],
];
/** A light over a barn that nobody can explain: it comes lower, and all of it turns that colour. */
export function beaming(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const tone = TONES.find(([word]) => word.test(told))?.[1] ?? '#F4F8FF';
  // The pattern skips "the sky", so "in the sky over the barn" goes on to find the barn.
  const built =
    to.find(one => one.thing)?.thing ??
    thingBehind(told, /\b(?:over|above|behind|in|inside|at|on) (?!the sky)([^.,;]{3,60})/i)?.thing;
  // Small things are not put up as a building. If nothing passes, the light hangs over open
  // ground.
  const isLand = built && drawnOf(built).box.height > 0 && (thingFor(built.name)?.high ?? 0) >= 1;
  const x = isUpright(scene) ? 70 : 200;
  // First it comes lower, from y -860 to -680, and just when it has arrived, at 0.5, the beam
  // begins to open.
  const near = from(0.16, 0.5);
  const beam = from(0.5, 0.62);
  const y = mix(-860, -680, near) + 14 * Math.sin(clock * 2);
  const pulse = 1 + 0.1 * Math.sin(clock * 5);
  const watchers = by.slice(0, 3).map((one, i) => {
    const px = (isUpright(scene) ? -240 : -360) + i * 150;
    const size = one.isPerson ? 1 : seenAs(one, 260, 460);
    // Hands are given in the coordinates of the picture, not of the figure, so `px` is added to
    // each. Animals get none.
    return one.draw({
      x: px,
      y: 50 - (i % 2) * 16,
      scale: size,
      // One shows it to the other, and then both hold their hands before their eyes.
      hands: one.isPerson
        ? beam > 0.3
          ? [
              [px + 60, -one.tall * 0.98],
              [px + 90, -one.tall * 0.94],
            ]
          : i === 0 && near > 0.3
            ? [[px + 170, -one.tall * 1.02], undefined]
            : undefined
        : undefined,
      pose: {
        gaze: 0.9,
        eyes: [0.8, -0.9],
        nod: -16 * near,
        lean: -8 * beam,
        face: beam > 0.3 ? 'shocked' : near > 0.3 ? 'surprise' : 'calm',
      },
    });
  });
  const house = isLand ? place(propOf(built, 430), { x, y: -60 }) : '';
  // At the ground the beam opens from 60 to 320 on either side. It is painted over the house,
  // which takes on its colour, while the watchers come last and stay clear of it. The glow takes
  // the larger of the two stages: 0.65 when the light has arrived and 0.9 when the beam is full,
  // with no dip in between.
  return shown(
    scene,
    house +
      fill(`M${x - 40} ${y}L${x - 60 - 260 * beam} 20H${x + 60 + 260 * beam}L${x + 40} ${y}Z`, tone, {
        opacity: 0.1 + 0.34 * beam,
      }) +
      disc(x, -30, 300, tone, 42, { opacity: 0.35 * beam }) +
      times(10, i => {
        const a = (i * Math.PI) / 5 + clock * 0.4;
        return line(
          `M${x + 92 * Math.cos(a)} ${y + 92 * Math.sin(a)}L${x + (150 + 20 * Math.sin(clock * 4 + i)) * Math.cos(a)} ${y + (150 + 20 * Math.sin(clock * 4 + i)) * Math.sin(a)}`,
          tone,
          9,
          { opacity: 0.8 },
        );
      }) +
      disc(x, y, 74 * pulse, tone) +
      disc(x, y, 46 * pulse, '#FFFFFF', undefined, { opacity: 0.9 }) +
      watchers.join(''),
    { left: isUpright(scene) ? -350 : -500, right: isUpright(scene) ? 350 : 540, top: -880, low: 70 },
    { glow: shine(x, y + 120, 700, tone, 0.4 + 0.5 * Math.max(near * 0.5, beam)) },
  );
}

/**
 * Clods thrown out to one side, with `way` as the direction. They rise at an even speed and fall
 * by the square: each is highest at about 0.41 of its flight, at y -48, and ends at y 90, below
 * the ground.
 */
const earth = (clock: number, x: number, part: number, way = -1) =>
  part <= 0
    ? ''
    : times(9, i => {
        const own = (clock * 1.5 + i / 9) % 1;
        return disc(
          x + way * (40 + 210 * own) + 14 * Math.sin(i * 5),
          20 - 330 * own + 400 * own * own,
          13 + (i % 3) * 5,
          i % 2 ? '#6A4630' : '#8A5E3E',
          undefined,
          { opacity: part },
        );
      });
/**
 * A heap of two tones. `high` is a measure and not the exact top: with 44 the middle reaches y
 * -20. At 1 or less nothing is drawn, so no flat sliver lies on the ground.
 */
const mound = (x: number, wide: number, high: number) =>
  high <= 1
    ? ''
    : fill(
        `M${x - wide} 46Q${x - wide * 0.5} ${46 - high * 1.7} ${x} ${46 - high * 1.5}Q${x + wide * 0.5} ${46 - high * 1.7} ${x + wide} 46Z`,
        '#7A5238',
      ) +
      fill(
        `M${x - wide * 0.6} ${40 - high * 0.5}Q${x} ${46 - high * 1.5} ${x + wide * 0.5} ${40 - high * 0.7}Q${x} ${30 - high} ${x - wide * 0.6} ${40 - high * 0.5}Z`,
        '#9A6E4A',
      );
const pit = (x: number, part: number) =>
  disc(x, 40, 130 * part, '#4A2E20', 26 * part) + disc(x, 46, 112 * part, '#2A1814', 18 * part);

/** Earth flies, something goes down into it, or comes out; and whoever only digs is soon somewhere else. */
export function burying(scene: Scene): Shown {
  // Without a thing to bury, the first of the cast digs a way under the ground. With one, the same
  // stages serve for burying, planting or finding, and for finding the thing's path runs the other
  // way.
  const { by, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const size = one.isPerson ? 1 : seenAs(one, 300, 440);
  const tall = one.tall * size;
  const box = { left: isUpright(scene) ? -340 : -460, right: isUpright(scene) ? 340 : 460, top: -600, low: 90 };
  if (!what?.thing) {
    // Under the ground from here to there.
    const [down, way, up] = [from(0.16, 0.34), from(0.34, 0.66), from(0.68, 0.78)];
    const x = mix(-230, 230, way);
    // Three stages: sinking on the left by its full height, then nobody to be seen while the mound
    // travels, then coming up on the right. A person stays in the hole for 0.4 of the height, an
    // animal for a quarter.
    const body =
      up > 0
        ? one.draw({
            x: 230,
            y: mix(tall, one.isPerson ? tall * 0.4 : tall * 0.25, up),
            scale: size,
            isAloft: true,
            flip: true,
            pose: { face: 'laugh' },
          })
        : down < 1
          ? one.draw({
              x: -230 + 40 * down,
              y: mix(30, tall, down),
              scale: size,
              turn: 40 * Math.min(1, down * 2),
              isAloft: true,
            })
          : '';
    // Everything of the body below y 40 is cut away, which is what makes it sink into the ground,
    // and the mounds painted afterwards cover the cut. One mound is left behind for each sixth of
    // the way: at 0.5 there are three. Once it moves, the earth flies backwards.
    return shown(
      scene,
      `<clipPath id="dug"><path d="M-1200 -1500H1200V40H-1200Z"/></clipPath><g clip-path="url(#dug)">${body}</g>` +
        mound(-230, 130, 40 * Math.max(down, 0.2)) +
        times(6, i => (way > i / 6 ? mound(-160 + i * 66, 60, 24) : '')) +
        mound(x, 120, 44 + 10 * Math.sin(clock * 16) * (way < 1 ? 1 : 0)) +
        earth(clock, x, up > 0.9 ? 0 : 1, way > 0 ? -1 : 1),
      box,
    );
  }
  const isFound = /\b(?:digs?|digging|dug) (?:it )?(?:up|out)\b|\bfinds?\b|\bunearth\w*/i.test(told);
  const isPlanted = /\bplant(?:s|ing|ed)?\b/i.test(told);
  const [digs, goes, fills, glad] = [from(0.06, 0.4), from(0.42, 0.56), from(0.58, 0.8), from(0.8, 0.88)];
  // Work goes on until the thing moves, and again while the hole is being filled. Somebody who
  // finds something stops for good as soon as it comes up.
  const busy = (goes <= 0 || (fills > 0 && fills < 1)) && !(isFound && goes > 0);
  const stroke = busy ? Math.sin(clock * 8) : 0;
  // Very small and very large things are brought to a size that fits the hole: 50 becomes 130, and
  // 600 becomes 230, or 420 for a plant.
  const high = Math.min(isPlanted ? 420 : 230, Math.max(130, what.tall));
  const hole = 120;
  const x = hole - (one.isPerson ? 190 : 160) - (one.isPerson ? 0 : one.wide * size * 0.24);
  // 0 is out in the open and 1 is fully in the ground.
  const deep = isFound ? 1 - goes : goes;
  const thing = propOf(what.thing, high);
  // `high` plus 60 puts even the top of the thing below the rim. A plant stops at 40, so it stands
  // in the hole instead of vanishing.
  const inHand: Point = [hole, isFound ? mix(high + 60, -120, goes) : mix(-60, isPlanted ? 40 : high + 60, goes)];
  // An animal digs with its whole body, turning with each stroke, and a person with a shovel whose
  // angle follows the same stroke as the hands. When `stroke` is zero, both hold still.
  const body = one.draw({
    x,
    y: 36,
    scale: size,
    turn: one.isPerson ? 0 : 9 + 7 * stroke,
    hands: one.isPerson
      ? busy
        ? [
            [x + 120, -190 - 50 * stroke],
            [x + 70, -270 - 40 * stroke],
          ]
        : isFound
          ? [
              [hole - 30, -170],
              [hole - 20, -130],
            ]
          : [[x + 100, -250], undefined]
      : undefined,
    holds:
      one.isPerson && busy ? [held({ name: 'shovel' }, { turn: 150 - 16 * stroke, size: 1.1 }), undefined] : undefined,
    pose: {
      lean: busy ? 16 + 7 * stroke : 4,
      nod: busy ? 8 : -4,
      face: glad > 0.3 || (isFound && goes > 0.6) ? 'laugh' : 'calm',
      gaze: glad > 0.3 ? (Math.sin(clock * 3) > 0 ? 1 : -1) : 0.8,
    },
  });
  // What is to be buried waits on the right, on top of the growing heap, until `goes` starts; then
  // it moves to the hole, and the cut at y 44 swallows it. A find isn't drawn at all before that
  // moment, so it can't give itself away. A plant is drawn again when it is in, and grows by 12
  // parts in a hundred while the hole fills. The heap shrinks as `fills` grows, as if its earth
  // went back.
  return shown(
    scene,
    mound(hole + 230, 110, 44 * digs * (1 - fills)) +
      pit(hole, digs) +
      `<clipPath id="pit"><path d="M-1200 -1500H1200V44H-1200Z"/></clipPath><g clip-path="url(#pit)">${deep < 1 && (goes > 0 || !isFound) ? place(thing, goes > 0 || isFound ? { x: inHand[0], y: inHand[1] } : { x: hole + 210, y: 40 - 40 * digs }) : isPlanted ? place(thing, { x: hole, y: 40, scale: 1 + 0.12 * fills + 0.01 * Math.sin(clock * 3) }) : ''}</g>` +
      (isFound ? '' : mound(hole, 140, 46 * fills)) +
      body +
      (busy ? earth(clock, hole, 1, 1) : '') +
      (isFound && goes > 0.8
        ? times(5, i =>
            line(
              `M${hole + 150 * Math.cos(i * 0.8 + 3.1)} ${-190 + 150 * Math.sin(i * 0.8 + 3.1)}l${44 * Math.cos(i * 0.8 + 3.1)} ${44 * Math.sin(i * 0.8 + 3.1)}`,
              '#FFE27A',
              9,
            ),
          )
        : ''),
    box,
  );
}

/** Nobody expects it; then somebody is in the air, and away. */
export function scaring(scene: Scene): Shown {
  // It needs somebody on both sides, one who scares and one who is scared.
  const { by, to, from } = scene;
  const clock = clockOf(scene);
  const [one, other] = [by[0]!, to[0]!];
  // Between the shout at 0.42 and the flight at 0.6 nothing new starts, and that gap gives time to
  // see the victim up in the air.
  const [creeps, boo, flees] = [from(0.06, 0.34), from(0.36, 0.42), from(0.6, 0.86)];
  const size = one.isPerson ? 1.12 : seenAs(one, 420, 660);
  const small = other.isPerson ? 1 : seenAs(other, 240, 420);
  const x = mix(isUpright(scene) ? -420 : -640, -120, creeps);
  // Up by about 170, with a quick tremble of 18, and back to nothing as the flight takes over.
  const jump = boo * (1 - flees) * (170 + 18 * Math.sin(clock * 20));
  const head = -one.tall * size * 0.9;
  const scarer = one.draw({
    x,
    y: 10 - 26 * boo,
    scale: size * (1 + 0.12 * boo),
    turn: one.isPerson ? 0 : 5 * Math.sin(clock * 14) * boo,
    hands: one.isPerson
      ? boo > 0.1
        ? [
            [x + 170, head - 60],
            [x - 60, head - 70],
          ]
        : [
            [x + 90, -330],
            [x + 60, -320],
          ]
      : undefined,
    pose: { lean: boo > 0.1 ? 12 : 8, face: flees > 0.2 ? 'laugh' : boo > 0.1 ? 'scream' : 'sly', gaze: 0.9 },
  });
  // The runner ends at 620 or 900, well beyond the right edge of the frame, so the victim really
  // leaves the picture.
  const victim =
    flees > 0.02
      ? going(other, { x: mix(190, isUpright(scene) ? 620 : 900, flees), y: 40, scale: small }, clock * 900, true, {
          face: 'scream',
          arms: [
            [110, 170],
            [-110, -170],
          ],
        }).drawing
      : other.draw({
          x: 190,
          y: 40 - jump,
          scale: small,
          isAloft: boo > 0.1,
          pose:
            boo > 0.1
              ? {
                  ...answering('startle', clock, boo),
                  legs: [
                    [-40, -80],
                    [50, 90],
                  ],
                  face: 'scream',
                }
              : { face: 'calm', gaze: 0.6, nod: 5 },
        });
  // The rays are centred on the victim and rise with the jump, then fade during the flight.
  const burst =
    boo > 0.1
      ? times(9, i =>
          line(
            `M${190 + 190 * Math.cos(i * 0.7)} ${-300 - jump + 250 * Math.sin(i * 0.7)}l${60 * Math.cos(i * 0.7)} ${60 * Math.sin(i * 0.7)}`,
            '#FFE27A',
            12,
            { opacity: 1 - flees },
          ),
        )
      : '';
  // The one who scares starts to the left of this frame and creeps into it, and is painted in
  // front of the victim.
  return shown(scene, victim + scarer + burst, {
    left: isUpright(scene) ? -340 : -460,
    right: isUpright(scene) ? 360 : 480,
    top: -760,
    low: 70,
  });
}

/**
 * One hit anywhere in the sentence turns the whole scene to grief; without one, the news is good.
 */
const BAD =
  /\b(?:bad|sad|terrible|awful|worst|died|dead|death|dies|killed|los[et]|lost|fired|fail\w*|cr(?:y|ies|ying)|tears|sick|cancelled|rejected|breaks? down|collapses?)\b/i;
/** A letter, or a phone; and then one sees in all of them what it says. */
export function hearing(scene: Scene): Shown {
  const { by, to, what, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const one = by[0]!;
  const isBad = BAD.test(told);
  // This decides between phone and letter when the cast brings nothing, and also how it is held:
  // one hand at the ear, or two before the chest.
  const isCalled = /\b(?:phone|call\w*|text|message|hears?)\b/i.test(told);
  const thing = what?.thing ?? { name: isCalled ? ('phone' as const) : ('letter' as const) };
  const knows = from(0.36, 0.46);
  // Multiplied by `knows`, so the leaping grows out of standing still. Bad news keeps the feet on
  // the ground.
  const jump = isBad ? 0 : 120 * Math.abs(Math.sin(clock * 4.4)) * knows;
  const tall = one.tall;
  // After bad news the knees give way, a little later than the face changes.
  const down = isBad ? from(0.5, 0.66) : 0;
  // Everything turns when `knows` passes 0.3. With good news the hands go up, and the jump is
  // taken off their height, since hands don't move along with the body. With bad news the letter
  // or phone is gone from then on, because both hands cover the face, and they sink with it as the
  // legs fold.
  const body = one.draw({
    y: 40 - jump,
    isAloft: jump > 4,
    hands:
      knows < 0.3
        ? isCalled
          ? [[56, -tall * 0.86], undefined]
          : [
              [96, -tall * 0.7],
              [70, -tall * 0.69],
            ]
        : isBad
          ? [
              [40, -tall * mix(0.84, 0.62, down)],
              [16, -tall * mix(0.84, 0.62, down)],
            ]
          : [
              [130, -tall * 1.14 - jump],
              [-120, -tall * 1.12 - jump],
            ],
    holds: knows < 0.3 || !isBad ? [held(thing, { size: 1.3 }), undefined] : undefined,
    pose: {
      face: knows < 0.3 ? 'calm' : isBad ? 'crying' : 'cheer',
      wept: isBad ? knows * 3 : 0,
      nod: knows < 0.3 ? 10 : isBad ? 18 : -8,
      lean: isBad ? 14 * knows : 0,
      legs:
        down > 0.05
          ? [
              [84 * down, 2],
              [6, -84 * down],
            ]
          : jump > 30
            ? [
                [-30, -80],
                [40, 10],
              ]
            : undefined,
    },
  });
  // Two others at the most, the first on the right and turned round to face the middle.
  const guests = to
    .slice(0, 2)
    .map((each, i) =>
      each.draw({
        x: i ? -240 : 230,
        y: 20,
        flip: !i,
        scale: each.isPerson ? 1 : seenAs(each, 240, 400),
        pose: answering(isBad ? 'look' : 'cheer', clock, knows, i),
      }),
    );
  // Bystanders are left out indoors, where strangers wouldn't be, and when the news is bad;
  // confetti falls for good news alone.
  return shown(
    scene,
    (isBad || scene.isIndoors
      ? ''
      : onlookers(scene, { xs: isUpright(scene) ? [-300, 300] : [-430, 430], y: -70, how: 'clap', part: knows })) +
      guests.join('') +
      body +
      (isBad ? '' : confetti(clock, knows)),
    { left: isUpright(scene) ? -340 : -430, right: isUpright(scene) ? 340 : 430, top: -690, low: isBad ? 40 : 60 },
  );
}

/** They pull, and it doesn't come; and in the end they sit on the ground, and it doesn't. */
export function balking(scene: Scene): Shown {
  const { by, to, beat, from } = scene;
  const told = beat.told ?? '';
  const clock = clockOf(scene);
  const beast: Player = by[0]!;
  // The first person among the others does the pulling, and a stranger steps in if there is none.
  const owner = to.find(one => one.isPerson) ?? extra('a man in a blue jacket');
  const size = beast.isPerson ? 1 : seenAs(beast, 300, 520);
  const [pulls, slips] = [from(0.1, 0.3), from(0.62, 0.72)];
  // Zero before the pulling starts and again after the slip, so the jerking needs no condition of
  // its own.
  const tug = Math.sin(clock * 7) * pulls * (1 - slips);
  const x = isUpright(scene) ? -150 : -190;
  const put = {
    x: x + 8 * tug,
    y: 36,
    scale: size,
    turn: -13 * pulls * (1 - slips),
    as: { gait: slips > 0.5 ? ('sit' as const) : undefined },
    pose: { lean: -16 * pulls, face: slips > 0.5 ? ('proud' as const) : ('shut' as const) },
  };
  // Drawn with `act` because the rope needs to know where the head ended up in this pose, so this
  // has to come before the rope.
  const seen = beast.act(put);
  // Both sides jerk in step, the owner by 12 and the beast by 8, so the rope stays nearly the same
  // length.
  const ox = (isUpright(scene) ? 180 : 230) + 12 * tug;
  const hand: Point = [ox - 110, -230 + 60 * slips];
  // The owner is sitting from 0.3 of the slip, just when the rope disappears, and from 0.4 the
  // hands leave it and reach for the ground.
  const pulling = owner.draw({
    x: ox + 60 * slips,
    y: 40 + 10 * slips,
    flip: true,
    turn: 0,
    hands:
      slips > 0.4
        ? [
            [ox - 30, -150],
            [ox + 130, -40],
          ]
        : [hand, [hand[0] + 30, hand[1] - 6]],
    pose:
      slips > 0.3
        ? {
            legs: [
              [88, 84],
              [80, 70],
            ],
            lean: -16,
            face: 'shocked',
          }
        : {
            lean: -26 * pulls,
            legs: [
              [34, 20],
              [-10, -24],
            ],
            face: 'furious',
            gaze: 0.8,
          },
  });
  // What it refuses to go to: a bath is looked for first, then a cave. The two eyes in the cave
  // are shut for about a fifth of the time, which reads as blinking.
  const goal = /\b(?:bath|bathe|wash\w*|shower)\b/i.test(told)
    ? place(propOf({ name: 'bathtub' }, 260), { x: isUpright(scene) ? 330 : 470, y: -60 })
    : /\b(?:cave|tunnel|den|dark)\b/i.test(told)
      ? fill(`M${ox} 10Q${ox} -560 ${ox + 270} -580Q${ox + 520} -560 ${ox + 540} 10Z`, '#5A5262') +
        fill(`M${ox + 60} 10Q${ox + 60} -460 ${ox + 270} -470Q${ox + 470} -450 ${ox + 480} 10Z`, '#120C1C') +
        (Math.sin(clock * 2) > -0.8 ? disc(ox + 240, -270, 12, '#FFE27A') + disc(ox + 300, -270, 12, '#FFE27A') : '')
      : '';
  const rope = slips > 0.3 ? '' : line(`M${seen.head[0]} ${seen.head[1] + 40}L${hand[0]} ${hand[1]}`, '#8A5A34', 11);
  // The goal is painted first and the owner last, so the rope runs over the beast and ends under
  // the owner's hands.
  return shown(scene, goal + seen.drawing + rope + pulling, {
    left: isUpright(scene) ? -350 : -470,
    right: isUpright(scene) ? 360 : 520,
    top: -640,
    low: 80,
  });
}
