import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Words } from '@/components/kit/Words';

/** One thing to know, with what it is called above it. */
export const Fact = ({ name, value, children }: { name: string; value?: string; children?: ReactNode }) => (
  <View style={styles.fact}>
    <Words size="note">{name}</Words>
    {children ?? <Words size="label">{value}</Words>}
  </View>
);

const styles = StyleSheet.create({ fact: { gap: 6 } });
