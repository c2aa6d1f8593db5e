import { NotificationFeedbackType, notificationAsync, selectionAsync } from 'expo-haptics';

/** The lightest touch; a device that cannot give one stays still. */
export const selectHaptic = () => void selectionAsync().catch(() => {});

/** Tells the finger that something was done. */
export const successHaptic = () => void notificationAsync(NotificationFeedbackType.Success).catch(() => {});
