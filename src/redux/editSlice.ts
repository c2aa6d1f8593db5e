/*
 * Keeps the unsaved changes of stacked editors. Each draft is stored under a `kind/id` key, `open`
 * lists the screens from bottom to top, and the field named after a kind mirrors the record of
 * that kind's topmost draft. Data flows both ways: the `set…` reducers for a kind change the
 * mirror and copy it into the draft, while opening, writing and closing change the drafts and then
 * refresh the mirror. Every reducer that touches one side has to update the other, or an editor
 * would show one record and save another.
 */
import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Character } from '@/types/character';
import type { TrackForm } from '@/types/music';
import type { Storyline } from '@/types/storyline';
import type { VoiceForm } from '@/types/voice';
import { createSetter, createSetterByPath, resolveValueOrUpdate, type ValueOrUpdate } from './setters';

/**
 * `RecordKind` and the mirror fields of the state derive from this map, so a new kind added here
 * also needs an initial value, which the compiler demands.
 */
export interface DraftTypesByRecordKind {
  character: Partial<Character>;
  storyline: Partial<Storyline>;
  track: Partial<TrackForm>;
  voice: Partial<VoiceForm>;
}
export type RecordKind = keyof DraftTypesByRecordKind;

/**
 * `record` is what the user edits, `saved` the version to compare it with. Replacing one leaves
 * the other alone.
 */
export interface RecordDraft<Kind extends RecordKind = RecordKind> {
  record: DraftTypesByRecordKind[Kind];
  saved: DraftTypesByRecordKind[Kind];
}
export type DraftKey<Kind extends RecordKind = RecordKind> = `${Kind}/${string}`;

/**
 * Editors of the same kind can be stacked: `character`, `storyline`, `track` and `voice` are the record of the top one.
 */
export interface EditSliceState extends DraftTypesByRecordKind {
  /**
   * Not a record kind: it has no drafts and is not mirrored.
   */
  media: unknown[];
  drafts: Readonly<Record<DraftKey, RecordDraft>>;
  /** The top screen is last. */
  open: readonly DraftKey[];
}

const initialState: EditSliceState = {
  media: [],
  character: {},
  storyline: {},
  track: {},
  voice: {},
  drafts: {},
  open: [],
};

export const recordKindOfDraftKey = (place: DraftKey) => place.slice(0, place.indexOf('/')) as RecordKind;

/**
 * Finds the topmost screen of this kind, even below screens of other kinds. With `open` as
 * character/1, character/3, voice/2, the kind `character` gives character/3.
 */
export const findTopmostOpenDraftKey = <Kind extends RecordKind>({ open }: EditSliceState, kind: Kind) =>
  open.findLast(place => recordKindOfDraftKey(place) === kind) as DraftKey<Kind> | undefined;

/** A new record may have got its id only after the editor was opened. */
export function findDraftById<Kind extends RecordKind>({ drafts }: EditSliceState, kind: Kind, id: string) {
  const place: DraftKey<Kind> = `${kind}/${id}`;
  if (drafts[place]) return place;
  const places = Object.keys(drafts) as DraftKey<Kind>[];
  // The key keeps the id it was opened with, so a record that got its `_id` later is found by its
  // contents.
  return places.find(one => recordKindOfDraftKey(one) === kind && drafts[one]?.record._id === id);
}

/**
 * With no open draft of the kind the mirror becomes an empty record, so closing the last editor
 * leaves nothing of it behind.
 */
function copyTopDraftToState(state: EditSliceState, kind: RecordKind): EditSliceState {
  const place = findTopmostOpenDraftKey(state, kind);
  return { ...state, [kind]: (place && state.drafts[place]?.record) ?? {} };
}

/**
 * Refreshes the mirror from the topmost draft, which need not be the one just stored: writing to
 * character/1 below character/3 leaves `state.character` as it was.
 */
function put(state: EditSliceState, place: DraftKey, draft: RecordDraft) {
  return copyTopDraftToState({ ...state, drafts: { ...state.drafts, [place]: draft } }, recordKindOfDraftKey(place));
}

const createTopDraftReducer =
  <Action>(kind: RecordKind, set: (state: EditSliceState, action: Action) => EditSliceState) =>
  (state: EditSliceState, action: Action): EditSliceState => {
    const next = set(state, action);
    const place = findTopmostOpenDraftKey(next, kind);
    const draft = place && next.drafts[place];
    // Compared by reference: an unchanged record, or no open draft, needs no copy, and `drafts`
    // keeps its identity.
    if (!draft || draft.record === next[kind]) return next;
    return { ...next, drafts: { ...next.drafts, [place]: { ...draft, record: next[kind] } } };
  };

/**
 * Passes on the plain state behind the Immer draft, so change functions get stored objects, and
 * returning that same state counts as no change.
 */
const createPlainStateReducer =
  <Payload>(reduce: (state: EditSliceState, payload: Payload) => EditSliceState) =>
  (state: EditSliceState, { payload }: PayloadAction<Payload>) =>
    reduce(original(state as Draft<EditSliceState>) ?? state, payload);

const editSlice = createSlice({
  name: 'edit',
  initialState,
  reducers: {
    setMedia: createSetter<EditSliceState, 'media'>('media'),
    setCharacter: createTopDraftReducer('character', createSetter<EditSliceState, 'character'>('character')),
    setCharacterByPath: createTopDraftReducer(
      'character',
      createSetterByPath<EditSliceState, 'character'>('character'),
    ),
    setStoryline: createTopDraftReducer('storyline', createSetter<EditSliceState, 'storyline'>('storyline')),
    setStorylineByPath: createTopDraftReducer(
      'storyline',
      createSetterByPath<EditSliceState, 'storyline'>('storyline'),
    ),

    /** Opens a draft. If the record already has a draft, that one is used and moved to the top. */
    hold: createPlainStateReducer((state, { place, draft }: { place: DraftKey; draft: RecordDraft }) =>
      put({ ...state, open: [...state.open, place] }, place, state.drafts[place] ?? draft),
    ),
    /** Changes a draft, even if its editor is not on top. */
    write: createPlainStateReducer((state, { place, change }: { place: DraftKey; change: ValueOrUpdate<object> }) => {
      // A write that arrives after the draft was deleted is ignored instead of bringing it back.
      const draft = state.drafts[place];
      return draft ? put(state, place, { ...draft, record: resolveValueOrUpdate(change, draft.record) }) : state;
    }),
    /** Sets the server's version; every difference between it and the draft counts as an unsaved change. */
    setSaved: createPlainStateReducer((state, { place, saved }: { place: DraftKey; saved: object }) => {
      const draft = state.drafts[place];
      return draft ? put(state, place, { ...draft, saved }) : state;
    }),
    /** Closes one editor screen; the editor below shows its own record again. */
    letGo: createPlainStateReducer((state, place: DraftKey) => {
      // Opening appends the key even if it is already listed, so one record can be open twice.
      // Only the last entry goes: A, B, A becomes A, B. The draft itself stays stored.
      const at = state.open.lastIndexOf(place);
      const open = state.open.filter((_, i) => i !== at);
      return at < 0 ? state : copyTopDraftToState({ ...state, open }, recordKindOfDraftKey(place));
    }),
    forget: createPlainStateReducer((state, place: DraftKey) => {
      // Drops the stored draft but leaves `open` and the mirror alone; closing the screen is what
      // updates those.
      const { [place]: _forgotten, ...drafts } = state.drafts;
      return { ...state, drafts };
    }),
  },
});

export const {
  setMedia,
  setCharacter,
  setCharacterByPath,
  setStoryline,
  setStorylineByPath,
  hold: addOpenDraft,
  write: updateDraftRecord,
  setSaved: setServerVersionOfDraft,
  letGo: closeOpenDraft,
  forget: deleteStoredDraft,
} = editSlice.actions;
export default editSlice.reducer;
