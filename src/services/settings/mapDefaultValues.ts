type PlainRecord = Readonly<Record<string, unknown>>;

const isRecord = (value: unknown): value is PlainRecord =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether a default is merged field by field instead of being replaced. */
export const isValidObject = (value: unknown): value is PlainRecord =>
  isRecord(value) && Object.keys(value).length > 0;

/** Merges new values into the defaults and drops fields that the defaults lack. */
export const mapDefaultValuesIfOptionalNotExist = <Defaults extends object>({
  defaultValues,
  newValues,
}: {
  defaultValues: Defaults;
  newValues?: object | null;
}): Defaults => {
  const given: PlainRecord = isRecord(newValues) ? newValues : {};
  return Object.fromEntries(
    Object.entries(defaultValues).map(([key, defaultValue]) => {
      const newValue = Object.hasOwn(given, key) ? given[key] : undefined;
      if (isValidObject(defaultValue)) {
        const merged = mapDefaultValuesIfOptionalNotExist({
          defaultValues: defaultValue,
          newValues: isRecord(newValue) ? newValue : {},
        });
        return [key, merged];
      }
      return [key, newValue === undefined ? defaultValue : newValue];
    }),
  ) as Defaults;
};
