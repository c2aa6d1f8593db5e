/*
 * Shows the songs of one gallery folder and lets the user upload, select, move or delete them.
 * useOwnTracks supplies the list, and the upload action, the song menus, the selection and
 * MusicTrackScene all work on that one list. The screen has three modes: normal, selecting, and
 * picking a song for another screen. Picking hides the header buttons and the menus, while
 * selecting swaps upload for "select all" and adds the bar at the bottom.
 */
import { Stack } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { BodyContainer } from '@/components/kit/BodyContainer';
import { IconButton } from '@/components/kit/IconButton';
import { SignInPrompt } from '@/components/kit/SignInPrompt';
import { useRouteParams } from '@/components/kit/useRouteParams';
import { useAppSelector } from '@/redux/store';
import { mediaIdOfTrack } from '@/services/music/ownTracks';
import { FolderSelectionBar } from '../FolderSelectionBar';
import { GalleryBackButton, HeaderButtons } from '../HeaderButtons';
import { useFolderName } from '../useFolderName';
import { useGallerySelection } from '../useGallerySelection';
import { MusicTrackScene } from './MusicTrackScene';
import { MusicUploadLimitsHint, useOwnMusicActions } from './useOwnMusicActions';
import { useOwnTracks } from './useOwnTracks';
import { usePickTrackForOtherScreen } from './usePickTrackForOtherScreen';

export function MusicFolderScreen() {
  const { t } = useTranslation();
  const { _galleryId } = useRouteParams<{ _galleryId: string }>();
  // False until the sign-in check has settled, so a user whose session is still being restored
  // doesn't see the prompt first.
  const isSignedOut = useAppSelector(({ auth }) => auth.signInSettled && !auth.user);
  if (isSignedOut) return <SignInPrompt text={t('creation.loginToView')} />;
  // The key remounts Folder when the route changes to another folder, so no state of the previous
  // folder carries over.
  return <Folder key={_galleryId} galleryId={_galleryId} />;
}

function Folder({ galleryId }: { galleryId: string }) {
  const { t } = useTranslation();
  const picker = usePickTrackForOtherScreen();
  const name = useFolderName(galleryId);
  const tracks = useOwnTracks({ galleryId });
  const { upload, menuOf, empty } = useOwnMusicActions(tracks, galleryId);
  /** The API moves and deletes songs by the ids of their audio files. */
  const sounds = tracks.items.map(track => ({ _id: mediaIdOfTrack(track) }));
  // The selection holds audio file ids, not track ids. The toggle passed to MusicTrackScene must
  // therefore map each track with mediaIdOfTrack too, or the ticks and the ids given to
  // FolderSelectionBar wouldn't match.
  const selection = useGallerySelection({ key: galleryId, items: sounds }, null);
  return (
    <BodyContainer avoidKeyboard={false}>
      <Stack.Screen
        options={{
          title: name,
          headerLeft: () => <GalleryBackButton />,
          headerRight: () =>
            !picker && (
              <HeaderButtons>
                {selection.isOn ? (
                  <IconButton
                    icon="checkmark-done"
                    label={t('gallery.selectAll')}
                    isOn={selection.hasAll}
                    onPress={selection.toggleAll}
                  />
                ) : (
                  <IconButton icon="cloud-upload-outline" label={t('music.playlist.uploadAudio')} onPress={upload} />
                )}
                <IconButton
                  icon={selection.isOn ? 'close' : 'checkmark-circle-outline'}
                  label={t(selection.isOn ? 'common.close' : 'common.select')}
                  onPress={() => (selection.isOn ? selection.end() : selection.start())}
                />
              </HeaderButtons>
            ),
        }}
      />
      <MusicTrackScene
        list={tracks}
        header={
          <View style={styles.header}>
            {!picker && !selection.isOn && tracks.items.length > 0 && <MusicUploadLimitsHint />}
          </View>
        }
        empty={empty}
        menuOf={picker || selection.isOn ? undefined : menuOf}
        onPick={picker?.take}
        selection={
          selection.isOn
            ? { has: selection.has, toggle: track => selection.toggle({ _id: mediaIdOfTrack(track) }) }
            : undefined
        }
      />
      {selection.isOn && (
        <FolderSelectionBar
          mediaType="music"
          galleryId={galleryId}
          ids={selection.ids}
          onGone={ids => {
            // Here ids are audio file ids, so the songs to drop are found with mediaIdOfTrack; a
            // comparison with track._id would look at the wrong kind of id.
            selection.end();
            tracks.drop(track => ids.includes(mediaIdOfTrack(track)));
          }}
        />
      )}
    </BodyContainer>
  );
}

/**
 * The padded View is rendered even without the hint, so 12 points stay above and below when a
 * selection starts.
 */
const styles = StyleSheet.create({ header: { paddingVertical: 12 } });
