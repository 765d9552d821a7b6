/** The browser's own tools measure the page; nothing is collected. */
export async function enablePerformanceCollection(): Promise<void> {}
