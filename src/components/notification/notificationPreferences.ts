/*
 * Describes the notification settings as data and offers two pure functions to read and change
 * them. A section's group and a switch's key together address one boolean in the preferences.
 * Changing copies the outer object and the affected group, so the old value stays intact and React
 * sees a new reference. For example, turning off 'like' in 'social' on an empty object gives {
 * social: { like: false } }, and 'follow' still reads as on.
 */
import type { Glyph } from '@/types/glyph';

/**
 * The first level is the group, the second the key. Either may be missing, so a plain truth test
 * would wrongly show an unmentioned setting as off; isNotificationEnabled applies the default.
 */
export type NotificationPreferences = Partial<Record<string, Partial<Record<string, boolean>>>>;

/**
 * The hooks that save a switch send its key without the group and also track running requests by
 * key, so a key must not occur in two sections.
 */
interface Section {
  group: string;
  title: string;
  hint?: string;
  switches: readonly { key: string; label: string; icon: Glyph }[];
}

/**
 * A group and a key may share a name: the switch 'comment' in the group 'comment' is stored at
 * preferences.comment.comment.
 */
export const NOTIFICATION_SECTIONS: readonly Section[] = [
  {
    group: 'devices',
    title: 'profile.notificationDevices',
    hint: 'profile.notificationWebPushHint',
    switches: [{ key: 'webPush', label: 'profile.notificationWebPush', icon: ['ion', 'desktop-outline'] }],
  },
  {
    group: 'social',
    title: 'profile.notificationSocial',
    switches: [
      { key: 'like', label: 'profile.notificationLike', icon: ['ion', 'heart'] },
      { key: 'collect', label: 'profile.notificationCollect', icon: ['ion', 'bookmark'] },
      { key: 'follow', label: 'profile.notificationFollow', icon: ['ion', 'person-add'] },
    ],
  },
  {
    group: 'comment',
    title: 'profile.notificationCommentSection',
    switches: [
      { key: 'comment', label: 'profile.notificationComment', icon: ['ion', 'chatbubble'] },
      { key: 'mention', label: 'profile.notificationMention', icon: ['ion', 'at'] },
    ],
  },
  {
    group: 'chat',
    title: 'profile.notificationChat',
    switches: [{ key: 'message', label: 'profile.notificationMessage', icon: ['ion', 'mail'] }],
  },
  {
    group: 'updates',
    title: 'profile.notificationUpdates',
    switches: [
      { key: 'newStoryline', label: 'profile.notificationNewStoryline', icon: ['ion', 'add-circle'] },
      { key: 'newAlbum', label: 'profile.notificationNewAlbum', icon: ['ion', 'musical-notes'] },
      { key: 'storylineUpdated', label: 'profile.notificationStorylineUpdated', icon: ['ion', 'refresh'] },
    ],
  },
  {
    group: 'referral',
    title: 'profile.notificationReferralSection',
    switches: [{ key: 'referral', label: 'profile.notificationReferral', icon: ['ion', 'people'] }],
  },
  {
    group: 'reminders',
    title: 'profile.notificationReminders',
    switches: [{ key: 'dailyCheckIn', label: 'profile.notificationDailyCheckIn', icon: ['ion', 'flame'] }],
  },
];

/** Settings that the server doesn't mention are on. */
export const isNotificationEnabled = (preferences: NotificationPreferences, group: string, key: string) =>
  preferences[group]?.[key] ?? true;

/** Applies a saved change, also if the server's response didn't include the setting. */
export const changeNotificationPreference = (
  preferences: NotificationPreferences,
  group: string,
  key: string,
  value: boolean,
) => ({
  ...preferences,
  [group]: { ...preferences[group], [key]: value },
});
