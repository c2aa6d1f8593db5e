/**
 * Reports whether any page text is selected; a bare caret or a missing selection gives false.
 */
export const hasSelectedText = () => Boolean(window.getSelection()?.toString());
