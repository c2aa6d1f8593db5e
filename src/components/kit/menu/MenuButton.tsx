/*
 * Opens a menu of actions from a button with three dots. The value of each entry is the function
 * to run, so choosing a row simply calls what `OptionDropdown` hands back. The button is measured
 * at each press, before the menu becomes visible.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { palette } from '@/constants/palette';
import { PressableElement } from '../PressableElement';
import { type DropdownOption, OptionDropdown } from './OptionDropdown';
import { useMenuButtonPosition } from './useMenuButtonPosition';

interface Props {
  /** Entries without a value are hidden. */
  entries: readonly DropdownOption<(() => void) | undefined>[];
  /** Name of the item that the actions apply to, for screen readers. */
  name: string;
}

/**
 * No `selectedValue` is passed on, which makes the dropdown a plain menu instead of a radio group.
 * Entries are filtered beforehand, so the menu's position is computed from the rows that are
 * really shown.
 */
export function MenuButton({ name, entries }: Props) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  const { button, position, openMoreMenu } = useMenuButtonPosition(() => setOpen(true));
  return (
    <>
      <PressableElement
        ref={button}
        label={`${t('common.moreOptions')}: ${name}`}
        aria-haspopup="menu"
        onPress={openMoreMenu}
        style={styles.button}
      >
        <Ionicons aria-hidden name="ellipsis-vertical" size={20} color={palette.white} />
      </PressableElement>
      <OptionDropdown
        visible={isOpen}
        onClose={() => setOpen(false)}
        onSelect={act => act?.()}
        position={position}
        anchor="right"
        options={entries.filter(({ value }) => value)}
      />
    </>
  );
}

const styles = StyleSheet.create({
  button: { width: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
