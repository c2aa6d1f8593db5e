/**
 * Shows a dialog when the server requires a confirmation, such as an age check. Resolves when the user has confirmed
 * and rejects when the user cancels. `address` is the URL of the refused request.
 */
export type UserCheckHandler = (address?: string) => Promise<unknown>;

export interface UserCheckHandlers {
  human: UserCheckHandler | null;
  age: UserCheckHandler | null;
  /** Asks the user when another branch of the chat is open than the request was meant for. */
  branch?: UserCheckHandler | null;
}

/** Components that show these dialogs register here; null while none is mounted. */
export const userCheckHandlers: UserCheckHandlers = { human: null, age: null, branch: null };

export function setHumanCheckHandler(handler: UserCheckHandler | null) {
  userCheckHandlers.human = handler;
}

export function setAgeVerificationHandler(handler: UserCheckHandler | null) {
  userCheckHandlers.age = handler;
}

export function setBranchConflictHandler(handler: UserCheckHandler | null) {
  userCheckHandlers.branch = handler;
}

export async function requestAgeVerification() {
  if (!userCheckHandlers.age) throw new Error('age verification unavailable');
  await userCheckHandlers.age();
}
