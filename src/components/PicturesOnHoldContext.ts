import { createContext } from 'react';

/** True while a list flies by faster than anyone could tell its pictures: new ones wait until it slows down. */
export const PicturesOnHoldContext = createContext(false);
