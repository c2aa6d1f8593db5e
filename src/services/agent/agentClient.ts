import { i18n } from '@/config/i18n';
import { api } from '@/helpers/net/api';
import type { ApiError, StreamHandle } from '@/helpers/net/apiTypes';
import { isConnectionLost } from '@/helpers/net/streamError';
import type { AgentAction, AgentEvent, AgentResult, AgentToolCall } from '@/types/agent';

interface AgentTurn {
  surface: string;
  /** The conversation to continue; missing for the first message. */
  sessionId?: string;
  message: string;
  context: Record<string, unknown>;
  onSession?: (sessionId: string) => void;
  onDelta?: (text: string) => void;
  onReasoning?: (text: string) => void;
  onTool?: (tool: AgentToolCall) => void;
  onAction?: (action: AgentAction) => void;
  /** Either `onDone` or `onError` is called, exactly once. */
  onDone?: (result: AgentResult) => void;
  /** `data` has the details of a refusal, such as `insufficientBalance`. */
  onError?: (error: ApiError) => void;
}

export const ASSISTANT_REPLY_STOPPED_CODE = 'STOPPED';

export function startAgentTurn({ surface, sessionId, message, context, ...told }: AgentTurn): StreamHandle {
  let hasEnded = false;
  const end = (tell: () => void) => {
    if (hasEnded) return;
    hasEnded = true;
    tell();
  };
  const fail = (error: ApiError) => end(() => told.onError?.(error));

  function hear(frame: AgentEvent) {
    switch (frame?.type) {
      case 'session':
        return told.onSession?.(frame.sessionId);
      case 'delta':
        return frame.text && told.onDelta?.(frame.text);
      case 'reasoning':
        return frame.text && told.onReasoning?.(frame.text);
      case 'tool':
        return frame.tool && told.onTool?.(frame.tool);
      case 'action':
        return frame.action && told.onAction?.(frame.action);
      case 'done':
        return end(() => told.onDone?.(frame));
      case 'error':
        return fail({ message: frame.message || 'Agent error', data: frame });
    }
  }

  const handle = api.stream<AgentEvent>(
    'service-agents/renvi/app-turn',
    {
      onFrame: frame => void hear(frame),
      onEnd(how) {
        if (how.how === 'done') end(() => told.onDone?.({}));
        else if (how.how === 'stopped') fail({ message: ASSISTANT_REPLY_STOPPED_CODE });
        else fail(reasonOf(how.error));
      },
    },
    { useBaseUrl: true, body: { surface, sessionId, message, context } },
  );
  void handle.start();
  return handle;
}

/**
 * Converts both kinds of errors to the same form: a refused call has its flags in `data`, an error in the stream has
 * them beside its message. Messages of internal errors are not shown to users.
 */
function reasonOf(error: ApiError): ApiError {
  const message = isConnectionLost(error) ? i18n.t('common.noConnection') : error.message;
  const isSaid = !(error instanceof Error) || error.code !== undefined;
  return { ...error, message: isSaid ? message : undefined, data: error.data ?? { ...error } };
}
