/*
 * Decides what the import page shows, from the edition's configuration and the auth state. An
 * edition without the import redirects to the root. Otherwise a signed-out or anonymous user gets
 * a prompt, a full account gets the panel, and a spinner covers the time until sign-in settles.
 * The panel is keyed by user id, so a change of account remounts it with fresh state.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { Redirect } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { SITE } from '@/config/platform';
import { TRANSLATION_OPTIONS_WITH_EDITION_NAMES } from '@/config/sisterEditionTexts';
import { useAppSelector } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { SisterImportPanel } from './SisterImportPanel';

/** Imports content from the user's account in the sister edition. */
export function ImportFromNuvo() {
  const { t } = useTranslation();
  const user = useAppSelector(({ auth }) => auth.user);
  // A missing user counts as signed out only once sign-in has settled; before that, the login
  // prompt would flash up for users who are about to be signed in.
  const isNobody = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  // Stays below the hooks, because React needs them called in the same order on each render.
  if (!SITE.importFromSister) return <Redirect href="/" />;
  return (
    <BodyContainer avoidKeyboard={false}>
      {isNobody || user?.isAnonymous ? (
        <View style={styles.stranger}>
          <EmptyListMessage picture={curious} text={t('sisterImport.signIn', TRANSLATION_OPTIONS_WITH_EDITION_NAMES)}>
            <PillButton
              label={t(isNobody ? 'common.login' : 'sisterImport.signUp')}
              onPress={requireFullAccount}
              style={styles.button}
            />
          </EmptyListMessage>
        </View>
      ) : user ? (
        <SisterImportPanel key={user._id} />
      ) : (
        <Spinner alone style={styles.waiting} />
      )}
    </BodyContainer>
  );
}

const styles = StyleSheet.create({
  stranger: { flex: 1, justifyContent: 'center' },
  button: { minWidth: 220 },
  waiting: { paddingVertical: 48 },
});
