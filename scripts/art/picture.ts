/** One file of the application, and what the contact sheet shows it on. */
export type Picture = {
  /** Where it lies under `assets`. */
  file: string;
  /** Pixels across; the height follows the drawing. */
  width: number;
  draw: () => string;
  /** The widest it is shown on a screen, in points. */
  shown?: number;
  ground?: string;
  /** 0 to 100; photographs of the house style hold at 82, glyphs stay whole. */
  quality?: number;
};
