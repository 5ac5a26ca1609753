import { useState } from 'react';

type Errors<Values> = { [Name in keyof Values]?: string };

/**
 * The fields of a form: the typed values, and the errors that the last attempt to send it has
 * found. `onChange` runs with every letter, so that the back end's last error can be cleared.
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
      const foundErrors = check(values);
      setErrors(foundErrors);
      if (Object.values(foundErrors).every((error) => !error)) send(values);
    },
  };
}
