/*
 * Centres a sheet's content in a padded column that is at most 480 pixels wide.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export const SheetBody = ({ children }: { children: ReactNode }) => <View style={styles.body}>{children}</View>;

const styles = StyleSheet.create({
  body: { alignSelf: 'center', width: '100%', maxWidth: 480, gap: 12, padding: 20, paddingTop: 4 },
});
