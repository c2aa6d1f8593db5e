/*
 * Chooses what stands below the grid of newest stories: an error, the end of the list, or a button
 * that loads more. The order of the checks matters, because an error has to win over the
 * end-of-list text.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { ListFooter } from '@/components/kit/lists/ListFooter';
import { PressableElement } from '@/components/kit/PressableElement';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { useNewestStories } from './useNewestStories';

export function HomeFooter({ grid }: { grid: ReturnType<typeof useNewestStories> }) {
  const { t } = useTranslation();
  if (grid.error) {
    // Cards already loaded stay useful, so the failure goes into the list's footer. With no cards
    // at all, the error message takes their place and offers the retry.
    return grid.items.length ? <ListFooter list={grid} /> : <LoadErrorMessage error={grid.error} retry={grid.retry} />;
  }
  if (!grid.hasMore) return <Text style={styles.end}>{t('common.noMoreData')}</Text>;
  // Only `null` means idle. Any kind of load disables the button, so a second press can't ask for
  // the same page again.
  const isBusy = grid.loading !== null;
  return (
    <PressableElement
      label={t('a11y.loadMoreStorylines')}
      disabled={isBusy}
      onPress={grid.loadMore}
      style={styles.more}
    >
      {isBusy ? (
        <Spinner />
      ) : (
        <>
          <Ionicons name="refresh" size={18} color={palette.blue[100]} />
          <Text style={styles.moreText}>{t('common.moreOptions')}</Text>
        </>
      )}
    </PressableElement>
  );
}

/**
 * The button has a fixed height, so swapping its label for the spinner doesn't move the page.
 */
const styles = StyleSheet.create({
  end: {
    ...TEXT_SIZES[13],
    paddingVertical: 18,
    color: palette.whiteAlpha[60],
    fontFamily: 'Roboto-Regular',
    textAlign: 'center',
  },
  more: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    marginVertical: 8,
    marginHorizontal: 4,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: palette.blueAlpha[30],
    backgroundColor: palette.blueAlpha[7],
  },
  moreText: { ...TEXT_SIZES[14], color: palette.blue[100], fontFamily: 'Roboto-Medium' },
});
