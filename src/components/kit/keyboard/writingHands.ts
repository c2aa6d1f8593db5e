import { Keyboard, type TextInput, type TextInputKeyPressEvent, type TextInputProps, type View } from 'react-native';
import type { Selection } from '@/services/chat/writing/textEdits';

type KeyHandler = ((event: TextInputKeyPressEvent) => void) | undefined;

/** On phones the return key starts a new line, and a button sends the text. */
export const onEnter = (_send: () => void): KeyHandler => undefined;

export const selectText = (field: TextInput | null, { start, end }: Selection) => field?.setSelection(start, end);

/** Whether typing opens an on-screen keyboard, which covers about half of the screen. */
export const writesOnGlass = () => true;

export const putKeyboardAway = () => Keyboard.dismiss();

/** On phones the field is not focused again, because the keyboard would cover the reply. */
export const resumeWriting = (_field: TextInput | null) => {};

export const restAt = (_place: View | null) => {};

/** Only browsers have a keyboard focus. */
export const isAtBeginning = () => false;

/** For single-line fields: the return key closes the keyboard. */
export const onReturn = (): TextInputProps => ({});

/** For buttons beside a field: in browsers, this keeps the focus in the field. Phones do that by default. */
export const besideField: object = {};
