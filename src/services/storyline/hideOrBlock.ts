/*
 * Lets a player hide a storyline, its category or one of its tags, and block or unblock its
 * author. Hiding only changes the settings in the store, while blocking goes through the server.
 * Hiding the storyline itself and blocking its author both end on the start page.
 */
import { router } from 'expo-router';
import { auth } from '@/config/firebase';
import { i18n } from '@/config/i18n';
import { api, asApiError } from '@/helpers/net/api';
import { capitaliseWord } from '@/helpers/text/words';
import { addHiddenCategory, addHiddenStoryline, addHiddenTag } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import type { Storyline } from '@/types/storyline';
import { askConfirmation, askSelection, showMessage } from '../dialogs';
import { unblock } from '../unblock';

export async function hideStoryline({ _id, title = '', cover, category, tagSnapshots = [] }: Storyline) {
  const { t } = i18n;
  // The capitalised category is the fallback text for a category without a translation.
  const categoryName = category && t(`storylineEdit.categoryOptions.${category}`, capitaliseWord(category));
  const choice = await askSelection({
    title: t('hide.title'),
    options: [
      { key: `storyline:${_id}`, title: t('hide.thisStoryline') },
      ...(category ? [{ key: `category:${category}`, title: t('hide.category', { name: categoryName }) }] : []),
      ...tagSnapshots.flatMap(({ name }) => (name ? { key: `tag:${name}`, title: t('hide.tag', { name }) } : [])),
    ],
  });
  if (!choice) return;
  // Only the first colon separates the kind from the value. "tag:sci:fi" gives the kind "tag" and
  // the value "sci:fi".
  const kind = choice.slice(0, choice.indexOf(':')) as 'storyline' | 'category' | 'tag';
  const what = choice.slice(kind.length + 1);
  if (kind === 'category') store.dispatch(addHiddenCategory(what));
  else if (kind === 'tag') store.dispatch(addHiddenTag(what));
  else store.dispatch(addHiddenStoryline({ _id, title, coverUrl: cover?.url ?? '' }));
  showMessage(t(`hide.${kind}Hidden`));
  if (kind === 'storyline') router.dismissTo('/');
}

/**
 * Blocking leaves the page, so `refresh` only runs after a successful unblocking.
 */
export async function toggleAuthorBlocked(
  { _userId, user }: Pick<Storyline, '_userId' | 'user'>,
  refresh: () => unknown,
) {
  if (!_userId) return;
  if (!user?.blocked) return blockCreator(_userId);
  if (await unblock(_userId)) refresh();
}

async function blockCreator(userId: string) {
  if (!(await askConfirmation({ message: i18n.t('characters.blockConfirm') }))) return;
  try {
    await api.post(`users/${userId}/block`);
  } catch (error) {
    // Returning here skips the token refresh, the success message and the navigation, so the
    // player stays on the page after a failed request.
    return showMessage(asApiError(error).message ?? i18n.t('storylines.genericError'), 'error');
  }
  // The token contains the blocked users. The block is valid even if the refresh fails.
  await auth.currentUser?.getIdToken(true).catch(() => {});
  showMessage(i18n.t('block.creatorBlocked'));
  router.dismissTo('/');
}
