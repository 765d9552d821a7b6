/** VoiceOver knows these actions itself, and would offer each a second time by its English name. */
export const standardActions = () => undefined;
