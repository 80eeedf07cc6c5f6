/** A translation of `Table`: it may lack some texts, but can't have a key that `Table` lacks. */
export type PartialTexts<Table> = {
  readonly [Key in keyof Table]?: Table[Key] extends string ? string : PartialTexts<Table[Key]>;
};
