export interface RemoteModelServiceSettings {
  /** Address of the service, up to and including `/v1`. */
  url: string;
  model?: string;
  key?: string;
}

export type LogLineWriter = (line: string) => void;

/** Errors can contain the key and the address of the service, so both are masked. */
export function createServiceErrorLogger(name: string, { url, key }: RemoteModelServiceSettings, log: LogLineWriter) {
  const ofKey = key && key.length > 12 ? [key, key.slice(0, 6), key.slice(-4)] : [key];
  const secrets = [...ofKey, url].filter(Boolean) as string[];
  return (what: string, said: unknown) => {
    const plain = secrets.reduce((text, secret) => text.replaceAll(secret, () => '…'), String(said));
    const masked = plain.replace(/(?<![\w-])[\w-]*\*{3,}[\w*-]*|\b(?:sk|key)-[\w-]+/g, '…').slice(0, 500);
    log(`${name} ${what}: ${masked}`);
  };
}

/** Removes slashes at the end of an address, and the path of a request if the administrator has copied it, too. */
export const normalizeServiceUrl = (url: string, call: string) => {
  const plain = url.replace(/(?<!\/)\/+$/, '');
  return plain.endsWith(call) ? plain.slice(0, -call.length) : plain;
};

export const createAuthorizationHeader = (key?: string) => (key ? { Authorization: `Bearer ${key}` } : undefined);

/** Reads a response of at most `max` bytes, because a faulty service may never end it. */
export async function readLimitedResponse(response: Response, max: number): Promise<Buffer> {
  const parts: Uint8Array[] = [];
  let size = 0;
  for await (const part of (response.body ?? []) as AsyncIterable<Uint8Array>) {
    size += part.length;
    if (size > max) throw new Error('an answer that is too large');
    parts.push(part);
  }
  return Buffer.concat(parts);
}

export const CONTENT_REFUSAL_PATTERN = /content_policy_violation|moderation_blocked/;

/** Returns undefined if the service has rejected no optional field. */
export function findRejectedRequestField<Name extends string>(said: string, status: number, sent: readonly Name[]) {
  if (status < 400 || status >= 500 || [401, 402, 403, 404, 408, 429].includes(status)) return undefined;
  const words = new Set(said.match(/\w+/g));
  return sent.find(name => words.has(name));
}
