type StandardAction = 'activate' | 'increment' | 'decrement';

/** Android's screen reader only asks a control for what stands here. */
export const standardActions = (...names: StandardAction[]) => names.map((name) => ({ name }));
