import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FixedBarEdgeGradient } from '@/components/kit/look/FixedBarEdgeGradient';

/** Phones hide covered screens and manage the focus by themselves. */
export const ScreenContainer = ({
  children,
  hasHeader,
}: {
  children: ReactNode;
  title?: string;
  hasHeader?: boolean;
}) => (
  <>
    {children}
    {hasHeader && <FixedBarEdgeGradient side="below" style={styles.edge} />}
  </>
);

const styles = StyleSheet.create({ edge: { top: 0 } });
