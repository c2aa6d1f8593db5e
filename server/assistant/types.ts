import type { Row } from '../../kit/row';
import type { Memory } from '../../models/assistant/helper';

export interface AssistantChat extends Row, Memory {
  _userId: string;
  surface: string;
}
