/*
 * Decides from a path whether a page is held to a narrow column in a wide window. Tab roots, pages
 * with a desktop layout and sheets are exempt, and a narrow window is never limited.
 */
import { DESKTOP_READY_ROUTES } from '@/constants/routes';
import { SCREENS } from '@/constants/screens';

/** Sheets are narrow themselves, and don't change the width of the page below. */
const SHEETS = SCREENS.filter(({ isSheet }) => isSheet).map(({ name }) => name);
/**
 * Compared with the whole path, so `/chats/5` is not a tab root.
 */
const TAB_ROOTS = ['/', '/explore', '/creation', '/chats', '/profile'];

export function isPageLimitedToColumn(path: string, isWideWindow: boolean) {
  return isWideWindow && !TAB_ROOTS.includes(path) && !hasPageDesktopLayout(path) && !isSheet(path);
}

function isSheet(path: string) {
  const parts = path.split('/').filter(Boolean);
  return SHEETS.some(route => matchesDynamicRoute(route, parts));
}

/**
 * A route `store` covers `/store`, `/store/5` and `/a/b/store`, but not `/store/5/edit`, which has
 * three parts and another ending.
 */
export function hasPageDesktopLayout(path: string, routes = DESKTOP_READY_ROUTES) {
  const parts = path.split('/').filter(Boolean);
  const trimmed = parts.join('/') || 'index';
  const first = parts[0] ?? 'index';
  const last = parts.at(-1) ?? 'index';
  return (
    routes.includes(last) ||
    routes.includes(trimmed) ||
    (parts.length <= 2 && routes.includes(first)) ||
    routes.some(route => route.includes('/') && (trimmed.startsWith(`${route}/`) || matchesDynamicRoute(route, parts)))
  );
}

/** A route segment in brackets matches any value. */
function matchesDynamicRoute(route: string, parts: string[]) {
  // `user/[id]` matches `/user/5` but not `/user/5/posts`, as the segment counts must agree.
  const pattern = route.split('/');
  return pattern.length === parts.length && pattern.every((part, i) => /^\[.*\]$/.test(part) || part === parts[i]);
}
