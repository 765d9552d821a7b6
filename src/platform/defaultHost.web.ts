/** In a browser the service stands beside the page. */
export const defaultHost = window.location.origin;
