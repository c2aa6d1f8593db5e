/*
 * Shows a modal in which the user searches for GIFs and picks one. The search text becomes a term,
 * the term is the key of a paged list, and the loaded items are spread over columns according to
 * the measured width. Scrolling near the end asks for the next page, and pressing a picture hands
 * its GIF to onPick. Closing the modal after a pick is left to the parent.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SearchField } from '@/components/kit/form/SearchField';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { ListFooter, ListLoadError } from '@/components/kit/lists/ListFooter';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { Picture } from '@/components/kit/Picture';
import { PressableElement } from '@/components/kit/PressableElement';
import { ReusableModal } from '@/components/kit/ReusableModal';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { api } from '@/helpers/net/api';
import type { CommentGif } from '@/types/comment';
import { arrangeGifColumns } from './arrangeGifColumns';

interface Props {
  visible: boolean;
  onClose: () => void;
  onPick: (gif: CommentGif) => void;
}

export const GifPicker = ({ visible, onClose, onPick }: Props) => (
  <ReusableModal visible={visible} onClose={onClose} title="KLIPY" initialHeightPercent={0.75} maxWidth={480}>
    <Gifs onPick={onPick} />
  </ReusableModal>
);

const PAGE_SIZE = 24;

function Gifs({ onPick }: Pick<Props, 'onPick'>) {
  const { t } = useTranslation();
  // Stays 0 until the scroll view reports its layout; the columns are then arranged again with the
  // real width.
  const [width, setWidth] = useState(0);
  const { text, setText, term } = useSearchText();
  const list = usePagedList<CommentGif>({
    key: term,
    idOf: ({ id }) => id,
    // An empty term is sent as undefined instead of an empty string. With hasNextPage set, page 1
    // gives next = 2; without it, next is undefined and marks the end. A response without a body
    // counts as an empty last page.
    load: async (page = 1, signal) => {
      const params = { q: term || undefined, page, perPage: PAGE_SIZE };
      type Found = { data?: CommentGif[]; hasNextPage?: boolean } | undefined;
      const { data } = await api.get<Found>('klipy/gifs', { params, signal });
      return { items: data?.data ?? [], next: data?.hasNextPage ? page + 1 : undefined };
    },
  });
  // An error takes the place of the results just while there are no items. If a later page fails,
  // the loaded columns stay visible and the footer receives the list with its error.
  const { items, loading, error, retry, loadMore } = list;
  return (
    <View style={styles.body}>
      <SearchField label={t('comments.gifSearchPlaceholder')} value={text} onChangeText={setText} />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={64}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement: seen } }) => {
          // Loads more when less than half a screen remains below the visible part. With content
          // 2000 high and a view of 600, the limit is 900, so loading starts once the offset
          // passes 1100, with under 300 left to scroll.
          if (contentSize.height - contentOffset.y < 1.5 * seen.height) void loadMore();
        }}
        style={styles.results}
      >
        {loading === 'first' ? (
          <Spinner alone style={styles.waiting} />
        ) : error && !items.length ? (
          <ListLoadError error={error} retry={retry} />
        ) : items.length ? (
          <View style={styles.columns}>
            {arrangeGifColumns(items, width).map((column, i) => (
              <View key={i} style={styles.column}>
                {column.map(({ gif, height }) => (
                  <PressableElement key={gif.id} label={gif.title ?? 'GIF'} onPress={() => onPick(gif)}>
                    <Picture
                      source={gif.url || gif.previewUrl}
                      transition={100}
                      loading="lazy"
                      style={[styles.gif, { height }]}
                    />
                  </PressableElement>
                ))}
              </View>
            ))}
          </View>
        ) : (
          <Text role="status" style={styles.nothing}>
            {t('comments.gifNoResults')}
          </Text>
        )}
        <ListFooter list={list} />
      </ScrollView>
      <Text style={styles.credit}>Powered by KLIPY</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, gap: 10, paddingHorizontal: 12 },
  results: { flex: 1 },
  waiting: { marginTop: 60 },
  columns: { flexDirection: 'row', gap: 6 },
  column: { flex: 1, gap: 6 },
  gif: { width: '100%', borderRadius: 8, backgroundColor: palette.whiteAlpha[6] },
  nothing: { ...TEXT_SIZES[15], marginTop: 60, color: palette.blueGray[200], textAlign: 'center' },
  credit: { ...TEXT_SIZES[12], paddingBottom: 10, color: palette.blueGray[325], textAlign: 'center' },
});
