export interface Network {
  type: string;
  isConnected: boolean;
  /** Of mobile data. */
  generation?: string;
  isMetered?: boolean;
}

/** What a device tells of itself. What it does not tell is thrown. */
export interface DeviceFacts {
  /** From 0 to 1. */
  volume: () => Promise<number>;
  watchVolume: (changed: (volume: number) => void) => () => void;
  network: () => Promise<Network>;
  layout: () => Promise<{ name: string; model: string | null }>;
  /** In bytes; null for what is not known. */
  memory: () => Promise<{ total: number | null; used: number | null }>;
}
