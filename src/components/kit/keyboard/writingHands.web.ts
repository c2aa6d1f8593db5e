import { Keyboard, type TextInput, type TextInputKeyPressEvent, type TextInputProps, type View } from 'react-native';
import type { Selection } from '@/services/chat/writing/textEdits';
import { isFocusFree } from './freeFocus';

const hasRealKeyboard = window.matchMedia('(hover: hover) and (pointer: fine)');
const elementOf = (field: TextInput | null) => field as unknown as HTMLTextAreaElement | null;

/** On a real keyboard Enter sends, and Shift+Enter begins a new line. */
export const onEnter = (send: () => void) => (event: TextInputKeyPressEvent) => {
  const { key, shiftKey, isComposing, keyCode } = event.nativeEvent as unknown as KeyboardEvent;
  // Enter also ends a word that is being put together from several keys.
  if (key !== 'Enter' || shiftKey || isComposing || keyCode === 229 || !hasRealKeyboard.matches) return;
  event.preventDefault();
  send();
};

export const selectText = (field: TextInput | null, { start, end }: Selection) =>
  elementOf(field)?.setSelectionRange(start, end);

/** Whether a keyboard comes up on the screen for whoever writes, and covers half of it. */
export const writesOnGlass = () => !hasRealKeyboard.matches;

/** Makes room on the screen once there is nothing to write any more. */
export const putKeyboardAway = () => {
  if (!hasRealKeyboard.matches) Keyboard.dismiss();
};

/** Whoever writes on a real keyboard goes on writing when the answer has been told, unless they have turned elsewhere. */
export const resumeWriting = (field: TextInput | null) => {
  const element = elementOf(field);
  if (!element || !hasRealKeyboard.matches || !isFocusFree()) return;
  element.focus({ preventScroll: true });
  // A field that is new begins before the words that came back into it.
  if (!element.selectionEnd) element.setSelectionRange(element.value.length, element.value.length);
};

/** The same where nothing is left to write: they wait at what stands in the field's place. */
export const restAt = (place: View | null) => {
  if (hasRealKeyboard.matches && isFocusFree()) place?.focus();
};

/** Whoever has lost their place on the page waits at its beginning. */
export const isAtBeginning = () => document.activeElement?.tagName === 'MAIN';

/** For a field of one line: Enter keeps the cursor in it on a real keyboard, and puts that of a screen away. */
export const onReturn = (): TextInputProps => ({ blurOnSubmit: !hasRealKeyboard.matches });

/** For buttons beside a field: pressed, they leave the cursor where it is. */
export const besideField: object = { onMouseDown: (event: MouseEvent) => event.preventDefault() };
