export interface PullToRefreshProps {
  /** Keeps the indicator up. */
  refreshing: boolean;
  onRefresh: () => void;
  /** How far below the list's top edge the indicator comes out, such as under a floating header. */
  progressViewOffset?: number;
  tintColor?: string;
}
