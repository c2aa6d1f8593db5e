import { useState } from 'react';
import { Pressable, type StyleProp, type ViewStyle } from 'react-native';

/** A second press within this time is part of the double click that opened the dialog, so it is ignored. */
const DOUBLE_PRESS_MS = 350;

export function Backdrop({ onPress, style }: { onPress?: () => unknown; style: StyleProp<ViewStyle> }) {
  const [since] = useState(Date.now);
  const leave = () => {
    if (Date.now() - since > DOUBLE_PRESS_MS) onPress?.();
  };
  return <Pressable accessible={false} tabIndex={-1} onPress={leave} style={style} />;
}
