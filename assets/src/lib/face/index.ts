export * from './clothes';
export * from './expression';
export * from './features';
export type { Fringe } from './fringes';
export * from './hair';
export * from './hairstyles';
export * from './hand';
export * from './portrait';
export * from './wear';
