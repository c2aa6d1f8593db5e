/** The English texts that the first screen does without: they would be an eighth of what a visitor waits for. */
export const allTexts = async () => (await import('@/locales/en.json')).default;
