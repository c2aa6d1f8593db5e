/*
 * Renders a payout account as a picture with its name and destination, and exports the pieces so
 * that other screens word an account the same way. The picture lookup and the destination text
 * both take the kind from getPayoutAccountType, so an account without a type is treated as crypto
 * in both.
 */
import wise from '@assets/wise.png';
import xrp from '@assets/xrp.jpg';
import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/kit/Picture';
import { StyledText } from '@/components/kit/StyledText';
import type { PayoutAccount } from '@/types/payout';

/**
 * The keys are the accountType values, so a new type needs an entry here.
 */
export const PAYOUT_ACCOUNT_PICTURES = { crypto: xrp, wise };

export const getPayoutAccountType = ({ accountType = 'crypto' }: Pick<PayoutAccount, 'accountType'>) => accountType;

/**
 * A crypto account with tag 42 and address rABC gives "XRP (label: 42) - rABC", with the
 * translated label; withTag: false gives "XRP - rABC". The empty defaults keep an undefined crypto
 * or wise part from throwing.
 */
export function formatPayoutDestination(account: PayoutAccount, t: TFunction, { withTag = true } = {}) {
  const { crypto: { cryptoType, address, destinationTag } = {}, wise: { email = '' } = {} } = account;
  if (getPayoutAccountType(account) === 'wise') return `${t('editPayoutAccount.accountTypes.wise')} - ${email}`;
  const tag = withTag && destinationTag ? ` (${t('payoutDetail.destinationTag')}: ${destinationTag})` : '';
  return `${cryptoType || 'XRP'}${tag} - ${address ?? ''}`;
}

/**
 * An empty name gets the default too, not just a missing one.
 */
export const getPayoutAccountName = ({ accountName }: PayoutAccount, t: TFunction) =>
  accountName || t('withdrawal.accountName.default');

/**
 * withTag left out is passed on as undefined, which triggers the default of true in
 * formatPayoutDestination, so the tag is shown.
 */
export function PayoutAccountRow({ account, withTag }: { account: PayoutAccount; withTag?: boolean }) {
  const { t } = useTranslation();
  return (
    <View style={styles.line}>
      <Picture
        source={PAYOUT_ACCOUNT_PICTURES[getPayoutAccountType(account)]}
        contentFit="cover"
        style={styles.picture}
      />
      <View style={styles.words}>
        <StyledText size="label" numberOfLines={1}>
          {getPayoutAccountName(account, t)}
        </StyledText>
        <StyledText size="note" numberOfLines={1}>
          {formatPayoutDestination(account, t, { withTag })}
        </StyledText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 44, height: 44, borderRadius: 99 },
  words: { flex: 1, gap: 2 },
});
