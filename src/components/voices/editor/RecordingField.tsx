/*
 * Lets the user choose a recording to clone a voice from, listen to it and see whether its size
 * and length are within the limits. A newly picked file takes the place of the recording stored
 * with a saved voice. The parent owns the picked file, while the length comes from the shared
 * sample player once it is known for that address.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Field } from '@/components/kit/form/Field';
import { IconButton } from '@/components/kit/IconButton';
import { PillButton } from '@/components/kit/PillButton';
import { palette } from '@/constants/palette';
import { TEXT_SIZES, TEXT_STYLES } from '@/constants/textSizes';
import { MAX_RECORDING_SECONDS, MAX_VOICE_RECORDING_MB, MIN_RECORDING_SECONDS } from '@/constants/voices';
import { pickRecording } from '@/services/voices/voiceFiles';
import { formatRecordingInfo } from '@/services/voices/voiceForm';
import type { PickedFile } from '@/types/voice';
import type { EditorSamplePlayer } from './useVoiceSamplePlayer';

interface Props {
  picked: PickedFile | null;
  /** Recording from which a saved voice was cloned. */
  storedUrl?: string;
  /**
   * Null takes back the picked file. The field then returns to the stored recording, if there is
   * one.
   */
  onChange: (file: PickedFile | null) => void;
  sound: EditorSamplePlayer;
  /**
   * Blocks uploading and removing; listening remains possible.
   */
  disabled: boolean;
}

export function RecordingField({ picked, storedUrl, onChange, sound: { samples, state }, disabled }: Props) {
  const { t } = useTranslation();
  // This one address drives preparing, playing and the length lookup, so all three refer to the
  // same recording.
  const url = picked?.uri ?? storedUrl;
  // Runs again when a different file is picked, so that its length can be found without playing it
  // first.
  useEffect(() => {
    if (url) samples.prepare(url);
  }, [samples, url]);
  async function upload() {
    const file = await pickRecording();
    // If no file was chosen, the present one is kept; removal has a button of its own.
    if (file) onChange(file);
  }
  // 0 stands for a length that is not known yet, as well as for having no recording.
  const seconds = (url && state.lengths[url]) || 0;
  // The limits are judged by the shared helper, not here. The two flags simply colour the size and
  // the length red when they are false.
  const { megabytes, length, isLight, isLong } = formatRecordingInfo(picked?.size, seconds);
  // The editor shares one player, so the address must match too, or this button would show pause
  // while another sample plays.
  const isPlaying = state.isPlaying && state.url === url;
  // Size is shown only for a picked file, as no size is at hand for a stored one; the general
  // limit stands in for it. A length of 0 is replaced by the limit text in the same way. Rounding
  // is for display: 1.5 MB reads "1.50 MB" and 12.34 seconds reads "12.3s". The remove button also
  // needs a picked file, so a stored recording can be replaced here but not removed.
  return (
    <Field title={t('voiceEdit.audio')} tooltip={t('voiceEdit.audioUploadHint')} required>
      <View style={styles.card}>
        <Ionicons aria-hidden name="mic-outline" size={26} color={palette.blue[100]} />
        {url ? (
          <>
            <View style={styles.words}>
              {Boolean(picked?.name) && (
                <Text numberOfLines={1} style={styles.name}>
                  {picked?.name}
                </Text>
              )}
              <Text style={styles.facts}>
                <Text style={!isLight && styles.wrong}>
                  {picked ? `${megabytes.toFixed(2)} MB / ${MAX_VOICE_RECORDING_MB} MB` : t('voiceEdit.maxFileSize')}
                </Text>
                {' · '}
                <Text style={!isLong && styles.wrong}>
                  {length
                    ? `${length.toFixed(1)}s / ${MIN_RECORDING_SECONDS}-${MAX_RECORDING_SECONDS}s`
                    : t('voiceEdit.maxLength')}
                </Text>
              </Text>
            </View>
            <IconButton
              icon={isPlaying ? 'pause' : 'play'}
              label={`${t(isPlaying ? 'voiceEdit.pause' : 'voiceEdit.play')}, ${t('voiceEdit.audio')}`}
              onPress={() => samples.toggle(url)}
            />
            {picked && (
              <IconButton
                icon="close"
                label={`${t('common.remove')}, ${t('voiceEdit.audio')}`}
                disabled={disabled}
                onPress={() => onChange(null)}
              />
            )}
          </>
        ) : (
          <Text style={[styles.words, styles.facts]}>{t('voiceEdit.selectAudio')}</Text>
        )}
      </View>
      <PillButton
        quiet
        height={44}
        label={t('imageEdit.uploadFromDevice')}
        spoken={`${t('imageEdit.uploadFromDevice')}, ${t('voiceEdit.audio')}`}
        icon={<Ionicons aria-hidden name="cloud-upload-outline" size={18} color={palette.blue[100]} />}
        disabled={disabled}
        onPress={upload}
      />
    </Field>
  );
}

/**
 * The minimum height keeps the card from collapsing when it holds one line of text, and minWidth 0
 * lets a long file name be cut off instead of pushing the buttons aside.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 12,
    borderWidth: 1,
    borderColor: palette.whiteAlpha[12],
    backgroundColor: palette.whiteAlpha[6],
  },
  words: { flex: 1, minWidth: 0, gap: 2 },
  name: { ...TEXT_SIZES[14], color: palette.white },
  facts: TEXT_STYLES.note,
  wrong: { color: palette.red[275] },
});
