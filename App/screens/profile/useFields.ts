import { useState } from 'react';

type Errors<Values> = { [Name in keyof Values]?: string };

/**
 * The fields of a form: what is typed, and what is wrong with it since the last attempt to send it.
 * `onChange` runs with every letter, to forget what the back end said about the last one.
 */
export function useFields<Values extends Record<string, string>>(
  initial: Values,
  check: (values: Values) => Errors<Values>,
  onChange?: () => void,
) {
  const [values, setValues] = useState(initial);
  const [errors, setErrors] = useState<Errors<Values>>({});

  return {
    values,
    field: (name: keyof Values) => ({
      value: values[name],
      error: errors[name],
      onChangeText: (text: string) => {
        // A password manager fills several fields at once.
        setValues((typed) => ({ ...typed, [name]: text }));
        setErrors((found) => ({ ...found, [name]: undefined }));
        onChange?.();
      },
    }),
    submit: (send: (values: Values) => void) => {
      const found = check(values);
      setErrors(found);
      if (Object.values(found).every((error) => !error)) send(values);
    },
  };
}
