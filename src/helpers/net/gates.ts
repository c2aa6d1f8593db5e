/**
 * Shows a dialog when the server requires a confirmation, such as an age check. Resolves when the user has confirmed
 * and rejects when the user cancels. `address` is the URL of the refused request.
 */
export type Gate = (address?: string) => Promise<unknown>;

export interface Gates {
  human: Gate | null;
  age: Gate | null;
  /** Asks the user when another branch of the chat is open than the request was meant for. */
  branch?: Gate | null;
}

/** Components that show these dialogs register here; null while none is mounted. */
export const gates: Gates = { human: null, age: null, branch: null };

export function setHumanCheckHandler(handler: Gate | null) {
  gates.human = handler;
}

export function setAgeVerificationHandler(handler: Gate | null) {
  gates.age = handler;
}

export function setBranchHandler(handler: Gate | null) {
  gates.branch = handler;
}

export async function requestAgeVerification() {
  if (!gates.age) throw new Error('age verification unavailable');
  await gates.age();
}
