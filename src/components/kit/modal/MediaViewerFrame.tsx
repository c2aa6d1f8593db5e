/*
 * Frames a photo or video viewer over a dark backdrop, with arrows and keys to move between items.
 * `useMediaViewerSize` decides between an inset box on desktop and the full height elsewhere, and
 * both the frame and the footer follow it. The item shown is the caller's business: the frame only
 * calls `previous`, `next`, `onBack` or `onClose`.
 */
import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { MAX_WIDTH } from '@/constants/window';
import { IconButton } from '../IconButton';
import { Backdrop } from './Backdrop';
import { ModalFocusTrap } from './ModalFocusTrap';
import { useAndroidHardwareBack } from './useAndroidHardwareBack';

interface Props {
  label: string;
  onClose: () => void;
  /** Action of the system's back button; by default it closes the viewer. */
  onBack?: () => void;
  /** Shows the previous or next item; null if there is none. */
  previous?: (() => void) | null;
  next?: (() => void) | null;
  children: ReactNode;
}

/**
 * On desktop 80 is kept free and the height stops at 900: a window 800 high gives 720, one of 1000
 * gives 900.
 */
export function useMediaViewerSize() {
  const { isDesktopLayout, windowWidth, windowHeight } = useLayoutContext();
  return {
    isInset: isDesktopLayout,
    width: Math.min(windowWidth, MAX_WIDTH),
    height: isDesktopLayout ? Math.min(windowHeight - 80, 900) : windowHeight,
  };
}

/** The viewer must be rendered inside a portal. */
export function MediaViewerFrame({ label, onClose, onBack = onClose, previous, next, children }: Props) {
  const { t } = useTranslation();
  const { isWideLayout, windowWidth } = useLayoutContext();
  const { isInset, width, height } = useMediaViewerSize();
  // Only the back button uses `onBack`; a press on the backdrop calls `onClose` even if the two
  // differ.
  useAndroidHardwareBack(true, onBack);
  const frame: ViewStyle = isInset ? { height, borderRadius: 20 } : { height: '100%' };
  // Places the arrows in the margin beside the viewer. A window of 1400 with a viewer of 600
  // leaves 400 on each side, so the edge is 336; without such a margin it is 12 and the arrows lie
  // over the media.
  const edge = Math.max(12, (windowWidth - width) / 2 - 64);
  return (
    <View style={styles.plane} {...arrowKeys(previous, next)}>
      <Backdrop onPress={onClose} style={styles.backdrop} />
      <ModalFocusTrap label={label} style={styles.scope}>
        <View style={[styles.frame, frame]}>{children}</View>
        {isWideLayout && previous && (
          <MediaViewerButton
            icon="chevron-back"
            label={t('common.previous')}
            onPress={previous}
            style={[styles.arrow, { left: edge }]}
          />
        )}
        {isWideLayout && next && (
          <MediaViewerButton
            icon="chevron-forward"
            label={t('common.next')}
            onPress={next}
            style={[styles.arrow, { right: edge }]}
          />
        )}
      </ModalFocusTrap>
    </View>
  );
}

/**
 * The handler sits on the outermost view, so it receives keys that bubble up from whatever has the
 * focus inside. It works in narrow layouts too, where the arrow buttons are absent.
 */
function arrowKeys(previous: Props['previous'], next: Props['next']): object {
  const ways: Record<string, Props['next']> = { ArrowLeft: previous, ArrowRight: next };
  const onKeyDown = (event: KeyboardEvent) => {
    // A key that a child has already handled is left alone, as are other keys and a direction
    // without an item.
    const go = !event.defaultPrevented && ways[event.key];
    if (!go) return;
    // Stops the browser's own reaction, such as scrolling, and marks the key as used for handlers
    // further up.
    event.preventDefault();
    go();
  };
  return IS_WEB ? { onKeyDown } : {};
}

/**
 * The safe area counts only if the viewer reaches the bottom of the screen: an inset of 34 gives a
 * padding of 46, while the desktop box keeps 12.
 */
export function MediaViewerFooter({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.foot, { paddingBottom: 12 + (useMediaViewerSize().isInset ? 0 : bottom) }]}>{children}</View>
  );
}

/**
 * The caller's style comes last, so it overrides both the background and the colour of the
 * switched-on state.
 */
export const MediaViewerButton = ({ style, ...props }: ComponentProps<typeof IconButton>) => (
  <IconButton {...props} style={[styles.button, props.isOn && styles.on, style]} />
);

/**
 * With `box-none` the footer itself takes no touches, so presses between its controls reach the
 * media beneath.
 */
const styles = StyleSheet.create({
  plane: StyleSheet.absoluteFill,
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: palette.blackAlpha[80], cursor: 'auto' },
  scope: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  frame: { flexShrink: 1, width: '100%', maxWidth: MAX_WIDTH, overflow: 'hidden', backgroundColor: palette.black },
  arrow: { position: 'absolute', top: '50%', marginTop: -22 },
  foot: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: 10,
    paddingHorizontal: 12,
    pointerEvents: 'box-none',
  },
  button: { backgroundColor: palette.blackAlpha[60] },
  on: { backgroundColor: palette.blue[375] },
});
