import { i18n } from '@/config/i18n';
import { findChangedFields } from '@/helpers/flow/equivalence';
import { createObservable } from '@/helpers/flow/observable';
import { findSavedFields } from '@/helpers/flow/savedByServer';
import { EditorMediaUploadError, mediaEntryToSend, uploadEditorMediaForSave } from '@/helpers/media/editorMedia';
import { api } from '@/helpers/net/api';
import { UserFacingError } from '@/helpers/net/errorText';
import { isNoResponseError } from '@/helpers/net/networkError';
import type { EditableRecordKind } from '@/helpers/story/editorRoutes';
import { prepareCharacterForEdit, prepareStorylineForEdit } from '@/helpers/story/prepareForEdit';
import { setLoading } from '@/redux/appSlice';
import { updateUserCounts } from '@/redux/authSlice';
import type { DraftKey, DraftTypesByRecordKind } from '@/redux/editSlice';
import { store } from '@/redux/store';
import { askConfirmation, showMessage } from '@/services/dialogs';
import type { UnconfirmedChanges } from '@/services/persistedDraft';
import { type DraftSaveTools, markDraftChangesSaved, saveDraft } from '@/services/recordDrafts';
import type { MediaEntry } from '@/types/media';
import { createUnconfirmedChanges, findCreatedRecord, type SavedRecordTypesByKind } from './findCreatedRecord';
import { mergeFormWithServerVersion } from './mergeWithServer';

type Kind = EditableRecordKind;

export interface RecordSaveProgress {
  percentage: number;
  status: string;
  /** True during the uploads; the request that saves the record can't be cancelled. */
  canCancel: boolean;
}

const KINDS = {
  storyline: {
    path: 'storylines',
    texts: 'storylineEdit',
    prepare: prepareStorylineForEdit,
    groups: ['background', 'illustration'],
  },
  character: {
    path: 'characters',
    texts: 'characterEdit',
    prepare: prepareCharacterForEdit,
    groups: ['background', 'illustration', 'appearance'],
  },
} as const;

/** Fields that the server adds for display; it refuses requests that contain them. */
const SHOWN = new Set(['characters', 'personas', 'revision', 'pendingRevision', 'user', 'engagement']);

/** Fields that must be left out of the request when they are empty; all others are cleared with `null`. */
const MISSING_WHEN_GONE = new Set(['cover', 'videoCoverThumbnail', '_defaultAppearanceMediaId']);

const SHOWS_EVERY_MS = 100;
const DONE_MS = 1000;
/** Percentage after all uploads; 100 is only shown when the record is saved. */
const ARRIVED = 99;

interface Run {
  isCancelled: boolean;
  giveUp?: () => void;
  ended: Promise<unknown>;
}

const progress = createObservable<RecordSaveProgress | null>(null);
export const recordSaveProgress = { get: progress.get, subscribe: progress.subscribe };

let running: Run | undefined;

/** Cancels the uploads. Files that are already uploaded are not sent again by the next save. */
export function cancelRecordSave() {
  if (!running) return;
  running.isCancelled = true;
  running.giveUp?.();
  progress.set(null);
}

const cancelled = Symbol('cancelled');

interface Wish<K extends Kind> {
  place: DraftKey<K>;
  /** Returns additional fields that are only known when the record is saved. */
  complete?: (record: DraftTypesByRecordKind[K]) => object;
  /** Text shown after the uploads, such as "Saving...". */
  saving: string;
  onSaved?: (record: SavedRecordTypesByKind[K]) => void;
}

/**
 * Saves the storyline or character of an editor: it uploads the chosen files, merges the changes with the server's
 * current version and saves the record. Resolves to the saved record, or to nothing if cancelled; rejects with a
 * message for users. Calls during a save of the same record return the same promise.
 */
export async function saveRecord<K extends Kind>(wish: Wish<K>): Promise<SavedRecordTypesByKind[K] | undefined> {
  store.dispatch(setLoading(progress.get() === null));
  // A cancelled save must end first, because its last upload is still running.
  while (running?.isCancelled) await running.ended;
  const run: Run = running ?? { isCancelled: false, ended: Promise.resolve() };
  running = run;
  const saved = saveDraft(wish.place, (record, saving) => send(wish, record, saving, run));
  run.ended = saved
    .catch(() => {})
    .then(() => {
      if (running === run) running = undefined;
    });
  try {
    const answer = await saved;
    wish.onSaved?.(answer);
    if (progress.get()) progress.set({ percentage: 100, status: i18n.t('common.complete'), canCancel: false });
    await new Promise(resolve => setTimeout(resolve, DONE_MS));
    return answer;
  } catch (error) {
    if (error === cancelled) return undefined;
    const { texts } = KINDS[wish.place.split('/')[0] as Kind];
    if (error instanceof EditorMediaUploadError)
      throw new UserFacingError(i18n.t(`${texts}.upload.${error.text}`, error.values));
    throw error;
  } finally {
    progress.set(null);
    store.dispatch(setLoading(false));
  }
}

async function send<K extends Kind>(
  { place, complete, saving: status }: Wish<K>,
  given: DraftTypesByRecordKind[K],
  saving: DraftSaveTools<K>,
  run: Run,
): Promise<SavedRecordTypesByKind[K]> {
  const kind = place.split('/')[0] as K;
  const { path, texts, groups } = KINDS[kind];
  const mediaOf = (record: object) => (record as { media?: MediaEntry[] }).media ?? [];
  let record = given;
  let shownAt = 0;
  const show = (percentage: number, status: string) => {
    if (percentage < ARRIVED && Date.now() - shownAt < SHOWS_EVERY_MS) return;
    shownAt = Date.now();
    if (!run.isCancelled) progress.set({ percentage, status, canCancel: true });
  };
  const isReady = await uploadEditorMediaForSave({
    media: mediaOf(record),
    uploadType: path,
    onChange(id, asset) {
      const change = (entry: MediaEntry) =>
        entry._id === id && entry.asset ? { ...entry, asset: { ...entry.asset, ...asset } } : entry;
      record = saving.rewrite(record => ({ ...record, media: mediaOf(record).map(change) }));
    },
    onMany: (count, minutes) =>
      showMessage(i18n.t(`${texts}.upload.largeUploadWarning`, { count, minutes }), 'warning'),
    onBegin(count) {
      store.dispatch(setLoading(false));
      progress.set({ percentage: 0, status: i18n.t(`${texts}.upload.preparing`, { count }), canCancel: true });
    },
    onStart: giveUp => {
      run.giveUp = giveUp;
    },
    onProgress({ overall, completed: done, total }) {
      const status =
        done < total
          ? i18n.t(`${texts}.upload.progress`, { done, total })
          : i18n.t(`${texts}.upload.processing`, { count: total });
      show(Math.round(overall * ARRIVED), status);
    },
    isCancelled: () => run.isCancelled,
  });
  if (!isReady) throw cancelled;
  if (progress.get()) progress.set({ percentage: ARRIVED, status, canCancel: false });

  const found = record._id ? undefined : await findCreatedRecord(kind, saving.sent);
  if (found) record = saving.rewrite(record => ({ ...record, _id: found._id }));
  const read = async () => (await api.get<SavedRecordTypesByKind[K]>(`${path}/${record._id}`)).data;
  const body = record._id ? await mergeWithServerVersion(kind, place, record, found ?? (await read())) : record;
  if (!body) throw cancelled;
  const changes = Object.entries(findChangedFields(savedAt(place), record)).filter(([name]) => !SHOWN.has(name));
  const mark = record._id
    ? { at: Date.now(), record: Object.fromEntries(changes) }
    : await createUnconfirmedChanges(kind, record, saving);
  const sent = {
    ...Object.fromEntries(
      Object.entries(body).filter(([name, value]) => !SHOWN.has(name) && (value || !MISSING_WHEN_GONE.has(name))),
    ),
    ...(!record._id && { draftKey: saving.draftKey }),
    ...complete?.(body as DraftTypesByRecordKind[K]),
    media: mediaOf(body).map(entry => mediaEntryToSend(entry, groups)),
  };
  await saving.remember(mark);
  try {
    const { data } = await api.post<SavedRecordTypesByKind[K] & { userCounts?: Record<string, number> }>(path, sent);
    if (data.userCounts) store.dispatch(updateUserCounts(data.userCounts));
    return data;
  } catch (error) {
    if (!isNoResponseError(error)) {
      await saving.remember();
      throw error;
    }
    const arrived = record._id ? read().then(theirs => hasAll(kind, mark, theirs)) : findCreatedRecord(kind, mark);
    const kept = await arrived.catch(() => undefined);
    if (!kept) throw error;
    return kept;
  }
}

const savedAt = (place: DraftKey) => (store.getState().edit.drafts[place]?.saved ?? {}) as Record<string, unknown>;

/**
 * Returns the server's record if it contains all changes that were sent. Without any changes, the comparison proves
 * nothing, so it returns undefined.
 */
function hasAll<K extends Kind>(kind: K, { record }: UnconfirmedChanges, theirs: SavedRecordTypesByKind[K]) {
  const { length } = Object.keys(record);
  return length && findSavedFields(record, prepared(kind, theirs)).size === length ? theirs : undefined;
}

const prepared = <K extends Kind>(kind: K, record: SavedRecordTypesByKind[K]) =>
  (KINDS[kind].prepare as (record: SavedRecordTypesByKind[K]) => object)(record) as Record<string, unknown>;

function mergeWithServerVersion<K extends Kind>(
  kind: K,
  place: DraftKey<K>,
  record: DraftTypesByRecordKind[K],
  theirs: SavedRecordTypesByKind[K],
) {
  const now = prepared(kind, theirs);
  markDraftChangesSaved(place, now);
  return mergeFormWithServerVersion(
    { before: savedAt(place), theirs: now, mine: record as Record<string, unknown> },
    {
      nameOf: name => getFieldLabel(kind, name),
      async ask(question) {
        // Hides the loading layer, because it would cover the question to the user.
        store.dispatch(setLoading(false));
        const isMine = await askConfirmation(question);
        if (isMine) store.dispatch(setLoading(progress.get() === null));
        return isMine;
      },
    },
  );
}

function getFieldLabel(kind: Kind, field: string) {
  const key = `${KINDS[kind].texts}.${field}`;
  return i18n.exists(key) && typeof i18n.t(key as 'storylineEdit.title') === 'string'
    ? i18n.t(key as 'storylineEdit.title')
    : field;
}
