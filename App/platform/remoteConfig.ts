import { readRecord } from '@/basics/readRecord';
import AppConfig from '@/config/AppConfig';
import { createRemoteValues } from './remoteValues';

interface RemoteEntry {
  active: boolean;
  item: string;
}

const NONE: RemoteEntry = { active: false, item: '' };

export const remoteConfig = createRemoteValues(
  AppConfig.remoteConfigService,
  AppConfig.remoteConfigKey,
);

let pendingLoad: Promise<boolean> | undefined;

/** One entry of the remote configuration, such as "map" with the key for route lines. */
export async function RemoteConfig(key: string): Promise<RemoteEntry> {
  pendingLoad ??= remoteConfig.load();
  if (!(await pendingLoad)) pendingLoad = undefined;
  const { active, item } = readRecord(remoteConfig.get(key)) ?? NONE;
  return { active: active === true, item: typeof item === 'string' ? item : '' };
}
