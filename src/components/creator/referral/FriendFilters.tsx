/*
 * Lets the user choose sorting, order and status for the friend list in a modal. The choices are
 * collected in a local draft, which starts from the filters in force and goes to the caller as a
 * whole on confirmation. Closing without confirming drops the draft, since the parent's filters
 * were never touched.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Choices } from '@/components/kit/form/Choices';
import { Press } from '@/components/kit/Press';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Words } from '@/components/kit/Words';
import { palette } from '@/constants/palette';
import {
  REFERRAL_DEFAULT_FILTERS,
  REFERRAL_ORDER_OPTIONS,
  REFERRAL_SORT_BY_OPTIONS,
  REFERRAL_STATUS_OPTIONS,
} from '@/constants/referral';

/**
 * Follows the shape of the default filters, so a field added there becomes part of the draft and
 * of what is applied.
 */
export type Filters = typeof REFERRAL_DEFAULT_FILTERS;

interface Props {
  filters: Filters;
  onApply: (filters: Filters) => void;
  onClose: () => void;
}

/**
 * Translation keys by option. Each sort option needs an entry here, because the option list is
 * mapped through this table to get its titles.
 */
const SORTS = { createdAt: 'referral.dateJoined', earnings: 'referral.totalEarnings' } as const;
/**
 * The same rule holds for the status options: a status without an entry would have no title.
 */
const STATUSES = { all: 'referral.statusAll', active: 'referral.active', inactive: 'referral.inactive' } as const;

/** Which friends are listed, and in which order. Nothing changes before it is applied. */
export function FriendFilters({ filters, onApply, onClose }: Props) {
  const { t } = useTranslation();
  // The prop is read only on mount. If the filters change while the modal stays mounted, the draft
  // keeps its old values.
  const [wanted, setWanted] = useState(filters);
  // Clearing replaces just the draft with the defaults, so it too has to be confirmed. Each choice
  // spreads the draft first and then overwrites one field; without the spread the other two would
  // be lost.
  return (
    <ReusableModal
      visible
      autoHeight
      title={t('referral.sortAndFilter')}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={t('common.apply')}
      onConfirm={() => {
        // The draft is handed over before closing, as the parent may unmount this modal in
        // onClose.
        onApply(wanted);
        onClose();
      }}
      maxWidth={560}
    >
      <View style={styles.body}>
        <Press onPress={() => setWanted(REFERRAL_DEFAULT_FILTERS)} style={styles.clear}>
          <Ionicons aria-hidden name="refresh" size={16} color={palette.blue[100]} />
          <Words style={styles.clearText}>{t('referral.clearAllFilter')}</Words>
        </Press>
        <Choices
          inLine
          title={t('sortModal.sortBy')}
          options={REFERRAL_SORT_BY_OPTIONS.map(key => ({ key, title: t(SORTS[key]) }))}
          value={wanted.sortBy}
          onChange={sortBy => setWanted({ ...wanted, sortBy })}
        />
        <Choices
          inLine
          title={t('sortModal.sortOrder')}
          options={REFERRAL_ORDER_OPTIONS.map(key => ({ key, title: t(`sortModal.sortOptions.${key}`) }))}
          value={wanted.order}
          onChange={order => setWanted({ ...wanted, order })}
        />
        <Choices
          inLine
          title={t('referral.status')}
          options={REFERRAL_STATUS_OPTIONS.map(key => ({ key, title: t(STATUSES[key]) }))}
          value={wanted.status}
          onChange={status => setWanted({ ...wanted, status })}
        />
      </View>
    </ReusableModal>
  );
}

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
