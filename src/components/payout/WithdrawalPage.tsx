/*
 * Lets a signed-in user withdraw earnings to the payout account named in the route. The typed text
 * is the source of the amount: dollars, the error message and the checkbox state are derived from
 * it on each render. A submit runs in a fixed order: confirm asks for consent, the step-up dialog
 * yields a token, and send passes amount, account and token to withdrawEarnings. A successful send
 * fills sent, which opens the success dialog, and closing that leads back to the creation screen.
 */
import { type Href, router } from 'expo-router';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { GlyphIcon } from '@/components/kit/Glyph';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { StepUpMfaModal } from '@/components/kit/stepUp/StepUpMfaModal';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { MIN_WITHDRAWAL } from '@/constants/money';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import { formatUsd } from '@/helpers/text/format';
import { cleanTypedAmount, parseDollars } from '@/helpers/wallet/typedMoney';
import { selectAvailableEarnings } from '@/redux/authSlice';
import { useAppSelector } from '@/redux/store';
import { askConfirmation } from '@/services/dialogs';
import { showRequestError } from '@/services/requestErrors';
import { reportInterruptedWithdrawal, withdrawEarnings } from '@/services/wallet/earnings';
import { PayoutAccountDetail } from './accounts/PayoutAccountDetail';
import { getPayoutAccountName, PayoutAccountRow } from './accounts/PayoutAccountRow';
import { DollarField } from './DollarField';
import { PayoutPage } from './PayoutPage';
import { truncateToCents } from './truncateToCents';
import { WithdrawalSuccessModal } from './WithdrawalSuccessModal';

/**
 * Counts the separator too: 1234567.89 has 10 characters and fits, 12345678.90 has 11 and is
 * ignored.
 */
const MAX_LENGTH = 10;

export function WithdrawalPage() {
  const { t } = useTranslation();
  const { _payoutAccountId: accountId = '' } = useRouteParams<{ _payoutAccountId?: string }>();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  // Until sign-in has settled, a missing user is not treated as signed out: the form appears with
  // its account load switched off, and no prompt flashes up.
  if (!userId && isSettled) return <SignInPrompt text={t('creation.loginToView')} />;
  // The key remounts the form for another user or account, so a typed amount or an open step-up
  // dialog cannot carry over.
  return <Withdrawal key={`${userId} ${accountId}`} userId={userId} accountId={accountId} />;
}

function Withdrawal({ userId, accountId }: { userId: string | undefined; accountId: string }) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  const available = useAppSelector(selectAvailableEarnings);
  const {
    value: account,
    error,
    reload,
  } = useServerRecord({
    key: accountId,
    enabled: userId !== undefined,
    load: async signal => (await api.get(`payout-account/${accountId}`, { signal })).data,
  });
  const [text, setText] = useState('');
  const [isAll, setAll] = useState(false);
  const [asksProof, setAsksProof] = useState(false);
  const [isSending, setSending] = useState(false);
  // Kept apart from text, which is emptied after success, so the dialog can still show the amount.
  const [sent, setSent] = useState<number | null>(null);
  useEffect(() => {
    if (userId) void reportInterruptedWithdrawal();
  }, [userId]);

  const dollars = parseDollars(text);
  const isAllowed = dollars >= MIN_WITHDRAWAL && dollars <= available;
  // An amount of 0 skips the minimum message. The minimum is tested before the balance: with a
  // minimum of 10 and a balance of 8, typing 9 gives the minimum message and 12 the balance
  // message.
  const problem =
    dollars > 0 && dollars < MIN_WITHDRAWAL
      ? t('withdrawal.errors.minimumAmount', { amount: MIN_WITHDRAWAL })
      : dollars > available
        ? t('withdrawal.errors.exceedsBalance')
        : null;
  // toFixed(2) rounds, so a balance of 12.349 would be filled in as 12.35 and exceed itself; the
  // cut to cents has to come first.
  const all = truncateToCents(available);
  // The balance may have changed since the user selected the whole amount.
  const isEverything = isAll && dollars === all;

  // Rejected input leaves text as it was. After cleaning, "12," and ".5" pass, so an amount can be
  // typed step by step, while "12.345" does not. An accepted edit also ends the selection of the
  // whole amount.
  function type(typed: string) {
    const next = cleanTypedAmount(typed);
    // Ignores input that is not an amount with at most two decimals.
    if (next.length > MAX_LENGTH || !/^\d*([.,]\d{0,2})?$/.test(next)) return;
    setText(next);
    setAll(false);
  }
  // Works from isEverything and not from isAll: with 25.50 selected and the balance now 20.00, the
  // box is unchecked and a press fills in 20.00 instead of emptying the field.
  function toggleAll() {
    setText(isEverything ? '' : all.toFixed(2));
    setAll(!isEverything);
  }
  // Sends nothing itself: it only opens the step-up dialog, whose onVerified calls send. Until the
  // account has loaded, the question uses the default account name.
  async function confirm() {
    if (!isAllowed) return;
    const accountName = account ? getPayoutAccountName(account, t) : t('withdrawal.accountName.default');
    const isSure = await askConfirmation({
      message: t('withdrawal.confirmMessage', { amount: formatUsd(dollars), accountName }),
      confirmText: t('common.confirm'),
      cancelText: t('common.cancel'),
    });
    if (isSure) setAsksProof(true);
  }
  async function send(stepUpToken: string) {
    setAsksProof(false);
    setSending(true);
    try {
      // A falsy result is neither success nor error here: the typed amount stays and no dialog
      // opens.
      if (await withdrawEarnings({ dollars, _payoutAccountId: accountId, stepUpToken })) {
        setSent(dollars);
        setText('');
        setAll(false);
      }
    } catch (reason) {
      showRequestError(reason, { otherwise: t('withdrawal.errors.withdrawalFailed') });
    }
    // Reached after success and failure alike, because catch shows the error instead of passing it
    // on.
    setSending(false);
  }

  // A load error replaces the page only if there is no account to show; otherwise the form and the
  // typed amount stay.
  if (error && !account) {
    return (
      <PayoutPage side={null}>
        <LoadErrorMessage error={error} retry={() => void reload()} />
      </PayoutPage>
    );
  }
  // One element serves both places, since PayoutPage shows either side or foot. In the foot it
  // shares a row with the total and needs flex to take the remaining width.
  const submit = (
    <PillButton
      label={isSending ? t('withdrawal.buttons.processing') : t('withdrawal.buttons.submit')}
      disabled={!isAllowed}
      busy={isSending}
      onPress={() => void confirm()}
      style={!isWideLayout && styles.submit}
    />
  );
  const line = account ? (
    <PayoutAccountRow account={account} />
  ) : (
    <Skeleton width="70%" height={44} borderRadius={99} />
  );
  // The side card shows the typed amount as it is, while the foot shows 0 unless the amount is
  // allowed: with a balance of 20, typing 50 gives 50 in the card but 0 in the foot.
  return (
    <PayoutPage
      side={{
        title: t('withdrawal.summary.title'),
        content: (
          <>
            <PayoutAccountDetail name={t('withdrawal.summary.amount')}>
              <Text style={styles.total}>{formatUsd(dollars)}</Text>
            </PayoutAccountDetail>
            <PayoutAccountDetail name={t('withdrawal.summary.toAccount')}>{line}</PayoutAccountDetail>
            <PayoutAccountDetail
              name={t('withdrawal.summary.processingTime')}
              value={t('withdrawal.summary.processingTimeValue')}
            />
            {submit}
          </>
        ),
      }}
      foot={
        <View style={styles.foot}>
          <View style={styles.sum}>
            <StyledText size="note">{t('withdrawal.footer.totalWithdrawalAmount')}</StyledText>
            <Text style={styles.total}>{formatUsd(isAllowed ? dollars : 0)}</Text>
          </View>
          {submit}
        </View>
      }
    >
      {!isWideLayout && <View style={styles.card}>{line}</View>}
      <StyledText size="title" accessibilityRole="header">
        {t('withdrawal.sectionTitle.withdrawalAmount')}
      </StyledText>
      <DollarField
        label={t('withdrawal.sectionTitle.withdrawalAmount')}
        hint={t('withdrawal.input.placeholder')}
        placeholder={t('withdrawal.input.placeholder')}
        value={text}
        onChangeText={type}
        problem={problem}
        disabled={isSending}
      />
      <PressableElement
        label={`${t('withdrawal.labels.withdrawableAmount')}: ${formatUsd(all)}`}
        accessibilityHint={t('withdrawal.hints.useFullAmount')}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isEverything }}
        disabled={isSending}
        onPress={toggleAll}
        style={styles.all}
      >
        <GlyphIcon glyph={['ion', isEverything ? 'checkbox' : 'square-outline']} size={22} color={palette.blue[100]} />
        <StyledText size="label" style={styles.grow}>
          {t('withdrawal.labels.withdrawableAmount')}
        </StyledText>
        <StyledText size="label">{formatUsd(all)}</StyledText>
      </PressableElement>
      <View style={styles.info}>
        <GlyphIcon glyph={['ion', 'information-circle-outline']} size={18} color={palette.blue[100]} />
        <StyledText size="note" style={styles.grow}>
          {t('withdrawal.info.minimumWithdrawal')}
        </StyledText>
      </View>
      <StepUpMfaModal visible={asksProof} onClose={() => setAsksProof(false)} onVerified={token => void send(token)} />
      <WithdrawalSuccessModal dollars={sent} onClose={() => router.dismissTo('/creation' as Href)} />
    </PayoutPage>
  );
}

/**
 * Tabular figures are equally wide, so the total does not jitter while the user types.
 */
const styles = StyleSheet.create({
  card: { padding: 14, borderRadius: 16, backgroundColor: palette.whiteAlpha[6] },
  total: { ...TEXT_SIZES[24], color: palette.white, fontFamily: 'Poppins-Bold', fontVariant: ['tabular-nums'] },
  all: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 10 },
  info: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  sum: { flexShrink: 0 },
  submit: { flex: 1 },
});
