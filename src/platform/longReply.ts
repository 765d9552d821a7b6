/** The list or record in a reply of millions of letters. */
export const readLongReply = (response: Response): Promise<unknown> => response.json();
