import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Fills its place. The browser itself makes room for the keyboard. */
export const AboveKeyboard = ({ children }: { children: ReactNode }) => <View style={styles.fill}>{children}</View>;

const styles = StyleSheet.create({ fill: { flex: 1 } });
