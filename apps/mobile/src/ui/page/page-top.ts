import { createContext } from 'react';

/** Scrolls the page around to its top; undefined where a page scrolls by itself. */
export const PageTopContext = createContext<(() => void) | undefined>(undefined);
