export * from './clothes';
export * from './expression';
export * from './hair';
export * from './hairstyles';
export * from './portrait';
