import { useEffect, useState } from 'react';

/** Emoji for a short code such as `:heart:`. The list of codes is loaded when a text contains one. */
export function Emoji({ code }: { code: string }) {
  const [sign, setSign] = useState(() => table?.[code.slice(1, -1)]);
  useEffect(() => {
    let isShown = true;
    loadTable().then(
      names => isShown && setSign(names[code.slice(1, -1)]),
      // If loading fails, the code itself is shown.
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
