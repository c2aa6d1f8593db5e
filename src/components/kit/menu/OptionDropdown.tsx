/*
 * Renders a list of options in a modal panel next to the button that opened it. The caller owns
 * the visibility and supplies the measured rectangle of the button, from which
 * `computeMenuPosition` derives the panel's place and its greatest height. The same list serves
 * two purposes: with a `selectedValue` it is a radio group with a check mark, without one a menu
 * of actions. A choice is reported first, and then the caller is asked to close.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Fragment, type ReactElement } from 'react';
import { useTranslation } from 'react-i18next';
import { Modal, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { Backdrop } from '../modal/Backdrop';
import { useAndroidHardwareBack } from '../modal/useAndroidHardwareBack';
import { PressableElement } from '../PressableElement';
import { computeMenuPosition, type MenuButtonRect } from './menuPosition';
import { PopupPanelFrame } from './PopupPanelFrame';

export type DropdownOption<Value> = Readonly<{
  value: Value;
  translationKey?: string;
  label?: string;
  icon?: string | ReactElement;
  color?: string;
}>;

/**
 * A string is taken as the name of an Ionicons glyph. A ready element is returned unchanged, so
 * `color` has no effect on it.
 */
export const OptionIcon = ({ icon, color = palette.white }: Pick<DropdownOption<unknown>, 'icon' | 'color'>) =>
  typeof icon === 'string' ? <Ionicons name={icon as 'heart'} size={16} color={color} /> : icon;

type Props<Value> = {
  visible: boolean;
  onClose: () => void;
  onSelect: (value: Value) => void;
  /** Called after the closing animation: iOS can't open another dialog before the menu is gone. */
  onDismiss?: () => void;
  /**
   * The button's rectangle in the window. Until it is known, nothing is rendered, even if
   * `visible` is true.
   */
  position?: MenuButtonRect | null;
  options: readonly DropdownOption<Value>[];
  /**
   * Leaving this undefined selects the menu role, so undefined can't serve as the value of a
   * chosen option.
   */
  selectedValue?: Value;
  /** The edge of the button that the menu is aligned to. */
  anchor?: 'left' | 'right';
};

export function OptionDropdown<Value>({
  visible,
  onClose,
  onSelect,
  onDismiss,
  position,
  options,
  selectedValue,
  anchor = 'left',
}: Props<Value>) {
  const { t } = useTranslation();
  const { width, height } = useWindowDimensions();
  // This must stay above the early return, as hooks have to run in the same order at each render.
  // The condition includes the position because without it there is no menu to close.
  useAndroidHardwareBack(visible && Boolean(position), onClose);
  if (!position) return null;

  const choice = selectedValue !== undefined;
  // `maxHeight` limits the scrolling list, while the remaining edges place the frame around it.
  const { maxHeight, ...place } = computeMenuPosition(position, options.length, { width, height }, anchor);
  return (
    <Modal
      aria-label={t('common.moreOptions')}
      visible={visible}
      transparent
      animationType="none"
      statusBarTranslucent
      onRequestClose={onClose}
      onDismiss={onDismiss}
    >
      <PopupPanelFrame place={place}>
        <ScrollView style={{ maxHeight }} role={choice ? 'radiogroup' : 'menu'} bounces={false}>
          {options.map((option, i) => {
            const label = option.translationKey ? t(option.translationKey) : option.label;
            // Values are compared by identity, so an object must be the same instance as the one
            // in `options` to be marked.
            const selected = choice && option.value === selectedValue;
            return (
              <Fragment key={i}>
                {i > 0 && <View style={styles.separator} />}
                <PressableElement
                  accessibilityRole={choice ? 'radio' : 'menuitem'}
                  accessibilityState={choice ? { checked: selected } : undefined}
                  label={label}
                  style={[styles.row, selected && styles.selected]}
                  onPress={() => {
                    // The choice is delivered while the menu still counts as open; closing follows
                    // even if the same option was picked again.
                    onSelect(option.value);
                    onClose();
                  }}
                >
                  <OptionIcon {...option} />
                  <Text style={[styles.label, option.color !== undefined && { color: option.color }]}>{label}</Text>
                  {selected && <Ionicons name="checkmark" size={18} color={palette.blue[100]} />}
                </PressableElement>
              </Fragment>
            );
          })}
        </ScrollView>
      </PopupPanelFrame>
      {/* The last child, so that the first option gets the focus. */}
      <Backdrop style={[StyleSheet.absoluteFill, styles.backdrop]} onPress={onClose} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: palette.blackAlpha[40], cursor: 'auto' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  selected: { backgroundColor: palette.whiteAlpha[6] },
  label: { ...TEXT_SIZES[15], flexGrow: 1, flexShrink: 1, color: palette.white },
  separator: { height: StyleSheet.hairlineWidth, marginHorizontal: 12, backgroundColor: palette.whiteAlpha[12] },
});
