/*
 * Draws a cover or a place scene again with its parts shifted, split, crossfaded or brought
 * together. The path of the picture is resolved to a function that gives the SVG text and one that
 * turns this text into a Sharp image. Between the two steps, movable parts are replaced by their
 * changed drawings, and a zoom may be applied to the whole. Parts are known by their index alone,
 * so the indexes in the state must refer to the drawing of the same path.
 */
import type sharp from 'sharp';
import { shiftDrawing } from '../../art/covers/posters/portraitMovement';
import { storyCovers } from '../../art/covers/prints';
import type { ItemShift } from '../../art/heads/personMovementTypes';
import {
  findMovableParts,
  type MovablePart,
  type MovementProgress,
  redrawMovableParts,
} from '../../art/lib/movableParts';
import type { Rectangle } from '../../art/lib/path';
import { render } from '../../art/lib/render';
import { group } from '../../art/lib/svg';
import { placesByStory } from '../../art/places';
import { printPlaceDrawing } from '../../art/places/kit/printing';
import { createCachedFunction } from '../../kit/cachedFunction';
import { type CameraZoom, findZoomRegion, zoomIntoCover } from './cameraZoom';
import { measurePicturePart } from './measurePicturePart';

/** The keys are the indexes of the picture's parts. */
export interface PicturePartsState {
  /** Progress of the loop from 0 to 1, for covers that are always animated. */
  time?: number;
  shifts: Readonly<Record<number, ItemShift>>;
  /** For each part, the progress of the change to its second drawing, from 0 to 1. */
  others?: Readonly<Record<number, number>>;
  /** Progress of parts that move towards each other; 1 is when they touch. */
  meets?: Readonly<Record<number, number>>;
  /** Progress of movements that only this picture has. */
  now?: MovementProgress;
  near?: CameraZoom;
}

interface Picture {
  drawing: (time?: number, now?: MovementProgress) => string;
  finish: (drawing: string, width: number, now?: MovementProgress) => Promise<sharp.Sharp>;
}

/**
 * A cover path may end in `-small`: the name is matched lazily, so `covers/owl-small.webp` gives
 * `owl`. `Object.hasOwn` keeps inherited names such as `constructor` from counting as covers. A
 * scene name is a place's slug, then a dash and the key of the view: `mill-night` gives the slug
 * `mill` and the view `night`.
 */
function pictureAt(path: string): Picture | undefined {
  const [, cover = ''] = /^covers\/([\w-]+?)(?:-small)?\.webp$/.exec(path) ?? [];
  const print = Object.hasOwn(storyCovers, cover) ? storyCovers[cover] : undefined;
  if (print) return { drawing: print, finish: render };
  const [, scene = ''] = /^scenes\/([\w-]+)\.webp$/.exec(path) ?? [];
  const slug = Object.keys(placesByStory).find(one => scene === one || scene.startsWith(`${one}-`));
  const place = slug ? placesByStory[slug] : undefined;
  const view = place?.views[scene.slice((slug?.length ?? 0) + 1)];
  if (!place || !view) return undefined;
  return {
    drawing: (_, now) => view(now).drawing,
    // The view is drawn again for its other fields, and only its drawing is replaced by the
    // changed one.
    finish: async (drawing, width, now) => printPlaceDrawing({ ...view(now), drawing }, place.manner, width),
  };
}

export const listMovableParts = (path: string): MovablePart[] =>
  findMovableParts(pictureAt(path)?.drawing() ?? '').map(({ names, able, isWithin }) => ({
    names,
    ...(able && { able }),
    ...(isWithin && { isWithin }),
  }));

function pinOf(drawing: string): [number, number] {
  const { x, y, width, height } = measurePicturePart(drawing);
  return [x + width / 2, y + height / 2];
}

/** Parts far outside the picture are skipped, because the renderer fails on clipped drawings there. */
const isOutside = (drawing: string, { x = 0, y = 0 }: ItemShift) => {
  // Measuring is left out for shifts shorter than 300; a shift of 200 by 200 is about 283 long.
  if (Math.hypot(x, y) < 300) return false;
  const box = measurePicturePart(drawing);
  const [left, top] = [box.x + x, box.y + y];
  return left > 1300 || top > 2200 || left + box.width < -300 || top + box.height < -400;
};

/**
 * Both halves are clipped from the same drawing along one zigzag seam, so they fit together at
 * `apart` 0. The angle grows with the square: 4.25 degrees at 0.5, but 17 at 1.
 */
function halves(drawing: string, apart: number) {
  const { x, y, width, height } = measurePicturePart(drawing);
  const [middle, foot] = [x + width / 2, y + height];
  const seam = [0, 1, 2, 3, 4, 5].map(i => `L${middle + (i % 2 ? 0.07 : -0.07) * width} ${y + (height * i) / 5}`);
  return [-1, 1]
    .map(side => {
      const edge = middle + side * (width + 99);
      const half = `M${edge} ${y - 99}L${middle} ${y - 99}${seam.join('')}L${middle} ${foot + 99}L${edge} ${foot + 99}Z`;
      const way = `translate(${side * width * 0.05 * apart} ${height * 0.03 * apart}) rotate(${side * 17 * apart ** 2} ${middle + side * width * 0.2} ${foot})`;
      return group({ transform: way }, group({ clip: half }, drawing));
    })
    .join('');
}

/**
 * Each part covers half of the gap, with a sign for its direction. With 100 between them, the left
 * one gets 50 and the right one -50. A gap under 30, or an overlap, counts as 30.
 */
function gapOf(own: Rectangle, other: Rectangle) {
  const isLeft = own.x + own.width / 2 < other.x + other.width / 2;
  const gap = isLeft ? other.x - own.x - own.width : own.x - other.x - other.width;
  return ((isLeft ? 1 : -1) * Math.max(30, gap)) / 2;
}

/**
 * One of the two drawings stays opaque throughout the change: at 0.25 the opacities are 1 and 0.5,
 * at 0.75 they are 0.5 and 1.
 */
const turned = (usual: string, other: string, share = 0) =>
  share <= 0
    ? usual
    : share >= 1
      ? other
      : `<g opacity="${Math.min(1, 2 - 2 * share)}">${usual}</g><g opacity="${Math.min(1, 2 * share)}">${other}</g>`;

const findVisibleRegion = createCachedFunction(20, asked => {
  const { path, parts, does } = JSON.parse(asked) as Pick<CameraZoom, 'parts' | 'does'> & { path: string };
  const { drawing } = pictureAt(path)!;
  const onTheWay = [0, 0.25, 0.5, 0.75, 1].map(far =>
    drawing(undefined, Object.fromEntries(does.map(so => [so, far]))),
  );
  return findZoomRegion(onTheWay, parts);
});

/** Returns undefined if the picture can't be drawn again. */
export async function renderPictureWithMovedParts(
  path: string,
  { time, shifts, others, meets = {}, now, near }: PicturePartsState,
  width: number,
) {
  const picture = pictureAt(path);
  if (!picture) return null;
  const match = picture.drawing(time, now);
  const meeting = Object.keys(meets).length ? findMovableParts(match) : [];
  const drawing = redrawMovableParts(match, (part, i) => {
    const { drawing: usual, other, pin = pinOf(usual), isLeft } = part;
    const shift = shifts[i];
    // A progress of 0 counts as not meeting, and the ordinary shift applies.
    const next = meets[i] && Object.keys(meets).find(one => Number(one) !== i);
    const own = next
      ? {
          ...shift,
          x: gapOf(measurePicturePart(usual), measurePicturePart(meeting[Number(next)]!.drawing)) * meets[i]!,
        }
      : isLeft && shift?.x
        ? { ...shift, x: -shift.x }
        : shift;
    if (own && isOutside(usual, own)) return '';
    const match = own?.apart ? halves(usual, own.apart) : usual;
    return shiftDrawing(other ? turned(usual, other, others?.[i]) : match, own, [...pin]) ?? '';
  });
  // `far` isn't in the key, so all steps of one zoom share a cached region.
  const region = near?.far
    ? findVisibleRegion(JSON.stringify({ path, parts: near.parts, does: near.does }))
    : undefined;
  return picture.finish(region ? zoomIntoCover(drawing, region, near!.far) : drawing, width, now);
}
