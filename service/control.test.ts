import { createApp } from './app';

process.env.OVALIX_CONTROL = '1';
const app = createApp('no-web-app');
delete process.env.OVALIX_CONTROL;

const breakDown = (fault: object) => app.request('/control', { method: 'POST', body: JSON.stringify(fault) });
const ask = async (path: string) => {
  const response = await app.request(`/api/${path}`);
  return [response.status, await response.text()] as const;
};

it('fails on demand, only where and as often as it was told', async () => {
  await breakDown({ path: 'v0/coins/*/price-stats', status: 503, times: 1 });
  await breakDown({ path: 'v0/exchanges', body: '<html>' });
  await breakDown({ path: 'v0/exchanges', empty: true, times: 1 });

  expect((await ask('v0/coins/bitcoin/price-stats'))[0]).toBe(503);
  expect((await ask('v0/coins/bitcoin/price-stats'))[0]).toBe(200);
  expect(await ask('v0/exchanges')).toEqual([200, '']);
  expect(await ask('v0/exchanges')).toEqual([200, '<html>']);

  await app.request('/control', { method: 'DELETE' });
  expect(JSON.parse((await ask('v0/exchanges'))[1])).toContainEqual({ id: 1, name: expect.any(String) });
  expect((await createApp('no-web-app').request('/control', { method: 'POST', body: '{}' })).status).toBe(
    404,
  );
});
