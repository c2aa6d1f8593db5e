import { File } from 'expo-file-system';
import { canceledError } from '../net/transport';
import { checkStatus, progressOf, putBytes, type Transfer } from './putBytes';

/** Uploads local files directly from disk and all others through memory; resolves to the HTTP status. */
export async function transfer(request: Transfer) {
  const { uri, signedUrl, contentType, onProgress, signal } = request;
  if (!/^(file|content):\/\//.test(uri)) return putBytes(request);
  try {
    const { status, body } = await new File(uri).upload(signedUrl, {
      httpMethod: 'PUT',
      headers: { 'Content-Type': contentType },
      mimeType: contentType,
      onProgress: ({ bytesSent, totalBytes }) => onProgress(progressOf(bytesSent, totalBytes)),
      signal,
    });
    return checkStatus(status, body);
  } catch (error) {
    throw signal.aborted ? canceledError() : error;
  }
}
