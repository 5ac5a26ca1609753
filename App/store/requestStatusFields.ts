type Stages<Name extends string> = Record<`fetching${Name}` | `success${Name}`, boolean> &
  Record<`err${Name}`, string | null>;

/** The values of the three status fields of a request, for each of its stages. */
export function requestStatusFields<Name extends string>(name: Name) {
  const stage = (fetching: boolean, success: boolean, err: string | null) =>
    ({
      [`fetching${name}`]: fetching,
      [`success${name}`]: success,
      [`err${name}`]: err,
    }) as Stages<Name>;
  return {
    idle: stage(false, false, null),
    requested: stage(true, false, null),
    succeeded: stage(false, true, null),
    failed: (_record: unknown, { err }: { err: string }) => stage(false, false, err),
  };
}
