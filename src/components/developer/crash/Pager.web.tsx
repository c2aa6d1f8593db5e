/*
 * Imitates the native pager in a browser with a horizontal scroll view that snaps to pages as wide
 * as itself. Layout sets the width, and scrolling derives the position from it.
 */
import { useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { PagerProps } from './Pager.types';

export function Pager({ children, onSelect, style }: PagerProps) {
  const [width, setWidth] = useState(0);
  // A ref, because a new position must reach the caller without rendering the pager again.
  const selected = useRef(0);
  return (
    <ScrollView
      horizontal
      pagingEnabled
      scrollEventThrottle={50}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      onScroll={({ nativeEvent }) => {
        // Before the first layout the width is 0 and the division is avoided. With a width of 400,
        // an offset of 620 gives 1.55 and so page 2.
        const position = width ? Math.round(nativeEvent.contentOffset.x / width) : 0;
        // Scroll events arrive many times per swipe; only a change of page is passed on.
        if (position === selected.current) return;
        selected.current = position;
        onSelect?.(position);
      }}
      style={style}
    >
      {children.map(page => (
        <View key={page.key} style={{ width }}>
          {page}
        </View>
      ))}
    </ScrollView>
  );
}
