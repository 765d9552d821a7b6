import { Market } from './market';

/** The one market of this service, made when the first one asks. */
let shared: Market | undefined;

export const market = () => (shared ??= new Market());
