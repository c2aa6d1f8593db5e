import { createContext, use } from 'react';

const CardImagesContext = createContext(true);

/** Around cards that are far from what is seen: with `value` false they let go of their covers. */
export const CardImagesProvider = CardImagesContext.Provider;

export const useCardImagesEnabled = () => use(CardImagesContext);
