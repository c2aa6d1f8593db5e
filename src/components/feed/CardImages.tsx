import { createContext, use } from 'react';

const CardImagesContext = createContext(true);

/** `value={false}` unloads the covers of cards that are far outside the window. */
export const CardImagesProvider = CardImagesContext.Provider;

export const useCardImagesEnabled = () => use(CardImagesContext);
