import { useRef } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';
import { selectText } from '@/components/kit/keyboard/writingHands';
import type { Selection } from '@/services/chat/writing/textEdits';

/** Where the player stands in a text field, for buttons that write into it. */
export function useCursor() {
  const field = useRef<TextInput>(null);
  const selection = useRef<Selection>({ start: 0, end: 0 });
  return {
    field,
    getSelection: () => selection.current,
    onSelectionChange(event: TextInputSelectionChangeEvent) {
      selection.current = event.nativeEvent.selection;
    },
    /** Goes to a place in a text that was just written: the field knows it from its next drawing on. */
    goTo(place: Selection) {
      selection.current = place;
      field.current?.focus();
      setTimeout(() => selectText(field.current, place));
    },
  };
}
