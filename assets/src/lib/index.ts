// The drawing tools: everything returns SVG text (or a fill for it), and `svg` makes a whole picture of it.
export * from './colour';
export * from './emblem';
export * from './face';
export * from './likeness';
export * from './path';
export * from './random';
export * from './render';
export * from './scene';
export * from './svg';
