/** Runs a program made for the system interface of WebAssembly, and answers the one file that it has written. */
export function runProgram(
  program: WebAssembly.Module,
  args: readonly string[],
  /** Hears what it prints. */
  onPrint?: (part: Uint8Array) => void,
): Buffer;
