/*
 * Provides what the song screens share: uploading, the menu of a song, and the message for an
 * empty list. Changes go to the server first and are then applied to the given list, so the screen
 * needs no full reload after starring or deleting. It also watches the screen's focus to decide
 * whether music should stop when the user leaves.
 */
import curious from '@assets/vesk/renvi/renvi_curiosity.webp';
import { router, useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { EmptyListMessage } from '@/components/kit/EmptyListMessage';
import { MenuButton } from '@/components/kit/menu/MenuButton';
import { PillButton } from '@/components/kit/PillButton';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import { selectPlayer } from '@/redux/playerSlice';
import { store } from '@/redux/store';
import { deleteTrack, downloadTrack, starTrack } from '@/services/music/ownTracks';
import { pickAndUploadMusicTrack } from '@/services/music/trackUpload';
import { AudioManager, GLOBAL_PLAYER_ID } from '@/services/sound/audioManager';
import type { MusicTrack } from '@/types/music';
import type { OwnTracks } from './useOwnTracks';

/** Music started here stops when the user leaves; music that was already playing continues. */
function listenHere() {
  const { isPlaying, queue } = selectPlayer(store.getState());
  // If nothing is playing on arrival, the set stays empty, so whatever plays on leaving counts as
  // started here.
  const brought = new Set(isPlaying ? queue : []);
  return () => {
    // Tracks are compared by object identity. Music goes on only if the queue still holds a track
    // from before and is really playing; brought music that was paused here is stopped too.
    const isBrought = selectPlayer(store.getState()).queue.some(track => brought.has(track));
    if (!isBrought || !AudioManager.isCurrentlyPlaying(GLOBAL_PLAYER_ID)) void AudioManager.stopAll();
  };
}

export function useOwnMusicActions(tracks: OwnTracks, galleryId?: string) {
  const { t } = useTranslation();
  const { isWideLayout } = useLayoutContext();
  // The callback must keep its identity. With a new function on each render, the focus effect
  // would run its cleanup during the visit and could stop the music.
  useFocusEffect(useCallback(listenHere, []));
  const upload = () => pickAndUploadMusicTrack({ galleryId, onCreated: () => void tracks.refresh() });

  // Uses no hooks, so a list can call it for each row.
  const menuOf = (track: MusicTrack) => {
    const { _id, songTitle, media } = track;
    // This is the state after the press, not the current one, so a song without a star gets the
    // entry for adding it.
    const starred = !media?.starred;
    // The entry has an action only if media exists, which is why media! holds here. The list
    // changes only after starTrack succeeds.
    const star = async () => {
      if (await starTrack(track, starred)) tracks.change(_id, { media: { ...media!, starred } });
    };
    // The song leaves the list only if deleteTrack reports success; otherwise it stays visible.
    const remove = async () => {
      if (await deleteTrack(track)) tracks.drop(one => one._id === _id);
    };
    return (
      <MenuButton
        name={songTitle || t('music.untitled')}
        entries={[
          {
            value: media && (() => void star()),
            translationKey: starred ? 'music.star' : 'music.unstar',
            icon: starred ? 'star-outline' : 'star',
          },
          {
            value: media?.url ? () => void downloadTrack(track) : undefined,
            translationKey: 'music.download',
            icon: 'download-outline',
          },
          {
            value: () => router.push(`/creation/music-track/${_id}/edit`),
            translationKey: 'music.editTrack',
            icon: 'pencil',
          },
          { value: () => void remove(), translationKey: 'music.deleteTrack', icon: 'trash', color: palette.pink[250] },
        ]}
      />
    );
  };
  return {
    upload,
    menuOf,
    empty: (
      <EmptyListMessage isLarge={isWideLayout} picture={curious} text={t('music.empty.noTracks')}>
        <PillButton label={t('music.playlist.uploadAudio')} onPress={upload} style={styles.upload} />
        <MusicUploadLimitsHint />
      </EmptyListMessage>
    ),
  };
}

export function MusicUploadLimitsHint() {
  const { t } = useTranslation();
  return <Text style={styles.limits}>{t('music.upload.limitsHint')}</Text>;
}

const styles = StyleSheet.create({
  upload: { minWidth: 200 },
  limits: { ...TEXT_SIZES[13], color: palette.blueGray[200], fontFamily: 'Roboto-Regular', textAlign: 'center' },
});
