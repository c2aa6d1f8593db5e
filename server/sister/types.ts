/*
 * Describes a stored import job: whose it is, what it brings, and whether it runs or waits.
 */
import type { SisterKind } from '@/types/sisterImport';
import type { Row } from '../../kit/row';

export interface SisterImportJob extends Row {
  _userId: string;
  kind: SisterKind;
  items: string[];
  status: 'queued' | 'running';
}
