import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/**
 * Shrinks its content when the keyboard opens. It measures its own position, because it doesn't know the height of
 * headers above it.
 */
export const KeyboardAvoidingContent = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.fill}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
