import PagerView from 'react-native-pager-view';
import type { PagerProps } from './Pager.types';

/** Pages that are swiped with the platform's native pager. */
export const Pager = ({ children, onSelect, style }: PagerProps) => (
  <PagerView
    initialPage={0}
    offscreenPageLimit={2}
    onPageSelected={({ nativeEvent }) => onSelect?.(nativeEvent.position)}
    style={style}
  >
    {children}
  </PagerView>
);
