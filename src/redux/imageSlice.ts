import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { GenerationJob } from '@/types/generation';

/** The newest generation of each kind. `services/generation` alone writes here. */
export interface ImageSliceState {
  currentGenerating: GenerationJob | null;
  currentEditing: GenerationJob | null;
  currentRemoving: GenerationJob | null;
  /** The removals that follow a picture, and an edited one, by themselves. */
  currentAutoRemoving: GenerationJob | null;
  currentEditAutoRemoving: GenerationJob | null;
  currentGeneratingVideo: GenerationJob | null;
  currentGeneratingMusic: GenerationJob | null;
  currentGeneratingAudio: GenerationJob | null;
  currentCreatingVoice: GenerationJob | null;
}
export type JobSlot = keyof ImageSliceState;

const initialState: ImageSliceState = {
  currentGenerating: null,
  currentEditing: null,
  currentRemoving: null,
  currentAutoRemoving: null,
  currentEditAutoRemoving: null,
  currentGeneratingVideo: null,
  currentGeneratingMusic: null,
  currentGeneratingAudio: null,
  currentCreatingVoice: null,
};

const imageSlice = createSlice({
  name: 'image',
  initialState,
  reducers: {
    setJobs: (state, { payload }: PayloadAction<Partial<ImageSliceState>>) => ({ ...state, ...payload }),
  },
});

export const { setJobs } = imageSlice.actions;
export default imageSlice.reducer;
