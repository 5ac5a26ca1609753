import { entryOf } from '@/basics/entryOf';
import type { CampaignComponent } from '@/types/campaign';
import type { CampaignEntry } from './campaignPages';
import { cellSizeOf, hasContent } from './partProps';

/** Parts that stand side by side. */
export interface CampaignRow {
  entries: Pick<CampaignEntry, 'key' | 'part'>[];
  /** An estimate, as the row isn't rendered yet. */
  expectedHeight: number;
  /** The expected heights of all rows above, added up. */
  top: number;
}

/** The usual heights of the kinds of parts that are not as high as a picture. */
const usualHeights: Partial<Record<string, number>> = {
  text: 120,
  divider: 1,
  event: 480,
  product: 420,
  special: 300,
};

const heightOf = (part: CampaignComponent, screenWidth: number) =>
  entryOf(usualHeights, part.component) ?? cellSizeOf(part, screenWidth).height;

/** Puts narrow parts beside each other as long as there is room, and leaves out empty ones. */
export function rowsOf(entries: CampaignRow['entries'], screenWidth: number): CampaignRow[] {
  const rows: CampaignRow[] = [];
  let freeWidth = 0;
  for (const entry of entries.filter(({ part }) => hasContent(part))) {
    const { width } = cellSizeOf(entry.part, screenWidth);
    const lastRow = rows.at(-1);
    // Thirds of a screen don't add up exactly.
    if (lastRow && width <= freeWidth + 1) {
      lastRow.entries.push(entry);
      freeWidth -= width;
    } else {
      const top = lastRow ? lastRow.top + lastRow.expectedHeight : 0;
      rows.push({ entries: [entry], expectedHeight: heightOf(entry.part, screenWidth), top });
      freeWidth = screenWidth - width;
    }
  }
  return rows;
}
