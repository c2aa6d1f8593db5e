import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLayoutContext } from '@/components/layout/LayoutProvider';

/** Short fields that follow each other: side by side where the window has room. */
export function FieldRow({ children }: { children: ReactNode }) {
  if (!useLayoutContext().isWideLayout) return children;
  return (
    <View style={styles.row}>
      {Children.map(children, field => (
        <View style={styles.field}>{field}</View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 20 },
  field: { flex: 1 },
});
