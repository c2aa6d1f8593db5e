/** Always false on phones, where the system handles selected text. */
export const hasSelectedText = () => false;
