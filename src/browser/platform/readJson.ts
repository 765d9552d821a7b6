import type { Tidy } from '@/platform/readJson';

/** In bytes, as they are sent: up to here it is quicker to read a reply than to hand it to another thread. */
const SHORT = 100_000;
/** This many entries are read in less than a frame of a slow phone. */
const PIECE = 250;

/** Entries are handed over as text: reading that again is several times quicker than a copy of records. */
type Message = { reply: string } | { path: string[]; entries: string } | { end: true } | { error: string };

/**
 * Runs on a thread of its own, so it can't use anything from here. The entries of long lists follow in pieces, each
 * when it is asked for: a browser takes in all that has arrived before it draws the next frame.
 */
const reader = `const hear = () => new Promise((resolve) => (onmessage = ({ data }) => resolve(data)));
const takeListsOut = (part, path, lists) => {
  if (Array.isArray(part) && part.length > ${PIECE}) {
    lists.push({ path, entries: part });
    return [];
  }
  if (typeof part === 'object' && part)
    for (const key of Object.keys(part)) part[key] = takeListsOut(part[key], [...path, key], lists);
  return part;
};
const read = async () => {
  const body = await hear();
  const lists = [];
  const reply = takeListsOut(JSON.parse(await body.text()), [], lists);
  postMessage({ reply: JSON.stringify(reply) });
  for (const { path, entries } of lists)
    for (let at = 0; at < entries.length; at += ${PIECE}) {
      const piece = { path, entries: JSON.stringify(entries.slice(at, at + ${PIECE})) };
      await hear();
      postMessage(piece);
    }
  postMessage({ end: true });
};
read().catch((error) => postMessage({ error: String(error) }));`;

/**
 * The list or record that a reply holds; an empty reply is an empty record. To read millions of letters here would hold
 * up a slow phone for half a second, so another thread does, and hands them over in pieces.
 */
export async function readJson(response: Response, tidy: Tidy): ReturnType<Response['json']> {
  if (Number(response.headers.get('content-length') ?? Infinity) < SHORT) {
    const text = await response.text();
    return text ? tidy(JSON.parse(text)) : {};
  }

  // Only a body that is taken over at once stays out of this thread altogether.
  const body = await response.blob();
  if (!body.size) return {};
  const address = URL.createObjectURL(new Blob([reader]));
  const thread = new Worker(address);
  try {
    return await new Promise((resolve, reject) => {
      let reply: unknown;
      thread.onerror = reject;
      thread.onmessage = ({ data }: MessageEvent<Message>) => {
        if ('reply' in data) reply = tidy(JSON.parse(data.reply));
        else if ('entries' in data) listAt(reply, data.path).push(...tidy(JSON.parse(data.entries)));
        else if ('end' in data) resolve(reply);
        else reject(new Error(data.error));
        thread.postMessage('next');
      };
      thread.postMessage(body);
    });
  } finally {
    thread.terminate();
    URL.revokeObjectURL(address);
  }
}

function listAt(reply: unknown, path: string[]): unknown[] {
  const list = path.reduce((part, key) => (part instanceof Object ? Reflect.get(part, key) : part), reply);
  return Array.isArray(list) ? list : [];
}
