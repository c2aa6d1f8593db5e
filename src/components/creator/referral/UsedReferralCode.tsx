/*
 * Shows where the user stands with a referral: who referred them, a form for entering a code, or a
 * note that the time for it has passed. The status from the parent picks one of the three, and an
 * existing referrer is checked before the right to add one. A code that the server accepts is
 * reported through `onAdded`, and the profile is fetched again. No copy of the status is kept
 * here, so the form gives way to the referrer's details when the parent passes a new status.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Form } from '@/components/kit/form/Form';
import { FormField } from '@/components/kit/form/FormField';
import { useFormSubmission } from '@/components/kit/form/useFormSubmission';
import { PressableElement } from '@/components/kit/PressableElement';
import { StyledText } from '@/components/kit/StyledText';
import { SubmitButton } from '@/components/kit/SubmitButton';
import { HELP_DISCORD_URL } from '@/constants/links';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { showMessage } from '@/services/dialogs';
import { openLink } from '@/services/openLink';
import { refreshProfile } from '@/services/profile/profile';
import type { ReferralStatus } from '@/types/referral';
import { GradientPanel } from '../GradientPanel';

interface Props {
  status: ReferralStatus;
  /**
   * Runs after the server has accepted a code. Its result is discarded, so the profile refresh
   * doesn't wait for it.
   */
  onAdded: () => unknown;
}

export function UsedReferralCode({ status: { hasReferee, referee, canAddReferral }, onAdded }: Props) {
  const { t } = useTranslation();
  if (hasReferee) {
    // The flag can be set without any details. Drawing nothing keeps a user who already has a
    // referrer from falling through to the form or to the expiry note below.
    if (!referee) return null;
    // The translated names also serve as React keys, so the two must differ in every language.
    const facts = [
      [t('referral.referredByUsername'), referee.username],
      [t('referral.referredByCode'), referee.refereeCode],
    ];
    return (
      <GradientPanel>
        <View style={styles.line}>
          <Ionicons aria-hidden name="checkmark-circle" size={22} color={palette.green[475]} />
          <StyledText size="title" accessibilityRole="header">
            {t('referral.referredBy')}
          </StyledText>
        </View>
        {facts.map(([name, value]) => (
          <View key={name} style={styles.line}>
            <StyledText style={styles.name}>{name}</StyledText>
            <StyledText size="label">{value}</StyledText>
          </View>
        ))}
      </GradientPanel>
    );
  }
  if (canAddReferral) return <CodeEntry onAdded={onAdded} />;
  return (
    <View style={styles.expired}>
      <Ionicons aria-hidden name="time-outline" size={20} color={palette.gold[500]} />
      <StyledText style={styles.late}>{t('referral.expired24Hours')}</StyledText>
    </View>
  );
}

/**
 * As a component of its own, it holds the typed code and the sending state just while the form is
 * on screen.
 */
function CodeEntry({ onAdded }: Pick<Props, 'onAdded'>) {
  const { t } = useTranslation();
  const [code, setCode] = useState('');
  const { isSending, send } = useFormSubmission(undefined, t('referral.messages.failedToAddReferralCode'));
  function submit() {
    // `autoCapitalize` merely advises the keyboard, so the case is settled here: " ab12 " is sent
    // as "AB12". Spaces alone become empty and end in an error message without a request.
    const referralCode = code.trim().toUpperCase();
    if (!referralCode) return showMessage(t('referral.messages.pleaseEnterReferralCode'), 'error');
    // When the request throws, the steps after it are skipped, so the typed code stays in the
    // field for another try. The field is cleared after success alone.
    void send(async () => {
      const { message } = await api.post('users/referral', { referralCode });
      showMessage(message || t('referral.messages.referralCodeAddedSuccessfully'));
      setCode('');
      void onAdded();
      // The reward has been credited, so the displayed balance has to be updated.
      void refreshProfile(api);
    });
  }
  return (
    <GradientPanel title={t('referral.haveReferralCode')}>
      <StyledText>{t('referral.enterReferralCodeDesc')}</StyledText>
      <Form onSubmit={submit} style={styles.form}>
        <FormField
          label={t('referral.enterReferralCode')}
          value={code}
          onChangeText={setCode}
          autoCapitalize="characters"
          autoCorrect={false}
          maxLength={20}
        />
        <SubmitButton label={t('referral.useThisCode')} busy={isSending} />
      </Form>
      <PressableElement
        accessibilityRole="link"
        onPress={() => openLink(HELP_DISCORD_URL)}
        style={[styles.line, styles.link]}
      >
        <Ionicons aria-hidden name="logo-discord" size={20} color={palette.blue[100]} />
        <StyledText style={styles.ask}>{t('referral.lookingForCode')}</StyledText>
        <Ionicons aria-hidden name="arrow-forward" size={18} color={palette.blue[100]} />
      </PressableElement>
    </GradientPanel>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { width: 70 },
  link: { minHeight: 44 },
  ask: { flex: 1, color: palette.blue[100] },
  expired: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: palette.goldAlpha[50],
    backgroundColor: palette.whiteAlpha[6],
  },
  late: { flex: 1, color: palette.gold[500] },
});
