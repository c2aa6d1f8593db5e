/*
 * Wraps its children in a focusable dialog view and keeps the Tab key inside it. On mounting, a
 * layout effect moves the focus in and starts to listen for keys; its cleanup stops listening and
 * hands the focus back to the element that had it before.
 */
import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ModalScopeProps } from './ModalScope';

/** What lies on top: assistive technology and the keyboard stay inside it, and return to where they were. */
export function ModalScope({ children, style, label, role = 'dialog' }: ModalScopeProps) {
  const ref = useRef<View>(null);
  useLayoutEffect(() => holdFocus(ref.current as unknown as HTMLElement), []);
  return (
    <View ref={ref} role={role} aria-modal aria-label={label} tabIndex={-1} style={[styles.scope, style]}>
      {children}
    </View>
  );
}

function holdFocus(scope: HTMLElement) {
  const before = document.activeElement;
  // A child that took the focus while mounting keeps it.
  if (!scope.contains(before)) scope.focus({ preventScroll: true });

  const turnAround = (event: KeyboardEvent) => {
    if (event.key !== 'Tab') return;
    // Collected anew at each Tab, because the content can change; elements without a box, such as
    // those with `display: none`, cannot take the focus.
    const stops = [...scope.querySelectorAll<HTMLElement>(STOPS)].filter(stop => stop.getClientRects().length > 0);
    const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
    // With stops A, B and C, Tab on C leads to A, and Shift+Tab on A leads to C. The scope itself
    // has tabIndex -1 and is no stop, so going backwards from it is checked separately.
    const atEdge = document.activeElement === from || (event.shiftKey && document.activeElement === scope);
    if (!atEdge && stops.length > 0) return;
    event.preventDefault();
    to?.focus();
  };
  scope.addEventListener('keydown', turnAround);
  return () => {
    scope.removeEventListener('keydown', turnAround);
    // Someone may have moved on meanwhile, to another dialog or page.
    const now = document.activeElement;
    if (before instanceof HTMLElement && (!now || now === document.body || scope.contains(now))) {
      before.focus({ preventScroll: true });
    }
  };
}

const STOPS = 'a[href], button, input, select, textarea, [tabindex="0"]';

const styles = StyleSheet.create({
  scope: { pointerEvents: 'box-none', outlineStyle: 'none' as 'solid' },
});
