/** The union of a table's values: the type that belongs to an enumeration. */
export type ValueOf<Table> = Table[keyof Table];
