/** The assistant's conversation on one surface: a screen that offers the assistant under its own name. */
export interface AgentSession {
  /** The server's conversation, sent with every later turn. */
  sessionId: string | null;
  messages: AgentMessage[];
  streaming: boolean;
  totalCost: number;
  totalFree: number;
  totalPaid: number;
  lastSeenId: string | null;
}

export interface AgentMessage {
  id: string;
  role: 'user' | 'renvi';
  text: string;
  reasoning?: string;
  toolCalls?: AgentToolCall[];
  actions?: AgentAction[];
  status?: 'streaming' | 'done' | 'error';
  cost?: number;
  charged?: { free: number; paid: number };
  emotion?: string;
  model?: string;
  error?: string;
  retryText?: string;
}

export interface AgentToolCall {
  id: string;
  name?: string;
  status?: string;
  /** JSON text. */
  arguments?: string;
  result?: string;
}

/** One change the assistant asks the surface to make; the vocabulary of `type` belongs to the surface. */
export interface AgentAction {
  type: string;
  label?: string;
  media?: { _id: string; url: string };
  [member: string]: unknown;
}
