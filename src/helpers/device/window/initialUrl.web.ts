import { redirectSystemPath } from './systemPath';

/**
 * Replaces a shared web address with the application's own path. Import this module before the router reads the
 * address.
 */
const { pathname, search, hash } = window.location;
const address = pathname + search + hash;
const own = redirectSystemPath({ path: address });
if (own !== address) window.history.replaceState(window.history.state, '', own);

export const isAppOpenedAtHomePage = window.location.pathname === '/';
export const chatIdInInitialUrl = /^\/chats\/(\w+)$/.exec(window.location.pathname)?.[1];
