import type { GestureResponderEvent, View } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

/** Below the bar at the top of the chat. */
const HIGHEST = 120;

/** Gives a press a place in the window. A key has none of its own: what it pressed has. */
export function withPlace(event: GestureResponderEvent, pressed: View | null, run: Press) {
  if (event.nativeEvent?.pageX !== undefined) return run(event);
  pressed?.measureInWindow((x, y, width) =>
    run({ nativeEvent: { pageX: x + width / 2, pageY: Math.max(y, HIGHEST) } } as GestureResponderEvent),
  );
}
