/** Whether a passage of the page is marked. */
export const hasSelectedText = () => Boolean(window.getSelection()?.toString());
