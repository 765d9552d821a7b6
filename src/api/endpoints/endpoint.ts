/** `url` stands below the base URL; names in braces are filled in by the call. */
export type Endpoint = Readonly<{ method: 'get' | 'post' | 'put' | 'patch' | 'delete'; url: string }>;

const withMethod =
  (method: Endpoint['method']) =>
  (url: string): Endpoint => ({ method, url });

export const get = withMethod('get');
export const post = withMethod('post');
export const put = withMethod('put');
export const patch = withMethod('patch');
export const del = withMethod('delete');
