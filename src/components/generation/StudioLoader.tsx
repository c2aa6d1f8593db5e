/*
 * Holds a creation form back until its lists have come and the stored jobs have been restored. A
 * form that takes its first values from a job can then find that job on its first render.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { whenJobsRestored } from '@/services/generation/generationJobs';
import { StudioSkeleton } from './StudioLayout';

interface Props<Lists> {
  isSignedOut: boolean;
  value: Lists | undefined;
  error: unknown;
  reload: () => unknown;
  children: (lists: Lists) => ReactNode;
}

export function StudioLoader<Lists>({ isSignedOut, value, error, reload, children }: Props<Lists>) {
  const { t } = useTranslation();
  const [areJobsKnown, setJobsKnown] = useState(false);
  const hasValue = value !== undefined;
  // Depends on whether there is a value, not on which one, so reloaded lists do not start the wait
  // again. `finally` opens the form even when restoring the jobs fails.
  useEffect(() => {
    if (hasValue) void whenJobsRestored().finally(() => setJobsKnown(true));
  }, [hasValue]);
  if (isSignedOut) return <SignInPrompt text={t('creation.loginToView')} />;
  if (value && areJobsKnown) return children(value);
  if (!error) return <StudioSkeleton />;
  return (
    <BodyContainer>
      <View style={styles.failed}>
        <LoadErrorMessage error={error} retry={reload} />
      </View>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({ failed: { flex: 1, justifyContent: 'center' } });
