import { useEffect, useState } from 'react';

/** The picture behind a short code such as `:heart:`. The table of them comes only when a text has such a code. */
export function Emoji({ code }: { code: string }) {
  const [sign, setSign] = useState(() => table?.[code.slice(1, -1)]);
  useEffect(() => {
    let isShown = true;
    loadTable().then(
      names => isShown && setSign(names[code.slice(1, -1)]),
      // Then the code stays as it was written.
      () => {},
    );
    return () => {
      isShown = false;
    };
  }, [code]);
  return sign ?? code;
}

type Names = Record<string, string>;

let table: Names | undefined;

async function loadTable() {
  table ??= (await import('markdown-it-emoji/lib/data/full.mjs')).default as Names;
  return table;
}
