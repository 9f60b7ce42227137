/** One of a few values to choose from. Callers may add fields of their own. */
export interface SelectOption<Value = unknown> {
  /** Unique within its list. */
  readonly label: string;
  readonly value: Value;
}

/** Makes the press handler of an option's row. */
export type SelectOptionPress<Option extends SelectOption> = (
  value: Option['value'],
  option: Option,
) => () => void;

export interface SelectOptionProps<Option extends SelectOption> {
  readonly option: Option;
  readonly selectedValue?: Option['value'];
  readonly onSelect: SelectOptionPress<Option>;
}
