import { Keyboard, type TextInput, type TextInputKeyPressEvent, type TextInputProps, type View } from 'react-native';
import type { Selection } from '@/services/chat/writing/textEdits';

type KeyHandler = ((event: TextInputKeyPressEvent) => void) | undefined;

/** On glass Enter begins a new line: there is a button to send. */
export const onEnter = (_send: () => void): KeyHandler => undefined;

export const selectText = (field: TextInput | null, { start, end }: Selection) => field?.setSelection(start, end);

/** Whether a keyboard comes up on the screen for whoever writes, and covers half of it. */
export const writesOnGlass = () => true;

/** Makes room on the screen once there is nothing to write any more. */
export const putKeyboardAway = () => Keyboard.dismiss();

/** Whoever writes on a real keyboard goes on writing when the answer has been told. */
export const resumeWriting = (_field: TextInput | null) => {};

/** The same where nothing is left to write: they wait at what stands in the field's place. */
export const restAt = (_place: View | null) => {};

/** Only browsers have a place for the keyboard where there is nothing to press. */
export const isAtBeginning = () => false;

/** For a field of one line: the return key puts the keyboard away. */
export const onReturn = (): TextInputProps => ({});

/** For buttons beside a field: pressed, they leave the cursor where it is. Touching one does that by itself. */
export const besideField: object = {};
