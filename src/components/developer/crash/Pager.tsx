/*
 * Wraps the native PagerView and reduces its selection event to the plain page position that
 * callers expect.
 */
import PagerView from 'react-native-pager-view';
import type { PagerProps } from './Pager.types';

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
