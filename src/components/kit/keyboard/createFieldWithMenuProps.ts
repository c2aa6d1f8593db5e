/** Properties for a field with a menu next to it: the arrow keys move the focus into the menu. */
export const createFieldWithMenuProps = (id: string | undefined): object => ({ 'aria-controls': id });
