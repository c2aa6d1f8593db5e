/*
 * Lets the user pick at most one playlist or album for a storyline, from their own and saved lists
 * or through a search. The choice lives in the screen, above both tabs, so switching tabs unmounts
 * a list without losing it. Both lists receive the chosen item and the same toggle callback and
 * draw their entries through the same card wrapper. Nothing is saved here: the done button hands
 * the choice to the screen that waits for an answer, or navigates back when none does.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { SearchField } from '@/components/kit/form/SearchField';
import { useRecordDraft } from '@/components/kit/form/useRecordDraft';
import { useSearchText } from '@/components/kit/form/useSearchText';
import { LoadErrorMessage } from '@/components/kit/LoadErrorMessage';
import { usePagedList } from '@/components/kit/lists/usePagedList';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { TabTitles } from '@/components/kit/tabs/TabTitles';
import { useReturnSelectionToOpener } from '@/components/kit/useReturnSelectionToOpener';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useServerRecord } from '@/components/kit/useServerRecord';
import { PLAYLIST_CARD_WIDTH, PlaylistCard } from '@/components/music/playlist/PlaylistCard';
import { palette } from '@/constants/palette';
import { api } from '@/helpers/net/api';
import { useAppSelector } from '@/redux/store';
import { goBack } from '@/services/goBack';
import { musicNsfwParams } from '@/services/music/playbackReport';
import type { MusicPlaylist } from '@/types/music';

type Tab = 'mine' | 'search';
/**
 * Page size for the user's own and saved lists. They are read with one request per list and no
 * further paging, so entries past this number are not requested.
 */
const ALL = 100;
const PAGE = 30;

export function MusicPickerScreen() {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { selected = '' } = useRouteParams<{ selected?: string }>();
  const answer = useReturnSelectionToOpener<MusicPlaylist[]>();
  const [tab, setTab] = useState<Tab>('mine');
  // The parameter is a comma-separated list of ids whose first entry becomes the initial choice:
  // "a1,b2" gives { _id: 'a1' }. Without a parameter, the split yields one empty id, which counts
  // as no choice. This first object holds nothing but its id, so if the user confirms without
  // changing it, the opener gets no title or track count.
  const [chosen, setChosen] = useState<MusicPlaylist | null>(() => {
    const [_id] = selected.split(',');
    return _id ? { _id } : null;
  });
  // Albums are compared by id because the initial choice is a bare object and never the same
  // reference as a loaded album. Pressing the chosen album again clears the choice; pressing
  // another replaces it.
  const toggle = (album: MusicPlaylist) => setChosen(album._id === chosen?._id ? null : album);
  const done = () => {
    // The opener expects an array, so a single choice is wrapped and a cleared choice is sent as
    // an empty array.
    if (answer) answer(chosen ? [chosen] : []);
    else goBack('/creation/my-storylines');
  };
  return (
    <BodyContainer>
      <TabTitles
        tabs={[
          { key: 'mine', title: t('musicPicker.tabMine') },
          { key: 'search', title: t('musicPicker.tabSearch') },
        ]}
        value={tab}
        onChange={setTab}
      />
      {tab === 'mine' ? <Mine chosen={chosen} onPress={toggle} /> : <Found chosen={chosen} onPress={toggle} />}
      <View style={[styles.foot, { paddingBottom: 12 + bottom }]}>
        <PillButton label={t('common.done')} onPress={done} />
      </View>
    </BodyContainer>
  );
}

interface ListProps {
  chosen: MusicPlaylist | null;
  onPress: (album: MusicPlaylist) => void;
}

function Mine({ chosen, onPress }: ListProps) {
  const { t } = useTranslation();
  const userId = useAppSelector(({ auth }) => auth.user?._id);
  // Read from the storyline draft and not from the server, so a visibility change that is still
  // unsaved already decides which albums are locked.
  const isPublic = useRecordDraft('storyline').record.visibility === 'public';
  const { value, error, reload } = useServerRecord({
    key: `${userId}`,
    enabled: Boolean(userId),
    async load(signal) {
      const read = async (path: string, type?: string) => {
        const params = { ...(type && { type }), pageSize: ALL };
        return (await api.get<{ playlists?: MusicPlaylist[] }>(path, { params, signal })).data.playlists ?? [];
      };
      // The requests run in parallel, and one failure rejects the whole load, so the user sees the
      // error message and not a partial list. The order matters for the merge below, where earlier
      // lists win.
      const lists = await Promise.all([
        read('music/playlists/my', 'album'),
        read('music/playlists/my', 'playlist'),
        read('music/playlists/saved'),
      ]);
      // Removes duplicates by id, for example an album that is both owned and saved. From [A1, B,
      // A2] the reversed list is [A2, B, A1]; the map keeps A in its first slot but overwrites its
      // value with A1, giving [A1, B], and the second reversal returns [B, A1]. A duplicate thus
      // keeps the data of its first occurrence and the position of its last.
      return [
        ...new Map(
          lists
            .flat()
            .toReversed()
            .map(album => [album._id, album]),
        ).values(),
      ].toReversed();
    },
  });
  // The order of these checks matters: after a failed load there may be no value, and testing that
  // first would show a spinner with no way to retry.
  if (error) return <LoadErrorMessage error={error} retry={reload} />;
  if (!value) return <Spinner alone size="large" style={styles.waiting} />;
  if (!value.length) return <Nothing text={t('musicPicker.empty')} />;
  // A missing status counts as approved. An approved public album can be attached to any
  // storyline, while an approved album that isn't public needs a storyline that isn't public
  // either and must belong to the user. Someone else's private album in the saved list therefore
  // stays locked in both cases.
  const mayAttach = ({ status = 'approved', visibility, _userId }: MusicPlaylist) =>
    status === 'approved' && (visibility === 'public' || (!isPublic && _userId === userId));
  return (
    <Grid>
      <StyledText size="note" style={styles.hint}>
        {t(isPublic ? 'musicPicker.publicOnly' : 'musicPicker.privateAllowed')}
      </StyledText>
      {value.map(album => (
        <Pickable
          key={album._id}
          album={album}
          isPicked={album._id === chosen?._id}
          isLocked={!mayAttach(album)}
          onPress={onPress}
        />
      ))}
    </Grid>
  );
}

function Found({ chosen, onPress }: ListProps) {
  const { t } = useTranslation();
  const { setText, term } = useSearchText();
  // The search term is the key, so results belong to one term. An empty term is left out of the
  // request, which then asks for the top entries without a search filter.
  const list = usePagedList<MusicPlaylist>({
    key: term,
    async load(page = 1, signal) {
      const params = { sort: 'top', pageSize: PAGE, page, ...(term && { searchTerm: term }), ...musicNsfwParams() };
      const { data } = await api.get<{ playlists?: MusicPlaylist[]; totalPages?: number }>('music/playlists/discover', {
        params,
        signal,
      });
      // With 3 total pages, page 1 leads to 2, page 2 to 3, and page 3 to undefined, which ends
      // the list. A missing total counts as 1, so there is no second page.
      return { items: data.playlists ?? [], next: page < (data.totalPages ?? 1) ? page + 1 : undefined };
    },
  });
  const { items, error, loading, hasMore, loadMore, retry } = list;
  // The error message and the large spinner appear only while there are no items. Once some are
  // loaded, a failed or running request for more leaves them on screen, and progress shows on the
  // load more button.
  return (
    <>
      <View style={styles.search}>
        <SearchField label={t('musicPicker.searchPlaceholder')} onChangeText={setText} />
      </View>
      {error && !items.length ? (
        <LoadErrorMessage error={error} retry={retry} />
      ) : loading && !items.length ? (
        <Spinner alone size="large" style={styles.waiting} />
      ) : !items.length ? (
        <Nothing text={t('musicPicker.noResults')} />
      ) : (
        <Grid>
          {items.map(album => (
            <Pickable key={album._id} album={album} isPicked={album._id === chosen?._id} onPress={onPress} />
          ))}
          {hasMore && (
            <PillButton
              quiet
              busy={loading === 'more'}
              label={t('musicPicker.loadMore')}
              onPress={loadMore}
              style={styles.more}
            />
          )}
        </Grid>
      )}
    </>
  );
}

const Nothing = ({ text }: { text: string }) => (
  <EmptyListMessage icon={['ion', 'musical-notes-outline']} text={text} />
);

const Grid = ({ children }: { children: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.grid}>
    {children}
  </ScrollView>
);

interface PickableProps {
  album: MusicPlaylist;
  isPicked: boolean;
  /** The album is private, so players couldn't hear it. */
  isLocked?: boolean;
  onPress: (album: MusicPlaylist) => void;
}

function Pickable({ album, isPicked, isLocked = false, onPress }: PickableProps) {
  // The checkmark wins over the lock. An album that was attached earlier but is locked now still
  // shows as chosen.
  const sign = isPicked ? 'checkmark-circle' : isLocked ? 'lock-closed' : null;
  // A locked album stays enabled and undimmed while it is chosen, so that the user can deselect
  // it; after that it can't be chosen again. The badge lies on top of the card and ignores pointer
  // events, so presses on it reach the card.
  return (
    <View style={isLocked && !isPicked && styles.locked}>
      <PlaylistCard item={album} isPicked={isPicked} disabled={isLocked && !isPicked} onPress={onPress} />
      {sign && (
        <View pointerEvents="none" style={styles.badge}>
          <Ionicons aria-hidden name={sign} size={22} color={isPicked ? palette.green[350] : palette.white} />
        </View>
      )}
    </View>
  );
}

/**
 * The grid's maximum width fits six cards in a row: six card widths, five gaps of 16 and a padding
 * of 16 on both sides. That makes seven times 16, which is what (width + 16) * 6 + 16 adds up to.
 */
const styles = StyleSheet.create({
  waiting: { marginTop: 60 },
  search: { width: '100%', maxWidth: 720, alignSelf: 'center', paddingHorizontal: 16, paddingTop: 12 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 16,
    padding: 16,
    width: '100%',
    maxWidth: (PLAYLIST_CARD_WIDTH + 16) * 6 + 16,
    alignSelf: 'center',
  },
  hint: { width: '100%', textAlign: 'center' },
  more: { width: '100%', maxWidth: 240 },
  locked: { opacity: 0.45 },
  badge: {
    position: 'absolute',
    top: 8,
    right: 8,
    padding: 3,
    borderRadius: 99,
    backgroundColor: palette.blackAlpha[60],
  },
  foot: { width: '100%', maxWidth: 720, alignSelf: 'center', paddingHorizontal: 16, paddingTop: 12 },
});
