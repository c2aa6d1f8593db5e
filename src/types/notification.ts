import type { Localised } from './common';

export interface Notification extends Localised {
  _id: string;
  /** Kind of notification; decides its appearance. */
  category?: string;
  /** Group of notifications, such as "social" or "finance". */
  type?: string;
  isImportant?: boolean;
  title?: string;
  body?: string;
  createdAt?: string;
  isRead?: boolean;
  richContent?: { image?: string };
  /** `link` is the application path that opens, and `cover` the image of the user who caused the notification. */
  data?: { link?: string; cover?: string; [member: string]: unknown };
  /** Display time of the banner in milliseconds. */
  duration?: number;
}
