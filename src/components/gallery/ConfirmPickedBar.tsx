/*
 * Shows how many media are picked, with buttons to clear or confirm the selection, and disappears
 * while nothing is picked.
 */
import { useTranslation } from 'react-i18next';
import { SelectionBar } from './SelectionBar';

interface Props {
  count: number;
  /**
   * Null leaves out the limit: 2 picked of at most 5 start the text with "2/5", without a limit
   * with "2".
   */
  most: number | null;
  onClear: () => void;
  onConfirm: () => void;
}

export function ConfirmPickedBar({ count, most: max, onClear, onConfirm }: Props) {
  const { t } = useTranslation();
  if (!count) return null;
  const words = t(count === 1 ? 'gallery.selected_singular' : 'gallery.selected_plural');
  return (
    <SelectionBar
      text={`${count}${max ? `/${max}` : ''} ${words}`}
      start={{ icon: 'close', label: t('gallery.clearSelection'), onPress: onClear }}
      end={{ icon: 'checkmark', label: t('gallery.confirmSelection'), onPress: onConfirm }}
    />
  );
}
