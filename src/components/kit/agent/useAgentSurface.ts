import { useIsFocused } from 'expo-router';
import { useLayoutEffect, useState } from 'react';
import { closeAgentForSurface } from '@/redux/agentSlice';
import { store } from '@/redux/store';
import { leaveSurface, openAssistant } from '@/services/agent/conversation';
import { registerAgentSurface } from '@/services/agent/surfaces';
import type { AgentSurface } from '@/types/agent';

/**
 * Offers the assistant on this screen, under a name of its own. She always sees the newest of what is given here, and
 * goes with the screen; while another one lies above it, she waits.
 */
export function useAgentSurface(id: string, surface: AgentSurface) {
  const [record] = useState<AgentSurface>(() => ({ ...surface }));
  useLayoutEffect(() => {
    Object.assign(record, surface);
  });

  const isFocused = useIsFocused();
  useLayoutEffect(() => (isFocused ? undefined : hide(id)), [isFocused, id]);

  useLayoutEffect(() => {
    const unregister = registerAgentSurface(id, record);
    return () => {
      unregister();
      leaveSurface(id);
    };
  }, [id, record]);

  return { open: () => openAssistant(id) };
}

/** Closes her panel where this screen had it open. Answers how it comes back. */
function hide(id: string) {
  const { open, surface } = store.getState().agent;
  if (!open || surface !== id) return;
  store.dispatch(closeAgentForSurface(id));
  return () => openAssistant(id);
}
