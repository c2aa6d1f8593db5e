export interface DeviceNetworkInfo {
  type: string;
  isConnected: boolean;
  /** Generation of the mobile network. */
  generation?: string;
  isMetered?: boolean;
}

/** Each function throws if the device doesn't provide the value. */
export interface DeviceInfoReader {
  /** From 0 to 1. */
  volume: () => Promise<number>;
  watchVolume: (changed: (volume: number) => void) => () => void;
  network: () => Promise<DeviceNetworkInfo>;
  layout: () => Promise<{ name: string; model: string | null }>;
  /** In bytes; null if unknown. */
  memory: () => Promise<{ total: number | null; used: number | null }>;
}
