/*
 * Fills the end of a paged list: a spinner while more items load, or the error with a retry button
 * when loading failed. Both come from the state of `usePagedList`, of which only four fields are
 * needed.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { PillButton } from '../PillButton';
import { Spinner } from '../Spinner';
import type { usePagedList } from './usePagedList';

interface Props {
  list: Pick<ReturnType<typeof usePagedList>, 'items' | 'loading' | 'error' | 'retry'>;
}

export function ListFooter({ list: { items, loading, error, retry } }: Props) {
  const { t } = useTranslation();
  // Checked before the error, so a message from an earlier attempt gives way to the spinner during
  // a new one.
  if (loading === 'more') {
    return (
      <View role="status" style={styles.footer}>
        <Spinner />
        <Text style={styles.text}>{t('activityScreen.loadingMore')}</Text>
      </View>
    );
  }
  // An error without any items shows nothing here, as there is no list to continue.
  return error && items.length ? <ListLoadError error={error} retry={retry} /> : null;
}

export function ListLoadError({ error, retry }: { error: unknown; retry: () => void }) {
  const { t } = useTranslation();
  return (
    <View role="alert" style={styles.footer}>
      <Text style={styles.text}>{userErrorMessage(error)}</Text>
      <PillButton quiet label={t('common.retry')} onPress={retry} />
    </View>
  );
}

/**
 * The text can shrink and the row can wrap, so a long error message doesn't push the button out of
 * a narrow screen.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingVertical: 16,
    paddingHorizontal: 12,
  },
  text: { ...TEXT_SIZES[14], flexShrink: 1, color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
});
