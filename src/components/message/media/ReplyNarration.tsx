/*
 * Plays the newest narration of a reply, or shows a spinner while one is being generated and the
 * newest record has no audio yet. ReplyNarration chooses the record and tells whether more audio
 * is coming, Player chooses between the parts and the joined file, and TrackPlayer does the
 * playing. Playback reports travel the other way, through Player to `onReport`.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat, useChatState } from '@/components/chat/ChatContext';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import { TEXT_SIZES } from '@/constants/textSizes';
import type { NarrationPosition } from '@/services/message/media/narrationTrack';
import type { MessageChoice, NarrationPassage, NarrationUsage } from '@/types/message';
import { TrackPlayer } from './TrackPlayer';

interface Props {
  choice: MessageChoice;
  /** The reply is still streaming. */
  isTold: boolean;
  onReport: (report: NarrationPosition) => void;
}

export function ReplyNarration({ choice, isTold, onReport }: Props) {
  const isSpoken = useChatState(state => state.generatingTTSChoiceId === choice._id);
  const record = choice.ttsUsages?.at(-1);
  if (record && (record.url || record.chunks?.length)) {
    // A finished older narration must not start while a new one is being generated.
    const isComing = (isTold || isSpoken) && !record.url;
    // The key gives each record its own Player, so the `isWhole` of an older narration is not
    // carried over to a new one.
    return <Player key={record._id} record={record} streaming={isComing} onReport={onReport} />;
  }
  return isSpoken && <Generating />;
}

/**
 * While a narration is being generated, its parts are played as they arrive; later the server has joined them into one
 * file.
 */
function Player({
  record,
  streaming,
  onReport,
}: { record: NarrationUsage; streaming: boolean } & Pick<Props, 'onReport'>) {
  // Read from the url at mounting only. A url that arrives during playback does not change it,
  // because swapping the source then would interrupt the listener.
  const [isWhole, setWhole] = useState(Boolean(record.url));
  const { narrationHeard } = useChat();
  const isWanted = useChatState(state => state.narrationToHear === record._id);
  const { url, durationMs, text, chunks = [] } = record;
  const whole: NarrationPassage[] = url ? [{ url, durationMs, text }] : [];
  return (
    <TrackPlayer
      key={String(isWhole)}
      chunks={isWhole ? whole : chunks}
      streaming={streaming}
      wanted={isWanted}
      onWantedBegun={narrationHeard}
      onPlaybackStateChange={report => {
        onReport(report);
        // The switch to the joined file waits for the end of playback. It changes the key of
        // TrackPlayer, which mounts anew with a single chunk. If the url is still absent at the
        // end, the parts stay in use.
        if (report.state === 'ended' && url) setWhole(true);
      }}
    />
  );
}

function Generating() {
  const { t } = useTranslation();
  return (
    <View style={styles.line}>
      <Spinner />
      <Text style={styles.text}>{t('chat.generatingTTS')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 12 },
  text: { ...TEXT_SIZES[14], color: palette.whiteAlpha[70] },
});
