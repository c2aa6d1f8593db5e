/*
 * Shows a modal list from which one option is chosen, with an optional search. A tap on a row only
 * marks it; `apply`, the default action of the confirm button, passes the marked key to `onSelect`
 * and then asks the parent to close the sheet. `onClose` alone passes on no choice.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { PressableElement } from '../PressableElement';
import { ReusableModal } from '../ReusableModal';
import { StyledText } from '../StyledText';
import type { SheetButtonsProps } from '../sheet/SheetButtons';
import { SearchField } from './SearchField';

export interface SelectOption {
  key: string;
  label: string;
  description?: string;
  icon?: ReactNode;
  /**
   * Drawn under the description. It isn't part of the label that the row gives to screen readers.
   */
  more?: ReactNode;
  /** Additional text for screen readers. */
  spoken?: string;
  disabled?: boolean;
}

interface Props extends SheetButtonsProps {
  title: string;
  options: readonly SelectOption[];
  selected?: string | null;
  onSelect: (key: string) => void;
  onClose: () => void;
  searchable?: boolean;
  empty?: string;
}

/**
 * The remaining props are spread last on the modal and so win over the defaults set here.
 */
export function ChoiceSheet({ title, options, selected, onSelect, onClose, searchable, empty, ...buttons }: Props) {
  const { t } = useTranslation();
  // `from` is the `selected` in force at the tap. If 'b' is tapped while 'a' is selected, 'b' is
  // marked; once the parent selects 'c', `from` no longer matches and 'c' is used, with no effect
  // needed to reset the state.
  const [chosen, setChosen] = useState<{ key?: string | null; from?: string | null }>({
    key: selected,
    from: selected,
  });
  // If the parent changes the selection while the sheet is open, for example to a new folder, the new value is used.
  const key = chosen.from === selected ? chosen.key : selected;
  const [term, setTerm] = useState('');
  // An empty term is contained in every text, so all options are shown. Label and description are
  // joined by a line break so that a match can't run from one into the other.
  const wanted = term.trim().toLowerCase();
  const shown = options.filter(({ label, description = '' }) =>
    `${label}\n${description}`.toLowerCase().includes(wanted),
  );
  // Uses the marked key even if the search hides its row at the moment.
  const apply = () => {
    // With null or undefined nothing is chosen and the sheet just closes. An unchanged key is
    // passed on too.
    if (key != null) onSelect(key);
    onClose();
  };
  return (
    <ReusableModal
      visible
      title={title}
      onClose={onClose}
      initialHeightPercent={0.75}
      showConfirmButton
      confirmButtonText={t('common.apply')}
      onConfirm={apply}
      maxWidth={560}
      {...buttons}
    >
      {searchable && <SearchField label={t('common.search')} onChangeText={setTerm} style={styles.search} />}
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        <View role="radiogroup" aria-label={title} style={styles.rows}>
          {shown.map(option => (
            <Row
              key={option.key}
              option={option}
              isChosen={option.key === key}
              onPress={() => setChosen({ key: option.key, from: selected })}
            />
          ))}
        </View>
        {!shown.length && (
          <Text role="status" style={styles.empty}>
            {empty ?? t('common.noResults')}
          </Text>
        )}
      </ScrollView>
    </ReusableModal>
  );
}

function Row({ option, isChosen, onPress }: { option: SelectOption; isChosen: boolean; onPress: () => void }) {
  // Missing parts are filtered out of the spoken label, so that it has no stray commas.
  const { label, description, icon, more, spoken, disabled } = option;
  return (
    <PressableElement
      label={[label, description, spoken].filter(Boolean).join(', ')}
      accessibilityRole="radio"
      accessibilityState={{ checked: isChosen, disabled }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.row, isChosen && styles.chosen, disabled && styles.off]}
    >
      {icon}
      <View style={styles.words}>
        <Text style={styles.label}>{label}</Text>
        {Boolean(description) && (
          <StyledText numberOfLines={3} size="note">
            {description}
          </StyledText>
        )}
        {more}
      </View>
      <View style={styles.mark}>
        {isChosen && <Ionicons aria-hidden name="checkmark-circle" size={22} color={palette.blue[100]} />}
      </View>
    </PressableElement>
  );
}

/**
 * `mark` keeps its width without an icon, so the text doesn't wrap anew when a row is chosen.
 */
const styles = StyleSheet.create({
  search: { marginHorizontal: 16, marginBottom: 8 },
  list: { paddingHorizontal: 16, paddingVertical: 8 },
  rows: { gap: 8 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[10],
    backgroundColor: palette.whiteAlpha[6],
  },
  chosen: { borderColor: palette.blue[100], backgroundColor: palette.blueAlpha[20] },
  off: { opacity: 0.35 },
  words: { flex: 1, gap: 3 },
  label: { ...TEXT_SIZES[16], color: palette.white, fontFamily: 'Roboto-Medium' },
  mark: { width: 22 },
  empty: { ...TEXT_SIZES[15], paddingVertical: 40, color: palette.blueGray[200], textAlign: 'center' },
});
