import { createSlice, type Draft, original, type PayloadAction } from '@reduxjs/toolkit';
import type { Character } from '@/types/character';
import type { TrackForm } from '@/types/music';
import type { Storyline } from '@/types/storyline';
import type { VoiceForm } from '@/types/voice';
import { createSetter, createSetterByPath, resolve, type ValueOrUpdate } from './setters';

/** The records that an editor holds until they are saved. */
export interface EditedRecords {
  character: Partial<Character>;
  storyline: Partial<Storyline>;
  track: Partial<TrackForm>;
  voice: Partial<VoiceForm>;
}
export type RecordKind = keyof EditedRecords;

/** A record with changes, and the same record as the server has it. */
export interface HeldDraft<Kind extends RecordKind = RecordKind> {
  record: EditedRecords[Kind];
  saved: EditedRecords[Kind];
}
/** Where a record is held: its kind and its id. */
export type DraftPlace<Kind extends RecordKind = RecordKind> = `${Kind}/${string}`;

/**
 * The records being edited, each shared by the screens of its editor. Editors of one kind lie above each other:
 * `character`, `storyline`, `track` and `voice` are the record of the uppermost one.
 */
export interface EditSliceState extends EditedRecords {
  media: unknown[];
  drafts: Readonly<Record<DraftPlace, HeldDraft>>;
  /** Every screen that holds a record names its place here, the uppermost screen last. */
  open: readonly DraftPlace[];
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

export const kindOf = (place: DraftPlace) => place.slice(0, place.indexOf('/')) as RecordKind;

/** Where the uppermost editor of a kind holds its record. */
export const uppermost = <Kind extends RecordKind>({ open }: EditSliceState, kind: Kind) =>
  open.findLast(place => kindOf(place) === kind) as DraftPlace<Kind> | undefined;

/** Where a record is held: by its id, which a new one may have got only since it was opened. */
export function heldAt<Kind extends RecordKind>({ drafts }: EditSliceState, kind: Kind, id: string) {
  const place: DraftPlace<Kind> = `${kind}/${id}`;
  if (drafts[place]) return place;
  const places = Object.keys(drafts) as DraftPlace<Kind>[];
  return places.find(one => kindOf(one) === kind && drafts[one]?.record._id === id);
}

/** With the uppermost record of a kind in its own member, too. */
function shown(state: EditSliceState, kind: RecordKind): EditSliceState {
  const place = uppermost(state, kind);
  return { ...state, [kind]: (place && state.drafts[place]?.record) ?? {} };
}

function put(state: EditSliceState, place: DraftPlace, draft: HeldDraft) {
  return shown({ ...state, drafts: { ...state.drafts, [place]: draft } }, kindOf(place));
}

/** A setter of the uppermost record, which the record's draft follows. */
const throughDraft =
  <Action>(kind: RecordKind, set: (state: EditSliceState, action: Action) => EditSliceState) =>
  (state: EditSliceState, action: Action): EditSliceState => {
    const next = set(state, action);
    const place = uppermost(next, kind);
    const draft = place && next.drafts[place];
    if (!draft || draft.record === next[kind]) return next;
    return { ...next, drafts: { ...next.drafts, [place]: { ...draft, record: next[kind] } } };
  };

/** A reducer that makes the next state from the stored one, not from the container's draft of it. */
const plain =
  <Payload>(reduce: (state: EditSliceState, payload: Payload) => EditSliceState) =>
  (state: EditSliceState, { payload }: PayloadAction<Payload>) =>
    reduce(original(state as Draft<EditSliceState>) ?? state, payload);

const editSlice = createSlice({
  name: 'edit',
  initialState,
  reducers: {
    setMedia: createSetter<EditSliceState, 'media'>('media'),
    setCharacter: throughDraft('character', createSetter<EditSliceState, 'character'>('character')),
    setCharacterByPath: throughDraft('character', createSetterByPath<EditSliceState, 'character'>('character')),
    setStoryline: throughDraft('storyline', createSetter<EditSliceState, 'storyline'>('storyline')),
    setStorylineByPath: throughDraft('storyline', createSetterByPath<EditSliceState, 'storyline'>('storyline')),

    /** A screen begins to hold a record. One that is held already stays as it is, and comes to the top. */
    hold: plain((state, { place, draft }: { place: DraftPlace; draft: HeldDraft }) =>
      put({ ...state, open: [...state.open, place] }, place, state.drafts[place] ?? draft),
    ),
    /** Writes into a record that is held, wherever its editor lies. */
    write: plain((state, { place, change }: { place: DraftPlace; change: ValueOrUpdate<object> }) => {
      const draft = state.drafts[place];
      return draft ? put(state, place, { ...draft, record: resolve(change, draft.record) }) : state;
    }),
    /** What the server has: whatever the record says otherwise is a change. */
    setSaved: plain((state, { place, saved }: { place: DraftPlace; saved: object }) => {
      const draft = state.drafts[place];
      return draft ? put(state, place, { ...draft, saved }) : state;
    }),
    /** A screen lets go of a record; the editor below shows its own again. */
    letGo: plain((state, place: DraftPlace) => {
      const at = state.open.lastIndexOf(place);
      const open = state.open.filter((_, i) => i !== at);
      return at < 0 ? state : shown({ ...state, open }, kindOf(place));
    }),
    /** No screen needs the record any longer. */
    forget: plain((state, place: DraftPlace) => {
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
  hold: holdDraft,
  write: writeDraft,
  setSaved,
  letGo,
  forget: forgetDraft,
} = editSlice.actions;
export default editSlice.reducer;
