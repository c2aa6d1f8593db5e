export interface PullRefreshProps {
  refreshing: boolean;
  onRefresh: () => void;
  /** Where the sign appears: below whatever covers the top of the list. */
  top?: number;
}
