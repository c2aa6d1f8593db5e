/*
 * Draws the voice that the editor is currently about, in two forms: a full pane and a compact
 * card. Both take the same voice description and the same sample player, and derive the play
 * button from the player's shared state by comparing addresses. The pane also covers the time
 * before there is a voice, showing either progress or an invitation to begin. Neither form keeps
 * state of its own.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ReactNode, useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ExcitedAssistantPicture } from '@/components/generation/EmptyStudioResult';
import { EMPTY_RESULT_STYLE } from '@/components/generation/emptyResultStyle';
import { IconButton } from '@/components/kit/IconButton';
import { SelectablePictureThumbnail } from '@/components/kit/look/SelectablePictureThumbnail';
import { PillButton } from '@/components/kit/PillButton';
import { Spinner } from '@/components/kit/Spinner';
import { StyledText } from '@/components/kit/StyledText';
import { palette } from '@/constants/palette';
import { formatPlaybackTime } from '@/helpers/text/format';
import type { EditorSamplePlayer } from './useVoiceSamplePlayer';

/** A saved voice, or the selected preview. */
export interface SavedOrPreviewedVoice {
  /**
   * Shown as the title and added to the spoken label of the play button, so listeners know which
   * voice it plays.
   */
  name: string;
  /** Status text, such as saved, selected or cloned. */
  state: string;
  cover?: string | null;
  /**
   * Without it there is no play button, and the status line shows no times.
   */
  sampleUrl?: string;
  /**
   * The words belonging to the sample. Missing or empty text leaves no gap, as the element is not
   * drawn.
   */
  script?: string;
}

interface Props {
  /**
   * Takes precedence over progress: while a voice is given, the pane shows it and draws neither
   * the progress nor the empty texts.
   */
  voice: SavedOrPreviewedVoice | null;
  /**
   * Picture for the state without a voice. Once there is a voice, its own cover is used instead.
   */
  cover?: string | null;
  /**
   * Null means that nothing is under way. An empty string still counts as progress, because the
   * checks compare with null.
   */
  progress: string | null;
  emptyTitle: string;
  emptyHint?: string;
  sound: EditorSamplePlayer;
  /**
   * Placed between the heading and the scrolling box, so this content stays put while the voice
   * scrolls.
   */
  children?: ReactNode;
}

/**
 * Chooses between three views: the voice, the progress of a job, or the empty texts. The assistant
 * picture appears only in the last of these, while the cover thumbnail is shown in both views
 * without a voice.
 */
export function CurrentVoicePane({ voice, cover, progress, emptyTitle, emptyHint, sound, children }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.pane}>
      <StyledText size="title" accessibilityRole="header">
        {t('voiceEdit.preview')}
      </StyledText>
      {children}
      <ScrollView style={styles.box} contentContainerStyle={styles.content}>
        {voice ? (
          <Hero voice={voice} sound={sound} />
        ) : (
          <>
            <View style={styles.cover}>
              {progress === null && <ExcitedAssistantPicture />}
              <SelectablePictureThumbnail uri={cover} icon="mic-outline" size={200} isChosen={false} />
            </View>
            {progress !== null ? (
              <Progress text={progress} />
            ) : (
              <View style={styles.words}>
                <StyledText size="title">{emptyTitle}</StyledText>
                {Boolean(emptyHint) && <StyledText size="note">{emptyHint}</StyledText>}
              </View>
            )}
          </>
        )}
      </ScrollView>
    </View>
  );
}

/**
 * The status role makes a screen reader announce changes of the text without moving the focus.
 */
const Progress = ({ text }: { text: string }) => (
  <View role="status" style={styles.progress}>
    <Spinner />
    <StyledText size="text" style={styles.text}>
      {text}
    </StyledText>
  </View>
);

function Hero({ voice, sound: { samples, state } }: { voice: SavedOrPreviewedVoice; sound: EditorSamplePlayer }) {
  const { t } = useTranslation();
  const { name, cover, sampleUrl: url, script } = voice;
  // Prepares the sample as soon as its address is known or changes, before the user presses play.
  useEffect(() => {
    if (url) samples.prepare(url);
  }, [samples, url]);
  // The player is shared, and its state describes one address at a time. Without this comparison,
  // another sample's position and playing state would show up on this voice.
  const isOurs = state.url === url;
  const isPlaying = isOurs && state.isPlaying;
  // Position first, then length. The position is 0 unless this sample is the player's current one,
  // but the length is looked up by address and so can appear before playing. If another sample is
  // 3 seconds in, this voice still starts from 0.
  const times = [isOurs ? state.currentTime : 0, state.lengths[url ?? '']].map(seconds => formatPlaybackTime(seconds));
  return (
    <View style={styles.hero}>
      <View style={styles.line}>
        <SelectablePictureThumbnail uri={cover} icon="mic-outline" size={120} isChosen={false} />
        <View style={styles.title}>
          <StyledText size="heading" numberOfLines={2}>
            {name}
          </StyledText>
          <StyledText size="note">{url ? `${voice.state} · ${times.join(' / ')}` : voice.state}</StyledText>
          {url && (
            <PillButton
              height={44}
              label={t(isPlaying ? 'voiceEdit.pause' : 'voiceEdit.play')}
              spoken={`${t(isPlaying ? 'voiceEdit.pause' : 'voiceEdit.play')}, ${name}`}
              icon={<Ionicons aria-hidden name={isPlaying ? 'pause' : 'play'} size={18} color={palette.white} />}
              onPress={() => samples.toggle(url)}
              style={styles.play}
            />
          )}
        </View>
      </View>
      {Boolean(script) && <StyledText size="text" style={styles.script}>{`"${script}"`}</StyledText>}
    </View>
  );
}

interface CardProps {
  voice: SavedOrPreviewedVoice;
  /**
   * While this is not null, it replaces the status and script, and the close and play buttons are
   * gone, so the card cannot be dismissed in the middle of a job.
   */
  progress: string | null;
  sound: EditorSamplePlayer;
  onClose: () => void;
}

/**
 * Shows no playback times and, unlike Hero, does not prepare the sample; the address goes straight
 * to toggle on a press. The thumbnail is marked as chosen once no progress is shown.
 */
export function CurrentVoiceCard({ voice, progress, sound: { samples, state }, onClose }: CardProps) {
  const { t } = useTranslation();
  const { name, cover, sampleUrl: url, script } = voice;
  // Both conditions are needed: the player may be playing a different sample, or be paused on this
  // one.
  const isPlaying = state.isPlaying && state.url === url;
  return (
    <View style={styles.card}>
      <SelectablePictureThumbnail uri={cover} icon="mic-outline" size={96} isChosen={progress === null} />
      <View style={styles.facts}>
        <StyledText size="title" numberOfLines={1}>
          {name}
        </StyledText>
        {progress !== null ? (
          <Progress text={progress} />
        ) : (
          <>
            <StyledText size="note">{voice.state}</StyledText>
            {Boolean(script) && (
              <StyledText size="note" numberOfLines={3} style={styles.script}>
                {script}
              </StyledText>
            )}
          </>
        )}
      </View>
      {progress === null && (
        <View>
          <IconButton icon="close" label={t('common.close')} onPress={onClose} />
          {url && (
            <IconButton
              icon={isPlaying ? 'stop' : 'play'}
              label={`${t(isPlaying ? 'voiceEdit.pause' : 'voiceEdit.play')}, ${name}`}
              onPress={() => samples.toggle(url)}
            />
          )}
        </View>
      )}
    </View>
  );
}

/**
 * minWidth 0 lets the text column shrink below the width of its content on the web, so a long name
 * is cut off instead of pushing the buttons out of the card. In the box, flex comes after the
 * spread so that it wins over a value from the shared style.
 */
const styles = StyleSheet.create({
  pane: { flex: 1, gap: 14 },
  box: { ...EMPTY_RESULT_STYLE, flex: 1 },
  cover: { alignItems: 'center' },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 18, padding: 24 },
  words: { alignItems: 'center', gap: 6 },
  progress: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  text: { flexShrink: 1 },
  hero: { width: '100%', maxWidth: 560, gap: 22 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 20 },
  title: { flexGrow: 1, flexBasis: 200, gap: 4 },
  facts: { flex: 1, minWidth: 0, gap: 4 },
  play: { alignSelf: 'flex-start', marginTop: 8 },
  script: { fontStyle: 'italic' },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    padding: 12,
    borderRadius: 16,
    borderWidth: 1,
    borderColor: palette.blue[375],
    backgroundColor: palette.navy[650],
  },
});
