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

/** What the server tells during a turn. */
export type AgentEvent =
  | { type: 'session'; sessionId: string }
  | { type: 'delta' | 'reasoning'; text?: string }
  | { type: 'tool'; tool?: AgentToolCall }
  | { type: 'action'; action?: AgentAction }
  | ({ type: 'done' } & AgentResult)
  | { type: 'error'; message?: string; insufficientBalance?: boolean };

/** How a turn ended well. Amounts are in base units of credit. */
export interface AgentResult {
  cost?: number;
  charged?: { free?: number; paid?: number };
  emotion?: string;
  model?: { name?: string };
}

/** What a screen that offers the assistant lets her see and do. */
export interface AgentSurface {
  title?: string;
  /** Her first words. */
  intro?: string;
  /** What one may say with one tap until one has said something. */
  suggestions?: string[];
  /** What the screen shows, told with every message. */
  getContext?: () => Record<string, unknown> | undefined;
  /** Makes a change on the screen. */
  applyAction?: (action: AgentAction) => unknown;
  /** That change in words. */
  describeAction?: (action: AgentAction) => string | null | undefined;
}

/** One field of a form that the assistant may fill. */
export interface AgentField {
  value: unknown;
  set?: (value: never) => void;
  /** The most characters that a text may have here. */
  max?: number;
  /** A filled text is shown as it will be read. */
  preview?: boolean;
}
