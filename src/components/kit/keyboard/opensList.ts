/** For a field below or above which a menu stands: the arrow keys lead from one into the other. */
export const opensList = (id: string | undefined): object => ({ 'aria-controls': id });
