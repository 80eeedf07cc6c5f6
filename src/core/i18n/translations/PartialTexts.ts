/** Texts of a table that may lack some, but can't hold a key that the other table doesn't know. */
export type PartialTexts<Table> = {
  readonly [Key in keyof Table]?: Table[Key] extends string ? string : PartialTexts<Table[Key]>;
};
