/** Browsers themselves say what appears with the role "alert" or "status". */
export const say = (_text: string) => {};

/** Browsers don't tell. */
export const useScreenReader = () => false;

export const namesFilledFields = true;

export const namesGroups = true;

export const leadTo = (_start: () => unknown) => () => {};
