import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Character } from '@/types/character';
import type { TrackForm } from '@/types/music';
import type { Storyline } from '@/types/storyline';
import { createSetter, createSetterByPath } from './setters';

/** The records that an editor holds until they are saved. */
export interface EditedRecords {
  character: Partial<Character>;
  storyline: Partial<Storyline>;
  track: Partial<TrackForm>;
}
export type RecordKind = keyof EditedRecords;

/** The records being edited, shared by an editor's sections and sub-screens until they are saved. */
export interface EditSliceState extends EditedRecords {
  media: unknown[];
  /** The same records as the server has them. */
  saved: EditedRecords;
}

const initialState: EditSliceState = {
  media: [],
  character: {},
  storyline: {},
  track: {},
  saved: { character: {}, storyline: {}, track: {} },
};

interface RecordChange {
  kind: RecordKind;
  changes: object;
}

const editSlice = createSlice({
  name: 'edit',
  initialState,
  reducers: {
    setMedia: createSetter<EditSliceState, 'media'>('media'),
    setCharacter: createSetter<EditSliceState, 'character'>('character'),
    setCharacterByPath: createSetterByPath<EditSliceState, 'character'>('character'),
    setStoryline: createSetter<EditSliceState, 'storyline'>('storyline'),
    setStorylineByPath: createSetterByPath<EditSliceState, 'storyline'>('storyline'),

    changeRecord: (state, { payload: { kind, changes } }: PayloadAction<RecordChange>): EditSliceState => ({
      ...state,
      [kind]: { ...state[kind], ...changes },
    }),
    /** The record as the server has it, with nothing changed. */
    openRecord: (state, { payload: { kind, changes } }: PayloadAction<RecordChange>): EditSliceState => ({
      ...state,
      [kind]: changes,
      saved: { ...state.saved, [kind]: changes },
    }),
    /** What the server has: whatever the record says otherwise is a change. */
    setSaved: (state, { payload: { kind, changes } }: PayloadAction<RecordChange>): EditSliceState => ({
      ...state,
      saved: { ...state.saved, [kind]: changes },
    }),
  },
});

export const {
  setMedia,
  setCharacter,
  setCharacterByPath,
  setStoryline,
  setStorylineByPath,
  changeRecord,
  openRecord,
  setSaved,
} = editSlice.actions;
export default editSlice.reducer;
