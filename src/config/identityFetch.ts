type Fetch = typeof fetch;

const IDENTITY_SERVICE = /\/(identitytoolkit|securetoken)\.googleapis\.com\//;

/**
 * At startup, the identity SDK signs the user out if its service responds with an error, and a guest account would be
 * lost. So server errors are turned into network errors, which keep the session.
 */
export const createFetchWithoutSignOutOnServerError =
  (plain: Fetch): Fetch =>
  async (input, init) => {
    const response = await plain(input, init);
    const isStumbling = response.status >= 500 || response.status === 429;
    if (isStumbling && IDENTITY_SERVICE.test(String(input))) throw new TypeError(`No answer: ${response.status}`);
    return response;
  };
