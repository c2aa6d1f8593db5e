export interface ServiceSettings {
  /** The address up to `/v1`. */
  url: string;
  model?: string;
  key?: string;
}

export type Log = (line: string) => void;

/** Writes what a service complains of into the log. Services repeat keys and addresses there: those are masked. */
export function createComplaints(name: string, { url, key }: ServiceSettings, log: Log) {
  const ofKey = key && key.length > 12 ? [key, key.slice(0, 6), key.slice(-4)] : [key];
  const secrets = [...ofKey, url].filter(Boolean) as string[];
  return (what: string, said: unknown) => {
    const plain = secrets.reduce((text, secret) => text.replaceAll(secret, () => '…'), String(said));
    const masked = plain.replace(/(?<![\w-])[\w-]*\*{3,}[\w*-]*|\b(?:sk|key)-[\w-]+/g, '…').slice(0, 500);
    log(`${name} ${what}: ${masked}`);
  };
}

/** The address without slashes at its end, or the call that somebody has copied with it. */
export const rootOf = (url: string, call: string) => {
  const plain = url.replace(/(?<!\/)\/+$/, '');
  return plain.endsWith(call) ? plain.slice(0, -call.length) : plain;
};

export const authorization = (key?: string) => (key ? { Authorization: `Bearer ${key}` } : undefined);

/** A whole answer, unless it is larger than anything that was asked for: a service may never come to an end. */
export async function bytesOf(response: Response, max: number): Promise<Buffer> {
  const parts: Uint8Array[] = [];
  let size = 0;
  for await (const part of (response.body ?? []) as AsyncIterable<Uint8Array>) {
    size += part.length;
    if (size > max) throw new Error('an answer that is too large');
    parts.push(part);
  }
  return Buffer.concat(parts);
}

/** Stands in the answer where a model won't make what was asked for. */
export const FORBIDDEN = /content_policy_violation|moderation_blocked/;

/** What a refused call was refused for: one of the fields that it may do without, or none. */
export function refusedField<Name extends string>(said: string, status: number, sent: readonly Name[]) {
  if (status < 400 || status >= 500 || [401, 402, 403, 404, 408, 429].includes(status)) return undefined;
  const words = new Set(said.match(/\w+/g));
  return sent.find(name => words.has(name));
}
