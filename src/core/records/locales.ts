/** A language on offer: its code, its name as the settings show it, and all of the app's texts in it. */
export type LocaleEntry = { key: string; name: string; data: Record<string, unknown> };

export type LocaleReply = { data: LocaleEntry[] };
