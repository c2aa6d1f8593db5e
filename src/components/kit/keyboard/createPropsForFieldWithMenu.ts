/** Properties for a field with a menu next to it: the arrow keys move the focus into the menu. */
export const createPropsForFieldWithMenu = (id: string | undefined): object => ({ 'aria-controls': id });
