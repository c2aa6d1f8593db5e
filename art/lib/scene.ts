export * from './land';
export * from './sky';
