import { asApiError } from './apiTypes';

/** Whether an import failed because the sister edition of this website has no more data for this user. */
export const isNothingToImportError = (error: unknown) =>
  (asApiError(error).data as { code?: string } | undefined)?.code === 'NOTHING_TO_IMPORT';
