/*
 * Describes a stored assistant chat: its memory together with a user id and a surface.
 */
import type { Row } from '../../kit/row';
import type { AssistantMemory } from '../../models/assistant/assistantTypes';

export interface AssistantChat extends Row, AssistantMemory {
  _userId: string;
  surface: string;
}
