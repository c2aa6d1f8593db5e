import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';

/** The lightest touch; a device that cannot give one stays still. */
export const selectHaptic = () => void selectionAsync().catch(() => {});

/** Tells the finger that something was done. */
export const successHaptic = () => void notificationAsync(NotificationFeedbackType.Success).catch(() => {});

/** Tells the finger that something went wrong. */
export const errorHaptic = () => void notificationAsync(NotificationFeedbackType.Error).catch(() => {});

/** Something falls, or is let go. */
export const impactHaptic = (strength: 'Light' | 'Medium') =>
  void impactAsync(ImpactFeedbackStyle[strength]).catch(() => {});
