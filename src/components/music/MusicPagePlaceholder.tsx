/*
 * Fills a music page that has no record yet with a spinner, a not-found text or an error message.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { Spinner } from '@/components/kit/Spinner';
import { isRefusedByServer } from '@/helpers/net/networkError';
import { EmptyMusicList } from './EmptyMusicList';
import { MusicBackButton } from './MusicBackButton';

interface Props extends Pick<ComponentProps<typeof EmptyMusicList>, 'icon'> {
  error: unknown;
  retry: () => void;
  notFound: string;
}

/**
 * A missing error means loading is still going on. A refusal by the server shows `notFound`
 * without a retry; other errors offer one. The back button is there in all three cases.
 */
export const MusicPagePlaceholder = ({ error, retry, notFound, icon }: Props) => (
  <View style={styles.page}>
    {!error ? (
      <Spinner alone size="large" />
    ) : isRefusedByServer(error) ? (
      <EmptyMusicList icon={icon} text={notFound} />
    ) : (
      <LoadErrorMessage error={error} retry={retry} />
    )}
    <MusicBackButton floats />
  </View>
);

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
