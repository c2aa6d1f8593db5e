/*
 * Lays buttons over a reply's picture to remove, regenerate, report or share it. Regenerating
 * first asks for the way: straight to regenerateChoiceMedia, there by way of the edit sheet, or to
 * chat.generateLightNovel. The calls that regenerate or delete this picture take `place`, which
 * names its chat, message and choice, together with the media id. Two flags open the edit sheet
 * and the report dialog.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useChat } from '@/components/chat/ChatContext';
import { OverPictureButton } from '@/components/kit/OverPictureButton';
import { AiContentReportModal } from '@/components/message/AiContentReportModal';
import { shareImageFile } from '@/helpers/device/share/share';
import { askSelection } from '@/services/dialogs';
import {
  askToDeletePicture,
  deleteReplyPicture,
  type ReplyLocation,
  regenerateChoiceMedia,
} from '@/services/message/media/replyPictureActions';
import type { MediaSnapshot, Message } from '@/types/message';
import { MediaRegenerateSheet } from './MediaRegenerateSheet';

interface Props {
  media: MediaSnapshot;
  message: Message;
  choiceId: string;
}

export function ReplyPictureActions({ media, message, choiceId }: Props) {
  const { t } = useTranslation();
  const chat = useChat();
  const place: ReplyLocation = { chat, messageId: message._id, choiceId };
  // SplitPanel keys this component by picture id, so going to another picture resets both flags
  // and closes what was open.
  const [isReporting, setReporting] = useState(false);
  const [isEditing, setEditing] = useState(false);
  // While it is set, remove and regenerate are disabled; report and share stay usable.
  const { _id: mediaId, url, _isRegenerating: isBusy = false } = media;
  async function askHowToRedraw() {
    // A result other than these three keys matches none of the checks below, so nothing happens.
    const way = await askSelection({
      options: [
        { key: 'regen', title: t('chat.regenerate') },
        { key: 'edit', title: t('chat.editAndRegenerate') },
        { key: 'new', title: t('chat.generateMore') },
      ],
    });
    // Passes neither prompt nor images, unlike the call after the edit sheet. `void` marks the
    // promise as not awaited.
    if (way === 'regen') void regenerateChoiceMedia(place, mediaId);
    if (way === 'edit') setEditing(true);
    // Takes the whole message and no media id, so it is not told which picture was on show.
    if (way === 'new') chat.generateLightNovel(message);
  }
  return (
    <>
      <View style={styles.row}>
        <OverPictureButton
          icon="close"
          label={t('common.remove')}
          disabled={isBusy}
          onPress={() => askToDeletePicture(place, mediaId)}
        />
        <OverPictureButton icon="refresh" label={t('chat.regenerate')} disabled={isBusy} onPress={askHowToRedraw} />
        <View style={styles.gap} />
        {Boolean(mediaId) && (
          <OverPictureButton icon="flag-outline" label={t('dropdownMenu.report')} onPress={() => setReporting(true)} />
        )}
        <OverPictureButton icon="share-outline" label={t('common.share')} onPress={() => shareImageFile(url)} />
      </View>
      {isEditing && (
        <MediaRegenerateSheet
          media={media}
          onClose={() => setEditing(false)}
          onRegenerate={(prompt, images) => {
            // Closes the sheet before the request starts, without waiting for its result. `images`
            // is undefined unless a reference was removed.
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
        onRemove={() => deleteReplyPicture(place, mediaId)}
        onClose={() => setReporting(false)}
      />
    </>
  );
}

/**
 * `gap` takes up the free width in the middle of the row, which pushes report and share to the
 * right end.
 */
const styles = StyleSheet.create({
  row: { position: 'absolute', top: 12, left: 12, right: 12, flexDirection: 'row', gap: 12 },
  gap: { flex: 1 },
});
