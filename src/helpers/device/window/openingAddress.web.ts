import { redirectSystemPath } from './systemPath';

/** Loading this module, before the router reads the address, turns a shared web address into the application's own. */
const { pathname, search, hash } = window.location;
const address = pathname + search + hash;
const own = redirectSystemPath({ path: address });
if (own !== address) window.history.replaceState(window.history.state, '', own);

export const opensHome = window.location.pathname === '/';
/** The chat that somebody comes back to. */
export const openedChat = /^\/chats\/(\w+)$/.exec(window.location.pathname)?.[1];
