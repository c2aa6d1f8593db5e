/*
 * Puts the reading settings in the Redux store back to fixed values, with one action for each
 * setting.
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

/** Reading as on the first day. What was hidden or tinted on purpose stays so. */
export function resetReader() {
  // Calling the creators only builds action objects; the store doesn't change until the loop
  // below. A further setting needs just one more entry here.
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
  // Dispatched one by one in list order.
  for (const action of actions) store.dispatch(action);
}
