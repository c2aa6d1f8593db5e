export interface AgentSession {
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

/** Each screen defines its own values of `type`. */
export interface AgentAction {
  type: string;
  label?: string;
  media?: { _id: string; url: string };
  [member: string]: unknown;
}

export type AgentEvent =
  | { type: 'session'; sessionId: string }
  | { type: 'delta' | 'reasoning'; text?: string }
  | { type: 'tool'; tool?: AgentToolCall }
  | { type: 'action'; action?: AgentAction }
  | ({ type: 'done' } & AgentResult)
  | { type: 'error'; message?: string; insufficientBalance?: boolean };

/** The price is in base units (1 is 100 credits). */
export interface AgentResult {
  cost?: number;
  charged?: { free?: number; paid?: number };
  emotion?: string;
  model?: { name?: string };
}

export interface AgentSurface {
  title?: string;
  intro?: string;
  suggestions?: string[];
  getContext?: () => Record<string, unknown> | undefined;
  applyAction?: (action: AgentAction) => unknown;
  describeAction?: (action: AgentAction) => string | null | undefined;
}

export interface AgentField {
  value: unknown;
  set?: (value: never) => void;
  /** Maximum length in characters. */
  max?: number;
  /** True if a preview of the formatted text is shown after the assistant has filled in the field. */
  preview?: boolean;
}
