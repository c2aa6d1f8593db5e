import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** What can be done with the whole of a gallery, at the end of its title. */
export const HeaderButtons = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 2, paddingRight: 6 },
});
