import type { Notification } from '@/types/notification';
import type { Row } from '../../kit/row';
import type { NoticeKey, Values } from '../../kit/texts';

export interface StoredNotification extends Notification, Row {
  _userId: string;
  /** Its title, put into words when it is read. Older notices have an English one. */
  says?: NoticeKey;
  values?: Values;
  /** What several people can do, who did it, and how many they are beside the newest. */
  about?: string;
  people?: string[];
  others?: number;
  /** Whose doing it was; somebody who did not sign it is named nowhere. */
  by?: string;
  isUnsigned?: boolean;
  /** The comment that it tells of, whose words stand nowhere else: they can be changed, and taken back. */
  _commentId?: string;
  /** The story that it tells of, with its cover. */
  _storylineId?: string;
}

/** The kinds of notice that somebody does not want. The record has their id. */
export interface NoticeChoices extends Row {
  _userId: string;
  off: string[];
}
