/*
 * Opens the memory section of a settings page and scrolls to it when the route or the tutorial
 * asks; a fresh focus request only opens it. The caller must attach `scroll` to the ScrollView and
 * `onLayout` to the section, because the scrolling relies on the offset recorded there.
 */
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, ScrollView, View } from 'react-native';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { CHAT_TUTORIAL_STEPS } from '@/constants/chatTutorial';
import { isSettingsFocusFresh } from '@/redux/appSlice';
import { useAppSelector } from '@/redux/store';

const SCROLL_MARGIN_TOP_PX = 90;
const TUTORIAL_MS = 150;
const ADDRESS_MS = 300;

export function useScrollToMemory(isOn: boolean) {
  const scroll = useRef<ScrollView>(null);
  const y = useRef(0);
  const { expandSummarization } = useRouteParams<{ expandSummarization?: string }>();
  const isAsked = isOn && expandSummarization === 'true';
  const [isExpanded, setExpanded] = useState(isAsked);
  const focus = useAppSelector(({ app }) => app.settingsFocus);
  const step = useAppSelector(({ tutorial }) =>
    isOn && tutorial.active ? CHAT_TUTORIAL_STEPS[tutorial.stepIndex]?.id : undefined,
  );
  // A section at 60 less the margin of 90 would give -30, so the target stops at 0.
  const go = (to: number) => scroll.current?.scrollTo({ y: Math.max(0, to), animated: true });

  useEffect(() => {
    if (!isAsked) return;
    // The delay leaves time for `onLayout`. As `y` is a ref, the timer reads the offset of that
    // moment, not the one from when the effect ran.
    const timer = setTimeout(() => go(y.current), ADDRESS_MS);
    return () => clearTimeout(timer);
  }, [isAsked]);

  // Only opens the memory section. If a chapter was requested, the section then opens that chapter.
  useEffect(() => {
    if (isOn && focus?.section === 'memory' && isSettingsFocusFresh(focus)) setExpanded(true);
  }, [isOn, focus]);

  useEffect(() => {
    if (step === 'model' || step === 'tokens' || step === 'contextLimit') go(0);
    if (step !== 'summary') return;
    setExpanded(true);
    const timer = setTimeout(() => go(y.current - SCROLL_MARGIN_TOP_PX), TUTORIAL_MS);
    return () => clearTimeout(timer);
  }, [step]);

  return {
    scroll,
    isExpanded,
    toggle: () => setExpanded(open => !open),
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      y.current = nativeEvent.layout.y;
    },
    scrollTo(target: View | null) {
      // `measureLayout` finds the target's offset within the scrolled content, however deeply it
      // is nested. Without a target or content, or if measuring fails, the section's own offset is
      // used.
      const content = scroll.current?.getInnerViewNode() as View | null | undefined;
      const fallBack = () => go(y.current - SCROLL_MARGIN_TOP_PX);
      if (!target || !content) return fallBack();
      try {
        target.measureLayout(content as never, (_x, top) => go(top - SCROLL_MARGIN_TOP_PX), fallBack);
      } catch {
        fallBack();
      }
    },
  };
}
