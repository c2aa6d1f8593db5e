/*
 * Creates, changes or deletes one payout account. The outer component resolves the route id,
 * handles sign-in and loading, and mounts Editor once it has a user and either a new form or a
 * loaded account. Editor turns the account into form values, and saving turns them back into a
 * record. Requests run through workOn for the loading layer and the error message, and inside it
 * through withStepUp, which supplies the proof for the second factor. Input for a new account is
 * kept as a draft until it has been saved.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EditInput } from '@/components/kit/form/EditInput';
import { Field } from '@/components/kit/form/Field';
import { Form } from '@/components/kit/form/Form';
import { OptionButton } from '@/components/kit/form/OptionButton';
import { useFormFields } from '@/components/kit/form/useFormFields';
import { GlyphIcon } from '@/components/kit/Glyph';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Picture } from '@/components/kit/Picture';
import { PillButton } from '@/components/kit/PillButton';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { StyledText } from '@/components/kit/StyledText';
import { useStepUp } from '@/components/kit/stepUp/useStepUp';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { useEditorExit } from '@/components/kit/writing/useEditorExit';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { isEquivalent } from '@/helpers/flow/equivalence';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { createRecordOnce } from '@/helpers/net/retries';
import { useAppSelector } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import { payoutAccountDraft } from '@/services/wallet/payoutAccountDraft';
import type { PayoutAccount } from '@/types/payout';
import { PayoutPage } from '../PayoutPage';
import { getPayoutAccountType, PAYOUT_ACCOUNT_PICTURES } from './PayoutAccountRow';
import {
  createFormFromPayoutAccount,
  createPayoutAccountFromForm,
  PAYOUT_ACCOUNT_CHECKS,
  type PayoutAccountForm,
} from './payoutAccountForm';

const LIST = '/creation/payout-account';

export function EditPayoutAccount() {
  const { t } = useTranslation();
  // A missing id counts as new, so opening the route without a parameter gives an empty form.
  const { _accountId: id = 'new' } = useRouteParams<{ _accountId?: string }>();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  const isSettled = useAppSelector(({ auth }) => auth.signInSettled);
  const isNew = id === 'new';
  // Nothing is requested for a new account or before the user is known. The user id is part of the
  // key, so a record loaded for one user is not taken for another's.
  const { value, error, reload } = useServerRecord({
    key: `${userId} ${id}`,
    enabled: userId !== undefined && !isNew,
    load: async signal => (await api.get(`payout-account/${id}`, { signal })).data,
  });
  if (!userId && isSettled) return <SignInPrompt text={t('creation.loginToView')} />;
  // The condition is what makes value! hold: past it, an existing account has loaded. The key
  // remounts Editor for another user or account, which its one-time initial states rely on.
  if (userId && (isNew || value)) {
    return <Editor key={`${userId} ${id}`} userId={userId} account={isNew ? null : value!} />;
  }
  return (
    <BodyContainer>
      <View style={styles.middle}>
        {error ? (
          <LoadErrorMessage error={error} retry={() => void reload()} />
        ) : (
          <StyledText role="status">{t('editPayoutAccount.loadingAccountDetails')}</StyledText>
        )}
      </View>
    </BodyContainer>
  );
}

/** If the user closes the dialog for the second factor, the request is cancelled without an error message. */
const workOn = (work: () => Promise<unknown>, otherwise: string) =>
  runWithLoadingLayer(
    () =>
      work().catch(error => {
        // Swallowing the cancellation lets the work resolve, so the loading layer ends without an
        // error. The message and the exit are still skipped, because the rejection left the work
        // before reaching them.
        if (!asApiError(error).cancelled) throw error;
      }),
    { otherwise },
  );

interface EditorProps {
  userId: string;
  /** Null for a new account. */
  account: PayoutAccount | null;
}

function Editor({ userId, account }: EditorProps) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  // A record without a type starts as crypto, and so does a new account, for which an empty object
  // is passed.
  const [kind, setKind] = useState(getPayoutAccountType(account ?? {}));
  // Created once, so that later renders compare with the same object. isDirty needs its content,
  // the draft effect below its identity.
  const [start] = useState(() => createFormFromPayoutAccount(account ?? {}));
  const form = useFormFields<PayoutAccountForm>(start);
  // Only an existing account can be dirty. Input for a new one goes to the draft store, so leaving
  // loses nothing and discard has nothing to do.
  const isDirty = account !== null && !isEquivalent(form.values, start);
  const { finish } = useEditorExit({ draft: { isDirty, discard() {} }, home: LIST });
  // Restores a draft only for a new account, so stored input cannot overwrite the values of a
  // loaded one.
  useEffect(() => {
    if (!account) void payoutAccountDraft.get(userId).then(typed => typed && form.set(typed));
  }, []);
  // Runs on mount as well. While form.values is still the start object nothing is written, which
  // keeps the empty form from replacing a stored draft before get has returned it.
  useEffect(() => {
    if (!account && form.values !== start) payoutAccountDraft.keep(userId, form.values);
  }, [form.values]);
  const { withStepUp, stepUpModal } = useStepUp();
  const isWise = kind === 'wise';

  // Only the checks of the chosen kind apply, and a failed one ends the save here, before any
  // dialog or request.
  async function save() {
    if (!form.passes(form.values, PAYOUT_ACCOUNT_CHECKS[kind])) return;
    const wanted = createPayoutAccountFromForm(form.values, kind);
    // Gives createRecordOnce a key made from the account's content, the post itself, and a lookup
    // for a matching account in the list. The proof is not in the key, so another try with a new
    // token has the same key, while a changed field in wanted gives a different one.
    const add = (proof: object) => {
      // Drops _id before the comparison, so a listed account matches wanted by its content.
      // findLast takes the last of several matches.
      const isIt = ({ _id: _, ...known }: PayoutAccount) => isEquivalent(known, wanted);
      return createRecordOnce(
        `payout account ${JSON.stringify(wanted)}`,
        async () => (await api.post('payout-account', { ...wanted, ...proof })).data,
        async () => (await api.get('payout-account')).data?.data?.findLast(isIt),
      );
    };
    // _id comes last so that neither wanted nor the proof can replace it.
    const change = async (proof: object) =>
      (await api.put('payout-account', { ...wanted, ...proof, _id: account?._id })).data;
    const send = account ? change : add;
    await workOn(
      async () => {
        // A falsy result stops here: the editor stays open and the draft is kept. add and change
        // therefore have to pass the response data on.
        if (!(await withStepUp((stepUpToken, fields) => send({ stepUpToken, ...fields })))) return;
        // The draft is dropped before leaving; left in place, it would fill the next new form with
        // details that are already saved.
        if (!account) payoutAccountDraft.forget();
        showMessage(account ? t('editPayoutAccount.success.updateAccount') : t('editPayoutAccount.success.addAccount'));
        finish();
      },
      account ? t('editPayoutAccount.errors.updateAccount') : t('editPayoutAccount.errors.saveAccount'),
    );
  }

  async function remove() {
    const isSure = await askConfirmation({
      message: t('editPayoutAccount.deleteConfirmation'),
      confirmText: t('common.confirm'),
      cancelText: t('common.cancel'),
    });
    if (!isSure || !account) return;
    // Unlike in save, the result is not tested, because the handled 404 resolves to undefined and
    // still counts as deleted. Other failures skip the message and the exit.
    await workOn(async () => {
      // The token travels in the body and, if there is one, in a header as well.
      await withStepUp((stepUpToken, fields) =>
        api
          .delete(`payout-account/${account._id}`, {
            data: { stepUpToken, ...fields },
            headers: stepUpToken ? { 'x-step-up-token': stepUpToken } : undefined,
          })
          .catch(error => {
            // The account is already deleted: an earlier response was lost, or another tab was faster.
            if (asApiError(error).status !== 404) throw error;
          }),
      );
      showMessage(t('editPayoutAccount.success.deleteAccount'));
      finish();
    }, t('editPayoutAccount.errors.deleteAccount'));
  }

  const warning = isWise
    ? t('editPayoutAccount.infoMessage.wiseWarning')
    : t('editPayoutAccount.infoMessage.xrpWarning');
  // Used for both side and foot, of which PayoutPage shows one. Delete appears only for a stored
  // account.
  const buttons = (
    <View style={styles.buttons}>
      {account && (
        <PillButton
          quiet
          label={t('editPayoutAccount.buttons.deleteAccount')}
          icon={<GlyphIcon glyph={['ion', 'trash-outline']} size={18} color={palette.red[275]} />}
          labelStyle={styles.delete}
          onPress={() => void remove()}
        />
      )}
      <PillButton
        label={account ? t('editPayoutAccount.buttons.updateAccount') : t('editPayoutAccount.buttons.saveAccount')}
        icon={<GlyphIcon glyph={['ion', 'save-outline']} size={18} color={palette.white} />}
        onPress={() => void save()}
      />
    </View>
  );
  // stepUpModal sits among the children because both layouts render those, unlike side and foot.
  // The warning is placed twice for the same reason: narrow windows do not show side, so they get
  // it below the form.
  return (
    <PayoutPage
      side={{
        title: isWise ? t('editPayoutAccount.info.aboutWise') : t('editPayoutAccount.info.aboutXrp'),
        content: (
          <>
            <View style={styles.facts}>
              <StyledText>{t('editPayoutAccount.info.processingTime')}</StyledText>
              <StyledText>{t('editPayoutAccount.info.minimumWithdrawal')}</StyledText>
              <StyledText>{t('editPayoutAccount.info.noPlatformFees')}</StyledText>
            </View>
            <Warning text={warning} />
            {buttons}
          </>
        ),
      }}
      foot={buttons}
    >
      <Form onSubmit={() => void save()} style={styles.form}>
        {account ? (
          <View style={styles.kind}>
            <StyledText size="small" style={styles.badge}>
              {isWise ? 'WISE' : 'XRP'}
            </StyledText>
            <StyledText size="label">
              {isWise
                ? t('editPayoutAccount.labels.wisePayoutAccount')
                : t('editPayoutAccount.labels.xrpPayoutAccount')}
            </StyledText>
          </View>
        ) : (
          <Field title={t('editPayoutAccount.labels.accountType')} required>
            <View role="radiogroup" aria-label={t('editPayoutAccount.labels.accountType')} style={styles.kinds}>
              {(['wise', 'crypto'] as const).map(one => {
                // Wise is listed but disabled, and a new form starts as crypto, so the Wise fields
                // below appear only for an existing Wise account.
                const isOff = one === 'wise';
                const soon = isOff ? [t('selectAccount.info.comingSoon')] : [];
                // Joined with a comma for the label and with a line break for the visible text, so
                // the extra note gets its own line.
                const name = [t(`editPayoutAccount.accountTypes.${one}`), ...soon];
                return (
                  <OptionButton
                    key={one}
                    label={name.join(', ')}
                    text={name.join('\n')}
                    isChosen={one === kind}
                    accessibilityRole="radio"
                    accessibilityState={{ checked: one === kind }}
                    disabled={isOff}
                    onPress={() => {
                      setKind(one);
                      form.set({ email: '' });
                    }}
                    style={styles.option}
                  >
                    <Picture source={PAYOUT_ACCOUNT_PICTURES[one]} style={styles.picture} />
                  </OptionButton>
                );
              })}
            </View>
          </Field>
        )}
        {isWise ? (
          <EditInput
            title={t('editPayoutAccount.labels.wiseEmail')}
            required
            {...form.field('email')}
            inputProps={{
              placeholder: t('editPayoutAccount.placeholders.wiseEmail'),
              keyboardType: 'email-address',
              autoCapitalize: 'none',
              autoCorrect: false,
            }}
            foot={
              <StyledText size="note" style={styles.hint}>
                {t('editPayoutAccount.hints.wiseEmail')}
              </StyledText>
            }
          />
        ) : (
          <>
            <EditInput
              title={t('editPayoutAccount.labels.walletAddress')}
              required
              {...form.field('address')}
              inputProps={{
                placeholder: t('editPayoutAccount.placeholders.walletAddress'),
                autoCapitalize: 'none',
                autoCorrect: false,
                spellCheck: false,
              }}
            />
            <EditInput
              title={t('editPayoutAccount.labels.destinationTag')}
              {...form.field('destinationTag')}
              inputProps={{ placeholder: t('editPayoutAccount.placeholders.destinationTag'), keyboardType: 'numeric' }}
              foot={
                <StyledText size="note" style={styles.hint}>
                  {t('editPayoutAccount.hints.destinationTagOptional')}
                </StyledText>
              }
            />
          </>
        )}
        <EditInput
          title={t('editPayoutAccount.labels.accountName')}
          required
          {...form.field('accountName')}
          inputProps={{ placeholder: t('editPayoutAccount.placeholders.accountName'), maxLength: 100 }}
        />
      </Form>
      {!isWideLayout && <Warning text={warning} />}
      {stepUpModal}
    </PayoutPage>
  );
}

const Warning = ({ text }: { text: string }) => (
  <View style={styles.warning}>
    <GlyphIcon glyph={['ion', 'warning-outline']} size={20} color={palette.orange[375]} />
    <StyledText size="note" style={styles.warningText}>
      {text}
    </StyledText>
  </View>
);

/**
 * The badge is a text element, and on iOS its rounded corners clip the background only with
 * overflow hidden.
 */
const styles = StyleSheet.create({
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  buttons: { gap: 10 },
  delete: { color: palette.red[275] },
  facts: { gap: 8 },
  form: { gap: 20 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  badge: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: palette.blue[375],
    color: palette.white,
  },
  kinds: { flexDirection: 'row', gap: 10 },
  option: { flex: 1 },
  picture: { width: 28, height: 28, borderRadius: 99 },
  hint: { flex: 1 },
  warning: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderRadius: 12,
    backgroundColor: palette.goldAmberAlpha[8],
  },
  warningText: { flex: 1, color: palette.orange[375] },
});
