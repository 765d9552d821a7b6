import { isAndroid } from './device';

/** Where a phone's emulator finds the local service: Android sees the computer under an address of its own. */
export const defaultHost = isAndroid ? 'http://10.0.2.2:8080' : 'http://localhost:8080';
