import { type ReactNode, useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useModalRegistration } from '@/components/layout/ModalProvider';

export type ModalScopeProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** Names the dialog for a screen reader. */
  label?: string;
  role?: 'dialog' | 'alertdialog';
};

/** What lies on top: assistive technology and the keyboard stay inside it, and return to where they were. */
export function ModalScope({ children, style, label }: ModalScopeProps) {
  useModalRegistration(useId());
  return (
    <View accessibilityViewIsModal aria-label={label} pointerEvents="box-none" style={style}>
      {children}
    </View>
  );
}
