import type { AgentSurface } from '@/types/agent';

const surfaces = new Map<string, AgentSurface>();

/** Makes the assistant available on a screen. Returns the function to undo this when the screen is closed. */
export function registerAgentSurface(id: string, surface: AgentSurface) {
  surfaces.set(id, surface);
  return () => {
    if (surfaces.get(id) === surface) surfaces.delete(id);
  };
}

export const getAgentSurface = (id: string) => surfaces.get(id) ?? null;
