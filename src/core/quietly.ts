/** For steps that must not stop the ones after them. */
export async function quietly(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch {
    // The caller goes on either way.
  }
}
