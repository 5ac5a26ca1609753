import { tonesOf } from './shapes';
import { bedroom } from './things/bedroom';
import { decor } from './things/decor';
import type { Drawing } from './things/drawing';
import { goods } from './things/goods';
import { seats } from './things/seats';
import { storage } from './things/storage';
import { tables } from './things/tables';

/** The drawings of all kinds of products, by the name in the paths of their pictures. */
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
