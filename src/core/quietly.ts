/** Runs a step whose failure must not stop the ones after it. */
export async function quietly(work: () => unknown): Promise<void> {
  try {
    await work();
  } catch {
    // The caller goes on either way.
  }
}
