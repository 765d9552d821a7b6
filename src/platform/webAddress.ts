/** The parsed address when its scheme is http, https or one that the caller names; nothing for any other text. */
export function toSafeUrl(address: string, extraSchemes: readonly string[] = []): string | undefined {
  // A picture may be written out here, and phones would take seconds to read it.
  if (/^\s*data:/i.test(address)) return undefined;
  try {
    const { protocol, href } = new URL(address.trim());
    return ['https', 'http', ...extraSchemes].includes(protocol.slice(0, -1)) ? href : undefined;
  } catch {
    return undefined;
  }
}
