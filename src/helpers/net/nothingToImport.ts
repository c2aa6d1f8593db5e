import { asApiError } from './apiTypes';

/** The sister edition has nothing more of what was asked for. */
export const isNothingToImport = (error: unknown) =>
  (asApiError(error).data as { code?: string } | undefined)?.code === 'NOTHING_TO_IMPORT';
