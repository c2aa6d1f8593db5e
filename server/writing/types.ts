import type { DmConfig } from '@/types/functions';
import type { Row } from '../../kit/row';

/**
 * A legacy game master (a set of rules for the storyteller). Existing ones can be changed, but no new ones can be
 * created.
 */
export interface StoredGameMaster extends DmConfig, Row {
  _userId: string;
}

export interface StoredReviewDecision extends Row {
  _userId: string;
  _storylineId: string;
  type: 'approved' | 'rejected' | 'appealed';
  message?: string;
}
