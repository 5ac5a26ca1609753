import type { InitialState } from '@react-navigation/native';
import type { Store } from 'redux';
import type { RootState } from '@/store/records';

/** A browser doesn't end an app behind another one. */
export const followForm = (_store: Store<RootState>) => () => {};

export const restoreFormOfEndedApp = async (): Promise<InitialState | undefined> => undefined;
