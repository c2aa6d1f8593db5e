/*
 * Shows the chosen option of a list in a box and opens a selection dialog when the box is pressed.
 * The component stores nothing: the parent owns `value`, the dialog returns a key, and `onChange`
 * hands that key back so that the next render shows the new title. Label, tooltip and the other
 * field texts go unchanged to `Field`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { askSelection } from '@/services/dialogs';
import type { SelectionOption } from '@/types/requests';
import { PressableElement } from '../PressableElement';
import { Field } from './Field';
import type { FieldLabelProps } from './FieldLabel';

interface Props<Key extends string> extends Omit<FieldLabelProps, 'title'> {
  /**
   * Plain text, unlike the title of a field label, because it also serves as the dialog title and
   * as part of the spoken label.
   */
  title: string;
  selection: readonly (SelectionOption & { key: Key; title: string })[];
  value?: Key | null;
  onChange: (key: Key) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function EditSelection<Key extends string>({
  selection,
  value,
  onChange,
  disabled = false,
  style,
  ...words
}: Props<Key>) {
  const { t } = useTranslation();
  // A missing value and a key that is no longer in `selection` both show the "none" text.
  const chosen = selection.find(({ key }) => key === value)?.title ?? t('form.none');
  async function choose() {
    // The spread makes a mutable copy of the readonly list, and null becomes undefined.
    const key = await askSelection({ title: words.title, options: [...selection], selectedKey: value ?? undefined });
    // Undefined means that nothing was chosen, so the old value stays.
    if (key !== undefined) onChange(key as Key);
  }
  return (
    <Field {...words} style={[disabled && styles.off, style]}>
      <PressableElement
        label={`${words.title}, ${chosen}`}
        aria-haspopup="dialog"
        disabled={disabled}
        onPress={choose}
        style={styles.box}
      >
        <Text numberOfLines={2} style={styles.chosen}>
          {chosen}
        </Text>
        <View aria-hidden>
          <Ionicons name="caret-down" size={14} color={palette.whiteAlpha[60]} />
        </View>
      </PressableElement>
    </Field>
  );
}

const styles = StyleSheet.create({
  off: { opacity: 0.5 },
  box: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  chosen: { ...TEXT_SIZES[16], flex: 1, color: palette.white },
});
