/*
 * Shows the menu for a user's own storyline or character and carries out the choice. The options
 * depend on whether an update is pending and whether the item is mirrored. Viewing and editing
 * only navigate, while starting a chat, setting the visibility and copying send a request under
 * the loading state. Each of these three handles its own errors.
 */
import { type Href, router } from 'expo-router';
import { i18n } from '@/config/i18n';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { api } from '@/helpers/net/api';
import { asApiError } from '@/helpers/net/apiTypes';
import { userErrorMessage } from '@/helpers/net/errorText';
import { retryIfNoResponse } from '@/helpers/net/retries';
import { formatPendingVersionName } from '@/helpers/story/versionName';
import { setLoading, setToast } from '@/redux/appSlice';
import { setSettingsHeaderCollapsed } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { askConfirmation, askSelection, showMessage } from '@/services/dialogs';
import type { FeedItem } from '@/types/feed';
import type { SelectionOption } from '@/types/requests';

interface Own {
  item: FeedItem;
  type: 'storyline' | 'character';
  /**
   * Called after the visibility was changed. The other choices don't use it.
   */
  reload: () => unknown;
}

const go = (path: string) => router.push(path as Href);

/**
 * A pending update gives a storyline separate options for the draft and the live version. A
 * mirrored item can't be edited here, so it offers its visibility instead, and a storyline also a
 * copy.
 */
export function listOwnContentOptions(item: FeedItem, type: Own['type']): SelectionOption[] {
  const { version = 0, pendingRevision, mirroredFrom } = item;
  const draft = pendingRevision && ` (${formatPendingVersionName(i18n.t('storylines.updateDraft'), item)})`;
  // The version is only named when there is a draft to tell it apart from.
  const live = pendingRevision ? ` (v${version})` : '';
  const start = i18n.t('selection.start-chat');
  const view = i18n.t('selection.view');
  const isStory = type === 'storyline';
  const options = [
    isStory && draft && { key: 'startRevision', title: start + draft, color: 'goldenrod' },
    isStory && { key: 'start', title: start + live },
    isStory && draft && { key: 'viewDraft', title: view + draft, color: 'goldenrod' },
    { key: 'view', title: isStory ? view + live : view },
    Boolean(mirroredFrom) && { key: 'setVisibility', title: i18n.t('storylines.mirroredSetVisibility.title') },
    isStory && Boolean(mirroredFrom) && { key: 'importCopy', title: i18n.t('storylines.importCopy.option') },
    !mirroredFrom && { key: 'edit', title: i18n.t('selection.edit') },
  ];
  // Conditions that don't hold leave false or undefined in the list, and these are removed here.
  return options.filter(option => typeof option === 'object');
}

export async function openOwnContentMenu({ item, type, reload }: Own) {
  const path = `/${type}s/${item._id}`;
  // A menu closed without a choice matches none of the keys below, so nothing happens.
  const key = await askSelection({ options: listOwnContentOptions(item, type) });
  if (key === 'start') await start(item, false);
  if (key === 'startRevision') await start(item, true);
  if (key === 'view') go(path);
  if (key === 'viewDraft') go(`${path}?draft=true`);
  if (key === 'edit') go(`${path}/edit`);
  if (key === 'setVisibility') await setVisibility({ item, type, reload });
  if (key === 'importCopy') await copy(item);
}

/**
 * `failed` gets the error and the promise still resolves, so callers need no catch of their own.
 */
async function covered(work: () => Promise<void>, failed: (error: unknown) => void) {
  store.dispatch(setLoading(true));
  try {
    await work();
  } catch (error) {
    failed(error);
  } finally {
    // Runs after a failure as well. Otherwise the loading state would stay on.
    store.dispatch(setLoading(false));
  }
}

async function start({ _id, draft }: FeedItem, isRevision: boolean) {
  const question = {
    message: i18n.t('storylines.draftWarning'),
    confirmText: i18n.t('storylines.startAnyway'),
    confirmColor: 'green',
  };
  // Only an item marked as a draft needs the warning. The question comes before the loading state,
  // so that it isn't covered by it.
  if (draft && !(await askConfirmation(question))) return;
  await covered(
    async () => {
      store.dispatch(setSettingsHeaderCollapsed(false));
      // The `draft` field is left out for the live version instead of being sent as false.
      const body = { _storylineId: _id, ...(isRevision && { draft: true }) };
      const { data } = await retryIfNoResponse(() => api.post<{ _id: string; existing?: boolean }>('chats', body));
      // The server may return a chat that already existed. The user is told so and is taken there
      // in the same way.
      if (data.existing) store.dispatch(setToast({ message: i18n.t('storylines.previousChatSaved') }));
      go(`/chats/${data._id}`);
    },
    error => showSystemAlert(userErrorMessage(error)),
  );
}

const VISIBILITIES = ['public', 'unlisted', 'private'] as const;

async function setVisibility({ item, type, reload }: Own) {
  // No local visibility means public, which is why "public" is sent as null further down.
  const now = item.localVisibility ?? 'public';
  const title = (key: (typeof VISIBILITIES)[number]) => i18n.t(`storylines.mirroredSetVisibility.${key}`);
  const key = await askSelection({
    title: i18n.t('storylines.mirroredSetVisibility.title'),
    options: VISIBILITIES.map(key => ({ key, title: title(key) })),
    selectedKey: now,
  });
  // Closing the selection or picking the current value sends no request.
  if (!key || key === now) return;
  await covered(
    async () => {
      const localVisibility = key === 'public' ? null : key;
      await retryIfNoResponse(() => api.put(`${type}s/${item._id}/mirror-visibility`, { localVisibility }));
      showMessage(i18n.t('profile.settingsUpdated'));
      // The reload is not awaited, so the loading state ends without waiting for its result.
      void reload();
    },
    error => showMessage(userErrorMessage(error), 'error'),
  );
}

async function copy({ _id }: FeedItem) {
  const question = {
    message: i18n.t('storylines.importCopy.confirm'),
    confirmText: i18n.t('storylines.importCopy.confirmButton'),
    confirmColor: 'green',
  };
  if (!(await askConfirmation(question))) return;
  await covered(
    async () => {
      const { data } = await retryIfNoResponse(() => api.post(`storylines/${_id}/import-copy`));
      if (data._id) go(`/storylines/${data._id}/edit`);
    },
    error => {
      // An error that carries a `copyId` means that a copy exists already. It is opened in the
      // editor with an info message, and any other error is shown as such.
      const { copyId } = (asApiError(error).data ?? {}) as { copyId?: string };
      if (!copyId) return showMessage(userErrorMessage(error), 'error');
      showMessage(i18n.t('storylines.importCopy.exists'), 'info');
      go(`/storylines/${copyId}/edit`);
    },
  );
}
