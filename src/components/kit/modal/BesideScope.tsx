import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useStage } from '@/components/layout/stage';
import { ModalScope } from './ModalScope';

interface Props {
  /** Names it for a screen reader. */
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What plays over a chat. Over the whole of it nothing else can be reached; beside the messages they stay at hand. */
export function BesideScope({ label, style, children }: Props) {
  const { isSplitCapable } = useLayoutContext();
  useStage();
  if (isSplitCapable) return <View style={style}>{children}</View>;
  return (
    <ModalScope label={label} style={style}>
      {children}
    </ModalScope>
  );
}
