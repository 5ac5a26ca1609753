import type { Role, ViewProps } from 'react-native';

/** Browsers themselves say what appears with the role "alert" or "status". */
export const say = (_text: string) => {};

/** Browsers tell neither of these. */
export const leastTime = () => 0;
export const isListening = () => false;

export const useIsListening = isListening;

export const fieldName = (name: string, _textId: string, _shown?: string) => ({
  'aria-label': name,
});

export const loneFieldName = (name: string) => ({ 'aria-label': name });

export const asGroup = (role: Role, name?: string): ViewProps => ({ role, 'aria-label': name });

export const namesGroups = true;

export const leadTo = (_start: () => unknown) => () => {};
