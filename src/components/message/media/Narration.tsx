import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat, useChatState } from '@/components/chat/ChatContext';
import { Spinner } from '@/components/kit/Spinner';
import { palette } from '@/constants/palette';
import type { NarrationReport } from '@/services/message/media/narrationTrack';
import type { MessageChoice, NarrationPassage, NarrationUsage } from '@/types/message';
import { TrackPlayer } from './TrackPlayer';

interface Props {
  choice: MessageChoice;
  /** The reply is being told. */
  isTold: boolean;
  onReport: (report: NarrationReport) => void;
}

/** The reply, read aloud: the newest of its narrations. */
export function Narration({ choice, isTold, onReport }: Props) {
  const isSpoken = useChatState(state => state.generatingTTSChoiceId === choice._id);
  const record = choice.ttsUsages?.at(-1);
  if (record && (record.url || record.chunks?.length)) {
    // An earlier narration, which is whole, does not begin by itself while the next is on its way.
    const isComing = (isTold || isSpoken) && !record.url;
    return <Player key={record._id} record={record} streaming={isComing} onReport={onReport} />;
  }
  return isSpoken && <Generating />;
}

/**
 * A narration that is heard while it is spoken plays in the pieces that come in; after its end, and whenever it is met
 * complete, it plays as the one file that the server has made of them.
 */
function Player({
  record,
  streaming,
  onReport,
}: { record: NarrationUsage; streaming: boolean } & Pick<Props, 'onReport'>) {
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
  text: { color: palette.whiteAlpha[70], fontSize: 14 },
});
