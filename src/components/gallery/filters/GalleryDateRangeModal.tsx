/*
 * Presents the date ranges as a single-choice sheet and reports the chosen key to the caller,
 * which controls visibility and is expected to hold the selection.
 */
import { useTranslation } from 'react-i18next';
import { ChoiceSheet } from '@/components/kit/form/ChoiceSheet';
import { GALLERY_DATE_RANGE_OPTIONS } from '@/constants/galleries';
import type { DateRange } from './galleryFilters';

interface Props {
  visible: boolean;
  onClose: () => void;
  selected?: DateRange;
  onSelect: (range: DateRange) => void;
}

export function GalleryDateRangeModal({ visible, onClose, selected = 'all', onSelect }: Props) {
  const { t } = useTranslation();
  // The sheet is unmounted while hidden, so it mounts afresh on each opening.
  if (!visible) return null;
  return (
    <ChoiceSheet
      title={t('gallery.filter.dateRange')}
      options={GALLERY_DATE_RANGE_OPTIONS.map(({ key, translationKey }) => ({ key, label: t(translationKey) }))}
      selected={selected}
      onSelect={key => onSelect(key as DateRange)}
      onClose={onClose}
    />
  );
}
