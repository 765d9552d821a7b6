import { trafficRecorder } from './trafficRecorder';

const signIn = () =>
  trafficRecorder.record(
    'POST',
    'https://service/v0/auth/qr-code/secret-0/data',
    { authorization: 'Bearer secret-1', 'content-type': 'application/json' },
    JSON.stringify({
      email: 'a@b.c',
      password: 'secret-2',
      captcha: { recaptchaToken: 'secret-3' },
      code: 'secret-5',
    }),
  );

afterEach(() => trafficRecorder.setRecording(false));

it('keeps calls without their secrets', () => {
  trafficRecorder.setRecording(true);
  signIn()(200, { token: 'secret-4', user: { id: 7 } });

  const [call] = trafficRecorder.readCalls();
  expect(JSON.stringify(call)).not.toContain('secret');
  expect(call).toMatchObject({ status: 200, body: { email: 'a@b.c' }, reply: { user: { id: 7 } } });
});

it('keeps nothing while it is off', () => {
  signIn()(200, {});
  expect(trafficRecorder.readCalls()).toEqual([]);

  trafficRecorder.setRecording(true);
  signIn()(200, {});
  trafficRecorder.setRecording(false);
  expect(trafficRecorder.readCalls()).toEqual([]);
});
