/** The same keys as the English texts, each with a text of its own: a key left out is a compile error. */
export type Translated<Texts> = {
  [Key in keyof Texts]: Texts[Key] extends string ? string : Translated<Texts[Key]>;
};
