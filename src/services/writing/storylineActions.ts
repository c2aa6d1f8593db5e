/*
 * Builds the actions of a storyline editor around one draft in the store. Every call of `held()`
 * reads the store again, so a step that runs after a dialog or a request sees the draft as it is
 * then. `save` goes through its checks and questions first and then hands over to `send`, which
 * lets `saveRecord` do the uploads and the request. `resubmit` and one choice in `appeal` lead
 * back into `save`. The editor is closed with `finish` only after a successful save or deletion,
 * or after an appeal that leaves no unsaved changes.
 */
import { i18n } from '@/config/i18n';
import { palette } from '@/constants/palette';
import { showSystemAlert } from '@/helpers/device/systemAlert';
import { api } from '@/helpers/net/api';
import { userErrorMessage } from '@/helpers/net/errorText';
import { deleteRecordIfExists, retryIfNoResponse } from '@/helpers/net/retries';
import { prepareStorylineForEdit } from '@/helpers/story/prepareForEdit';
import { calculateVisualNovelReadiness } from '@/helpers/story/visualNovelReadiness';
import { getUpdateStatus } from '@/helpers/text/grades';
import { updateUserCounts } from '@/redux/authSlice';
import type { DraftKey } from '@/redux/editSlice';
import { store } from '@/redux/store';
import { requireFullAccount } from '@/services/auth/fullAccount';
import { askConfirmation, askSelection, showMessage } from '@/services/dialogs';
import {
  discardDraft,
  isDraftDirty,
  keepDraftOpenDuring,
  mergeServerDataIntoDraft,
  replaceDraft,
} from '@/services/recordDrafts';
import { runWithLoadingLayer } from '@/services/runWithLoadingLayer';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import type { UserProfile } from '@/types/user';
import { saveRecord } from './recordSave';
import { showSavedMessage } from './showSavedMessage';

/**
 * `loadCastAndReview` copies these fields from the server into the draft. Because of `satisfies`,
 * a name that isn't a key of `Storyline` fails to compile.
 */
const FIELDS_CHANGED_BY_REVIEW = [
  'status',
  'reason',
  'appealReason',
  'revision',
  'pendingRevision',
  'draft',
  'version',
  'publishedAt',
] as const satisfies (keyof Storyline)[];

interface Options {
  place: DraftKey<'storyline'>;
  finish: () => void;
  show: (tab: 'story' | 'publish') => void;
}

export function createStorylineActions({ place, finish, show }: Options) {
  // The cast hides that the entry is undefined while no draft is open. Callers that destructure
  // the result need an open draft; `refreshCast` checks with `?.` instead.
  const held = () => store.getState().edit.drafts[place] as { record: Partial<Storyline>; saved: Partial<Storyline> };
  const isDirty = () => isDraftDirty(store.getState(), place);
  const read = async () => (await api.get<Storyline>(`storylines/${held().record._id}`)).data;

  async function loadCastAndReview() {
    const now = await read();
    const { characters, personas } = now;
    // A listed field that the server leaves out is still passed on, as a key with the value
    // `undefined`.
    mergeServerDataIntoDraft(place, {
      characters,
      personas,
      ...Object.fromEntries(FIELDS_CHANGED_BY_REVIEW.map(name => [name, now[name]])),
    });
    return { characters, personas };
  }

  async function save() {
    const { record, saved } = held();
    const isPublic = record.visibility === 'public';
    // The category is required for private storylines too, tags only for public ones. The tab is
    // switched before the message appears, so the field in question is in view.
    if (!record.category) {
      show('story');
      return showMessage(i18n.t('storylineEdit.categoryRequired'), 'error');
    }
    if (isPublic && !record.tags?.length) {
      show('publish');
      return showMessage(i18n.t('storylineEdit.tagsRequired'), 'error');
    }
    // Guests can save stories, but need a full account to publish them.
    if (isPublic && !requireFullAccount()) return;
    const old = outdated(record);
    if (old.length) {
      const message = i18n.t('storylineEdit.outdatedCharactersWarning', { names: old.join(', ') });
      if (!(await askConfirmation({ message, confirmText: i18n.t('storylineEdit.saveAnyway') }))) return;
    }
    // Applies to an approved storyline that is already public on the server and stays public in
    // the form. Closing the selection without a choice sends nothing. The `return` keeps such
    // updates from also getting the question about public content below.
    if (isPublic && saved.publishedAt && saved.status === 'approved' && saved.visibility === 'public') {
      const way = await askSelection({
        options: [
          { key: 'submit', title: i18n.t('storylineEdit.submitUpdateForReview') },
          { key: 'draft', title: i18n.t('storylineEdit.saveUpdateAsDraft') },
        ],
      });
      if (way) await send(way === 'draft');
      return;
    }
    // A missing `draft` counts as a submission too, so a new public storyline gets the question.
    if (isPublic && record.draft !== true) {
      if (record.characterSnapshots?.some(({ draft }) => draft))
        showSystemAlert(i18n.t('storylineEdit.characterDraftWarning'));
      const question = {
        message: i18n.t('storylineEdit.publicContentWarning'),
        confirmText: i18n.t('storylineEdit.submit'),
        confirmStyle: { color: palette.goldenrod },
      };
      if (!(await askConfirmation(question))) return;
    }
    await send(false);
  }

  async function send(asDraft: boolean) {
    // Must be read before the save, which can write an `_id` into the draft when it finds that an
    // earlier request already created the record.
    const isNew = !held().record._id;
    try {
      const answer = await saveRecord<'storyline'>({
        place,
        saving: i18n.t('storylineEdit.saving'),
        // Receives the merged record, so readiness is calculated from what is really sent.
        // `saveRecord` drops an empty `videoCoverThumbnail` from the request, but adds these
        // fields after that step; the explicit `null` therefore reaches the server and clears the
        // thumbnail of an existing storyline.
        complete: storyline => ({
          visualNovelReady: calculateVisualNovelReadiness(storyline).totalPercent >= 100,
          ...(asDraft && { saveAsDraft: true }),
          ...(storyline._id && !storyline.videoCover && { videoCover: null, videoCoverThumbnail: null }),
        }),
      });
      // No answer means that the save was cancelled, so the editor stays open without a message.
      if (!answer) return;
      showSavedMessage('storyline', isNew);
      finish();
    } catch (error) {
      console.error('saveStoryline error:', error);
      showMessage(userErrorMessage(error), 'error');
    }
  }

  async function sendAppeal(message: string) {
    const { _id } = held().record;
    try {
      await api.post(`storylines/${_id}/appeal`, { message });
    } catch (error) {
      showMessage(userErrorMessage(error), 'error');
      return false;
    }
    // Checked after the request, so edits made in the meantime also keep the editor open. In that
    // case the new status is merged into the draft instead of closing it.
    if (!isDirty()) {
      showMessage(i18n.t('storylineEdit.appealSubmitted'));
      finish();
      return true;
    }
    showMessage(i18n.t('storylineEdit.appealSubmittedStay'));
    mergeServerDataIntoDraft(place, createAppealFields(held().record, message));
    return true;
  }

  return {
    save,
    reloadCast: async () => {
      let cast: Partial<Storyline> | undefined;
      await runWithLoadingLayer(async () => {
        cast = await loadCastAndReview();
      });
      return cast;
    },
    // Failures are swallowed, so the promise of a load resolves either way. A storyline without an
    // `_id` has nothing to load.
    refreshCast: () =>
      held()?.record._id
        ? loadCastAndReview().then(
            () => {},
            () => {},
          )
        : Promise.resolve(),

    async resubmit() {
      if (isDirty()) return save();
      showMessage(i18n.t('storylineEdit.resubmitNoChanges'), 'info');
    },

    // Resolves to true only if the appeal was sent successfully. Choosing to resubmit gives false
    // even when the save succeeds, and so does closing the selection.
    async appeal(text: string) {
      const message = text.trim();
      if (!message) {
        showMessage(i18n.t('storylineEdit.appealEmpty'), 'error');
        return false;
      }
      if (!isDirty()) return sendAppeal(message);
      const way = await askSelection({
        title: i18n.t('storylineEdit.appealUnsavedTitle'),
        options: [
          {
            key: 'resubmit',
            title: i18n.t('storylineEdit.appealUnsavedResubmit'),
            description: i18n.t('storylineEdit.appealUnsavedResubmitDesc'),
          },
          {
            key: 'appeal',
            title: i18n.t('storylineEdit.appealUnsavedAppeal'),
            description: i18n.t('storylineEdit.appealUnsavedAppealDesc'),
          },
        ],
      });
      if (way === 'resubmit') await save();
      return way === 'appeal' && sendAppeal(message);
    },

    async discardUpdate() {
      if (!(await askConfirmation({ message: i18n.t('storylineEdit.cancelUpdateConfirm') }))) return;
      await runWithLoadingLayer(() =>
        keepDraftOpenDuring(place, async () => {
          await deleteRecordIfExists(`storylines/${held().record._id}/revision`);
          showMessage(i18n.t('storylineEdit.cancelUpdateDone'));
          // The revision is already deleted here while the draft still holds its content, so the
          // reading is repeated if no response arrives.
          replaceDraft(place, prepareStorylineForEdit(await retryIfNoResponse(read)));
        }),
      );
    },

    async remove() {
      if (!(await askConfirmation({ message: i18n.t('storylineEdit.deleteConfirm') }))) return;
      // The callback returns nothing, so this value comes from `runWithLoadingLayer` itself. If it
      // is falsy, the draft is kept and the editor stays open.
      const isGone = await runWithLoadingLayer(async () => {
        const path = `storylines/${held().record._id}`;
        const data = await deleteRecordIfExists<{ userCounts?: Partial<UserProfile> } | null>(path);
        if (data?.userCounts) store.dispatch(updateUserCounts(data.userCounts));
      });
      if (!isGone) return;
      discardDraft(place);
      finish();
    },
  };
}

/** Characters that were changed after the storyline has copied them. */
function outdated({ characterSnapshots, characters, personaSnapshots, personas }: Partial<Storyline>) {
  // A copy without a counterpart in the latest list is not reported. With copies A and B and only
  // a newer A in `latest`, the result is just A.
  const among = (copies: Character[] = [], latest: Character[] = []) =>
    copies.filter(copy => {
      const now = latest.find(({ _id }) => _id === copy._id);
      return now && getUpdateStatus(copy, now).updateStatus === 'outdated';
    });
  return [...among(characterSnapshots, characters), ...among(personaSnapshots, personas)].map(
    ({ name }) => name || 'Unknown',
  );
}

/**
 * When a revision was rejected, the appeal belongs to it and the storyline's own status stays
 * untouched: a storyline that is `approved` with a `rejected` revision keeps `approved`, and the
 * revision becomes `appealing`. Otherwise the status and reason are set on the storyline itself.
 */
function createAppealFields(
  { revision, pendingRevision }: Partial<Storyline>,
  appealReason: string,
): Partial<Storyline> {
  const status = 'appealing' as const;
  if (revision?.status !== 'rejected') return { status, appealReason };
  return {
    revision: { ...revision, status, appealReason },
    ...(pendingRevision && { pendingRevision: { ...pendingRevision, status } }),
  };
}
