/** The parsed address when its scheme is http, https or one that the caller names; nothing for any other text. */
export function toSafeUrl(address: string, extraSchemes: readonly string[] = []): string | undefined {
  try {
    const { protocol, href } = new URL(address.trim());
    return ['https', 'http', ...extraSchemes].includes(protocol.slice(0, -1)) ? href : undefined;
  } catch {
    return undefined;
  }
}
