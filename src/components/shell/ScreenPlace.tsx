import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { EdgeShade } from '@/components/kit/look/EdgeShade';

/** A phone reaches only what it shows, and looks after the focus itself. */
export const ScreenPlace = ({ children, hasHeader }: { children: ReactNode; title?: string; hasHeader?: boolean }) => (
  <>
    {children}
    {hasHeader && <EdgeShade side="below" style={styles.edge} />}
  </>
);

const styles = StyleSheet.create({ edge: { top: 0 } });
