import { useId, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useModalRegistration } from '@/components/layout/ModalProvider';
import { findArrowKeyNavigationGroup } from '../keyboard/arrowKeys';
import { FOCUSABLE_ELEMENTS_SELECTOR } from '../keyboard/focusState';
import type { ModalFocusTrapProps } from './ModalFocusTrap';

export function ModalFocusTrap({ children, style, label, role = 'dialog' }: ModalFocusTrapProps) {
  useModalRegistration(useId());
  const ref = useRef<View>(null);
  // The element that had the focus before the dialog opened. It is read during the first render, before an element
  // inside takes the focus.
  const [before] = useState(() => document.activeElement);
  useLayoutEffect(() => holdFocus(ref.current as unknown as HTMLElement, before), [before]);
  return (
    <View ref={ref} role={role} aria-modal aria-label={label} tabIndex={-1} style={[styles.scope, style]}>
      {children}
    </View>
  );
}

/** The open dialogs, topmost last, each with the element that had the focus before. */
const scopes: { scope: HTMLElement; before: Element | null }[] = [];

/** Dialogs on hidden pages stay open, but must not hold the focus. */
const isShown = ({ scope }: { scope: HTMLElement }) => scope.checkVisibility({ visibilityProperty: true });

function holdFocus(scope: HTMLElement, before: Element | null) {
  const own = { scope, before };
  scopes.push(own);
  if (!scope.contains(document.activeElement)) scope.focus({ preventScroll: true });

  const turnAround = (event: KeyboardEvent) => {
    if (event.key !== 'Tab' || scopes.findLast(isShown) !== own) return;
    const now = document.activeElement;
    // The focus is lost if its element was removed. If another element outside has it, leave it there.
    const isLost = !now || now === document.body;
    if (!isLost && !scope.contains(now)) return;
    const stops = [...scope.querySelectorAll<HTMLElement>(FOCUSABLE_ELEMENTS_SELECTOR)].filter(
      stop => stop.getClientRects().length > 0,
    );
    const [from, to] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
    const atEdge =
      isLost ||
      now === from ||
      (findArrowKeyNavigationGroup(now) && findArrowKeyNavigationGroup(now) === findArrowKeyNavigationGroup(from)) ||
      (event.shiftKey && now === scope);
    if (!atEdge && stops.length > 0) return;
    event.preventDefault();
    to?.focus();
  };
  document.addEventListener('keydown', turnAround);
  return () => {
    document.removeEventListener('keydown', turnAround);
    scopes.splice(scopes.indexOf(own), 1);
    // If another dialog was opened from this one and stays open, it later returns the focus to the element that had it
    // before this one.
    for (const other of scopes) if (scope.contains(other.before)) other.before = own.before;
    // The user may already have moved the focus to another dialog or page.
    const now = document.activeElement;
    if (own.before instanceof HTMLElement && (!now || now === document.body || scope.contains(now))) {
      own.before.focus({ preventScroll: true });
    }
  };
}

const styles = StyleSheet.create({
  scope: { pointerEvents: 'box-none' },
});
