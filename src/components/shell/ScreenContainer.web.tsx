/*
 * Wraps a screen in the browser as the page's `main` region and looks after what the stack leaves
 * open there: loading state, focus and window title. Until the screen's own elements arrive, it
 * shows the placeholder from `ScreenPlaceholderContext`. When another screen covers it, it becomes
 * inert and remembers its last focused element, to which the focus can return later. The layout
 * effects must run before the focus effect, because an inert element cannot take the focus.
 */
import { useIsFocused } from 'expo-router';
import { type ReactNode, use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasNoFocusedElement } from '@/components/kit/keyboard/focusState';
import { focusMainTextField } from '@/components/kit/keyboard/pageContentFocus';
import { FixedBarEdgeGradient } from '@/components/kit/look/FixedBarEdgeGradient';
import { i18n } from '@/config/i18n';
import { SITE_NAME } from '@/config/platform';
import { DEFAULT_PAGE_TITLE_KEY } from './pageTitle';
import { ScreenPlaceholderContext } from './ScreenPlaceholderContext';
import { useRestoreScrollPosition } from './useRestoreScrollPosition';

interface Props {
  children: ReactNode;
  title?: string;
  /** The navigation stack shows a title and back button above the screen. */
  hasHeader?: boolean;
}

/** Marks a loading screen. `public/index.html` contains the CSS for its loading animation. */
const awaited: object = { dataSet: { awaited: true } };

/**
 * A screen that arrives within this time shows no outline, which avoids a short flash.
 */
const PLACEHOLDER_DELAY_MS = 200;

/**
 * Shared by all instances, so that just the very first screen shown after the page loads leaves
 * the focus alone.
 */
let hasOpened = false;

/** A covered screen keeps its state, but is hidden from the keyboard and screen readers. */
export function ScreenContainer({ children, title, hasHeader = false }: Props) {
  const place = useRef<View>(null);
  useRestoreScrollPosition(place);
  // The element inside this screen that last had the focus. It is recorded while the screen is
  // shown, since becoming inert takes the focus away.
  const last = useRef<HTMLElement>(null);
  const isShown = useIsFocused();
  const outline = use(ScreenPlaceholderContext);
  const [isEmpty, setEmpty] = useState(true);
  const [isLate, setLate] = useState(false);
  const isAwaited = isEmpty && outline !== null;
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setLate(true), PLACEHOLDER_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isAwaited]);
  // While `isEmpty` holds, the loading box is the first child of `main`, so a count above 1 means
  // that the screen has drawn something. The direct call to `look` covers content that is there
  // from the start and causes no mutation. `isEmpty` does not return to true when the box is
  // removed and the count drops to 1 again.
  useLayoutEffect(() => {
    const main = place.current as unknown as HTMLElement;
    const look = () => main.childElementCount > 1 && setEmpty(false);
    const observer = new MutationObserver(look);
    observer.observe(main, { childList: true });
    look();
    return () => observer.disconnect();
  }, []);
  useLayoutEffect(() => {
    const main = place.current as unknown as HTMLElement;
    main.inert = !isShown;
    if (!isShown) return;
    const remember = ({ target }: FocusEvent) => {
      last.current = target as HTMLElement;
    };
    main.addEventListener('focusin', remember);
    return () => main.removeEventListener('focusin', remember);
  }, [isShown]);
  useLayoutEffect(() => {
    if (hasHeader) headerAbove(place.current as unknown as HTMLElement)?.setAttribute('role', 'banner');
  }, [hasHeader]);
  // Leaves the focus where it is if something already holds it. Otherwise it tries the remembered
  // element, and if that is missing or gone from the page, the second check hands over to
  // `focusMainTextField`.
  useEffect(() => {
    if (!isShown) return;
    const isFirst = !hasOpened;
    hasOpened = true;
    if (isFirst || !hasNoFocusedElement()) return;
    last.current?.focus({ preventScroll: true });
    if (hasNoFocusedElement()) focusMainTextField(place.current as unknown as HTMLElement);
  }, [isShown]);
  // The title this screen set last. It lets a later change of `title`, such as another language,
  // replace the screen's own earlier text.
  const given = useRef('');
  // Replaces just a general title, the bare site name or its own earlier one, so a specific title
  // set for the path stays.
  useEffect(() => {
    if (!isShown || !title) return;
    // Wait for the window's new title, which depends on the path. Some paths have none.
    const timer = setTimeout(() => {
      if (![i18n.t(DEFAULT_PAGE_TITLE_KEY), SITE_NAME, given.current].includes(document.title)) return;
      given.current = `${title} - ${SITE_NAME}`;
      document.title = given.current;
    });
    return () => clearTimeout(timer);
  }, [isShown, title]);
  return (
    <View ref={place} role="main" style={styles.place}>
      {isEmpty && (
        <View {...awaited} style={StyleSheet.absoluteFill}>
          {isLate && outline}
        </View>
      )}
      {children}
      {hasHeader && !isEmpty && <FixedBarEdgeGradient side="below" style={styles.edge} />}
    </View>
  );
}

/** Marks the stack's header as a part of the page, because React Navigation renders it as a plain `<div>`. */
function headerAbove(place: HTMLElement) {
  // Climbs from the screen to the nearest ancestor with an element before it and returns that
  // element. If there is none up to the root, the result is empty and the caller's `?.` skips the
  // role.
  let content: HTMLElement | null = place;
  while (content && !content.previousElementSibling) content = content.parentElement;
  return content?.previousElementSibling;
}

const styles = StyleSheet.create({ place: { flex: 1 }, edge: { top: 0 } });
