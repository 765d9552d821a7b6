/** For a list that is read and changed at the same time: drops replies that are out of date. */
export class ReplyOrder {
  /** How many requests for the list there were, and the number of the last one whose reply is out of date. */
  private asked = 0;
  private outdated = 0;

  /** To be called when a change was saved: replies that are still on their way don't know of it. */
  outdate() {
    this.outdated = this.asked;
  }

  /** To be called before the request. The returned function takes the reply, and drops it if it is outdated. */
  ask<Row>(take: (rows: Row[]) => void) {
    this.asked += 1;
    const question = this.asked;
    return (rows: Row[] | undefined) => {
      if (!Array.isArray(rows) || question <= this.outdated) return;
      this.outdated = question;
      take(rows);
    };
  }
}
