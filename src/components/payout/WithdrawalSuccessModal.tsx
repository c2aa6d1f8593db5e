/*
 * Confirms a finished withdrawal in a dialog. It keeps no state: the parent's dollars value opens
 * it, and both the close action and the confirm button lead to onClose.
 */
import onItsWay from '@assets/withdrawalSuccess.png';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { StyledText } from '@/components/kit/StyledText';
import { formatUsd } from '@/helpers/text/format';

interface Props {
  /** Amount that was sent; null closes the dialog. */
  dollars: number | null;
  onClose: () => void;
}

/**
 * Visibility tests for null and not for truthiness, so an amount of 0 would still open the dialog.
 * The children are built on closed renders too, so formatUsd is also called with null.
 */
export function WithdrawalSuccessModal({ dollars, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <ReusableModal
      visible={dollars !== null}
      autoHeight
      hideHeader
      label={t('withdrawalSuccess.title')}
      maxWidth={420}
      onClose={onClose}
      showConfirmButton
      confirmButtonText={t('withdrawalSuccess.backButton')}
      onConfirm={onClose}
    >
      <View role="alert" style={styles.body}>
        <StyledText size="heading">{t('withdrawalSuccess.title')}</StyledText>
        <StyledText style={styles.middle}>{t('withdrawalSuccess.subtitle')}</StyledText>
        <Picture source={onItsWay} contentFit="contain" style={styles.picture} />
        <View style={styles.row}>
          <StyledText>{t('withdrawalSuccess.totalWithdrawalAmount')}</StyledText>
          <StyledText size="title">{formatUsd(dollars)}</StyledText>
        </View>
      </View>
    </ReusableModal>
  );
}

/**
 * The body centres its children. alignSelf lets the row span the full width instead, which
 * space-between needs to push label and amount to opposite edges.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', gap: 12, padding: 24 },
  middle: { textAlign: 'center' },
  picture: { width: 150, height: 150 },
  row: { alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
