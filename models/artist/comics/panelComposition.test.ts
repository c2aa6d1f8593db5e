/*
 * Checks the layout of texts on real panel shapes: every lettered box must stay clear of the faces
 * and of the other texts, and the tail of a second balloon must not run through the first. Each
 * page layout is combined with several lengths of speech and caption. Panels are scaled as on the
 * page, so the boxes have realistic sizes.
 */
import { computePanelCorners } from './layout';
import { PAGE_SIZE_PX } from './pageSize';
import { composePanel, largestUprightRectangle, type PanelBox, type SpeechBalloon } from './panelComposition';
import type { ComicShot } from './shot';

const words = 'The river smells of iron and oranges, and somebody rows over. '.repeat(4);
/**
 * Two boxes are apart if one ends before the other begins on either axis. The 0.01 allows for
 * rounding in the arithmetic.
 */
const isApart = (a: PanelBox, b: PanelBox) =>
  a.x + a.width <= b.x + 0.01 ||
  b.x + b.width <= a.x + 0.01 ||
  a.y + a.height <= b.y + 0.01 ||
  b.y + b.height <= a.y + 0.01;

/**
 * Samples 60 points on the line from the balloon's middle towards the tail's end. The caller must
 * make sure that there is a tail.
 */
const isCrossedByTail = ({ box, tail }: SpeechBalloon, { x, y, width, height }: PanelBox) =>
  Array.from({ length: 60 }, (_, i) => i / 60).some(part => {
    const [ax, ay] = [box.x + box.width / 2, box.y + box.height / 2];
    const [px, py] = [ax + (tail!.x - ax) * part, ay + (tail!.y - ay) * part];
    return px > x && px < x + width && py > y && py < y + height;
  });

/**
 * Lengths in characters; cases without speech get a noise instead.
 */
const texts: [speech: number[], caption: number][] = [
  [[150], 0],
  [[100, 60], 0],
  [[60], 100],
  [[], 149],
];
const layouts = [
  [2, 0],
  [3, 2],
  [4, 0],
  [4, 1],
] as const;

test.each(layouts)(
  'on a page of %i panels in layout %i, text covers no face, no other text and no balloon tail',
  (count, turn) => {
    const panels = computePanelCorners(count, PAGE_SIZE_PX.height / PAGE_SIZE_PX.width, turn).map(corners =>
      corners.map(([x, y]) => [x * PAGE_SIZE_PX.width, y * PAGE_SIZE_PX.width] as const),
    );
    for (const corners of panels)
      for (const [speech, caption] of texts) {
        const [xs, ys] = [corners.map(([x]) => x), corners.map(([, y]) => y)];
        const [x, y] = [Math.min(...xs), Math.min(...ys)];
        const panel = { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
        const shot = {
          people: [{}, {}],
          speech: speech.map(length => ({ text: words.slice(0, length), by: 0 })),
          caption: words.slice(0, caption),
          noise: speech.length ? undefined : 'KNOCK KNOCK',
          view: 'close',
        } as ComicShot;
        const { arranged, heads } = composePanel(shot, panel, largestUprightRectangle(corners));
        // Heads are measured from the panel's corner and texts from the page's, so the panel's
        // position is added before comparing.
        const faces = heads.map(({ x: hx, y: hy, size }) => ({
          x: x + hx - size / 2,
          y: y + hy - size / 2,
          width: size,
          height: size,
        }));
        // Drops the texts that were not placed, as a noise may be left out.
        const lettered = [arranged.caption, ...arranged.balloons, arranged.noise].flatMap(one => one?.box ?? []);
        const all = [...faces, ...lettered];
        expect(lettered.every(box => all.every(other => box === other || isApart(box, other)))).toBe(true);
        const [first, second] = arranged.balloons;
        // A joined balloon is skipped because its tail runs into the first one on purpose.
        if (second?.tail && !second.isJoined) expect(isCrossedByTail(second, first!.box)).toBe(false);
      }
  },
);
