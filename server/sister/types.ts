import type { SisterKind } from '@/types/sisterImport';
import type { Row } from '../../kit/row';

/** Works to be imported together. A user's jobs run one after another and are deleted when they are done. */
export interface SisterImportJob extends Row {
  _userId: string;
  kind: SisterKind;
  items: string[];
  status: 'queued' | 'running';
}
