/** Which drawings are buildings: they stand outside, and have a roof, a door and windows. */
export const BUILDING =
  /^(?:(?!dog|doll)\w*house|cottage|cabin|barn|church|castle|castletower|mansion|temple|windmill|skyscraper|store|parthenon|pyramid)$/;
export const isBuilding = (name: string) => BUILDING.test(name);

/** Behind their windows a lamp can be lit. */
export const hasWindows = (name: string) =>
  /^(?:dollhouse|spaceship)$/.test(name) || (isBuilding(name) && name !== 'lighthouse');
