import { useIsFocused } from 'expo-router';
import { useLayoutEffect, useState } from 'react';
import { closeAgentForSurface } from '@/redux/agentSlice';
import { store } from '@/redux/store';
import { deleteAssistantChat, openAssistant } from '@/services/agent/assistantConversation';
import { registerAgentSurface } from '@/services/agent/surfaces';
import type { AgentSurface } from '@/types/agent';

/** The assistant is paused while another screen covers this one, and removed when the screen closes. */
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
      deleteAssistantChat(id);
    };
  }, [id, record]);

  return { open: () => openAssistant(id) };
}

/** Closes the assistant's panel if this screen has opened it. Returns a function that opens it again. */
function hide(id: string) {
  const { open, surface } = store.getState().agent;
  if (!open || surface !== id) return;
  store.dispatch(closeAgentForSurface(id));
  return () => openAssistant(id);
}
