import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';

export const selectHaptic = () => void selectionAsync().catch(() => {});

export const successHaptic = () => void notificationAsync(NotificationFeedbackType.Success).catch(() => {});

export const errorHaptic = () => void notificationAsync(NotificationFeedbackType.Error).catch(() => {});

export const impactHaptic = (strength: 'Light' | 'Medium') =>
  void impactAsync(ImpactFeedbackStyle[strength]).catch(() => {});
