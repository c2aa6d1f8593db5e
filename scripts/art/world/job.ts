/**
 * Pairs an output path with deferred work that yields its bytes.
 */
export interface WorldMediaJob {
  file: string;
  make: () => Promise<Buffer>;
}
