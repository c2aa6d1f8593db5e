import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useCountAsOpenOverlay } from '@/components/layout/openOverlays';
import { ModalFocusTrap } from './ModalFocusTrap';

interface Props {
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * Area for media that plays over a chat. If it covers the whole chat it behaves like a dialog; beside the messages it
 * doesn't block them.
 */
export function ChatMediaFocusScope({ label, style, children }: Props) {
  const { isSplitCapable } = useLayoutContext();
  useCountAsOpenOverlay();
  if (isSplitCapable) return <View style={style}>{children}</View>;
  return (
    <ModalFocusTrap label={label} style={style}>
      {children}
    </ModalFocusTrap>
  );
}
