/*
 * Holds the owner's controls for a collection page: header buttons, an editing toolbar, buttons on
 * each song row and the sheets they open. None of them keeps state of its own; they read the
 * shared owner object from usePlaylistEditing and call its methods. The mode set there moves
 * between viewing (null), 'edit' and 'order', and its sheet value decides which sheet is open.
 * Locked actions stay pressable and answer with a message that explains why.
 */
import { router } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { SITE } from '@/config/platform';
import { palette } from '@/constants/palette';
import { IS_WEB } from '@/constants/platform';
import { TEXT_SIZES } from '@/constants/textSizes';
import { showMessage } from '@/services/dialogs';
import { listTrackIds } from '@/services/music/playlistOwnerActions';
import type { MusicTrack } from '@/types/music';
import { ModerationFlagModal } from '../ModerationFlagModal';
import { AddTracksToPlaylistSheet } from './AddTracksToPlaylistSheet';
import { AlbumFormModal } from './AlbumFormModal';
import type { PlaylistEditing } from './usePlaylistEditing';

/** Browsers have arrow buttons for reordering songs; on phones they are dragged. */
export const HAS_SONG_ORDER_ARROWS = IS_WEB;

interface Props {
  owner: PlaylistEditing;
}

/**
 * Publishing appears only where the site's settings allow it. The pencil switches between 'edit'
 * and null, and since isEditing decides the next value, a press while editing ends it.
 */
export function PlaylistOwnerButtons({ owner }: Props) {
  const { t } = useTranslation();
  const { isPublic, isLocked, isEditing } = owner;
  return (
    <>
      {SITE.musicPublishing && (
        <IconButton
          icon={isPublic ? 'globe' : 'globe-outline'}
          label={t(`music.playlist.${isPublic ? 'unpublish' : 'publish'}`)}
          color={isPublic ? palette.green[475] : palette.white}
          isBusy={owner.isPublishing}
          onPress={owner.togglePublic}
        />
      )}
      <IconButton
        icon={isEditing ? 'checkmark' : 'pencil'}
        label={t(isEditing ? 'common.done' : 'common.edit')}
        isOn={isEditing}
        color={isLocked ? palette.whiteAlpha[60] : palette.white}
        onPress={() =>
          isLocked ? showMessage(t('music.playlist.publishedLocked'), 'info') : owner.setMode(isEditing ? null : 'edit')
        }
      />
    </>
  );
}

/**
 * Changing the details is blocked by isPublic, while the pencil above is blocked by isLocked, so a
 * collection can be open to song editing with its details closed.
 */
export function PlaylistEditingTools({ owner }: Props) {
  const { t } = useTranslation();
  // Leaving the order mode goes back to 'edit', not to null, so this toolbar stays on screen.
  const { isAlbum, isPublic, isOrdering, tracks } = owner;
  return (
    <View style={styles.tools}>
      <View style={styles.row}>
        {tracks.length > 0 && <AddButton owner={owner} />}
        <View style={styles.gap} />
        <IconButton
          icon="create-outline"
          label={t(`music.albumForm.${isAlbum ? 'editTitle' : 'editPlaylistTitle'}`)}
          color={isPublic ? palette.whiteAlpha[60] : palette.white}
          onPress={() =>
            isPublic ? showMessage(t('music.playlist.publishedMetaLocked'), 'info') : owner.setSheet('details')
          }
        />
        <IconButton
          icon="swap-vertical"
          label={t('gallery.reorder')}
          isOn={isOrdering}
          onPress={() => owner.setMode(isOrdering ? 'edit' : 'order')}
        />
        <IconButton
          icon="trash-outline"
          label={t('common.delete')}
          color={palette.red[300]}
          onPress={owner.removeAll}
        />
      </View>
      {isOrdering && (
        <Text style={styles.hint}>
          {t(`music.playlist.${HAS_SONG_ORDER_ARROWS ? 'reorderHintWeb' : 'reorderHint'}`)}
        </Text>
      )}
    </View>
  );
}

function AddButton({ owner: { isAlbum, isEditing, setSheet } }: Props) {
  const { t } = useTranslation();
  // Adding songs through the sheet is for albums that are being edited. The check sits here
  // because the toolbar and the empty list both show this button.
  if (!isEditing || !isAlbum) return null;
  return <PillButton label={t('music.playlist.addTracks')} onPress={() => setSheet('tracks')} height={44} />;
}

/**
 * Fills the empty list. An album gets the same button as the toolbar, so it shows nothing until
 * editing starts; a playlist's owner is sent to the music search instead, and other visitors see
 * no button.
 */
export function AddFirstSongButton({ owner }: Props) {
  const { t } = useTranslation();
  if (owner.isAlbum) return <AddButton owner={owner} />;
  if (!owner.isOwner) return null;
  return <PillButton label={t('music.hub.search')} onPress={() => router.push('/music?section=search')} height={44} />;
}

export function PlaylistSongEditingButtons({ owner, track, index }: Props & { track: MusicTrack; index: number }) {
  const { t } = useTranslation();
  // The song's name goes into each label, so that a screen reader can tell the otherwise equal
  // buttons of different rows apart.
  const name = track.songTitle || t('music.untitled');
  // Outside the order mode, a row being edited offers removal only.
  if (!owner.isOrdering) {
    return (
      <IconButton
        icon="remove-circle-outline"
        label={`${t('common.remove')}: ${name}`}
        onPress={() => owner.removeTrack(track)}
        color={palette.red[300]}
      />
    );
  }
  // Each arrow moves the song by one place. With 3 songs, index 0 can't go up and index 2 can't go
  // down, so moveTrack never gets an index outside the list from here.
  return (
    <>
      <IconButton
        icon="chevron-up"
        label={`${t('music.playlist.moveUp')}: ${name}`}
        disabled={index === 0}
        onPress={() => owner.moveTrack(index, index - 1)}
      />
      <IconButton
        icon="chevron-down"
        label={`${t('music.playlist.moveDown')}: ${name}`}
        disabled={index === owner.tracks.length - 1}
        onPress={() => owner.moveTrack(index, index + 1)}
      />
    </>
  );
}

/**
 * One sheet value drives both sheets, so opening one closes the other. The moderation flag is
 * separate and can show over either.
 */
export function PlaylistEditingSheets({ owner }: Props) {
  const { playlist, tracks, sheet, setSheet, flag } = owner;
  return (
    <>
      <AddTracksToPlaylistSheet
        visible={sheet === 'tracks'}
        playlistId={playlist._id}
        existingTrackIds={listTrackIds(tracks)}
        onClose={() => {
          setSheet(null);
          // Renews the page on every close, whether or not songs were added, as the sheet doesn't
          // report that here.
          void owner.renew();
        }}
        onFlowNavigate={owner.comeBackForMore}
      />
      <AlbumFormModal
        visible={sheet === 'details'}
        album={playlist}
        onClose={() => setSheet(null)}
        onSaved={() => void owner.renew()}
      />
      <ModerationFlagModal flag={flag} onClose={owner.dismissFlag} />
    </>
  );
}

const styles = StyleSheet.create({
  tools: { gap: 8, paddingHorizontal: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  gap: { flex: 1 },
  hint: { ...TEXT_SIZES[13], color: palette.blueGray[200], fontFamily: 'Roboto-Regular' },
});
