/*
 * Shows a picture belonging to a reply with buttons to remove, redraw, report and share it, or a
 * placeholder while it is being made. A pending picture is followed by its id, and the result is
 * either kept in the message or dropped from it. Actions on the picture receive the same place,
 * made of the chat, message and choice, so they change the right reply. The edit sheet and the
 * report dialog are governed by local state.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { type ComponentProps, useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { Press } from '@/components/kit/Press';
import { Spinner } from '@/components/kit/Spinner';
import { useLayoutContext } from '@/components/layout/LayoutProvider';
import { MediaRegenerateSheet } from '@/components/storyMedia/MediaRegenerateSheet';
import { palette } from '@/constants/palette';
import { shareImageFile } from '@/helpers/device/share';
import { askSelection } from '@/services/ask';
import { followMedia } from '@/services/generation/jobs';
import { isPending } from '@/services/message/media';
import {
  askToDeletePicture,
  deletePicture,
  dropPicture,
  keepPicture,
  type Place,
  regenerateChoiceMedia,
} from '@/services/message/regenerate';
import type { MediaSnapshot, Message } from '@/types/message';
import { AiContentReportModal } from './AiContentReportModal';
import { SceneImage } from './SceneImage';

interface Props {
  media: MediaSnapshot;
  message: Message;
  choiceId: string;
}

/** Of the window's height, so that a tall picture can be seen whole. */
const TALLEST = 0.8;

/** A picture drawn for a reply, with what can be done about it; before that, the place where it will be. */
export function LightNovelIllustration({ media, message, choiceId }: Props) {
  const { t } = useTranslation();
  const { windowHeight } = useLayoutContext();
  const chat = useChat();
  const place: Place = { chat, messageId: message._id, choiceId };
  // The report dialog stays mounted and is shown through this flag, whereas the edit sheet is
  // mounted only while it is open and so starts afresh each time.
  const [isReporting, setReporting] = useState(false);
  const [isEditing, setEditing] = useState(false);
  const { _id: mediaId, url, width, height, _isRegenerating } = media;
  const isOnItsWay = isPending(media);
  useEffect(() => {
    // Without an id there is nothing to follow yet; the effect runs again when the id arrives.
    if (!isOnItsWay || !mediaId) return;
    // The return value is handed to React as the cleanup, which ends the following on unmount or
    // when the id changes. Other renders don't restart it.
    return followMedia(mediaId, {
      // Any end other than 'ready' takes the placeholder out of the reply, so it doesn't wait
      // forever.
      onEnd: end => (end.how === 'ready' ? keepPicture(place, end.media) : dropPicture(place, mediaId)),
    });
  }, [isOnItsWay, mediaId]);

  // This return must stay below the hooks, because React needs the same hooks in the same order on
  // each render.
  if (isOnItsWay || _isRegenerating) {
    return <PictureOnItsWay status={_isRegenerating ? 'Regenerating...' : 'Generating...'} />;
  }
  async function askHowToRedraw() {
    // An answer that matches none of the three keys leaves the picture as it is.
    const way = await askSelection({
      options: [
        { key: 'regen', title: t('chat.regenerate') },
        { key: 'edit', title: t('chat.editAndRegenerate') },
        { key: 'new', title: t('chat.generateMore') },
      ],
    });
    // Redraws this picture without a new prompt. The edit option reaches the same function later,
    // through the sheet, with a prompt and images.
    if (way === 'regen') void regenerateChoiceMedia(place, mediaId);
    if (way === 'edit') setEditing(true);
    // Unlike the other two options, this one passes the whole message and not the id of this
    // picture.
    if (way === 'new') chat.generateLightNovel(message);
  }
  // Limiting the width limits the height too. A picture of 800 by 1200 in a window 900 high gets a
  // maximum width of 900 * 0.8 * 0.667 = 480, at which it is 720 high. If a dimension is missing
  // or zero, it is treated as square.
  const ratio = width && height ? width / height : 1;
  return (
    <View style={[styles.picture, { maxWidth: windowHeight * TALLEST * ratio }]}>
      <SceneImage uri={url} mediaWidth={width} mediaHeight={height} />
      <View style={styles.buttons}>
        <RoundButton icon="close" label={t('common.remove')} onPress={() => askToDeletePicture(place, mediaId)} />
        <RoundButton icon="refresh" label={t('chat.regenerate')} onPress={askHowToRedraw} />
        <View style={styles.gap} />
        {Boolean(mediaId) && (
          <RoundButton icon="flag-outline" label={t('dropdownMenu.report')} onPress={() => setReporting(true)} />
        )}
        <RoundButton icon="share-outline" label={t('common.share')} onPress={() => shareImageFile(url)} />
      </View>
      {isEditing && (
        <MediaRegenerateSheet
          media={media}
          onClose={() => setEditing(false)}
          onRegenerate={(prompt, images) => {
            // The sheet closes before the request starts, so the user doesn't wait in it for the
            // new picture.
            setEditing(false);
            void regenerateChoiceMedia(place, mediaId, prompt, images);
          }}
        />
      )}
      <AiContentReportModal
        visible={isReporting}
        mediaId={mediaId}
        chatId={chat.chatId}
        choiceId={choiceId}
        onRemove={() => deletePicture(place, mediaId)}
        onClose={() => setReporting(false)}
      />
    </View>
  );
}

/** Most pictures of replies are upright. */
const USUAL_RATIO = 9 / 16;

/** As high and wide as the picture will most likely be. */
export function PictureOnItsWay({ status }: { status: string | null }) {
  // Uses the same formula as the finished picture, with the assumed ratio: a window 900 high gives
  // a maximum width of 405 and a height of 720. The page therefore moves little, if at all, when
  // an upright picture arrives.
  const { windowHeight } = useLayoutContext();
  return (
    <View style={[styles.picture, styles.waiting, { maxWidth: windowHeight * TALLEST * USUAL_RATIO }]}>
      <Spinner size="large" />
      {Boolean(status) && <Text style={styles.status}>{status}</Text>}
    </View>
  );
}

interface ButtonProps {
  icon: ComponentProps<typeof Ionicons>['name'];
  label: string;
  /**
   * The result is unknown and not void, since some handlers return a promise, which is ignored
   * here.
   */
  onPress: () => unknown;
}

/**
 * The hit slop of 6 on each side extends the 32 wide circle to 44. Neighbouring buttons are 12
 * apart, so their touch areas meet without overlapping.
 */
const RoundButton = ({ icon, label, onPress }: ButtonProps) => (
  <Press label={label} hitSlop={6} onPress={onPress} style={styles.button}>
    <Ionicons name={icon} size={18} color={palette.white} />
  </Press>
);

/**
 * The button row lies over the picture, and its flexible gap pushes the report and share buttons
 * to the right edge.
 */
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
  status: { color: palette.whiteAlpha[70], fontSize: 13, textAlign: 'center' },
  buttons: { position: 'absolute', top: 10, left: 10, right: 10, flexDirection: 'row', gap: 12 },
  gap: { flex: 1 },
  button: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: palette.blackAlpha[50],
  },
});
