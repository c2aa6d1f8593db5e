/*
 * Opens, watches and shares the visual novel made from a chat. The options menu and
 * shareVisualNovel both lead to one of two paths: a direct share, or publishAndShare, which asks
 * for consent and makes the book public before the link goes out. visualNovelLink builds the
 * address for both. Polling, by contrast, works on a single reply and copies its chapters into the
 * chat until the chapter asked for has stopped streaming.
 */
import { router } from 'expo-router';
import { i18n } from '@/config/i18n';
import { SITE_URL } from '@/config/platform';
import { shareText } from '@/helpers/device/share/share';
import { startPolling } from '@/helpers/flow/polling';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { getLocalisedField } from '@/helpers/text/localised';
import { kebabCase } from '@/helpers/text/words';
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { isSameId } from '@/services/chat/messages/messages';
import { askConfirmation, askSelection, openModal, showMessage } from '@/services/dialogs';
import type { MessageChoice, VisualNovelChapter } from '@/types/message';
import type { VisualNovelBook } from '@/types/visualNovel';
import type { ReplyLocation } from './replyPictureActions';

export async function openVisualNovelOptions({ llmUsages, ttsUsages, imageGenUsages }: VisualNovelChapter) {
  const { chatInfo } = store.getState().chat;
  const historyId = chatInfo?.history?._id;
  // The page address and the sharing requests need the history id, so the menu isn't opened
  // without one.
  if (!historyId) return showMessage(i18n.t('messageCard.unableToGetChatHistoryId'), 'error');
  const option = (key: string, text: string) => ({ key, title: i18n.t(`visualNovel.${text}`) });
  const choice = await askSelection({
    options: [option('view', 'viewShareBook'), option('share', 'shareVisualNovel'), option('usage', 'viewUsageInfo')],
  });
  // If the answer is none of the three keys, nothing happens.
  if (choice === 'view') router.push(`/visual-novels/${historyId}`);
  else if (choice === 'usage') {
    const data = { llmUsages: llmUsages ?? [], ttsUsages: ttsUsages ?? [], imageGenUsages: imageGenUsages ?? [] };
    openModal({ name: 'usage-info', data });
  } else if (choice === 'share') {
    const title = chatInfo.storylineSnapshot?.title;
    // Anything but 'public', including a missing value, needs the user's consent first.
    // publishAndShare reports its own errors, so it stays outside the try block.
    if (chatInfo.history?.visualNovelVisibility !== 'public') return publishAndShare(historyId, title);
    try {
      await share(historyId, title);
    } catch (error) {
      showMessage(asApiError(error).message || i18n.t('messageCard.failedToShareVisualNovel'), 'error');
    }
  }
}

const POLL_MS = 2000;

/**
 * The callback returns false after a failed request and while the chapter is streaming, and true
 * once the chapter is finished or absent.
 */
export const pollVisualNovel = ({ chat, messageId, choiceId }: ReplyLocation, chapterId: string) =>
  startPolling(async isWanted => {
    const answer = await api.get<MessageChoice | undefined>(`message-choices/${choiceId}`).catch(() => null);
    // Asked after the response, so that a late answer doesn't change a chat nobody is waiting for.
    if (!isWanted() || !answer?.data) return false;
    const { visualNovels = [] } = answer.data;
    const chapter = visualNovels.find(({ _id }) => _id === chapterId);
    // The whole list is replaced, so other chapters of the reply are refreshed too.
    chat.updateChoice(messageId, choiceId, { visualNovels });
    if (!chapter) showMessage(i18n.t('visualNovel.notMade'), 'error');
    // A chapter that is absent from the answer also gives true, after the error above.
    return !chapter?.streaming;
  }, POLL_MS);

export async function shareVisualNovel(
  historyId: string,
  { visibility, storylineSnapshot: story, owner }: VisualNovelBook,
) {
  if (!story?._id) return;
  // The localised title comes first, then the plain one, then a fixed text if both are empty.
  const title = getLocalisedField(story, 'title') || story.title || 'Visual Novel';
  const { user } = store.getState().auth;
  // Only the owner is offered to publish a private book. In all other cases the link is shared
  // without changing the visibility.
  if (visibility === 'private' && isSameId(owner?._id, user?._id)) return publishAndShare(historyId, title);
  try {
    const how = await shareText(visualNovelLink(historyId, title, user?.referral?.referralCode));
    // Only copying gets a message here; other outcomes pass without one.
    if (how === 'copied') showMessage(i18n.t('common.linkCopied'));
  } catch (error) {
    console.error('Share error:', error);
    showMessage(i18n.t('storylines.sharingFailed'), 'error');
  }
}

async function publishAndShare(historyId: string, title: string | undefined) {
  const isSure = await askConfirmation({
    message: i18n.t('visualNovel.shareConfirmMessage'),
    confirmText: i18n.t('visualNovel.makePublicAndShare'),
    confirmStyle: { color: '#FFFFFF' },
  });
  // Declining leaves both the visibility and the loading indicator untouched.
  if (!isSure) return;
  store.dispatch(setLoading(true));
  try {
    // Publishing comes before sharing, so no link is sent out if it fails. If only the sharing
    // fails, the book remains public.
    await api.put(`visual-novel/${historyId}/visibility`, { visualNovelVisibility: 'public' });
    await share(historyId, title);
    showMessage(i18n.t('messageCard.visualNovelPublic'));
  } catch (error) {
    showMessage(asApiError(error).message || i18n.t('messageCard.failedToUpdateVisibility'), 'error');
  } finally {
    // Also runs after an error; otherwise the loading indicator would stay.
    store.dispatch(setLoading(false));
  }
}

async function share(historyId: string, title: string | undefined) {
  // A failure here isn't caught but passes to the caller, and each caller shows its own message.
  const { data } = await api.get('users/referral/status');
  const url = visualNovelLink(historyId, title, data?.referralCode);
  const how = await shareText(i18n.t('messageCard.shareVisualNovelMessage', { url }));
  if (how === 'copied') showMessage(i18n.t('common.linkCopied'));
}

/**
 * The defaults apply to undefined only. With the code 'abc' the link ends in '&referralCode=abc',
 * and with an empty code that part is left out.
 */
function visualNovelLink(historyId: string, title = 'visual-novel', code = '') {
  // A title from which kebabCase leaves nothing is replaced by 'unknown', so utm_content is never
  // empty.
  const source = `utm_campaign=share&utm_medium=visual-novel&utm_content=${kebabCase(title) || 'unknown'}`;
  return `${SITE_URL}/visual-novels/${historyId}?${source}${code && `&referralCode=${code}`}`;
}
