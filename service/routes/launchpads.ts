import { Hono } from 'hono';

import type { TLaunchpadsReply } from '@/core/records';

import { launchpads } from '../data/launchpads';
import { pictureUrl } from '../pictures';

export const launchpadRoutes = new Hono().get('/v0/ido-platforms/list', (c) =>
  c.json<TLaunchpadsReply>({
    data: launchpads.map(({ id, key, name, type }) => ({
      id,
      key,
      name,
      type,
      image: pictureUrl('logos', name),
      avgRoi: {},
    })),
  }),
);
