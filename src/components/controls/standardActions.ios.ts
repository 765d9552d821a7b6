/** The one of iOS knows them by itself, and would offer each a second time by its English name. */
export const standardActions = () => undefined;
