import type { SisterKind } from '@/types/sisterImport';
import type { Row } from '../../kit/row';

/** Things that somebody has asked for together. Their jobs are done one after the other, and go when they are done. */
export interface SisterJob extends Row {
  _userId: string;
  kind: SisterKind;
  items: string[];
  status: 'queued' | 'running';
}
