export interface PullRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Height in pixels of the header that covers the top of the list. The spinner appears below it. */
  top?: number;
}
