import { Keyboard, type TextInput, type TextInputKeyPressEvent, type TextInputProps, type View } from 'react-native';
import type { Selection } from '@/services/chat/writing/textEdits';
import { hasNoFocusedElement } from './focusState';

const hasRealKeyboard = window.matchMedia('(hover: hover) and (pointer: fine)');
const elementOf = (field: TextInput | null) => field as unknown as HTMLTextAreaElement | null;

export const createEnterKeyHandler = (send: () => void) => (event: TextInputKeyPressEvent) => {
  const { key, shiftKey, isComposing, keyCode } = event.nativeEvent as unknown as KeyboardEvent;
  // Input methods, such as for Japanese, use Enter to confirm a word.
  if (key !== 'Enter' || shiftKey || isComposing || keyCode === 229 || !hasRealKeyboard.matches) return;
  event.preventDefault();
  send();
};

export const setFieldSelection = (field: TextInput | null, { start, end }: Selection) =>
  elementOf(field)?.setSelectionRange(start, end);

export const hasOnScreenKeyboard = () => !hasRealKeyboard.matches;

export const dismissOnScreenKeyboard = () => {
  if (!hasRealKeyboard.matches) Keyboard.dismiss();
};

/** Focuses the field again after a reply, if the user has a physical keyboard and no other element has the focus. */
export const refocusTextField = (field: TextInput | null) => {
  const element = elementOf(field);
  if (!element || !hasRealKeyboard.matches || !hasNoFocusedElement()) return;
  element.focus({ preventScroll: true });
  // The cursor of a new field is before its text, so move it to the end.
  if (!element.selectionEnd) element.setSelectionRange(element.value.length, element.value.length);
};

export const focusElementReplacingField = (place: View | null) => {
  if (hasRealKeyboard.matches && hasNoFocusedElement()) place?.focus();
};

export const isFocusAtPageStart = () => document.activeElement?.tagName === 'MAIN';

/** For single-line fields: Enter keeps the focus with a physical keyboard, and closes an on-screen keyboard. */
export const createSingleLineFieldProps = (): TextInputProps => ({ blurOnSubmit: !hasRealKeyboard.matches });

/** For buttons beside a field: a press keeps the focus in the field. */
export const keepFieldFocusProps: object = { onMouseDown: (event: MouseEvent) => event.preventDefault() };
