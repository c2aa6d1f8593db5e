import { i18n } from '@/config/i18n';
import { forgetFile, isLocalFile, keepFile, keptFile } from '@/helpers/device/keptFiles';
import { unsavedTextStore } from '@/helpers/device/unsavedTextStore';
import { currentTabId, openTabIds } from '@/helpers/device/window/tabs';
import { watchLeaving } from '@/helpers/device/window/watchLeaving';
import { windowStorage } from '@/helpers/device/window/windowStorage';
import { arrivedOf } from '@/helpers/flow/arrived';
import { changesSince, isEquivalent } from '@/helpers/flow/equivalence';
import { drawSeed } from '@/helpers/flow/seed';
import { createThrottle } from '@/helpers/flow/throttle';
import {
  type DraftPlace,
  type EditedRecords,
  forgetDraft,
  holdDraft,
  kindOf,
  letGo,
  type RecordKind,
  setSaved,
  writeDraft,
} from '@/redux/editSlice';
import { type RootState, store } from '@/redux/store';
import { showMessage } from '@/services/ask';
import { watchStore } from '@/services/watch';
import { joinedChanges } from '@/services/writing/joinedChanges';
import type { PersistedDraft, UnconfirmedChanges } from './keptDraft';

const KEEP_MS = 300;

const draftAt = (place: DraftPlace) => store.getState().edit.drafts[place];
const isOpen = (place: DraftPlace) => store.getState().edit.open.includes(place);

export const isDraftDirty = ({ edit }: RootState, place: DraftPlace) => {
  const draft = edit.drafts[place];
  return Boolean(draft && !isEquivalent(draft.record, draft.saved));
};

/** Whose changes the device keeps of which record. Each tab keeps its own: two of them may edit the same record. */
interface Name {
  userId: string | undefined;
  tab: string;
  place: DraftPlace;
}
const keyOf = ({ userId, tab, place }: Name) => `edit ${userId} ${tab} ${place}`;

/** A record that is held, and what still has to be done with it after its last screen has gone: a save, an upload. */
interface Holding {
  name: Name;
  works: Set<Promise<unknown>>;
  draftKey: string;
  keep: ReturnType<typeof createThrottle<undefined>>;
  /** The picked files that the device keeps for it. */
  files: ReadonlySet<string>;
  sent?: UnconfirmedChanges;
  /** Somebody was told that the device is full. */
  isTold?: boolean;
}
const holdings = new Map<DraftPlace, Holding>();

async function keep(place: DraftPlace) {
  const holding = holdings.get(place);
  const draft = draftAt(place);
  if (!holding || !draft) return;
  const { record, saved } = draft;
  const { sent, draftKey } = holding;
  const all = Object.entries(changesSince(saved, record));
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
      holding.files = filesIn(json);
      await unsavedTextStore.set(key, json);
      await Promise.all([...holding.files].filter(file => !before.has(file)).map(keepFile));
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
  for (const file of before) if (!holding.files.has(file)) forgetFile(file).catch(() => {});
}

/** The picked files that a record names, each by its address on this device. */
const filesIn = (json: string) =>
  new Set([...json.matchAll(/"([a-z]+:[^"\\]+)"/g)].map(([, address]) => address!).filter(isLocalFile));

const isNew = (place: DraftPlace) => place.includes('/new');

const read = (key: string) => unsavedTextStore.get<PersistedDraft>(key);

async function withFiles(kept: PersistedDraft) {
  let json = JSON.stringify(kept);
  const files = filesIn(json);
  for (const file of files) {
    const address = await keptFile(file).catch(() => undefined);
    if (address) json = json.replaceAll(`"${file}"`, () => JSON.stringify(address));
  }
  return { kept: JSON.parse(json) as PersistedDraft, files };
}

/**
 * The unsaved changes of this tab, or else those that closed tabs have left: of a record that the server has, all that
 * they wrote in different places of it; of two new ones, the newest.
 */
async function leftOver(name: Name) {
  const own = await read(keyOf(name));
  if (own) return own;
  const [living, keys] = await Promise.all([openTabIds(), unsavedTextStore.keys()]);
  const isLeft = (key: string) => {
    const tab = key.split(' ')[2] ?? '';
    return !living.has(tab) && key === keyOf({ ...name, tab });
  };
  const left = await Promise.all(keys.filter(isLeft).map(async key => ({ key, kept: await read(key) })));
  const [newest, ...others] = left.sort((a, b) => (b.kept?.at ?? 0) - (a.kept?.at ?? 0));
  if (!newest?.kept) return null;
  let kept = newest.kept;
  const rests: [key: string, rest: PersistedDraft | undefined][] = [[newest.key, undefined]];
  for (const other of isNew(name.place) ? [] : others) {
    if (!other.kept) continue;
    const { all, rest } = joinedChanges(kept, other.kept);
    kept = all;
    rests.push([other.key, rest]);
  }
  await unsavedTextStore.set(keyOf(name), JSON.stringify(kept));
  for (const [key, rest] of rests)
    await (rest ? unsavedTextStore.set(key, JSON.stringify(rest)) : unsavedTextStore.remove(key));
  return kept;
}

/** What was written of a record and never saved, where no screen holds it just now. */
export async function leftUnsaved(place: DraftPlace) {
  if (isOpen(place)) return undefined;
  const name = { userId: store.getState().auth.user?._id, tab: await currentTabId(), place };
  const kept = await leftOver(name);
  return (
    kept && {
      changes: kept.changes,
      sent: kept.sent,
      forget: () => forgetLeft(name, kept),
    }
  );
}

async function forgetLeft(name: Name, kept: PersistedDraft) {
  await unsavedTextStore.remove(keyOf(name));
  for (const file of filesIn(JSON.stringify(kept))) forgetFile(file).catch(() => {});
}

/** Nothing was written since it went to the server. */
const isAsSent = ({ changes, sent }: PersistedDraft) =>
  sent !== undefined &&
  Object.entries(changes).every(([name, value]) => isEquivalent(value, (sent.record as never)[name]));

let isWatching = false;
function watch() {
  if (isWatching) return;
  isWatching = true;
  let seen = store.getState().edit.drafts;
  watchStore(
    ({ edit }) => [edit.drafts],
    drafts => {
      for (const [place, { keep }] of holdings) if (drafts[place] !== seen[place]) keep.push(undefined);
      seen = drafts;
    },
  );
  watchLeaving(() => {
    for (const place of holdings.keys()) if (isDraftDirty(store.getState(), place)) void keep(place);
  });
}

const lastKey = (kind: RecordKind) => `edited ${kind}`;

/** The id by which the record was opened that this tab has edited last: after a reload its sub-screens may not name it. */
export const lastEdited = (kind: RecordKind) => windowStorage.get(lastKey(kind));

/**
 * A screen begins to edit a record as the server has it; the id of one that the server has not begins with "new". What
 * was changed before and never saved is put on top of it, which `isBack` tells. A record that another screen holds is
 * shared as it stands. `close` ends the editing of this screen: what was not saved stays on the device for the next time.
 * `wasMade` looks whether a new record that had no answer is there after all: then the next one begins empty.
 */
export function openDraft<Kind extends RecordKind>(
  place: DraftPlace<Kind>,
  saved: EditedRecords[Kind],
  wasMade?: (sent: UnconfirmedChanges) => Promise<boolean>,
) {
  watch();
  windowStorage.set(lastKey(kindOf(place)), place.slice(place.indexOf('/') + 1));
  let state: 'opening' | 'open' | 'closed' = 'opening';
  async function open() {
    const wasOpen = isOpen(place);
    const name = { userId: store.getState().auth.user?._id, tab: wasOpen ? '' : await currentTabId(), place };
    let left = wasOpen ? null : await leftOver(name);
    if (left && wasMade && isAsSent(left) && (await wasMade(left.sent!))) {
      await forgetLeft(name, left);
      left = null;
    }
    const { kept, files } = left ? await withFiles(left) : { kept: null, files: new Set<string>() };
    // The screen may have been left before the device answered.
    if (state === 'closed') return false;
    state = 'open';
    const isShared = draftAt(place) !== undefined;
    if (!isShared) {
      const throttle = createThrottle<undefined>(() => void keep(place), KEEP_MS);
      const draftKey = kept?.draftKey ?? drawSeed();
      holdings.set(place, { name, works: new Set(), draftKey, keep: throttle, files, sent: kept?.sent });
    }
    store.dispatch(holdDraft({ place, draft: withChanges(saved, kept) }));
    return !isShared && isDraftDirty(store.getState(), place);
  }
  return {
    isBack: open(),
    close() {
      const wasOpen = state === 'open';
      state = 'closed';
      if (!wasOpen) return;
      if (isDraftDirty(store.getState(), place)) void keep(place);
      store.dispatch(letGo(place));
      forgetUnused(place);
    },
  };
}

/**
 * What was changed before, on top of what the server has by now. Members that it has taken meanwhile are no changes; the
 * others are known with what they said before, so that nobody writes over somebody else's words unasked.
 */
function withChanges<Value extends object>(
  theirs: Value,
  kept: PersistedDraft | null,
): { record: Value; saved: Value } {
  if (!kept) return { record: theirs, saved: theirs };
  const [record, saved] = [{ ...theirs }, { ...theirs }];
  const arrived = arrivedOf(kept.changes, theirs);
  for (const [member, value] of Object.entries(kept.changes)) {
    if (arrived.has(member)) continue;
    const name = member as keyof Value;
    record[name] = value;
    if (kept.before) saved[name] = (kept.before as Value)[name];
  }
  for (const name of (kept.removed ?? []) as (keyof Value)[]) {
    if (kept.before && !isEquivalent(theirs[name], undefined)) saved[name] = (kept.before as Value)[name];
    delete record[name];
  }
  return { record, saved };
}

function forgetUnused(place: DraftPlace) {
  const holding = holdings.get(place);
  if (!holding || holding.works.size || isOpen(place)) return;
  holding.keep.cancel();
  holdings.delete(place);
  store.dispatch(forgetDraft(place));
}

/** Does something that ends by writing into a record, which is held until then, even if its editor is left. */
export async function workOnDraft<T>(place: DraftPlace, work: () => Promise<T>): Promise<T> {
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

/** Writes into a record that is held, also when its editor lies below another. */
export const changeDraft = <Kind extends RecordKind>(
  place: DraftPlace<Kind>,
  change: Partial<EditedRecords[Kind]> | ((record: EditedRecords[Kind]) => EditedRecords[Kind]),
) =>
  void store.dispatch(
    writeDraft({
      place,
      change: (typeof change === 'function' ? change : (record: object) => ({ ...record, ...change })) as (
        record: object,
      ) => object,
    }),
  );

/** Writes what the server says by now into a record that is held: it is no change of anybody's. */
export function learnDraft<Kind extends RecordKind>(place: DraftPlace<Kind>, news: Partial<EditedRecords[Kind]>) {
  const { saved } = draftAt(place) ?? {};
  if (!saved) return;
  store.dispatch(setSaved({ place, saved: { ...saved, ...news } }));
  changeDraft(place, news);
}

/** What was sent without an answer has arrived after all: only what was written since is a change. */
export function acknowledge(place: DraftPlace, theirs: object) {
  const { sent } = holdings.get(place) ?? {};
  const { saved } = draftAt(place) ?? {};
  if (!sent || !saved) return;
  const arrived = [...arrivedOf(sent.record, theirs)].map(name => [name, theirs[name as keyof typeof theirs]]);
  store.dispatch(setSaved({ place, saved: { ...saved, ...Object.fromEntries(arrived) } }));
}

/** Begins anew with what the server has: nothing that was changed before counts any more. */
export function replaceDraft<Kind extends RecordKind>(place: DraftPlace<Kind>, saved: EditedRecords[Kind]) {
  store.dispatch(setSaved({ place, saved }));
  store.dispatch(writeDraft({ place, change: saved }));
}

/** Gives up what was not saved. */
export function discardDraft(place: DraftPlace) {
  const { saved } = draftAt(place) ?? {};
  if (!saved) return;
  store.dispatch(writeDraft({ place, change: saved }));
  void keep(place);
}

const saving = new Map<DraftPlace, Promise<unknown>>();

/** What the server tells of a saved record. */
type Answer = { _id?: string } | undefined;

/** For what has more to do than to send: uploads first, and a look whether an earlier try has made the record. */
export interface Saving<Kind extends RecordKind = RecordKind> {
  /** Changes what is sent and what is edited alike. Answers what is sent by now. */
  rewrite(change: (record: EditedRecords[Kind]) => EditedRecords[Kind]): EditedRecords[Kind];
  /** By which a new record is told from others with the same words. */
  draftKey: string;
  /** What was sent before, if no answer came. */
  sent: UnconfirmedChanges | undefined;
  /** To be called before anything is sent, and without it when an answer has come. */
  remember(sent?: UnconfirmedChanges): Promise<void>;
}

/**
 * Sends the record as it stands, once all that is still on its way into it has come. Pressed again meanwhile, it is the
 * same saving. A new record takes the id that the server gave it, so that saving it again does not make another; its place
 * stays what it was.
 */
export function saveDraft<Kind extends RecordKind, Result extends Answer>(
  place: DraftPlace<Kind>,
  send: (record: EditedRecords[Kind], saving: Saving<Kind>) => Promise<Result>,
): Promise<Result> {
  const running = saving.get(place) as Promise<Result> | undefined;
  if (running) return running;
  const earlier = [...(holdings.get(place)?.works ?? [])];
  const promise = workOnDraft(place, async () => {
    if (earlier.length) await Promise.allSettled(earlier);
    const { record = {}, saved: before = {} } = draftAt(place) ?? {};
    let sent = record as EditedRecords[Kind];
    const holding = holdings.get(place);
    const answer = await send(sent, {
      rewrite(change) {
        changeDraft(place, change);
        sent = change(sent);
        return sent;
      },
      draftKey: holding?.draftKey ?? drawSeed(),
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
      holding.name = { ...name, place: `${kindOf(place)}/${given._id}` };
      await unsavedTextStore.remove(keyOf(name)).catch(() => {});
    }
    // What the server has told meanwhile is no change of anybody's either.
    const now = (draftAt(place) ?? { record, saved: before }) as Record<'record' | 'saved', Record<string, unknown>>;
    const learnt = Object.entries(changesSince<object>(before, now.saved)).filter(([name, news]) =>
      isEquivalent(news, now.record[name]),
    );
    store.dispatch(setSaved({ place, saved: { ...sent, ...Object.fromEntries(learnt), ...given } }));
    changeDraft(place, record => ({ ...record, ...given }));
    return answer;
  }).finally(() => saving.delete(place));
  saving.set(place, promise);
  return promise;
}
