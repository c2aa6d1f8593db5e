import { removeInvisibleHtml } from './html';

export function normalizeSourceText(source: string, growing: boolean) {
  const text = removeInvisibleHtml(source.replace(/\r\n?/g, '\n').replace(PILED, (_, marks) => marks));
  return growing ? withoutLooseEnd(text) : text;
}

/**
 * Limits a letter to eight combining marks, more than any language uses. Thousands of them would block the page for
 * seconds.
 */
const PILED = /((?:[\p{Mn}\p{Me}]\p{Cf}*){8})(?:[\p{Mn}\p{Me}]\p{Cf}*)+/gu;

const SCENE_BREAK = /(?:^|\n)[ \t]*([-*_])(?:[ \t]*\1){2,}[ \t]*$/;

/**
 * While text is streaming, an incomplete tag or asterisk at its end is hidden, because the next characters decide what
 * it means.
 */
const withoutLooseEnd = (text: string) =>
  SCENE_BREAK.test(text.slice(-200))
    ? text
    : LOOSE_ENDS.reduce((rest, [end, hasWords]) => rest.replace(end, (_, words) => (hasWords ? words : '')), text);

const LOOSE_ENDS: [RegExp, hasWords?: true][] = [
  // An incomplete tag
  [/<(?:[a-z/!][^<>]{0,2000})?$/i],
  // An incomplete picture, or the URL of an incomplete link
  [/!\[[^[\]\n]*(?:\](?:\([^()\n]*(?:\([^()\n]*\)?[^()\n]*)?)?)?$/],
  [/\[([^[\]\n]*)\]\([^()\n]*(?:\([^()\n]*\)?[^()\n]*)?$/, true],
  // The start of a code block, heading, list item or emphasis
  [/(^|\n)[ \t]*(?:```[^`\n]*|#{1,6}[ \t]*|[-+][ \t]*)$/, true],
  [/[*_~`]{1,3}\s*$/],
];
