import { isRecord } from './build';

/**
 * The answer without what is null in it, at any depth: an optional field is then either there or missing, and a
 * default stands in for both.
 */
export const withoutNulls = <Answer>(answer: Answer): Answer => {
  const read = (value: unknown): unknown => {
    if (Array.isArray(value)) {
      return value.filter((item) => item !== null).map(read);
    }
    return isRecord(value)
      ? Object.fromEntries(
          Object.entries(value).flatMap(([name, field]) =>
            field === null ? [] : [[name, read(field)]],
          ),
        )
      : value;
  };
  return read(answer) as Answer;
};
