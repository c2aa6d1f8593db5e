import { useIsFocused } from 'expo-router';
import { type ReactNode, use, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { goOnIn } from '@/components/kit/keyboard/enterContent';
import { isFocusFree } from '@/components/kit/keyboard/freeFocus';
import { EdgeShade } from '@/components/kit/look/EdgeShade';
import { SITE_NAME, withSiteName } from '@/config/platform';
import { AwaitedScreen } from './awaitedScreen';
import { GENERAL } from './pageTitle';
import { useKeptScroll } from './useKeptScroll';

interface Props {
  children: ReactNode;
  title?: string;
  /** The stack draws the heading and the way back above the screen. */
  hasHeader?: boolean;
}

/** The browser's own page draws there that something is on its way (`public/index.html`): it needs no words for that. */
const awaited: object = { dataSet: { awaited: true } };

/** What comes at once needs no outline. */
const TIMEOUT_MS = 200;

let hasOpened = false;

/**
 * What a screen shows. Another screen that lies over it leaves it as it was, out of sight: the keyboard and screen
 * readers pass it by, begin with the new one, and go on where they were when they come back.
 */
export function ScreenPlace({ children, title, hasHeader = false }: Props) {
  const place = useRef<View>(null);
  useKeptScroll(place);
  const last = useRef<HTMLElement>(null);
  const isShown = useIsFocused();
  const outline = use(AwaitedScreen);
  const [isEmpty, setEmpty] = useState(true);
  const [isLate, setLate] = useState(false);
  const isAwaited = isEmpty && outline !== null;
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setLate(true), TIMEOUT_MS);
    return () => clearTimeout(timer);
  }, [isAwaited]);
  // Nothing is drawn until the code of a screen has come, and its words.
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
  useEffect(() => {
    if (!isShown) return;
    const isFirst = !hasOpened;
    hasOpened = true;
    if (isFirst || !isFocusFree()) return;
    last.current?.focus({ preventScroll: true });
    if (isFocusFree()) goOnIn(place.current as unknown as HTMLElement);
  }, [isShown]);
  const given = useRef('');
  useEffect(() => {
    if (!isShown || !title) return;
    // The frame titles the window after the path, which has changed just now, and not every path has a title.
    const timer = setTimeout(() => {
      if (![withSiteName(GENERAL), SITE_NAME, given.current].includes(document.title)) return;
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
      {hasHeader && !isEmpty && <EdgeShade side="below" style={styles.edge} />}
    </View>
  );
}

/** The stack's header is a plain box, and its heading would belong to no part of the page. */
function headerAbove(place: HTMLElement) {
  let content: HTMLElement | null = place;
  while (content && !content.previousElementSibling) content = content.parentElement;
  return content?.previousElementSibling;
}

const styles = StyleSheet.create({ place: { flex: 1 }, edge: { top: 0 } });
