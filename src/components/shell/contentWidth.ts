import { DESKTOP_READY_ROUTES } from '@/constants/routes';

const TAB_ROOTS = ['/', '/explore', '/creation', '/chats', '/profile'];

/** Pages without a wide layout are narrowed to a column on tablets and desktops. */
export function isNarrowed(path: string, isWideWindow: boolean) {
  return isWideWindow && !TAB_ROOTS.includes(path) && !isDesktopReady(path);
}

export function isDesktopReady(path: string, routes = DESKTOP_READY_ROUTES) {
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

/** A bracketed segment of the route stands for any value. */
function matchesDynamicRoute(route: string, parts: string[]) {
  const pattern = route.split('/');
  return pattern.length === parts.length && pattern.every((part, i) => /^\[.*\]$/.test(part) || part === parts[i]);
}
