interface ServerEvent {
  type: string;
  data: string;
}

/** Reads server-sent events from text that arrives in pieces cut anywhere. */
export function createEventParser(onEvent: (event: ServerEvent) => void) {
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
    // A carriage return at the end may be the first half of a line end: it waits for what follows.
    const lines = (rest + piece).split(/\r\n|\n|\r(?!$)/);
    rest = lines.pop()!;
    for (const line of lines) readLine(line);
  };
}
