/*
 * Returns the reading settings in the Redux store to fixed values by dispatching a list of
 * prepared actions.
 */
import {
  setAutoExpandThinking,
  setAutoExpandToolCalls,
  setAutoScrollToBottom,
  setBackgroundOpacity,
  setChatTextColors,
  setDisableHidePreviousMessages,
  setDisableLocalStreaming,
  setDisableParallax,
  setEnableHaptics,
  setFontSize,
  setHideChooseDestiny,
  setSendOnEnter,
  setStreamingSpeed,
} from '@/redux/settingSlice';
import { store } from '@/redux/store';

/** Custom colours and hidden modes are kept. */
export function resetReadingSettings() {
  // These are plain action objects, so nothing has changed yet when the list is complete. Null and
  // the empty object are values to store, not gaps.
  const actions = [
    setDisableLocalStreaming(false),
    setStreamingSpeed(800),
    setFontSize(18),
    setBackgroundOpacity(1),
    setDisableHidePreviousMessages(false),
    setSendOnEnter(false),
    setAutoScrollToBottom(null),
    setAutoExpandThinking(false),
    setAutoExpandToolCalls(false),
    setEnableHaptics(false),
    setDisableParallax(false),
    setHideChooseDestiny(false),
    setChatTextColors({}),
  ];
  // Each setting is its own dispatch, not one combined update.
  for (const action of actions) store.dispatch(action);
}
