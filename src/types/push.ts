/** What a device offers for notifications that come while the application is closed. */
export interface PushFacility {
  /** Simulators receive none. */
  isPhysical: boolean;
  getPermission: () => Promise<{ status: string; canAskAgain: boolean }>;
  /** Lets the system ask; it may show a dialog of its own. */
  askPermission: () => Promise<{ status: string }>;
  getToken: () => Promise<string>;
}
