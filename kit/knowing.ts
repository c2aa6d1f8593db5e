import { detached } from '@/helpers/text/detached';

/** What has been found out about a text is known from then on, and all of it is forgotten once it is too much. */
export function knowing<Found>(most: number, find: (text: string) => Found) {
  const known = new Map<string, Found>();
  return (text: string): Found => {
    if (known.has(text)) return known.get(text)!;
    const found = find(text);
    if (known.size >= most) known.clear();
    known.set(detached(text), found);
    return found;
  };
}
