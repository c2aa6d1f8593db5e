import type { AgentSurface } from '@/types/agent';

const surfaces = new Map<string, AgentSurface>();

/**
 * Makes the assistant available on a screen. The returned function removes the registration, unless a newer one has
 * replaced it.
 */
export function registerAgentSurface(id: string, surface: AgentSurface) {
  surfaces.set(id, surface);
  return () => {
    if (surfaces.get(id) === surface) surfaces.delete(id);
  };
}

export const getAgentSurface = (id: string) => surfaces.get(id) ?? null;
