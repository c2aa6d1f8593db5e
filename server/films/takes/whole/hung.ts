/** What hangs on a wall, where nobody says anything else. */
const WALL = /^(?:painting|portrait|picture|clock|wallclock|mirror|window|poster|photo|calendar)$/;
export const isHung = (name: string) => WALL.test(name);
