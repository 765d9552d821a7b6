import { isInDoubt } from './doubt';

type Row = { id: number };

type Saving<Saved> = {
  /** The fields by which the saved record is recognised. */
  facts: object;
  /** The list as the app knows it; absent until it has come. */
  known?: readonly Row[];
  /** Asks the service for all records of which one may be ours. */
  read: () => Promise<readonly Row[]>;
  create: () => Promise<Saved>;
  change: (id: number) => Promise<Saved>;
};

/**
 * A new record that an open form saves. When no reply comes, nobody knows whether it was saved: the next press looks
 * for it first, and changes it to what the form says by then. Other devices add records, too: ours is one that wasn't
 * there before, and has the fields that were sent.
 */
export class Draft {
  /** Recognises our record; undefined while none can have been saved. */
  private isOurs?: (row: Row) => boolean;

  async save<Saved>({ facts, known, read, create, change }: Saving<Saved>): Promise<Saved> {
    const rows = this.isOurs || !known ? await read() : known;
    const saved = this.isOurs && rows.find(this.isOurs);
    const before = new Set(rows.map(({ id }) => id));
    this.isOurs = (row) => row.id === saved?.id || (!before.has(row.id) && hasFacts(row, facts));
    try {
      const result = await (saved ? change(saved.id) : create());
      this.isOurs = undefined;
      return result;
    } catch (error) {
      // A refusal is an answer: nothing new was saved.
      if (!saved && !isInDoubt(error)) this.isOurs = undefined;
      throw error;
    }
  }
}

/** An empty field may come back as null, or be missing. */
export const hasFacts = (row: object, facts: object) =>
  Object.entries(facts).every(([name, fact]) => (Reflect.get(row, name) || null) === (fact || null));
