export interface PushFacility {
  /** False on simulators and in builds without a configured push project. */
  isAvailable: boolean;
  getPermission: () => Promise<{ status: string; canAskAgain: boolean }>;
  askPermission: () => Promise<{ status: string }>;
  getToken: () => Promise<string>;
}
