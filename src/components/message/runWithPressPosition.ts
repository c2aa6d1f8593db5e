import type { GestureResponderEvent, View } from 'react-native';

type Press = (event: GestureResponderEvent) => void;

const MIN_Y_BELOW_HEADER_PX = 120;

/** Keyboard events have no position, so the position of the element is used. */
export function runWithPressPosition(event: GestureResponderEvent, pressed: View | null, run: Press) {
  if (event.nativeEvent?.pageX !== undefined) return run(event);
  pressed?.measureInWindow((x, y, width) =>
    run({ nativeEvent: { pageX: x + width / 2, pageY: Math.max(y, MIN_Y_BELOW_HEADER_PX) } } as GestureResponderEvent),
  );
}
