import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useScrollEmitter } from '@/components/layout/ScrollProvider';

/** Informs all components that follow the page's scrolling, then calls `onScroll`. */
export function EmittingScrollView({ onScroll, ...props }: ScrollViewProps & { ref?: Ref<ScrollView> }) {
  const emit = useScrollEmitter();
  return (
    <ScrollView
      {...props}
      onScroll={event => {
        emit(event);
        onScroll?.(event);
      }}
    />
  );
}
