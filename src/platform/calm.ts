/** Lists and animations of phones move beside JavaScript: any moment is good for work that nobody waits for. */
export const whenCalm = () => Promise.resolve();
