/*
 * Draws digging in two quite different ways, depending on whether there is a thing to dig for.
 * Without one, the digger sinks into the ground, travels under a moving mound and comes up on the
 * other side. With one, a hole is dug and the thing is buried, planted or brought out, as the
 * words decide. Both hide what is underground with a clip path cut near ground level, so depth is
 * just a larger y. The small helpers for flying earth, mounds and the pit take a size or strength
 * and fade to nothing with it.
 */
import { held } from '../../holding';
import { disc, fill, line, mix, type Point, place, times } from '../../kit';
import { propOf, type Scene, type Shown } from '../../stage';
import { clockOf, isUpright, seenAs, shown } from '../kit';

/** What is buried, planted or dug for. */

const earth = (clock: number, x: number, part: number, way = -1) =>
  part <= 0
    ? ''
    : times(9, i => {
        // Nine clods share one loop, spaced evenly. The curve 20 - 330 * own + 400 * own² peaks
        // near own 0.41, about 48 above zero, and ends at 90, below the ground line.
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
 * At a height of 1 or less nothing is drawn, so callers can pass a ramp that starts at zero.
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
    // Going down moves the feet to a full body height below ground, where the clip hides nearly
    // all of it; from then until it comes up nothing is drawn at all. It rises only partly: a
    // person ends with 0.4 of the height still below, others with 0.25.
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
    // Earth flies forward while it digs in, then backwards once it moves. A small heap is added
    // for each sixth of the way, and the mound above the digger trembles only until it arrives.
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
  // The words must stand together: "digs up a bone" counts as finding, "digs a bone up" does not.
  const isFound = /\b(?:digs?|digging|dug) (?:it )?(?:up|out)\b|\bfinds?\b|\bunearth\w*/i.test(told);
  const isPlanted = /\bplant(?:s|ing|ed)?\b/i.test(told);
  const [digs, goes, fills, glad] = [from(0.06, 0.4), from(0.42, 0.56), from(0.58, 0.8), from(0.8, 0.88)];
  // Digging and filling in are work, and lowering the thing is a pause between them. After a find
  // there is nothing to fill in, so work stops for good once the thing starts to rise.
  const busy = (goes <= 0 || (fills > 0 && fills < 1)) && !(isFound && goes > 0);
  const stroke = busy ? Math.sin(clock * 8) : 0;
  const high = Math.min(isPlanted ? 420 : 230, Math.max(130, what.tall));
  const hole = 120;
  const x = hole - (one.isPerson ? 190 : 160) - (one.isPerson ? 0 : one.wide * size * 0.24);
  // How far down the thing is, from 0 to 1; a find begins at 1 and comes up, the others go the
  // opposite way.
  const deep = isFound ? 1 - goes : goes;
  const thing = propOf(what.thing, high);
  // High + 60 puts the thing wholly under the cut at 44: with a height of 230 its foot is at 290
  // and its top at 60. A plant stops at 40 instead, with its foot just in the ground.
  const inHand: Point = [hole, isFound ? mix(high + 60, -120, goes) : mix(-60, isPlanted ? 40 : high + 60, goes)];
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
  // Before it is lowered the thing waits on the heap beside the hole and rises with it. Once down,
  // a buried thing is no longer drawn, while a plant stays and grows by 12 percent as the hole is
  // filled. The rays after a find start at angle 3.1 and cover the upper half circle.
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
