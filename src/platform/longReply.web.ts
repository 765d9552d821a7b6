/** In letters: up to here it is quicker to read a reply than to hand it to another thread. */
const SHORT = 100_000;
/** Of each list: enough for the first screen and what is drawn around it. */
const BEGINNING = 100;
/** So many entries come over in less than a frame of a slow phone. */
const PIECE = 250;
/** A slow phone shows a screen of rows within this time. */
const FIRST_ROWS_MS = 500;
/** About a frame. */
const PAUSE_MS = 16;

/** What is handed over goes as text: to read that again is several times quicker than what a browser does with records. */
type Message = { reply: string } | { path: string[]; entries: string } | { end: true } | { error: string };

/**
 * Runs on a thread of its own, so it can't use anything from here. Long lists follow their beginning in pieces: at
 * once, or one a frame when somebody shows the beginning meanwhile.
 */
const reader = `onmessage = async ({ data: { body, isBeginningShown } }) => {
  const lists = [];
  const shortenLists = (part, path) => {
    if (Array.isArray(part) && part.length > ${BEGINNING}) {
      lists.push({ path, entries: part });
      return part.slice(0, ${BEGINNING});
    }
    if (typeof part === 'object' && part)
      for (const key of Object.keys(part)) part[key] = shortenLists(part[key], [...path, key]);
    return part;
  };
  const pause = (time) => isBeginningShown && new Promise((resolve) => setTimeout(resolve, time));
  try {
    postMessage({ reply: JSON.stringify(shortenLists(JSON.parse(await body.text()), [])) });
    await pause(${FIRST_ROWS_MS});
    for (const { path, entries } of lists)
      for (let at = ${BEGINNING}; at < entries.length; at += ${PIECE}) {
        postMessage({ path, entries: JSON.stringify(entries.slice(at, at + ${PIECE})) });
        await pause(${PAUSE_MS});
      }
    postMessage({ end: true });
  } catch (error) {
    postMessage({ error: String(error) });
  }
}`;

/**
 * The list or record in a reply of millions of letters. To read it here would hold up a slow phone for half a second, so
 * another thread does, and hands it over in pieces. Who shows the beginning of its lists has the time for that first.
 */
export async function readLongReply<Body>(
  response: Response,
  onBeginning?: (beginning: Body) => void,
): Promise<Body> {
  // Only a body that is taken over at once stays out of this thread altogether.
  const body = await response.blob();
  if (body.size < SHORT) return JSON.parse(await body.text());

  const address = URL.createObjectURL(new Blob([reader]));
  const thread = new Worker(address);
  try {
    return await new Promise((resolve, reject) => {
      let beginning = '';
      let reply: Body | undefined;
      // The lists of the reply grow; those that are shown must not. So it is read anew, once there is time for that.
      const growing = () => (reply ??= JSON.parse(beginning) as Body);
      thread.onerror = reject;
      thread.onmessage = ({ data }: MessageEvent<Message>) => {
        if ('reply' in data) {
          beginning = data.reply;
          onBeginning?.(JSON.parse(beginning));
        } else if ('entries' in data) listAt(growing(), data.path).push(...JSON.parse(data.entries));
        else if ('end' in data) resolve(growing());
        else reject(new Error(data.error));
      };
      thread.postMessage({ body, isBeginningShown: onBeginning !== undefined });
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
