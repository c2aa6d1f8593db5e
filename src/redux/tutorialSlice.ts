/*
 * Tracks whether the chat tutorial is running, which step it shows and where its targets are.
 * Positions are registered and removed by id, while the step index moves between 0 and the last
 * step.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { CHAT_TUTORIAL_STEPS } from '@/constants/chatTutorial';

export interface TutorialTargetRect {
  x: number;
  y: number;
  width: number;
  height: number;
}

export interface TutorialSliceState {
  active: boolean;
  stepIndex: number;
  /** Positions of the controls that a tutorial step can point at, in window pixels, by target id. */
  targets: Record<string, TutorialTargetRect>;
}

const initialState: TutorialSliceState = { active: false, stepIndex: 0, targets: {} };
const lastStep = CHAT_TUTORIAL_STEPS.length - 1;

const tutorialSlice = createSlice({
  name: 'tutorial',
  initialState,
  reducers: {
    // Begins at step 0 with no targets, so positions registered earlier are dropped.
    startTutorial: () => ({ ...initialState, active: true }),
    stopTutorial: () => initialState,
    nextTutorialStep: state => {
      if (!state.active) return state;
      // Going on from the last step ends the tutorial and empties the targets as well.
      if (state.stepIndex >= lastStep) return initialState;
      state.stepIndex += 1;
    },
    setTutorialStep: (state, { payload }: PayloadAction<number>) => {
      // Steps out of range are clamped: with 26 steps, 99 becomes 25 and -3 becomes 0. This
      // doesn't start the tutorial.
      state.stepIndex = Math.min(Math.max(payload, 0), lastStep);
    },
    registerTutorialTarget: (state, { payload }: PayloadAction<{ id: string; rect: TutorialTargetRect }>) => {
      state.targets[payload.id] = payload.rect;
    },
    unregisterTutorialTarget: (state, { payload }: PayloadAction<string>) => {
      delete state.targets[payload];
    },
  },
});

export const {
  startTutorial,
  stopTutorial,
  nextTutorialStep,
  setTutorialStep,
  registerTutorialTarget,
  unregisterTutorialTarget,
} = tutorialSlice.actions;
export default tutorialSlice.reducer;
