import { withoutUnseen } from './html';

/** The text as it is read: one kind of line break, nothing hidden, and no half-written sign at its growing end. */
export function prepare(source: string, growing: boolean) {
  const text = withoutUnseen(source.replace(/\r\n?/g, '\n').replace(PILED, (_, marks) => marks));
  return growing ? withoutLooseEnd(text) : text;
}

/** More marks on one letter than any language writes: thousands of them take a page many seconds. */
const PILED = /((?:[\p{Mn}\p{Me}]\p{Cf}*){8})(?:[\p{Mn}\p{Me}]\p{Cf}*)+/gu;

const SCENE_BREAK = /(?:^|\n)[ \t]*([-*_])(?:[ \t]*\1){2,}[ \t]*$/;

/**
 * The next letters may turn a star at the end into bold text, or finish a tag. Until then it is not shown; a finished
 * text loses nothing by it, as what is open closes at the end anyway.
 */
const withoutLooseEnd = (text: string) =>
  SCENE_BREAK.test(text.slice(-200))
    ? text
    : LOOSE_ENDS.reduce((rest, [end, hasWords]) => rest.replace(end, (_, words) => (hasWords ? words : '')), text);

const LOOSE_ENDS: [RegExp, hasWords?: true][] = [
  // A tag
  [/<(?:[a-z/!][^<>]{0,2000})?$/i],
  // A picture, and a link, of which the words stay
  [/!\[[^[\]\n]*(?:\](?:\([^()\n]*(?:\([^()\n]*\)?[^()\n]*)?)?)?$/],
  [/\[([^[\]\n]*)\]\([^()\n]*(?:\([^()\n]*\)?[^()\n]*)?$/, true],
  // The first line of a code block, the signs of a heading, of a list item, of emphasis
  [/(^|\n)[ \t]*(?:```[^`\n]*|#{1,6}[ \t]*|[-+][ \t]*)$/, true],
  [/[*_~`]{1,3}\s*$/],
];
