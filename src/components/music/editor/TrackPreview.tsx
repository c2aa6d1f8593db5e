/*
 * Shows the song being edited and lets the user hear it through the app's shared music player. The
 * play state comes from that player and is matched by track id, so the disc also reflects playback
 * that was started elsewhere. Leaving the screen stops the sound if this song is the current one.
 * A narrow layout gets a compact card, a wide one a scrolling pane with description and lyrics.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { palette } from '@/constants/palette';
import { formatPlaybackTime } from '@/helpers/text/format';
import { selectCurrentTrack } from '@/redux/playerSlice';
import { store } from '@/redux/store';
import { MusicPlayerService, toLeanTrack } from '@/services/music/musicPlayer';
import { AudioManager } from '@/services/sound/audioManager';
import type { MusicTrack } from '@/types/music';
import { Cover } from '../Cover';
import { joined } from '../collections';
import { PlayDisc } from '../PlayDisc';
import { useCurrentSong } from '../usePlaying';

interface Props {
  /** As the form has it now. */
  track: MusicTrack;
  /**
   * Name of the model, shown beside the duration unless the song is instrumental.
   */
  model?: string;
  /** Beside the form there is room for everything. */
  isWide: boolean;
}

/** The song that is being edited, to be heard. */
export function TrackPreview({ track, model, isWide }: Props) {
  const { t } = useTranslation();
  const { _id, songTitle, description, imageUrl, media, lyrics, isInstrumental } = track;
  const current = useCurrentSong();
  const isCurrent = current.currentId === _id;
  // The player may be playing a different song, so its own isPlaying is not enough.
  const isPlaying = isCurrent && current.isPlaying;
  // The effect does nothing on focus and returns only a cleanup, which runs when the screen loses
  // focus or unmounts. The current track is read from the store at that moment. Taking it from
  // `current` would need it as a dependency, and then each change of track would run the cleanup
  // while the screen is still open.
  useFocusEffect(
    useCallback(
      () => () => {
        if (selectCurrentTrack(store.getState())?._id === _id) void AudioManager.stopAll();
      },
      [_id],
    ),
  );
  // Pauses if this song is playing, resumes if it is current but paused, and otherwise starts it,
  // replacing whatever the player had. The disc is the only way to get here and is rendered only
  // with a media URL.
  function play() {
    if (isPlaying) MusicPlayerService.pause();
    else if (isCurrent) void MusicPlayerService.resume();
    else void MusicPlayerService.playTrack(toLeanTrack(track)!);
  }
  const title = songTitle || t('music.untitledTrack');
  // A missing, zero or unreadable duration becomes null and is shown as dashes; a text such as
  // "185" is converted to 185.
  const facts = joined(
    formatPlaybackTime(Number(media?.duration) || null, '--:--'),
    isInstrumental ? t('music.instrumental') : model,
  );
  // Falsy without a media URL. The wide layout then shows a notice in its place, the card leaves
  // the space free.
  const disc = media?.url && <PlayDisc title={title} isPlaying={isPlaying} onPress={play} size={isWide ? 60 : 48} />;
  if (!isWide) {
    return (
      <View style={styles.card}>
        <Cover pictures={[imageUrl]} size={64} />
        <View style={styles.words}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={styles.fact}>
            {facts}
          </Text>
        </View>
        {disc}
      </View>
    );
  }
  return (
    <ScrollView contentContainerStyle={styles.pane}>
      <Cover pictures={[imageUrl]} size={260} />
      <Text style={[styles.title, styles.large]}>{title}</Text>
      <Text style={styles.fact}>{facts}</Text>
      {disc || <Text style={styles.fact}>{t('music.noPreview')}</Text>}
      <Words title={t('music.descriptionLabel')} text={description} />
      {!isInstrumental && <Words title={t('music.lyrics')} text={lyrics} />}
    </ScrollView>
  );
}

/**
 * Renders nothing for a missing or empty text, so no heading stands alone.
 */
const Words = ({ title, text }: { title: string; text?: string | null }) =>
  text ? (
    <View style={styles.text}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.lines}>{text}</Text>
    </View>
  ) : null;

/**
 * `large` is applied after `title` and overrides its font size and line height.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderRadius: 18,
    backgroundColor: palette.whiteAlpha[6],
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  pane: { alignItems: 'center', gap: 14, padding: 32 },
  title: { color: palette.white, fontFamily: 'Poppins-Medium', fontSize: 16, lineHeight: 24 },
  large: { maxWidth: 480, fontSize: 24, lineHeight: 34, textAlign: 'center' },
  fact: { color: palette.blueGray[200], fontFamily: 'Roboto-Regular', fontSize: 14, lineHeight: 20 },
  text: { width: '100%', maxWidth: 560, gap: 4, marginTop: 12 },
  lines: { color: palette.blueGray[100], fontFamily: 'Roboto-Regular', fontSize: 15, lineHeight: 24 },
});
