import { asApiError } from './apiTypes';

/** The other edition of the application has no more data to import. */
export const isNothingToImportError = (error: unknown) =>
  (asApiError(error).data as { code?: string } | undefined)?.code === 'NOTHING_TO_IMPORT';
