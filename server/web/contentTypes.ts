/*
 * Finds the content type of a file by its extension, and decides from that type whether the file
 * should be compressed.
 */
import { extname } from 'node:path';
import { table } from '../../kit/table';

const types: Record<string, string> = table({
  '.css': 'text/css; charset=utf-8',
  '.gif': 'image/gif',
  '.glb': 'model/gltf-binary',
  '.gltf': 'model/gltf+json',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpeg': 'image/jpeg',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.lottie': 'application/zip',
  '.m4a': 'audio/mp4',
  '.map': 'application/json; charset=utf-8',
  '.mov': 'video/quicktime',
  '.mp3': 'audio/mpeg',
  '.mp4': 'video/mp4',
  '.ogg': 'audio/ogg',
  '.opus': 'audio/ogg',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.webm': 'video/webm',
  '.webmanifest': 'application/manifest+json',
  '.webp': 'image/webp',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
});

/**
 * Capitals don't matter: photo.PNG gives image/png. An unknown or absent extension falls back to
 * plain binary data.
 */
export const getContentTypeOfFile = (file: string) => types[extname(file).toLowerCase()] ?? 'application/octet-stream';

/**
 * The ^ applies only to the first group, so svg and x-icon match anywhere, as in image/svg+xml.
 * Formats such as PNG and WOFF2 don't match; they are compressed already.
 */
export const isCompressibleFile = (file: string) =>
  /^(text|model|font\/ttf|application\/(json|manifest|wasm))|svg|x-icon/.test(getContentTypeOfFile(file));
