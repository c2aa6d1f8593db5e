export interface BrowserNavigation {
  /** True if the user pressed the browser's Back or Forward button, false if the application navigated. */
  isOwn: boolean;
  isBack: boolean;
  /** Continues the navigation that was blocked. */
  goOn: () => void;
}
/** Returns true to block the navigation. */
export type NavigationBlocker = (move: BrowserNavigation) => boolean;

/** Does nothing on phones: only browsers have Back and Forward buttons that skip the application's confirmation. */
export const blockBrowserNavigation = (_hold: NavigationBlocker) => () => {};
export const addHistoryEntryBelowPage = () => {};
