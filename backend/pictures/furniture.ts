import { tonesOf } from './shapes';
import { bedroom } from './things/bedroom';
import { decor } from './things/decor';
import type { Drawing } from './things/drawing';
import { goods } from './things/goods';
import { seats } from './things/seats';
import { storage } from './things/storage';
import { tables } from './things/tables';

/** What the shop sells, by the name that its pictures' paths use. */
export const furniture: Record<string, Drawing> = {
  ...seats,
  ...tables,
  ...bedroom,
  ...storage,
  ...decor,
  ...goods,
};

export const draw = (kind: string, color: string, design = 0): string =>
  furniture[kind]?.(tonesOf(color), design) ?? '';
