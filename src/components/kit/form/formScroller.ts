import { createContext, type RefObject, use } from 'react';
import type { ScrollView, View } from 'react-native';

/** What the form lies in, for whatever comes up in it and has to be seen. */
export const FormScroller = createContext<RefObject<ScrollView | null> | null>(null);

/** Its types leave out what it lies in. */
type Scroller = ScrollView & { getInnerViewRef(): View | null };

/** Scrolls the form until `box` begins so far below its upper edge. */
export function useScrollToBox() {
  const scroller = use(FormScroller);
  return (box: View | null, below: number) => {
    const list = scroller?.current as Scroller | null;
    const form = list?.getInnerViewRef();
    if (list && form) box?.measureLayout(form, (_, top) => list.scrollTo({ y: Math.max(0, top - below) }));
  };
}
