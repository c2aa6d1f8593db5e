import { setChatTutorialSeen } from '@/redux/settingSlice';
import { store } from '@/redux/store';
import { stopTutorial } from '@/redux/tutorialSlice';

/** Ends the first-chat tutorial and never shows it again. */
export function endChatTutorial() {
  store.dispatch(setChatTutorialSeen(true));
  store.dispatch(stopTutorial());
}
