export interface BrowserNavigation {
  /** True if the user pressed the browser's Back or Forward button. */
  isOwn: boolean;
  isBack: boolean;
  /** Continues the navigation that was blocked. */
  goOn: () => void;
}
/** Returns true to block the navigation. */
export type NavigationBlocker = (move: BrowserNavigation) => boolean;

/** Only browsers have Back and Forward buttons that skip the application's confirmation. */
export const blockBrowserNavigation = (_hold: NavigationBlocker) => () => {};
export const addHistoryEntryBelowPage = () => {};
