import { createContext, useContext } from 'react';

export const FurnishedContext = createContext(true);

/**
 * Whether the pictures are there with which a result opens: nothing of it is shown before. What it pays is
 * kept by then, so whoever goes home instead of waiting gets it.
 */
export const useIsFurnished = () => useContext(FurnishedContext);
