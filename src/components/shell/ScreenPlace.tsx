import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EdgeShade } from '@/components/kit/look/EdgeShade';

/** Phones hide covered screens and manage the focus by themselves. */
export const ScreenPlace = ({ children, hasHeader }: { children: ReactNode; title?: string; hasHeader?: boolean }) => (
  <>
    {children}
    {hasHeader && <EdgeShade side="below" style={styles.edge} />}
  </>
);

const styles = StyleSheet.create({ edge: { top: 0 } });
