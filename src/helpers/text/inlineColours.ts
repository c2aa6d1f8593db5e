/** The HTML was written for a light background. */
export const stripInlineColors = (page: string) =>
  page.replace(/<[^<>]+>/g, tag =>
    tag.replace(/\sstyle="([^"]*)"/gi, (_, style: string) => {
      const kept = style
        .split(';')
        .map(declaration => declaration.trim())
        .filter(declaration => declaration && !isColour(declaration));
      // If no declaration is left, the attribute goes together with the space before it.
      return kept.length ? ` style="${kept.join('; ')}"` : '';
    }),
  );

const isColour = (declaration: string) => {
  const name = declaration.slice(0, declaration.indexOf(':')).trim().toLowerCase();
  // The ending also covers names such as background-color and border-top-color.
  return name === 'color' || name.endsWith('-color');
};
