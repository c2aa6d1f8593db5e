import Ionicons from '@expo/vector-icons/Ionicons';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Field } from '@/components/kit/form/Field';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { StyledText } from '@/components/kit/StyledText';
import { useIsUnmounted } from '@/components/kit/useIsUnmounted';
import { palette } from '@/constants/palette';
import { userErrorMessage } from '@/helpers/net/errorText';
import { askSelection, showMessage } from '@/services/dialogs';
import { pickAndUploadVideoSound } from '@/services/generation/videoSounds';
import { pick } from '@/services/pickerNavigation';
import type { MusicTrack } from '@/types/music';
import type { AudioGeneration } from '@/types/voice';
import type { VideoSound } from './videoForm';

interface Props {
  sounds: readonly VideoSound[];
  /** Maximum number of sounds. */
  most: number;
  /** Maximum length of each sound in seconds. */
  seconds: number;
  /** Receives an update function, because sounds arrive later than they were requested. */
  onChange: (change: (now: readonly VideoSound[]) => readonly VideoSound[]) => void;
  disabled: boolean;
}

/** The prompt refers to the sounds by their order. */
export function SoundsField({ sounds, most: max, seconds, onChange, disabled }: Props) {
  const { t } = useTranslation();
  const isUnmounted = useIsUnmounted();
  const [isUploading, setUploading] = useState(false);
  // Limit and duplicates are checked against the list at the time of the update, not the one
  // rendered when the dialog opened. With a maximum of 3, a fourth sound or a repeated `mediaId`
  // returns the same list. Unique ids also matter below, where they serve as row keys and decide
  // which sound is removed.
  const add = (sound: VideoSound) =>
    onChange(now =>
      now.length < max && now.every(({ mediaId }) => mediaId !== sound.mediaId) ? [...now, sound] : now,
    );

  async function choose() {
    const texts = 'videoGeneration.audioRefs';
    // An answer that matches none of the three keys ends `choose` without a change.
    const source = await askSelection({
      title: t(`${texts}.pickerTitle`),
      options: [
        { key: 'recitals', title: t(`${texts}.sourceAudioLibrary`), description: t(`${texts}.sourceAudioLibraryDesc`) },
        { key: 'music', title: t(`${texts}.sourceMusicLibrary`), description: t(`${texts}.sourceMusicLibraryDesc`) },
        { key: 'file', title: t(`${texts}.sourceUpload`), description: t(`${texts}.uploadHint`, { max: seconds }) },
      ],
    });
    if (source === 'recitals') {
      const audioGeneration = await pick<AudioGeneration>('/voices?tab=generations&mode=select');
      // Picking nothing leaves `media` undefined, so nothing is added. The length comes from the
      // media if it has one, otherwise from milliseconds: 8500 becomes 8.5. Zero becomes null,
      // meaning unknown.
      const { media, durationMs = 0 } = audioGeneration ?? {};
      if (media?._id)
        add({
          mediaId: media._id,
          title: audioGeneration?.title || t('audioGen.audio'),
          duration: media.duration || durationMs / 1000 || null,
        });
    } else if (source === 'music') {
      const track = await pick<MusicTrack>('/creation/music-gallery?mode=select');
      // `Number` accepts a length given as text; a missing, zero or unreadable one becomes null.
      const { _id: mediaId, duration } = track?.media ?? {};
      if (mediaId) add({ mediaId, title: track?.songTitle || t('music.music'), duration: Number(duration) || null });
    } else if (source === 'file') await upload();
  }
  async function upload() {
    try {
      // The busy state is set through the callback, so `pickAndUploadVideoSound` decides when it
      // begins.
      const sound = await pickAndUploadVideoSound(() => setUploading(true));
      // The user may have left during the upload; then the sound is not added and no error is
      // shown either.
      if (sound && !isUnmounted()) add(sound);
    } catch (error) {
      if (!isUnmounted()) showMessage(userErrorMessage(error) || t('videoGeneration.audioRefs.uploadFailed'), 'error');
    }
    // Reached after success, failure or an empty result, so the button does not remain busy.
    if (!isUnmounted()) setUploading(false);
  }
  return (
    <Field
      title={t('videoGeneration.audioRefs.label')}
      tooltip={t('videoGeneration.audioRefs.desc', { max: max, trim: seconds })}
      style={styles.field}
    >
      {sounds.map((sound, i) => (
        <View key={sound.mediaId} style={styles.sound}>
          <Ionicons aria-hidden name="musical-notes" size={18} color={palette.blue[100]} />
          <StyledText numberOfLines={1} style={styles.title}>
            @Audio{i + 1} {sound.title}
          </StyledText>
          <StyledText size="small">{formatUsedLength(sound)}</StyledText>
          <IconButton
            icon="close"
            size={18}
            label={`${t('common.remove')}, ${sound.title}`}
            disabled={disabled}
            onPress={() => onChange(now => now.filter(({ mediaId }) => mediaId !== sound.mediaId))}
          />
        </View>
      ))}
      {sounds.length < max && (
        <PillButton
          quiet
          height={44}
          label={t('videoGeneration.audioRefs.add', { count: sounds.length, max: max })}
          icon={<Ionicons aria-hidden name="add" size={20} color={palette.blue[100]} />}
          busy={isUploading}
          disabled={disabled}
          onPress={choose}
        />
      )}
    </Field>
  );

  // Shows how much of a sound is used. With a limit of 10 seconds, 12.4 gives "12s → 10s" and 8.5
  // gives "9s".
  function formatUsedLength({ duration }: VideoSound) {
    // With an unknown length there is nothing to compare, so the general note about the limit is
    // shown.
    if (!duration) return t('videoGeneration.audioRefs.trimNote', { max: seconds });
    return `${Math.round(duration)}s${duration > seconds ? ` → ${seconds}s` : ''}`;
  }
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  sound: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingLeft: 14,
    borderRadius: 12,
    backgroundColor: palette.whiteAlpha[8],
  },
  title: { flex: 1, minWidth: 0 },
});
