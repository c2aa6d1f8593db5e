import { createSlice } from '@reduxjs/toolkit';
import type { Character } from '@/types/character';
import type { Storyline } from '@/types/storyline';
import { createSetter, createSetterByPath } from './setters';

/** The records being edited, shared by an editor's sections and sub-screens until they are saved. */
export interface EditSliceState {
  media: unknown[];
  character: Partial<Character>;
  storyline: Partial<Storyline>;
}

const initialState: EditSliceState = { media: [], character: {}, storyline: {} };

const editSlice = createSlice({
  name: 'edit',
  initialState,
  reducers: {
    setMedia: createSetter<EditSliceState, 'media'>('media'),
    setCharacter: createSetter<EditSliceState, 'character'>('character'),
    setCharacterByPath: createSetterByPath<EditSliceState, 'character'>('character'),
    setStoryline: createSetter<EditSliceState, 'storyline'>('storyline'),
    setStorylineByPath: createSetterByPath<EditSliceState, 'storyline'>('storyline'),
  },
});

export const { setMedia, setCharacter, setCharacterByPath, setStoryline, setStorylineByPath } = editSlice.actions;
export default editSlice.reducer;
