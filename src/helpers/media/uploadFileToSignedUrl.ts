import { File } from 'expo-file-system';
import { createCanceledError } from '../net/transport';
import { checkUploadStatus, createUploadProgress, type SignedUrlUpload, uploadBytes } from './uploadBytes';

export async function uploadFileToSignedUrl(request: SignedUrlUpload) {
  const { uri, signedUrl, contentType, onProgress, signal } = request;
  if (!/^(file|content):\/\//.test(uri)) return uploadBytes(request);
  try {
    const { status, body } = await new File(uri).upload(signedUrl, {
      httpMethod: 'PUT',
      headers: { 'Content-Type': contentType },
      mimeType: contentType,
      onProgress: ({ bytesSent, totalBytes }) => onProgress(createUploadProgress(bytesSent, totalBytes)),
      signal,
    });
    return checkUploadStatus(status, body);
  } catch (error) {
    // After an abort, whatever was thrown becomes the cancellation error that `uploadBytes` also
    // uses.
    throw signal.aborted ? createCanceledError() : error;
  }
}
