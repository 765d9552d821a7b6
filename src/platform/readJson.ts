/** The list or record that a reply holds. */
export const readJson = (response: Response) => response.json();
