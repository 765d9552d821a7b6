/** So many entries come over in less than a frame of a slow phone. */
const PIECE = 250;

/** Runs on a thread of its own, so it can't use anything from here. */
const reader = `onmessage = async ({ data: body }) => {
  try {
    const reply = JSON.parse(await body.text());
    const parts = Array.isArray(reply) ? [['', reply]] : Object.entries(reply);
    for (const [name, part] of parts) {
      if (!Array.isArray(part)) postMessage([name, part]);
      else for (let at = 0; at === 0 || at < part.length; at += ${PIECE})
        postMessage([name, part.slice(at, at + ${PIECE})]);
    }
    postMessage('end');
  } catch (error) {
    postMessage(String(error));
  }
}`;

/**
 * The list or record in a reply of millions of letters. To read it here would hold up a slow phone for half a second, so
 * another thread does, and hands it over in pieces.
 */
export async function readLongReply(response: Response): Promise<unknown> {
  // Only a body that is taken over at once stays out of this thread altogether.
  const body = await response.blob();
  const address = URL.createObjectURL(new Blob([reader]));
  const thread = new Worker(address);
  const parts = new Map<string, unknown>();
  try {
    await new Promise<void>((resolve, reject) => {
      thread.onerror = reject;
      thread.onmessage = ({ data }: MessageEvent<[name: string, part: unknown] | string>) => {
        if (data === 'end') resolve();
        else if (typeof data === 'string') reject(new Error(data));
        else {
          const [name, part] = data;
          const begun = parts.get(name);
          if (Array.isArray(begun) && Array.isArray(part)) begun.push(...part);
          else parts.set(name, part);
        }
      };
      thread.postMessage(body);
    });
  } finally {
    thread.terminate();
    URL.revokeObjectURL(address);
  }
  return parts.get('') ?? Object.fromEntries(parts);
}
