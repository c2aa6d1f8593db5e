/*
 * Shows the age check while the store demands it. A guest is first sent to create an account, and
 * anyone else chooses a method of verification straight away. The detour of a guest is tracked by
 * useSignUp, which calls requiredAgeCheck.show(false) before the account dialog opens, show(true)
 * once the account is there, and end(false) if the guest gives up. The methods themselves run in
 * useAgeVerification, whose state decides which buttons, links and messages appear.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { PillButton } from '@/components/kit/PillButton';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { SheetBody } from '@/components/kit/sheet/SheetBody';
import { LAYER_Z_INDEXES } from '@/constants/layers';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { showBindAccountModal } from '@/redux/appSlice';
import { useAppDispatch, useAppSelector } from '@/redux/store';
import { requiredAgeCheck } from '@/services/auth/requiredChecks';
import { useAgeVerification } from './useAgeVerification';

/** A request that needs the age check waits for its result. */
export function AgeVerificationModal() {
  const { t } = useTranslation();
  const isDemanded = useAppSelector(state => state.app.demands.ageCheck);
  // Without a user in the store this is false, so the methods are shown and not the sign-up
  // request.
  const isGuest = useAppSelector(state => state.auth.user?.isAnonymous ?? false);
  // Called here and not inside the modal's content, so that waiting for the account does not
  // depend on that content staying mounted.
  const signUp = useSignUp(isGuest);
  return (
    <ReusableModal
      visible={isDemanded}
      autoHeight
      zIndex={LAYER_Z_INDEXES.gate}
      maxWidth={480}
      title={t('ageGate.title')}
      onClose={signUp.giveUp}
    >
      <SheetBody>
        <Ionicons aria-hidden name="shield-checkmark-outline" size={44} color={palette.blue[100]} style={styles.icon} />
        {isGuest ? (
          <>
            <Text style={styles.text}>{t('ageGate.signUpRequired')}</Text>
            <PillButton label={t('ageGate.signUpButton')} onPress={signUp.begin} />
          </>
        ) : (
          <Methods />
        )}
      </SheetBody>
    </ReusableModal>
  );
}

/**
 * Time in milliseconds that the new account has to reach the store after the account dialogs have
 * closed.
 */
const GRACE_MS = 2000;

/** The age check continues when the guest has an account, and is cancelled when the guest closes the dialog. */
function useSignUp(isGuest: boolean) {
  const dispatch = useAppDispatch();
  // Either dialog counts as open, so a guest who moves from binding an account to signing in is
  // not taken for one who gave up.
  const isAuthOpen = useAppSelector(({ app }) => app.bindAccountModalVisible || app.authModalVisible);
  // True from the moment the guest starts to sign up until the account arrives or the attempt is
  // given up. While it is false, the effect below does nothing.
  const [isAwaited, setAwaited] = useState(false);

  // Serves as the modal's onClose and as the timer's callback, so it must also work when no
  // sign-up was begun.
  const giveUp = () => {
    setAwaited(false);
    requiredAgeCheck.end(false);
  };

  // Suppose the dialog closes at 0 ms, which starts the timer. If the account arrives at 300 ms,
  // isGuest changes, the cleanup clears the timer and the age check comes back. If nothing
  // changes, giveUp runs at 2000 ms.
  useEffect(() => {
    if (!isAwaited) return;
    // Tested before isAuthOpen, so an account that arrives while a dialog is still open lets the
    // check go on without delay.
    if (!isGuest) {
      setAwaited(false);
      requiredAgeCheck.show(true);
      return;
    }
    if (isAuthOpen) return;
    // Waits a moment before it cancels, because the new account reaches the store shortly after the dialog has closed.
    const timer = setTimeout(giveUp, GRACE_MS);
    // Runs at each change of the dependencies, so opening a dialog again also stops the pending
    // cancellation.
    return () => clearTimeout(timer);
  }, [isAwaited, isGuest, isAuthOpen]);

  return {
    giveUp,
    begin() {
      setAwaited(true);
      requiredAgeCheck.show(false);
      dispatch(showBindAccountModal());
    },
  };
}

function Methods() {
  const { t } = useTranslation();
  const check = useAgeVerification();
  // Builds the props that the three step buttons share. With check.busy 'selfie', the selfie
  // button is busy but not disabled, and the document and poll buttons are disabled. With null all
  // are free.
  const button = (step: NonNullable<typeof check.busy>, icon: ComponentProps<typeof Ionicons>['name']) => ({
    icon: <Ionicons aria-hidden name={icon} size={20} color={palette.white} />,
    busy: check.busy === step,
    disabled: check.busy !== null && check.busy !== step,
  });
  return (
    <>
      <Text style={styles.text}>{t('ageGate.description')}</Text>
      <PillButton
        {...button('selfie', 'camera-outline')}
        label={t('ageGate.selfieMethod')}
        onPress={() => check.start('selfie')}
      />
      <PillButton
        {...button('document', 'card-outline')}
        quiet
        label={t('ageGate.documentMethod')}
        onPress={() => check.start('document')}
      />
      {check.blockedPage && (
        <PressableElement
          {...{ href: check.blockedPage, hrefAttrs: { target: '_blank', rel: 'noreferrer' } }}
          accessibilityRole="link"
          onPress={check.followPage}
          style={styles.link}
        >
          <Text style={styles.linkText}>{t('ageGate.openPage')}</Text>
        </PressableElement>
      )}
      {check.mayCheckAgain && (
        <PillButton {...button('poll', 'refresh')} quiet label={t('ageGate.checkAgain')} onPress={check.checkAgain} />
      )}
      {check.problem && (
        <Text role="alert" style={styles.problem}>
          {check.problem}
        </Text>
      )}
      <Text style={styles.note}>{t('ageGate.privacyNote')}</Text>
    </>
  );
}

const styles = StyleSheet.create({
  icon: { alignSelf: 'center' },
  text: { ...TEXT_SIZES[15], color: palette.blueGray[200], textAlign: 'center' },
  link: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  linkText: { ...TEXT_SIZES[15], color: palette.blue[100], fontWeight: '600', textDecorationLine: 'underline' },
  problem: { ...TEXT_SIZES[14], color: palette.red[275], textAlign: 'center' },
  note: { ...TEXT_SIZES[13], color: palette.blueGray[300], textAlign: 'center' },
});
