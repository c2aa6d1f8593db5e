import { ApiError } from './errors';

/** More than any form of ours has: each takes its time, whatever it says. */
const MAX_FIELDS = 2500;

/** A form as it was posted. */
export function readForm(body: string): Map<string, string> {
  let count = 1;
  for (let at = body.indexOf('&'); at >= 0; at = body.indexOf('&', at + 1)) {
    count += 1;
    if (count > MAX_FIELDS) throw new ApiError(413, 'This form has too many fields.');
  }
  return new Map(new URLSearchParams(body));
}
