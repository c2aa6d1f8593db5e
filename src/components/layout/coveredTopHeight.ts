import { createObservable } from '@/helpers/flow/observable';

/** Height in pixels that a banner covers at the top of the window; 0 without one. Other messages appear below it. */
export const topBannerHeight = createObservable(0);

/** Lower edge in pixels of an editor's tabs, which messages must not cover; 0 without tabs. */
export const editorTabsBottomY = createObservable(0);
