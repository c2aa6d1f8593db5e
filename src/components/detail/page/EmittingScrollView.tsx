import type { Ref } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { useScrollEmitter } from '@/components/layout/ScrollProvider';

/** Tells everything on its page that follows its scrolling, then whoever placed it. */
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
