/*
 * Turns a tool's JSON string into named text entries for display. It does not throw on malformed
 * JSON but shows the raw string, and a dash stands in for missing input or an empty object.
 */
import { startCase } from '@/helpers/text/words';

const isSimple = (value: unknown) => typeof value !== 'object' || value === null;

/**
 * Lists of simple values become one line, so [1,2] reads "1, 2"; objects and nested lists stay
 * indented JSON.
 */
function inWords(value: unknown): string {
  if (value === undefined || value === null) return '';
  if (Array.isArray(value) && value.every(isSimple)) return value.map(inWords).join(', ');
  return isSimple(value) ? String(value) : JSON.stringify(value, null, 2);
}

interface Entry {
  name?: string;
  text: string;
}

export function parseToolCallFields(json: string | undefined): Entry[] {
  // Missing or empty input fails in JSON.parse below and so ends up here as the dash.
  const plain = [{ text: json || '—' }];
  let value: unknown;
  try {
    value = JSON.parse(json ?? '');
  } catch {
    return plain;
  }
  if (value === null) return plain;
  if (isSimple(value) || Array.isArray(value)) return [{ text: inWords(value) }];
  // {"a":[1,2]} gives one entry: the key passed through startCase, with the text "1, 2".
  const fields = Object.entries(value as object);
  return fields.length
    ? fields.map(([name, entry]) => ({ name: startCase(name), text: inWords(entry) }))
    : [{ text: '—' }];
}
