interface ServerEvent {
  type: string;
  data: string;
}

export function createServerEventParser(onEvent: (event: ServerEvent) => void) {
  let rest = '';
  let type = '';
  let data: string[] = [];

  function readLine(line: string) {
    if (!line) {
      if (data.length) onEvent({ type: type || 'message', data: data.join('\n') });
      type = '';
      data = [];
      return;
    }
    const colon = line.indexOf(':');
    const field = colon < 0 ? line : line.slice(0, colon);
    const value = colon < 0 ? '' : line.slice(line[colon + 1] === ' ' ? colon + 2 : colon + 1);
    if (field === 'event') type = value;
    if (field === 'data') data.push(value);
  }

  return (piece: string) => {
    // A carriage return at the end of a chunk may be the first half of "\r\n", so it waits for the next chunk.
    const lines = (rest + piece).split(/\r\n|\n|\r(?!$)/);
    rest = lines.pop()!;
    for (const line of lines) readLine(line);
  };
}
