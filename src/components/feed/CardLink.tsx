import type { ReactNode } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  type PressableProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { IS_WEB } from '@/constants/platform';
import { webStyle } from '@/helpers/webStyle';

interface Props extends Omit<PressableProps, 'style' | 'onPress' | 'children'> {
  /** The page that a press leads to: a browser can open it in a tab of its own. */
  href?: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  activeOpacity?: number;
  children: ReactNode;
}

/** What makes a whole card one thing to press. */
export function CardLink({
  href,
  onPress,
  style,
  activeOpacity = 0.9,
  accessibilityRole = 'button',
  children,
  ...rest
}: Props) {
  const press = (event: GestureResponderEvent) => {
    if (IS_WEB && isForBrowser(event)) return;
    event.preventDefault();
    onPress();
  };
  return (
    <Pressable
      accessibilityRole={accessibilityRole}
      {...(IS_WEB && { href })}
      {...rest}
      onPress={press}
      style={state => [
        style,
        motion,
        (state as { hovered?: boolean }).hovered && raised,
        state.pressed && { opacity: activeOpacity, transform: [{ scale: 0.98 }] },
      ]}
    >
      {children}
    </Pressable>
  );
}

/** Held keys mean a new tab or window. */
function isForBrowser(event: GestureResponderEvent) {
  const { metaKey, ctrlKey, shiftKey } = event as unknown as MouseEvent;
  return metaKey || ctrlKey || shiftKey;
}

const motion = webStyle({ transition: 'transform 160ms ease-out, box-shadow 160ms ease-out' });
const raised: ViewStyle = { transform: [{ translateY: -4 }] };
