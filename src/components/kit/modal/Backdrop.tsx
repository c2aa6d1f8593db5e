import { useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

/** Within this time a second press belongs to the one that opened what lies on top. */
const DOUBLE_PRESS_MS = 350;

/** What a dialog leaves free: a press there is a way out of it. */
export function Backdrop({ onPress, style }: { onPress?: () => unknown; style: StyleProp<ViewStyle> }) {
  const [since] = useState(Date.now);
  const leave = () => {
    if (Date.now() - since > DOUBLE_PRESS_MS) onPress?.();
  };
  return <Pressable accessible={false} tabIndex={-1} onPress={leave} style={style} />;
}
