/**
 * Shows a dialog when the server requires a confirmation, such as an age check. Resolves when the user has confirmed
 * and rejects when the user cancels. `address` is the URL of the refused request.
 */
export type RequiredUserCheckHandler = (address?: string) => Promise<unknown>;

export interface RequiredUserCheckHandlers {
  human: RequiredUserCheckHandler | null;
  age: RequiredUserCheckHandler | null;
  /**
   * Asks the player which branch of the chat to use, because the request was meant for a branch that is no longer open.
   */
  branch?: RequiredUserCheckHandler | null;
}

/** Components that show these dialogs register here; null while none is mounted. */
export const requiredUserCheckHandlers: RequiredUserCheckHandlers = { human: null, age: null, branch: null };

export function setHumanCheckHandler(handler: RequiredUserCheckHandler | null) {
  requiredUserCheckHandlers.human = handler;
}

export function setAgeVerificationHandler(handler: RequiredUserCheckHandler | null) {
  requiredUserCheckHandlers.age = handler;
}

export function setBranchConflictHandler(handler: RequiredUserCheckHandler | null) {
  requiredUserCheckHandlers.branch = handler;
}

export async function requestAgeVerification() {
  if (!requiredUserCheckHandlers.age) throw new Error('age verification unavailable');
  await requiredUserCheckHandlers.age();
}
