/*
 * Wraps the application in the root view that gestures need on phones, with the keyboard provider
 * inside it around the children.
 */
import type { ComponentProps } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';

export function GestureRoot({ children, ...props }: ComponentProps<typeof GestureHandlerRootView>) {
  return (
    <GestureHandlerRootView {...props}>
      <KeyboardProvider>{children}</KeyboardProvider>
    </GestureHandlerRootView>
  );
}
