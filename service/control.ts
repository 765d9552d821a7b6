import { createMiddleware } from 'hono/factory';
import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { Hono } from 'hono';

/**
 * Lets a test make the service slow or broken. Only there when OVALIX_CONTROL=1.
 *
 * POST /control with {path, method?, times?} and what is to happen:
 * - {status}: that error, in the service's form;
 * - {delayMs}: the usual answer, later; also together with the others;
 * - {body}: this answer instead: a text is sent as it stands, anything else as JSON;
 * - {empty: true}: an answer without content.
 *
 * `path` is the endpoint without /api, with * for any part ("v0/coins/*"). The newest fault that fits comes first;
 * it ends after `times` requests, or with DELETE /control, which ends all.
 */
type Fault = {
  path: string;
  method?: string;
  times?: number;
  status?: ContentfulStatusCode;
  delayMs?: number;
  body?: unknown;
  empty?: boolean;
};

let faults: Fault[] = [];

export const isControlled = () => process.env.OVALIX_CONTROL === '1';

const fits = (fault: Fault, path: string, method: string) =>
  (!fault.method || fault.method === method) &&
  new RegExp(
    `^${fault.path
      .split('*')
      .map((part) => part.replace(/[.+?^${}()|[\]\\]/g, '\\$&'))
      .join('.*')}$`,
  ).test(path);

export const controlRoutes = new Hono()
  .post('/', async (c) => {
    const fault = await c.req.json<Fault>();
    if (typeof fault.path !== 'string') throw new HTTPException(400, { message: 'path must be a text' });
    faults.unshift({ ...fault, path: fault.path.replace(/^\//, '') });
    return c.json({ faults });
  })
  .delete('/', (c) => {
    faults = [];
    return c.json({ faults });
  });

export const withFaults = createMiddleware(async (c, next) => {
  const path = c.req.path.replace(/^\/(api|tstapi)\//, '');
  const fault = c.req.method === 'OPTIONS' ? undefined : faults.find((one) => fits(one, path, c.req.method));
  if (!fault) return next();

  if (fault.times !== undefined && --fault.times <= 0) faults = faults.filter((one) => one !== fault);
  if (fault.delayMs) await new Promise((resolve) => setTimeout(resolve, fault.delayMs));
  if (fault.status && fault.status >= 400) throw new HTTPException(fault.status, { message: 'Made to fail' });
  if (fault.empty) return c.body('', 200, { 'content-type': 'application/json' });
  if (typeof fault.body === 'string') return c.body(fault.body, 200, { 'content-type': 'application/json' });
  if (fault.body !== undefined) return c.json(fault.body, 200);
  return next();
});
