/*
 * Offers the sort orders of comments in a dropdown and reports the chosen one to the caller, which
 * holds the active order.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { useTranslation } from 'react-i18next';
import { DropdownButton } from '@/components/kit/menu/DropdownButton';
import { COMMENT_SORT_OPTIONS, type CommentSort as Sort } from '@/constants/comments';
import { palette } from '@/constants/palette';

interface Props {
  activeSort: Sort;
  onSortChange: (sort: Sort) => void;
}

/**
 * Built once at load, which works because the entries hold translation keys, not translated text.
 * Each sort value needs an entry under common.sort.
 */
const options = COMMENT_SORT_OPTIONS.map(({ value, icon }) => ({
  value,
  translationKey: `common.sort.${value}`,
  icon: <MaterialIcons name={icon} size={18} color={palette.white} />,
}));

export function CommentSort({ activeSort, onSortChange }: Props) {
  const { t } = useTranslation();
  return (
    <DropdownButton label={t('chatSettings.llms.sort')} options={options} value={activeSort} onSelect={onSortChange} />
  );
}
