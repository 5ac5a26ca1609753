import { keptText } from './keep';

/** 32 hexadecimal digits; not for secrets. */
export const randomText = () =>
  Array.from({ length: 32 }, () => Math.floor(Math.random() * 16).toString(16)).join('');

const known = new Map<string, Promise<string>>();

async function findOrMake(key: string) {
  const id = keptText(key);
  const kept = await id.read();
  if (kept) return kept;
  const made = randomText();
  await id.write(made);
  return made;
}

/** How one service knows this install. It is no secret. */
export function installId(service: string): Promise<string> {
  const id = known.get(service) ?? findOrMake(`@install_id_${service}`);
  known.set(service, id);
  return id;
}
