import type { CampaignPage } from '../../partProps';

/** Tags, entities and single characters. */
const PIECES = /<[^>]*>?|&#?\w+;|[\s\S]/g;

/** Cuts HTML after `limit` characters. Tags don't count and stay open; "&amp;" counts as five. */
export function limitHtmlText(html: string, limit: number): string {
  let shownLength = 0;
  let text = '';
  for (const [piece] of html.matchAll(PIECES)) {
    if (shownLength >= limit) break;
    text += piece;
    if (piece !== '>' && !piece.startsWith('<')) shownLength += piece.length;
  }
  return text;
}

const asText = (words = '') =>
  words.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** The text with the brand and marketplace of the order that led here. */
export const withOrder = (html: string, order: CampaignPage['marketplaceAcquisition']) =>
  order
    ? html
        .replaceAll('{brand}', () => asText(order.brand))
        .replaceAll('{marketplace}', () => asText(order.marketplace))
    : html;
