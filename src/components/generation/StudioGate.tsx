/*
 * Decides what stands on screen until a creation form has its lists. Being signed out comes before
 * everything else, then a loaded value, then the skeleton; the failure with its retry is left for
 * an error without a value.
 */
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { FailedScene } from '@/components/kit/FailedScene';
import { SignInScene } from '@/components/kit/SignInScene';
import { StudioSkeleton } from './Studio';

interface Props<Lists> {
  isSignedOut: boolean;
  value: Lists | undefined;
  error: unknown;
  reload: () => unknown;
  children: (lists: Lists) => ReactNode;
}

/** Before a form can be filled: somebody has to be there, and what it offers has to have come. */
export function StudioGate<Lists>({ isSignedOut, value, error, reload, children }: Props<Lists>) {
  const { t } = useTranslation();
  if (isSignedOut) return <SignInScene text={t('creation.loginToView')} />;
  // A value outranks an error, so a failed reload leaves the form open while the old lists are
  // still passed in.
  if (value) return children(value);
  if (!error) return <StudioSkeleton />;
  return (
    <BodyContainer>
      <View style={styles.failed}>
        <FailedScene error={error} retry={reload} />
      </View>
    </BodyContainer>
  );
}

const styles = StyleSheet.create({ failed: { flex: 1, justifyContent: 'center' } });
