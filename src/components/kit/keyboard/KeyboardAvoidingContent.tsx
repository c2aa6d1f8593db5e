import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { KeyboardAvoidingView } from 'react-native-keyboard-controller';

/** This view measures its own position, because it doesn't know the height of the headers above it. */
export const KeyboardAvoidingContent = ({ children }: { children: ReactNode }) => (
  <KeyboardAvoidingView automaticOffset behavior="padding" style={styles.fill}>
    {children}
  </KeyboardAvoidingView>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
