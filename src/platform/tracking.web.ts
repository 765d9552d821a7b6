/** Nothing is tracked in a browser, so there is nothing to ask. */
export async function requestTrackingConsent(): Promise<void> {}
