/*
 * Shows the chosen option on a button and opens the whole list as a menu. A press first has the
 * button measured, and the result opens the menu, so `OptionDropdown` receives a position together
 * with `visible`. The choice itself isn't kept here: it leaves through `onSelect` and returns from
 * the parent as `value`.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { PressableElement } from '../PressableElement';
import { type DropdownOption, OptionDropdown, OptionIcon } from './OptionDropdown';
import { useMenuButtonPosition } from './useMenuButtonPosition';

interface Props<Value> {
  label: string;
  options: readonly (DropdownOption<Value> & { translationKey: string })[];
  value: Value;
  /** Called only if the value changes. */
  onSelect: (value: Value) => void;
}

/**
 * Picking the current option again just closes the menu, because `OptionDropdown` calls `onClose`
 * after every choice while the comparison with `value` holds `onSelect` back.
 */
export function DropdownButton<Value>({ label, options, value, onSelect }: Props<Value>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const { button, position, openMoreMenu } = useMenuButtonPosition(() => setOpen(true));
  // If no option matches `value`, the empty object keeps the destructuring from failing, and the
  // button shows no icon.
  const { translationKey = '', icon } = options.find(option => option.value === value) ?? {};
  const chosen = t(translationKey);
  return (
    <>
      <PressableElement
        ref={button}
        label={`${label}: ${chosen}`}
        accessibilityState={{ expanded: isOpen }}
        onPress={openMoreMenu}
        style={styles.button}
      >
        <OptionIcon icon={icon} />
        <Text numberOfLines={1} style={styles.text}>
          {chosen}
        </Text>
        <Ionicons name={isOpen ? 'caret-up' : 'caret-down'} size={12} color={palette.white} />
      </PressableElement>
      <OptionDropdown
        visible={isOpen}
        onClose={() => setOpen(false)}
        onSelect={next => next !== value && onSelect(next)}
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
  text: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.white, fontFamily: 'Roboto-Medium' },
});
