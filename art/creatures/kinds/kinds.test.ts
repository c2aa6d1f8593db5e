/*
 * Checks drawn animals by their geometry instead of by stored pictures. One test counts the
 * separate pieces in an outline, one renders young animals and looks for their lowest pixel, and
 * one follows a foot through a full stride. The two helpers at the end serve the first test.
 */
import sharp from 'sharp';
import { outlineAroundLimbs } from '../../bodies/skinOutline';
import { type AnimalGait, createAnimalPose } from './anatomy';
import { animalDrawings } from './animalDrawings';
import type { AnimalKind } from './animalKind';
import { smallAnimalKinds } from './burrowers';
import { grazingAnimalKinds } from './grazers';
import { createSkullShapes } from './heads';
import { huntingAnimalKinds } from './hunters';
import { monsters } from './monsters';

const kinds: Record<string, AnimalKind> = {
  ...huntingAnimalKinds,
  ...grazingAnimalKinds,
  ...smallAnimalKinds,
  ...monsters,
};

it.each(['walk', 'run', 'howl', 'graze'] satisfies AnimalGait[])(
  'draws every animal with its head, trunk and legs in one piece: %s',
  gait => {
    const broken = Object.entries(kinds).filter(([, own]) => {
      const { trunk, head, turn } = createAnimalPose(own, gait);
      const { outline } = outlineAroundLimbs([
        ...trunk,
        ...createSkullShapes({ x: head[0], y: head[1], r: own.head, turn }, own.nose),
      ]);
      // Each M starts a closed piece, so a whole animal has one for the body plus one per hole. A
      // body with one gap between the legs gives 2 = 1 + 1 and passes; a loose foot beyond the
      // body's box gives 2 against 1.
      return outline.match(/M/g)?.length !== 1 + holes(outline);
    });
    expect(broken.map(([name]) => name)).toEqual([]);
  },
);

it.each(['elephant', 'rhino', 'hippo', 'goat', 'bear'] as const)(
  'draws a young %s with its feet on the ground',
  async name => {
    const drawing = animalDrawings[name](undefined, 'stand', undefined, true);
    // Size and viewBox match, so one pixel is one drawing unit and a pixel's row equals its y.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="700" height="250" viewBox="-350 0 700 250">${drawing}</svg>`;
    const { data, info } = await sharp(Buffer.from(svg))
      .extractChannel('alpha')
      .raw()
      .toBuffer({ resolveWithObject: true });
    // With one alpha byte per pixel, index 105000 divided by 700 is row 150. Rows 139 to 161 pass,
    // and an empty picture gives -1 and fails.
    const lowest = Math.floor(data.findLastIndex(value => value > 128) / info.width);
    expect(Math.abs(lowest - 150)).toBeLessThan(12);
  },
);

function holes(outline: string) {
  const [body, ...others] = outline.split('M').filter(Boolean).map(boxOf);
  return others.filter(one => one.left > body!.left && one.right < body!.right && one.top > body!.top).length;
}

/**
 * Takes numbers as alternating x and y, so the path must hold only full coordinate pairs. Curve
 * control points count towards the box too.
 */
function boxOf(path: string) {
  const numbers = path.match(/-?[\d.]+/g)!.map(Number);
  const [xs, ys] = [numbers.filter((_, i) => i % 2 === 0), numbers.filter((_, i) => i % 2)];
  return { left: Math.min(...xs), right: Math.max(...xs), top: Math.min(...ys) };
}

test.each(['walk', 'run'] as const)('an animal’s foot moves backwards while it is on the ground: %s', gait => {
  const [sole, steps] = [(phase: number) => createAnimalPose(huntingAnimalKinds.hound, gait, phase).feet[0]![0], 40];
  const ground = Math.max(...Array.from({ length: steps }, (_, i) => sole(i / steps)[1]));
  for (let i = 0; i < steps; i++) {
    // The modulo joins the last step to the first, so phase 0.975 is compared with 0. Only steps
    // with both ends within 0.5 of the lowest point count as ground contact.
    const [[x, y], [next, low]] = [sole(i / steps), sole(((i + 1) % steps) / steps)];
    if (Math.min(y, low) > ground - 0.5) expect(next).toBeLessThan(x);
  }
});
