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
  /** What is said when the server knows no such thing. */
  notFound: string;
}

/** In place of a page whose record is not there: it comes, it did not come, or there is none. */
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
