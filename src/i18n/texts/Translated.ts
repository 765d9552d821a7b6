/** The same keys as the English texts: one left out is a compile error, unless its path is `EnglishOnly`. */
export type Translated<Texts, EnglishOnly extends string = never> = {
  [Key in keyof Texts as Key extends EnglishOnly ? never : Key]: Texts[Key] extends string
    ? string
    : Translated<Texts[Key], EnglishOnly extends `${Key & string}/${infer Rest}` ? Rest : never>;
};
