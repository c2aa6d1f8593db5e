import { Keyboard, type TextInput, type TextInputKeyPressEvent, type TextInputProps, type View } from 'react-native';
import type { Selection } from '@/services/chat/writing/textEdits';

type KeyHandler = ((event: TextInputKeyPressEvent) => void) | undefined;

/** On phones the return key starts a new line, and a button sends the text. */
export const createEnterKeyHandler = (_send: () => void): KeyHandler => undefined;

export const setFieldSelection = (field: TextInput | null, { start, end }: Selection) =>
  field?.setSelection(start, end);

export const hasOnScreenKeyboard = () => true;

export const dismissOnScreenKeyboard = () => Keyboard.dismiss();

/** On phones the field is not focused again, because the keyboard would cover the reply. */
export const refocusTextField = (_field: TextInput | null) => {};

export const focusElementReplacingField = (_place: View | null) => {};

/** Only browsers have a keyboard focus. */
export const isFocusAtPageStart = () => false;

/** Nothing to set on phones: the return key of a single-line field closes the keyboard by default. */
export const createSingleLineFieldProps = (): TextInputProps => ({});

/** For buttons beside a field: in browsers, this keeps the focus in the field. Phones do that by default. */
export const keepFieldFocusProps: object = {};
