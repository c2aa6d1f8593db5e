/*
 * Shows the user's payout accounts in one of two modes, set by the mode route parameter: in
 * managing mode a press on a card opens that account, in withdrawal mode it picks the account to
 * pay out to. The page loads the accounts and, for a withdrawal, the account last paid and the
 * second-factor status. The selection is worked out on each render from that data and the user's
 * press, then drives the card highlight, the side summary and the proceed button. Proceeding
 * checks the second factor before it navigates. Coming back to the screen reloads the data.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type Href, router, Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Skeleton } from '@/components/kit/Skeleton';
import { StyledText } from '@/components/kit/StyledText';
import { TextLink } from '@/components/kit/TextLink';
import { useOnReturnToScreen } from '@/components/kit/useOnReturnToScreen';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { passkeysSupported } from '@/helpers/identity/passkey';
import { api } from '@/helpers/net/api';
import { formatUsd } from '@/helpers/text/format';
import { selectAvailableEarnings } from '@/redux/authSlice';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import type { PayoutAccount } from '@/types/payout';
import type { TwoFactorStatus } from '@/types/twoFactor';
import { PayoutPage } from '../PayoutPage';
import { truncateToCents } from '../truncateToCents';
import { PayoutAccountDetail } from './PayoutAccountDetail';
import { getPayoutAccountType, PAYOUT_ACCOUNT_PICTURES, PayoutAccountRow } from './PayoutAccountRow';

/** Other kinds of accounts can't receive payouts at the moment. */
const isUsable = (account: PayoutAccount) => getPayoutAccountType(account) === 'crypto';

/**
 * The id 'new' goes through the same route as an existing id, so the add card opens
 * /payoutAccount/new. The cast is needed because the path is built at runtime.
 */
const openAccount = (id: string) => router.push(`/payoutAccount/${id}` as Href);

/**
 * Resolves to whether the user can pass a second-factor request on this device. It rejects when
 * the request fails, so each caller has to deal with that itself.
 */
const hasUsableSecondFactor = async (signal?: AbortSignal) => {
  const { data } = await api.get<TwoFactorStatus>('auth/mfa/status', { signal });
  // Passkeys count only where the device supports them. A user with one passkey and no other
  // enrolment gets true on a supporting device and false elsewhere.
  return data.enrolled || (data.passkeys.length > 0 && passkeysSupported());
};

export function SelectAccountPage() {
  const { t } = useTranslation();
  // Any value other than 'withdrawal', including a missing parameter, means managing mode.
  const isWithdrawal = useRouteParams<{ mode?: string }>().mode === 'withdrawal';
  const { isWideLayout } = useLayoutContext();
  const user = useAppSelector(({ auth }) => auth.user);
  const earnings = useAppSelector(selectAvailableEarnings);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  // The key holds the user and the mode because the result depends on both: recentId is only
  // fetched for a withdrawal.
  const { value, error, reload } = useServerRecord({
    key: `${user?._id} ${isWithdrawal}`,
    enabled: user !== null,
    async load(signal) {
      // The two requests run in parallel. A failure of the recent-payout request is turned into
      // null, so it costs only the badge and the preselection, whereas a failure of the account
      // request fails the whole load.
      const [{ data }, recent] = await Promise.all([
        api.get('payout-account', { signal }),
        isWithdrawal ? api.get('payout/recent', { signal }).catch(() => null) : null,
      ]);
      // The two bodies are nested differently: the account list sits in a data field inside the
      // response body, while the recent account's id sits directly on the body. A missing list
      // becomes an empty one, which counts as loaded.
      return { accounts: data?.data ?? [], recentId: recent?.data?._payoutAccountId };
    },
  });
  // Fetched ahead of time so that pressing the proceed button can usually go on without waiting
  // for a request. Managing mode has no use for it and leaves it disabled.
  const factor = useServerRecord({
    key: user?._id ?? '',
    enabled: user !== null && isWithdrawal,
    load: hasUsableSecondFactor,
  });
  // Accounts can be added or edited, and a second factor enrolled, on the screens opened from
  // here, so both records are refreshed on return.
  useOnReturnToScreen(() => {
    void reload();
    if (isWithdrawal) void factor.reload();
  });
  // Holds only the id the user pressed, not the account, so a reloaded list is matched afresh and
  // an id that has vanished simply stops matching.
  const [chosenId, choose] = useState<string>();
  const [isChecking, setChecking] = useState(false);
  // This return has to stay below the hooks, which must run in the same order on each render.
  // Until sign-in has settled, a missing user doesn't bring up the prompt, which avoids flashing
  // it at someone whose session is still being restored.
  if (!user && isSettled) return <SignInPrompt text={t('creation.loginToView')} />;

  const { accounts = [], recentId } = value ?? {};
  const usable = accounts.filter(isUsable);
  // The order of preference is the pressed account, then the one last paid, then the first usable
  // one. With a Wise account A and crypto accounts B and C, and nothing pressed, a recentId of C
  // selects C, but a recentId of A selects B, because A is not in the usable list. With no usable
  // account the result is undefined.
  const selected = isWithdrawal
    ? (usable.find(({ _id }) => _id === chosenId) ?? usable.find(({ _id }) => _id === recentId) ?? usable[0])
    : undefined;

  // Continues to the withdrawal form of the selected account, or sends the user to the settings
  // with a warning when no usable second factor exists.
  async function proceed() {
    if (!selected) return;
    // Keeps the button busy while a fresh check may be running. The catch below absorbs a failed
    // request, so the reset after it is reached in that case too.
    setChecking(true);
    // If the check failed, the user may continue, because the second factor is requested anyway.
    const isReady =
      factor.value !== undefined && !factor.error ? factor.value : await hasUsableSecondFactor().catch(() => true);
    setChecking(false);
    if (isReady) return router.push(`/creation/withdrawal/${selected._id}` as Href);
    showMessage(t('twoFactor.enrolRequiredBody'), 'warning');
    router.push('/account/setting');
  }
  // An empty list alone can't tell "loaded, none saved" from "not loaded yet", since accounts
  // defaults to [] in both cases. This flag separates them for the button label, the skeleton and
  // the error message.
  const isKnown = value !== undefined;
  // In managing mode this is false, which React renders as nothing. In a withdrawal the same
  // element is passed both to the side panel and to the foot of the page.
  const proceedButton = isWithdrawal && (
    <PillButton
      label={
        isKnown && !selected
          ? t('selectAccount.buttons.addPaymentAccountFirst')
          : t('selectAccount.buttons.proceedToWithdrawal')
      }
      disabled={!selected}
      busy={isChecking}
      onPress={() => void proceed()}
    />
  );
  const title = isWithdrawal ? t('selectAccount.pageTitle.selectAccount') : t('selectAccount.pageTitle.payoutAccounts');
  const addTitle = isWithdrawal
    ? t('selectAccount.newAccount.addNewAccount')
    : t('selectAccount.newAccount.newPayoutAccount');
  const addNote = isWithdrawal
    ? t('selectAccount.newAccount.addAnotherWallet')
    : t('selectAccount.newAccount.addNewWallet');
  // Built once and placed by layout: above the list on narrow screens, below it on wide ones.
  const add = (
    <PressableElement onPress={() => openAccount('new')} style={[styles.card, styles.add]}>
      <View style={styles.words}>
        <StyledText size="label">{addTitle}</StyledText>
        <StyledText size="note">{addNote}</StyledText>
      </View>
      <View style={styles.plus}>
        <Ionicons aria-hidden name="add" size={22} color={palette.white} />
      </View>
    </PressableElement>
  );
  // A load error replaces the list only while there is nothing to show; once accounts are known, a
  // failed reload leaves them on screen. Comparing account === selected by reference works because
  // both come from the same loaded array.
  return (
    <PayoutPage
      side={
        isWithdrawal
          ? {
              title: t('selectAccount.summary.title'),
              content: (
                <>
                  <PayoutAccountDetail
                    name={t('selectAccount.summary.available')}
                    value={formatUsd(truncateToCents(earnings))}
                  />
                  <PayoutAccountDetail name={t('selectAccount.summary.selectedAccount')}>
                    {selected ? (
                      <PayoutAccountRow account={selected} withTag={false} />
                    ) : (
                      <StyledText>{t('selectAccount.summary.noneSelected')}</StyledText>
                    )}
                  </PayoutAccountDetail>
                  <PayoutAccountDetail
                    name={t('selectAccount.summary.processingTime')}
                    value={t('selectAccount.summary.processingTimeValue')}
                  />
                  {proceedButton}
                  <TextLink
                    label={`${t('selectAccount.summary.viewHistory')} →`}
                    onPress={() => router.push('/creation/withdrawal-history')}
                  />
                </>
              ),
            }
          : { title: t('selectAccount.info.title'), content: <AboutAccounts /> }
      }
      foot={proceedButton}
    >
      <Stack.Screen options={{ title }} />
      {error && !isKnown ? (
        <LoadErrorMessage error={error} retry={() => void reload()} />
      ) : (
        <>
          {!isWideLayout && add}
          <StyledText size="title" accessibilityRole="header">
            {isWithdrawal
              ? t('selectAccount.sectionTitle.yourAccounts')
              : t('selectAccount.sectionTitle.savedWalletAccounts')}
          </StyledText>
          {isKnown ? (
            accounts.map(account => (
              <AccountCard
                key={account._id}
                account={account}
                isSelected={account === selected}
                isRecent={isWithdrawal && account._id === recentId}
                onPress={() => (isWithdrawal ? choose(account._id) : openAccount(account._id))}
              />
            ))
          ) : (
            <Waiting />
          )}
          {isWideLayout && add}
        </>
      )}
    </PayoutPage>
  );
}

interface CardProps {
  account: PayoutAccount;
  /**
   * False for each card in managing mode, where nothing is ever selected.
   */
  isSelected: boolean;
  /** The account received the last payout. */
  isRecent: boolean;
  /**
   * Runs for a press on the card body only; the pencil button has its own action, and an unusable
   * account's body is disabled.
   */
  onPress: () => void;
}

/**
 * The pencil button sits outside the disabled pressable, so an account that can't receive payouts
 * can still be opened and edited. Only the account row is dimmed, which keeps the "unavailable"
 * note at full opacity.
 */
function AccountCard({ account, isSelected, isRecent, onPress }: CardProps) {
  const { t } = useTranslation();
  const isOff = !isUsable(account);
  return (
    <View style={[styles.card, isSelected && styles.selected]}>
      <PressableElement
        accessibilityState={{ selected: isSelected, disabled: isOff }}
        disabled={isOff}
        onPress={onPress}
        style={styles.account}
      >
        <View style={isOff && styles.off}>
          <PayoutAccountRow account={account} />
        </View>
        {isOff && (
          <StyledText size="note" style={styles.unavailable}>
            {t('selectAccount.unavailable')}
          </StyledText>
        )}
      </PressableElement>
      <IconButton icon="pencil" size={18} label={t('common.edit')} onPress={() => openAccount(account._id)} />
      {isRecent && (
        <StyledText size="small" style={styles.badge}>
          {t('selectAccount.badge.recently')}
        </StyledText>
      )}
    </View>
  );
}

/**
 * Side panel of managing mode. Wise is dimmed and marked as coming soon, in line with isUsable;
 * both places need changing if another account type becomes payable.
 */
function AboutAccounts() {
  const { t } = useTranslation();
  return (
    <>
      <PayoutAccountDetail name={t('selectAccount.info.supportedMethods')}>
        <View style={styles.method}>
          <Picture source={PAYOUT_ACCOUNT_PICTURES.crypto} style={styles.sign} />
          <StyledText size="label">{t('editPayoutAccount.accountTypes.crypto')}</StyledText>
        </View>
        <View style={[styles.method, styles.coming]}>
          <Picture source={PAYOUT_ACCOUNT_PICTURES.wise} style={styles.sign} />
          <StyledText size="label">{`Wise (${t('selectAccount.info.comingSoon')})`}</StyledText>
        </View>
      </PayoutAccountDetail>
      <PayoutAccountDetail
        name={t('selectAccount.summary.processingTime')}
        value={t('selectAccount.summary.processingTimeValue')}
      />
      <PayoutAccountDetail name={t('selectAccount.info.platformFees')} value={t('selectAccount.info.noFees')} />
    </>
  );
}

/**
 * The placeholder rows reuse the card style, so they keep its minimum height and the page moves
 * little when the real cards arrive. The status role and label tell screen readers that loading is
 * under way.
 */
function Waiting() {
  const { t } = useTranslation();
  return (
    <View role="status" aria-label={t('loadingModal.loading')} style={styles.waiting}>
      {[1, 2, 3].map(row => (
        <View key={row} style={styles.card}>
          <Skeleton variant="circle" width={44} />
          <View style={styles.words}>
            <Skeleton width="60%" height={16} />
            <Skeleton width="40%" height={14} />
          </View>
          <Skeleton width={20} height={20} />
        </View>
      ))}
    </View>
  );
}

/**
 * The selected and add styles override only colours and the border style, never its width, so
 * selecting a card doesn't shift the layout. The badge is positioned absolutely with a negative
 * top, which makes it straddle the card's upper edge.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderRadius: 16,
    borderWidth: 1.5,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  selected: { borderColor: palette.gold[500], backgroundColor: palette.navy[750] },
  account: { flex: 1, gap: 6 },
  off: { opacity: 0.4 },
  unavailable: { color: palette.red[275] },
  badge: {
    position: 'absolute',
    top: -9,
    right: 14,
    overflow: 'hidden',
    paddingHorizontal: 8,
    borderRadius: 8,
    backgroundColor: palette.gold[500],
    color: palette.navy[950],
  },
  add: { borderStyle: 'dashed', borderColor: palette.blue[100] },
  plus: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 99,
    backgroundColor: palette.blue[375],
  },
  words: { flex: 1, gap: 4 },
  waiting: { gap: 16 },
  method: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  sign: { width: 28, height: 28, borderRadius: 99 },
  coming: { opacity: 0.5 },
});
