/*
 * Shows a section whose title row opens and closes its content, or a skeleton of that row while
 * loading. The open state lives inside the component, so the parent only sets how it starts.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { PressableElement } from '@/components/kit/PressableElement';
import { Skeleton } from '@/components/kit/Skeleton';
import { palette } from '@/constants/palette';
import { SectionTitle } from './SectionTitle';

interface Props {
  title: string;
  children?: ReactNode;
  /**
   * Read on the first render only; changing it later doesn't open or close the section.
   */
  initiallyExpanded?: boolean;
  loading?: boolean;
}

export function CustomAccordion({ title, children, initiallyExpanded = true, loading = false }: Props) {
  const { t } = useTranslation();
  const [expanded, setExpanded] = useState(initiallyExpanded);
  // Comes after the hooks, so the open state outlives a loading phase. The skeleton shares the
  // header style and so keeps its padding and minimum height.
  if (loading) {
    return (
      <View style={[styles.section, styles.header]}>
        <Skeleton width={150} height={20} />
        <Skeleton variant="circle" width={22} />
      </View>
    );
  }
  // Closed content is unmounted, not hidden: any state inside the children is lost on closing.
  return (
    <View style={styles.section}>
      <PressableElement
        label={title}
        accessibilityState={{ expanded }}
        accessibilityHint={t(expanded ? 'common.collapseSection' : 'common.expandSection')}
        onPress={() => setExpanded(!expanded)}
        style={styles.header}
      >
        <SectionTitle title={title} />
        <MaterialIcons
          name={expanded ? 'keyboard-arrow-up' : 'keyboard-arrow-down'}
          size={22}
          color={palette.whiteAlt}
        />
      </PressableElement>
      {expanded && children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginBottom: 8, borderRadius: 8 },
  header: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
    paddingVertical: 10,
  },
});
