/** Runs a WASI program and returns the file that it has written. */
export function runProgram(
  program: WebAssembly.Module,
  args: readonly string[],
  /** Gets the program's output. */
  onPrint?: (part: Uint8Array) => void,
): Buffer;
