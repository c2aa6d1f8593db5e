/*
 * Stands in front of an editor and decides what to show: a sign-in prompt, the editor itself, a
 * load error or a spinner. A refusal is handled beside that choice, in an effect that shows a
 * message and leaves the page.
 */
import { type Href, Stack } from 'expo-router';
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { goBack } from '@/services/goBack';
import { BodyContainer } from '../BodyContainer';
import { LoadErrorMessage } from '../LoadErrorMessage';
import { SignInPrompt } from '../SignInPrompt';
import { Spinner } from '../Spinner';

interface Props {
  texts: 'characterEdit' | 'storylineEdit';
  /**
   * `refusal` says why the record can't be edited; a falsy value means there is no objection.
   */
  edited: { isReady: boolean; refusal?: 'notOwn' | 'mirrored' | false; error?: unknown; reload: () => void };
  /** Page title until the record has loaded. */
  title?: string;
  /** Where to go if the record can't be edited and there is no previous page. */
  home: Href;
  children: () => ReactNode;
}

export function RecordEditorLoader({ texts, edited, title, home, children }: Props) {
  const { t } = useTranslation();
  // Waits until sign-in has settled, so a user whose session is still being restored sees the
  // spinner and not the prompt.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  const { isReady, refusal, error, reload } = edited;
  // Showing a message and navigating are side effects, so they can't run during render. Any
  // refusal other than "mirrored" gets the editor's own no-permission text.
  useEffect(() => {
    if (!refusal) return;
    showMessage(t(refusal === 'mirrored' ? 'storylines.mirroredReadOnly' : `${texts}.noPermission`), 'error');
    goBack(home);
  }, [refusal, texts, t]);

  // Comes before the readiness check, so a signed-out user gets the prompt even if the record has
  // loaded.
  if (isSignedOut) return <SignInPrompt text={t(`${texts}.notLoggedIn`)} />;
  // `children` is called only here, so it can count on a loaded record.
  if (isReady) return children();
  return (
    <BodyContainer>
      {title !== undefined && <Stack.Screen options={{ title }} />}
      <View style={styles.waiting}>
        {error ? <LoadErrorMessage error={error} retry={reload} /> : <Spinner alone size="large" />}
      </View>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({ waiting: { flex: 1, justifyContent: 'center' } });
