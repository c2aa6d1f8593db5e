// A landscape is a list of layers from far to near: a sky, what stands on the ground, and the air before it.
export * from './land';
export * from './sky';
