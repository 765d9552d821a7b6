export type RecordedCall = {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: unknown;
  startedAt: number;
  milliseconds?: number;
  /** Absent while the call runs, and after one that got no answer. */
  status?: number;
  reply?: unknown;
};

const MOST_CALLS = 100;
const SECRET_FIELD = /authorization|password|token|captcha|^(auth)?code/i;
const SECRET_ADDRESS = /(?<=qr-code\/)[^/]+/;

let isRecording = false;
let calls: RecordedCall[] = [];

/** A copy with the passwords, tokens and codes masked. */
function mask(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(mask);
  if (typeof value !== 'object' || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, SECRET_FIELD.test(name) ? '•••' : mask(field)]),
  );
}

const maskHeaders = (headers: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(headers).map(([name, text]) => [name, SECRET_FIELD.test(name) ? '•••' : text]),
  );

/** Records what the app asks the service, for its developers. Only in memory, and only until it is switched off. */
export const trafficRecorder = {
  setRecording(isOn: boolean) {
    isRecording = isOn;
    if (!isOn) calls = [];
  },

  readCalls: (): readonly RecordedCall[] => calls,

  /** Returns the function that takes the answer. */
  record(method: string, url: string, headers: Record<string, string>, body: string | undefined) {
    if (!isRecording) return () => {};
    const startedAt = Date.now();
    const call: RecordedCall = {
      method,
      url: url.replace(SECRET_ADDRESS, '•••'),
      headers: maskHeaders(headers),
      body: body && mask(JSON.parse(body)),
      startedAt,
    };
    calls = [...calls, call].slice(-MOST_CALLS);
    return (status: number, reply: unknown) => {
      Object.assign(call, { milliseconds: Date.now() - startedAt, status, reply: mask(reply) });
    };
  },
};
