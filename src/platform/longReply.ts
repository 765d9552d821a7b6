/** The list or record in a long reply that nobody waits for. */
export const readLongReply = (response: Response): Promise<unknown> => response.json();
