import type { Localised } from './common';

/** A notice in the user's list, or the one that a banner shows right now. */
export interface Notification extends Localised {
  _id: string;
  /** Its kind; decides how it looks. */
  category?: string;
  /** Its group, such as "social" or "finance". */
  type?: string;
  isImportant?: boolean;
  title?: string;
  body?: string;
  createdAt?: string;
  isRead?: boolean;
  richContent?: { image?: string };
  /** The application path that it opens, and the picture of who acted. */
  data?: { link?: string; cover?: string; [member: string]: unknown };
  /** Milliseconds that a banner shows it. */
  duration?: number;
}
