/*
 * Lays out the user's songs as a paged grid of one to three columns, with songs still being
 * generated in front. It turns each row into a card and passes on the mode that the screen chose:
 * playing, picking or selecting. A press that starts playback makes the whole loaded list the
 * queue, so the music continues with the next songs.
 */
import type { ReactElement, ReactNode } from 'react';
import { type ListRenderItem, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PagedList } from '@/components/kit/lists/PagedList';
import { Skeleton } from '@/components/kit/Skeleton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { DESKTOP_BREAKPOINT, DESKTOP_CONTENT_MAX_WIDTH, TABLET_BREAKPOINT } from '@/constants/layout';
import { MusicPlayerService } from '@/services/music/musicPlayer';
import { mediaIdOfTrack } from '@/services/music/ownTracks';
import { listPlayableTracks } from '@/services/music/tracks';
import type { MusicTrack } from '@/types/music';
import type { GeneratingTrack } from './generatingTracks';
import { GeneratingTrackCard, MusicTrackCard } from './MusicTrackCard';
import type { OwnTracks } from './useOwnTracks';

interface Props {
  list: OwnTracks;
  header: ReactElement;
  empty: ReactElement;
  menuOf?: (track: MusicTrack) => ReactNode;
  /** If set, a press picks the song for another screen. */
  onPick?: (track: MusicTrack) => void;
  /** If set, presses select songs by the ids of their audio files. */
  selection?: { has: (mediaId: string) => boolean; toggle: (track: MusicTrack) => void };
}

export function MusicTrackScene({ list, header, empty, menuOf, onPick, selection }: Props) {
  const { windowWidth } = useLayoutContext();
  const { bottom } = useSafeAreaInsets();
  const columns = windowWidth >= DESKTOP_BREAKPOINT ? 3 : windowWidth >= TABLET_BREAKPOINT ? 2 : 1;

  function play(track: MusicTrack) {
    // The position is looked up in the queue, not in list.items, because the queue can be shorter.
    // If the second of three songs weren't playable, a press on the third would need index 1, not
    // 2. A song missing from the queue gives -1 and nothing starts.
    const queue = listPlayableTracks(list.items);
    const at = queue.findIndex(({ _id }) => _id === track._id);
    if (at >= 0) void MusicPlayerService.playQueue(queue, at);
  }
  // The two kinds of row are told apart by the property "key", which only generating rows may
  // have. A song with a field of that name would be drawn as a generating card.
  const rows: (MusicTrack | GeneratingTrack)[] = [...list.inMaking, ...list.items];
  const renderItem: ListRenderItem<MusicTrack | GeneratingTrack> = ({ item }) => (
    <View style={[styles.cell, { width: `${100 / columns}%` }]}>
      {'key' in item ? (
        <GeneratingTrackCard message={item.message} />
      ) : (
        <MusicTrackCard
          track={item}
          onPlay={play}
          onPick={onPick}
          onToggle={selection?.toggle}
          isSelected={selection?.has(mediaIdOfTrack(item))}
          menu={menuOf?.(item)}
        />
      )}
    </View>
  );
  // The key remounts the list when the column count changes, because a React Native FlatList can't
  // change numColumns while mounted.
  return (
    <PagedList
      key={columns}
      numColumns={columns}
      list={{ ...list, items: rows }}
      keyExtractor={item => ('key' in item ? item.key : item._id)}
      renderItem={renderItem}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      waiting={
        <View style={styles.waiting}>
          {Array.from({ length: 5 }, (_, i) => (
            <Skeleton key={i} width="100%" height={82} borderRadius={16} />
          ))}
        </View>
      }
      empty={empty}
      contentContainerStyle={[styles.list, { paddingBottom: 80 + bottom }]}
    />
  );
}

/**
 * The header's negative margin cancels the list's side padding, so the header spans the full
 * width.
 */
const styles = StyleSheet.create({
  list: { width: '100%', maxWidth: DESKTOP_CONTENT_MAX_WIDTH, alignSelf: 'center', paddingHorizontal: 10 },
  header: { marginHorizontal: -10 },
  cell: { paddingHorizontal: 4, paddingBottom: 8 },
  waiting: { gap: 8, paddingHorizontal: 4 },
});
