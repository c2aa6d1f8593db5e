/*
 * Picks one of three scenes from the error alone: a spinner without one, the not-found text if the
 * server refused the request, and otherwise a failure that can be retried. The back button is
 * there in each case, so the user can leave even while loading.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FailedScene } from '@/components/kit/FailedScene';
import { Spinner } from '@/components/kit/Spinner';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { NothingHere } from './NothingHere';
import { PageBack } from './PageBack';

interface Props extends Pick<ComponentProps<typeof NothingHere>, 'icon'> {
  error: unknown;
  retry: () => void;
  notFound: string;
}

/** Shown instead of a page whose record is loading, failed to load or doesn't exist. */
export const PageState = ({ error, retry, notFound, icon }: Props) => (
  <View style={styles.page}>
    {!error ? (
      <Spinner alone size="large" />
    ) : isRefusedByServer(error) ? (
      <NothingHere icon={icon} text={notFound} />
    ) : (
      <FailedScene error={error} retry={retry} />
    )}
    <PageBack floats />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
