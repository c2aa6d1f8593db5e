import AsyncStorage from '@react-native-async-storage/async-storage';
import { watchLeaving } from '@/helpers/device/window/watchLeaving';
import { changesSince, isSame } from '@/helpers/flow/same';
import { createThrottle } from '@/helpers/flow/throttle';
import { changeRecord, type EditedRecords, openRecord, type RecordKind, setSaved } from '@/redux/editSlice';
import { type RootState, store } from '@/redux/store';
import { watchStore } from '@/services/watch';

const KINDS = ['character', 'storyline', 'track'] as const satisfies RecordKind[];
const KEEP_MS = 300;

/** Where the changes of an open record are kept on the device. They belong to whoever makes them. */
const places = new Map<RecordKind, string>();
const placeOf = (kind: RecordKind, id: string) => `edit_${store.getState().auth.user?._id}_${kind}_${id}`;

export const isRecordDirty = ({ edit }: RootState, kind: RecordKind) => !isSame(edit[kind], edit.saved[kind]);

async function keep(kind: RecordKind) {
  const place = places.get(kind);
  if (!place) return;
  const { edit } = store.getState();
  const changes = changesSince(edit.saved[kind], edit[kind]);
  try {
    if (Object.keys(changes).length) await AsyncStorage.setItem(place, JSON.stringify(changes));
    else await AsyncStorage.removeItem(place);
  } catch (error) {
    console.error('Unsaved changes could not be kept on the device:', error);
  }
}

const keepers = KINDS.map(kind => createThrottle(() => void keep(kind), KEEP_MS));
const keepAll = () => {
  for (const kind of KINDS) if (isRecordDirty(store.getState(), kind)) void keep(kind);
};

let isWatching = false;
function watch() {
  if (isWatching) return;
  isWatching = true;
  KINDS.forEach((kind, i) => {
    watchStore(
      ({ edit }) => [edit[kind]],
      () => places.has(kind) && keepers[i]!.push(undefined),
    );
  });
  // Another page may have saved the same record and forgotten what it thought was its own.
  watchLeaving(keepAll);
}

/**
 * Begins to edit a record as the server has it; `id` is "new" for one that it has not. What was changed before and never
 * saved is put on top of it. Answers whether there was any such thing.
 */
export async function openDraft<Kind extends RecordKind>(kind: Kind, id: string, saved: EditedRecords[Kind]) {
  watch();
  const place = placeOf(kind, id);
  const changes = await AsyncStorage.getItem(place)
    .then(kept => (kept ? (JSON.parse(kept) as EditedRecords[Kind]) : {}))
    .catch(() => ({}));
  places.set(kind, place);
  begin(kind, saved);
  store.dispatch(changeRecord({ kind, changes }));
  return isRecordDirty(store.getState(), kind);
}

const begin = (kind: RecordKind, record: object) => store.dispatch(openRecord({ kind, changes: record }));

/** Ends the editing. What was not saved stays on the device, for the next time. */
export function closeDraft(kind: RecordKind) {
  if (isRecordDirty(store.getState(), kind)) void keep(kind);
  keepers[KINDS.indexOf(kind)]!.cancel();
  places.delete(kind);
  begin(kind, {});
}

/** Gives up what was not saved. */
export function discardDraft(kind: RecordKind) {
  begin(kind, store.getState().edit.saved[kind]);
  void keep(kind);
}

const saving = new Map<RecordKind, Promise<unknown>>();

/** What the server tells of a saved record. */
type Answer = { _id?: string } | undefined;

/**
 * Sends the record as it stands. Pressed again meanwhile, it is the same saving. A new record takes the id that the server
 * gave it, so that saving it again does not make another.
 */
export function saveDraft<Kind extends RecordKind, Result extends Answer>(
  kind: Kind,
  send: (record: EditedRecords[Kind]) => Promise<Result>,
): Promise<Result> {
  const running = saving.get(kind) as Promise<Result> | undefined;
  if (running) return running;
  const run = async () => {
    const sent = store.getState().edit[kind];
    const place = places.get(kind);
    const answer = await send(sent);
    // The editor may have been left meanwhile, and another record stand in its place.
    if (places.get(kind) !== place) return answer;
    const given = !sent._id && answer?._id ? { _id: answer._id } : {};
    if (given._id && place) {
      places.set(kind, placeOf(kind, given._id));
      await AsyncStorage.removeItem(place).catch(() => {});
    }
    store.dispatch(setSaved({ kind, changes: { ...sent, ...given } }));
    store.dispatch(changeRecord({ kind, changes: given }));
    await keep(kind);
    return answer;
  };
  const promise = run().finally(() => saving.delete(kind));
  saving.set(kind, promise);
  return promise;
}
