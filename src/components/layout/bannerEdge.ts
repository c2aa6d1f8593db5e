import { createObservable } from '@/helpers/flow/observable';

/** Down to where a notice covers the window's upper edge; 0 without one. What else is told there stands below it. */
export const bannerEdge = createObservable(0);

/** Down to where an editor's tabs reach, which stay in sight while something is told; 0 without them. */
export const tabsEdge = createObservable(0);
