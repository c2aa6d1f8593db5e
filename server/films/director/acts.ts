import type { Take } from '../takes/take';

/** All that happens in these pictures, each by itself. */
export const actsIn = (takes: readonly Take[]): readonly Take[] =>
  takes.flatMap(take => take.acts?.map(act => act.take) ?? take);
