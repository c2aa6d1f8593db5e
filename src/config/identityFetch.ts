type Fetch = typeof fetch;

const IDENTITY_SERVICE = /\/(identitytoolkit|securetoken)\.googleapis\.com\//;

/**
 * At the start the identity SDK forgets whoever is signed in unless its service confirms them or cannot be reached, and
 * a guest could never come back. So a service that stumbles counts as one that cannot be reached.
 */
export const forgivingFetch =
  (plain: Fetch): Fetch =>
  async (input, init) => {
    const response = await plain(input, init);
    const isStumbling = response.status >= 500 || response.status === 429;
    if (isStumbling && IDENTITY_SERVICE.test(String(input))) throw new TypeError(`No answer: ${response.status}`);
    return response;
  };
