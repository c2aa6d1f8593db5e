export const STREAM_END_MARKER = '[DONE]';

/** Several times the size of the longest answer, with all metadata. */
const MAX_BYTES = 64 * 1024 * 1024;

/** Yields the records of an answer: an event stream, or a single JSON record if the endpoint doesn't stream. */
export async function* events(response: Response, alive: () => void, max: number): AsyncGenerator<string> {
  const decoder = new TextDecoder();
  const isWhole = response.headers.get('Content-Type')?.includes('application/json');
  let rest = '';
  let left = MAX_BYTES;
  for await (const bytes of response.body as unknown as AsyncIterable<Uint8Array>) {
    alive();
    left -= bytes.length;
    if (left < 0) throw new Error('The answer has no end.');
    rest += decoder.decode(bytes, { stream: true });
    if (rest.length > max) throw new Error('A record has no end.');
    if (isWhole) continue;
    const lines = rest.split(/\r?\n/);
    rest = lines.pop() ?? '';
    for (const line of lines) {
      const data = dataOf(line);
      if (data) yield data;
      if (data === STREAM_END_MARKER) return;
    }
  }
  const last = isWhole ? rest : dataOf(rest);
  if (last) yield last;
}

const dataOf = (line: string) => /^data:\s?(.*)$/.exec(line)?.[1]?.trim();
