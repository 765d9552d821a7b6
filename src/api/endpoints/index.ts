/*
 * Merges three endpoint maps into one; for a repeated key the last wins.
 */
import { marketEndpoints } from './market';
import { researchEndpoints } from './research';
import { userEndpoints } from './user';

export const endpoints = { ...marketEndpoints, ...userEndpoints, ...researchEndpoints };

export type EndpointKey = keyof typeof endpoints;
