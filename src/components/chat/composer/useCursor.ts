import { useEffect, useRef, useState } from 'react';
import type { TextInput, TextInputSelectionChangeEvent } from 'react-native';
import { selectText } from '@/components/kit/keyboard/writingHands';
import type { Selection } from '@/services/chat/writing/textEdits';

/** Where the player stands in a text field, for buttons that write into it. Whoever goes on with a text begins `at` its end. */
export function useCursor(at = 0) {
  const field = useRef<TextInput>(null);
  const [first] = useState<Selection>({ start: at, end: at });
  const selection = useRef(first);
  // A browser begins before the text, and says so as soon as the field is there.
  useEffect(() => {
    if (first.end) selectText(field.current, first);
  }, [first]);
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
