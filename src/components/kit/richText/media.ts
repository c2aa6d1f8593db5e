/*
 * Turns attributes from HTML or Markdown into picture and video blocks, and returns undefined if
 * the URL isn't of a supported kind. Sizes that can't be read become undefined rather than failing
 * the block.
 */
import { escapeRegExp } from '@/helpers/text/escapeRegExp';
import { parseInlineCss } from './css';
import type { HtmlAttributes } from './html';
import type { PictureBlock, VideoBlock } from './richTextTree';

const SUPPORTED_PICTURE_URL = /^(?:https?:\/\/|data:image\/(?:png|jpe?g|gif|webp|avif);)/i;
/**
 * Needs a file name before `.mp4`, which must end the URL or be followed by a query.
 */
const isVideo = (src: string) => /^https?:\/\/[^\s"'<>]+$/i.test(src) && /[^/]\.mp4(?:\?|$)/i.test(src);

const number = (value: string | undefined) => {
  // '200px' gives 200; '50%' and a missing value give NaN, which fails the comparison.
  const size = Number(value?.replace(/px$/, ''));
  return size > 0 ? size : undefined;
};

export function parsePictureElement(attributes: HtmlAttributes, markdown: boolean): PictureBlock | undefined {
  const { src, alt = '', style = '' } = attributes;
  if (!src || !SUPPORTED_PICTURE_URL.test(src)) return undefined;
  // The name must follow the start or a semicolon, so `max-width` isn't taken for `width`.
  const sizeIn = (name: string) =>
    number(new RegExp(`(?:^|;)\\s*${escapeRegExp(name)}\\s*:\\s*([\\d.]+px)`, 'i').exec(style)?.[1]);
  const { width, maxWidth } = parseInlineCss(style, { fontSize: 16 })?.box ?? {};
  return {
    kind: 'picture',
    src,
    alt,
    markdown,
    width: number(attributes.width) ?? sizeIn('width'),
    height: number(attributes.height) ?? sizeIn('height'),
    maxWidth: typeof maxWidth === 'number' ? maxWidth : undefined,
    share: typeof width === 'string' && width.endsWith('%') ? (width as `${number}%`) : undefined,
    centred: /margin(?:-left|-right)?\s*:[^:;]*\bauto\b/i.test(style),
  };
}

export function parseVideoElement(attributes: HtmlAttributes, inner: string): VideoBlock | undefined {
  const source = /<source\s[^<>]*?\bsrc\s*=\s*["']?([^"'\s<>]+)/i.exec(inner)?.[1];
  // The element's own `src` takes precedence over a nested `<source>`.
  const src = attributes.src ?? source;
  if (!src || !isVideo(src)) return undefined;
  const { poster, width, height } = attributes;
  return {
    kind: 'video',
    src,
    poster: poster && SUPPORTED_PICTURE_URL.test(poster) ? poster : undefined,
    width: number(width),
    height: number(height),
  };
}

export const parseVideoLink = (src: string) => parseVideoElement({ src }, '');
