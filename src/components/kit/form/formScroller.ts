import { createContext, type RefObject, use } from 'react';
import type { ScrollView, View } from 'react-native';

export const FormScrollViewContext = createContext<RefObject<ScrollView | null> | null>(null);

/** `getInnerViewRef` is missing in React Native's types. */
type Scroller = ScrollView & { getInnerViewRef(): View | null };

/** Returns a function that scrolls `box` to the given distance from the form's upper edge. */
export function useScrollFormToView() {
  const scroller = use(FormScrollViewContext);
  return (box: View | null, below: number) => {
    const list = scroller?.current as Scroller | null;
    const form = list?.getInnerViewRef();
    if (list && form) box?.measureLayout(form, (_, top) => list.scrollTo({ y: Math.max(0, top - below) }));
  };
}
