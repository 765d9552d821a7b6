/** Browsers don't tell. */
export const isReadAloud = async () => false;
