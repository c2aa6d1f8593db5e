/*
 * Shows a reply's picture with its actions, or a spinner in a frame while the picture is being
 * made. Both limit their width by the window's height, so that a tall picture still fits on the
 * screen.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { ReplyPictureActions } from '@/components/storyMedia/ReplyPictureActions';
import { TEXT_STYLES } from '@/constants/textSizes';
import { getPictureDescription, isPending } from '@/services/message/media/replyMedia';
import type { MediaSnapshot, Message } from '@/types/message';
import { SceneImage } from './SceneImage';

interface Props {
  media: MediaSnapshot;
  message: Message;
  choiceId: string;
}

const MAX_WINDOW_HEIGHT_SHARE = 0.8;

export function LightNovelIllustration({ media, message, choiceId }: Props) {
  const { windowHeight } = useLayoutContext();
  const { url, width, height, _isRegenerating } = media;
  // A picture being made again also gives way to the spinner, even if it still has a url.
  if (isPending(media) || _isRegenerating) {
    return <PendingIllustration status={_isRegenerating ? 'Regenerating...' : 'Generating...'} />;
  }
  // A missing or zero size counts as square. In a window 1000 high, a picture of 800 by 1200 has a
  // ratio of about 0.67 and may be 533 wide, which makes it 800 high.
  const ratio = width && height ? width / height : 1;
  return (
    <View style={[styles.picture, { maxWidth: windowHeight * MAX_WINDOW_HEIGHT_SHARE * ratio }]}>
      <SceneImage uri={url} alt={getPictureDescription(media)} mediaWidth={width} mediaHeight={height} />
      <ReplyPictureActions media={media} message={message} choiceId={choiceId} />
    </View>
  );
}

/**
 * Stands in for the unknown size of a pending picture: a window 1000 high allows a width of 450.
 */
const USUAL_RATIO = 9 / 16;

export function PendingIllustration({ status }: { status: string | null }) {
  const { windowHeight } = useLayoutContext();
  return (
    <View style={[styles.picture, styles.waiting, { maxWidth: windowHeight * MAX_WINDOW_HEIGHT_SHARE * USUAL_RATIO }]}>
      <Spinner size="large" />
      {Boolean(status) && <Text style={styles.status}>{status}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    alignSelf: 'center',
    overflow: 'hidden',
    marginTop: 8,
    borderRadius: 16,
    backgroundColor: '#07040D',
  },
  waiting: { aspectRatio: USUAL_RATIO, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 16 },
  status: { ...TEXT_STYLES.note, textAlign: 'center' },
});
