import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { useWholeWindow } from '@/components/layout/wholeWindow';
import { ModalScope } from './ModalScope';

interface Props {
  /** Names it for a screen reader. */
  label: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What plays over a chat. Over the whole of it nothing else can be reached; beside the messages they stay at hand. */
export function BesideScope(props: Props) {
  const { isSplitCapable } = useLayoutContext();
  return isSplitCapable ? <View style={props.style}>{props.children}</View> : <Whole {...props} />;
}

function Whole({ label, style, children }: Props) {
  useWholeWindow();
  return (
    <ModalScope label={label} style={style}>
      {children}
    </ModalScope>
  );
}
