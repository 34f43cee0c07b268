import { RefreshControl } from 'react-native';
import { theme } from '@/theme/theme';
import type { PullToRefreshProps } from './pullToRefreshProps';

/** The `refreshControl` of a scroll view or list. */
export function PullToRefresh({ tintColor = theme.colors.primary, ...props }: PullToRefreshProps) {
  // On Android the list hands itself in among the props.
  return <RefreshControl {...props} tintColor={tintColor} colors={[tintColor]} />;
}
