import type { AgentSurface } from '@/types/agent';

const surfaces = new Map<string, AgentSurface>();

/** Offers the assistant on a screen. Answers the end of it, which leaves alone what was registered since. */
export function registerAgentSurface(id: string, surface: AgentSurface) {
  surfaces.set(id, surface);
  return () => {
    if (surfaces.get(id) === surface) surfaces.delete(id);
  };
}

export const getAgentSurface = (id: string) => surfaces.get(id) ?? null;
