export interface Job {
  file: string;
  make: () => Promise<Buffer>;
}
