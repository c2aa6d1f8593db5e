/*
 * Marks the chat tutorial as seen, then stops the running tutorial.
 */
import { setChatTutorialSeen } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { stopTutorial } from '@/redux/tutorialSlice';

export function endChatTutorial() {
  store.dispatch(setChatTutorialSeen(true));
  store.dispatch(stopTutorial());
}
