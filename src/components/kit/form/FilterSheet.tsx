/*
 * Shows filters in a modal and edits a draft of them, so that closing without confirming changes
 * nothing for the parent. The `children` function draws the controls from the draft and a setter;
 * confirming passes the draft to `onApply` and then closes.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { palette } from '@/constants/palette';
import { PressableElement } from '../PressableElement';
import { ReusableModal } from '../ReusableModal';
import { StyledText } from '../StyledText';

interface Props<Filters> {
  title: string;
  filters: Filters;
  /** The values after "Clear all"; without them the button is hidden. */
  cleared?: Filters;
  confirmText?: string;
  /**
   * Decides whether the draft may be confirmed; without it the confirm button stays enabled.
   */
  isComplete?: (wanted: Filters) => boolean;
  onApply: (filters: Filters) => void;
  onClose: () => void;
  /**
   * `want` replaces the whole draft, so a control that changes one filter must pass the others
   * along too.
   */
  children: (wanted: Filters, want: (filters: Filters) => void) => ReactNode;
}

export function FilterSheet<Filters>({
  filters,
  cleared,
  confirmText,
  isComplete,
  onApply,
  onClose,
  children,
  title,
}: Props<Filters>) {
  const { t } = useTranslation();
  // `filters` is read only on mount. To start from newer filters, the sheet must be mounted again.
  const [wanted, want] = useState(filters);
  return (
    <ReusableModal
      visible
      autoHeight
      title={title}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={confirmText ?? t('common.apply')}
      isConfirmDisabled={isComplete && !isComplete(wanted)}
      onConfirm={() => {
        // "Clear all" only resets the draft; the parent hears of it here, after confirmation.
        onApply(wanted);
        onClose();
      }}
      maxWidth={560}
    >
      <View style={styles.body}>
        {cleared && (
          <PressableElement onPress={() => want(cleared)} style={styles.clear}>
            <Ionicons aria-hidden name="refresh" size={16} color={palette.blue[100]} />
            <StyledText style={styles.clearText}>{t('referral.clearAllFilter')}</StyledText>
          </PressableElement>
        )}
        {children(wanted, want)}
      </View>
    </ReusableModal>
  );
}

/**
 * The negative margin takes back most of the gap below the clear button: 20 - 16 leaves 4.
 */
const styles = StyleSheet.create({
  body: { gap: 20, paddingHorizontal: 20, paddingBottom: 20 },
  clear: {
    minHeight: 44,
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    marginBottom: -16,
  },
  clearText: { color: palette.blue[100], textDecorationLine: 'underline' },
});
