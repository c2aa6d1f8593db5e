import { ApiError } from './errors';

/** No form of this server has more fields. The limit keeps a large request from blocking the server. */
const MAX_FIELDS = 2500;

export function parseFormBody(body: string): Map<string, string> {
  let count = 1;
  for (let at = body.indexOf('&'); at >= 0; at = body.indexOf('&', at + 1)) {
    count += 1;
    if (count > MAX_FIELDS) throw new ApiError(413, 'This form has too many fields.');
  }
  return new Map(new URLSearchParams(body));
}
