/**
 * English texts that the first screen doesn't need. They load later, because they would make the first load an eighth
 * larger.
 */
export const getEnglishTexts = async () => (await import('@/locales/en.json')).default;
