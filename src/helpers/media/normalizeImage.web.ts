import type { UploadFile } from './uploadFile';

/** Browsers upload the picked file unchanged. */
export const normalizeImageForUpload = async (asset: UploadFile) => asset;
