import type { FieldPathValue, FieldValues, Path, UseFormReturn } from 'react-hook-form';

/** Enters found values for the customer. They are checked at once if the form was sent before. */
export const fillFields = <Values extends FieldValues>(
  { setValue, formState }: UseFormReturn<Values>,
  values: Partial<Values>,
) => {
  for (const [name, value] of Object.entries(values)) {
    const field = name as Path<Values>;
    setValue(field, value as FieldPathValue<Values, Path<Values>>, {
      shouldValidate: formState.isSubmitted,
    });
  }
};
