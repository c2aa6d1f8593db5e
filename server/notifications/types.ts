import type { Notification } from '@/types/notification';
import type { Row } from '../../kit/row';
import type { NoticeKey, TranslationValues } from '../../kit/translations';

export interface StoredNotification extends Notification, Row {
  _userId: string;
  /** Key of the title, which is translated when the notice is read. Old notices have an English title instead. */
  says?: NoticeKey;
  values?: TranslationValues;
  /**
   * Identifies an action that several users can do, such as liking a story. `people` lists these users, and `others` is
   * their number without the latest one.
   */
  about?: string;
  people?: string[];
  others?: number;
  /** The user who caused the notice. If the action was anonymous, the name is never sent. */
  by?: string;
  isUnsigned?: boolean;
  /** The comment that the notice is about. Its text isn't copied, because it can be changed or deleted. */
  _commentId?: string;
  _storylineId?: string;
}

/** The record's id is the user's id. */
export interface DisabledNoticeKinds extends Row {
  _userId: string;
  off: string[];
}
