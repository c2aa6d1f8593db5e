import { i18n } from '@/config/i18n';
import { deleteStoredFile, findStoredFile, isLocalFile, storePickedFile } from '@/helpers/device/pickedFiles';
import { unsavedTextStore } from '@/helpers/device/unsavedTextStore';
import { currentTabId, getOpenTabIds } from '@/helpers/device/window/tabs';
import { onLeaveApplication } from '@/helpers/device/window/watchLeaving';
import { windowStorage } from '@/helpers/device/window/windowStorage';
import { findChangedFields, isEquivalent } from '@/helpers/flow/equivalence';
import { findSavedFields } from '@/helpers/flow/savedByServer';
import { createRandomSeed } from '@/helpers/flow/seed';
import { createThrottle } from '@/helpers/flow/throttle';
import {
  addOpenDraft,
  closeOpenDraft,
  type DraftKey,
  type DraftTypesByRecordKind,
  deleteStoredDraft,
  type RecordKind,
  recordKindOfDraftKey,
  setServerVersionOfDraft,
  updateDraftRecord,
} from '@/redux/editSlice';
import { type RootState, store } from '@/redux/store';
import { showMessage } from '@/services/dialogs';
import { watchReduxStore } from '@/services/watchReduxStore';
import { mergeUnsavedChanges } from '@/services/writing/mergeUnsavedChanges';
import type { PersistedDraft, UnconfirmedChanges } from './persistedDraft';

const KEEP_MS = 300;

const draftAt = (place: DraftKey) => store.getState().edit.drafts[place];
const isOpen = (place: DraftKey) => store.getState().edit.open.includes(place);

export const isDraftDirty = ({ edit }: RootState, place: DraftKey) => {
  const draft = edit.drafts[place];
  return Boolean(draft && !isEquivalent(draft.record, draft.saved));
};

/** Key of stored changes: the user, the record and the tab. Two tabs may edit the same record, so each has its own. */
interface Name {
  userId: string | undefined;
  tab: string;
  place: DraftKey;
}
const keyOf = ({ userId, tab, place }: Name) => `edit ${userId} ${tab} ${place}`;

/** An open draft, and the tasks (a save, an upload) that keep it open after its last screen was closed. */
interface Holding {
  name: Name;
  works: Set<Promise<unknown>>;
  draftKey: string;
  keep: ReturnType<typeof createThrottle<undefined>>;
  /** The chosen files that are stored on the device for this draft. */
  files: ReadonlySet<string>;
  sent?: UnconfirmedChanges;
  /** True if the user has already seen the message that the device's storage is full. */
  isTold?: boolean;
}
const holdings = new Map<DraftKey, Holding>();

async function keep(place: DraftKey) {
  const holding = holdings.get(place);
  const draft = draftAt(place);
  if (!holding || !draft) return;
  const { record, saved } = draft;
  const { sent, draftKey } = holding;
  const all = Object.entries(findChangedFields(saved, record));
  const removed = all.flatMap(([member]) => (member in record ? [] : member));
  const changes = Object.fromEntries(all.filter(([member]) => member in record));
  const was = Object.fromEntries(all.map(([member]) => [member, saved[member as keyof typeof saved]]));
  const kept: PersistedDraft = {
    changes,
    ...(removed.length && { removed }),
    before: was,
    at: Date.now(),
    draftKey,
    ...(sent && { sent }),
  };
  const key = keyOf(holding.name);
  const before = holding.files;
  try {
    if (all.length) {
      const json = JSON.stringify(kept);
      holding.files = findLocalFileUrls(json);
      await unsavedTextStore.set(key, json);
      await Promise.all([...holding.files].filter(file => !before.has(file)).map(storePickedFile));
    } else {
      holding.files = new Set();
      await unsavedTextStore.remove(key);
    }
    holding.isTold = false;
  } catch (error) {
    console.error('Unsaved changes could not be kept on the device:', error);
    if (!holding.isTold) showMessage(i18n.t('form.notKept'), 'warning');
    holding.isTold = true;
  }
  for (const file of before) if (!holding.files.has(file)) deleteStoredFile(file).catch(() => {});
}

const findLocalFileUrls = (json: string) =>
  new Set([...json.matchAll(/"([a-z]+:[^"\\]+)"/g)].map(([, address]) => address!).filter(isLocalFile));

const isNew = (place: DraftKey) => place.includes('/new');

const read = (key: string) => unsavedTextStore.get<PersistedDraft>(key);

async function withFiles(draft: PersistedDraft) {
  let json = JSON.stringify(draft);
  const files = findLocalFileUrls(json);
  for (const file of files) {
    const address = await findStoredFile(file).catch(() => undefined);
    if (address) json = json.replaceAll(`"${file}"`, () => JSON.stringify(address));
  }
  return { kept: JSON.parse(json) as PersistedDraft, files };
}

/**
 * The unsaved changes of this tab, otherwise those of closed tabs: for an existing record they are merged, for new
 * records the latest draft is used.
 */
async function leftOver(name: Name) {
  const own = await read(keyOf(name));
  if (own) return own;
  const [living, keys] = await Promise.all([getOpenTabIds(), unsavedTextStore.keys()]);
  const isLeft = (key: string) => {
    const tab = key.split(' ')[2] ?? '';
    return !living.has(tab) && key === keyOf({ ...name, tab });
  };
  const left = await Promise.all(keys.filter(isLeft).map(async key => ({ key, kept: await read(key) })));
  const [newest, ...others] = left.sort((a, b) => (b.kept?.at ?? 0) - (a.kept?.at ?? 0));
  if (!newest?.kept) return null;
  let draft = newest.kept;
  const rests: [key: string, rest: PersistedDraft | undefined][] = [[newest.key, undefined]];
  for (const other of isNew(name.place) ? [] : others) {
    if (!other.kept) continue;
    const { all, rest } = mergeUnsavedChanges(draft, other.kept);
    draft = all;
    rests.push([other.key, rest]);
  }
  await unsavedTextStore.set(keyOf(name), JSON.stringify(draft));
  for (const [key, rest] of rests)
    await (rest ? unsavedTextStore.set(key, JSON.stringify(rest)) : unsavedTextStore.remove(key));
  return draft;
}

export async function loadUnsavedChanges(place: DraftKey) {
  if (isOpen(place)) return undefined;
  const name = { userId: store.getState().auth.user?._id, tab: await currentTabId(), place };
  const draft = await leftOver(name);
  return (
    draft && {
      changes: draft.changes,
      sent: draft.sent,
      forget: () => forgetLeft(name, draft),
    }
  );
}

async function forgetLeft(name: Name, draft: PersistedDraft) {
  await unsavedTextStore.remove(keyOf(name));
  for (const file of findLocalFileUrls(JSON.stringify(draft))) deleteStoredFile(file).catch(() => {});
}

const isAsSent = ({ changes, sent }: PersistedDraft) =>
  sent !== undefined &&
  Object.entries(changes).every(([name, value]) => isEquivalent(value, (sent.record as never)[name]));

let isWatching = false;
function watch() {
  if (isWatching) return;
  isWatching = true;
  let seen = store.getState().edit.drafts;
  watchReduxStore(
    ({ edit }) => [edit.drafts],
    drafts => {
      for (const [place, { keep }] of holdings) if (drafts[place] !== seen[place]) keep.push(undefined);
      seen = drafts;
    },
  );
  onLeaveApplication(() => {
    for (const place of holdings.keys()) if (isDraftDirty(store.getState(), place)) void keep(place);
  });
}

const lastKey = (kind: RecordKind) => `edited ${kind}`;

/** The id of the record that this tab edited last; after a reload, the URLs of sub-screens may not contain it. */
export const lastEditedRecordId = (kind: RecordKind) => windowStorage.get(lastKey(kind));

/**
 * Opens a draft with the server's version of a record; the ids of new records begin with "new". Unsaved changes are
 * restored, and `isBack` is then true. If another screen has the record open, both share its draft. `close` ends
 * editing on this screen; unsaved changes stay on the device. `wasMade` checks whether the server has saved a new
 * record although its response was lost: then the next draft is empty.
 */
export function openDraft<Kind extends RecordKind>(
  place: DraftKey<Kind>,
  saved: DraftTypesByRecordKind[Kind],
  wasMade?: (sent: UnconfirmedChanges) => Promise<boolean>,
) {
  watch();
  windowStorage.set(lastKey(recordKindOfDraftKey(place)), place.slice(place.indexOf('/') + 1));
  let state: 'opening' | 'open' | 'closed' = 'opening';
  async function open() {
    const wasOpen = isOpen(place);
    const name = { userId: store.getState().auth.user?._id, tab: wasOpen ? '' : await currentTabId(), place };
    let left = wasOpen ? null : await leftOver(name);
    if (left && wasMade && isAsSent(left) && (await wasMade(left.sent!))) {
      await forgetLeft(name, left);
      left = null;
    }
    const { kept: draft, files } = left ? await withFiles(left) : { kept: null, files: new Set<string>() };
    // The screen may have been closed before the stored changes were loaded.
    if (state === 'closed') return false;
    state = 'open';
    const isShared = draftAt(place) !== undefined;
    if (!isShared) {
      const throttle = createThrottle<undefined>(() => void keep(place), KEEP_MS);
      const draftKey = draft?.draftKey ?? createRandomSeed();
      holdings.set(place, { name, works: new Set(), draftKey, keep: throttle, files, sent: draft?.sent });
    }
    store.dispatch(addOpenDraft({ place, draft: withChanges(saved, draft) }));
    return !isShared && isDraftDirty(store.getState(), place);
  }
  return {
    isBack: open(),
    close() {
      const wasOpen = state === 'open';
      state = 'closed';
      if (!wasOpen) return;
      if (isDraftDirty(store.getState(), place)) void keep(place);
      store.dispatch(closeOpenDraft(place));
      forgetUnused(place);
    },
  };
}

/**
 * Changes that the server already has are dropped; the others keep their earlier values, to detect conflicts with other
 * users' changes.
 */
function withChanges<Value extends object>(
  theirs: Value,
  draft: PersistedDraft | null,
): { record: Value; saved: Value } {
  if (!draft) return { record: theirs, saved: theirs };
  const [record, saved] = [{ ...theirs }, { ...theirs }];
  const arrived = findSavedFields(draft.changes, theirs);
  for (const [member, value] of Object.entries(draft.changes)) {
    if (arrived.has(member)) continue;
    const name = member as keyof Value;
    record[name] = value;
    if (draft.before) saved[name] = (draft.before as Value)[name];
  }
  for (const name of (draft.removed ?? []) as (keyof Value)[]) {
    if (draft.before && !isEquivalent(theirs[name], undefined)) saved[name] = (draft.before as Value)[name];
    delete record[name];
  }
  return { record, saved };
}

function forgetUnused(place: DraftKey) {
  const holding = holdings.get(place);
  if (!holding || holding.works.size || isOpen(place)) return;
  holding.keep.cancel();
  holdings.delete(place);
  store.dispatch(deleteStoredDraft(place));
}

/** Runs a task that writes into a draft at its end; the draft stays open until then, even if its editor is closed. */
export async function keepDraftOpenDuring<T>(place: DraftKey, work: () => Promise<T>): Promise<T> {
  const holding = holdings.get(place);
  if (!holding) return work();
  const working = work();
  holding.works.add(working);
  try {
    return await working;
  } finally {
    holding.works.delete(working);
    await keep(place);
    forgetUnused(place);
  }
}

export const changeDraft = <Kind extends RecordKind>(
  place: DraftKey<Kind>,
  change:
    | Partial<DraftTypesByRecordKind[Kind]>
    | ((record: DraftTypesByRecordKind[Kind]) => DraftTypesByRecordKind[Kind]),
) =>
  void store.dispatch(
    updateDraftRecord({
      place,
      change: (typeof change === 'function' ? change : (record: object) => ({ ...record, ...change })) as (
        record: object,
      ) => object,
    }),
  );

export function mergeServerDataIntoDraft<Kind extends RecordKind>(
  place: DraftKey<Kind>,
  changes: Partial<DraftTypesByRecordKind[Kind]>,
) {
  const { saved } = draftAt(place) ?? {};
  if (!saved) return;
  store.dispatch(setServerVersionOfDraft({ place, saved: { ...saved, ...changes } }));
  changeDraft(place, changes);
}

/**
 * Call when the server's record shows that a request without a response was saved. Only later changes then count as
 * unsaved.
 */
export function markDraftChangesSaved(place: DraftKey, theirs: object) {
  const { sent } = holdings.get(place) ?? {};
  const { saved } = draftAt(place) ?? {};
  if (!sent || !saved) return;
  const arrived = [...findSavedFields(sent.record, theirs)].map(name => [name, theirs[name as keyof typeof theirs]]);
  store.dispatch(setServerVersionOfDraft({ place, saved: { ...saved, ...Object.fromEntries(arrived) } }));
}

export function replaceDraft<Kind extends RecordKind>(place: DraftKey<Kind>, saved: DraftTypesByRecordKind[Kind]) {
  store.dispatch(setServerVersionOfDraft({ place, saved }));
  store.dispatch(updateDraftRecord({ place, change: saved }));
}

export function discardDraft(place: DraftKey) {
  const { saved } = draftAt(place) ?? {};
  if (!saved) return;
  store.dispatch(updateDraftRecord({ place, change: saved }));
  void keep(place);
}

const saving = new Map<DraftKey, Promise<unknown>>();

type Answer = { _id?: string } | undefined;

export interface DraftSaveTools<Kind extends RecordKind = RecordKind> {
  /** Makes the same change in the data to send and in the draft; returns the new data to send. */
  rewrite(change: (record: DraftTypesByRecordKind[Kind]) => DraftTypesByRecordKind[Kind]): DraftTypesByRecordKind[Kind];
  /** Identifies a new record, so that it is not confused with another one that has the same text. */
  draftKey: string;
  /** The data of an earlier request that got no response. */
  sent: UnconfirmedChanges | undefined;
  /** Must be called with the data before each request, and without arguments after its response. */
  remember(sent?: UnconfirmedChanges): Promise<void>;
}

/**
 * Saves the record after all its pending uploads. Calls during a save return the same promise. A new record gets the
 * server's id, so that the next save doesn't create another one; its draft key stays the same.
 */
export function saveDraft<Kind extends RecordKind, Result extends Answer>(
  place: DraftKey<Kind>,
  send: (record: DraftTypesByRecordKind[Kind], saving: DraftSaveTools<Kind>) => Promise<Result>,
): Promise<Result> {
  const running = saving.get(place) as Promise<Result> | undefined;
  if (running) return running;
  const earlier = [...(holdings.get(place)?.works ?? [])];
  const promise = keepDraftOpenDuring(place, async () => {
    if (earlier.length) await Promise.allSettled(earlier);
    const { record = {}, saved: before = {} } = draftAt(place) ?? {};
    let sent = record as DraftTypesByRecordKind[Kind];
    const holding = holdings.get(place);
    const answer = await send(sent, {
      rewrite(change) {
        changeDraft(place, change);
        sent = change(sent);
        return sent;
      },
      draftKey: holding?.draftKey ?? createRandomSeed(),
      sent: holding?.sent,
      async remember(sent) {
        if (!holding) return;
        holding.sent = sent;
        await keep(place);
      },
    });
    const given = !sent._id && answer?._id ? { _id: answer._id } : {};
    if (holding) holding.sent = undefined;
    if (given._id && holding) {
      const { name } = holding;
      holding.name = { ...name, place: `${recordKindOfDraftKey(place)}/${given._id}` };
      await unsavedTextStore.remove(keyOf(name)).catch(() => {});
    }
    // The server may have sent other new data during the save. They don't count as unsaved changes.
    const now = (draftAt(place) ?? { record, saved: before }) as Record<'record' | 'saved', Record<string, unknown>>;
    const learnt = Object.entries(findChangedFields<object>(before, now.saved)).filter(([name, news]) =>
      isEquivalent(news, now.record[name]),
    );
    store.dispatch(setServerVersionOfDraft({ place, saved: { ...sent, ...Object.fromEntries(learnt), ...given } }));
    changeDraft(place, record => ({ ...record, ...given }));
    return answer;
  }).finally(() => saving.delete(place));
  saving.set(place, promise);
  return promise;
}
