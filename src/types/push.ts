/** What a device offers for notifications that come while the application is closed. */
export interface PushFacility {
  /** Simulators receive none, nor does an application that was built without a push project. */
  isAvailable: boolean;
  getPermission: () => Promise<{ status: string; canAskAgain: boolean }>;
  /** Lets the system ask; it may show a dialog of its own. */
  askPermission: () => Promise<{ status: string }>;
  getToken: () => Promise<string>;
}
