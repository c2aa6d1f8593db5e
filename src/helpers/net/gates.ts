/** Asks the user for a proof; resolves when it was given, rejects when the user gave up. It is told what was refused. */
export type Gate = (address?: string) => Promise<unknown>;

export interface Gates {
  human: Gate | null;
  age: Gate | null;
  /** Another branch of the chat is open than the call was meant for. */
  branch?: Gate | null;
}

/** The gates that the server may demand, answered by the layers that are mounted. */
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
