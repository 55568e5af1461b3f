import { createContext } from 'react';

/** Whether a view lies on a raised card, which has the colour that quiet buttons have elsewhere. */
export const OnRaisedContext = createContext(false);
