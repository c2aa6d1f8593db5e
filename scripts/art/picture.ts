export type ApplicationPicture = {
  /** Path below `assets`. */
  file: string;
  /** In pixels; the height follows from the drawing. */
  width: number;
  draw: () => string;
  /** Maximum width on a screen, in points. */
  shown?: number;
  ground?: string;
  /** Compression quality from 0 to 100. 82 is enough for illustrations; icons are lossless. */
  quality?: number;
};
