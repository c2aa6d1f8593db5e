/*
 * Holds the colour, icon names and translation keys that mark a branch in any archive status but
 * `hot`.
 */
import type { ArchiveStatus } from '@/types/chat';

export const ARCHIVE_STATUS_COLOUR = 'rgba(255,196,92,1)';

/**
 * `satisfies` makes a new status without an entry here a type error. `hot` has no entry, so rule
 * it out before a lookup.
 */
export const ARCHIVE_STATUS_ICONS_AND_LABELS = {
  archiving: {
    icon: 'schedule',
    badge: 'chatSettings.history.statusArchiving',
    rowIcon: 'hourglass-empty',
    rowBadge: 'chatSettings.history.statusArchiving',
  },
  restoring: {
    icon: 'schedule',
    badge: 'chatSettings.history.statusRestoring',
    rowIcon: 'hourglass-empty',
    rowBadge: 'chatSettings.history.statusRestoring',
  },
  archived: {
    icon: 'inventory-2',
    badge: 'chat.archivedBadge',
    rowIcon: 'inventory-2',
    rowBadge: 'chatSettings.history.statusArchived',
  },
} as const satisfies Record<Exclude<ArchiveStatus, 'hot'>, object>;
