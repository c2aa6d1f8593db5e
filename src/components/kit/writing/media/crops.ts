/**
 * Defines the preview crops as width divided by height, with their labels, and does the layout
 * arithmetic for previews and columns.
 */
export const CROP_ASPECT_RATIOS = { chat: 9 / 16, tall: 9 / 19.5, cover: 3 / 4 } as const;
export type PictureCrop = keyof typeof CROP_ASPECT_RATIOS;
/**
 * The order of the keys above is the order of the crop buttons.
 */
export const CROP_KEYS = Object.keys(CROP_ASPECT_RATIOS) as PictureCrop[];

/**
 * `satisfies` demands a text for each crop but keeps the literal key types.
 */
export const CROP_TRANSLATION_KEYS = {
  chat: 'media.previewChatCrop',
  tall: 'media.previewTallCrop',
  cover: 'media.previewCoverCrop',
} as const satisfies Record<PictureCrop, string>;
export const CROP_RATIO_LABELS: Record<PictureCrop, string> = { chat: '9:16', tall: '9:19.5', cover: '3:4' };

interface Size {
  width: number;
  height: number;
}

/**
 * Scales the picture to fit whole into the room, enlarging small ones, then gives the strip to cut
 * from both sides or from both ends; at least one of the two is 0. The picture's sizes must not be
 * zero.
 */
export function computeCrop(picture: Size, room: Size, ratio: number) {
  const scale = Math.min(room.width / picture.width, room.height / picture.height);
  const width = Math.round(picture.width * scale);
  const height = Math.round(picture.height * scale);
  const isWide = width / height > ratio;
  return {
    width,
    height,
    side: isWide ? Math.round((width - height * ratio) / 2) : 0,
    edge: isWide ? 0 : Math.round((height - width / ratio) / 2),
  };
}

/**
 * Heights are measured in column widths, so a ratio of 0.5 adds 2; gaps are not counted. `indexOf`
 * picks the first of equal columns. Needs at least one column and ratios above zero.
 */
export function arrangeMasonryColumns<Item>(items: readonly Item[], columns: number, ratioOf: (item: Item) => number) {
  const heights = Array.from({ length: columns }, () => 0);
  const filled = Array.from({ length: columns }, (): Item[] => []);
  for (const item of items) {
    const at = heights.indexOf(Math.min(...heights));
    filled[at]!.push(item);
    heights[at]! += 1 / ratioOf(item);
  }
  return filled;
}
