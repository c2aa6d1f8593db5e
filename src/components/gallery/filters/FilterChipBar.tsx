/*
 * Shows a row with a button that opens the filter options, followed by one removable chip for each
 * entry the caller passes. It stores no filters itself: pressing a chip or the clear link calls
 * back, and the row changes when the caller supplies new chips.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FilterChip } from '@/components/kit/FilterChip';
import { PressableElement } from '@/components/kit/PressableElement';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';

export interface Chip {
  /**
   * Must be unique among the chips, as it serves as the React key.
   */
  key: string;
  label: string;
  onClear: () => void;
}

interface Props {
  triggerLabel: string;
  onTriggerPress: () => void;
  chips: readonly Chip[];
  /**
   * The clear link appears only if this is given and there is at least one chip.
   */
  onClearAll?: () => void;
  /**
   * Placed directly after the chips and wraps onto new lines with them.
   */
  extraTrailing?: ReactNode;
  /**
   * Stays outside the wrapping area, between it and the clear link.
   */
  trailing?: ReactNode;
}

export function FilterChipBar({ triggerLabel, onTriggerPress, chips, onClearAll, extraTrailing, trailing }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.bar}>
      <View style={styles.filters}>
        <PressableElement
          label={`${triggerLabel}. ${t('leaderboard.openFilterOptions')}`}
          aria-haspopup="dialog"
          onPress={onTriggerPress}
          style={styles.trigger}
        >
          <Text aria-live="polite" style={styles.word}>
            {triggerLabel}
          </Text>
          <Ionicons aria-hidden name="filter" size={16} color={palette.blue[100]} />
        </PressableElement>
        {chips.map(({ key, label, onClear }) => (
          <FilterChip key={key} text={label} onPress={onClear} style={styles.chip} />
        ))}
        {extraTrailing}
      </View>
      {trailing}
      {onClearAll && chips.length > 0 && (
        <PressableElement onPress={onClearAll} hitSlop={6} style={styles.clear}>
          <Text style={styles.clearWord}>{t('referral.clearAllFilter')}</Text>
        </PressableElement>
      )}
    </View>
  );
}

/**
 * Aligning to the top keeps the clear link beside the first line when chips wrap; the shared
 * minimum height of 44 lines it up with the trigger.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  filters: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  trigger: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8, paddingRight: 6 },
  word: { ...TEXT_SIZES[15], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
  chip: { maxWidth: 220 },
  clear: { minHeight: 44, justifyContent: 'center' },
  clearWord: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70], textDecorationLine: 'underline' },
});
