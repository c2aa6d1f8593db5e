/*
 * Frames an account page in a centred card and, if the page needs an account, holds its content
 * back until the sign-in state is settled. A settled visitor without a user gets the sign-in
 * prompt in place of the whole page.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { FramedCard } from '@/components/kit/look/FramedCard';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { Spinner } from '@/components/kit/Spinner';
import { gradients } from '@/constants/palette';
import { useAppSelector } from '@/redux/store';

interface Props {
  /**
   * When false, the children appear at once, whatever the sign-in state.
   */
  needsAccount?: boolean;
  children: ReactNode;
}

export function AccountPageCard({ needsAccount = false, children }: Props) {
  const { t } = useTranslation();
  // An auth error counts as not known, so it leads to the spinner and not to the prompt: a missing
  // user proves nothing until sign-in has settled without an error.
  const isKnown = useAppSelector(({ auth }) => auth.signInSettled && !auth.authError);
  const isNobody = useAppSelector(({ auth }) => !auth.user);
  if (needsAccount && isKnown && isNobody) return <SignInPrompt text={t('profile.signInForSettings')} />;
  return (
    <BodyContainer>
      <ScrollView contentContainerStyle={styles.middle} keyboardShouldPersistTaps="handled">
        <FramedCard frame={gradients.blueToSalmonSubtle} style={styles.card} contentStyle={styles.inside}>
          {isKnown || !needsAccount ? children : <Spinner alone />}
        </FramedCard>
      </ScrollView>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 16 },
  card: { width: '100%', maxWidth: 440 },
  inside: { gap: 12, padding: 24 },
});
