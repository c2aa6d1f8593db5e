/*
 * Shows a button that opens a dropdown of sort options and hands the choice to the parent. Whether
 * the menu is open is kept here, but the selected value belongs to the parent, so a choice is
 * marked only once the parent passes it back as `value`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { type DropdownOption, OptionDropdown } from '@/components/kit/menu/OptionDropdown';
import { useMenuButtonPosition } from '@/components/kit/menu/useMenuButtonPosition';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';

interface Props<Sort> {
  options: readonly DropdownOption<Sort>[];
  value: Sort;
  onSelect: (sort: Sort) => void;
}

export function SortButton<Sort>({ options, value, onSelect }: Props<Sort>) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // The hook's ref, press handler and position belong together: the button must carry the ref and
  // call openMoreMenu, since setOpen(true) is reached only through the callback given here.
  const { button, position, openMoreMenu } = useMenuButtonPosition(() => setOpen(true));
  return (
    <>
      <PressableElement
        ref={button}
        accessibilityState={{ expanded: isOpen }}
        onPress={openMoreMenu}
        style={styles.button}
      >
        <GlyphIcon glyph={['community', 'tune-variant']} size={20} color={palette.white} />
        <StyledText size="label">{t('offers.filters')}</StyledText>
      </PressableElement>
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
  button: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 6, paddingHorizontal: 12 },
});
