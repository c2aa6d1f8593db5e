/** Call directly in a click handler: after an `await`, the browser blocks the new window. */
export async function openExternalPage(address: string) {
  const page = window.open(address, '_blank');
  if (page) page.opener = null;
  return page !== null;
}
