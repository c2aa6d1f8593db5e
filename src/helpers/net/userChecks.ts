/**
 * Shows a dialog when the server requires a confirmation, such as an age check. Resolves when the user has confirmed
 * and rejects when the user cancels. `address` is the URL of the refused request.
 */
export type RequiredCheckHandler = (address?: string) => Promise<unknown>;

export interface RequiredCheckHandlers {
  human: RequiredCheckHandler | null;
  age: RequiredCheckHandler | null;
  /**
   * Asks the player which branch of the chat to use, because the request was meant for a branch that is no longer open.
   */
  branch?: RequiredCheckHandler | null;
}

/** Components that show these dialogs register here; null while none is mounted. */
export const requiredCheckHandlers: RequiredCheckHandlers = { human: null, age: null, branch: null };

export function setHumanCheckHandler(handler: RequiredCheckHandler | null) {
  requiredCheckHandlers.human = handler;
}

export function setAgeVerificationHandler(handler: RequiredCheckHandler | null) {
  requiredCheckHandlers.age = handler;
}

export function setBranchConflictHandler(handler: RequiredCheckHandler | null) {
  requiredCheckHandlers.branch = handler;
}

export async function requestAgeVerification() {
  if (!requiredCheckHandlers.age) throw new Error('age verification unavailable');
  await requiredCheckHandlers.age();
}
