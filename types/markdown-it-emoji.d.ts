declare module 'markdown-it-emoji/lib/data/full.mjs' {
  /** The emoji by their short codes. */
  const names: Record<string, string>;
  export default names;
}
