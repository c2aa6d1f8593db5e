/*
 * Places form fields side by side in equal columns, or leaves them stacked if the layout is too
 * narrow.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';

interface Props {
  children: ReactNode;
  /** Whether the fields are short enough to fit side by side on a phone. */
  isNarrow?: boolean;
}

export function FieldRow({ children, isNarrow = false }: Props) {
  const { isWideLayout, windowWidth } = useLayoutContext();
  // With `isNarrow`, a 375 wide phone gets columns and a 340 wide one does not. Stacked fields get
  // no wrapper, so the parent's own spacing applies.
  if (!isWideLayout && !(isNarrow && windowWidth >= 360)) return children;
  return (
    <View style={styles.row}>
      {Children.map(children, field => (
        <View style={styles.field}>{field}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 16 },
  field: { flex: 1 },
});
