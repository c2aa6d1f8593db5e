/** A browser opens a window only for a press that has just happened, not for one that had to wait for an answer. */
export async function openExternalPage(address: string) {
  const page = window.open(address, '_blank');
  if (page) page.opener = null;
  return page !== null;
}
