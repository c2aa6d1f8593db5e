/** Conversation with the assistant on one screen that supports it. */
export interface AgentSession {
  /** ID of the conversation on the server, sent with every later message. */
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
  /** Arguments of the call as JSON text. */
  arguments?: string;
  result?: string;
}

/** A change that the assistant requests on the screen. Each screen defines its own values of `type`. */
export interface AgentAction {
  type: string;
  label?: string;
  media?: { _id: string; url: string };
  [member: string]: unknown;
}

/** Events that the server sends while the assistant replies. */
export type AgentEvent =
  | { type: 'session'; sessionId: string }
  | { type: 'delta' | 'reasoning'; text?: string }
  | { type: 'tool'; tool?: AgentToolCall }
  | { type: 'action'; action?: AgentAction }
  | ({ type: 'done' } & AgentResult)
  | { type: 'error'; message?: string; insufficientBalance?: boolean };

/** Result of a successful reply. Its price is in base units (1 is 100 credits). */
export interface AgentResult {
  cost?: number;
  charged?: { free?: number; paid?: number };
  emotion?: string;
  model?: { name?: string };
}

/** What the assistant can read and change on a screen. */
export interface AgentSurface {
  title?: string;
  /** First message of the assistant. */
  intro?: string;
  /** Suggested messages, shown until the user has sent one. */
  suggestions?: string[];
  /** Current state of the screen, sent with every message. */
  getContext?: () => Record<string, unknown> | undefined;
  /** Applies a change to the screen. */
  applyAction?: (action: AgentAction) => unknown;
  /** Describes the change for the user. */
  describeAction?: (action: AgentAction) => string | null | undefined;
}

/** Form field that the assistant can fill in. */
export interface AgentField {
  value: unknown;
  set?: (value: never) => void;
  /** Maximum length in characters. */
  max?: number;
  /** True if a preview of the formatted text is shown after the assistant has filled in the field. */
  preview?: boolean;
}
