/*
 * Stacks a small name above a value or custom content, for one entry of a summary.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { StyledText } from '@/components/kit/StyledText';

/**
 * children win over value unless they are null or undefined; false would leave the place empty.
 */
export const PayoutAccountDetail = ({
  name,
  value,
  children,
}: {
  name: string;
  value?: string;
  children?: ReactNode;
}) => (
  <View style={styles.fact}>
    <StyledText size="note">{name}</StyledText>
    {children ?? <StyledText size="label">{value}</StyledText>}
  </View>
);

const styles = StyleSheet.create({ fact: { gap: 6 } });
