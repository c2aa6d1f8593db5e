import { badRequest } from './errors';

/** Deeper JSON can be parsed, but `JSON.stringify` would fail on it. */
const MAX_JSON_DEPTH = 50;
/**
 * Maximum number of members and entries, more than the largest story has. Parsing blocks the server, and each one takes
 * about as long as a hundred characters of text.
 */
const MAX_PARTS = 50_000;

export function readJson(text: string): unknown {
  checkJsonDepthAndSize(text);
  try {
    return JSON.parse(text);
  } catch {
    throw badRequest('The body is not JSON.');
  }
}

function checkJsonDepthAndSize(json: string) {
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
    if (depth > MAX_JSON_DEPTH) throw badRequest('The body is nested too deeply.');
    if (parts > MAX_PARTS) throw badRequest('The body has too many parts.');
  }
}

const [QUOTE, BACKSLASH, COMMA, BRACE, BRACKET, BRACE_END, BRACKET_END] = [...'"\\,{[}]'].map(sign =>
  sign.charCodeAt(0),
);
