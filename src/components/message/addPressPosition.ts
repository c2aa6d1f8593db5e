import type { GestureResponderEvent, View } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

/** Minimum y position in pixels, below the chat's header. */
const HIGHEST = 120;

/** Adds a window position to a press event. Keyboard events have none, so the position of the element is used. */
export function addPressPosition(event: GestureResponderEvent, pressed: View | null, run: Press) {
  if (event.nativeEvent?.pageX !== undefined) return run(event);
  pressed?.measureInWindow((x, y, width) =>
    run({ nativeEvent: { pageX: x + width / 2, pageY: Math.max(y, HIGHEST) } } as GestureResponderEvent),
  );
}
