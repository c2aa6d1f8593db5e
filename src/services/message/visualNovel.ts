/*
 * Offers to view or share the visual novel of the open playthrough, or to show its usage data. A
 * public one is shared directly, while any other is made public first, after a confirmation. Both
 * ways end in `share`, which puts the user's referral code into the link and leaves errors to its
 * callers.
 */
import { router } from 'expo-router';
import { i18n } from '@/config/i18n';
import { SITE_URL } from '@/config/platform';
import { shareText } from '@/helpers/device/share';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { kebabCase } from '@/helpers/text/words';
import { setLoading } from '@/redux/appSlice';
import { store } from '@/redux/store';
import { askConfirmation, askSelection, openModal, say } from '@/services/ask';
import type { VisualNovelChapter } from '@/types/message';

/** What one can do with the visual novel that the open playthrough has become. */
export async function openVisualNovelOptions({ llmUsages, ttsUsages, imageGenUsages }: VisualNovelChapter) {
  const { chatInfo } = store.getState().chat;
  const historyId = chatInfo?.history?._id;
  if (!historyId) return say(i18n.t('messageCard.unableToGetChatHistoryId'), 'error');
  const option = (key: string, text: string) => ({ key, title: i18n.t(`visualNovel.${text}`) });
  const choice = await askSelection({
    options: [option('view', 'viewShareBook'), option('share', 'shareVisualNovel'), option('usage', 'viewUsageInfo')],
  });
  if (choice === 'view') router.push(`/visual-novels/${historyId}`);
  else if (choice === 'usage') {
    // Missing lists become empty ones, so the modal gets three arrays in any case.
    const data = { llmUsages: llmUsages ?? [], ttsUsages: ttsUsages ?? [], imageGenUsages: imageGenUsages ?? [] };
    openModal({ name: 'usage-info', data });
  } else if (choice === 'share') {
    const title = chatInfo.storylineSnapshot?.title;
    // A missing visibility counts as not public, too. `publishAndShare` shows its own errors, so
    // it can stay outside the `try`.
    if (chatInfo.history?.visualNovelVisibility !== 'public') return publishAndShare(historyId, title);
    try {
      await share(historyId, title);
    } catch (error) {
      say(asApiError(error).message || i18n.t('messageCard.failedToShareVisualNovel'), 'error');
    }
  }
}

async function publishAndShare(historyId: string, title: string | undefined) {
  const isSure = await askConfirmation({
    message: i18n.t('visualNovel.shareConfirmMessage'),
    confirmText: i18n.t('visualNovel.makePublicAndShare'),
    confirmStyle: { color: '#FFFFFF' },
  });
  if (!isSure) return;
  store.dispatch(setLoading(true));
  try {
    // Sharing starts only after the server has accepted the change, so a failed request hands out
    // no link.
    await api.put(`visual-novel/${historyId}/visibility`, { visualNovelVisibility: 'public' });
    await share(historyId, title);
    say(i18n.t('messageCard.visualNovelPublic'));
  } catch (error) {
    say(asApiError(error).message || i18n.t('messageCard.failedToUpdateVisibility'), 'error');
  } finally {
    // Runs after success and failure alike; otherwise an error would leave the app in its loading
    // state.
    store.dispatch(setLoading(false));
  }
}

async function share(historyId: string, title: string | undefined) {
  // The link waits for this answer, and a failed request ends the sharing. An answer without a
  // code still gives a link.
  const { data } = await api.get<{ referralCode?: string } | undefined>('users/referral/status');
  const url = visualNovelLink(historyId, title, data?.referralCode);
  const how = await shareText(i18n.t('messageCard.shareVisualNovelMessage', { url }));
  // Only copying needs a message here; other outcomes of `shareText` pass silently.
  if (how === 'copied') say(i18n.t('common.linkCopied'));
}

function visualNovelLink(historyId: string, title = 'visual-novel', code = '') {
  const source = `utm_campaign=share&utm_medium=visual-novel&utm_content=${kebabCase(title)}`;
  // Without a referral code the whole parameter is left out, rather than sent without a value.
  return `${SITE_URL}/visual-novels/${historyId}?${source}${code && `&referralCode=${code}`}`;
}
