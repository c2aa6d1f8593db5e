import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Browsers resize the page for the keyboard by themselves. */
export const KeyboardAvoidingContent = ({ children }: { children: ReactNode }) => (
  <View style={styles.fill}>{children}</View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
