/** The list or record in a reply of millions of letters. */
export const readLongReply = <Body>(
  response: Response,
  /** Phones have the whole of it at once. */
  _onBeginning?: (beginning: Body) => void,
): Promise<Body> => response.json();
