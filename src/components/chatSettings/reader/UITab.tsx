/** How stories look and move on this device. */
export function UITab() {
  return null;
}
