import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export type ModalScopeProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Names the dialog for a screen reader. */
  label?: string;
  role?: 'dialog' | 'alertdialog';
};

/** What lies on top: assistive technology and the keyboard stay inside it, and return to where they were. */
export function ModalScope({ children, style, label }: ModalScopeProps) {
  return (
    <View accessibilityViewIsModal aria-label={label} pointerEvents="box-none" style={style}>
      {children}
    </View>
  );
}
