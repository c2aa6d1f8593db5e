/*
 * Shows the user's own music on three tabs: songs, release albums and folders. The tab state
 * decides what the search field looks for and which request gets its filters, while all three
 * lists stay loaded so that the tab titles can show their totals. One toolbar element is built per
 * render and handed to whichever page is drawn. If another screen asked for a song, the picker
 * hides the creation shortcuts, the upload button and the song menus.
 */
import { router, Stack } from 'expo-router';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { TabPages } from '@/components/kit/tabs/TabPages';
import { AlbumFormModal } from '@/components/music/playlist/AlbumFormModal';
import { useAppSelector } from '@/redux/store';
import { CreationShortcuts } from '../CreationShortcuts';
import { GALLERY_MAX_WIDTH, GalleryToolbar } from '../GalleryToolbar';
import { GalleryBackButton, HeaderButtons } from '../HeaderButtons';
import { useFolders } from '../useFolders';
import { useFolderTab } from '../useFolderTab';
import { useGallerySearch } from '../useGallerySearch';
import { MusicTrackScene } from './MusicTrackScene';
import { ReleaseAlbumsScene } from './ReleaseAlbumsScene';
import { useOwnAlbums } from './useOwnAlbums';
import { useOwnMusicActions } from './useOwnMusicActions';
import { useOwnTracks } from './useOwnTracks';
import { usePickTrackForOtherScreen } from './usePickTrackForOtherScreen';

export function MusicGalleryScreen() {
  const { t } = useTranslation();
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  return isSignedOut ? <SignInPrompt text={t('creation.loginToView')} /> : <OwnMusic />;
}

/**
 * The key 'album' stands for the gallery folders from useFolders. Albums made with AlbumFormModal
 * are under 'releases'.
 */
type Tab = 'all' | 'releases' | 'album';

function OwnMusic() {
  const { t } = useTranslation();
  const picker = usePickTrackForOtherScreen();
  const [tab, setTab] = useState<Tab>('all');
  const [isNaming, setNaming] = useState(false);
  const { term, query, clear, field, bar, dialogs } = useGallerySearch('music', tab === 'album' ? 'album' : 'media');

  // The filters reach this request only on the 'all' tab; on other tabs the songs load unfiltered.
  // With the term "rain", 'all' sends searchTerm: "rain" here, while 'album' sends search: "rain"
  // to useFolders instead. An empty term adds no field.
  const tracks = useOwnTracks({ filters: tab === 'all' ? { ...query, ...(term && { searchTerm: term }) } : {} });
  const albums = useOwnAlbums();
  const folders = useFolders('music', tab === 'album' ? { ...query, ...(term && { search: term }) } : {});
  // The songs are loaded again after a folder is deleted, since the deletion may affect them too.
  const tools = useFolderTab({ mediaType: 'music', folders, picker, onDeleted: () => void tracks.refresh() });
  const { upload, menuOf, empty } = useOwnMusicActions(tracks);

  // Choosing the current tab again must return early, or clear() would wipe the search the user is
  // working with. On a real change the search is cleared because it belonged to another kind of
  // list.
  function changeTab(next: Tab) {
    if (next === tab) return;
    setTab(next);
    clear();
  }
  // Moves to 'releases' first, so the list that will hold the new album is already behind the
  // form.
  const newAlbum = () => {
    changeTab('releases');
    setNaming(true);
  };
  // The 'releases' tab gets neither search field nor filter bar, because useOwnAlbums takes no
  // query.
  const header = (
    <GalleryToolbar
      ways={
        !picker && (
          <CreationShortcuts
            mediaType="music"
            others={[{ icon: 'disc', title: 'music.albumForm.createTitle', onPress: newAlbum }]}
          />
        )
      }
      search={tab !== 'releases' && field}
    >
      {tab !== 'releases' && bar}
    </GalleryToolbar>
  );
  const tabs = [
    { key: 'all' as const, title: `${t('music.tabs.all')} (${tracks.total ?? 0})` },
    { key: 'releases' as const, title: `${t('music.tabs.releases')} (${albums.value?.total ?? 0})` },
    { key: 'album' as const, title: `${t('music.tabs.album')} (${folders.total ?? 0})` },
  ];
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          headerLeft: () => <GalleryBackButton />,
          headerRight: () => (
            <HeaderButtons>
              {!picker && !tools.isOrdering && (
                <IconButton icon="cloud-upload-outline" label={t('music.playlist.uploadAudio')} onPress={upload} />
              )}
              {tab === 'album' && tools.buttons}
            </HeaderButtons>
          ),
        }}
      />
      <TabPages
        tabs={tabs}
        widest={GALLERY_MAX_WIDTH}
        value={tab}
        onChange={changeTab}
        render={key =>
          key === 'all' ? (
            <MusicTrackScene
              list={tracks}
              header={header}
              empty={empty}
              menuOf={picker ? undefined : menuOf}
              onPick={picker?.take}
            />
          ) : key === 'releases' ? (
            <ReleaseAlbumsScene albums={albums} header={header} />
          ) : (
            tools.page(header)
          )
        }
      />
      {dialogs}
      {tools.dialog}
      <AlbumFormModal
        visible={isNaming}
        onClose={() => setNaming(false)}
        onSaved={({ _id }) => {
          // The reload isn't awaited: the album opens at once, and the list catches up in the
          // background.
          void albums.reload();
          router.push(`/music/playlist/${_id}?edit=1`);
        }}
      />
    </BodyContainer>
  );
}
