/** Callers may add fields of their own. */
export interface SelectOption<Value = unknown> {
  /** Must be unique within its list. */
  readonly label: string;
  readonly value: Value;
}

/** Returns the press handler of an option's row. */
export type SelectOptionPress<Option extends SelectOption> = (
  value: Option['value'],
  option: Option,
) => () => void;

export interface SelectOptionProps<Option extends SelectOption> {
  readonly option: Option;
  readonly selectedValue?: Option['value'];
  readonly onSelect: SelectOptionPress<Option>;
}
