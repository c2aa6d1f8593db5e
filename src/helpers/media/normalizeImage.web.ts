import type { UploadFile } from './uploadFile';

/** A page sends what the user picked. */
export const normalizeImageForUpload = async (asset: UploadFile) => asset;
