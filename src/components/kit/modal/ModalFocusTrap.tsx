/*
 * On native platforms, registers a dialog with the modal provider while it is rendered and marks
 * its view as modal for the screen reader.
 */
import { type ReactNode, useId } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useModalRegistration } from '@/components/layout/ModalProvider';

export type ModalFocusTrapProps = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  label?: string;
  /**
   * Applied by the web variant, where it defaults to `dialog`.
   */
  role?: 'dialog' | 'alertdialog';
};

export function ModalFocusTrap({ children, style, label }: ModalFocusTrapProps) {
  useModalRegistration(useId());
  return (
    <View accessibilityViewIsModal aria-label={label} pointerEvents="box-none" style={style}>
      {children}
    </View>
  );
}
