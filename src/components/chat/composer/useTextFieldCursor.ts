/*
 * Tracks the selection of a text field in a ref, so moving the cursor causes no render, and lets
 * buttons that write into the field place the cursor afterwards.
 */
import { useRef } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';
import { setFieldSelection } from '@/components/kit/keyboard/textFieldKeyboard';
import type { Selection } from '@/services/chat/writing/textEdits';

export function useTextFieldCursor() {
  const field = useRef<TextInput>(null);
  const selection = useRef<Selection>({ start: 0, end: 0 });
  return {
    field,
    getSelection: () => selection.current,
    onSelectionChange(event: TextInputSelectionChangeEvent) {
      selection.current = event.nativeEvent.selection;
    },
    /** The field has the new text only after the next render. */
    goTo(place: Selection) {
      // Stored at once, so getSelection is already right before the field reports its new
      // selection.
      selection.current = place;
      field.current?.focus();
      setTimeout(() => setFieldSelection(field.current, place));
    },
  };
}
