/** The style values that the caller has set: undefined ones would override the default look. */
export const definedValues = <Values extends object>(values: Values): Partial<Values> =>
  Object.fromEntries(
    Object.entries(values).filter(([, value]) => value !== undefined),
  ) as Partial<Values>;
