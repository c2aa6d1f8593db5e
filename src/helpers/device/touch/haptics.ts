/*
 * Plays short vibrations through expo-haptics without making callers wait: each function drops its
 * promise and swallows a rejection, so a failed vibration causes no unhandled error.
 */
import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';

export const playSelectionHaptic = () => void selectionAsync().catch(() => {});

export const playSuccessHaptic = () => void notificationAsync(NotificationFeedbackType.Success).catch(() => {});

export const playErrorHaptic = () => void notificationAsync(NotificationFeedbackType.Error).catch(() => {});

export const playImpactHaptic = (strength: 'Light' | 'Medium') =>
  void impactAsync(ImpactFeedbackStyle[strength]).catch(() => {});
