import { keptText } from './keep';

/** 32 hexadecimal digits; not for secrets. */
export const randomText = () =>
  Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');

const knownIds = new Map<string, Promise<string>>();

/** The id of this installation at one service. It is no secret. */
export function installId(service: string): Promise<string> {
  const id =
    knownIds.get(service) ??
    keptText(`@install_id_${service}`).change((made) => made ?? randomText());
  knownIds.set(service, id);
  return id;
}
