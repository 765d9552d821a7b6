/** Tells which replies still hold of a list that is read and changed at the same time. */
export class ReplyOrder {
  /** How often the list was asked for, and the last of those replies that is out of date. */
  private asked = 0;
  private outdated = 0;

  /** To be called when a change was saved: replies that are still on their way don't know of it. */
  outdate() {
    this.outdated = this.asked;
  }

  /** Call it before the request, and what it returns with the reply: `take` gets that unless it is outdated. */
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
