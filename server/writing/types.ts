import type { DmConfig } from '@/types/functions';
import type { Row } from '../../kit/row';

/** The older kind of game master. Those that there are can be changed; nobody makes new ones. */
export interface StoredMaster extends DmConfig, Row {
  _userId: string;
}

/** What was decided about a story, or said against it. */
export interface Decision extends Row {
  _userId: string;
  _storylineId: string;
  type: 'approved' | 'rejected' | 'appealed';
  message?: string;
}
