/*
 * A button that shows the current choice and opens a dropdown with the other options. It keeps
 * only the open state itself; the choice belongs to the parent, which must pass a new value after
 * onSelect for the text to change.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { type DropdownOption, OptionDropdown } from '@/components/kit/menu/OptionDropdown';
import { useMoreMenu } from '@/components/kit/menu/useMoreMenu';
import { Press } from '@/components/kit/Press';
import { palette } from '@/constants/palette';

interface Props<Value> {
  /** What is chosen here. */
  label: string;
  /**
   * The translation key is required on top of the dropdown's own option type, because the button
   * looks up its text by it.
   */
  options: readonly (DropdownOption<Value> & { translationKey: string })[];
  value: Value;
  onSelect: (value: Value) => void;
}

/** Shows what is chosen, and opens the list of what else there is. */
export function OptionButton<Value>({ label, options, value, onSelect }: Props<Value>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // The menu opens through the hook's callback and not directly on press. The ref has to sit on
  // the pressed button, and the position from the same hook goes to the dropdown.
  const { button, position, openMoreMenu } = useMoreMenu(() => setOpen(true));
  // Options are matched with strict equality, so object values must be the same reference as the
  // one in the list.
  const chosen = t(options.find(option => option.value === value)?.translationKey ?? '');
  // The spoken label joins what is chosen and the current choice, since the visible text gives
  // only the latter. Within this component, only onClose sets the open state back to false.
  return (
    <>
      <Press
        ref={button}
        label={`${label}: ${chosen}`}
        accessibilityState={{ expanded: isOpen }}
        onPress={openMoreMenu}
        style={styles.button}
      >
        <Text numberOfLines={1} style={styles.text}>
          {chosen}
        </Text>
        <Ionicons name={isOpen ? 'caret-up' : 'caret-down'} size={12} color={palette.white} />
      </Press>
      <OptionDropdown
        visible={isOpen}
        onClose={() => setOpen(false)}
        onSelect={onSelect}
        position={position}
        anchor="right"
        options={options}
        selectedValue={value}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 44,
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
  text: { flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium', fontSize: 14 },
});
