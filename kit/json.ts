import { badRequest } from './errors';

/** Deeper than any record of ours. What goes beyond could be read, but never be written down or sent again. */
const DEEPEST = 50;
/** More members and entries than the largest story has. Everybody waits while they are read, each a hundred times as long as a letter. */
const MAX_PARTS = 50_000;

/** Reads JSON that came from outside, or refuses the call. */
export function readJson(text: string): unknown {
  mustBeReadable(text);
  try {
    return JSON.parse(text);
  } catch {
    throw badRequest('The body is not JSON.');
  }
}

/** Looks only at the signs between the texts: nothing is made of them yet. */
function mustBeReadable(json: string) {
  let depth = 0;
  let parts = 0;
  let isInText = false;
  for (let at = 0; at < json.length; at++) {
    const sign = json.charCodeAt(at);
    if (sign === QUOTE) isInText = !isInText;
    else if (isInText) at += Number(sign === BACKSLASH);
    else if (sign === COMMA) parts++;
    else if (sign === BRACE || sign === BRACKET) {
      parts++;
      depth++;
    } else if (sign === BRACE_END || sign === BRACKET_END) depth--;
    if (depth > DEEPEST) throw badRequest('The body is nested too deeply.');
    if (parts > MAX_PARTS) throw badRequest('The body has too many parts.');
  }
}

const [QUOTE, BACKSLASH, COMMA, BRACE, BRACKET, BRACE_END, BRACKET_END] = [...'"\\,{[}]'].map(sign =>
  sign.charCodeAt(0),
);
