/*
 * Draws the up, down and remove buttons for one entry of an ordered list. It holds no state: the
 * parent says whether the entry is first or last, and does the moving and removing through the
 * callbacks.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';

interface Props {
  name: string;
  isFirst: boolean;
  isLast: boolean;
  /**
   * Offset in list positions: -1 moves the entry towards the start, 1 towards the end.
   */
  onMove: (by: 1 | -1) => void;
  onRemove: () => void;
}

/**
 * `name` goes into each button's label, so that a screen reader can tell apart the same buttons of
 * different entries.
 */
export function StatOrderButtons({ name, isFirst, isLast, onMove, onRemove }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.tools}>
      <IconButton
        icon="chevron-up"
        disabled={isFirst}
        label={`${t('form.moveUp')}: ${name}`}
        onPress={() => onMove(-1)}
      />
      <IconButton
        icon="chevron-down"
        disabled={isLast}
        label={`${t('form.moveDown')}: ${name}`}
        onPress={() => onMove(1)}
      />
      <IconButton icon="close" label={`${t('form.remove')}: ${name}`} onPress={onRemove} />
    </View>
  );
}

const styles = StyleSheet.create({ tools: { flexDirection: 'row', justifyContent: 'flex-end' } });
